/** What went wrong, without the names of the errors that it came through. */
export const plainMessage = (error: unknown): string =>
  (error instanceof Error ? error.message : String(error)).replace(/^.*(?:Error|Internal error): /, '')
