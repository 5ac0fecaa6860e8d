import { fileProblem } from '../../shared/engine/problems'
import { problemText } from '../localisation'

/** Why a file could not be read or written, for the user. The log keeps the error itself. */
export function fileErrorText(error: unknown): string {
  const problem = fileProblem(error)
  return (problem && problemText(problem)) ?? (error instanceof Error ? error.message : String(error))
}

/** For the window, which shows what went wrong as it is said. */
export const worded = <T>(work: Promise<T>): Promise<T> =>
  work.catch((error) => {
    throw new Error(fileErrorText(error))
  })
