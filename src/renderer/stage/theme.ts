// What a stage takes from the window's theme. Colours that mean something, such as the red of an exit, are the same in
// every theme and stand where they are used.
import { createContext, useContext, useMemo } from 'react'
import { useAppearance } from '../theme/appearance-store'
import { baseOf, type ThemeId } from '../theme/themes'

/** Reads the theme's colours off an element that has them. */
function readTheme(theme: ThemeId): CanvasTheme {
  const probe = document.createElement('i')
  probe.dataset.previewTheme = theme
  document.body.append(probe)
  const style = getComputedStyle(probe)
  const colour = (name: string, fallback: string) => style.getPropertyValue(name).trim() || fallback
  const colours = {
    background: colour('--canvas-background', '#f3f2ef'),
    grid: colour('--canvas-grid', '#1a1a2e'),
    axis: colour('--canvas-axis', '#252540'),
    accent: colour('--accent', '#3b82f6'),
    halo: baseOf(theme) === 'dark' ? 'rgba(0,0,0,0.45)' : 'rgba(255,255,255,0.85)',
  }
  probe.remove()
  return colours
}

export interface CanvasTheme {
  readonly background: string
  readonly grid: string
  readonly axis: string
  /** Marks of the selection, and what is being drawn. */
  readonly accent: string
  /** Sets marks off from whatever lies under them: an object may have their colour. */
  readonly halo: string
}

/** The colours of the window's theme, or of another in its place. */
export function useThemeColours(own?: ThemeId): CanvasTheme {
  const appearance = useAppearance()
  const theme = own ?? appearance.theme
  // biome-ignore lint/correctness/useExhaustiveDependencies: the accent is one of the colours
  return useMemo(() => readTheme(theme), [theme, appearance.accent])
}

export const ThemeContext = createContext<CanvasTheme | null>(null)

/** The colours of the stage that the component is drawn on. */
export function useCanvasTheme(): CanvasTheme {
  const theme = useContext(ThemeContext)
  if (!theme) throw new Error('This is drawn on a <Stage> only.')
  return theme
}
