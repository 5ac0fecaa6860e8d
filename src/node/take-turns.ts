import { setImmediate as nextTurn } from 'node:timers/promises'

/** Nobody notices that others wait for so long. */
const LONGEST_MS = 25

/** Works through a long list. Every moment, whatever else the process has to do gets its turn. */
export async function mappedInTurns<From, To>(list: readonly From[], map: (one: From) => To): Promise<To[]> {
  const mapped: To[] = []
  let since = performance.now()
  for (const one of list) {
    mapped.push(map(one))
    if (performance.now() - since < LONGEST_MS) continue
    await nextTurn()
    since = performance.now()
  }
  return mapped
}
