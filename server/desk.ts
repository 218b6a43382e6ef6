import {escapeHtml} from './escapeHtml'
import {refuse} from './requests'
import type {World} from './world'

/** Something that waits for the platform: what it is, and what can be done with it. */
export interface DeskItem {
  text: string
  actions: Record<string, () => void>
}

export interface DeskSection {
  title: string
  items: (world: World) => DeskItem[]
}

/**
 * What happens to the next request to a path, so that every screen can be seen failing: `drop`
 * loses the request before anything is done, `lose` the answer when all is done.
 */
export type Fault = 'refuse' | 'drop' | 'lose' | 'delay'

const faultNames: Record<Fault, string> = {
  refuse: '拒绝',
  drop: '断网',
  lose: '办完后断网',
  delay: '延迟 5 秒',
}

interface Faults {
  /** The operations that can be told to fail. */
  paths: string[]
  waiting: Map<string, Fault>
}

/** The platform's side of the business as a page of buttons. */
export function drawDesk(sections: DeskSection[], world: World, {paths, waiting}: Faults): string {
  const tables = sections.map(section => {
    const rows = section.items(world).map(({text, actions}) => {
      const buttons = Object.keys(actions).map(action =>
        form(`<button name="action" value="${escapeHtml(action)}">${escapeHtml(action)}</button>`, {
          section: section.title,
          text,
        }),
      )
      return `<li><span>${escapeHtml(text)}</span>${buttons.join('')}</li>`
    })
    return `<h2>${escapeHtml(section.title)}</h2><ul>${rows.join('') || '<li>暂无待办</li>'}</ul>`
  })
  const options = paths.map(path => `<option>${path}</option>`).join('')
  const buttons = Object.entries(faultNames).map(
    ([fault, name]) => `<button name="fault" value="${fault}">${name}</button>`,
  )
  const fault = `<input name="path" list="paths" placeholder="/feast/productList/v2" required>
    <datalist id="paths">${options}</datalist>${buttons.join('')}`
  const planned = [...waiting].map(
    ([path, fault]) => `<li><span>${escapeHtml(path)}</span>${faultNames[fault]}</li>`,
  )
  return `<!doctype html><html lang="zh"><meta charset="utf-8">
    <meta name="viewport" content="width=device-width"><title>平台后台</title>
    <style>${style}</style><h1>平台后台</h1>${tables.join('')}
    <h2>让下一次请求出错</h2><ul><li>${form(fault, {}, '/desk/fault')}</li>${planned.join('')}</ul>
    <script>${refreshOnReturn}${stayThere}</script></html>`
}

/** Loads the page again whenever its window comes to the front. */
const refreshOnReturn = `addEventListener('visibilitychange', () => {
  if (!document.hidden && !document.querySelector('[name=path]').value) location.replace('/desk')
})`

/**
 * The page is long: after a press it shows the same place again. The next item has moved up there, and
 * would get the second half of a double click if presses didn't pause.
 */
const stayThere = `
scrollTo(0, sessionStorage.place)
addEventListener('pagehide', () => (sessionStorage.place = scrollY))`

/** Does what a button of the page says, or refuses it. */
export function actOnDesk(
  sections: DeskSection[],
  world: World,
  {section, text, action}: Record<string, unknown>,
) {
  const items = sections.find(({title}) => title === section)?.items(world) ?? []
  const act = items.find(item => item.text === text)?.actions[String(action)]
  if (!act) throw refuse('已经处理过了')
  act()
}

const form = (content: string, hidden: Record<string, string>, target = '/desk') =>
  `<form method="post" action="${target}">${Object.entries(hidden)
    .map(([name, value]) => `<input type="hidden" name="${name}" value="${escapeHtml(value)}">`)
    .join('')}${content}</form>`

const style = `
  body { max-width: 720px; margin: 0 auto; padding: 24px 16px 48px; font: 15px/1.6 sans-serif;
    color: #262626; background: #f5f5f5; animation: pause 0.5s }
  @keyframes pause { from, to { pointer-events: none } }
  h1 { font-size: 22px; margin: 0 }
  h2 { font-size: 15px; margin: 24px 0 8px; padding-left: 8px; border-left: 3px solid red }
  ul { list-style: none; margin: 0; padding: 0 16px; border-radius: 12px; background: #fff }
  li { display: flex; align-items: center; gap: 8px; padding: 12px 0 }
  li + li { border-top: 1px solid #eee }
  span { flex: 1; overflow-wrap: anywhere } form { display: flex; gap: 8px }
  li > form:only-child { flex: 1; flex-wrap: wrap }
  button { padding: 4px 14px; border: 1px solid red; border-radius: 6px; font: inherit;
    font-size: 14px; background: #fff; color: red; cursor: pointer; white-space: nowrap }
  span + form button { background: red; color: #fff }
  input { flex: 1; padding: 4px 10px; border: 1px solid #ddd; border-radius: 6px; font: inherit }`
