// What a party is decorated with, and what makes its noise.
import {
  box,
  corner,
  disc,
  dot,
  fused,
  half,
  k,
  oval,
  type Piece,
  pane,
  rhomb,
  slot,
  smoothed,
  spot,
  star,
  stroke,
} from '../../../drawing'
import { confetti, flame, plumpHeart, sparkle, streamer } from '../../../kits/festive'
import { smallLoops } from '../../../kits/ribbons'
import { coil } from './balloons'

const paper = (x: number, y: number, degrees: number) => confetti(x, y, degrees, 4.6, 7.6)

export const confettiCannon = () => {
  const tube = half`0 -66, 8 -65, 12.6 -62 c, 12.6 -16 c, 16 -13 c, 16 0 c, 0 3`
  const flying = { waves: 1.5, swing: 3.8, width: 3.8 }
  return [
    tube
      .holed(
        dot(0, -60.4, 8.4, 2.6),
        slot(k`-7 -24, 7 -32`, 4.4),
        slot(k`-7 -39, 7 -47`, 4.4),
        slot(k`-10 -9, 10 -9`, 3),
      )
      .at(-44, 44, 38),
    streamer(-4, -16, -78, 46, flying),
    streamer(2, -8, -36, 52, flying),
    streamer(6, 6, 2, 46, flying),
    paper(-22, -40, 22),
    paper(24, -58, -30),
    paper(48, -26, 60),
    paper(-6, -70, -10),
    paper(30, 30, 30),
    star(5, 6, 2.8).at(24, -38, 12),
    sparkle(-30, -12, 5.4),
  ]
}

export const curlingRibbons = () => {
  const ribbon = (way: Piece) => stroke(3, way, 'butt', 'round')
  return fused(
    smallLoops.at(0, -64, 0, 1.3),
    ribbon(k`-2 -62, -14 -52, -24 -34, -18 -14, -28 6, ${coil(-20, 18, 9.4, 4.4, 0.85, 12)}`),
    ribbon(k`0 -62, 0 -46, -5 -26, 4 -6, -2 12, ${coil(6, 26, 9, 4.4, 0.85, 12)}`),
    ribbon(k`2 -62, 14 -52, 24 -34, 20 -14, ${coil(31, 12, 9, 4.4, 0.85, 12)}`),
  )
}

export const pennantGarland = () => {
  const sag = (x: number) => -18 - 0.0068 * x ** 2
  const hung = (piece: Piece, places: readonly number[]) =>
    places.map((x) => piece.at(x, sag(x), (-Math.atan(0.0136 * x) * 180) / Math.PI))
  const cord = Array.from({ length: 9 }, (_, i) => ({ x: 14.5 * i - 58, y: sag(14.5 * i - 58) }))
  const tassel = half`0 -1.4, 3 -1.4 c, 3 5 c, 4 7.4 c, 7.6 21 c, 3 18.6 c, 0 22 c`
  return fused(
    stroke(3.2, cord),
    hung(k`-9.4 -1 c, 9.4 -1 c, 0 24 c`.holed(plumpHeart(0, 7.6, 9.4)), [-38, 0, 38]),
    hung(tassel, [-19, 19]),
  )
}

export const paperCrown = () => {
  const tips = k`40 -50 c, 20 -57 c, 0 -61 c, -20 -57 c, -40 -50 c`.nodes
  const valleys = k`30 -27 c, 10 -29 c, -10 -29 c, -30 -27 c`.nodes
  const points = tips.flatMap((tip, i) => (i ? [valleys[i - 1], tip] : [tip]))
  const jewel = rhomb(3.8, 5)
  return fused(
    k`-40 0 c, ${points.toReversed()}, 40 0 c, 0 1.2`,
    tips.map(({ x, y }) => disc(5, 12).at(x, y - 4.4)),
  ).holed(jewel.at(-21, -13), jewel.at(0, -15, 0, 1.2), jewel.at(21, -13), plumpHeart(0, -40, 9))
}

