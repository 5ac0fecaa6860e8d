// Strips of classical mouldings.
import { arc, behind, box, corner, dot, fused, half, k, row, slot, spot } from '../../../drawing'
import { paisleyDrop } from '../../../kits/motifs'
import { cutOff } from './ends'

export const beadReel = () => {
  const bead = k`0 -1.7 c, 1.6 -7, 5.6 -11.6, 11 -13.4, 16.4 -11.6, 20.4 -7, 22 -1.7 c`
  const reel = k`0 -1.7 c, 0 -12.6 c, 1.8 -14.4, 3.6 -12.6 c, 3.6 -1.7 c`
  // A unit is a bead 22 wide, two reels 3.6 wide and three gaps of 3.8, so the step is 40.6. In
  // the gaps the line stays at -1.7, which leaves a thread joining the parts.
  const top = k`-1.8 -1.7 c, ${row(
    3,
    40.6,
    k`${bead}, ${reel.at(25.8, 0)},
    ${reel.at(33.2, 0)}`,
  ).flatMap(({ nodes }) => nodes)}, 120 -1.7 c`
  // The lower edge must run backwards, or the outline would cross itself.
  return k`${top}, ${top.nodes.map(({ y, ...node }) => ({ ...node, y: -y })).reverse()}`
}

export const eggDart = () => {
  // The cells go from right to left because the outline comes back along the lower edge from 118.5
  // to -1.5.
  const edge = [90, 60, 30, 0].flatMap((x) => [
    ...k`27 -12 c, 27 2 c, 28.5 3.6 c, 25.5 11.5 c, 22.5 3.6 c, 24 2 c, 24 -12 c, 19.5 -12 c, 20 -3, 18.4 5.5,
      15 11.5, 10.5 13.6, 6 11.5, 2.6 5.5, 1 -3, 1.5 -12 c`.at(x, 0),
  ])
  return k`-1.5 -18 c, 118.5 -18 c, 118.5 -12 c, ${edge}, -1.5 -12 c`.holed(
    row(4, 30, slot(k`6 -8.2, 5.6 -2, 7 4, 10.5 7.4, 14 4, 15.4 -2, 15 -8.2`, 2.4)),
  )
}

export const swagFestoon = () => {
  const petals = [0, 1, 2, 3, 4, 5].flatMap((i) => [
    corner(spot(4.4, 60 * i - 90)),
    spot(6, 60 * i - 75),
    spot(6, 60 * i - 45),
  ])
  const swag = k`3.5 -1.2 c, 8 4.6, 14 7.4, 20 4.6, 24.5 -1.2 c, 23.6 8, 19.6 16, 14 19, 8.4 16, 4.4 8`
  const festoon = fused(row(5, 28, k`${petals}`), row(4, 28, swag)).holed(
    row(5, 28, dot(0, 0, 1.6)),
    row(4, 28, slot(k`8.8 10.2, 14 13.2, 19.2 10.2`, 2.3)),
  )
  // Cutting at the middle of the first and last swags leaves 84 units, three whole steps of 28, so
  // the strip can be repeated.
  return cutOff(14, 98, festoon)
}

export const ribbonReed = () => {
  const ribbons = row(5, 22, k`3 -14 c, 9.6 -14 c, 4.2 0, -3 14 c, -9.6 14 c, -2.4 0`)
  const grooves = [
    row(6, 22, box(-11, -7.5, -6, -5.3)),
    row(6, 22, box(-13.1, -1.1, -8.9, 1.1)),
    row(6, 22, box(-16, 5.3, -11, 7.5)),
  ]
  const reeds = behind(box(-11, -11.6, 99, 11.6), ribbons)
  // A gap of 0 cuts the grooves at exactly their own size.
  return [reeds.flatMap((piece) => behind(piece, grooves.flat(), { gap: 0 })), ribbons]
}

export const paisleyBand = () => {
  const contour = slot(arc(5.1, 30, 270, 8, 0, 1.6), 2.3)
  return row(4, 27, paisleyDrop.holed(contour).turned(25))
}

export const fleurBand = () => {
  const fleur = half`0 -31 c, 3.3 -25.5, 4.4 -20, 3.6 -15, 2.4 -10.5 c, 6 -15.5, 10 -19, 15 -19.8, 17.2 -16.4,
    16.4 -12.4 c, 11 -10 c, 11 -6.5 c, 4 -5.8 c, 4 1 c, 0 1 c`
  // Four steps of 38 fill the box from -19 to 133, and the feet reach down to 1, inside it.
  return fused(box(-19, -1.2, 133, 4), row(4, 38, fleur))
}
