// Straight-edged plates, shields, ribbons and marks of frames, badges and logos. Small marks are diamonds: a star so small
// would sew as a scribble.
import {
  arc,
  around,
  band,
  beneath,
  both,
  disc,
  fanned,
  half,
  k,
  type Piece,
  pane,
  rect,
  rhomb,
  S,
  sector,
  strip,
  trapezoid,
} from '../drawing'
import { barredWindow } from './woven'

export const ring = (radius = S): Piece => disc(radius, 32).curved()

const EDGE = 0.12
const KEYLINE = 0.09

/** The edge of a frame, the finer line that runs inside it, and both. */
export const framed = (outline: Piece): Piece => band(EDGE, outline)
export const keyline = (outline: Piece, distance = EDGE + 0.08): Piece => band(KEYLINE, outline, distance)
export const ruled = (outline: Piece): Piece[] => [framed(outline), keyline(outline)]

/** A diamond large enough to be seen on an icon and sewn. */
export const pip = (across = 0.13, down = across): Piece => rhomb(across, down)

/** Upright sides, then straight in to a flat foot that is a share of it wide. */
export const shield = (across = S, down = across, foot = 0.3): Piece =>
  k`${-across} ${-down}, ${across} ${-down}, ${across} ${0.05 * down}, ${foot * across} ${down}, ${-foot * across} ${down},
    ${-across} ${0.05 * down}`.cornered()

const HEATER_SIDE = Array.from({ length: 13 }, (_, i) => {
  const along = i / 12
  const before = 1 - along
  return { x: 1 - along ** 2, y: along ** 2 + along * before - 0.3 * before ** 2 }
})
const HEATER = k`-1 -1, 1 -1, ${HEATER_SIDE}, ${HEATER_SIDE.slice(0, -1)
  .reverse()
  .map(({ x, y }) => ({ x: -x, y }))}`

/** A shield with a straight top, whose sides bend in to a point. */
export const heater = (across = S, down = across): Piece => HEATER.scaled(across, down)

/** A shield whose top is raised at both ends. */
export const crest = (across = S, down = across, raised = 0.55): Piece =>
  half`0 -0.78, ${raised} -0.78, ${raised} -1, 1 -1, 1 0.1, 0 1`.scaled(across, down)

/** A banner with a notch in both ends. */
export const swallowtail = (across: number, down: number, width = 0.5, depth = 0.9 * down): Piece =>
  rect(across, down).notched([1, 3], { width, depth })

/** A banner with a notch in its right end. */
export const pennant = (across: number, down: number): Piece =>
  k`${-across} ${-down}, ${across} ${-down}, ${0.6 * across} 0, ${across} ${down}, ${-across} ${down}`

/** A gate with a round head on upright sides. */
export const gate = (across: number, down: number): Piece => {
  const shoulder = -0.35 * down
  return k`${-across} ${down}, ${arc(across, 180, 360, 12, 0, shoulder, 0.85 * across)}, ${across} ${down}`
}

/** A level bar, and an upright one. */
export const rule = (y: number, across: number, down = KEYLINE / 2): Piece => rect(across, down).at(0, y)
export const post = (x: number, down: number, across = KEYLINE / 2): Piece => rect(across, down).at(x, 0)

/** A pillar with its capital and its foot, about a place. */
export const pillar = (x: number, y: number, down: number): Piece =>
  half`0 ${-down}, 0.11 ${-down}, 0.11 ${0.12 - down}, 0.065 ${0.16 - down}, 0.065 ${down - 0.16}, 0.11 ${down - 0.12},
    0.11 ${down}, 0 ${down}`.at(x, y)

/** Two rules, as far above the middle as below. */
export const rules = (y: number, across: number, down?: number): Piece[] => [
  rule(-y, across, down),
  rule(y, across, down),
]

/** A chevron through its two ends and the point between them. */
export const chevronAt = (width: number, across: number, end: number, point: number): Piece =>
  strip(width, k`${-across} ${end}, 0 ${point}, ${across} ${end}`)

