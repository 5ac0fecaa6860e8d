import { useEffect, useMemo, useState } from 'react'
import type { Shape } from '../../../shared/document/shape'
import { remembered } from '../../../shared/remembered'
import { rimColour } from '../../../shared/thread-look/rim'
import { useDesign, useShownTabId } from '../../document/open-designs'
import { usePlaybackState } from '../../player/player-store'
import { useIsPlaying, usePlayedThread } from '../../player/shown-sequence'
import { isFlat, STITCH_LOOKS, type ViewMode } from '../../stage/looks'
import { type StitchesOf, sewnObjects } from '../../stage/objects/sewn-objects'
import { useCanvasTheme } from '../../stage/theme'
import { sewnFile } from '../../stage/thread/sewn-file'
import type { SewnObject } from '../../stage/thread/sewn-object'
import { Thread } from '../../stage/thread/Thread'
import { useViewMode } from '../../view/view-mode'
import { useDrawnFile } from '../../view/viewed-file'
import { rimOn } from '../rim-on'
import { type Carried, carriedObjects, useCarried } from './carried-stitches'
import { useDrawnRuns } from './drawn-runs'
import { drawnStitches, lastingStitches, useStitchVersion } from './drawn-stitches'
import { awaitedFabrics, playedStitches } from './played-stitches'

/** Gives stitches of nearly the colour of the canvas a rim. */
function useSetOff(): (object: SewnObject) => SewnObject {
  const { background: ground } = useCanvasTheme()
  return useMemo(() => {
    const rim = { ...rimOn(ground), ground }
    return remembered((object) =>
      !object.isOfPhoto && rimColour([object.color], ground) ? { ...object, rim } : object,
    )
  }, [ground])
}

const NONE: ReadonlySet<Shape> = new Set()
/** Another empty list would be drawn anew, and with it the whole design. */
const NOTHING: readonly SewnObject[] = []

/** What is drawn as stitches in each view; in the flat ones, only what has no geometry of its own. */
function useSewn(
  { shown, fileAt }: DesignStitchesProps,
  mode: ViewMode,
  isPlaying: boolean,
  sewn: number,
  carried: Carried | null,
): readonly SewnObject[] {
  // What is hidden on the canvas is sewn all the same.
  const all = useDesign((design) => design.shapes)
  const thread = usePlayedThread()
  const file = useDrawnFile()
  const version = useStitchVersion()
  const runs = useDrawnRuns(!isFlat(mode) && !isPlaying)
  const moved = carried?.shapes
  // As one text it stays the same from stitch to stitch.
  const awaited = isPlaying && thread ? awaitedFabrics(thread, all, sewn).join() : ''
  // biome-ignore lint/correctness/useExhaustiveDependencies: the stitches are read anew with each version
  return useMemo(() => {
    const showsFabric = mode === 'realistic'
    if (isPlaying && thread?.runs.length) {
      const played = playedStitches(thread)
      const awaitsFabric = awaited.split(',')
      return sewnObjects(all, played.stitchesOf, {
        runs: played.runs,
        showsFabric,
        awaitsFabric,
        isWholeRun: true,
      })
    }
    if (isPlaying) return file && !all.some(({ closed }) => closed) ? sewnFile(file) : NOTHING
    const isMoved = ({ id }: Shape) => moved?.some((shape) => shape.id === id)
    const stitchesOf: StitchesOf = (shape) => (isMoved(shape) ? drawnStitches : lastingStitches)(shape)
    const isStitched = (shape: Shape) => (!isFlat(mode) || shape.manualStitches) && !moved?.includes(shape)
    const sewnOf = (shapes: readonly Shape[]) =>
      sewnObjects(shapes.filter(isStitched), stitchesOf, { runs, showsFabric })
    if (file && fileAt !== null)
      return [...sewnOf(shown.slice(0, fileAt)), ...sewnFile(file), ...sewnOf(shown.slice(fileAt))]
    const objects = sewnOf(shown)
    return objects.length ? objects : NOTHING
  }, [mode, isPlaying, thread, awaited, shown, fileAt, all, file, version, runs, moved])
}

interface DesignStitchesProps {
  /** The objects whose stitches these are. */
  shown: readonly Shape[]
  /** How many of them lie beneath a machine file that is looked at; null when it isn't among them. */
  fileAt: number | null
}

/** Those of the objects that are being moved. */
function useCarriedOf(shown: readonly Shape[]): Carried | null {
  const carried = useCarried()
  const all = carried?.shapes
  const shapes = useMemo(() => {
    const ids = new Set(all && shown.map(({ id }) => id))
    return all?.filter(({ id }) => ids.has(id)) ?? []
  }, [all, shown])
  return carried && shapes.length ? { ...carried, shapes } : null
}

/** The stitches of objects, and above them those that are being moved. */
export function DesignStitches(props: DesignStitchesProps) {
  const tabId = useShownTabId()
  const mode = useViewMode()
  const isPlaying = useIsPlaying()
  const { progress } = usePlaybackState()
  const carried = useCarriedOf(props.shown)
  // Objects leave their place only when they are painted where they are carried: they are never out of sight.
  const [lifted, setLifted] = useState(NONE)
  useEffect(() => {
    if (!carried) setLifted(NONE)
  }, [carried])
  const areLifted = carried?.shapes.every((shape) => lifted.has(shape))
  const sewn = Math.floor(progress)
  const setOff = useSetOff()
  const sewnNow = useSewn(props, mode, isPlaying, sewn, areLifted ? carried : null)
  const objects = useMemo(() => sewnNow.map(setOff), [sewnNow, setOff])
  const isCarried =
    carried && !isPlaying && (!isFlat(mode) || carried.shapes.some((shape) => shape.manualStitches))
  return (
    <>
      <Thread
        // What is painted stays until something better is ready, but never into another design.
        key={tabId}
        objects={objects}
        look={STITCH_LOOKS[mode]}
        sewn={isPlaying ? sewn : undefined}
      />
      {isCarried && (
        <CarriedStitches
          carried={carried}
          mode={mode}
          onPainted={() => !areLifted && setLifted(new Set(carried.shapes))}
        />
      )}
    </>
  )
}

interface CarriedStitchesProps {
  carried: Carried
  mode: ViewMode
  onPainted: () => void
}

function CarriedStitches({ carried, mode, onPainted }: CarriedStitchesProps) {
  const { shapes } = carried
  const version = useStitchVersion()
  const setOff = useSetOff()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the stitches are read anew with each version
  const objects = useMemo(
    () => carriedObjects(shapes, mode === 'realistic').map(setOff),
    [shapes, mode, version, setOff],
  )
  return <Thread objects={objects} look={STITCH_LOOKS[mode]} offset={carried} onWhole={onPainted} />
}
