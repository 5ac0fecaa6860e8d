// `npm run check:shades -- [--judged] [--pictures] [--after=120] COUNT FOLDER …`: drawings from collections, and what becomes of their
// colours in thread: how far they move, and which ones touch but get the same thread, or look turned round. `--pictures` takes
// them as customers send them, as files of pixels.
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { parseArgs } from 'node:util'
import { type Canvas, createCanvas, loadImage } from '@napi-rs/canvas'
import { vectorizeRegions } from '../../sidecar/pictures/borders/vectorize-regions'
import { segmentImage } from '../../sidecar/pictures/colours/segment-image'
import { drawingRegions } from '../../sidecar/pictures/drawings/parse-svg-regions'
import { defaultThreadChartSettings } from '../../src/shared/document/settings/thread-chart-settings'
import { boxHeight, boxWidth } from '../../src/shared/geometry/box'
import { threadChartById } from '../../src/shared/threads/charts'
import { hexToLab, hexToRgb, rgbToHex, rgbToOklab, seenDistance } from '../../src/shared/threads/colour'
import { artworkThreads } from '../../src/shared/tracing/artwork-threads'
import { assignColorRoles, backgroundColour } from '../../src/shared/tracing/colour-roles'
import { drawingBox, drawnArtwork } from '../../src/shared/tracing/drawn-regions'
import { DEFAULT_PIPELINE_PARAMS } from '../../src/shared/tracing/pipeline-params'
import { pipelineTraceFields } from '../../src/shared/tracing/trace-fields'
import type { TracedRegion } from '../../src/shared/tracing/traced-picture'
import { browserPictures } from '../artwork/browser-pictures'
import { asPicture, type Collected, collected, DRAWN_SIDE, onWhite } from '../artwork/collections'
import { drawnBox } from '../artwork/drawn-box'
import { drawRegions } from '../artwork/trace'
import { type SeenTone, seenTones } from './seen-tones'

const FINISHED_MM = 100
/** Pixels of the pictures that are compared. */
const SIDE = 400
/** In Oklab: so far aside from its own hue, a colour is called by another name. Darker ones than this show none. */
const OTHER_HUE = 0.025
const DARK = 0.3
const WORST = 20
/** Of more than the last ones of these everybody sees that the colour is another. */
const FAR = [2, 3, 4]

const { values, positionals } = parseArgs({
  options: {
    judged: { type: 'boolean', default: false },
    pictures: { type: 'boolean', default: false },
    after: { type: 'string', default: '0' },
  },
  allowPositionals: true,
})
const [count, ...folders] = positionals
const settings = { ...defaultThreadChartSettings(), chartId: 'quendleUniversal', autoMatch: true }
const chart = threadChartById(settings.chartId)!.entries.map((entry) => hexToLab(rgbToHex(entry)))
const after = Number(values.after)
const items = collected(folders, values.judged ? 'judged' : 'tuned', after + Number(count)).slice(after)
const browser = await browserPictures()
const folder = path.resolve('build/sheets/shades')
mkdirSync(folder, { recursive: true })

const sums = { area: 0, chart: 0, chosen: 0, otherHue: 0, designs: 0, threads: 0 }
const far = FAR.map(() => 0)
const worst: { readonly name: string; readonly tone: SeenTone; readonly seen: number }[] = []
let contacts = 0
const losses = { 'one thread': 0, 'turned round': 0, 'another tint': 0 }
for (const [i, item] of items.entries()) {
  if (item.type !== 'svg') continue
  const pair = await shownAndSewn(item)
  if (!pair) continue
  const name = `${after + i + 1} ${item.name}`
  const found = seenTones(...pair)
  contacts += found.contacts
  sums.designs++
  sums.threads += new Set(found.tones.map(({ sewn }) => sewn)).size
  for (const tone of found.tones) {
    const { drawn, sewn, share, distance } = tone
    const lab = hexToLab(drawn)
    sums.area += share
    sums.chart += share * Math.min(...chart.map((thread) => seenDistance(lab, thread)))
    sums.chosen += share * distance
    FAR.forEach((limit, i) => {
      if (distance > limit) far[i] += share
    })
    if (besideHue(drawn, sewn) >= OTHER_HUE) sums.otherHue += share
    worst.push({ name, tone, seen: Math.sqrt(share) * distance })
  }
  for (const { colours, loss } of found.lost) {
    losses[loss]++
    console.log(`${name}: ${loss}, ${colours.map(described).join(' beside ')}`)
  }
}
browser.close()
worst.sort((a, b) => b.seen - a.seen)
for (const { name, tone } of worst.slice(0, WORST)) console.log(`${name}: ${described(tone)}`)
/** How far so much of the area moves at most; white mostly is the page. */
const farthestOf = (part: number) => {
  const byDistance = worst
    .map(({ tone }) => tone)
    .filter(({ drawn }) => drawn !== '#ffffff')
    .sort((a, b) => a.distance - b.distance)
  let left = part * byDistance.reduce((sum, { share }) => sum + share, 0)
  return byDistance
    .find(({ share }) => {
      left -= share
      return left <= 0
    })
    ?.distance.toFixed(2)
}
console.log(
  `Of what isn't white, half is ${farthestOf(0.5)} away at most, three quarters ${farthestOf(0.75)}, 95 % ${farthestOf(0.95)}`,
)
const mean = (sum: number) => (sum / sums.area).toFixed(2)
console.log(`The chart's nearest thread is ${mean(sums.chart)} away, the chosen one ${mean(sums.chosen)}`)
const percent = (sum: number) => `${(100 * (sum / sums.area)).toFixed(1)} %`
console.log(`Farther than ${FAR.join(', ')} are ${far.map(percent).join(', ')} of the area`)
console.log(`${percent(sums.otherHue)} of the area is sewn in another hue`)
console.log(`A design has ${(sums.threads / sums.designs).toFixed(2)} threads`)
console.log(
  `Of ${contacts} pairs that touch, ${losses['one thread']} share a thread, ${losses['turned round']} are turned round, ` +
    `${losses['another tint']} differ in another tint`,
)

