import { boxCentre } from '../../shared/geometry/box'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { isOnCurve } from '../../shared/lettering/text-placement'
import type { PlanPoint } from '../../shared/lettering/text-plan'
import { compute } from '../compute'
import { lettersBox } from './build-word'
import { planLines } from './plan-lines'
import type { WholeWord } from './whole-words'

/**
 * The point about which a straight word turns, in millimetres from its position: that of its letters while its font is missing,
 * and null for a word on an arc or a line.
 */
export async function wordPivot({ word, letters }: WholeWord): Promise<PlanPoint | null> {
  if (isOnCurve(word)) return null
  const planned = await planLines(word)
  if (planned.ok) return compute('linesPivot', planned.settings, planned.plans)
  const box = lettersBox(letters)
  if (!box) return null
  const { x, y } = boxCentre(box)
  return [(x - word.position.x) / UNITS_PER_MM, (y - word.position.y) / UNITS_PER_MM]
}
