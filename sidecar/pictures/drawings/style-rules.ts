// The rules of a drawing's own style sheets: which declarations hold for an element.
import { EngineError } from '../../protocol/engine-error'
import { type Selector, selectorKeys, selectorOf, selects } from './selectors'
import type { Element } from './xml-tree'

export type Declarations = ReadonlyMap<string, string>

interface Rule {
  readonly selector: Selector
  readonly weight: number
  /** Of two that weigh the same, the later one wins. */
  readonly order: number
  readonly declarations: Declarations
}

const IMPORTANT = /!\s*important\s*$/i

/** Those that are important have a say of their own. */
function declarationsOf(text: string): { readonly usual: Declarations; readonly important: Declarations } {
  const usual = new Map<string, string>()
  const important = new Map<string, string>()
  for (const part of text.split(';')) {
    const colon = part.indexOf(':')
    if (colon < 0) continue
    const value = part.slice(colon + 1)
    const found = IMPORTANT.test(value) ? important : usual
    const name = part.slice(0, colon).trim()
    found.set(name.startsWith('--') ? name : name.toLowerCase(), value.replace(IMPORTANT, '').trim())
  }
  return { usual, important }
}

/** More than any selector has. */
const OWN_WEIGHT = 1e9
const IMPORTANT_WEIGHT = 1e12

/** Of all rules for all elements. */
const MOST_LOOKED_AT = 500_000

/** The declarations that hold for an element, those of its own style among them, the strongest last. */
export function styleRules(sheets: readonly string[]): (element: Element) => readonly Declarations[] {
  const rules = new Map<string, Rule[]>()
  let order = 0
  for (const [selectors, body] of sheets.flatMap(rulesIn)) {
    const { usual, important } = declarationsOf(body)
    for (const text of selectors.split(',')) {
      const selector = selectorOf(text)
      if (!selector) continue
      const { key, weight } = selector
      const others = rules.get(key) ?? []
      others.push({ selector, weight, order, declarations: usual })
      if (important.size)
        others.push({ selector, weight: weight + IMPORTANT_WEIGHT, order, declarations: important })
      rules.set(key, others)
      order++
    }
  }
  let looked = 0
  return (element) => {
    const candidates = selectorKeys(element).flatMap((key) => rules.get(key) ?? [])
    looked += candidates.length
    if (looked > MOST_LOOKED_AT) throw new EngineError('drawingTooDetailed')
    const own = declarationsOf(element.attributes.get('style') ?? '')
    return [
      ...candidates.filter(({ selector }) => selects(selector, element)),
      { weight: OWN_WEIGHT, order, declarations: own.usual },
      { weight: OWN_WEIGHT + IMPORTANT_WEIGHT, order, declarations: own.important },
    ]
      .sort((a, b) => a.weight - b.weight || a.order - b.order)
      .map(({ declarations }) => declarations)
  }
}

/** Whether a sheet, or a part of one, holds for a picture on a bright screen of any size. */
export const isForScreen = (media: string): boolean =>
  media.split(',').some((query) => {
    const [kind, ...conditions] = query
      .trim()
      .toLowerCase()
      .replace(/^only\s+/, '')
      .split(/\s+and\s+/)
    return (
      (/^(all|screen)?$/.test(kind) || isBright(kind)) && conditions.every((condition) => isBright(condition))
    )
  })

const isBright = (condition: string): boolean =>
  /^\(\s*prefers-color-scheme\s*:\s*light\s*\)$/.test(condition)

/** The selectors and the declarations of each rule. Those for other media, fonts and other files have no say here. */
function rulesIn(sheet: string): [selectors: string, declarations: string][] {
  const rules: [string, string][] = []
  /** What stands before each bracket that is still open. */
  const open: string[] = []
  let text = ''
  for (const part of withoutComments(sheet).split(/([{};])/)) {
    if (part === '{') {
      open.push(text.trim())
      text = ''
    } else if (part === '}') {
      const selectors = open.pop()
      const isHeld = open.every((around) => /^@media\b/i.test(around) && isForScreen(around.slice(6)))
      if (selectors && isHeld && !selectors.startsWith('@')) rules.push([selectors, text])
      text = ''
    } else if (part === ';' && open.length === 0) text = ''
    else text += part
  }
  return rules
}

function withoutComments(sheet: string): string {
  const kept: string[] = []
  for (let at = 0; at < sheet.length; ) {
    const start = sheet.indexOf('/*', at)
    kept.push(sheet.slice(at, start < 0 ? undefined : start))
    const end = start < 0 ? -1 : sheet.indexOf('*/', start + 2)
    if (end < 0) break
    at = end + 2
  }
  return kept.join('')
}
