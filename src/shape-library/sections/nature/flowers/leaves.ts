// Leaves of trees and of the meadow.
import {
  bent,
  blade,
  corner,
  half,
  k,
  leafCluster,
  type Node,
  type Piece,
  spot,
  stroke,
  taper,
  twig,
} from '../../../drawing'
import { leafProfiles, lobedEdge, mapleLeafOutline, thornyEdge } from '../../../kits/foliage'
import { foliagePen } from '../../../kits/pens'

/**
 * Draws single leaves, clovers, a fern and a palm leaf, most of them upright with the foot near
 * the origin and the tip at negative y. Edges are lists of points that get joined into one
 * outline, and veins are then cut out as slots. Bending and turning come last, so the veins follow
 * the leaf. Leaves made of several parts are described as lists of a leaf with its angle or its
 * place on a stem, which leafCluster and twig put together.
 */
const { slot } = foliagePen

/**
 * The foot goes down and to the left and the leaf is turned by 38 degrees, which brings the middle
 * of the 92 long blade near the origin.
 */
export const leaf = () =>
  bent(
    blade(92, 30, leafProfiles.ovate, {
      stalk: 18,
      foot: 1.9,
      sharpStalk: true,
      rib: [0.05, 0.84],
      veins: [0.18, 0.38, 0.58],
      veinRise: 0.2,
      veinReach: 0.7,
      slot,
    }),
    -14,
  ).at(-34, 44, 38)

export const mapleLeaf = () =>
  mapleLeafOutline().holed(slot(k`0 -11, 0 -42`), slot(k`6.5 -8.5, 30 -26`), slot(k`-6.5 -8.5, -30 -26`))

export const oakLeaf = () => {
  const right = lobedEdge(k`11 -86, 13.5 -66, 14 -44, 12 -22, 5 -6`, [23, 28, 26, 17])
  // Written for the right side from top to bottom, like the other edge; mirrored also reverses the
  // order, so the outline can climb the left side with it. The points sit about 4 units lower or
  // higher than those on the right, so the lobes do not face each other exactly.
  const left = lobedEdge(k`10.5 -82, 14 -61, 13.5 -38, 11 -18, 5 -6`, [25, 28, 23, 14])
  return k`-2 12 c, -2 1.5 c, -6.5 2.5, -8.5 -2, ${left.mirrored()}, -12 -91, -11 -98, -6 -104, 0 -107, 6.5 -104,
    11.5 -98, 12.5 -92, ${right}, 9 -2, 7 2.5, 2 1.5 c, 2 12 c`
    .holed(
      slot(k`0 -8, 0 -84`),
      [k`6.5 -72, 15 -79`, k`6.5 -50, 17 -59`, k`6.5 -28, 18 -36`].map((way) => slot(way)),
      [k`-6.5 -67, -16 -75`, k`-6.5 -45, -19 -53`, k`-6.5 -24, -17 -31`].map((way) => slot(way)),
    )
    .turned(22)
}

export const holly = () => {
  const tip = thornyEdge(k`0 -110, 19 -89`, 2.5)
  // A second call gives the lower edge deeper thorns, 6.5 against 2.5 near the tip. Both edges
  // share the point 19 -89, where they have to meet.
  const tips = thornyEdge(k`19 -89, 31 -66, 33 -42, 26 -18`, 6.5)
  return bent(
    half`${tip}, ${tips}, 18 -9, 8 -1.8, 2.2 1 c, 2.2 12 c, 0 12`.holed(slot(k`0 -6, 0 -40, 0 -70, 0 -90`)),
    -6,
  ).turned(22)
}

/** A leaflet with two round lobes at its end and a notch between them. */
const heartLeaflet = (length: number, halfWidth: number, notch: number, profile: Piece) => {
  // The profile goes from foot to tip, with x as a share of the length and y as a share of the
  // half width, which is itself a share of the length. For length 48 and half width 0.5 the point
  // 0.28 0.6 becomes x = 14.4, y = -13.44.
  const side = profile.nodes.map(({ x, y }): Node => ({ x: y * halfWidth * length, y: -x * length }))
  const right = k`${side}`
  return k`1.7 0 c, ${right}, 0 ${-notch * length} c, ${right.mirrored()}, -1.7 0 c`.holed(
    slot(k`0 ${-0.2 * length}, 0 ${-0.56 * length}`),
  )
}

