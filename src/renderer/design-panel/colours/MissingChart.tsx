import { useState } from 'react'
import { useTranslation } from '../../localisation'
import { useThreadCharts } from '../../threads/thread-charts'
import { Button } from '../../ui'
import { changeChart } from './ChartChoice'
import styles from './ColoursTab.module.css'

/** Stands in the place of the threads when the design's chart is not on this computer. */
export function MissingChart({ chart }: { chart: string }) {
  const { t } = useTranslation()
  const [isChoosing, setIsChoosing] = useState(false)
  const charts = useThreadCharts()
  return (
    <div className={styles.missing}>
      <p>{t('app.coloursTab.chartNotInstalled', { chart })}</p>
      {isChoosing ? (
        <fieldset aria-label={t('app.coloursTab.useAnotherChartTheseThreads')}>
          {charts.map(({ id, label }) => (
            <Button key={id} wide onClick={() => changeChart(id)}>
              {label}
            </Button>
          ))}
          <Button wide look="quiet" onClick={() => setIsChoosing(false)}>
            {t('app.uiToolPanel.cancel')}
          </Button>
        </fieldset>
      ) : (
        <Button wide onClick={() => setIsChoosing(true)}>
          {t('app.coloursTab.useAnotherChart')}
        </Button>
      )}
    </div>
  )
}
