// What the user has typed last may still be on its way: in the window, or waiting for the engine.
import type { RefusedWording, UnsettledObject } from '../../bridge/document'
import { onHeardChange, pushToWindow, windowHears } from '../bridge'
import { windowQuestions } from '../dialogs/questions'
import type { CommandBus } from '../document/command-bus'
import { turnsDone, unlessLong } from '../document/in-turn'
import { wordsToCome } from '../lettering/words-to-come'
import { mainT } from '../localisation'
import type { DesignTab } from '../tabs/design-tab'

type NotTaken = RefusedWording | UnsettledObject

const questions = windowQuestions<readonly NotTaken[]>('e')

/** What was typed into a design that couldn't take it. */
export interface MissingWording extends Pick<RefusedWording, 'reason'> {
  /** Null when something else about the word was changed. */
  readonly wording: string | null
  /** What the lettering still says; null when there is none yet. */
  readonly text: string | null
}

/** An object whose sewing is still to be found. */
export type UnsettledSewing = Pick<UnsettledObject, 'name'>

/** Resolves when the design has all that the user did to it. Answers what it couldn't take, or still waits for. */
export async function editsIn({
  id,
  bus,
}: DesignTab): Promise<readonly (MissingWording | UnsettledSewing)[]> {
  const refused: NotTaken[] = []
  await unlessLong(allIn(bus, refused))
  const late = wordsToCome(bus).map(({ textId, wording = null }) => ({
    tabId: id,
    textId,
    wording,
    reason: mainT('lettering.lettersLate'),
  }))
  const { shapes, textObjects } = bus.getState()
  const textOf = (textId: string) => textObjects.find(({ id }) => id === textId)?.text
  return [...refused, ...late].flatMap((edit) => {
    if (edit.tabId !== id) return []
    // It may have been undone since.
    if ('name' in edit) return shapes.some(({ name }) => name === edit.name) ? { name: edit.name } : []
    const { textId, wording, reason } = edit
    const text = textId === null ? null : textOf(textId)
    return text === undefined || text === wording ? [] : { wording, reason, text }
  })
}

/** What the window tells is known at once, however long the rest takes. */
async function allIn(bus: CommandBus, refused: NotTaken[]): Promise<void> {
  if (windowHears('onEditsWanted'))
    refused.push(...(await questions.ask((requestId) => pushToWindow('onEditsWanted', requestId))))
  await turnsDone(bus)
}

export const editsHandedIn = (requestId: string, missing: readonly NotTaken[]): void =>
  questions.answer(requestId, missing)

onHeardChange((name, heard) => {
  if (name === 'onEditsWanted' && !heard) questions.answerAll([])
})
