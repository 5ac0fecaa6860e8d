import { stat as statWithCallback } from 'node:fs'
import { promisify } from 'node:util'
import { unlessSilent } from './unless-silent'

/** Who opens a folder waits for it. */
const PATIENCE_MS = 5_000

/** Each holds a file thread until the disk answers: half of them stay for work. */
const QUESTIONS_AT_ONCE = 8

/** Takes half the time of the one that makes its own promises, which counts with thousands of files. */
export const stat = promisify(statWithCallback)

/** Asks the disk something when it is the question's turn. */
export type AskDisk = <T>(question: () => Promise<T>) => Promise<T>

/** Reads a folder that the user only looks at: a few questions at once, and given up soon when its disk doesn't answer. */
export const lookAt = <T>(
  folder: string,
  look: (ask: AskDisk) => Promise<T>,
  patienceMs = PATIENCE_MS,
): Promise<T> => unlessSilent(folder, (answered) => look(inTurns(answered)), patienceMs)

/** `answered` hears that the disk has come to the next question. */
export function inTurns(answered = () => {}): AskDisk {
  const rows = Array.from({ length: QUESTIONS_AT_ONCE }, (): Promise<unknown> => Promise.resolve())
  let asked = 0
  return (question) => {
    const row = asked++ % QUESTIONS_AT_ONCE
    const answer = rows[row].then(() => {
      answered()
      return question()
    })
    rows[row] = answer.catch(() => {})
    return answer
  }
}
