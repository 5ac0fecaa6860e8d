import { defaultSewAttributes } from '../../../src/shared/document/settings/sew-attributes'
import { DEFAULT_MAX_STITCH_MM } from '../../../src/shared/document/settings/stitch-lengths'
import type { Shape } from '../../../src/shared/document/shape'
import { ringCrossesItself } from '../../../src/shared/geometry/ring-repair'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { QuotedText } from '../../../src/shared/localisation'
import { median } from '../../../src/shared/median'
import { sewnHoles, sewnOutline } from '../../../src/shared/outlines/shape-outline'
import type { ChangeOf } from '../../../src/shared/repairs/change'
import { bodyOf } from '../../../src/shared/sewing/body-kind'
import { inscribedRadius } from '../../../src/shared/sewing/inscribed-radius'
import { MIN_SATIN_WIDTH_MM } from '../../../src/shared/sewing/sewing-widths'
import type { Repair } from '../repair'
import { applied, leftNote, refused, say, told } from '../say'
import { type AreaStroke, areaStroke } from '../stroke'

/** A stroke is at least so many times as long as it is wide. One of 10 by 5 mm measures a little less once it is turned. */
const LONG = 1.98
/** A column that leaves more of the fill bare doesn't follow it. */
const BARE = 0.04

/** Fills that are really strokes become satin columns. */
export const thinFillToSatin: Repair = ({ targets, shapes }) => {
  const fills = targets.filter((shape) => bodyOf(shape) === 'fill' && shape.closed)
  if (!fills.length) return refused(say('selectFillStroke'))
  const read = fills.map((shape) => ({ shape, ...strokeOrRefusal(shape) }))
  const strokes = new Set(read.flatMap(({ shape, stroke }) => (stroke ? shape.id : [])))
  const stays = (groupId: string) =>
    shapes.find((shape) => shape.groupId === groupId && !strokes.has(shape.id))?.id
  const changes = read.flatMap(({ shape, stroke }) => (stroke ? columnFor(shape, stroke, stays) : []))
  if (!changes.length) return refused(read.length === 1 ? read[0].refusal! : say('noStrokeFills'))
  const left = leftNote(fills.length - changes.length)
  return applied(changes, say('turnedFillsToColumns', { count: changes.length }), left)
}

function strokeOrRefusal(shape: Shape): { stroke?: AreaStroke; refusal?: QuotedText } {
  const outline = sewnOutline(shape)
  if (shape.holes?.length) return { refusal: say('fillHasHole') }
  if (shape.borderAttributes?.enabled) return { refusal: say('fillHasBorder') }
  if (ringCrossesItself(outline)) return { refusal: say('crossedOutline') }
  const widthMm = (2 * inscribedRadius(outline, sewnHoles(shape))) / UNITS_PER_MM
  const tooWide = { refusal: say('fillTooWideForStroke', { mm: told(widthMm) }) }
  if (widthMm > DEFAULT_MAX_STITCH_MM) return tooWide
  const stroke = areaStroke(shape)
  if (!stroke) return { refusal: say('fillBranches') }
  const width = median(stroke.widthsMm)
  if (width > DEFAULT_MAX_STITCH_MM || stroke.lengthMm < LONG * Math.max(...stroke.widthsMm)) return tooWide
  if (width < MIN_SATIN_WIDTH_MM) return { refusal: say('noStrokeFills') }
  return stroke.bare > BARE ? { refusal: say('fillCurvesTooFar') } : { stroke }
}

function columnFor(
  { id, color, thread, name, haltAfter, groupId, sewAttributes }: Shape,
  { railA, railB }: AreaStroke,
  memberOf: (groupId: string) => string | undefined,
): ChangeOf<'convertToColumn'> {
  const { pullCompensation } = sewAttributes
  const groupWith = groupId && memberOf(groupId)
  return {
    kind: 'convertToColumn',
    shapeId: id,
    railA,
    railB,
    color,
    ...(thread && { thread }),
    sewAttributes: { ...defaultSewAttributes('satinColumn'), pullCompensation },
    ...(name && { name }),
    ...(haltAfter && { haltAfter }),
    ...(groupId && { groupId, ...(groupWith && { groupWith }) }),
  }
}
