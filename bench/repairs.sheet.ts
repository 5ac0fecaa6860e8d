// `npm run sheet repairs`: draws every damaged design before and after its repair, to judge by eye.
import { mkdirSync, writeFileSync } from 'node:fs'
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas'
import type { Shape } from '../src/shared/document/shape'
import { isRegionShape } from '../src/shared/document/shape-types'
import { type Box, boxCentre, boxExpanded, boxHeight, boxWidth, pointsBox } from '../src/shared/geometry/box'
import { sewnOutline, sewnPath } from '../src/shared/outlines/shape-outline'
import { changedShapeIds } from '../src/shared/repairs/change'
import { hexToRgb } from '../src/shared/threads/colour'
import { DAMAGED_DESIGNS } from './repairs/damaged-designs'
import { repairDesign, stitchRuns } from './repairs/repair-design'
import { drawThread } from './sewing/draw-thread'

const folder = 'build/sheets'
const PICTURE = 300
const CAPTION = 34
const PAIRS_A_ROW = 3
const PAIRS_A_SHEET = 15
const size = PICTURE - 6
const scaleOf = (box: Box) => size / Math.max(boxWidth(box), boxHeight(box))

mkdirSync(folder, { recursive: true })
for (let from = 0; from < DAMAGED_DESIGNS.length; from += PAIRS_A_SHEET) {
  const rows = DAMAGED_DESIGNS.slice(from, from + PAIRS_A_SHEET)
  const canvas = createCanvas(
    PAIRS_A_ROW * (2 * PICTURE + 20),
    Math.ceil(rows.length / PAIRS_A_ROW) * (PICTURE + CAPTION),
  )
  const context = canvas.getContext('2d')
  context.fillStyle = '#fff'
  context.fillRect(0, 0, canvas.width, canvas.height)
  for (const [i, { tool, what, sheet, selected = 1, covered = 0 }] of rows.entries()) {
    const { design } = sheet()
    const { shapes } = design
    const count = shapes.length - covered
    const selection = selected ? shapes.slice(count - selected, count).map(({ id }) => id) : []
    const { answer, design: repaired } = await repairDesign(tool, design, selection)
    const ids = new Set([...selection, ...changedShapeIds(answer.changes), ...(answer.touched ?? [])])
    const own = shapes.filter(({ id }) => ids.has(id))
    const box = boxExpanded(pointsBox((own.length ? own : shapes).flatMap(({ points }) => points))!, 25)
    const [x, y] = [(i % PAIRS_A_ROW) * (2 * PICTURE + 20), Math.floor(i / PAIRS_A_ROW) * (PICTURE + CAPTION)]
    context.fillStyle = '#222'
    context.font = '600 13px sans-serif'
    context.fillText(`${tool}: ${what}`, x + 4, y + 14, 2 * PICTURE)
    context.font = '11px sans-serif'
    context.fillText(answer.report || `REFUSED: ${answer.reason}`, x + 4, y + 28, 2 * PICTURE)
    drawDesign(context, shapes, box, x, y + CAPTION)
    drawDesign(context, repaired.shapes, box, x + PICTURE, y + CAPTION)
    if (tool !== 'capFrameCenterer') continue
    drawOrder(context, shapes, box, x, y + CAPTION)
    drawOrder(context, repaired.shapes, box, x + PICTURE, y + CAPTION)
  }
  const file = `${folder}/repairs-${from / PAIRS_A_SHEET + 1}.png`
  writeFileSync(file, canvas.toBuffer('image/png'))
  console.log(file)
}

/** The place of each object in the sewing order. */
function drawOrder(context: SKRSContext2D, shapes: readonly Shape[], box: Box, x: number, y: number): void {
  const [scale, middle] = [scaleOf(box), boxCentre(box)]
  context.fillStyle = '#fff'
  context.font = '600 16px sans-serif'
  context.textAlign = 'center'
  for (const [at, { points }] of shapes.entries()) {
    const centre = boxCentre(pointsBox(points)!)
    const left = x + size / 2 + (centre.x - middle.x) * scale
    context.fillText(String(at + 1), left, y + size / 2 + (centre.y - middle.y) * scale + 6)
  }
  context.textAlign = 'start'
}

function drawDesign(context: SKRSContext2D, shapes: readonly Shape[], box: Box, x: number, y: number): void {
  const [scale, middle] = [scaleOf(box), boxCentre(box)]
  context.save()
  context.beginPath()
  context.rect(x, y, size, size)
  context.clip()
  context.fillStyle = '#e9e4da'
  context.fillRect(x, y, size, size)
  context.translate(x + size / 2, y + size / 2)
  context.scale(scale, scale)
  context.translate(-middle.x, -middle.y)
  const runs = stitchRuns(shapes)
  for (const { id, color } of shapes) {
    const { r, g, b } = hexToRgb(color)
    const run = runs[id]
    if (!run) continue
    for (const needles of [run.body, run.border]) drawThread(context, needles, { red: r, green: g, blue: b })
  }
  context.lineWidth = 1.2 / scale
  context.strokeStyle = '#000'
  for (const shape of shapes) {
    const closed = isRegionShape(shape.type)
    context.beginPath()
    for (const point of closed ? sewnOutline(shape) : sewnPath(shape)) context.lineTo(point.x, point.y)
    if (closed) context.closePath()
    context.stroke()
  }
  context.restore()
}
