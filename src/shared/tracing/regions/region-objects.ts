// What a traced region becomes: a satin column where one covers it, the columns of its strokes where it is lettering, else an
// area.
import type { CommandPayload } from '../../document/commands'
import { type Box, boxHeight, boxWidth, pointsBox } from '../../geometry/box'
import { type Point, pointDistance } from '../../geometry/point'
import { polylineLength, polylineNearest, polylineResampled, polylineStations } from '../../geometry/polyline'
import { regionsGrown } from '../../geometry/regions/offset'
import type { Region } from '../../geometry/regions/region'
import { regionsDifference, regionsUnion, ringRegions } from '../../geometry/regions/region-operations'
import { ringArea, ringLength } from '../../geometry/ring'
import { UNITS_PER_MM } from '../../geometry/units'
import { MIN_REGION_AREA_MM2 } from '../../preflight/limits'
import { isCutByWords } from '../../sewing/cut-by-words'
import { regionHoldsBandMm } from '../../sewing/satin-fit'
import { railWidthEnvelope } from '../../sewing/sewing-widths'
import { type PipelineParams, resolvePipelineParams } from '../traced/pipeline-params'
import type { PairedRails, SatinColumnAnswer, StrokePieces } from '../traced/region-columns'
import { TRAP_OVERLAP_MM, trapRegion } from '../traced/trapping'
import { columnCoversRegion, columnHoldsThread } from './column-cover'
import { fineStrokes, middleOf } from './fine-strokes'
import { limbsApart } from './limbs'
import { cornersMitred } from './mitred-corners'
import { areaCurves, type PlacedRegion, pointsHeldWithin } from './placed-region'
import { isLongPoint, isOutline, isPlate, isShortBend, isStubby, widestBendMm } from './plates'
import { type SewnPart, sewingOf } from './sewn-parts'
import { isNarrow, slimmed, slimmedRing, withinArea } from './slimmed-columns'
import { hasNoRows, isNarrowColumn } from './suggested-sewing'
import { railsApart } from './thickened-columns'
import { isZigzag } from './zigzag'

type Ring = readonly Point[]

/** What the stitch engine is asked. */
export interface ColumnServices {
  regionToSatinColumn(outline: Ring): Promise<SatinColumnAnswer>
  /** Null for a region that is no lettering. */
  regionToLetterColumns(outline: Ring, holes: readonly Ring[]): Promise<StrokePieces | null>
  onError?(message: string, error: unknown): void
}

type ShapeEntry = CommandPayload<'CreateShapesWithPoints'>['shapes'][number]

/** An object that isn't made yet. */
export interface PlannedObject {
  readonly entry: Omit<ShapeEntry, 'id' | 'sewAttributes'>
  readonly sewn: SewnPart
}

export interface PlannedRegion {
  readonly objects: readonly PlannedObject[]
  /** In their place when the design refuses them. */
  readonly whole: PlannedObject
}

interface RegionOptions {
  readonly params?: Partial<PipelineParams>
  readonly letterColumns: boolean
  /** Of the rows round a letter that is cut out, when the region is the letter's inside. */
  readonly plateDirection?: number
  /** It is no letter among others. */
  readonly isMark?: boolean
}

export async function plannedRegion(
  region: PlacedRegion,
  { params, letterColumns, plateDirection, isMark = false }: RegionOptions,
  services: ColumnServices,
): Promise<PlannedRegion> {
  if (plateDirection !== undefined) {
    const { entry, sewn } = wholeArea(region, false)
    const inside = { entry, sewn: { ...sewn, plateDirection } }
    return { objects: [inside], whole: inside }
  }
  const isFlat =
    region.bearsLetters ||
    (region.isOfPhoto && !holdsNoRows(region)) ||
    isCutByWords(region.traced.points, region.traced.holes) ||
    isGroundShadow(areaCurves(region.traced).outline)
  if (isFlat) {
    const flat = wholeArea(region, true)
    return { objects: [flat], whole: flat }
  }
  const column = await singleColumn(region, isMark, params, services)
  const whole = wholeArea(region, column === 'refused')
  const single = column === 'refused' ? null : column
  if (single && !mayHaveBar(single.rails)) return { objects: [single.object], whole }
  const letters = letterColumns ? await lettering(region, isMark, params, services) : null
  const hasStrokes = letters !== null && letters.length > 1 && !hasBody(letters)
  if (single && !hasStrokes) return { objects: [single.object], whole }
  if (!letters && isShortBend(areaCurves(region.traced).outline)) {
    const bend = await wholeColumn(region, isMark, services)
    if (bend && bend !== 'refused') return { objects: [bend.object], whole }
  }
  if (letters && !hasBody(letters)) return { objects: letters, whole }
  // Strokes are as wide as they were drawn, and so are the limbs in their place.
  const body = letters ? wholeArea({ ...region, trapped: region.traced }, false) : whole
  return { objects: limbsApart(body) ?? letters ?? [whole], whole }
}

