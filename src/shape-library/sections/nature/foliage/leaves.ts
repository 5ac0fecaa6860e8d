// Single leaves.
import {
  behind,
  bent,
  blade,
  corner,
  each,
  fringe,
  fused,
  half,
  k,
  leafCluster,
  limb,
  type Piece,
  single,
  spot,
  stroke,
  taper,
  widthOn,
} from '../../../drawing'
import { spiral } from '../../../kits/blossoms'
import { leafProfiles } from '../../../kits/foliage'
import { foliagePen } from '../../../kits/pens'
import { smallMonstera } from './monstera'
import { BANANA, HOSTA, OBOVATE, sageLeaf } from './profiles'

const { slot } = foliagePen

/** A fan with a notch in its middle, on its stalk. */
export const ginkgoLeaf = (stalk: number, radius: number, foot = 1.4, isVeined = true): Piece => {
  // Distances are written for a radius of 56 and scaled to the one asked for, so 58 becomes 29 at
  // radius 28. Angles turn about the top of the stalk, with -90 pointing straight up.
  const on = (degrees: number, distance: number) => spot((distance * radius) / 56, degrees, 0, -stalk)
  const left = each(
    [
      [-150, 8],
      [-152, 24],
      [-154, 40],
      [-152, 50],
      [-146, 55],
      [-134, 57],
      [-120, 58],
      [-106, 57.5],
      [-97, 54],
    ],
    ([degrees, distance]) => on(degrees, distance),
  )
  // Mirrored nodes would run from the stalk to the notch again. Reversing them lets the outline go
  // on from the notch down to the stalk without crossing itself.
  const right = left.map(({ x, y }) => ({ x: -x, y })).reverse()
  // The notch is a single corner at distance 38 between rims that end at 54, which makes it 16
  // deep at the full radius. The stalk is 0.4 wider on each side at its head than at its foot.
  return k`${-foot} 0 c, ${-foot} ${-0.5 * stalk}, ${-foot - 0.4} ${4 - stalk}, ${left}, ${[corner(on(-90, 38))]}, ${right},
    ${foot + 0.4} ${4 - stalk}, ${foot} ${-0.5 * stalk}, ${foot} 0 c`.holed(
    isVeined ? each([-136, -114, -66, -44], (degrees) => slot([on(degrees, 26), on(degrees, 47)])) : [],
  )
}

export const ginkgo = (): Piece => ginkgoLeaf(44, 56, 2.2).at(-10, 44, 20)

/**
 * Without a width, undefined is passed on and the choice is left to slot.
 */
const veins = (pairs: readonly Piece[], width?: number): Piece[] =>
  pairs.flatMap((vein) => [slot(vein, width), slot(vein.scaled(-1, 1), width)])

/**
 * Blade and stalk are one outline that ends in the origin, so the leaf can be bent and placed by
 * its foot. Both heartLeaf and tropical cut holes into this constant, so holed has to give back a
 * new piece and leave this one alone.
 */
const HEART = half`0 -128 c, 6 -113, 16 -98, 27 -82, 35 -66, 37 -50, 33 -36, 24 -28, 12 -27, 4.5 -31 c,
  1.9 -26, 1.9 0 c, 0 0`
const HEART_RIB = slot(k`0 -38, 0 -62, 0 -86, 0 -108`)

export const heartLeaf = (): Piece =>
  bent(HEART.holed(HEART_RIB, veins([k`7 -45, 19 -54`, k`7 -63, 21 -75`, k`7 -81, 16 -93`])), -16).at(
    -8,
    58,
    44,
  )

/** Wavy edges, two long lobes beside the stalk and broad pale veins. */
export const elephantEar = (): Piece => {
  const edge = k`5 -84, 12 -73, 24 -62, 27 -52, 38 -40, 40 -29, 49 -15, 48 -3, 53 12, 48 24, 46 38, 36 50, 24 52,
    13 42, 8 24, 3.2 8 c`
  // The veins start on the midrib and overlap it, so they are fused with it into one opening
  // before being cut. The last vein runs downwards, into the lobe beside the stalk.
  return half`0 -100 c, ${edge}, 3.2 16, 3.2 64 c, 0 64`
    .holed(
      fused(
        slot(k`0 -6, 0 -80`, 4.4),
        veins([k`0 -50, 21 -60`, k`0 -29, 34 -41`, k`0 -7, 44 -16`, k`0 -8, 18 12, 29 34`], 4.2),
      ),
    )
    .turned(-14)
}

