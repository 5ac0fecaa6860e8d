import { useMemo } from 'react'
import { remembered } from '../../../shared/remembered'
import { useDesign } from '../../document/open-designs'
import { useDrawnFile } from '../../machine-files/viewed-file'
import { usePlaybackState } from '../../player/player-store'
import { useIsPlayerArmed } from '../../player/shown-sequence'
import { isFlat, STITCH_LOOKS, type ViewMode } from '../../stage/looks'
import { sewnFile } from '../../stage/thread/sewn-file'
import type { SewnObject } from '../../stage/thread/sewn-object'
import { sewnObjects } from '../../stage/thread/sewn-objects'
import { Thread } from '../../stage/thread/Thread'
import { useConnectorRuns } from '../../stitches/whole-design'
import { useShownObjects } from '../../view/shown-objects'
import { useViewMode } from '../../view/view-mode'
import { type Carried, carriedObjects, useCarried } from './carried-stitches'
import { drawnStitches, useStitchVersion } from './drawn-stitches'

/** The player sews everything, what the cover will hide too. */
const playedObject = remembered(
  (object: SewnObject): SewnObject => ({ ...object, stitches: { ...object.stitches, underlayCount: 0 } }),
)

/** What is drawn as stitches in each view; in the flat ones, only what has no geometry of its own. */
function useSewn(mode: ViewMode, isPlaying: boolean, carried: Carried | null): readonly SewnObject[] {
  const shown = useShownObjects()
  const all = useDesign((design) => design.shapes)
  // What is hidden on the canvas is sewn all the same.
  const shapes = isPlaying ? all : shown
  const file = useDrawnFile()
  const version = useStitchVersion()
  const runs = useConnectorRuns(mode === 'stitch' && !isPlaying)
  const moved = carried?.shapes
  // biome-ignore lint/correctness/useExhaustiveDependencies: the stitches are read anew with each version
  return useMemo(() => {
    const showsAll = !isFlat(mode) || isPlaying
    const stitched = shapes.filter((shape) => (showsAll || shape.manualStitches) && !moved?.includes(shape))
    const objects = sewnObjects(stitched, drawnStitches, { runs, showsFabric: mode === 'realistic' })
    if (isPlaying) return (objects.length ? objects : file ? sewnFile(file) : []).map(playedObject)
    return file ? [...sewnFile(file), ...objects] : objects
  }, [mode, isPlaying, shapes, file, version, runs, moved])
}

/** The stitches of the design, and above them those that are being moved. */
export function DesignStitches() {
  const mode = useViewMode()
  const isPlaying = useIsPlayerArmed()
  const { progress } = usePlaybackState()
  const carried = useCarried()
  const objects = useSewn(mode, isPlaying, carried)
  const isCarried =
    carried && !isPlaying && (!isFlat(mode) || carried.shapes.some((shape) => shape.manualStitches))
  return (
    <>
      <Thread
        objects={objects}
        look={STITCH_LOOKS[mode]}
        sewn={isPlaying ? Math.floor(progress) : undefined}
      />
      {isCarried && <CarriedStitches carried={carried} mode={mode} />}
    </>
  )
}

function CarriedStitches({ carried, mode }: { carried: Carried; mode: ViewMode }) {
  const { shapes } = carried
  const version = useStitchVersion()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the stitches are read anew with each version
  const objects = useMemo(() => carriedObjects(shapes, mode === 'realistic'), [shapes, mode, version])
  return <Thread objects={objects} look={STITCH_LOOKS[mode]} offset={carried} />
}
