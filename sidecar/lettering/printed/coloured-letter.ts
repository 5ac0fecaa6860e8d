// Emoji, whose colours no outline has: they are small pictures.
import { createCanvas } from '@napi-rs/canvas'
import type { OwnLetter } from '../../../src/shared/pdf/own-letters'

const EMOJI = /\p{Extended_Pictographic}|\p{Regional_Indicator}|\u20e3/u
/** The size of the type in pixels: fine enough for print, and small enough to stand within a letter. */
const SIZE = 64
/** How far a picture reaches over and below the line. */
const ASCENT = 1
const DESCENT = 0.3
/** Between the channels of a pixel that is no grey. */
const LEAST_COLOUR = 32

/** Undefined for what is drawn in the colour of the text. */
export function colouredLetter(sign: string): OwnLetter | undefined {
  if (!EMOJI.test(sign)) return
  const font = `${SIZE}px sans-serif`
  const ruler = createCanvas(1, 1).getContext('2d')
  ruler.font = font
  const width = Math.ceil(ruler.measureText(sign).width)
  const height = Math.ceil(SIZE * (ASCENT + DESCENT))
  if (!width) return
  const canvas = createCanvas(width, height)
  const context = canvas.getContext('2d')
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, width, height)
  context.fillStyle = '#000000'
  context.font = font
  context.fillText(sign, 0, SIZE * ASCENT)
  const { data } = context.getImageData(0, 0, width, height)
  const isColoured = data.some((red, i) => i % 4 === 0 && Math.abs(red - data[i + 2]) > LEAST_COLOUR)
  if (!isColoured) return

  const scaled = (pixels: number) => Math.round((pixels * 1000) / SIZE)
  const place = `${scaled(width)} 0 0 ${scaled(height)} 0 ${scaled(SIZE * ASCENT - height)} cm`
  const form = `/W ${width} /H ${height} /CS /RGB /BPC 8 /F [/AHx /DCT]`
  const picture = canvas.toBuffer('image/jpeg', 85).toString('hex')
  return { sign, width: scaled(width), drawing: `d0 q ${place} BI ${form} ID ${picture}> EI Q` }
}
