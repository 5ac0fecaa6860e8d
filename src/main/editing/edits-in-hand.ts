// What the user has typed last may still be on its way: in the window, or waiting for the engine.
import type { RefusedWording, UnsettledObject } from '../../bridge/document'
import { onHeardChange, pushToWindow, windowHears } from '../bridge'
import { windowQuestions } from '../dialogs/questions'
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
  let refused: readonly NotTaken[] = []
  let late = wordsToCome(bus)
  const allIn = async () => {
    if (windowHears('onEditsWanted'))
      refused = await questions.ask((requestId) => pushToWindow('onEditsWanted', requestId))
    // The window waits only a moment for their letters, and can't tell what becomes of them.
    late = wordsToCome(bus)
    await turnsDone(bus)
  }
  // What the window tells is known at once, however long the rest takes.
  await unlessLong(allIn())
  const unmade = new Set([...late.filter(({ refusal }) => refusal), ...wordsToCome(bus)])
  const words = [...unmade].map(({ textId, wording = null, refusal }) => ({
    tabId: id,
    textId,
    wording,
    reason: refusal ?? mainT('lettering.lettersLate'),
  }))
  const { shapes, textObjects } = bus.getState()
  const textOf = (textId: string) => textObjects.find(({ id }) => id === textId)?.text
  return [...refused, ...words].flatMap((edit) => {
    if (edit.tabId !== id) return []
    // It may have been undone since.
    if ('name' in edit) return shapes.some(({ name }) => name === edit.name) ? { name: edit.name } : []
    const { textId, wording, reason } = edit
    const text = textId === null ? null : textOf(textId)
    return text === undefined || text === wording ? [] : { wording, reason, text }
  })
}

export const editsHandedIn = (requestId: string, missing: readonly NotTaken[]): void =>
  questions.answer(requestId, missing)

onHeardChange((name, heard) => {
  if (name === 'onEditsWanted' && !heard) questions.answerAll([])
})
