// A turn or a mirroring takes the records of whole words along with their letters.
import type { Command } from '../../shared/document/commands'
import { inOrder } from '../../shared/in-order'
import { flippedPlacement, rotatedPlacement, type TextPlacement } from '../../shared/lettering/text-placement'
import type { PlanPoint } from '../../shared/lettering/text-plan'
import type { CommandBus } from '../document/command-bus'
import { stitchRequestsInFlight } from '../engine'
import { type WholeWord, wholeWords, wordsUnchanged } from './whole-words'
import { wordPivot } from './word-pivot'

type Turn = Extract<Command, { type: 'RotateShapes' | 'FlipShapes' }>

/** Null when a word was changed meanwhile. */
export async function turnWithWords(bus: CommandBus, command: Turn): Promise<Command | null> {
  const words = wholeWords(bus.getState(), command.payload.shapeIds)
  if (words.length === 0) return command
  const placements = await inOrder(words, stitchRequestsInFlight(), async (whole) =>
    placementAfter(command, whole, await wordPivot(whole)),
  )
  if (!wordsUnchanged(bus.getState(), words)) return null
  const { type, payload, undoGroup } = command
  return {
    type: 'CompositeEdit',
    payload: {
      label: type === 'RotateShapes' ? 'Rotate' : 'Mirror',
      commands: [
        { type, payload },
        ...placements.map((placement) => ({ type: 'SetTextPlacement', payload: placement })),
      ],
    },
    undoGroup,
  }
}

function placementAfter(
  { type, payload }: Turn,
  { word }: WholeWord,
  pivot: PlanPoint | null,
): TextPlacement {
  const about = { x: payload.pivotX, y: payload.pivotY }
  return type === 'RotateShapes'
    ? rotatedPlacement(word, pivot, about, payload.degrees)
    : flippedPlacement(word, pivot, about, payload.axis)
}
