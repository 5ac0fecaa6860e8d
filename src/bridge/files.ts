import { push, request } from './operation'

/** `saved` is false when the user cancelled, or was told why it failed. */
export interface SaveAnswer {
  ok: true
  saved: boolean
}

/** What the application keeps on its own and can't write at the moment, and why. */
export interface Unwritten {
  what: 'recoveryCopies' | 'settings'
  reason: string
}

export const fileOperations = {
  fileSave: request<() => SaveAnswer>(),
  fileSaveAs: request<() => SaveAnswer>(),
  /**
   * The name of a file that takes long to open, whether that can be stopped, and whether its objects are only put in order any
   * more; null when it is done with.
   */
  onOpening: push<(file: string | null, canStop: boolean, isOrdering?: true) => void>(),
  stopOpening: request<() => void>(),
  /** Null once everything can be written again. */
  onUnwritten: push<(unwritten: Unwritten | null) => void>(),
}
