// The rules of a drawing's own style sheets: which declarations hold for an element.
import { remembered } from '../../../src/shared/remembered'
import { EngineError } from '../../protocol/engine-error'
import type { Element } from './xml-tree'

export type Declarations = ReadonlyMap<string, string>

interface Rule {
  /** What the element, and those round it from the outermost on, have to be. */
  readonly selector: readonly Simple[]
  readonly weight: number
  readonly declarations: Declarations
}

interface Simple {
  readonly name: string | null
  readonly id: string | null
  readonly classes: readonly string[]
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
    found.set(part.slice(0, colon).trim().toLowerCase(), value.replace(IMPORTANT, '').trim())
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
  // by what the element itself has to be, so that large sheets stay quick
  const rules = new Map<string, Rule[]>()
  for (const [selectors, body] of sheets.flatMap(rulesIn)) {
    const { usual, important } = declarationsOf(body)
    for (const text of selectors.split(',')) {
      const selector = text
        .trim()
        .split(/[\s>]+/)
        .map(simpleSelector)
      if (selector.includes(null)) continue
      const known = selector as Simple[]
      const key = keyOf(known[known.length - 1])
      const weight = known.reduce(
        (sum, { name, id, classes }) => sum + (id ? 10_000 : 0) + 100 * classes.length + (name ? 1 : 0),
        0,
      )
      const others = rules.get(key) ?? []
      others.push({ selector: known, weight, declarations: usual })
      if (important.size)
        others.push({ selector: known, weight: weight + IMPORTANT_WEIGHT, declarations: important })
      rules.set(key, others)
    }
  }
  let looked = 0
  return (element) => {
    const keys = [
      `#${element.attributes.get('id')}`,
      ...[...classesOf(element)].map((name) => `.${name}`),
      element.name,
      '*',
    ]
    const candidates = keys.flatMap((key) => rules.get(key) ?? [])
    looked += candidates.length
    if (looked > MOST_LOOKED_AT) throw new EngineError('drawingTooDetailed')
    const own = declarationsOf(element.attributes.get('style') ?? '')
    return [
      ...candidates.filter(({ selector }) => matches(selector, element)),
      { weight: OWN_WEIGHT, declarations: own.usual },
      { weight: OWN_WEIGHT + IMPORTANT_WEIGHT, declarations: own.important },
    ]
      .sort((a, b) => a.weight - b.weight)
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

/** Names may have letters of any language. */
const NAME = '[\\w\\u0080-\\uffff-]+'
const SIMPLE = new RegExp(`^(\\*|${NAME})?([.#]${NAME})*$`)
const ELEMENT = new RegExp(`^${NAME}`)
const ID = new RegExp(`#(${NAME})`)
const CLASS = new RegExp(`\\.(${NAME})`, 'g')

/** Null for a selector with conditions that are not understood. */
function simpleSelector(text: string): Simple | null {
  if (!SIMPLE.test(text) || !text) return null
  const name = ELEMENT.exec(text)?.[0] ?? null
  const id = ID.exec(text)?.[1] ?? null
  return { name, id, classes: [...text.matchAll(CLASS)].map(([, one]) => one) }
}

const keyOf = ({ name, id, classes }: Simple): string =>
  id ? `#${id}` : classes[0] ? `.${classes[0]}` : (name ?? '*')

const classesOf = remembered(
  ({ attributes }: Element) => new Set(attributes.get('class')?.trim().split(/\s+/)),
)

function matches(selector: readonly Simple[], element: Element): boolean {
  const isOne = ({ name, id, classes }: Simple, one: Element) =>
    (!name || name === one.name) &&
    (!id || id === one.attributes.get('id')) &&
    classes.every((each) => classesOf(one).has(each))
  if (!isOne(selector[selector.length - 1], element)) return false
  let wanted = selector.length - 2
  for (let around = element.parent; around && wanted >= 0; around = around.parent) {
    if (isOne(selector[wanted], around)) wanted--
  }
  return wanted < 0
}
