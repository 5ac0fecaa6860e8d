/** Whether two records hold the same. A field that is undefined counts as absent, and the order of fields as nothing. */
export function sameRecord(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true
  if (typeof a !== 'object' || typeof b !== 'object' || a === null || b === null) return false
  if (Array.isArray(a) || Array.isArray(b)) {
    if (!Array.isArray(a) || !Array.isArray(b) || a.length !== b.length) return false
    for (let i = 0; i < a.length; i++) if (!sameRecord(a[i], b[i])) return false
    return true
  }
  const first = a as Record<string, unknown>
  const second = b as Record<string, unknown>
  for (const key of Object.keys(first)) if (!sameRecord(first[key], second[key])) return false
  for (const key of Object.keys(second)) {
    if (second[key] !== undefined && first[key] === undefined) return false
  }
  return true
}
