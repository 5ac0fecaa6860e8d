// What the stitch player does: its controls set it, the canvas draws it.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { PLAYBACK_SPM_DEFAULT } from './playback-speed'

export interface PlaybackState {
  readonly playing: boolean
  /** How many needle points are sewn: not a whole number while the player runs. */
  readonly progress: number
  readonly speedSpm: number
}

const store = createStore<PlaybackState>(() => ({
  playing: false,
  progress: 0,
  speedSpm: PLAYBACK_SPM_DEFAULT,
}))

export const getPlaybackState = (): PlaybackState => store.getState()
export const usePlaybackState = (): PlaybackState => useStore(store)
export const setPlaybackState = (change: Partial<PlaybackState>): void => store.setState(change)

/** Back to the start, at the same speed. */
export const resetPlayback = (): void => store.setState({ playing: false, progress: 0 })
