// Where a wedding is held, what drives off from it, and what is left of it.
import {
  behind,
  both,
  box,
  corner,
  disc,
  dot,
  fringe,
  fused,
  half,
  k,
  layered,
  placed,
  slot,
  spot,
  stroke,
} from '../../../drawing'
import { candle, flame, plumpHeart } from '../../../kits/festive'

export const weddingCar = () => {
  // The arch is written from right to left because the body's outline runs that way along its
  // lower edge. Reversed, the outline would cross itself.
  const arch = (x: number) => k`${x + 11} -12 c, ${x + 8.4} -19.2, ${x} -22.6, ${x - 8.4} -19.2,
    ${x - 11} -12 c`
  // The two arches take the same x as the wheels below, 26 before -30 to suit the direction of the
  // outline.
  const body = k`-54 -12 c, -56.6 -17, -56 -22, -52 -26.6, -40 -29.6, -23 -30 c, -15.4 -46.2 c, -11 -48 c,
    13 -48 c, 17.6 -41, 21 -36, 31 -31, 43 -28.4, 47.4 -22, 47.6 -12 c, ${arch(26)}, ${arch(-30)}`
  // A wheel of 8.6 in an arch that is 11 to either side leaves 2.4 of air at y -12, and more
  // above.
  const wheel = (x: number) =>
    dot(x, -9, 8.6)
      .holed(dot(x, -9, 3.2))
      .detail()
  const cans = [
    [61, 1, 75],
    [76, -25, 40],
    [83, -3, 105],
  ].flatMap(([x, y, degrees]) => {
    // A point inside the can, 2 from its centre along its length, so the string's end is hidden
    // once the two are fused.
    const end = spot(2, degrees, x, y)
    // The middle point is halfway along and 2 lower, so that the string sags. For the first can it
    // is about 55.6 -5.5.
    const way = k`49.6 -18, ${(49.6 + end.x) / 2} ${(end.y - 18) / 2 + 2}, ${end.x} ${end.y}`
    return [stroke(3.6, way, 'round', 'butt'), box(-5, -6.6, 5, 6.6).at(x, y, degrees)]
  })
  // All the strings begin at 49.6 -18, so fusing turns strings and cans into one piece that trails
  // behind the car.
  return [
    body.holed(
      k`-8 -43.4 c, -2 -43.4 c, -2 -35 c, -11.4 -35 c`,
      k`3 -43.4 c, 10.4 -43.4 c, 14.4 -35 c, 3 -35 c`,
      plumpHeart(-2, -22.4, 11),
    ),
    wheel(-30),
    wheel(26),
    fused(cans),
  ]
}

export const gazebo = () => {
  const opening = k`-28 -32 c, -6 -32 c, -6 -48, -10 -54.4, -17 -56.6, -24 -54.4, -28 -48`
  // Each part overlaps its neighbour a little, by 0.4 where the steps meet, which is what makes
  // roof, walls, floor, steps and finial a single piece. The openings are cut last, through the
  // fused whole.
  return fused(
    half`0 -94, 6 -89, 14 -81, 24 -73, 34 -67.6, 43 -65.4 c, 43 -59.6 c, 0 -59.6`,
    box(-36, -60.4, 36, -10),
    box(-43, -12, 43, -5.6),
    box(-20, -6, 20, -2.6),
    box(-25, -3, 25, 0),
    stroke(3.2, k`0 -92, 0 -101`, 'butt'),
    disc(3.4, 10).at(0, -104),
  ).holed(both(opening), placed(box(-2.6, -24.6, 2.6, -17), k`-24 0, -11 0, 11 0, 24 0`))
}

export const unityCandle = () => {
  const holder = half`0 -10, 4.4 -10 c, 4.4 -8 c, 2.2 -6, 2.2 -3, 7.4 -2.4, 8.4 0 c, 0 0`
  // Gaps keep the parts separate: 3 between the large candle and its flame, and 2.4 between a
  // holder's top at -10 and the foot of its taper at -12.4.
  return [
    box(-12, -48, 12, 0).holed(plumpHeart(0, -24, 13)),
    flame(13).at(0, -51),
    [-30, 30].map((x) => [holder.at(x, 0), candle(x, -12.4, 38, { width: 4.4, burns: 10 })]),
  ]
}

export const heartLock = () => {
  const keyhole = fused(disc(4.2, 12).at(-10, -38), k`-12 -36 c, -8 -36 c, -6.6 -24 c, -13.4 -24 c`)
  // The key is built upright around its shaft, with the bit overlapping the shaft by 1.3, and is
  // tilted as a whole when it is placed.
  const key = fused(
    plumpHeart(0, -46, 20.4),
    stroke(4.6, k`0 -40, 0 0`, 'butt'),
    k`1 -2 c, 9 -2 c, 9 -6 c, 6 -6 c, 6 -9.4 c, 1 -9.4 c`,
  ).holed(plumpHeart(0, -46.4, 9))
  // Heart, keyhole and shackle are all centred on x -10. The heart comes first and hides the ends
  // of the shackle at -50.
  return [
    layered([
      plumpHeart(-10, -34, 56).holed(keyhole),
      stroke(6, k`-24 -50, -24 -64, -10 -78, 4 -64, 4 -50`, 'butt'),
    ]),
    key.at(37, -8, 24),
  ]
}

export const envelope = () => {
  // 21 points, 18 degrees apart, from the top round to the top again: the last falls on the first
  // and closes the edge of the seal.
  const ring = Array.from({ length: 21 }, (_, i) => spot(9.6, 18 * i - 90))
  // The outline opens with the first point as a corner, and the fringe carries on from there.
  const seal = k`${[corner(ring[0])]}, ${fringe(ring, 10, 1.6, { style: 'soft' })}`.holed(
    plumpHeart(0, 0, 10),
  )
  // The folds stop about 17 from the seal's centre, which keeps them clear of its edge.
  const folds = both(slot(k`39.6 -55.4, 14.5 -36`), slot(k`39.6 -4.6, 14 -20`))
  const front = seal.at(0, -27)
  // The seal is used twice: as a piece of its own, and as the shape by which the envelope is cut
  // back around it.
  return [front, behind(box(-44, -60, 44, 0).holed(folds), [front])]
}
