import type { Command } from '../../shared/document/commands'
import { guidePicture } from '../../shared/document/guide-image'
import type { CommandBus } from '../document/command-bus'
import { mainT } from '../localisation'
import { log } from '../log'
import { readPicture } from '../pictures/read-picture'
import { orderAndFinish } from '../sew-path/order-and-finish'
import type { Version } from './version'

/** Puts a version into a design, with the picture that it was made of. Answers how many objects the design has gained. */
export async function placeVersion(
  { commands }: Version,
  imagePath: string,
  bus: CommandBus,
  idSuffix: string,
): Promise<number> {
  // First, so that a picture that has gone leaves the design as it was.
  const { dataUrl } = await readPicture(imagePath)
  const design = bus.getState()
  const earlierIds = design.shapes.map(({ id }) => id)
  // A picture that lies on the canvas stays there.
  const picture: Command[] = guidePicture(design)
    ? []
    : [{ type: 'SetSourceImage', payload: { imageData: dataUrl } }]
  for (const command of [...picture, ...commands.map((command) => withNewIds(command, idSuffix))]) {
    const answer = bus.dispatch(command)
    if (!answer.ok) throw new Error(answer.error)
  }
  const gained = bus.getState().shapes.length - earlierIds.length
  if (!gained) throw new Error(mainT('autoTune.nothingToPlace'))
  try {
    await orderAndFinish(bus, { earlierIds })
  } catch (error) {
    log.warn('[auto-tune] sewing-order optimization failed (keeping trace order):', error)
  }
  return gained
}

/** A version can be placed more than once. */
function withNewIds(command: Command, suffix: string): Command {
  if (command.type === 'CreateShapesWithPoints') {
    const shapes = command.payload.shapes.map((shape) => ({ ...shape, id: `${shape.id}-${suffix}` }))
    return { ...command, payload: { ...command.payload, shapes } }
  }
  if (command.type === 'SetSewAttributesBatch') {
    const updates = command.payload.updates.map((update) => ({
      ...update,
      shapeId: `${update.shapeId}-${suffix}`,
    }))
    return { ...command, payload: { ...command.payload, updates } }
  }
  return command
}
