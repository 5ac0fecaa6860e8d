import type { DesignDocument } from '../../shared/document/design-document'
import { defaultThreadChartSettings } from '../../shared/document/settings/thread-chart-settings'
import { threadsApart } from '../../shared/threads/nearest'

/**
 * The colours of a machine file as its objects get them in a design. Every colour there goes to the nearest thread of the chart: two
 * shades that went to one would be sewn without the change between them.
 */
export function fileThreads({ threadChart }: DesignDocument, objects: readonly { readonly color: string }[]) {
  const { chartId, autoMatch } = threadChart ?? defaultThreadChartSettings()
  const colours = objects.map(({ color }) => color)
  const apart = autoMatch ? threadsApart(chartId, colours) : new Map<string, string>()
  return (color: string): string => apart.get(color) ?? color
}
