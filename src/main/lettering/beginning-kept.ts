import { pointTransformed, transformRotation } from '../../shared/geometry/transform'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { type BuiltWord, wordMoved } from './build-word'
import type { WholeWord } from './whole-words'
import { wordPivot } from './word-pivot'

/**
 * Straight lettering turns about its middle, which lies elsewhere as soon as the wording, the font or the height is another:
 * a turned word would jump with every letter. It is moved so that it still begins where it did.
 */
export async function beginningKept(built: BuiltWord, before: WholeWord): Promise<BuiltWord> {
  const { word, pivot } = built
  const pivotBefore = pivot && word.rotateDeg ? await wordPivot(before) : null
  if (!pivot || !pivotBefore) return built
  const shift = {
    x: (pivotBefore[0] - pivot[0]) * UNITS_PER_MM,
    y: (pivotBefore[1] - pivot[1]) * UNITS_PER_MM,
  }
  const turned = pointTransformed(shift, transformRotation(word.rotateDeg!, { x: 0, y: 0 }))
  return wordMoved(built, { x: shift.x - turned.x, y: shift.y - turned.y })
}
