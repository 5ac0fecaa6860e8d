// The way through the folders of a library, with its way back.

export interface Places {
  /** The folder that is shown; empty at the top. */
  readonly at: string
  readonly back: readonly string[]
  readonly forward: readonly string[]
}

export const TOP: Places = { at: '', back: [], forward: [] }

/** The names of a path's folders, from the top. */
export const segments = (folder: string): string[] => folder.split(/[\\/]+/).filter(Boolean)

export const enter = (places: Places, folder: string): Places =>
  folder === places.at ? places : { at: folder, back: [...places.back, places.at], forward: [] }

/** To the folder before, or else to the one above. */
export function goBack({ at, back, forward }: Places): Places | null {
  const to = back.at(-1) ?? (at && segments(at).slice(0, -1).join('/'))
  return to === at ? null : { at: to, back: back.slice(0, -1), forward: [...forward, at] }
}

export function goForward({ at, back, forward }: Places): Places | null {
  const to = forward.at(-1)
  return to === undefined ? null : { at: to, back: [...back, at], forward: forward.slice(0, -1) }
}
