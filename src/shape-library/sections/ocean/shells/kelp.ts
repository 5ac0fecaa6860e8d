// Kelp and sea grass.
import { k, limb, type Node, type Piece } from '../../../drawing'

/** Half the width of the stem. */
const STEM = 2.4
/**
 * Stem edges, blade roots and the top leaf take their x from here, so they sway together. The
 * swing is 8 to each side, with a full wave about 188 high.
 */
const stemX = (y: number): number => 8 * Math.sin(y / 30)

/** A float, a neck and a leaf. */
function bladeWidth(t: number): number {
  // The float swells from 3.6 to 10.2 at t 0.21 and is back at 3.6 by 0.32, so it meets the neck
  // without a step. The next test also covers the stalk below 0.1.
  if (t >= 0.1 && t < 0.32) return 3.6 + 6.6 * Math.sin((Math.PI * (t - 0.1)) / 0.22)
  if (t < 0.38) return 3.6
  const leaf = (t - 0.38) / 0.62
  return 3.6 + 4.2 * Math.sin(Math.PI * leaf) * (1 - 0.3 * leaf)
}

/**
 * Lower blades are longer: 40 at height -118, 60 at -18. The root starts 2.2 from the stem's
 * middle, just inside its half width of 2.4.
 */
function kelpBlade(y: number, side: 1 | -1): readonly Node[] {
  const length = 40 + 0.2 * (y + 118)
  const way = Array.from({ length: 17 }, (_, i) => {
    const t = i / 16
    const out = 0.62 * t - 0.12 * t * t + 0.06 * Math.sin(2 * Math.PI * t)
    return { x: stemX(y) + side * (2.2 + length * out), y: y - length * (0.5 * t + 0.28 * t * t) }
  })
  return limb(way, bladeWidth, { tip: 'point' }).nodes
}

/** One edge of the stem with its blades; near a blade it has no nodes of its own. */
const stemEdge = (
  heights: readonly number[],
  blades: readonly number[],
  side: 1 | -1,
  clear: number,
): Node[] =>
  heights.flatMap((y) => {
    // Heights come 6 apart, so a blade replaces the one within 3 of it: -34 takes the place of
    // -36. A blade exactly midway would match two heights and be drawn twice.
    const blade = blades.find((at) => Math.abs(at - y) <= 3)
    if (blade !== undefined) return kelpBlade(blade, side)
    return blades.some((at) => Math.abs(at - y) <= clear) ? [] : [{ x: stemX(y) + side * STEM, y }]
  })

export function kelp(): Piece {
  const up = Array.from({ length: 19 }, (_, i) => -6 - 6 * i)
  // Runs downwards because the outline climbs the left edge, rounds the top leaf and returns on
  // the right.
  const down = Array.from({ length: 19 }, (_, i) => -118 + 6 * i)
  const top = Array.from({ length: 7 }, (_, i) => ({
    x: stemX(-120) + 1.5 * Math.sin(0.8 * i),
    y: -122 - 4.4 * i,
  }))
  return k`-14 0 c, -9 -2.5, -5 -5.5, ${stemEdge(up, [-34, -70, -104], -1, 11)},
    ${limb(top, (t) => 4.8 + 4.5 * Math.sin(Math.PI * t), { tip: 'point' })},
    ${stemEdge(down, [-18, -52, -88], 1, 8)}, 5 -5.5, 9 -2.5, 14 0 c`
}

/**
 * The ground corners in kelpForest write this height as -7 by hand; change both together.
 */
const FLOOR = -7

/** A ribbon that sways more towards its top. */
function ribbon(x: number, height: number, width: number, phase: number): Piece {
  const way = Array.from({ length: 9 }, (_, i) => {
    const t = i / 8
    return { x: x + 6 * (Math.sin(5.2 * t + phase) - Math.sin(phase)) * t, y: FLOOR - height * t }
  })
  return limb(way, (t) => {
    // Narrows only over the last 15 percent, from 1 at t 0.85 to 0.45 at the tip, so there is no
    // jump where it sets in.
    const narrowing = t > 0.85 ? 0.45 + (0.55 * (1 - t)) / 0.15 : 1
    return 3.6 + (width - 3.6) * Math.sin(0.58 * Math.PI * Math.min(1, 1.3 * t)) * narrowing
  })
}

/** Blades of grass that fan out, by their heights. */
function tuft(x: number, heights: readonly number[], lean = 0): Node[] {
  return heights.flatMap((height, i) => {
    const place = i - (heights.length - 1) / 2
    const angle = 0.22 * place + lean
    const way = [0, 0.25, 0.5, 0.75, 1].map((t) => ({
      x: x + 4.4 * place + Math.sin(angle) * height * t + 3 * Math.sin(2 * angle) * t * t,
      y: FLOOR - height * t,
    }))
    // A dip between two neighbouring blades, halfway between their roots; the first blade has none
    // before it.
    const notch = i > 0 ? [{ x: x + 4.4 * (place - 0.5), y: FLOOR + 0.2 }] : []
    return [...notch, ...limb(way, (t) => 3.8 - 0.8 * t, { tip: 'point' })]
  })
}

/**
 * One outline from left to right: plants are spliced in between ground corners, so they must stay
 * in order of x.
 */
export const kelpForest = (): Piece =>
  k`-96 4 c, -98 -2, -94 -7 c, ${tuft(-84, [26, 34, 24], -0.1)}, -76 -7 c, ${ribbon(-62, 96, 9.5, 0.3)}, -50 -7 c,
    ${tuft(-44, [22, 30])}, -36 -7 c, ${ribbon(-26, 118, 10, 2.1)}, -13.5 -7 c, ${tuft(-5, [24, 32, 22])}, 4 -7 c,
    ${ribbon(16, 104, 9.5, 4)}, 28 -7 c, ${tuft(34, [28, 20])}, 42 -7 c, ${ribbon(52, 84, 9, 1.2)}, 64 -7 c,
    ${tuft(76, [24, 32, 26], 0.1)}, 88 -7 c, 96 -7, 99 -2, 97 4 c`
