import type Konva from 'konva'
import { useEffect, useRef } from 'react'
import { Layer } from 'react-konva'
import { useIsPlayerArmed } from '../player/shown-sequence'
import { isFlat } from '../stage/looks'
import { Stage } from '../stage/Stage'
import { Steady } from '../stage/view/Steady'
import { NodeHandles } from '../tools/edit-nodes/NodeHandles'
import { DraftMarks } from '../tools/marks/DraftMarks'
import { ClickPreviewMarks, GhostOutlines, MeasureLine, SketchStroke } from '../tools/marks/DragMarks'
import { SelectionBox, SnapGuides } from '../tools/select/TransformMarks'
import { canvasView } from '../view/canvas-view'
import { useIsPaper } from '../view/paper'
import { useViewMode } from '../view/view-mode'
import { followArrowKeys } from './controls/arrow-keys'
import { CanvasControls } from './controls/CanvasControls'
import { GuideMoveSurface, MeasureLabel, SwapNote } from './controls/OverCanvas'
import { Rulers } from './controls/Rulers'
import { useCursor } from './gestures/cursor'
import { followPointer } from './gestures/follow-pointer'
import { followSpaceKey } from './gestures/space-key'
import { DesignGround } from './ground/DesignGround'
import { GuidePicture } from './ground/GuidePicture'
import { DesignObjects } from './objects/DesignObjects'
import { StandIns } from './objects/StandIns'
import { offerCanvas } from './offer-canvas'
import { HighlightedOutlines, Marquee, SelectedOutlines } from './selection/SelectionMarks'
import { AngleGuides, CutMarkers, EntryExitMarks } from './sewing-marks/SewingMarks'
import { DesignStitches } from './stitches/DesignStitches'
import { NeedleMark } from './stitches/NeedleMark'

/** A sheet for print has light colours, whatever the window's theme. */
const PAPER_THEME = 'porcelain'

/** The hoop with the design on it, and everything that is done there by hand. Each part of it looks after itself. */
export function DesignCanvas() {
  const stage = useRef<Konva.Stage>(null)
  const cursor = useCursor()
  const theme = useIsPaper() ? PAPER_THEME : undefined

  useEffect(() => {
    const stops = [followSpaceKey(), followArrowKeys(), offerCanvas(stage.current!)]
    return () => {
      for (const stop of stops.reverse()) stop()
    }
  }, [])

  return (
    <Stage
      ref={stage}
      view={canvasView}
      {...{ theme, cursor, followPointer }}
      over={
        <>
          <GuideMoveSurface />
          <MeasureLabel />
          <Rulers />
          <SwapNote />
          <CanvasControls />
        </>
      }
    >
      <DesignLayers />
    </Stage>
  )
}

/** From the cloth up. Whatever lies in one layer is drawn together. */
function DesignLayers() {
  const mode = useViewMode()
  const isPlaying = useIsPlayerArmed()
  const isRealistic = mode === 'realistic'
  const bodyMode = isPlaying ? 'stitch' : mode
  return (
    <>
      <Layer name="design" listening={false}>
        <Steady isNeeded={isFlat(bodyMode)}>
          <DesignGround />
          <GuidePicture isOnTop={false} isPlaying={isPlaying} />
          {!isPlaying && <StandIns mode={mode} />}
          <DesignStitches />
          <DesignObjects mode={bodyMode} areFinished />
        </Steady>
        <GuidePicture isOnTop isPlaying={isPlaying} />
        <DesignObjects mode={bodyMode} areFinished={false} />
      </Layer>
      <Layer name="marks" listening={false}>
        <ClickPreviewMarks />
        <HighlightedOutlines />
        <SelectedOutlines />
        <AngleGuides />
        {!isRealistic && <CutMarkers />}
        {!isRealistic && <EntryExitMarks />}
        <NodeHandles />
        <DraftMarks />
        <GhostOutlines />
        <SketchStroke />
        <MeasureLine />
        <Marquee />
        <SnapGuides />
        <SelectionBox />
        <NeedleMark />
      </Layer>
    </>
  )
}
