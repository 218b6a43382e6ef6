/**
 * Lets a mouse drag what a finger would: lists, wheels and carousels. Only browsers load this.
 * A drag, also one that moves nothing, ends without a click on what lies below.
 */
const slack = 6

let start: {x: number; y: number; target: Element} | undefined
let drag: {scroller: HTMLElement; left: number; top: number; isPaged: boolean} | undefined
let hasMoved = false
let snapping: ReturnType<typeof setTimeout>

const isField = (target: Element) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement

/** The nearest part around the pointer that scrolls the way the mouse goes. */
function scrollerAt(target: Element, isSideways: boolean) {
  for (let element: Element | null = target; element; element = element.parentElement) {
    const {overflowX, overflowY, touchAction} = getComputedStyle(element)
    if (touchAction === 'none') return undefined // A map, say, is moved itself.
    const hasMore = isSideways
      ? element.scrollWidth > element.clientWidth
      : element.scrollHeight > element.clientHeight
    if (hasMore && /auto|scroll/.test(isSideways ? overflowX : overflowY)) {
      return element as HTMLElement
    }
  }
  return undefined
}

addEventListener('pointerdown', ({pointerType, button, target, clientX: x, clientY: y}) => {
  hasMoved = false
  start = undefined
  if (pointerType !== 'mouse' || button !== 0 || !(target instanceof Element)) return
  // In the field that is in use a drag marks text.
  if (isField(target) && target === document.activeElement) return
  start = {x, y, target}
})

addEventListener('pointermove', event => {
  if (!start) return
  const [dx, dy] = [event.clientX - start.x, event.clientY - start.y]
  if (!hasMoved) {
    if (Math.hypot(dx, dy) < slack) return
    hasMoved = true
    const scroller = scrollerAt(start.target, Math.abs(dx) > Math.abs(dy))
    if (!scroller) return (start = undefined)
    if (isField(start.target)) start.target.blur()
    const isPaged = getComputedStyle(scroller).scrollSnapType.startsWith('x')
    drag = {scroller, left: scroller.scrollLeft, top: scroller.scrollTop, isPaged}
    // Pages would jump into place at every move.
    clearTimeout(snapping)
    if (isPaged) scroller.style.scrollSnapType = 'none'
  }
  drag!.scroller.scrollLeft = drag!.left - dx
  drag!.scroller.scrollTop = drag!.top - dy
})

addEventListener('pointerup', () => {
  if (drag?.isPaged) turnPage(drag.scroller, drag.left)
  start = drag = undefined
})

/** Goes on to the page that the drag has opened. */
function turnPage(scroller: HTMLElement, from: number) {
  const place = scroller.scrollLeft / scroller.clientWidth
  const isForward = scroller.scrollLeft > from
  const page = isForward ? Math.ceil(place - 0.15) : Math.floor(place + 0.15)
  // Not scrollTo: scroll views have put one of their own in its place.
  scroller.scroll({left: page * scroller.clientWidth, behavior: 'smooth'})
  snapping = setTimeout(() => (scroller.style.scrollSnapType = ''), 600)
}

addEventListener(
  'click',
  event => {
    if (!hasMoved) return
    event.stopPropagation()
    event.preventDefault()
    hasMoved = false
  },
  {capture: true},
)

export {}
