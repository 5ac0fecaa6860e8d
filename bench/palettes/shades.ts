// `npm run check:shades -- [--judged] [--pictures] [--after=120] COUNT FOLDER …`: drawings from collections, and what becomes of their
// colours in thread: how far they move, and which ones touch but get the same thread, or look turned round. `--pictures` takes
// them as customers send them, as files of pixels.
import { mkdirSync } from 'node:fs'
import path from 'node:path'
import { parseArgs } from 'node:util'
import type { Canvas } from '@napi-rs/canvas'
import { threadChartById } from '../../src/shared/threads/charts'
import { hexToLab, hexToRgb, rgbToHex, rgbToOklab, seenDistance } from '../../src/shared/threads/colour'
import { browserPictures } from '../artwork/browser-pictures'
import { collected } from '../artwork/collections'
import { type ArtworkInThread, artworkInThread, CHART } from './in-thread'
import { type SeenTone, seenTones } from './seen-tones'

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
const chart = threadChartById(CHART.chartId)!.entries.map((entry) => hexToLab(rgbToHex(entry)))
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
  const shown = await artworkInThread(item, {
    browser,
    side: SIDE,
    asPictureIn: values.pictures ? folder : undefined,
  })
  if (!shown) continue
  const name = `${after + i + 1} ${item.name}`
  const found = seenTones(shown.drawn, onCloth(shown))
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

/** What isn't sewn has the colour that was taken for the page. */
function onCloth({ sewn, cloth }: ArtworkInThread): Canvas {
  const context = sewn.getContext('2d')
  context.resetTransform()
  context.globalCompositeOperation = 'destination-over'
  context.fillStyle = cloth
  context.fillRect(0, 0, sewn.width, sewn.height)
  return sewn
}
