// Who clicks twice where once is enough has opened or closed something with the first click. The second one isn't meant for what lies
// there by now.
import { layerStack } from './layer-stack'

const DOUBLE_CLICK_MS = 500
const SAME_PLACE_PX = 4

/** What a click can open: popups, screens, and what folds out under the control itself. */
const opened = (target: EventTarget | null): readonly unknown[] => [
  ...layerStack.getState().filter(({ holds }) => holds),
  target instanceof Element && target.closest('[aria-expanded]')?.ariaExpanded,
]

/** Called once by the window's entry, before anything else listens. */
export function dropSecondPresses(window: Window): void {
  let last: { press: PointerEvent; before: readonly unknown[] } | null = null
  let isDropped = false

  const isAgain = ({ timeStamp, clientX, clientY }: PointerEvent, { press }: NonNullable<typeof last>) =>
    timeStamp - press.timeStamp < DOUBLE_CLICK_MS &&
    Math.hypot(clientX - press.clientX, clientY - press.clientY) <= SAME_PLACE_PX

  const hear = (event: Event) => {
    if (!event.isTrusted) return
    const press = event as PointerEvent
    if (event.type === 'pointerdown') {
      const now = opened(event.target)
      isDropped = !!last && isAgain(press, last) && now.some((one, place) => one !== last!.before[place])
    }
    if (isDropped) {
      event.preventDefault()
      event.stopImmediatePropagation()
    }
    // A press elsewhere has closed a popup by now, and the click is still to come.
    else if (event.type === 'pointerup') last = { press, before: opened(event.target) }
  }
  for (const type of ['pointerdown', 'mousedown', 'pointerup', 'mouseup', 'click', 'dblclick'])
    window.addEventListener(type, hear, true)
}
