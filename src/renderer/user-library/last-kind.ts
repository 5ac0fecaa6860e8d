import type { LibraryKind } from '../../bridge/user-library'

const LIBRARY_KIND_KEY = 'qndl.libraryKind'

/** The library that was looked at last. */
export function lastKind(): LibraryKind {
  try {
    return localStorage.getItem(LIBRARY_KIND_KEY) === 'templates' ? 'templates' : 'designs'
  } catch {
    return 'designs'
  }
}

export function rememberKind(kind: LibraryKind) {
  try {
    localStorage.setItem(LIBRARY_KIND_KEY, kind)
  } catch {
    // The next opening shows the designs.
  }
}
