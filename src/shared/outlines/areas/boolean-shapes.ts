// Merge, Subtract, Intersect and Break apart.
import type { Point } from '../../geometry/point'
import type { InsideRule } from '../../geometry/regions/overlay'
import { regionIsSliver, ringIsSliver } from '../../geometry/regions/region'
import { plainRegions } from '../../geometry/regions/region-operations'
import type { OutlineRecord } from '../shape-outline'
import { ringRedrawer } from './drawn-lines'
import { type DrawnRegions, regionsOverlaid, shapeRegions } from './shape-regions'

export type BooleanOperation = 'subtract' | 'intersect' | 'breakApart'

/** A part of a result: a plain polygon, or the nodes of a curved block with exactly its corners. */
export interface ShapeComponent {
  points: Point[]
  holes?: Point[][]
  type?: 'curvedBlock'
  cornerNodes?: number[]
  holeCornerNodes?: number[][]
}

/**
 * The union of the shapes as plain polygons, one for each part that holds together. Meeting in a point is not enough.
 * `joined` tells whether some of them became one: a shape that crosses itself has several parts of its own.
 */
export function mergeShapesOutline(shapes: readonly OutlineRecord[]) {
  const layers = shapes.map(shapeRegions)
  const own = layers.map(({ regions }) => regions.filter((region) => !isSliver(region)).length || 1)
  const all = { regions: layers.flatMap(({ regions }) => regions), lines: [] }
  const { trace } = regionsOverlaid([all])
  const merged = trace((windings, at) => windings[at] > 0).filter((region) => !isSliver(region))
  return {
    joined: merged.length < own.reduce((sum, parts) => sum + parts, 0),
    components: merged.map(({ points, holes }): ShapeComponent => {
      const rings = holes.map((hole) => hole.points).filter((ring) => !ringIsSliver(ring))
      return { points, ...(rings.length > 0 && { holes: rings }) }
    }),
  }
}

/**
 * Subtract takes every later shape away from the first, Intersect leaves what all have in common, and Break apart makes
 * the holes of one shape shapes of their own. The list is empty when nothing remains.
 */
export function booleanShapes(
  operation: BooleanOperation,
  shapes: readonly OutlineRecord[],
): { components: ShapeComponent[] } {
  if (shapes.length === 0) return { components: [] }
  if (operation === 'breakApart') {
    return {
      components: outlineAndHoles(shapes[0]).flatMap((part) => resultOf([shapeRegions(part)], isInFirst)),
    }
  }
  const layers = shapes.map(shapeRegions)
  const others = layers.slice(1).map((_, i) => i + 1)
  const inside: InsideRule =
    operation === 'subtract'
      ? (windings, at) => isInFirst(windings, at) && !others.some((layer) => windings[at + layer] > 0)
      : (windings, at) => isInFirst(windings, at) && others.every((layer) => windings[at + layer] > 0)
  return { components: resultOf(layers, inside) }
}

const isInFirst: InsideRule = (windings, at) => windings[at] > 0

function outlineAndHoles(shape: OutlineRecord): OutlineRecord[] {
  const { type, cornersExplicit, holeCornerNodes } = shape
  const holes = (shape.holes ?? []).map((points, i) => ({
    type,
    points,
    cornersExplicit,
    cornerNodes: cornersExplicit ? (holeCornerNodes?.[i] ?? []) : undefined,
  }))
  return [{ ...shape, holes: undefined }, ...holes]
}

function resultOf(layers: readonly DrawnRegions[], inside: InsideRule): ShapeComponent[] {
  const { lines, trace } = regionsOverlaid(layers)
  const redraw = ringRedrawer(lines)
  return trace(inside)
    .filter((region) => !isSliver(region))
    .map((region) => {
      const outline = redraw(region)
      const holes = region.holes.filter((hole) => !ringIsSliver(hole.points)).map(redraw)
      const curved = outline.curved || holes.some((hole) => hole.curved)
      return {
        points: outline.points,
        ...(holes.length > 0 && { holes: holes.map((hole) => hole.points) }),
        ...(curved && { type: 'curvedBlock', cornerNodes: outline.cornerNodes }),
        ...(curved && holes.length > 0 && { holeCornerNodes: holes.map((hole) => hole.cornerNodes) }),
      }
    })
}

const isSliver = (region: DrawnRegions['regions'][number]): boolean =>
  regionIsSliver(plainRegions([region])[0])
