// Weather, sky and landscape.
import {
  arc,
  around,
  behind,
  bend,
  box,
  crescent,
  disc,
  dot,
  each,
  fused,
  k,
  layered,
  oval,
  sector,
  star,
  stroke,
  teardrop,
  thorn,
  within,
  without,
} from '../../../drawing'

/**
 * Rays start at 35, which leaves 7 around the disc. At that radius a ray takes up about 21 of its
 * 30 degrees, so neighbours stay apart.
 */
export const sun = () => [disc(28, 48), ...around(12, k`35 -6.4 c, 60 0 c, 35 6.4 c`)]

export const sunBehindCloud = () => {
  // The outer discs and the box all end at y 27 (6 + 21, 4 + 23), which gives the cloud a flat
  // base without a step.
  const front = fused(
    disc(21, 40).at(-34, 6),
    disc(29, 48).at(-6, -12),
    disc(23, 40).at(30, 4),
    box(-34, 2, 30, 27),
  )
  const ray = thorn({ x: 49, y: 0 }, { x: 31, y: 0 }, 10)
  const sun = [disc(26, 44), ...around(12, ray)].map((piece) => piece.at(24, -34))
  // The cloud comes first and so lies in front; the sun's disc and rays are cut back around it by
  // 4.
  return layered([front, sun], { gap: 4 })
}

export const rainbow = () => each([1, 0.8, 0.6], (radius) => sector(radius, radius - 0.15, 180, 360, 20))

export const puffyCloud = () =>
  fused(dot(-34, -19, 19), dot(-7, -34, 27), dot(30, -23, 23), box(-34, -24, 30, 0))

export const raindrops = () => {
  const drop = teardrop().scaled(0.66, 1)
  return [drop.at(-0.42, -0.42, 0, 0.5), drop.at(0.36, -0.3, 0, 0.38), drop.at(0.08, 0.5, 0, 0.45)]
}

export const snowflake = () => {
  const twigs = (from: number, length: number) =>
    [45, -45].map((lean) => stroke(6, k`0 0, ${length} 0`, 'butt').at(from, 0, lean))
  // Twigs start on the arm's own line, so arm, twigs and the six turned copies merge into one
  // piece without seams.
  return fused(around(6, fused(stroke(6.6, k`0 0, 60 0`, 'butt'), twigs(22, 15), twigs(38, 17))))
}

export const flame = () => {
  const [tip, inRight, lickRight, right, left, lickLeft, inLeft] =
    k`0.08 -1, 0.4 -0.06, 0.56 -0.42, 0.46 0.82, -0.46 0.82, -0.48 -0.4, -0.24 -0.04`
  // Each bend starts at the point where the one before it ended, and the last returns to the tip.
  // Moving a named point keeps the outline closed.
  return k`${bend(tip, { x: 0.12, y: -0.56 }, inRight)}, ${bend(inRight, { x: 0.56, y: -0.16 }, lickRight)},
    ${bend(lickRight, { x: 1.02, y: 0.34 }, right)}, ${bend(right, { x: 0, y: 1.18 }, left)},
    ${bend(left, { x: -1, y: 0.3 }, lickLeft)}, ${bend(lickLeft, { x: -0.46, y: -0.1 }, inLeft)},
    ${bend(inLeft, { x: -0.1, y: -0.5 }, tip)}`
}

/** Snow lies on the higher one. */
export const mountains = () => {
  const snowLine = stroke(4, k`-60 -2 c, -36 -12 c, -27 -3 c, -18 -13 c, -8 -3 c, 30 -12 c`, 'butt')
  return [
    behind(k`-20 -44 c, 16 16 c, 4 44 c, -70 44 c`, [snowLine], { gap: 0 }),
    k`26 -18 c, 66 44 c, 10 44 c, 22 16 c, 14 2 c`,
  ]
}

export const waves = () => {
  const line = Array.from({ length: 21 }, (_, i) => {
    const x = i / 10 - 1
    return { x, y: 0.14 * Math.sin(1.5 * Math.PI * (x + 1)) }
  })
  // The lower edge is the upper one shifted by 0.2 and read backwards, so that the outline returns
  // to its start. Without `reverse` it would cross itself.
  const wave = k`${line}, ${line.map(({ x, y }) => ({ x, y: y + 0.2 })).reverse()}`
  return each([-0.55, -0.05, 0.45], (y) => wave.at(0, y))
}

export const moonAndStar = () => [crescent().at(-0.15, 0, 0, 0.85), star(5, 0.3, 0.135).at(0.62, 0)]

/** Its ring passes before the globe below and behind it above. */
export const planet = () => {
  const tilt = -18
  const ring = oval(1.05, 0.32, 48)
    .holed(oval(0.82, 0.2, 40))
    .turned(tilt)
  // The near half of the ring, widened by about 0.05 on both edges. Cut from the globe, it leaves
  // a thin gap along the ring. It needs the same tilt as the ring.
  const before = k`${arc(1.1, 0, 180, 24, 0, 0, 0.38)}, ${arc(0.77, 180, 0, 24, 0, 0, 0.14)}`.turned(tilt)
  // The upper half of a disc 0.06 larger than the globe, halved along the tilted axis. It removes
  // the ring where the globe hides it, and a little more for the gap.
  const behind = within(disc(0.68, 48), box(-1.2, -1.2, 1.2, 0).turned(tilt))
  return [without(disc(0.62, 48), before), without(ring, ...behind)].flat().map((piece) => piece.curved())
}
