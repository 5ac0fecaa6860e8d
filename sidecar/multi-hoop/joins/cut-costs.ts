// What it costs to part the cloth between two neighbouring places of the raster: nothing in a gap, more the more thread is
// cut there, and most of all through objects that may not be cut.
import { isBlockType } from '../../../src/shared/document/shape-types'
import type { ObjectToDivide } from '../split-objects'
import type { ThreadRaster } from '../thread-raster'

/**
 * Along every step of a cut through an object, and once for each object that a cut enters. Areas part anywhere; columns and
 * raw stitches only across, so that a join should not run along them.
 */
const COST = {
  area: { step: 1, object: 15 },
  stitches: { step: 4, object: 15 },
  whole: { step: 40, object: 600 },
} as const

export interface CutCosts {
  /** Between a place and the one to its left, for a join that runs down. */
  left: Float32Array
  /** Between a place and the one above it, for a join that runs to the right. */
  above: Float32Array
  /** Whether a place has any thread. */
  threaded: Uint8Array
}

/** Objects that are sewn together are one. */
export function cutCosts(
  { columns, rows, places, starts }: ThreadRaster,
  objects: readonly Pick<ObjectToDivide, 'mayBeCut' | 'together' | 'shape'>[],
): CutCosts {
  const left = new Float32Array(columns * rows)
  const above = new Float32Array(columns * rows)
  const threaded = new Uint8Array(columns * rows)
  const owner = new Int32Array(columns * rows).fill(-1)
  objects.forEach(({ mayBeCut, together, shape }, object) => {
    const [own] = together
    if (own === object) {
      for (const other of together)
        for (let i = starts[other]; i < starts[other + 1]; i++) owner[places[i]] = own
    }
    const isArea = shape !== undefined && isBlockType(shape.type)
    const { step, object: entered } = COST[!mayBeCut ? 'whole' : isArea ? 'area' : 'stitches']
    for (let i = starts[object]; i < starts[object + 1]; i++) {
      const place = places[i]
      threaded[place] = 1
      const column = place % columns
      const hasLeft = column > 0 && owner[place - 1] === own
      const hasAbove = place >= columns && owner[place - columns] === own
      const hasCorner = column > 0 && place >= columns && owner[place - columns - 1] === own
      if (hasLeft) left[place] += step + (hasAbove && hasCorner ? 0 : entered)
      if (hasAbove) above[place] += step + (hasLeft && hasCorner ? 0 : entered)
    }
  })
  return { left, above, threaded }
}
