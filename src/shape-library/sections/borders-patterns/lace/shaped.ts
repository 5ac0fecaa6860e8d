// Hearts, a drop and a tatted star of lace.
import {
  around,
  both,
  corner,
  fused,
  half,
  inset,
  k,
  ngon,
  type Piece,
  placed,
  spot,
  stroke,
  windows,
} from '../../../drawing'
import { lacePen } from '../../../kits/pens'
import { edged, evenly, pointed, scallop } from './edges'
import { petal } from './windows'

const { dot } = lacePen

const heart = half`0 -28 c, 7 -41, 18 -49, 34 -50, 51 -38, 57 -12, 42 22, 0 56 c`
const drop = half`0 -62, 20.6 -57.2, 37.2 -38, 42 -10, 34.4 18, 17.2 41, 0 58 c`

export const heartDoily = () =>
  edged(evenly(heart.scaled(0.93), 15), scallop(5.5)).holed(
    around(5, petal(15, 8, 5), { first: -54 }).map((window) => window.at(0, 2)),
    dot(0, 2, 2.8),
    placed(dot(0, 0, 2.7), evenly(heart.scaled(0.74).at(0, 1), 13)),
  )

export const openworkHeart = () => {
  // Leaves out the places within 13 of the dip, which comes to about (0, -22) at this scale, and
  // those near the tip, where the petals would crowd.
  const windowsAlong = evenly(heart.scaled(0.855).at(0, 1.8), 11).filter(
    ({ x, y }) => Math.hypot(x, y + 22) > 13 && y < 42,
  )
  // The direction in degrees from (0, 6) to the place, so that the petals fan out from there.
  const awayFromMiddle = ({ x, y }: { x: number; y: number }) => (Math.atan2(y - 6, x) * 180) / Math.PI
  return edged(evenly(heart, 12), pointed(5.5)).holed(
    heart.scaled(0.66).at(0, 4),
    windowsAlong.map((place) => petal(7, 4.6, -3.5).at(place.x, place.y, awayFromMiddle(place))),
  )
}

export const broderie = () =>
  edged(evenly(drop, 14), scallop(5)).holed(
    around(6, petal(14, 7.5, 5)).map((window) => window.at(0, -18)),
    dot(0, -18, 2.8),
    [132, 48].map((degrees) => petal(13, 7, 5).at(0, 3, degrees)),
    placed(
      dot(0, 0, 2.4),
      evenly(drop.scaled(0.78), 15).filter(({ y }) => y < 36),
    ),
  )

/** A ring with three picots, as it is knotted with a shuttle. */
const tattedRing = (height: number): Piece => {
  // Maps a half circle to the units of a lobe: 0 degrees gives x 0, 90 gives the middle at 0.5,
  // 180 gives 1. The factor out lifts y alone, so a picot rises straight from the edge.
  const onArch = (degrees: number, out: number) => {
    const { x, y } = spot(1, degrees)
    return corner({ x: (1 - x) / 2, y: out * y })
  }
  // Each picot is three sharp nodes, its tip at 1.2 and its feet 13 degrees to either side. At
  // height 19 the middle one reaches 22.8.
  const picots = [45, 90, 135].flatMap((at) => [onArch(at - 13, 1), onArch(at, 1.2), onArch(at + 13, 1)])
  return k`0.04 0.3, ${picots}, 0.96 0.3`.scaled(1, height)
}

/**
 * Twelve edges alternate between a ring and a low scallop, which makes six of each. An odd number
 * would put two rings side by side.
 */
export const tattedMedallion = () =>
  edged(ngon(12, 44, -105), (edge) => (edge % 2 ? scallop(4.5) : tattedRing(19))).holed(
    dot(0, 0, 10),
    around(6, petal(24, 13, 30)),
    around(6, dot(32, 0, 3.2), { first: -60 }),
    around(6, dot(17, 0, 2.4), { first: -60 }),
  )

/** Tapes laid into a heart, held by thin bars. */
export const battenbergHeart = () => {
  const outline = fused(heart)
  const scroll = k`0 -20, 7 -27.6, 17 -31, 27 -28, 32 -19, 29 -10.6, 21 -9, 15.6 -14, 20.5 -19.5`
  const bars = [k`16 -30, 14 -44`, k`30 -20, 52 -21`, k`0 30, 52 -4`, k`0 39, 16 39`]
  // The middle tape lies on the axis and is added once; the scroll and its bars are drawn for one
  // side and go through both.
  const tapes = [
    stroke(4.6, k`0 -26, 0 54`),
    ...both(
      stroke(4.6, scroll),
      bars.map((bar) => stroke(3.2, bar)),
    ),
  ]
  // The inset equals the width of the tapes, so the rim looks like one more tape.
  return outline.holed(windows(inset(outline, 4.6), tapes, 80))
}
