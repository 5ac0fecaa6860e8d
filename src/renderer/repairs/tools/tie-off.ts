/*
 * Switches on the locks that the design lacks and trims open travel between selected letters. The
 * lock settings hold for the whole design and are checked whatever is selected, while junctions
 * are worked out only when the targets include lettering. Both kinds of change go into one list,
 * and an empty list leads to a refusal that says why.
 */
import {
  type ConnectorSettings,
  defaultConnectorSettings,
} from '../../../shared/document/settings/connector-settings'
import { applied, type RepairChange, refused } from '../../../shared/repairs/change'
import { inLetteringSet } from '../../../shared/repairs/lettering-sets'
import { designJunctions, exposedText, isExposed, lengthsText } from '../junctions'
import type { OwnRepair } from '../own-repair'
import { text } from '../words'

/** Fewer stitches don't hold. */
const LOCK_STITCHES = 3

/** Every object begins and ends with a lock, and no loose thread joins the selected letters. */
export const tieOffGuard: OwnRepair = ({ targets, design, runs }) => {
  const { shapes, connectorSettings: settings = defaultConnectorSettings() } = design
  // Holds only the settings that have to change, so an empty patch means the locks are fine. A
  // count of 2 is raised to 3, one of 5 is kept.
  const patch: Partial<ConnectorSettings> = {
    ...(!settings.tieIn && { tieIn: true }),
    ...(!settings.tieOff && { tieOff: true }),
    ...(settings.tieStitchCount < LOCK_STITCHES && { tieStitchCount: LOCK_STITCHES }),
  }
  const letters = new Set(targets.filter(inLetteringSet).map(({ id }) => id))
  const { junctions, unmeasured } = letters.size
    ? designJunctions(shapes, runs, settings)
    : { junctions: [], unmeasured: 0 }
  const mm = settings.travelStitchLengthMm
  // Travel shorter than one travel stitch is left alone, as is travel that belongs to manual
  // stitches or isn't exposed.
  const hops = junctions.filter(
    (junction) =>
      letters.has(junction.shape.id) &&
      junction.kind === 'travel' &&
      !junction.shape.manualStitches &&
      junction.lengthMm >= mm - 1e-9 &&
      isExposed(junction),
  )
  const changes: RepairChange[] = [
    ...(Object.keys(patch).length ? [{ kind: 'connectorSettings' as const, settings: patch }] : []),
    ...hops.map(({ shape }) => ({
      kind: 'stitchLead' as const,
      shapeId: shape.id,
      leadKind: 'trim' as const,
    })),
  ]
  const unmeasuredNote = unmeasured ? text('tie.unmeasured', { count: unmeasured }) : ''
  if (!changes.length) {
    if (!letters.size) return refused(text('tie.alreadySelect'))
    if (unmeasuredNote) return refused(text('tie.alreadyBut', { note: unmeasuredNote }))
    return refused(text('tie.alreadyNone', { mm }))
  }
  const detail = [
    ...lockPhrase(patch),
    ...(hops.length
      ? [text('tie.hops', { count: hops.length, range: lengthsText(hops), exposed: exposedText(hops) })]
      : []),
    ...(unmeasuredNote ? [unmeasuredNote] : []),
  ].join('; ')
  return applied(changes, text('tie.done', { detail }))
}

/**
 * Names only what the patch changes. With tieOff and a count of 3 it tells of that one lock and
 * its stitches; with the count alone it says that the locks got longer; an empty patch gives no
 * phrase.
 */
function lockPhrase({ tieIn, tieOff, tieStitchCount: count }: Partial<ConnectorSettings>): string[] {
  if (!tieIn && !tieOff) return count ? [text('tie.lengthened', { count })] : []
  const which = text(`tie.which.${tieIn && tieOff ? 'both' : tieIn ? 'tieIn' : 'tieOff'}`)
  return [count ? text('tie.locksOnEach', { which, count }) : text('tie.locksOn', { which })]
}
