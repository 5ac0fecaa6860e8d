// The light in a small eye is finer than any area of thread, and the eye looks dull without it: one short stitch shows it.
import { boxCentre, boxDiagonal, pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { ringArea, ringContains, ringLength } from '../../geometry/ring'
import { hexToLab } from '../../threads/colour'
import type { TracedRegion } from '../traced/traced-picture'

export interface DrawnPiece {
  readonly hex: string
  /** Its outline, then its holes. */
  readonly rings: readonly (readonly Point[])[]
  /** Null for a piece that is too small to be sewn as an area. */
  readonly traced: TracedRegion | null
}

// Lengths are document units.
const LEAST_AREA = 10
/** Of a circle it is 1. */
const LEAST_ROUND = 0.8
/** The pupil, or what the light lies on else. */
const LARGEST_PUPIL = 40
const LEAST_LIGHTER = 50
const STITCH = 6

/** More dots are a texture. */
const MOST_LIGHTS = 20

/** `pieces` are in the order in which they were drawn. */
export function eyeLights(pieces: readonly DrawnPiece[]): TracedRegion[] {
  const dots = pieces.flatMap(({ traced, rings }, at) => (!traced && isRoundDot(rings[0]) ? at : []))
  if (dots.length > MOST_LIGHTS) return []
  return dots.flatMap((at) => {
    const { hex, rings } = pieces[at]
    const { x, y } = boxCentre(pointsBox(rings[0])!)
    const isOver = ({ rings }: DrawnPiece) => ringContains(rings[0], { x, y })
    const pupil = pieces.slice(0, at).findLast(isOver)
    if (!pupil || boxDiagonal(pointsBox(pupil.rings[0])!) > LARGEST_PUPIL) return []
    if (hexToLab(hex).L - hexToLab(pupil.hex).L < LEAST_LIGHTER) return []
    if (pieces.slice(at + 1).some(isOver)) return []
    const points = [-STITCH / 2, STITCH / 2].map((aside) => ({ x: x + aside, y }))
    return { role: 'outline', hex, points, open: true }
  })
}

export function isRoundDot(ring: readonly Point[]): boolean {
  const area = ring.length > 2 ? ringArea(ring) : 0
  return area >= LEAST_AREA && 4 * Math.PI * area >= LEAST_ROUND * ringLength(ring) ** 2
}
