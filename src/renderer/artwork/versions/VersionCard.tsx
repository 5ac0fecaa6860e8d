import { formatNumber, useTranslation } from '../../localisation'
import { Button, classes, tipAttributes } from '../../ui'
import type { Variant } from './variants'
import type { MadeVersion } from './version-groups'
import { versionWords } from './version-words'
import styles from './versions.module.css'

const ISSUES_SHOWN = 3

interface VersionCardProps {
  version: MadeVersion
  variants: readonly Variant[]
  /** Of the versions that came out as the same design. */
  sameIds: readonly string[]
  isFree: boolean
  isPlacing: boolean
  onPlace: () => void
  onSettings: () => void
}

export function VersionCard(props: VersionCardProps) {
  const { version, variants, sameIds, isFree, isPlacing, onPlace, onSettings } = props
  const { id, rank, thumbnail, artworkScore, scoreFailure, shapeCount, stitchCount, threadCount } = version
  const { t } = useTranslation()
  const wordsOf = (id: string, threads?: number) => {
    const variant = variants.find((variant) => variant.id === id)
    return variant ? versionWords(t, variant, threads) : id
  }
  const label = wordsOf(id, threadCount)
  const issues = version.issues ?? []
  const score = artworkScore === null ? null : Math.min(100, Math.max(0, artworkScore))
  return (
    <li className={styles.card} aria-label={label}>
      <div className={styles.picture}>
        {thumbnail ? <img src={thumbnail} alt={label} /> : t('app.autoTunePanel.noPicture')}
        {rank && <span className={classes(styles.rank, rank === 1 && styles.best)}>{rank}</span>}
      </div>
      <strong>{label}</strong>
      <span className={styles.figures}>
        {[
          t('app.autoTunePanel.stitches', { count: stitchCount }),
          t('app.autoTunePanel.objects', { count: shapeCount }),
        ].join(' · ')}
      </span>
      {score === null ? (
        <span className={styles.figures} {...tipAttributes({ tip: scoreFailure })}>
          {t('app.autoTunePanel.notScored')}
        </span>
      ) : (
        <div className={styles.score}>
          {t('app.autoTunePanel.matchesPictureToFixed', { toFixed: formatNumber(Math.round(score)) })}
          <div className={styles.meter}>
            <div style={{ width: `${score}%` }} />
          </div>
        </div>
      )}
      {issues.length > 0 && (
        <ul
          className={classes(
            styles.issues,
            issues.some(({ severity }) => severity === 'error') && styles.bad,
          )}
          {...tipAttributes({ tip: issues.map(({ label }) => label).join('\n') })}
        >
          {issues.slice(0, ISSUES_SHOWN).map(({ severity, label }) => (
            <li key={label}>
              {severity === 'error' ? '⚠' : '•'} {label}
            </li>
          ))}
          {issues.length > ISSUES_SHOWN && (
            <li>{t('app.autoTunePanel.moreIssues', { count: issues.length - ISSUES_SHOWN })}</li>
          )}
        </ul>
      )}
      {sameIds.length > 0 && (
        <span
          className={styles.figures}
          {...tipAttributes({ tip: sameIds.map((id) => wordsOf(id)).join('\n') })}
        >
          {t('app.autoTunePanel.sameDesign', { count: sameIds.length })}
        </span>
      )}
      <div className={styles.buttons}>
        <Button
          look="primary"
          tip={t('app.autoTunePanel.putDesignCanvasCloseVectorizer')}
          disabled={!isFree}
          onClick={onPlace}
        >
          {t(isPlacing ? 'app.autoTunePanel.placing' : 'app.autoTunePanel.place')}
        </Button>
        <Button
          tip={t('app.autoTunePanel.loadVariationSColoursTrace')}
          disabled={!isFree}
          onClick={onSettings}
        >
          {t('app.autoTunePanel.useTheseSettings')}
        </Button>
      </div>
    </li>
  )
}
