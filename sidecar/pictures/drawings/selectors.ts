// Which elements a rule of a style sheet is for.
import { remembered } from '../../../src/shared/remembered'
import type { Element } from './xml-tree'

type Condition = (element: Element) => boolean

interface Link {
  readonly conditions: Condition[]
  /** Where the element of the link before it stands. */
  readonly before: 'parent' | 'neighbour'
}

export interface Selector {
  /** Each chain lies somewhere inside the one before it. */
  readonly chains: readonly (readonly Link[])[]
  /** The heavier selector wins. */
  readonly weight: number
  /** One of the `selectorKeys` of each element that it's for. */
  readonly key: string
}

/** Names may have letters of any language. */
const NAME = '[\\w\\u0080-\\uffff-]+'

const classesOf = remembered(
  ({ attributes }: Element) => new Set(attributes.get('class')?.trim().split(/\s+/)),
)

const placesOf = remembered(
  ({ children }: Element) => new Map(children.map((child, i) => [child, i + 1] as const)),
)
/** Among the children of its parent, from 1. */
const placeOf = (element: Element): number => (element.parent && placesOf(element.parent).get(element)) ?? 1

const COMPARISONS: Record<string, (own: string, value: string) => boolean> = {
  '=': (own, value) => own === value,
  '^=': (own, value) => own.startsWith(value),
  '$=': (own, value) => own.endsWith(value),
  '*=': (own, value) => own.includes(value),
}

/** How each part is written, what it weighs, and what it asks of an element. */
const PARTS: readonly [written: string, weight: number, asks: (...found: string[]) => Condition][] = [
  ['\\*', 0, () => () => true],
  [NAME, 1, (name) => (element) => element.name === name],
  [`\\.(${NAME})`, 100, (_, name) => (element) => classesOf(element).has(name)],
  [`#(${NAME})`, 10_000, (_, id) => (element) => element.attributes.get('id') === id],
  [`\\[(${NAME})\\]`, 100, (_, name) => (element) => element.attributes.has(name)],
  [
    `\\[(${NAME})([\\^$*]?=)["']?([^"'\\]]+)["']?\\]`,
    100,
    (_, name, comparison, value) => {
      const isAlike = COMPARISONS[comparison]
      return ({ attributes }) => isAlike(attributes.get(name) ?? '', value)
    },
  ],
  [':root', 100, () => (element) => !element.parent],
  [':first-child', 100, () => (element) => placeOf(element) === 1],
  [':last-child', 100, () => (element) => placeOf(element) === (element.parent?.children.length ?? 1)],
  [':nth-child\\((\\d+)\\)', 100, (_, place) => (element) => placeOf(element) === Number(place)],
  [':nth-child\\(odd\\)', 100, () => (element) => placeOf(element) % 2 === 1],
  [':nth-child\\(even\\)', 100, () => (element) => placeOf(element) % 2 === 0],
]
const READERS = PARTS.map(([written, ...part]) => [new RegExp(written, 'y'), ...part] as const)
const JOINT = /\s*([>+])\s*|\s+/y

/** Nobody writes longer ones for a drawing, and each part takes time for each element. */
const MOST_PARTS = 30

/** Null for a selector with conditions that aren't understood. */
export function selectorOf(text: string): Selector | null {
  const written = text.trim()
  let link: Link = { conditions: [], before: 'parent' }
  const chains = [[link]]
  let [at, weight, key, keyWeight] = [0, 0, '*', 0]
  const next = (pattern: RegExp) => {
    pattern.lastIndex = at
    const found = pattern.exec(written)
    if (found) at += found[0].length
    return found
  }
  for (let count = 0; at < written.length; count++) {
    if (count > MOST_PARTS) return null
    const joint = next(JOINT)
    if (joint) {
      link = { conditions: [], before: joint[1] === '+' ? 'neighbour' : 'parent' }
      if (joint[1]) chains[chains.length - 1].push(link)
      else chains.push([link])
      ;[key, keyWeight] = ['*', 0]
      continue
    }
    const isRead = READERS.some(([pattern, own, asks]) => {
      const found = next(pattern)
      if (!found) return false
      link.conditions.push(asks(...found))
      weight += own
      if (own > keyWeight && !/^[[:]/.test(found[0])) [key, keyWeight] = [found[0], own]
      return true
    })
    if (!isRead) return null
  }
  return chains.flat().every(({ conditions }) => conditions.length > 0) ? { chains, weight, key } : null
}

/** What an element can be looked up by, so that large sheets stay quick. */
export const selectorKeys = (element: Element): string[] => [
  `#${element.attributes.get('id')}`,
  ...[...classesOf(element)].map((name) => `.${name}`),
  element.name,
  '*',
]

export function selects({ chains }: Selector, element: Element): boolean {
  let wanted = chains.length - 1
  if (!holds(chains[wanted--], element)) return false
  // the nearest that fits leaves the most round it for the others
  for (let around = element.parent; around && wanted >= 0; around = around.parent) {
    if (holds(chains[wanted], around)) wanted--
  }
  return wanted < 0
}

function holds(chain: readonly Link[], element: Element): boolean {
  let at: Element | null | undefined = element
  for (const { conditions, before } of chain.toReversed()) {
    const here: Element | null | undefined = at
    if (!here || !conditions.every((isMet) => isMet(here))) return false
    at = before === 'parent' ? here.parent : here.parent?.children[placeOf(here) - 2]
  }
  return true
}
