// What is worn, hung up and played on the day, and the fireworks at night.
import {
  arc,
  behind,
  both,
  box,
  disc,
  dot,
  fanned,
  fringe,
  fused,
  half,
  k,
  layered,
  oval,
  type Pieces,
  placed,
  slot,
  spot,
  star,
  stroke,
  taper,
} from '../../../drawing'
import { burst, ruffled } from '../../../kits/festive'

const starHole = (x: number, y: number, size: number) => star(5, size, size / 2).at(x, y)

export const shootingStar = () => {
  // The offsets 0.57 and 0.82 point at right angles to the trail's direction of 145 degrees, so
  // `aside` shifts a trail sideways and keeps the three parallel. An `aside` of 10 starts the
  // trail at 15.7 -52.8.
  const trail = (aside: number, length: number) =>
    stroke(taper(6.4, 2.8), k`0 0, ${length / 2} 0, ${length} 0`, 'butt', 'round').at(
      10 + 0.57 * aside,
      -61 + 0.82 * aside,
      145,
    )
  return [star(5, 24, 10.6, { first: -72 }).at(30, -76), trail(-10, 54), trail(0, 76), trail(10, 52)]
}

export const cockade = (): Pieces => {
  const rosette = ruffled(30, 14, 3).holed(disc(21, 20)).at(0, -62)
  const tail = k`4 -52 c, 16 -56 c, 28 -6 c, 20 -12 c, 14 -2 c`
  // The rings share the centre 0 -62 and fit inside one another: the opening of 21 takes the
  // ruffle of 15.4, whose own opening of 9.6 takes the star of 6.6.
  return [
    both(tail).map((end) => behind(end, [rosette])),
    rosette,
    ruffled(15.4, 10, 2.4).holed(disc(9.6, 16)).at(0, -62),
    star(5, 6.6, 3.1).at(0, -62),
  ]
}

export const fireworksTown = () => {
  const town = k`-60 0, -60 -26, -50 -36, -40 -26, -40 -32, -28 -32, -28 -40, -24.6 -40, -24.6 -56, -19 -76,
    -13.4 -56, -13.4 -40, -10 -40, -10 -28, 0 -38, 10 -28, 12 -30, 12 -54, 19 -62, 26 -54, 26 -30, 28 -24,
    40 -34, 52 -24, 60 -24, 60 0`
  // The window box starts at 0 0, so each place listed here is a window's upper left corner.
  const windows = k`-52 -22, -36 -24, -20.9 -50, -2 -24, 17 -40, 17 -30, 38 -22, 50 -16`
  return [
    town.straight().holed(placed(box(0, 0, 3.8, 5.2), windows), dot(19, -49.6, 2.2)),
    burst(-30, -102, { rays: 12, from: 10, to: 28, widths: [2.8, 3.8] }).holed(starHole(-30, -102, 4.8)),
    burst(30, -94, { rays: 10, from: 6.4, to: 20, widths: [2.6, 3.4] }),
  ]
}

export const stickRocket = () => {
  const stick = box(-2.6, -64, 2.6, 22)
  const rocket = [
    fused(half`0 -134 c, 10 -118, 18 -103 c, 12 -103 c, 12 -60 c, 0 -60`, stick).holed(
      slot(k`-11 -101, 11 -101`, 3),
      star(5, 8, 3.6).at(0, -86.6),
      slot(k`-7.6 -69, 7.6 -73`, 3.4),
    ),
    both(stroke(taper(6, 3.4), k`8 -55, 10 -44, 16 -32`, 'butt', 'round')),
  ]
  const spark = (x: number, y: number, size: number) => star(5, size, 0.45 * size).at(x, y)
  // `both` gives a list inside the list, so it is flattened before each piece gets the same tilt.
  // The sparks are placed afterwards and do not tilt with the rocket.
  return [
    rocket.flat().map((piece) => piece.at(4, 0, 24)),
    spark(-26, -62, 6.6),
    spark(-34, -34, 7.4),
    spark(26, -10, 7),
  ]
}

/** Half a disc of pleated cloth, as it hangs below a window. */
export const fanBunting = () => {
  // The pleat is drawn around 0 0 so that `fanned` can set copies of it along the radius of 43.6.
  const pleat = slot(k`-4 0, 4 0`, 3)
  return k`-54 0 c, 54 0 c, ${fringe(arc(54, 0, 180, 18), 9, 3.6, { style: 'soft' })}`.holed(
    [35, 20].map((radius) => stroke(3.4, arc(radius, 9, 171, 12), 'butt')),
    fanned(5, pleat, 43.6, 30, 150),
    [45, 90, 135].map((degrees) => {
      const { x, y } = spot(10.6, degrees)
      return starHole(x, y, 4.2)
    }),
  )
}

export const swagBunting = (): Pieces => {
  // The star is cut while the rosette is still at the origin, so it moves along with it.
  const rosettes = [-62, 0, 62].map((x) =>
    ruffled(12.4, 9, 2.6)
      .holed(starHole(0, 0, 6.4))
      .at(x, 0),
  )
  const tails = [-62, 0, 62].flatMap((x) =>
    both(k`0.5 4 c, 9 4 c, 15 46 c, 8 41 c, 2 47 c`).map((each) => each.at(x, 0)),
  )
  const swag = k`-31 -6 c, -18 4, 0 8, 18 4, 31 -6 c, 30 16, 18 34, 0 40, -18 34, -30 16`.holed(
    slot(k`-14 16, 0 19.4, 14 16`, 3.4),
    slot(k`-10 26.4, 0 29, 10 26.4`, 3.4),
  )
  // A swag reaches 31 to either side; moved by 31, the pair spans -62 to 0 and 0 to 62, which puts
  // its ends under the rosettes.
  return layered([rosettes, tails, [swag.at(-31, 0), swag.at(31, 0)]], { gap: 3 })
}

export const starTopHat = () => {
  const hat = half`0 -84, 16.4 -84 c, 15.6 -60, 14 -36, 13.6 -14 c, 20 -12.4, 26 -13, 30 -16 c, 31 -9,
    24 -3.4, 12 -1.4, 0 -1`
  return hat
    .holed(
      [-8.4, -2.8, 2.8, 8.4].map((x) => slot(k`${1.08 * x} -80, ${x} -34`, 2.8)),
      [-8.4, 0, 8.4].map((x) => star(5, 3.2, 1.6).at(x, -24.4)),
    )
    .turned(-10)
}

export const drumSticks = (): Pieces => {
  // `side` flips the triangle: 1 runs from -37 down to a tip at -16, and -1 from -15 up to -36.
  // Set 10.2 apart in turn, they leave the zigzag cords standing.
  const rim = oval(32, 8.4, 28)
  const cord = (x: number, side: 1 | -1) => k`${x - 7.6} ${-26 - 11 * side} c,
    ${x + 7.6} ${-26 - 11 * side} c, ${x} ${-26 + 10 * side} c`
  const drum = fused(rim.at(0, -50), box(-32, -50, 32, -6), rim.at(0, -6)).holed(
    oval(26.4, 5.2, 24).at(0, -50),
    [-20.4, 0, 20.4].map((x) => cord(x, 1)),
    [-10.2, 10.2].map((x) => cord(x, -1)),
  )
  const stick = fused(
    stroke(taper(5.4, 4), k`36 -64, 6 -84, -24 -104`, 'round', 'butt'),
    dot(-26, -105.4, 5, 3.8, 34),
  )
  return [drum, behind(stick.mirrored(), [stick]), stick]
}
