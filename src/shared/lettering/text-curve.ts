import type { TextArc, TextObject, TextPath } from '../document/text-object'

/** What lettering is really laid along. Vertical lettering may remember an arc or a line, and stands straight. */
export function textCurve({ direction, arc, path }: Pick<TextObject, 'direction' | 'arc' | 'path'>): {
  arc?: TextArc
  path?: TextPath
} {
  if (direction === 'vertical') return {}
  if (path && path.points.length >= 2) return { path }
  return arc ? { arc } : {}
}
