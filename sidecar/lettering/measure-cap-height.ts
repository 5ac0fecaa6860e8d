// The engine method "measureCapHeight": how high the capitals of a face are sewn.
import { numberParam, sizeParam, textParam } from '../protocol/params'
import { EM } from './letter'
import { faceOf } from './plan/face-of'

export function measureCapHeight(params: Readonly<Record<string, unknown>>): {
  cap_height_mm: number | null
} {
  const { capHeight } = faceOf(textParam(params, 'font_path'), numberParam(params, 'face_index', 0))
  return { cap_height_mm: capHeight && (capHeight * sizeParam(params, 'height_mm')) / EM }
}
