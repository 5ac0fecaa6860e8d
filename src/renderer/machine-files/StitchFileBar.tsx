/*
 * Draws a floating notice for the viewed machine file, offering to edit its stitches or rebuild
 * it, and steps aside while a rebuild is being checked.
 */
import { useHelpContext } from '../help/context-help'
import { useTranslation } from '../localisation'
import { Button, Notice } from '../ui'
import {
  closeStitchFile,
  editStitches,
  rebuildDesign,
  useIsConverting,
  useRebuildCheck,
  useViewedFile,
} from '../view/viewed-file'

/** Names the machine file that lies over the design, with what else can be done with it. */
export function StitchFileBar() {
  const { t } = useTranslation()
  const view = useViewedFile()
  const isConverting = useIsConverting()
  const check = useRebuildCheck()
  // Must stay above the early return, as hooks have to run in the same order on every render.
  useHelpContext(view ? 'stitchFile' : null)
  if (!view || check) return null
  // The property names are also the ends of the translation keys, so renaming one changes which
  // text is looked up.
  const choices = { editStitches, rebuildDesign }
  return (
    <Notice
      floating
      kind={view.doubt ? 'warning' : 'info'}
      title={t('app.stitchFileBar.viewing', { fileName: view.fileName })}
      onClose={() => closeStitchFile()}
      actions={Object.entries(choices).map(([name, choose]) => (
        <Button key={name} size="small" disabled={isConverting} onClick={choose}>
          {t(`app.stitchFileChoiceModal.${name}`)}
        </Button>
      ))}
    >
      {view.doubt} {view.standInColours && t('app.stitchFileBar.standInColours')}
    </Notice>
  )
}
