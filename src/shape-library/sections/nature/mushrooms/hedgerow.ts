// Sprigs of the hedge with their berries, and the wood anemone.
import { disc, each, fringe, fused, k, type Piece, spot, stroke, taper, twig } from '../../../drawing'
import { lyingLeaf } from '../../../kits/foliage'
import { gardenPen } from '../../../kits/pens'

const { slot, dot } = gardenPen

/**
 * `rib` can only be false or absent, so a leaflet has its midrib unless a caller turns it off.
 */
interface LeafletShape {
  readonly teeth: number
  readonly stalk?: number
  readonly widest?: number
  readonly rib?: false
}

/** A toothed leaflet that stands on the origin, with its midrib. */
const leaflet = (
  length: number,
  half: number,
  { teeth, stalk = 0, widest = 0.35, rib }: LeafletShape,
): Piece => {
  // The leaf is made lying along the x axis and turned to point up, the pose in which `twig` takes
  // its leaves and tops here.
  const leaf = lyingLeaf(length, half, { teeth, stalk, stalkHalf: 1.5, widest, depth: 1.3 }).turned(-90)
  // The midrib covers 16% to 76% of the length, measured from the top of the stalk. With length 30
  // and stalk 3 it runs from y -7.8 to -25.8.
  return rib === false ? leaf : leaf.holed(slot(k`0 ${-stalk - 0.16 * length}, 0 ${-stalk - 0.76 * length}`))
}

/** Leaflets in pairs along a stalk, and one at its end. */
const pinnate = (
  way: Piece,
  pairs: readonly (readonly [at: number, length: number])[],
  half: number,
  teeth: number,
  lean: number,
): Piece =>
  twig(
    way,
    taper(3.8, 2.9),
    pairs.flatMap(([at, length]) =>
      each([1, -1] as const, (side) => ({
        at: side > 0 ? at : at + 0.03,
        side,
        lean,
        bend: 6,
        leaf: leaflet(length, half, { teeth }),
      })),
    ),
    { top: leaflet(pairs[0][1], half, { teeth }) },
  )

/**
 * The berry grows upwards from the origin so that `twig` can attach it by the foot of its stalk.
 * All heights count from `-stalk`, and the fringe ends at 6.5 to either side and 3 above that
 * level, just where the outline's corners are. With a stalk of 9 those corners lie at y -12.
 */
const blackberry = (stalk: number): Piece => {
  const body = fringe(k`-6.5 -3, -9 -10, -6.5 -18, 0 -22, 6.5 -18, 9 -10, 6.5 -3`.at(0, -stalk), 7, 1.9, {
    style: 'soft',
  })
  return k`-1.5 0 c, -1.5 ${-stalk} c, -5 ${-stalk - 0.4} c, -4 ${-stalk - 2.4} c, -6.5 ${-stalk - 3} c, ${body},
    6.5 ${-stalk - 3} c, 4 ${-stalk - 2.4} c, 5 ${-stalk - 0.4} c, 1.5 ${-stalk} c, 1.5 0 c`.holed(
    dot(-3, -stalk - 8, 1.4),
    dot(3, -stalk - 10.5, 1.4),
    dot(-2.4, -stalk - 15, 1.4),
  )
}

export const bramble = () => {
  const thorn = k`-2.2 0 c, 1 -7 c, 2.2 0 c`
  // Three leaflets are joined into one small twig first, which the main twig then carries as if it
  // were a single leaf.
  const three = twig(
    k`0 0, 0 -14`,
    3,
    each([1, -1] as const, (side) => ({
      at: 0.92,
      side,
      lean: 64,
      bend: 6,
      leaf: leaflet(30, 11, { teeth: 4, stalk: 3 }),
    })),
    { top: leaflet(36, 13, { teeth: 5, stalk: 3 }) },
  )
  return twig(
    k`-40 10, -24 -14, -4 -36, 20 -50, 44 -54`,
    taper(5.4, 3.8),
    [
      { at: 0.36, side: 1, lean: 64, leaf: three },
      { at: 0.12, side: -1, lean: 55, leaf: thorn },
      { at: 0.27, side: 1, lean: 55, leaf: thorn },
      { at: 0.5, side: -1, lean: 55, leaf: thorn },
      { at: 0.74, side: 1, lean: 60, leaf: thorn },
      { at: 0.66, side: -1, lean: 112, leaf: blackberry(9), scale: 1.2 },
      { at: 0.86, side: -1, lean: 94, leaf: blackberry(6) },
    ],
    { top: blackberry(4), topBend: 20 },
  )
}

