// What objects are called in lists and messages: by the name that the user gave, else by their kind and their row in the
// objects list. The letters of a word that sew one after another share a row.
import { sharedT } from '../../localisation'
import { once, remembered } from '../../remembered'
import { nameText } from '../names'
import type { Shape } from '../shape'
import { isBlockType } from '../shape-types'
import type { TextObject } from '../text-object'
import { buildDesignRows, type DesignRow, type ShapeRow } from './design-rows'

type NamedShape = Pick<Shape, 'type' | 'punchBlock' | 'points' | 'cornerNodes' | 'cornersExplicit'>

/** Areas are called by the tool that draws their like: one that could be curved, but has only corners, is straight. */
function kindOf({ type, punchBlock, points, cornerNodes, cornersExplicit }: NamedShape) {
  if (punchBlock || !isBlockType(type)) return type
  const isStraight = type === 'straightBlock' || (cornersExplicit && cornerNodes?.length === points.length)
  return isStraight ? 'closedStraightLine' : 'closedCurve'
}

export function shapeTypeLabel(shape: NamedShape): string {
  const kind = kindOf(shape)
  return sharedT(`app.toolLabel.${kind}`) ?? kind
}

/** The names of a design's objects by their ids. Each is made when it is asked for: a design has thousands. */
export function objectNames(
  shapes: readonly Shape[],
  textObjects: readonly TextObject[],
): { get(shapeId: string): string | undefined } {
  const rows = buildDesignRows(shapes, textObjects)
  return {
    get(shapeId) {
      const place = placeOf(rows, shapeId)
      const row = rows[place]
      if (row?.kind !== 'text') return row && shapeName(row, place + 1)
      return letterName(row.letters.find(({ id }) => id === shapeId)!, row.text)
    },
  }
}

/** Most often a single name is asked for after an edit: to note all places pays from the second on. */
function placeOf(rows: readonly DesignRow[], shapeId: string): number {
  const known = askedPlaces(rows)
  if (known.isAsked) return known.all().get(shapeId) ?? -1
  known.isAsked = true
  return rows.findIndex(({ ids }) => ids.includes(shapeId))
}

const askedPlaces = remembered((rows: readonly DesignRow[]) => ({
  isAsked: false,
  all: once(() => new Map(rows.flatMap(({ ids }, place) => ids.map((id) => [id, place] as const)))),
}))

function shapeName({ shape, pairRole }: ShapeRow, row: number): string {
  if (shape.name) return nameText('quoted', { name: shape.name })
  const kind = pairRole === 'border' ? nameText('border') : shapeTypeLabel(shape)
  return nameText('inRow', { kind, row })
}

function letterName({ glyphIndex = -1 }: Shape, text: string): string {
  const word = text.replace(/\r?\n/g, ' ')
  const letter = [...text.replace(/\r?\n/g, '')][glyphIndex]?.trim()
  if (letter === word) return nameText('quoted', { name: word })
  return letter ? nameText('letterOf', { letter, word }) : nameText('someLetterOf', { word })
}
