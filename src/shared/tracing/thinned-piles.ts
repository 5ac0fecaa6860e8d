// Where many small parts of an artwork lie on one another, as the charges of a crest do, all of their thread would make a board.
// There nothing is sewn but what is seen.
import { COMMERCIAL_DENSITY, SATIN_AREA_CROSSINGS } from '../document/settings/densities'
import { type Box, boxExpanded, boxHeight, boxUnion, boxWidth, pointsBox } from '../geometry/box'
import { BoxGrid } from '../geometry/box-grid'
import { cellsWithin } from '../geometry/cells-within'
import { ringSimplified } from '../geometry/polyline-simplified'
import { regionsGrown } from '../geometry/regions/offset'
import { type Region, regionArea, regionRings } from '../geometry/regions/region'
import {
  regionsDifference,
  regionsIntersection,
  regionsUnion,
  ringRegions,
} from '../geometry/regions/region-operations'
import { UNITS_PER_MM } from '../geometry/units'
import { regionsUncovered } from '../outlines/areas/occlusion'
import { CELL_MM, piledCells } from '../preflight/thread-layers'
import { meanWidth } from './flattened'
import type { PlannedObject, PlannedRegion } from './region-objects'
import { sewingOf } from './sewn-parts'
import { hasNoRows, SATIN_SEWING } from './suggested-sewing'

// Lengths are document units.
const CELL = CELL_MM * UNITS_PER_MM
/** Places in a cell each way at which is looked what lies there. */
const LOOKS = 4
/** The under-sew of an object makes so much more of its thread, and against its pull it is sewn so much wider. */
const UNDER_SEW = 1.2
/** Ties and travels lie there, too. */
const TIES = 1.2
const WIDER = 2 * SATIN_SEWING.pullCompensation * UNITS_PER_MM
/** What is left of a part reaches so far under its neighbours. */
const TUCKED_UNDER = 2
/** What is seen of a part in strips narrower than twice this goes to its neighbours. */
const SLIVER = 2.5
const SMALLEST_MM2 = 0.5
/** In square document units. */
const SEEN = 400
const NODES_WITHIN = 0.3

interface Laid {
  readonly object: PlannedObject
  /** Null for lines. */
  readonly box: Box | null
  readonly layers: number
  /** As it was drawn. */
  own: readonly Region[]
}

/** The regions with their objects in sewing order. */
export function pilesThinned(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const laid = regions.flatMap(({ objects }) => objects.map(laidOf))
  const artwork = boxUnion(laid.map(({ box }) => box))
  if (!artwork) return regions
  const ground = new Ground(artwork)
  // What is sewn of an area takes long to tell: first as if nothing were left out.
  if (!ground.piled(laid.map(({ own, layers }) => ({ layers, sewn: own }))).size) return regions
  const grid = BoxGrid.of(laid.map(({ box }) => box))
  const over = laid.map(({ box }, at) => (box ? grid.meeting(box).filter((other) => other > at) : []))
  const sewn = laid.map(({ own, object, layers }, at) => {
    const covers = over[at].flatMap((other) => laid[other].own)
    const isCut = object.sewn.role === 'fill' && covers.length > 0
    return { layers, sewn: isCut ? regionsUncovered(own, covers) : own }
  })
  const piled = ground.piled(sewn)
  if (!piled.size) return regions

  const changed = new Map<PlannedObject, readonly PlannedObject[]>()
  for (let at = laid.length - 1; at >= 0; at--) {
    const part = laid[at]
    const covers = over[at].flatMap((other) => laid[other].own)
    const isSeen = sewn[at].sewn.length > 0
    if (!covers.length || (isSeen && !piled.has(at))) continue
    const seen = regionsGrown(regionsDifference(part.own, regionsUnion(covers)), -SLIVER)
    const left = regionsIntersection(regionsGrown(seen, SLIVER + TUCKED_UNDER, 'pointed'), part.own).filter(
      isLargeEnough,
    )
    // The lines round a figure are seen, however many parts lie on them.
    if (left.some((region) => regionArea(region) >= SEEN && hasNoRows(region.points, region.holes))) continue
    if (areaOf(left) > 0.95 * areaOf(part.own)) continue
    changed.set(
      part.object,
      left.map((region) => areaObject(part.object, region)),
    )
    part.own = left
  }
  return regions.map(({ objects, whole }) => ({
    objects: objects.flatMap((object) => changed.get(object) ?? object),
    whole,
  }))
}

