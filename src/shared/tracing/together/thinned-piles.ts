// Where many small parts of an artwork lie on one another, as the charges of a crest do, all of their thread would make a board.
// There nothing is sewn but what is seen.
import { COMMERCIAL_DENSITY, SATIN_AREA_CROSSINGS } from '../../document/settings/densities'
import { type Box, boxExpanded, boxHeight, boxRing, boxUnion, pointsBox } from '../../geometry/box'
import { BoxGrid } from '../../geometry/box-grid'
import { cellRunsWithin, gridRing } from '../../geometry/cells-within'
import { type Point, pointBetween, pointDistance } from '../../geometry/point'
import { polylineLength, polylineResampled } from '../../geometry/polyline'
import { regionsGrown } from '../../geometry/regions/offset'
import { type Region, regionArea, regionRings } from '../../geometry/regions/region'
import {
  regionsDifference,
  regionsIntersection,
  regionsUnion,
  ringRegions,
} from '../../geometry/regions/region-operations'
import { UNITS_PER_MM } from '../../geometry/units'
import { areaOf } from '../../overlap/thread-areas'
import { CELL_MM, piledCells } from '../../preflight/thread-layers'
import { meanWidth, withoutSlivers } from '../drawings/flattened'
import { partOf } from '../regions/limbs'
import type { PlannedObject, PlannedRegion } from '../regions/region-objects'
import { sewingOf } from '../regions/sewn-parts'
import { hasNoRows, SATIN_SEWING } from '../regions/suggested-sewing'

// Lengths are document units.
const CELL = CELL_MM * UNITS_PER_MM
/** Places in a cell each way at which is looked what lies there. */
const LOOKS = 4
const LOOK = CELL / LOOKS
/** The under-sew of an object makes so much more of its thread, and against its pull it is sewn so much wider. */
const UNDER_SEW = 1.2
/** Ties and travels lie there, too. */
const TIES = 1.2
const WIDER = 2 * SATIN_SEWING.pullCompensation * UNITS_PER_MM
/** What is left of a part reaches so far under its neighbours. */
const TUCKED_UNDER = 2
/** What is left of the part beneath that one ends so far from it. */
const BENEATH = 10
/** What is seen of a part in strips narrower than twice this goes to its neighbours. */
const SLIVER = 2.5
const SMALLEST_MM2 = 0.5
/** What is seen of a part in strips that are narrower on the whole is finer than thread. */
const THREAD = 2.5
/** Of what is seen of a part so much has to be left. */
const LEAST_LEFT = 0.5
/** Of a stroke no more than this is seen when others hide it. */
const HIDDEN_STROKE = 0.5
/** Strips that thread can show, such as a side of a frame, may be no more of it. */
const MOST_STRIPS = 0.25
/** In square document units. */
const SEEN = 400
const LEAST_CUT = 400
/** Columns have fewer stitches where thread lies so thick, as a share of what is too thick. */
const NEARLY = 0.87

interface Laid {
  readonly object: PlannedObject
  /** Of a spiral, for one: what is left of one ring would lie flat beside the others. */
  readonly isOneOfStrokes: boolean
  /** Null for lines. */
  readonly box: Box | null
  readonly layers: number
  /** As it was drawn. */
  own: readonly Region[]
}

