// The objects that a sewn photo becomes, and the record that lets it be opened again.
import type { Command } from '../../../shared/document/commands'
import type { StitchBlock } from '../../../shared/document/commands/elements'
import { photoMarks } from '../../../shared/document/photo-marks'
import type { PhotoStitchRecord } from '../../../shared/document/placed-records'
import type { Shape } from '../../../shared/document/shape'
import { boxCentre, pointsBox } from '../../../shared/geometry/box'
import { type Point, pointDistance } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { vectorBetween } from '../../../shared/geometry/vector'
import { median } from '../../../shared/median'
import type { PhotoStitchBlock, PhotoStitchResult } from '../../../shared/photo-stitch/photo-stitch'
import type { ThreadChartId } from '../../../shared/threads/chart'
import type { PhotoChoices } from '../choices'
import { type BorderSettings, photoBorder } from './border'

export interface PhotoPlacement {
  readonly result: PhotoStitchResult
  readonly choices: PhotoChoices
  readonly designChartId: ThreadChartId
  /** Where the middle of the photo comes to lie. */
  readonly centre: Point
  /** How it lies there: clockwise, after it was mirrored upside down. */
  readonly turnedDeg?: number
  readonly isMirrored?: boolean
  /** The group of the photo stitch whose place it takes. */
  readonly replaces?: string
  readonly photo: Pick<PhotoStitchRecord, 'image' | 'imageName'>
  /** A number that no other photo stitch of the design has. */
  readonly stamp: number
}

export interface PlacementPlan {
  readonly shapeIds: readonly string[]
  /** One step of the undo history. */
  readonly commands: readonly Command[]
}

export function photoPlacement({
  result,
  choices,
  designChartId,
  centre,
  turnedDeg = 0,
  isMirrored = false,
  replaces,
  photo,
  stamp,
}: PhotoPlacement): PlacementPlan {
  const { settings, chartId, fabric, excluded } = choices
  const undoGroup = `photo-stitch:${stamp}`
  const groupId = `photo-stitch-${stamp}`
  const half = { x: (result.width_mm * UNITS_PER_MM) / 2, y: (result.height_mm * UNITS_PER_MM) / 2 }
  const by = { x: Math.round(centre.x - half.x), y: Math.round(centre.y - half.y) }
  const { blocks, border } = photoObjects(result, settings, chartId, groupId, by)
  const objects = [...blocks, ...(border ? [border] : [])]
  const middleOfPhoto = { x: by.x + half.x, y: by.y + half.y }
  const centreFrom = (points: readonly Point[]): Point => {
    const box = pointsBox(points)
    if (!box) return { x: 0, y: 0 }
    return vectorBetween(boxCentre(box), middleOfPhoto)
  }
  const record: PhotoStitchRecord = {
    ...photo,
    groupId,
    settings: { ...settings },
    chartId,
    fabric,
    excluded,
    offset: centreFrom(objects.flatMap(({ points }) => points)),
    offsets: Object.fromEntries(objects.map(({ id, points }) => [id, centreFrom(points)])),
    marks: Object.fromEntries(
      objects.map(({ id, points }) => [
        id,
        photoMarks(points.map((point) => vectorBetween(middleOfPhoto, point))),
      ]),
    ),
  }
  const commands: Command[] = []
  if (chartId !== designChartId)
    commands.push({ type: 'SetThreadChart', payload: { settings: { chartId } }, undoGroup })
  if (blocks.length)
    commands.push({
      type: 'PlacePhotoStitch',
      payload: { blocks, ...(border && { border }), record, ...(replaces && { replaces }) },
      undoGroup,
    } as Command)
  const shapeIds = objects.map(({ id }) => id)
  const pivot = { pivotX: middleOfPhoto.x, pivotY: middleOfPhoto.y }
  if (isMirrored)
    commands.push({ type: 'FlipShapes', payload: { shapeIds, axis: 'vertical', ...pivot }, undoGroup })
  if (turnedDeg)
    commands.push({ type: 'RotateShapes', payload: { shapeIds, degrees: turnedDeg, ...pivot }, undoGroup })
  return { shapeIds, commands }
}

/** `by` is where the top left corner of the photo lies. */
export function photoObjects(
  result: PhotoStitchResult,
  border: BorderSettings,
  chart: ThreadChartId,
  groupId: string,
  by: Point,
) {
  return {
    blocks: result.blocks.map((block, i) => stitchBlock(block, `${groupId}-${i + 1}`, by)),
    border: photoBorder(result, border, chart, { id: `${groupId}-border`, groupId, by }),
  }
}

function stitchBlock(block: PhotoStitchBlock, id: string, by: Point) {
  const { points: flat, breaks, beneath, color, lead, name, thread } = block
  const points: Point[] = []
  for (let at = 0; at + 1 < flat.length; at += 2) points.push({ x: flat[at] + by.x, y: flat[at + 1] + by.y })
  const medianMm = medianStitchMm(points, breaks)
  return {
    id,
    color,
    points,
    ...(breaks.length && { breaks: breaks.map(({ index, kind }) => ({ index, kind })) }),
    ...(beneath?.length && { beneath: [...beneath] }),
    ...(lead && { leadKind: lead }),
    ...(medianMm > 0 && { medianStitchMm: Math.round(medianMm * 1000) / 1000 }),
    name,
    thread,
  } satisfies StitchBlock & { thread: unknown }
}

/** Ties are shorter, travel is longer. */
const STITCH_MM = { min: 0.5, max: 8 }

/** 0 when too few stitches tell. */
export function medianStitchMm(
  points: readonly Point[],
  breaks: readonly { readonly index: number }[],
): number {
  const cuts = new Set(breaks.map(({ index }) => index))
  const lengths = points
    .slice(1)
    .flatMap((point, i) => (cuts.has(i + 1) ? [] : pointDistance(points[i], point) / UNITS_PER_MM))
    .filter((mm) => mm >= STITCH_MM.min && mm <= STITCH_MM.max)
  return lengths.length < 2 ? 0 : median(lengths)
}

/** Where the middle of a placed photo lies now; null when none of its objects is left. */
export function placedPhotoCentre(
  shapes: readonly Pick<Shape, 'id' | 'groupId' | 'points'>[],
  { groupId, offset, offsets = {} }: Pick<PhotoStitchRecord, 'groupId' | 'offset' | 'offsets'>,
): Point | null {
  const left = shapes.filter((shape) => shape.groupId === groupId)
  // Without some of its objects the whole has another middle, and one that is left tells the place.
  const witness = left.length < Object.keys(offsets).length && left.find(({ id }) => offsets[id])
  const box = pointsBox(witness ? witness.points : left.flatMap(({ points }) => points))
  if (!box) return null
  const { x, y } = boxCentre(box)
  const by = (witness ? offsets[witness.id] : offset) ?? { x: 0, y: 0 }
  return { x: x + by.x, y: y + by.y }
}
