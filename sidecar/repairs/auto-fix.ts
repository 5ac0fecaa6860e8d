// The engine method "autoFix": one repair of some objects in, its changes out.

import type { Shape } from '../../src/shared/document/shape'
import { isBetter } from '../../src/shared/preflight/troubles'
import type { RepairAnswer, RepairChange } from '../../src/shared/repairs/change'
import type { RepairRequest } from '../../src/shared/repairs/request'
import { autoDirectionDeg } from '../../src/shared/sewing/auto-direction'
import { bodyKind } from '../../src/shared/sewing/body-kind'
import { listParam, recordParam, textParam } from '../protocol/params'
import { changedBy } from './changed-shape'
import { withEndsKept } from './kept-ends'
import type { Repair, RepairTask } from './repair'
import { REPAIRS } from './repairs'
import { inEnglish, type Outcome, refused, say } from './say'
import { canBeSewn } from './sew-trial'

export function autoFix(params: RepairRequest): RepairAnswer {
  const tool = textParam(params, 'tool')
  const targets = listParam(params, 'shapes')
  const context = recordParam(params, 'context', {})
  const options = recordParam(params, 'options', {})
  if (!Object.hasOwn(REPAIRS, tool)) return answerOf(refused(say('fixNotAvailable', { tool })))
  const outcome = soundOutcome(REPAIRS[tool], {
    targets,
    shapes: context.shapes ?? targets,
    hoop: context.hoop,
    stitchCounts: context.stitchCounts ?? {},
    stitchRuns: context.stitchRuns ?? {},
    growMm: options.growMm ?? {},
  })
  const byId = new Map(targets.map((shape) => [shape.id, shape]))
  const changes = outcome.changes.map((change) => {
    const shape = 'shapeId' in change ? byId.get(change.shapeId) : undefined
    return shape ? withEndsKept(shape, change) : change
  })
  return answerOf({ ...outcome, changes })
}

function answerOf({ ok, changes, said }: Outcome): RepairAnswer {
  const text = inEnglish(said)
  return { ok, changes, report: ok ? text : '', reason: ok ? null : text, said }
}

/**
 * An object that could not be sewn any more, or whose new outline would have a trouble that it had not, is left as it is, and
 * the others are mended without it.
 */
function soundOutcome(repair: Repair, task: RepairTask): Outcome {
  const outcome = repair(task)
  const sound = task.targets.filter((shape) => {
    const own = outcome.changes.filter((change) => 'shapeId' in change && change.shapeId === shape.id)
    const changed = own.reduce(changedBy, shape)
    if (changed === shape || !shape.closed) return true
    const isOutlined = own.some(({ kind }) => kind === 'geometry' || kind === 'rails')
    return (canBeSewn(changed) || !canBeSewn(shape)) && (!isOutlined || isBetter(changed, shape, null))
  })
  if (sound.length === task.targets.length)
    return { ...outcome, changes: withGrain(task.targets, outcome.changes) }
  const rest = soundOutcome(repair, { ...task, targets: sound })
  // Without the objects to mend it would only say that there are none.
  return rest.ok ? rest : refused(say('wouldSpoil'))
}

/** Rows run along the longer side: where a mended outline is a hair higher than it is wide, they would turn for nothing. */
function withGrain(targets: readonly Shape[], changes: readonly RepairChange[]): RepairChange[] {
  const kept = targets.flatMap((shape): RepairChange[] => {
    const { id, sewAttributes } = shape
    const own = changes.filter((change) => 'shapeId' in change && change.shapeId === id)
    const isFree = sewAttributes.direction === null && own.every(({ kind }) => kind === 'geometry')
    if (!own.length || !isFree || bodyKind(shape) !== 'fill') return []
    const direction = autoDirectionDeg(shape)
    if (autoDirectionDeg(own.reduce(changedBy, shape)) === direction) return []
    return [{ kind: 'sew', shapeId: id, sewAttributes: { ...sewAttributes, direction } }]
  })
  return [...changes, ...kept]
}
