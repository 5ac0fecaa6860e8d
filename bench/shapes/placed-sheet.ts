// `npm run sheet:placed [EVERY | SHAPE ...]`: every n-th shape of the library, or the named ones, as the application places
// them: with a border and without, clicked and dragged to several sizes. What the checks warn about stands below.
import { mkdirSync, writeFileSync } from 'node:fs'
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas'
import { drawThread } from '../../sidecar/sewing/sheet/draw-thread'
import { loadShapes } from '../../src/shape-library/library'
import type { LibraryShapeDef } from '../../src/shape-library/model'
import { boxHeight, boxWidth, pointsBox } from '../../src/shared/geometry/box'
import { threadRuns } from '../../src/shared/thread-look/thread-run'
import { checkedDesign, sewnHere } from '../checked-designs/check'
import { placedDesign, type Size } from './placed-design'

const CELL = 240
const TEXT = 14
const ROWS = 12
const SIZES: readonly Size[] = ['click', 40, 60, 80]
const THREAD = { red: 178, green: 34, blue: 52 }
const FOLDER = 'build/sheets'

const wanted = process.argv.slice(2)
const every = Number(wanted[0] ?? 200)
const library = await loadShapes()
const shapes = Number.isNaN(every)
  ? library.filter(({ id }) => wanted.includes(id))
  : library.filter((_, i) => i % every === Math.floor(every / 2))

mkdirSync(FOLDER, { recursive: true })
for (let first = 0; first < shapes.length; first += ROWS)
  drawPage(first / ROWS + 1, shapes.slice(first, first + ROWS))

function drawPage(page: number, shapes: readonly LibraryShapeDef[]): void {
  const canvas = createCanvas(2 * SIZES.length * CELL, shapes.length * (CELL + TEXT))
  const context = canvas.getContext('2d')
  context.fillStyle = '#f4f1ea'
  context.fillRect(0, 0, canvas.width, canvas.height)
  shapes.forEach((shape, row) => {
    SIZES.forEach((size, column) => {
      for (const border of [false, true]) {
        context.save()
        context.translate((2 * column + Number(border)) * CELL, row * (CELL + TEXT))
        drawPlaced(context, shape, size, border)
        context.restore()
      }
    })
  })
  const file = `${FOLDER}/placed-${page}.png`
  writeFileSync(file, canvas.toBuffer('image/png'))
  console.log(file)
}

function drawPlaced(context: SKRSContext2D, shape: LibraryShapeDef, size: Size, border: boolean): void {
  const design = placedDesign(shape, size, { stitch: 'fill', border })
  const box = pointsBox(design.shapes.flatMap(({ points }) => points))!
  const longer = Math.max(boxWidth(box), boxHeight(box))
  const codes = checkedDesign(design).findings.map(({ code, severity }) =>
    severity === 'info' ? `(${code})` : code,
  )
  context.fillStyle = codes.some((code) => !code.startsWith('(')) ? '#c00' : '#333'
  context.fillText(
    `${shape.id} ${Math.round(longer / 10)} mm ${[...new Set(codes)].join(' ')}`,
    4,
    11,
    CELL - 8,
  )
  context.translate(CELL / 2, TEXT + CELL / 2)
  const scale = (CELL - 30) / longer
  context.scale(scale, scale)
  context.translate(-(box.minX + box.maxX) / 2, -(box.minY + box.maxY) / 2)
  for (const { stitches } of sewnHere(design).objects)
    for (const { needles } of threadRuns(stitches)) drawThread(context, needles, THREAD)
}
