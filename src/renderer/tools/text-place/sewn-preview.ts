// The typed letters as they will sew. They follow the keys as fast as they are built: one request is under way at a time, and
// what was typed meanwhile goes out as soon as it is answered.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { TextPreview } from '../../../bridge/lettering'
import { isBuiltInFontPath } from '../../../shared/lettering/font-face'
import type { NewText } from '../../../shared/lettering/text-request'
import { appBridge } from '../../bridge'
import { ensureFonts } from '../../fonts/font-list'
import { newFace, newLettering } from './new-lettering'
import { getTypedText, newText, typedText } from './typed-text'

const store = createStore<{ preview: TextPreview | null }>(() => ({ preview: null }))

export const getSewnPreview = (): TextPreview | null => store.getState().preview
/** Null where the field shows the letters itself: fonts of the computer, and letters below one another. */
export const useSewnPreview = (): TextPreview | null => useStore(store, ({ preview }) => preview)

const isDrawn = ({ text, fontPath, direction }: NewText) =>
  text.trim() !== '' && isBuiltInFontPath(fontPath) && direction !== 'vertical'

let isAsking = false
let isOutdated = false

async function ask(): Promise<void> {
  isOutdated = true
  if (isAsking) return
  isAsking = true
  while (isOutdated) {
    // Who types right after the start is faster than the list of fonts.
    if (!newFace()) await ensureFonts()
    isOutdated = false
    const typed = getTypedText()
    const text = typed && newText(typed)
    const answer =
      text && isDrawn(text) ? await appBridge.previewText(text, typed.tabId).catch(() => null) : null
    const isOfThisWord = typed?.at === getTypedText()?.at
    if (!isOutdated || (answer?.ok && isOfThisWord)) store.setState({ preview: answer?.ok ? answer : null })
  }
  isAsking = false
}

export function followTypedText(): () => void {
  const stops = [
    typedText.subscribe(({ typed }, before) => {
      // The letters of the word before would hide those of this one, and take away the field's room.
      if (typed?.at !== before.typed?.at) store.setState({ preview: null })
      if (typed?.value !== before.typed?.value || typed?.at !== before.typed?.at) void ask()
    }),
    newLettering.subscribe(ask),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
