// The library as far as it is loaded: group by group, when somebody opens it or when nobody needs the machine.
import { useEffect } from 'react'
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { Schedule } from '../../shape-library/draw-ahead'
import type { LibraryGroup } from '../../shape-library/library'
import { areStitchesAwaited } from '../stitches/stitch-cache'

interface Loaded {
  readonly groups: readonly LibraryGroup[]
  /** Null until all groups are there. */
  readonly count: number | null
}

const store = createStore<Loaded>(() => ({ groups: [], count: null }))

let loading: Promise<void> | null = null

/** After a failure the next call tries again. */
function loadLibrary(): Promise<void> {
  loading ??= loadAll().catch((error) => {
    loading = null
    throw error
  })
  return loading
}

async function loadAll(): Promise<void> {
  const [{ loadGroups }, { learnWords }] = await Promise.all([
    import('../../shape-library/library'),
    import('../../shape-library/search'),
  ])
  const groups: LibraryGroup[] = []
  for await (const group of loadGroups()) {
    learnWords(group)
    groups.push(group)
    store.setState({ groups: [...groups] })
  }
  store.setState({ count: shapesOf(groups).length })
}

const shapesOf = (groups: readonly LibraryGroup[]) =>
  groups.flatMap(({ sections }) => sections.flatMap(({ shapes }) => shapes))

/** How many shapes there are to choose from, once that is known. */
export const useShapeCount = (): number | null => useStore(store, ({ count }) => count)

/** The groups that are there by now. `onFailed` hears when the others could not be loaded. */
export function useLibraryGroups(onFailed: (error: unknown) => void): readonly LibraryGroup[] {
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is loaded once, when the library opens
  useEffect(() => void loadLibrary().catch(onFailed), [])
  return useStore(store, ({ groups }) => groups)
}

/** The start has the machine for itself. */
const AHEAD_AFTER_MS = 4000
/** Shapes are drawn even in a window that is never idle. */
const LONGEST_WAIT_MS = 1000
/** Whoever begins to type meanwhile must not wait longer. */
const SLICE_MS = 8
const PAUSE_MS = 200
/** What somebody does is answered before the next shape is drawn: some take a tenth of a second. */
const ANSWERED_MS = 400
const INPUTS = ['keydown', 'pointerdown', 'pointermove', 'pointerup', 'wheel'] as const

let lastInput = -Infinity
const noteInput = () => {
  lastInput = performance.now()
}

const whenIdle: Schedule = (work) => {
  let turn = 0
  let pause: ReturnType<typeof setTimeout> | undefined
  const wait = () => {
    turn = requestIdleCallback(slice, { timeout: LONGEST_WAIT_MS })
  }
  const slice = () => {
    // The window has nothing to do, but the engines sew, and need the processors.
    if (areStitchesAwaited() || performance.now() - lastInput < ANSWERED_MS) {
      pause = setTimeout(wait, PAUSE_MS)
      return
    }
    const end = performance.now() + SLICE_MS
    work(() => end - performance.now())
  }
  wait()
  return () => {
    cancelIdleCallback(turn)
    clearTimeout(pause)
  }
}

/** Loads the library and draws its shapes before anybody looks at them. */
export function loadLibraryAhead(): () => void {
  let stop = () => {}
  let isEnded = false
  const begin = async () => {
    const [{ drawAhead }] = await Promise.all([import('../../shape-library/draw-ahead'), loadLibrary()])
    if (!isEnded) stop = drawAhead(shapesOf(store.getState().groups), whenIdle).cancel
  }
  const timer = setTimeout(() => begin().catch(() => {}), AHEAD_AFTER_MS)
  for (const input of INPUTS) window.addEventListener(input, noteInput, { capture: true, passive: true })
  return () => {
    isEnded = true
    for (const input of INPUTS) window.removeEventListener(input, noteInput, { capture: true })
    clearTimeout(timer)
    stop()
  }
}
