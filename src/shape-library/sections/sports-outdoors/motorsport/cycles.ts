/*
 * Draws bicycles in side view, and one with its rider, by handing cycle a list of frame pieces and
 * two wheel descriptions. A bar is given as a width and two end points. Frame and wheels are tied
 * together only by their numbers: the ground is y = 0, so a hub lies at the wheel's x and at minus
 * its radius.
 */
import { behind, dot, k, type Piece, stroke } from '../../../drawing'
import { arm, athlete, HELMET, head, leg } from '../../../kits/athletes'
import { bar, cycle, saddle } from '../../../kits/vehicles'

/**
 * The rear stays start at (-50, -26) and the fork ends at (50, -26), which are the hubs of the
 * wheels roadBike passes. Moving or resizing a wheel there means moving these ends too.
 */
const roadFrame = (): Piece[] => [
  bar(4, -50, -26, -6, -24),
  bar(3.6, -50, -26, -16, -66),
  bar(4, -6, -24, -18, -74),
  bar(4, -16, -66, 34, -68),
  bar(4.6, -6, -24, 37, -56),
  bar(5, 34, -68, 37, -56),
  stroke(4, k`37 -56, 44 -40, 50 -26`),
  bar(4, 34, -68, 40, -71),
  stroke(3.6, k`40 -71, 50 -70, 54 -64, 52 -58`),
  saddle(-18, -76),
  bar(3.6, -6, -24, 2, -12),
  bar(3, -2, -12, 6, -12),
  dot(-6, -24, 6),
]

export const roadBike = () =>
  cycle(roadFrame(), { x: -50, radius: 26, tyre: 4.6 }, { x: 50, radius: 26, tyre: 4.6 })

export const cyclist = () => {
  // The pose is fitted to roadFrame: the hand ends at (50, -70), a point on the handlebar curve,
  // and the hip at (-16, -86) lies just over the saddle at (-18, -76).
  const rider = athlete({
    trunk: k`28 -104, 6 -104, -16 -86`,
    head: head(45, -112, 8, HELMET),
    near: [leg(k`-16 -86, 14 -58, 0 -18, 10 -16`), arm(k`26 -102, 38 -82, 50 -70`)],
  })
  return [...behind(roadBike(), rider), ...rider]
}

export const mountainBike = () =>
  cycle(
    [
      bar(4, -48, -26, -4, -26),
      bar(4, -48, -26, -14, -60),
      bar(4.4, -4, -26, -17, -70),
      bar(4.4, -14, -60, 28, -66),
      bar(5.4, -4, -26, 32, -56),
      bar(5.4, 28, -68, 33, -54),
      bar(6, 32, -56, 41, -40),
      bar(4.4, 39, -44, 48, -26),
      stroke(4.4, k`29 -68, 33 -78, 44 -78`),
      saddle(-17, -72),
      bar(4, -4, -26, 4, -13),
      bar(3.4, 0, -13, 8, -13),
      dot(-4, -26, 6),
    ],
    { x: -48, radius: 26, tyre: 6.4, knobs: 16 },
    { x: 48, radius: 26, tyre: 6.4, knobs: 16 },
  )

/**
 * Two cranks at (-26, -20) and (24, -20) are joined by a bar, with a saddle above and behind each.
 */
export const tandem = () =>
  cycle(
    [
      bar(4, -66, -22, -26, -20),
      bar(3.6, -66, -22, -34, -56),
      bar(4, -26, -20, -37, -69),
      bar(4, 24, -20, 11, -69),
      bar(4, -34, -56, 50, -60),
      bar(4.4, -26, -20, 24, -20),
      bar(4, -34, -56, 24, -20),
      bar(4.4, 24, -20, 52, -50),
      bar(4.6, 49, -64, 53, -48),
      stroke(4, k`53 -50, 58 -38, 66 -22`),
      stroke(3.8, k`49 -64, 56 -70, 64 -68, 62 -60`),
      stroke(3.6, k`12.5 -64, 21 -66, 24 -58`),
      saddle(-37, -70),
      saddle(11, -70),
      dot(-26, -20, 5),
      dot(24, -20, 5),
    ],
    { x: -66, radius: 22, tyre: 4.4 },
    { x: 66, radius: 22, tyre: 4.4 },
  )

/**
 * The wheels differ, so the hubs do as well: (20, -46) for the large one, (-52, -10) for the small
 * one, where the curved backbone ends. That backbone starts at y = -97 to clear the large wheel,
 * whose top is at -92.
 */
export const pennyFarthing = () =>
  cycle(
    [
      stroke(4.4, k`20 -97, 0 -99, -22 -84, -42 -44, -52 -10`),
      bar(4.4, 20, -46, 20, -104),
      bar(3.8, 14, -105, 32, -106),
      saddle(-4, -101),
    ],
    { x: 20, radius: 46, tyre: 4.4, spokes: 8 },
    { x: -52, radius: 10, tyre: 3.6 },
  )
