import { useMemo } from 'react'
import { isDarkGround, rimColour } from '../../../shared/thread-look/rim'
import type { ViewMode } from '../../stage/looks'
import { livePaths } from '../../stage/objects/live-path'
import { Painted } from '../../stage/pen/Painted'
import { useCanvasTheme } from '../../stage/theme'
import { useLiveEdit } from '../../view/live-edit'
import { useShownObjects } from '../../view/shown-objects'

/** Half of it is seen round the objects. Dark letters need enough to be read by, as if they lay on light cloth. */
const RIM_PX = { onDark: 6, onLight: 3 }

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
      shown.flatMap((shape) => {
        const stroke = shape.closed && !shape.manualStitches && rimColour([shape.color], background, least)
        return stroke ? [{ shape, stroke }] : []
      }),
    [shown, background, least],
  )
  // One line round all of them: where rims cross, they would be brighter.
  const rim = useMemo(() => {
    const whole = new Path2D()
    const shapes = vanishing.map(({ shape }) => shape)
    for (const path of livePaths(shapes, edit)) whole.addPath(path)
    return whole
  }, [vanishing, edit])
  if (!vanishing.length) return null
  const [{ stroke }] = vanishing
  const width = isDark ? RIM_PX.onDark : RIM_PX.onLight
  return <Painted name="rims" paint={(pen) => pen.path(rim, { stroke, width })} />
}
