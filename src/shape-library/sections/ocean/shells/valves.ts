// Shells of two valves. They stand on the ground line, y = 0.
import { corner, fringe, fused, k, layered, type Node, type Piece, spot } from '../../../drawing'
import { animalPen } from '../../../kits/pens'

const { slot, dot } = animalPen

interface Rim {
  readonly radius: number
  readonly from: number
  readonly span: number
  readonly ribs: number
  /** How far a rib stands out. */
  readonly height: number
  readonly x?: number
  readonly y?: number
}

/** The edge of a ribbed valve: soft crests with sharp valleys between them. */
const ribbedRim = ({ radius, from, span, ribs, height, x = 0, y = 0 }: Rim): Node[] => {
  const step = span / ribs
  const valley = (rib: number) => corner(spot(radius, from + rib * step, x, y))
  const crest = (rib: number, share: number, out: number) =>
    spot(radius + out * height, from + (rib + share) * step, x, y)
  return [
    ...Array.from({ length: ribs }, (_, rib) => [
      valley(rib),
      crest(rib, 0.2, 0.72),
      crest(rib, 0.5, 1),
      crest(rib, 0.8, 0.72),
    ]).flat(),
    valley(ribs),
  ]
}

interface Valve {
  readonly radius: number
  readonly ribs: number
  readonly span: number
  readonly height: number
  /** The valleys that are cut in as grooves, and how wide. */
  readonly grooves: readonly number[]
  readonly groove?: number
}

/** A scallop that opens upwards from its hinge at the origin, with one short and one long ear. */
export function scallop({ radius, ribs, span, height, grooves, groove = 3 }: Valve): Piece {
  const from = -90 - span / 2
  const size = radius / 58
  const [left, right] = [spot(0.3 * radius, from), spot(0.3 * radius, from + span)]
  return k`${left.x} ${left.y} c, ${ribbedRim({ radius, from, span, ribs, height })}, ${right.x} ${right.y} c,
    ${right.x + 9 * size} ${right.y + 3.5 * size} c, ${right.x + 8 * size} 0 c, ${left.x - 14 * size} 0 c,
    ${left.x - 15 * size} ${left.y + 3 * size} c`.holed(
    grooves.map((valley) => {
      const degrees = from + (valley * span) / ribs
      return slot([spot(0.46 * radius, degrees), spot(radius - 5, degrees)], groove)
    }),
  )
}

export const fanScallop = (): Piece =>
  scallop({ radius: 58, ribs: 9, span: 124, height: 4.2, grooves: [1, 2, 3, 4, 5, 6, 7, 8] }).turned(14)

export const scallopPair = (): Piece[] => [
  scallop({ radius: 50, ribs: 7, span: 118, height: 4.4, grooves: [1, 2, 3, 4, 5, 6] }).at(-22, 0, -14),
  scallop({ radius: 34, ribs: 7, span: 118, height: 3.4, grooves: [2, 4, 6], groove: 2.8 }).at(46, 6, 26),
]

/** Upright, with its beak up. Each groove begins a share of its way from the beak to the rim. */
export function uprightCockle(valleys: readonly number[], groove: number, begin = 0.34): Piece {
  const beak = { x: -2, y: -108 }
  return k`${ribbedRim({ radius: 56, from: -12, span: 204, ribs: 12, height: 4.2, y: -58 })}, -49 -91,
    -40 -104.5, -26 -114.5, -8 -121 c, 6 -119.5, 22 -113.5, 36 -104, 47 -91`.holed(
    valleys.map((valley) => {
      const end = spot(50.5, -12 + 17 * valley, 0, -58)
      const start = { x: beak.x + begin * (end.x - beak.x), y: beak.y + begin * (end.y - beak.y) }
      return slot([start, end], groove)
    }),
  )
}

export const cockle = (): Piece => uprightCockle([2, 4, 7, 10], 3.4).turned(-12)

/** From the side: two ribbed valves gape from their hinge, and a pearl lies between them. */
export function openClam(): Piece[] {
  const valve =
    k`-10 6 c, -12 -8, ${fringe(k`-2 -20, 26 -36, 60 -39, 92 -26, 114 0`, 7, 5, { style: 'soft' })},
    114 0 c, 112 6 c, 80 4, 40 4, 10 6 c`.holed(
      [k`20 -6, 34 -25`, k`38 -6, 62 -26`, k`58 -5, 88 -18`].map((way) => slot(way, 3.8)),
    )
  return [fused(valve.turned(-34), valve.flipped().turned(2), dot(0, 0, 10)), dot(76, -20, 12)]
}

/** Its growth lines are its lower edge, drawn in towards the hinge. */
export function oyster(): Piece {
  const hinge = { x: 0, y: -95 }
  const edge = k`46 -78, 53 -48, 44 -17, 14 1, -16 -1, -42 -24, -47 -56`
  const layer = (share: number) =>
    slot(
      edge.moved(({ x, y }) => ({ x: share * x, y: hinge.y + share * (y - hinge.y) })),
      3.9,
    )
  return k`-9 -125 c, 0 -128, 11 -124 c, 18 -112, 28 -102, 36 -91 c, 43 -86, 46 -78, 46 -70, 44 -63 c, 50 -57,
    53 -48, 52 -40, 47 -33 c, 49 -25, 44 -17, 38 -12, 30 -10 c, 24 -2, 14 1, 6 0, 0 -5 c, -8 0, -16 -1,
    -25 -5, -30 -13 c, -38 -16, -42 -24, -43 -32, -42 -40 c, -47 -47, -47 -56, -44 -68, -39 -84, -30 -97,
    -22 -108, -15 -118`
    .holed([0.36, 0.58, 0.8].map(layer))
    .turned(20)
}

/** Growth lines run round its beak, and the other valve shows behind it. */
export const mussel = (): Piece[] => {
  const valve = k`0 2, 6 -3, 16 -24, 26 -50, 30 -78, 22 -104, 3 -116, -18 -108, -30 -84, -30 -54, -18 -22, -8 -4`
  const growth = (share: number) => slot(valve.scaled(share).nodes.slice(4, 9), 4.4)
  return layered([valve.holed([0.84, 0.66, 0.48].map(growth)), valve.at(3, 2, 15)], {
    gap: 4.2,
    opening: 2.6,
  }).map((piece) => piece.turned(24))
}

/** An ear of a shell: its grooves spread from a small coil, a row of holes runs along its edge. */
export const abalone = (): Piece => {
  const growth = (degrees: number, from: number, to: number) =>
    slot([spot(from, degrees, 36, -4), spot(to, degrees, 36, -4)], 4)
  return k`44 -34, 58 -20, 61 0, 53 18, 40 28 c, ${fringe(k`40 28, 16 42, -14 45, -42 35, -60 12`, 6, 5, { style: 'soft' })}, -60 12 c,
    -64 -8, -56 -28, -38 -42, -14 -49, 10 -48, 30 -42`
    .holed(
      k`-52 -8, -43 -23, -28 -33, -11 -38, 7 -38`.nodes.map(({ x, y }, i) => dot(x, y, 5 - 0.4 * i)),
      slot(k`36 -6, 40 -12, 47 -6, 43 4, 32 7, 21 -2, 22 -16, 33 -26`, 4),
      growth(172, 28, 74),
      growth(152, 28, 72),
      growth(128, 26, 52),
    )
    .turned(-14)
}
