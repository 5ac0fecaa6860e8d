// The engine method "parseSvgRegions": what an SVG file paints, as areas and lines in its order. The file may come from
// anywhere: nothing else is read for it, and what would keep the engine busy for long is refused.
import { gunzipSync } from 'node:zlib'
import type { ParamsOf } from '../../../src/shared/engine-methods'
import { boxContainsBox, pointsBox } from '../../../src/shared/geometry/box'
import type { Point } from '../../../src/shared/geometry/point'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { regionsUnion } from '../../../src/shared/geometry/regions/region-operations'
import { pointTransformed, type Transform } from '../../../src/shared/geometry/transform'
import { runsOf } from '../../../src/shared/runs'
import type { DrawnRegion, TracedDrawing } from '../../../src/shared/tracing/traced/traced-drawing'
import { asWarnings } from '../../machine-files/losses'
import { EngineError } from '../../protocol/engine-error'
import { readInput } from '../../protocol/files'
import { textParam } from '../../protocol/params'
import { openDrawing } from './drawing-file'
import { drawnFigures } from './drawn-figures'
import { type FigureRegion, figureRegions } from './figure-regions'
import { PaintedAreas } from './painted-areas'
import { asSeen, SeenColours } from './seen-colours'
import { seenFigures } from './seen-figures'
import { inWorkingUnits, workingUnits } from './working-units'

/** Larger files would fill the memory, and more points keep the engine busy for minutes. */
const MOST_BYTES = 64 * 1024 * 1024
const MOST_POINTS = 200_000
/** Drawings that can be sewn are read in a second or two. On a busy computer that may take minutes. */
const LONGEST_MS = 20_000

/** Tells whether a drawing has kept processors busy for so long: time in which others had them is not its own. */
function processorLimit(): () => boolean {
  const start = performance.now()
  const before = process.cpuUsage()
  return () => {
    if (performance.now() - start < LONGEST_MS) return false
    const { user, system } = process.cpuUsage(before)
    return (user + system) / 1000 > LONGEST_MS
  }
}

export async function parseSvgRegions(params: ParamsOf<'parseSvgRegions'>): Promise<TracedDrawing> {
  return drawingRegions(await fileText(textParam(params, 'svg_path')))
}

async function fileText(file: string): Promise<string> {
  const bytes = await readInput(file, (size) => {
    if (size > MOST_BYTES) throw new EngineError('drawingTooDetailed')
  })
  return decoded(bytes[0] === 0x1f && bytes[1] === 0x8b ? unpacked(bytes) : bytes)
}

/** Some programs write packed drawings under the plain name. */
function unpacked(bytes: Buffer): Buffer {
  try {
    return gunzipSync(bytes, { maxOutputLength: MOST_BYTES })
  } catch (error) {
    const isTooLong = (error as { code?: string }).code === 'ERR_BUFFER_TOO_LARGE'
    throw new EngineError(isTooLong ? 'drawingTooDetailed' : 'fileCutShort')
  }
}

/** The first signs tell which of the three ways of writing letters a file has. */
function decoded(bytes: Buffer): string {
  const start = bytes.toString('latin1', 0, 2)
  const encoding = { '\xfe\xff': 'utf-16be', '\0<': 'utf-16be', '\xff\xfe': 'utf-16le', '<\0': 'utf-16le' }[
    start
  ]
  return new TextDecoder(encoding).decode(bytes)
}

export function drawingRegions(text: string): TracedDrawing {
  const drawn = drawnFigures(openDrawing(text))
  const leftOut = [...drawn.leftOut].map((problem) => new EngineError(problem))
  const warnings = leftOut.length > 0 && asWarnings(leftOut)
  const toDrawing = workingUnits(drawn)
  if (!toDrawing) return { regions: [], ...warnings }
  let points = 0
  const painted = new PaintedAreas()
  const isPlain = drawn.figures.every(
    ({ fill, stroke, isSoft }) =>
      !isSoft && [fill, stroke].every((colour) => !colour || (!colour.gradient && colour.opacity === 1)),
  )
  const look = isPlain ? null : new SeenColours()
  const isTimeOver = processorLimit()
  const painting = seenFigures(drawn.figures).flatMap((figure) => {
    if (isTimeOver()) throw new EngineError('drawingTooDetailed')
    const found = figureRegions(inWorkingUnits(figure, toDrawing.into), painted, look)
    for (const region of found) points += region.points.length
    if (points > MOST_POINTS) throw new EngineError('drawingTooDetailed')
    return found
  })
  const seen = look ? asSeen(painting, look) : painting
  const regions = inOneColour(seen).map((region) => inDrawingUnits(region, toDrawing.back))
  return { regions, ...warnings }
}

const colourOf = ({ paint }: FigureRegion) => paint.fill ?? paint.stroke

/** Areas of one colour that follow one another are one where they touch: a ridge of thread would run between them. */
const inOneColour = (regions: readonly FigureRegion[]): readonly FigureRegion[] =>
  runsOf(
    regions,
    (one, next) => !one.paint.kind && !next.paint.kind && colourOf(one) === colourOf(next),
  ).flatMap((run) => {
    const areas = run.map(({ points, holes = [] }) => ({
      points: [...points],
      holes: holes.map((hole) => [...hole]),
    }))
    const joined = run.length > 1 ? regionsUnion(areas) : run
    if (joined.length === run.length) return run
    const boxes = run.map(({ points }) => pointsBox(points)!)
    const inTurn = (joined as Region[]).map((area) => {
      const whole = pointsBox(area.points)!
      return { ...area, paint: run[0].paint, turn: boxes.findIndex((box) => boxContainsBox(whole, box)) }
    })
    return inTurn.sort((one, other) => one.turn - other.turn)
  })

/** So many steps of a coordinate make a working unit. */
const FINEST = 1000

function inDrawingUnits({ points, holes, paint }: FigureRegion, back: Transform): DrawnRegion {
  // All digits of thousands of points would keep whoever reads them waiting.
  const steps = 10 ** Math.ceil(Math.log10(FINEST / Math.abs(back.a)))
  const short = (length: number) => Math.round(length * steps) / steps
  const placed = (ring: readonly Point[]) =>
    ring.map((point) => {
      const { x, y } = pointTransformed(point, back)
      return [short(x), short(y)] as const
    })
  const width = paint.width && { width: paint.width * Math.abs(back.a) }
  return { points: placed(points), holes: holes?.length ? holes.map(placed) : undefined, ...paint, ...width }
}
