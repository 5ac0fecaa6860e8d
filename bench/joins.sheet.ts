// `npm run sheet joins [-- WORD … --face NAME … --height MM … --columns N --scale N --marks --style satinBorder --puff]`: draws words with the thread between
// their letters, to judge by eye what is seen of it. With marks, thread that runs on is green and the way of a cut one red.
import { mkdirSync, writeFileSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas'
import { builtInFaces } from '../sidecar/lettering/faces/built-in-faces'
import { fileRuns } from '../sidecar/machine-files/read-stitch-file'
import { TEXT_SEW_STYLES } from '../src/shared/document/text-object'
import { boxHeight, boxWidth, pointsBox } from '../src/shared/geometry/box'
import { flatPoints } from '../src/shared/geometry/flat-points'
import type { Point } from '../src/shared/geometry/point'
import { layBlocks } from '../src/shared/machine-files/lay-blocks'
import { hexToRgb } from '../src/shared/threads/colour'
import { lettering, RESOURCES, type SewnWord, sewnWord } from './joins/sewn-word'
import { travelsOf } from './order/bare-travels'
import { drawThread } from './sewing/draw-thread'

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    face: { type: 'string', multiple: true, default: [''] },
    height: { type: 'string', multiple: true, default: ['12'] },
    columns: { type: 'string', default: '3' },
    scale: { type: 'string', default: '10' },
    marks: { type: 'boolean', default: false },
    style: { type: 'string', default: 'satinColumns' },
    puff: { type: 'boolean', default: false },
  },
})
/** Pixels a millimetre, for letters of 12 mm: larger ones are drawn smaller. */
const SCALE = Number(options.scale)
const MARGIN = 20
const words = positionals.length > 0 ? positionals : ['Embroidery']
const faces = Object.keys(builtInFaces(RESOURCES)).filter((face) =>
  options.face.some((name) => face.includes(name)),
)

interface Cell {
  readonly title: string
  readonly word: SewnWord
  readonly scale: number
  readonly width: number
  readonly height: number
}

const cells: Cell[] = []
for (const height of options.height.map(Number)) {
  for (const face of faces) {
    for (const text of words) {
      const word = await sewnWord(
        lettering(
          text.replaceAll('\\n', '\n'),
          face,
          height,
          TEXT_SEW_STYLES.find((style) => style === options.style),
        ),
        options.puff,
      )
      const box = pointsBox(word.shapes.flatMap(({ points }) => points))
      if (!box) continue
      const scale = (SCALE * 12) / Math.max(12, height) / 10
      const cuts = word.blocks.filter(({ lead_in }) => lead_in.kind === 'trim').length
      const title = `${face.replace('quendle://QDL-', '')} ${height} mm, ${cuts} cuts`
      const size = {
        width: boxWidth(box) * scale + 2 * MARGIN,
        height: boxHeight(box) * scale + 2 * MARGIN + 12,
      }
      cells.push({ title, word, scale, ...size })
    }
  }
}
const columns = Math.min(cells.length, Number(options.columns))
const width = Math.max(...cells.map((cell) => cell.width))
const rows = Array.from({ length: Math.ceil(cells.length / columns) }, (_, row) =>
  cells.slice(row * columns, (row + 1) * columns),
)
const heights = rows.map((row) => Math.max(...row.map((cell) => cell.height)))
const canvas = createCanvas(
  Math.ceil(width * columns),
  Math.ceil(heights.reduce((sum, height) => sum + height)),
)
const context = canvas.getContext('2d')
context.fillStyle = '#ece7dc'
context.fillRect(0, 0, canvas.width, canvas.height)
let top = 0
rows.forEach((row, i) => {
  for (const [column, cell] of row.entries()) draw(context, cell, column * width, top)
  top += heights[i]
})
mkdirSync('build/sheets', { recursive: true })
writeFileSync('build/sheets/joins.png', canvas.toBuffer('image/png'))
console.log('build/sheets/joins.png')

function draw(context: SKRSContext2D, { title, word, scale }: Cell, left: number, top: number): void {
  const box = pointsBox(word.shapes.flatMap(({ points }) => points))!
  context.save()
  context.translate(left + MARGIN, top + MARGIN + 12)
  context.fillStyle = '#777'
  context.font = '11px sans-serif'
  context.fillText(title, 0, -MARGIN)
  context.scale(scale, scale)
  context.translate(-box.minX, -box.minY)
  for (const { color, stitches } of fileRuns(layBlocks(word.blocks, { x: 0, y: 0 }))) {
    const { r: red, g: green, b: blue } = hexToRgb(color)
    drawThread(context, flatPoints(stitches), { red, green, blue })
  }
  if (options.marks) drawMarks(context, word)
  context.restore()
}

function drawMarks(context: SKRSContext2D, { blocks }: SewnWord): void {
  context.lineWidth = 2
  const line = (points: readonly Point[], colour: string) => {
    context.strokeStyle = colour
    context.beginPath()
    for (const { x, y } of points) context.lineTo(x, y)
    context.stroke()
  }
  for (const travel of travelsOf(blocks)) line(travel, '#20d060')
  blocks.forEach(({ lead_in, stitches }, i) => {
    if (lead_in.kind === 'trim') line([blocks[i - 1].stitches.at(-1)!, stitches[0]], '#ff3020')
  })
}
