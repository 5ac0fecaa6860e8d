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
  oval,
  type Piece,
  type Pieces,
  pane,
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
  return [
    both(tail).map((end) => behind(end, [rosette])),
    rosette,
    ruffled(15.4, 10, 2.4).holed(disc(9.6, 16)).at(0, -62),
    star(5, 6.6, 3.1).at(0, -62),
  ]
}

export const fireworksTown = () => {
  const town = k`-60 0, -60 -26, -50 -36, -40 -26, -40 -32, -28 -32, -28 -40, -24.6 -40, -24.6 -56, -19 -76, -13.4 -56, -13.4 -40,
    -10 -40, -10 -28, 0 -38, 10 -28, 12 -30, 12 -54, 19 -62, 26 -54, 26 -30, 28 -24, 40 -34, 52 -24, 60 -24, 60 0`
  const windows = k`-52 -22, -36 -24, -20.9 -50, -2 -24, 17 -40, 17 -30, 38 -22, 50 -16`
  return [
    town.straight().holed(placed(box(0, 0, 3.8, 5.2), windows), dot(19, -49.6, 2.2)),
    burst(-30, -102, { rays: 12, from: 10, to: 28, widths: [2.8, 3.8] }).holed(starHole(-30, -102, 4.8)),
    burst(30, -94, { rays: 10, from: 6.4, to: 20, widths: [2.6, 3.4] }),
  ]
}

export const stickRocket = () => {
  const rocket = [
    fused(box(-9, -100, 9, -66), box(8.4, -92, 12, 0)).holed(
      box(-5.6, -91.3, 5.6, -88.7),
      box(-5.6, -79.3, 5.6, -76.7),
    ),
    half`0 -122 c, 5.4 -112, 10.4 -102.6 c, 0 -102.6`,
    half`0 -63.6, 6.4 -63.6 c, 5.4 -57, 2.4 -52.4 c, 2.6 -45, 0 -38 c`,
  ]
  const spark = (x: number, y: number, size: number) => star(5, size, 0.45 * size).at(x, y)
  return [
    rocket.map((piece) => piece.at(4, 0, 18)),
    spark(-22, -46, 7.4),
    spark(-12, -26, 5.8),
    spark(-30, -22, 5),
  ]
}

/** Half a disc of pleated cloth, as it hangs below a window. */
export const fanBunting = () => {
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
  const rosettes = [-57, -19, 19, 57].map((x) =>
    ruffled(8.6, 8, 2)
      .holed(dot(0, 0, 3.2))
      .at(x, 0),
  )
  const cord = stroke(3.6, k`-70 12, -68 2, -62 0, 62 0, 68 2, 70 12`)
  const drape = arc(17, 15, 165, 10, 0, 0, 30)
  const pleat = (degrees: number, from: number) => {
    const end = spot(1, degrees)
    return slot(k`${17 * from * end.x} ${30 * from * end.y}, ${14.3 * end.x} ${25.2 * end.y}`, 3)
  }
  const swag = k`-17 0 c, 17 0 c, ${drape}`.holed(
    pleat(36, 0.3),
    pleat(72, 0.45),
    pleat(108, 0.45),
    pleat(144, 0.3),
  )
  return [
    behind(cord, rosettes, { gap: 3 }),
    [-38, 0, 38].map((x) => behind(swag.at(x, 4.8), rosettes, { gap: 3 })),
    rosettes,
  ]
}

export const starTopHat = () => {
  const hat = half`0 -84, 16.4 -84 c, 15.6 -60, 14 -36, 13.6 -14 c, 20 -12.4, 26 -13, 30 -16 c, 31 -9, 24 -3.4, 12 -1.4, 0 -1`
  return hat
    .holed(
      [-8.4, -2.8, 2.8, 8.4].map((x) => slot(k`${1.08 * x} -80, ${x} -34`, 2.8)),
      [-8.4, 0, 8.4].map((x) => star(5, 3.2, 1.6).at(x, -24.4)),
    )
    .turned(-10)
}

export const drumSticks = (): Pieces => {
  const rim = oval(30, 7.8, 24)
  const tops = [-26, -15.6, -5.2, 5.2, 15.6, 26].map((x, i) => ({ x, y: i % 2 ? -10 : -37 }))
  const cords = [0, 1, 2, 3].map((i): Piece => pane([tops[i], tops[i + 2], tops[i + 1]], 2.6)!)
  const drum = fused(rim.at(0, -50), box(-30, -50, 30, -6), rim.at(0, -6)).holed(
    oval(25, 5, 24).at(0, -50),
    cords,
  )
  const stick = fused(
    stroke(taper(4, 3), k`34 -66, 6 -83, -22 -100`, 'round', 'butt'),
    disc(3.2, 12).at(-23.4, -101),
  )
  return [drum, behind(stick.mirrored(), [stick]), stick]
}
