// Everything that a drawing paints, in its order, wherever in the file it is written.
import { Path2D } from '@napi-rs/canvas'
import {
  pointTransformed,
  type Transform,
  transformMove,
  transformRotation,
  transformScale,
  transformSequence,
} from '../../../src/shared/geometry/transform'
import { EngineError } from '../../protocol/engine-error'
import type { DrawingFile } from './drawing-file'
import { figurePath, SHAPES, type Size } from './figure-path'
import { lengthOf, shareOf } from './lengths'
import { MARKERS, markerPlaces } from './marker-places'
import { isMostlyOutside } from './page-edge'
import { type Colour, paintOf } from './paints'
import { acrossTiles, patternTiles } from './pattern-tiles'
import { plainStyle, type Style, styleOf } from './styles'
import { transformOf, type Viewport, viewBoxOf, viewBoxTransform } from './transforms'
import { turnOf } from './turns'
import type { Element } from './xml-tree'

export interface Figure {
  readonly path: Path2D
  /** From the path's own units to those of the drawing. */
  readonly transform: Transform
  readonly style: Style
  readonly fill: Colour | null
  readonly stroke: Colour | null
  /** Of the fill and the stroke together. */
  readonly opacity: number
  /** Only what lies inside all of them is seen. */
  readonly clips: readonly Clip[]
  /** It is drawn blurred: a light, or a shadow. */
  readonly isSoft?: true
  readonly layer?: Layer
}

/** A clear group. Its figures hide one another as if it were opaque, and what lies below shows through all of them together. */
export interface Layer {
  readonly opacity: number
}

export interface Clip {
  readonly figures: readonly Figure[]
  /** Shows what lies under its light figures, and not what lies under dark ones. */
  readonly isMask?: true
  /** A mask whose figures show what lies under them in whatever colour they are. */
  readonly isByOpacity?: true
}

export type LeftOut =
  | 'drawingText'
  | 'drawingPictures'
  | 'drawingOtherFiles'
  | 'drawingEffects'
  | 'drawingPatterns'
  | 'drawingGradients'

export interface DrawnFigures {
  readonly figures: readonly Figure[]
  /** What is seen of the drawing when it has a size, in the units of its figures. */
  readonly page: Viewport | null
  readonly leftOut: ReadonlySet<LeftOut>
}

/** Drawings may repeat their parts, and parts of parts: a few lines could ask for billions. Those that paint take the most time. */
const MOST_PAINTED = 30_000
const MOST_READ = 200_000
const DEEPEST = 200
/** In characters: so many nodes would only be refused later. */
const LONGEST_NODES = 3_000_000
/** Of a pattern, as a share of the page: two millimetres of a usual design. */
const SMALLEST_TILE = 0.025
const BLACK: Colour = { hex: '#000000', opacity: 1 }
const USUAL_PAGE = { width: 300, height: 150 }

const BEARS_MARKERS = new Set(['path', 'line', 'polyline', 'polygon'])
const GROUPS = new Set(['g', 'a', 'svg', 'symbol', 'switch', 'use'])
const LEFT_OUT: Record<string, LeftOut> = {
  text: 'drawingText',
  flowRoot: 'drawingText',
  foreignObject: 'drawingText',
  image: 'drawingPictures',
}
/** Fainter things are hardly seen. */
const FAINTEST = 0.05

interface Place {
  readonly transform: Transform
  readonly style: Style
  readonly clips: readonly Clip[]
  readonly within: Size
  readonly opacity: number
  readonly isSoft?: true
  /** The outermost one. */
  readonly layer?: Layer
  /** Of the path that bears the marker which is being read. */
  readonly borne?: Style
  readonly depth: number
}

