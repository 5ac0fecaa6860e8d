/*
 * Sets a trim where a long exposed thread belongs to one of the targets. The junctions of the
 * whole design are measured first, and the long ones are split into those to cut and two groups
 * that are left and told of in notes. The trims are then counted again on a copy of the shapes, so
 * that the message can give the number before and after.
 */
import { defaultConnectorSettings } from '../../../shared/document/settings/connector-settings'
import { applied, refused } from '../../../shared/repairs/change'
import { designJunctions, exposedText, isExposed, type Junction, lengthsText } from '../junctions'
import type { OwnRepair } from '../own-repair'
import { sentences, text } from '../words'

/** A shorter thread on the cloth is no tail. */
const TAIL_MM = 5

/** Long threads that would lie open on the cloth are cut. */
export const trimThreadTails: OwnRepair = ({ targets, design, runs }) => {
  const { shapes, connectorSettings: settings = defaultConnectorSettings() } = design
  const { junctions, unmeasured, trims } = designJunctions(shapes, runs, settings)
  // One unmeasured junction anywhere in the design is enough to refuse.
  if (unmeasured) return refused(text('trails.unmeasured', { count: unmeasured }))
  const ids = new Set(targets.map(({ id }) => id))
  const tails = junctions.filter(
    (junction) => ids.has(junction.shape.id) && junction.lengthMm >= TAIL_MM - 1e-9 && isExposed(junction),
  )
  // What leads into stitches of a machine file is as the file has it.
  const imported = tails.filter(({ kind, shape }) => kind === 'travel' && shape.manualStitches)
  // Jumps without a lock are not cut, only noted.
  const loose = tails.filter(({ kind, isLocked }) => kind === 'jump' && !isLocked)
  const cut = tails.filter((tail) => !imported.includes(tail) && !loose.includes(tail))
  const note = (key: string, left: readonly Junction[]) =>
    left.length ? [text(key, { count: left.length })] : []
  const notes = [...note('trails.imported', imported), ...note('trails.unlocked', loose)].map(
    (one) => `${one}.`,
  )
  if (!cut.length) {
    // Looks at every junction of the design, not only at those of the targets.
    if (!settings.travelRuns && !junctions.some(({ kind }) => kind === 'jump')) {
      return refused(text('trails.allTrim'))
    }
    return refused(sentences(text('trails.none', { min: TAIL_MM }), ...notes))
  }
  const cutIds = new Set(cut.map(({ shape }) => shape.id))
  // The copies exist just for the count; the design itself is not touched.
  const once = shapes.map((shape) =>
    cutIds.has(shape.id) ? { ...shape, stitchLeadKind: 'trim' as const } : shape,
  )
  const after = designJunctions(once, runs, settings).trims
  return applied(
    cut.map(({ shape }) => ({ kind: 'stitchLead', shapeId: shape.id, leadKind: 'trim' })),
    sentences(
      text('trails.done', {
        count: cut.length,
        range: lengthsText(cut),
        exposed: exposedText(cut),
        trims: `${trims} → ${after}`,
      }),
      jumpNote(cut),
      ...notes,
    ),
  )
}

/**
 * Says nothing without jumps, gives their number when travel is cut too, and has own words for
 * when all are jumps.
 */
function jumpNote(cut: readonly Junction[]): string {
  const count = cut.filter(({ kind }) => kind === 'jump').length
  if (!count) return ''
  if (count < cut.length) return text('trails.jumpsSome', { count })
  return text(count === 1 ? 'trails.jumpsOne' : 'trails.jumpsAll')
}
