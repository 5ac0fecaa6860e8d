// Every part of every library shape, as an area in any size: nobody drew them for a type of stitch.

import { type PlacedOutline, placedOutlines } from '../../src/renderer/tools/place-shape/placement'
import type { RegionSewType } from '../../src/shared/document/settings/sew-types'
import type { Shape } from '../../src/shared/document/shape'
import { boxHeight, boxWidth, pointsBox } from '../../src/shared/geometry/box'
import type { Point } from '../../src/shared/geometry/point'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import { sampleBlock } from '../sewing/sample-shapes'
import { loadShapes } from '../shapes/library'

export interface LibraryPart {
  /** The name of its shape and its place in it. */
  name: string
  outline: PlacedOutline
}

const longestSide = (points: readonly Point[]) => {
  const box = pointsBox(points)!
  return Math.max(boxWidth(box), boxHeight(box))
}

/** Parts that look the same come once. */
export async function libraryParts(): Promise<LibraryPart[]> {
  const parts = new Map<string, LibraryPart>()
  const box = { centre: { x: 0, y: 0 }, halfWidth: 500, halfHeight: 500 }
  for (const def of await loadShapes()) {
    if (def.open) continue
    placedOutlines(def, box, 3).forEach((outline, i) => {
      const { minX, minY } = pointsBox(outline.points)!
      const scale = 100 / longestSide(outline.points)
      const look = [outline.points, ...(outline.holes ?? [])].map((ring) =>
        ring.map(({ x, y }) => `${Math.round((x - minX) * scale)} ${Math.round((y - minY) * scale)}`),
      )
      const key = `${outline.type} ${look.join(';')}`
      if (!parts.has(key)) parts.set(key, { name: `${def.id} ${i}`, outline })
    })
  }
  return [...parts.values()]
}

/** The part as an object whose longest side has this length, with the settings of a new one. */
export function partOfSize({ outline }: LibraryPart, mm: number, type: RegionSewType): Shape {
  const scale = (mm * UNITS_PER_MM) / longestSide(outline.points)
  const sized = (points: readonly Point[]) => points.map(({ x, y }) => ({ x: x * scale, y: y * scale }))
  const { points, holes, ...kind } = outline
  return {
    ...sampleBlock({ points: sized(points), ...(holes && { holes: holes.map(sized) }) }, type),
    ...kind,
  } as Shape
}
