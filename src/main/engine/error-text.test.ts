import { expect, test } from 'vitest'
import type { ProblemName } from '../../shared/engine/problems'
import { EngineAnswerError } from './engine-answer-error'
import { sidecarErrorText } from './error-text'

test('a problem of the engine is worded by the catalogue, and one that it lacks by the engine', () => {
  const values = { has: 70_000, most: 65_535, format: 'PCS' }
  const known = { code: 1, message: 'Too many.', problem: 'tooManyStitches' as const, values }
  const unknown = { code: 1, message: 'The moon is full.', problem: 'moon' as ProblemName }
  expect([known, unknown].map((failure) => sidecarErrorText(new EngineAnswerError(failure)))).toEqual([
    'This design has 70,000 stitches and moves; a PCS file holds at most 65,535.',
    'The moon is full.',
  ])
})
