import { columnRails } from '../../../shared/document/satin-column'
import type { Shape } from '../../../shared/document/shape'
import { polylineAt, polylineLength } from '../../../shared/geometry/polyline'

const UPRIGHT = ['lineOne', 'lineTwo'] as const
const LEVEL = ['upper', 'lower'] as const

/** The words for the two rails of a satin column, by where they lie on the canvas halfway along it. */
export function columnSides(shape: Pick<Shape, 'points' | 'railSplit'>): readonly [string, string] {
  const rails = columnRails(shape)
  if (!rails) return LEVEL
  const [a, b] = [rails.railA, rails.railB].map((rail) => polylineAt(rail, polylineLength(rail) / 2))
  const [across, down] = [b.x - a.x, b.y - a.y]
  const [words, way] = Math.abs(across) > Math.abs(down) ? [UPRIGHT, across] : [LEVEL, down]
  return way < 0 ? [words[1], words[0]] : words
}
