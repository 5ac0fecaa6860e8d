import { useMemo } from 'react'
import { useDesign } from '../../document/open-designs'
import { useDrawnFile } from '../../machine-files/viewed-file'
import { usePlaybackState } from '../../player/player-store'
import { useIsPlayerArmed } from '../../player/shown-sequence'
import type { SewnObject, StitchLook } from '../../stage/thread/sewn-object'
import { playedObject, sewnFile, sewnObjects } from '../../stage/thread/sewn-objects'
import { PaintedStitches } from '../../stage/thread/Thread'
import { getStitches, stitchVersion, useStitches } from '../../stitches/stitch-cache'
import { useConnectorRuns } from '../../stitches/whole-design'
import { useShownObjects } from '../../view/shown-objects'
import { useViewMode, type ViewMode } from '../../view/view-mode'
import { type Carried, carriedObjects, useCarried } from './carried-stitches'

const LOOKS: Readonly<Record<ViewMode, StitchLook>> = {
  solid: 'solid',
  wireframe: 'stitch',
  stitch: 'stitch',
  realistic: 'realistic',
}

/** What is drawn as stitches in each view; in the flat ones, only what has no geometry of its own. */
function useSewn(mode: ViewMode, isPlaying: boolean, carried: Carried | null): readonly SewnObject[] {
  const shown = useShownObjects()
  const all = useDesign((design) => design.shapes)
  // What is hidden on the canvas is sewn all the same.
  const shapes = isPlaying ? all : shown
  const file = useDrawnFile()
  const version = useStitches(stitchVersion)
  const runs = useConnectorRuns(mode === 'stitch' && !isPlaying)
  const moved = carried?.shapes
  // biome-ignore lint/correctness/useExhaustiveDependencies: the stitches are read anew with each version
  return useMemo(() => {
    const showsAll = mode === 'stitch' || mode === 'realistic' || isPlaying
    const stitched = shapes.filter((shape) => (showsAll || shape.manualStitches) && !moved?.includes(shape))
    const objects = sewnObjects(stitched, getStitches, runs, mode === 'realistic')
    if (isPlaying) return (objects.length ? objects : file ? sewnFile(file) : []).map(playedObject)
    return file ? [...sewnFile(file), ...objects] : objects
  }, [mode, isPlaying, shapes, file, version, runs, moved])
}

/** The stitches of the design, and above them those that are being moved. */
export function Stitches() {
  const mode = useViewMode()
  const isPlaying = useIsPlayerArmed()
  const { progress } = usePlaybackState()
  const carried = useCarried()
  const objects = useSewn(mode, isPlaying, carried)
  const showsAll = mode === 'stitch' || mode === 'realistic'
  const isCarried =
    carried && !isPlaying && (showsAll || carried.shapes.some((shape) => shape.manualStitches))
  return (
    <>
      <PaintedStitches
        objects={objects}
        look={LOOKS[mode]}
        sewn={isPlaying ? Math.floor(progress) : undefined}
      />
      {isCarried && <CarriedStitches carried={carried} mode={mode} />}
    </>
  )
}

function CarriedStitches({ carried, mode }: { carried: Carried; mode: ViewMode }) {
  const { shapes } = carried
  const version = useStitches(stitchVersion)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the stitches are read anew with each version
  const objects = useMemo(() => carriedObjects(shapes, mode === 'realistic'), [shapes, mode, version])
  return <PaintedStitches objects={objects} look={LOOKS[mode]} offset={carried} />
}
