// The engine method "segmentImage": the few flat colours that a picture is sewn in.
import { createCanvas, ImageData } from '@napi-rs/canvas'
import {
  MOST_COLOURS,
  type Segmentation,
  type SegmentedColor,
  type SegmentRequest,
} from '../../../src/shared/tracing/traced/traced-picture'
import { numberParam, textParam } from '../../protocol/params'
import { type ColourAreas, colourAreas, fewerColours } from './colour-areas'
import { borderShares } from './edge/border-shares'
import { NO_COLOUR } from './pixels/growing'

/** The preview is seen on a part of the screen. */
const PREVIEW_SIDE = 1000

export async function segmentImage(params: SegmentRequest): Promise<Segmentation> {
  const most = Math.max(1, Math.min(MOST_COLOURS, Math.round(numberParam(params, 'max_colors', 8))))
  const areas = await colourAreas(textParam(params, 'image_path'))
  const shown = fewerColours(areas, most)
  return {
    colors: segmentedColours(areas, shown),
    preview: await previewPicture(areas, shown),
    merged_blends: areas.blends,
    image_width: areas.picture.width,
    image_height: areas.picture.height,
  }
}

/** The largest first. `shown` names for each colour the one that stands for it. */
export function segmentedColours(areas: ColourAreas, shown: readonly number[]): SegmentedColor[] {
  const { picture, raster, grain, labels, colours } = areas
  const { width, height } = picture.view
  const all = (labels.length * picture.width * picture.height) / (width * height)
  const pixels = new Array<number>(colours.length).fill(0)
  colours.forEach((colour, i) => {
    pixels[shown[i]] += colour.pixels
  })
  // the page goes on beyond what was looked at
  if (labels[0] !== NO_COLOUR) pixels[shown[labels[0]]] += all - labels.length
  const border = borderShares(raster, labels, shown)
  return colours
    .map(({ hex }, i) => ({
      hex,
      percentage: (100 * pixels[i]) / all,
      ...border[i],
      ...(grain > 0 && { grainy: true as const }),
      fades_into: softNeighbours(areas, shown, pixels, i),
    }))
    .filter(({ percentage }) => percentage > 0)
    .sort((a, b) => b.percentage - a.percentage)
}

/** A colour that was drawn beside another changes into it at once, by this share of what lies between them. */
const DRAWN_BORDER = 0.4
/** A nose that has a few pixels beside a neck tone doesn't blend into it: the border is long for the size of the smaller, by this share. */
const BORDER_SHARE = 0.5

function softNeighbours(
  { colours, pairs }: ColourAreas,
  shown: readonly number[],
  pixels: readonly number[],
  colour: number,
): string[] {
  const borders = colours.map(() => ({ compared: 0, change: 0 }))
  for (const { p, q, compared, change } of pairs) {
    const sides = [shown[p], shown[q]]
    if (sides[0] === sides[1] || !sides.includes(colour)) continue
    const border = borders[sides[0] === colour ? sides[1] : sides[0]]
    border.compared += compared
    border.change += change
  }
  return borders.flatMap(({ compared, change }, i) => {
    const isLong = compared > BORDER_SHARE * Math.sqrt(Math.min(pixels[colour], pixels[i]))
    return isLong && change < DRAWN_BORDER * compared ? colours[i].hex : []
  })
}

/** Every pixel in the exact colour of its area, without smoothing: the window finds an area by its colour. */
async function previewPicture({ picture, raster, labels, colours }: ColourAreas, shown: readonly number[]) {
  const { view } = picture
  const scale = raster.width / view.width
  const step = Math.max(1 / scale, Math.max(picture.width, picture.height) / PREVIEW_SIDE)
  const width = Math.max(1, Math.floor(picture.width / step))
  const height = Math.max(1, Math.floor(picture.height / step))
  /** Of the raster; beyond it the page goes on as it is there. */
  const nearest = (place: number, from: number, count: number) =>
    Math.max(0, Math.min(count - 1, Math.floor(((place + 0.5) * step - from) * scale)))
  const pixels = new Uint8ClampedArray(width * height * 4)
  for (let y = 0, at = 0; y < height; y++) {
    const row = nearest(y, view.top, raster.height) * raster.width
    for (let x = 0; x < width; x++, at += 4) {
      const label = labels[row + nearest(x, view.left, raster.width)]
      if (label === NO_COLOUR) continue
      const [red, green, blue] = colours[shown[label]].channels
      pixels[at] = red
      pixels[at + 1] = green
      pixels[at + 2] = blue
      pixels[at + 3] = 255
    }
  }
  const canvas = createCanvas(width, height)
  canvas.getContext('2d').putImageData(new ImageData(pixels, width, height), 0, 0)
  return `data:image/png;base64,${(await canvas.encode('png')).toString('base64')}`
}
