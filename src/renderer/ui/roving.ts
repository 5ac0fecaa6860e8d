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
