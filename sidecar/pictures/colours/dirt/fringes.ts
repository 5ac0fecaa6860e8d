// Strong compression lends the edge of an area some of the colour beside it. Where the picture has a colour like that mixture,
// it seems to run on along the edge. On the other side of a strong edge it darkens or lightens the area itself.
import type { Lab } from '../../../../src/shared/threads/colour'
import type { Raster } from '../../picture-file'
import { type Channels, channelsToLab, colourBetween, colourDistance } from '../pixels/colour-distance'
import { NO_COLOUR } from '../pixels/growing'
import { borderLength } from '../pixels/label-counts'
import { edgeStripColours } from './edge-strips'

/** What holds a square of so many pixels is an area. */
const AREA = 5
/** In pixels: smaller ones at an area are its corners, larger ones were drawn. */
const SMALLEST = 14
const LARGEST = 200
/** Both colours that it lies between have this share of its border. */
const LEAST_SIDE = 0.2
const LIKE_ONE = 22
const BETWEEN_OFF = 40
/** Strips of fewer pixels' width run along whole edges, and are no more than that when their colour is so like the area's. */
const HAIR = 2.5
const ONE_IN_HAIR = 8
/** A soft edge is as wide as this at most. */
const SOFT_WIDTH = 4.5
/** What was drawn is nearer to its own colour than this share of the way from the area's, on average. */
const TRUE_COLOUR = 0.8
/** Or this share of it has that colour: the white of an eye takes on the skin's hue only along its edge. */
const FULL_PIXELS = 0.25
/** An edge darkens or lightens what is beside it when it is so strong, in lightness. */
const STRONG_EDGE = 30
/** Of its border with the colour that it is given to, this share is that of an area. */
const AREA_SIDE = 0.4

/** A soft edge between two areas lies no farther beside the way from one colour to the other, and is as unlike a third, in levels. */
const SOFT_EDGE = 30
const OTHER_COLOUR = 36
const MOSTLY = 0.7

/** An area that is hardly darker than the page frays out on it. Such ends have no more pixels. */
const LONGEST_TAIL = 40
const ON_PAGE = 0.4
const LIKE_PAGE = 6

/** Once an edge is its own area's again, what lies farther along it may follow. */
const PASSES = 3

/** Gives them back to the areas whose edges they are. */
export function giveFringes(raster: Raster, labels: Uint8Array, colours: readonly Channels[]): void {
  const labs = colours.map(channelsToLab)
  for (let pass = 0; pass < PASSES && giveOnce(raster, labels, colours, labs); pass++);
}

function giveOnce(
  raster: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  labs: readonly Lab[],
): boolean {
  const levels = raster.pixels
  /** Whether the part is but the area's own colour, pushed away from the colour across the edge. */
  const isPushed = (part: readonly number[], own: number, area: number, across: number): boolean => {
    const edge = labs[across].L - labs[area].L
    if (Math.abs(edge) < STRONG_EDGE || (labs[own].L - labs[area].L) * edge >= 0) return false
    const shares = part.map((pixel) => {
      const [red, green, blue] = levels.subarray(pixel * 4, pixel * 4 + 3)
      return colourBetween(colours[area], colours[own], [red, green, blue]).share
    })
    const mean = shares.reduce((sum, share) => sum + share, 0) / shares.length
    const full = shares.filter((share) => share > TRUE_COLOUR).length
    return mean < TRUE_COLOUR && full < FULL_PIXELS * shares.length
  }
  const shareOf = (one: number, other: number, pixel: number) => {
    const [red, green, blue] = levels.subarray(pixel * 4, pixel * 4 + 3)
    return colourBetween(colours[one], colours[other], [red, green, blue])
  }
  /** Whether a strip has the colours of the soft edge between two areas, and only a third one was taken for them. */
  const isBlend = (part: readonly number[], own: number, sides: readonly number[]): boolean => {
    if (sides.length !== 2) return false
    const [red, green, blue] = colours[own]
    const blends = part.filter((pixel) => {
      const at = pixel * 4
      const difference = Math.max(
        Math.abs(levels[at] - red),
        Math.abs(levels[at + 1] - green),
        Math.abs(levels[at + 2] - blue),
      )
      return difference > OTHER_COLOUR && shareOf(sides[0], sides[1], pixel).off < SOFT_EDGE
    })
    return blends.length > MOSTLY * part.length
  }
  let given = false
  for (const { own, pixels, edges, areas, isAttached } of thinParts(raster, labels, AREA)) {
    if (isAttached && pixels.length < SMALLEST) continue
    const all = borderLength(edges)
    const isHair = 2 * pixels.length < HAIR * all
    const isSoft = 2 * pixels.length < SOFT_WIDTH * all
    const sides = [...edges].filter(([, count]) => count > LEAST_SIDE * all).map(([label]) => label)
    const like = sides.find(
      (one) =>
        (isHair || pixels.length <= LARGEST) &&
        (areas.get(one) ?? 0) > AREA_SIDE * (edges.get(one) ?? 0) &&
        colourDistance(labs[own], labs[one]) < LIKE_ONE &&
        sides.some((other) => {
          const { share, off } = colourBetween(colours[one], colours[other], colours[own])
          const isBetween = share > 0 && share < 0.5 && off < BETWEEN_OFF
          const isLikeOne = isHair && colourDistance(labs[own], labs[one]) < ONE_IN_HAIR
          return other !== one && (isLikeOne || isBetween || isPushed(pixels, own, one, other))
        }),
    )
    if (like !== undefined) for (const pixel of pixels) labels[pixel] = like
    else if (isSoft && isBlend(pixels, own, sides)) {
      const [one, other] = sides
      for (const pixel of pixels) labels[pixel] = shareOf(one, other, pixel).share < 0.5 ? one : other
    } else {
      const parted = isHair ? edgeStripColours(raster, labels, colours, labs, pixels) : null
      if (!parted) continue
      pixels.forEach((pixel, i) => {
        labels[pixel] = parted[i]
      })
    }
    given = true
  }
  return given
}

