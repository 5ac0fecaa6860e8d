import { Fragment, useMemo } from 'react'
import type { Shape } from '../../shared/document/shape'
import { isFlat, type ViewMode } from '../stage/looks'
import { useShownObjects } from '../view/shown-objects'
import { DesignObjects } from './objects/DesignObjects'
import { DesignStitches } from './stitches/DesignStitches'

/** The objects and their stitches. What is sewn later lies on top. */
export function FinishedObjects({ mode }: { mode: ViewMode }) {
  const shown = useShownObjects()
  const levels = useMemo(() => (isFlat(mode) ? flatLevels(shown) : [shown]), [mode, shown])
  return levels.map((shapes, level) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a level is nothing but its place
    <Fragment key={level}>
      <DesignStitches shown={shapes} isLowest={level === 0} />
      <DesignObjects mode={mode} among={shapes} areFinished />
    </Fragment>
  ))
}

/**
 * In a flat view, photos and objects of machine files are drawn by their stitches, and all others as areas over them. So a new
 * level begins wherever stitches are sewn on areas.
 */
function flatLevels(shapes: readonly Shape[]): readonly (readonly Shape[])[] {
  const levels: Shape[][] = [[]]
  shapes.forEach((shape, i) => {
    if (i > 0 && shape.manualStitches && !shapes[i - 1].manualStitches) levels.push([])
    levels.at(-1)!.push(shape)
  })
  return levels
}
