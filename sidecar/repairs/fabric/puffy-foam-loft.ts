import type { SewAttributes } from '../../../src/shared/document/sew-attributes'
import { isRegionShape } from '../../../src/shared/document/shape-types'
import { DEFAULT_MAX_STITCH_MM } from '../../../src/shared/document/stitch-lengths'
import { applied, type RepairChange, refused } from '../../../src/shared/repairs/change'
import { bodyKind } from '../../../src/shared/sewing/body-kind'
import { satinWidthEnvelope } from '../../../src/shared/sewing/sewing-widths'
import type { Repair } from '../repair'
import { counted, leftNote, say, told } from '../say'

const LEAST_DENSITY = 3.9
const LEAST_PULL_MM = 0.5
/** A longer stitch over foam sags. */
const WHOLE_MM = 12

/** Satin that is to cut through foam: dense, a little wider, and in whole stitches. */
export const puffyFoamLoft: Repair = ({ targets }) => {
  const satins = targets.filter((shape) => ['satin', 'column'].includes(bodyKind(shape) ?? ''))
  if (!satins.length) return refused(say('selectSatinForFoam'))
  const fitting = satins.filter((shape) => satinWidthEnvelope(shape).widestMm <= WHOLE_MM)
  if (!fitting.length) {
    const detail = `${counted(satins.length, 'satin')} wider than the ${WHOLE_MM}mm that a stitch can span over foam`
    return refused(say('cannotTakeFoam', { detail }))
  }
  const changes = fitting.flatMap((shape): RepairChange[] => {
    const { sewAttributes } = shape
    const lofted = overFoam(sewAttributes)
    const isLofted = (Object.keys(lofted) as (keyof SewAttributes)[]).every(
      (name) => lofted[name] === sewAttributes[name],
    )
    return isLofted ? [] : [{ kind: 'sew', shapeId: shape.id, sewAttributes: lofted }]
  })
  if (!changes.length) {
    return refused(say('alreadyLofted', { density: LEAST_DENSITY, pull: told(LEAST_PULL_MM), detail: '' }))
  }
  const others = targets.filter(({ type }) => isRegionShape(type)).length - changes.length
  return applied(
    changes,
    say('loftedForFoam', {
      detail: counted(changes.length, 'satin'),
      pull: told(LEAST_PULL_MM),
      cap: WHOLE_MM,
      tail: leftNote(others),
    }),
  )
}

const overFoam = (attributes: SewAttributes): SewAttributes => {
  const { density, pullCompensation, maxStitchLengthMm = DEFAULT_MAX_STITCH_MM } = attributes
  return {
    ...attributes,
    density: Math.max(LEAST_DENSITY, density),
    pullCompensation: Math.max(LEAST_PULL_MM, pullCompensation),
    underSew: true,
    underSewPattern: 'center',
    // 0 leaves every stitch whole.
    maxStitchLengthMm: maxStitchLengthMm > 0 ? Math.max(WHOLE_MM, maxStitchLengthMm) : 0,
  }
}
