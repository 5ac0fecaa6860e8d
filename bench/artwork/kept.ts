// `npm run check:pictures -- [--only=TEXT,TEXT] [--after=120] [--sheet] tuned|judged COUNT FOLDER …`: what pictures of drawings lose before anything
// is sewn. The drawing itself tells which colour belongs where.
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { parseArgs } from 'node:util'
import { type Canvas, createCanvas, type Image, loadImage } from '@napi-rs/canvas'
import { vectorizeRegions } from '../../sidecar/pictures/borders/vectorize-regions'
import { segmentImage } from '../../sidecar/pictures/colours/segment-image'
import { assignColorRoles, backgroundColour } from '../../src/shared/tracing/traced/colour-roles'
import { DEFAULT_PIPELINE_PARAMS } from '../../src/shared/tracing/traced/pipeline-params'
import { pipelineTraceFields } from '../../src/shared/tracing/traced/trace-fields'
import { browserPictures } from './browser-pictures'
import { asPicture, collected, DRAWN_SIDE, type Half, onWhite } from './collections'
import { drawRegions } from './trace'
import { wrongSpots } from './wrong-spots'

const PIXELS_PER_MM = 6
const FINISHED_MM = 100
const SIDE = PIXELS_PER_MM * FINISHED_MM
const GAP = 6

const { values, positionals } = parseArgs({
  options: {
    only: { type: 'string', default: '' },
    after: { type: 'string', default: '0' },
    sheet: { type: 'boolean', default: false },
  },
  allowPositionals: true,
})
const [half, count, ...folders] = positionals
const names = values.only.split(',')
const after = Number(values.after)
const folder = path.resolve('build/sheets/kept')
mkdirSync(folder, { recursive: true })
const browser = await browserPictures()
const results: { name: string; mm2: number }[] = []
for (const item of collected(folders, half as Half, after + Number(count)).slice(after)) {
  if (!names.some((name) => item.name.includes(name))) continue
  const png = item.type === 'svg' ? await browser.drawn(item.bytes(), DRAWN_SIDE) : item.bytes()
  const { type, bytes } = await asPicture(item, png)
  const place = path.join(folder, `${item.name.replaceAll('/', '-')}.${type}`)
  writeFileSync(place, bytes)
  const image = await loadImage(bytes)
  const drawn = shown(await loadImage(png))
  const traced = await tracedPicture(place, image)
  const { spots, mm2, marked } = wrongSpots(drawn, traced, PIXELS_PER_MM)
  results.push({ name: item.name, mm2 })
  const worst = spots
    .slice(0, 5)
    .map(({ areaMm2, drawn, traced }) => `${areaMm2.toFixed(1)} ${drawn}→${traced}`)
  const mostWrong = [...worst, ...(spots.length > 5 ? [`and ${spots.length - 5} more`] : [])].join(' | ')
  console.log(`${mm2.toFixed(1)} mm² ${item.name}.${type} ${image.width}: ${mostWrong}`)
  if (values.sheet) writeFileSync(`${place}-kept.png`, sideBySide([drawn, shown(image), traced, marked]))
}
browser.close()
const all = results.map(({ mm2 }) => mm2).sort((a, b) => a - b)
const sum = all.reduce((total, mm2) => total + mm2, 0)
console.log(
  `${all.length} pictures: ${(sum / all.length).toFixed(1)} mm² wrong on average, ${all[all.length >> 1].toFixed(1)} in the middle, ${all.filter((mm2) => mm2 < 1).length} without any`,
)

function shown(image: Image): Canvas {
  return onWhite(image, SIDE / Math.max(image.width, image.height))
}

/** As the areas are traced for a batch, each in its own colour. */
async function tracedPicture(file: string, { width, height }: Image): Promise<Canvas> {
  const { colors } = await segmentImage({ image_path: file, max_colors: DEFAULT_PIPELINE_PARAMS.maxColors })
  const { shapes } = await vectorizeRegions({
    image_path: file,
    color_roles: assignColorRoles(colors),
    ...pipelineTraceFields(DEFAULT_PIPELINE_PARAMS, { width, height, finishedMm: FINISHED_MM }),
  })
  const scale = SIDE / Math.max(width, height)
  const canvas = createCanvas(Math.round(width * scale), Math.round(height * scale))
  const context = canvas.getContext('2d')
  context.fillStyle = backgroundColour(colors) ?? '#ffffff'
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.lineWidth = PIXELS_PER_MM * 0.4
  drawRegions(context, shapes, scale)
  return canvas
}

function sideBySide(pictures: readonly Canvas[]): Buffer {
  const [{ height }] = pictures
  const sheet = createCanvas(pictures.length * (SIDE + GAP), height)
  const context = sheet.getContext('2d')
  pictures.forEach((picture, i) => {
    context.drawImage(picture, i * (SIDE + GAP), 0)
  })
  return sheet.toBuffer('image/png')
}
