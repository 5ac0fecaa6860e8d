/*
 * Switches the selected satins and columns to foam settings, narrowing the selection step by step:
 * satin bodies, then those narrow enough for one stitch across, then those that still need the
 * change. Each step that leaves nothing ends in a refusal of its own, so the order decides which
 * reason the user reads.
 */
import { isRegionShape } from '../../../src/shared/document/shape-types'
import {
  FOAM_DENSITY,
  FOAM_PULL_MM,
  FOAM_STITCH_MM,
  foamSatin,
  isFoamSatin,
} from '../../../src/shared/puff/foam-satin'
import type { RepairChange } from '../../../src/shared/repairs/change'
import { bodyOf, settableBody } from '../../../src/shared/sewing/body-kind'
import { satinWidthEnvelope } from '../../../src/shared/sewing/sewing-widths'
import type { Repair } from '../repair'
import { applied, leftNote, refused, say, told } from '../say'

/** Satin that is to cut through foam: dense, a little wider, and in whole stitches. */
export const puffyFoamLoft: Repair = ({ targets }) => {
  const satins = targets.filter((shape) => ['satin', 'column'].includes(bodyOf(shape) ?? ''))
  if (!satins.length) return refused(say('selectSatinForFoam'))
  // The widest place counts, not the mean, since a single spot beyond the limit could not be
  // crossed in one stitch.
  const fitting = satins.filter((shape) => satinWidthEnvelope(shape).widestMm <= FOAM_STITCH_MM)
  if (!fitting.length) {
    return refused(say('tooWideForFoam', { count: satins.length, mm: FOAM_STITCH_MM }))
  }
  const changes = fitting
    .filter((shape) => settableBody(shape) && !isFoamSatin(shape.sewAttributes))
    .map(({ id, sewAttributes }): RepairChange => {
      return { kind: 'sew', shapeId: id, sewAttributes: foamSatin(sewAttributes) }
    })
  if (!changes.length) {
    return refused(say('alreadyLofted', { density: FOAM_DENSITY, pull: told(FOAM_PULL_MM) }))
  }
  // Only region shapes enter this count, so a selected object of another type adds nothing to the
  // note.
  const others = targets.filter(({ type }) => isRegionShape(type)).length - changes.length
  return applied(
    changes,
    say('loftedForFoam', {
      detail: say('clauses.satins', { count: changes.length }),
      pull: told(FOAM_PULL_MM),
      cap: FOAM_STITCH_MM,
    }),
    leftNote(others),
  )
}
