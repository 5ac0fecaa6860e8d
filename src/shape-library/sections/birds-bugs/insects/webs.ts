// What bees and spiders build.
import { angleVector } from '../../../../shared/geometry/angle'
import { half, inset, k, type Piece, slot } from '../../../drawing'
import { comb, rowsOfCells } from '../../../kits/honeycomb'
import { strawCoils } from '../../../kits/skep'

/**
 * Shared by the coils and the grooves, so both follow one contour. Only joints 1 to 4 get a
 * groove; the next one, at y = -17, would come close to the doorway.
 */
const JOINTS = k`7.5 -94 c, 21.5 -83 c, 31.8 -69 c, 40.6 -53 c, 46.4 -35 c, 49.4 -17 c, 50 -1.5 c`.nodes

export const beehive = (): Piece =>
  half`0 -101, 6 -100, 8.8 -97.4, ${strawCoils(JOINTS)}, 56 -1.5 c, 56 5 c, 0 5`.holed(
    k`-8 -1.5 c, -8 -8, 0 -14, 8 -8, 8 -1.5 c`,
    JOINTS.slice(1, 5).map(({ x, y }) => {
      const end = x - 4
      return slot(
        k`${-end} ${y + 0.6}, ${-end / 2} ${y + 3.4}, 0 ${y + 4.4}, ${end / 2} ${y + 3.4}, ${end} ${y + 0.6}`,
        3,
      )
    }),
  )

/** Cells of wax, three of them closed. */
export const honeycomb = (): Piece => {
  const rows = rowsOfCells([
    [1, 2],
    [0, 3],
    [0, 4],
    [0, 3],
    [1, 3],
  ])
  const { outline, windows } = comb(rows, 13, 0, 0, 1)
  // Positions in the list of windows, so a change of the rows above closes other cells.
  const closed = new Set([4, 11, 17])
  return outline.straight().holed(windows.filter((_, i) => !closed.has(i)))
}

interface Web {
  readonly thread: number
  readonly rings: readonly number[]
  /** Where its rays point, from the left round over the top. */
  readonly rays: readonly number[]
}

const place = (degrees: number, radius: number) => k`${[angleVector(degrees, radius)]}`.nodes[0]

/** The openings between rays and rings. */
const openings = ({ thread, rings, rays }: Web): Piece[] => {
  // Taken from the first two rays alone, so the rays must be evenly spaced.
  const step = rays[1] - rays[0]
  // The middle of a straight edge between two rays lies nearer the centre by this factor, 0.966
  // for 30 degrees. Dividing the inner radius by it cancels that: 9.8 becomes 10.15 at the rays,
  // and the inset by half a thread then puts the edge 12 from the centre.
  const slack = Math.cos((step * Math.PI) / 360)
  return rays.slice(0, -1).flatMap((ray) =>
    [(12 - thread / 2) / slack, ...rings].map((from, i) => {
      const to = rings[i] ?? 80 - thread / 2
      // Only the outermost opening, which has no further ring, gets this extra point; it bends the
      // edge inwards along with the frame.
      const sag = rings[i] ? [] : [place(ray + step / 2, (80 - thread / 2) * slack - 1.5)]
      return inset(
        k`${[place(ray, from), place(ray, to), ...sag, place(ray + step, to), place(ray + step, from)]}`,
        thread / 2,
      )
    }),
  )
}

export const halfWeb = (): Piece => {
  const rays = [-180, -150, -120, -90, -60, -30, 0]
  const frame = rays.flatMap((ray, i) =>
    i === 0 ? [place(ray, 80)] : [place(ray - 15, 75.8), place(ray, 80)],
  )
  return k`${frame}, 80 2.2, -80 2.2`.straight().holed(openings({ thread: 4.4, rings: [22, 42, 62], rays }))
}

export const roundWeb = (): Piece => {
  // Runs from -90 to 270, so the last ray repeats the first and closes the circle: ten sectors
  // from eleven rays. The frame skips the first to avoid a double point.
  const rays = Array.from({ length: 11 }, (_, i) => 36 * i - 90)
  const frame = rays
    .slice(1)
    .flatMap((ray) => [place(ray - 18, 74.6), place(ray - 2, 79), place(ray, 89), place(ray + 2, 79)])
  return k`${frame}`.straight().holed(openings({ thread: 4.6, rings: [22, 40, 58], rays }))
}
