/*
 * Lets the user pick the thread chart of the design, import another or go to the settings for
 * charts. All three are options of one select: `choose` tells the two commands from chart ids by
 * their values. An import that succeeds also switches the design to the new chart, and its result
 * is shown as a note for some seconds.
 */
import { useEffect, useState } from 'react'
import { isBuiltInChartId, threadChartLabel } from '../../../shared/threads/charts'
import { appBridge } from '../../bridge'
import { edit } from '../../document/edits'
import { shownTabId } from '../../document/open-designs'
import { useTranslation } from '../../localisation'
import { openScreen } from '../../open-screens'
import { type ChartNote, chartImportNote } from '../../threads/import-note'
import { useDesignChartId, useThreadCharts } from '../../threads/thread-charts'
import { Notice, Select, type SelectOption } from '../../ui'
import styles from './ColoursTab.module.css'

/** No chart has an id that begins so. */
const IMPORT = ':import'
const MANAGE = ':manage'

/** Its colours are matched anew, as one step that can be undone. */
export const changeChart = (chartId: string, tabId = shownTabId()): void =>
  void edit({ type: 'SetThreadChart', payload: { settings: { chartId } } }, tabId)

/** The chart that the design is matched to. */
export function ChartChoice() {
  const { t } = useTranslation()
  const chartId = useDesignChartId()
  const [note, setNote] = useChartNote()
  const charts = useThreadCharts()

  const importChart = async () => {
    // Remembered before the wait: if the user goes to another tab during the import, the chart
    // still goes to the design for which it was begun.
    const tabId = shownTabId()
    try {
      const answer = await appBridge.importThreadChart()
      setNote(chartImportNote(answer))
      // An answer that is not ok leaves the design's chart as it is; the note above tells of it.
      if (answer.ok) changeChart(answer.chart.id, tabId)
    } catch (error) {
      // A call that is rejected ends in the same kind of note as an import that is refused.
      setNote({ tone: 'error', text: (error as Error).message })
    }
  }
  // The select shows `chartId`, not what was clicked, so the two commands never stay behind as its
  // value.
  const choose = (value: string) => {
    if (value === IMPORT) void importChart()
    else if (value === MANAGE) openScreen('settings', { page: 'threadCharts' })
    else changeChart(value)
  }
  const options: SelectOption<string>[] = charts.map(({ id, label, entries }) => ({
    value: id,
    label: t('app.chartOptionLabel.labelLength', { label, length: entries.length }),
    group: t(`app.chartMenuOptions.${isBuiltInChartId(id) ? 'builtIn' : 'imported'}`),
  }))
  // A design can name a chart that is not installed. Without an option of its own, the select
  // would have none for its present value, so one is put in front, outside the groups.
  if (!charts.some(({ id }) => id === chartId)) {
    const label = t('app.chartMenuOptions.notInstalled', { label: threadChartLabel(chartId) })
    options.unshift({ value: chartId, label })
  }
  const group = t('app.coloursTab.more')
  options.push(
    { value: IMPORT, label: t('app.coloursTab.importAChart'), group },
    { value: MANAGE, label: t('app.coloursTab.manageCharts'), group },
  )
  return (
    <>
      <Select
        wide
        label={t('app.coloursTab.threadChart')}
        tip={t('app.coloursTab.industryThreadChartDesignDigitized')}
        options={options}
        value={chartId}
        onChange={choose}
      />
      {note && (
        <Notice
          className={styles.note}
          kind={note.tone === 'ok' ? 'success' : 'error'}
          onClose={() => setNote(null)}
        >
          {note.text}
        </Notice>
      )}
    </>
  )
}

const NOTE_MS = { ok: 7000, error: 12_000 }

/** What came of an import; it goes by itself. */
function useChartNote() {
  const [note, setNote] = useState<ChartNote | null>(null)
  // Each note gets its full time, because the cleanup stops the timer of the one before. An error
  // at 0 s followed by a success at 10 s goes at 17 s; the error's timer would have taken it away
  // at 12 s.
  useEffect(() => {
    if (!note) return
    const timer = setTimeout(() => setNote(null), NOTE_MS[note.tone])
    return () => clearTimeout(timer)
  }, [note])
  return [note, setNote] as const
}
