// The formats of an export as they are offered: the usual machines first, the others folded away, then what no machine
// reads.
import { COMMON_FORMATS, type EXPORT_FORMATS, RARER_FORMATS } from '../../shared/machine-files/formats'
import { EXPORT_FORMAT_IDS, type ExportFormatId } from '../../shared/preferences/preferences'
import type { Translate } from '../localisation'

interface Format {
  id: ExportFormatId
  name: (t: Translate) => string
  /** The extension of its files. */
  extension: string
}

const asFormat = ({ id, name }: (typeof EXPORT_FORMATS)[number]): Format => ({
  id,
  name: () => name,
  extension: `.${id}`,
})

export const MAIN_FORMATS = COMMON_FORMATS.map(asFormat)
export const MORE_FORMATS = RARER_FORMATS.map(asFormat)
export const OTHER_FORMATS: readonly Format[] = [
  { id: 'qndl', name: (t) => t('app.exportDesignScreen.designFile'), extension: '.qndl' },
  { id: 'realisticPng', name: (t) => t('app.exportDesignScreen.realisticPicture'), extension: '.png' },
]

const OFFERED = [...MAIN_FORMATS, ...MORE_FORMATS, ...OTHER_FORMATS].map(({ id }) => id)

/** Preferences may still name a format that can't be written. */
export const offeredFormats = (formats: readonly ExportFormatId[]): ExportFormatId[] =>
  formats.filter((id) => OFFERED.includes(id))

/** The chosen formats with one more or less, always in the order in which they are written. */
export const withFormat = (
  formats: readonly ExportFormatId[],
  id: ExportFormatId,
  on: boolean,
): ExportFormatId[] => EXPORT_FORMAT_IDS.filter((one) => (one === id ? on : formats.includes(one)))
