// The outlines, columns and lines on which stitches are judged: for the contact sheet, the tests of quality and the
// bench. Document units, roughly 300 wide, the top left corner near (0, 0).
import type { Point } from '../../src/shared/geometry/point'
import { letterOutlines } from './letter-outlines'

export interface SampleOutline {
  points: readonly Point[]
  holes?: readonly (readonly Point[])[]
}

const point = (x: number, y: number) => ({ x, y })

const ellipse = (x: number, y: number, radiusX: number, radiusY = radiusX, from = 0, to = 360, nodes = 48) =>
  Array.from({ length: nodes }, (_, i) => {
    const angle = ((from + ((to - from) * i) / (to - from === 360 ? nodes : nodes - 1)) * Math.PI) / 180
    return point(x + radiusX * Math.cos(angle), y + radiusY * Math.sin(angle))
  })

const box = (x: number, y: number, width: number, height: number) => [
  point(x, y),
  point(x + width, y),
  point(x + width, y + height),
  point(x, y + height),
]

const star = (tips: number, outer: number, inner: number) =>
  Array.from({ length: tips * 2 }, (_, i) => {
    const angle = (i * Math.PI) / tips - Math.PI / 2
    const radius = i % 2 ? inner : outer
    return point(150 + radius * Math.cos(angle), 150 + radius * Math.sin(angle))
  })

/** A stroke of constant width round the letter S: two arcs that meet in the middle. */
function letterS(): SampleOutline['points'] {
  const half = 28
  const arc = (y: number, radius: number, from: number, to: number) =>
    ellipse(150, y, radius * 1.15, radius, from, to, 40)
  return [
    ...arc(85, 62 + half, -20, -270),
    ...arc(209, 62 - half, -90, 160),
    ...arc(209, 62 + half, 160, -90),
    ...arc(85, 62 - half, -270, -20),
  ]
}

const letterB: SampleOutline = {
  points: [
    point(50, 0),
    point(165, 0),
    ...ellipse(165, 72, 72, 72, -80, 70, 20),
    ...ellipse(175, 218, 82, 82, -70, 80, 20),
    point(175, 300),
    point(50, 300),
  ],
  holes: [
    [
      point(105, 45),
      point(160, 45),
      ...ellipse(160, 75, 30, 30, -80, 80, 12),
      point(160, 105),
      point(105, 105),
    ],
    [
      point(105, 175),
      point(165, 175),
      ...ellipse(165, 212, 37, 37, -80, 80, 12),
      point(165, 250),
      point(105, 250),
    ],
  ],
}

export const sampleOutlines: Record<string, SampleOutline> = {
  square: { points: box(0, 0, 300, 300) },
  circle: { points: ellipse(150, 150, 150) },
  star: { points: star(5, 160, 64) },
  letterS: { points: letterS() },
  letterB,
  leaf: {
    points: [
      ...Array.from({ length: 24 }, (_, i) =>
        point(i * 12.5, 150 - 95 * Math.sin((i * Math.PI) / 24) ** 0.9),
      ),
      ...Array.from({ length: 24 }, (_, i) =>
        point(300 - i * 12.5, 150 + 95 * Math.sin((i * Math.PI) / 24) ** 0.9),
      ),
    ],
  },
  ring: { points: ellipse(150, 150, 150), holes: [ellipse(150, 150, 85)] },
  crescent: {
    points: [...ellipse(150, 150, 150, 150, 40, 320, 48), ...ellipse(215, 150, 108, 108, 297, 63, 36)],
  },
  bar: { points: box(0, 130, 300, 20) },
  slantedBar: { points: [point(0, 250), point(240, 0), point(275, 32), point(35, 282)] },
  crossed: { points: Array.from({ length: 5 }, (_, i) => star(5, 160, 64)[(i * 4) % 10]) },
  bowTie: { points: [point(0, 40), point(300, 260), point(300, 40), point(0, 260)] },
  comb: {
    points: [
      point(0, 0),
      point(300, 0),
      ...Array.from({ length: 6 }, (_, i) => [
        point(300 - i * 54, 300),
        point(270 - i * 54, 300),
        point(270 - i * 54, 90),
        point(246 - i * 54, 90),
      ])
        .flat()
        .slice(0, -1),
      point(0, 90),
    ],
  },
  holes: {
    points: box(0, 0, 300, 300),
    holes: [ellipse(80, 80, 40), ellipse(210, 90, 55), ellipse(90, 215, 50), box(180, 180, 80, 70)],
  },
}

const flatOutline = ([outline, ...holes]: readonly (readonly number[])[]): SampleOutline => {
  const ring = (flat: readonly number[]) =>
    Array.from({ length: flat.length / 2 }, (_, i) => point(flat[i * 2], flat[i * 2 + 1]))
  return { points: ring(outline), ...(holes.length > 0 && { holes: holes.map(ring) }) }
}

