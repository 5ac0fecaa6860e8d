import type * as z from 'zod'

/** Mending one fault may bring up another that was hidden behind it. */
const MOST_ROUNDS = 5

export interface Fitted<T> {
  record: T
  /** False when something of the record was lost. */
  isWhole: boolean
}

export interface FittingRules<T> {
  /** Stands in for fields that the record lacks or that can't be. */
  defaults?: Partial<T>
  /** Without these the record would be another one. */
  essentials?: readonly string[]
}

/**
 * A stored record as its schema allows it: a number beyond its range goes to the nearest one that is allowed, a field that
 * can't be is left out. Null when the record can't do without it. Fields that the schema doesn't know stay.
 */
export function fitted<T extends object>(
  schema: z.ZodType,
  stored: Record<string, unknown>,
  { defaults = {}, essentials = [] }: FittingRules<T> = {},
): Fitted<T> | null {
  let record: Record<string, unknown> = { ...defaults, ...stored }
  let isWhole = true
  for (let round = 0; round < MOST_ROUNDS; round++) {
    const { error } = schema.safeParse(record)
    if (!error) return { record: record as T, isWhole }
    const leftOut = new Set<string>()
    for (const issue of error.issues) {
      const [field, inner] = issue.path as string[]
      if (leftOut.has(field)) continue
      const limit = nearestAllowed(issue)
      if (limit !== null) {
        const value = inner === undefined ? limit : { ...(record[field] as object), [inner]: limit }
        record = { ...record, [field]: value }
        isWhole = false
      } else {
        if (essentials.includes(field) || record[field] === undefined) return null
        // An option that is written as off or none is as good as absent.
        isWhole &&= record[field] === null || record[field] === false
        leftOut.add(field)
      }
    }
    const kept = Object.entries(record).filter(([field]) => !leftOut.has(field))
    record = { ...defaults, ...Object.fromEntries(kept) }
  }
  return null
}

/** For a number of the record, or of a record in it. In a list, another number would be a wrong one. */
function nearestAllowed(issue: z.core.$ZodIssue): number | null {
  if (issue.path.length > 2 || typeof issue.path[1] === 'number') return null
  if (issue.code === 'too_big' && issue.origin === 'number' && issue.inclusive) return Number(issue.maximum)
  if (issue.code === 'too_small' && issue.origin === 'number' && issue.inclusive) return Number(issue.minimum)
  return null
}
