import { useMemo } from 'react'
import { isDarkGround, rimColour } from '../../../shared/thread-look/rim'
import { isFlat, type ViewMode } from '../../stage/looks'
import { ribbonWidth } from '../../stage/objects/body-look'
import { liveBand, livePaths } from '../../stage/objects/live-path'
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
  const bands = useMemo(() => {
    // As geometry, a band has a rim of its own.
    const banded = isFlat(mode) ? [] : vanishing.filter((shape) => ribbonWidth(shape) > 0)
    return banded.map((shape) => ({ path: liveBand(shape, edit), bandWidth: ribbonWidth(shape) }))
  }, [vanishing, edit, mode])
  if (!rims.length) return null
  const { stroke, width } = isDark ? ON_DARK : ON_LIGHT
  return (
    <Painted
      name="rims"
      paint={(pen) => {
        for (const path of rims) pen.path(path, { stroke, width })
        for (const { path, bandWidth } of bands)
          pen.path(path, { stroke, width: width + bandWidth * pen.scale })
      }}
    />
  )
}
