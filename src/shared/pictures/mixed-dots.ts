// Old clip art and many GIFs have few colours, and mix all others of dots, as newspapers do. Each dot would be an object of its own,
// so the dots are given back as the colour that they mix.

/** Red, green, blue and alpha of each pixel, row by row. */
interface Raster {
  readonly width: number
  readonly height: number
  readonly pixels: Uint8ClampedArray
}

const MOST_COLOURS = 256
/** A dot is so many levels lighter or darker than what lies round it. */
const LEAST_CONTRAST = 24

/** Of a square of so many pixels a side, these are dots. Letters and fine lines have fewer. */
const SQUARE = 8
const DOTS_IN_SQUARE = 6
/** They lie together over so many squares at least. */
const FEWEST_SQUARES = 8
/** Small letters with soft edges have as many spots, but more colours than the plainest mixtures of a picture. */
const COLOURS_IN_SQUARE = 6

/** How far round a pixel its mixture is looked at. */
const REACH = 3
/** A pixel belongs to one when its colour takes part in so many dots there, */
const FEWEST_DOTS = 4
/** or lies among as many, with no more pixels of its colour: a line has more. */
const MOST_SCATTERED = 6
/** Where two mixtures meet, each keeps to pixels that are nearly as light round about: each time to fewer levels. */
const ALIKE = [255, 48, 28, 20] as const

/** By pixel, the colours that a dot mixes: its own, and those that lie on two of its sides. */
type Dots = ReadonlyMap<number, readonly number[]>

/** The pixels with the colours that their dots mix; null for a picture without such dots. */
export function mixedDots(raster: Raster): Uint8ClampedArray | null {
  const { width, height, pixels } = raster
  const colours = new Uint32Array(pixels.buffer, pixels.byteOffset, width * height)
  if (!hasFewColours(colours)) return null
  const dots = dotsOf(raster, colours)
  const squares = dottedSquares(raster, colours, dots)
  return squares && mixed(raster, mixtures(raster, colours, dots, squares))
}

function hasFewColours(colours: Uint32Array): boolean {
  const seen = new Set<number>()
  for (const colour of colours) {
    seen.add(colour)
    if (seen.size > MOST_COLOURS) return false
  }
  return true
}

function dotsOf({ width, height, pixels }: Raster, colours: Uint32Array): Dots {
  const off = (at: number, step: number) => pixels[at] - (pixels[at - 4 * step] + pixels[at + 4 * step]) / 2
  const standsOut = (at: number) => {
    const [along, across] = [off(at, 1), off(at, width)]
    return along * across > 0 && Math.min(Math.abs(along), Math.abs(across)) >= LEAST_CONTRAST
  }
  const dots = new Map<number, readonly number[]>()
  for (let y = 1; y < height - 1; y++) {
    for (let pixel = y * width + 1; pixel < (y + 1) * width - 1; pixel++) {
      const own = colours[pixel]
      const [left, right] = [colours[pixel - 1], colours[pixel + 1]]
      const [above, below] = [colours[pixel - width], colours[pixel + width]]
      if (own === left || own === right || own === above || own === below) continue
      const at = pixel * 4
      // Beside what is clear it is the speck of a shadow, which isn't sewn.
      const isOpaque = [0, -1, 1, -width, width].every((step) => pixels[at + 4 * step + 3] === 255)
      if (!isOpaque || (!standsOut(at) && !standsOut(at + 1) && !standsOut(at + 2))) continue
      const sides = [left, right, above, below]
      dots.set(pixel, [own, ...sides.filter((side, i) => sides.indexOf(side) < i)])
    }
  }
  return dots
}

const squaresAlong = (length: number) => Math.ceil(length / SQUARE)
const squareAt = (width: number, pixel: number): number =>
  Math.floor(pixel / width / SQUARE) * squaresAlong(width) + Math.floor((pixel % width) / SQUARE)

/** 1 for each square of the picture that shows a mixture or lies beside one; null where nothing is plainly mixed. */
function dottedSquares(raster: Raster, colours: Uint32Array, dots: Dots): Uint8Array | null {
  const { width, height } = raster
  const all = new Uint8Array(squaresAlong(width) * squaresAlong(height))
  const plain = new Uint8Array(all.length)
  for (const [pixel, mixed] of dots) {
    const square = squareAt(width, pixel)
    all[square]++
    if (mixed.length > 1) plain[square]++
  }
  const isPlain = (square: number) =>
    plain[square] >= DOTS_IN_SQUARE && coloursIn(square, raster, colours) <= COLOURS_IN_SQUARE
  if (!spread(all.length, squaresAlong(width), isPlain)) return null
  return spread(all.length, squaresAlong(width), (square) => all[square] >= DOTS_IN_SQUARE)
}