interface ThinPart {
  readonly own: number
  readonly pixels: readonly number[]
  /** For each colour beside it the pixel edges that they share, and those of them that are an area's. */
  readonly edges: ReadonlyMap<number, number>
  readonly areas: ReadonlyMap<number, number>
  /** Whether it hangs on an area of its own colour. */
  readonly isAttached: boolean
}

/** What holds no square of so many pixels' side, piece by piece, but for what touches clear pixels. */
export function* thinParts(
  { width, height }: Pick<Raster, 'width' | 'height'>,
  labels: Uint8Array,
  side: number,
): Generator<ThinPart> {
  const isArea = areaPixels({ width, height }, labels, side)
  const seen = new Uint8Array(labels.length)
  for (let first = 0; first < labels.length; first++) {
    const own = labels[first]
    if (isArea[first] || seen[first] || own === NO_COLOUR) continue
    const pixels = [first]
    seen[first] = 1
    const edges = new Map<number, number>()
    const areas = new Map<number, number>()
    let isAttached = false
    for (const pixel of pixels) {
      const x = pixel % width
      for (const next of [
        x > 0 ? pixel - 1 : -1,
        x + 1 < width ? pixel + 1 : -1,
        pixel - width,
        pixel + width,
      ]) {
        if (next < 0 || next >= labels.length) continue
        if (labels[next] !== own) {
          const label = labels[next]
          edges.set(label, (edges.get(label) ?? 0) + 1)
          if (isArea[next]) areas.set(label, (areas.get(label) ?? 0) + 1)
        } else if (isArea[next]) isAttached = true
        else if (!seen[next]) {
          seen[next] = 1
          pixels.push(next)
        }
      }
    }
    if (!edges.has(NO_COLOUR)) yield { own, pixels, edges, areas, isAttached }
  }
}

/** Gives the page the frayed ends of areas that are nearly as pale. */
export function givePaleTails(
  raster: Raster,
  labels: Uint8Array,
  colours: readonly Channels[],
  page: number,
): void {
  if (page === NO_COLOUR) return
  const labs = colours.map(channelsToLab)
  for (const { own, pixels, edges } of thinParts(raster, labels, AREA)) {
    if (own === page || pixels.length > LONGEST_TAIL || colourDistance(labs[own], labs[page]) > LIKE_PAGE)
      continue
    const all = borderLength(edges)
    if (2 * pixels.length < HAIR * all && (edges.get(page) ?? 0) > ON_PAGE * all)
      for (const pixel of pixels) labels[pixel] = page
  }
}

/** Which pixels lie in a square of one colour, of so many pixels' side. */
export function areaPixels(
  { width, height }: Pick<Raster, 'width' | 'height'>,
  labels: Uint8Array,
  side: number,
): Uint8Array {
  const isArea = new Uint8Array(labels.length)
  /** The side of the largest square of one colour whose last corner is each pixel of the row. */
  const squares = new Uint8Array(width)
  for (let y = 0, pixel = 0; y < height; y++) {
    for (let x = 0, corner = 0; x < width; x++, pixel++) {
      const above = squares[x]
      const label = labels[pixel]
      const goesOn =
        x > 0 &&
        y > 0 &&
        labels[pixel - 1] === label &&
        labels[pixel - width] === label &&
        labels[pixel - width - 1] === label
      squares[x] = goesOn ? Math.min(side, 1 + Math.min(above, squares[x - 1], corner)) : 1
      corner = above
      if (squares[x] < side) continue
      // the squares beside and above it have marked the rest
      const columns = x > 0 && squares[x - 1] === side ? 1 : side
      const rows = columns === 1 && above === side ? 1 : side
      for (let row = 0; row < rows; row++) {
        const end = pixel - row * width
        for (let column = 0; column < columns; column++) isArea[end - column] = 1
      }
    }
  }
  return isArea
}
