// New objects are numbered through the life of the window, above every number that a design already uses.
import { highestShapeNumber } from '../../shared/document/edits/paste'

let lastNumber = 0

/** "shape-42" */
export const nextShapeId = (): string => `shape-${++lastNumber}`

/** How many numbers are given out; the cycling colour of a new object goes by it. */
export const lastShapeNumber = (): number => lastNumber

let lastStamp = 0

/** The time in milliseconds, for the ids of copies; two that are made at once get different ones. */
export function newStamp(): number {
  lastStamp = Math.max(Date.now(), lastStamp + 1)
  return lastStamp
}

export function noteShapeIds(shapes: readonly { readonly id: string }[]): void {
  lastNumber = Math.max(lastNumber, highestShapeNumber(shapes))
}
