import { useMemo } from 'react'
import { rimColour } from '../../../shared/thread-look/rim'
import { livePaths } from '../../stage/objects/live-path'
import { Painted } from '../../stage/pen/Painted'
import { useCanvasTheme } from '../../stage/theme'
import { useLiveEdit } from '../../view/live-edit'
import { useShownObjects } from '../../view/shown-objects'

/** Half of it is seen round the objects: enough to read dark letters by, as if they lay on light cloth. */
const RIM_PX = 6

/** Lie under objects of nearly the colour of the canvas, and set them off from it. */
export function VanishingRims() {
  const { background } = useCanvasTheme()
  const edit = useLiveEdit()
  const shown = useShownObjects()
  const vanishing = useMemo(
    () =>
      shown.flatMap((shape) => {
        const stroke = shape.closed && !shape.manualStitches && rimColour([shape.color], background)
        return stroke ? [{ shape, stroke }] : []
      }),
    [shown, background],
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
  return <Painted name="rims" paint={(pen) => pen.path(rim, { stroke, width: RIM_PX })} />
}
