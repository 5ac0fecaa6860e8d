// `npm run check:shades -- [--judged] COUNT FOLDER …`: drawings from collections, and what becomes of their colours in thread: how
// far they move, how much of them is seen in another hue, and which ones touch but get the same thread, so that one is gone.
import { parseArgs } from 'node:util'
import { drawingRegions } from '../../sidecar/pictures/drawings/parse-svg-regions'
import { defaultThreadChartSettings } from '../../src/shared/document/settings/thread-chart-settings'
import { boxHeight, boxWidth } from '../../src/shared/geometry/box'
import { ringArea } from '../../src/shared/geometry/ring'
import { threadChartById } from '../../src/shared/threads/charts'
import { hexToLab, hexToRgb, rgbToHex, rgbToOklab, seenDistance } from '../../src/shared/threads/colour'
import { artworkThreads } from '../../src/shared/tracing/artwork-threads'
import { colourContacts } from '../../src/shared/tracing/colour-contacts'
import { drawingBox, drawnArtwork } from '../../src/shared/tracing/drawn-regions'
import { collected } from '../artwork/collections'

/** Of the design, in document units. */
const LONGER_SIDE = 1000
/** Colours that are more alike are one to the eye. */
const TWO_COLOURS = 4
/** In Oklab: so far aside from its own hue, a colour is called by another name. Darker ones than this show none. */
const OTHER_HUE = 0.025
const DARK = 0.3

const { values, positionals } = parseArgs({
  options: { judged: { type: 'boolean', default: false } },
  allowPositionals: true,
})
const [count, ...folders] = positionals
const settings = { ...defaultThreadChartSettings(), chartId: 'quendleUniversal', autoMatch: true }
const chart = threadChartById(settings.chartId)!.entries.map(rgbToHex)
const distance = (one: string, other: string) => seenDistance(hexToLab(one), hexToLab(other))

/** How far the thread is beside the line from grey through the drawn colour. */
function besideHue(drawn: string, thread: string): number {
  const [p, q] = [drawn, thread].map((hex) => rgbToOklab(hexToRgb(hex)))
  if (p.L < DARK) return 0
  const chroma = Math.hypot(p.a, p.b)
  const along = chroma < OTHER_HUE / 2 ? 0 : Math.max(0, (p.a * q.a + p.b * q.b) / chroma)
  return Math.sqrt(Math.max(0, q.a ** 2 + q.b ** 2 - along ** 2))
}

const nearest = new Map<string, number>()
const otherHues = new Map<string, number>()
const sums = { area: 0, chart: 0, chosen: 0, otherHue: 0 }
let pairs = 0
let lost = 0
for (const { name, type, bytes } of collected(folders, values.judged ? 'judged' : 'tuned', Number(count))) {
  if (type !== 'svg') continue
  const { regions } = drawingRegions(bytes().toString())
  const box = drawingBox(regions)
  if (!box) continue
  const { shapes } = drawnArtwork(regions, box, LONGER_SIDE / Math.max(boxWidth(box), boxHeight(box)))
  const threads = artworkThreads(shapes, settings)
  const areas = shapes.filter(({ role }) => role === 'fill')
  const whole = areas.reduce((sum, { points }) => sum + ringArea(points), 0)
  for (const { hex, points } of areas) {
    const thread = threads.get(hex)!
    if (!nearest.has(hex)) nearest.set(hex, Math.min(...chart.map((entry) => distance(hex, entry))))
    const share = ringArea(points) / whole
    sums.area += share
    sums.chart += share * nearest.get(hex)!
    sums.chosen += share * distance(hex, thread)
    if (besideHue(hex, thread) < OTHER_HUE) continue
    sums.otherHue += share
    const change = `${hex} in ${thread}`
    otherHues.set(change, (otherHues.get(change) ?? 0) + share)
  }
  const contacts = colourContacts(shapes)
  for (const [one, others] of contacts) {
    for (const other of others) {
      if (one > other || distance(one, other) < TWO_COLOURS) continue
      pairs++
      if (threads.get(one) !== threads.get(other)) continue
      lost++
      console.log(`${name}: ${one} and ${other} in ${threads.get(one)}, of ${contacts.size} colours`)
    }
  }
}
const worst = [...otherHues].sort((a, b) => b[1] - a[1]).slice(0, 20)
console.log(`Other hues, the most first: ${worst.map(([change]) => change).join(', ')}`)
const mean = (sum: number) => (sum / sums.area).toFixed(2)
console.log(`The chart's nearest thread is ${mean(sums.chart)} away, the chosen one ${mean(sums.chosen)}`)
console.log(`${(100 * (sums.otherHue / sums.area)).toFixed(1)} % of the area is sewn in another hue`)
console.log(`${lost} of ${pairs} pairs share a thread`)
