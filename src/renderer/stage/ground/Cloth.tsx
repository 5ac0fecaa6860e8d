import { useState } from 'react'
import { isCapturing } from '../pan-and-zoom/pictures'
import { Painted } from '../pen/Painted'
import { useCanvasTheme } from '../theme'
import { createClothPainter } from '../thread/cloth'

/** What everything lies on: fabric of a colour, or else the theme's plain ground. */
export function Cloth({ fabric }: { fabric?: string }) {
  const { background } = useCanvasTheme()
  const [drawCloth] = useState(createClothPainter)
  return (
    <Painted
      name="cloth"
      paint={({ context }) => {
        if (fabric) {
          drawCloth(context, fabric, isCapturing())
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
