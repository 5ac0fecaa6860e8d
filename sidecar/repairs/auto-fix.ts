// The engine method "autoFix": one repair of some objects in, its changes out.
import type { Shape } from '../../src/shared/document/shape'
import { type RepairAnswer, refused } from '../../src/shared/repairs/change'
import type { RepairContext, RepairRequest } from '../../src/shared/repairs/request'
import { listParam, recordParam, textParam } from '../protocol/params'
import { REPAIRS } from './repairs'
import { say } from './say'

export function autoFix(params: Readonly<Record<string, unknown>>): RepairAnswer {
  const tool = textParam(params, 'tool')
  const targets = listParam<Shape>(params, 'shapes')
  const context = recordParam<RepairContext>(params, 'context', {})
  const options = recordParam<NonNullable<RepairRequest['options']>>(params, 'options', {})
  if (!Object.hasOwn(REPAIRS, tool)) return refused(say('fixNotAvailable', { tool }))
  return REPAIRS[tool]({
    targets,
    shapes: context.shapes ?? targets,
    stitchCounts: context.stitchCounts ?? {},
    stitchRuns: context.stitchRuns ?? {},
    growMm: options.growMm ?? {},
  })
}
