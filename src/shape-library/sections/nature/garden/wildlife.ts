// Houses and food for the animals of a garden.
import {
  box,
  disc,
  fringe,
  fused,
  half,
  k,
  layered,
  ngon,
  oval,
  placed,
  stacked,
  strip,
  stroke,
} from '../../../drawing'
import { gardenPen } from '../../../kits/pens'
import { gardenBird } from './small-things'

const { slot, dot } = gardenPen

export const birdhouse = () => {
  const house =
    half`0 -117 c, 29.5 -87 c, 28 -83 c, 19 -84 c, 19 -60 c, 3 -58 c, 3 -6 c, 9 -4 c, 9 0 c, 0 0`.holed(
      dot(0, -78, 6.2),
      slot(k`-4 -67.5, 4 -67.5`),
      strip(2.6, k`-19 -88.5, 0 -109, 19 -88.5`).cornered(),
    )
  // The bird is placed at y -118, just above the roof's peak at -117, so a change to the roof's
  // height needs the same change here.
  return stacked([house, gardenBird().at(1, -118, 0, 1.05)])
}

export const birdFeeder = () => {
  // The disc at the top and the first hole share the centre 0 -121.5, which leaves a ring to hang
  // the feeder by. The upper perch ends at 22 -66, and the bird below is placed at 22 -68 to sit
  // on that end.
  const feeder = fused(
    disc(6.5, 16).at(0, -121.5),
    half`0 -116, 11 -111, 17 -104, 19 -98 c, 19 -95 c, 0 -95`,
    box(-11, -97, 11, -28),
    stroke(3.4, k`-22 -66, 22 -66`),
    stroke(3.4, k`-22 -35, 22 -35`),
    half`0 -31, 19 -31 c, 19 -27 c, 9 -20, 0 -19`,
  ).holed(dot(0, -121.5, 3.2), dot(0, -78, 4.6), dot(0, -47, 4.6))
  const seed = oval(1.9, 2.8, 10)
  return [
    stacked([feeder, gardenBird().mirrored().at(22, -68, -12)]),
    [seed.at(-7, -9, 20), seed.at(5, -4, -30), seed.at(-2, 4, 60)].map((piece) => piece.detail()),
  ]
}

export const hedgehogHouse = () => {
  // The doorway is part of the outline, which runs up and over the arch from -14 0 to -44 0, so it
  // is open at the ground, as a hole could not be. The walls at -56 and 42 are centred on the
  // roof's peak at x -7.
  const house =
    k`-56 0 c, -56 -48 c, -67 -48 c, -67 -55 c, -7 -98 c, 53 -55 c, 53 -48 c, 42 -48 c, 42 0 c, -14 0 c, -15 -18,
      -24 -29, -34 -29, -43 -18, -44 0 c`.holed(
      strip(4, k`-48 -57.5, -7 -86, 34 -57.5`).cornered(),
      dot(-7, -62, 7),
    )
  // The path begins at 12 -21 and ends at 79 -14, the two corners that the hedgehog's outline
  // names around it; they have to stay equal.
  const spines = fringe(k`12 -21, 19 -38, 36 -48, 58 -46, 76 -30, 79 -14`, 9, 8, {
    style: 'mane',
    lean: -0.15,
  })
  const hedgehog =
    k`-12 -10 c, 0 -18, 12 -21 c, ${spines}, 79 -14 c, 79 -7, 72 -5 c, 71 1 c, 58 1 c, 56 -4 c, 32 -4 c, 30 1 c, 17 1 c,
      15 -4, -4 -4`.holed(dot(5, -12.6, 2.4), slot(k`16 -18, 20 -9`, 3.6))
  return layered([hedgehog, house], { gap: 3.6, opening: 1, least: 200 })
}

/**
 * `placed` repeats one shape at every listed point. For the leaning rods these points are offsets,
 * since the rod itself already starts at x 7: the three stand at 7, 14 and 21.
 */
export const insectHotel = () =>
  k`-30 0, -30 -48, -37 -46, 0 -80, 37 -46, 30 -48, 30 0`
    .holed(
      k`-19 -52, 0 -67, 19 -52`,
      placed(ngon(6, 3.8, 0), k`-20 -41, -10 -41, -20 -31, -10 -31`),
      placed(strip(3.4, k`7 -28, 12 -44`), k`0 0, 7 0, 14 0`),
      placed(ngon(4, 4, 7), k`-21 -17, -11 -17, -21 -7, -11 -7`),
      ngon(8, 8, 18).at(15, -12),
    )
    .straight()
