// Colours as texts, as sRGB channels and in CIE Lab, where distances are what the eye sees.

export interface Rgb {
  r: number
  g: number
  b: number
}

export interface Lab {
  L: number
  a: number
  b: number
}

/** "#rrggbb" or "#rgb", with or without the "#"; an unreadable text is black. */
export function hexToRgb(hex: string): Rgb {
  const digits = hex.replace('#', '')
  const long = digits.length === 3 ? [...digits].map((digit) => digit + digit).join('') : digits
  const value = Number.parseInt(long, 16) || 0
  return { r: (value >> 16) & 255, g: (value >> 8) & 255, b: value & 255 }
}

const channelHex = (value: number) => value.toString(16).padStart(2, '0')

export const rgbToHex = ({ r, g, b }: Rgb): string => `#${channelHex(r)}${channelHex(g)}${channelHex(b)}`

/** Whether two colour texts are equal but for letter case. */
export const sameHex = (a: string, b: string): boolean => a === b || a.toLowerCase() === b.toLowerCase()

/** Objects whose colours have the same key are sewn with one thread. */
export const colourKey = (colour: string): string => colour.trim().toLowerCase()

export function srgbChannelToLinear(channel: number): number {
  const share = channel / 255
  return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4
}

export const labF = (t: number): number => (t > 0.008856 ? Math.cbrt(t) : 7.787 * t + 16 / 116)

export function rgbToLab({ r, g, b }: Rgb): Lab {
  const red = srgbChannelToLinear(r)
  const green = srgbChannelToLinear(g)
  const blue = srgbChannelToLinear(b)
  const x = labF((0.4124 * red + 0.3576 * green + 0.1805 * blue) / 0.95047)
  const y = labF(0.2126 * red + 0.7152 * green + 0.0722 * blue)
  const z = labF((0.0193 * red + 0.1192 * green + 0.9505 * blue) / 1.08883)
  return { L: 116 * y - 16, a: 500 * (x - y), b: 200 * (y - z) }
}

export const hexToLab = (hex: string): Lab => rgbToLab(hexToRgb(hex))

/** The CIE 1976 colour difference, ΔE. */
export const labDistance = (p: Lab, q: Lab): number => Math.hypot(p.L - q.L, p.a - q.a, p.b - q.b)

/**
 * How different two colours look: CIE 1994. It forgives saturated colours, in which compression leaves more dirt; the
 * plain distance finds several blues in one.
 */
export function seenDistance(p: Lab, q: Lab): number {
  const chromaP = Math.sqrt(p.a * p.a + p.b * p.b)
  const chromaQ = Math.sqrt(q.a * q.a + q.b * q.b)
  const chroma = Math.sqrt(chromaP * chromaQ)
  const lightness = p.L - q.L
  const saturation = (chromaP - chromaQ) / (1 + 0.045 * chroma)
  const hueSquared = (p.a - q.a) ** 2 + (p.b - q.b) ** 2 - (chromaP - chromaQ) ** 2
  const hue = Math.max(0, hueSquared) / (1 + 0.015 * chroma) ** 2
  return Math.sqrt(lightness * lightness + saturation * saturation + hue)
}
