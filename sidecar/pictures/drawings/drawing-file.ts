import { remembered } from '../../../src/shared/remembered'
import { EngineError } from '../../protocol/engine-error'
import { type Declarations, isForScreen, styleRules } from './style-rules'
import { plainStyle, type Style, styleOf } from './styles'
import { type Element, xmlTree } from './xml-tree'

/** An SVG file, and where its parts find one another. */
export interface DrawingFile {
  readonly root: Element
  /** By their ids. */
  readonly elements: ReadonlyMap<string, Element>
  readonly rulesFor: (element: Element) => readonly Declarations[]
  /** What "#leaf" and "url(#leaf)" mean. */
  readonly referred: (reference: string | undefined) => Element | null
  /** The style of an element where it is written, wherever else it may be used. */
  readonly ownStyle: (element: Element) => Style
}

const REFERENCE = /^\s*(?:url\(\s*['"]?)?#([^'")]*)/

export function openDrawing(text: string): DrawingFile {
  const { root, isWhole } = xmlTree(text)
  if (root?.name !== 'svg') throw new EngineError('drawingDamaged')
  // parts may be missing, and nobody could tell which
  if (!isWhole) throw new EngineError('fileCutShort')
  const elements = new Map<string, Element>()
  const sheets: string[] = []
  const open: Element[] = [root]
  for (let element = open.pop(); element; element = open.pop()) {
    const id = element.attributes.get('id')
    if (id) elements.set(id, element)
    if (element.name === 'style' && isForScreen(element.attributes.get('media') ?? ''))
      sheets.push(element.text)
    for (const child of element.children) open.push(child)
  }
  const rulesFor = remembered(styleRules(sheets))
  const ownStyle: DrawingFile['ownStyle'] = remembered((element) =>
    styleOf(element, element.parent ? ownStyle(element.parent) : plainStyle, rulesFor),
  )
  const referred = (reference = '') => elements.get(REFERENCE.exec(reference)?.[1] ?? '') ?? null
  return { root, elements, rulesFor, referred, ownStyle }
}
