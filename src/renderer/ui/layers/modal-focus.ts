// The keyboard focus of a dialog: it moves in when the dialog opens, goes round inside, and returns where it was.
import { type RefObject, useEffect } from 'react'

const FOCUSABLE =
  'button, a[href], input, select, textarea, [tabindex], [contenteditable]:not([contenteditable="false"])'

export const focusableIn = (element: Element): HTMLElement[] =>
  [...element.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (one) =>
      one.tabIndex >= 0 &&
      !one.matches(':disabled, [aria-disabled="true"]') &&
      one.getClientRects().length > 0,
  )

/** Tab in a dialog; false leaves the step to the browser. */
export function trapTab(event: KeyboardEvent, dialog: Element | null): boolean {
  if (event.key !== 'Tab' || !dialog) return false
  const stops = focusableIn(dialog)
  const current = document.activeElement
  const end = event.shiftKey ? stops[0] : stops.at(-1)
  const inside = dialog.contains(current) && current !== dialog
  if (inside && current !== end) return false
  if (current === dialog && !event.shiftKey) return false
  const next = inside && !event.shiftKey ? stops[0] : event.shiftKey ? stops.at(-1) : stops[0]
  next?.focus()
  return true
}

/**
 * Moves the focus into an element while the caller is mounted: to the part marked `data-first-focus`, else to the
 * element itself. `focus: 'none'` leaves that to the caller. Afterwards the focus returns.
 */
export function useModalFocus(
  element: RefObject<HTMLElement | null>,
  { active = true, focus = 'self' }: { active?: boolean; focus?: 'self' | 'none' } = {},
): void {
  useEffect(() => {
    if (!active) return
    const before = document.activeElement as HTMLElement | null
    const frame = requestAnimationFrame(() => {
      const dialog = element.current
      if (!dialog || focus === 'none' || dialog.contains(document.activeElement)) return
      const first = dialog.querySelector<HTMLElement>('[data-first-focus]') ?? dialog
      first.focus({ preventScroll: true })
    })
    return () => {
      cancelAnimationFrame(frame)
      before?.focus({ preventScroll: true })
    }
  }, [element, active, focus])
}
