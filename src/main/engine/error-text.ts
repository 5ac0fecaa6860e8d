import { fileErrorText } from '../disk/file-error'
import { problemText } from '../localisation'
import { EngineAnswerError } from './engine-answer-error'

/** What went wrong, for the user: the engine's problem in the running language, else its own words. */
export function sidecarErrorText(error: unknown): string {
  const { problem, values } = (error instanceof EngineAnswerError && error.failure) || {}
  const text = problem && problemText(problem, values)
  return text || fileErrorText(error).replace(/^RPC error -?\d+: /, '')
}
