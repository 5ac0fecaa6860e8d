const FOCUSABLE =
  'button, a[href], input, textarea, [tabindex], [contenteditable]:not([contenteditable="false"])'

const isStop = (one: HTMLElement): boolean =>
  one.matches(FOCUSABLE) &&
  one.tabIndex >= 0 &&
  !one.matches(':disabled, [inert] *') &&
  one.getClientRects().length > 0

/** The browser stops at a long text, too, so that the arrow keys can scroll it. */
const isLongText = (one: HTMLElement): boolean =>
  !one.hasAttribute('tabindex') &&
  one.scrollHeight > one.clientHeight &&
  ['auto', 'scroll'].includes(getComputedStyle(one).overflowY) &&
  ![...one.querySelectorAll<HTMLElement>(FOCUSABLE)].some(isStop)

/** Where Tab stops: also at buttons that can't be pressed just now, which can tell why. */
export const tabStopsIn = (element: Element): HTMLElement[] =>
  [...element.querySelectorAll<HTMLElement>('*')].filter((one) => isStop(one) || isLongText(one))
