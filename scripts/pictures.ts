import {spawnSync} from 'node:child_process'

/**
 * Photographs the screens of today's code: all, or those whose area or route holds a given word.
 * `WIDTH=320` shows them as in a narrow window.
 */
const env = {...process.env, PICTURES: process.argv.slice(2).join(' ')}
const run = (command: string, stdout: 'ignore' | 'inherit') =>
  spawnSync(command, {shell: true, stdio: ['ignore', stdout, 'inherit'], env}).status ?? 1

process.exitCode =
  run('npm run -s build', 'ignore') || run('playwright test e2e/screens', 'inherit')