export const hosta = (): Piece => {
  // Two lines on each side follow the leaf's own edge, at 0.36 and 0.72 of its half width. The 36,
  // 24 and 96 repeat the half width, stalk and length given to blade below and must change with
  // them: at 0.5 the height is -(24 + 48) = -72. sort() compares as text, which gives the right
  // order for these decimals below 1.
  const margins = each(
    [
      [0.36, 0.7],
      [0.72, 0.64],
    ],
    ([share, end]) =>
      veins([
        k`${each([0.14, 0.25, 0.38, 0.5, 0.62, end].sort(), (at) => ({
          x: share * 36 * widthOn(HOSTA, at),
          y: -(24 + 96 * at),
        }))}`,
      ]),
  ).flat()
  const leaf = blade(96, 36, HOSTA, { stalk: 24, foot: 2.6, sharpStalk: true, rib: [0.04, 0.86], slot })
  return bent(leaf.holed(margins), -10).at(-26, 52, 40)
}

/** A round pad with a notch to its middle. */
const lilyPad = (radius: number, notch: number, ribs: readonly number[]): Piece =>
  k`${[corner(spot(0.08 * radius, notch))]}, ${[corner(spot(radius, notch + 9))]},
    ${Array.from({ length: 23 }, (_, i) =>
      spot(radius, notch + 9 + (342 * (i + 1)) / 24),
    )}, ${[corner(spot(radius, notch - 9))]}`.holed(
    ribs.map((degrees) => slot([spot(0.38 * radius, degrees), spot(0.8 * radius, degrees)])),
  )

/**
 * Flattening comes after placing, so it also pulls the position towards the origin: the small
 * pad's 44 ends up as 31.68. The rib angles stay well clear of the notches, which reach 9 degrees
 * either side of 54 and 210.
 */
export const lilyPads = (): Piece[] => [
  lilyPad(46, 54, [111, 151, 201, 241, 291, 331, 21]).at(-10, -10).scaled(1, 0.72),
  lilyPad(24, 210, [326, 20, 84, 146]).at(50, 44).scaled(1, 0.72),
]

const stalk = (length: number, halfWidth: number): Piece =>
  k`${-halfWidth} 0, ${-halfWidth} ${-length / 2}, ${-halfWidth} ${-length} c, ${halfWidth} ${-length} c,
    ${halfWidth} ${-length / 2}, ${halfWidth} 0`

export const horseChestnut = (): Piece => {
  const leaflet = (length: number) => blade(length, 0.25 * length, OBOVATE, { rib: [0.42, 0.8], slot })
  // The leaflets stand 46 degrees apart around the one at -72, and the stalk at 108 lies exactly
  // opposite it. Bends change sign from one side to the other, so the hand stays balanced.
  return leafCluster(
    [
      { degrees: -164, leaf: leaflet(44), bend: 8 },
      { degrees: -118, leaf: leaflet(62), bend: 4 },
      { degrees: -72, leaf: leaflet(72) },
      { degrees: -26, leaf: leaflet(62), bend: -4 },
      { degrees: 20, leaf: leaflet(44), bend: -8 },
      { degrees: 108, leaf: stalk(46, 2), bend: -14 },
    ],
    9,
  )
}

export const sage = (): Piece =>
  leafCluster(
    [
      { degrees: -114, leaf: sageLeaf(50, 24), bend: 6 },
      { degrees: -68, leaf: sageLeaf(58, 24), bend: -4 },
      { degrees: -22, leaf: sageLeaf(50, 24), bend: -10 },
      { degrees: 110, leaf: stalk(22, 2.4), bend: 14 },
    ],
    4.4,
  )

