// What the canvas takes from the window's theme. Colours that mean something, such as the red of an exit, are the same in
// every theme and stand where they are used.
import { useMemo } from 'react'
import { useAppearance } from '../theme/appearance-store'

const readColour = (name: string, fallback: string) =>
  getComputedStyle(document.documentElement).getPropertyValue(name).trim() || fallback

export interface CanvasTheme {
  readonly background: string
  readonly grid: string
  readonly axis: string
  /** Marks of the selection, and what is being drawn. */
  readonly accent: string
  readonly isDark: boolean
}

export function useCanvasTheme(): CanvasTheme {
  const appearance = useAppearance()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the colours change with the appearance
  return useMemo(
    () => ({
      background: readColour('--canvas-background', '#f3f2ef'),
      grid: readColour('--canvas-grid', '#1a1a2e'),
      axis: readColour('--canvas-axis', '#252540'),
      accent: readColour('--accent', '#3b82f6'),
      isDark: document.documentElement.dataset.theme === 'dark',
    }),
    [appearance],
  )
}
