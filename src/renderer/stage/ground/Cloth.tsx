import { usePreferences } from '../../preferences/preferences'
import { useViewMode } from '../../view/view-mode'
import { Painted } from '../pen/Painted'
import { useCanvasTheme } from '../theme'
import { drawCloth } from '../thread/cloth'
import { isCapturing } from '../view/pictures'

/** What everything lies on: the fabric in the realistic look, else the theme's plain ground. */
export function Cloth() {
  const { background } = useCanvasTheme()
  const { fabricColor } = usePreferences()
  const isFabric = useViewMode() === 'realistic'
  return (
    <Painted
      name="cloth"
      paint={({ context }) => {
        if (isFabric) {
          drawCloth(context, fabricColor, isCapturing())
          return
        }
        context.save()
        context.resetTransform()
        context.fillStyle = background
        context.fillRect(0, 0, context.canvas.width, context.canvas.height)
        context.restore()
      }}
    />
  )
}
