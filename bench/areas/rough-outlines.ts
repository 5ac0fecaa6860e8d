// Outlines as people draw them in a hurry, about 30 mm long: crossed, with spikes, and with holes where none should be.

import type { Point } from '../../src/shared/geometry/point'
import { circleRing } from '../../src/shared/geometry/ring'
import type { SampleOutline } from '../sewing/samples'

export type Chance = () => number

const MIDDLE = { x: 150, y: 150 }
const circle = (radius: number, centre = MIDDLE, nodes = 32) => circleRing(centre, radius, nodes)
const around = (count: number, radius: (i: number) => number, turns = 1): Point[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i * turns * 2 * Math.PI) / count
    return { x: MIDDLE.x + radius(i) * Math.cos(angle), y: MIDDLE.y + radius(i) * Math.sin(angle) }
  })
const line = (...flat: number[]): Point[] =>
  Array.from({ length: flat.length / 2 }, (_, i) => ({ x: flat[2 * i], y: flat[2 * i + 1] }))
const box = (x: number, y: number, width: number, height: number) =>
  line(x, y, x + width, y, x + width, y + height, x, y + height)

const ROUGH: Record<string, (chance: Chance) => SampleOutline> = {
  scribble: (chance) => ({ points: around(7, () => 40 + 110 * chance(), 1 + Math.floor(3 * chance())) }),
  'twice round': (chance) => ({ points: around(40, () => 140 + 10 * chance(), 2) }),
  eight: () => ({ points: [...circle(75, { x: 75, y: 150 }), ...circle(80, { x: 225, y: 150 }).reverse()] }),
  'long and thin': (chance) => ({ points: box(0, 150, 300, 8 + 12 * chance()) }),
  spiral: (chance) => {
    const side = (out: number) => around(90, (i) => 12 + i * 1.4 + out, 2)
    const half = 3 + 7 * chance()
    return { points: [...side(half), ...side(-half).reverse()] }
  },
  'sharp star': (chance) => {
    const [tips, inner] = [5 + Math.floor(10 * chance()), 10 + 50 * chance()]
    return { points: around(2 * tips, (i) => (i % 2 ? inner : 150)) }
  },
  'many nodes': (chance) => ({ points: around(700, (i) => 120 + 15 * Math.sin(i / 20) + 4 * chance()) }),
  'hole at the edge': (chance) => ({
    points: box(0, 0, 300, 300),
    holes: [box(200, 60 + 100 * chance(), 100, 80)],
  }),
  'hole over the edge': (chance) => ({
    points: circle(150),
    holes: [circle(40 + 50 * chance(), { x: 270, y: 150 })],
  }),
  'holes in one': (chance) => ({
    points: circle(150),
    holes: [circle(50, { x: 120, y: 150 }), circle(45, { x: 150 + 50 * chance(), y: 170 })],
  }),
  'thin ring': (chance) => ({ points: circle(150), holes: [circle(145 - 15 * chance())] }),
  spike: (chance) => ({ points: [...circle(100).slice(0, 30), ...line(300, 140, 300, 140 + 3 * chance())] }),
  'every node three times': () => ({
    points: circle(130, MIDDLE, 24).flatMap((point) => [point, point, point]),
  }),
  hourglass: (chance) => {
    const waist = 1 + 20 * chance()
    return { points: line(0, 0, 300, 0, 150 + waist, 150, 300, 300, 0, 300, 150 - waist, 150) }
  },
}

export const ROUGH_KINDS = Object.keys(ROUGH)

/** Turned, mirrored and drawn out. */
export function roughOutline(kind: string, chance: Chance): SampleOutline {
  const { points, holes } = ROUGH[kind](chance)
  const angle = 2 * Math.PI * chance()
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)]
  const [across, along] = [chance() < 0.5 ? -1 : 1, 0.3 + chance()]
  const placed = (ring: readonly Point[]) =>
    ring.map(({ x, y }) => {
      const [u, v] = [(x - MIDDLE.x) * across, (y - MIDDLE.y) * along]
      return { x: u * cos - v * sin, y: u * sin + v * cos }
    })
  return { points: placed(points), ...(holes && { holes: holes.map(placed) }) }
}
