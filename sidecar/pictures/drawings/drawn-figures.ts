// Everything that a drawing paints, in its order, wherever in the file it is written.
import { transformMove } from '../../../src/shared/geometry/transform'
import { EngineError } from '../../protocol/engine-error'
import { clipsOf } from './clips'
import type { DrawingFile } from './drawing-file'
import { edgeClip, type Figure } from './figure'
import { SHAPES } from './figure-path'
import { lengthOf, shareOf } from './lengths'
import { isMostlyOutside, shownPage } from './page-edge'
import { type Place, placeInPort, placeMoved } from './place'
import { type LeftOut, Reading } from './reading'
import { FAINTEST, shapeFigures } from './shape-figures'
import { styleOf } from './styles'
import type { Viewport } from './transforms'
import { turnOf } from './turns'
import type { Element } from './xml-tree'

export interface DrawnFigures {
  readonly figures: readonly Figure[]
  /** What is seen of the drawing when it has a size, in the units of its figures. */
  readonly page: Viewport | null
  readonly leftOut: ReadonlySet<LeftOut>
}

const GROUPS = new Set(['g', 'a', 'svg', 'symbol', 'switch', 'use'])
const LEFT_OUT = new Map<string, LeftOut>([
  ['text', 'drawingText'],
  ['flowRoot', 'drawingText'],
  ['foreignObject', 'drawingText'],
  ['image', 'drawingPictures'],
])

export function drawnFigures(drawing: DrawingFile): DrawnFigures {
  const { root } = drawing
  const shown = shownPage(root)
  const { transform, page, within } = shown
  const reading = new Reading(drawing, shown, figuresOf)
  const edge = page && edgeClip(page, transformMove(0, 0))
  const clips = edge ? [edge] : []
  const place = { transform, style: drawing.ownStyle(root), clips, within, opacity: 1, depth: 0 }
  const figures = reading.inside(root, place, (inside) => figuresOf(root.children, inside, reading))
  // nothing is drawn but parts without an end
  if (reading.holdsItself && figures.length === 0) throw new EngineError('drawingTooDetailed')
  if (!page || !isMostlyOutside(figures, page)) return { figures, page, leftOut: reading.leftOut }
  // nobody would miss what lies beside a drawing, but here that is the drawing
  const whole = figures.map((figure) => ({ ...figure, clips: figure.clips.filter((clip) => clip !== edge) }))
  return { figures: whole, page: null, leftOut: reading.leftOut }
}

/** A symbol is seen only where it is used. */
const figuresOf = (elements: readonly Element[], place: Place, reading: Reading): Figure[] =>
  elements.flatMap((element) => (element.name === 'symbol' ? [] : figuresIn(element, place, reading)))

/** `use` is there when another element draws this one again. */
function figuresIn(element: Element, around: Place, reading: Reading, use?: Element): Figure[] {
  const { name } = element
  if (!SHAPES.has(name) && !GROUPS.has(name) && !LEFT_OUT.has(name)) return []
  if (reading.open.has(element)) {
    reading.holdsItself = true
    return []
  }
  return reading.inside(element, around, (inside) => {
    const style = styleOf(element, around.style, reading.drawing.rulesFor)
    const opacity = around.opacity * shareOf(style.opacity)
    if (style.display === 'none' || opacity < FAINTEST) return []
    const leftOut = LEFT_OUT.get(name)
    if (leftOut) {
      if (name === 'image' || hasText(element)) reading.leftOut.add(leftOut)
      return []
    }
    const turned = { ...placeMoved(inside, turnOf(element, style, around.within)), style }
    const clips = clipsOf(element, turned, reading)
    const soft = isBlur(reading.drawing.referred(style.filter)) && { isSoft: true as const }
    if (SHAPES.has(name)) return shapeFigures(element, { ...turned, opacity, clips, ...soft }, reading)
    const layer = around.layer ?? (opacity < 1 ? { opacity } : undefined)
    return groupFigures(element, { ...turned, opacity, clips, ...soft, layer }, reading, use)
  })
}

function groupFigures(group: Element, place: Place, reading: Reading, use?: Element): Figure[] {
  const { name, children } = group
  if (name === 'use') return figuresUsed(group, place, reading)
  if (name === 'switch') {
    const possible = children.filter(
      ({ name, attributes }) => name !== 'foreignObject' && !attributes.get('requiredExtensions'),
    )
    const first = possible.find(isForAnyone) ?? possible[0]
    return first ? figuresIn(first, place, reading) : []
  }
  const isPicture = name === 'svg' || name === 'symbol'
  return figuresOf(children, isPicture ? placeInPicture(group, place, use) : place, reading)
}

function figuresUsed(use: Element, place: Place, reading: Reading): Figure[] {
  const { attributes } = use
  const reference = attributes.get('href')
  const used = reading.drawing.referred(reference)
  if (!used) {
    if (reference && !reference.startsWith('#')) reading.leftOut.add('drawingOtherFiles')
    return []
  }
  const x = lengthOf(attributes.get('x'), place.within.width) ?? 0
  const y = lengthOf(attributes.get('y'), place.within.height) ?? 0
  return figuresIn(used, placeMoved(place, transformMove(x, y)), reading, use)
}

/** Whoever uses a picture or symbol may tell how large it is drawn. */
function placeInPicture(picture: Element, place: Place, use = picture): Place {
  const { name, attributes } = picture
  const start = (key: 'x' | 'y', whole: number) =>
    (name === 'svg' && lengthOf(attributes.get(key), whole)) || 0
  const size = (key: 'width' | 'height') =>
    lengthOf(use.attributes.get(key) ?? attributes.get(key), place.within[key]) ?? place.within[key]
  const [width, height] = [size('width'), size('height')]
  if (!(width > 0 && height > 0)) return { ...place, clips: [{ figures: [] }] }
  const port = { x: start('x', place.within.width), y: start('y', place.within.height), width, height }
  return placeInPort(place, port, picture)
}

/** Programs leave empty texts behind. */
const hasText = ({ text, children }: Element): boolean => text !== '' || children.some(hasText)

/** Of the versions in several languages, browsers show the English one or the one without a language to most. */
const isForAnyone = ({ attributes }: Element): boolean =>
  /^\s*$|\ben\b/i.test(attributes.get('systemLanguage') ?? '')

/** Whether an effect ends in a blur. Others only add a shadow to what is drawn. */
const isBlur = (filter: Element | null): boolean =>
  filter?.children.findLast(({ name }) => name.startsWith('fe'))?.name === 'feGaussianBlur'
