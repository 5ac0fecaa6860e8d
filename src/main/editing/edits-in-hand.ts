// What the user has typed last may still be on its way: in the window, or waiting for the engine.
import { setTimeout as wait } from 'node:timers/promises'
import type { RefusedWording } from '../../bridge/document'
import { onHeardChange, pushToWindow, windowHears } from '../bridge'
import { windowQuestions } from '../dialogs/questions'
import type { CommandBus } from '../document/command-bus'
import { turnsDone } from '../document/in-turn'

const questions = windowQuestions<readonly RefusedWording[]>('e')
/** A window that hangs, or an engine that does, keeps nobody from saving. */
const LONGEST_MS = 8000

/** Resolves when the design has all that the user did to it. Answers what open designs couldn't take. */
export const editsIn = (bus: CommandBus): Promise<readonly RefusedWording[]> =>
  Promise.race([allIn(bus), wait(LONGEST_MS, [], { ref: false })])

async function allIn(bus: CommandBus): Promise<readonly RefusedWording[]> {
  const refused = windowHears('onEditsWanted')
    ? await questions.ask((requestId) => pushToWindow('onEditsWanted', requestId))
    : []
  await turnsDone(bus)
  return refused
}

export const editsHandedIn = (requestId: string, refused: readonly RefusedWording[]): void =>
  questions.answer(requestId, refused)

onHeardChange((name, heard) => {
  if (name === 'onEditsWanted' && !heard) questions.answerAll([])
})
