const MOST_RELOADS = 3
const WITHIN_MS = 60_000

/** A page that keeps dying is not brought back for ever: says at each death whether to reload. */
export function reloadLimit() {
  let reloads: number[] = []
  return (now: number): boolean => {
    reloads = reloads.filter((time) => now - time < WITHIN_MS)
    if (reloads.length >= MOST_RELOADS) return false
    reloads.push(now)
    return true
  }
}
