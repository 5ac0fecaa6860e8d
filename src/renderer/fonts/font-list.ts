// The faces that lettering can be set in: those that ship with the application, and those of this computer.
import { useEffect } from 'react'
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { FontFace } from '../../shared/lettering/font-face'
import { appBridge } from '../bridge'
import { t, useTranslation } from '../localisation'

interface FontList {
  readonly fonts: readonly FontFace[]
  readonly isRefreshing: boolean
  /** Why the last attempt to read them failed. */
  readonly error: string | null
}

const store = createStore<FontList>(() => ({ fonts: [], isRefreshing: false, error: null }))

export const useFontList = (): FontList => useStore(store)
export const getFonts = (): readonly FontFace[] => store.getState().fonts

const isSameFace = (a: FontFace, b: FontFace) =>
  a.path === b.path &&
  a.faceIndex === b.faceIndex &&
  a.family === b.family &&
  a.style === b.style &&
  // in another language since
  a.screenVerdict === b.screenVerdict

async function read(options?: { refresh: true }): Promise<void> {
  try {
    const { fonts } = await appBridge.enumerateFonts(options)
    const held = getFonts()
    // What was worked out of the list holds as long as nothing is new.
    const isSame = fonts.length === held.length && fonts.every((face, place) => isSameFace(face, held[place]))
    store.setState({ error: null, ...(!isSame && { fonts }) })
  } catch (error) {
    store.setState({ error: t('app.textTool.fontListCouldNotRead', { v: (error as Error).message }) })
  }
}

let reading: Promise<void> | null = null

/** Whoever is about to need the fonts may call it at any time. */
export function ensureFonts(): Promise<void> {
  reading ??= read().finally(() => {
    reading = null
  })
  return reading
}

/** For panels that show fonts: reads them, and once more in another language, as words about each come along. */
export function useFontsRead(): void {
  const { t } = useTranslation()
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is another one in another language
  useEffect(() => void ensureFonts(), [t])
}

/** Finds fonts that were installed while the application runs. */
export async function refreshFonts(): Promise<void> {
  store.setState({ isRefreshing: true })
  await read({ refresh: true })
  store.setState({ isRefreshing: false })
}
