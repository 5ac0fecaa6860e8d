// What the user is dragging, as it would be if it were let go now. Nothing of it is in the design yet.
//
// An edit counts for the very records that it began with. Once the command has changed the design, there are new records,
// which are drawn as they are: nothing jumps back, and nothing moves twice.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { shapeTransformed } from '../../shared/document/edits/moved'
import type { Shape } from '../../shared/document/shape'
import type { Transform } from '../../shared/geometry/transform'
import { inTurn } from '../document/edits-in-turn'
import type { LiveEdit } from '../stage/objects/live-path'

export type { LiveEdit }

const live = createStore<{ edit: LiveEdit | null }>(() => ({ edit: null }))

export const useLiveEdit = (): LiveEdit | null => useStore(live, ({ edit }) => edit)
export const getLiveEdit = (): LiveEdit | null => live.getState().edit
export const onLiveEditChanged = (listener: (edit: LiveEdit | null) => void): (() => void) =>
  live.subscribe(({ edit }) => listener(edit))

export const showEdit = (edit: LiveEdit | null): void => live.setState({ edit })

export const showTransform = (shapes: ReadonlySet<Shape>, transform: Transform): void =>
  showEdit({ shapes, transform, change: (shape) => shapeTransformed(shape, transform) })

/** Shows the edit until the commands that were sent for it are answered. */
export function settleEdit(): void {
  const edit = getLiveEdit()
  void inTurn(async () => {
    if (getLiveEdit() === edit) showEdit(null)
  })
}
