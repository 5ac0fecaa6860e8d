// A part of a picture in another size. Light adds up as light, not as the values that screens are given.
import { srgbChannelToLinear } from '../../../../src/shared/threads/colour'
import type { Raster } from '../../picture-file'

/** Red, green, blue and alpha of each pixel as shares of full light, the colours times alpha. */
export interface LightField {
  readonly width: number
  readonly height: number
  readonly light: Float32Array
}

const LINEAR = Float32Array.from({ length: 256 }, (_, value) => srgbChannelToLinear(value))

export interface PixelArea {
  readonly x: number
  readonly y: number
  readonly width: number
  readonly height: number
}

/** What lies past the picture is clear. */
export function resampled(raster: Raster, area: PixelArea, width: number, height: number): LightField {
  const light = new Float32Array(width * height * 4)
  const columns = shares(area.x, area.width, raster.width, width)
  const rows = shares(area.y, area.height, raster.height, height)
  const line = new Float32Array(width * 4)
  for (let y = 0; y < raster.height; y++) {
    if (rows.starts[y] === rows.starts[y + 1]) continue
    line.fill(0)
    let at = columns.first * 4 + y * raster.width * 4
    for (let x = columns.first; x < columns.last; x++, at += 4) {
      const alpha = raster.pixels[at + 3] / 255
      if (alpha === 0) continue
      const red = LINEAR[raster.pixels[at]] * alpha
      const green = LINEAR[raster.pixels[at + 1]] * alpha
      const blue = LINEAR[raster.pixels[at + 2]] * alpha
      for (let i = columns.starts[x]; i < columns.starts[x + 1]; i++) {
        const to = columns.targets[i] * 4
        const share = columns.weights[i]
        line[to] += red * share
        line[to + 1] += green * share
        line[to + 2] += blue * share
        line[to + 3] += alpha * share
      }
    }
    for (let i = rows.starts[y]; i < rows.starts[y + 1]; i++) {
      const share = rows.weights[i]
      const to = rows.targets[i] * width * 4
      for (let k = 0; k < line.length; k++) light[to + k] += line[k] * share
    }
  }
  return { width, height, light }
}

/** Which new pixels each old one gives its light to: those that it overlaps, or lies between when there are more. */
function shares(from: number, length: number, size: number, target: number) {
  const step = length / target
  const reach = Math.max(1, step) / 2
  const given: [target: number, weight: number][][] = Array.from({ length: size }, () => [])
  for (let i = 0; i < target; i++) {
    const centre = from + (i + 0.5) * step
    const end = Math.min(size, Math.ceil(centre + reach))
    for (let x = Math.max(0, Math.floor(centre - reach)); x < end; x++) {
      const overlap = Math.min(x + 1, centre + reach) - Math.max(x, centre - reach)
      if (overlap > 0) given[x].push([i, overlap / reach / 2])
    }
  }
  const starts = new Int32Array(size + 1)
  given.forEach((targets, x) => {
    starts[x + 1] = starts[x] + targets.length
  })
  const all = given.flat()
  const first = given.findIndex((targets) => targets.length > 0)
  return {
    starts,
    targets: Int32Array.from(all, ([place]) => place),
    weights: Float32Array.from(all, ([, weight]) => weight),
    first: Math.max(0, first),
    last: given.findLastIndex((targets) => targets.length > 0) + 1,
  }
}