function coloursIn(square: number, { width, height }: Raster, colours: Uint32Array): number {
  const columns = squaresAlong(width)
  const [left, top] = [(square % columns) * SQUARE, Math.floor(square / columns) * SQUARE]
  const seen = new Set<number>()
  for (let y = top; y < Math.min(height, top + SQUARE); y++)
    for (let x = left; x < Math.min(width, left + SQUARE); x++) seen.add(colours[y * width + x])
  return seen.size
}

/** The squares of areas that are large enough, and those round them; null when there are none. */
function spread(count: number, columns: number, isPart: (square: number) => boolean): Uint8Array | null {
  const around = (square: number) => {
    const column = square % columns
    const across = [-1, 0, 1].filter((step) => column + step >= 0 && column + step < columns)
    return [-columns, 0, columns]
      .flatMap((down) => across.map((step) => square + down + step))
      .filter((other) => other >= 0 && other < count)
  }
  const seen = new Uint8Array(count)
  const found = new Uint8Array(count)
  for (let first = 0; first < count; first++) {
    if (seen[first] || !isPart(first)) continue
    seen[first] = 1
    const area = [first]
    for (const square of area) {
      for (const next of around(square)) {
        if (seen[next] || !isPart(next)) continue
        seen[next] = 1
        area.push(next)
      }
    }
    if (area.length >= FEWEST_SQUARES) for (const next of area.flatMap(around)) found[next] = 1
  }
  return found.includes(1) ? found : null
}

/** 1 for each pixel that is part of a mixture, and not of a line across it. */
function mixtures(raster: Raster, colours: Uint32Array, dots: Dots, squares: Uint8Array): Uint8Array {
  const { width, pixels } = raster
  const isDot = new Uint8Array(colours.length)
  for (const pixel of dots.keys()) isDot[pixel] = 1
  const found = new Uint8Array(colours.length)
  for (let pixel = 0; pixel < colours.length; pixel++) {
    if (!squares[squareAt(width, pixel)] || pixels[pixel * 4 + 3] < 255) continue
    let [own, all, same] = [0, 0, 0]
    const { left, right, top, bottom } = placesNear(raster, pixel)
    for (let row = top; row <= bottom && own < FEWEST_DOTS; row++) {
      for (let near = row * width + left; near <= row * width + right; near++) {
        if (colours[near] === colours[pixel]) same++
        if (!isDot[near]) continue
        all++
        if (dots.get(near)!.includes(colours[pixel])) own++
      }
    }
    if (own >= FEWEST_DOTS || (all >= FEWEST_DOTS && same <= MOST_SCATTERED)) found[pixel] = 1
  }
  return found
}

function mixed(raster: Raster, isMixed: Uint8Array): Uint8ClampedArray {
  const { pixels } = raster
  let seen = pixels
  for (const alike of ALIKE) {
    const next = pixels.slice()
    for (let pixel = 0; pixel < isMixed.length; pixel++) {
      if (!isMixed[pixel]) continue
      const at = pixel * 4
      const [ownRed, ownGreen, ownBlue] = [seen[at], seen[at + 1], seen[at + 2]]
      let [count, red, green, blue] = [0, 0, 0, 0]
      const { left, right, top, bottom } = placesNear(raster, pixel)
      for (let row = top; row <= bottom; row++) {
        for (let near = row * raster.width + left; near <= row * raster.width + right; near++) {
          const other = near * 4
          if (
            !isMixed[near] ||
            Math.abs(seen[other] - ownRed) > alike ||
            Math.abs(seen[other + 1] - ownGreen) > alike ||
            Math.abs(seen[other + 2] - ownBlue) > alike
          )
            continue
          count++
          red += pixels[other]
          green += pixels[other + 1]
          blue += pixels[other + 2]
        }
      }
      next[at] = red / count
      next[at + 1] = green / count
      next[at + 2] = blue / count
    }
    seen = next
  }
  return seen
}

function placesNear({ width, height }: Raster, pixel: number) {
  const [x, y] = [pixel % width, Math.floor(pixel / width)]
  return {
    left: Math.max(0, x - REACH),
    right: Math.min(width - 1, x + REACH),
    top: Math.max(0, y - REACH),
    bottom: Math.min(height - 1, y + REACH),
  }
}
