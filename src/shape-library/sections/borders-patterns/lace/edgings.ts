// What lace is sewn to: edges, a corner, a collar; and a fan.
import { arc, both, corner, fanned, fringe, half, k, row, spot } from '../../../drawing'
import { lacePen } from '../../../kits/pens'
import { edged, lobed, peak, scallop } from './edges'
import { drop, petal, wedge } from './windows'

const { slot, dot } = lacePen

export const scallopEdge = () => {
  const spray = [petal(11, 5.4, 4).turned(90), petal(8.5, 5, 5).turned(38), petal(8.5, 5, 5).turned(142)]
  // The edge numbers follow the order of the points: 0 is the straight top, 1 and 6 are the ends,
  // and 2 to 5 are the four lower stretches of 30. Adding a point shifts them.
  return edged(k`0 0, 120 0, 120 15, 90 15, 60 15, 30 15, 0 15`, (edge) =>
    edge >= 2 && edge <= 5 ? scallop(15) : null,
  ).holed(
    spray.flatMap((window) => row(4, 30, window.at(15, 13))),
    row(8, 15, dot(7.5, 6.2, 2.6)),
  )
}

export const picotEdge = () =>
  edged(k`0 0, 120 0, 120 20, 100 20, 80 20, 60 20, 40 20, 20 20, 0 20`, (edge) =>
    edge >= 2 && edge <= 7 ? peak(10) : null,
  ).holed(row(6, 20, dot(10, 21, 2.6)), row(3, 40, slot(k`14 9.7, 26 7.3`, 3.4)))

export const laceCorner = () => {
  const outline = k`28 28, 28 120, 0 120, 0 97.5, 0 75, 0 52.5, ${arc(23.4, 110, 340, 5, 8, 8)}, 52.5 0, 75 0, 97.5 0,
    120 0, 120 28`
  // Edges 0 and 1 and those after 14 are the inner sides and the cut ends, which stay straight.
  // Edges 6 to 10 are the five steps of the arc round the corner and get slightly lower lobes.
  const lobe = (edge: number) => {
    if (edge < 2 || edge > 14) return null
    return scallop(edge >= 6 && edge <= 10 ? 6.5 : 7.5)
  }
  // Each pair swaps x and y, which mirrors it across the diagonal. The places are midway between
  // the dips: 63.75 lies between 52.5 and 75.
  const arms = [41.25, 63.75, 86.25, 108.75].flatMap((along) => [
    drop(13, 7).at(along, 18, -90),
    drop(13, 7).at(18, along, 180),
  ])
  return edged(outline, lobe).holed(
    arms,
    petal(17, 7, 3).at(8, 8, -135),
    [-88, -182].map((degrees) => petal(12, 6, 7).at(8, 8, degrees)),
    dot(18, 18, 3),
  )
}

/** As it lies round a neck: narrow behind, with two broad lobes in front. */
export const collar = () => {
  const edge = fringe(k`0 -48, 26 -46, 50 -34, 64 -12, 62 12, 46 30, 26 37, 8 32`, 10, 5, { style: 'soft' })
  const eyelets = [
    [20, -37, -160],
    [42, -26, -128],
    [51, -5, -88],
    [44, 15, -48],
    [25, 24, -8],
  ].map(([x, y, degrees]) => drop(11, 7.6).at(x, y, degrees))
  // The half outline stops at x 3 in front, which leaves an opening of 6 between the two sides.
  return half`0 -48, ${edge}, 8 32 c, 3 20, 3 8 c, 18 4, 30 -6, 28 -20, 16 -28, 0 -30`.holed(
    both(...eyelets, dot(34, 2, 3.4)),
  )
}

/**
 * The nine scallops span 140 degrees, 15.56 each. The dots start half a step in, at -160 + 7.8 =
 * -152.2, so each stands behind the middle of a scallop.
 */
export const handFan = () =>
  k`${lobed(arc(60, -160, -20, 9), scallop(5.5))}, ${[corner(spot(9, -20)), spot(9.5, 30), spot(10, 90)]},
    ${[spot(9.5, 150), corner(spot(9, -160))]}`.holed(
    fanned(9, petal(19, 7, 31), 0, -150.4, -29.6),
    fanned(9, dot(58, 0, 2.2), 0, -152.2, -27.8),
    fanned(5, wedge(14, 25, 6.5), 0, -142, -38),
    dot(0, 0, 2.6),
  )
