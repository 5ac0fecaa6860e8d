// Layouts for a frame that holds the fabric once and moves from one position to the next.
import type { Hooping, MultiHoopLayout, MultiPositionSpec } from '../document/multi-hoop-layout'
import { MULTI_HOOP_DEFAULTS, type MultiHoopSettings } from '../document/multi-hoop-limits'
import { type FlatPoints, flatPointsBox } from '../geometry/flat-points'
import { UNITS_PER_MM } from '../geometry/units'
import { fewestPositions } from './fewest-positions'
import { joinBands } from './joins'
import { type Axis, hoopingRect, rectSpan, translateLayout } from './layout'
import { bestPositionJoins } from './position-joins'

interface PositionsInput {
  readonly spec: MultiPositionSpec
  /** Every needle point. */
  readonly points: FlatPoints
  readonly settings?: Partial<MultiHoopSettings>
  readonly name?: string
  readonly frameId?: string
  readonly corrections?: MultiHoopLayout['corrections']
}

/** Every position of the frame, with the corner of the first one's field at the origin. */
export function multiPositionLayout(input: PositionsInput): MultiHoopLayout {
  const { spec, points, settings, name, frameId, corrections } = input
  const count = Math.max(1, Math.floor(spec.count))
  const isVertical = spec.axis === 'vertical'
  const hoopings = Array.from({ length: count }, (_, position): Hooping => {
    const along = position * spec.stepMm * UNITS_PER_MM
    const { dx, dy } = corrections?.[position] ?? { dx: 0, dy: 0 }
    return {
      x: dx * UNITS_PER_MM + (isVertical ? 0 : along),
      y: dy * UNITS_PER_MM + (isVertical ? along : 0),
      row: isVertical ? position : 0,
      col: isVertical ? 0 : position,
      position,
      ...(spec.rotating && position % 2 === 1 && { rotated180: true }),
    }
  })
  const layout: MultiHoopLayout = {
    ...MULTI_HOOP_DEFAULTS,
    ...settings,
    // The fabric stays in the frame: there is nothing to line up.
    marks: false,
    kind: 'multiPosition',
    hoop: { ...spec.field, ...(name && { name }) },
    turned: false,
    rows: isVertical ? count : 1,
    cols: isVertical ? 1 : count,
    hoopings,
    joinX: [],
    joinY: [],
    positions: spec,
    ...(frameId && { frameId }),
    ...(corrections && { corrections }),
  }
  const bands = joinBands(layout)
  return isVertical
    ? { ...layout, joinY: bestPositionJoins(coordinates(points, 'y'), bands.y) }
    : { ...layout, joinX: bestPositionJoins(coordinates(points, 'x'), bands.x) }
}

const coordinates = (points: FlatPoints, axis: Axis): Float64Array =>
  Float64Array.from({ length: points.length / 2 }, (_, index) => points[2 * index + (axis === 'x' ? 0 : 1)])

/** A join without a place of its own runs halfway between the fields on both sides: a stored layout has only numbers. */
function withFiniteJoins(layout: MultiHoopLayout): MultiHoopLayout {
  const finite = (joins: readonly number[], axis: Axis) =>
    joins.map((join, index) => {
      if (Number.isFinite(join)) return join
      const line = axis === 'x' ? 'col' : 'row'
      const spans = (place: number) =>
        layout.hoopings
          .filter((hooping) => hooping[line] === place)
          .map((hooping) => rectSpan(hoopingRect(layout, hooping), axis))
      const middle =
        (Math.max(...spans(index).map(([, end]) => end)) +
          Math.min(...spans(index + 1).map(([start]) => start))) /
        2
      return Number.isFinite(middle) ? middle : 0
    })
  return { ...layout, joinX: finite(layout.joinX, 'x'), joinY: finite(layout.joinY, 'y') }
}

export interface FramedDesign extends PositionsInput {
  /** Millimetres from the first position's corner over all that the frame covers. */
  readonly frame: { readonly width: number; readonly height: number }
  /** Positions to which objects are bound: they stay in the layout. */
  readonly keepPositions?: readonly number[]
}

/** The design in the middle of the frame, sewn by as few positions as cover it. */
export function multiPositionLayoutFor({ frame, keepPositions, ...input }: FramedDesign): MultiHoopLayout {
  const box = flatPointsBox([input.points])
  const dx = box ? (box.minX + box.maxX - frame.width * UNITS_PER_MM) / 2 : 0
  const dy = box ? (box.minY + box.maxY - frame.height * UNITS_PER_MM) / 2 : 0
  const points = input.points.map((value, index) => value - (index % 2 ? dy : dx))
  const layout = fewestPositions(multiPositionLayout({ ...input, points }), points, keepPositions)
  return translateLayout(withFiniteJoins(layout), dx, dy)
}
