// The elements of an XML file. Nothing that the file refers to is ever read.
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

interface XmlTree {
  /** The outermost element; null when the text is no XML. */
  readonly root: Element | null
  /** Whether the text goes on to the end of that element. */
  readonly isWhole: boolean
}

export function xmlTree(text: string): XmlTree {
  const parser = new SaxesParser()
  let root: Element | null = null
  let open: OpenElement | null = null
  let count = 0
  let depth = 0
  let isWhole = false
  let mistakes = 0
  parser.on('opentag', ({ name, attributes }) => {
    if (++count > MOST_ELEMENTS || ++depth > DEEPEST) throw new EngineError('drawingTooDetailed')
    const element: OpenElement = {
      name: localName(name),
      attributes: ownAttributes(attributes),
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
    isWhole ||= open === root
    open = (open?.parent as OpenElement | null) ?? null
  })
  const addText = (part: string) => {
    if (open && (open.name === 'style' || part.trim())) open.text += part
  }
  parser.on('text', addText)
  parser.on('cdata', addText)
  // most programs forgive an unknown entity or a missing name space, and so do their users
  parser.on('error', () => {
    if (++mistakes > MOST_MISTAKES) throw new EngineError('drawingDamaged')
  })
  parser.write(withPlainReferences(text)).close()
  return { root, isWhole }
}

const localName = (name: string): string => name.slice(name.indexOf(':') + 1)

/** Programs add notes of their own, which have a prefix and often the name of a true attribute. Only references are written with one, too. */
function ownAttributes(written: Readonly<Record<string, string>>): Map<string, string> {
  const entries = Object.entries(written)
  const references = entries
    .filter(([key]) => /:href$/.test(key))
    .map(([, value]) => ['href', value] as const)
  return new Map([...references, ...entries.filter(([key]) => !key.includes(':'))])
}

const ENTITY = /<!ENTITY\s+([\w:.-]+)\s+(?:"([^"]*)"|'([^']*)')/g
const REFERENCE = /&(#?[\w:.-]*)(;?)/g
/** In characters. A few short entities could stand for any amount of text. */
const LONGEST_ENTITIES = 16_000_000

/** Entities that the file defines are put in as plain text: some programs keep their styles there. An "&" that begins none is a sign like others. */
function withPlainReferences(text: string): string {
  const entities = new Map(
    [...text.matchAll(ENTITY)].map(([, name, value, other]) => [name, asPlainText(value ?? other)]),
  )
  let length = 0
  return text.replace(REFERENCE, (reference, name: string, end: string) => {
    if (!end) return `&amp;${name}`
    const value = entities.get(name)
    length += value?.length ?? 0
    if (length > LONGEST_ENTITIES) throw new EngineError('drawingTooDetailed')
    return value ?? reference
  })
}

const asPlainText = (text: string): string => text.replace(/[&<"']/g, (sign) => `&#${sign.charCodeAt(0)};`)
