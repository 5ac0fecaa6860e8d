// The engine method "parseSvgRegions": what an SVG file paints, as areas and lines in its order. The file may come from
// anywhere: nothing else is read for it, and what would keep the engine busy for long is refused.
import { readFile, stat } from 'node:fs/promises'
import { fileProblem } from '../../../src/shared/engine/problems'
import type { Point } from '../../../src/shared/geometry/point'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { regionsUnion } from '../../../src/shared/geometry/regions/region-operations'
import { pointTransformed, type Transform, transformSequence } from '../../../src/shared/geometry/transform'
import type { DrawnRegion, TracedDrawing } from '../../../src/shared/tracing/traced-drawing'
import { asWarnings } from '../../files/losses'
import { EngineError } from '../../protocol/engine-error'
import { textParam } from '../../protocol/params'
import {
  type Clip,
  type DrawnFigures,
  drawnFigures,
  FAINTEST,
  type Figure,
  type LeftOut,
} from './drawn-figures'
import {
  areasClipped,
  filledAreas,
  linesClipped,
  strokedAreas,
  strokedLines,
  strokeWidth,
} from './figure-areas'
import { shareOf } from './lengths'
import { paintOf, paledHex } from './paints'
import { styleRules } from './style-rules'
import { type Element, xmlTree } from './xml-tree'

const MOST_BYTES = 64 * 1024 * 1024
const MOST_POINTS = 200_000
/** The longer side of a drawing while it is worked on. A usual design makes a tenth of a millimetre of each. */
const WORKING_SIZE = 1000
/** Thinner strokes are sewn as lines. */
const THINNEST_AREA = 8

export async function parseSvgRegions(params: Readonly<Record<string, unknown>>): Promise<TracedDrawing> {
  return drawingRegions(await fileText(textParam(params, 'svg_path')))
}

async function fileText(file: string): Promise<string> {
  try {
    if ((await stat(file)).size > MOST_BYTES) throw new EngineError('drawingTooDetailed')
    const bytes = await readFile(file)
    const isWide = bytes[0] === 0xff && bytes[1] === 0xfe
    return bytes.toString(isWide ? 'utf16le' : 'utf8').replace(/^\uFEFF/, '')
  } catch (error) {
    const problem = fileProblem(error)
    throw problem ? new EngineError(problem) : error
  }
}

export function drawingRegions(text: string): TracedDrawing {
  const root = xmlTree(text)
  if (root?.name !== 'svg') throw new EngineError('drawingDamaged')
  const elements = new Map<string, Element>()
  const sheets: string[] = []
  const open: Element[] = [root]
  for (let element = open.pop(); element; element = open.pop()) {
    const id = element.attributes.get('id')
    if (id) elements.set(id, element)
    if (element.name === 'style') sheets.push(element.text)
    open.push(...element.children)
  }
  const rulesFor = styleRules(sheets)
  const drawn = drawnFigures(root, elements, rulesFor)
  const toDrawing = workingTransform(drawn)
  if (!toDrawing) return { regions: [] }

  const leftOut = new Set<LeftOut>(drawn.leftOut)
  let points = 0
  const regions = drawn.figures.flatMap((figure) => {
    const { style } = figure
    const paint = (name: 'fill' | 'stroke') => {
      const opacity = figure.opacity * shareOf(style[`${name}-opacity`])
      if (opacity < FAINTEST) return null
      const paint = paintOf(style[name], style.color, elements, rulesFor)
      if (paint.kind === 'gradient') leftOut.add('drawingGradients')
      if (paint.kind === 'pattern') leftOut.add('drawingPatterns')
      return 'hex' in paint ? paledHex(paint.hex, opacity) : null
    }
    const found = figureRegions(inWorkingUnits(figure, toDrawing.into), paint('fill'), paint('stroke'))
    for (const region of found) points += region.points.length
    if (points > MOST_POINTS) throw new EngineError('drawingTooDetailed')
    return found.map((region) => inDrawingUnits(region, toDrawing.back))
  })
  return {
    regions,
    ...(leftOut.size > 0 && asWarnings([...leftOut].map((problem) => new EngineError(problem)))),
  }
}

