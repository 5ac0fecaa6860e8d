// The keys of the tools. They go by their place on the keyboard, so that they are where the tips say on every layout.
import { nudgeStepUnits } from '../preferences/preferences'
import { onEditorKey } from '../ui'
import { armTool, getTool, onToolChanged } from './armed-tool'
import { closeShape } from './close-shape/close-shape'
import { edgeSnap } from './edge-snap/aids'
import { groupSelection, ungroupSelection } from './group/group-selection'
import { getToolState, goOn } from './hand'
import { nudgeSelection } from './nudge'
import { DRAW_FAMILIES, type DrawFamily, snapsToEdges, TOOL_IDS, TOOLS, type ToolId } from './tool-table'

/** Takes a tool up; one that is in the hand already is put away, but for Select. */
export const pressTool = (tool: ToolId): void =>
  armTool(tool === getTool() && tool !== 'select' ? null : tool)

const toolOfKey = (code: string) =>
  TOOL_IDS.find((tool) => code === `Key${TOOLS[tool].key}` && !TOOLS[tool].isComing)

/** Z and X stay within the family that was used last. */
let lastFamily: DrawFamily = 'closed'

function bendWith(isCurved: boolean): void {
  const bend = getToolState().curve
  if (bend) goOn(bend(isCurved))
  else armTool(DRAW_FAMILIES[lastFamily][isCurved ? 1 : 0])
}

const ARROWS: Readonly<Record<string, readonly [number, number]>> = {
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
}

/** True when the key was used up. */
function press({ code, shiftKey, altKey, ctrlKey, metaKey }: KeyboardEvent): boolean {
  const isCommand = ctrlKey || metaKey
  if (isCommand && code === 'KeyG') {
    if (shiftKey) ungroupSelection()
    else groupSelection()
    return true
  }
  if (code.startsWith('Key')) {
    if (!altKey && !isCommand) pressLetter(code)
    return false
  }
  const state = getToolState()
  const tool = getTool()
  switch (code) {
    case 'Enter':
      if (shiftKey && !(tool && TOOLS[tool].gathers)) void closeShape()
      else goOn(state.finish?.())
      return false
    case 'Escape':
      goOn(state.cancel ? state.cancel() : 'select')
      return false
    case 'Backspace':
      return goOn(state.takeBack?.()) || goOn(state.remove?.())
    case 'Delete':
      return goOn(state.remove?.())
  }
  const arrow = ARROWS[code]
  if (!arrow) return false
  const step = nudgeStepUnits(shiftKey)
  return nudgeSelection(arrow[0] * step, arrow[1] * step)
}

function pressLetter(code: string): void {
  const tool = toolOfKey(code)
  const armed = getTool()
  if (code === 'KeyE' && armed && snapsToEdges(armed)) edgeSnap.set(!edgeSnap.get())
  else if (code === 'KeyZ') bendWith(false)
  else if (code === 'KeyX') bendWith(true)
  else if (tool) (TOOLS[tool].keyHolds ? armTool : pressTool)(tool)
}

export function followToolKeys(): () => void {
  const stops = [
    onToolChanged((tool) => {
      lastFamily = (tool && TOOLS[tool].family) ?? lastFamily
    }),
    onEditorKey((event) => {
      if (press(event)) event.preventDefault()
    }),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
