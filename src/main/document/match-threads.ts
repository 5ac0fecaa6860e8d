import type { DesignDocument } from '../../shared/document/design-document'
import { matchShapeToChart, syncLetteringColors } from '../../shared/document/edits/thread-matching'
import { defaultThreadChartSettings } from '../../shared/document/settings/thread-chart-settings'
import { isThreadChartId } from '../../shared/threads/charts'

/** The design with every colour on a thread of its chart, if it wants that and the chart is installed. */
export function autoMatchThreads(doc: DesignDocument): DesignDocument {
  const { chartId, autoMatch } = doc.threadChart ?? defaultThreadChartSettings()
  if (!autoMatch || !isThreadChartId(chartId)) return doc
  const shapes = doc.shapes.map((shape) => matchShapeToChart(shape, chartId))
  return syncLetteringColors({ ...doc, shapes })
}
