// Round, oval and square doilies.
import { along, around, corner, disc, k, ngon, oval, rect, spot, star } from '../../../drawing'
import { coil } from '../../../kits/limb-ways'
import { lacePen } from '../../../kits/pens'
import { divided, edged, evenly, lobed, picot, pointed, scallop } from './edges'
import { arch, bow, drop, petal, ray, wedge } from './windows'

const { slot, dot } = lacePen

/**
 * The dots that start at -67.5 stand in the directions of the octagon's corners. Those at 41 sit
 * just inside the dips at 50, where two scallops meet.
 */
export const petalDoily = () =>
  edged(ngon(8, 50, -67.5), scallop(15)).holed(
    around(8, petal(36, 15, 20)),
    around(8, dot(41, 0, 3), { first: -67.5 }),
    around(8, dot(12, 0, 2.4), { first: -67.5 }),
    dot(0, 0, 4.2),
  )

/**
 * The middle of an edge lies 54 × cos 15° = 52.2 from the centre and its scallop rises 9 more, so
 * the outer dots at 55 stand within the lobes.
 */
export const eyeletDoily = () =>
  edged(ngon(12, 54), scallop(9)).holed(
    around(12, dot(55, 0, 3.4), { first: -75 }),
    around(12, petal(15, 7, -7.5).turned(38), { radius: 39 }),
    around(6, petal(13, 7, 7)),
    dot(0, 0, 3.2),
  )

export const starDoily = () => {
  const tips = star(8, 64, 40).nodes
  // The first tip is repeated at the end because lobed draws an open way and would leave the last
  // edge out. With edged, the lobes beside the notches would sink, as the outline turns inwards
  // there by about 76 degrees.
  return lobed([...tips, tips[0]], scallop(4)).holed(
    around(8, petal(27, 10, 23)),
    around(8, dot(31, 0, 3), { first: -67.5 }),
    around(8, petal(11, 5.5, 8), { first: -67.5 }),
    dot(0, 0, 3),
  )
}

export const sunburstDoily = () =>
  edged(ngon(16, 53, -78.75), pointed(12)).holed(
    around(16, ray(22, 44, 4.2, 10.5)),
    around(16, dot(56, 0, 2.5)),
    around(8, dot(13, 0, 2.4), { first: -78.75 }),
    dot(0, 0, 4),
  )

/** Six sharp points take turns with six round scallops. */
export const pineappleDoily = () => {
  // Radius and angle of each node over one sixth of the rim: a sharp tip at 0 degrees, then a
  // round lobe between the dips at 15 and 45. It stops at 56, because the next copy brings the tip
  // at 60.
  const sixth = [
    corner(spot(70, 0)),
    ...[spot(65, 4), spot(60.5, 9), corner(spot(58, 15)), spot(62.5, 22), spot(64, 30)],
    ...[spot(62.5, 38), corner(spot(58, 45)), spot(60.5, 51), spot(65, 56)],
  ]
  const flank = [spot(45, 10.5), spot(38, 9), spot(31, 12)]
  // The flank is listed from the outside in. One side uses it as it is, the other with y negated
  // and the order reversed, so that the outline goes round once without crossing itself.
  const pineapple = k`${[spot(24.5, 0), corner(spot(25, -16))]},
    ${flank.map(({ x, y }) => ({ x, y: -y })).reverse()}, ${[corner(spot(51, -13)), spot(53.5, 0)]},
    ${[corner(spot(51, 13))]}, ${flank}, ${[corner(spot(25, 16))]}`
  // The nodes of the six copies are strung into one outline, which needs them in turning order:
  // each copy ends 4 degrees before the next begins.
  return k`${around(6, k`${sixth}`).flatMap(({ nodes }) => nodes)}`.holed(
    around(6, pineapple, { first: -60 }),
    around(6, slot(bow(36, 8), 2.8)),
    around(6, slot(bow(46, 8.5), 2.8)),
    around(6, arch(11, 20, 22)),
    dot(0, 0, 4.5),
  )
}

export const frostDoily = () =>
  edged(divided(ngon(6, 62), 3), scallop(5.5)).holed(
    around(6, petal(40, 6.5, 8)),
    [-45, 45].flatMap((degrees) => around(6, petal(12, 5.5, 8).turned(degrees), { radius: 22 })),
    around(6, dot(44, 0, 4), { first: -60 }),
    around(6, dot(54, 0, 2.6)),
  )

export const roseDoily = () =>
  edged(ngon(10, 52, -72), scallop(11)).holed(
    slot(coil({ x: 0, y: 0, from: -40, turns: 1.1, radii: [10, 3.5], steps: 9 })),
    around(3, slot([spot(15.5, -42), spot(16.5, 0), spot(15.5, 42)]), { first: -50 }),
    around(5, slot([spot(21, -26), spot(23, -13), spot(23.5, 0), spot(23, 13), spot(21, 26)])),
    around(10, arch(29, 40, 12), { first: -72 }),
    around(10, drop(15, 8), { radius: 42 }),
  )

export const medallion = () =>
  edged(ngon(8, 50, -67.5), picot(13)).holed(
    disc(9, 18),
    around(8, wedge(14, 28, 15), { first: -67.5 }),
    around(8, arch(33, 51, 13)),
    around(8, dot(41, 0, 2.8), { first: -67.5 }),
  )

export const ovalDoily = () => {
  const places = evenly(oval(60, 36, 72), 12.8)
  // Large and small scallops take turns by the parity of the edge, which closes neatly only with
  // an even number of places. The rim is about 306 long, so steps of 12.8 give about 24; look at
  // this again when the size or the step changes.
  return edged(places, (edge) => scallop(edge % 2 ? 4 : 8)).holed(
    around(2, petal(24, 9, 5), { first: 0 }),
    around(2, petal(11, 7, 4.5)),
    along(14, petal(12, 6.5, -4).turned(-90), oval(42, 23, 360), { shift: 0.5 }),
    along(12, dot(0, -1, 2.6), oval(60.5, 36.5, 360), { shift: 0.25 }),
  )
}

export const squareDoily = () => {
  // an eighth of a side past each corner, so that a lobe reaches across it
  const places = divided(rect(54), 8).filter((_, i) => i % 2)
  const spray = [petal(22, 8, 2), petal(12, 6, 6.5).turned(-48), petal(12, 6, 6.5).turned(48)]
  // Each side keeps four places, at 1/8, 3/8, 5/8 and 7/8. Edges 3, 7, 11 and 15 therefore run
  // from the 7/8 of one side to the 1/8 of the next, and these take the pointed lobe.
  return edged(places, (edge) => (edge % 4 === 3 ? pointed(13) : scallop(6.5))).holed(
    spray.flatMap((window) => around(4, window, { radius: 26, first: -135 })),
    around(4, arch(24, 40, 15)),
    around(4, petal(13, 7, 4.5), { first: -135 }),
    [-14, 14].flatMap((degrees) => around(4, dot(51, 0, 2.5).turned(degrees))),
  )
}
