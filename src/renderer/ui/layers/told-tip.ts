// Who can't see a tip hears it after the name of the control that has the focus.
import { shortcutLabel } from '../keys'
import { tabStopsIn } from './tab-stops'

const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()

/** The lines of a tip that the control's name doesn't say already. */
export const linesBeyond = (name: string, tip: string): string[] =>
  tip.split('\n').filter((line) => !wordsOf(name).includes(wordsOf(line)))

const nameOf = (control: HTMLElement): string =>
  control.ariaLabel ?? (control as HTMLInputElement).labels?.[0]?.textContent ?? control.textContent ?? ''

/** A tip stands on the control, or on what holds nothing else, such as a field with its unit. */
function tipOf(control: HTMLElement): DOMStringMap | undefined {
  const holder = control.closest<HTMLElement>('[data-tip]')
  const isOwn = holder === control || (holder && tabStopsIn(holder).length === 1)
  return isOwn ? holder.dataset : undefined
}

/** `place` is an element with an id, which holds the words for as long as the control has the focus. */
export function tellTip(control: HTMLElement, place: HTMLElement): void {
  const { tip, tipKeys } = tipOf(control) ?? {}
  if (!tip || control.hasAttribute('aria-describedby')) return
  const lines = linesBeyond(nameOf(control), [tip, shortcutLabel(tipKeys)].join('\n'))
  if (!lines.length) return
  // The unit of a number, which its description told so far.
  place.textContent = [control.ariaDescription, ...lines].filter(Boolean).join('. ')
  control.setAttribute('aria-describedby', place.id)
}

export function forgetTip(control: Element, place: HTMLElement): void {
  if (control.getAttribute('aria-describedby') === place.id) control.removeAttribute('aria-describedby')
}
