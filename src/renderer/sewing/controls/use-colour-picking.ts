import { useEffect, useRef, useState } from 'react'
import { sameHex } from '../../../shared/threads/colour'
import { withNewLetters } from '../../document/coming-selection'
import { dispatch } from '../../document/edits'
import { holdEdits, inTurn } from '../../document/edits-in-turn'
import { readDesign, shownTabId } from '../../document/open-designs'
import { useClosedPicker } from '../../ui'
import { useLatest } from '../../ui/use-latest'

/** While a colour is being picked, at most one command goes out in this time. */
const COLOR_DRAG_COMMIT_MS = 250

/**
 * For a colour input: every movement shows at once, and the latest colour is stored a few times a second. Once the picker is
 * closed, the thread shows that the objects got for it. What is still to be stored when the objects change or the panel goes is
 * stored for the objects that it was picked for.
 */
export function useColourPicking(shapeIds: readonly string[], colours: readonly string[]) {
  const [picked, setPicked] = useState<string | null>(null)
  const waiting = useRef<{ color: string; tabId: string; objects: ReturnType<typeof withNewLetters> } | null>(
    null,
  )
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const key = shapeIds.join()

  const store = async () => {
    clearTimeout(timer.current)
    timer.current = undefined
    const last = waiting.current
    waiting.current = null
    if (!last) return
    const { color, tabId, objects } = last
    await inTurn(async () => {
      const shapeIds = objects((await readDesign(tabId)).shapes)
      await dispatch({ type: 'SetShapeColor', payload: { shapeIds, color } }, tabId)
    }, tabId)
  }
  const latestStore = useLatest(store)
  useEffect(() => holdEdits(() => latestStore.current()), [latestStore])

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each choice of objects
  useEffect(
    () => () => {
      void store()
      setPicked(null)
    },
    [key],
  )

  const isStored = picked !== null && colours.every((colour) => sameHex(colour, picked))
  const ref = useClosedPicker(async () => {
    await store()
    if (!waiting.current) setPicked(null)
  })
  return {
    /** For the colour input. */
    ref,
    color: picked === null || isStored ? colours[0] : picked,
    pick(color: string) {
      setPicked(color)
      waiting.current = { color, tabId: shownTabId(), objects: withNewLetters(shapeIds) }
      timer.current ??= setTimeout(store, COLOR_DRAG_COMMIT_MS)
    },
  }
}
