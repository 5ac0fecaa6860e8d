import { useCallback, useEffect, useRef, useState } from 'react'
import type {
  LibraryFile,
  LibraryFolderListing,
  LibraryFolders,
  LibraryKind,
  LibraryListing,
} from '../../bridge/user-library'
import { appBridge } from '../bridge'
import { useLatest } from '../ui/use-latest'

interface Read {
  readonly folders: (LibraryFolders & { suggestedName: string }) | null
  readonly listing: LibraryFolderListing
  /** The folder could not be read: nobody knows what it holds. */
  readonly isUnread?: true
}

const EMPTY: LibraryFolderListing = { dirs: [], items: [], truncated: false }

/**
 * What lies in a folder of a library. Nothing is shown in the place of another folder: what was read for the one before
 * goes at once, and an answer that comes late is dropped.
 */
export function useListing(kind: LibraryKind, folder: string, onFailure: (error: unknown) => void) {
  const [{ at, read }, setRead] = useState<{ at: string; read: Read | null }>({ at: '', read: null })
  const here = `${kind}/${folder}`
  const shown = useLatest({ kind, folder, here })
  const latest = useRef(0)
  /** Reads the place that is shown by then, whatever was shown when the caller began. */
  const refresh = useCallback(async () => {
    const own = ++latest.current
    const { kind, folder, here } = shown.current
    const [folders, listing] = await Promise.allSettled([
      appBridge.userLibraryFolders(),
      appBridge.userLibraryListDir(kind, folder),
    ])
    if (own !== latest.current) return
    if (listing.status === 'rejected') onFailure(listing.reason)
    const known = { folders: folders.status === 'fulfilled' ? folders.value : null }
    const read: Read =
      listing.status === 'fulfilled'
        ? { ...known, listing: listing.value }
        : { ...known, listing: EMPTY, isUnread: true }
    setRead({ at: here, read })
  }, [shown, onFailure])
  // biome-ignore lint/correctness/useExhaustiveDependencies: every other place is read
  useEffect(() => {
    void refresh()
    return () => {
      latest.current++
    }
  }, [refresh, here])
  return { read: at === here ? read : null, refresh }
}

const NO_FILES: readonly LibraryFile[] = []

/** The files of the whole library while something is searched for; they are read again with every `read`. */
export function useWholeLibrary(kind: LibraryKind, isSearching: boolean, read: unknown) {
  const [found, setFound] = useState<{ read: unknown; listing: LibraryListing } | null>(null)
  const isKnown = found?.read === read
  useEffect(() => {
    if (!isSearching || !read || isKnown) return
    let isWanted = true
    appBridge
      .userLibraryList(kind)
      .catch(() => EMPTY)
      .then((listing) => isWanted && setFound({ read, listing }))
    return () => {
      isWanted = false
    }
  }, [kind, isSearching, read, isKnown])
  const listing = isKnown ? found?.listing : undefined
  return { items: listing?.items ?? NO_FILES, truncated: !!listing?.truncated, isReading: !listing }
}
