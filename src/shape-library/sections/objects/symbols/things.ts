import {
  arc,
  bend,
  blob,
  both,
  box,
  capsule,
  disc,
  dot,
  fused,
  half,
  hoop,
  k,
  layered,
  lens,
  oval,
  rect,
  roundedRect,
  sector,
  stroke,
  thorn,
  trapezoid,
} from '../../../drawing'

export const orbCrown = () =>
  layered([
    [dot(-45, -36, 8), dot(0, -48, 8), dot(45, -36, 8)],
    half`0 -44 c, 3 -44 c, 18 -8 c, 41 -32 c, 46 -32 c, 40 34 c, 0 34 c`.holed(stroke(4, k`-30 20, 30 20`)),
  ])

/** One loop runs on in the other. */
export const infinity = () =>
  fused(both(stroke(13, k`0 0, 17 -16, 38 -24, 56 -17, 63 0, 56 17, 38 24, 17 16, 0 0`)))

export const key = () => [
  disc(0.38, 28).holed(disc(0.16, 16).at(0, -0.04)).at(0, -0.6),
  k`-0.09 -0.28, 0.09 -0.28, 0.09 0.55, 0.34 0.55, 0.34 0.7, 0.09 0.7, 0.09 0.82, 0.3 0.82, 0.3 0.97,
    -0.09 0.97`.cornered(),
]

export const padlock = () => [
  sector(0.5, 0.28, 180, 360, 14).at(0, -0.3),
  roundedRect(0.75, 0.6, 0.15, 3).at(0, 0.4).holed(disc(0.14, 12).at(0, 0.42)),
]

export const bell = () => {
  const [left, top, right] = k`-0.52 0.3, 0 -0.62, 0.52 0.3`
  const dome = k`${bend(left, { x: -0.5, y: -0.62 }, top, 12)}, ${bend(top, { x: 0.5, y: -0.62 }, right, 12)}`
  return [
    k`-0.72 0.48, -0.6 0.38, ${dome}, 0.6 0.38, 0.72 0.48, 0.72 0.62, -0.72 0.62`,
    disc(0.16, 14).at(0, 0.84),
  ]
}

export const musicNote = () =>
  k`${arc(0.34, 30, 330, 16, -0.3, 0.6)}, 0.04 -1 c, 0.22 -1 c, 0.34 -0.78, 0.64 -0.56, 0.6 -0.12 c,
    0.46 -0.4, 0.18 -0.52 c, 0.18 0.42`

export const musicNotes = () =>
  fused(
    oval(15, 11, 20).at(-34, 40, -16),
    oval(15, 11, 20).at(28, 32, -16),
    k`-26 -42 c, 42 -52 c, 42 32 c, 35.4 32 c, 35.4 -31 c, -19.4 -23 c, -19.4 40 c, -26 40 c`,
  )

export const anchor = () => [
  hoop(0.18, 0.09, 16).at(0, -0.8),
  rect(0.07, 0.68).at(0, 0.04),
  box(-0.42, -0.32, 0.42, -0.18),
  k`${arc(0.6, 160, 20, 18)}, 0.82 -0.03, ${arc(0.44, 20, 160, 18)}, -0.82 -0.03`.at(0, 0.18),
]

export const mug = () =>
  fused(
    oval(35, 9, 48).at(0, -38),
    box(-35, -38, 35, 44, 11),
    box(-35, -38, 35, 0),
    stroke(9.4, k`31 -24, 48 -27, 59 -16, 57 6, 46 17, 31 21`),
  ).holed(oval(28, 4.6, 40).at(0, -38))

export const umbrella = () => {
  const hem = [0.75, 0.25, -0.25, -0.75].flatMap((x) => [...arc(0.25, 0, -180, 6, x, 0.1, 0.1375)])
  return [
    k`${arc(1, 180, 360, 24, 0, 0.1, 0.95)}, ${hem}`.fitted().scaled(1, 0.6).at(0, -0.4),
    k`-0.05 0.1, 0.05 0.1, ${arc(0.19, 0, 180, 12, -0.14, 0.72)}, ${arc(0.09, 180, 0, 10, -0.14, 0.72)}`,
  ]
}

