// What stands about a farmyard.
import { angleVector } from '../../../../shared/geometry/angle'
import { both, box, dot, fused, half, k, layered, type Piece, slot, stroke } from '../../../drawing'
import { catHead } from '../../../kits/animals/cat-heads'

/** A fork is stuck in it. */
export const haystack = (): Piece =>
  fused(
    half`0 -84, 15 -81, 28 -70, 37 -53, 44 -34, 48 -16, 52 -3 c, 52 0 c, 0 0`,
    stroke(4.6, k`14 -70, 34 -104`),
    stroke(4.6, k`27 -108, 41 -100`),
  ).holed(
    slot(k`-27 -58, 0 -50, 27 -58`, 2.8),
    slot(k`-37 -29, 0 -20, 37 -29`, 2.8),
    slot(k`-10 -75, -14 -64`, 2.8),
    slot(k`5 -73, 8 -62`, 2.8),
    slot(k`-19 -45, -22 -33`, 2.8),
    slot(k`16 -45, 19 -33`, 2.8),
    slot(k`-1 -42, 0 -29`, 2.8),
    slot(k`-26 -17, -29 -6`, 2.8),
    slot(k`25 -17, 28 -6`, 2.8),
  )

/** A lid like a mushroom, a neck, two handles on its shoulders. */
export const milkChurn = (): Piece[] => [
  half`0 -116, 10 -115, 13 -107 c, 22 -105, 23 -96 c, 0 -96`,
  fused(
    half`0 -90, 17 -90 c, 18 -80, 30 -72, 36 -58, 36 -48 c, 36 -2 c, 0 0`,
    both(stroke(6, k`26 -70, 42 -76, 47 -64, 36 -52`)),
  ).holed(box(-26, -47, 26, -42), box(-26, -14, 26, -9)),
]

/**
 * The eyes are written for both sides, but the patch at -10 -44 is given once, so it shows on one
 * side.
 */
export const scarecrow = (): Piece =>
  half`0 -104, 10 -102, 13 -92, 14 -88 c, 26 -84 c, 13 -82, 12 -74, 8 -68, 5 -65 c, 16 -63, 30 -62, 38 -62 c,
    48 -66 c, 44 -58, 50 -54 c, 43 -52, 45 -46 c, 37 -50 c, 28 -48, 16 -47, 17 -34, 20 -26 c, 21 -18 c,
    14 -23, 11 -16 c, 7 -23, 3 -22 c, 3 0 c, 0 0`.holed(
    dot(4.6, -78, 1.7),
    dot(-4.6, -78, 1.7),
    slot(k`-4.4 -71.6, 0 -70.6, 4.4 -71.6`, 2.2),
    k`-10 -44 c, -4 -44 c, -4 -36 c, -10 -36 c`,
  )

/**
 * Half the outline holds two tines, at x = 3.4 to 7 and 14 to 17.4, so the mirrored whole has four
 * and a gap in the middle. The shaft is 5.6 wide.
 */
export const pitchfork = (): Piece =>
  half`0 -70, 2.6 -72, 2.6 -80, 2.4 -96, 3.4 -110 c, 7 -110 c, 7.4 -96, 7.4 -80, 9 -76, 12 -80, 12.4 -96,
    14 -108 c, 17.4 -107 c, 17.4 -92, 17 -78, 14 -69, 7 -65, 3 -58, 2.8 -40, 2.8 -2 c, 2.8 0 c, 0 0`

/**
 * Cat and bale form one outline: it leaves the chest at 20 -36, goes round the bale and returns at
 * -24 -36 to the tail and back. The slots near x = -25 and 25 stand for its bindings.
 */
export const barnCat = (): Piece => {
  const head = catHead(24, -79, { scale: 0.92 })
  return k`${head.under}, 10 -62, 13 -50, 14 -42, 20 -39, 20 -36 c, 42 -36 c, 42 0 c, -42 0 c, -42 -36 c,
    -24 -36 c, -34 -40, -40 -50, -39 -62, -33 -70 c, -29 -67, -33 -58, -32 -50, -25 -46, -22 -56, -14 -68,
    -6 -74, ${head.top}`.holed(head.eye, slot(k`-25 -31, -25 -5`, 2.8), slot(k`25 -31, 25 -5`, 2.8))
}

