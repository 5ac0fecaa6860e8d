import type { Layer as KonvaLayer } from 'konva/lib/Layer'
import { useEffect, useMemo, useRef, useState } from 'react'
import { Layer, Shape } from 'react-konva'
import { appBridge } from '../../app/bridge'
import { useDrawnFile } from '../../machine-files/viewed-file'
import { usePlaybackState } from '../../player/player-store'
import { useIsPlayerArmed } from '../../player/shown-sequence'
import { getStitches, stitchVersion, useStitches } from '../../stitches/stitch-cache'
import { connectorSignature, usePlanned } from '../../stitches/whole-design'
import { useViewMode, type ViewMode } from '../../view/view-mode'
import { useShownObjects } from '../objects/shown-objects'
import type { SewnObject, StitchLook } from '../thread/sewn-object'
import { createStitchPainter, type StitchPainter } from '../thread/stitch-painter'
import { isCapturing } from '../view/pictures'
import { playedObject, sewnFile, sewnObjects } from './sewn-objects'

const LOOKS: Readonly<Record<ViewMode, StitchLook>> = {
  solid: 'solid',
  wireframe: 'stitch',
  stitch: 'stitch',
  realistic: 'realistic',
}

/** What is drawn as stitches in each view; in the flat ones, only what has no geometry of its own. */
function useSewn(): readonly SewnObject[] {
  const mode = useViewMode()
  const isPlaying = useIsPlayerArmed()
  const shapes = useShownObjects()
  const file = useDrawnFile()
  const version = useStitches(stitchVersion)
  const isSewnView = mode === 'stitch' || mode === 'realistic'
  const runs = usePlanned(
    mode === 'stitch' && !isPlaying ? connectorSignature : noSignature,
    appBridge.connectorRuns,
  )
  // biome-ignore lint/correctness/useExhaustiveDependencies: the stitches are read anew with each version
  return useMemo(() => {
    const stitched = isSewnView || isPlaying ? shapes : shapes.filter((shape) => shape.manualStitches)
    const objects = sewnObjects(stitched, getStitches, runs.value, mode === 'realistic')
    if (isPlaying) return (objects.length ? objects : file ? sewnFile(file) : []).map(playedObject)
    return file ? [...sewnFile(file), ...objects] : objects
  }, [mode, isPlaying, shapes, file, version, runs.value])
}

const noSignature = () => null

/** The stitches of the design, painted in the background at the zoom in which they are seen. */
export function StitchLayer() {
  const objects = useSewn()
  const look = LOOKS[useViewMode()]
  const isPlaying = useIsPlayerArmed()
  const { progress } = usePlaybackState()
  const layer = useRef<KonvaLayer>(null)
  const [painter, setPainter] = useState<StitchPainter | null>(null)

  useEffect(() => {
    const own = createStitchPainter(() => layer.current?.batchDraw())
    setPainter(own)
    return () => own.release()
  }, [])

  useEffect(() => {
    painter?.show(objects, look, isPlaying ? Math.floor(progress) : undefined)
    layer.current?.batchDraw()
  }, [painter, objects, look, isPlaying, progress])

  return (
    <Layer ref={layer} name="stitches" listening={false}>
      {objects.length > 0 && (
        <Shape
          listening={false}
          sceneFunc={({ _context: context }, shape) => {
            const pixelRatio = context.getTransform().a / shape.getStage()!.scaleX()
            if (isCapturing()) painter?.drawWhole(context, pixelRatio)
            else painter?.draw(context, pixelRatio)
          }}
        />
      )}
    </Layer>
  )
}
