// Shapes made from another one: as line art, in a badge, or in any other way.
import { ringArea, ringLength } from '../../shared/geometry/ring'
import type { LibraryShapeDef, LibraryShapePart } from '../model'
import { areaPiece, drawnArea } from './finished'
import { type Area, areaGrown, areasUnited, areaWithin, areaWithout } from './lines/areas'
import type { Node } from './node'
import { Piece } from './piece'
import { drawnShape, type Pieces } from './shape'
import { FINISHED, POLYGON, SPLINE } from './trace'
import { band } from './words/bands'
import { disc, half, k, ngon } from './words/polygons'

/** A row that becomes a shape when the one that it is made from is at hand. */
export interface Variant {
  readonly id: string
  readonly of: string
  readonly madeFrom: (base: LibraryShapeDef) => LibraryShapeDef
}

/** Another drawing of a shape: `draw` gets its pieces in the frame from -1 to 1. It is found by `moreKeywords`, too. */
export const variant = (
  id: string,
  label: string,
  of: string,
  draw: (pieces: readonly Piece[]) => Pieces,
  moreKeywords: readonly string[] = [],
): Variant => ({
  id,
  of,
  madeFrom(base) {
    const keywords = [...(base.keywords ?? []), ...moreKeywords]
    const options = { keywords, fit: 'proportions' } as const
    return drawnShape(id, label, options, SPLINE, () => draw(base.parts.map(partPiece)))
  },
})

function partPiece({ outline, holes = [], curved, corners, holeCorners, role }: LibraryShapePart): Piece {
  const trace = curved ? FINISHED : POLYGON
  const marked = (ring: readonly Node[], sharp: readonly number[] = []) => {
    const at = new Set(sharp)
    return ring.map((node, i): Node => (at.has(i) ? { ...node, corner: true } : node))
  }
  return new Piece(marked(outline, corners), {
    trace,
    role,
    holes: holes.map((hole, i) => new Piece(marked(hole, holeCorners?.[i]), { trace })),
  })
}

/** Holes smaller than this, or thinner than a line and a half, are drawn as they are: eyes, whiskers. */
const DOT_AREA = 0.012
const DOT_THICKNESS = 1.6
/** A space between two lines that is narrower, in walls, closes when it is sewn. */
const NARROWEST = 0.6
/** A hole within a line leaves this much of it, in walls, on each side, or the line is drawn whole. */
const LEAST_SIDE = 0.35

/** Only lines along the edges of a shape, its insides open; `plain` leaves its holes out. */
export const lineArt = (
  id: string,
  label: string,
  of: string,
  { wall = 0.07, plain = false } = {},
): Variant =>
  variant(id, label, of, (pieces) => pieces.map((piece) => edgeLines(plain ? piece.whole() : piece, wall)))

function edgeLines(piece: Piece, wall: number): Piece[] {
  const { outline, holes } = drawnArea(piece)
  const isDot = (hole: readonly Node[]) => {
    const area = ringArea(hole)
    return area < DOT_AREA || (2 * area) / ringLength(hole) < DOT_THICKNESS * wall
  }
  const dots = holes.filter(isDot).map((hole) => ({ outline: hole, holes: [] }))
  const body = { outline, holes: holes.filter((hole) => !isDot(hole)) }
  const slack = (wall * NARROWEST) / 2
  const windows = areaGrown(body, -wall - slack, 'round')
    .flatMap((core) => areaGrown(core, slack))
    .map((window) => ({
      window,
      open: areaWithout(window, dots).filter((core) => ringArea(core.outline) > 3 * wall ** 2),
    }))
    .filter(({ open }) => open.length > 0)
  const hasRoom = (dot: Area) =>
    areaGrown(dot, wall * LEAST_SIDE).every(
      (round) =>
        areaWithout(round, [body]).length === 0 &&
        windows.every(({ window }) => areaWithin(round, window).length === 0),
    )
  return areaWithout(body, [...windows.flatMap(({ open }) => open), ...dots.filter(hasRoom)]).map((area) =>
    areaPiece(area, piece.trace!),
  )
}

/** The frames of badges, from -1 to 1. */
const FRAMES = {
  circle: disc(1, 96),
  hexagon: ngon(6, 1).cornered(),
  square: k`-0.86 -1 c, 0.86 -1 c, 0.96 -0.96, 1 -0.86 c, 1 0.86 c, 0.96 0.96, 0.86 1 c, -0.86 1 c, -0.96 0.96,
    -1 0.86 c, -1 -0.86 c, -0.96 -0.96`,
  shield: half`0 -1, 0.92 -1 c, 0.92 -0.1, 0.78 0.42, 0.45 0.8, 0 1.06 c`,
}

interface BadgeOptions {
  readonly frame?: keyof typeof FRAMES
  /** The shape is cut out of a full frame; its holes stay as pieces. */
  readonly cutOut?: true
  readonly scale?: number
  readonly rim?: number
}

/** A shape in a frame. */
export function badge(id: string, label: string, of: string, options: BadgeOptions = {}): Variant {
  const { frame = 'circle', cutOut, scale = cutOut ? 0.66 : 0.6, rim = 0.1 } = options
  // the frame is drawn large and made small: curves are divided by units of a drawing
  const ring = areaPiece(drawnArea(FRAMES[frame].scaled(60)), FINISHED).scaled(1 / 60)
  return variant(id, label, of, (pieces) => {
    const subject = pieces.map((piece) => piece.at(0, frame === 'shield' ? -0.06 : 0, 0, scale))
    const framed = (piece: Piece) => new Piece(piece.nodes, { ...piece, role: 'frame' })
    if (!cutOut) return [framed(band(rim, ring)), subject]
    const solid = areasUnited(subject.map((piece) => drawnArea(piece.whole())))
    const rest = areaWithout(drawnArea(ring), solid).map((area) => framed(areaPiece(area, FINISHED)))
    return [rest, subject.flatMap(({ holes }) => holes)]
  })
}
