const FOCUSABLE =
  'button, a[href], input, textarea, [tabindex], [contenteditable]:not([contenteditable="false"])'

/** Where Tab stops: also at buttons that can't be pressed just now, which can tell why. */
export const tabStopsIn = (element: Element): HTMLElement[] =>
  [...element.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (one) => one.tabIndex >= 0 && !one.matches(':disabled') && one.getClientRects().length > 0,
  )
