// Thread colours made darker or lighter.
import type { Rgb } from '../threads/colour'

const UNREADABLE: Rgb = { r: 200, g: 200, b: 200 }

/** Reads "#rrggbb"; anything else is a light grey. */
export function threadRgb(colour: string): Rgb {
  const digits = /^#?([0-9a-f]{6})$/i.exec(colour)?.[1]
  if (!digits) return UNREADABLE
  const value = Number.parseInt(digits, 16)
  return { r: value >> 16, g: (value >> 8) & 255, b: value & 255 }
}

/** A factor of up to 1 darkens towards black, one above it lightens towards white. */
export function shadedRgb({ r, g, b }: Rgb, factor: number): Rgb {
  const channel = (value: number) => {
    const shaded = factor <= 1 ? value * factor : value + (255 - value) * (factor - 1)
    return Math.min(255, Math.max(0, Math.round(shaded)))
  }
  return { r: channel(r), g: channel(g), b: channel(b) }
}
