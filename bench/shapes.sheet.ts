// `npm run sheet shapes [SECTION ... | SHAPE ...]`: draws the shapes of the library as they look in the panel, with their
// parts in different colours, and sewn at 40 mm with the settings of a new object. Faulty ones stand in a red frame.
import { createCanvas, Path2D, type SKRSContext2D } from '@napi-rs/canvas'
import { sewObject } from '../sidecar/sewing/sew-object'
import { iconPath } from '../src/renderer/shape-icons/icon-path'
import { type PlacedObject, placedObjects } from '../src/renderer/tools/place-shape/placed-objects'
import type { PlacedOutline } from '../src/renderer/tools/place-shape/placement'
import type { LibraryShapeDef } from '../src/shape-library/model'
import { defaultSewAttributes } from '../src/shared/document/settings/sew-attributes'
import type { Shape } from '../src/shared/document/shape'
import { smoothCurvedOutline } from '../src/shared/geometry/curved-outline'
import type { Point } from '../src/shared/geometry/point'
import { UNITS_PER_MM } from '../src/shared/geometry/units'
import { shapeSections } from '../src/shared/shape-library/section-texts'
import { threadRuns } from '../src/shared/thread-look/thread-run'
import { CLOTH, writeSheet } from './contact-sheet'
import { drawThread } from './sewing/draw-thread'
import { qualityFaults, sewingQuality } from './sewing/quality'
import { drawingFaults } from './shapes/drawing-faults'
import { namedSections } from './shapes/named-sections'

const CELL = { width: 400, height: 190 }
/** The size for which shapes are drawn. */
const SIZE_MM = 40
const HALF = (SIZE_MM * UNITS_PER_MM) / 2
const BOX = { centre: { x: 0, y: 0 }, halfWidth: HALF, halfHeight: HALF }
const WIDE_BOX = { ...BOX, halfHeight: HALF * (0.8 / 1.3) }
const NEW_OBJECTS = {
  next: { stitch: 'fill', border: true },
  splitsBorder: false,
  cornerRadiusMm: 3,
} as const
/** Pixels for a document unit. */
const SCALE = 0.4
const ICON = 20
const COLOURS = ['#c8553d', '#2a6f97', '#588157', '#e09f3e', '#7b2d8b', '#4a4e69', '#bc4b51', '#1b998b']
const THREAD = '#b22234'

for (const { id, shapes } of await namedSections(process.argv.slice(2))) {
  console.log(`${shapeSections.sections[id]} · ${shapes.length}`)
  await writeSheet(`shapes-${id}`, shapes, { ...CELL, columns: 4, most: 32 }, drawCell)
}

function drawCell(context: SKRSContext2D, shape: LibraryShapeDef): void {
  const faults = drawingFaults(shape)
  context.fillStyle = '#333'
  context.font = '12px sans-serif'
  context.fillText(`${shape.id} · ${shape.label}`, 8, 15, CELL.width - 16)
  if (faults.length > 0) {
    console.log(`  ${shape.id}: ${faults.join(', ')}`)
    context.lineWidth = 3
    context.strokeStyle = '#e00'
    context.strokeRect(3, 3, CELL.width - 6, CELL.height - 6)
  }
  let objects: PlacedObject[]
  try {
    objects = placedObjects(shape, shape.wide ? WIDE_BOX : BOX, NEW_OBJECTS)
  } catch {
    return
  }
  const { minSizeMm = 0 } = shape
  if (minSizeMm > SIZE_MM) console.log(`  ${shape.id}: details too fine for less than ${minSizeMm} mm`)
  const at = (x: number, scale: number, draw: () => void) => {
    context.save()
    context.translate(x, 104)
    context.scale(scale, scale)
    draw()
    context.restore()
  }
  at(88, SCALE, () =>
    objects.forEach((outline, i) => {
      fill(context, outline, COLOURS[i % COLOURS.length], 0.85)
    }),
  )
  drawIcon(context, shape)
  at(312, SCALE, () => {
    const faults = objects.flatMap((object) => sew(context, object))
    const measures = new Set(faults.map((fault) => fault.split(' ')[0]))
    if (measures.size > 0) console.log(`  ${shape.id} sews with faults: ${[...measures].join(', ')}`)
  })
}

/** As in the panel, and below it three times as large, each pixel a square. */
function drawIcon(context: SKRSContext2D, shape: LibraryShapeDef): void {
  const canvas = createCanvas(ICON, ICON)
  const icon = canvas.getContext('2d')
  icon.fillStyle = CLOTH
  icon.fillRect(0, 0, ICON, ICON)
  icon.scale(ICON / 16, ICON / 16)
  const path = new Path2D(iconPath(shape))
  icon.strokeStyle = '#222'
  icon.lineWidth = 0.7
  icon.lineJoin = 'round'
  icon.stroke(path)
  icon.fillStyle = '#2224'
  if (!shape.open) icon.fill(path, 'evenodd')
  context.drawImage(canvas, 190, 50)
  context.imageSmoothingEnabled = false
  context.drawImage(canvas, 170, 90, 3 * ICON, 3 * ICON)
}

function fill(context: SKRSContext2D, outline: PlacedOutline, colour: string, alpha: number): void {
  const { type, points, holes = [], cornerNodes, holeCornerNodes } = outline
  const isLine = type === 'runningPattern'
  const smooth = (ring: readonly Point[], corners?: readonly number[]) =>
    type === 'straightBlock' ? ring : smoothCurvedOutline(ring, !isLine, corners, !isLine)
  context.beginPath()
  for (const ring of [
    smooth(points, cornerNodes),
    ...holes.map((hole, i) => smooth(hole, holeCornerNodes?.[i])),
  ]) {
    context.moveTo(ring[0].x, ring[0].y)
    for (const { x, y } of ring) context.lineTo(x, y)
    if (!isLine) context.closePath()
  }
  context.globalAlpha = alpha
  context.fillStyle = colour
  context.strokeStyle = colour
  context.lineWidth = 8
  if (isLine) context.stroke()
  else context.fill('evenodd')
  context.globalAlpha = 1
}

/** Answers what a professional would find fault with. */
function sew(context: SKRSContext2D, placed: PlacedObject): string[] {
  const object = {
    id: 'shape',
    closed: true,
    color: '#b22234',
    provenance: 'user',
    sewAttributes: defaultSewAttributes(placed.type),
    ...placed,
  } as unknown as Shape
  const sewn = sewObject(object)
  const { body, underSewn, border } = sewn
  const runs = threadRuns({
    stitches: body,
    underlayCount: underSewn,
    borderStitches: border?.needles ?? new Float64Array(0),
    borderBreaks: border?.breaks,
  })
  for (const { needles } of runs) drawThread(context, needles, THREAD)
  return qualityFaults(object, sewingQuality(object, sewn))
}
