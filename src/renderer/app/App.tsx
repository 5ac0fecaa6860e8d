import { useEffect } from 'react'
import { FrameQuestion } from '../actions/frame/FrameQuestion'
import { GuidePictureBar } from '../actions/guide-picture/GuidePictureBar'
import { DesignCanvas } from '../canvas/DesignCanvas'
import { CanvasContextMenu } from '../context-menu/CanvasContextMenu'
import { DesignPanel } from '../design-panel/DesignPanel'
import { AppDialog } from '../dialogs/AppDialog'
import { UnsavedPrompt } from '../dialogs/UnsavedPrompt'
import { CanvasDock } from '../dock/CanvasDock'
import { FileDropArea } from '../import/FileDropArea'
import { RebuildCheckPanel } from '../machine-files/RebuildCheckPanel'
import { StitchFileBar } from '../machine-files/StitchFileBar'
import { StitchFileQuestion } from '../machine-files/StitchFileQuestion'
import { EngineNotice } from '../notices/EngineNotice'
import { LateEditNotice } from '../notices/LateEditNotice'
import { NoticeLine } from '../notices/NoticeLine'
import { OpeningNotice } from '../notices/OpeningNotice'
import { UnwrittenNotice } from '../notices/UnwrittenNotice'
import { StitchPlayer } from '../player/StitchPlayer'
import { DesignInfoBar } from '../preflight/DesignInfoBar'
import { Ribbon } from '../ribbon/Ribbon'
import { ToolPanel } from '../sewing/tool-panel/ToolPanel'
import { DesignTabStrip } from '../tabs/DesignTabStrip'
import { LetteringUngroupQuestion } from '../tools/group/LetteringUngroupConfirm'
import { CanvasErrorBoundary } from './layout/CanvasErrorBoundary'
import { EditHeard } from './layout/EditHeard'
import { EditorLayout } from './layout/EditorLayout'
import { StatusBar } from './layout/StatusBar'
import { Screens } from './screens/Screens'
import { startServices } from './services'
import { InTitleBar } from './title-bar/TitleBarRoom'

/** The editor: every part of it has its place here and looks after itself. */
export function App() {
  useEffect(startServices, [])
  return (
    <>
      <EditorLayout
        ribbon={<Ribbon />}
        left={<ToolPanel />}
        right={<DesignPanel />}
        canvas={
          <FileDropArea>
            <CanvasErrorBoundary>
              <DesignCanvas />
            </CanvasErrorBoundary>
            <CanvasDock />
            <GuidePictureBar />
            <RebuildCheckPanel />
          </FileDropArea>
        }
        notice={
          <>
            <StitchFileBar />
            <EngineNotice />
            <UnwrittenNotice floating />
            <OpeningNotice />
            <LateEditNotice />
            <NoticeLine />
          </>
        }
        info={<DesignInfoBar />}
        player={<StitchPlayer />}
        status={<StatusBar />}
      />
      <InTitleBar>
        <DesignTabStrip />
      </InTitleBar>
      <EditHeard />
      <CanvasContextMenu />
      <StitchFileQuestion />
      <Screens />
      <LetteringUngroupQuestion />
      <FrameQuestion />
      <UnsavedPrompt />
      <AppDialog />
    </>
  )
}
