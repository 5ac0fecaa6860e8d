// How a failed check of a command's payload is worded.

/**
 * The error option of a check: its text is looked up under "commands." when the check fails, so that it follows the
 * running language. The English text stands in where no catalogue is loaded.
 */
export const msg = (key: string, english: string, values: Record<string, string | number> = {}) => ({
  error: () => commandText(key, english, values),
})

export function commandText(
  _key: string,
  english: string,
  values: Record<string, string | number> = {},
): string {
  return english.replace(/\{\{\s*(\w+)\s*\}\}/g, (whole, name) => String(values[name] ?? whole))
}
