// What the stitch player plays, while it is armed: the design in front, or the machine file over an empty one.
import { useMemo } from 'react'
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { onTabSwitch, useDesign } from '../document/open-designs'
import { useDrawnFile } from '../machine-files/viewed-file'
import { freshStitches, stitchFailure, stitchVersion, useStitches } from '../stitches/stitch-cache'
import { needStitches } from '../stitches/stitch-requests'
import { buildFileSequence, buildPlaybackSequence, type PlaybackSequence } from './playback-sequence'
import { resetPlayback } from './player-store'

const store = createStore<{ armed: boolean }>(() => ({ armed: false }))

export const isPlayerArmed = (): boolean => store.getState().armed
export const useIsPlayerArmed = (): boolean => useStore(store, ({ armed }) => armed)

let endNeed = () => {}

export function armPlayer(armed: boolean): void {
  if (armed === isPlayerArmed()) return
  endNeed()
  endNeed = armed ? needStitches() : () => {}
  if (!armed) resetPlayback()
  store.setState({ armed })
}

onTabSwitch(() => armPlayer(false))

/** Null while the player is not armed. */
export function usePlaybackSequence(): PlaybackSequence | null {
  const armed = useIsPlayerArmed()
  const shapes = useDesign((design) => design.shapes)
  const file = useDrawnFile()
  const version = useStitches(stitchVersion)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the stitches are read anew with each version
  return useMemo(() => {
    if (!armed) return null
    if (file && !shapes.some(({ closed }) => closed)) return buildFileSequence(file)
    return buildPlaybackSequence(
      shapes,
      ({ id }) => freshStitches(id),
      ({ id }) => !freshStitches(id) && stitchFailure(id) === undefined,
    )
  }, [armed, shapes, file, version])
}
