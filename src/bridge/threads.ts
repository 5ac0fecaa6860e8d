import type { ThreadChart, ThreadChartFormat, ThreadChartId } from '../shared/threads/chart'
import { push, request } from './operation'

/** What came of importing a thread chart. */
export type ThreadChartImportResult =
  | {
      ok: true
      /** `count` is that of its threads. */
      chart: { id: ThreadChartId; label: string; count: number }
      /** The name in the file; another chart may have had it already. */
      wanted: string
      file: string
      format: ThreadChartFormat
      /** Threads that were left out because an earlier one has their code. */
      duplicates: number
      /** Lines that don't read as a thread. */
      unreadable: number
      firstUnreadableLine: number | null
      /** Designs that were made with this chart find it again. */
      reconnected?: true
    }
  | { ok: false; canceled: true }
  | { ok: false; canceled?: undefined; error: string; file: string }

export const threadOperations = {
  /** Asks for a file, reads the chart in it and installs it. */
  importThreadChart: request<() => ThreadChartImportResult>(),
  /** The imported charts; the built-in ones are the same everywhere. */
  listThreadCharts: request<() => readonly ThreadChart[]>(),
  /** Designs that use the chart keep their threads. */
  removeThreadChart: request<(id: ThreadChartId) => { ok: true } | { ok: false; error?: string }>(),
  /** Asks where to write a list that the user fills in and imports. */
  saveThreadChartTemplate:
    request<() => { ok: true; file: string } | { ok: false; canceled?: true; error?: string }>(),
  onThreadChartsChanged: push<(charts: readonly ThreadChart[]) => void>(),
}
