// Stitches go along with the objects that are moved. Where they are dropped they stay until the engine has sewn the
// objects anew and the canvas has painted them, which may take a moment.
import { useEffect, useMemo } from 'react'
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { Shape } from '../../../shared/document/shape'
import { pointDistance } from '../../../shared/geometry/point'
import { type Transform, transformIsMove } from '../../../shared/geometry/transform'
import { sewnObjects } from '../../stage/objects/sewn-objects'
import { onPaintingDone } from '../../stage/thread/painting-threads'
import type { SewnObject } from '../../stage/thread/sewn-object'
import { type LiveEdit, onLiveEditChanged, useLiveEdit } from '../../view/live-edit'
import { useShownObjects, withIds } from '../../view/shown-objects'
import { drawnStitches, useStitchVersion } from './drawn-stitches'

export interface Carried {
  /** As they were before the move, which is how their stitches know them. */
  readonly shapes: readonly Shape[]
  readonly dx: number
  readonly dy: number
}

const isMove = ({ transform }: LiveEdit): boolean => !!transform && transformIsMove(transform)

const moves = createStore<{ last: LiveEdit | null }>(() => ({ last: null }))

export const followMoves = (): (() => void) =>
  onLiveEditChanged((edit) => edit && moves.setState({ last: isMove(edit) ? edit : null }))

/** Whether an object lies where the move left it: it may have been undone or followed by another change. */
const isWhereMoved = (before: Shape, { points }: Shape, { e, f }: Transform): boolean =>
  points.length === before.points.length &&
  pointDistance(points[0], { x: before.points[0].x + e, y: before.points[0].y + f }) < 0.01

export function useCarried(): Carried | null {
  const { last } = useStore(moves)
  const isDragged = useLiveEdit()?.shapes === last?.shapes
  const shown = useShownObjects()
  const version = useStitchVersion()
  const dragged = last?.shapes
  const now = useMemo(() => {
    const ids = [...(dragged ?? [])].map(({ id }) => id)
    return new Map(withIds(shown, ids).map((shape) => [shape.id, shape]))
  }, [shown, dragged])
  // The list stays the same through the whole drag.
  // biome-ignore lint/correctness/useExhaustiveDependencies: how far the objects were moved matters once they are dropped
  const shapes = useMemo(
    () =>
      [...(last?.shapes ?? [])].filter((shape) => {
        const moved = now.get(shape.id)
        return isDragged || (moved && isWhereMoved(shape, moved, last!.transform!))
      }),
    [last?.shapes, isDragged, now],
  )
  // biome-ignore lint/correctness/useExhaustiveDependencies: the stitches are read anew with each version
  const areSewnAnew = useMemo(
    () => !isDragged && shapes.every(({ id }) => drawnStitches(now.get(id)!)),
    [shapes, isDragged, now, version],
  )
  useEffect(() => {
    if (areSewnAnew && shapes.length) return onPaintingDone(() => moves.setState({ last: null }))
  }, [areSewnAnew, shapes])
  if (!last || !shapes.length) return null
  const { e: dx, f: dy } = last.transform!
  return { shapes, dx, dy }
}

const stitchesBefore = new WeakMap<Shape, SewnObject>()

/** What is sewn of objects as they were before the move, though the engine may have sewn them anew by now. */
export const carriedObjects = (shapes: readonly Shape[], showsFabric: boolean): SewnObject[] =>
  shapes.flatMap((shape) => {
    const [sewn] = sewnObjects([shape], drawnStitches, { showsFabric })
    if (sewn) stitchesBefore.set(shape, sewn)
    return stitchesBefore.get(shape) ?? []
  })
