// What the next word will be made with, as the user set it while typing one before.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { TextObject, TextSewStyle } from '../../../shared/document/text-object'
import type { FontFace } from '../../../shared/lettering/font-face'
import { defaultFont } from '../../fonts/default-font'
import { faceKey, findFace } from '../../fonts/face-key'
import { getFonts } from '../../fonts/font-list'
import { lastFont, rememberFont } from '../../fonts/remembered-fonts'
import { nextObject } from '../../tool-kit/next-object'

export interface NewLettering {
  /** Picked for the word that is typed. Null: it is the face that was used last. */
  readonly fontKey: string | null
  readonly heightMm: number
  readonly letterSpacingMm: number
  readonly direction: NonNullable<TextObject['direction']>
  readonly color: string
  readonly sewStyle: TextSewStyle
}

/** While the focus is in the panel that sets all this, the word on the canvas stays open. */
export const NEW_LETTERING_PANEL = '[data-new-lettering]'

/**
 * Shapes take none like it by themselves, so that a name on a new one is seen. Machines that show only colours of their own have
 * one that comes near.
 */
const WORD_COLOUR = '#0d47a1'

const store = createStore<NewLettering>(() => ({
  fontKey: null,
  heightMm: 12,
  letterSpacingMm: 0,
  direction: 'horizontal',
  color: WORD_COLOUR,
  sewStyle: 'satinColumns',
}))

export const newLettering = store
export const useNewLettering = (): NewLettering => useStore(store)
export const setNewLettering = (change: Partial<NewLettering>): void => store.setState(change)

/** The thread that the user chose for new objects is that of new words, too. */
export function takeNextThread(): void {
  const { thread } = nextObject.get()
  if (thread) setNewLettering({ color: thread.hex })
}

export const newFace = (
  { fontKey }: NewLettering = store.getState(),
  fonts = getFonts(),
): FontFace | undefined =>
  (fontKey !== null && findFace(fonts, fontKey)) || defaultFont(fonts, lastFont.get())

/** Once a word was made in it. It gives way to any face that a word is set in later. */
export function faceUsed(face: FontFace): void {
  rememberFont(face)
  if (store.getState().fontKey === faceKey(face)) setNewLettering({ fontKey: null })
}
