/*
 * Gives the selected objects an under-sew that suits their width, and leaves alone those whose
 * settings match a delicate cloth. For each settable body the fitting pattern is worked out and
 * compared with what is set, and a change is made only where the two differ. Delicate objects are
 * collected before that, because they both block changes and decide the wording of the refusal or
 * the closing note.
 */
import type { UnderlayPattern } from '../../../src/shared/document/settings/sew-attributes'
import type { Shape } from '../../../src/shared/document/shape'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { sewnHoles, sewnOutline } from '../../../src/shared/outlines/shape-outline'
import type { RepairChange } from '../../../src/shared/repairs/change'
import { isLiveLetter } from '../../../src/shared/repairs/shape-measures'
import { bodyKind, settableBody } from '../../../src/shared/sewing/body-kind'
import { FABRIC_PRESETS, STANDARD_DENSITY } from '../../../src/shared/sewing/fabric-presets'
import { inscribedRadius } from '../../../src/shared/sewing/inscribed-radius'
import { SATIN_ZIGZAG_UNDERLAY_MIN_WIDTH_MM } from '../../../src/shared/sewing/satin-fit'
import { columnMeanWidthMm } from '../../../src/shared/sewing/sewing-widths'
import type { Repair } from '../repair'
import { applied, refused, say } from '../say'

/** Cloth that a heavy foundation would spoil. Its densities tell that an object was set up for it. */
const DELICATE = FABRIC_PRESETS.filter(({ id }) => id === 'sheer' || id === 'leather')

/** Lays the under-sew that fits the width where there is none, or one that is too weak. */
export const underlayAnchor: Repair = ({ targets }) => {
  const bodies = targets.filter(settableBody)
  if (!bodies.length) {
    // Blocks that are sewn but have no settable body get a message of their own, instead of being
    // told to select something.
    const isDecorative = targets.some(
      ({ type, manualStitches, sewAttributes }) =>
        !manualStitches && type.endsWith('Block') && sewAttributes.sewType !== 'notSewn',
    )
    return refused(say(isDecorative ? 'decorativeKeepFoundation' : 'selectToAnchor'))
  }
  const delicate = bodies.filter((shape) => !isLiveLetter(shape) && isForDelicateCloth(shape))
  const laid: UnderlayPattern[] = []
  const changes = bodies.flatMap((shape): RepairChange[] => {
    const { underSew, underSewPattern } = shape.sewAttributes
    // The pattern has to be equal, not just as heavy: a narrow satin with a zigzag under it is
    // changed to center. Only a grid is accepted at any width.
    const pattern = fittingPattern(shape)
    // Thin strokes of letters go without on purpose.
    const isAnchored =
      isLiveLetter(shape) || (underSew && (underSewPattern === pattern || underSewPattern === 'grid'))
    if (isAnchored || delicate.includes(shape)) return []
    // Noted only for objects that do change, so the counts by pattern add up to the number of
    // changes.
    laid.push(pattern)
    const sewAttributes = { ...shape.sewAttributes, underSew: true, underSewPattern: pattern }
    return [{ kind: 'sew', shapeId: shape.id, sewAttributes }]
  })
  if (!changes.length) {
    if (!delicate.length) return refused(say('alreadyAnchored'))
    return refused(say('fabricKeepsUnderlay', { count: delicate.length }))
  }
  // One clause for each pattern, in the order of first use: zigzag, center, zigzag gives zigzag 2
  // and center 1.
  const kinds = [...new Set(laid)].map((pattern) =>
    say(`clauses.underlay.${pattern}`, { count: laid.filter((one) => one === pattern).length }),
  )
  const left = delicate.length ? say('clauses.leftDelicate', { count: delicate.length }) : null
  return applied(changes, say('anchoredShapes', { count: changes.length, detail: kinds }), left)
}

function fittingPattern(shape: Shape): UnderlayPattern {
  if (bodyKind(shape) === 'fill') return 'zigzag'
  // A column has a mean width of its own; any other satin is measured by the largest circle that
  // fits in it clear of its holes, whose diameter stands for the width.
  const width =
    shape.type === 'satinColumn'
      ? columnMeanWidthMm(shape)
      : (2 * inscribedRadius(sewnOutline(shape), sewnHoles(shape))) / UNITS_PER_MM
  // A satin exactly at the limit still gets the center line.
  return width > SATIN_ZIGZAG_UNDERLAY_MIN_WIDTH_MM ? 'zigzag' : 'center'
}

const isForDelicateCloth = (shape: Shape): boolean => {
  const { density, underSew, underSewPattern } = shape.sewAttributes
  const isFill = bodyKind(shape) === 'fill'
  return DELICATE.some(({ fillFactor, satinFactor, regionUnderlay, columnUnderlay }) => {
    const factor = isFill ? fillFactor : satinFactor
    // With a factor of 1 the density is the standard one, which tells nothing about the cloth.
    if (factor === 1) return false
    const light = shape.type === 'satinColumn' ? columnUnderlay : regionUnderlay
    const preset = (isFill ? STANDARD_DENSITY.fill : STANDARD_DENSITY.satin) * factor
    // Density and pattern must both match, and the under-sew must be on. With a standard density
    // of 5 and a factor of 0.8, a density of 4.005 matches and 4.02 does not.
    return underSew && underSewPattern === light && Math.abs(density - preset) < 0.01
  })
}
