// Hands what the pointer does over the canvas on to the tool in hand.
import { chooseObjects } from '../document/selection'
import { getTool } from '../tool-kit/armed-tool'
import { getToolState, goOn } from '../tool-kit/current-state'
import type { Drag } from '../tool-kit/drag'
import type { CanvasClick, CanvasPointer } from '../tool-kit/pointer'
import { objectUnder } from '../tool-kit/under-pointer'
import { TOOLS } from './tool-table'

/** What a press begins; null when the click that may follow is what counts. */
export function pressTool(pointer: CanvasPointer): Drag | null {
  const tool = getTool()
  if (!tool || (pointer.alt && !TOOLS[tool].dragsObjects && objectUnder(pointer))) return null
  return getToolState().press?.(pointer) ?? null
}

export function clickTool(click: CanvasClick): void {
  const tool = getTool()
  if (!tool) return
  if (click.alt && click.shapeId !== null && !TOOLS[tool].usesAlt) chooseObjects([click.shapeId])
  else goOn(getToolState().click?.(click))
}

export const doubleClickTool = (click: CanvasClick): void => void goOn(getToolState().doubleClick?.(click))
