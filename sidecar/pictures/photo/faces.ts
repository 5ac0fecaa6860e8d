// Where a photo shows faces: patches of skin of a head's size, with other colours round them and with the light and dark of
// eyes, nose and mouth. Faces from the side, very small ones and those in coloured light aren't found; an evenly lit ball in
// the colour of skin may be.
import { between, skinLikeness } from './face-colours'
import { labOfLight } from './lab-of-light'
import type { PhotoRows } from './photo-rows'

interface Face {
  /** Of its middle. */
  readonly x: number
  readonly y: number
  /** From the hair to the chin. */
  readonly height: number
}

const WIDTH = 0.75
/** From the middle of a face, where its edge is 1: up to the first it counts in full, from the second on not at all. */
const EDGE = [0.9, 1.25]

/** How much of each cell is face; null where none is found. */
export function faceCells(photo: PhotoRows): Float32Array | null {
  const faces = findFaces(photo)
  if (!faces.length) return null
  const { rows, columns, rowMm, cellMm, inside, onCloth } = photo
  const shares = new Float32Array(rows * columns)
  for (let cell = 0; cell < shares.length; cell++) {
    if (!inside[cell]) continue
    const place = onCloth((cell % columns) * cellMm, Math.floor(cell / columns) * rowMm)
    for (const { x, y, height } of faces) {
      const off = Math.hypot((place.x - x) / WIDTH, place.y - y) / (height / 2)
      shares[cell] = Math.max(shares[cell], between(off, EDGE[1], EDGE[0]))
    }
  }
  return shares
}

/** The photo is looked at with so many pixels along its longer side. */
const PIXELS = 64
/** Heights of faces, as shares of the longer side. */
const SMALLEST = 0.28
const LARGEST = 0.95
const GROWTH = 1.13
const LEAST_SKIN = 0.45
/** How much more skin there is than round it. */
const LEAST_CONTRAST = 0.25
/** So many patches are looked at for eyes and a mouth. */
const MOST_PATCHES = 400
/** What a face's contrast, its features and its size come to. Fruit, wood and animals stay below 1.4. */
const LEAST_SCORE = 1.45
/** Of its features alone. */
const LEAST_LIKENESS = 0.34
/** A large patch with features is seldom something else. */
const SIZE_SCORE = 0.3
const LARGE = 0.6

/** How light a face is from the brows to below the mouth, its left half; null lies outside. */
const LEFT_HALF = [
  [-3, -1, 1, 4, 6, 6],
  [-4, -4, -3, -1, 3, 5],
  [-6, -9, -9, -7, -2, 3],
  [-4, -8, -9, -7, -3, 2],
  [1, -1, -2, -2, 1, 3],
  [3, 3, 3, 4, 4, 4],
  [3, 5, 6, 5, 5, 5],
  [2, 4, 5, 5, 4, 5],
  [null, 2, 4, 4, 2, 1],
  [null, 1, 2, 3, 1, -2],
  [null, null, -1, -1, -2, -3],
  [null, null, -5, -4, -4, -5],
  [null, null, -5, -4, -3, -3],
]
/** Width and height of these features, and how far below the middle they lie, in heights of the face. */
const FEATURES = { width: 0.92, below: 0.08, heights: [0.6, 0.68, 0.76], shifts: [-0.06, 0, 0.06] }

interface Spot {
  /** From the middle of the features, as a share of their width and height. */
  readonly x: number
  readonly y: number
  readonly light: number
}

const SPOTS: readonly Spot[] = LEFT_HALF.flatMap((half, row) =>
  [...half, ...half.toReversed()].flatMap((light, column) =>
    light === null
      ? []
      : [{ x: (column + 0.5) / (2 * half.length) - 0.5, y: (row + 0.5) / LEFT_HALF.length - 0.5, light }],
  ),
)

/** What may be a face, in pixels. */
interface Patch extends Face {
  readonly score: number
}

