import type { DesignDocument } from '../../shared/document/design-document'
import { objectNames } from '../../shared/document/edits/object-names'
import type { MultiHoopLayout } from '../../shared/document/multi-hoop-layout'
import { hoopingNumbers } from '../../shared/multi-hoop/colours'
import { pointsOutside } from '../../shared/multi-hoop/hooping-part'
import { numberRanges, problemTexts } from '../../shared/multi-hoop/problem-text'
import { mainT } from '../localisation'
import type { HoopingPlan } from './hooping-plan'

/** A frame holds the fabric while it sews its parts: none of them is a hooping. */
export const partWord = ({ kind }: MultiHoopLayout): 'part' | 'hooping' =>
  kind === 'multiPosition' ? 'part' : 'hooping'

/** What the user should know before sewing the files of a plan, a sentence each. */
export function hoopingProblems(
  { split, parts, failed }: HoopingPlan,
  { shapes, textObjects }: DesignDocument,
  layout: MultiHoopLayout,
): string[] {
  const outside = parts.filter((part) => pointsOutside(part, layout)).map(({ number }) => number)
  const missing = failed.filter(({ isPartly }) => !isPartly).length
  const names = objectNames(shapes, textObjects)
  const nameOf = (id: string) => names.get(id) ?? mainT('multiHoop.anObject')
  const numberOf = hoopingNumbers(split.sewn)
  return [
    ...problemTexts(split.problems, nameOf, numberOf),
    ...(outside.length ? [outsideText(outside, partWord(layout))] : []),
    ...(missing ? [mainT('hooping.objectsMissing', { count: missing })] : []),
    ...(failed.length > missing ? [mainT('hooping.piecesMissing', { count: failed.length - missing })] : []),
  ]
}

const outsideText = (numbers: readonly number[], word: 'part' | 'hooping'): string =>
  numbers.length === 1
    ? mainT(`hooping.outside.${word}`, { number: numbers[0] })
    : mainT(`hooping.outsideOfSeveral.${word}`, { list: numberRanges(numbers) })
