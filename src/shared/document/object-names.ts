// What objects are called in lists and messages: by the name that the user gave, else by their kind and their row in the
// objects list. The letters of a word that sew one after another share a row.
import { sharedT } from '../localisation'
import { nameText } from './names'
import type { Shape } from './shape'
import { splitPairFromMembers } from './split-pair'
import type { TextObject } from './text-object'

type Kind = 'closedStraightLine' | 'closedCurve' | 'straightBlock' | 'curvedBlock' | Shape['type']

const KIND_NAMES: Readonly<Record<Kind, string>> = {
  closedStraightLine: 'Closed Straight Line',
  closedCurve: 'Closed Curve',
  straightBlock: 'Straight Block',
  curvedBlock: 'Curved Block',
  runningPattern: 'Running Pattern',
  feedPattern: 'Feed Pattern',
  satinColumn: 'Satin Column',
}

/** Areas are called by the tool that draws them. */
function kindOf({ type, punchBlock }: Pick<Shape, 'type' | 'punchBlock'>): Kind {
  if (punchBlock) return type
  return type === 'straightBlock' ? 'closedStraightLine' : type === 'curvedBlock' ? 'closedCurve' : type
}

export function shapeTypeLabel(shape: Pick<Shape, 'type' | 'punchBlock'>): string {
  const kind = kindOf(shape)
  return sharedT(`app.toolLabel.${kind}`) ?? KIND_NAMES[kind]
}

/** Every object's name by its id. */
export function objectNames(
  shapes: readonly Shape[],
  textObjects: readonly TextObject[],
): ReadonlyMap<string, string> {
  const names = new Map<string, string>()
  const borders = pairedBorders(shapes)
  let row = 0
  shapes.forEach((shape, place) => {
    const { id, name, groupId, textGroupId } = shape
    const before = shapes[place - 1]
    const goesOn = textGroupId && before?.textGroupId === textGroupId && before.groupId === groupId
    if (!goesOn) row++
    if (textGroupId) names.set(id, letterName(shape, textObjects))
    else if (name) names.set(id, nameText('quoted', { name }))
    else {
      const kind = borders.has(id) ? nameText('border') : shapeTypeLabel(shape)
      names.set(id, nameText('inRow', { kind, row }))
    }
  })
  return names
}

function letterName({ textGroupId, glyphIndex = -1 }: Shape, textObjects: readonly TextObject[]): string {
  const text = textObjects.find(({ id }) => id === textGroupId)?.text ?? nameText('text')
  const word = text.replace(/\r?\n/g, ' ')
  const letter = [...text.replace(/\r?\n/g, '')][glyphIndex]?.trim()
  return letter ? nameText('letterOf', { letter, word }) : nameText('someLetterOf', { word })
}

/** The objects that sew the border of the other one in their group. */
function pairedBorders(shapes: readonly Shape[]): ReadonlySet<string> {
  const groups = new Map<string, Shape[]>()
  for (const shape of shapes) {
    if (shape.groupId === undefined) continue
    const members = groups.get(shape.groupId)
    if (members) members.push(shape)
    else groups.set(shape.groupId, [shape])
  }
  return new Set([...groups.values()].flatMap((members) => splitPairFromMembers(members)?.border.id ?? []))
}
