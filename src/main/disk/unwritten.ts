// What the application keeps on its own, and could not write: the disk is full, or the folder protected. It is tried again
// until it works, and the window tells of it for as long.
import type { Unwritten } from '../../bridge/files'
import { onHeardChange, pushToWindow } from '../bridge'
import { log } from '../log'
import { fileErrorText } from './file-error'

const RETRY_EVERY_MS = 10_000

interface Waiting extends Unwritten {
  retry(): Promise<unknown>
}

/** By the names of their files. */
const waiting = new Map<string, Waiting>()
let timer: NodeJS.Timeout | undefined

/** `retry` writes what there is by then, and tells again how it went. */
export function noteUnwritten(
  file: string,
  what: Unwritten['what'],
  error: unknown,
  retry: Waiting['retry'],
) {
  if (!waiting.has(file)) log.warn(`[file] Can't be written, and is tried again: ${file}:`, error)
  waiting.set(file, { what, reason: fileErrorText(error), retry })
  timer ??= setInterval(tryAgain, RETRY_EVERY_MS).unref()
  tell()
}

/** It was written, or is not needed any more. */
export function noteWritten(file: string) {
  if (!waiting.delete(file)) return
  log.info(`[file] Can be written again: ${file}`)
  if (!waiting.size) {
    clearInterval(timer)
    timer = undefined
  }
  tell()
}

function tryAgain() {
  for (const { retry } of waiting.values()) retry().catch(() => {})
}

/** The last try, when the application ends: the disk may have room by now. */
export const trySettingsAgain = (): Promise<unknown> =>
  Promise.allSettled([...waiting.values()].flatMap(({ what, retry }) => (what === 'settings' ? retry() : [])))

/** Of several, the designs matter most. */
function tell() {
  const all = [...waiting.values()]
  const worst = all.find(({ what }) => what === 'recoveryCopies') ?? all[0]
  pushToWindow('onUnwritten', worst ? { what: worst.what, reason: worst.reason } : null)
}

onHeardChange((name, heard) => {
  if (name === 'onUnwritten' && heard && waiting.size) tell()
})
