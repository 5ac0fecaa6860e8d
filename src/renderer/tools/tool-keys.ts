// The keys of the tools. Plain letters go by what is printed on them, as the tips name them.
import { commandKey } from '../../shared/command-key'
import { nudgeStepUnits } from '../preferences/preferences'
import { armTool, getTool, onToolChanged } from '../tool-kit/armed-tool'
import { getToolState, goOn } from '../tool-kit/current-state'
import type { Tool } from '../tool-kit/tool'
import type { ToolId } from '../tool-kit/tool-id'
import { onEditorKey } from '../ui'
import { leadToCanvas } from '../view/canvas-handle'
import { closeShape } from './close-shape/close-shape'
import { nudgeSelection } from './nudge'
import { TOOL_IDS, TOOLS } from './tool-table'
import { BEND_KEYS } from './written-keys'

/** Takes a tool up; one that is in the hand already is put away, unless it holds. */
const toggleTool = (tool: ToolId): void => armTool(tool === getTool() && !TOOLS[tool].holds ? null : tool)

/** The same by the tool's button. */
export function pressToolButton(tool: ToolId): void {
  toggleTool(tool)
  if (getTool() === tool) leadToCanvas()
}

/** The last tool with a straight or a curved twin: Z and X stay with the two. */
let lastTwin: ToolId = 'straightBlock'

function bendWith(bend: Tool['bend']): void {
  const { curve } = getToolState()
  if (curve) goOn(curve(bend === 'curved'))
  else armTool(TOOLS[lastTwin].bend === bend ? lastTwin : TOOLS[lastTwin].twin!)
}

const ARROWS: Readonly<Record<string, readonly [number, number]>> = {
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
}

/** A key that is held a little long on a node takes away that node, and not the object after it. */
const remove = ({ repeat }: KeyboardEvent): boolean => repeat || goOn(getToolState().remove?.())

/** True when the key was used up. */
function press(event: KeyboardEvent): boolean {
  const { key, shiftKey, altKey, ctrlKey, metaKey } = event
  const letter = commandKey(event).toUpperCase()
  if (/^[A-Z]$/.test(letter)) {
    if (altKey || ctrlKey || metaKey || event.getModifierState('AltGraph')) return false
    const act = actOfLetter(letter)
    act?.()
    // A field may come with the tool: the letter isn't typed into it.
    return act !== undefined
  }
  const state = getToolState()
  const tool = getTool()
  // The keypad has an Enter, a Delete and arrows, too.
  switch (key) {
    case 'Enter':
      if (shiftKey && !(tool && TOOLS[tool].gathers)) void closeShape()
      else goOn(state.finish?.())
      return false
    case 'Escape':
      goOn(state.cancel ? state.cancel() : 'select')
      return false
    case 'Backspace':
      return goOn(state.takeBack?.()) || remove(event)
    case 'Delete':
      return remove(event)
  }
  const arrow = ARROWS[key]
  if (!arrow) return false
  const step = nudgeStepUnits(shiftKey)
  return nudgeSelection(arrow[0] * step, arrow[1] * step)
}

function actOfLetter(letter: string): (() => void) | undefined {
  const armed = getTool()
  const ownUse = armed && TOOLS[armed].letters?.[letter]
  if (ownUse) return ownUse
  if (letter === BEND_KEYS.straight) return () => bendWith('straight')
  if (letter === BEND_KEYS.curved) return () => bendWith('curved')
  const tool = TOOL_IDS.find((id) => TOOLS[id].keys?.includes(letter))
  return tool && (() => (TOOLS[tool].keyHolds ? armTool : toggleTool)(tool))
}

export function followToolKeys(): () => void {
  const stops = [
    onToolChanged((tool) => {
      if (tool && TOOLS[tool].bend) lastTwin = tool
    }),
    onEditorKey((event) => {
      if (press(event)) event.preventDefault()
    }),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
