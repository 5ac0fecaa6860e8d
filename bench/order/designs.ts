// Designs as people make them, with about 200 objects in 8 colours. The same every time.
import { seededNoise } from '../../sidecar/sewing/seeded-noise'
import { defaultSewAttributes } from '../../src/shared/document/settings/sew-attributes'
import type { Shape } from '../../src/shared/document/shape'
import type { Point } from '../../src/shared/geometry/point'
import { columnAround } from '../sewing/samples'

const MEADOW = '#9bbf6b'
const STEM = '#3f7a35'
const LEAF = '#5d9c48'
const HEART = '#f2b632'
const PETALS = ['#c83349', '#f2f0e6', '#7a4fa3', '#3d6fb8']
const COLOURS = [MEADOW, STEM, LEAF, HEART, ...PETALS]

/** Document units: a frame of 180 by 130 mm. */
export const DESIGN_WIDTH = 1800
export const DESIGN_HEIGHT = 1300

const ellipse = (centre: Point, length: number, width: number, angle: number): Point[] =>
  Array.from({ length: 28 }, (_, i) => {
    const turn = (i * 2 * Math.PI) / 28
    const along = length * Math.cos(turn)
    const across = width * Math.sin(turn)
    return {
      x: Math.round(centre.x + along * Math.cos(angle) - across * Math.sin(angle)),
      y: Math.round(centre.y + along * Math.sin(angle) + across * Math.cos(angle)),
    }
  })

class Sheet {
  readonly shapes: Shape[] = []

  add(color: string, points: Point[], more: Partial<Shape> = {}): void {
    const type = more.type ?? 'straightBlock'
    this.shapes.push({
      id: `object-${this.shapes.length + 1}`,
      type,
      points,
      closed: true,
      color,
      sewAttributes: defaultSewAttributes(type),
      borderAttributes: null,
      provenance: 'user',
      ...more,
    })
  }
}

/** Flower after flower, half of them on a meadow and half on bare cloth. Each is 10 objects. */
export function garden(flowers = 20): Shape[] {
  const sheet = new Sheet()
  sheet.add(MEADOW, [
    { x: 40, y: 760 },
    { x: 500, y: 700 },
    { x: 1100, y: 790 },
    { x: 1760, y: 690 },
    { x: 1760, y: 1260 },
    { x: 40, y: 1260 },
  ])

  const perRow = Math.ceil(Math.sqrt((flowers * DESIGN_WIDTH) / DESIGN_HEIGHT))
  const rows = Math.ceil(flowers / perRow)
  for (let flower = 0; flower < flowers; flower++) {
    const noise = seededNoise(flower + 1)
    const place = (share: number, size: number, spread: number) => size * share + spread * (noise(0) - 0.5)
    const size = 0.8 + 0.5 * noise(1)
    const centre = {
      x: place(((flower % perRow) + 0.5) / perRow, DESIGN_WIDTH - 160, 60) + 80,
      y: place((Math.floor(flower / perRow) + 0.35) / rows, DESIGN_HEIGHT - 100, 50) + 60,
    }
    const foot = { x: centre.x + 60 * (noise(2) - 0.5), y: centre.y + 190 * size }
    const stem = columnAround(
      Array.from({ length: 9 }, (_, i): [number, number] => [
        centre.x + ((foot.x - centre.x) * i) / 8 + 8 * Math.sin(i / 2),
        centre.y + ((foot.y - centre.y) * i) / 8,
      ]),
      () => 14,
    )
    sheet.add(STEM, stem.points, { type: 'satinColumn', railSplit: stem.railSplit, railsPaired: true })
    for (const side of [-1, 1]) {
      const leaf = { x: foot.x + side * 38 * size, y: foot.y - 45 * size }
      sheet.add(LEAF, ellipse(leaf, 40 * size, 14 * size, side * -0.7))
    }
    const petals = 6
    const color = PETALS[Math.floor(noise(3) * PETALS.length)]
    for (let petal = 0; petal < petals; petal++) {
      const angle = (petal * 2 * Math.PI) / petals + noise(4)
      const middle = { x: centre.x + 42 * size * Math.cos(angle), y: centre.y + 42 * size * Math.sin(angle) }
      sheet.add(color, ellipse(middle, 34 * size, 21 * size, angle))
    }
    sheet.add(HEART, ellipse(centre, 22 * size, 22 * size, 0))
  }
  return sheet.shapes
}

/** A picture made of patches that lie side by side, line by line as it was traced. */
export function patchwork(columns = 16, rows = 13): Shape[] {
  const sheet = new Sheet()
  const side = { x: (DESIGN_WIDTH - 80) / columns, y: (DESIGN_HEIGHT - 80) / rows }
  const corner = (column: number, row: number): Point => {
    const noise = seededNoise(row * 1000 + column + 1)
    return {
      x: Math.round(40 + side.x * (column + 0.5 * (noise(0) - 0.5))),
      y: Math.round(40 + side.y * (row + 0.5 * (noise(1) - 0.5))),
    }
  }
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      // Colours come in waves, as they do in pictures.
      const wave = Math.sin(column / 2.1 + row / 5) + Math.cos(row / 1.7 - column / 6)
      const color = COLOURS[Math.floor(((wave + 2) / 4) * 7.99)]
      const corners = [
        corner(column, row),
        corner(column + 1, row),
        corner(column + 1, row + 1),
        corner(column, row + 1),
      ]
      sheet.add(color, corners)
    }
  }
  return sheet.shapes
}

/** Leaves thrown on one another in all colours: most of them cover some that lie below. */
export function pile(count = 300): Shape[] {
  const sheet = new Sheet()
  for (let leaf = 0; leaf < count; leaf++) {
    const noise = seededNoise(leaf + 1)
    const centre = { x: 120 + (DESIGN_WIDTH - 240) * noise(0), y: 120 + (DESIGN_HEIGHT - 240) * noise(1) }
    const length = 50 + 50 * noise(2)
    const color = COLOURS[Math.floor(noise(3) * COLOURS.length)]
    sheet.add(color, ellipse(centre, length, length * (0.4 + 0.6 * noise(4)), noise(5) * Math.PI))
  }
  return sheet.shapes
}

/** Small squares of five colours, row by row, each over the edges of its neighbours: what a large drawing may hold. */
export function scales(count: number): Shape[] {
  const sheet = new Sheet()
  const perRow = Math.ceil(Math.sqrt(count))
  for (let scale = 0; scale < count; scale++) {
    const [x, y] = [(scale % perRow) * 6.4, Math.floor(scale / perRow) * 6.4]
    const corners = [
      { x, y },
      { x: x + 8.3, y },
      { x: x + 8.3, y: y + 8.3 },
      { x, y: y + 8.3 },
    ]
    sheet.add(COLOURS[Math.floor(seededNoise(scale + 1)(0) * 5)], corners)
  }
  return sheet.shapes
}
