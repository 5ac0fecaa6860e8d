// Programs that trace pictures leave hundreds of parts that lie across one another. Each would ask for thread of its own in its turn: there,
// only what is seen of each colour is sewn, in one piece wherever it touches itself, and each colour has its turn.

import { gathered } from '../../gathered'
import { boxContainsBox, pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import type { Point } from '../../geometry/point'
import { regionsGrown } from '../../geometry/regions/offset'
import { regionRings } from '../../geometry/regions/region'
import { regionsDifference, regionsUnion, ringRegions } from '../../geometry/regions/region-operations'

interface Painted {
  readonly hex: string
  readonly rings: readonly (readonly Point[])[]
  readonly isLine: boolean
}

/** Nobody draws so many by hand. */
const MANY_PARTS = 100
/** For each part so many lie across the edge of another one. Words lie within their plate. */
const ACROSS = 0.5
/** In document units: gaps and slivers that are no more than twice as wide are closed, and left out. */
const SLIVER = 1.5

interface SeenParts<Part> {
  readonly parts: readonly Part[]
  /** How many were drawn of which nothing is left. */
  readonly lost: number
}

/** The same parts where they are few, or hardly lie across one another. */
export function seenByColour<Part extends Painted>(painted: readonly Part[]): SeenParts<Part> {
  const parts = painted.filter(({ isLine }) => !isLine)
  const all = { parts: painted, lost: 0 }
  if (parts.length < MANY_PARTS) return all
  const boxes = parts.map(({ rings }) => pointsBox(rings[0]))
  const grid = BoxGrid.of(boxes)
  const above = parts.map(({ hex }, at) =>
    boxes[at] ? grid.meeting(boxes[at]).filter((other) => other > at && parts[other].hex !== hex) : [],
  )
  const across = above.flatMap((others, at) =>
    others.filter((other) => !boxContainsBox(boxes[at]!, boxes[other]!)),
  )
  if (across.length < ACROSS * parts.length) return all
  const own = parts.map(({ rings: [outline, ...holes] }) => ringRegions(outline, holes))
  const seen = own.map((area, at) =>
    above[at].length ? regionsDifference(area, regionsUnion(above[at].flatMap((other) => own[other]))) : area,
  )
  const colours = [...gathered(parts, ({ hex }) => hex).values()].flatMap((alike) => {
    const pieces = regionsUnion(alike.flatMap((part) => seen[parts.indexOf(part)]))
    const plain = regionsGrown(regionsGrown(regionsGrown(pieces, SLIVER), -2 * SLIVER), SLIVER)
    return plain.map((region) => ({ ...alike[0], rings: regionRings(region) }))
  })
  return {
    parts: [...colours, ...painted.filter(({ isLine }) => isLine)],
    lost: seen.filter((area) => !regionsGrown(area, -SLIVER).length).length,
  }
}
