/** What a method may use besides its parameters. */
export interface MethodContext {
  /** Fonts and other files that come with the application. */
  resourcesFolder: string
  /** A line for the application's log. For what a developer has to know, never for progress. */
  report(message: string): void
}

/**
 * Answers a request, at once or later; typed arrays are written as lists. An expected failure is thrown as an
 * `EngineError`.
 */
export type Method<Params = never, Answer = unknown> = (
  params: Params,
  context: MethodContext,
) => Answer | Promise<Answer>

export interface MethodEntry<Lane extends string = string, Params = never, Answer = unknown> {
  /** Where the method runs: "atOnce", on the program's own thread, is only for what takes no time at all. */
  lane: Lane | 'atOnce'
  load(): Method<Params, Answer> | Promise<Method<Params, Answer>>
  /**
   * For methods of which only the newest request matters: names what a request is about. One that still waits is
   * given up when another about the same thing comes.
   */
  newestOnly?(params: Params): string
}

export interface LaneSettings {
  threads: number
  limitMinutes: number
  /** A thread without work is ended after this time. Otherwise it stays, with all that its methods have cached. */
  restSeconds?: number
}
