/*
 * Turns the pointer's way during a drag into a corner radius. Each move puts the radius and the
 * handles into a shared store for the marks to be painted from; the design is left alone until
 * `end` empties the store and hands the last radius to `drop`.
 */
import { createStore } from 'zustand/vanilla'
import { vectorBetween, vectorDot } from '../../../shared/geometry/vector'
import type { Drag } from '../../tool-kit/drag'
import { type CornerHandle, radiusFromDepth } from './corner-handles'
import type { Corner } from './corner-radius'

export interface CornerDrag {
  /** The handle under the pointer, then those that go along. */
  readonly handles: readonly CornerHandle[]
  readonly radiusMm: number
}

export const cornerDrag = createStore<{ drag: CornerDrag | null }>(() => ({ drag: null }))

export function draggingCorner(
  handles: readonly CornerHandle[],
  drop: (corners: readonly Corner[], radiusMm: number) => void,
): Drag {
  // There must be at least one handle: the first sets the radius for all.
  const [held] = handles
  let radiusMm = held.radiusMm ?? 0
  return {
    goesOnOutside: true,
    move({ point }) {
      // Only the way along `inward` counts. At 90°, a pointer 10 units along one side is 7.07
      // deep, which makes a round corner of 1.7 mm.
      const depth = vectorDot(vectorBetween(held.at, point), held.inward)
      radiusMm = radiusFromDepth(held.shape, depth, held.angle)
      cornerDrag.setState({ drag: { handles, radiusMm } })
    },
    end(_, isDrag) {
      cornerDrag.setState({ drag: null })
      // A press that never became a drag changes no radius.
      if (isDrag) drop(cornersOf(handles), radiusMm)
    },
  }
}

export const cornersOf = (handles: readonly CornerHandle[]): Corner[] =>
  handles.map(({ shapeId, node }) => ({ shapeId, node }))
