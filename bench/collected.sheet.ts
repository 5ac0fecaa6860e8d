// `npm run sheet collected -- [--mm=50] [--after=120] [--only=NAME,NUMBER] [--side=256] pictures|drawings tuned|judged COUNT FOLDER …`:
// artwork from collections beside what the application sews of it with nobody to help, in numbered pairs, with what is lost of each
// and what the checks say. `--after` leaves out those that were looked at before.
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { parseArgs } from 'node:util'
import { type Canvas, createCanvas, loadImage } from '@napi-rs/canvas'
import { stopSidecar } from '../src/main/engine'
import { despiteCrashes } from '../src/main/engine/despite-crashes'
import { browserPictures } from './artwork/browser-pictures'
import { asPicture, collected, DRAWN_SIDE, type Half } from './artwork/collections'
import { type Pair, sewnArtwork } from './artwork/sewn-artwork'
import { startEngine } from './beside-engine'

const GAP = 5
const COLUMNS = 3
const PAIRS_ON_SHEET = 15
/** The roughest of all have a sheet of their own. */
const WORST_EDGES = 30

const { values, positionals } = parseArgs({
  options: {
    mm: { type: 'string', default: '100' },
    after: { type: 'string', default: '0' },
    only: { type: 'string', default: '' },
    side: { type: 'string', default: '256' },
  },
  allowPositionals: true,
})
const [kind, half, count, ...folders] = positionals
if (!folders.length)
  throw new Error('Which folders? First say pictures or drawings, tuned or judged, and how many.')
const finishedMm = Number(values.mm)
const after = Number(values.after)
const cell = Number(values.side)
const names = values.only.split(',')
const sheetName = `${kind}-${half}-${finishedMm}${after ? `-after-${after}` : ''}`
const folder = path.resolve('build/sheets/collected')
mkdirSync(folder, { recursive: true })
startEngine()
const browser = await browserPictures()
const pairs: (Pair & { readonly number: number })[] = []
const rough: { readonly wanderMm: number; readonly pair: Pair; readonly number: number }[] = []
const found = new Map<string, number>()
let silent = 0
for (const [i, item] of collected(folders, half as Half, after + Number(count)).entries()) {
  if (i < after || !names.some((name) => item.name.includes(name) || name === `${i + 1}`)) continue
  const name = `${i + 1} ${item.name}`
  try {
    const bytes = item.bytes()
    const png = item.type === 'svg' ? await browser.drawn(bytes, DRAWN_SIDE) : bytes
    const file = kind === 'pictures' ? await asPicture(item, png) : { type: item.type, bytes }
    const clean = await loadImage(png)
    const shown = kind === 'pictures' ? await loadImage(file.bytes) : clean
    const place = path.join(folder, `${sheetName}-${i + 1}.${file.type}`)
    const { pair, report, findings, sentences, roughest } = await despiteCrashes(() =>
      sewnArtwork(file, shown, place, { side: cell, finishedMm, clean }),
    )
    pairs.push({ ...pair, number: i + 1 })
    if (roughest) rough.push({ ...roughest, number: i + 1 })
    if (!findings.length) silent++
    for (const code of findings) found.set(code, (found.get(code) ?? 0) + 1)
    console.log(`${name}: ${report}`)
    if (values.only) for (const sentence of sentences) console.log(`    ${sentence}`)
  } catch (error) {
    console.log(`${name}: FAILED ${(error as Error).message}`)
    pairs.push({ drawn: createCanvas(cell, cell), sewn: null, number: i + 1 })
  }
}
for (let from = 0; from < pairs.length; from += PAIRS_ON_SHEET) {
  const file = path.join(folder, `${sheetName}-sheet-${from / PAIRS_ON_SHEET + 1}.png`)
  writeFileSync(file, sheetOf(pairs.slice(from, from + PAIRS_ON_SHEET)).toBuffer('image/png'))
  console.log(file)
}
const worstEdges = rough.sort((a, b) => b.wanderMm - a.wanderMm).slice(0, WORST_EDGES)
writeFileSync(
  path.join(folder, `${sheetName}-edges.png`),
  sheetOf(worstEdges.map(({ pair, number }) => ({ ...pair, number }))).toBuffer('image/png'),
)
console.log(`${silent} of ${pairs.length} without findings`)
console.log([...found].map(([code, designs]) => `${code}: ${designs} designs`).join(', '))
browser.close()
await stopSidecar()

function sheetOf(numbered: typeof pairs): Canvas {
  const rows = Math.ceil(numbered.length / COLUMNS)
  const sheet = createCanvas(COLUMNS * (2 * cell + 2 * GAP), rows * (cell + GAP))
  const context = sheet.getContext('2d')
  context.fillStyle = '#8a8f98'
  context.fillRect(0, 0, sheet.width, sheet.height)
  context.font = 'bold 18px sans-serif'
  for (const [i, { drawn, sewn, number }] of numbered.entries()) {
    const left = (i % COLUMNS) * (2 * cell + 2 * GAP) + GAP
    const top = Math.floor(i / COLUMNS) * (cell + GAP) + GAP / 2
    context.drawImage(drawn, left, top)
    if (sewn) context.drawImage(sewn, left + cell, top)
    context.fillStyle = '#000000'
    context.fillRect(left, top, context.measureText(`${number}`).width + 8, 21)
    context.fillStyle = '#ffffff'
    context.fillText(`${number}`, left + 4, top + 17)
  }
  return sheet
}
