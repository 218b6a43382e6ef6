import type {Page} from '@playwright/test'

/** What is plainly wrong with the screen in front. Some of it passes while a screen loads. */
export const faultsOf = (page: Page): Promise<string[]> => page.evaluate(inspect)

/** Runs in the page, so it can use nothing from outside. */
function inspect(): string[] {
  const faults = new Set<string>()
  // The window itself widens where something sticks out.
  const {clientWidth, clientHeight} = document.documentElement
  const titleBar = 48

  // Tabs that are not in front stay drawn below the one that is.
  const shown = (selector: string) =>
    [...document.querySelectorAll<HTMLElement>(selector)].filter(
      element =>
        element.checkVisibility({visibilityProperty: true}) &&
        !element.closest('[aria-hidden=true]'),
    )
  const hasOwnText = ({childNodes}: Element) =>
    [...childNodes].some(node => node.nodeType === Node.TEXT_NODE && node.textContent?.trim())
  const texts = shown('body *').filter(hasOwnText)
  const images = shown('img') as HTMLImageElement[]

  const isInContent = (element: Element) => {
    const {left, right, top, bottom} = element.getBoundingClientRect()
    return right > 0 && left < clientWidth && bottom > titleBar && top < clientHeight
  }
  const content = [...texts, ...images, ...shown('svg, canvas, iframe, input, textarea')]
  if (!content.some(isInContent)) faults.add('is empty')

  if (shown('[role=progressbar]').length > 0) faults.add('keeps its loading sign')

  const lacking = images.filter(({src, naturalWidth}) => src && naturalWidth === 0)
  if (lacking.length > 0) faults.add(`lacks ${lacking.length} pictures, such as ${lacking[0].src}`)

  const canScrollSideways = (element: Element | null): boolean =>
    element !== null &&
    ((element.scrollWidth > element.clientWidth &&
      /auto|scroll/.test(getComputedStyle(element).overflowX)) ||
      canScrollSideways(element.parentElement))
  for (const text of texts) {
    const words = text.textContent.trim().slice(0, 30)
    if (/undefined|NaN|\bnull\b|Invalid Date|\[object |加载失败/.test(words)) {
      faults.add(`says "${words}"`)
    }
    // What draws texts is never laid out as a box of others.
    if (getComputedStyle(text).display === 'flex') {
      faults.add(`has "${words}" outside of a Text, where a phone shows none`)
    }
    const {left, right} = text.getBoundingClientRect()
    if (left < clientWidth && right > clientWidth + 1 && !canScrollSideways(text)) {
      faults.add(`cuts "${words}" at the right edge`)
    }
  }

  for (const button of shown('[role=button], [role=tab], [role=checkbox], [role=switch]')) {
    const isNamed =
      button.textContent.trim() ||
      button.ariaLabel ||
      button.querySelector('[aria-label], img[alt]:not([alt=""])')
    if (!isNamed && button.ariaDisabled !== 'true') {
      const {x, y, width, height} = button.getBoundingClientRect()
      const place = [x + width / 2, y + height / 2].map(Math.round).join(', ')
      faults.add(`has a ${button.role} without a name at ${place}`)
    }
  }

  const pressable = ':is(button, a, [role=button], [role=checkbox], [role=switch])'
  for (const button of shown(`${pressable} ${pressable}`)) {
    faults.add(`has "${button.ariaLabel || button.textContent}" within another button`)
  }
  return [...faults]
}
