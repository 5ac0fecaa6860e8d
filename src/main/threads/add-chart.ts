// Gives a chart that was read from a file its place among the installed ones, under a name of its own.
import { nameText } from '../../shared/document/names'
import type { ThreadChart } from '../../shared/threads/chart'
import { allThreadCharts, retiredChartIdForName, threadChartLabel } from '../../shared/threads/charts'
import type { ParsedThreadChart } from './parsed-chart'
import { cleanText, MAX_CHART_NAME } from './thread-collector'

export interface AddedChart {
  charts: readonly ThreadChart[]
  chart: ThreadChart
  /** Designs that were made with a chart of the application's own find it again. */
  reconnected: boolean
}

export function withImportedChart(
  charts: readonly ThreadChart[],
  { label: wanted, format, entries }: ParsedThreadChart,
  file: string,
  time: Date,
): AddedChart {
  const names = [...allThreadCharts(), ...charts].flatMap(({ id, label }) => [id, label])
  const taken = new Set(names.map((name) => name.toLowerCase()))
  const isTaken = (name: string) => taken.has(name.toLowerCase())

  const retired = retiredChartIdForName(wanted)
  const reconnected = retired !== undefined && !isTaken(retired)
  const id = reconnected ? retired : uniqueChartName(wanted, isTaken)
  const label = reconnected ? threadChartLabel(id) : id
  const chart = { id, label, entries, source: { file, format, importedAt: time.toISOString() } }
  return { charts: [...charts, chart], chart, reconnected }
}

/** The wanted name, with a number in brackets when it is taken. */
export function uniqueChartName(wanted: string, isTaken: (name: string) => boolean): string {
  const base = cleanText(wanted, MAX_CHART_NAME) || nameText('importedChart')
  const ending = (suffix: string) => `${cleanText(base, MAX_CHART_NAME - suffix.length)}${suffix}`
  if (!isTaken(base)) return base
  for (let number = 2; number <= 999; number++) {
    const name = ending(` (${number})`)
    if (!isTaken(name)) return name
  }
  return `${cleanText(base, MAX_CHART_NAME - 14)} (${Date.now() % 100_000})`
}
