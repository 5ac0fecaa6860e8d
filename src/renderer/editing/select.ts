import type { Shape } from '../../shared/document/shape'
import { bringSelection } from '../document/coming-selection'
import { areStepsToCome } from '../document/edits-in-turn'
import { getKindFilter } from '../document/kind-filter'
import { getDesign, shownTabId } from '../document/open-designs'
import { chooseObjects, setSelection, unlessChosen } from '../document/selection'
import { armingCount, armTool, getTool } from '../tool-kit/armed-tool'
import { getToolState } from '../tool-kit/current-state'
import { isTypingOn } from '../tools/text-place/typed-text'
import { TOOLS } from '../tools/tool-table'
import { shownObjects } from '../view/shown-objects'

/** Unless the tool in hand shows what is selected. */
function takeUpSelectTool(): void {
  const tool = getTool()
  if (!tool || !TOOLS[tool].usesSelection) armTool('select')
}

/** Selects objects that the user chose elsewhere than on the canvas. */
export function selectObjects(ids: readonly string[]): void {
  takeUpSelectTool()
  chooseObjects(ids)
}

function select(ids: readonly string[], tabId: string): void {
  if (tabId === shownTabId()) takeUpSelectTool()
  setSelection(ids, tabId)
}

/** Tools for what is selected, as that for corners, have a draft all the time: they are at work once clicks are gathered. */
function isAtWork(): boolean {
  const { draft, canFinish } = getToolState()
  const tool = getTool()
  const isDrawing = tool && TOOLS[tool].usesSelection ? canFinish !== undefined : draft !== undefined
  return isDrawing || isTypingOn()
}

/** For what came of longer work: who draws or types by then goes on with that. */
export function selectMade(ids: readonly string[], tabId: string): boolean {
  if (tabId === shownTabId() && isAtWork()) return false
  select(ids, tabId)
  return true
}

/** The same for objects that may keep the user waiting: who has chosen others by then, or taken up a tool, goes on with that. */
export function selectLater(tabId: string): (ids: readonly string[]) => void {
  const wasAtWork = isAtWork()
  const isWanted = unlessChosen(tabId)
  const armings = armingCount()
  const hasTakenTool = () => {
    const tool = getTool()
    return !!tool && !TOOLS[tool].usesSelection && armingCount() !== armings
  }
  return (ids) => {
    if (!isWanted() || hasTakenTool()) return
    if (wasAtWork) select(ids, tabId)
    else selectMade(ids, tabId)
  }
}

const setOf = ({ groupId, textGroupId }: Shape) => groupId ?? textGroupId

/**
 * Selects everything that can be seen, and what is still on its way: an object that was finished just before would be left
 * out, and copies that come later would be selected instead.
 */
export function selectAll(): void {
  if (!areStepsToCome()) {
    selectShown()
    return
  }
  const tabId = shownTabId()
  const selectThem = selectLater(tabId)
  void bringSelection(async () => (tabId === shownTabId() ? selectShown(selectThem) : undefined))
}

/** With the hidden parts of its groups and words: left behind, they sew beside them. */
function selectShown(
  selectThem: (ids: readonly string[]) => void = selectObjects,
): readonly string[] | undefined {
  const shown = new Set(shownObjects())
  const sets = new Set([...shown].map(setOf))
  const isPart = (shape: Shape) => !getKindFilter() && !!setOf(shape) && sets.has(setOf(shape))
  const ids = getDesign().shapes.flatMap((shape) => (shown.has(shape) || isPart(shape) ? shape.id : []))
  if (!ids.length) return
  selectThem(ids)
  return ids
}
