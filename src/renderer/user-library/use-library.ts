import { useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { useStore } from 'zustand'
import type { LibraryFile, LibraryKind, LibraryUse } from '../../bridge/user-library'
import { appBridge } from '../bridge'
import { t } from '../localisation'
import { plainMessage } from '../notices/plain-message'
import { rememberKind } from './last-kind'
import { adding, allAdded, type LibraryNote, type Outcome } from './library-changes'
import { enter, goBack, goForward, type Places, TOP } from './places'
import { NONE, onlyFile, type Selection, withoutGone } from './selection'
import { formatsOf, matching, type Sorting, sortedFiles } from './shown-files'
import { useListing, useWholeLibrary } from './use-listing'

interface Browsing {
  readonly kind: LibraryKind
  readonly places: Places
  readonly query: string
  /** The formats that are shown; empty for all. */
  readonly formats: ReadonlySet<string>
  readonly selection: Selection
  readonly note: LibraryNote | null
}

const beginning = (kind: LibraryKind): Browsing => ({
  kind,
  places: TOP,
  query: '',
  formats: new Set(),
  selection: NONE,
  note: null,
})

export type Library = ReturnType<typeof useLibrary>

/** The state of the library's screen: where the user is, what is shown there and what is chosen. */
export function useLibrary(firstKind: LibraryKind, onClose: () => void) {
  const [browsing, setBrowsing] = useState(() => beginning(firstKind))
  const [sorting, setSorting] = useState<Sorting>('name')
  const change = useCallback((part: Partial<Browsing>) => setBrowsing((last) => ({ ...last, ...part })), [])
  const { kind, places, query, formats } = browsing
  const tellUnread = useCallback(
    (error: unknown) =>
      change({ note: { kind: 'error', text: t('library.readError', { message: plainMessage(error) }) } }),
    [change],
  )
  const { read, refresh } = useListing(kind, places.at, tellUnread)
  const isSearching = !!query.trim()
  const whole = useWholeLibrary(kind, isSearching, read)

  const found = useMemo(
    () => (isSearching ? matching(whole.items, query) : (read?.listing.items ?? [])),
    [isSearching, whole.items, query, read],
  )
  const files = useMemo(() => sortedFiles(found, formats, sorting), [found, formats, sorting])
  const known = useMemo(
    () => new Map([...found, ...(read?.listing.items ?? [])].map((file) => [file.path, file])),
    [found, read],
  )
  const selection = useMemo(() => withoutGone(browsing.selection, known), [browsing.selection, known])

  const go = (places: Places | null) => places && setBrowsing({ ...beginning(kind), places })
  const select = (selection: Selection) => change({ selection })

  /** Does something to the library, says what came of it, and shows it. */
  const run = async (work: Promise<Outcome>, failure: string) => {
    const outcome = await work.catch((error): Outcome => {
      console.error('[library]', error)
      return { note: { kind: 'error', text: t(failure) }, isChanged: true }
    })
    if (outcome.isChanged) await refresh()
    setBrowsing((last) => ({
      ...last,
      note: outcome.note,
      // The user may be elsewhere by then, or have chosen something else.
      ...(outcome.isChanged &&
        last.kind === kind &&
        last.places === places &&
        last.selection === browsing.selection && { selection: outcome.selection ?? NONE }),
    }))
  }

  const drops = useStore(adding)[kind]
  // biome-ignore lint/correctness/useExhaustiveDependencies: each adding is told of once
  useLayoutEffect(() => {
    if (!drops) return
    let isLast = true
    change({ note: null })
    const added = allAdded(kind, drops)
    // Whoever drops more meanwhile is told of all together.
    const tell = () => (isLast ? run(added, 'library.addError') : undefined)
    void added.then(tell, tell).then(() => isLast && adding.setState({ [kind]: undefined }))
    return () => {
      isLast = false
    }
  }, [drops])

  const isUsing = useRef(false)
  const use = async ({ path }: LibraryFile, how: LibraryUse) => {
    // Whoever presses twice wants the file once.
    if (isUsing.current) return
    isUsing.current = true
    const answer = await appBridge.userLibraryUse(path, how).finally(() => {
      isUsing.current = false
    })
    if (answer.ok) return onClose()
    change({ note: { kind: 'error', text: answer.error ?? t('library.useError') } })
    await refresh()
  }

  return {
    ...browsing,
    sorting,
    setSorting,
    isSearching,
    isReading: !read || (isSearching && whole.isReading),
    isTruncated: isSearching ? whole.truncated : !!read?.listing.truncated,
    root: read?.folders?.[kind === 'designs' ? 'designsFolder' : 'templatesFolder'],
    suggestedName: read?.folders?.suggestedName ?? '',
    folders: isSearching ? [] : (read?.listing.dirs ?? []),
    files,
    isUnread: !!read?.isUnread,
    isAdding: !!drops,
    /** Whether there is anything before the filter. */
    isEmpty: !found.length && (isSearching || !read?.listing.dirs.length),
    formatsHere: useMemo(() => formatsOf(found), [found]),
    selection,
    primary: known.get(selection.primary ?? ''),
    change,
    select,
    refresh,
    run,
    use,
    showKind(next: LibraryKind, query = '') {
      rememberKind(next)
      if (next !== kind) setBrowsing({ ...beginning(next), query })
    },
    /** Goes to a file, whichever library it lies in. */
    showFile(file: LibraryFile) {
      const kind = file.ext === 'qndl' ? 'templates' : 'designs'
      rememberKind(kind)
      setBrowsing({ ...beginning(kind), places: enter(TOP, file.folder), selection: onlyFile(file.path) })
    },
    enter: (folder: string) => folder !== places.at && go(enter(places, folder)),
    back: goBack(places) && (() => go(goBack(places))),
    forward: goForward(places) && (() => go(goForward(places))),
    async pickFolder() {
      await appBridge.userLibraryPickFolder(kind)
      setBrowsing(beginning(kind))
      await refresh()
    },
  }
}
