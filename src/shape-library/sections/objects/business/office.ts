// People at work, and their furniture.
import { both, box, dot, fused, k, layered, stroke } from '../../../drawing'

/**
 * The handle's ends reach 1 below the top of the lid, so that fusing joins them without a seam.
 * Lid and body stay 2.6 apart.
 */
export const briefcase = () => [
  fused(
    box(-56, -72, 56, -46, 6),
    k`-20 -71 c, -20 -84, -14 -90, 14 -90, 20 -84, 20 -71 c, 13 -71 c, 13 -78, 10 -81, -10 -81, -13 -78,
      -13 -71 c`,
  ).holed([-32, 32].map((x) => box(x - 5, -56, x + 5, -49.6, 1.4))),
  box(-56, -43.4, 56, 0, 6),
]

/**
 * Lid and handle are a single outline here, so the opening under the handle has to be cut out as a
 * box. It ends at -73, just above the lid.
 */
export const facetedBriefcase = () => [
  k`-56 -68, -52 -72, -20 -72, -20 -84, -15 -90, 15 -90, 20 -84, 20 -72, 52 -72, 56 -68, 56 -46, -56 -46`
    .straight()
    .holed(box(-13, -83, 13, -73), box(-37, -57, -27, -50), box(27, -57, 37, -50)),
  k`-56 -43, 56 -43, 56 -4, 52 0, -52 0, -56 -4`.straight(),
]

/** Three fingers of the one hand show beneath the other, the fourth runs along its edge. */
export const handshake = () => {
  // The x and y are the fingertip; the finger comes down to it at 45 degrees from the upper left.
  const finger = (x: number, y: number) => stroke(12, k`${x - 18} ${y - 18}, ${x} ${y}`)
  const near = k`46 -84 c, 24 -88, 6 -88, -6 -82, -26 -64, -26 -54, -18 -50, -8 -54, 4 -62, 12 -61 c, 37 -40 c,
    46 -41 c`
  const far = fused(
    k`-46 -84 c, -30 -88, -16 -88, 0 -80 c, 18 -50 c, -10 -24 c, -24.6 -22 c, -32 -30, -38 -37, -46 -41 c`,
    finger(-2, -8),
  )
  // The order is front to back: the near hand covers the far one, and the loose fingers come last.
  // The cuffs start at 49, 3 outside the hands.
  return [
    layered([near, far, finger(13, -12), finger(26, -20), finger(36, -31)], { gap: 2.8 }),
    both(box(49, -88, 62, -38)),
  ]
}

/**
 * The castors share their x with the ends of the three feet but stay separate from them, as small
 * details standing on the ground.
 */
export const officeChair = () => [
  fused(
    k`-30 -60 c, -42 -60 c, -46 -80, -47 -112, -42 -121, -34 -121, -30 -112, -27 -84`,
    stroke(6, k`-34 -62, -30 -46`, 'butt'),
    k`-34 -52 c, 0 -52, 30 -54, 38 -47, 30 -41, -34 -40 c, -38 -46`,
    stroke(4.6, k`18 -52, 18 -66 c, -12 -66`, 'butt', 'round'),
    stroke(6, k`2 -40, 2 -16`, 'butt'),
    stroke(5, k`2 -18, -44 -11`, 'butt'),
    stroke(5, k`2 -18, 46 -11`, 'butt'),
    stroke(5, k`2 -18, -10 -11`, 'butt'),
  ),
  [-44, -10, 46].map((x) => dot(x, -3, 3).detail()),
]

export const filingCabinet = () => {
  // Top and bottom of each drawer front, 28 high with 8 between. The holes are 2.4 larger all
  // round, so 3.2 of the cabinet remains between two holes.
  const drawers = [
    [-105, -77],
    [-69, -41],
    [-33, -5],
  ]
  return [
    box(-34, -110.4, 34, 0.4, 3).holed(
      drawers.map(([top, bottom]) => box(-29, top - 2.4, 29, bottom + 2.4, 1.6)),
    ),
    drawers.map(([top, bottom]) =>
      box(-26.6, top, 26.6, bottom, 1.6).holed(
        box(-10, top + 6, 10, top + 12, 1.4),
        box(-12, top + 17, 12, top + 22, 2.2),
      ),
    ),
  ]
}

/**
 * Monitor foot and keyboard both end at -51, which leaves 3 above the desk top at -48.
 */
export const deskComputer = () => [
  fused(box(-60, -48, 60, -40, 1.6), box(-56, -42, -24, 0, 1.6), box(50, -42, 56, 0, 1.2)).holed(
    box(-50, -36, -30, -23, 1.2),
    box(-50, -18, -30, -5, 1.2),
  ),
  fused(
    box(-32, -104, 30, -64, 3),
    k`-6 -66 c, 4 -66 c, 6 -55 c, -8 -55 c`,
    box(-16, -57, 14, -51, 1.4),
  ).holed(box(-27, -99, 25, -69, 1.4)),
  k`22 -56.4 c, 50 -56.4 c, 53 -51 c, 19 -51 c`,
]