/** A leaf and a round bunch of berries hang from one twig. */
export const rowan = () => {
  // `as const` keeps each entry a pair; without it the type would widen to `number[][]`, which
  // `pinnate` does not accept. The first entry also gives the end leaflet its length, 29, so the
  // list may not be empty.
  const pairs = [
    [0.26, 29],
    [0.53, 28],
    [0.8, 24],
  ] as const
  const leaf = pinnate(k`8 -50, -16 -46, -40 -32, -64 -8`, pairs, 7, 3, 64)
  const rows = [3, 4, 3]
  // Each row is centred on x 32: three berries stand at 13, 32 and 51, four at 3.5, 22.5, 41.5 and
  // 60.5. Neighbours in a row are 19 apart and those in the next row about 19.1, so discs of
  // radius 8 keep a gap of about 3 everywhere.
  const berries = rows.flatMap((count, row) =>
    Array.from({ length: count }, (_, i) => ({ x: 32 + 19 * (i - (count - 1) / 2), y: -10 + 16.6 * row })),
  )
  return [
    fused(
      stroke(taper(7, 5), k`36 -84, 24 -66, 8 -50`, 'butt', 'round'),
      leaf.whole(),
      [15, 32, 49].map((x) => stroke(4, k`14 -58, ${14 + 0.7 * (x - 14)} -42, ${x} -14`, 'round', 'butt')),
    ).holed(leaf.holes),
    berries.map(({ x, y }) =>
      disc(8, 18)
        .holed(dot(0, 3, 2))
        .at(x, y),
    ),
  ]
}

export const elderberries = () => {
  // The main stem ends here and the three stalks start here. The stem's path below repeats the
  // numbers 10 -56, so both must change together.
  const node = { x: 10, y: -56 }
  const ends = k`-14 -30, 12 -18, 38 -30`
  const leaf = pinnate(
    k`0 0, 2 -24, 2 -46`,
    [
      [0.3, 24],
      [0.62, 24],
    ],
    7.5,
    4,
    60,
  ).at(-36, -50, -36)
  // Each stalk bows outwards, because its middle point is pushed a tenth of the sideways distance
  // beyond the halfway mark. For the end at -14 -30 that gives -4.4 -43 instead of -2 -43. Each
  // end then carries five berries on short stalks of their own.
  return fused(
    stroke(taper(5, 3.6), k`-44 -40, -26 -62, -4 -66, 10 -56`, 'butt', 'round'),
    leaf.whole(),
    each([...ends], (end) => [
      stroke(3, [node, { x: (node.x + end.x) / 2 + 0.1 * (end.x - node.x), y: (node.y + end.y) / 2 }, end]),
      ...each([...k`-10 5, 0 12, 10 5, -5 -6, 6 -6`.at(end.x, end.y)], (berry) => [
        stroke(2.6, [end, berry]),
        disc(4.8, 14).at(berry.x, berry.y),
      ]).flat(),
    ]).flat(),
  ).holed(leaf.holes)
}

export const woodAnemone = () => {
  const lobed = (degrees: number, size: number) => {
    // `as const` is needed so that `rib` has the type false rather than boolean, as `LeafletShape`
    // demands.
    const shape = { teeth: 3, rib: false } as const
    return twig(
      k`0 0, 0 ${-15.4 * size}`,
      2.8,
      each([1, -1] as const, (side) => ({
        at: 0.9,
        side,
        lean: 48,
        bend: -4,
        leaf: leaflet(30 * size, 6.4 * size, shape),
      })),
      { top: leaflet(35 * size, 7.4 * size, shape) },
    ).at(3, -42, degrees + 90)
  }
  // Petal centres lie 60 degrees apart, and each petal adds only the notch at its start, 30
  // degrees before the centre. The notch at its far side is the first node of the next petal, and
  // the last petal closes on the first.
  const petals = each([0, 1, 2, 3, 4, 5], (i) => {
    const on = (distance: number, turn: number) => spot(distance, 60 * i - 60 + turn)
    return [
      { ...on(6.5, -30), corner: true as const },
      on(14, -21),
      on(20, -11),
      on(21.5, 0),
      on(20, 11),
      on(14, 21),
    ]
  }).flat()
  // The flower is flattened before it is moved and tilted, so it foreshortens along its own axis.
  // The hole in its middle repeats the centre 10 -104 and the tilt of -14 and has to move with it.
  return fused(
    stroke(taper(3.8, 3), k`0 0, 3 -40, 4 -70, 9 -96`, 'butt', 'round'),
    lobed(-168, 1),
    lobed(-108, 0.78),
    lobed(-14, 1),
    k`${petals}`.scaled(1, 0.78).at(10, -104, -14),
  ).holed(dot(10, -104, 4.4, 3.6, -14))
}
