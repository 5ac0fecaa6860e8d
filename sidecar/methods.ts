// Every method of the engine. A domain adds its lines here; the function itself stays in the domain's folder and
// is loaded with the first request that needs it, so that the program starts at once.

/** What a method may use besides its parameters. */
export interface MethodContext {
  /** Fonts and other files that come with the application. */
  resourcesFolder: string
  /** A line for the application's log. For what a developer has to know, never for progress. */
  report(message: string): void
}

/** An expected failure is thrown as an `EngineError`; the answer may be any value that JSON can carry. */
export type Method = (params: never, context: MethodContext) => unknown

/**
 * Requests of one lane run one after another on each of its threads, and never hold up another lane. Methods that
 * share a cache (a decoded picture, a parsed font) share a lane.
 */
export const laneThreads = {
  /** On the program's own thread: only for answers that take no time at all. */
  atOnce: 0,
  sewing: 1,
  lettering: 1,
  files: 1,
  thumbnails: 2,
  pictures: 2,
  clicks: 1,
  photoStitch: 1,
  repairs: 1,
  hoopings: 1,
}

export type Lane = keyof typeof laneThreads

export interface MethodEntry {
  lane: Lane
  load(): Method | Promise<Method>
  /**
   * Only the newest request matters: one that still waits is answered as superseded when another of the same kind
   * comes. The function names the kind.
   */
  newestOnly?(params: Readonly<Record<string, unknown>>): string
}

export const methods: Record<string, MethodEntry> = {
  ping: { lane: 'atOnce', load: () => () => 'pong' },
  // generateStitches: { lane: 'sewing', load: async () => (await import('./sewing/generate-stitches')).generateStitches },
}
