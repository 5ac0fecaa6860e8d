// Cooks, bakers, butchers, farmers and gardeners.
import { behind, both, box, dot, fused, half, k, type Piece, slot, stroke, taper } from '../../../drawing'

/** What crosses in these drawings is wide. */
const APART = { gap: 3 }

export const toqueUtensils = () => {
  const band = box(-20, -54, 20, -28, 2)
  const puff = half`0 -108, 9 -106, 12.4 -99 c, 20 -105, 31 -102, 36 -91, 30 -80, 23 -76 c, 21 -57 c, 0 -57 c`
  // The first move brings the piece's point 0 -60 to the origin, and the second turns and enlarges
  // it there before setting it at 0 -61. Both utensils therefore cross at the same spot.
  const crossed = (degrees: number, piece: Piece) => piece.at(0, 60).at(0, -61, degrees, 1.3)
  // The fork is drawn reaching down to y 14, so it is first raised by 14 to stand where the knife
  // does.
  const fork = crossed(
    50,
    fused(
      k`-8.3 -120 c, -5.3 -120 c, -5.3 -100 c, -1.5 -100 c, -1.5 -120 c, 1.5 -120 c, 1.5 -100 c, 5.3 -100 c,
        5.3 -120 c, 8.3 -120 c, 8.3 -92 c, 3.4 -76, -3.4 -76, -8.3 -92 c`,
      stroke(5, k`0 14, 0 -78`, 'round', 'butt'),
    ).at(0, -14),
  )
  const knife = crossed(
    -50,
    fused(
      k`-3.6 -58 c, -3.8 -110, -2 -124 c, 3 -116, 5 -100, 5 -58 c`,
      stroke(5.4, k`0 0, 0 -60`, 'round', 'butt'),
    ),
  )
  // Each piece names everything in front of it: the fork lies behind the knife, the knife behind
  // the hat. Puff and band need no cut, as they end and start at y -57 and -54, already 3 apart.
  return [
    behind(fork, [knife, band, puff], APART),
    behind(knife, [band, puff], APART),
    puff.holed([-1, 0, 1].map((side) => slot(k`${10 * side} -64, ${11 * side} -82`, 3))),
    band,
  ]
}

/** An ear of wheat stands on the origin. */
const EAR = half`0 -42 c, 3.8 -37, 3 -31 c, 8 -33 c, 8.4 -27, 3 -21 c, 8.4 -23 c, 8.6 -16, 3 -10.6 c,
  7.4 -12.4 c, 7 -5, 0 1`

export const wheatPin = () => {
  // Angles and stalk lengths are paired by index, so a sixth ear needs an entry in both lists.
  const ears = [-52, -26, 0, 26, 52].map((degrees, i) => ({ degrees, stalk: [28, 32, 35, 32, 28][i] }))
  // An ear is lifted by its stalk's length and then fanned out around 0 -50. The middle one has
  // its foot at y -85 and its tip at -127. The stalks start 4 beyond the fanning point, so that
  // they merge in the knot.
  const sheaf = fused(
    ears.map(({ degrees, stalk }) => EAR.at(0, -stalk).at(0, -50, degrees)),
    ears.map(({ degrees, stalk }) => stroke(4.6, k`0 4, 0 ${-stalk}`, 'butt').at(0, -50, degrees)),
    half`0 -54 c, 7 -54 c, 8 -40, 14 -14, 24 8 c, 0 8 c`,
  ).holed([-1, 1].map((side) => slot(k`${6 * side} -16, ${12 * side} 3`, 3)))
  // The thin stroke is the axle that joins the roller, ending at x 40, to the knobs, which begin
  // at 46.
  const pin = fused(
    stroke(22, k`-40 -33, 40 -33`, 'butt'),
    stroke(5, k`-56 -33, 56 -33`, 'butt'),
    both(k`46 -35 c, 50 -39, 62 -39.6, 66 -33, 62 -26.4, 50 -27, 46 -31 c`),
  ).holed(slot(k`-32 -38, 14 -38`, 3))
  return [behind(sheaf, [pin], APART), pin]
}

export const cleaverSteel = () => {
  const cleaver = fused(
    k`6 -128 c, -32 -128 c, -36 -124, -35 -90, -33 -74 c, -31 -70, -6 -68 c, -6 -58 c, 6 -58 c`,
    stroke(12, k`0 -60, 0 -8`, 'butt', 'round'),
  )
    .holed(dot(-25, -118, 4), dot(0, -40, 2.2), dot(0, -18, 2.2))
    .turned(-42, 0, -48)
  // Steel and cleaver turn by opposite angles around the same point, 0 -48, and so cross there.
  const steel = fused(
    stroke(taper(7, 5), k`0 -28, 0 -128`, 'butt', 'round'),
    box(-11, -33, 11, -26, 1.6),
    k`-5 -27 c, 5 -27 c, 7 -12, 6.4 4, 0 9, -6.4 4, -7 -12`,
  ).turned(42, 0, -48)
  return [behind(steel, [cleaver], APART), cleaver]
}

export const pitchforkWheat = () => {
  const fork = fused(
    stroke(6.4, k`0 4, 0 -90`, 'round', 'butt'),
    stroke(5, k`-13 -94, 0 -87, 13 -94`),
    stroke(4.6, k`0 -88, 0 -128`, 'butt', 'round'),
    [-1, 1].map((side) =>
      stroke(4.6, k`${12.4 * side} -91.6, ${15 * side} -112, ${14 * side} -126`, 'butt', 'round'),
    ),
  ).turned(-14, 0, -60)
  // The ear must point along its stalk. Up is negative y, so the angle from upright is taken from
  // x1 - x0 and y0 - y1: the stalk from -25 -5 to 14 -82 gives 39 and 77, about 27 degrees. The
  // extra 1.5 sinks the ear's foot onto the stalk's end.
  const ear = (x0: number, y0: number, x1: number, y1: number) => [
    stroke(4.4, k`${x0} ${y0}, ${x1} ${y1}`, 'round', 'butt'),
    EAR.at(x1, y1 + 1.5, (Math.atan2(x1 - x0, y0 - y1) * 180) / Math.PI, 1.25),
  ]
  const wheat = fused(ear(-25, -5, 14, -82), ear(-24, -5, 38, -60))
  return [behind(fork, [wheat], APART), wheat]
}

/** They stand upright, their grip on top. */
const shaft = () => [
  k`-12 -120 c, 12 -120 c, 12 -112, 7 -104 c, -7 -104 c, -12 -112`,
  stroke(6, k`0 -106, 0 -42`, 'butt'),
]
/**
 * Cut only after shaft() has been fused with a blade or tines. It leaves a rim 4 thick above and
 * below.
 */
const GRIP = k`-7 -116 c, 7 -116 c, 7 -110, 4 -108 c, -4 -108 c, -7 -110`

export const spadeFork = () => {
  const spade = fused(shaft(), half`0 -48 c, 14 -48 c, 14 -14, 10 -4, 0 0 c`).holed(GRIP).turned(32, 0, -60)
  // The tines start 2 inside the crossbar, and the factor 1.06 spreads their points slightly, the
  // outer ones from 11.4 to about 12.1.
  const tines = [-11.4, -3.8, 3.8, 11.4].map((x) =>
    stroke(taper(3.4, 2.8), k`${x} -40, ${1.06 * x} -4`, 'butt', 'point'),
  )
  const fork = fused(shaft(), box(-13, -46, 13, -38), tines)
    .holed(GRIP)
    .turned(-32, 0, -60)
  return [behind(spade, [fork]), fork]
}
