// The objects that a drag takes along. Who types a name and then drags the word has it built anew on the way: its new letters
// go along, or a part of them would stay behind.
import type { Command } from '../../shared/document/commands'
import type { Shape } from '../../shared/document/shape'
import { withNewLetters } from '../document/coming-selection'
import { commandSeries } from '../document/command-series'
import { getDesign } from '../document/open-designs'
import { shownWithShadows } from '../view/shown-objects'

export interface DraggedObjects {
  ids(): readonly string[]
  /** What the canvas shows of them, with their shadows. */
  shown(): ReadonlySet<Shape>
  /** What the drag comes to. */
  send(commandFor: (shapeIds: readonly string[]) => Command): void
}

export function draggedObjects(dragged: readonly string[]): DraggedObjects {
  const ids = withNewLetters(dragged)
  let { shapes } = getDesign()
  let shown = shownWithShadows(dragged)
  return {
    ids,
    shown() {
      const now = getDesign().shapes
      if (now !== shapes) shown = shownWithShadows(ids())
      shapes = now
      return shown
    },
    send: (commandFor) => commandSeries().step((send) => send(commandFor(ids()))),
  }
}
