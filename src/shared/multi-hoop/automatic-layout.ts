// Finds how a hoop is best moved over a design that is larger than it.
import type { MultiHoopLayout } from '../document/multi-hoop-layout'
import { MULTI_HOOP_DEFAULTS, MULTI_HOOP_LIMITS, type MultiHoopSettings } from '../document/multi-hoop-limits'
import { type Box, boxExpanded } from '../geometry/box'
import { type FlatPoints, flatPointsBox } from '../geometry/flat-points'
import { UNITS_PER_MM } from '../geometry/units'
import { type AxisChoice, type AxisInput, axisChoices } from './axis-choices'
import { markedInEither } from './box-marks'
import { fieldSize, TIE_REACH_UNITS } from './layout'
import { rowByRowOrder } from './order'
import { StitchMap } from './stitch-map'

interface AutoLayoutInput {
  /** The field of the hoop as it is held; of a round one, the largest rectangle inside. */
  readonly hoop: MultiHoopLayout['hoop']
  /** Every needle point of the design. */
  readonly points: FlatPoints
  readonly settings?: Partial<MultiHoopSettings>
  /** The boxes of objects that may never be cut. */
  readonly keepWhole?: readonly Box[]
  /** Given, only this is tried. */
  readonly turned?: boolean
  readonly rows?: number
  readonly cols?: number
}

interface Candidate {
  /** What counts first stands first; smaller is better. */
  readonly score: readonly number[]
  readonly turned: boolean
  readonly across: AxisChoice
  readonly down: AxisChoice
}

const NO_STITCHES: Box = { minX: 0, minY: 0, maxX: 0, maxY: 0 }

/** The best of some thousand layouts; null when the hoop leaves no room for the overlap. */
export function autoLayout(input: AutoLayoutInput): MultiHoopLayout | null {
  const extent = boxExpanded(flatPointsBox([input.points]) ?? NO_STITCHES, TIE_REACH_UNITS)
  const settings = withRoomForOne(input, extent)
  const stitches = new StitchMap(input.points, extent)

  let best: Candidate | null = null
  for (const turned of input.turned === undefined ? [false, true] : [input.turned]) {
    const [alongX, alongY] = axes(input, settings, turned, extent, stitches)
    if (alongX.span <= alongX.overlap || alongY.span <= alongY.overlap) continue
    const rowChoices = gridCounts(alongY, input.rows).map((rows) => axisChoices(alongY, rows))
    for (const cols of gridCounts(alongX, input.cols)) {
      const columnChoices = axisChoices(alongX, cols)
      for (const choices of rowChoices) {
        best = bestOfGrid(best, turned, columnChoices, choices, stitches)
      }
    }
  }
  return best && layoutOf(best, input.hoop, settings)
}

/** A design that needs some of the margin to fit into one hooping gets it, rather than being cut. */
function withRoomForOne(
  { hoop, settings: given, ...fixed }: AutoLayoutInput,
  extent: Box,
): MultiHoopSettings {
  const settings = { ...MULTI_HOOP_DEFAULTS, ...given }
  if ((fixed.rows ?? 1) > 1 || (fixed.cols ?? 1) > 1) return settings
  const turns = fixed.turned === undefined ? [false, true] : [fixed.turned]
  const margins = turns.map((turned) => {
    const { w, h } = fieldSize({ hoop, turned })
    return Math.min(w - extent.maxX + extent.minX, h - extent.maxY + extent.minY) / 2
  })
  const tenths = Math.floor(Math.max(...margins))
  return tenths < 0 ? settings : { ...settings, marginMm: Math.min(settings.marginMm, tenths / UNITS_PER_MM) }
}

function axes(
  { hoop, keepWhole = [] }: AutoLayoutInput,
  { marginMm, minOverlapMm }: MultiHoopSettings,
  turned: boolean,
  extent: Box,
  stitches: StitchMap,
): [AxisInput, AxisInput] {
  const { w, h } = fieldSize({ hoop, turned })
  const margins = 2 * marginMm * UNITS_PER_MM
  const overlap = minOverlapMm * UNITS_PER_MM
  return [
    {
      extent: [extent.minX, extent.maxX],
      span: w - margins,
      overlap,
      boxes: keepWhole.map(({ minX, maxX }) => [minX, maxX]),
      gridLine: (x) => stitches.columnLine(x),
      lastLine: stitches.columns,
    },
    {
      extent: [extent.minY, extent.maxY],
      span: h - margins,
      overlap,
      boxes: keepWhole.map(({ minY, maxY }) => [minY, maxY]),
      gridLine: (y) => stitches.rowLine(y),
      lastLine: stitches.rows,
    },
  ]
}

/** The fewest hoopings that reach over the design, and one more. */
function gridCounts({ extent: [from, to], span, overlap }: AxisInput, wished?: number): number[] {
  const length = to - from
  const fewest = length <= span ? 1 : Math.ceil((length - overlap) / (span - overlap) - 1e-9)
  const counts = wished === undefined ? [fewest, fewest + 1] : [wished]
  const { min, max } = MULTI_HOOP_LIMITS.cells
  return [...new Set(counts.map((count) => Math.min(max, Math.max(min, count))))]
}

function bestOfGrid(
  known: Candidate | null,
  turned: boolean,
  columns: readonly AxisChoice[],
  rows: readonly AxisChoice[],
  stitches: StitchMap,
): Candidate | null {
  let best = known
  for (const across of columns) {
    for (const down of rows) {
      // Most pairs are told to be worse by the first of what counts, which spares the rest.
      const refused = markedInEither(across.refused, down.refused)
      if (best && refused > best.score[0]) continue
      const sewn = Math.max(1, sewnCells(stitches, across.lines, down.lines))
      if (best && refused === best.score[0] && sewn > best.score[1]) continue
      const cut = markedInEither(across.cut, down.cut)
      const overlap = Math.min(across.overlap, down.overlap)
      const score = [refused, sewn, cut, -overlap, turned ? 1 : 0, across.order + down.order]
      if (!best || isBetter(score, best.score)) best = { score, turned, across, down }
    }
  }
  return best
}

function sewnCells(stitches: StitchMap, columns: readonly number[], rows: readonly number[]): number {
  let sewn = 0
  for (let row = 1; row < rows.length; row++) {
    for (let column = 1; column < columns.length; column++) {
      if (stitches.count(columns[column - 1], columns[column], rows[row - 1], rows[row])) sewn++
    }
  }
  return sewn
}

function isBetter(score: readonly number[], than: readonly number[]): boolean {
  const differs = score.findIndex((value, index) => value !== than[index])
  return differs >= 0 && score[differs] < than[differs]
}

function layoutOf(
  { turned, across, down }: Candidate,
  hoop: MultiHoopLayout['hoop'],
  settings: MultiHoopSettings,
): MultiHoopLayout {
  const margin = settings.marginMm * UNITS_PER_MM
  const rows = down.starts.length
  const cols = across.starts.length
  return {
    ...settings,
    kind: 'rehoop',
    hoop: { ...hoop },
    turned,
    rows,
    cols,
    hoopings: rowByRowOrder(rows, cols).map(({ row, col }) => ({
      x: across.starts[col] - margin,
      y: down.starts[row] - margin,
      row,
      col,
    })),
    joinX: across.joins,
    joinY: down.joins,
  }
}
