// What the list of fonts shows, from top to bottom.
import type { FontFace } from '../../shared/lettering/font-face'
import { FONT_KINDS, type FontKind } from '../../shared/lettering/font-kinds'
import { faceKey } from './face-key'
import type { FontFamily } from './families'
import type { RecentFont } from './remembered-fonts'

/** Our own faces by kind, the whole list, or one kind of ours. */
export type PickerKind = 'embroidery' | 'all' | FontKind

export type PickerRow =
  /** The key of a heading's text. */
  | { readonly heading: string }
  | {
      readonly family: FontFamily
      /** The face that a click takes; without one it is that of the family which suits the face before. */
      readonly face?: FontFace
      readonly isRecent?: true
    }

interface Asked {
  readonly kind: PickerKind
  readonly search: string
  readonly recent: readonly RecentFont[]
}

export function pickerRows(families: readonly FontFamily[], { kind, search, recent }: Asked): PickerRow[] {
  const words = search.toLowerCase().split(/\s+/).filter(Boolean)
  if (words.length) return byOrigin(found(families, words))

  const shown = families.filter((family) => isOfKind(family, kind))
  const recentRows = recent.flatMap(({ family: name, key }): PickerRow[] => {
    const family = shown.find((one) => one.name === name)
    if (!family) return []
    return [
      { family, face: family.faces.find((face) => faceKey(face) === key) ?? family.faces[0], isRecent: true },
    ]
  })
  const rows = shown.map((family) => ({ family }))
  return [
    ...block('fonts.heads.recent', recentRows),
    ...(kind === 'embroidery' ? byKind(rows) : byOrigin(rows)),
  ]
}

const isOfKind = ({ isBuiltIn, category }: FontFamily, kind: PickerKind): boolean =>
  kind === 'all' || (isBuiltIn && (kind === 'embroidery' || category === kind))

type FamilyRow = Extract<PickerRow, { family: unknown }>

const block = (heading: string, rows: readonly PickerRow[]): PickerRow[] =>
  rows.length ? [{ heading }, ...rows] : []

const byOrigin = (rows: readonly FamilyRow[]) => [
  ...block(
    'fonts.heads.embroidery',
    rows.filter(({ family }) => family.isBuiltIn),
  ),
  ...block(
    'fonts.heads.installed',
    rows.filter(({ family }) => !family.isBuiltIn),
  ),
]

const byKind = (rows: readonly FamilyRow[]) => [
  ...FONT_KINDS.flatMap((kind) =>
    block(
      `fonts.kinds.${kind}`,
      rows.filter(({ family }) => family.category === kind),
    ),
  ),
  ...block(
    'fonts.heads.other',
    rows.filter(({ family }) => !FONT_KINDS.some((kind) => kind === family.category)),
  ),
]

/** Every word stands in the names of the family and one of its styles. Names that begin so come first. */
function found(families: readonly FontFamily[], words: readonly string[]): FamilyRow[] {
  const rows = families.flatMap((family): FamilyRow[] => {
    const name = family.name.toLowerCase()
    if (words.every((word) => name.includes(word))) return [{ family }]
    const face = family.faces.find(({ style }) => {
      const full = `${name} ${(style ?? '').toLowerCase()}`
      return words.every((word) => full.includes(word))
    })
    return face ? [{ family, face }] : []
  })
  const beginsSo = ({ family }: FamilyRow) => family.name.toLowerCase().startsWith(words[0])
  return [...rows.filter(beginsSo), ...rows.filter((row) => !beginsSo(row))]
}
