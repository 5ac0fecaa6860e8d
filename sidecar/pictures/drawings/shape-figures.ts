// What a shape paints: a pattern, its fill and its stroke, and the markers on it.
import { Path2D } from '@napi-rs/canvas'
import { type Transform, transformScale, transformSequence } from '../../../src/shared/geometry/transform'
import type { Figure } from './figure'
import { figurePath } from './figure-path'
import { lengthOf, shareOf } from './lengths'
import { markersOn } from './markers'
import { type Colour, paintOf } from './paints'
import { tilesIn } from './pattern-tiles'
import type { Place } from './place'
import type { Reading } from './reading'
import type { Style } from './styles'
import type { Element } from './xml-tree'

/** Fainter things are hardly seen. */
export const FAINTEST = 0.05

export function shapeFigures(shape: Element, place: Place, reading: Reading): Figure[] {
  const { transform, style, opacity, clips, isSoft, layer } = place
  if (style.visibility !== 'visible') return []
  reading.countNodes(shape)
  const path = figurePath(shape, place.within)
  if (!path) return []
  const [fill, stroke] = (['fill', 'stroke'] as const).map((name) => colourOf(name, place, reading))
  const own = { path, transform, style: withStrokeWidth(place), fill, stroke }
  const painted = inPaintOrder({ ...own, opacity, clips, isSoft, layer }, reading.page.pixel)
  return [...tilesIn(path, place, reading), ...painted, ...markersOn(shape, path, place, reading)]
}

function colourOf(name: 'fill' | 'stroke', place: Place, reading: Reading): Colour | null {
  const { style, borne } = place
  // an arrow in the colour of its line
  const theirs = /^context-(fill|stroke)$/.exec(style[name])?.[1] as typeof name | undefined
  if (theirs) return borne ? colourOf(theirs, { ...place, style: borne, borne: undefined }, reading) : null
  const paint = paintOf(style[name], style.color, reading.drawing)
  if (paint.kind === 'pattern' && name === 'stroke') reading.leftOut.add('drawingPatterns')
  if (!('hex' in paint)) return null
  if (paint.kind === 'gradient') reading.leftOut.add('drawingGradients')
  const veil = place.opacity * shareOf(style[`${name}-opacity`])
  const seen = paint.opacity * veil
  const gradient = paint.gradient && { ...paint.gradient, opacity: veil }
  return seen < FAINTEST ? null : { hex: paint.hex, opacity: seen, gradient }
}

/** The width in numbers, whatever it is written in. */
function withStrokeWidth({ style, within }: Place): Style {
  const diagonal = Math.hypot(within.width, within.height) / Math.SQRT2
  return { ...style, 'stroke-width': String(lengthOf(style['stroke-width'], diagonal) ?? 1) }
}

/** A fill and a stroke are two figures where the stroke comes first, or is drawn in other units. */
function inPaintOrder(figure: Figure, pixel: number): Figure[] {
  const { path, transform, style, fill, stroke } = figure
  const isStrokeFirst = /^(markers )?stroke/.test(style['paint-order'])
  const isInPixels = stroke && style['vector-effect'] === 'non-scaling-stroke'
  const stroked = isInPixels ? { ...figure, ...pathInPixels(path, transform, pixel) } : figure
  if (!fill || !stroke || !(isInPixels || isStrokeFirst)) return [stroked]
  const parts = [
    { ...figure, stroke: null },
    { ...stroked, fill: null },
  ]
  return isStrokeFirst ? parts.reverse() : parts
}

/** A stroke that is as wide on the screen however its path is scaled: it's drawn there, and the path with it. */
function pathInPixels(path: Path2D, transform: Transform, pixel: number) {
  const onScreen = new Path2D()
  onScreen.addPath(path, transformSequence(transform, transformScale(1 / pixel, 1 / pixel)))
  return { path: onScreen, transform: transformScale(pixel, pixel) }
}
