// The engine method "measureCapHeight": how high the capitals of a face are sewn.
import type { AnswerOf, ParamsOf } from '../../src/shared/engine-methods'
import type { MethodContext } from '../protocol/method'
import { sizeParam } from '../protocol/params'
import { EM } from './letter'
import { requestedFace } from './plan/face-of'

export function measureCapHeight(
  params: ParamsOf<'measureCapHeight'>,
  context: Pick<MethodContext, 'resourcesFolder'>,
): AnswerOf<'measureCapHeight'> {
  const { capHeight } = requestedFace(params, context)
  return { cap_height_mm: capHeight && (capHeight * sizeParam(params, 'height_mm')) / EM }
}
