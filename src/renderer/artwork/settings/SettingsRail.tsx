import type { Box } from '../../../shared/geometry/box'
import { MOST_COLOURS, type TracedRegion } from '../../../shared/tracing/traced/traced-picture'
import { formatNumber, useTranslation } from '../../localisation'
import { AttrGroup, Button, ScrollArea } from '../../ui'
import { changeSession, findColours, type ImportSession } from '../import-session'
import type { TraceFigures } from '../trace-figures'
import { SizeRows } from './SizeRows'
import styles from './settings.module.css'
import { TraceRows } from './TraceRows'
import { TraceSlider } from './TraceSlider'

interface SettingsRailProps {
  session: ImportSession
  /** What the finished size measures. */
  box: Box
  paths: readonly TracedRegion[]
  figures: TraceFigures
  /** How many parts of the picture are too small to sew. */
  leftOut: number
  isTooFine: boolean
  /** How many paths the user has taken out. */
  dropped: number
  isTracing: boolean
  isBusy: boolean
}

/** How many colours, how closely they are traced and how large the design will be. */
export function SettingsRail(props: SettingsRailProps) {
  const { session, box, paths, figures, leftOut, isTooFine, dropped, isTracing, isBusy } = props
  const { t } = useTranslation()
  const { maxColors, isSegmenting } = session
  return (
    <section className={styles.rail} aria-label={t('app.importScreen.traceQuality')}>
      <ScrollArea>
        <div className={styles.groups}>
          <AttrGroup title={t('app.importScreen.colours')}>
            <TraceSlider
              min={1}
              max={MOST_COLOURS}
              step={1}
              label={t('app.importScreen.maxColours')}
              value={maxColors}
              text={String(maxColors)}
              disabled={isBusy}
              onChange={(maxColors) => changeSession({ maxColors })}
            />
            <Button wide disabled={isBusy} onClick={findColours}>
              {t(isSegmenting ? 'app.importScreen.segmenting' : 'app.importScreen.reSegment')}
            </Button>
          </AttrGroup>
          <AttrGroup title={t('app.importScreen.traceQuality')}>
            <TraceRows session={session} isBusy={isBusy} />
          </AttrGroup>
        </div>
      </ScrollArea>
      <div className={styles.outcome}>
        <AttrGroup title={t('app.importScreen.finishedSize')}>
          <SizeRows session={session} box={box} paths={paths} isBusy={isBusy} />
        </AttrGroup>
        <AttrGroup title={t('app.importScreen.traceResult')}>
          <Figures figures={figures} isTracing={isTracing} />
          {figures.fineLines > 0 && !isTracing && (
            <p className={styles.note}>{t('app.importScreen.fineLines', { count: figures.fineLines })}</p>
          )}
          {isTooFine && !isTracing && <p className={styles.note}>{t('app.importScreen.pictureTooFine')}</p>}
          {leftOut > 0 && !isTracing && (
            <p className={styles.note}>{t('app.importScreen.partsLeftOut', { count: leftOut })}</p>
          )}
          {dropped > 0 && (
            <p className={styles.note}>{t('app.importScreen.pathsDropped', { count: dropped })}</p>
          )}
        </AttrGroup>
      </div>
    </section>
  )
}

function Figures({ figures, isTracing }: { figures: TraceFigures; isTracing: boolean }) {
  const { t } = useTranslation()
  const rows = [
    [t('app.importScreen.paths'), figures.paths],
    [t('app.importScreen.nodes'), figures.nodes],
    [t('app.importScreen.holes'), figures.holes],
    [t('app.importScreen.threads'), figures.colours],
  ] as const
  return (
    <dl className={styles.figures}>
      {rows.map(([label, count]) => (
        <div key={label}>
          <dt>{label}</dt>
          <dd>{isTracing ? '…' : formatNumber(count)}</dd>
        </div>
      ))}
    </dl>
  )
}
