// Every command of the window passes here on its way to the design: what it does to the letters of whole words, it does to
// their records, too, so that the next edit keeps what the user did.
import { COMMAND_REGISTRY, type Command } from '../../shared/document/commands'
import type { CommandBus } from '../document/command-bus'
import { type ScaledCommand, scaleWithWords, scalingOf } from '../lettering/scale-words'
import { turnWithWords } from '../lettering/turn-words'

/** Words that change again and again while they are built anew are left to the command as it is. */
const MOST_TRIES = 3

const CONCERNING_WORDS = ['RotateShapes', 'FlipShapes', 'ScaleShapes', 'ResizeDesign']

export async function letteringAwareCommand(bus: CommandBus, command: Command): Promise<ScaledCommand> {
  if (bus.getState().textObjects.length === 0 || !concernsWords(command)) return { command }
  for (let i = 0; i < MOST_TRIES; i++) {
    const aware = await withWords(bus, command)
    if (aware) return aware
  }
  return { command }
}

/** What the design will refuse is left to it. */
function concernsWords({ type, payload }: Command): boolean {
  const first = type === 'CompositeEdit' ? payload?.commands?.[0]?.type : type
  return CONCERNING_WORDS.includes(first) && COMMAND_REGISTRY[type].payloadSchema.safeParse(payload).success
}

async function withWords(bus: CommandBus, command: Command): Promise<ScaledCommand | null> {
  if (command.type === 'RotateShapes' || command.type === 'FlipShapes') {
    const turned = await turnWithWords(bus, command)
    return turned && { command: turned }
  }
  const scaling = scalingOf(command, bus.getState())
  return scaling ? scaleWithWords(bus, command, scaling) : { command }
}
