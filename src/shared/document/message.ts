import { commandText } from './command-texts'

/** The error option of a check. Its text is looked up when the check fails, so that it follows the running language. */
export const msg = (...text: Parameters<typeof commandText>) => ({ error: () => commandText(...text) })
