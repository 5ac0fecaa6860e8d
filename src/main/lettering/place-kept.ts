import { isArcTransformKind, type TextObject } from '../../shared/document/text-object'
import { pointTransformed, transformRotation } from '../../shared/geometry/transform'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { isFromMiddle } from '../../shared/lettering/turned-words'
import { type BuiltWord, wordMoved } from './build-word'
import type { WholeWord } from './whole-words'
import { wordPivot } from './word-pivot'

/** What of a line stays where it is, from its beginning on. */
const ANCHORS = { left: 0, center: 1 / 2, right: 1 } as const

/**
 * An arch has its top in the middle, over whatever it was drawn for, and a word for a cap is sewn from its middle, which is that of
 * the cap. Only who aligned it right wants it to grow to the left.
 */
function anchorOf({ alignment = 'left', transform, fromMiddle }: TextObject): number {
  const isArched = transform !== undefined && transform.intensity > 0 && isArcTransformKind(transform.kind)
  return ANCHORS[(isArched || fromMiddle) && alignment === 'left' ? 'center' : alignment]
}

/**
 * Straight lettering is laid out from its left end and turns about its middle, and both lie elsewhere as soon as the wording, the
 * font or the height is another. It is moved so that it still begins where it did; centred and arched lettering keeps its middle, as
 * a new name in a wreath should, and lettering that is aligned right its end.
 */
export async function placeKept(built: BuiltWord, before: WholeWord): Promise<BuiltWord> {
  const { word, pivot } = built
  const { rotateDeg = 0 } = word
  const anchor = anchorOf({ ...word, fromMiddle: isFromMiddle(before.letters, before.word) })
  const stays = !rotateDeg && anchor === 0
  const pivotBefore = pivot && !stays ? await wordPivot(before) : null
  if (!pivot || !pivotBefore) return built
  const shift = {
    x: (pivotBefore[0] - pivot[0]) * UNITS_PER_MM,
    y: (pivotBefore[1] - pivot[1]) * UNITS_PER_MM,
  }
  // The pivot is in the middle of the line.
  const fromAnchor = { x: shift.x * (1 - 2 * anchor), y: shift.y }
  const turned = pointTransformed(fromAnchor, transformRotation(rotateDeg, { x: 0, y: 0 }))
  return wordMoved(built, { x: shift.x - turned.x, y: shift.y - turned.y })
}
