// Baseball, cricket, hockey and lacrosse.
import { behind, box, dot, fused, half, k, slot, stroke, windows } from '../../../drawing'
import { ball, cricketBall, seamedBall } from './balls'

/** Broad fingers, and a web between them and the thumb. */
export const gloveBall = () => {
  const glove = k`-15 0 c, 19 0 c, 30 -8, 39 -22, 43 -40, 44 -58, 42 -72, 35 -77, 29.4 -74, 28 -86, 20.4 -93,
    13 -88, 9.6 -97, 1.6 -99, -5.4 -93 c, -12 -91, -27 -83, -32 -77 c, -40 -80, -46 -73, -45 -60, -40 -42,
    -33 -24, -24 -8`
  const web = [
    k`-11 -85 c, -17 -82 c, -17 -73 c, -11 -74 c`,
    k`-20.4 -80 c, -27 -76 c, -26 -69 c,
    -20.4 -72 c`,
    k`-11 -70 c, -17 -69 c, -17 -59 c, -11 -61 c`,
    k`-20.4 -68 c, -26 -65 c, -25 -54 c, -20.4 -57 c`,
  ]
  const seams = [k`27 -68, 23 -50`, k`11.6 -81, 9 -57`].map((way) => slot(way))
  // The plain disc only cuts room for the ball out of the glove. It must keep the centre and
  // radius of the seamed ball, which is drawn separately.
  return [...behind(glove.holed(web, seams), [dot(1, -33, 16.6)]), seamedBall(1, -33, 16.6, 20, 2.8)]
}

/** The knob, the handle and the barrel. */
const batWidth = (share: number) => {
  // The share runs from 0 at the knob to 1 at the end of the barrel.
  if (share < 0.025) return 7.6
  // Half a cosine wave eases the knob into the handle: 7.6 at share 0.025, 3.8 at 0.1, so neither
  // end shows a step.
  if (share < 0.1) return 3.8 + 3.8 * (0.5 + 0.5 * Math.cos((Math.PI * (share - 0.025)) / 0.075))
  // Clamping keeps the handle at 3.8 up to share 0.38 and the barrel at 10.6 from 0.74; halfway,
  // at 0.56, the width is 7.2.
  return 3.8 + 6.8 * Math.min(1, Math.max(0, (share - 0.38) / 0.36))
}

export const crossedBats = () => {
  const bat = stroke(batWidth, k`-38 0, 38 -104`)
  // Only the trimmed rear bat comes back from behind, so the front one is listed again.
  return [...behind(bat.mirrored(), [bat]), bat, ball(0, -98, 15.4)]
}

export const cricketBatBall = () => [
  half`0 -126, 3 -125, 3.8 -122, 3.8 -88 c, 11.6 -77 c, 12 -60, 12 -8, 5 0 c, 0 0`
    .holed(slot(k`-5 -60, 5 -46`, 2.8))
    .at(-18, 0, 16),
  cricketBall(30, -13, 12.6, 35),
]

/**
 * The crosspiece covers y -84 to -79 and so overlaps the tops of the posts at -80.6.
 */
export const stumps = () => [
  fused(
    [-14, 0, 14].map((x) => box(x - 2.5, -80.6, x + 2.5, 0)),
    stroke(5, k`-18.1 -81.5, 18.1 -81.5`),
  ),
  cricketBall(33, -10.4, 10.4, 30),
]

/** The bars of the grille stand before the face. */
export const cricketHelmet = () => {
  const shell = k`-18 -4 c, -31 -14, -36 -31, -32 -50, -18 -63, 1 -68, 19 -62, 30 -50 c, 42 -46.4, 52 -42 c,
    50.6 -39 c, 12 -37 c, 9 -26, 9 -12, 4 -3 c`
  // Each bar starts inside the shell and ends at x 39, where the upright stroke below ties all
  // three together.
  const bars = [-28, -17, -6].map((y) => stroke(4, k`5 ${y}, 25 ${y - 1}, 39 ${y - 4}`))
  return fused(shell, bars, stroke(4, k`40 -40, 40 -22, 36 -9`)).holed(
    slot(k`22 -46, -24 -34`, 3.2),
    dot(-12, -48, 4.6),
    dot(-11, -20, 6),
  )
}

const stickWidth = (share: number) => {
  // Narrows the grip from 6.6 to 5 between shares 0.24 and 0.3, meeting the next line's 5 without
  // a step.
  if (share < 0.3) return 6.6 - 1.6 * Math.max(0, (share - 0.24) / 0.06)
  // Widens again from share 0.7 up to 7.6 at the tip; at 0.85 it is 6.3.
  return 5 + 2.6 * Math.max(0, (share - 0.7) / 0.3)
}

export const hockeyStick = () => [
  stroke(stickWidth, k`16 -122, 4 -70, -8 -20, -18 -4.4, -26 -6, -29 -16`),
  ball(14, -7.4, 7.4),
]

export const lacrosse = () => {
  const head = k`8 -68 c, -2 -76, -10 -92, -8 -112, 4 -126, 20 -127, 32 -116, 33 -98, 25 -80, 16 -68 c`
  // Shrinks the head to 74% about 12 -101, which leaves a rim: the point 33 -98 moves to about
  // 27.5 -98.8.
  const pocket = head.moved(({ x, y }) => ({ x: 12 + 0.74 * (x - 12), y: -101 + 0.74 * (y + 101) }))
  const strings = [-10, 10].flatMap((shift) => [
    stroke(2.6, k`${-20 + shift} -132, ${44 + shift} -68`, 'butt'),
    stroke(2.6, k`${44 + shift} -132, ${-20 + shift} -68`, 'butt'),
  ])
  // The pocket is opened only between the strings, so they remain as solid netting.
  return [
    fused(head, stroke(4.4, k`-34 2, 12 -70`, 'round', 'butt')).holed(windows(pocket, strings, 30)),
    ball(38, -66, 6.6),
  ]
}
