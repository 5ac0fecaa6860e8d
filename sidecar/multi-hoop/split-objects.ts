// The objects of a request as the split works with them.
import type { Shape } from '../../src/shared/document/shape'
import { type Box, boxExpanded, boxUnion } from '../../src/shared/geometry/box'
import { type FlatPoints, flatPointsBox } from '../../src/shared/geometry/flat-points'
import { TIE_REACH_UNITS } from '../../src/shared/multi-hoop/layout'
import type { SplitObject } from '../../src/shared/multi-hoop/split'

export interface ThreadToDivide {
  needles: FlatPoints
  /** The thread is not sewn from the needle point before these. */
  breaks: readonly { index: number; kind: 'jump' | 'trim' | 'stop' }[]
  /** Whether the stitches bring no ties of their own, so that every end wants one. */
  untied: boolean
}

export interface ObjectToDivide {
  id: string
  /** Round all stitches of everything that is sewn together with it, ties included. */
  box: Box
  /** Itself and the others of its letter or appliqué, by their places in the design. */
  together: readonly number[]
  mayBeCut: boolean
  /** The hooping that must sew it; -1 when there is none. */
  pinnedTo?: number
  /** Absent for objects that are no more than their stitches. */
  shape?: Shape
  body: ThreadToDivide
  border: ThreadToDivide
}

export function objectsToDivide(objects: readonly SplitObject[]): ObjectToDivide[] {
  const letters = new Map<string, number[]>()
  const together = objects.map(({ letter }, object) => {
    if (!letter) return [object]
    const strokes = letters.get(letter) ?? []
    letters.set(letter, strokes)
    strokes.push(object)
    return strokes
  })
  const sewn = objects.map(({ id, kind, shape, body, border, borderBreaks = [], breaks = [], pin }) => {
    // What the engine sewed itself has no ties: they belong to the way from object to object.
    const untied = kind !== 'stitches'
    const cuts = borderBreaks.map((index) => ({ index, kind: 'trim' as const }))
    return {
      id,
      mayBeCut: kind !== 'whole' && pin === undefined,
      ...(pin !== undefined && { pinnedTo: pin }),
      ...(kind === 'native' && shape && { shape }),
      body: { needles: Float64Array.from(body), breaks, untied },
      border: { needles: Float64Array.from(border), breaks: cuts, untied },
    }
  })
  const boxes = sewn.map(({ body, border }) => flatPointsBox([body.needles, border.needles]))
  return sewn.map((object, i) => {
    const box = boxUnion(together[i].map((other) => boxes[other]))
    return {
      ...object,
      together: together[i],
      box: boxExpanded(box ?? { minX: 0, minY: 0, maxX: 0, maxY: 0 }, TIE_REACH_UNITS),
    }
  })
}
