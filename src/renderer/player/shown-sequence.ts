// What the stitch player plays, while it is armed: the design in front, or the machine file over an empty one.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { SewnThread } from '../../bridge/stitches'
import { remembered } from '../../shared/remembered'
import { appBridge } from '../bridge'
import { shownTabId, useDesign } from '../document/open-designs'
import { areStitchesAwaited, areStitchesReady, onStitchesChanged } from '../stitches/stitch-cache'
import { needStitches } from '../stitches/stitch-wishes'
import { useDrawnFile } from '../view/viewed-file'
import {
  buildFileSequence,
  buildPlaybackSequence,
  NOTHING_SEWN,
  type PlaybackSequence,
} from './playback-sequence'
import { getPlaybackState, resetPlayback, setPlaybackState } from './player-store'

interface Played {
  readonly armed: boolean
  /** The design as the machine sews it, without the objects that can't be sewn; null until every other one is. */
  readonly thread: SewnThread | null
  /** The canvas shows the design meanwhile. */
  readonly isAside: boolean
}

/** Of a design that no machine can sew: nothing more will come. */
const NO_THREAD: SewnThread = { stitches: new Float64Array(0), runs: [], steps: [], cuts: [] }

const store = createStore<Played>(() => ({ armed: false, thread: null, isAside: false }))

export const isPlayerArmed = (): boolean => store.getState().armed
export const useIsPlayerArmed = (): boolean => useStore(store, ({ armed }) => armed)
/** Whether the canvas shows what the player has sewn. */
export const useIsPlaying = (): boolean => useStore(store, ({ armed, isAside }) => armed && !isAside)
export const getPlayedThread = (): SewnThread | null => store.getState().thread
/** Null while the player is not armed, too. */
export const usePlayedThread = (): SewnThread | null => useStore(store, ({ thread }) => thread)

const frame = () => new Promise((resolve) => requestAnimationFrame(resolve))

/** Does something with a canvas that shows the whole design. The player stays where it is. */
export async function besidePlayer<T>(work: () => Promise<T>): Promise<T> {
  if (!isPlayerArmed()) return work()
  store.setState({ isAside: true })
  try {
    await frame()
    await frame()
    return await work()
  } finally {
    store.setState({ isAside: false })
  }
}

let endFollowing = () => {}

export function armPlayer(armed: boolean): void {
  if (armed === isPlayerArmed()) return
  endFollowing()
  store.setState({ armed, thread: null })
  endFollowing = armed ? followThread() : () => {}
  if (!armed) resetPlayback()
}

const stitchesOf = ({ stitches }: SewnThread): number => stitches.length / 2

/**
 * Asks for the thread when every object is sewn, and anew after every change of the design. A player that has come to
 * the end stays there, so that the change is seen.
 */
function followThread(): () => void {
  let asked = 0
  let isAtEnd = false
  const ask = async () => {
    const own = ++asked
    const shown = getPlayedThread()
    if (shown) isAtEnd = stitchesOf(shown) > 0 && getPlaybackState().progress >= stitchesOf(shown)
    if (areStitchesAwaited()) store.setState({ thread: null })
    if (!areStitchesReady()) return
    const thread = (await appBridge.sewnThread(shownTabId()).catch(() => null)) ?? NO_THREAD
    if (own !== asked) return
    if (isAtEnd && !getPlaybackState().playing) setPlaybackState({ progress: stitchesOf(thread) })
    store.setState({ thread })
  }
  const stops = [needStitches(), onStitchesChanged(ask)]
  void ask()
  return () => {
    asked++
    for (const stop of stops) stop()
  }
}

const threadSequence = remembered(buildPlaybackSequence)
const fileSequence = remembered(buildFileSequence)

/** Null while the player is not armed. */
export function usePlaybackSequence(): PlaybackSequence | null {
  const isArmed = useIsPlayerArmed()
  const thread = usePlayedThread()
  const file = useDrawnFile()
  const hasObjects = useDesign(({ shapes }) => shapes.some(({ closed }) => closed))
  if (!isArmed) return null
  if (file && !hasObjects) return fileSequence(file)
  return thread ? threadSequence(thread) : NOTHING_SEWN
}
