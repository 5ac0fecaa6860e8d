import { useMemo } from 'react'
import { isDarkGround, rimColour } from '../../../shared/thread-look/rim'
import { livePaths } from '../../stage/objects/live-path'
import { Painted } from '../../stage/pen/Painted'
import { useCanvasTheme } from '../../stage/theme'
import { useLiveEdit } from '../../view/live-edit'
import { useShownObjects } from '../../view/shown-objects'
import { rimOn } from '../rim-on'

/** On a light canvas, an area is seen by its edge of a darker shade, unless it is nearly white. */
const LEAST_CONTRAST_OF_AREAS = 1.3

/** Lie under areas of nearly the colour of the canvas, and set them off from it. Stitches bring their own. */
export function VanishingRims() {
  const { background } = useCanvasTheme()
  const edit = useLiveEdit()
  const shown = useShownObjects()
  const least = isDarkGround(background) ? undefined : LEAST_CONTRAST_OF_AREAS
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
  const { colour: stroke, width } = rimOn(background)
  return (
    <Painted
      name="rims"
      paint={(pen) => {
        for (const path of rims) pen.path(path, { stroke, width })
      }}
    />
  )
}
