// New objects are numbered through the life of the window, above every number that a design already uses.
let lastNumber = 0

/** "shape-42" */
export const nextShapeId = (): string => `shape-${++lastNumber}`

/** How many numbers are given out; the cycling colour of a new object goes by it. */
export const lastShapeNumber = (): number => lastNumber

export function noteShapeIds(shapes: readonly { readonly id: string }[]): void {
  for (const { id } of shapes) {
    const number = /^shape-(\d+)$/.exec(id)?.[1]
    if (number) lastNumber = Math.max(lastNumber, Number(number))
  }
}
