import { vi } from 'vitest'
import type { AnswerOf, EngineMethod, ParamsOf } from '../../shared/engine-methods'
import { callSidecar } from '.'

type FakeMethods = {
  readonly [Method in EngineMethod]?: (
    params: ParamsOf<Method>,
  ) => AnswerOf<Method> | Promise<AnswerOf<Method>>
}

const throughJson = <T>(value: T): T => JSON.parse(JSON.stringify(value))

/**
 * For tests that mock `callSidecar`: an engine that has these methods and fails at all others. Functions whose answers have
 * fields that may be absent state the type of what they return, so that none keeps a name that the engine has given up.
 */
export function fakeEngine(methods: FakeMethods) {
  vi.mocked(callSidecar).mockImplementation(async (method, params) => {
    const answer = methods[method] as ((params: object) => AnswerOf<typeof method>) | undefined
    if (!answer) throw new Error(`This engine has no "${method}".`)
    return throughJson(await answer(throughJson(params)))
  })
}