/** A young frond, still rolled up, with soft knobs on its back. */
const crozier = (
  [x, high]: readonly [number, number],
  [from, to]: readonly [number, number],
  turns: number,
  [foot, tip]: readonly [number, number],
  knobs: number,
): Piece => {
  // Sixteen steps make a full turn, so 1.25 turns take 20 steps and 1.15 turns take 18 after
  // rounding. The spiral needs one more point than it has steps.
  const count = Math.round(16 * turns)
  // The spiral starts at 180 degrees, the left end of its first radius. Centring it at x + from
  // therefore puts its first point at x, right above the stem.
  const way = k`${x} 0, ${x} ${-high / 2}, ${spiral(from, to, 180, turns, count + 1).at(x + from, -high)}`
  const { nodes } = limb(way, taper(foot, tip))
  // The 2 skips the two stem nodes that come before the spiral in the way. With 20 steps the knobs
  // run from node 2 to node 14.
  const last = 2 + Math.round(0.62 * count)
  const back = nodes.slice(2, last + 1)
  // Plain nodes, knobs and plain nodes follow each other in limb's order, so the outline stays
  // closed. The corners at both ends keep the knobs from being smoothed into the plain parts. Knob
  // height falls from 3.2 to about 2.2 for the last of seven.
  return k`${nodes.slice(0, 2)}, ${[corner(back[0])]},
    ${fringe(back, knobs, (i) => 3.2 - (1.2 * i) / knobs, { style: 'soft' })},
    ${[corner(back[back.length - 1])]}, ${nodes.slice(last + 1)}`
}

export const fiddleheads = (): Piece[] => [
  crozier([-30, 70], [24, 6], 1.25, [7, 4.6], 7),
  crozier([26, 44], [14, 4.2], 1.15, [5.4, 3.8], 5),
]

/** Broad as a paddle; the wind has torn it in a few places. */
const tornLeaf = (): Piece => {
  // Each tear starts beside the midrib and ends at 48 or 50, well past the half width of 36, so
  // that it opens at the edge.
  const tears = [
    k`-13 -72, -26 -75, -50 -84`,
    k`-12 -112, -24 -117, -48 -130`,
    k`13 -54, 26 -56, 50 -62`,
    k`13 -94, 26 -98, 50 -109`,
  ]
  // The rib is left out here because banana cuts its own, while tropical uses the leaf without
  // one.
  const leaf = blade(150, 36, BANANA, { stalk: 16, foot: 3.4, rib: false })
  return single(
    behind(
      leaf,
      tears.map((way) => stroke(taper(3, 12), way)),
      { gap: 0.01, opening: 1.6 },
    ),
  )
}

export const banana = (): Piece =>
  bent(tornLeaf().holed(slot(k`0 -22, 0 -54, 0 -90, 0 -140`, 4)), 34).at(-52, 56, 30)

export const tropical = (): Piece[] => {
  // The front leaf is placed first because the other two are cut back around it. They are not cut
  // against each other; leaning to opposite sides has to keep them apart.
  const front = smallMonstera().at(0, 30, 0, 0.7)
  return [
    front,
    ...behind(bent(tornLeaf(), 10).at(-4, 50, -28, 0.84), [front], { gap: 3.7, least: 200, opening: 2.6 }),
    ...behind(bent(HEART.holed(HEART_RIB), 10).at(0, 50, 27, 1.06), [front], {
      gap: 3.7,
      least: 200,
      opening: 2.6,
    }),
  ]
}

export const crossedLeaves = (): Piece[] => {
  const leaf = blade(86, 16.5, leafProfiles.elliptic, {
    stalk: 20,
    foot: 2,
    sharpStalk: true,
    rib: [0.06, 0.84],
    veins: [0.24, 0.46],
    slot,
  })
  const front = bent(leaf, -8).at(-34, 50, 40)
  // The rear leaf is bent, shifted and turned the other way and is slightly smaller. It must be in
  // its final place before behind takes the front leaf and the gap out of it.
  return [front, ...behind(bent(leaf, 8).at(34, 50, -40, 0.96), [front], { gap: 2.8 })]
}
