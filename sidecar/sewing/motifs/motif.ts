// Motifs: small figures that the thread of a line goes round on its way. Lines and fills of motifs share their drawings.
import type { PATTERNS } from '../../../src/shared/document/settings/sew-types'
import { type Point, pointBetween, pointDistance } from '../../../src/shared/geometry/point'

/** The usual size of a motif, in document units. */
export const MOTIF_SIZE = 50

export interface Motif {
  /**
   * The way of the thread, from where the line comes in, at (0, 0), to where it goes on, at (1, 0). The whole outline is
   * sewn on it; what comes to lie twice lies in the same holes.
   */
  path: readonly Point[]
  /** How far it reaches above and below the line. */
  above: number
  below: number
}

type Corners = readonly (readonly [x: number, y: number])[]

/** The upper and the lower half of an outline, both from the left to the right; `lead` is how far the line reaches in. */
function motif(upper: Corners, lower: Corners, lead = 0): Motif {
  const first = [lead, 0] as const
  const last = [1 - lead, 0] as const
  const round = [first, ...upper, last, ...lower.toReversed(), first, ...upper, last]
  const path = lead > 0 ? [[0, 0] as const, ...round, [1, 0] as const] : round
  return {
    path: path.map(([x, y]) => ({ x, y })),
    above: -Math.min(...upper.map(([, y]) => y)),
    below: Math.max(...lower.map(([, y]) => y)),
  }
}

const mirrored = (half: Corners): Motif =>
  motif(
    half,
    half.map(([x, y]) => [x, -y]),
  )

/** The line comes in between the side points of a star and its feet. */
function star(): Motif {
  const radians = Math.PI / 180
  const outer = 0.5 / Math.cos(18 * radians)
  const inner = outer * (Math.sin(18 * radians) / Math.cos(36 * radians))
  const corner = (step: number): [number, number] => {
    const angle = (step * 36 - 90) * radians
    const radius = step % 2 ? inner : outer
    return [0.5 + radius * Math.cos(angle), radius * Math.sin(angle) - inner * Math.sin(18 * radians)]
  }
  return motif([8, 9, 10, 11, 12].map(corner), [6, 5, 4].map(corner), corner(7)[0])
}

const ARM = 0.225

const motifs: Readonly<Record<(typeof PATTERNS.motifPatterns)[number], Motif>> = {
  cross: mirrored([
    [0, -ARM],
    [0.5 - ARM, -ARM],
    [0.5 - ARM, -0.5],
    [0.5 + ARM, -0.5],
    [0.5 + ARM, -ARM],
    [1, -ARM],
  ]),
  diamond: mirrored([[0.5, -0.5]]),
  star: star(),
  arrow: mirrored([
    [0, -0.18],
    [0.5, -0.18],
    [0.5, -0.45],
  ]),
}

/** The motif of a pattern; the first one without a pattern. */
export const motifOf = (patternId: string | null): Motif =>
  motifs[patternId as keyof typeof motifs] ?? motifs.cross

/** Longer edges are sewn in several stitches, in document units. */
const LONGEST_EDGE = 28

/** The needle points of a motif between two places of its line; it is as large as they lie apart. */
export function motifNeedles({ path }: Motif, from: Point, to: Point): Point[] {
  const alongX = to.x - from.x
  const alongY = to.y - from.y
  const needles: Point[] = []
  let before = from
  path.forEach(({ x, y }, i) => {
    const corner = { x: from.x + x * alongX - y * alongY, y: from.y + x * alongY + y * alongX }
    const parts = i === 0 ? 1 : Math.max(1, Math.ceil(pointDistance(before, corner) / LONGEST_EDGE))
    for (let k = 1; k < parts; k++) needles.push(pointBetween(before, corner, k / parts))
    needles.push(corner)
    before = corner
  })
  return needles
}
