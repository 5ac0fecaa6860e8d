// What the buttons of the stitch player do, and how it gets on from one frame to the next.
import { useEffect } from 'react'
import { spmToSps } from './playback-speed'
import { getPlaybackState, type PlaybackState, setPlaybackState, usePlaybackState } from './player-store'
import { armPlayer, isPlayerArmed } from './shown-sequence'

/** Starts, pauses and goes on. At the end it starts anew. */
export function pressPlay(total: number): void {
  const { playing, progress } = getPlaybackState()
  const isAtStart = !isPlayerArmed() || (total > 0 && progress >= total)
  armPlayer(true)
  setPlaybackState({ playing: !playing, ...(!playing && isAtStart && { progress: 0 }) })
}

export function scrubTo(progress: number): void {
  armPlayer(true)
  setPlaybackState({ progress })
}

/** The canvas shows the design again. */
export const stopPlayer = (): void => armPlayer(false)

/** No frame plays more than this, so that a window that was hidden or busy goes on where it was. */
const LONGEST_FRAME_S = 0.1

export function afterFrame({ progress, speedSpm }: PlaybackState, seconds: number, total: number) {
  const next = progress + spmToSps(speedSpm) * Math.min(seconds, LONGEST_FRAME_S)
  return next < total ? { progress: next } : { progress: total, playing: false }
}

/** Sews while the player plays; `total` is 0 until every stitch is there. */
export function useSewing(total: number): void {
  const { playing } = usePlaybackState()
  useEffect(() => {
    if (!playing || !total) return
    let last = performance.now()
    let frame = requestAnimationFrame(function sew() {
      const now = performance.now()
      setPlaybackState(afterFrame(getPlaybackState(), (now - last) / 1000, total))
      last = now
      frame = requestAnimationFrame(sew)
    })
    return () => cancelAnimationFrame(frame)
  }, [playing, total])
}
