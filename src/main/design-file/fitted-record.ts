import type * as z from 'zod'

/** Mending one fault may bring up another that was hidden behind it. */
const MOST_ROUNDS = 8

type Stored = Readonly<Record<PropertyKey, unknown>>
type Place = readonly PropertyKey[]

export interface Fitted<T> {
  record: T
  /** False when something of the record was lost. */
  isWhole: boolean
}

export interface FittingRules {
  /** Fields that older versions did not write. */
  defaults?: Stored
  /** What is taken for fields that must be there, also for those of records in the record. */
  standIns?: Stored
  /** Without these the record would be another one. */
  essentials?: readonly string[]
  /** A newer version may mean something by what can't be read in them: then nothing is taken in its place. */
  isNewer?: boolean
}

/**
 * A stored record as its schema allows it. What can't be read costs as little as can be: a number beyond its range goes to
 * the nearest one that is allowed, an option is left out, and what must be there gets a stand-in. Null when the record can't
 * do without it. Fields that the schema doesn't know stay.
 */
export function fitted<T extends object>(
  schema: z.ZodType,
  stored: Stored,
  { defaults = {}, standIns = {}, essentials = [], isNewer = false }: FittingRules = {},
): Fitted<T> | null {
  let record: Stored = { ...defaults, ...stored }
  let isWhole = true
  for (let round = 0; round < MOST_ROUNDS; round++) {
    const { error } = schema.safeParse(record)
    if (!error) return { record: record as T, isWhole }
    const mended: Place[] = []
    for (const issue of error.issues) {
      if (mended.some((place) => place.every((step, i) => step === issue.path[i]))) continue
      const isEssential = essentials.includes(String(issue.path[0]))
      const limit = nearestAllowed(issue)
      const place = limit === null ? faultyPlace(record, issue.path, standIns) : issue.path
      if (!place || (isEssential && (place.length === 1 || (isNewer && limit === null)))) return null
      const value = valueAt(record, place)
      record = withValue(record, place, limit ?? (value === undefined ? valueAt(standIns, place) : undefined))
      // An older version did not write each setting, and an option that is written as off or none is as good as absent.
      const isLost = value === undefined ? place.length === 1 : value !== null && value !== false
      isWhole &&= limit === null && !isLost
      mended.push(place)
    }
    record = { ...defaults, ...record }
  }
  return null
}

/**
 * What is to be left out, or to get a stand-in; null when the whole record can't be mended. A list without one of its parts
 * would be another list.
 */
function faultyPlace(record: Stored, path: Place, standIns: Stored): Place | null {
  if (!path.length) return null
  const isPart = typeof path.at(-1) === 'number'
  if (!isPart && (valueAt(record, path) !== undefined || valueAt(standIns, path) !== undefined)) return path
  return faultyPlace(record, path.slice(0, -1), standIns)
}

const valueAt = (record: unknown, place: Place): unknown =>
  place.reduce((found, step) => (found as Stored | null | undefined)?.[step], record)

/** A copy with another value in the place, or without one. */
function withValue<T>(record: T, [step, ...rest]: Place, value: unknown): T {
  const copy = (Array.isArray(record) ? [...record] : { ...record }) as Record<PropertyKey, unknown>
  if (rest.length) copy[step] = withValue(copy[step], rest, value)
  else if (value === undefined) delete copy[step]
  else copy[step] = value
  return copy as T
}

/** For a number of the record, or of a record in it. In a list, another number would be a wrong one. */
function nearestAllowed(issue: z.core.$ZodIssue): number | null {
  if (issue.path.some((step) => typeof step === 'number')) return null
  if (issue.code === 'too_big' && issue.origin === 'number' && issue.inclusive) return Number(issue.maximum)
  if (issue.code === 'too_small' && issue.origin === 'number' && issue.inclusive) return Number(issue.minimum)
  return null
}
