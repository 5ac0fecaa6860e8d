// What the gallery offers: the user's own monograms, newest first, and the templates.
import {
  cleanMonogramSettings,
  defaultMonogramSettings,
  type MonogramSettings,
} from '../../../shared/monogram/settings'
import type { MonogramGroupId } from '../../../shared/monogram/template'
import { MONOGRAM_TEMPLATES } from '../../../shared/monogram/templates'
import { t } from '../../localisation'
import type { MyMonogram } from '../saved-monograms'

export interface MonogramTile {
  readonly key: string
  readonly label: string
  readonly hint: string
  readonly group: MonogramGroupId | 'mine'
  /** Of a monogram that the user keeps. */
  readonly mineId?: string
  /** What a click on the tile makes of the present settings. */
  settings(current: MonogramSettings): MonogramSettings
}

export const templateLabel = (id: string): string => t(`monogramGallery.templates.${id}.label`)

export const monogramTiles = (mine: readonly MyMonogram[]): MonogramTile[] => [
  ...mine.map(
    ({ id, name, settings }): MonogramTile => ({
      key: `mine:${id}`,
      label: name,
      hint: t('monogram.yoursHint', { template: templateLabel(settings.templateId) }),
      group: 'mine',
      mineId: id,
      settings: ({ initials, name }) => ({ ...settings, initials, name }),
    }),
  ),
  ...MONOGRAM_TEMPLATES.map(
    ({ id, group }): MonogramTile => ({
      key: `t:${id}`,
      label: templateLabel(id),
      hint: t(`monogramGallery.templates.${id}.hint`),
      group,
      settings: (current) => withTemplate(id, current),
    }),
  ),
]

/** The texts and the size stay; fonts, frame and colours are the template's. */
function withTemplate(id: string, { initials, name, size, widthMm }: MonogramSettings): MonogramSettings {
  const own = defaultMonogramSettings(id)
  return { ...own, initials: initials || own.initials, name: name || own.name, size, widthMm }
}

/** Always in the same order of fields, so that equal settings have equal texts. */
export const settingsKey = (settings: MonogramSettings): string =>
  JSON.stringify(cleanMonogramSettings(settings))

/** A monogram of the user's that looks like this one, else the tile of its template. */
export function currentTile(tiles: readonly MonogramTile[], settings: MonogramSettings): string {
  const key = settingsKey(settings)
  const own = tiles.find((tile) => tile.mineId && settingsKey(tile.settings(settings)) === key)
  return own?.key ?? `t:${settings.templateId}`
}
