import { type Point, pointDistance } from '../../geometry/point'
import { THREAD_COVER } from '../../threads/thread-width'
import { BARE, HIDDEN, type SewnGround, WALL } from './cover-grid'

/** What a travel may show of cloth or of another colour. A longer thread is seen, and somebody has to snip it. */
export const BARE_ALLOWED_UNITS = THREAD_COVER

/**
 * What a travel may cross of finished stitches of its own colour: hardly more than lies between two rows. With less, letters
 * widened for a knit would lose the thread between them.
 */
export const ROWS_ALLOWED_UNITS = 7

type TravelGround = Pick<SewnGround, 'cellAt' | 'verdict'>

/** So many cells across, a line is hardly wider than the thread: all that it hides lies beneath its rims. */
const LINE_CELLS = 3

/** The same ground where the rims of areas that are sewn later hide nothing: thread along an edge peeps out from under it. */
export const withBareRims = (grid: SewnGround): TravelGround => ({
  cellAt: (x, y) => grid.cellAt(x, y),
  verdict(cell, after, colour) {
    const verdict = grid.verdict(cell, after, colour)
    if (verdict !== HIDDEN || !grid.isToCome(cell, after)) return verdict
    const isBare = (other: number) => grid.verdict(other, after, colour) === BARE
    const isRim = [-1, 1, -grid.columns, grid.columns].some(
      (out) => isBare(cell + out) && !isBare(cell - LINE_CELLS * out),
    )
    return isRim ? BARE : HIDDEN
  },
})

/** When a travel is sewn, in which colour, and for what length it may show. */
export interface TravelSight {
  /** The last block that is sewn before the travel. */
  readonly after: number
  readonly colour: number
  readonly bareUnits: number
  readonly wallUnits: number
}

/** Whether a way from a place along its corners stays unseen, but for the lengths that are allowed. */
export function wayIsHidden(
  grid: SewnGround,
  from: Point,
  corners: readonly Point[],
  sight: TravelSight,
): boolean {
  const { bare, wall } = shownOf(grid, from, corners, sight)
  return bare <= sight.bareUnits && wall <= sight.wallUnits
}

/** What a way shows, on bare cloth and on finished stitches. It is measured no further once it shows more than is allowed. */
export function shownOf(
  grid: TravelGround,
  from: Point,
  corners: readonly Point[],
  { after, colour, bareUnits, wallUnits }: TravelSight,
): { readonly bare: number; readonly wall: number } {
  let bare = 0
  let wall = 0
  let a = from
  for (const b of corners) {
    const length = pointDistance(a, b)
    const steps = Math.max(1, Math.ceil(length))
    const dx = b.x - a.x
    const dy = b.y - a.y
    for (let k = 1; k < steps; k++) {
      const cell = grid.cellAt(a.x + (dx * k) / steps, a.y + (dy * k) / steps)
      const verdict = grid.verdict(cell, after, colour)
      if (verdict === WALL) wall += length / steps
      else if (verdict === BARE) bare += length / steps
      if (wall > wallUnits || bare > bareUnits) return { bare, wall }
    }
    a = b
  }
  return { bare, wall }
}
