import type * as z from 'zod'
import { commandText } from '../command-texts'

/** The messages of all failing checks. */
export const issueTexts = (error: z.ZodError): string => error.issues.map(({ message }) => message).join('; ')

/**
 * What is wrong with a payload, for the person whose edit it was: without the command's name, and with a plain sentence
 * where a check has no words of its own. Null when nothing is wrong with it.
 */
export function refusalReason(schema: z.ZodType | undefined, payload: unknown): string | null {
  const checked = schema?.safeParse(payload, {
    error: () => commandText('valueNotTaken'),
  })
  if (!checked?.error) return null
  const texts = checked.error.issues.map((issue) =>
    issue.code === 'custom' && typeof issue.params?.reason === 'string' ? issue.params.reason : issue.message,
  )
  return [...new Set(texts)].join('; ')
}