const WING = k`0 -0.3, 0.07 -0.42, 0.17 -0.53, 0.3 -0.61, 0.48 -0.68, 0.68 -0.75, 0.86 -0.83, 1.02 -0.94, 1.04 -0.8,
  1.02 -0.67, 0.95 -0.56, 0.84 -0.49, 0.7 -0.46, 0.5 -0.43, 0.32 -0.34, 0.37 -0.28, 0.53 -0.35, 0.72 -0.38, 0.98 -0.41,
  0.97 -0.31, 0.92 -0.21, 0.83 -0.13, 0.71 -0.09, 0.56 -0.09, 0.4 -0.1, 0.26 -0.08, 0.27 0, 0.42 -0.02, 0.58 -0.01, 0.8 0,
  0.75 0.1, 0.67 0.18, 0.55 0.23, 0.4 0.22, 0.54 0.29, 0.46 0.38, 0.34 0.43, 0.2 0.43, 0.08 0.38, 0 0.3`

/** Spread wings that grow from behind a plate, parted from it by an even gap, by their length and how high they sit. */
export const wings = (plate: Piece, length: number, y = 0): Piece[] => {
  const side = Math.max(...Array.from(plate, ({ x }) => x))
  return both(...beneath(WING.at(side - 0.1, y, 0, length), plate.whole()))
}

/** A crown of five points over a band; it stands on the origin. */
export const crown = (across: number, down: number): Piece[] => [
  half`0 -1, 0.28 -0.56, 0.58 -0.92, 0.7 -0.54, 1 -0.84, 0.86 -0.26, 0 -0.26`.scaled(across, down),
  rect(0.84 * across, 0.07 * down).at(0, -0.07 * down),
]

/** Both halves of a laurel wreath, open at the top and at the foot, with so many pairs of leaves in each. */
export const laurel = (pairs = 6, radius = 0.8): Piece[] => {
  const stem = radius - 0.05
  const leaf = half`0 -0.19, 0.06 -0.1, 0.085 0, 0.06 0.09, 0 0.15`
  const right = Array.from({ length: pairs }, (_, i) => {
    const degrees = 50 - (100 * i) / Math.max(1, pairs - 1)
    return [leaf.turned(38).at(stem + 0.09, 0), leaf.turned(-38).at(stem - 0.09, 0, 0, 0.85)].map((each) =>
      each.turned(degrees),
    )
  }).flat()
  return both(sector(stem + 0.03, stem - 0.03, -56, 62, 16), ...right)
}

/** Diamonds on a circle, the first at the top. */
export const studs = (count: number, radius: number, across = 0.12, down = across): Piece[] =>
  around(count, rhomb(across, down), { radius })

/** The same piece in four places, one in each quarter. */
export const quartered = (piece: Piece, x: number, y = x): Piece[] => [
  piece.at(-x, -y),
  piece.at(x, -y),
  piece.at(-x, y),
  piece.at(x, y),
]

/** An L in each corner. */
export const brackets = (across: number, down: number, arm: number, width: number): Piece[] => {
  const corner = k`0 0, ${arm} 0, ${arm} ${width}, ${width} ${width}, ${width} ${arm}, 0 ${arm}`.at(
    -across,
    -down,
  )
  return [corner, corner.mirrored(), corner.flipped(), corner.mirrored().flipped()]
}

/** Rays that spread from a place: so wide at their outer end and at their foot, and so long. */
export const rays = (
  count: number,
  { tip, foot, length }: { tip: number; foot: number; length: number },
  { radius, from, to, y = 0 }: { radius: number; from: number; to: number; y?: number },
): Piece[] =>
  fanned(count, trapezoid(tip / 2, foot / 2, length / 2).turned(90), radius + length / 2, from, to).map(
    (ray) => ray.at(0, y),
  )

/** A frame of separate members, parted where they meet in mitred corners. */
export const mitredFrame = (outline: Piece, wall: number, joint = 0.06): Piece[] => {
  const outer = [...outline]
  const inner = [...pane(outer, wall)!]
  return outer.map((node, i) => {
    const next = (i + 1) % outer.length
    return barredWindow(k`${[node, outer[next], inner[next], inner[i]]}`, 0, joint / 2)
  })
}

/** An ornament that interrupts the line of a frame. */
export const onLine = (frame: Piece, ornament: Piece): Piece[] => [ornament, ...beneath(frame, ornament)]

/** A bolt of lightning with its steps at two heights. */
export const bolt = (x: number, y: number, steps: readonly [number, number], width = 0.32): Piece =>
  k`${x} ${-y}, ${x - width} ${steps[1]}, ${-0.2 * width} ${steps[1]}, ${-x} ${y}, ${width - x} ${steps[0]},
    ${0.2 * width} ${steps[0]}`
