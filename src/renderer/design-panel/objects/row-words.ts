// What a row says of its objects, beside their name.
import { type DesignRow, letteringRowText } from '../../../shared/document/edits/design-rows'
import { shapeTypeLabel } from '../../../shared/document/edits/object-names'
import { wordShown } from '../../../shared/document/edits/shadows'
import { nameText } from '../../../shared/document/names'
import type { BorderSewType, SewType } from '../../../shared/document/settings/sew-types'
import { type StitchKind, shapeStitchKinds } from '../../../shared/sewing/stitch-kinds'
import { type TextValues, t } from '../../localisation'

const text = (key: string, values?: TextValues) => t(`app.activeDesignPanel.${key}`, values)

/** No line begins with the dot. */
const listed = (items: readonly (string | false | undefined)[]) => items.filter(Boolean).join('\u00a0· ')

const KIND_LABELS = {
  lettering: 'app.stitchKindLabel.lettering',
  imported: 'app.stitchKindLabel.importedStitches',
  photo: 'app.stitchKindLabel.photoStitches',
  applique: 'app.sewAttributePanel.appliqu',
  column: 'app.stitchKindLabel.satinColumn',
} as const

export function stitchKindLabel(kind: StitchKind): string {
  if (kind in KIND_LABELS) return t(KIND_LABELS[kind as keyof typeof KIND_LABELS])
  const [part, sewType] = kind.split(':') as ['body' | 'border', SewType | BorderSewType]
  const type = t(`app.sewTypes.${sewType}`)
  return part === 'border' ? t('app.stitchKindLabel.border', { type }) : type
}

/** The name that the user gave; "" where there is none. */
export const givenName = (row: DesignRow): string => (row.kind === 'text' ? row.named : row.shape).name ?? ''

/** What a row is called without one. */
export function usualName(row: DesignRow): string {
  if (row.kind === 'text') {
    const word = letteringRowText(row.text)
    return wordShown(row.textGroupId) === row.textGroupId ? word : nameText('shadowOf', { word })
  }
  return row.pairRole === 'border' ? text('border') : shapeTypeLabel(row.shape)
}

export const rowName = (row: DesignRow): string => givenName(row) || usualName(row)

const isUnfinished = (row: DesignRow) => row.kind === 'shape' && !row.shape.closed

export function sewWords(row: DesignRow): string {
  if (row.kind === 'shape') {
    return listed([
      isUnfinished(row) && text('unfinished'),
      ...shapeStitchKinds(row.shape).map(stitchKindLabel),
    ])
  }
  const { part, parts, letters } = row
  return listed([
    parts > 1 && text('partPartParts', { part, parts }),
    text('lettering'),
    t(`app.sewTypes.${letters[0].sewAttributes.sewType}`),
  ])
}

/** The parts of a word or a group that something else sews between. */
const partNote = ({ part, parts }: { part: number; parts: number }) =>
  parts > 1 && text('partPartPartsSewingOrder', { part, parts })

export function rowTip(row: DesignRow): string {
  const { provenance } = row.kind === 'text' ? row.letters[0] : row.shape
  return listed([
    row.kind === 'text'
      ? text('text')
      : row.pairRole === 'border'
        ? text('border')
        : shapeTypeLabel(row.shape),
    provenance === 'auto' && text('madeAutoDigitize'),
    provenance === 'agent' && text('madeAIAssistant'),
    row.kind === 'text' && partNote(row),
    isUnfinished(row) && text('halfDrawnNotSewnExported'),
    row.group && text('oneGroupTotalRowsClickGroup', { totalRows: row.group.totalRows }),
  ])
}
