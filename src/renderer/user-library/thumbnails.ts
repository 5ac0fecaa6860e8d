// Pictures of files, asked for while their card is drawn, two at a time. What was answered stays for the next opening.
import { useCallback, useSyncExternalStore } from 'react'
import type { LibraryFile } from '../../bridge/user-library'
import { appBridge } from '../bridge'

type Picture = string | null

const AT_ONCE = 2
/** The main process has them all on the disk. */
const MOST_KEPT = 1500

const pictures = new Map<string, Picture>()
/** Those who wait for a picture, in the order in which they came. */
const waiting = new Map<string, { path: string; listeners: Set<() => void> }>()
const asked = new Set<string>()

/** A file that was changed is another one. */
export const fileKey = ({ path, sizeBytes, modifiedMs }: LibraryFile): string =>
  `${path}|${sizeBytes}|${Math.round(modifiedMs)}`

/** Null when there is no picture, undefined until that is known. */
export function useThumbnail(file: LibraryFile): Picture | undefined {
  const key = fileKey(file)
  const { path } = file
  const follow = useCallback((listener: () => void) => wait(key, path, listener), [key, path])
  return useSyncExternalStore(follow, () => pictures.get(key))
}

function wait(key: string, path: string, listener: () => void): () => void {
  const entry = waiting.get(key) ?? { path, listeners: new Set() }
  entry.listeners.add(listener)
  waiting.set(key, entry)
  askNext()
  return () => {
    entry.listeners.delete(listener)
    if (!entry.listeners.size) waiting.delete(key)
  }
}

function askNext() {
  for (const [key, { path }] of waiting) {
    if (asked.size >= AT_ONCE) return
    if (!pictures.has(key) && !asked.has(key)) void ask(key, path)
  }
}

async function ask(key: string, path: string) {
  asked.add(key)
  const picture = await appBridge.userLibraryThumbnail(path).catch(() => null)
  asked.delete(key)
  pictures.set(key, picture)
  for (const old of pictures.keys()) {
    if (pictures.size <= MOST_KEPT) break
    if (!waiting.has(old)) pictures.delete(old)
  }
  for (const listener of waiting.get(key)?.listeners ?? []) listener()
  askNext()
}
