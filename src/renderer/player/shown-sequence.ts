// What the stitch player plays, while it is armed: the design in front, or the machine file over an empty one.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { StitchFileView } from '../../bridge/machine-files'
import type { Shape } from '../../shared/document/shape'
import { useDesign } from '../document/open-designs'
import { useDrawnFile } from '../machine-files/viewed-file'
import { freshStitches, stitchFailure, stitchVersion, useStitches } from '../stitches/stitch-cache'
import { needStitches } from '../stitches/stitch-wishes'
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

type Inputs = readonly [
  armed: boolean,
  shapes: readonly Shape[],
  file: StitchFileView | null,
  version: number,
]

let last: { inputs: Inputs; sequence: PlaybackSequence | null } | undefined

function sequenceOf([armed, shapes, file]: Inputs): PlaybackSequence | null {
  if (!armed) return null
  if (file && !shapes.some(({ closed }) => closed)) return buildFileSequence(file)
  return buildPlaybackSequence(
    shapes,
    ({ id }) => freshStitches(id),
    ({ id }) => !freshStitches(id) && stitchFailure(id) === undefined,
  )
}

/** Null while the player is not armed. Built once for all that show it, and anew when stitches came or went. */
export function usePlaybackSequence(): PlaybackSequence | null {
  const inputs: Inputs = [
    useIsPlayerArmed(),
    useDesign((design) => design.shapes),
    useDrawnFile(),
    useStitches(stitchVersion),
  ]
  if (!last || inputs.some((input, place) => input !== last!.inputs[place])) {
    last = { inputs, sequence: sequenceOf(inputs) }
  }
  return last.sequence
}
