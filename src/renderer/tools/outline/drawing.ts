import type { ToolState } from '../tool-state'
import { TOOLS } from '../tool-table'
import {
  type DrawnObject,
  drawnOnWith,
  dropDrawn,
  finishDrawn,
  isClosedBy,
  withClick,
  withoutLastClick,
} from './drawn-object'
import { starting } from './starting'

/** Every click adds a node, until the object is finished or dropped. */
export function drawing(drawn: DrawnObject): ToolState {
  const { object, tool, nodes, clicks } = drawn
  const drop = () => {
    dropDrawn(drawn)
    return starting
  }
  const finish = () => {
    finishDrawn(drawn)
    return starting
  }
  return {
    draft: { kind: 'outline', shapeId: object.id, nodes },
    click(click) {
      if (click.isDouble) return
      return isClosedBy(click, drawn) ? finish() : drawing(withClick(drawn, click))
    },
    finish,
    closeLine() {
      object.send({ type: 'CloseOpenLine', payload: { shapeId: object.id } })
      return starting
    },
    takeBack: () => (clicks.length > 1 ? drawing(withoutLastClick(drawn)) : drop()),
    cancel: drop,
    handOver: (other) =>
      TOOLS[other].family && TOOLS[other].family === TOOLS[tool].family
        ? drawing(drawnOnWith(drawn, other))
        : null,
    /** What was begun stays in the design to be completed; a single node would only be a ghost there. */
    putAway() {
      if (nodes.length < 2) dropDrawn(drawn)
    },
    designChanged({ shapes }) {
      if (object.isGone(shapes)) return starting
    },
  }
}
