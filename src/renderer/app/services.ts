// What works for the editor without being drawn: each listens to the main process or to a store, and answers the
// function that ends it.
import { followMoves } from '../canvas/stitches/carried-stitches'
import { followCanvasMenu } from '../context-menu/select-clicked'
import { followDesignsHold } from '../document/designs-hold'
import { followDesigns } from '../document/open-designs'
import { followWantedEdits } from '../document/refused-edits'
import { followAddedShapes } from '../editing/added-shapes'
import { followLettering } from '../lettering/follow-lettering'
import { followEngine } from '../notices/engine'
import { followEditOutcome } from '../notices/notices'
import { followUnwritten } from '../notices/unwritten'
import { followPreferences } from '../preferences/preferences'
import { followStitches } from '../stitches/stitch-wishes'
import { followThreadCharts } from '../threads/thread-charts'
import { followTools } from '../tools/follow-tools'
import { followToolKeys } from '../tools/tool-keys'
import { followCanvasView, followWindowSize } from '../view/canvas-view'
import { followStartView } from '../view/view-mode'
import { followStitchFiles } from '../view/viewed-file'
import { followMenu } from './commands/editor-commands'
import { followEditorKeys } from './commands/editor-keys'
import { followRegionKeys } from './commands/region-keys'
import { followScreens } from './screens/follow-screens'
import { followTabSwitch } from './tab-switch'

const SERVICES = [
  followPreferences,
  followStartView,
  followCanvasView,
  followWindowSize,
  followTabSwitch,
  followDesigns,
  followDesignsHold,
  followWantedEdits,
  followThreadCharts,
  followStitches,
  followMoves,
  followAddedShapes,
  followStitchFiles,
  followEditOutcome,
  followUnwritten,
  followEngine,
  followMenu,
  followScreens,
  followEditorKeys,
  followRegionKeys,
  followCanvasMenu,
  followTools,
  followToolKeys,
  followLettering,
]

export function startServices(): () => void {
  const stops = SERVICES.map((start) => start())
  return () => {
    for (const stop of stops.reverse()) stop()
  }
}
