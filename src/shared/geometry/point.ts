/** A place on the design, in document units: tenths of a millimetre, x to the right and y downward. */
export interface Point {
  x: number
  y: number
}

/** A point as some records of the stitch engine write it. */
export type Pair = readonly [x: number, y: number]

/** The plain root is several times faster than Math.hypot, and designs are far too small to overflow. */
export const pointDistance = (a: Point, b: Point): number => Math.sqrt((b.x - a.x) ** 2 + (b.y - a.y) ** 2)

/** The point a share t of the way from a to b: 0 gives a, 1 gives b. */
export const pointBetween = (a: Point, b: Point, t: number): Point => ({
  x: a.x + (b.x - a.x) * t,
  y: a.y + (b.y - a.y) * t,
})

export const pointMiddle = (a: Point, b: Point): Point => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 })

export const pointIsFinite = (point: Point): boolean => Number.isFinite(point.x) && Number.isFinite(point.y)

export const pointsAreEqual = (a: Point, b: Point): boolean => a.x === b.x && a.y === b.y
