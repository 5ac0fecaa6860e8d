// A thread that finds areas and edges in the picture under the design: for a large one, the window's own would stand still.
import type { MaskRuns } from '../../../shared/tracing/traced/clicked-area'
import { areaHas, colourAt, floodArea, type PictureArea } from './areas/flood-area'
import { maskRuns } from './areas/mask-runs'
import { middleColour } from './areas/middle-colour'
import { type ClickIntent, tintedPixels } from './areas/tinted-pixels'
import { type BackdropPixels, readBackdrop } from './backdrop-pixels'

/** A place on the picture, in shares of its width and height. */
export interface PointedPlace {
  readonly x: number
  readonly y: number
  /** How far a colour may lie from the one that is pointed at. */
  readonly tolerance: number
}

export interface LookedAt extends PointedPlace {
  readonly intent: ClickIntent
  /** The area that the window has a picture of in this colour. */
  readonly shown: string | null
}

/** The picture comes first, but for its edges alone. Each message has one answer, in their order. */
export type PictureMessage =
  | { readonly source: string }
  | { readonly look: LookedAt }
  | { readonly take: PointedPlace }
  | { readonly edgesOf: string }

/** Null for a picture that can't be read. */
export type PictureSize = { readonly width: number; readonly height: number } | null

/** What a click would take up. */
export interface SeenArea {
  /** Tells the area from every other one of the picture. */
  readonly key: string
  /** Its box, in pixels. */
  readonly box: Omit<MaskRuns, 'runs'>
  /** Null while the window has it already. */
  readonly tinted: ImageBitmap | null
}

export interface TakenArea {
  readonly key: string
  readonly mask: MaskRuns
  readonly hex: string
}

let picture: BackdropPixels | null = null
/** The areas that were pointed at, the last one first. */
let recent: readonly PictureArea[] = []
const MOST_RECENT = 4
const SAME_COLOUR = 0.5

/** Fainter pixels are to the eye as good as clear. */
const LEAST_ALPHA = 10

/** Areas reach over clear parts as over white paper, but nobody who points at nothing means an area. */
const isClear = ({ width, rgba }: BackdropPixels, x: number, y: number): boolean =>
  rgba[4 * (Math.floor(y) * width + Math.floor(x)) + 3] < LEAST_ALPHA

/** While the pointer stays on an area, and when it comes back to one, that isn't looked for again. */
function areaAt({ x, y, tolerance }: PointedPlace): PictureArea | null {
  if (!picture) return null
  const [column, row] = [x * picture.width, y * picture.height]
  if (isClear(picture, column, row)) return null
  const [last] = recent
  const known = recent.filter((area) => area.tolerance === tolerance && areaHas(area, column, row))
  if (last && known[0] === last) return last
  const colour = known.length ? colourAt(picture, column, row) : []
  const area =
    known.find(({ seed }) => seed.every((channel, i) => Math.abs(channel - colour[i]) < SAME_COLOUR)) ??
    floodArea(picture, column, row, tolerance)
  if (area) recent = [area, ...recent.filter((other) => other !== area)].slice(0, MOST_RECENT)
  return area
}

async function read(source: string): Promise<PictureSize> {
  picture = await readBackdrop(source)
  return picture && { width: picture.width, height: picture.height }
}

function look({ intent, shown, ...place }: LookedAt): SeenArea | null {
  const area = areaAt(place)
  if (!area) return null
  const { key, minX, minY, maxX, maxY } = area
  return {
    key,
    box: { x: minX, y: minY, w: maxX - minX + 1, h: maxY - minY + 1 },
    tinted: key === shown ? null : bitmap(tintedPixels(area, intent)),
  }
}

function bitmap(pixels: ImageData): ImageBitmap {
  const canvas = new OffscreenCanvas(pixels.width, pixels.height)
  canvas.getContext('2d')!.putImageData(pixels, 0, 0)
  return canvas.transferToImageBitmap()
}

function take(place: PointedPlace): TakenArea | null {
  const area = areaAt(place)
  return area && { key: area.key, mask: maskRuns(area), hex: middleColour(area, picture!.rgba) }
}

addEventListener('message', ({ data }: MessageEvent<PictureMessage>) => {
  if ('source' in data) void read(data.source).then((size) => postMessage(size))
  else if ('edgesOf' in data) void readBackdrop(data.edgesOf).then((read) => postMessage(read?.edges ?? null))
  else if ('take' in data) postMessage(take(data.take))
  else {
    const seen = look(data.look)
    postMessage(seen, { transfer: seen?.tinted ? [seen.tinted] : [] })
  }
})
