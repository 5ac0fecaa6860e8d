// Which thread comes nearest to a colour, and how near that is.
import { remembered } from '../remembered'
import type { ThreadChart, ThreadChartId, ThreadEntry } from './chart'
import { allThreadCharts, threadChartById } from './charts'
import { hexToLab, type Lab, labDistance, rgbToHex, rgbToLab } from './colour'

const EXACT_DELTA_E = 2.3
const CLOSE_DELTA_E = 5
const APPROXIMATE_DELTA_E = 10
/** From here on a thread has another colour, and stands in for none. */
const OTHER_DELTA_E = 25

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

/**
 * Where several colours come nearest to one thread of a chart, all but the nearest of them get a free thread close by. Answers the
 * colours of these threads; the others, and those that none is close to, are missing.
 */
export function threadsApart(
  chartId: ThreadChartId,
  colours: Iterable<string>,
  farthest = OTHER_DELTA_E,
): Map<string, string> {
  const chart = threadChartById(chartId)
  const apart = new Map<string, string>()
  const wanted = [...new Set(colours)].flatMap((hex) => {
    const nearest = nearestThreadEntry(chartId, hex)
    return nearest ? [{ hex, thread: rgbToHex(nearest.entry), distance: nearest.distance }] : []
  })
  const taken = new Set(wanted.map(({ thread }) => thread))
  const given = new Set<string>()
  for (const { hex, thread } of wanted.sort((a, b) => a.distance - b.distance)) {
    if (!given.has(thread)) {
      given.add(thread)
      continue
    }
    const free = chart!.entries.filter((entry) => !taken.has(rgbToHex(entry)))
    const nearest = nearestOf({ ...chart!, entries: free }, hexToLab(hex))
    if (!nearest || nearest.distance > farthest) continue
    apart.set(hex, rgbToHex(nearest.entry))
    taken.add(rgbToHex(nearest.entry))
  }
  return apart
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
