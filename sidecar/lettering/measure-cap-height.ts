// The engine method "measureCapHeight": how high the capitals of a face are sewn.
import type { MethodContext } from '../protocol/method'
import { sizeParam } from '../protocol/params'
import { EM } from './letter'
import { requestedFace } from './plan/face-of'

export function measureCapHeight(
  params: Readonly<Record<string, unknown>>,
  context: Pick<MethodContext, 'resourcesFolder'>,
): { cap_height_mm: number | null } {
  const { capHeight } = requestedFace(params, context)
  return { cap_height_mm: capHeight && (capHeight * sizeParam(params, 'height_mm')) / EM }
}
