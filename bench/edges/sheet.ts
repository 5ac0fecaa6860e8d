// `npm run sheet:edges [-- borders | lines | appliques | puff … --of NAME … --type TYPE … --mm N … --width MM … --needles]`: sews
// every type of border and line, appliqués and puff round things that weren't drawn for it, in any size. Names are those of
// `subjects.ts`.
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { parseArgs } from 'node:util'
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas'
import { sewObject } from '../../sidecar/sewing/sew-object'
import { drawNeedles, drawThread } from '../../sidecar/sewing/sheet/draw-thread'
import {
  sampleApplique,
  sampleBlock,
  sampleBorder,
  sampleLine,
  samplePuff,
} from '../../sidecar/sewing/sheet/sample-shapes'
import {
  BORDER_SEW_TYPES,
  fancyBorder,
  isBandBorder,
  LINE_SEW_TYPES,
} from '../../src/shared/document/settings/sew-types'
import type { Shape } from '../../src/shared/document/shape'
import { boxCentre, boxExpanded, boxHeight, boxWidth, pointsBox } from '../../src/shared/geometry/box'
import { closedSubject, type Outline, openSubject, sized } from './subjects'

const CLOSED = ['dogScottieStanding', 'angGear12', 'star', 'R']
const OPEN = ['"les"', 'slanted 3', 'eqGalloping', 'star']
const CELL = 290
const LABEL = 18
/** So many rows make a page that can be looked at. */
const ROWS = 3
const THREAD = { red: 178, green: 34, blue: 52 }
const BORDER_THREAD = { red: 40, green: 66, blue: 120 }

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    of: { type: 'string', multiple: true },
    type: { type: 'string', multiple: true },
    mm: { type: 'string', multiple: true, default: ['40'] },
    width: { type: 'string', multiple: true },
    cell: { type: 'string', default: String(CELL) },
    needles: { type: 'boolean', default: false },
    to: { type: 'string', default: 'build/sheets' },
  },
})
const cell = Number(options.cell)

interface Row {
  label: string
  sew: (outline: Outline) => Shape
}

/** A shape with the settings of a sample and the drawing of a subject. */
const drawnAs = (sample: Shape, { type, ...outline }: Outline): Shape => ({
  ...sample,
  ...outline,
  ...(sample.type !== 'runningPattern' && { type }),
})

const widthsOf = (usual: readonly number[]) => options.width?.map(Number) ?? usual
const wanted = <T extends string>(types: readonly T[]) =>
  options.type ? types.filter((type) => options.type!.includes(type)) : types

const PAGES: Record<
  string,
  { subjects: (name: string) => Promise<Outline>; names: string[]; rows: () => Row[] }
> = {
  borders: {
    subjects: closedSubject,
    names: CLOSED,
    rows: () =>
      wanted(BORDER_SEW_TYPES).flatMap((type) => {
        const widths = !isBandBorder(type) ? [0] : widthsOf(fancyBorder(type) ? [3] : [1, 2, 3, 4])
        return widths.map((widthMm) => ({
          label: widthMm ? `${type} ${widthMm} mm` : type,
          sew: (outline) => {
            const sample = drawnAs(sampleBorder(outline, type), outline)
            const { sewAttributes, borderAttributes } = sample
            return {
              ...sample,
              sewAttributes: { ...sewAttributes, sewType: 'notSewn' },
              borderAttributes: { ...borderAttributes!, ...(widthMm && { widthMm }) },
            }
          },
        }))
      }),
  },
  lines: {
    subjects: openSubject,
    names: OPEN,
    rows: () =>
      wanted(LINE_SEW_TYPES).flatMap((type) =>
        (type === 'steil' ? widthsOf([1, 2, 3, 4]) : [0]).map((widthMm) => ({
          label: widthMm ? `${type} ${widthMm} mm` : type,
          sew: (outline) => {
            const sample = drawnAs(sampleLine(outline, type), outline)
            return { ...sample, sewAttributes: { ...sample.sewAttributes, ...(widthMm && { widthMm }) } }
          },
        })),
      ),
  },
  appliques: {
    subjects: closedSubject,
    names: CLOSED,
    rows: () =>
      (['satin', 'eStitch'] as const).flatMap((coverType) =>
        widthsOf([2, 4]).map((coverWidthMm) => ({
          label: `${coverType} ${coverWidthMm} mm`,
          sew: (outline) => drawnAs(sampleApplique(outline, { coverType, coverWidthMm }), outline),
        })),
      ),
  },
  puff: {
    subjects: closedSubject,
    names: CLOSED,
    rows: () => [
      { label: 'puff', sew: (outline) => drawnAs(samplePuff(sampleBlock(outline, 'satin')), outline) },
    ],
  },
}

