// Pictures become areas by lists of steps. Each step is given a record, and answers what is known after it: the same record where it has
// nothing to do, else a new one. None changes what it was given, so each can be understood, tried and taken out alone.

export interface Step<Known> {
  readonly name: string
  /** Names steps that have to come first, and tells why. */
  readonly after?: Readonly<Record<string, string>>
  readonly take: (known: Known) => Known
}

export const throughSteps = <Known>(steps: readonly Step<Known>[], known: Known): Known =>
  steps.reduce((before, { take }) => take(before), known)
