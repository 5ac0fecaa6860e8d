import { Shape } from 'react-konva'
import { Pen } from './pen'

interface PaintedProps {
  name: string
  /** Sets every line off from what lies under it. */
  halo?: string
  /** Draws the whole content, however many objects it has. */
  paint(pen: Pen): void
}

/**
 * A part of the canvas that one function draws. It is drawn again whenever the view changes, and whenever the component
 * around it is rendered anew.
 */
export function Painted({ name, halo, paint }: PaintedProps) {
  return (
    <Shape
      name={name}
      listening={false}
      sceneFunc={(context, shape) => {
        try {
          paint(new Pen(context._context, shape.getStage()!.scaleX(), halo))
        } catch (error) {
          console.error(`[canvas] ${name} could not be drawn (skipped this time):`, error)
        }
      }}
    />
  )
}
