// The pixels round an eye: those that its white may have, and the skin beyond.
import type { Raster } from '../../picture-file'
import { type Channels, lightOf } from '../pixels/colour-distance'
import { colourAt } from './eye-colours'
import type { Eye } from './eye-rays'

/** How far its white reaches from its middle at most, and where there's skin, for the side of a square as large as its iris. */
const WHITE_REACH = 1.5
const SKIN_REACH = 1.3

/** As far as the white may reach. */
export function* pixelsNear({ pupil, pixels }: Eye, width: number): Generator<number> {
  const reach = Math.ceil(WHITE_REACH * Math.sqrt(pixels.length))
  const [x, y] = [Math.round(pupil.x), Math.round(pupil.y)]
  for (let row = Math.max(0, y - reach); row <= y + reach; row++)
    for (let column = Math.max(0, x - reach); column <= Math.min(width - 1, x + reach); column++)
      yield row * width + column
}

/** Those that are no farther from its middle than so many times the side of a square as large as the iris. */
export function pixelsWithin(eye: Eye, width: number, times: number): number[] {
  const { x, y } = eye.pupil
  const far = times * Math.sqrt(eye.pixels.length)
  return [...pixelsNear(eye, width)].filter(
    (pixel) => Math.hypot((pixel % width) - x, Math.floor(pixel / width) - y) < far,
  )
}

/** Beyond the white of an eye. */
function skinPlaces({ pupil, pixels }: Eye, width: number): number[] {
  const far = SKIN_REACH * Math.sqrt(pixels.length)
  return [-1, -0.5, 0.5, 1].flatMap((across) =>
    [-1, 1].map((down) => Math.round(pupil.y + down * far) * width + Math.round(pupil.x + across * far)),
  )
}

/** The palest colour there: hair and lashes are darker. */
export function skinColour(raster: Raster, eye: Eye): Channels {
  const around = skinPlaces(eye, raster.width).map((pixel) => colourAt(raster, pixel))
  return around.reduce((palest, colour) => (lightOf(colour) > lightOf(palest) ? colour : palest))
}

/** The pieces of some colours that lie wholly beside an eye. */
export function* piecesBeside(
  { width }: Raster,
  labels: Uint8Array,
  eye: Eye,
  isWanted: (label: number) => boolean,
): Generator<ReadonlySet<number>> {
  const near = new Set(pixelsNear(eye, width))
  const seen = new Set<number>()
  for (const first of near) {
    const label = labels[first]
    if (seen.has(first) || !isWanted(label)) continue
    const piece = new Set([first])
    for (const pixel of piece)
      for (const next of [pixel - 1, pixel + 1, pixel - width, pixel + width])
        if (near.has(pixel) && labels[next] === label) piece.add(next)
    for (const pixel of piece) seen.add(pixel)
    if ([...piece].every((pixel) => near.has(pixel))) yield piece
  }
}
