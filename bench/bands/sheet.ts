// `npm run sheet:bands [-- borders | lines | columns | letters … --every N]`: sews satins on lines that weren't drawn for
// them, prints how well they follow, and draws the worst of each fault. It takes a sample; `--every 1` takes them all.
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { parseArgs } from 'node:util'
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas'
import { drawThread } from '../../sidecar/sewing/sheet/draw-thread'
import { boxCentre, boxExpanded, boxHeight, boxWidth, pointsBox } from '../../src/shared/geometry/box'
import { flatPoints } from '../../src/shared/geometry/flat-points'
import { bareCloth } from './bare-cloth'
import { letterColumns } from './letters'
import { type Band, type BandFigures, bandFigures } from './measure'
import { borderSamples, columnSamples, lineSamples, type Sample } from './samples'

const GROUPS: Record<string, { samples: () => Sample[] | Promise<Sample[]>; every: number }> = {
  borders: { samples: borderSamples, every: 197 },
  lines: { samples: lineSamples, every: 7 },
  columns: { samples: columnSamples, every: 7 },
}
const LETTERS_MM = [25, 60]

interface Measured extends BandFigures {
  /** Cloth that shows between the stitches, in square millimetres. */
  bareMm2: number
}

/** What each picture shows, the worst first. */
const FAULTS: Record<string, (figures: Measured) => number> = {
  lost: ({ lost, places }) => lost / places,
  narrow: ({ narrow, quiet }) => (quiet ? narrow / quiet : 0),
  outside: ({ outsideMm }) => outsideMm,
  bare: ({ bareMm2 }) => bareMm2,
  crowded: ({ fullest }) => (fullest > CROWDED ? fullest : 0),
}
/** More needle points than this in a circle of 1 mm are many, and more than the second number a fault. */
const CROWDED = 8
const TOO_CROWDED = 12

const SHOWN = 12
const CELL = 480
const THREAD = { red: 40, green: 66, blue: 120 }
const folder = path.resolve('build/sheets')
mkdirSync(folder, { recursive: true })

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: { every: { type: 'string' } },
})
for (const name of positionals.length > 0 ? positionals : [...Object.keys(GROUPS), 'letters']) {
  if (name === 'letters') reportLetters()
  else await measureGroup(name)
}

async function measureGroup(name: string): Promise<void> {
  const { samples, every } = GROUPS[name]
  const step = Number(options.every ?? every)
  const found: { sample: Sample; figures: Measured }[] = []
  for (const sample of (await samples()).filter((_, i) => i % step === 0)) {
    try {
      const band = sample.band()
      if (band) found.push({ sample, figures: { ...bandFigures(band), bareMm2: bareCloth(band) } })
    } catch (error) {
      console.log(`${sample.name} fails: ${(error as Error).message}`)
    }
  }
  report(
    name,
    found.map(({ figures }) => figures),
  )
  for (const [fault, measure] of Object.entries(FAULTS)) {
    const worst = found
      .filter(({ figures }) => measure(figures) > 0)
      .sort((one, other) => measure(other.figures) - measure(one.figures))
      .slice(0, SHOWN)
      .map(({ sample, figures }) => ({
        label: `${sample.name}: ${measure(figures).toFixed(2)}`,
        band: sample.band()!,
      }))
    if (worst.length > 0) draw(path.join(folder, `bands-${name}-${fault}.png`), worst)
  }
}

function percent(part: number, whole: number): string {
  return `${((100 * part) / (whole || 1)).toFixed(3)} %`
}

function crowding(all: readonly { fullest: number }[]): string {
  const over = (limit: number) => percent(all.filter(({ fullest }) => fullest > limit).length, all.length)
  const most = all.reduce((most, { fullest }) => Math.max(most, fullest), 0)
  return `over ${CROWDED}: ${over(CROWDED)}, over ${TOO_CROWDED}: ${over(TOO_CROWDED)}, most ${most}`
}

function report(name: string, all: readonly Measured[]): void {
  const sum = (of: (figures: Measured) => number) => all.reduce((total, figures) => total + of(figures), 0)
  const quiet = sum((one) => one.quiet)
  const places = sum((one) => one.places)
  const metres = sum(({ lengthMm }) => lengthMm) / 1000
  const lost = all.map((one) => one.lost / one.places)
  console.log(`
${name}: ${all.length}
  line that no stitch crosses           ${percent(
    sum((one) => one.lost),
    places,
  )}
  line without thread near it           ${percent(
    sum((one) => one.bare),
    places,
  )}
  satins that lose more than 5 %        ${lost.filter((share) => share > 0.05).length}, the worst ${percent(Math.max(...lost), 1)}
  calm places too narrow, too wide      ${percent(
    sum((one) => one.narrow),
    quiet,
  )}, ${percent(
    sum((one) => one.wide),
    quiet,
  )}
  calm places where stitches lean       ${percent(
    sum((one) => one.leaning),
    quiet,
  )}
  thread outside, mm a metre            ${(sum((one) => one.outsideMm) / metres).toFixed(2)}
  bare cloth inside, mm² a metre        ${(sum((one) => one.bareMm2) / metres).toFixed(4)}
  needle points in a circle of 1 mm     ${crowding(all)}`)
}

function reportLetters(): void {
  for (const height of LETTERS_MM) {
    const columns = letterColumns(height)
    const worst = columns.reduce((one, other) => (other.fullest > one.fullest ? other : one))
    console.log(`
letters of ${height} mm: ${columns.length} columns
  needle points in a circle of 1 mm     ${crowding(columns)}: ${worst.name}`)
  }
}

function draw(file: string, bands: readonly { label: string; band: Band }[]): void {
  const columns = Math.min(4, bands.length)
  const canvas = createCanvas(columns * CELL, Math.ceil(bands.length / columns) * CELL)
  const context = canvas.getContext('2d')
  context.fillStyle = '#ece7dc'
  context.fillRect(0, 0, canvas.width, canvas.height)
  bands.forEach(({ label, band }, i) => {
    context.save()
    context.translate((i % columns) * CELL, Math.floor(i / columns) * CELL)
    drawBand(context, label, band)
    context.restore()
  })
  writeFileSync(file, canvas.toBuffer('image/png'))
  console.log(file)
}

function drawBand(context: SKRSContext2D, label: string, { line, half, needles }: Band): void {
  context.fillStyle = '#333'
  context.font = '13px sans-serif'
  context.fillText(label, 8, 16, CELL - 16)
  const box = boxExpanded(pointsBox([...line, ...needles])!, half)
  const scale = (CELL - 30) / Math.max(boxWidth(box), boxHeight(box))
  const { x, y } = boxCentre(box)
  context.translate(CELL / 2, CELL / 2 + 10)
  context.scale(scale, scale)
  context.translate(-x, -y)
  drawThread(context, flatPoints(needles), THREAD)
  context.beginPath()
  for (const point of line) context.lineTo(point.x, point.y)
  context.lineWidth = 1 / scale
  context.strokeStyle = '#f44'
  context.stroke()
}