/**
 * A small f has its bar across its stem: on both sides of it, so near in its widths, the stroke is so many times as narrow. In strokes
 * that are broader than this, in document units, satin shows the bar.
 */
const BAR = { narrower: 1.5, within: 1.5, broadestStroke: 9 }

function mayHaveBar({ railA, railB }: PairedRails): boolean {
  const widths = railA.map((a, i) => pointDistance(a, railB[i]))
  const along = polylineStations(middleOf({ railA, railB }))
  return widths.some((width, i) => {
    const isStem = (other: number, j: number) =>
      other <= Math.min(BAR.broadestStroke, width / BAR.narrower) &&
      Math.abs(along[j] - along[i]) <= BAR.within * width
    return widths.slice(0, i).some(isStem) && widths.some((other, j) => j > i && isStem(other, j))
  })
}

function holdsNoRows({ trapped }: PlacedRegion): boolean {
  const { outline, holes } = areaCurves(trapped)
  return hasNoRows(outline, holes)
}

/** An eagle with its feathers, or a sun with its rays, is no letter: so much of it is too broad for strokes. */
const BODY_SHARE = 0.15
const DISC_MM = 10

function hasBody(strokes: readonly PlannedObject[]): boolean {
  const areaOf = (objects: readonly PlannedObject[]) =>
    objects.reduce((sum, { sewn }) => sum + ringArea(sewn.outline), 0)
  const isBody = (part: PlannedObject) => isBroadPlace(part) || isDisc(part)
  return areaOf(strokes.filter(isBody)) > BODY_SHARE * areaOf(strokes)
}

/** The disc of a sun, which is left between its rays. */
const isDisc = ({ sewn: { role, outline, holes = [] } }: PlannedObject): boolean =>
  role === 'fill' && regionHoldsBandMm(outline, holes, DISC_MM)

/**
 * The shadow on the ground beneath a figure: in wide stitches it would shine like a plate. It is so many times as long as it is high,
 * at least so high, and fills about so much of its box: a bar fills more, a smile less. It runs out to both sides, also where the
 * figure hides its middle; a wrinkle is as thick there as elsewhere.
 */
const GROUND_SHADOW = {
  length: 6,
  heightMm: 4,
  leastOfBox: 0.5,
  mostOfBox: 0.85,
  /** An end is so long, in heights, and at most so high. */
  end: 0.4,
  mostOfEnd: 0.54,
}

function isGroundShadow(outline: Ring): boolean {
  const box = pointsBox(outline)
  if (!box || boxHeight(box) < GROUND_SHADOW.heightMm * UNITS_PER_MM) return false
  const share = ringArea(outline) / (boxWidth(box) * boxHeight(box))
  return (
    boxWidth(box) >= GROUND_SHADOW.length * boxHeight(box) &&
    share >= GROUND_SHADOW.leastOfBox &&
    share <= GROUND_SHADOW.mostOfBox &&
    endShare(outline, box) <= GROUND_SHADOW.mostOfEnd
  )
}

/** What an area has of its height at its sides, where even a round end is as thick as the rest of its line. */
function endShare(outline: Ring, box: Box): number {
  const reach = GROUND_SHADOW.end * boxHeight(box)
  const ends = [
    outline.filter(({ x }) => x <= box.minX + reach),
    outline.filter(({ x }) => x >= box.maxX - reach),
  ]
  return Math.min(...ends.map((end) => boxHeight(pointsBox(end)!))) / boxHeight(box)
}

function wholeArea({ color, trapped }: PlacedRegion, isNoSatin: boolean): PlannedObject {
  const { outline, holes } = areaCurves(trapped)
  return {
    entry: { ...trapped, color, closed: true },
    sewn: { role: 'fill', outline, holes, isNoSatin },
  }
}

/** `drawnWidth` is that of a fine stroke. */
const columnObject = (color: string, { railA, railB }: PairedRails, drawnWidth?: number): PlannedObject => ({
  entry: { type: 'satinColumn', color, railA, railB, closed: true, railsPaired: true },
  sewn: {
    role: 'column',
    outline: [...railA, ...railB.toReversed()],
    isFine: drawnWidth !== undefined,
    drawnWidth,
  },
})

/**
 * The ends of strokes reach beyond the corners that they fill, and what is left beside strokes is trapped: at the edge of the
 * artwork they would lie outside the hoop.
 */
