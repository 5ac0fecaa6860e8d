import { setFlagsFromString } from 'node:v8'
import { runInNewContext } from 'node:vm'

/**
 * Frees what nobody holds any more. By itself Node does so only when it needs room: who rests after great work would keep all of
 * it. Takes the longer the more is still held.
 */
export function giveMemoryBack(): void {
  setFlagsFromString('--expose-gc')
  runInNewContext('gc')()
}
