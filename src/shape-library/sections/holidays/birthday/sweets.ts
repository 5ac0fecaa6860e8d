// Ice cream, cake pops and jelly.
import {
  corner,
  disc,
  dot,
  fringe,
  fused,
  k,
  layered,
  type Piece,
  placed,
  rhomb,
  slot,
  stroke,
} from '../../../drawing'
import { sprinkle } from './cakes'

const cherry = (x: number, y: number, radius: number, stem: Piece) => [
  dot(x, y, radius).detail(),
  stroke(2.8, stem, 'butt', 'round'),
]

export const iceCreamCone = () => {
  const scoop = (x: number, y: number, across: number, high: number) => {
    const right = k`${0.72 * across} ${-0.84 * high}, ${0.98 * across} ${-0.45 * high}`
    const drips = fringe(k`${across} 0, ${-across} 0`, 4, 4, { style: 'soft' })
    return k`${-across} 0 c, ${right.mirrored()}, 0 ${-high}, ${right}, ${across} 0 c, ${drips}`.at(x, y)
  }
  const waffle = placed(rhomb(2.9, 3.2), k`-8 -33, 0 -33, 8 -33, -4 -24.6, 4 -24.6, 0 -16`)
  return [
    layered([
      scoop(1.4, -66, 18.4, 19).holed(sprinkle(-8, -74, 40), sprinkle(4, -79, -30), sprinkle(10, -70, 65)),
      scoop(0, -46, 22, 20).holed(sprinkle(-12, -56, -40), sprinkle(13, -55, 30)),
      k`-17.6 -42 c, 17.6 -42 c, 9 -20, 0.9 -1 c, 0 0.6, -0.9 -1 c, -9 -20`.holed(waffle),
    ]),
    cherry(2.4, -94, 5.2, k`3.4 -98.6, 5.4 -104, 9.6 -109`),
  ]
}

export const cakePops = () => {
  const stripe = (y: number) =>
    k`-12.4 ${y - 15.4} c, 12.6 ${y - 19.8} c, 12.2 ${y - 15.4} c, -12 ${y - 11} c`
  const pop = (x: number, y: number, degrees: number) =>
    fused(disc(10.6, 16).at(x, y), stroke(3.2, k`${x} ${y}, ${0.4 * x} -20`, 'butt')).holed(
      slot(k`-6.4 0, -2.4 -2.6, 1.6 0.6, 5.6 -2.2`).at(x, y - 1.4, degrees),
    )
  return layered([
    k`-18 -32 c, 18 -32 c, 13.6 0 c, -13.6 0 c`.holed(stripe(-9), stripe(1.6)),
    [pop(-22, -70, 10), pop(0, -88, -8), pop(22, -72, 14)],
  ])
}

/** Its ridges stand round the mould like the staves of a barrel. */
export const jellyPlate = () => {
  const [foot, top] = [-9, -53]
  const mould = k`30 -9, 29.6 -16, 28.4 -26, 26.2 -38, 24 -44, 22 -48, 17.5 -53`.nodes
  const radius = (y: number) => {
    const next = Math.max(
      1,
      mould.findIndex((node) => node.y <= y),
    )
    const [below, above] = [mould[next - 1], mould[next]]
    return y < top ? 17.5 : below.x + ((above.x - below.x) * (y - below.y)) / (above.y - below.y)
  }
  const turn = (degrees: number) => (degrees * Math.PI) / 180
  const ridges = [-90, -52, -18, 18, 52, 90]
  /** The rim at the top bulges up between the ridges, the one at the foot down. */
  const rim = (y: number, tilt: number, bulge: number) =>
    ridges.flatMap((degrees, i) => {
      const at = (angle: number, raised = 0) => ({
        x: radius(y) * Math.sin(turn(angle)),
        y: y + tilt * Math.cos(turn(angle)) + raised,
      })
      return i === 0 ? [corner(at(degrees))] : [at((degrees + ridges[i - 1]) / 2, bulge), corner(at(degrees))]
    })
  const side = mould.slice(1, -1)
  const flute = (degrees: number) =>
    slot(
      [-55, -48, -38, -26, -16, -10].map((y) => ({ x: radius(y) * Math.sin(turn(degrees)), y })),
      Math.abs(degrees) < 30 ? 3.2 : 2.6,
    )
  const jelly = k`${side.map(({ x, y }) => ({ x: -x, y }))}, ${rim(top, -6, -3.2)}, ${side.toReversed()},
    ${rim(foot, 2.6, 1.2).reverse()}`
  return [
    jelly.holed(ridges.slice(1, -1).map(flute)),
    stroke(4.4, k`-42 -1.6, 0 1.4, 42 -1.6`),
    cherry(0, -70, 6, k`1.6 -75.5, 4.5 -83, 10 -88`),
  ]
}
