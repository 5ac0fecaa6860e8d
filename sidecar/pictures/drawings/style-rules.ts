// The rules of a drawing's own style sheets: which declarations hold for an element.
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

export function declarationsOf(text: string): Declarations {
  const found = new Map<string, string>()
  for (const part of text.split(';')) {
    const colon = part.indexOf(':')
    if (colon < 0) continue
    const value = part.slice(colon + 1).replace(/!\s*important/i, '')
    found.set(part.slice(0, colon).trim().toLowerCase(), value.trim())
  }
  return found
}

/** The declarations that a style sheet has for an element, the strongest last. */
export function styleRules(sheets: readonly string[]): (element: Element) => readonly Declarations[] {
  // by what the element itself has to be, so that large sheets stay quick
  const rules = new Map<string, Rule[]>()
  for (const [, selectors, body] of sheets.flatMap((sheet) => [
    ...withoutAtRules(sheet).matchAll(/([^{}]+)\{([^{}]*)\}/g),
  ])) {
    const declarations = declarationsOf(body)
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
      rules.set(key, [...(rules.get(key) ?? []), { selector: known, weight, declarations }])
    }
  }
  if (rules.size === 0) return () => []
  return (element) => {
    const keys = [
      `#${element.attributes.get('id')}`,
      ...classesOf(element).map((name) => `.${name}`),
      element.name,
      '*',
    ]
    return keys
      .flatMap((key) => rules.get(key) ?? [])
      .filter(({ selector }) => matches(selector, element))
      .sort((a, b) => a.weight - b.weight)
      .map(({ declarations }) => declarations)
  }
}

/** Rules for other media, fonts and other files have no say here. */
const withoutAtRules = (sheet: string): string =>
  sheet
    .replace(/\/\*[\s\S]*?\*\//g, '')
    .replace(/@[^{};]*;/g, '')
    .replace(/@[^{}]*\{(?:[^{}]*\{[^{}]*\})*[^{}]*\}/g, '')

/** Null for a selector with conditions that are not understood. */
function simpleSelector(text: string): Simple | null {
  if (!/^(\*|[\w-]+)?([.#][\w-]+)*$/.test(text) || !text) return null
  const name = /^[\w-]+/.exec(text)?.[0] ?? null
  const id = /#([\w-]+)/.exec(text)?.[1] ?? null
  return { name, id, classes: [...text.matchAll(/\.([\w-]+)/g)].map(([, one]) => one) }
}

const keyOf = ({ name, id, classes }: Simple): string =>
  id ? `#${id}` : classes[0] ? `.${classes[0]}` : (name ?? '*')

const classesOf = ({ attributes }: Element): string[] => attributes.get('class')?.trim().split(/\s+/) ?? []

function matches(selector: readonly Simple[], element: Element): boolean {
  const isOne = ({ name, id, classes }: Simple, one: Element) =>
    (!name || name === one.name) &&
    (!id || id === one.attributes.get('id')) &&
    classes.every((each) => classesOf(one).includes(each))
  if (!isOne(selector[selector.length - 1], element)) return false
  let wanted = selector.length - 2
  for (let around = element.parent; around && wanted >= 0; around = around.parent) {
    if (isOne(selector[wanted], around)) wanted--
  }
  return wanted < 0
}
