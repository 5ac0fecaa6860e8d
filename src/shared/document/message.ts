// How a failed check of a command's payload is worded.
import { filledText, sharedT, type TextValues } from '../localisation'

/** The text of "commands." + key in the running language; the English one where no catalogue is loaded. */
export const commandText = (key: string, english: string, values: TextValues = {}): string =>
  sharedT(`commands.${key}`, values) ?? filledText(english, values)

/** The error option of a check. Its text is looked up when the check fails, so that it follows the running language. */
export const msg = (key: string, english: string, values?: TextValues) => ({
  error: () => commandText(key, english, values),
})
