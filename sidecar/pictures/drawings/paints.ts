// The thread colour of a paint. A gradient becomes the colour that it has on the whole.
import { createCanvas } from '@napi-rs/canvas'
import type { DrawingFile } from './drawing-file'
import { shareOf } from './lengths'
import { plainStyle, styleOf } from './styles'
import type { Element } from './xml-tree'

export interface Colour {
  /** "#rrggbb" */
  readonly hex: string
  /** 0 to 1. */
  readonly opacity: number
}

export type Paint =
  { readonly kind: 'none' | 'pattern' } | ({ readonly kind: 'colour' | 'gradient' } & Colour)

const NONE: Paint = { kind: 'none' }
const canvas = createCanvas(1, 1).getContext('2d')

/** Null for what is no colour. */
function colourOf(text: string): Colour | null {
  // whatever isn't understood leaves the colour as it was
  for (const before of ['#000000', '#ffffff']) {
    canvas.fillStyle = before
    canvas.fillStyle = text
    const found = canvas.fillStyle as string
    if (found === before) continue
    if (found.startsWith('#')) return { hex: found, opacity: 1 }
    const [red, green, blue, opacity] = found.match(/[\d.]+/g)?.map(Number) ?? []
    return { hex: hexOf([red, green, blue]), opacity }
  }
  return null
}

const hexOf = (channels: readonly number[]): string =>
  `#${channels.map((channel) => Math.round(channel).toString(16).padStart(2, '0')).join('')}`

const channelsOf = (hex: string): number[] =>
  [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16))

export function paintOf(text: string, current: string, drawing: DrawingFile): Paint {
  const [, id, fallback] = /^url\(\s*['"]?#?([^'")]*)['"]?\s*\)\s*(.*)$/.exec(text) ?? []
  if (id !== undefined) {
    const server = drawing.elements.get(id)
    if (server?.name === 'pattern') return { kind: 'pattern' }
    const colour = server && gradientColour(server, drawing)
    if (colour) return { kind: 'gradient', ...colour }
    return fallback && !fallback.startsWith('url') ? paintOf(fallback, current, drawing) : NONE
  }
  const colour = text === 'none' ? null : colourOf(/^currentcolor$/i.test(text) ? current : text)
  return colour ? { kind: 'colour', ...colour } : NONE
}

/** Gradients take their colours from one another, seldom over more than one step. */
const MOST_STEPS = 8

function stopsOf(gradient: Element, drawing: DrawingFile): readonly Element[] {
  let at: Element | undefined = gradient
  for (let step = 0; at && step < MOST_STEPS; step++) {
    const stops = at.children.filter(({ name }) => name === 'stop')
    if (stops.length > 0) return stops
    at = drawing.elements.get(at.attributes.get('href')?.replace('#', '') ?? '')
  }
  return []
}

const meanColours = new WeakMap<Element, Colour | null>()

function gradientColour(gradient: Element, drawing: DrawingFile): Colour | null {
  const known = meanColours.get(gradient)
  if (known !== undefined) return known
  const colour = meanColour(stopsOf(gradient, drawing), drawing)
  meanColours.set(gradient, colour)
  return colour
}

/** What ends in nothing is a light or a shadow on what lies below, unless most of it covers that. */
const FADING = 0.9

/** Each colour counts by how far it reaches and how much is seen of it. */
function meanColour(stops: readonly Element[], { rulesFor }: DrawingFile): Colour | null {
  const colours = stops.flatMap((stop) => {
    const style = styleOf(stop, plainStyle, rulesFor)
    const colour = colourOf(style['stop-color'])
    if (!colour) return []
    const place = shareOf(stop.attributes.get('offset') ?? '0')
    return [{ hex: colour.hex, opacity: colour.opacity * shareOf(style['stop-opacity']), place }]
  })
  const sum = [0, 0, 0]
  let seen = 0
  let all = 0
  colours.forEach(({ hex, opacity, place }, i) => {
    const before = i === 0 ? -place : colours[i - 1].place
    const after = i === colours.length - 1 ? 2 - place : colours[i + 1].place
    const reach = Math.max(1e-6, (after - before) / 2)
    all += reach
    seen += reach * opacity
    channelsOf(hex).forEach((value, channel) => {
      sum[channel] += reach * opacity * value
    })
  })
  if (!seen) return null
  const fading = colours.some(({ opacity }) => opacity === 0) ? FADING : 1
  return { hex: hexOf(sum.map((channel) => channel / seen)), opacity: (fading * seen) / all }
}

/** The colour as it is seen on white. */
export const paledHex = ({ hex, opacity }: Colour): string =>
  opacity === 1 ? hex : hexOf(channelsOf(hex).map((channel) => 255 + (channel - 255) * opacity))

/** Masks show what lies under their light parts. */
export const isLight = (colour: Colour | null): boolean => {
  const [red, green, blue] = channelsOf(colour?.hex ?? '#000000')
  return (0.21 * red + 0.72 * green + 0.07 * blue) * (colour?.opacity ?? 0) > 127
}
