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
  'mix-blend-mode': 'normal',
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
export type Style = Readonly<Record<Name, string>> & {
  /** What the drawing has named, like "--brand", for itself and all inside. */
  readonly variables: ReadonlyMap<string, string>
}

const usual = { ...inherited, ...own }
export const plainStyle: Style = { ...usual, variables: new Map() }

export function styleOf(
  element: Element,
  around: Style,
  rulesFor: (element: Element) => readonly Declarations[],
): Style {
  const sources = [element.attributes, ...rulesFor(element)]
  const named = sources.flatMap((source) => [...source].filter(([name]) => name.startsWith('--')))
  const variables = named.length ? new Map([...around.variables, ...named]) : around.variables
  const style = { ...around, ...own, variables }
  for (const source of sources) {
    for (const [name, written] of source) {
      if (!Object.hasOwn(usual, name)) continue
      const value = withoutVariables(written, variables).trim()
      if (!value || value === 'inherit' || value.length > LONGEST_VALUE) continue
      if (!PAINTS.has(name) || isPaint(value)) style[name as Name] = value
    }
  }
  return style
}

/** The innermost first; what stands after the comma holds where the name has no value. */
const VARIABLE = /var\(\s*(--[^\s,()]+)\s*(?:,((?:[^()]|\([^()]*\))*))?\)/g
/** Variables may be made of others, and of themselves. */
const MOST_STEPS = 10

/** Nothing when a variable has no value: pages that show the drawing may set it. */
function withoutVariables(written: string, variables: Style['variables']): string {
  let value = written
  for (let step = 0; value.includes('var('); step++) {
    if (step === MOST_STEPS || value.length > LONGEST_VALUE) return ''
    let isWhole = true
    const next = value.replace(VARIABLE, (_, name: string, otherwise?: string) => {
      const found = variables.get(name) ?? otherwise
      isWhole &&= found !== undefined
      return found ?? ''
    })
    if (!isWhole || next === value) return ''
    value = next
  }
  return value
}
