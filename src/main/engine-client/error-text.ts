/** What went wrong, for the user: the engine's own words without the number of its error. */
export const sidecarErrorText = (error: unknown): string =>
  (error instanceof Error ? error.message : String(error)).replace(/^RPC error -?\d+: /, '')
