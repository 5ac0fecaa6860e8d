import { haltSections } from '../../../src/shared/document/halts'
import { isAppliqueShape, type Shape } from '../../../src/shared/document/shape'
import { isBlockType } from '../../../src/shared/document/shape-types'
import { boxesMeet, pointsBox } from '../../../src/shared/geometry/box'
import { ringSimplified } from '../../../src/shared/geometry/polyline-simplified'
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import { type Region, regionContains, regionIsSliver } from '../../../src/shared/geometry/regions/region'
import {
  regionsIntersection,
  regionsUnion,
  ringRegions,
} from '../../../src/shared/geometry/regions/region-operations'
import { ringInnerPoint } from '../../../src/shared/geometry/ring-inner-point'
import { ringCrossesItself } from '../../../src/shared/geometry/ring-repair'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { sewnHoles, sewnOutline } from '../../../src/shared/outlines/shape-outline'
import { mergedSewing } from '../../../src/shared/overlap/mergeable'
import { isSeenThroughHoles } from '../../../src/shared/overlap/occluder-record'
import { areaOf, coveredArea, shapeArea } from '../../../src/shared/overlap/thread-areas'
import { isPuffShape } from '../../../src/shared/puff/eligibility'
import type { ChangeOf } from '../../../src/shared/repairs/change'
import { letteringSetKey } from '../../../src/shared/repairs/lettering-sets'
import { colourKey } from '../../../src/shared/threads/colour'
import type { Repair } from '../repair'
import { applied, leftNote, refused, say, told } from '../say'

/** Pieces that lie farther apart were never one. */
const GAP_MM = 0.5
/** Corners keep their points when the gaps are closed, in widths of the gap. */
const POINTED = 8
const SMOOTHED = 0.2

/** Meshes, appliqués and what stands on foam are no pieces of a fill, though they may have its colour. */
const isSewnBlock = (shape: Shape) =>
  isBlockType(shape.type) &&
  shape.closed &&
  !shape.manualStitches &&
  shape.sewAttributes.sewType !== 'notSewn' &&
  !shape.knockdown &&
  !isAppliqueShape(shape) &&
  !isPuffShape(shape)

/** Pieces of one colour that touch become one fill. The first of them gives its settings. */
export const mergeSplitFills: Repair = ({ targets, shapes }) => {
  const blocks = targets.filter(isSewnBlock)
  const pieces = blocks.filter((shape) => !shape.textGroupId && !isGroupedWithLetters(shape, targets))
  if (pieces.length < 2) return refused(say(whyNoPieces(targets, blocks)))
  const colours = setsOf(pieces, ({ color }) => colourKey(color))
  if (!colours.length) return refused(say('noTwoSameColour'))
  const alike = colours.flatMap((colour) => setsOf(colour, mergedSewing))
  if (!alike.length) return refused(say('piecesSewnDifferently'))

  // What was sewn before a halt may lie under fabric by now.
  const merges = haltSections(shapes).flatMap((section) => {
    const ids = new Set(section.map(({ id }) => id))
    return alike.flatMap((set) =>
      mergedPieces(
        set.filter(({ id }) => ids.has(id)),
        shapes,
      ),
    )
  })
  if (!merges.length) {
    const isCrossed = alike.flat().some((shape) => ringCrossesItself(sewnOutline(shape)))
    return refused(isCrossed ? say('mergePiecesCrossed') : say('piecesDontTouch', { mm: told(GAP_MM) }))
  }
  const count = merges.reduce((sum, { shapeIds }) => sum + shapeIds.length, 0)
  return applied(
    merges,
    say('mergedFills', { count, fillsText: say('clauses.fills', { count: merges.length }) }),
    leftNote(targets.length - count),
  )
}

/** The pieces that have something in common with others. */
const setsOf = (pieces: readonly Shape[], keyOf: (shape: Shape) => string): Shape[][] =>
  [...new Set(pieces.map(keyOf))]
    .map((key) => pieces.filter((shape) => keyOf(shape) === key))
    .filter(({ length }) => length > 1)

/** Groups that letters of a word belong to. */
const isGroupedWithLetters = (shape: Shape, targets: readonly Shape[]): boolean => {
  const key = letteringSetKey(shape)
  return key !== null && targets.some((other) => other.textGroupId && letteringSetKey(other) === key)
}

function whyNoPieces(targets: readonly Shape[], blocks: readonly Shape[]) {
  if (blocks.length > 1) return 'lettersStaySeparate'
  if (targets.some(({ type }) => type === 'satinColumn')) return 'satinColumnNotFill'
  if (targets.some(({ type, sewAttributes }) => isBlockType(type) && sewAttributes.sewType === 'notSewn')) {
    return 'outlineNotFill'
  }
  return 'selectSameColourPieces'
}

/** Pieces grown by half the gap run together, and shrink back as one. */
function mergedPieces(pieces: readonly Shape[], shapes: readonly Shape[]): ChangeOf<'merge'>[] {
  const half = (GAP_MM / 2) * UNITS_PER_MM
  // Some textures are sewn across their holes.
  const areas = pieces.map((shape) =>
    ringRegions(sewnOutline(shape), isSeenThroughHoles(shape) ? sewnHoles(shape) : []),
  )
  const grown = regionsUnion(areas.flatMap((regions) => regionsGrown(regions, half, 'pointed', POINTED)))
  return grown.flatMap((whole): ChangeOf<'merge'>[] => {
    const members = pieces.filter((_, i) => areas[i].some((region) => lies(region, whole)))
    if (members.length < 2) return []
    const onTop = members.filter((member) => liesOnOthers(member, members, shapes))
    if (onTop.length) {
      const rest = members.filter((member) => !onTop.includes(member))
      return rest.length > 1 ? mergedPieces(rest, shapes) : []
    }
    const contours = regionsGrown([whole], -half, 'pointed', POINTED).filter((part) => !regionIsSliver(part))
    if (contours.length !== 1) return []
    const [{ points, holes }] = contours
    const contour = {
      points: ringSimplified(points, SMOOTHED),
      holes: holes.map((hole) => ringSimplified(hole, SMOOTHED)).filter(({ length }) => length > 2),
    }
    return [{ kind: 'merge', shapeIds: members.map(({ id }) => id), contours: [contour] }]
  })
}

const lies = ({ points, holes }: Region, whole: Region) =>
  regionContains(whole, ringInnerPoint(points, holes))

/** In square millimetres; less is the place where two edges cross. */
const LEAST_COVERED = 0.5

/** Whether a piece covers what is sewn after the first piece: sewn with that one, it would be hidden. */
function liesOnOthers(piece: Shape, pieces: readonly Shape[], shapes: readonly Shape[]): boolean {
  const place = ({ id }: Shape) => shapes.findIndex((shape) => shape.id === id)
  const ids = new Set(pieces.map(({ id }) => id))
  const between = shapes.slice(Math.min(...pieces.map(place)) + 1, place(piece))
  const box = pointsBox(piece.points)
  return between.some((shape) => {
    const other = pointsBox(shape.points)
    if (ids.has(shape.id) || !box || !other || !boxesMeet(box, other)) return false
    return (
      areaOf(regionsIntersection(shapeArea(piece), coveredArea(shape))) > LEAST_COVERED * UNITS_PER_MM ** 2
    )
  })
}
