import type { ThreadChartImportResult } from '../../bridge/threads'
import { type TextValues, t } from '../localisation'

export interface ChartNote {
  readonly tone: 'ok' | 'error'
  readonly text: string
}

/** What the user is told of an imported chart; nothing when no file was chosen. */
export function chartImportNote(result: ThreadChartImportResult): ChartNote | null {
  const text = (key: string, values?: TextValues) => t(`app.chartImportNote.${key}`, values)
  if (!result.ok) {
    if (result.canceled) return null
    const { file, error } = result
    return { tone: 'error', text: file ? text('fileError', { file, error }) : error }
  }
  const { chart, reconnected, wanted, duplicates, unreadable, firstUnreadableLine: line } = result
  const firstLine = line === null ? '' : text('firstLine', { line })
  const parts = [
    text('importedLabelThreads', { label: chart.label, count: chart.count }),
    reconnected && text('reconnected'),
    !reconnected && chart.label !== wanted && text('chartCalledWantedInstalled', { wanted }),
    duplicates > 0 && text('duplicatesRepeatedCodeLeft', { count: duplicates }),
    unreadable > 0 && `${text('unreadableLinesCouldNot', { count: unreadable })}${firstLine}.`,
  ]
  return { tone: 'ok', text: parts.filter(Boolean).join(' ') }
}
