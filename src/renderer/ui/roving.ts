// Arrow keys within a group of choices: one stop for Tab, then the arrows.
import type { KeyboardEvent } from 'react'

const STEPS: Readonly<Record<string, number>> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 }

/** As `roveFocus`, and presses what it comes to. */
export const roveChoices = (event: KeyboardEvent<HTMLElement>, selector = '[role="radio"]'): void =>
  roveFocus(event, selector)?.click()

/**
 * For `onKeyDown` of the group: moves to the next or previous element that `selector` finds, round the ends, or to the
 * first or last with Home and End.
 */
export function roveFocus(event: KeyboardEvent<HTMLElement>, selector: string): HTMLElement | undefined {
  const choices = [...event.currentTarget.querySelectorAll<HTMLElement>(selector)].filter(
    (choice) => choice.getAttribute('aria-disabled') !== 'true',
  )
  const current = choices.indexOf(event.target as HTMLElement)
  const step = STEPS[event.key]
  const next =
    event.key === 'Home'
      ? choices[0]
      : event.key === 'End'
        ? choices.at(-1)
        : step && current >= 0
          ? choices[(current + step + choices.length) % choices.length]
          : undefined
  if (!next) return
  event.preventDefault()
  event.stopPropagation()
  next.focus()
  return next
}

const WAYS: Readonly<Record<string, readonly [x: number, y: number]>> = {
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
}

/** For `onKeyDown` of buttons that stand in rows: the arrow keys go to the one that lies next on that side. */
export function roveGrid(event: KeyboardEvent<HTMLElement>) {
  const way = WAYS[event.key]
  if (!way || !(event.target instanceof HTMLButtonElement)) return
  event.preventDefault()
  const [x, y] = way
  const from = event.target.getBoundingClientRect()
  let nearest: { button: HTMLElement; distance: number } | null = null
  for (const button of event.currentTarget.querySelectorAll('button')) {
    const to = button.getBoundingClientRect()
    const [dx, dy] = [to.left - from.left, to.top - from.top]
    const ahead = dx * x + dy * y
    const aside = Math.abs(dx * y) + Math.abs(dy * x)
    // A row is left only upwards and downwards.
    if (ahead < (x !== 0 ? from.width : from.height) / 2 || (x !== 0 && aside > 1)) continue
    const distance = y !== 0 ? ahead * 10 + aside : ahead
    if (!nearest || distance < nearest.distance) nearest = { button, distance }
  }
  nearest?.button.focus()
}

/**
 * For `onKeyDown` of a search: the arrow leads down into what was found, and Enter picks the one that is meant, which is marked there:
 * `data-meant`. Where none is, Enter leads down, too.
 */
export function searchKeys(event: KeyboardEvent<HTMLElement>, found: Element | null) {
  if (event.key !== 'ArrowDown' && event.key !== 'Enter') return
  const meant = found?.querySelector<HTMLElement>('[data-meant]')
  // The same press would click what gets the focus here.
  event.preventDefault()
  if (event.key === 'Enter' && meant) meant.click()
  else (meant ?? found?.querySelector<HTMLElement>('[tabindex="0"]'))?.focus()
}
