// An open eye is a dark iris between light whites. In thread, a glint or a shade in it would leave it hollow, and a shaded socket would
// make one dark patch of it, its brow and the frame of glasses.
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { blurred } from './blurred'
import { filled } from './extremes'
import { areaOf, closed } from './face-areas'
import { between } from './face-colours'
import { type FaceView, mean, softly } from './face-view'

/** How far each takes one tone. Whites are no darker than skin. */
const ONE_TONE = 0.8
/** Small irises would be lost: they are painted at least so much darker than skin. Larger ones, half as wide in pixels, stay. */
const DARKER = 35
const SMALL = [8.5, 7]
/** Half as wide as a pupil, in irises, and how light it is against its iris. */
const PUPIL = 0.55
const PUPIL_LIGHT = 0.3

export function paintEyes(view: FaceView): void {
  const { L, width, height } = view
  const skin = mean(L, view.cheeks)
  const at = (x: number, y: number) =>
    Math.max(0, Math.min(height - 1, y)) * width + Math.max(0, Math.min(width - 1, x))
  const eyes = view.lids.map((lids) => ({ lids, ...seenEye(lids, view.reach(1), (x, y) => L[at(x, y)]) }))
  calmSockets(view, eyes)
  for (const { pixels, iris, radius, dark, light, told } of eyes) {
    const small = between(radius, SMALL[0], SMALL[1])
    const own = Math.min(dark, Math.max(0, skin - DARKER))
    for (const pixel of pixels) {
      const place = at(pixel.x, pixel.y)
      const coloured = own * (1 - (1 - PUPIL_LIGHT) * inDisc(pixel, iris, PUPIL * radius))
      const white = Math.max(L[place], light, skin)
      const inIris = inDisc(pixel, iris, radius)
      const painted = inIris * small * (coloured - L[place]) + (1 - inIris) * (white - L[place])
      L[place] += ONE_TONE * told * pixel.share * painted
    }
  }
}

/** Half as wide as brows and lids, which stay dark in a socket; how far round an eye it lies, and from where its skin is told. */
const LIDS = 0.08
const SOCKET = [0.15, 0.35] as const
const ROUND = 0.3
/** How much of its shade goes, and how much darker than the ground lines are. */
const LIGHTEN = 0.7
const LINES = [8, 25]
/** What glares in lenses is so much lighter than cheeks, and has such a share of their colour: none of it, and all. */
const GLARE = [4, 12]
const COLOURLESS = [0.8, 0.5]

/** Shades and glaring lenses come nearer to the skin round them. Brows, lids and frames stay. */
function calmSockets(
  view: FaceView,
  eyes: readonly { readonly lids: readonly Point[]; readonly told: number }[],
): void {
  const { L, a, b, skin, face, cheeks, width, height, reach } = view
  if (!eyes.some(({ told }) => told > 0)) return
  const near = softly(
    view,
    reach(ROUND),
    skin.map((share, at) => share * face[at]),
  )(L)
  const ground = blurred(filled(L, width, height, [reach(LIDS), reach(LIDS)]), width, height, 1, 1)
  const sockets = eyes.map(({ lids, told }) => ({ told, area: areaOf([closed(lids)], reach(1), SOCKET) }))
  const usual = [L, a, b].map((plane) => mean(plane, cheeks))
  const colour = Math.hypot(usual[1], usual[2]) + 1
  L.forEach((own, at) => {
    const share =
      face[at] *
      sockets.reduce(
        (most, { told, area }) => Math.max(most, told * area(at % width, Math.floor(at / width))),
        0,
      )
    if (share === 0) return
    const glare =
      LIGHTEN *
      share *
      skin[at] *
      between(own - usual[0], GLARE[0], GLARE[1]) *
      between(Math.hypot(a[at], b[at]) / colour, COLOURLESS[0], COLOURLESS[1])
    const shade = Math.max(0, near[at] - ground[at]) * between(ground[at] - own, LINES[1], LINES[0])
    L[at] += LIGHTEN * share * shade + glare * (usual[0] - own)
    a[at] += glare * (usual[1] - a[at])
    b[at] += glare * (usual[2] - b[at])
  })
}

