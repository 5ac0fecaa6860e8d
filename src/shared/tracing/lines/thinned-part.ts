// The middle of a stroke: its pixels without all that can go before it falls apart or gets shorter.

/** A drawing of one bit a pixel, with an empty pixel all round. */
export interface Mask {
  readonly width: number
  readonly inside: Uint8Array
}

/** Steps to the neighbours of a pixel, round it. */
export const around = (width: number): readonly number[] => [
  1,
  1 - width,
  -width,
  -1 - width,
  -1,
  width - 1,
  width,
  width + 1,
]

/** Without pixels that are taken away from all four sides in turn, until the strokes are one pixel wide. */
export function thinned({ width, inside: whole }: Mask): Mask {
  const inside = whole.slice()
  const steps = around(width)
  let open: number[] = []
  for (let pixel = 0; pixel < inside.length; pixel++) if (inside[pixel]) open.push(pixel)
  for (let changed = true; changed; ) {
    changed = false
    for (const side of [0, 4, 2, 6]) {
      const edge = open.filter((pixel) => !inside[pixel + steps[side]])
      for (const pixel of edge) {
        if (!isNeeded(inside, steps, pixel)) {
          inside[pixel] = 0
          changed = true
        }
      }
      open = open.filter((pixel) => inside[pixel])
    }
  }
  return { width, inside }
}

/** A pixel at the end of a line, or one that holds its neighbours together. */
function isNeeded(inside: Uint8Array, steps: readonly number[], pixel: number): boolean {
  let neighbours = 0
  let parts = 0
  for (let i = 0; i < 8; i++) {
    const here = inside[pixel + steps[i]]
    neighbours += here
    if (i % 2 === 0 && !here && (inside[pixel + steps[i + 1]] || inside[pixel + steps[(i + 2) % 8]])) parts++
  }
  return neighbours < 2 || parts !== 1
}