/** The regions with their objects in sewing order. */
export function pilesThinned(regions: readonly PlannedRegion[]): readonly PlannedRegion[] {
  const laid = regions.flatMap(laidOf)
  const artwork = boxUnion(laid.map(({ object }) => pointsBox(object.sewn.outline)))
  if (!artwork) return regions
  const piled = pilesOf(laid, artwork)
  if (!piled) return columnsLighter(regions, artwork)
  const grid = BoxGrid.of(laid.map(({ box }) => box))

  const changed = new Map<PlannedObject, readonly PlannedObject[]>()
  const change = (part: Laid, left: readonly Region[]) => {
    changed.set(part.object, piecesOf(part.object, left))
    part.own = left
  }
  /** What is gone of each part. The one beneath, which is cut where others lie on it, would be sewn there instead. */
  const gone = new Map<number, readonly Region[]>()
  for (let at = laid.length - 1; at >= 0; at--) {
    const part = laid[at]
    if (!part.box || part.object.sewn.isFine) continue
    const over = grid.meeting(part.box).filter((other) => other > at)
    if (!piled.parts.has(at)) {
      const bare = over.flatMap((other) => gone.get(other) ?? [])
      if (!bare.length || part.object.sewn.role !== 'fill') continue
      const covers = regionsUnion(over.flatMap((other) => laid[other].own))
      const isSeen = (piece: Region) => regionsDifference([piece], covers).some(isLargeEnough)
      const pieces = withoutSlivers(regionsDifference(part.own, regionsUnion(bare))).filter(isLargeEnough)
      const seen = pieces.filter(isSeen)
      const left = seen.length ? seen : pieces
      if (left.length && areaOf(left) < areaOf(part.own)) change(part, left)
      continue
    }
    const above = over.map((other) => laid[other])
    const covers = above.flatMap((other) => other.own)
    if (!covers.length || isLineAmongLike(part, above)) continue
    const seen = regionsDifference(part.own, regionsUnion(covers))
    if (part.isOneOfStrokes && areaOf(seen) > HIDDEN_STROKE * areaOf(part.own)) continue
    const broad = regionsGrown(seen, -SLIVER)
    let left = regionsIntersection(regionsGrown(broad, SLIVER + TUCKED_UNDER, 'pointed'), part.own).filter(
      isLargeEnough,
    )
    // Nothing goes that the eye would miss.
    const isMissed = areaOf(left) < LEAST_LEFT * areaOf(seen)
    if (isMissed && seen.some(isLargeEnough) && meanWidth(seen) >= THREAD) continue
    const strips = regionsDifference(seen, left).filter(
      (region) => isLargeEnough(region) && meanWidth([region]) >= THREAD,
    )
    if (areaOf(strips) > MOST_STRIPS * areaOf(seen)) continue
    // The lines round a figure are seen, however many parts lie on them.
    if (left.some((region) => regionArea(region) >= SEEN && hasNoRows(region.points, region.holes))) continue
    if (areaOf(left) > 0.95 * areaOf(part.own)) {
      if (part.object.sewn.role !== 'fill') continue
      // A whole ground stays as it is, but for what lies beneath a pile.
      const beneath = regionsDifference(regionsDifference(part.own, left), regionsGrown(strips, TUCKED_UNDER))
      const cut = regionsIntersection(beneath, piled.places).filter(isLargeEnough)
      if (areaOf(cut) < LEAST_CUT) continue
      left = regionsDifference(part.own, cut).filter(isLargeEnough)
    }
    gone.set(
      at,
      regionsIntersection(regionsGrown(regionsDifference(part.own, left), BENEATH, 'pointed'), part.own),
    )
    change(part, left)
  }
  const thinned = regions.map(({ objects, whole }) => ({
    objects: objects.flatMap((object) => changed.get(object) ?? object),
    whole,
  }))
  return columnsLighter(thinned, artwork)
}

/** What is left of a line beside another one of its colour would lie flat, where both should shine. */
function isLineAmongLike({ object, own }: Laid, over: readonly Laid[]): boolean {
  const { color } = object.entry
  const others = over.flatMap((other) => (other.object.entry.color === color ? [] : other.own))
  return object.sewn.role === 'column' && areaOf(regionsIntersection(own, others)) < LEAST_CUT
}

/** Where strokes cross and end on one another nothing can be cut: they cover all the same with fewer stitches. */
function columnsLighter(regions: readonly PlannedRegion[], artwork: Box): readonly PlannedRegion[] {
  const laid = regions.flatMap(laidOf)
  const piled = pilesOf(laid, artwork, NEARLY)
  if (!piled) return regions
  const light = new Set([...piled.parts].map((at) => laid[at].object))
  const lighter = (object: PlannedObject): PlannedObject =>
    light.has(object) && object.sewn.role === 'column'
      ? { ...object, sewn: { ...object.sewn, isLight: true } }
      : object
  return regions.map(({ objects, whole }) => ({ objects: objects.map(lighter), whole }))
}

