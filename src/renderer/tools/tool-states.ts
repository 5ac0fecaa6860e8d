// What the user does first with each tool, and who tells the tool in hand what happens.
import { onTabSwitch, openDesigns } from '../document/open-designs'
import { getSelection, setSelection } from '../document/selection'
import { drawingBoundary } from './applique/drawing-boundary'
import { getTool, onToolChanged } from './armed-tool'
import { pickingCorners } from './corners/picking-corners'
import { followBackdrop } from './edge-snap/aids'
import { editingNodes } from './edit-nodes/editing-nodes'
import { getToolState, goOn, setToolState } from './hand'
import { starting } from './outline/starting'
import { placingPairs } from './punch/placing-pairs'
import { placingRailA } from './satin-column/placing-rail-a'
import { selecting } from './select/selecting'
import { sketching } from './sketch/sketching'
import { placingCut } from './slice/placing-cut'
import { takingUpDirection } from './stitch-direction/choosing-object'
import { painting } from './style-painter/painting'
import { provideTakeBack } from './take-back'
import type { ToolState } from './tool-state'
import { TOOLS, type ToolId } from './tool-table'

const FIRST_STATES: Partial<Record<ToolId, () => ToolState>> = {
  select: () => selecting,
  reshape: () => editingNodes,
  freehandShape: () => sketching(true),
  freehandLine: () => sketching(false),
  satinColumn: () => placingRailA([], false),
  punchStraight: () => placingPairs([]),
  punchCurved: () => placingPairs([]),
  slice: () => placingCut([]),
  stitchDirection: takingUpDirection,
  corners: () => pickingCorners(),
  applique: drawingBoundary,
  stylePainter: () => painting,
}

/** A tool without a state of its own is put away by Escape. */
const idle: ToolState = { cancel: () => 'select' }

function firstState(tool: ToolId | null): ToolState {
  if (!tool) return idle
  return TOOLS[tool].draws ? starting : (FIRST_STATES[tool]?.() ?? idle)
}

/** Works for as long as the editor is mounted. */
export function followTools(): () => void {
  setToolState(firstState(getTool()))
  const stops = [
    onToolChanged((tool) => {
      const last = getToolState()
      const goesOn = tool && last.handOver?.(tool)
      if (!goesOn) last.putAway?.()
      setToolState(goesOn || firstState(tool))
      if (tool && !TOOLS[tool].usesSelection && getSelection().length) setSelection([])
    }),
    onTabSwitch(() => setToolState(firstState(getTool()))),
    openDesigns.subscribe(({ design, tabId }, before) => {
      if (design !== before.design && tabId === before.tabId) goOn(getToolState().designChanged?.(design))
    }),
    followBackdrop(),
    provideTakeBack(() => goOn(getToolState().takeBack?.())),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
