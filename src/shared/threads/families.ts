// A chart's threads as pickers show them: gathered by colour, from pale to deep.
import { remembered } from '../remembered'
import type { ThreadChart, ThreadChartId } from './chart'
import { threadChartById } from './charts'
import { type Rgb, rgbToHex, rgbToLab } from './colour'

export interface ThreadSwatch {
  readonly code: string
  readonly name: string
  readonly hex: string
}

export interface ThreadFamily {
  readonly id: string
  readonly swatches: readonly ThreadSwatch[]
}

/** Threads with less colour than this (Lab chroma) are white, grey or black. */
const NEUTRAL_CHROMA = 8

/** Each from the hue before which the one above it ends; the reds go round through 0. */
const HUE_FAMILIES = [
  { id: 'reds', from: 345, to: 12 },
  { id: 'oranges', from: 12, to: 42 },
  { id: 'yellows', from: 42, to: 70 },
  { id: 'greens', from: 70, to: 160 },
  { id: 'teals', from: 160, to: 195 },
  { id: 'blues', from: 195, to: 250 },
  { id: 'purples', from: 250, to: 290 },
  { id: 'pinks', from: 290, to: 345 },
]

const FAMILIES = [{ id: 'neutrals' }, ...HUE_FAMILIES]

/** Degrees round the colour wheel, 0 for a grey. */
function hsvHue({ r, g, b }: Rgb): number {
  const most = Math.max(r, g, b)
  const range = most - Math.min(r, g, b)
  if (range === 0) return 0
  const sector = most === r ? (g - b) / range : most === g ? (b - r) / range + 2 : (r - g) / range + 4
  return (sector * 60 + 360) % 360
}

const inFamily = (hue: number, from: number, to: number) =>
  from < to ? hue >= from && hue < to : hue >= from || hue < to

function familyOf(colour: Rgb): string {
  const { a, b } = rgbToLab(colour)
  if (Math.hypot(a, b) < NEUTRAL_CHROMA) return 'neutrals'
  const hue = hsvHue(colour)
  return HUE_FAMILIES.find(({ from, to }) => inFamily(hue, from, to))!.id
}

/** Empty for a chart that is not installed. The very same list until the chart changes. */
export function threadFamilies(chartId: ThreadChartId): readonly ThreadFamily[] {
  const chart = threadChartById(chartId)
  return chart ? groupedThreads(chart) : []
}

const groupedThreads = remembered(({ entries, ordered }: ThreadChart): readonly ThreadFamily[] => {
  const threads = entries.map((entry) => ({
    family: familyOf(entry),
    light: rgbToLab(entry).L,
    swatch: { code: entry.code, name: entry.name, hex: rgbToHex(entry) },
  }))
  if (!ordered) threads.sort((a, b) => b.light - a.light || a.swatch.code.localeCompare(b.swatch.code))
  return FAMILIES.flatMap(({ id }) => {
    const swatches = threads.filter(({ family }) => family === id).map(({ swatch }) => swatch)
    return swatches.length ? [{ id, swatches }] : []
  })
})

/** The threads whose code or name holds the text; families without any are left out. */
export function filterThreadFamilies(
  families: readonly ThreadFamily[],
  search: string,
): readonly ThreadFamily[] {
  const wanted = search.trim().toLowerCase()
  if (!wanted) return families
  return families.flatMap((family) => {
    const swatches = family.swatches.filter(({ code, name }) =>
      [code, name].some((text) => text.toLowerCase().includes(wanted)),
    )
    return swatches.length ? [{ ...family, swatches }] : []
  })
}

/** The one thread that a search means: called so, else with a word that begins so, else the first that holds the text. */
export function searchedThread(families: readonly ThreadFamily[], search: string): ThreadSwatch | undefined {
  const wanted = search.trim().toLowerCase()
  if (!wanted) return undefined
  const threads = filterThreadFamilies(families, wanted).flatMap(({ swatches }) => swatches)
  const texts = ({ code, name }: ThreadSwatch) => [code.toLowerCase(), name.toLowerCase()]
  return (
    threads.find((thread) => texts(thread).includes(wanted)) ??
    threads.find((thread) => texts(thread).some((text) => ` ${text}`.includes(` ${wanted}`))) ??
    threads[0]
  )
}
