// A star over the stable, and an angel that tells of it.
import { blunted, corner, fused, k, type Piece, slot, spot, stacked, stroke } from '../../../drawing'

/** Its longest ray points down. */
const star = k`${blunted(
  [0, 1, 2, 3, 4, 5, 6, 7].flatMap((ray) => {
    const degrees = 45 * ray - 90
    const reach = ray === 4 ? 33 : ray % 2 ? 15 : 25
    return [spot(reach, degrees), spot(7.4, degrees + 22.5)]
  }),
  60,
  6.4,
)}`.straight()

/**
 * The star's long ray reaches 33 down from its centre at -104, to about -71, which leaves some 5
 * units above the roof's peak at -66. Move the star and the roof together to keep that space.
 */
export const starOverStable = (): Piece[] => [
  k`-40 0 c, 40 0 c, 40 -40 c, 46 -38 c, 0 -66 c, -46 -38 c, -40 -40 c`.holed(
    k`-26 -4 c, 26 -4 c, 26 -33 c, 0 -48 c, -26 -33 c`,
  ),
  k`-13 -22, 13 -22, 10 -15, 12 -8, 8 -8, 6 -14, -6 -14, -8 -8, -12 -8, -10 -15`.cornered(),
  star.at(0, -104),
]

export const angelWithTrumpet = (): Piece[] => {
  // Tips and notches are matched by index, from the top of the wing downwards, so the two lists
  // must stay equally long and in the same order.
  const tips = k`-40 -128, -49 -112, -51 -95, -48 -79, -41 -64, -30 -53`.nodes
  const notches = k`-36 -115, -40 -100, -40 -86, -36 -73, -28 -63, -17 -58`.nodes
  // Each notch leads to the tip after it, since the first tip is already set in the outline below.
  // The last notch finds no further tip and ends the edge alone.
  const edge = notches.flatMap((notch, i) => {
    const next = tips[i + 1]
    if (!next) return [corner(notch)]
    // The midpoint is pushed up and left to round the feather. From notch -36 -115 to tip -49 -112
    // it goes from -42.5 -113.5 to -44.9 -114.7. It is no corner, unlike its neighbours.
    const between = { x: (notch.x + next.x) / 2 - 2.4, y: (notch.y + next.y) / 2 - 1.2 }
    return [corner(notch), between, corner(next)]
  })
  // A feather line runs from 14% to 36% of the way between its notch and the point -6 -80. For the
  // first notch that is from about -31.8 -110.1 to -25.2 -102.4.
  const feather = (notch: { x: number; y: number }) => {
    const at = (share: number) => ({
      x: notch.x + share * (-6 - notch.x),
      y: notch.y + share * (-80 - notch.y),
    })
    return slot([at(0.14), at(0.36)], 2.6)
  }
  // The robe's slot is cut after whole, so that it is still there in the finished body.
  return stacked(
    [
      k`-4 -84 c, -8 -96, -16 -110, -27 -121, ${[corner(tips[0])]}, ${edge}, -8 -66 c`.holed(
        notches.slice(0, 5).map(feather),
      ),
      fused(
        k`9 -108, 14 -105, 17 -98.5 c, 15 -96, 15 -93, 12.5 -90.5 c, 8 -88, 7 -84, 11 -78, 12 -68, 14 -52, 20 -32,
        28 -14, 35 0 c, 22 -2, 8 0, -6 -2, -20 0.5, -31 0 c, -24 -18, -17 -36, -13 -54, -12 -70, -11 -80, -9 -87.5 c,
        -8 -96, -5 -104, 2 -108.5`,
        stroke(6.4, k`2 -78, 14 -84, 25 -95`),
        stroke(3.6, k`15 -95, 58 -113`, 'butt'),
        k`0 -1.8, 6 -2.6, 11 -5, 14 -9.5 c, 15.2 -3, 15.2 3, 14 9.5 c, 11 5, 6 2.6, 0 1.8`.at(
          57,
          -112.6,
          -22.7,
        ),
      )
        .whole()
        .holed(slot(k`0 -60, 5 -32, 12 -10`, 2.8)),
    ],
    { gap: 2.8 },
  )
}
