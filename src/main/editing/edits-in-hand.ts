// What the user has typed last may still be on its way: in the window, or waiting for the engine.
import { setTimeout as wait } from 'node:timers/promises'
import { onHeardChange, pushToWindow, windowHears } from '../bridge'
import { windowQuestions } from '../dialogs/questions'
import type { CommandBus } from '../document/command-bus'
import { turnsDone } from '../document/in-turn'

const questions = windowQuestions<void>('e')
/** A window that hangs, or an engine that does, keeps nobody from saving. */
const LONGEST_MS = 8000

/** Resolves when the design has all that the user did to it. */
export const editsIn = (bus: CommandBus): Promise<unknown> =>
  Promise.race([fromWindow().then(() => turnsDone(bus)), wait(LONGEST_MS, undefined, { ref: false })])

const fromWindow = async () =>
  windowHears('onEditsWanted') && questions.ask((requestId) => pushToWindow('onEditsWanted', requestId))

export const editsHandedIn = (requestId: string): void => questions.answer(requestId)

onHeardChange((name, heard) => {
  if (name === 'onEditsWanted' && !heard) questions.answerAll()
})
