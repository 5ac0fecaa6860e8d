// The words of findings, in the language of the process that shows them.
import { objectNames } from '../document/edits/object-names'
import type { Shape } from '../document/shape'
import type { TextObject } from '../document/text-object'
import { sharedT, wordedValues } from '../localisation'
import type { FindingGroup, PreflightFinding } from './findings'

export const findingMessage = ({ message, params }: PreflightFinding): string =>
  asSentence(sharedT(`preflight.msg.${message}`, wordedValues(params)))

export const findingRemedy = ({ remedy, params }: PreflightFinding): string =>
  asSentence(sharedT(`preflight.rem.${remedy}`, wordedValues(params)))

/** One finding speaks for itself; of several findings of one kind a list tells how many they are. */
export const groupMessage = (group: FindingGroup): string =>
  group.count > 1 ? groupTitle(group) : findingMessage(group.first)

/** In a few words, without the name of an object. */
export const groupTitle = ({ code, count }: Pick<FindingGroup, 'code' | 'count'>): string =>
  asSentence(sharedT(`preflight.issues.${code}`, { count }))

/** Many begin with the name of an object, which may be "the "A" of "Anna"". */
const asSentence = (text: string | null): string => (text ? text[0].toUpperCase() + text.slice(1) : '')

/** Gives a finding that is about one object its name. Names are made where the user's language is spoken. */
export function findingNamer(
  shapes: readonly Shape[],
  textObjects: readonly TextObject[],
): (finding: PreflightFinding) => PreflightFinding {
  const names = objectNames(shapes, textObjects)
  return (finding) => {
    if (finding.shapeIds.length !== 1) return finding
    const [id] = finding.shapeIds
    return { ...finding, params: { ...finding.params, name: names.get(id) ?? id } }
  }
}
