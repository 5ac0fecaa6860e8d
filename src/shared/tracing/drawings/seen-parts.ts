// What thread can show of a drawing, whose parts lie on one another.
import { type Box, boxHeight, boxWidth } from '../../geometry/box'
import { cellRunsWithin, gridRing } from '../../geometry/cells-within'
import type { Point } from '../../geometry/point'
import { UNITS_PER_MM } from '../../geometry/units'
import type { PlacedMask } from '../lines/centre-line'
import { linesOfThread } from '../lines/lines-of-thread'
import type { TracedRegion } from '../traced/traced-picture'
import { letterWithin, strokeWidth } from '../words'
import { DrawnGround } from './drawn-ground'

interface DrawnPart {
  readonly hex: string
  readonly rings: readonly (readonly Point[])[]
}

/** For each document unit. */
const PIXELS = 2

/** Which parts nobody could read in thread, and which are sewn as lines. */
export function letteringAmong<Part extends DrawnPart>(parts: readonly Part[]) {
  const pieces = parts.flatMap((part) => {
    const { hex: colour, rings } = part
    if (!rings[0].length) return []
    const letter = letterWithin(rings)
    // The mask of a smaller speck may have no pixel.
    if (Math.max(boxWidth(letter.box), boxHeight(letter.box)) * PIXELS <= 0.5) return []
    return { part, colour, width: strokeWidth(letter), mask: () => ringsMask(rings, letter.box), ...letter }
  })
  const { lines, unreadable } = linesOfThread(pieces, UNITS_PER_MM)
  return {
    lines: new Map([...lines].map(([{ part }, points]) => [part, points])),
    unreadable: new Set([...unreadable].map(({ part }) => part)),
  }
}

function ringsMask(rings: DrawnPart['rings'], box: Box): PlacedMask {
  const [left, top, cell] = [box.minX - 1 / PIXELS, box.minY - 1 / PIXELS, 1 / PIXELS]
  const columns = Math.ceil(boxWidth(box) * PIXELS) + 3
  const rows = Math.ceil(boxHeight(box) * PIXELS) + 3
  const inside = new Uint8Array(columns * rows)
  // A stroke that narrows to less than a pixel would fall apart there, across or along.
  const grid = { x: left, y: top, width: cell, height: cell, columns, rows, isNarrowToo: true } as const
  const turned = { ...grid, x: top, y: left, columns: rows, rows: columns }
  const lying = rings.map(gridRing)
  const upright = lying.map(({ along, across }) => ({ along: across, across: along }))
  cellRunsWithin(lying, grid, (row, first, last) => {
    inside.fill(1, row * columns + first, row * columns + last + 1)
  })
  cellRunsWithin(upright, turned, (column, first, last) => {
    for (let row = first; row <= last; row++) inside[row * columns + column] = 1
  })
  return { width: columns, inside, left, top, scale: PIXELS }
}

/** In document units. */
const CELL = 2
/** So many cells of an area have to be seen away from its edge, or so much of it where it is small or thin. */
const LEAST_INSIDE = 3
const LEAST_SHARE = 0.3
/** What is drawn narrower is finer than thread: where it lies on others it would bury them. */
const FINEST = 2.2
const ON_OTHERS = 0.6

export interface DrawnShape {
  readonly shape: TracedRegion
  /** Of a line: that of its stroke. */
  readonly width?: number
}

/** Without what others cover, and what is finer than thread. */
export function withoutHidden(drawn: readonly DrawnShape[], box: Box): TracedRegion[] {
  const ground = new DrawnGround(box, CELL)
  const rings = drawn.map(({ shape: { points, holes = [] } }) => [points, ...holes])
  const isFine = drawn.map(({ shape, width }, i) => {
    const isArea = shape.role === 'fill'
    const isThin = (isArea ? strokeWidth(letterWithin(rings[i])) : (width ?? FINEST)) < FINEST
    const onOthers = isThin ? shape.points.filter((point) => ground.at(point)).length : 0
    const isLost = isThin && onOthers > ON_OTHERS * shape.points.length
    if (isArea && !isLost) ground.paint(rings[i], i + 1)
    return isLost
  })
  const [inside, places] = [ground.insides(drawn.length), ground.places(drawn.length)]
  const isSeen = (i: number) =>
    inside[i + 1] >= LEAST_INSIDE || places[i + 1] * CELL ** 2 >= LEAST_SHARE * letterWithin(rings[i]).area
  return drawn.flatMap(({ shape }, i) => (!isFine[i] && (shape.role === 'outline' || isSeen(i)) ? shape : []))
}
