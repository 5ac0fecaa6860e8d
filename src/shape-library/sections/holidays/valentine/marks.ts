// Banners, badges and frames.
import {
  band,
  beneath,
  both,
  design,
  disc,
  figure,
  fused,
  heart,
  joined,
  k,
  layered,
  oval,
  S,
  star,
  strip,
  stroke,
  without,
} from '../../../drawing'
import { swallowtail } from '../../../kits/emblems'
import { fullHeart } from '../../../kits/holidays'

/**
 * The heartbeat line runs from -1.2 to 1.2, past both sides of the heart, so the cut divides it
 * completely. The infinity sign draws only its right loop, starting and ending at the origin, and
 * the mirrored copy joins it there. The sparkles keep an inner radius of one fifth of the outer,
 * as in 0.24 and 0.048, so they look alike at different sizes.
 */
export const MARKS = [
  figure('valHeartBadge', 'Heart badge', { soft: true, regular: true }, () => [
    band(0.11, disc(S, 28)),
    fullHeart(0.5, 0.54),
  ]),
  figure('valHeartBanner', 'Heart & banner', () => {
    // Placed before use, because the heart is cut against the ribbon's final position.
    const ribbon = swallowtail(S, 0.2, 0.6, 0.16).at(0, 0.16)
    // The ribbon stays whole and the heart gives way around it.
    return [ribbon, beneath(fullHeart(0.78, 0.76), ribbon)]
  }),
  figure('valHeartCrown', 'Crowned heart', () => [
    fullHeart(0.72, 0.62).at(0, 0.34),
    k`-0.5 -0.36, -0.62 -0.9, -0.28 -0.64, 0 -0.95, 0.28 -0.64, 0.62 -0.9, 0.5 -0.36, 0.24 -0.44, 0 -0.3,
      -0.24 -0.44`,
  ]),
  figure('valHeartPulse', 'Heartbeat', () =>
    without(fullHeart(S), strip(0.11, k`-1.2 0, -0.34 0, -0.2 -0.34, 0.02 0.36, 0.2 -0.14, 0.3 0, 1.2 0`)),
  ),
  design('valInfinityHeart', 'Infinity', 'infinity, heart, forever, love', () =>
    layered(
      [
        heart().scaled(19).at(33, 19),
        fused(both(stroke(12, k`0 0, 17 -16, 38 -24, 58 -17, 66 0, 58 17, 38 24, 17 16, 0 0`))),
      ],
      { gap: 4 },
    ),
  ),
  figure('valXo', 'XO', () => [
    joined(strip(0.2, k`-0.92 -0.5, -0.16 0.5`), strip(0.2, k`-0.92 0.5, -0.16 -0.5`)),
    band(0.18, oval(0.42, 0.5, 16).at(0.5, 0)),
  ]),
  figure('valHeartSparkle', 'Sparkling heart', { soft: true }, () => [
    fullHeart(0.68).at(0, 0.14),
    star(4, 0.24, 0.048).at(-0.72, -0.5),
    star(4, 0.18, 0.036).at(0.7, -0.66),
    star(4, 0.14, 0.028).at(0.82, 0.1),
  ]),
  figure('valHeartMonogram', 'Heart monogram', () => [
    band(0.12, fullHeart(S)),
    band(0.08, fullHeart(S), 0.2),
  ]),
]
