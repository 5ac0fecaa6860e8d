// The faces that the user set lettering in last.
import type { FontFace } from '../../shared/lettering/font-face'
import { storedChoice } from '../preferences/stored-choice'
import { faceKey } from './face-key'

export interface RecentFont {
  readonly family: string
  readonly key: string
}

const MOST_RECENT = 6

const isRecentFont = (entry: unknown): entry is RecentFont => {
  const { family, key } = (entry ?? {}) as Record<string, unknown>
  return typeof family === 'string' && typeof key === 'string'
}

/** The newest first, each family once. */
export const recentFonts = storedChoice<readonly RecentFont[]>(
  'quendle.recentFonts',
  (text) => {
    const stored = JSON.parse(text ?? '[]')
    return Array.isArray(stored) ? stored.filter(isRecentFont).slice(0, MOST_RECENT) : []
  },
  JSON.stringify,
)

/** The key of the face that new lettering starts with; null until one was chosen. */
export const lastFont = storedChoice<string | null>(
  'korvex.lastFont',
  (text) => {
    const { path, faceIndex = 0 } = JSON.parse(text ?? '{}') ?? {}
    return typeof path === 'string' && path ? faceKey({ path, faceIndex: Number(faceIndex) || 0 }) : null
  },
  (key) => {
    const [path, faceIndex] = splitKey(key!)
    return JSON.stringify({ path, faceIndex })
  },
)

function splitKey(key: string): [path: string, faceIndex: number] {
  const end = key.lastIndexOf('::')
  return [key.slice(0, end), Number(key.slice(end + 2))]
}

/** Once lettering was made in a newly chosen face. */
export function rememberFont(face: FontFace): void {
  const entry = { family: face.family, key: faceKey(face) }
  const others = recentFonts.get().filter(({ family }) => family !== face.family)
  lastFont.set(entry.key)
  recentFonts.set([entry, ...others].slice(0, MOST_RECENT))
}
