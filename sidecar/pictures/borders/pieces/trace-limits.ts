// What the settings of a trace mean in pixels of the picture that is worked on.
import { radians } from '../../../../src/shared/geometry/angle'
import { THREAD_WIDTH_MM } from '../../../../src/shared/threads/thread-width'
import type { TraceFields } from '../../../../src/shared/tracing/traced/traced-picture'
import type { FoundParts, SmallestParts } from '../parts/parts'
import { UNSEWN } from '../parts/pixel-threads'
import type { DrawingRules } from './drawn-piece'

/** Pixels for a millimetre where the size of the design isn't known: 300 of them on a hoop of 100 mm. */
const USUAL_PER_MM = 3
/** Without any setting a curve stays this near to the border, in pixels. */
const USUAL_TOLERANCE = 0.5
/** In degrees. A flatter turn in the picture of a circle or a leaf is no corner. */
const USUAL_CORNER = 40
/** In pixels. Shorter lengths find fewer corners in scans, longer ones find false corners on circles. */
const CORNER_LENGTH = 10
const SHORTEST_CORNER_LENGTH = 4
/** What the picture's own pixels don't tell more exactly: in clean drawings, and in photos, scans and JPEGs. */
const KNOWN_TO = { exact: 0.3, dirty: 0.5 }
/** The stairs of an enlarged drawing are smoothed away, in pixels. */
const ENLARGED_SMOOTHING = 2
/** Of what is smoothed, a curve may stray by this share, and a corner is judged over so many times the length. */
const SMOOTHED_TOLERANCE = 0.08
const SMOOTHED_CORNER = 1.5
/** Areas of fewer pixels are dirt whatever the settings say. */
const DIRT = 4
/** More parts than any design has: of a photo full of detail only the largest are traced. */
const MOST_PARTS = 1000
/** Nodes closer than this would nearly coincide. */
const NEAREST_NODES_MM = 0.5
/** Four threads side by side: a broader stroke would show cloth between the lines along its sides. */
const WIDEST_LINE_MM = 4 * THREAD_WIDTH_MM
/** Two threads: rows on both sides close a narrower gap. */
const NARROWEST_GAP_MM = 2 * THREAD_WIDTH_MM
/** In degrees, from node to node. With more, circles look dented. */
const USUAL_TURN = 37

/** Pixels for a millimetre of the finished design; null when its size isn't known. */
export function pixelsPerMm({ finished_mm }: TraceFields, found: FoundParts): number | null {
  if (!finished_mm || !(finished_mm > 0)) return null
  const { width, pixels, threads, areas } = found
  const largest = areas.reduce(
    (most, area, part) => (threads[part] === UNSEWN ? most : Math.max(most, area)),
    0,
  )
  let [left, right, top, bottom] = [Infinity, -1, Infinity, -1]
  for (let pixel = 0; pixel < pixels.length; pixel++) {
    const part = pixels[pixel]
    if (threads[part] === UNSEWN || areas[part] * 1000 < largest) continue
    const x = pixel % width
    const y = (pixel - x) / width
    if (x < left) left = x
    if (x > right) right = x
    if (y < top) top = y
    if (y > bottom) bottom = y
  }
  return right < 0 ? null : (Math.max(right - left, bottom - top) + 1) / finished_mm
}

/** `scale` is the share of the picture's own pixels that is worked on. */
export function smallestParts(
  fields: TraceFields,
  { areas }: FoundParts,
  perMm: number | null,
  scale: number,
): SmallestParts {
  const area = (mm2 = 0) => (perMm ? mm2 * perMm * perMm : 0)
  const sewn = Math.max(
    DIRT,
    areas.length > MOST_PARTS ? areas.toSorted()[areas.length - MOST_PARTS] + 1 : 0,
    (fields.min_area ?? 0) * scale * scale,
    area(fields.despeckle_mm2),
    area(fields.region_floor_mm2),
  )
  return { sewn, hole: fields.hole_despeckle_mm2 ? Math.max(DIRT, area(fields.hole_despeckle_mm2)) : sewn }
}

export interface TraceLimits {
  /** The rules for a border of a length in pixels. */
  rules(length: number): DrawingRules
  /** How many pixels that are worked on one of the picture has. */
  readonly scale: number
  /** How large a pixel of the picture is when that was enlarged; 1 in any other. */
  readonly pixelSize: number
  readonly smoothing: number
  readonly nearestNodes: number
  /** How far a line that is sewn from node to node may stray. */
  readonly lineTolerance: number
  /** A stroke this wide, or less, is sewn along its middle when it is sewn as a line. */
  readonly widestLine: number
  /** The least width of a stroke as it is traced; 0 leaves all as they are. */
  readonly strokeFloor: number
  /** The same for letters that are cut out, where the cloth shows. */
  readonly cutOutFloor: number
}

export function traceLimits(
  fields: TraceFields,
  perMm: number | null,
  scale: number,
  isExact: boolean,
): TraceLimits {
  const { epsilon_factor, detail_mm, corner_deg, node_fit_mm, corner_scale_mm, max_smooth_turn_deg } = fields
  const fitted = node_fit_mm && perMm ? node_fit_mm * perMm : 0
  const strayed = detail_mm && perMm ? detail_mm * perMm : 0
  const isSized = perMm !== null
  const { stroke_floor_mm: floor = 0, stroke_floor_trap_mm: trap = 0 } = fields
  const tolerance = strayed || fitted || (isSized || epsilon_factor ? 0 : USUAL_TOLERANCE)
  const known = KNOWN_TO[isExact ? 'exact' : 'dirty'] * Math.max(1, scale)
  const nearest = Math.max(1, NEAREST_NODES_MM * (perMm ?? USUAL_PER_MM))
  // ragged edges go up and down by so much, so that they are level over twice the length
  const asked = 2 * (fields.smooth_px ?? 0) * scale
  const cornerLength = corner_scale_mm && perMm ? corner_scale_mm * perMm : CORNER_LENGTH
  return {
    rules: (length) => ({
      nearest,
      tolerance: Math.max(
        known,
        tolerance,
        strayed ? 0 : (epsilon_factor ?? 0) * length,
        asked * SMOOTHED_TOLERANCE,
      ),
      turn: radians(max_smooth_turn_deg || USUAL_TURN),
      straight: corner_deg === 0 || (isSized && !corner_deg && !fitted),
      cornerTurn: corner_deg || USUAL_CORNER,
      cornerLength: Math.max(SHORTEST_CORNER_LENGTH, cornerLength, asked * SMOOTHED_CORNER),
      isRagged: asked > ENLARGED_SMOOTHING,
    }),
    scale,
    pixelSize: Math.max(1, Math.round(scale)),
    smoothing: Math.max(asked, scale > 1 ? ENLARGED_SMOOTHING : 0),
    nearestNodes: nearest,
    lineTolerance: Math.max(known, tolerance / 2),
    widestLine: WIDEST_LINE_MM * (perMm ?? USUAL_PER_MM),
    // What is sewn grows by the trap afterwards.
    strokeFloor: Math.max(0, floor - trap) * (perMm ?? 0),
    cutOutFloor: floor > 0 ? NARROWEST_GAP_MM * (perMm ?? 0) : 0,
  }
}