/** What is left of one part: beside others in rows, or another piece of it, one in satin would stand out. */
function piecesOf(object: PlannedObject, left: readonly Region[]): readonly PlannedObject[] {
  const pieces = left.map((region) => partOf(object, region))
  if (![object, ...pieces].some(({ sewn }) => sewingOf(sewn).sewType === 'fill')) return pieces
  return pieces.map((piece) => ({ ...piece, sewn: { ...piece.sewn, isNoSatin: true } }))
}

const isLargeEnough = (region: Region): boolean => regionArea(region) >= SMALLEST_MM2 * UNITS_PER_MM ** 2

const laidOf = ({ objects }: PlannedRegion): Laid[] => {
  const strokes = objects.filter(({ sewn: { role } }) => role === 'column')
  return objects.map((object) => laidObject(object, strokes.length > 1 && strokes.includes(object)))
}

function laidObject(object: PlannedObject, isOneOfStrokes: boolean): Laid {
  const { role, outline, holes } = object.sewn
  const { sewType, density } = sewingOf(object.sewn)
  const isCover = role !== 'outline' && (sewType === 'satin' || sewType === 'fill')
  const crossings = role === 'column' ? 2 : sewType === 'satin' ? SATIN_AREA_CROSSINGS : 1
  return {
    object,
    isOneOfStrokes,
    box: isCover ? pointsBox(outline) : null,
    layers: Math.max(1, (density * crossings) / COMMERCIAL_DENSITY.FILL),
    own: isCover ? ringRegions(outline, holes) : [],
  }
}

/** One layer: what a fill lays on a cell. */
const COVER_MM = COMMERCIAL_DENSITY.FILL * CELL_MM ** 2

/** How many millimetres of thread a column lays on each cell: where it bends sharply, its stitches crowd on the inner side. */
function columnThread(
  { entry: { railA = [], railB = [] } }: PlannedObject,
  cellAt: (place: Point) => number,
): Map<number, number> {
  const thread = new Map<number, number>()
  for (let i = 1; i < Math.min(railA.length, railB.length); i++) {
    const way = Math.max(pointDistance(railA[i - 1], railA[i]), pointDistance(railB[i - 1], railB[i]))
    const steps = Math.ceil(way / LOOK)
    const crossings = (UNDER_SEW * 2 * SATIN_SEWING.density * way) / UNITS_PER_MM / steps
    for (let step = 0; step < steps; step++) {
      const [a, b] = [railA, railB].map((rail) => pointBetween(rail[i - 1], rail[i], (step + 0.5) / steps))
      const width = pointDistance(a, b)
      const looks = Math.max(1, Math.ceil(width / LOOK))
      const mm = (crossings * (width + WIDER)) / UNITS_PER_MM / looks
      for (let look = 0; look < looks; look++) {
        const cell = cellAt(pointBetween(a, b, (look + 0.5) / looks))
        thread.set(cell, (thread.get(cell) ?? 0) + mm)
      }
    }
  }
  return thread
}

function lineThread({ sewn }: PlannedObject, cellAt: (place: Point) => number): Map<number, number> {
  const thread = new Map<number, number>()
  const steps = Math.max(1, Math.ceil(polylineLength(sewn.outline) / LOOK))
  for (const place of polylineResampled(sewn.outline, steps + 1)) {
    const cell = cellAt(place)
    thread.set(cell, (thread.get(cell) ?? 0) + LOOK / UNITS_PER_MM)
  }
  return thread
}

/** Places in a row that lie on an area. */
interface LookRun {
  readonly row: number
  readonly first: number
  readonly last: number
}

