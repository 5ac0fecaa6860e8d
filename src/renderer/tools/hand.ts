// The tool in hand and what the user is doing with it.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { onTabSwitch } from '../document/open-designs'
import { armTool, getTool, onToolChanged } from './armed-tool'
import type { CanvasInput } from './canvas-input'
import type { Draft } from './draft'
import type { Next, ToolState } from './tool-state'
import type { ToolId } from './tool-table'

/** What each tool begins with. */
const FIRST_STATES: Partial<Record<ToolId, () => ToolState>> = {}

const firstState = (tool: ToolId | null): ToolState => (tool && FIRST_STATES[tool]?.()) || {}

const hand = createStore<{ state: ToolState }>(() => ({ state: firstState(getTool()) }))

export const getToolState = (): ToolState => hand.getState().state
export const getDraft = (): Draft | null => getToolState().draft ?? null
export const useDraft = (): Draft | null => useStore(hand, ({ state }) => state.draft ?? null)
export const useToolNote = (): string | null => useStore(hand, ({ state }) => state.note ?? null)

onToolChanged((tool) =>
  hand.setState({ state: (tool && getToolState().handOver?.(tool)) || firstState(tool) }),
)
onTabSwitch(() => hand.setState({ state: firstState(getTool()) }))

/** Goes on as a handler answered; false when it had nothing to do. */
export function goOn(next: Next): boolean {
  if (!next) return false
  if (typeof next === 'string') armTool(next)
  else hand.setState({ state: next })
  return true
}

const nothing = () => {}

/** For the canvas. */
export const canvasInput: CanvasInput = {
  click: (click) => void goOn(getToolState().click?.(click)),
  doubleClick: (click) => void goOn(getToolState().doubleClick?.(click)),
  stroke: (points) => void goOn(getToolState().stroke?.(points)),
  moveShapes: nothing,
  marquee: nothing,
  moveNode: nothing,
  cornerRadius: nothing,
  moveDirectionLine: nothing,
}
