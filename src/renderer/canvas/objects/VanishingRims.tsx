import { useMemo } from 'react'
import type { Shape } from '../../../shared/document/shape'
import { isDarkGround, rimColour } from '../../../shared/thread-look/rim'
import { isFlat, type ViewMode } from '../../stage/looks'
import { ribbonWidth } from '../../stage/objects/body-look'
import { livePaths } from '../../stage/objects/live-path'
import { Painted } from '../../stage/pen/Painted'
import { useCanvasTheme } from '../../stage/theme'
import { useLiveEdit } from '../../view/live-edit'
import { useShownObjects } from '../../view/shown-objects'

/**
 * Half of a rim is seen round its object. Dark letters need enough to be read by, as if they lay on light cloth. Where rims
 * cross, see-through ones would be brighter, and to draw all as one line takes many times as long.
 */
const ON_DARK = { stroke: '#96979b', width: 6 }
const ON_LIGHT = { stroke: '#87888c', width: 3 }

/** On a light canvas, an area is seen by its edge of a darker shade, unless it is nearly white. */
const LEAST_CONTRAST_OF_AREAS = 1.3

/** Lie under objects of nearly the colour of the canvas, and set them off from it. */
export function VanishingRims({ mode }: { mode: ViewMode }) {
  const { background } = useCanvasTheme()
  const edit = useLiveEdit()
  const shown = useShownObjects()
  const isDark = isDarkGround(background)
  const least = mode === 'solid' && !isDark ? LEAST_CONTRAST_OF_AREAS : undefined
  const vanishing = useMemo(
    () =>
      shown.filter(
        ({ closed, manualStitches, color }) =>
          closed && !manualStitches && rimColour([color], background, least),
      ),
    [shown, background, least],
  )
  const rims = useMemo(() => livePaths(vanishing, edit), [vanishing, edit])
  if (!rims.length) return null
  // As geometry, a band has a rim of its own.
  const bandWidth = (shape: Shape) => (isFlat(mode) ? 0 : ribbonWidth(shape))
  const { stroke, width } = isDark ? ON_DARK : ON_LIGHT
  return (
    <Painted
      name="rims"
      paint={(pen) => {
        for (const [i, path] of rims.entries())
          pen.path(path, { stroke, width: width + bandWidth(vanishing[i]) * pen.scale })
      }}
    />
  )
}
