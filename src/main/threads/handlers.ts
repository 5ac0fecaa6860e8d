import path from 'node:path'
import type { Handlers } from '../../bridge/operation'
import type { ThreadChartImportResult, threadOperations } from '../../bridge/threads'
import { writeWholeFile } from '../../node/write-file'
import { userThreadCharts } from '../../shared/threads/charts'
import { desktop } from '../desktop'
import { about } from '../dialogs/subjects'
import { fileErrorText } from '../disk/file-error'
import { mainT } from '../localisation'
import { log } from '../log'
import { type AddedChart, withImportedChart } from './add-chart'
import { readThreadChartFile } from './read-chart-file'
import { changeUserCharts } from './user-charts'

/** With the mark by which spreadsheets know UTF-8. */
const TEMPLATE = `\ufeff${['Code,Name,Red,Green,Blue', '1001,White,255,255,255', '1902,Poppy red,196,30,42', '3600,Night blue,24,34,84'].join('\r\n')}\r\n`

export const threadHandlers: Handlers<typeof threadOperations> = {
  importThreadChart,
  listThreadCharts: userThreadCharts,

  async removeThreadChart(id) {
    if (!userThreadCharts().some((chart) => chart.id === id)) {
      return { ok: false, error: mainT('settings.threadCharts.notInstalled', { id }) }
    }
    try {
      await changeUserCharts((charts) => charts.filter((chart) => chart.id !== id))
      log.info(`[threads] Removed "${id}"`)
      return { ok: true }
    } catch (error) {
      log.warn('[threads] Could not save the imported charts:', error)
      return { ok: false, error: mainT('settings.threadCharts.notRemoved', { reason: fileErrorText(error) }) }
    }
  },

  async saveThreadChartTemplate() {
    const file = await desktop.chooseSavePath({
      ...(await about('threadCharts')),
      title: mainT('files.titleSaveThreadChartTemplate'),
      defaultPath: 'thread-chart.csv',
      filters: [{ name: mainT('files.filterCsvList'), extensions: ['csv'] }],
    })
    if (!file) return { ok: false, canceled: true }
    try {
      await writeWholeFile(file, TEMPLATE)
      return { ok: true, file: path.basename(file) }
    } catch (error) {
      return { ok: false, error: fileErrorText(error) }
    }
  },
}

async function importThreadChart(): Promise<ThreadChartImportResult> {
  const filePath = await desktop.chooseFile({
    ...(await about('threadCharts')),
    title: mainT('files.titleImportThreadChart'),
    filters: [
      { name: mainT('files.filterThreadCharts'), extensions: ['gpl', 'tch', 'txt', 'csv'] },
      { name: mainT('files.filterAllFiles'), extensions: ['*'] },
    ],
  })
  if (!filePath) return { ok: false, canceled: true }

  const file = path.basename(filePath)
  const read = await readThreadChartFile(filePath)
  if (!read.ok) {
    log.info(`[threads] Import of "${file}" refused: ${read.error}`)
    return { ok: false, error: read.error, file }
  }

  let added!: AddedChart
  try {
    await changeUserCharts((charts) => {
      added = withImportedChart(charts, read.chart, file, new Date())
      return added.charts
    })
  } catch (error) {
    log.warn('[threads] Could not save the imported charts:', error)
    return {
      ok: false,
      error: mainT('settings.threadCharts.notSaved', { reason: fileErrorText(error) }),
      file,
    }
  }

  const { chart, reconnected } = added
  const { label: wanted, format, duplicates, unreadable, firstUnreadableLine } = read.chart
  const count = chart.entries.length
  log.info(
    [
      `[threads] Imported "${chart.label}" (${count} threads) from "${file}" as ${format}`,
      reconnected && ` under the built-in id "${chart.id}"`,
      duplicates && `, ${duplicates} repeated codes left out`,
      unreadable && `, ${unreadable} lines unread`,
    ]
      .filter(Boolean)
      .join(''),
  )
  return {
    ok: true,
    chart: { id: chart.id, label: chart.label, count },
    wanted,
    file,
    format,
    duplicates,
    unreadable,
    firstUnreadableLine,
    ...(reconnected && { reconnected }),
  }
}
