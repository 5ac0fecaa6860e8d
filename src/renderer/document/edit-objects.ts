// Settings are stored as whole records. What the user changes is laid over the objects as they are when its turn comes: a
// record from the screen would take back the change before it, which may still be on its way.
import type { DispatchAnswer } from '../../bridge/document'
import type { Command, CommandPayload } from '../../shared/document/commands'
import type { Shape } from '../../shared/document/shape'
import { shownInTurn } from './coming-selection'
import { dispatch } from './edits'
import { inTurn } from './edits-in-turn'
import { readDesign, shownTabId } from './open-designs'

type Objects = readonly Pick<Shape, 'id'>[]

/** A step that gets those of the objects that are still there; it is left out when there are none. */
export function withObjects(
  objects: Objects,
  step: (shapes: readonly Shape[], send: (command: Command) => Promise<DispatchAnswer>) => Promise<unknown>,
): Promise<unknown> {
  const tabId = shownTabId()
  const meant = shownInTurn(objects.map(({ id }) => id))
  return inTurn(async () => {
    const ids = new Set(await meant())
    const shapes = (await readDesign(tabId)).shapes.filter(({ id }) => ids.has(id))
    if (shapes.length) await step(shapes, (command) => dispatch(command, tabId))
  })
}

/** Null: there is nothing to change. */
export const editObjects = (
  objects: Objects,
  commandOf: (shapes: readonly Shape[]) => Command | null,
): Promise<unknown> =>
  withObjects(objects, async (shapes, send) => {
    const command = commandOf(shapes)
    if (command) await send(command)
  })

export const editObject = (object: Objects[number], commandOf: (shape: Shape) => Command): Promise<unknown> =>
  editObjects([object], ([shape]) => commandOf(shape))

/** Gives all of them one colour, or the thread that it was picked from. */
export const colourObjects = (
  objects: Objects,
  colour: Omit<CommandPayload<'SetShapeColor'>, 'shapeIds'>,
): Promise<unknown> =>
  editObjects(objects, (shapes) => ({
    type: 'SetShapeColor',
    payload: { ...colour, shapeIds: shapes.map(({ id }) => id) },
  }))
