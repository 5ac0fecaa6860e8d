/*
 * Lists the installed thread charts, imports and removes them, and tells where more can be had.
 * Each request to appBridge goes through tell, which turns its outcome or its failure into a note
 * beside the part of the page that asked. The list itself comes from useThreadCharts and is not
 * edited here after an import or a removal. The page holds which chart is being asked about, and
 * the rows report back to it.
 */
import { useState } from 'react'
import type { ThreadChart } from '../../shared/threads/chart'
import { isBuiltInChartId } from '../../shared/threads/charts'
import { appBridge } from '../bridge'
import { formatDate, type Translate, useTranslation } from '../localisation'
import { type ChartNote, chartImportNote } from '../threads/import-note'
import { useThreadCharts } from '../threads/thread-charts'
import { Button, Notice } from '../ui'
import { chartStripBackground } from './chart-strip'
import { Question } from './Question'
import { SettingsCard } from './Setting'
import styles from './ThreadChartsPage.module.css'

/**
 * Where a note appears: under the installed charts or under the sources.
 */
type Place = 'charts' | 'sources'

export function ThreadChartsPage() {
  const { t } = useTranslation()
  const charts = useThreadCharts()
  /** The chart whose removal waits for the user's word. */
  const [removing, setRemoving] = useState<string | null>(null)
  // Both places share one note, so a new one replaces the old wherever that stood.
  const [note, setNote] = useState<(ChartNote & { where: Place }) | null>(null)

  /** Shows what came of a request, or why it failed. */
  const tell = async (where: Place, ask: () => Promise<ChartNote | null>) => {
    // Callers do not wait for tell, so a rejected request has to end here; otherwise it would be
    // an unhandled rejection and the user would see nothing.
    try {
      const told = await ask()
      // A null from the request takes away the note that was showing.
      setNote(told && { ...told, where })
    } catch (error) {
      setNote({ tone: 'error', text: (error as Error).message, where })
    }
  }
  const importChart = (where: Place) =>
    tell(where, async () => chartImportNote(await appBridge.importThreadChart()))
  const saveTemplate = () =>
    tell('sources', async () => {
      // The answer has three outcomes: saved, cancelled by the user, or failed. A failure that
      // brings no text of its own gets a general one.
      const answer = await appBridge.saveThreadChartTemplate()
      if (answer.ok) {
        return { tone: 'ok', text: t('app.settingsScreen.savedFileFillThenImport', { file: answer.file }) }
      }
      if (answer.canceled) return note
      return { tone: 'error', text: answer.error ?? t('app.settingsScreen.templateCouldNotSaved') }
    })
  const remove = ({ id, label }: ThreadChart) => {
    // The question closes before the request starts, so it cannot be confirmed a second time while
    // the answer is awaited.
    setRemoving(null)
    void tell('charts', async () => {
      // Removal goes by the id, while the note names the chart by its label, which is what the
      // user saw in the row.
      const answer = await appBridge.removeThreadChart(id)
      if (answer.ok) return { tone: 'ok', text: t('app.settingsScreen.removedId', { id: label }) }
      return { tone: 'error', text: answer.error ?? t('app.settingsScreen.couldNotRemoveChart') }
    })
  }
  // Gives false for the place that the note does not belong to, and React renders nothing for it.
  const noteAt = (where: Place) =>
    note?.where === where && (
      <Notice kind={note.tone === 'ok' ? 'success' : 'error'} onClose={() => setNote(null)}>
        {note.text}
      </Notice>
    )

  // One id in removing serves all rows: asking about a second chart closes the question on the
  // first.
  return (
    <>
      <SettingsCard title={t('settings.threadCharts.installed')}>
        {charts.map((chart) => (
          <ChartRow
            key={chart.id}
            chart={chart}
            isRemoving={chart.id === removing}
            onRemoving={setRemoving}
            onRemove={remove}
          />
        ))}
      </SettingsCard>
      {noteAt('charts')}
      <div>
        <Button icon="importFile" onClick={() => importChart('charts')}>
          {t('settings.threadCharts.import')}
        </Button>
      </div>
      <ChartSources onTemplate={saveTemplate} />
      {noteAt('sources')}
    </>
  )
}

