// What the user has typed last may still be on its way: in the window, or waiting for the engine.
import type { RefusedWording } from '../../bridge/document'
import { onHeardChange, pushToWindow, windowHears } from '../bridge'
import { windowQuestions } from '../dialogs/questions'
import type { CommandBus } from '../document/command-bus'
import { turnsDone, unlessLong } from '../document/in-turn'
import { wordsToCome } from '../lettering/words-to-come'
import { mainT } from '../localisation'
import type { DesignTab } from '../tabs/design-tab'

const questions = windowQuestions<readonly RefusedWording[]>('e')

/** What was typed into a design that couldn't take it. */
export interface MissingWording extends Pick<RefusedWording, 'reason'> {
  /** Null when something else about the word was changed. */
  readonly wording: string | null
  /** What the lettering still says; null when there is none yet. */
  readonly text: string | null
}

/** Resolves when the design has all that the user did to it. Answers what it couldn't take, or still waits for. */
export async function editsIn({ id, bus }: DesignTab): Promise<readonly MissingWording[]> {
  const refused: RefusedWording[] = []
  await unlessLong(allIn(bus, refused))
  const late = wordsToCome(bus).map(({ textId, wording = null }) => ({
    tabId: id,
    textId,
    wording,
    reason: mainT('lettering.lettersLate'),
  }))
  const textOf = (textId: string) => bus.getState().textObjects.find(({ id }) => id === textId)?.text
  return [...refused, ...late].flatMap(({ tabId, textId, wording, reason }) => {
    if (tabId !== id) return []
    const text = textId === null ? null : textOf(textId)
    return text === undefined || text === wording ? [] : { wording, reason, text }
  })
}

/** What the window tells is known at once, however long the rest takes. */
async function allIn(bus: CommandBus, refused: RefusedWording[]): Promise<void> {
  if (windowHears('onEditsWanted'))
    refused.push(...(await questions.ask((requestId) => pushToWindow('onEditsWanted', requestId))))
  await turnsDone(bus)
}

export const editsHandedIn = (requestId: string, refused: readonly RefusedWording[]): void =>
  questions.answer(requestId, refused)

onHeardChange((name, heard) => {
  if (name === 'onEditsWanted' && !heard) questions.answerAll([])
})
