// The size or the rotation that the selection has while it is dragged, for the panels that show it.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { Box } from '../../../shared/geometry/box'

export type LiveTransform =
  | { readonly kind: 'rotate'; readonly deg: number; readonly absoluteDeg: number | null }
  | { readonly kind: 'scale'; readonly box: Box; readonly scaleX: number; readonly scaleY: number }

const live = createStore<{ transform: LiveTransform | null }>(() => ({ transform: null }))

export const getLiveTransform = (): LiveTransform | null => live.getState().transform
export const useLiveTransform = (): LiveTransform | null => useStore(live, ({ transform }) => transform)
export const onLiveTransformChanged = (listener: () => void): (() => void) => live.subscribe(listener)

/** Panels hear of it only when a figure changes. */
export function publishLiveTransform(next: LiveTransform | null): void {
  if (JSON.stringify(next) !== JSON.stringify(getLiveTransform())) live.setState({ transform: next })
}
