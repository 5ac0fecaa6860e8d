// Colours as drawings write them, in whatever of the many ways.
import { createCanvas } from '@napi-rs/canvas'

const canvas = createCanvas(1, 1).getContext('2d')

interface WrittenColour {
  /** "#rrggbb" */
  readonly hex: string
  /** 0 to 1. */
  readonly opacity: number
}

/** Null for what is no colour. */
export function colourOf(text: string): WrittenColour | null {
  // whatever isn't understood leaves the colour as it was
  for (const before of ['#000000', '#ffffff']) {
    canvas.fillStyle = before
    canvas.fillStyle = text
    const found = canvas.fillStyle as string
    if (found === before) continue
    if (found.startsWith('#')) return { hex: found, opacity: 1 }
    if (!found.startsWith('rgba(')) return paintedColour()
    const [red, green, blue, opacity] = found.match(/[\d.]+/g)?.map(Number) ?? []
    return { hex: hexOf([red, green, blue]), opacity }
  }
  return null
}

/** Those of wide screens have numbers of their own: what they look like here is seen when they are painted. */
function paintedColour(): WrittenColour {
  canvas.clearRect(0, 0, 1, 1)
  canvas.fillRect(0, 0, 1, 1)
  const [red, green, blue, opacity] = canvas.getImageData(0, 0, 1, 1).data
  return { hex: hexOf([red, green, blue]), opacity: opacity / 255 }
}

export const hexOf = (channels: readonly number[]): string =>
  `#${channels.map((channel) => Math.round(channel).toString(16).padStart(2, '0')).join('')}`

/** A colour of a printer follows that of the screen. */
export const screenColour = (text: string): string => text.split(/\s+icc-color\(/)[0]

/** Whether a drawing can be painted with it. */
export const isPaint = (text: string): boolean =>
  /^(none$|currentcolor|url\(|context-(fill|stroke)$)/i.test(text) || colourOf(screenColour(text)) !== null
