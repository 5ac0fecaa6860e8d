import { type ProblemName, type ProblemValues, problems } from '../../src/shared/engine/problems'
import { filledText } from '../../src/shared/localisation'

/** What callers see of a failure besides its problem: "RPC error 3: …". Any other problem is 1, a refused request. */
const codes: Partial<Record<ProblemName, number>> = {
  methodUnknown: 2,
  requestUnreadable: 3,
  parameterMissing: 3,
  parameterNotNumber: 3,
  parameterNotPositive: 3,
  parameterNotText: 3,
  parameterNotList: 3,
  parameterNotRecord: 3,
  superseded: 4,
  internal: 5,
}
const REFUSED = 1

/**
 * An expected failure, which the user reads in dialogs and result rows. Anything else that is thrown is answered as an
 * internal error.
 */
export class EngineError<Name extends ProblemName = ProblemName> extends Error {
  readonly code: number
  readonly values: Readonly<Record<string, string | number>>

  constructor(
    readonly problem: Name,
    ...[values]: keyof ProblemValues<Name> extends never ? [] : [values: ProblemValues<Name>]
  ) {
    super(filledText(problems[problem], values ?? {}))
    this.name = 'EngineError'
    this.code = codes[problem] ?? REFUSED
    this.values = values ?? {}
  }
}
