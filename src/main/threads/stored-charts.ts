// Reads the file of imported charts: whatever is a chart in it, and whether that is all there was.
import { isRecord } from '../../shared/document/is-record'
import { THREAD_CHART_FORMATS, type ThreadChart, type ThreadChartFormat } from '../../shared/threads/chart'
import { isBuiltInChartId } from '../../shared/threads/charts'
import { MAX_IMPORT_THREADS } from './parsed-chart'
import { cleanText, MAX_CHART_NAME, ThreadCollector } from './thread-collector'

/** Room for the number that tells charts of one name apart. */
const MAX_CHART_ID = MAX_CHART_NAME + 8
const MAX_FILE_NAME = 200

const textOf = (value: unknown, limit: number) => (typeof value === 'string' ? cleanText(value, limit) : '')

const isByte = (value: unknown): value is number =>
  Number.isInteger(value) && (value as number) >= 0 && (value as number) <= 255

export function sanitizeUserCharts(
  content: unknown,
  isBuiltIn: (id: string) => boolean = isBuiltInChartId,
): ThreadChart[] {
  const charts: ThreadChart[] = []
  const taken = new Set<string>()
  for (const stored of storedCharts(content) ?? []) {
    if (!isRecord(stored)) continue
    const id = textOf(stored.id, MAX_CHART_ID)
    const entries = storedEntries(stored.entries)
    if (!id || isBuiltIn(id) || taken.has(id.toLowerCase()) || !entries.length) continue
    taken.add(id.toLowerCase())
    charts.push({
      id,
      label: textOf(stored.label, MAX_CHART_NAME) || id,
      entries,
      source: storedSource(stored.source),
    })
  }
  return charts
}

const storedCharts = (content: unknown): unknown[] | null =>
  isRecord(content) && Array.isArray(content.charts) ? content.charts : null

function storedEntries(entries: unknown) {
  const threads = new ThreadCollector()
  for (const entry of Array.isArray(entries) ? entries : []) {
    if (!isRecord(entry) || typeof entry.code !== 'string' || !entry.code.trim()) continue
    const { r, g, b } = entry
    if (!isByte(r) || !isByte(g) || !isByte(b)) continue
    threads.add(entry.code, typeof entry.name === 'string' ? entry.name : '', { r, g, b })
  }
  return threads.entries.slice(0, MAX_IMPORT_THREADS)
}

function storedSource(stored: unknown): NonNullable<ThreadChart['source']> {
  const source = isRecord(stored) ? stored : {}
  return {
    file: textOf(source.file, MAX_FILE_NAME),
    format: THREAD_CHART_FORMATS.includes(source.format as ThreadChartFormat)
      ? (source.format as ThreadChartFormat)
      : 'csv',
    importedAt: typeof source.importedAt === 'string' ? source.importedAt : '',
  }
}

/** Whether every thread of the file is among the charts that were read from it. */
export function holdsEverything(charts: readonly ThreadChart[], content: unknown): boolean {
  const stored = storedCharts(content)
  const countOf = (entries: unknown) => (Array.isArray(entries) ? entries.length : 0)
  return (
    stored?.length === charts.length &&
    charts.every(({ entries }, i) => entries.length === countOf((stored[i] as ThreadChart).entries))
  )
}
