import * as z from 'zod'

/** What the user does while the machine waits. `layCutFabric` is for fabric that no later halt has trimmed. */
export const HALT_TASKS = ['layFabric', 'layCutFabric', 'cutFabric', 'layFoam', 'wait'] as const
export type HaltTask = (typeof HALT_TASKS)[number]

export const isFabricTask = (task?: HaltTask): boolean => task?.endsWith('Fabric') === true

/** A halt where it stands on the object that is sewn next. */
export const HaltRecordSchema = z.object({
  id: z.string().min(1),
  halt: z.enum(HALT_TASKS),
  name: z.string().optional(),
  groupId: z.string().optional(),
  /** So many objects stand between the two that sew nothing. */
  ahead: z.int().min(1).optional(),
})
export type HaltRecord = z.infer<typeof HaltRecordSchema>
