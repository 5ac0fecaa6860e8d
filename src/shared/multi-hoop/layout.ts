// Where the hoopings of a layout lie on the design, in document units.
import type { Hooping, MultiHoopLayout } from '../document/multi-hoop-layout'
import { type Transform, transformMove, transformRotation, transformSequence } from '../geometry/transform'
import { UNITS_PER_MM } from '../geometry/units'

export interface Rect {
  readonly x: number
  readonly y: number
  readonly w: number
  readonly h: number
}

export type Axis = 'x' | 'y'

/** How far a tie stitch reaches beyond an object's own stitches. */
export const TIE_REACH_UNITS = 6

/** The sewing field of one hooping as it lies on the design. */
export function fieldSize({ hoop, turned }: Pick<MultiHoopLayout, 'hoop' | 'turned'>): Pick<Rect, 'w' | 'h'> {
  const w = hoop.width * UNITS_PER_MM
  const h = hoop.height * UNITS_PER_MM
  return turned ? { w: h, h: w } : { w, h }
}

export const hoopingRect = (layout: MultiHoopLayout, { x, y }: Hooping): Rect => ({
  x,
  y,
  ...fieldSize(layout),
})

/** What is left of the field inside the margin: nothing, when the margin is wider than the field. */
export function usableRect(layout: MultiHoopLayout, hooping: Hooping): Rect {
  const { x, y, w, h } = hoopingRect(layout, hooping)
  const margin = layout.marginMm * UNITS_PER_MM
  return { x: x + margin, y: y + margin, w: w - 2 * margin, h: h - 2 * margin }
}

/** The start and the end of a rectangle along an axis. */
export const rectSpan = ({ x, y, w, h }: Rect, axis: Axis): [start: number, end: number] =>
  axis === 'x' ? [x, x + w] : [y, y + h]

/** The place of a cell's hooping in the layout's list; -1 for a cell without one. */
export const cellIndex = ({ hoopings }: MultiHoopLayout, row: number, col: number): number =>
  hoopings.findIndex((hooping) => hooping.row === row && hooping.col === col)

/** Everything that the layout takes up on the design: of a frame also the positions that are left out. */
export function layoutArea(layout: MultiHoopLayout): Rect {
  const rects = layout.hoopings.map((hooping) => hoopingRect(layout, hooping))
  const [first] = layout.hoopings
  if (layout.kind === 'multiPosition' && layout.positions && first) {
    const { count, axis, stepMm } = layout.positions
    const step = stepMm * UNITS_PER_MM
    const { position = 0 } = first
    const { dx, dy } = layout.corrections?.[position] ?? { dx: 0, dy: 0 }
    const along = (steps: number, wanted: typeof axis) => (axis === wanted ? steps * step : 0)
    const { w, h } = fieldSize(layout)
    const travels = Math.max(1, count) - 1
    rects.push({
      x: first.x - dx * UNITS_PER_MM - along(position, 'horizontal'),
      y: first.y - dy * UNITS_PER_MM - along(position, 'vertical'),
      w: w + along(travels, 'horizontal'),
      h: h + along(travels, 'vertical'),
    })
  }
  if (!rects.length) return { x: 0, y: 0, w: 0, h: 0 }
  const x = Math.min(...rects.map((rect) => rect.x))
  const y = Math.min(...rects.map((rect) => rect.y))
  return {
    x,
    y,
    w: Math.max(...rects.map((rect) => rect.x + rect.w)) - x,
    h: Math.max(...rects.map((rect) => rect.y + rect.h)) - y,
  }
}

/** From the design to a hooping's machine file, whose origin is the middle of the hoop and whose sides are the hoop's. */
export function partTransform(layout: MultiHoopLayout, hooping: Hooping): Transform {
  const { x, y, w, h } = hoopingRect(layout, hooping)
  return transformSequence(
    transformMove(-(x + w / 2), -(y + h / 2)),
    transformRotation((layout.turned ? 90 : 0) + (hooping.rotated180 ? 180 : 0)),
  )
}

/** The layout moved over the design. Frame positions and corrections are relative to the hoopings and stay. */
export function translateLayout(layout: MultiHoopLayout, dx: number, dy: number): MultiHoopLayout {
  if (!dx && !dy) return layout
  return {
    ...layout,
    hoopings: layout.hoopings.map((hooping) => ({ ...hooping, x: hooping.x + dx, y: hooping.y + dy })),
    joinX: layout.joinX.map((x) => x + dx),
    joinY: layout.joinY.map((y) => y + dy),
  }
}

/** Tells of a place whether some hooping can sew it, or misses it by no more than the slack. */
export function hoopingsField(layout: MultiHoopLayout, slack = 0): (x: number, y: number) => boolean {
  const fields = layout.hoopings.map((hooping) => usableRect(layout, hooping))
  return (px, py) =>
    fields.some(
      ({ x, y, w, h }) => px >= x - slack && px <= x + w + slack && py >= y - slack && py <= y + h + slack,
    )
}
