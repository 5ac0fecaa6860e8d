import { wantedColour } from '../../../shared/document/edits/thread-matching'
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { sameHex } from '../../../shared/threads/colour'

/** How far the points of a part may lie from where they lay, in document units. */
const SAME_PLACE = 1

const isPart = ({ textGroupId }: Shape) => !textGroupId

/**
 * The objects of a monogram of which only the wording is new: its other parts stay as the user has them, and all sew in the
 * order that they had. Null when more is new, or when the thread was led from part to part.
 */
export function withPartsKept(shapes: readonly Shape[], replaced: readonly Shape[]): readonly Shape[] | null {
  const words = wordsOf(shapes)
  const oldWords = [...wordsOf(replaced).keys()]
  const parts = new Set(shapes.filter(isPart))
  const isLed = replaced.some(({ branch, uncutThread }) => branch || uncutThread)
  if (isLed || words.size !== oldWords.length || parts.size !== replaced.filter(isPart).length) return null

  const wordAt = new Map([...words.values()].map((letters, i) => [oldWords[i], letters]))
  const kept: Shape[] = []
  for (const old of replaced) {
    if (isPart(old)) {
      const part = [...parts].find((one) => isSamePart(one, old))
      if (!part) return null
      parts.delete(part)
      const { id, groupId, color } = part
      kept.push({
        ...old,
        id,
        groupId,
        ...(!sameHex(color, wantedColour(old)) && { color, thread: undefined }),
      })
    } else {
      kept.push(...(wordAt.get(old.textGroupId!) ?? []))
      wordAt.delete(old.textGroupId!)
    }
  }
  return kept
}

/** The letters of each word, in the order in which the words sew. */
function wordsOf(shapes: readonly Shape[]): Map<string, Shape[]> {
  const words = new Map<string, Shape[]>()
  for (const shape of shapes)
    if (shape.textGroupId) words.set(shape.textGroupId, [...(words.get(shape.textGroupId) ?? []), shape])
  return words
}

const isSamePart = (part: Shape, old: Shape): boolean =>
  part.type === old.type &&
  part.sewAttributes.sewType === old.sewAttributes.sewType &&
  part.borderAttributes?.sewType === old.borderAttributes?.sewType &&
  isAppliqueShape(part) === isAppliqueShape(old) &&
  part.points.length === old.points.length &&
  part.points.every(
    ({ x, y }, i) =>
      Math.abs(x - old.points[i].x) <= SAME_PLACE && Math.abs(y - old.points[i].y) <= SAME_PLACE,
  )
