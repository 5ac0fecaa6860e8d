// The small picture of a design that its file carries: its objects as flat areas and lines in their colours.
import { mappedInTurns } from '../../node/take-turns'
import type { DesignDocument } from '../../shared/document/design-document'
import { nodesBox } from '../../shared/document/nodes-box'
import { appliqueFabricColor } from '../../shared/document/settings/applique-attributes'
import { defaultOverlapSettings } from '../../shared/document/settings/overlap-settings'
import { isAppliqueShape, isBorderObject, type Shape } from '../../shared/document/shape'
import { isRegionShape } from '../../shared/document/shape-types'
import { type Box, boxHeight, boxUnion, boxWidth } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { polylineSimplified, ringSimplified } from '../../shared/geometry/polyline-simplified'
import { ringArea, ringLength } from '../../shared/geometry/ring'
import { sewnHoles, sewnOutline, sewnPath } from '../../shared/outlines/shape-outline'
import { coveringShapes } from '../../shared/overlap/covering'
import { rimColour } from '../../shared/thread-look/rim'

/** Pixels of the picture's sides. */
const QNDL_THUMB_SIZE = 256

const MARGIN_SHARE = 0.06
/** As many strokes would fill the picture. */
const STROKES_ACROSS = 90
const BODY_STROKES = 1.6
const BORDER_STROKES = 3.2
/** Small letters would run together if their outline were wider than this share of their own strokes. */
const BODY_SHARE = 0.3
/** White thread is seen on white paper by its rim. */
const PAPER = '#ffffff'
const RIM_STROKES = 0.8
/**
 * What covers an object is drawn over it. Only where that shows no more than its border is the object cut out below, and
 * for so many of them: the picture of a design grows with its objects, not with their overlaps.
 */
const CUT_OUTS = 8

const isDrawn = ({ points }: Shape) => points.length >= 2
const drawnBox = (shapes: readonly Shape[]) => boxUnion(shapes.filter(isDrawn).map(nodesBox))
const sizeOf = (box: Box) => Math.max(1, boxWidth(box), boxHeight(box))

/** Writes the outlines in turns with all that the process has to do besides. */
export async function outlineThumbnailAhead({ shapes }: DesignDocument): Promise<void> {
  const box = drawnBox(shapes)
  if (box) await mappedInTurns(shapes.filter(isDrawn).filter(isArea), thumbnailPen(sizeOf(box)).region)
}

/** The picture as SVG text; null when there is nothing to draw. */
export function buildThumbnailSvg({ shapes, overlapSettings }: DesignDocument): string | null {
  const drawn = shapes.filter(isDrawn)
  const box = drawnBox(shapes)
  if (!box) return null
  const width = Math.max(1, boxWidth(box))
  const height = Math.max(1, boxHeight(box))
  const size = sizeOf(box)
  const margin = size * MARGIN_SHARE
  const pen = thumbnailPen(size)
  const frame = [box.minX - margin, box.minY - margin, width + 2 * margin, height + 2 * margin].map(
    pen.number,
  )

  // Each area is described once: it is drawn, and hides what lies under it.
  const areas = new Map(drawn.filter(isArea).map((shape, i) => [shape, `area-${i}`]))
  const settings = overlapSettings ?? defaultOverlapSettings()
  const places = new Map(shapes.map((shape, place) => [shape, place]))

  const hasHollow = shapes.some(isBorderObject)
  const hollowCovers = (shape: Shape) =>
    coveringShapes(shapes, places.get(shape)!, settings).filter(isBorderObject).slice(-CUT_OUTS)

  const objects = drawn.map((shape, i) => {
    const isApplique = isAppliqueShape(shape)
    const strokes = isApplique || isBorderObject(shape) ? BORDER_STROKES : BODY_STROKES
    const area = areas.get(shape)
    const widest = area && strokes === BODY_STROKES ? meanWidth(shape) * BODY_SHARE : Infinity
    const outline = (strokes: number) => pen.number(Math.min(pen.stroke(strokes), widest))
    const paint = `stroke="${safeColor(shape.color)}" stroke-width="${outline(strokes)}"`
    const line = area ? `<use href="#${area}"` : `<polyline points="${pen.line(shape)}"`
    const fill = isApplique ? appliqueFabricColor(shape.color, shape.appliqueAttributes!) : shape.color
    const rim = rimColour([safeColor(shape.color), safeColor(fill)], PAPER)
    const under = rim
      ? `${line} fill="none" stroke="${rim}" stroke-width="${pen.number(outline(strokes) + pen.stroke(RIM_STROKES))}"/>`
      : ''
    if (!area || isBorderObject(shape)) return `${under}${line} fill="none" ${paint}/>`
    const body = `<use href="#${area}" fill="${safeColor(fill)}" ${paint}`
    const covers = hasHollow ? hollowCovers(shape) : []
    if (!covers.length) return `${under}${body}/>`
    const hidden = covers.map((cover) => `<use href="#${areas.get(cover)}" fill="#000"/>`)
    const [x, y, w, h] = frame
    return [
      `<mask id="occ-${i}" maskUnits="userSpaceOnUse" x="${x}" y="${y}" width="${w}" height="${h}">`,
      `<use href="#${area}" fill="#fff"/>${hidden.join('')}</mask>`,
      `${body} mask="url(#occ-${i})"/>`,
    ].join('')
  })

  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${QNDL_THUMB_SIZE}" height="${QNDL_THUMB_SIZE}" viewBox="${frame.join(' ')}">`,
    `<defs>${[...areas].map(([shape, id]) => `<path id="${id}" d="${pen.region(shape)}"/>`).join('')}</defs>`,
    `<g fill-rule="evenodd" stroke-linejoin="round" stroke-linecap="round">${objects.join('')}</g></svg>`,
  ].join('')
}

/** A line counts as closed, too, once it is finished. */
const isArea = ({ type, closed, points }: Shape): boolean =>
  isRegionShape(type) && closed && points.length >= 3

/** A long strip is as wide as this says; a disc is twice as wide. */
const meanWidth = ({ points }: Shape): number => (2 * ringArea(points)) / Math.max(1, ringLength(points))

/** Only a colour gets into the picture, whatever the design holds. */
const safeColor = (colour: string): string =>
  /^#([0-9a-f]{3}|[0-9a-f]{6})$/i.test(colour) ? colour : '#888888'

/** The outlines as they were last written, so that a design that is saved again and again costs what changed. */
const lastRegions = new WeakMap<Shape, { pixel: number; text: string }>()

/** Writes outlines no finer than the picture of a design of that size shows them. */
function thumbnailPen(size: number) {
  const pixel = size / QNDL_THUMB_SIZE
  const precision = 10 ** Math.max(0, Math.ceil(Math.log10(3 / pixel)))
  const number = (value: number) => Math.round(value * precision) / precision
  const text = ({ x, y }: Point) => `${number(x)},${number(y)}`
  return {
    number,
    stroke: (strokes: number) => number((size / STROKES_ACROSS) * strokes),
    line: (shape: Shape) =>
      polylineSimplified(sewnPath(shape), pixel / 2)
        .map(text)
        .join(' '),
    region(shape: Shape): string {
      const last = lastRegions.get(shape)
      if (last?.pixel === pixel) return last.text
      const rings = [sewnOutline(shape), ...sewnHoles(shape)]
      const path = rings
        .map(
          (ring) =>
            `M${ringSimplified(ring, pixel / 2)
              .map(text)
              .join('L')}Z`,
        )
        .join('')
      lastRegions.set(shape, { pixel, text: path })
      return path
    },
  }
}