export function objectHeldWithin(object: PlannedObject, artwork: Box): PlannedObject {
  const { railA, railB, points, color } = object.entry
  if (!railA || !railB) {
    const held = points && pointsHeldWithin(points, artwork)
    const isWithin = !held?.some(({ x, y }, i) => x !== points![i].x || y !== points![i].y)
    if (isWithin) return object
    const outline = pointsHeldWithin(object.sewn.outline, artwork)
    return { entry: { ...object.entry, points: held }, sewn: { ...object.sewn, outline } }
  }
  const held = { railA: pointsHeldWithin(railA, artwork), railB: pointsHeldWithin(railB, artwork) }
  return columnObject(color, held, object.sewn.drawnWidth)
}

/** A hole of this size is seen: a column would cover it. */
const SEEN_HOLE_MM2 = 0.3

async function singleColumn(
  region: PlacedRegion,
  isMark: boolean,
  params: Partial<PipelineParams> | undefined,
  services: ColumnServices,
): Promise<WholeColumn | 'refused' | null> {
  const { outline, holes } = areaCurves(region.trapped)
  const isSeen = (hole: Ring) => ringArea(hole) >= SEEN_HOLE_MM2 * UNITS_PER_MM ** 2
  if (!(isNarrowColumn(outline, params) || isLongPoint(outline)) || holes.some(isSeen)) return null
  return wholeColumn(region, isMark, services)
}

interface WholeColumn {
  readonly object: PlannedObject
  /** As they were found, before they gave way to the breadth of thread. */
  readonly rails: PairedRails
}

/** "refused" is a column that would hold no thread. */
async function wholeColumn(
  region: PlacedRegion,
  isMark: boolean,
  services: ColumnServices,
): Promise<WholeColumn | 'refused' | null> {
  const { color, traced, trapped } = region
  const { outline } = areaCurves(trapped)
  try {
    const column = await services.regionToSatinColumn(outline)
    if (!column.ok) return null
    const { railA, railB } = column
    if (!columnHoldsThread(railA, railB)) return 'refused'
    const straight = isZigzag(column) ? wholeArea(region, false) : null
    if (straight && sewingOf(straight.sewn).sewType === 'satin') return { object: straight, rails: column }
    if (!columnCoversRegion(railA, railB, outline)) return null
    const fine = fineStrokes([column], [areaCurves(traced).outline], isMark)
    return { object: columnObject(color, slimmed(column, [outline]), fine.get(column)), rails: column }
  } catch (error) {
    services.onError?.('satin-column extraction failed (keeping region)', error)
    return null
  }
}

/** Where the lines of a drawing run together. */
function broadPlace(color: string, { railA, railB }: PairedRails): PlannedObject {
  const outline = [...railA, ...railB.toReversed()]
  return {
    entry: { type: 'straightBlock', color, points: outline, closed: true },
    sewn: { role: 'fill', outline },
  }
}

const isBroadPlace = ({ entry }: PlannedObject): boolean => entry.type === 'straightBlock'

/** At so many places is looked how wide a column is. */
const WIDTH_LOOKS = 24
/** A quarter of a stroke, its round ends, may be thinner than this share of what is wide of it; a crescent is so for longer. */
const THIN_SHARE = 0.75

function isCrescent({ railA, railB }: PairedRails): boolean {
  const across = polylineResampled(railB, WIDTH_LOOKS)
  const widths = polylineResampled(railA, WIDTH_LOOKS)
    .map((a, i) => pointDistance(a, across[i]))
    .sort((a, b) => a - b)
  return widths[WIDTH_LOOKS / 4] < THIN_SHARE * widths[(3 * WIDTH_LOOKS) / 4]
}

/** How far apart the places are at which a ring tells its width. */
const RING_STEP = 15

/** A narrow ring, such as that round a globe, as one stroke that ends where it begins. */
function ringColumn({ points, holes }: Region): PairedRails | null {
  if (holes.length !== 1) return null
  const count = Math.max(8, Math.ceil(ringLength(points) / RING_STEP))
  const outer = polylineResampled([...points, points[0]], count + 1)
  const inner = outer.map((a) => polylineNearest(holes[0], a, true)!.point)
  const rails = railsApart({ railA: outer, railB: inner })
  return columnHoldsThread(rails.railA, rails.railB) ? rails : null
}

