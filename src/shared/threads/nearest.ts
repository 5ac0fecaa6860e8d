// Which thread comes nearest to a colour, and how near that is.
import { remembered } from '../remembered'
import type { ThreadChart, ThreadChartId, ThreadEntry } from './chart'
import { allThreadCharts, threadChartById } from './charts'
import { hexToLab, type Lab, labDistance, rgbToLab } from './colour'

const EXACT_DELTA_E = 2.3
const CLOSE_DELTA_E = 5
const APPROXIMATE_DELTA_E = 10

export type MatchQuality = 'exact' | 'close' | 'approximate' | 'outOfGamut'

export function matchQuality(distance: number): MatchQuality {
  if (distance <= EXACT_DELTA_E) return 'exact'
  if (distance <= CLOSE_DELTA_E) return 'close'
  return distance <= APPROXIMATE_DELTA_E ? 'approximate' : 'outOfGamut'
}

export interface NearestThread {
  entry: ThreadEntry
  distance: number
}

/** Null when the chart is not installed or empty. Of equally near threads the first wins. */
export function nearestThreadEntry(chartId: ThreadChartId, hex: string): NearestThread | null {
  const chart = threadChartById(chartId)
  return chart ? nearestOf(chart, hexToLab(hex)) : null
}

export interface NearestInChart extends NearestThread {
  chartId: ThreadChartId
  chartLabel: string
  quality: MatchQuality
}

/** The nearest thread of every installed chart, but for the chart that the colour's own thread comes from. */
export function nearestInEachChart(hex: string, leaveOut?: ThreadChartId): NearestInChart[] {
  const colour = hexToLab(hex)
  return allThreadCharts().flatMap((chart) => {
    const nearest = chart.id === leaveOut ? null : nearestOf(chart, colour)
    if (!nearest) return []
    return [
      { chartId: chart.id, chartLabel: chart.label, ...nearest, quality: matchQuality(nearest.distance) },
    ]
  })
}

function nearestOf(chart: ThreadChart, colour: Lab): NearestThread | null {
  const colours = labsOf(chart)
  let nearest = -1
  let distance = Infinity
  for (let i = 0; i < colours.length; i++) {
    const candidate = labDistance(colour, colours[i])
    if (candidate < distance) {
      nearest = i
      distance = candidate
    }
  }
  return nearest < 0 ? null : { entry: chart.entries[nearest], distance }
}

const labsOf = remembered(({ entries }: ThreadChart): Lab[] => entries.map(rgbToLab))
