// Hairs stand out from the edge of a scanned area, a pixel wide and a few long. Thread can't show them, and they would cost
// the outline nodes and a stroke its smooth edge.
import type { Bitmap } from './mask-parts'

/** In pixels; longer ones are drawn lines. */
const LONGEST = 7
/** A hair grows out of an edge: so many of the 25 pixels round its root belong to the area. A sharp tip has fewer. */
const ROOT = 10

/** Takes the hairs out of the area. */
export function cutHairs({ width, pixels }: Bitmap): void {
  const around = [-width - 1, -width, -width + 1, -1, 1, width - 1, width, width + 1]
  const fills = (pixel: number) =>
    pixels[pixel] && pixels[pixel + 1] && pixels[pixel + width] && pixels[pixel + width + 1]
  const isSolid = (pixel: number) =>
    fills(pixel) || fills(pixel - 1) || fills(pixel - width) || fills(pixel - width - 1)
  const rootSize = (pixel: number, hair: readonly number[]) => {
    let size = 0
    for (let y = -2; y <= 2; y++) for (let x = -2; x <= 2; x++) size += pixels[pixel + y * width + x] || 0
    return size - hair.length
  }

  const seen = new Uint8Array(pixels.length)
  for (let first = 2 * width; first < pixels.length - 2 * width; first++) {
    if (!pixels[first] || seen[first] || isSolid(first)) continue
    const hair = [first]
    const roots: number[] = []
    seen[first] = 1
    for (let i = 0; i < hair.length; i++) {
      for (const step of around) {
        const next = hair[i] + step
        if (!pixels[next] || seen[next]) continue
        if (isSolid(next)) {
          roots.push(next)
          continue
        }
        seen[next] = 1
        hair.push(next)
      }
    }
    if (hair.length > LONGEST || !isOnePlace(roots, around) || rootSize(roots[0], hair) < ROOT) continue
    for (const pixel of hair) pixels[pixel] = 0
  }
}

/** Whether the pixels hang together: what touches the area in two places joins them. */
function isOnePlace(pixels: readonly number[], around: readonly number[]): boolean {
  const [first, ...others] = new Set(pixels)
  const joined = [first]
  for (const pixel of joined) {
    for (let i = others.length - 1; i >= 0; i--) {
      if (around.includes(others[i] - pixel)) joined.push(...others.splice(i, 1))
    }
  }
  return first !== undefined && others.length === 0
}
