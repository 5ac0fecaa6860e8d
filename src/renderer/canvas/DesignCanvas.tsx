import type Konva from 'konva'
import { useEffect, useRef } from 'react'
import { hoopBox } from '../../shared/multi-hoop/design-frame'
import { getDesign, shownTabId } from '../document/open-designs'
import { useTranslation } from '../localisation'
import { useIsPlaying } from '../player/shown-sequence'
import { Group, Layer } from '../stage/konva'
import { isFlat } from '../stage/looks'
import { EDITING_MARKS } from '../stage/pan-and-zoom/pictures'
import { Steady } from '../stage/pan-and-zoom/Steady'
import { Stage } from '../stage/Stage'
import { BaseLines } from '../tools/base-lines/BaseLines'
import { followKeyPointer } from '../ui/key-pointer/key-pointer'
import { canvasView } from '../view/canvas-view'
import { usePaper } from '../view/paper'
import { useViewMode } from '../view/view-mode'
import { followArrowKeys } from './controls/arrow-keys'
import { CanvasControls } from './controls/CanvasControls'
import { GuideMoveSurface, SwapNote } from './controls/OverCanvas'
import { Rulers } from './controls/Rulers'
import { FinishedObjects } from './FinishedObjects'
import { DesignGround } from './ground/DesignGround'
import { GuidePicture } from './ground/GuidePicture'
import { DesignHoopings } from './hoopings/DesignHoopings'
import { DesignObjects } from './objects/DesignObjects'
import { StandIns } from './objects/StandIns'
import { VanishingRims } from './objects/VanishingRims'
import { offerCanvas } from './offer-canvas'
import { useCursor } from './pointer/cursor'
import { followPointer } from './pointer/follow-pointer'
import { PointerPlace } from './pointer/PointerPlace'
import { followSpaceKey } from './pointer/space-key'
import { HighlightedOutlines, SelectedOutlines } from './selection/SelectionMarks'
import { AngleGuides, CutMarkers, EntryExitMarks } from './sewing-marks/SewingMarks'
import { NeedleMark } from './stitches/NeedleMark'
import { ToolMarks, ToolOverlay } from './ToolParts'

/** A sheet for print has light colours, whatever the window's theme. */
const PAPER_THEME = 'porcelain'

/** That of the mouse, and the one that the keys move. */
function followPointers(drawing: HTMLElement): () => void {
  const stops = [followPointer(drawing), followKeyPointer(drawing, (dx, dy) => canvasView.panBy(dx, dy))]
  return () => {
    for (const stop of stops) stop()
  }
}

/** The hoop with the design on it, and everything that is done there by hand. Each part of it looks after itself. */
export function DesignCanvas() {
  const stage = useRef<Konva.Stage>(null)
  const { t } = useTranslation()
  const cursor = useCursor()
  const theme = usePaper() ? PAPER_THEME : undefined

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
      label={t('canvas.drawing')}
      keysHelp={t('canvas.keyPointer')}
      {...{ theme, cursor }}
      followPointer={followPointers}
      over={
        <>
          <GuideMoveSurface />
          <ToolOverlay />
          <Rulers />
          <SwapNote />
          <CanvasControls />
          <PointerPlace />
        </>
      }
    >
      <DesignLayers />
    </Stage>
  )
}

/** Another hoop moves the whole design, and the view with it. */
const shownHoop = (): string => JSON.stringify([shownTabId(), hoopBox(getDesign())])

/** From the cloth up. Whatever lies in one layer is drawn together. */
function DesignLayers() {
  const mode = useViewMode()
  const isPlaying = useIsPlaying()
  const isAlone = usePaper() === 'alone'
  const isRealistic = mode === 'realistic'
  const bodyMode = isPlaying ? 'stitch' : mode
  return (
    <>
      <Layer name="design" listening={false}>
        <Steady isNeeded={isFlat(bodyMode)} subject={shownHoop}>
          <DesignGround />
          <GuidePicture isOnTop={false} isPlaying={isPlaying} />
          {!isPlaying && <StandIns mode={mode} />}
          {mode === 'solid' && !isPlaying && <VanishingRims />}
          <FinishedObjects mode={bodyMode} />
        </Steady>
        <GuidePicture isOnTop isPlaying={isPlaying} />
        <DesignObjects mode={bodyMode} areFinished={false} />
      </Layer>
      <Layer name="marks" listening={false}>
        {!isRealistic && <CutMarkers />}
        <Group name={EDITING_MARKS}>
          <HighlightedOutlines />
          <SelectedOutlines />
          <AngleGuides />
          {!isRealistic && !isPlaying && <BaseLines />}
          {!isRealistic && !isPlaying && <EntryExitMarks />}
          <ToolMarks />
        </Group>
        {isPlaying && <NeedleMark />}
        {!isPlaying && !isAlone && <DesignHoopings />}
      </Layer>
    </>
  )
}
