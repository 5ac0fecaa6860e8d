import * as z from 'zod'

/** What the user does while the machine waits. `layCutFabric` is for fabric that no later halt has trimmed. */
export const HALT_TASKS = ['layFabric', 'layCutFabric', 'cutFabric', 'layFoam', 'wait'] as const
export type HaltTask = (typeof HALT_TASKS)[number]

export const laysFabric = (task?: HaltTask): boolean => task === 'layFabric' || task === 'layCutFabric'
export const isFabricTask = (task?: HaltTask): boolean => laysFabric(task) || task === 'cutFabric'

/** As files hold it on the object that is sewn next. */
export const HaltRecordSchema = z.object({ id: z.string().min(1), halt: z.enum(HALT_TASKS) })
export type HaltRecord = z.infer<typeof HaltRecordSchema>
