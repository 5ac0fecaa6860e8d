import { type Canvas, createCanvas } from '@napi-rs/canvas'
import { colourDistance } from '../../sidecar/pictures/colours/pixels/colour-distance'
import { type Lab, labDistance } from '../../src/shared/threads/colour'
import { coloursOf, hexAt } from './pixel-colours'

export interface WrongSpot {
  readonly areaMm2: number
  readonly drawn: string
  readonly traced: string
}

/** So different colours are two colours to whoever looks. */
const OTHER_COLOUR = 9
/** A soft edge or a hair line lies so nearly on the way from one colour to another. */
const ON_THE_WAY = 1.05
/** A border may lie this far off, in millimetres. */
const OFF_MM = 0.2
const SMALLEST_MM2 = 0.1

/**
 * Where one picture has a colour that the other hasn't there or next to it, and the other way round: what is lost, and what
 * nobody drew. `marked` shows these places.
 */
export function wrongSpots(drawn: Canvas, traced: Canvas, pixelsPerMm: number) {
  const { width, height } = drawn
  const levels = [drawn, traced].map(
    (canvas) => canvas.getContext('2d').getImageData(0, 0, width, height).data,
  )
  const [before, after] = levels.map((data) => coloursOf(data))
  const reach = Math.round(OFF_MM * pixelsPerMm)
  const isWrong = new Uint8Array(width * height)
  for (let y = reach; y < height - reach; y++) {
    for (let x = reach; x < width - reach; x++) {
      const pixel = y * width + x
      if (colourDistance(before[pixel], after[pixel]) < OTHER_COLOUR) continue
      const isMissing = (of: readonly Lab[], among: readonly Lab[]) => {
        const colour = of[pixel]
        const near = new Set<Lab>()
        for (let row = -reach; row <= reach; row++) {
          for (let column = -reach; column <= reach; column++) {
            const other = among[pixel + row * width + column]
            if (colourDistance(colour, other) < OTHER_COLOUR) return false
            near.add(other)
          }
        }
        const isBetween = (one: Lab, other: Lab) =>
          labDistance(one, colour) + labDistance(colour, other) < ON_THE_WAY * labDistance(one, other)
        return ![...near].some((one) => [...near].some((other) => isBetween(one, other)))
      }
      if (isMissing(before, after) || isMissing(after, before)) isWrong[pixel] = 1
    }
  }
  const marked = createCanvas(width, height)
  const context = marked.getContext('2d')
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, width, height)
  context.globalAlpha = 0.3
  context.drawImage(drawn, 0, 0)
  context.globalAlpha = 1
  context.fillStyle = '#ff0000'
  const spots: WrongSpot[] = []
  for (let first = 0; first < isWrong.length; first++) {
    if (!isWrong[first]) continue
    const spot = [first]
    isWrong[first] = 0
    for (const pixel of spot) {
      for (const next of [pixel + 1, pixel - 1, pixel + width, pixel - width]) {
        if (!isWrong[next]) continue
        isWrong[next] = 0
        spot.push(next)
      }
    }
    const areaMm2 = spot.length / pixelsPerMm ** 2
    if (areaMm2 < SMALLEST_MM2) continue
    for (const pixel of spot) context.fillRect(pixel % width, Math.floor(pixel / width), 1, 1)
    const middle = spot[spot.length >> 1]
    spots.push({ areaMm2, drawn: hexAt(levels[0], middle), traced: hexAt(levels[1], middle) })
  }
  spots.sort((a, b) => b.areaMm2 - a.areaMm2)
  return { spots, mm2: spots.reduce((sum, { areaMm2 }) => sum + areaMm2, 0), marked }
}
