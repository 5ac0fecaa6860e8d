import { fileErrorText } from '../files/file-error'

/** What went wrong, for the user: the engine's own words without the number of its error. */
export const sidecarErrorText = (error: unknown): string =>
  fileErrorText(error).replace(/^RPC error -?\d+: /, '')
