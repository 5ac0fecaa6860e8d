// The objects that a drag takes along. Who types a name and then drags the word has it built anew on the way: its new letters
// go along, or a part of them would stay behind.
import type { Command } from '../../shared/document/commands'
import type { Shape } from '../../shared/document/shape'
import { withNewLetters } from '../document/coming-selection'
import { commandSeries, readDesign } from '../document/command-series'
import { getDesign, shownTabId } from '../document/open-designs'
import { shownWithShadows } from '../view/shown-objects'

export interface DraggedObjects {
  ids(): readonly string[]
  /** What the canvas shows of them, with their shadows. */
  shown(): ReadonlySet<Shape>
  /** What the drag comes to. */
  send(commandFor: (shapeIds: readonly string[]) => Command): void
}

export function draggedObjects(dragged: readonly string[]): DraggedObjects {
  const { tabId, step } = commandSeries()
  const idsIn = withNewLetters(dragged)
  let { shapes } = getDesign()
  let ids = dragged
  let shown = shownWithShadows(dragged)
  const follow = () => {
    const now = getDesign().shapes
    if (now === shapes || tabId !== shownTabId()) return
    shapes = now
    ids = idsIn(now)
    shown = shownWithShadows(ids)
  }
  return {
    ids() {
      follow()
      return ids
    },
    shown() {
      follow()
      return shown
    },
    send: (commandFor) => step(async (send) => send(commandFor(idsIn((await readDesign(tabId)).shapes)))),
  }
}
