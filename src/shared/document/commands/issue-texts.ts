import type * as z from 'zod'

/** The messages of all failing checks, as they are shown to the user. */
export const issueTexts = (error: z.ZodError): string => error.issues.map(({ message }) => message).join('; ')
