// Repairs that turn the rows of an area.
import { storedDirection } from '../../../src/shared/document/settings/angles'
import type { SewAttributes } from '../../../src/shared/document/settings/sew-attributes'
import type { Shape } from '../../../src/shared/document/shape'
import type { RepairChange } from '../../../src/shared/repairs/change'
import { shapeAreaMm2 } from '../../../src/shared/repairs/shape-measures'
import { autoDirectionDeg } from '../../../src/shared/sewing/auto-direction'
import { bodyOf } from '../../../src/shared/sewing/body-kind'
import type { Repair } from '../repair'
import { applied, leftNote, refused, say } from '../say'

/** The rows of a mesh lie across those over it, so they stay as they are. */
const hasGrain = (shape: Shape) => ['fill', 'satin'].includes(bodyOf(shape) ?? '')
/**
 * An empty list counts the same as none.
 */
const isSteered = ({ angleGuides, directionLines }: Shape) =>
  !!(angleGuides?.length || directionLines?.length)

/** Gives an area one straight direction. Guides and lines over it would win, so they go. */
function turnedTo(shape: Shape, direction: number | null, more: Partial<SewAttributes> = {}): RepairChange[] {
  // The other sewing attributes are carried over; direction replaces the old one, and more comes
  // last, so it can override both.
  const { id, points, sewAttributes } = shape
  const guides = (angleGuides: [typeof points] | null): RepairChange => ({
    kind: 'angleGuides',
    shapeId: id,
    angleGuides,
  })
  // Lines over an area go when it gets a guide, which then goes itself.
  const withoutLines = shape.directionLines?.length ? [guides([points.slice(0, 2)])] : []
  // The order counts: the placeholder guide clears the lines, null clears the guide, and only then
  // is the direction set. An area without guides or lines gets the last change alone.
  return [
    ...(isSteered(shape) ? [...withoutLines, guides(null)] : []),
    { kind: 'sew', shapeId: id, sewAttributes: { ...sewAttributes, direction, ...more } },
  ]
}

/**
 * Several areas take the direction of the largest. A single one has nothing to align with, so it
 * goes back to its automatic direction.
 */
export const parallelStitchAligner: Repair = ({ targets }) => {
  const areas = targets.filter(hasGrain)
  if (!areas.length) {
    return refused(
      say(targets.some(({ type }) => type === 'satinColumn') ? 'columnHasNoAngle' : 'selectFillOrSatinArea'),
    )
  }
  if (areas.length === 1) {
    const [area] = areas
    // Null stands for automatic. With guides or lines over it, the area still has something to
    // clear even when its direction is null.
    if (!isSteered(area) && area.sewAttributes.direction === null) return refused(say('alreadyAutoDirection'))
    return applied(turnedTo(area, null), say('directionSetAuto'))
  }
  // Of equally large areas the first one wins.
  const largest = areas.reduce((best, area) => (shapeAreaMm2(area) > shapeAreaMm2(best) ? area : best))
  if (!shapeAreaMm2(largest)) return refused(say('noAreaForDirection'))
  const deg = sewnDirection(largest)
  // A steered area is astray even when its stored direction matches, because its guides or lines
  // decide how the rows run.
  const astray = areas.filter((area) => isSteered(area) || sewnDirection(area) !== deg)
  if (!astray.length) return refused(say('alreadyOneDirection', { deg }))
  return applied(
    astray.flatMap((area) => turnedTo(area, deg)),
    say('fillsAligned', { count: areas.length, deg }),
  )
}

/**
 * Only a missing direction falls back to the automatic one; 0 degrees is a direction of its own.
 */
const sewnDirection = (area: Shape): number => area.sewAttributes.direction ?? autoDirectionDeg(area)

const STEP = 15

/** Each press turns the rows on by the same step. */
export const stitchDirectionTuner: Repair = ({ targets }) => {
  const areas = targets.filter(hasGrain)
  if (!areas.length) {
    if (targets.some(({ type }) => type === 'satinColumn')) return refused(say('columnHasNoGrain'))
    const isTexture = targets.some(({ type, manualStitches }) => type.endsWith('Block') && !manualStitches)
    return refused(say(isTexture ? 'onlyFillHasGrain' : 'selectToTurnDirection'))
  }
  const turns = areas.map((area) => {
    const from = sewnDirection(area)
    // An automatic direction is first worked out as a number: from 30 it goes on to 45. The result
    // is stored, so the area no longer follows the automatic direction afterwards.
    return { area, from, to: storedDirection(from + STEP) }
  })
  // Guides and lines go here too, and the step is counted from the area's direction, not from the
  // way its guides ran.
  const changes = turns.flatMap(({ area, to }) => turnedTo(area, to))
  const step = say('clauses.clockwise', { deg: STEP })
  const left = leftNote(targets.length - areas.length)
  if (turns.length > 1) {
    // The message names at most three of the turns, while the count covers them all.
    const examples = turns.slice(0, 3).map(({ from, to }) => say('clauses.turn', { from, to }))
    return applied(changes, say('directionsTurned', { count: turns.length, step, examples }), left)
  }
  const [{ area, from, to }] = turns
  // Read from the area as it was before the change, to tell that its direction had been automatic
  // until now.
  const isAuto = area.sewAttributes.direction === null
  return applied(changes, say(isAuto ? 'directionTurnedAuto' : 'directionTurned', { step, from, to }), left)
}