/**
 * The row keeps no state. It asks for the question with its own id and withdraws it with null.
 */
interface ChartRowProps {
  chart: ThreadChart
  isRemoving: boolean
  onRemoving: (chartId: string | null) => void
  onRemove: (chart: ThreadChart) => void
}

/**
 * Built-in charts get no remove button. For the others the button gives way to the question while
 * it is open.
 */
function ChartRow({ chart, isRemoving, onRemoving, onRemove }: ChartRowProps) {
  const { t } = useTranslation()
  const { id, label, entries } = chart
  // The same text is the tip as well as the line, so it can be read whole where the line has no
  // room for it.
  const origin = originOf(chart, t)
  return (
    <div className={styles.chart}>
      <span className={styles.strip} style={{ background: chartStripBackground(id) }} />
      <span className={styles.words}>
        <strong>{label}</strong>
        <span className={styles.quiet}>{t('settings.threadCharts.threads', { count: entries.length })}</span>
        <span className={styles.quiet} data-tip={origin}>
          {origin}
        </span>
      </span>
      {!isBuiltInChartId(id) && !isRemoving && (
        <Button
          look="quiet"
          tip={t('app.settingsScreen.removeLabelComputerAsksFirst', { label })}
          onClick={() => onRemoving(id)}
        >
          {t('settings.threadCharts.removeButton')}
        </Button>
      )}
      {isRemoving && (
        <Question
          className={styles.question}
          text={t('app.settingsScreen.removeChartConfirm')}
          keep={t('app.settingsScreen.keep')}
          confirm={t('app.settingsScreen.remove')}
          onKeep={() => onRemoving(null)}
          onConfirm={() => onRemove(chart)}
        />
      )}
    </div>
  )
}

/**
 * Words the origin from whatever is known of it: file and date, the file alone, the date alone, or
 * just that the chart was imported.
 */
function originOf({ id, source }: ThreadChart, t: Translate): string {
  if (isBuiltInChartId(id)) return t(`settings.threadCharts.origins.${id}`)
  // A missing import time becomes an empty string, which gives an invalid Date instead of an
  // exception. Its getTime is NaN, and the next check turns that, like an unreadable time, into no
  // date.
  const time = new Date(source?.importedAt ?? '')
  const file = source?.file
  const date = Number.isNaN(time.getTime()) ? null : formatDate(time, 'medium')
  if (file && date) return t('settings.threadCharts.importedFromOn', { file, date })
  if (file) return t('settings.threadCharts.importedFrom', { file })
  return date ? t('settings.threadCharts.importedOn', { date }) : t('settings.threadCharts.imported')
}

/**
 * The order of the cards. Each id is also part of the translation keys, so a new source needs its
 * title, body and terms there.
 */
const SOURCES = ['inkstitch', 'supplier', 'software', 'stock'] as const
const PALETTES = 'https://github.com/inkstitch/inkstitch/tree/main/palettes'

/**
 * The cards differ in their texts, and two of them have a button: inkstitch opens the palettes in
 * a window, stock saves the template through the page, which shows the outcome below the cards.
 */
function ChartSources({ onTemplate }: { onTemplate: () => void }) {
  const { t } = useTranslation()
  return (
    <SettingsCard title={t('settings.threadCharts.sources')}>
      {SOURCES.map((id) => {
        const text = (part: string) => t(`settings.threadCharts.sourceCards.${id}.${part}`)
        return (
          <div key={id} className={styles.source}>
            <strong>{text('title')}</strong>
            <p>{text('body')}</p>
            <p className={styles.quiet}>{text('terms')}</p>
            {id === 'inkstitch' && (
              <Button size="small" onClick={() => window.open(PALETTES)}>
                {t('settings.threadCharts.sourceCards.inkstitch.link')}
              </Button>
            )}
            {id === 'stock' && (
              <Button size="small" onClick={onTemplate}>
                {t('settings.threadCharts.saveTemplate')}
              </Button>
            )}
          </div>
        )
      })}
    </SettingsCard>
  )
}
