// What every reader of chart files answers.
import { nameText } from '../../shared/document/names'
import type { ThreadChartFormat, ThreadEntry } from '../../shared/threads/chart'
import { mainT } from '../localisation'
import { cleanText, MAX_CHART_NAME, type ThreadCollector } from './thread-collector'

export const MAX_IMPORT_THREADS = 5000

export interface ParsedThreadChart {
  label: string
  format: ThreadChartFormat
  /** Each code once, in the order of the file. */
  entries: readonly ThreadEntry[]
  duplicates: number
  /** Lines that don't read as a thread, and the first of them, counted from 1. */
  unreadable: number
  firstUnreadableLine: number | null
}

export type ChartAnswer = { ok: true; chart: ParsedThreadChart } | { ok: false; error: string }

export const refused = (error: string): ChartAnswer => ({ ok: false, error })

/** A line of the file without the blanks around it. */
export interface ChartLine {
  /** Counted from 1 over every line of the file. */
  number: number
  text: string
}

/** `unreadable` holds the numbers of the lines that no thread was read from. */
export function finish(
  label: string,
  format: ThreadChartFormat,
  { entries, duplicates }: ThreadCollector,
  unreadable: readonly number[],
): ChartAnswer {
  if (!entries.length) {
    return refused(mainT('settings.threadCharts.noThreads'))
  }
  if (entries.length > MAX_IMPORT_THREADS) {
    const count = { has: entries.length, most: MAX_IMPORT_THREADS }
    return refused(mainT('settings.threadCharts.tooManyColours', count))
  }
  const chart = {
    label: cleanText(label, MAX_CHART_NAME) || nameText('importedChart'),
    format,
    entries,
    duplicates,
    unreadable: unreadable.length,
    firstUnreadableLine: unreadable[0] ?? null,
  }
  return { ok: true, chart }
}

/** The name that a file gives its chart. Collections of palettes put their own name before it. */
export function chartName(written: string, fileName: string): string {
  const name = written.replace(/^\s*ink\/?stitch\s*[:-]\s*/i, '').trim()
  return name || fileName.replace(/\.[^.]*$/, '').replace(/[_\s-]+/g, ' ')
}
