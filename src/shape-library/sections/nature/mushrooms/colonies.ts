// Mushrooms that grow together, or on which something sits.
import {
  disc,
  each,
  fused,
  half,
  k,
  layered,
  type Node,
  oval,
  type Piece,
  spot,
  stroke,
  twig,
} from '../../../drawing'
import { gardenPen } from '../../../kits/pens'
import { mound } from '../../../kits/pots'

const { slot } = gardenPen

/** A fungus that grows sideways between two angles, with three lobes and so many gills. */
const bracket = (
  x: number,
  y: number,
  radius: number,
  [from, to]: readonly [number, number],
  gills: readonly number[],
): Piece => {
  // The stalk is set square to this middle direction, so a bracket leans with its angles. For -172
  // to -70 the middle is -121 and each lobe takes 34 degrees.
  const middle = (from + to) / 2
  const lobe = (to - from) / 3
  const on = (share: number, degrees: number): Node => spot(share * radius, degrees)
  const stalk = (side: 1 | -1): Node => ({ ...spot(3.2, middle + 90 * side), corner: true })
  // A notch is added only where two lobes meet, so the first lobe has none. With -172 to -70 the
  // notches fall at -138 and -104, drawn in to 0.94 of the radius.
  const lobes = each([0, 1, 2], (i) => {
    const at = from + i * lobe
    const notch: Node[] = i > 0 ? [{ ...on(0.94, at), corner: true }] : []
    return [...notch, on(0.98, at + 0.22 * lobe), on(1, at + 0.5 * lobe), on(0.98, at + 0.78 * lobe)]
  }).flat()
  // The nodes run round the shape in one direction, from one stalk corner over the lobes to the
  // other. This order relies on `from` being smaller than `to`.
  return k`${[stalk(-1), on(0.42, from + 4), on(0.8, from + 1), ...lobes, on(0.8, to - 1), on(0.42, to - 4), stalk(1)]}`
    .holed(
      gills.map((share) => {
        // A gill's number is a share of the whole angle, not of a lobe: 0.2 between -172 and -70
        // gives -151.6 degrees.
        const degrees = from + (to - from) * share
        return slot([on(0.5, degrees), on(0.82, degrees)])
      }),
    )
    .at(x, y)
}

export const oysterLog = () => {
  const log =
    k`-58 -38 c, -62 -31 c, -58 -25 c, -63 -17 c, -58 -7 c, -30 -6, 0 -6, 30 -6.5, 46 -8, 52 -22, 46 -36,
    30 -38, 0 -38.5, -30 -38`.holed(
      slot(k`-50 -11, -40 -19`, 3),
      slot(k`-20 -10, -10 -18`, 3),
      slot(k`10 -10, 20 -18`, 3),
      slot(k`44 -31, 37 -27, 35.5 -20, 38 -13`, 3),
    )
  const sides = [
    bracket(-30, -34, 30, [-172, -70], [0.2, 0.4, 0.6]),
    bracket(16, -34, 30, [-108, -8], [0.4, 0.6, 0.8]),
  ]
  // The outlines are joined without their holes, and all holes are cut afterwards. Were the pieces
  // joined with holes in place, one outline could fill the marks of another that it overlaps.
  const front = fused(log.whole(), ...sides.map((fan) => fan.whole())).holed(
    log.holes,
    ...sides.map(({ holes }) => holes),
  )
  return layered([front, bracket(-7, -34, 46, [-130, -50], [0.26, 0.42, 0.58, 0.74])], {
    gap: 2.6,
    dropsCutHoles: true,
  })
}

export const smallCluster = () => {
  const cap = half`0 -17, 4 -15.5, 9 -11, 14 -5, 15.5 2 c, 8 3.6, 0 4`
  // `size` scales only the cap; the stem's width stays 6.4 for all five mushrooms.
  const mushroom = (way: Piece, size: number) => twig(way, 6.4, [], { top: cap, topScale: size })
  return fused(
    mound([18, 1], [14, -7], -11),
    mushroom(k`-6 -3, -16 -14, -29 -28, -38 -44`, 0.9),
    mushroom(k`-3 -3, -9 -24, -17 -46, -22 -68`, 1),
    mushroom(k`0 -3, 0 -30, 1 -58, 2 -84`, 1.08),
    mushroom(k`3 -3, 9 -24, 17 -46, 22 -66`, 0.96),
    mushroom(k`6 -3, 18 -13, 31 -25, 40 -40`, 0.88),
  )
}

export const snailOnMushroom = () => {
  // The width grows with the square of the share, from 2.8 at the base to 4.8 at the tip, so most
  // of the swelling is near the end.
  const tentacle = (way: Piece) => stroke((share) => 2.8 + 2 * share ** 2, way)
  // The foot's width starts at 3, peaks at 7.5 about 43% along and is back at 3 by 87%. `Math.min`
  // holds it there, as the sine would otherwise go negative.
  const snail = fused(
    stroke(
      (share) => 3 + 4.5 * Math.sin(Math.PI * Math.min(1, 1.15 * share)),
      k`-20 -73.5, -8 -77.5, 6 -78, 18 -75, 25 -70`,
      'point',
      'round',
    ),
    stroke(6, k`20 -73, 25 -77, 28 -83`),
    tentacle(k`27 -84, 30 -91, 33 -97`),
    tentacle(k`25.5 -84, 24.5 -92, 24 -99`),
    oval(14.5, 13.5, 14).at(0, -91),
    disc(4.5, 8).at(10, -80.5),
  ).holed(
    slot(
      Array.from({ length: 13 }, (_, i) => {
        // Thirteen points at steps of 25 degrees turn through 300 degrees in all, while the radius
        // shrinks from 9 to 4.6 across and from 8.4 to 4.4 down. The -91 is the centre of the
        // shell and must follow it.
        const way = spot(1, 170 + 25 * i)
        return { x: (9 - (4.4 * i) / 12) * way.x, y: (8.4 - (4 * i) / 12) * way.y - 91 }
      }),
    ),
  )
  const mushroom = half`0 -76, 16 -74, 30 -66, 39 -54, 38 -44.5 c, 24 -41, 10 -41.5 c, 9 -26, 10 -12, 12 0 c, 0 0`
  return layered([snail, mushroom], { gap: 2.6 })
}