function described({ drawn, sewn, share, distance }: SeenTone): string {
  return `${drawn} in ${sewn} (${distance.toFixed(1)} away, ${(100 * share).toFixed(1)} %)`
}

/** How far the thread is beside the line from grey through the drawn colour. */
function besideHue(drawn: string, thread: string): number {
  const [p, q] = [drawn, thread].map((hex) => rgbToOklab(hexToRgb(hex)))
  if (p.L < DARK) return 0
  const chroma = Math.hypot(p.a, p.b)
  const along = chroma < OTHER_HUE / 2 ? 0 : Math.max(0, (p.a * q.a + p.b * q.b) / chroma)
  return Math.sqrt(Math.max(0, q.a ** 2 + q.b ** 2 - along ** 2))
}

/** The drawing as the web shows it, and what is made of it, or of a picture of it. */
async function shownAndSewn(item: Collected): Promise<[Canvas, Canvas] | null> {
  const png = await browser.drawn(item.bytes(), DRAWN_SIDE)
  const drawn = onWhite(await loadImage(png), SIDE / DRAWN_SIDE)
  const sewn = values.pictures ? await ofPicture(item, png, drawn) : ofDrawing(item.bytes().toString(), drawn)
  return sewn && [drawn, sewn]
}

function ofDrawing(svg: string, drawn: Canvas): Canvas | null {
  const { regions } = drawingRegions(svg)
  const box = drawingBox(regions)
  const place = drawnBox(svg, drawn)
  if (!box || !place) return null
  const { shapes } = drawnArtwork(regions, box, (FINISHED_MM * 10) / Math.max(boxWidth(box), boxHeight(box)))
  const scale = Math.max(boxWidth(place), boxHeight(place)) / (FINISHED_MM * 10)
  return inThread(shapes, drawn, '#ffffff', { left: place.minX, top: place.minY, scale })
}

async function ofPicture(item: Collected, png: Buffer, drawn: Canvas): Promise<Canvas> {
  const { type, bytes } = await asPicture(item, png)
  const file = path.join(folder, `picture.${type}`)
  writeFileSync(file, bytes)
  const { width, height } = await loadImage(bytes)
  const { colors } = await segmentImage({ image_path: file, max_colors: DEFAULT_PIPELINE_PARAMS.maxColors })
  const { shapes } = await vectorizeRegions({
    image_path: file,
    color_roles: assignColorRoles(colors),
    ...pipelineTraceFields(DEFAULT_PIPELINE_PARAMS, { width, height, finishedMm: FINISHED_MM }),
  })
  const cloth = backgroundColour(colors) ?? '#ffffff'
  return inThread(shapes, drawn, cloth, { left: 0, top: 0, scale: drawn.width / width })
}

/** Flat, at the size of the drawing. */
function inThread(
  shapes: readonly TracedRegion[],
  { width, height }: Canvas,
  cloth: string,
  { left, top, scale }: { readonly left: number; readonly top: number; readonly scale: number },
): Canvas {
  const threads = artworkThreads(shapes, settings)
  const canvas = createCanvas(width, height)
  const context = canvas.getContext('2d')
  context.fillStyle = cloth
  context.fillRect(0, 0, width, height)
  context.translate(left, top)
  context.lineWidth = (SIDE / FINISHED_MM) * 0.4
  const dyed = shapes.map((shape) => ({ ...shape, hex: threads.get(shape.hex) ?? shape.hex }))
  drawRegions(context, dyed, scale)
  return canvas
}
