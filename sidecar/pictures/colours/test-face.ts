import { type Canvas, createCanvas } from '@napi-rs/canvas'

export type DrawOval = (colour: string, x: number, y: number, width: number, height?: number) => void

/** A face of ovals on white, drawn as if the picture were 300 pixels wide. */
export function drawnFace(side: number, draw: (oval: DrawOval) => void): Canvas {
  const canvas = createCanvas(side, side)
  const context = canvas.getContext('2d')
  context.scale(side / 300, side / 300)
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, 300, 300)
  draw((colour, x, y, width, height = width) => {
    context.fillStyle = colour
    context.beginPath()
    context.ellipse(x, y, width, height, 0, 0, 7)
    context.fill()
  })
  return canvas
}
