// What sends and receives, and what is sent.
import { arc, box, dot, fused, k, slot, stroke } from '../../../drawing'

/**
 * Aerials and feet begin 2 inside the case, so that no seam shows where they join it.
 */
export const router = () =>
  fused(
    box(-54, -38, 54, -10, 5),
    box(-48, -12, -36, -4, 1.4),
    box(36, -12, 48, -4, 1.4),
    stroke(5, k`-40 -36, -50 -96`, 'butt', 'round'),
    stroke(5, k`0 -36, 0 -104`, 'butt', 'round'),
    stroke(5, k`40 -36, 50 -96`, 'butt', 'round'),
  ).holed([-24, -12, 0, 12, 24].map((x) => dot(x, -24, 2.4)))

export const satelliteDish = () => {
  // The dish is drawn facing right about the origin, then turned by -45 degrees and moved into
  // place. The bracket is fused on later because its coordinates are already the final ones.
  const dish = fused(
    k`0 -44 c, 3 0, 0 44 c, -14 32, -23 0, -14 -32`,
    stroke(4.4, k`0 0, 38 0`, 'butt'),
    box(36, -6, 47, 6, 2.4),
  )
    .holed(slot(k`-7 -25, -10 0, -7 25`))
    .at(-6, -62, -45)
  return fused(dish, stroke(6.4, k`-20 -48, -24 -30, -24 -6`, 'butt'), box(-42, -8, -6, 0, 1.6))
}

export const cloudUpload = () =>
  k`-48 -18 c, 48 -18 c, 58 -22, 62 -34, 56 -47, 40 -52 c, 38 -68, 24 -81, 8 -82, -4 -78, -10 -70 c, -20 -75,
    -34 -74, -41 -66, -42 -56 c, -54 -54, -62 -44, -62 -34, -58 -23`.holed(
    k`0 -70 c, 15 -53 c, 5.4 -53 c, 5.4 -27 c, -5.4 -27 c, -5.4 -53 c, -15 -53 c`,
  )

export const circuit = () =>
  [
    k`-24 0, -24 -24, -24 -30, -28 -34, -40 -46, -44 -50, -44 -56, -44 -96`,
    k`-12 0, -12 -38, -12 -44, -15 -47, -21 -53, -24 -56, -24 -61, -24 -74`,
    k`0 0, 0 -108`,
    k`12 0, 12 -31, 12 -36, 15 -39, 25 -49, 28 -52, 28 -57, 28 -80`,
    k`24 0, 24 -17, 24 -22, 28 -26, 42 -40, 46 -44, 46 -49, 46 -62`,
  ].map((way) => {
    // The pad goes on the last node, so a trace has to be listed from the bottom edge towards its
    // free end.
    const { x, y } = way.nodes[way.nodes.length - 1]
    return fused(stroke(4.4, way, 'butt'), dot(x, y, 6.4)).holed(dot(x, y, 2.4))
  })

/**
 * The dot and the arcs share the centre (0, -8). Radii 21 apart with strokes of 10 leave an even
 * 11 between the arcs.
 */
export const signal = () => [
  dot(0, -8, 9),
  [28, 49, 70].map((radius) => stroke(10, arc(radius, -135, -45, 12, 0, -8), 'butt')),
]