/** What designs are made of, to be looked at in every size. */
export const everydayOutlines: Record<string, SampleOutline> = {
  ...Object.fromEntries(Object.entries(letterOutlines).map(([name, rings]) => [name, flatOutline(rings)])),
  star: sampleOutlines.star,
  thinRing: { points: ellipse(150, 150, 150), holes: [ellipse(150, 150, 120)] },
  thinBand: {
    points: [...ellipse(150, 250, 150, 150, 200, 340, 24), ...ellipse(150, 250, 136, 136, 340, 200, 24)],
  },
  heart: {
    points: Array.from({ length: 60 }, (_, i) => {
      const angle = (i * Math.PI) / 30
      const height = 13 * Math.cos(angle) - 5 * Math.cos(2 * angle) - 2 * Math.cos(3 * angle)
      return point(150 + 150 * Math.sin(angle) ** 3, 125 - 9.4 * (height - Math.cos(4 * angle)))
    }),
  },
  leafWithHole: { ...sampleOutlines.leaf, holes: [ellipse(150, 150, 60, 25)] },
  slotted: { points: box(0, 0, 300, 300), holes: [box(60, 100, 180, 15), box(60, 200, 60, 15)] },
}

/** An outline scaled to a length in millimetres. */
export function outlineOfSize({ points, holes }: SampleOutline, mm: number): SampleOutline {
  const scale = mm / 30
  const scaled = (ring: readonly { x: number; y: number }[]) =>
    ring.map(({ x, y }) => point(x * scale, y * scale))
  return { points: scaled(points), ...(holes && { holes: holes.map(scaled) }) }
}

/** Outlines of about 3 mm, as flowers and dots have them. */
export const smallOutlines: Record<string, SampleOutline> = {
  dot: { points: ellipse(150, 150, 15, 15, 0, 360, 16) },
  smallSquare: { points: box(135, 135, 30, 30) },
  petal: { points: [point(120, 150), ...ellipse(160, 150, 18, 14, -100, 100, 9)] },
}

export interface SampleColumn {
  points: { x: number; y: number }[]
  railSplit: number
}

type Line = [x: number, y: number][]

/** A column of constant or changing width round a line; at corners its rails meet on the diagonal. */
export function columnAround(line: Line, width: (share: number) => number): SampleColumn {
  const side = (sign: number) =>
    line.map(([x, y], i) => {
      const way = (from: number, to: number) => {
        const [dx, dy] = [line[to][0] - line[from][0], line[to][1] - line[from][1]]
        const length = Math.hypot(dx, dy)
        return [dx / length, dy / length]
      }
      const into = way(Math.max(0, i - 1), Math.max(1, i))
      const out = way(Math.min(line.length - 2, i), Math.min(line.length - 1, i + 1))
      const mitre = 1 + into[0] * out[0] + into[1] * out[1]
      const reach = (sign * width(i / (line.length - 1))) / 2 / mitre
      return { x: x - (into[1] + out[1]) * reach, y: y + (into[0] + out[0]) * reach }
    })
  return { points: [...side(-1), ...side(1).reverse()], railSplit: line.length }
}

const arcLine = (x: number, y: number, radius: number, from: number, to: number, steps = 24): Line =>
  Array.from({ length: steps + 1 }, (_, i) => {
    const angle = ((from + ((to - from) * i) / steps) * Math.PI) / 180
    return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)]
  })

const wave: Line = Array.from({ length: 61 }, (_, i) => [i * 5, 150 + 70 * Math.sin(i / 7)])

export const sampleColumns: Record<string, SampleColumn> = {
  bar: columnAround(
    [
      [20, 150],
      [280, 150],
    ],
    () => 40,
  ),
  arc: columnAround(arcLine(150, 200, 110, 180, 360), () => 50),
  tightBend: columnAround([[20, 60], ...arcLine(200, 100, 40, -90, 90), [20, 140]], () => 60),
  wave: columnAround(wave, () => 25),
  tapered: columnAround(arcLine(150, 230, 140, 190, 350), (share) => 60 * Math.sin(Math.PI * share) + 0.5),
  corner: columnAround(
    [
      [40, 260],
      [40, 60],
      [260, 60],
    ],
    () => 45,
  ),
  zigzag: columnAround(
    [
      [20, 250],
      [90, 50],
      [150, 250],
      [220, 50],
      [280, 250],
    ],
    () => 30,
  ),
  letterStroke: columnAround(
    [...arcLine(60, 60, 25, 20, -200, 16), ...arcLine(60, 108, 25, -20, 200, 16)],
    () => 10,
  ),
}

export interface SampleLine {
  points: readonly Point[]
  curved?: true
}

export const sampleLines: Record<string, SampleLine> = {
  straight: { points: [point(10, 150), point(290, 150)] },
  corners: { points: [point(20, 280), point(20, 60), point(150, 200), point(280, 60), point(280, 280)] },
  curve: {
    points: [point(10, 220), point(80, 60), point(150, 150), point(220, 240), point(290, 80)],
    curved: true,
  },
  spiral: { points: arcLine(150, 150, 130, 0, 300, 30).map(([x, y]) => point(x, y)) },
  star: { points: [...star(5, 150, 60), star(5, 150, 60)[0]] },
  wave: { points: wave.map(([x, y]) => point(x, y)) },
  windings: {
    points: Array.from({ length: 90 }, (_, i) =>
      point(150 + (20 + i * 1.4) * Math.cos(i / 5), 150 + (20 + i * 1.4) * Math.sin(i / 5)),
    ),
  },
  hairpin: { points: [point(20, 130), point(280, 150), point(20, 170)] },
  short: { points: [point(140, 150), point(165, 150)] },
}
