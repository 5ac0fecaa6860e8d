import { expect, it } from 'vitest'
import { settleColours } from './settled-colours'

it('keeps an ear whole that is hardly darker than its face', () => {
  const [width, height] = [160, 80]
  const [face, ear, dirt] = [
    [87, 55, 58],
    [78, 49, 51],
    [76, 50, 51],
  ]
  const pixels = new Uint8ClampedArray(width * height * 4).fill(255)
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const isDirt = x % 32 < 8 && y % 32 < 8
      pixels.set(x < width / 2 ? face : isDirt ? dirt : ear, 4 * (y * width + x))
    }
  }
  settleColours({ width, height, pixels })
  const coloursIn = (from: number, to: number) =>
    new Set(
      Array.from({ length: (to - from) * height }, (_, i) => {
        const at = 4 * (Math.floor(i / (to - from)) * width + from + (i % (to - from)))
        return pixels.subarray(at, at + 3).join()
      }),
    )
  expect([...coloursIn(0, width / 2)]).toEqual([face.join()])
  expect(coloursIn(width / 2, width).size).toBe(1)
  expect([...coloursIn(width / 2, width)]).not.toContain(face.join())
})
