// A thread chart: a maker's list of the threads it sells.
import { hexToRgb } from './colour'

export interface ThreadEntry {
  /** The maker's number, unique within its chart and compared exactly. */
  readonly code: string
  /** May be empty in an imported chart. */
  readonly name: string
  readonly r: number
  readonly g: number
  readonly b: number
}

/** What an object's record calls the thread: it can't do without a name. */
export const threadName = ({ code, name }: Pick<ThreadEntry, 'code' | 'name'>): string => name || code

/** The id by which designs refer to a chart; an imported chart goes by its unique name. */
export type ThreadChartId = string

/** How a chart was read from its file; "chart" is a list that repeats the chart's name on every line. */
export const THREAD_CHART_FORMATS = ['gpl', 'csv', 'chart', 'text'] as const
export type ThreadChartFormat = (typeof THREAD_CHART_FORMATS)[number]

export interface ThreadChart {
  readonly id: ThreadChartId
  readonly label: string
  readonly clearance?: string
  /** Pickers keep the chart's own order inside a colour family instead of sorting by lightness. */
  readonly ordered?: boolean
  /** The order decides which of two equally near threads is taken. */
  readonly entries: readonly ThreadEntry[]
  /** Codes of threads close to others, for flat areas: photos mix their threads, and choose among the rest. */
  readonly close?: readonly string[]
  /** Imported charts: the file that the chart was read from. */
  readonly source?: {
    readonly file: string
    readonly format: ThreadChartFormat
    /** ISO 8601. */
    readonly importedAt: string
  }
}

export type ThreadRow = readonly [code: string, name: string, hex: string]

/**
 * The built-in tables write a thread as "29 f0f0f0 White": the window reads them before its first picture. A mistyped line
 * must not become another colour.
 */
export const threadRows = (lines: readonly string[]): ThreadRow[] =>
  lines.map((line) => {
    const [, code, hex, name] = /^(\S+) ([\da-f]{6}) (\S.*)$/.exec(line) ?? []
    if (!name) throw new Error(`No thread: "${line}"`)
    return [code, name, `#${hex}`]
  })

export const threadEntries = (rows: readonly ThreadRow[]): ThreadEntry[] =>
  rows.map(([code, name, hex]) => ({ code, name, ...hexToRgb(hex) }))
