import type Konva from 'konva'
import { useEffect, useRef } from 'react'
import { Layer, Stage } from 'react-konva'
import { useIsPlayerArmed } from '../player/shown-sequence'
import { Cloth } from '../stage/ground/Cloth'
import { Grid } from '../stage/ground/Grid'
import { GuidePicture } from '../stage/ground/GuidePicture'
import { Hoop } from '../stage/ground/Hoop'
import { ObjectBodies } from '../stage/objects/ObjectBodies'
import { Steady } from '../stage/view/Steady'
import { followStageView } from '../stage/view/stage-view'
import { followWheel } from '../stage/view/wheel'
import { NodeHandles } from '../tools/edit-nodes/NodeHandles'
import { DraftMarks } from '../tools/marks/DraftMarks'
import { ClickPreviewMarks, GhostOutlines, MeasureLine, SketchStroke } from '../tools/marks/DragMarks'
import { SelectionBox, SnapGuides } from '../tools/select/TransformMarks'
import { provideCanvas } from '../view/canvas-handle'
import { useCanvasSize } from '../view/canvas-view'
import { useViewMode } from '../view/view-mode'
import { followArrowKeys } from './controls/arrow-keys'
import { CanvasControls } from './controls/CanvasControls'
import { GuideMoveSurface, MeasureLabel, SwapNote } from './controls/OverCanvas'
import { Rulers } from './controls/Rulers'
import styles from './DesignCanvas.module.css'
import { useCursor } from './gestures/cursor'
import { followPointer } from './gestures/follow-pointer'
import { followSpaceKey } from './gestures/space-key'
import { StandIns } from './objects/StandIns'
import { canvasHandle } from './offer-canvas'
import { HighlightedOutlines, Marquee, SelectedOutlines } from './selection/SelectionMarks'
import { AngleGuides, CutMarkers, EntryExitMarks } from './sewing-marks/SewingMarks'
import { Stitches } from './stitches/DesignStitches'
import { NeedleMark } from './stitches/NeedleMark'

/** The hoop with the design on it, and everything that is done there by hand. Each part of it looks after itself. */
export function DesignCanvas() {
  const frame = useRef<HTMLDivElement>(null)
  const drawing = useRef<HTMLDivElement>(null)
  const stage = useRef<Konva.Stage>(null)

  useEffect(() => {
    const stops = [
      followStageView(stage.current!, frame.current!),
      followWheel(frame.current!),
      followPointer(drawing.current!),
      followSpaceKey(),
      followArrowKeys(),
      provideCanvas(canvasHandle(stage.current!)),
    ]
    return () => {
      for (const stop of stops.reverse()) stop()
    }
  }, [])

  return (
    <div ref={frame} className={styles.canvas}>
      <div ref={drawing} className={styles.drawing} style={{ cursor: useCursor() }}>
        <Stage ref={stage} {...useCanvasSize()} listening={false}>
          <DesignLayers />
        </Stage>
      </div>
      <GuideMoveSurface />
      <MeasureLabel />
      <Rulers />
      <SwapNote />
      <CanvasControls />
    </div>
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
        <Steady isNeeded={bodyMode === 'solid' || bodyMode === 'wireframe'}>
          <Cloth />
          <Grid />
          <Hoop />
          <GuidePicture isOnTop={false} isPlaying={isPlaying} />
          {!isPlaying && <StandIns mode={mode} />}
          <Stitches />
          <ObjectBodies mode={bodyMode} areFinished />
        </Steady>
        <GuidePicture isOnTop isPlaying={isPlaying} />
        <ObjectBodies mode={bodyMode} areFinished={false} />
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