export const twistedCandles = () => {
  const twisted = (x: number, high: number, degrees: number) => {
    const turns = Math.round((high - 4) / 10)
    const stripes = Array.from({ length: turns }, (_, i) =>
      slot(
        k`-3.2 ${-5 - 10 * i},
      3.2 ${-9.6 - 10 * i}`,
        3,
      ),
    )
    return [box(-6.4, -high, 6.4, 0, 2).holed(stripes), flame(13).at(0, -high - 3.4)].map((piece) =>
      piece.at(x, 0, degrees),
    )
  }
  return [twisted(-30, 44, -8), twisted(-10, 64, -3), twisted(10, 54, 3), twisted(30, 34, 8)]
}

export const pinwheel = () => {
  const blades = [0, 1, 2, 3].flatMap((i) => {
    const tip = 90 * i - 80
    return [
      corner(spot(36, tip)),
      spot(0.62 * 36, tip + 26),
      spot(0.4 * 36, tip + 54),
      corner(spot(0.27 * 36, tip + 90)),
      spot(0.64 * 36, tip + 90),
    ]
  })
  const stick = stroke(3.6, k`0 -58, 0 -20, 0 12`, 'butt', 'round')
  return smoothed(fused(k`${blades}`.at(0, -64), stick), 1.6).holed(dot(0, -64, 2.8))
}

/** Strips of paper stand out from its mouth. */
export const partyHorn = () => {
  const horn = k`4 2 c, -4 2 c, -4.6 -7 c, -14.6 -52 c, 0 -55, 14.6 -52 c, 4.6 -7 c`
  const strips = [-11.6, -5.8, 0, 5.8, 11.6].map((x) => box(-1.9, -19, 1.9, 4).at(x, -53, 2.6 * x))
  return [
    fused(horn, strips)
      .holed(slot(k`-3.4 -18, 3.4 -21`, 3.4), slot(k`-5 -30, 5 -34`, 3.6), slot(k`-7 -42, 7 -47`, 3.8))
      .at(-30, 38, 46, 1.2),
    paper(26, -50, 20),
    paper(44, -22, -30),
    paper(4, -60, 60),
    sparkle(40, -64, 6),
    star(5, 6, 2.8).at(-6, -36, 8),
  ]
}

/** It is seen a little from above; tiles at its edge are too narrow to sew. */
export const mirrorBall = () => {
  const [radius, tilt] = [38, 0.3]
  const place = (latitude: number, longitude: number) => {
    const [up, round] = [latitude, longitude].map((degrees) => (degrees * Math.PI) / 180)
    const near = Math.cos(up) * Math.cos(round)
    return {
      x: radius * Math.cos(up) * Math.sin(round),
      y: radius * (near * Math.sin(tilt) - Math.sin(up) * Math.cos(tilt)),
    }
  }
  const tile = (low: number, left: number): Piece[] => {
    const [high, right] = [low + 27, left + 27]
    const edge = [
      place(high, left),
      place(high, left + 13.5),
      place(high, right),
      place(low + 13.5, right),
      place(low, right),
      place(low, left + 13.5),
      place(low, left),
      place(low + 13.5, left),
    ]
    const window = edge.every(({ x, y }) => Math.hypot(x, y) < radius - 1.6) && pane(edge, 1.5)
    return window ? [k`${[...window].map((node, i) => (i % 2 ? node : corner(node)))}`] : []
  }
  const tiles = [-67.5, -40.5, -13.5, 13.5, 40.5].flatMap((low) =>
    [-67.5, -40.5, -13.5, 13.5, 40.5].flatMap((left) => tile(low, left)),
  )
  const link = oval(4.8, 7.4).holed(oval(1.9, 4.5))
  return [
    fused(
      disc(radius, 32),
      box(-7, -44, 7, -34),
      [-49.6, -60.8, -72].map((y) => link.at(0, y)),
    ).holed(tiles),
    sparkle(46, -34, 8),
    sparkle(-47, 26, 6.4, 12),
  ]
}
