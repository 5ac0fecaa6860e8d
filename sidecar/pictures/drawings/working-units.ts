// Drawings come in any units. They are worked on at one size, so that tolerances mean the same for all.
import { boxUnion } from '../../../src/shared/geometry/box'
import { type Transform, transformSequence } from '../../../src/shared/geometry/transform'
import { rememberedOfTwo } from '../../../src/shared/remembered'
import type { DrawnFigures } from './drawn-figures'
import type { Clip, Figure } from './figure'
import { figureBox } from './page-edge'

/** The longer side of a drawing while it is worked on. A usual design makes a tenth of a millimetre of each unit. */
export const WORKING_SIZE = 1000

/** From the drawing to working units and back; null for a drawing of nothing. */
export function workingUnits({ figures, page }: DrawnFigures): { into: Transform; back: Transform } | null {
  const box = boxUnion(figures.map(figureBox))
  if (!box) return null
  let { minX: left, maxX: right, minY: top, maxY: bottom } = box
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

export const inWorkingUnits = (figure: Figure, into: Transform): Figure => ({
  ...figure,
  clips: figure.clips.map((clip) => clipInWorkingUnits(clip, into)),
  transform: transformSequence(figure.transform, into),
})

const clipInWorkingUnits = rememberedOfTwo(
  (clip: Clip, into: Transform): Clip => ({
    ...clip,
    figures: clip.figures.map((figure) => inWorkingUnits(figure, into)),
  }),
)
