// Stitches go along with the objects that are moved. Where they are dropped they stay until the engine has sewn the
// objects anew, which may take a moment.
import { useMemo } from 'react'
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { Shape } from '../../../shared/document/shape'
import { getStitches, stitchVersion, useStitches } from '../../stitches/stitch-cache'
import { entryDrawable } from '../../stitches/stitch-entry'
import { type LiveEdit, onLiveEditChanged, useLiveEdit } from '../objects/live-edit'
import { useShownObjects } from '../objects/shown-objects'

export interface Carried {
  /** As they were before the move, which is how their stitches know them. */
  readonly shapes: readonly Shape[]
  readonly dx: number
  readonly dy: number
}

const isMove = ({ transform }: LiveEdit): boolean =>
  !!transform && transform.a === 1 && transform.b === 0 && transform.c === 0 && transform.d === 1

const moves = createStore<{ last: LiveEdit | null }>(() => ({ last: null }))
onLiveEditChanged((edit) => edit && moves.setState({ last: isMove(edit) ? edit : null }))

export function useCarried(): Carried | null {
  const { last } = useStore(moves)
  const isDragged = useLiveEdit()?.shapes === last?.shapes
  const moved = last?.shapes
  const shown = useShownObjects()
  const version = useStitches(stitchVersion)
  // The list stays the same through the whole drag.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the stitches are read anew with each version
  const shapes = useMemo(() => {
    const now = new Map(shown.map((shape) => [shape.id, shape]))
    const isSewnAnew = ({ id }: Shape) => !now.has(id) || entryDrawable(getStitches(id), now.get(id)!)
    return [...(moved ?? [])].filter((shape) => isDragged || !isSewnAnew(shape))
  }, [moved, isDragged, shown, version])
  if (!last || !shapes.length) return null
  const { e: dx, f: dy } = last.transform!
  return { shapes, dx, dy }
}