function findFaces(photo: PhotoRows): Face[] {
  const small = smallPhoto(photo)
  const skin = sums(small)
  const patches = skinPatches(small, skin)
    .sort((a, b) => b.score - a.score)
    .slice(0, MOST_PATCHES)
    .map((patch) => {
      const features = likeness(small, patch)
      const size = Math.min(1, patch.height / (LARGE * PIXELS))
      return {
        ...patch,
        score: features < LEAST_LIKENESS ? 0 : patch.score + features + SIZE_SCORE * size,
      }
    })
    .filter(({ score }) => score >= LEAST_SCORE)
    .sort((a, b) => b.score - a.score)
  const faces: Patch[] = []
  for (const patch of patches) {
    const isNew = faces.every(
      ({ x, y, height }) => Math.hypot(patch.x - x, patch.y - y) > (patch.height + height) / 2,
    )
    if (isNew) faces.push(patch)
  }
  const { pixelMm } = small
  return faces.map(({ x, y, height }) => ({ x: x * pixelMm, y: y * pixelMm, height: height * pixelMm }))
}

interface SmallPhoto {
  readonly width: number
  readonly height: number
  readonly pixelMm: number
  readonly lightness: Float32Array
  readonly skin: Float32Array
}

/** Upright, however the rows lie. */
function smallPhoto({ rows, columns, rowMm, cellMm, inside, light, onCloth }: PhotoRows): SmallPhoto {
  const middle = onCloth((columns * cellMm) / 2, (rows * rowMm) / 2)
  const pixelMm = (2 * Math.max(middle.x, middle.y)) / PIXELS
  const width = Math.max(2, Math.round((2 * middle.x) / pixelMm))
  const height = Math.max(2, Math.round((2 * middle.y) / pixelMm))
  const mixed = new Float32Array(width * height * 4)
  for (let row = 0, cell = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++, cell++) {
      if (!inside[cell]) continue
      const place = onCloth((column + 0.5) * cellMm, (row + 0.5) * rowMm)
      const x = Math.max(0, Math.min(width - 1, Math.floor(place.x / pixelMm)))
      const y = Math.max(0, Math.min(height - 1, Math.floor(place.y / pixelMm)))
      const to = (y * width + x) * 4
      for (let channel = 0; channel < 3; channel++) mixed[to + channel] += light[cell * 3 + channel]
      mixed[to + 3]++
    }
  }
  const lightness = new Float32Array(width * height).fill(100)
  const skin = new Float32Array(width * height)
  for (let i = 0; i < lightness.length; i++) {
    const [red, green, blue, cells] = mixed.subarray(i * 4, i * 4 + 4)
    if (!cells) continue
    const lab = labOfLight(red / cells, green / cells, blue / cells)
    lightness[i] = lab.L
    skin[i] = skinLikeness(lab)
  }
  return { width, height, pixelMm, lightness, skin }
}

type SkinShare = (left: number, top: number, right: number, bottom: number) => number

/** Answers the share of skin in any box at once. Outside the photo there is none. */
function sums({ width, height, skin }: SmallPhoto): SkinShare {
  const line = width + 1
  const total = new Float64Array(line * (height + 1))
  for (let y = 0; y < height; y++) {
    for (let x = 0, sum = 0; x < width; x++) {
      sum += skin[y * width + x]
      total[(y + 1) * line + x + 1] = total[y * line + x + 1] + sum
    }
  }
  const within = (value: number, most: number) => Math.max(0, Math.min(most, Math.round(value)))
  return (left, top, right, bottom) => {
    const [x0, x1] = [within(left, width), within(right, width)]
    const [y0, y1] = [within(top, height) * line, within(bottom, height) * line]
    return (
      (total[y1 + x1] - total[y0 + x1] - total[y1 + x0] + total[y0 + x0]) / ((right - left) * (bottom - top))
    )
  }
}