/** What is left beside the strokes of a large drawing may be a ring, which is a stroke itself. */
async function strokesOf(outline: Ring, holes: readonly Ring[], services: ColumnServices) {
  const found = await services.regionToLetterColumns(outline, holes)
  if (!found) return null
  const parts = await Promise.all(
    found.regions.map(async (region): Promise<StrokePieces> => {
      const own = hasNoRows(region.points, region.holes)
        ? await services.regionToLetterColumns(region.points, region.holes)
        : null
      return own ?? { columns: [], regions: [region] }
    }),
  )
  return {
    columns: [...found.columns, ...parts.flatMap(({ columns }) => columns)],
    regions: parts.flatMap(({ regions }) => regions),
  }
}

/** In document units. A shorter stitch holds no knot. */
const SHORTEST_LINE = 8

/** What is no narrower than twice this, in document units, is missed where no stroke lies. */
const MISSED = 4

/** The face of a box, for one, that runs into the lines round it. */
function leftBare(outline: Ring, holes: readonly Ring[], { columns, regions }: StrokePieces): Region[] {
  const strokes = columns.flatMap(({ railA, railB }) => ringRegions([...railA, ...railB.toReversed()]))
  const bare = regionsDifference(ringRegions(outline, holes), regionsUnion([...strokes, ...regions]))
  return regionsGrown(regionsGrown(bare, -MISSED), MISSED, 'pointed')
}

async function lettering(
  { color, traced, trapped }: PlacedRegion,
  isMark: boolean,
  params: Partial<PipelineParams> | undefined,
  services: ColumnServices,
): Promise<PlannedObject[] | null> {
  const { outline, holes } = areaCurves(traced)
  const held = areaCurves(trapped)
  const widestSatinMm = resolvePipelineParams(params).satinMaxShortSideMm
  const isDrawnInLines = hasNoRows(outline, holes)
  const widestBend = isDrawnInLines ? null : widestBendMm(outline, holes, widestSatinMm)
  if (!isDrawnInLines && !widestBend && isPlate(outline, holes, widestSatinMm)) return null
  try {
    const letters = await strokesOf(outline, holes, services)
    if (!letters?.columns.length) return null
    // The folded end of a ribbon, for one, is no letter: one area looks better than a few broad satins side by side.
    const isBroad = ({ railA, railB }: PairedRails) =>
      railWidthEnvelope(railA, railB).widestMm > (widestBend ?? widestSatinMm) + TRAP_OVERLAP_MM
    if (!isDrawnInLines && letters.columns.some(isBroad)) return null
    // The belly of a goose is no stroke.
    if (
      widestBend &&
      letters.columns.length === 1 &&
      isPlate(outline, holes, widestSatinMm) &&
      isCrescent(letters.columns[0])
    )
      return null
    // Broad bars that lie over each other are seen as such: one area is calmer.
    const isBar = (column: PairedRails) => !isNarrow(column) && !isCrescent(column)
    const isPiled = isMark && letters.columns.length > 1 && letters.columns.every(isBar)
    if (isPiled && !isDrawnInLines && !holes.length && isStubby(outline)) return null
    const all = letters.columns.map((column) =>
      withinArea(slimmed(column, [outline, ...holes]), [held.outline, ...held.holes]),
    )
    const fine = all.length ? fineStrokes(all, [outline, ...holes], isMark) : new Map<PairedRails, number>()
    // The bar of a small t is no area for satin, but a line.
    const isSewable = (column: PairedRails) =>
      ringArea([...column.railA, ...column.railB.toReversed()]) > MIN_REGION_AREA_MM2 * UNITS_PER_MM ** 2 ||
      (fine.has(column) && polylineLength(column.railA) >= SHORTEST_LINE)
    const strokes = all.filter(isSewable)
    // Letters keep the strokes in which they are written.
    const isWritten = !isMark && !isOutline(outline, holes)
    const joined = fine.size || isWritten ? strokes : cornersMitred(strokes, [outline, ...holes])
    const objects = [
      ...joined.map((column) =>
        isBroad(column) ? broadPlace(color, column) : columnObject(color, column, fine.get(column)),
      ),
      ...[...letters.regions, ...(isDrawnInLines ? leftBare(outline, holes, letters) : [])].map(
        (region): PlannedObject => {
          const { points, holes } = region
          const ring = hasNoRows(points, holes) && ringColumn(region)
          if (ring) return columnObject(color, withinArea(slimmedRing(ring), [held.outline, ...held.holes]))
          const trapped = trapRegion(points, holes)
          return {
            entry: { type: 'curvedBlock', color, points: trapped.points, holes: trapped.holes, closed: true },
            sewn: { role: 'fill', outline: points, holes: trapped.holes },
          }
        },
      ),
    ]
    return objects.length ? objects : null
  } catch (error) {
    services.onError?.('letter-column decomposition failed (keeping region)', error)
    return null
  }
}
