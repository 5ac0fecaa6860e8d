// How an element is painted: by its own attributes, the style sheets, and what it inherits.
import type { Declarations } from './style-rules'
import { isPaint } from './written-colours'
import type { Element } from './xml-tree'

/** Properties that hold for everything inside an element, and what they are without any word. */
const inherited = {
  fill: '#000000',
  'fill-rule': 'nonzero',
  'fill-opacity': '1',
  stroke: 'none',
  'stroke-width': '1',
  'stroke-opacity': '1',
  'stroke-linecap': 'butt',
  'stroke-linejoin': 'miter',
  'stroke-miterlimit': '4',
  'stroke-dasharray': 'none',
  'stroke-dashoffset': '0',
  'paint-order': 'normal',
  'clip-rule': 'nonzero',
  color: '#000000',
  visibility: 'visible',
  marker: 'none',
  'marker-start': '',
  'marker-mid': '',
  'marker-end': '',
}
/** Those that hold for the element itself. */
const own = {
  display: 'inline',
  opacity: '1',
  'clip-path': 'none',
  mask: 'none',
  'mask-type': 'luminance',
  filter: 'none',
  overflow: 'hidden',
  'vector-effect': 'none',
  'stop-color': '#000000',
  'stop-opacity': '1',
  transform: '',
  'transform-origin': '',
  'transform-box': 'view-box',
}

/** No paint and no transform takes so many characters; whoever writes more has the engine search for long. */
const LONGEST_VALUE = 2000

/** Programs write a colour twice, the second time in words that not every viewer knows. */
const PAINTS = new Set(['fill', 'stroke', 'color', 'stop-color'])

type Name = keyof typeof inherited | keyof typeof own
export type Style = Readonly<Record<Name, string>>

export const plainStyle: Style = { ...inherited, ...own }

export function styleOf(
  element: Element,
  around: Style,
  rulesFor: (element: Element) => readonly Declarations[],
): Style {
  const style: Record<Name, string> = { ...around, ...own }
  for (const source of [element.attributes, ...rulesFor(element)]) {
    for (const [name, written] of source) {
      const value = Object.hasOwn(style, name) && written.trim()
      if (!value || value === 'inherit' || value.length > LONGEST_VALUE) continue
      if (!PAINTS.has(name) || isPaint(value)) style[name as Name] = value
    }
  }
  return style
}