interface Piles {
  /** The places in the list of those that lie there, or are hidden. */
  readonly parts: ReadonlySet<number>
  readonly places: readonly Region[]
}

/** Where the checks of a design would find thread too thick; null without such places. */
function pilesOf(laid: readonly Laid[], artwork: Box, nearly = 1): Piles | null {
  const { minX, minY, maxX, maxY } = boxExpanded(artwork, CELL / 2)
  const columns = Math.ceil((maxX - minX) / CELL) + 2
  const rows = Math.ceil((maxY - minY) / CELL) + 2
  const across = columns * LOOKS
  const cellAt = ({ x, y }: Point) => Math.floor((y - minY) / CELL) * columns + Math.floor((x - minX) / CELL)
  const runsOn = (region: Region): LookRun[] => {
    const box = pointsBox(region.points)!
    const top = Math.floor((box.minY - minY) / LOOK)
    const height = Math.ceil(boxHeight(box) / LOOK) + 1
    const grid = { x: minX, y: minY + top * LOOK, width: LOOK, height: LOOK, columns: across, rows: height }
    const runs: LookRun[] = []
    cellRunsWithin(regionRings(region).map(gridRing), grid, (row, first, last) =>
      runs.push({ row: top + row, first, last }),
    )
    return runs
  }

  const layers = new Float32Array(columns * rows)
  const shares = new Float32Array(columns * rows)
  const covered = new Uint8Array(across * rows * LOOKS)
  const isCovered = (look: number) =>
    covered[look] & covered[look - 1] & covered[look + 1] & covered[look - across] & covered[look + across]
  const cellsUnder: (readonly number[])[] = []
  const hidden = new Set<number>()
  for (let at = laid.length - 1; at >= 0; at--) {
    const { own, object, layers: most } = laid[at]
    const runs = own.flatMap(runsOn)
    const isCut = object.sewn.role === 'fill'
    const cells: number[] = []
    for (const { row, first, last } of runs) {
      const firstCell = Math.floor(row / LOOKS) * columns
      for (let column = first; column <= last; column++) {
        if (isCut && isCovered(row * across + column)) continue
        const cell = firstCell + Math.floor(column / LOOKS)
        if (!shares[cell]) cells.push(cell)
        shares[cell] += 1 / LOOKS ** 2
      }
    }
    if (runs.length && !cells.length) hidden.add(at)
    cellsUnder[at] = cells
    const fuller = cells.length && UNDER_SEW * (1 + WIDER / (meanWidth(own) || 1))
    const isColumn = object.sewn.role === 'column' && !object.sewn.isFine
    for (const cell of cells) {
      if (!isColumn) layers[cell] += TIES * most * Math.min(1, fuller * shares[cell])
      shares[cell] = 0
    }
    const isLine = object.sewn.role === 'outline'
    const thread = isColumn ? columnThread(object, cellAt) : isLine ? lineThread(object, cellAt) : []
    for (const [cell, mm] of thread) layers[cell] += TIES * Math.min(most, mm / COVER_MM)
    for (const { row, first, last } of runs) covered.fill(1, row * across + first, row * across + last + 1)
  }
  const piles = new Set(
    piledCells(
      layers.map((layer) => layer / nearly),
      columns,
    ).flatMap((pile) => pile.flatMap((cell) => [cell, cell + 1, cell + columns, cell + columns + 1])),
  )
  if (!piles.size) return null
  const isPiled = (at: number) => hidden.has(at) || cellsUnder[at].some((cell) => piles.has(cell))
  const placeOf = (cell: number) => {
    const [left, top] = [minX + (cell % columns) * CELL, minY + Math.floor(cell / columns) * CELL]
    return ringRegions(boxRing({ minX: left, minY: top, maxX: left + CELL, maxY: top + CELL }))
  }
  const places = regionsUnion([...piles].flatMap(placeOf))
  return { parts: new Set(laid.flatMap((_, at) => (isPiled(at) ? at : []))), places }
}
