// The engine method "autoFix": one repair of some objects in, its changes out.
import { type RepairAnswer, refused } from '../../src/shared/repairs/change'
import type { RepairRequest } from '../../src/shared/repairs/request'
import { listParam, recordParam, textParam } from '../protocol/params'
import { changedBy } from './changed-shape'
import type { Repair, RepairTask } from './repair'
import { REPAIRS } from './repairs'
import { say } from './say'
import { canBeSewn } from './sew-trial'

export function autoFix(params: RepairRequest): RepairAnswer {
  const tool = textParam(params, 'tool')
  const targets = listParam(params, 'shapes')
  const context = recordParam(params, 'context', {})
  const options = recordParam(params, 'options', {})
  if (!Object.hasOwn(REPAIRS, tool)) return refused(say('fixNotAvailable', { tool }))
  return soundAnswer(REPAIRS[tool], {
    targets,
    shapes: context.shapes ?? targets,
    stitchCounts: context.stitchCounts ?? {},
    stitchRuns: context.stitchRuns ?? {},
    growMm: options.growMm ?? {},
  })
}

/** An object that could not be sewn any more is left as it is, and the others are mended without it. */
function soundAnswer(repair: Repair, task: RepairTask): RepairAnswer {
  const answer = repair(task)
  const sound = task.targets.filter((shape) => {
    const own = answer.changes.filter((change) => 'shapeId' in change && change.shapeId === shape.id)
    const changed = own.reduce(changedBy, shape)
    return changed === shape || !shape.closed || canBeSewn(changed) || !canBeSewn(shape)
  })
  if (sound.length === task.targets.length) return answer
  return sound.length ? soundAnswer(repair, { ...task, targets: sound }) : refused(say('unknown'))
}