/** From the drawing to working units and back; null for a drawing of nothing. */
function workingTransform({ figures, page }: DrawnFigures): { into: Transform; back: Transform } | null {
  const boxes = figures.flatMap(({ path, transform }) => {
    const [left, top, right, bottom] = path.getBounds()
    return [
      { x: left, y: top },
      { x: right, y: top },
      { x: right, y: bottom },
      { x: left, y: bottom },
    ].map((point) => pointTransformed(point, transform))
  })
  const span = (places: readonly number[]): [number, number] => [
    places.reduce((a, b) => Math.min(a, b), Infinity),
    places.reduce((a, b) => Math.max(a, b), -Infinity),
  ]
  let [left, right] = span(boxes.map(({ x }) => x))
  let [top, bottom] = span(boxes.map(({ y }) => y))
  if (page) {
    ;[left, right] = [Math.max(left, page.x), Math.min(right, page.x + page.width)]
    ;[top, bottom] = [Math.max(top, page.y), Math.min(bottom, page.y + page.height)]
  }
  const size = Math.max(right - left, bottom - top)
  if (!(size > 0 && size < Infinity)) return null
  const scale = WORKING_SIZE / size
  return {
    into: { a: scale, b: 0, c: 0, d: scale, e: -left * scale, f: -top * scale },
    back: { a: 1 / scale, b: 0, c: 0, d: 1 / scale, e: left, f: top },
  }
}

const movedClips = new WeakMap<Clip, Clip>()

function inWorkingUnits(figure: Figure, into: Transform): Figure {
  const clips = figure.clips.map((clip) => {
    const known = movedClips.get(clip)
    if (known) return known
    const moved = { figures: clip.figures.map((each) => inWorkingUnits(each, into)) }
    movedClips.set(clip, moved)
    return moved
  })
  return { ...figure, clips, transform: transformSequence(figure.transform, into) }
}

interface WorkingRegion extends Partial<Region> {
  readonly points: Point[]
  readonly paint: Pick<DrawnRegion, 'kind' | 'open' | 'fill' | 'stroke'>
}

/** The fill first, and the stroke on top of it. */
function figureRegions(figure: Figure, fill: string | null, stroke: string | null): WorkingRegion[] {
  const { clips, style } = figure
  const width = stroke ? strokeWidth(figure) : 0
  const filled = fill ? filledAreas(figure, style['fill-rule']) : []
  const stroked = width >= THINNEST_AREA ? strokedAreas(figure) : []
  if (fill && fill === stroke) {
    const both = stroked.length > 0 ? regionsUnion([...filled, ...stroked]) : filled
    if (both.length > 0) return areasClipped(both, clips).map((region) => ({ ...region, paint: { fill } }))
  }
  return [
    ...areasClipped(filled, clips).map((region) => ({ ...region, paint: { fill: fill ?? undefined } })),
    ...areasClipped(stroked, clips).map((region) => ({ ...region, paint: { stroke: stroke ?? undefined } })),
    ...(width > 0 && width < THINNEST_AREA ? linesClipped(strokedLines(figure), clips) : []).map(
      ({ points, closed }): WorkingRegion => ({
        points: [...points],
        paint: { kind: 'outline', stroke: stroke ?? undefined, ...(!closed && { open: true }) },
      }),
    ),
  ]
}

function inDrawingUnits({ points, holes, paint }: WorkingRegion, back: Transform): DrawnRegion {
  const placed = (ring: readonly Point[]) =>
    ring.map((point) => {
      const { x, y } = pointTransformed(point, back)
      return [x, y] as const
    })
  return { points: placed(points), ...(holes?.length && { holes: holes.map(placed) }), ...paint }
}
