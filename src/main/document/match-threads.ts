import type { DesignDocument } from '../../shared/document/design-document'
import { matchShapeToChart, syncLetteringColors } from '../../shared/document/edits/thread-matching'
import { defaultThreadChartSettings } from '../../shared/document/settings/thread-chart-settings'
import type { Shape } from '../../shared/document/shape'
import { isThreadChartId } from '../../shared/threads/charts'

/** What puts an object's colour on a thread of the design's chart; null unless the design wants that and the chart is installed. */
export function threadMatcher({ threadChart }: DesignDocument): ((shape: Shape) => Shape) | null {
  const { chartId, autoMatch } = threadChart ?? defaultThreadChartSettings()
  return autoMatch && isThreadChartId(chartId) ? (shape) => matchShapeToChart(shape, chartId) : null
}

/** The design with every colour on such a thread. */
export function autoMatchThreads(doc: DesignDocument): DesignDocument {
  const matched = threadMatcher(doc)
  if (!matched) return doc
  const shapes = doc.shapes.map(matched)
  const isChanged = shapes.some((shape, place) => shape !== doc.shapes[place])
  return syncLetteringColors(isChanged ? { ...doc, shapes } : doc)
}
