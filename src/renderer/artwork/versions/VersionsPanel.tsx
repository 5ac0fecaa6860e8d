import { RichText, type Translate, useTranslation } from '../../localisation'
import { Button, Dialog, Notice, Progress } from '../../ui'
import { VersionCard } from './VersionCard'
import { versionGroups } from './version-groups'
import { versionWords } from './version-words'
import styles from './versions.module.css'
import { leaveVersions, placeVersion, takeSettings, type VersionsRun } from './versions-run'

/** Lies over the import screen while versions are made, and lets the user take one. */
export function VersionsPanel({ run, onPlaced }: { run: VersionsRun; onPlaced: () => void }) {
  const { t } = useTranslation()
  const { phase, index, variants, results, error, placingId, isCancelled } = run
  const isDone = phase === 'done'
  const isStopping = isCancelled && !isDone
  const status = statusText(t, run)
  const failed = results.filter((result) => !result.ok)
  /** Where no colour is taken for the page, all that the picture shows is sewn in every version. */
  const hasPage = variants.some(({ background }) => background === 'stitched')
  const place = async (id: string) => {
    if (await placeVersion(id)) onPlaced()
  }
  return (
    <Dialog
      title={t('app.autoTunePanel.generateVersions')}
      icon="magicWand"
      width={1060}
      onClose={leaveVersions}
      aside={<span role="status">{status}</span>}
      actions={
        <Button size="large" disabled={isStopping || placingId !== null} onClick={leaveVersions}>
          {t(
            isDone
              ? 'app.preflightPanel.close'
              : isStopping
                ? 'app.batchScreen.stopping'
                : 'app.uiToolPanel.cancel',
          )}
        </Button>
      }
    >
      <div className={styles.room}>
        {!isDone && <div className={styles.halo} />}
        {!isDone && variants.length > 0 && <Progress label={status} value={index / variants.length} />}
        <p className={styles.note}>
          {t('app.autoTunePanel.orderedGuideNote')}{' '}
          <RichText
            textKey="app.autoTunePanel.whatTheyDo"
            components={[<strong key="place" />, <strong key="settings" />]}
          />
        </p>
        {error && <Notice kind="error">{error}</Notice>}
        {versionGroups(results).map(({ background, cards }) => (
          <section key={background}>
            {hasPage && <h3 className={styles.heading}>{t(`app.autoTunePanel.${background}`)}</h3>}
            <ul className={styles.cards}>
              {cards.map(({ version, sameIds }) => (
                <VersionCard
                  key={version.id}
                  version={version}
                  variants={variants}
                  sameIds={sameIds}
                  isFree={isDone && placingId === null}
                  isPlacing={placingId === version.id}
                  onPlace={() => place(version.id)}
                  onSettings={() => takeSettings(version.id)}
                />
              ))}
            </ul>
          </section>
        ))}
        {failed.length > 0 && (
          <div className={styles.note}>
            {t('app.autoTunePanel.notDigitized', { count: failed.length })}
            <ul>
              {failed.map(({ id, error }) => {
                const variant = variants.find((variant) => variant.id === id)
                return (
                  <li key={id}>
                    {variant && versionWords(t, variant)}: {error || t('app.autoTunePanel.unknownError')}
                  </li>
                )
              })}
            </ul>
          </div>
        )}
      </div>
    </Dialog>
  )
}

function statusText(t: Translate, { phase, index, variants, results, isCancelled }: VersionsRun): string {
  if (phase === 'preparing') return t('app.autoTunePanel.preparingColourPalettes')
  const total = variants.length
  if (phase === 'running') {
    return t('app.autoTunePanel.digitizingVariationMinTotal', { min: Math.min(index + 1, total), total })
  }
  const filter = results.filter(({ ok }) => ok).length
  return t(
    isCancelled
      ? 'app.autoTunePanel.stoppedFilterTotalVariationsFinished'
      : 'app.autoTunePanel.filterTotalVariationsDigitized',
    { filter, total },
  )
}
