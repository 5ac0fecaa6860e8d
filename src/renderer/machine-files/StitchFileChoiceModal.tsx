/*
 * Shows the basic facts of an opened machine file and offers three ways to go on, as cards built
 * from a constant table. Each card calls a function of the viewed-file module directly, so the
 * dialog keeps no state and depends on that module to take the question away.
 */
import type { StitchFileView } from '../../bridge/machine-files'
import { useDesignsHold } from '../document/designs-hold'
import type { IconName } from '../icons'
import { useTranslation } from '../localisation'
import { ChoiceCard, Dialog, Notice } from '../ui'
import { editStitches, rebuildDesign, viewStitchFile } from '../view/viewed-file'
import styles from './StitchFileChoiceModal.module.css'

const CHOICES: readonly {
  /**
   * The label, line and detail are key endings below app.stitchFileChoiceModal. The label is also
   * the card's React key, so it has to be unique.
   */
  label: string
  line: string
  detail: string
  icon: IconName
  tone?: 'danger' | 'info'
  /**
   * The result is ignored, which lets asynchronous functions such as editStitches stand here too.
   */
  choose: () => unknown
}[] = [
  {
    label: 'viewDesign',
    line: 'lookPlayStitchesBack',
    detail: 'nothingAddedYourDocumentYou',
    icon: 'eye',
    // The wrapper makes sure that no argument of the click reaches viewStitchFile.
    choose: () => viewStitchFile(),
  },
  {
    label: 'editStitches',
    line: 'bringAsEditableStitchObjects',
    detail: 'everyStitchKeptExactlyAs',
    icon: 'stitchFile',
    tone: 'danger',
    choose: editStitches,
  },
  {
    label: 'rebuildDesign',
    line: 'reconstructAsNativeShapesReal',
    detail: 'renditionNotCopyYouGet',
    icon: 'vectorArtwork',
    tone: 'info',
    choose: rebuildDesign,
  },
]

/** Asks what to do with a machine file that was opened over the design in front. */
export function StitchFileChoiceModal({ view }: { view: StitchFileView }) {
  const { t } = useTranslation()
  useDesignsHold('app.app.embroideryFileSQuestion')
  const { fileName, stitchCount, colorCount, widthMm, heightMm, truncated, doubt, standInColours } = view
  // Whole millimetres are enough for the summary: 80.4 by 59.6 is shown as 80 by 60.
  const size = { width: Math.round(widthMm), height: Math.round(heightMm) }
  // When the file isn't truncated the last entry is false, and filtering it out avoids a stray
  // separator.
  const facts = [
    t('app.stitchFileChoiceModal.stitches', { count: stitchCount }),
    t('app.stitchFileChoiceModal.colours', { count: colorCount }),
    t('app.stitchFileChoiceModal.size', size),
    truncated && t('app.stitchFileChoiceModal.truncated'),
  ]
  // Closing the dialog does the same as the first card: the file is viewed, not dropped.
  return (
    <Dialog title={fileName} width={880} closesOnPressOutside onClose={() => viewStitchFile()}>
      <p className={styles.summary}>{facts.filter(Boolean).join(' · ')}</p>
      {standInColours && <p className={styles.summary}>{t('app.stitchFileBar.standInColours')}</p>}
      {doubt && (
        <Notice kind="warning" className={styles.doubt}>
          {doubt}
        </Notice>
      )}
      <p className={styles.question}>{t('app.stitchFileChoiceModal.whatWouldYouLikeDo2')}</p>
      <div className={styles.choices}>
        {CHOICES.map(({ label, line, detail, icon, tone, choose }) => (
          <ChoiceCard
            key={label}
            icon={icon}
            tone={tone}
            title={t(`app.stitchFileChoiceModal.${label}`)}
            detail={t(`app.stitchFileChoiceModal.${line}`)}
            onClick={choose}
          >
            {t(`app.stitchFileChoiceModal.${detail}`)}
          </ChoiceCard>
        ))}
      </div>
      <p className={styles.foot}>{t('app.stitchFileChoiceModal.escIsView')}</p>
    </Dialog>
  )
}
