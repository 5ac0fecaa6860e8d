// Makes the objects of a design from the traced regions of a picture. The caller lends the design and the stitch engine.
import type { Command } from '../document/commands'
import type { SewAttributes } from '../document/sew-attributes'
import type { Point } from '../geometry/point'
import { sewnHoles, sewnOutline } from '../outlines/shape-outline'
import { regionHoldsBandMm } from '../sewing/satin-fit'
import { type ColorStyles, styleSewType } from './colour-styles'
import { columnCoversRegion, columnHoldsThread } from './column-cover'
import { type PipelineParams, resolvePipelineParams } from './pipeline-params'
import { imagePixelTransform, type TracePlacement } from './placement'
import { type SewnPart, sewingOf } from './sewn-parts'
import { isNarrowColumn } from './suggested-sewing'
import type { TracedRegion } from './traced-picture'
import { type TrappedRegion, trapRegion } from './trapping'

type Ring = readonly Point[]

export interface DigitizeInput {
  readonly shapes: readonly TracedRegion[]
  readonly colorStyles: ColorStyles
  readonly placement: TracePlacement
  /** Regions that look like lettering may fall into columns. */
  readonly letterColumns: boolean
  readonly params?: Partial<PipelineParams>
}

export interface LetterColumns {
  /** Point i of one rail lies across from point i of the other. */
  readonly columns: readonly { readonly railA: Ring; readonly railB: Ring }[]
  readonly regions: readonly { readonly points: Ring; readonly holes?: readonly Ring[] }[]
}

export interface DigitizeServices {
  dispatch(command: Command): Promise<{ readonly ok: boolean }>
  regionToSatinColumn(outline: Ring): Promise<{
    readonly ok: boolean
    readonly railA?: Ring
    readonly railB?: Ring
    readonly paired?: boolean
  }>
  /** Null for a region that is no lettering. */
  regionToLetterColumns(outline: Ring, holes: readonly Ring[]): Promise<LetterColumns | null>
  nextShapeId(): string
  onError?(message: string, error: unknown): void
}

/** An object that was made a small satin, and how it would be sewn otherwise. */
export interface CompactInsert {
  readonly shapeId: string
  readonly without: SewAttributes
}

export interface Digitized {
  /** Those that the design has taken. */
  readonly shapeCount: number
  readonly compactInserts: readonly CompactInsert[]
}

export async function digitizeTracedImage(
  { shapes, colorStyles, placement, letterColumns, params }: DigitizeInput,
  services: DigitizeServices,
): Promise<Digitized> {
  const place = imagePixelTransform(placement)
  const parts: SewnPart[] = []
  for (const traced of shapes) {
    if (traced.points.length < 3) continue
    const region = placedRegion(traced, place)
    const id = services.nextShapeId()
    const sewType = styleSewType(colorStyles[traced.hex])
    if (region.role === 'outline') {
      parts.push(...(await createRegion(region, id, services)).map((part) => ({ ...part, sewType })))
      continue
    }
    const column = await satinColumn(region, params, services)
    const made =
      (column !== 'refused' && column && (await createColumn(region, id, column, services))) ||
      (letterColumns && !sewType && (await createLetterColumns(region, id, params, services))) ||
      (await createRegion(region, id, services)).map((part) => ({
        ...part,
        sewType,
        isRefusedColumn: column === 'refused',
      }))
    parts.push(...made)
  }

  const updates = parts.map((part) => ({ shapeId: part.id, sewAttributes: sewingOf(part, params) }))
  if (updates.length) await services.dispatch({ type: 'SetSewAttributesBatch', payload: { updates } })
  const compactInserts = parts.flatMap((part, i) => {
    const without = sewingOf(part, params, { compactInserts: false })
    return without.sewType === updates[i].sewAttributes.sewType ? [] : [{ shapeId: part.id, without }]
  })
  return { shapeCount: parts.length, compactInserts }
}

interface PlacedRegion {
  readonly role: 'fill' | 'outline'
  readonly color: string
  /** As they were traced. */
  readonly points: Ring
  readonly holes: readonly Ring[]
  readonly trapped: TrappedRegion
  readonly corners: { cornerNodes?: number[]; cornersExplicit?: true; holeCornerNodes?: number[][] }
}

/** The region on the design, grown by the trap. Both its outlines have the same nodes. */
function placedRegion(traced: TracedRegion, place: (pixel: Point) => Point): PlacedRegion {
  const { role, hex, corner_nodes, corners_explicit, hole_corner_nodes = [] } = traced
  const points = traced.points.map(place)
  const isLine = role === 'outline'
  const numbered = isLine ? [] : (traced.holes ?? []).map((hole, index) => ({ hole, index }))
  const kept = numbered.filter(({ hole }) => hole.length >= 3)
  const holes = kept.map(({ hole }) => hole.map(place))
  const trapped = isLine ? { points: [...points], holes: [], keptHoles: [] } : trapRegion(points, holes)
  const cornerNodes = nodesOf(corner_nodes, points.length)
  return {
    role,
    color: hex,
    points,
    holes,
    trapped,
    corners: {
      ...(cornerNodes.length > 0 && { cornerNodes }),
      ...(corners_explicit &&
        !isLine && {
          cornersExplicit: true,
          holeCornerNodes: trapped.keptHoles.map((index, i) =>
            nodesOf(hole_corner_nodes[kept[index].index], trapped.holes[i].length),
          ),
        }),
    },
  }
}

