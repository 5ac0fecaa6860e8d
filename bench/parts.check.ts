// `npm run check parts -- [--pictures] [--after=120] [--only=NAME,NUMBER] [--sheet] tuned|judged COUNT FOLDER …`: drawings from collections, and which
// of their flat areas have another colour in thread, or none. `--pictures` takes them as customers send them, as files of pixels.
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { parseArgs } from 'node:util'
import { type Canvas, createCanvas } from '@napi-rs/canvas'
import { browserPictures } from './artwork/browser-pictures'
import { collected, type Half } from './artwork/collections'
import { type LostPart, lostParts } from './artwork/lost-parts'
import { artworkInThread } from './palettes/in-thread'

const PIXELS_PER_MM = 6
const SIDE = 100 * PIXELS_PER_MM

const { values, positionals } = parseArgs({
  options: {
    pictures: { type: 'boolean', default: false },
    after: { type: 'string', default: '0' },
    only: { type: 'string', default: '' },
    sheet: { type: 'boolean', default: false },
  },
  allowPositionals: true,
})
const [half, count, ...folders] = positionals
if (!folders.length) throw new Error('Which folders? First say tuned or judged, and how many.')
const names = values.only.split(',')
const after = Number(values.after)
const folder = path.resolve('build/sheets/parts')
mkdirSync(folder, { recursive: true })
const browser = await browserPictures()
const sums = { artworks: 0, incomplete: 0, parts: 0, mm2: 0, threads: 0 }
for (const [i, item] of collected(folders, half as Half, after + Number(count)).entries()) {
  const number = `${i + 1}`
  if (i < after || item.type !== 'svg') continue
  if (!names.some((name) => item.name.includes(name) || name === number)) continue
  const found = await artworkInThread(item, {
    browser,
    side: SIDE,
    asPictureIn: values.pictures ? folder : undefined,
  })
  if (!found) continue
  const lost = lostParts(found.drawn, found.sewn, PIXELS_PER_MM)
  sums.artworks++
  sums.threads += found.threads
  sums.parts += lost.length
  if (lost.length) sums.incomplete++
  for (const { areaMm2 } of lost) sums.mm2 += areaMm2
  console.log(`${number} ${item.name}, ${found.threads} threads: ${lost.map(described).join(' | ')}`)
  if (values.sheet) {
    const picture = `${values.pictures ? 'picture' : 'drawing'}-${number}.png`
    writeFileSync(path.join(folder, picture), marked(found.drawn, found.sewn, lost).toBuffer('image/png'))
  }
}
browser.close()
console.log(
  `${sums.incomplete} of ${sums.artworks} artworks lack ${sums.parts} parts, ${sums.mm2.toFixed(0)} mm², with ` +
    `${(sums.threads / sums.artworks).toFixed(2)} threads each`,
)

function described({ areaMm2, drawn, sewn, distance }: LostPart): string {
  return `${areaMm2} mm² ${drawn}→${sewn} (${distance.toFixed(0)})`
}

/** The drawing and its threads, with a ring round what is lost. */
function marked(drawn: Canvas, sewn: Canvas, lost: readonly LostPart[]): Canvas {
  const { width, height } = drawn
  const sheet = createCanvas(2 * width, height)
  const context = sheet.getContext('2d')
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, sheet.width, height)
  context.drawImage(drawn, 0, 0)
  context.drawImage(sewn, width, 0)
  context.strokeStyle = '#ff00ff'
  context.lineWidth = 2
  for (const { x, y, areaMm2 } of lost) {
    const radius = (Math.sqrt(areaMm2 / Math.PI) + 1.5) * PIXELS_PER_MM
    for (const left of [0, width]) {
      context.beginPath()
      context.arc(left + x, y, radius, 0, 2 * Math.PI)
      context.stroke()
    }
  }
  return sheet
}