/** The handle stands over three eggs. */
export const eggBasket = (): Piece => {
  // The eggs are not drawn as pieces. The lower edge of this hole bulges over them, one in the
  // middle and one on either side, meeting at x = -10 and 10.
  const window = half`0 -88, 14 -85, 24 -74, 27 -60, 27 -52 c, 23 -58, 16 -60, 10 -55 c, 7 -64, 0 -67`
  // The rows of weave get shorter as the basket narrows, and their middle sags by 3: the top one
  // runs from -28 -39 through 0 -36 to 28 -39.
  return half`0 -96, 18 -92, 30 -79, 34 -62, 34 -52 c, 38 -52 c, 37 -45 c, 34 -44, 31 -22, 25 -3, 22 0 c,
    0 0`.holed(
    window,
    ...[
      [-39, 28],
      [-26, 26],
      [-13, 22],
    ].map(([y, across]) => slot(k`${-across} ${y}, 0 ${y + 3}, ${across} ${y}`, 2.6)),
  )
}

/**
 * The heart is a second piece that floats inside the label's hole. It reaches 10.6 to either side,
 * against the hole's 16.
 */
export const milkBottle = (): Piece[] => [
  half`0 -94, 11 -94 c, 13 -92 c, 13 -85 c, 11.4 -84 c, 11.4 -74, 14 -66, 21 -56, 24 -46, 24 -5, 19 0 c,
    0 0`.holed(box(-16, -44, 16, -13, 2.4)),
  half`0 -33 c, 3.4 -37.6, 9 -36.6, 10.6 -31, 8 -24.6, 0 -17 c`,
]

/** Its end shows how it was rolled up; a net holds it. */
export const roundBale = (): Piece[] => {
  // Twenty-one points make 1.7 turns while the radius grows from 4 to 27. The slot is 4.6 wide, so
  // it reaches about 29.3 and leaves a rim inside the radius of 36.
  const spiral = Array.from({ length: 21 }, (_, i) => {
    const way = angleVector((-360 * 1.7 * i) / 20, 4 + 1.15 * i)
    return { x: 22 + way.x, y: -36 + way.y }
  })
  // The round end comes first, so it covers the right part of the bale's side, whose outline runs
  // on behind it to x = 22.
  return layered(
    [
      dot(22, -36, 36).holed(slot(spiral, 4.6)),
      k`22 0, -34 0, -46 -10, -52 -36, -46 -62, -34 -72, 22 -72`.holed(
        slot(k`-29 -62, -37 -36, -29 -10`, 4.6),
      ),
    ],
    { gap: 4.2 },
  )
}

export const wheatSheaf = (): Piece => {
  const ear = half`0 -32 c, 4.4 -27, 3.6 -23 c, 7 -20, 5 -16 c, 8 -13, 5.4 -8.6 c, 7.4 -5, 2.4 0, 0 0`
  // An ear and its stalk get the same turn about 0 0 before they are set at 0 -48, so the five fan
  // out from the point where the sheaf is tied. The stalk reaches -36 and the ear starts at -30,
  // and that overlap keeps them joined.
  const ears = [-46, -23, 0, 23, 46].map((degrees) => [
    ear.at(0, -30).turned(degrees, 0, 0).at(0, -48),
    stroke(5, k`0 0, 0 -36`).turned(degrees, 0, 0).at(0, -48),
  ])
  // The tied bundle covers the lower ends of the stalks. Its slots are cut after fusing, so no
  // stalk can fill them again.
  return fused(
    ...ears,
    half`0 -60, 9 -58 c, 13 -56 c, 13 -46 c, 10 -45 c, 15 -32, 23 -14, 30 -2 c, 20 1, 0 0`,
  ).holed(slot(k`-11 -8, -4.6 -37`, 2.8), slot(k`11 -8, 4.6 -37`, 2.8))
}
