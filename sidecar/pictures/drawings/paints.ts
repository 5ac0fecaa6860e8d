// The thread colour of a paint. A gradient becomes the colour that it has on the whole.
import { createCanvas } from '@napi-rs/canvas'
import type { Declarations } from './style-rules'
import { plainStyle, styleOf } from './styles'
import type { Element } from './xml-tree'

export type Paint =
  { readonly kind: 'none' | 'pattern' } | { readonly kind: 'colour' | 'gradient'; readonly hex: string }

const NONE: Paint = { kind: 'none' }
const canvas = createCanvas(1, 1).getContext('2d')

/** The colour as "#rrggbb"; null for a clear one, and for what is no colour. */
export function colourHex(text: string): string | null {
  // whatever isn't understood leaves the colour as it was
  for (const before of ['#000000', '#ffffff']) {
    canvas.fillStyle = before
    canvas.fillStyle = text
    const found = canvas.fillStyle as string
    if (found !== before) {
      if (found.startsWith('#')) return found
      const [red, green, blue, alpha] = found.match(/[\d.]+/g)?.map(Number) ?? []
      return alpha > 0 ? hexOf([red, green, blue]) : null
    }
  }
  return null
}

const hexOf = (channels: readonly number[]): string =>
  `#${channels.map((channel) => Math.round(channel).toString(16).padStart(2, '0')).join('')}`

const channelsOf = (hex: string): number[] =>
  [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16))

export function paintOf(
  text: string,
  current: string,
  elements: ReadonlyMap<string, Element>,
  rulesFor: (element: Element) => readonly Declarations[],
): Paint {
  const [, id, fallback] = /^url\(\s*['"]?#?([^'")]*)['"]?\s*\)\s*(.*)$/.exec(text) ?? []
  if (id !== undefined) {
    const server = elements.get(id)
    if (server?.name === 'pattern') return { kind: 'pattern' }
    const hex = server && gradientHex(server, elements, rulesFor)
    if (hex) return { kind: 'gradient', hex }
    return fallback ? paintOf(fallback, current, elements, rulesFor) : NONE
  }
  const hex = text === 'none' ? null : colourHex(/^currentcolor$/i.test(text) ? current : text)
  return hex ? { kind: 'colour', hex } : NONE
}

/** Gradients take their colours from one another, seldom over more than one step. */
const MOST_STEPS = 8

function gradientHex(
  gradient: Element,
  elements: ReadonlyMap<string, Element>,
  rulesFor: (element: Element) => readonly Declarations[],
): string | null {
  let at: Element | undefined = gradient
  for (let step = 0; at && step < MOST_STEPS; step++) {
    const stops = at.children.filter(({ name }) => name === 'stop')
    if (stops.length > 0) return meanHex(stops, rulesFor)
    at = elements.get(at.attributes.get('href')?.replace('#', '') ?? '')
  }
  return null
}

/** Each colour counts by how far it reaches. */
function meanHex(
  stops: readonly Element[],
  rulesFor: (element: Element) => readonly Declarations[],
): string | null {
  const colours = stops.flatMap((stop) => {
    const style = styleOf(stop, plainStyle, rulesFor)
    const hex = colourHex(style['stop-color'])
    const offset = stop.attributes.get('offset') ?? '0'
    const place = Number.parseFloat(offset) / (offset.includes('%') ? 100 : 1)
    return hex ? [{ hex, place: Math.min(1, Math.max(0, place || 0)) }] : []
  })
  if (colours.length === 0) return null
  const sum = [0, 0, 0]
  let all = 0
  colours.forEach(({ hex, place }, i) => {
    const before = i === 0 ? -place : colours[i - 1].place
    const after = i === colours.length - 1 ? 2 - place : colours[i + 1].place
    const reach = Math.max(1e-6, (after - before) / 2)
    all += reach
    channelsOf(hex).forEach((value, channel) => {
      sum[channel] += reach * value
    })
  })
  return hexOf(sum.map((channel) => channel / all))
}

/** The colour as it is seen on white. */
export const paledHex = (hex: string, opacity: number): string =>
  opacity === 1 ? hex : hexOf(channelsOf(hex).map((channel) => 255 + (channel - 255) * opacity))
