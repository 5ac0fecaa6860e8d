// What is warm and bright in the snow.
import { box, disc, dot, fused, half, k, type Piece, placed, stacked, stroke, taper } from '../../../drawing'
import { steam } from '../../../kits/cups'
import { flakes, lyingSnow } from '../../../kits/snow-cover'

/**
 * Draws glowing or steaming winter motifs as lists of pieces, in coordinates where y points down
 * and the ground lies near 0. Outlines are merged with fused, then windows and openings are cut
 * with holed, so that a cut goes through the whole merged shape. Where parts cross, stacked takes
 * them from back to front, which is why roofs come after walls and lying snow after what it
 * buries. Smoke, steam, flakes and the candle are added outside the stack, because they stand free
 * of it.
 */
export const cottageInSnow = (): Piece[] => {
  // One window is a list of four panes, hence the map when it is moved. Panes 4.4 wide at a step
  // of 7.4 leave a bar of 3. Moved by -24 and 12, the windows cover x -24 to -12.2 and 12 to 23.8,
  // nearly symmetrical.
  const window = placed(box(0, 0, 4.4, 4.4), k`0 -26, 7.4 -26, 0 -18.6, 7.4 -18.6`)
  // The roof must follow the chimney: it hides the chimney's foot at y -56, and the slope passes
  // only just above that at x 25.
  return [
    ...stacked(
      [
        box(-30, -40, 30, 0).holed(
          window.map((pane) => pane.at(-24, 0)),
          window.map((pane) => pane.at(12, 0)),
          k`-5 -3 c, 5 -3 c, 5 -14, 2.6 -18, 0 -19, -2.6 -18, -5 -14`,
        ),
        k`14 -78 c, 16 -82, 20 -83, 24 -81, 25 -78 c, 25 -56 c, 14 -56 c`,
        half`0 -78, 10 -70, 24 -58, 36 -46, 42 -40 c, 38 -36, 32 -35.6 c, 26 -32, 20 -35.6 c, 10 -36.6,
          0 -36.6`,
        lyingSnow(-48, 48, 6, { high: 7, lumps: 5, sinks: 4 }),
      ],
      { gap: 2.7 },
    ),
    stroke(4, k`20 -88, 14 -97, 22 -106, 15 -116`),
  ]
}

export const lanternInSnow = (): Piece[] => {
  // The leaf grows from its stem at the origin up to y -22, so a turn swings it round the stem.
  // Turned by 78 and enlarged 1.4 times, it lies almost flat to the right.
  const holly = k`0 0 c, -4 -3 c, -5.4 -8 c, -3.2 -10.4 c, -4 -15.6 c, -1.4 -17.6 c, 0 -22 c, 1.4 -17.6 c,
    4 -15.6 c, 3.2 -10.4 c, 5.4 -8 c, 4 -3 c`
  // The ring's hole is cut after fusing, or the body's top edge would fill part of it.
  return [
    ...stacked([
      fused(
        half`0 -96, 4 -96 c, 4 -90 c, 20 -72 c, 15 -70 c, 15 -22 c, 19 -21 c, 19 -14 c, 0 -14`,
        dot(0, -101, 7),
      ).holed(dot(0, -101, 3.2), half`0 -64, 6 -61, 9.6 -54, 9.6 -25.6 c, 0 -25.6`),
      half`0 -88.4, 2 -88.4, 8 -86, 14 -78, 22 -73.4 c, 10 -75.6, 0 -77`,
      lyingSnow(-40, 16, 4, { high: 9, lumps: 3, sinks: 2 }),
      holly.at(28, -4, 22, 1.4),
      holly.at(32, 0, 78, 1.4),
      fused(placed(disc(3.6, 12), k`23 -2, 28.6 -0.4, 24.6 3`)),
    ]),
    fused(box(-3.6, -42, 3.6, -29), half`0 -54 c, 3 -48.4, 3 -45, 0 -40.6`),
  ]
}

export const lamppostInSnow = (): Piece[] => [
  ...stacked([
    half`0 -116, 2.4 -114 c, 2.4 -110 c, 13 -101 c, 13 -98 c, 10.6 -98 c, 7.6 -79 c, 3.4 -75 c, 3.4 -64 c,
      13 -64 c, 13 -60 c, 3.4 -60 c, 3.4 -14 c, 6 -10, 8 -4 c, 8 0 c, 0 0`.holed(
      k`-7.4 -95.4 c, -1.7 -95.4 c, -1.7 -81 c, -5 -81 c`,
      k`1.7 -95.4 c, 7.4 -95.4 c, 5 -81 c, 1.7 -81 c`,
    ),
    half`0 -112.4, 5 -110.6, 10 -105, 16 -100.6 c, 8 -103, 0 -104.6`,
    lyingSnow(-30, 30, 4, { high: 10, lumps: 3, sinks: 2 }),
  ]),
  ...flakes(k`-27 -88, 27 -80, -25 -50, 27 -38`),
]

/** A kettle steams on it. */
export const stoveWithKettle = (): Piece[] => [
  fused(
    half`0 -66, 27 -66 c, 27 -61 c, 24 -61 c, 24 -14 c, 22 -12 c, 23 -6, 26 -1 c, 26 1 c, 18 1 c, 18 -4,
      17 -10 c, 0 -10`,
    box(8.6, -116, 17.4, -64),
    box(6.6, -72, 19.4, -65),
  ).holed(k`-14 -24 c, 10 -24 c, 10 -44, 6.6 -50, -2 -52.6, -10.6 -50, -14 -44`),
  k`-11 -26.6 c, -12 -34, -9.6 -41 c, -7 -37, -6 -36, -5.4 -41, -2.4 -47 c, 0.6 -42, 1.6 -36, 3.4 -37,
    4.6 -41 c, 8 -34, 7 -26.6 c`,
  fused(
    k`-21 -69 c, -3 -69 c, -4.4 -76, -7 -81.6, -10 -83.4 c, -10 -86.4 c, -14 -86.4 c, -14 -83.4 c, -17 -81.6,
      -19.6 -76`,
    stroke(taper(5, 3.6), k`-19 -73, -25 -78, -29.6 -85`, 'butt'),
    stroke(3.4, k`-19 -79, -17 -92, -12 -95, -7 -92, -5 -79`, 'butt'),
  ),
  stroke(3.8, k`-31 -90, -35 -97, -30.6 -104, -34 -112`),
]

export const cocoaWithMarshmallows = (): Piece[] => {
  // Each cube is centred on the origin, so it turns in place before it is moved. Neighbours sit 9
  // to 11.4 apart with sides of 10.8, so tilted ones can overlap, and the later one lies in front.
  const cubes = [
    [-14, -61, 20],
    [-3, -64.4, -14],
    [8.4, -62.6, 28],
    [17.4, -60, -8],
  ].map(([x, y, turn]) => box(-5.4, -5.4, 5.4, 5.4, 1.6).at(x, y, turn))
  // The cubes need no trimming against the mug: the lowest corner stays above y -53, and the rim
  // is at -50.
  return [
    fused(
      k`-24 -50 c, 24 -50 c, 24 -6, 20 0 c, -20 0 c, -24 -6`,
      stroke(5, k`22 -42, 34 -42, 38 -30, 34 -18, 22 -16`, 'butt'),
    ),
    ...stacked(cubes),
    ...steam(2, 32).map((wisp) => wisp.at(-1, -76)),
  ]
}
