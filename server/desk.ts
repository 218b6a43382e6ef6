import {escapeHtml} from './escapeHtml'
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

/** The platform's side of the business as a page of buttons. */
export function drawDesk(sections: DeskSection[], world: World, paths: string[]): string {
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
  const fault = `<input name="path" list="paths" placeholder="/auth/captcha" required>
    <datalist id="paths">${options}</datalist>
    <button name="fault" value="refuse">拒绝</button><button name="fault" value="drop">断网</button>
    <button name="fault" value="delay">延迟 5 秒</button>`
  return `<!doctype html><html lang="zh"><meta charset="utf-8">
    <meta name="viewport" content="width=device-width"><title>平台后台</title>
    <style>${style}</style><h1>平台后台</h1>${tables.join('')}
    <h2>下一次请求</h2>${form(fault, {}, '/desk/fault')}</html>`
}

/** Does what a button of the page says; false when the item is no longer there. */
export function actOnDesk(
  sections: DeskSection[],
  world: World,
  {section, text, action}: Record<string, unknown>,
): boolean {
  const items = sections.find(({title}) => title === section)?.items(world) ?? []
  const act = items.find(item => item.text === text)?.actions[String(action)]
  act?.()
  return act !== undefined
}

const form = (content: string, hidden: Record<string, string>, target = '/desk') =>
  `<form method="post" action="${target}">${Object.entries(hidden)
    .map(([name, value]) => `<input type="hidden" name="${name}" value="${escapeHtml(value)}">`)
    .join('')}${content}</form>`

const style = `
  body { max-width: 720px; margin: 32px auto; padding: 0 16px; font: 15px/1.6 sans-serif; color: #222 }
  h1 { font-size: 22px } h2 { font-size: 16px; margin: 28px 0 8px; color: #c00 }
  ul { list-style: none; padding: 0; border: 1px solid #eee; border-radius: 8px }
  li { display: flex; align-items: center; gap: 8px; padding: 10px 14px }
  li + li { border-top: 1px solid #eee } span { flex: 1 } form { display: flex; gap: 8px }
  button { padding: 4px 14px; border: 1px solid #c00; border-radius: 6px; background: #fff; color: #c00 }
  input { padding: 4px 8px; flex: 1 }`