/** Patches with less skin on both sides and above them; below is a neck. */
function skinPatches({ width, height }: SmallPhoto, skin: SkinShare): Patch[] {
  const patches: Patch[] = []
  for (let size = SMALLEST * PIXELS; size <= Math.min(1.15 * height, LARGEST * PIXELS); size *= GROWTH) {
    const share = (x: number, y: number, [left, top, right, bottom]: readonly number[]) =>
      skin(x + left * size, y + top * size, x + right * size, y + bottom * size)
    for (let y = 0.35 * size; y <= height - 0.3 * size; y += size / 12) {
      for (let x = 0.3 * size; x <= width - 0.3 * size; x += size / 12) {
        const own = share(x, y, [-0.3, -0.3, 0.3, 0.38])
        if (own < LEAST_SKIN) continue
        const left = share(x, y, [-0.75, -0.4, -0.45, 0.3])
        const right = share(x, y, [0.45, -0.4, 0.75, 0.3])
        const above = share(x, y, [-0.35, -0.85, 0.35, -0.58])
        const contrast = own - (left + right + above) / 3
        if (contrast >= LEAST_CONTRAST) patches.push({ x, y, height: size, score: contrast })
      }
    }
  }
  return patches
}

/** How alike the light and dark of a patch and of a face are: 1 at best. */
function likeness(photo: SmallPhoto, { x, y, height }: Patch): number {
  let best = 0
  for (const share of FEATURES.heights) {
    const size = share * height
    for (const shift of FEATURES.shifts) {
      const middle = y + (FEATURES.below + shift) * height
      const seen = SPOTS.map((spot) =>
        lightnessAt(photo, x + spot.x * FEATURES.width * size, middle + spot.y * size),
      )
      best = Math.max(best, correlation(seen))
    }
  }
  return best
}

function lightnessAt({ width, height, lightness }: SmallPhoto, x: number, y: number): number {
  const left = Math.max(0, Math.min(width - 2, Math.floor(x - 0.5)))
  const top = Math.max(0, Math.min(height - 2, Math.floor(y - 0.5)))
  const right = Math.max(0, Math.min(1, x - 0.5 - left))
  const lower = Math.max(0, Math.min(1, y - 0.5 - top))
  const at = top * width + left
  return (
    (lightness[at] * (1 - right) + lightness[at + 1] * right) * (1 - lower) +
    (lightness[at + width] * (1 - right) + lightness[at + width + 1] * right) * lower
  )
}

/** Eyes are darker than the cheeks below them. */
const EYE_DEPTH = 4
const EYES = SPOTS.flatMap(({ light }, i) => (light <= -7 ? [i] : []))
const CHEEKS = SPOTS.flatMap(({ light, y }, i) => (light >= 4 && y > 0 ? [i] : []))

/** Light that falls from one side is taken out first. */
function correlation(seen: readonly number[]): number {
  const mean = (spots: readonly number[]) => spots.reduce((sum, i) => sum + seen[i], 0) / spots.length
  if (mean(CHEEKS) - mean(EYES) < EYE_DEPTH) return 0
  const level = levelled(seen)
  return level.reduce((sum, value, i) => sum + value * FACE[i], 0) / Math.hypot(...level)
}

function levelled(values: readonly number[]): number[] {
  const mean = values.reduce((sum, value) => sum + value, 0) / values.length
  const slope = (way: readonly number[]) =>
    values.reduce((sum, value, i) => sum + value * way[i], 0) /
    way.reduce((sum, value) => sum + value ** 2, 0)
  const [across, down] = [slope(ACROSS), slope(DOWN)]
  return values.map((value, i) => value - mean - across * ACROSS[i] - down * DOWN[i])
}

const ACROSS = SPOTS.map(({ x }) => x)
const MEAN_DOWN = SPOTS.reduce((sum, { y }) => sum + y, 0) / SPOTS.length
const DOWN = SPOTS.map(({ y }) => y - MEAN_DOWN)
const FACE = (() => {
  const level = levelled(SPOTS.map(({ light }) => light))
  const length = Math.hypot(...level)
  return level.map((value) => value / length)
})()
