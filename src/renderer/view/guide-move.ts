// The guide picture, under the design, is dragged by hand while it is being placed.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { GuideImage } from '../../shared/document/guide-image'

interface GuideMove {
  /** The picture follows the pointer, and nothing else on the canvas does. */
  readonly isOn: boolean
  /** Where the picture is dragged to. It counts for the placement that the drag began with, until another takes its place. */
  readonly drag: { readonly of: GuideImage; readonly dx: number; readonly dy: number } | null
}

const move = createStore<GuideMove>(() => ({ isOn: false, drag: null }))

export const useGuideMove = (): GuideMove => useStore(move)
/** Called by whatever sets the size and place of the picture. */
export const moveGuidePicture = (isOn: boolean): void => move.setState({ isOn, drag: null })
export const dragGuidePicture = (drag: GuideMove['drag']): void => move.setState({ drag })
