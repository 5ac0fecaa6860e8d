// Monograms that the user keeps, and the settings that the screen was left with: in this window's own storage.
import { cleanMonogramSettings, type MonogramSettings } from '../../shared/monogram/settings'

export interface MyMonogram {
  readonly id: string
  readonly name: string
  readonly settings: MonogramSettings
}

type Store = Pick<Storage, 'getItem' | 'setItem'>

const MONOGRAM_LIBRARY_KEY = 'korvex.monograms.v1'
const MONOGRAM_LAST_KEY = 'korvex.monograms.last.v1'
const MY_MONOGRAMS_MAX = 60
export const MY_MONOGRAM_NAME_MAX = 40

const nameOf = (text: string) => text.trim().slice(0, MY_MONOGRAM_NAME_MAX)

function read(store: Store, key: string): unknown {
  try {
    return JSON.parse(store.getItem(key) ?? 'null')
  } catch {
    return null
  }
}

/** What can't be kept, as in a full storage, is gone at the next start. */
function write(store: Store, key: string, value: unknown): void {
  try {
    store.setItem(key, JSON.stringify(value))
  } catch {
    // The screen goes on with what it has.
  }
}

export function loadMyMonograms(store: Store = localStorage): MyMonogram[] {
  const stored = read(store, MONOGRAM_LIBRARY_KEY) as { mine?: unknown } | null
  if (!Array.isArray(stored?.mine)) return []
  return stored.mine
    .flatMap((entry: Partial<MyMonogram> | null): MyMonogram[] => {
      if (typeof entry?.id !== 'string' || typeof entry.name !== 'string') return []
      const name = nameOf(entry.name)
      return name ? [{ id: entry.id, name, settings: cleanMonogramSettings(entry.settings) }] : []
    })
    .slice(0, MY_MONOGRAMS_MAX)
}

export const saveMyMonograms = (mine: readonly MyMonogram[], store: Store = localStorage): void =>
  write(store, MONOGRAM_LIBRARY_KEY, { mine })

/** The newest first. It takes the place of one with the same name. */
export function addMyMonogram(
  mine: readonly MyMonogram[],
  typed: string,
  settings: MonogramSettings,
  now = Date.now(),
): readonly MyMonogram[] {
  const name = nameOf(typed)
  if (!name) return mine
  const others = mine.filter((one) => one.name.toLowerCase() !== name.toLowerCase())
  const id = `mine-${now.toString(36)}-${others.length}`
  return [{ id, name, settings: cleanMonogramSettings(settings) }, ...others].slice(0, MY_MONOGRAMS_MAX)
}

export function loadLastSettings(store: Store = localStorage): MonogramSettings | null {
  const stored = read(store, MONOGRAM_LAST_KEY)
  return stored === null ? null : cleanMonogramSettings(stored)
}

export const saveLastSettings = (settings: MonogramSettings, store: Store = localStorage): void =>
  write(store, MONOGRAM_LAST_KEY, settings)
