// What thread can show of a drawing, whose parts lie on one another.
import { type Box, boxCentre } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { UNITS_PER_MM } from '../../geometry/units'
import type { TracedRegion } from '../traced/traced-picture'
import { dotLine, letteringOf, letterWithin, strokeWidth, wordsAmong } from '../words'
import { DrawnGround } from './drawn-ground'

interface DrawnPart {
  readonly hex: string
  readonly rings: readonly (readonly Point[])[]
}

interface Lettering<Part> {
  /** The letters that nobody could read in thread, with their dots. */
  readonly unreadable: ReadonlySet<Part>
  /** The dots of small letters, each as the shortest line. */
  readonly dots: ReadonlyMap<Part, readonly Point[]>
}

export function letteringAmong<Part extends DrawnPart>(parts: readonly Part[]): Lettering<Part> {
  const pieces = parts
    .filter(({ rings }) => rings[0].length)
    .map((part) => ({ part, ...letterWithin(part.rings) }))
  const unreadable = new Set<Part>()
  const dots = new Map<Part, readonly Point[]>()
  for (const { letters, marks, height } of wordsAmong(
    pieces,
    (one, other) => one.part.hex === other.part.hex,
  )) {
    const way = letteringOf(height / UNITS_PER_MM)
    if (way === 'unreadable') for (const { part } of [...letters, ...marks]) unreadable.add(part)
    if (way === 'lines')
      for (const { part, box } of marks) dots.set(part, dotLine(boxCentre(box), UNITS_PER_MM))
  }
  return { unreadable, dots }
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
