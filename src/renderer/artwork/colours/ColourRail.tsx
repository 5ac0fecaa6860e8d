import { backgroundColour } from '../../../shared/tracing/traced/colour-roles'
import type { TracedRegion } from '../../../shared/tracing/traced/traced-picture'
import { useTranslation } from '../../localisation'
import { Notice, ScrollArea } from '../../ui'
import { changeSession, type ImportSession } from '../import-session'
import { fabricDiffersFromPage } from '../trace-roles'
import { ColourRow } from './ColourRow'
import styles from './colours.module.css'
import { ImportFabricChoice } from './ImportFabricChoice'

interface ColourRailProps {
  session: ImportSession
  /** Those that will be sewn. */
  paths: readonly TracedRegion[]
  /** The colour of each of them that is sewn although its colour is left out. */
  enclosed: readonly string[]
  isTracing: boolean
  isBusy: boolean
  onToggle: (hex: string) => void
}

/** What becomes of each colour of the picture. */
export function ColourRail({ session, paths, enclosed, isTracing, isBusy, onToggle }: ColourRailProps) {
  const { t } = useTranslation()
  const { segmentation, isSegmenting, error, colorStyles, merges, fabric } = session
  const colors = segmentation?.colors ?? []
  const page = backgroundColour(colors)
  const sewsEnclosed = page !== null && colorStyles[page] === 'ignore' && fabricDiffersFromPage(fabric, page)
  const sewn = colors.filter(
    ({ hex }) => (colorStyles[hex] !== 'ignore' || enclosed.includes(hex)) && !merges[hex],
  )
  const blends = segmentation?.merged_blends ?? 0
  return (
    <section className={styles.rail} aria-label={t('app.importScreen.detectedColours')}>
      <h2 className={styles.title}>{t('app.importScreen.detectedColours')}</h2>
      {colors.length > 0 && (
        <p className={styles.note}>
          {t('app.importScreen.threadsOfColours', {
            count: sewn.length,
            colours: t('app.importScreen.coloursDetected', { count: colors.length }),
          })}{' '}
          {t('app.importScreen.eyeOrMerge')}
        </p>
      )}
      {blends > 0 && <p className={styles.note}>{t('app.importScreen.blendsFolded', { count: blends })}</p>}
      {colors.length > 0 && (
        <ImportFabricChoice
          fabric={fabric}
          page={page}
          sewsEnclosed={sewsEnclosed}
          disabled={isBusy}
          onChange={(fabric) => changeSession({ fabric })}
        />
      )}
      {isSegmenting && <p className={styles.note}>{t('app.importScreen.segmenting')}</p>}
      {!isSegmenting && error && <Notice kind="error">{error}</Notice>}
      {!isSegmenting && !error && !colors.length && (
        <p className={styles.note}>{t('app.importScreen.noColoursDetected')}</p>
      )}
      <ScrollArea>
        <ul className={styles.list}>
          {colors.map((color) => (
            <ColourRow
              key={color.hex}
              color={color}
              session={session}
              paths={paths.filter(({ hex }) => hex === color.hex)}
              inside={enclosed.filter((hex) => hex === color.hex).length}
              isTracing={isTracing}
              isBusy={isBusy}
              onToggle={onToggle}
            />
          ))}
        </ul>
      </ScrollArea>
    </section>
  )
}
