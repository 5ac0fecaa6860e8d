// A design as people see it: one row for each object, and one for the letters of a word that sew one after another. Rows of
// one group stand together for as long as nothing else sews between them.
import { gathered } from '../../gathered'
import { remembered, rememberedEach } from '../../remembered'
import { runsOf } from '../../runs'
import { nameText } from '../names'
import type { Shape } from '../shape'
import type { TextObject } from '../text-object'
import { sameRecord } from './same-record'
import { wordShown } from './shadows'
import { splitPairFromMembers } from './split-pair'

/** A word or a group that something else sews between comes in several parts, counted from 1. */
interface Parts {
  readonly part: number
  readonly parts: number
}

/** Rows of one group that sew one after another. */
export interface GroupRun extends Parts {
  readonly groupId: string
  /** Rows of this part, and of the whole group. */
  readonly rows: number
  readonly totalRows: number
  /** The group was made by a sew-path branch. */
  readonly isBranch: boolean
  /** That all its objects bear, as the parts of a ready shape do. */
  readonly name?: string
}

interface RowFields {
  /** In sewing order. */
  readonly ids: readonly string[]
  readonly group?: GroupRun
}

export interface ShapeRow extends RowFields {
  readonly kind: 'shape'
  readonly shape: Shape
  /** Given where a group is an area and its border. */
  readonly pairRole?: 'fill' | 'border'
}

/** Letters of a word that sew one after another. */
export interface TextRow extends RowFields, Parts {
  readonly kind: 'text'
  readonly textGroupId: string
  /** What the whole word says, or the one whose shadow it is. */
  readonly text: string
  readonly letters: readonly Shape[]
  /** One of the word's letters carries its name. */
  readonly named: Shape
}

export type DesignRow = ShapeRow | TextRow

/** Every object is in exactly one row; the rows are in sewing order. Whoever asks for the same design gets the same list. */
export function buildDesignRows(
  shapes: readonly Shape[],
  textObjects: readonly TextObject[],
): readonly DesignRow[] {
  const known = lastRows(shapes)
  const wordless = nameText('text')
  if (known.textObjects !== textObjects || known.wordless !== wordless) {
    Object.assign(known, { textObjects, wordless, rows: rowsOf(shapes, textObjects, wordless) })
  }
  return known.rows
}

const lastRows = remembered((_: readonly Shape[]) => ({
  textObjects: null as readonly TextObject[] | null,
  /** What letters are called whose word is not known, in the language that is spoken. */
  wordless: '',
  rows: [] as readonly DesignRow[],
}))

function rowsOf(
  shapes: readonly Shape[],
  textObjects: readonly TextObject[],
  wordless: string,
): readonly DesignRow[] {
  if (shapes.every(isAlone)) return ownRows(shapes)
  const members = runsOf(shapes, isSameWord)
  const groupRuns = groupRunsOf(members)
  const words = gathered(members, ([{ textGroupId }]) => textGroupId)
  const groups = gathered(shapes, ({ groupId }) => groupId)
  const texts = new Map(textObjects.map(({ id, text }) => [id, text]))

  return members.map((letters): DesignRow => {
    const [shape] = letters
    const { textGroupId } = shape
    const group = groupRuns.get(letters)
    if (isAlone(shape)) return ownRow(shape)
    const fields = { ids: letters.map(({ id }) => id), ...(group && { group }) }
    if (textGroupId !== undefined) {
      const runs = words.get(textGroupId)!
      const text = texts.get(wordShown(textGroupId)) ?? wordless
      const named = runs.flat().find(({ name }) => name) ?? runs[0][0]
      const parts = { part: runs.indexOf(letters) + 1, parts: runs.length }
      return sameRow({ kind: 'text', ...fields, textGroupId, text, letters, named, ...parts })
    }
    const pair = group && splitPairFromMembers(groups.get(group.groupId)!)
    const pairRole = pair && (pair.border === shape ? 'border' : 'fill')
    return sameRow({ kind: 'shape', ...fields, shape, ...(pairRole && { pairRole }) })
  })
}

/** An object in neither a word nor a group has the same row in every design. */
const isAlone = ({ textGroupId, groupId }: Shape): boolean =>
  textGroupId === undefined && groupId === undefined
const ownRow = remembered((shape: Shape): ShapeRow => ({ kind: 'shape', ids: [shape.id], shape }))
const ownRows = rememberedEach(ownRow)

/** A row that says what it said in the design before stays the same record. */
const lastRow = remembered((_: Shape) => ({ row: null as DesignRow | null }))

function sameRow(row: DesignRow): DesignRow {
  const last = lastRow(row.kind === 'text' ? row.letters[0] : row.shape)
  if (!last.row || !sameRecord(row, last.row)) last.row = row
  return last.row
}

/** What tells a row from all others, whatever its place is. */
export const rowKey = (row: DesignRow): string =>
  row.kind === 'shape' ? row.shape.id : partKey(row.textGroupId, row)

export const groupRunKey = (run: GroupRun): string => partKey(run.groupId, run)

const partKey = (id: string, { part, parts }: Parts) => (parts > 1 ? `${id}#${part}` : id)

/** A lettering's lines in one. */
export const letteringRowText = (text: string): string =>
  text
    .split(/[ \t]*\r?\n[ \t]*/)
    .filter(Boolean)
    .join(' ')

/** The ids of the objects that move in the sewing order as one. */
export const sewnAsOne = (shapes: readonly Shape[]): string[][] =>
  runsOf(shapes, isSameWord).map((letters) => letters.map(({ id }) => id))

/** Whether two neighbours sew as one. */
export const isSameWord = (before: Shape, shape: Shape): boolean =>
  shape.textGroupId !== undefined &&
  before.textGroupId === shape.textGroupId &&
  before.groupId === shape.groupId

function groupRunsOf(members: readonly Shape[][]): Map<Shape[], GroupRun> {
  const groupIdOf = ([{ groupId }]: Shape[]) => groupId
  const runs = runsOf(members, (before, letters) => groupIdOf(before) === groupIdOf(letters))
  const ofGroup = gathered(runs, ([letters]) => groupIdOf(letters))
  return new Map(
    [...ofGroup].flatMap(([groupId, runs]) => {
      const totalRows = runs.reduce((sum, rows) => sum + rows.length, 0)
      const { name } = runs[0][0][0]
      const isNamed = name && runs.flat(2).every((shape) => shape.name === name)
      return runs.flatMap((rows, i) => {
        const isBranch = rows[0][0].branch === true
        const parts = { part: i + 1, parts: runs.length, rows: rows.length, totalRows }
        const run = { groupId, ...parts, isBranch, ...(isNamed && { name }) }
        return rows.map((letters): [Shape[], GroupRun] => [letters, run])
      })
    }),
  )
}
