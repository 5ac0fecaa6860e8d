// Cakes, whole and in slices.
import { arc, fused, half, k, layered, type Piece } from '../../../drawing'
import { coil } from '../../../kits/limb-ways'
import { foodPen } from '../../../kits/pens'
import { cherry, drips, layerSide, poured, roundEdge } from '../../../kits/sweets'

const { slot, dot } = foodPen

/**
 * Listed from the front: cherry, icing, then the tiers. The tiers are 3.4 apart, as from -41.5 to
 * -38.1; when one height changes, its neighbour has to follow.
 */
export const dripCake = (): Piece[] =>
  layered([
    cherry(6.5).at(6, -79),
    poured(
      48.5,
      11,
      drips(46, roundEdge(48, 10.5, 3), [
        [37, 7.5, 4.6],
        [19, 12, 4.8],
        [1, 8.5, 4.6],
        [-17, 12, 4.8],
        [-35, 7, 4.4],
      ]),
      4,
    ).at(0, -64),
    layerSide(46, -64, -41.5, 9, 0.01),
    layerSide(46, -38.1, -24.5),
    layerSide(46, -21.1, -8, 8, 9),
  ])

export const cakeSlice = (): Piece[] => {
  // One band of the cut face, its right end 24 higher than its left. side(3, 17) runs from -33 to
  // -19 on the left and from -57 to -43 on the right. Bands start 3.4 below the foot of the one
  // above: 17, then 20.4.
  const side = (top: number, foot: number) =>
    k`-54 ${top - 36} c, 52 ${top - 60} c, 52 ${foot - 60} c, -54 ${foot - 36} c`
  return [
    ...layered([cherry(7, -1).at(14, -78), k`-51 -38.6 c, -52 -36.2 c, 52 -60 c, 50 -72, 36 -92 c`]),
    side(3, 17),
    side(20.4, 33),
    side(36.4, 50),
  ]
}

export const bundtCake = (): Piece[] => {
  // The height of -38 is built into this edge, as the glaze is spliced straight into an outline
  // instead of being poured and moved. The outline goes over the top to the right, and the edge
  // brings it back to the left.
  const glaze = drips(41, roundEdge(44, 9, -38), [
    [30, 12, 4.4],
    [12, 16, 4.6],
    [-8, 10, 4.4],
    [-27, 15, 4.6],
  ])
  return layered([
    k`-44.5 -36, -38 -50, -22 -59, 0 -61.5, 22 -59, 38 -50, 44.5 -36, ${glaze}`.holed(dot(0, -50, 9, 3.6)),
    k`-47 -20, -42 -40, -32 -52, 0 -57, 32 -52, 42 -40, 47 -20, 48 -5 c, 38.5 0, 29 -3.2 c, 19.5 0, 10 -3.2 c,
      0 0, -10 -3.2 c, -19.5 0, -29 -3.2 c, -38.5 0, -48 -5 c`.holed(
      slot(k`-40 -11, -34 -27`, 3.2),
      slot(k`-20.5 -6, -16 -22`, 3.2),
      slot(k`20.5 -6, 16 -22`, 3.2),
      slot(k`40 -11, 34 -27`, 3.2),
    ),
  ])
}

/**
 * The arc's first and last nodes are dropped because they equal the corners (-28, 0) and (-28,
 * -62) already written. The spiral is narrowed to 0.86 about its own middle before it moves, close
 * to the end face's 27 by 31.
 */
export const swissRoll = (): Piece =>
  k`-28 -62 c, 6 -62.5, 52 -61 c, 56 -46, 57 -31, 56 -16, 52 -1 c, 6 0.5, -28 0 c,
    ${arc(27, 90, 270, 12, -28, -31, 31).nodes.slice(1, -1)}`.holed(
    slot(
      k`${coil({ x: 0, y: 0, from: 200, turns: 16 / 9, radii: [3.5, 21.5], steps: 40 })}`
        .scaled(0.86, 1)
        .at(-28, -31),
      3,
    ),
    slot(arc(27, -62, 62, 10, -28, -31, 31), 3.2),
  )

/**
 * The dome ends at y = -34.5, 3.5 above the plate, and the cake fits inside its hole without
 * touching the glass. The knob's arc stops at 330 degrees, since 360 would repeat its first point.
 * The icing takes its far edge from an arc and only the near edge from layerSide, hence the slice
 * from nine.
 */
export const cakeDome = (): Piece[] => [
  half`0 -31, 56 -31 c, 57.5 -28.5, 55 -25.5 c, 30 -24.6, 6.5 -24 c, 5 -10 c, 14 -5.5, 22 -1.8 c, 22 0 c,
    0 0`,
  fused(
    half`0 -104, 16 -102.5, 30 -96, 42 -84, 49 -66, 51 -48, 51 -34.5 c, 0 -34.5`.holed(
      half`0 -99, 15 -97.5, 27 -92, 38 -81, 44.5 -65, 46.5 -48, 46.5 -38 c, 0 -38`,
    ),
    arc(5.5, 0, 330, 11, 0, -108),
  ),
  ...layered([
    cherry(5).at(2, -79),
    k`${arc(30, 180, 360, 10, 0, -64, 9)}, ${layerSide(30, -64, -64, 4).nodes.slice(9)}`,
    layerSide(30, -60.6, -46, 4),
  ]),
]

export const blueberryMuffin = (): Piece[] => {
  const edges = [-31, -18.6, -6.2, 6.2, 18.6, 31]
  const pleats = edges.slice(1).map((edge, i) => {
    // Inner edges give way by 1.6 on both sides, so the pleats are 3.2 apart at the top; the two
    // outermost edges stay put. The first pleat runs from -31 to -20.2, and at the foot all is
    // drawn in by 23/31, to -23 and about -15. The 4 is the last of five pleats.
    const [left, right] = [i === 0 ? edges[i] : edges[i] + 1.6, i === 4 ? edge : edge - 1.6]
    return k`${left} -38 c, ${right} -38 c, ${(right * 23) / 31} 0 c, ${(left * 23) / 31} 0 c`
  })
  // The pleats reach up to y = -38, behind the muffin's lower edge, so no gap shows there.
  return layered([
    k`-35 -32 c, -39 -40, -38 -51, -30 -59, -21 -61 c, -17 -67, -11 -70.4, -4 -71, 3 -71, 9 -69 c, 18 -69.6,
      28 -65, 36 -56, 39.4 -46, 39 -38, 36 -32 c, 18 -30.4, 0 -30, -18 -30.4`.holed(
      dot(-24, -45, 3.4),
      dot(-6, -57, 3.4),
      dot(15, -54, 3.4),
      dot(23, -40, 3.4),
    ),
    pleats,
  ])
}
