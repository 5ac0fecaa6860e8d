// The thread charts installed on this computer: the built-in ones, then those that the user imported.
// Each process has a list of its own; the main process fills it from the stored charts, the window from the main process.
import { sharedT } from '../localisation'
import { remembered } from '../remembered'
import { type ThreadChart, type ThreadChartId, type ThreadEntry, threadEntries } from './chart'
import { JEF_THREADS, PEC_THREADS } from './machine-palettes'
import { CLOSE_THREADS, UNIVERSAL_THREADS } from './universal-threads'

export const CHART_IDS = ['quendleUniversal', 'brotherPec', 'janomeJef'] as const
export type BuiltInChartId = (typeof CHART_IDS)[number]

/** Includes charts that no longer ship: designs still name them, and an import of that name brings them back. */
const BUILT_IN_CHART_NAMES: Readonly<Record<BuiltInChartId, string> & Record<string, string>> = {
  quendleUniversal: 'Quendle Universal',
  isacord: 'Isacord Polyester',
  madeiraPolyneon: 'Madeira Polyneon',
  brotherPec: 'Brother machine palette',
  janomeJef: 'Janome machine palette',
}

/** Read anew each time: what is no maker's own name follows the language. */
const machinePalette = (id: BuiltInChartId, maker: string, entries: ThreadChart['entries']): ThreadChart => ({
  id,
  get label() {
    return sharedT('names.machinePalette', { maker }) ?? BUILT_IN_CHART_NAMES[id]
  },
  entries,
})

export const THREAD_CHARTS: Readonly<Record<BuiltInChartId, ThreadChart>> = {
  quendleUniversal: {
    id: 'quendleUniversal',
    label: BUILT_IN_CHART_NAMES.quendleUniversal,
    entries: threadEntries([...UNIVERSAL_THREADS, ...CLOSE_THREADS]),
    close: CLOSE_THREADS.map(([code]) => code),
  },
  brotherPec: machinePalette('brotherPec', 'Brother', threadEntries(PEC_THREADS)),
  janomeJef: machinePalette('janomeJef', 'Janome', threadEntries(JEF_THREADS)),
}

const BUILT_IN: readonly ThreadChart[] = CHART_IDS.map((id) => THREAD_CHARTS[id])

let imported: readonly ThreadChart[] = []
let installed: readonly ThreadChart[] = BUILT_IN
let chartsById = new Map(BUILT_IN.map((chart) => [chart.id, chart]))
const listeners = new Set<() => void>()

/** Of several entries with one code, the first counts. */
const entriesByCode = remembered(
  ({ entries }: ThreadChart) => new Map(entries.toReversed().map((entry) => [entry.code, entry])),
)

export const isBuiltInChartId = (id: string): id is BuiltInChartId =>
  (CHART_IDS as readonly string[]).includes(id)

export const threadChartById = (id: ThreadChartId): ThreadChart | undefined => chartsById.get(id)

export const isThreadChartId = (value: unknown): value is ThreadChartId =>
  typeof value === 'string' && chartsById.has(value)

/** The very same list until the charts change. */
export const allThreadCharts = (): readonly ThreadChart[] => installed

export const userThreadCharts = (): readonly ThreadChart[] => imported

export function setUserThreadCharts(charts: readonly ThreadChart[]): void {
  imported = charts.filter((chart) => !isBuiltInChartId(chart.id))
  installed = [...BUILT_IN, ...imported]
  chartsById = new Map(installed.map((chart) => [chart.id, chart]))
  for (const listener of [...listeners]) listener()
}

export function subscribeThreadCharts(listener: () => void): () => void {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export const threadChartLabel = (id: ThreadChartId): string =>
  threadChartById(id)?.label ?? (Object.hasOwn(BUILT_IN_CHART_NAMES, id) ? BUILT_IN_CHART_NAMES[id] : id)

/** Files say the same whoever writes them. */
export const writtenChartLabel = (id: ThreadChartId): string =>
  isBuiltInChartId(id) ? BUILT_IN_CHART_NAMES[id] : threadChartLabel(id)

/** The id of a built-in chart that no longer ships and that a chart of this name would bring back. */
export function retiredChartIdForName(name: string): ThreadChartId | undefined {
  const wanted = name.trim().replace(/\s+/g, ' ').toLowerCase()
  return Object.keys(BUILT_IN_CHART_NAMES).find(
    (id) => BUILT_IN_CHART_NAMES[id].toLowerCase() === wanted && !isThreadChartId(id),
  )
}

export function threadEntryByCode(chartId: ThreadChartId, code: string): ThreadEntry | undefined {
  const chart = threadChartById(chartId)
  return chart && entriesByCode(chart).get(code)
}