/**
 * Drawn upwards like the leaflets, because leafCluster turns each part from there; at 90 degrees
 * it points down.
 */
const cloverStalk = (length: number) => bent(stroke(3.8, k`0 0, 0 ${-length}`, 'butt'), 18)

export const clover3 = () => {
  const profile = k`0.06 0.14, 0.28 0.6, 0.55 0.93, 0.78 1, 0.97 0.82, 1.05 0.42`
  const leaflet = (length: number) => heartLeaflet(length, 0.5, 0.76, profile)
  return leafCluster([
    { degrees: -90, leaf: leaflet(48) },
    { degrees: 158, leaf: leaflet(46) },
    { degrees: 22, leaf: leaflet(46) },
    { degrees: 90, leaf: cloverStalk(60) },
  ])
}

export const clover4 = () => {
  const profile = k`0.08 0.1, 0.3 0.38, 0.58 0.78, 0.8 0.97, 0.97 0.82, 1.04 0.44`
  const leaflet = heartLeaflet(46, 0.5, 0.88, profile)
  return leafCluster([
    ...[-131, -49, 150, 30].map((degrees) => ({ degrees, leaf: leaflet })),
    { degrees: 90, leaf: cloverStalk(58) },
  ])
}

export const fern = () => {
  const profile = k`0.14 1, 0.4 0.86, 0.66 0.62, 0.85 0.36, 0.96 0.12`
  const pinna = (length: number, halfWidth: number, foot: number) =>
    blade(length, halfWidth, profile, { foot, rib: false })
  // Ten steps with a pair of leaflets each, whose length falls from 36 to 7. The lower limit on
  // the foot takes effect only at the last step, where 2.32 becomes 2.4. The leaflets on side -1
  // sit 0.035 further up, so pairs are staggered, and the last one at 0.885 still leaves room for
  // the tip.
  const pairs = Array.from({ length: 10 }, (_, i) => {
    const length = 36 - 29 * (i / 9) ** 1.1
    const grown = pinna(length, Math.max(2.6, 3.6 - 0.1 * i), Math.max(2.4, 3.4 - 0.12 * i))
    const sides = [1, -1] as const
    return sides.map((side) => ({
      at: 0.13 + 0.08 * i + (side > 0 ? 0 : 0.035),
      side,
      leaf: grown,
      lean: 62 - i,
      bend: 14,
    }))
  }).flat()
  return twig(k`0 0, 2 -30, 10 -62, 26 -92, 46 -112`, taper(3.6, 2.4), pairs, {
    top: blade(10, 1.9, leafProfiles.lance, { foot: 1.2, rib: false }),
  })
}

/** A wide fan of stiff pleats that end in long points; the outer ones droop. */
export const palmLeaf = () => {
  const step = 17
  // Turn is counted from upright, and the extra term makes the points droop. It grows with the
  // cube of the turn, which keeps its sign and so bends both sides outwards: about 18 degrees at
  // turn 102 and radius 82, but less than 0.1 at turn 17.
  const on = (turn: number, radius: number): Node =>
    spot(radius, turn - 90 + 14 * (turn / 100) ** 3 * (radius / 74) ** 2)
  const pleats = Array.from({ length: 13 }, (_, i) => (i - 6) * step)
  // Each pleat gives a shoulder, a sharp point and a shoulder. The valley at radius 40 comes
  // before every pleat but the first, since valleys lie only between pleats.
  const fan = pleats.flatMap((turn, i): Node[] => [
    ...(i > 0 ? [corner(on(turn - step / 2, 40))] : []),
    on(turn - 3.4, 60),
    corner(on(turn, 82)),
    on(turn + 3.4, 60),
  ])
  // Folds start at 25 and 12 in turn. At radius 12 neighbours would be only about 3.6 apart, too
  // close for slots 2.6 wide, while every second one leaves about 7.
  const folds = pleats.map((turn, i) => slot([on(turn, i % 2 ? 12 : 25), on(turn, 56)], 2.6))
  return k`-2.8 66 c, -2.8 8 c, ${fan}, 2.8 8 c, 2.8 66 c`.holed(folds).turned(8)
}
