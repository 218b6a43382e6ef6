import {spawnSync} from 'node:child_process'

/** Builds the app and takes pictures of its screens: all, or those whose area or route holds a word. */
const run = (command: string, PICTURES?: string) =>
  spawnSync(command, {shell: true, stdio: 'inherit', env: {...process.env, PICTURES}}).status ?? 1

const words = process.argv.slice(2).join(' ')
process.exitCode = run('npm run -s build') || run('playwright test e2e/screens', words)
console.log('The pictures are in test-results/pictures.')
