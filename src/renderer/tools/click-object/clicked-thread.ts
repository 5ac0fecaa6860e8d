// The thread that a clicked area is sewn with.
import type { DesignDocument } from '../../../shared/document/design-document'
import { defaultThreadChartSettings } from '../../../shared/document/settings/thread-chart-settings'
import { pinnedThread, type ThreadInfo } from '../../../shared/document/thread-info'
import { threadName } from '../../../shared/threads/chart'
import { hexToLab, labDistance, rgbToHex, sameHex } from '../../../shared/threads/colour'
import { nearestThreadEntry } from '../../../shared/threads/nearest'
import { nextColour } from '../../tool-kit/new-object'
import { nextObject } from '../../tool-kit/next-object'
import { clickSettings } from './click-settings'

export interface ClickedThread {
  readonly color: string
  /** None where the colour has no thread. */
  readonly thread?: ThreadInfo
}

/** A thread that the design has already is taken again for a colour as near as this. */
const SAME_THREAD_DELTA_E = 8

/** To be asked once the new object has its id: the colours that new objects take in turn go by it. */
export function threadForArea(design: DesignDocument, hex: string): ClickedThread {
  if (clickSettings.get().thread === 'artwork') {
    const thread = nearestThread(design, hex)
    return thread ? { color: thread.rgb, thread } : { color: hex }
  }
  const { thread } = nextObject.get()
  return { color: nextColour(), ...(thread && { thread: pinnedThread(thread) }) }
}

function nearestThread({ shapes, threadChart }: DesignDocument, hex: string): ThreadInfo | null {
  const colour = hexToLab(hex)
  const inDesign = new Map(
    shapes.flatMap(({ thread }) => (thread ? [[`${thread.chart} ${thread.code}`, thread]] : [])),
  )
  const near = [...inDesign.values()]
    .map(({ chart, code, name, rgb }) => ({
      chart,
      code,
      name,
      rgb,
      deltaE: labDistance(colour, hexToLab(rgb)),
    }))
    .filter(({ deltaE }) => deltaE <= SAME_THREAD_DELTA_E)
    .sort((a, b) => a.deltaE - b.deltaE)
  const chart = (threadChart ?? defaultThreadChartSettings()).chartId
  const thread = near[0] ?? ofChart(chart, hex)
  return thread && { ...thread, ...(!sameHex(thread.rgb, hex) && { matchedFrom: hex }) }
}

function ofChart(chart: string, hex: string): ThreadInfo | null {
  const nearest = nearestThreadEntry(chart, hex)
  if (!nearest) return null
  const { entry, distance } = nearest
  return { chart, code: entry.code, name: threadName(entry), rgb: rgbToHex(entry), deltaE: distance }
}
