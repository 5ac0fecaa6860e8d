// Figures on paper: charts, documents, the clipboard and the flip chart.
import { arc, behind, box, dot, fused, k, type Piece, slot, spot, strip, stroke } from '../../../drawing'

/** A line of writing. */
const line = (from: number, to: number, y: number) => slot(k`${from} ${y}, ${to} ${y}`, 3.4)

/**
 * Bars stand on -8, each 18 wide and 26 after the last, so 8 stays between them. The axis line
 * fills the lowest 4.6, which leaves 3.4 below the bars.
 */
export const barChart = () => [
  fused(stroke(4.6, k`-52 -100, -52 0`, 'round', 'butt'), stroke(4.6, k`-54 -2.3, 60 -2.3`, 'butt', 'round')),
  [34, 56, 46, 82].map((height, i) => box(-40 + 26 * i, -8 - height, -22 + 26 * i, -8, 1.6)),
]

interface Pie {
  /**
   * Height of the pie's centre; it lies on x = 0 unless a slice is pulled out.
   */
  readonly y: number
  readonly radius: number
  /** Between two slices, along their whole sides. */
  readonly gap: number
}

/** A slice of a pie, pulled out by some way; its rim has so many steps. */
const slice = ({ y, radius, gap }: Pie, from: number, to: number, steps: number, pull = 0): Piece => {
  const half = (to - from) / 2
  // The angle by which the rim must stop short so that its end lies half a gap from the dividing
  // line. With gap 3.4 and radius 48 that is about 2 degrees.
  const inset = (Math.asin(gap / 2 / radius) * 180) / Math.PI
  // The ends of the rim are taken off because they are written as corners, while the points
  // between them stay on the curve. The arc must give at least two points.
  const [first, ...rim] = arc(radius, from + inset, to - inset, steps)
  const last = rim.pop()!
  // Moving the tip out along the middle line puts both sides half a gap from the dividing lines. A
  // slice of 70 degrees needs 1.7 / sin 35, about 3. The formula breaks down at 0 and 360 degrees,
  // where the sine vanishes.
  const apex = spot(gap / 2 / Math.sin((half * Math.PI) / 180), from + half)
  const { x, y: down } = spot(pull, from + half)
  return k`${apex.x} ${apex.y} c, ${first.x} ${first.y} c, ${rim}, ${last.x} ${last.y} c`.at(x, y + down)
}

export const pieChart = () => {
  const pie = { y: -52, radius: 48, gap: 3.4 }
  // The angles must join up and add to 360, or slices would overlap or leave a hole: 70, 130 and
  // 160 here.
  return [slice(pie, -80, -10, 5, 9), slice(pie, -10, 120, 9), slice(pie, 120, 280, 11)]
}

export const facetedPie = () => {
  const pie = { y: -54, radius: 50, gap: 3.6 }
  return [slice(pie, -90, 0, 6, 9), slice(pie, 0, 150, 10), slice(pie, 150, 270, 8)].map((piece) =>
    piece.straight(),
  )
}

export const growthArrow = () => {
  // The nodes go along one side of the shaft and back along the other, four to a side. The
  // arrowhead is put in between, so adding a point to the line means changing both slices below.
  const shaft = strip(7, k`-44 -20, -20 -46, -2 -32, 36 -78`).nodes
  return [
    k`-56 -104, -50 -104, -50 -6, 58 -6, 58 0, -56 0`,
    k`${shaft.slice(0, 4)}, 28.3 -84.4, 46.2 -90.3, 43.7 -71.6, ${shaft.slice(4)}`,
  ].map((piece) => piece.straight())
}

export const clipboard = () => {
  // Kept without its hole, so the board is cut to the clip's full outline; the hole is made only
  // in the clip that is drawn.
  const clip = k`-20 -98 c, -16 -98 c, -14 -110, -6 -118, 6 -118, 14 -110, 16 -98 c, 20 -98 c, 20 -88 c,
    -20 -88 c`
  const row = (y: number) => [box(-25, y - 4.6, -15.8, y + 4.6, 1), line(-9, 24, y)]
  return [
    behind(box(-40, -104, 40, 0, 5).holed(box(-34.6, -82.6, 34.6, -5.4, 1.6)), [clip]),
    clip.holed(dot(0, -108, 2.8)),
    box(-32, -80, 32, -8, 1.2).holed([-68, -50, -32].flatMap(row)),
  ]
}

export const documents = () => {
  // The notch at the upper right makes room for the fold, which stays 3.4 away from it on both
  // inner sides.
  const front = k`-40 -96 c, 12.6 -96 c, 12.6 -72.6 c, 36 -72.6 c, 36 0 c, -40 0 c`
  const fold = k`16 -93 c, 33 -76 c, 16 -76 c`
  // The first line ends at 4 to keep clear of the notch, which begins at 12.6.
  return [
    behind(k`-26 -110 c, 30 -110 c, 50 -90 c, 50 -14 c, -26 -14 c`, [front, fold]),
    front.holed([4, 26, 26, 26, 10].map((end, i) => line(-32, end, -82 + 14 * i))),
    fold,
  ]
}

export const flipChart = () => {
  const pad = box(-36, -105, 36, -32, 1.6)
  const easel = fused(
    k`-46 -112 c, -41 -117 c, 41 -117 c, 46 -112 c, 41 -107 c, -41 -107 c`,
    stroke(5, k`-42 -110, -52 0`, 'butt'),
    stroke(5, k`42 -110, 52 0`, 'butt'),
    stroke(5, k`0 -110, 0 -8`, 'butt'),
    box(-50, -28, 50, -22.6, 1.6),
  )
  return [behind(easel, [pad]), pad.holed(strip(3.4, k`-26 -46, -12 -62, 0 -54, 24 -88`).cornered())]
}

/**
 * The cord is one open line whose ends, at -5 and 5, vanish into the clasp; fusing them closes the
 * loop.
 */
export const nameBadge = () => [
  fused(
    stroke(
      5.4,
      k`-5 -62, -14 -74, -22 -88, -22 -110, -18 -117, -10 -120, 10 -120, 18 -117, 22 -110, 22 -88, 14 -74,
        5 -62`,
      'butt',
    ),
    box(-8, -66, 8, -54, 2),
  ),
  box(-34, -51, 34, 0, 4).holed(
    box(-27, -42, -5, -10, 1.6),
    line(1, 27, -36),
    line(1, 27, -25),
    line(1, 20, -14),
  ),
]
