// The elements of an XML file. Nothing that the file refers to is ever read, and entities that it defines stay as they are.
import { SaxesParser } from 'saxes'
import { EngineError } from '../../protocol/engine-error'

export interface Element {
  /** Without the prefix of a name space. */
  readonly name: string
  readonly attributes: ReadonlyMap<string, string>
  readonly children: readonly Element[]
  readonly parent: Element | null
  readonly text: string
}

interface OpenElement extends Element {
  readonly children: Element[]
  text: string
}

/** Drawings are far smaller; larger files are made to keep a program busy. */
const MOST_ELEMENTS = 100_000
const DEEPEST = 1000
const MOST_MISTAKES = 5000

/** The outermost element; null when the text is no XML. What comes after the first mistake is left out. */
export function xmlTree(text: string): Element | null {
  const parser = new SaxesParser()
  let root: Element | null = null
  let open: OpenElement | null = null
  let count = 0
  let depth = 0
  let mistakes = 0
  parser.on('opentag', ({ name, attributes }) => {
    if (++count > MOST_ELEMENTS || ++depth > DEEPEST) throw new EngineError('drawingTooDetailed')
    const element: OpenElement = {
      name: localName(name),
      attributes: new Map(Object.entries(attributes).map(([key, value]) => [localName(key), value])),
      children: [],
      parent: open,
      text: '',
    }
    open?.children.push(element)
    root ??= element
    open = element
  })
  parser.on('closetag', () => {
    depth--
    open = (open?.parent as OpenElement | null) ?? null
  })
  const addText = (part: string) => {
    if (open?.name === 'style') open.text += part
  }
  parser.on('text', addText)
  parser.on('cdata', addText)
  // most programs forgive an unknown entity or a missing name space, and so do their users
  parser.on('error', () => {
    if (++mistakes > MOST_MISTAKES) throw new EngineError('drawingDamaged')
  })
  parser.write(text).close()
  return root
}

const localName = (name: string): string => name.slice(name.indexOf(':') + 1)
