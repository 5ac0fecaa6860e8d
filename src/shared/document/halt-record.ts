import * as z from 'zod'

/** What the user does while the machine waits. `layCutFabric` is for fabric that no later halt has trimmed. */
export const HaltTaskSchema = z.enum(['layFabric', 'layCutFabric', 'cutFabric', 'layFoam', 'wait'])
export type HaltTask = z.infer<typeof HaltTaskSchema>

/** What a line can tell of. Foam is laid for what is sewn on it. */
export const LineTaskSchema = HaltTaskSchema.exclude(['layFoam'])
export type LineTask = z.infer<typeof LineTaskSchema>

export const laysFabric = (task?: HaltTask): boolean => task === 'layFabric' || task === 'layCutFabric'

/** As files hold it on the object that is sewn next. */
export const HaltRecordSchema = z.object({ id: z.string().min(1), halt: HaltTaskSchema })
