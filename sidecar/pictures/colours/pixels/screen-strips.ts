// A screen shows a pixel as a red, a green and a blue strip, side by side, and text is drawn as finely as those. In a picture of the screen
// all three lie in one place, and each letter has an orange and a blue edge.
import type { Picture } from '../../picture-file'

/** With the strips where they were, the hues along each row change less than this share of what they do with the strips moved the wrong way. */
const FRINGED = 0.85
const PIXEL = 4

/** Text copied from a screen without its coloured edges; any other picture as it is. */
export function withoutFringes(picture: Picture): Picture {
  const { raster } = picture
  if (picture.isJpeg || hueChanges(raster.pixels, PIXEL) >= FRINGED * hueChanges(raster.pixels, -PIXEL))
    return picture
  const pixels = raster.pixels.slice()
  for (let at = PIXEL; at < pixels.length - PIXEL; at += PIXEL) {
    const [red, green, blue] = [at, at + 1, at + 2]
    pixels[red] = thirdOfTheWay(raster.pixels, red, PIXEL)
    // as soft as the two that were moved
    pixels[green] =
      (raster.pixels[green - PIXEL] + 7 * raster.pixels[green] + raster.pixels[green + PIXEL]) / 9
    pixels[blue] = thirdOfTheWay(raster.pixels, blue, -PIXEL)
  }
  return { ...picture, raster: { ...raster, pixels } }
}

const thirdOfTheWay = (pixels: Uint8ClampedArray, at: number, step: number): number =>
  (2 * pixels[at] + pixels[at + step]) / 3

/** How much red and blue part along the rows when both are moved by a third of a pixel. */
function hueChanges(pixels: Uint8ClampedArray, step: number): number {
  let [sum, before] = [0, 0]
  for (let at = PIXEL; at < pixels.length - PIXEL; at += PIXEL) {
    const hue = thirdOfTheWay(pixels, at, step) - thirdOfTheWay(pixels, at + 2, -step)
    sum += Math.abs(hue - before)
    before = hue
  }
  return sum
}
