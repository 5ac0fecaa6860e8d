// The payload of "CompositeEdit": the commands that one user action takes, checked step by step.
import * as z from 'zod'
import { commandText } from '../command-texts'
import { msg } from '../message'
import { issueTexts, refusalReason } from './issue-texts'

/** The payload schemas of the commands that may be steps. */
type StepSchemas = Readonly<Record<string, z.ZodType>>

export const compositePayload = (steps: StepSchemas) =>
  z
    .object({
      /** The name of the user action, such as "Rotate". */
      label: z.string().min(1, msg('compositeNeedsLabel')),
      commands: z
        .array(
          z.object({
            type: z.string().min(1, msg('compositeStepType')),
            payload: z.unknown(),
          }),
        )
        .min(1, msg('compositeMin1')),
    })
    .superRefine(({ commands }, context) => {
      commands.forEach(({ type, payload }, index) => {
        const message = stepFault(steps, index + 1, type, payload)
        if (message === null) return
        const reason = Object.hasOwn(steps, type) ? refusalReason(steps[type], payload) : message
        context.addIssue({ code: 'custom', message, params: { reason } })
      })
    })

function stepFault(steps: StepSchemas, step: number, type: string, payload: unknown): string | null {
  if (type === 'CompositeEdit') {
    return commandText('compositeNested')
  }
  if (!Object.hasOwn(steps, type)) {
    return commandText('compositeUnknown', {
      step,
      type,
    })
  }
  const checked = steps[type].safeParse(payload)
  if (checked.success) return null
  const detail = issueTexts(checked.error) || commandText('invalidPayloadShort')
  return commandText('compositeInvalid', {
    step,
    type,
    detail,
  })
}