const folder = path.resolve(options.to)
mkdirSync(folder, { recursive: true })
for (const page of positionals.length > 0 ? positionals : Object.keys(PAGES)) {
  for (const mm of options.mm.map(Number)) await drawPage(page, mm)
}

async function drawPage(page: string, mm: number): Promise<void> {
  const { subjects, names, rows } = PAGES[page]
  const outlines = await Promise.all((options.of ?? names).map(subjects))
  const lines = rows()
  for (let first = 0; first < lines.length; first += ROWS) {
    const number = lines.length > ROWS ? `-${first / ROWS + 1}` : ''
    drawRows(`edges-${page}-${mm}mm${number}.png`, mm, outlines, lines.slice(first, first + ROWS))
  }
}

function drawRows(name: string, mm: number, outlines: readonly Outline[], lines: readonly Row[]): void {
  const canvas = createCanvas(outlines.length * cell, lines.length * (cell + LABEL))
  const context = canvas.getContext('2d')
  context.fillStyle = '#ece7dc'
  context.fillRect(0, 0, canvas.width, canvas.height)
  lines.forEach(({ label, sew }, line) => {
    outlines.forEach((outline, column) => {
      context.save()
      context.translate(column * cell, line * (cell + LABEL))
      drawCell(context, label, () => sew(sized(outline, mm)))
      context.restore()
    })
  })
  const file = path.join(folder, name)
  writeFileSync(file, canvas.toBuffer('image/png'))
  console.log(file)
}

function drawCell(context: SKRSContext2D, label: string, object: () => Shape): void {
  context.fillStyle = '#333'
  context.font = '12px sans-serif'
  try {
    const shape = object()
    const { body, border, steps = [] } = sewObject(shape)
    context.fillText(`${label} · ${body.length / 2 + (border?.needles.length ?? 0) / 2}`, 6, 13, cell - 12)
    const box = boxExpanded(pointsBox(shape.points)!, reachOf(shape))
    const scale = (cell - 10) / Math.max(boxWidth(box), boxHeight(box))
    const { x, y } = boxCentre(box)
    context.translate(cell / 2, LABEL + cell / 2)
    context.scale(scale, scale)
    context.translate(-x, -y)
    const draw = options.needles ? drawNeedles : drawThread
    const cuts = steps.flatMap(({ from, cut }) => (cut ? from : []))
    for (const run of runsOf(body, cuts)) draw(context, run, THREAD as never)
    if (border)
      for (const run of runsOf(border.needles, border.breaks)) draw(context, run, BORDER_THREAD as never)
  } catch (error) {
    context.fillText(`${label}: ${error instanceof Error ? error.message : error}`, 6, 13, cell - 12)
  }
}

/** What is sewn without a cut. */
function runsOf(needles: Float64Array, cuts: readonly number[]): Float64Array[] {
  return [0, ...cuts].map((from, i) => needles.subarray(from * 2, (cuts[i] ?? needles.length / 2) * 2))
}

/** How far its stitches may reach beyond its points. */
function reachOf({ borderAttributes, appliqueAttributes, sewAttributes }: Shape): number {
  const widths = [borderAttributes?.widthMm, appliqueAttributes?.coverWidthMm, sewAttributes.widthMm, 2]
  return 5 * Math.max(...widths.map((width) => width ?? 0))
}
