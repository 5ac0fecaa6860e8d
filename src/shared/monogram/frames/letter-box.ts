// How large letters can be inside a frame.
import { boxHeight, boxRing, boxWidth, pointsBox } from '../../geometry/box'
import { type Point, pointBetween } from '../../geometry/point'
import { ringContains } from '../../geometry/ring'
import { segmentDistance } from '../../geometry/segment'
import type { MonogramBox } from '../sizes'
import type { FrameOutline } from './frame-outline'

export interface LetterBox extends MonogramBox {
  readonly centre: Point
}

/** Found to this, in millimetres. */
const TOLERANCE = 0.01
/** Each edge of a box is tried at so many places. */
const PLACES = 10
/** Letters leave the frame's own centre only for a box so much higher. */
const WORTH_MOVING = 1.02
const STEPS_EACH_WAY = 12

const isClear = (ring: readonly Point[], point: Point, margin: number): boolean =>
  ringContains(ring, point) && ring.every((at, i) => segmentDistance(ring.at(i - 1)!, at, point) >= margin)

function boxFits(ring: readonly Point[], { centre, w, h }: LetterBox, margin: number): boolean {
  const corners = boxRing({
    minX: centre.x - w / 2,
    minY: centre.y - h / 2,
    maxX: centre.x + w / 2,
    maxY: centre.y + h / 2,
  })
  // the corners come first: they are the most likely to reach out
  for (let place = 0; place < PLACES; place++) {
    for (let i = 0; i < 4; i++) {
      const point = pointBetween(corners[i], corners[(i + 1) % 4], place / PLACES)
      if (!isClear(ring, point, margin)) return false
    }
  }
  return true
}

/** The largest box of a shape round a centre that keeps a margin to the ring. `aspect` is its width by its height. */
export function boxInRing(ring: readonly Point[], centre: Point, aspect: number, margin: number): LetterBox {
  const boxOf = (h: number): LetterBox => ({ w: h * aspect, h, centre })
  if (!isClear(ring, centre, margin)) return boxOf(0)
  const room = pointsBox(ring)!
  let fits = 0
  let tooHigh = Math.max(boxHeight(room), boxWidth(room) / Math.max(aspect, 1e-6))
  while (tooHigh - fits > TOLERANCE) {
    const h = (fits + tooHigh) / 2
    if (boxFits(ring, boxOf(h), margin)) fits = h
    else tooHigh = h
  }
  return boxOf(fits)
}

interface LetterRoom {
  readonly outline: Pick<FrameOutline, 'ring' | 'letterCentre'>
  /** The letters' width by their height. */
  readonly aspect: number
  readonly margin: number
  /** How far up and down they may move. */
  readonly slide: number
  /** Letters are never higher, so they don't move for more. */
  readonly highest: number
}

/** The room for letters as near as can be to where they stand best. */
export function letterBox({ outline, aspect, margin, slide, highest }: LetterRoom): LetterBox {
  const { ring, letterCentre } = outline
  const within = (box: LetterBox): LetterBox =>
    box.h > highest ? { ...box, h: highest, w: highest * aspect } : box
  let best = within(boxInRing(ring, letterCentre, aspect, margin))
  for (let step = 1; step <= STEPS_EACH_WAY; step++) {
    for (const way of [-step, step]) {
      const centre = { x: letterCentre.x, y: letterCentre.y + (slide * way) / STEPS_EACH_WAY }
      const h = Math.max(best.h * WORTH_MOVING, TOLERANCE)
      if (h > highest) return best
      if (boxFits(ring, { centre, h, w: h * aspect }, margin)) {
        best = within(boxInRing(ring, centre, aspect, margin))
      }
    }
  }
  return best
}