export const rocket = () => [
  k`0 -1, 0.3 -0.45, 0.3 0.55, 0.18 0.8, -0.18 0.8, -0.3 0.55, -0.3 -0.45`
    .fitted(0.34, 0.95)
    .holed(disc(0.13, 12).at(0, -0.35)),
  both(k`-0.32 0.2, -0.62 0.85, -0.32 0.72`.cornered()),
]

export const lightbulb = () => [
  k`${arc(0.58, 118, 422, 30, 0, -0.32)}, 0.24 0.5, -0.24 0.5`,
  box(-0.22, 0.58, 0.22, 0.72),
  trapezoid(0.2, 0.12, 0.1).at(0, 0.9),
]

export const peaceSign = () => [
  hoop(1, 0.82, 40),
  capsule(1.7, 0.09, 90),
  both(capsule(0.82, 0.09, 135).at(-0.29, 0.5)),
]

export const scissors = () => {
  const blade = lens(1.15, 0.2).at(0.31, 0.2, 20)
  const shank = capsule(0.44, 0.07, -143).at(-0.376, -0.095)
  const ring = hoop(0.26, 0.16, 20).at(-0.72, -0.35)
  return [blade, blade.flipped(), shank, shank.flipped(), ring, ring.flipped(), disc(0.09, 10).at(-0.25, 0)]
}

export const giftBox = () => [
  k`-0.72 -0.28 c, 0.72 -0.28 c, 0.68 1 c, -0.68 1 c`.holed(box(-0.09, -0.19, 0.09, 0.91)),
  box(-0.82, -0.56, 0.82, -0.28).holed(box(-0.09, -0.485, 0.09, -0.355)),
  both(lens(0.5, 0.24).at(-0.3, -0.68, 160)),
  disc(0.1, 10).at(0, -0.65),
]

export const balloon = () => {
  const string = Array.from({ length: 15 }, (_, i) => ({
    x: 0.07 * Math.sin((2.2 * Math.PI * i) / 14) - 0.034,
    y: 0.28 + (0.68 * i) / 14,
  }))
  return [
    blob([1, 0.95, 0.9, 0.95], 40).scaled(0.55, 0.62).at(0, -0.35),
    thorn({ x: 0, y: 0.12 }, { x: 0, y: 0.35 }, 0.2),
    k`${string}, ${string.map(({ x, y }) => ({ x: x + 0.068, y })).reverse()}`,
  ]
}

export const openBook = () => {
  const [top, edge, foot, spine] = k`0.05 -0.35, 0.95 -0.45, 0.95 0.45, 0.05 0.55`
  const page = k`${bend(top, { x: 0.5, y: -0.68 }, edge)}, ${bend(foot, { x: 0.5, y: 0.25 }, spine)}`
  return both(page)
}

export const phoneHandset = () =>
  half`0 -27, 30 -25, 53 -14, 63 6, 62 17 c, 58 20 c, 34 20 c, 30 17 c, 28 4, 20 -5, 0 -7`.turned(-135)

export const lifebuoy = () => [
  hoop(1, 0.55, 44),
  [-90, 0, 90, 180].map((degrees) => sector(1, 0.55, degrees - 12, degrees + 12, 4)),
]

export const scales = () => {
  const bowl = k`${arc(0.3, 0, 180, 12)}`.scaled(1, 0.7).at(-0.62, -0.14)
  return [
    capsule(1.1, 0.05, 90).at(0, -0.05),
    capsule(1.35, 0.045).at(0, -0.55),
    disc(0.1).at(0, -0.7),
    both(capsule(0.45, 0.03, 90).at(-0.62, -0.35), bowl),
    trapezoid(0.35, 0.45, 0.085).at(0, 0.58),
  ]
}

export const hourglass = () => half`0 -1, 0.7 -1, 0.7 -0.85, 0.09 0, 0.7 0.85, 0.7 1, 0 1`
