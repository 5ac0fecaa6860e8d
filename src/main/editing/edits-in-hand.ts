// What the user has typed last may still be on its way: in the window, or waiting for the engine.
import { setTimeout as wait } from 'node:timers/promises'
import type { RefusedWording } from '../../bridge/document'
import { onHeardChange, pushToWindow, windowHears } from '../bridge'
import { windowQuestions } from '../dialogs/questions'
import { turnsDone } from '../document/in-turn'
import type { DesignTab } from '../tabs/design-tab'

const questions = windowQuestions<readonly RefusedWording[]>('e')
/** A window that hangs, or an engine that does, keeps nobody from saving. */
const LONGEST_MS = 8000

/** What was typed into a design that couldn't take it. */
export interface MissingWording extends Pick<RefusedWording, 'wording' | 'reason'> {
  /** What the lettering still says; null when there is none yet. */
  readonly text: string | null
}

/** Resolves when the design has all that the user did to it. Answers what it couldn't take. */
export const editsIn = (tab: DesignTab): Promise<readonly MissingWording[]> =>
  Promise.race([allIn(tab), wait(LONGEST_MS, [], { ref: false })])

async function allIn({ id, bus }: DesignTab): Promise<readonly MissingWording[]> {
  const refused = windowHears('onEditsWanted')
    ? await questions.ask((requestId) => pushToWindow('onEditsWanted', requestId))
    : []
  await turnsDone(bus)
  const textOf = (textId: string) => bus.getState().textObjects.find(({ id }) => id === textId)?.text
  return refused.flatMap(({ tabId, textId, wording, reason }) => {
    if (tabId !== id) return []
    const text = textId === null ? null : textOf(textId)
    return text === undefined || text === wording ? [] : { wording, reason, text }
  })
}

export const editsHandedIn = (requestId: string, refused: readonly RefusedWording[]): void =>
  questions.answer(requestId, refused)

onHeardChange((name, heard) => {
  if (name === 'onEditsWanted' && !heard) questions.answerAll([])
})