/** Half as wide as an iris, in sizes of a face. */
const IRIS = 0.09
/** How far an eye is open, in irises: up to the first it is closed or laughs. */
const OPEN = [0.35, 0.5]
/** Steps of lightness by which an iris is darker than its white: up to the first there is none to be seen, as behind dark glasses. */
const TOLD = [5, 12]
/** Places of the middle of an iris: from corner to corner, and from the upper lid to the lower. */
const ALONG = [0.25, 0.3, 0.35, 0.4, 0.45, 0.5, 0.55, 0.6, 0.65, 0.7, 0.75]
const DOWN = [0.35, 0.5, 0.65]
/** Eyes look straight ahead more often than aside: steps of lightness for a whole width. */
const ASIDE = 30

interface EyePixel extends Point {
  /** How much of it lies between the lids. */
  readonly share: number
  readonly lightness: number
}

interface SeenEye {
  readonly pixels: readonly EyePixel[]
  readonly iris: Point
  readonly radius: number
  /** How light the iris and the rest are. */
  readonly dark: number
  readonly light: number
  /** How sure it is. */
  readonly told: number
}

/** `lids` run from the left corner over the upper lid; all lengths are in pixels. */
function seenEye(lids: readonly Point[], size: number, lightness: (x: number, y: number) => number): SeenEye {
  const radius = IRIS * size
  const [left, upperLeft, upperRight, right, lowerRight, lowerLeft] = lids
  const pixels = pixelsIn(lids, lightness)
  const upper = pointMiddle(upperLeft, upperRight)
  const lower = pointMiddle(lowerLeft, lowerRight)
  const centre = pointMiddle(left, right)
  const irises = ALONG.flatMap((along) =>
    DOWN.map((down) => {
      const [across, off] = [pointBetween(upper, lower, down), pointBetween(left, right, along)]
      const iris = { x: across.x + off.x - centre.x, y: across.y + off.y - centre.y }
      const { dark, light } = tones(pixels, iris, radius)
      return { iris, dark, light, likely: light - dark - ASIDE * Math.abs(along - 0.5) }
    }),
  )
  const best = irises.reduce((one, other) => (other.likely > one.likely ? other : one))
  const open = (pointDistance(upperLeft, lowerLeft) + pointDistance(upperRight, lowerRight)) / 4 / radius
  const told = between(open, OPEN[0], OPEN[1]) * between(best.light - best.dark, TOLD[0], TOLD[1])
  return { ...best, pixels, radius, told }
}

/** How much of a pixel lies in a disc. */
const inDisc = (pixel: Point, middle: Point, radius: number): number =>
  between(pointDistance(pixel, middle), radius + 0.5, radius - 0.5)

function pixelsIn(lids: readonly Point[], lightness: (x: number, y: number) => number): EyePixel[] {
  const area = areaOf([closed(lids)], 1, [-0.5, 0.5])
  const [xs, ys] = [lids.map(({ x }) => x), lids.map(({ y }) => y)]
  const pixels: EyePixel[] = []
  for (let y = Math.floor(Math.min(...ys)); y <= Math.max(...ys) + 1; y++) {
    for (let x = Math.floor(Math.min(...xs)); x <= Math.max(...xs) + 1; x++) {
      const share = area(x, y)
      if (share > 0) pixels.push({ x, y, share, lightness: lightness(x, y) })
    }
  }
  return pixels
}

function tones(pixels: readonly EyePixel[], iris: Point, radius: number): { dark: number; light: number } {
  let [dark, inIris, light, beside] = [0, 1e-3, 0, 1e-3]
  for (const pixel of pixels) {
    const own = pixel.share * inDisc(pixel, iris, radius)
    inIris += own
    dark += own * pixel.lightness
    beside += pixel.share - own
    light += (pixel.share - own) * pixel.lightness
  }
  return { dark: dark / inIris, light: light / beside }
}
