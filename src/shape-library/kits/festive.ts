// Pieces that celebrations share: sparkles, bursts, streamers, confetti, flames, bows.
import { box, corner, half, k, type Piece, spot, star, stroke } from '../drawing'

/** Four sharp points with hollow sides. */
export const sparkle = (x: number, y: number, size: number, degrees = 0, waist = 0.34): Piece =>
  k`${[0, 1, 2, 3].flatMap((tip) => [
    corner(spot(size, 90 * tip - 90)),
    spot(size * waist, 90 * tip - 45),
  ])}`.at(x, y, degrees)

export const smallStar = (x: number, y: number, size: number, degrees = 0): Piece =>
  star(5, size, 0.48 * size).at(x, y, degrees)

interface Burst {
  readonly rays: number
  readonly from: number
  readonly to: number
  /** Of a ray: near the middle, and at its round end. */
  readonly widths: readonly [number, number]
  readonly degrees?: number
}

/** Rays that grow out of a full middle. */
export function burst(x: number, y: number, { rays, from, to, widths, degrees = 0 }: Burst): Piece {
  const [root, end] = widths.map((width) => width / 2)
  const ray = k`${from} ${-root} c, ${to - end} ${-end}, ${to} 0, ${to - end} ${end}, ${from} ${root} c`
  return k`${Array.from({ length: rays }, (_, i) => [...ray.turned(degrees + (360 * i) / rays - 90)]).flat()}`.at(
    x,
    y,
  )
}

/** A wavy ribbon that flies off at an angle. */
export function streamer(
  x: number,
  y: number,
  degrees: number,
  length: number,
  { waves = 1.75, swing = 3.3, width = 3.3 } = {},
): Piece {
  const steps = Math.round(4 * waves)
  const way = Array.from({ length: steps + 1 }, (_, i) => ({
    x: (length * i) / steps,
    y: swing * Math.sin((2 * Math.PI * waves * i) / steps),
  }))
  return stroke(width, way, 'butt').at(x, y, degrees)
}

export const confetti = (x: number, y: number, degrees: number, width = 4.4, height = 7.4): Piece =>
  box(-width / 2, -height / 2, width / 2, height / 2).at(x, y, degrees)

/** A champagne flute, 64 high. */
export const FLUTE = half`0 -64, 7.6 -64 c, 7.9 -54, 7.3 -43, 5.6 -33, 3.2 -25.5, 1.8 -21.5 c, 1.8 -6 c, 4.6 -3.6,
  11 -2.6 c, 11 0 c, 0 0`
