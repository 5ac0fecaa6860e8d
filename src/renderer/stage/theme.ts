// What the canvas takes from the window's theme. Colours that mean something, such as the red of an exit, are the same in
// every theme and stand where they are used.
import { useMemo } from 'react'
import { useAppearance } from '../theme/appearance-store'
import { baseOf, type ThemeId } from '../theme/themes'
import { useIsPaper } from '../view/paper'

const PAPER_THEME: ThemeId = 'porcelain'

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

export function useCanvasTheme(): CanvasTheme {
  const appearance = useAppearance()
  const theme = useIsPaper() ? PAPER_THEME : appearance.theme
  // biome-ignore lint/correctness/useExhaustiveDependencies: the accent is one of the colours
  return useMemo(() => readTheme(theme), [theme, appearance.accent])
}
