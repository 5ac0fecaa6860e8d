import path from 'node:path'
import type { LoadedDesign } from '../design-file/design-file'
import { appDialog } from '../dialogs/app-dialog'
import { mainT } from '../localisation'
import { log } from '../log'

/**
 * Says what of a file is damaged or only for a newer version. The file itself stays as it is until the design is saved, unless
 * it was only a copy.
 */
export function tellOfMissingParts(
  filePath: string,
  { design, damage, isNewer }: LoadedDesign,
  { isKept = true } = {},
) {
  const notShown = design.laterRecords?.filter(({ list }) => list === 'shapes').length ?? 0
  const isForNewer = isNewer || notShown > 0
  if (!damage && !isForNewer) return
  const { objectsLeftOut = 0, settingsReplaced = false, isAltered = false } = damage ?? {}
  log.warn(
    `[file] ${isForNewer ? 'Newer' : 'Damaged'}: ${filePath}, ${objectsLeftOut} object(s) left out, ` +
      `${notShown} kept but not shown, settings replaced: ${settingsReplaced}, altered: ${isAltered}`,
  )
  const isIncomplete = objectsLeftOut > 0 || settingsReplaced
  const kind = isForNewer ? 'newerDesign' : isIncomplete ? 'designDamaged' : 'designAltered'
  void appDialog({
    type: 'warning',
    title: mainT(`dialogs.${kind}Title`),
    message: mainT(`dialogs.${kind}Message`, { file: path.basename(filePath) }),
    detail: [
      isForNewer && mainT('dialogs.newerDesignDetail'),
      notShown > 0 && mainT('dialogs.newerDesignObjects', { count: notShown }),
      objectsLeftOut > 0 && mainT('dialogs.designDamagedObjects', { count: objectsLeftOut }),
      settingsReplaced && mainT('dialogs.designDamagedSettings'),
      isAltered && mainT('dialogs.designAlteredDetail'),
      isKept && mainT('dialogs.designDamagedKept'),
    ]
      .filter(Boolean)
      .join('\n'),
  })
}