const nodesOf = (nodes: readonly number[] = [], count: number): number[] =>
  [...new Set(nodes)]
    .filter((node) => Number.isInteger(node) && node >= 0 && node < count)
    .sort((a, b) => a - b)

/** The region's outline as the curve that is sewn. */
const curve = ({ corners }: PlacedRegion, points: Ring): Ring =>
  sewnOutline({ type: 'curvedBlock', points, ...corners })

interface Column {
  readonly railA: Ring
  readonly railB: Ring
  readonly paired?: boolean
}

/** "refused" is a column that would hold no thread. */
async function satinColumn(
  region: PlacedRegion,
  params: Partial<PipelineParams> | undefined,
  services: DigitizeServices,
): Promise<Column | 'refused' | null> {
  const outline = curve(region, region.trapped.points)
  if (!isNarrowColumn(outline, params)) return null
  try {
    const { ok, railA, railB, paired } = await services.regionToSatinColumn(outline)
    if (!ok || !railA || !railB) return null
    if (!columnHoldsThread(railA, railB)) return 'refused'
    return columnCoversRegion(railA, railB, outline) ? { railA, railB, paired } : null
  } catch (error) {
    services.onError?.('satin-column extraction failed (keeping region)', error)
    return null
  }
}

async function createColumn(
  { color }: PlacedRegion,
  id: string,
  { railA, railB, paired }: Column,
  { dispatch }: DigitizeServices,
): Promise<SewnPart[] | null> {
  const { ok } = await dispatch({
    type: 'CreateSatinColumn',
    payload: { id, railA, railB, color, provenance: 'auto', ...(paired && { railsPaired: true }) },
  })
  return ok ? [{ id, role: 'column', outline: [...railA, ...railB.toReversed()] }] : null
}

async function createLetterColumns(
  region: PlacedRegion,
  firstId: string,
  params: Partial<PipelineParams> | undefined,
  services: DigitizeServices,
): Promise<SewnPart[] | null> {
  const { color, points, holes, corners } = region
  const record = { type: 'curvedBlock', points, holes, ...corners }
  const [outline, cutOuts] = [sewnOutline(record), sewnHoles(record)]
  // A plate with letters cut out of it has strokes, too, but is sewn in one.
  if (regionHoldsBandMm(outline, cutOuts, resolvePipelineParams(params).satinMaxShortSideMm)) return null
  let letters: LetterColumns | null
  try {
    letters = await services.regionToLetterColumns(outline, cutOuts)
  } catch (error) {
    services.onError?.('letter-column decomposition failed (keeping region)', error)
    return null
  }
  if (!letters?.columns.length) return null

  const columns = letters.columns.map(({ railA, railB }, i) => ({
    entry: {
      id: i ? services.nextShapeId() : firstId,
      type: 'satinColumn' as const,
      color,
      railA,
      railB,
      railsPaired: true,
      closed: true,
    },
    part: { role: 'column' as const, outline: [...railA, ...railB.toReversed()] },
  }))
  const rest = letters.regions.map(({ points, holes }) => {
    const trapped = trapRegion(points, holes)
    return {
      entry: {
        id: services.nextShapeId(),
        type: 'curvedBlock' as const,
        color,
        points: trapped.points,
        closed: true,
        ...(trapped.holes.length > 0 && { holes: trapped.holes }),
      },
      part: { role: 'fill' as const, outline: points, holes: trapped.holes },
    }
  })
  const made = [...columns, ...rest]
  const { ok } = await services.dispatch({
    type: 'CreateShapesWithPoints',
    payload: { shapes: made.map(({ entry }) => entry), provenance: 'auto' },
  })
  return ok ? made.map(({ entry, part }) => ({ id: entry.id, ...part })) : null
}

async function createRegion(
  region: PlacedRegion,
  id: string,
  { dispatch }: DigitizeServices,
): Promise<SewnPart[]> {
  const { role, color, trapped, corners } = region
  const { points, holes } = trapped
  const { ok } = await dispatch({
    type: 'CreateShapeWithPoints',
    payload: {
      id,
      type: role === 'outline' ? 'runningPattern' : 'curvedBlock',
      color,
      points,
      closed: true,
      provenance: 'auto',
      ...(holes.length > 0 && { holes }),
      ...corners,
    },
  })
  if (!ok) return []
  return [{ id, role, outline: role === 'outline' ? points : curve(region, points), holes }]
}