export function drawnFigures(drawing: DrawingFile): DrawnFigures {
  const { root, elements, rulesFor } = drawing
  const { transform, page, within, pixel } = shownOf(root)
  const leftOut = new Set<LeftOut>()
  let painted = 0
  let read = 0
  let nodesLength = 0

  const referred = (reference: string | undefined): Element | null => {
    const id = /^\s*(?:url\(\s*['"]?)?#([^'")]*)/.exec(reference ?? '')?.[1]
    return (id !== undefined && elements.get(id)) || null
  }

  const ownStyles = new Map<Element, Style>()
  /** Of a clip or mask: it inherits from what it is written in, not from what it clips. */
  function ownStyle(element: Element): Style {
    const known = ownStyles.get(element)
    if (known) return known
    const style = styleOf(element, element.parent ? ownStyle(element.parent) : plainStyle, rulesFor)
    ownStyles.set(element, style)
    return style
  }

  const measured = new Set<Element>()
  /** Nodes are read once, however often they are used. */
  function countNodes(shape: Element) {
    if (measured.has(shape)) return
    measured.add(shape)
    for (const name of ['d', 'points']) nodesLength += shape.attributes.get(name)?.length ?? 0
    if (nodesLength > LONGEST_NODES) throw new EngineError('drawingTooDetailed')
  }

  /** Those that are being read. As in a browser, nothing is painted, clipped or marked by what it is a part of. */
  const open = new Set([root])
  let holdsItself = false
  function whileOpen<Answer>(element: Element, read: () => Answer): Answer {
    open.add(element)
    const answer = read()
    open.delete(element)
    return answer
  }
  const knownClips = new Map<Element, Map<string, Clip>>()
  /** What a clip or mask is at a place: the same each time, so that its areas are worked out once. */
  function clipAt(element: Element, place: Place): Clip {
    const style = ownStyle(element)
    const inside = moved({ ...place, style, opacity: 1, clips: [] }, transformOf(style.transform))
    const key = JSON.stringify([inside.transform, inside.within])
    const known = knownClips.get(element) ?? new Map<string, Clip>()
    knownClips.set(element, known)
    const before = known.get(key)
    if (before) return before
    const children = element.name === 'mask' ? element.children : element.children.filter(isShapeOfClip)
    const figures = whileOpen(element, () =>
      figuresOf(children, { ...inside, clips: clipsOf(style, inside), depth: place.depth + 1 }),
    )
    const isByOpacity = style['mask-type'] === 'alpha' && { isByOpacity: true as const }
    const clip: Clip = { figures, ...(element.name === 'mask' && { isMask: true, ...isByOpacity }) }
    known.set(key, clip)
    return clip
  }

  /** A clip path shows things through its own shapes and those that it uses directly, and through nothing else. */
  function isShapeOfClip(element: Element): boolean {
    const shape = element.name === 'use' ? referred(element.attributes.get('href')) : element
    return shape !== null && (SHAPES.has(shape.name) || shape.name === 'text')
  }

  /** `clipped` is the shape itself, if it's one: some clips are drawn in shares of its box. */
  function clipsOf(style: Style, place: Place, clipped?: Element): readonly Clip[] {
    if (style.filter !== 'none') leftOut.add('drawingEffects')
    const clips = [...place.clips]
    for (const clip of [referred(style['clip-path']), referred(style.mask)]) {
      if ((clip?.name !== 'clipPath' && clip?.name !== 'mask') || open.has(clip)) continue
      const units = clip.attributes.get(clip.name === 'mask' ? 'maskContentUnits' : 'clipPathUnits')
      const isInShares = units === 'objectBoundingBox'
      const path = isInShares && clipped && figurePath(clipped, place.within)
      if (path) clips.push(clipAt(clip, moved(place, boxTransform(path))))
      else if (isInShares) leftOut.add('drawingEffects')
      else clips.push(clipAt(clip, place))
    }
    return [...new Set(clips)]
  }

  function colourOf(name: 'fill' | 'stroke', style: Style, opacity: number, borne?: Style): Colour | null {
    // an arrow in the colour of its line
    const [, theirs] = /^context-(fill|stroke)$/.exec(style[name]) ?? []
    if (theirs) return borne ? colourOf(theirs as 'fill' | 'stroke', borne, opacity) : null
    const paint = paintOf(style[name], style.color, drawing)
    if (paint.kind === 'pattern' && name === 'stroke') leftOut.add('drawingPatterns')
    if (!('hex' in paint)) return null
    if (paint.kind === 'gradient') leftOut.add('drawingGradients')
    const veil = opacity * shareOf(style[`${name}-opacity`])
    const seen = paint.opacity * veil
    const gradient = paint.gradient && { ...paint.gradient, opacity: veil }
    return seen < FAINTEST ? null : { hex: paint.hex, opacity: seen, gradient }
  }

  /** The place inside a picture of its own, which shows nothing beyond its edge. */
  function viewportOf(element: Element, place: Place, size: ReadonlyMap<string, string>): Place {
    const { within } = place
    const view = viewBoxOf(element.attributes.get('viewBox'))
    const port: Viewport = {
      x: (element.name === 'svg' && lengthOf(size.get('x'), within.width)) || 0,
      y: (element.name === 'svg' && lengthOf(size.get('y'), within.height)) || 0,
      width: lengthOf(size.get('width'), within.width) ?? within.width,
      height: lengthOf(size.get('height'), within.height) ?? within.height,
    }
    if (!(port.width > 0 && port.height > 0)) return { ...place, clips: [{ figures: [] }] }
    const inner = view
      ? viewBoxTransform(view, port, element.attributes.get('preserveAspectRatio'))
      : transformMove(port.x, port.y)
    return {
      ...place,
      transform: transformSequence(inner, place.transform),
      clips:
        place.style.overflow === 'visible' ? place.clips : [...place.clips, edgeOf(port, place.transform)],
      within: view ?? port,
    }
  }

  function figuresOf(list: readonly Element[], place: Place): Figure[] {
    return list.flatMap((element) => (element.name === 'symbol' ? [] : figuresIn(element, place)))
  }

  function figuresIn(element: Element, around: Place, size = element.attributes): Figure[] {
    const { name } = element
    const isShape = SHAPES.has(name)
    if (!isShape && !GROUPS.has(name) && !LEFT_OUT[name]) return []
    if (open.has(element)) {
      holdsItself = true
      return []
    }
    if (isShape) painted++
    if (painted > MOST_PAINTED || ++read > MOST_READ || around.depth > DEEPEST)
      throw new EngineError('drawingTooDetailed')
    return whileOpen(element, () => figuresOfOpen(element, around, size))
  }

  function figuresOfOpen(element: Element, around: Place, size: ReadonlyMap<string, string>): Figure[] {
    const { name } = element
    const style = styleOf(element, around.style, rulesFor)
    const opacity = around.opacity * shareOf(style.opacity)
    if (style.display === 'none' || opacity < FAINTEST) return []
    if (LEFT_OUT[name]) {
      if (name === 'image' || hasText(element)) leftOut.add(LEFT_OUT[name])
      return []
    }
    const turned = moved(around, turnOf(element, style, around.within))
    const clips = clipsOf(style, turned, SHAPES.has(name) ? element : undefined)
    const soft = isBlur(referred(style.filter)) && { isSoft: true as const }
    const isShape = SHAPES.has(name)
    const layer = around.layer ?? (!isShape && opacity < 1 ? { opacity } : undefined)
    const place: Place = { ...turned, style, opacity, clips, ...soft, layer, depth: around.depth + 1 }
    if (isShape) {
      if (style.visibility !== 'visible') return []
      countNodes(element)
      const path = figurePath(element, place.within)
      if (!path) return []
      const [fill, stroke] = (['fill', 'stroke'] as const).map((name) =>
        colourOf(name, style, opacity, place.borne),
      )
      const { transform, isSoft } = place
      const own = { path, transform, style: withStrokeWidth(place), fill, stroke }
      const figure = { ...own, opacity, clips, isSoft, layer }
      const isInPixels = stroke && style['vector-effect'] === 'non-scaling-stroke'
      const stroked = isInPixels ? { ...figure, ...pathInPixels(path, transform, pixel) } : figure
      const isApart = fill && stroke && (isInPixels || isStrokeFirst(style))
      const parts = [
        { ...figure, stroke: null },
        { ...stroked, fill: null },
      ]
      const painted = !isApart ? [stroked] : isStrokeFirst(style) ? parts.reverse() : parts
      return [...tilesIn(path, place), ...painted, ...markersOn(name, path, place)]
    }
    if (name === 'use') return figuresUsed(element, place)
    if (name === 'svg' || name === 'symbol')
      return figuresOf(element.children, viewportOf(element, place, size))
    if (name === 'switch') {
      const possible = element.children.filter(
        ({ name, attributes }) => name !== 'foreignObject' && !attributes.get('requiredExtensions'),
      )
      const first = possible.find(isForAnyone) ?? possible[0]
      return first ? figuresIn(first, place) : []
    }
    return figuresOf(element.children, place)
  }

  /** Thread can't show what is repeated so closely. */
  const isTexture = (tile: Viewport, { a, b, c, d }: Transform) =>
    Math.max(tile.width, tile.height) * Math.sqrt(Math.abs(a * d - b * c)) <
    SMALLEST_TILE * Math.max(within.width, within.height)

  /** What a pattern paints within a path. */
  function tilesIn(path: Path2D, place: Place): Figure[] {
    const { style, transform } = place
    const pattern = referred(style.fill)
    if (pattern?.name !== 'pattern' || open.has(pattern)) return []
    const [minX, minY, maxX, maxY] = path.computeTightBounds()
    const tiles = patternTiles(pattern, { minX, minY, maxX, maxY }, drawing)
    if (!tiles || isTexture(tiles.port, transform)) {
      leftOut.add('drawingPatterns')
      return []
    }
    const { content, port, places, inner } = tiles
    const shown = { ...plainStyle, 'clip-rule': style['fill-rule'] }
    const figure = { path, transform, style: shown, fill: BLACK, stroke: null, opacity: 1, clips: [] }
    const clips = [...place.clips, { figures: [figure] }]
    const opacity = place.opacity * shareOf(style['fill-opacity'])
    const inside = { ...place, style: ownStyle(pattern), opacity, within: port, depth: place.depth + 1 }
    const drawn = whileOpen(pattern, () =>
      places.map((tile) => {
        const onPage = transformSequence(tile, transform)
        const own = { transform: transformSequence(inner, onPage), clips: [...clips, edgeOf(port, onPage)] }
        return { figures: figuresOf(content, { ...inside, ...own }), transform: onPage }
      }),
    )
    return acrossTiles(drawn, port, clips)
  }

  /** Arrows and the like, which lie on the path that bears them. */
  function markersOn(shape: string, path: Path2D, place: Place): Figure[] {
    const markers = new Map(
      MARKERS.map((name) => [name, referred(place.style[name] || place.style.marker)] as const),
    )
    if (!BEARS_MARKERS.has(shape) || ![...markers.values()].some((marker) => marker?.name === 'marker'))
      return []
    return markerPlaces(path).flatMap(({ marker: name, at, direction }) => {
      const marker = markers.get(name)
      if (marker?.name !== 'marker' || open.has(marker)) return []
      if (++painted > MOST_PAINTED || place.depth > DEEPEST) throw new EngineError('drawingTooDetailed')
      const { attributes } = marker
      const length = (key: string, usual: number) => lengthOf(attributes.get(key), usual) ?? usual
      const view = viewBoxOf(attributes.get('viewBox'))
      const port = { x: 0, y: 0, width: length('markerWidth', 3), height: length('markerHeight', 3) }
      if (!(port.width > 0 && port.height > 0)) return []
      const inner = view
        ? viewBoxTransform(view, port, attributes.get('preserveAspectRatio'))
        : transformMove(0, 0)
      const { x, y } = pointTransformed({ x: length('refX', 0), y: length('refY', 0) }, inner)
      const orient = attributes.get('orient') ?? '0'
      const isTurnedBack = orient === 'auto-start-reverse' && name === 'marker-start'
      const angle = orient.startsWith('auto')
        ? direction + (isTurnedBack ? 180 : 0)
        : Number.parseFloat(orient)
      const isScaled = attributes.get('markerUnits') !== 'userSpaceOnUse'
      const size = isScaled ? (lengthOf(place.style['stroke-width'], place.within.width) ?? 1) : 1
      const transform = transformSequence(
        transformMove(-x, -y),
        transformScale(size, size),
        transformRotation(angle || 0),
        transformMove(at.x, at.y),
        place.transform,
      )
      const style = ownStyle(marker)
      const clips = style.overflow === 'visible' ? place.clips : [...place.clips, edgeOf(port, transform)]
      const borne = place.style
      const inside = { ...place, transform: transformSequence(inner, transform), style, clips, borne }
      return whileOpen(marker, () =>
        figuresOf(marker.children, { ...inside, within: view ?? port, depth: place.depth + 1 }),
      )
    })
  }

  function figuresUsed(use: Element, place: Place): Figure[] {
    const reference = use.attributes.get('href')
    const used = referred(reference)
    if (!used) {
      if (reference && !reference.startsWith('#')) leftOut.add('drawingOtherFiles')
      return []
    }
    const { within } = place
    const x = lengthOf(use.attributes.get('x'), within.width) ?? 0
    const y = lengthOf(use.attributes.get('y'), within.height) ?? 0
    const size = new Map([...used.attributes, ...use.attributes])
    for (const key of ['x', 'y']) size.set(key, used.attributes.get(key) ?? '0')
    return figuresIn(used, moved(place, transformMove(x, y)), size)
  }

  const style = styleOf(root, plainStyle, rulesFor)
  const edge = page && edgeOf(page, transformMove(0, 0))
  const clips = edge ? [edge] : []
  const figures = figuresOf(root.children, { transform, style, clips, within, opacity: 1, depth: 0 })
  // nothing is drawn but parts without an end
  if (holdsItself && figures.length === 0) throw new EngineError('drawingTooDetailed')
  if (!page || !isMostlyOutside(figures, page)) return { figures, page, leftOut }
  // nobody would miss what lies beside a drawing, but here that is the drawing
  const whole = figures.map((figure) => ({ ...figure, clips: figure.clips.filter((clip) => clip !== edge) }))
  return { figures: whole, page: null, leftOut }
}

/** What a browser shows of a drawing. It keeps the units of its view box, however large it is shown. */
function shownOf({ attributes }: Element) {
  const view = viewBoxOf(attributes.get('viewBox'))
  const [width, height] = ['width', 'height'].map((name) => {
    const size = attributes.get(name)
    return size?.includes('%') ? null : lengthOf(size, 0)
  })
  const port = width && height && width > 0 && height > 0 ? { x: 0, y: 0, width, height } : null
  if (!view || !port)
    return {
      transform: transformMove(0, 0),
      page: view ?? port,
      within: view ?? port ?? USUAL_PAGE,
      pixel: 1,
    }
  // a page of another shape than the view box shows more than that, or stretches it
  const { a, d, e, f } = viewBoxTransform(view, port, attributes.get('preserveAspectRatio'))
  const page = { x: -e / a, y: -f / a, width: width! / a, height: height! / a }
  return { transform: transformScale(1, d / a), page, within: view, pixel: 1 / a }
}

/** A stroke that is as wide on the screen however its path is scaled: it's drawn there, and the path with it. */
function pathInPixels(path: Path2D, transform: Transform, pixel: number) {
  const { a, b, c, d, e, f } = transformSequence(transform, transformScale(1 / pixel, 1 / pixel))
  const onScreen = new Path2D()
  onScreen.addPath(path, { a, b, c, d, e, f })
  return { path: onScreen, transform: transformScale(pixel, pixel) }
}

/** Programs leave empty texts behind. */
const hasText = ({ text, children }: Element): boolean => text !== '' || children.some(hasText)

/** Of the versions in several languages, browsers show the English one or the one without a language to most. */
const isForAnyone = ({ attributes }: Element): boolean =>
  /^\s*$|\ben\b/i.test(attributes.get('systemLanguage') ?? '')

/** The width in numbers, whatever it is written in. */
function withStrokeWidth({ style, within }: Place): Style {
  const diagonal = Math.hypot(within.width, within.height) / Math.SQRT2
  return { ...style, 'stroke-width': String(lengthOf(style['stroke-width'], diagonal) ?? 1) }
}

/** The fill then covers the inner half of the stroke. */
const isStrokeFirst = (style: Style): boolean => /^(markers )?stroke/.test(style['paint-order'])

/** Whether an effect ends in a blur. Others only add a shadow to what is drawn. */
const isBlur = (filter: Element | null): boolean =>
  filter?.children.findLast(({ name }) => name.startsWith('fe'))?.name === 'feGaussianBlur'

/** From shares of a path's box to its units. */
function boxTransform(path: Path2D): Transform {
  const [left, top, right, bottom] = path.computeTightBounds()
  return { a: right - left, b: 0, c: 0, d: bottom - top, e: left, f: top }
}

const moved = (place: Place, by: Transform): Place => ({
  ...place,
  transform: transformSequence(by, place.transform),
})

function edgeOf({ x, y, width, height }: Viewport, transform: Transform): Clip {
  const path = new Path2D()
  path.rect(x, y, width, height)
  return {
    figures: [{ path, transform, style: plainStyle, fill: BLACK, stroke: null, opacity: 1, clips: [] }],
  }
}