const areaOf = (regions: readonly Region[]) => regions.reduce((sum, region) => sum + regionArea(region), 0)

const isLargeEnough = (region: Region): boolean => regionArea(region) >= SMALLEST_MM2 * UNITS_PER_MM ** 2

function laidOf(object: PlannedObject): Laid {
  const { role, outline, holes } = object.sewn
  const { sewType, density } = sewingOf(object.sewn)
  const isCover = role !== 'outline' && (sewType === 'satin' || sewType === 'fill')
  const crossings = role === 'column' ? 2 : sewType === 'satin' ? SATIN_AREA_CROSSINGS : 1
  return {
    object,
    box: isCover ? pointsBox(outline) : null,
    layers: Math.max(1, (density * crossings) / COMMERCIAL_DENSITY.FILL),
    own: isCover ? ringRegions(outline, holes) : [],
  }
}

function areaObject({ entry: { color }, sewn: { sewType } }: PlannedObject, region: Region): PlannedObject {
  const [points, ...holes] = regionRings(region).map((ring) => ringSimplified(ring, NODES_WITHIN))
  return {
    entry: { type: 'straightBlock', color, points, holes, closed: true },
    sewn: { role: 'fill', outline: points, holes, sewType },
  }
}

interface Sewn {
  readonly layers: number
  readonly sewn: readonly Region[]
}

/** The cells in which the checks of a design look how thick its thread lies. */
class Ground {
  private readonly columns: number
  private readonly rows: number
  private readonly box: Box

  constructor(artwork: Box) {
    this.box = boxExpanded(artwork, CELL / 2)
    this.columns = Math.ceil(boxWidth(this.box) / CELL) + 2
    this.rows = Math.ceil(boxHeight(this.box) / CELL) + 2
  }

  /** The places in the list of those that lie in a pile. */
  piled(parts: readonly Sewn[]): ReadonlySet<number> {
    const layers = new Float32Array(this.columns * this.rows)
    const cells = parts.map(({ sewn, layers: most }) => {
      const shares = this.shares(sewn)
      const fuller = UNDER_SEW * (1 + WIDER / (meanWidth(sewn) || 1))
      for (const [cell, share] of shares) layers[cell] += TIES * most * Math.min(1, fuller * share)
      return shares
    })
    const piles = new Set(
      piledCells(layers, this.columns).flatMap((pile) =>
        pile.flatMap((cell) => [cell, cell + 1, cell + this.columns, cell + this.columns + 1]),
      ),
    )
    return new Set(
      cells.flatMap((shares, at) => ([...shares.keys()].some((cell) => piles.has(cell)) ? at : [])),
    )
  }

  private shares(regions: readonly Region[]): Map<number, number> {
    const found = new Map<number, number>()
    const { columns, rows, box } = this
    const size = CELL / LOOKS
    for (const region of regions) {
      const around = pointsBox(region.points)!
      const first = Math.floor((around.minX - box.minX) / size)
      const top = Math.floor((around.minY - box.minY) / size)
      const grid = {
        x: box.minX + first * size,
        y: box.minY + top * size,
        width: size,
        height: size,
        columns: Math.min(columns * LOOKS - first, Math.ceil(boxWidth(around) / size) + 1),
        rows: Math.min(rows * LOOKS - top, Math.ceil(boxHeight(around) / size) + 1),
      }
      cellsWithin(regionRings(region), grid, (column, row) => {
        const cell = Math.floor((top + row) / LOOKS) * columns + Math.floor((first + column) / LOOKS)
        found.set(cell, (found.get(cell) ?? 0) + 1 / LOOKS ** 2)
      })
    }
    return found
  }
}
