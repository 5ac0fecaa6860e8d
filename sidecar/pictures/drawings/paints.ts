// The thread colour of a paint. A gradient has the colour that it shows on the whole, and tells what it looks like.
import { transformSequence } from '../../../src/shared/geometry/transform'
import { rememberedOfTwo } from '../../../src/shared/remembered'
import type { DrawingFile } from './drawing-file'
import type { Gradient, GradientStop } from './gradients'
import { lengthOf, shareOf } from './lengths'
import { transformOf } from './transforms'
import { colourOf, hexOf, screenColour } from './written-colours'
import type { Element } from './xml-tree'

export interface Colour {
  /** "#rrggbb" */
  readonly hex: string
  /** 0 to 1. */
  readonly opacity: number
  readonly gradient?: Gradient
}

export type Paint =
  { readonly kind: 'none' | 'pattern' } | ({ readonly kind: 'colour' | 'gradient' } & Colour)

const NONE: Paint = { kind: 'none' }

export const channelsOf = (hex: string): number[] =>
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
  const plain = screenColour(text)
  const colour = plain === 'none' ? null : colourOf(/^currentcolor$/i.test(plain) ? current : plain)
  return colour ? { kind: 'colour', ...colour } : NONE
}

/** Gradients take their colours from one another, and patterns their tiles, seldom over more than one step. */
const MOST_STEPS = 8

/** A gradient or a pattern, those that it takes its missing parts from, and the attributes of all: the nearest tells. */
export function serverOf(server: Element, drawing: DrawingFile) {
  const chain: Element[] = []
  let at: Element | undefined = server
  for (let step = 0; at && step < MOST_STEPS; step++) {
    chain.push(at)
    at = drawing.elements.get(at.attributes.get('href')?.replace('#', '') ?? '')
  }
  const attributes = new Map(chain.toReversed().flatMap((element) => [...element.attributes]))
  return { chain, attributes }
}

type Server = ReturnType<typeof serverOf>

function stopsOf({ chain }: Server, { ownStyle }: DrawingFile): GradientStop[] {
  const stops = chain
    .map(({ children }) => children.filter(({ name }) => name === 'stop'))
    .find(({ length }) => length > 0)
  let reached = 0
  return (stops ?? []).flatMap((stop) => {
    const style = ownStyle(stop)
    const colour = colourOf(style['stop-color'])
    if (!colour) return []
    reached = Math.max(reached, shareOf(stop.attributes.get('offset') ?? '0'))
    const opacity = colour.opacity * shareOf(style['stop-opacity'])
    return { channels: channelsOf(colour.hex), opacity, place: reached }
  })
}

const PLACES = ['x1', 'y1', 'x2', 'y2', 'cx', 'cy', 'r']

function gradientOf({ chain, attributes }: Server, stops: readonly GradientStop[]): Gradient | undefined {
  const length = (name: string, usual: number) => lengthOf(attributes.get(name), 1) ?? usual
  const fillsBox = attributes.get('gradientUnits') !== 'userSpaceOnUse'
  const isRound = chain[0].name === 'radialGradient'
  const repeats = attributes.get('spreadMethod')
  // shares of the page are rare, and none of the figure
  if (!fillsBox && PLACES.some((name) => attributes.get(name)?.includes('%'))) return undefined
  const [x, y] = isRound ? [length('cx', 0.5), length('cy', 0.5)] : [length('x1', 0), length('y1', 0)]
  const [right, down] = isRound ? [length('r', 0.5), 0] : [length('x2', 1) - x, length('y2', 0) - y]
  return {
    isRound,
    stops,
    transform: transformSequence(
      { a: right, b: down, c: -down, d: right, e: x, f: y },
      transformOf(attributes.get('gradientTransform')),
    ),
    fillsBox,
    opacity: 1,
    repeats: repeats === 'repeat' || repeats === 'reflect' ? repeats : undefined,
  }
}

const gradientColour = rememberedOfTwo((gradient: Element, drawing: DrawingFile): Colour | null => {
  const server = serverOf(gradient, drawing)
  const stops = stopsOf(server, drawing)
  const mean = meanColour(stops)
  return mean && { ...mean, gradient: gradientOf(server, stops) }
})

/** What ends in nothing is a light or a shadow on what lies below, unless most of it covers that. */
const FADING = 0.9

/** Each colour counts by how far it reaches and how much is seen of it. */
function meanColour(colours: readonly GradientStop[]): Colour | null {
  const sum = [0, 0, 0]
  let seen = 0
  let all = 0
  colours.forEach(({ channels, opacity, place }, i) => {
    const before = i === 0 ? -place : colours[i - 1].place
    const after = i === colours.length - 1 ? 2 - place : colours[i + 1].place
    const reach = Math.max(1e-6, (after - before) / 2)
    all += reach
    seen += reach * opacity
    channels.forEach((value, channel) => {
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
