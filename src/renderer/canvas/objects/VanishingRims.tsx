import { rimColour } from '../../../shared/thread-look/rim'
import { livePaths } from '../../stage/objects/live-path'
import { Painted } from '../../stage/pen/Painted'
import { useCanvasTheme } from '../../stage/theme'
import { useLiveEdit } from '../../view/live-edit'
import { useShownObjects } from '../../view/shown-objects'

/** Half of it is seen round the stitches. */
const RIM_PX = 3

/** Lie under stitches of nearly the colour of the canvas, and set them off from it. */
export function VanishingRims() {
  const { background } = useCanvasTheme()
  const edit = useLiveEdit()
  const rims = useShownObjects().flatMap((shape) => {
    const stroke = shape.closed && !shape.manualStitches ? rimColour([shape.color], background) : undefined
    return stroke ? livePaths([shape], edit).map((path) => ({ path, stroke })) : []
  })
  if (!rims.length) return null
  return (
    <Painted
      name="rims"
      paint={(pen) => {
        for (const { path, stroke } of rims) pen.path(path, { stroke, width: RIM_PX })
      }}
    />
  )
}
