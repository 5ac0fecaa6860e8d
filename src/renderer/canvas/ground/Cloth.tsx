import { usePreferences } from '../../preferences/preferences'
import { useViewMode } from '../../view/view-mode'
import { Painted } from '../pen/Painted'
import { useCanvasTheme } from '../theme'

/** What everything lies on: the fabric in the realistic look, else the theme's plain ground. */
export function Cloth() {
  const { background } = useCanvasTheme()
  const { fabricColor } = usePreferences()
  const isFabric = useViewMode() === 'realistic'
  return (
    <Painted
      name="cloth"
      paint={({ context }) => {
        context.save()
        context.resetTransform()
        context.fillStyle = isFabric ? fabricColor : background
        context.fillRect(0, 0, context.canvas.width, context.canvas.height)
        context.restore()
      }}
    />
  )
}
