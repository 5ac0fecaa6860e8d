import { getUiZoom } from '../../theme/ui-zoom'
import { Shape } from '../konva'
import { isCapturing } from '../pan-and-zoom/pictures'
import { Pen } from './pen'

interface PaintedProps {
  name: string
  /** Sets every line off from what lies under it. */
  halo?: string
  /** Pictures that are taken of the stage go without it. */
  isOnScreenOnly?: boolean
  /** Draws the whole content, however many objects it has, or as much as it has time for and asks to go on in the next frame. */
  paint(pen: Pen, paintOn: () => void): void
}

/**
 * A part of the canvas that one function draws. It is drawn again whenever the view changes, and whenever the component
 * around it is rendered anew.
 */
export function Painted({ name, halo, isOnScreenOnly, paint }: PaintedProps) {
  return (
    <Shape
      name={name}
      listening={false}
      sceneFunc={(context, shape) => {
        if (isOnScreenOnly && isCapturing()) return
        try {
          const paintOn = () => setTimeout(() => shape.getLayer()?.batchDraw())
          // A larger interface has larger marks. Pictures are the same on every computer.
          const size = isCapturing() ? 1 : getUiZoom()
          paint(new Pen(context._context, shape.getStage()!.scaleX() / size, halo), paintOn)
        } catch (error) {
          console.error(`[canvas] ${name} could not be drawn (skipped this time):`, error)
        }
      }}
    />
  )
}
