// Which frames the picker lists.
import { FRAME_CATALOGUE } from '../../shared/frames/catalogue'
import { type CatalogueFrame, FRAME_KINDS, type FrameKind, frameKind } from '../../shared/frames/frame'
import type { FrameLibrary } from './frame-library'

export const KIND_FILTERS = ['all', ...FRAME_KINDS] as const
export type KindFilter = (typeof KIND_FILTERS)[number]

export interface FrameQuery {
  readonly kind: KindFilter
  /** A maker, or "all". */
  readonly brand: string
  readonly text: string
  /** The hidden frames of the catalogue alone. */
  readonly hiddenOnly: boolean
  /** No frames with several positions. */
  readonly oneFieldOnly?: boolean
}

/** The user's own frames first, then the catalogue's by their makers. */
export function listFrames({ custom, hidden }: FrameLibrary, query: FrameQuery): CatalogueFrame[] {
  const listed = FRAME_CATALOGUE.filter(({ id }) => hidden.includes(id) === query.hiddenOnly)
  return [...(query.hiddenOnly ? [] : custom), ...listed].filter(
    (frame) =>
      !(query.oneFieldOnly && frame.positions) &&
      (query.kind === 'all' || query.kind === frameKind(frame)) &&
      (query.brand === 'all' || query.brand === frame.brand) &&
      matchesText(frame, query.text),
  )
}

/** How many frames each kind would list. */
export function kindCounts(library: FrameLibrary, query: FrameQuery): Readonly<Record<KindFilter, number>> {
  const kinds = listFrames(library, { ...query, kind: 'all' }).map(frameKind)
  const count = (kind: FrameKind) => kinds.filter((one) => one === kind).length
  return {
    all: kinds.length,
    rectangle: count('rectangle'),
    square: count('square'),
    round: count('round'),
    oval: count('oval'),
    cap: count('cap'),
  }
}

/** Between the sides of a size, as in "5x7" and "130 × 180"; the x of "maxi" is a letter. */
const TIMES = /(?<=[\d"″]\s*)[x×*]|[x×*](?=\d)/g
/** As in "13cm x 18cm". */
const UNIT_AT_NUMBER = /(?<=\d)(?=(mm|cm|in)\b)/g
const DECIMAL_COMMA = /(?<=\d),(?=\d)/g
const BETWEEN = ['mm', 'in', 'ø', 'x', '×', '*']
/** "6 in" finds 150 mm, as the makers call it. */
const INCH_SLACK = 0.15

/**
 * Every word has to be in the name or the maker, or be one of the frame's sizes in millimetres or inches. Or all numbers
 * together are its size in centimetres: "13x18".
 */
function matchesText(frame: CatalogueFrame, search: string): boolean {
  const words = search
    .toLowerCase()
    .replace(TIMES, ' ')
    .replace(UNIT_AT_NUMBER, ' ')
    .replace(DECIMAL_COMMA, '.')
    .split(/\s+/)
    .filter((word) => word && !BETWEEN.includes(word))
  const numbers: number[] = []
  const names: string[] = []
  for (const word of words) {
    const bare = word.replace(/["″ø]/g, '')
    if (bare && Number.isFinite(Number(bare))) numbers.push(Number(bare))
    else names.push(word)
  }
  const text = `${frame.name} ${frame.brand}`.toLowerCase()
  const isNamed = (word: string) => text.includes(word)
  if (names.every(isNamed) && numbers.every((size) => isSize(frame, size))) return true
  return names.every((word) => word === 'cm' || isNamed(word)) && isSizeInCm(frame, numbers)
}

const isSize = ({ name, width, height }: CatalogueFrame, size: number): boolean =>
  (name.match(/\d+(\.\d+)?/g) ?? []).some((named) => Number(named) === size) ||
  [width, height].some((mm) => mm === size || Math.abs(mm / 25.4 - size) <= INCH_SLACK)

/** Both sides, whichever comes first. One number alone would find too much. */
function isSizeInCm({ width, height }: CatalogueFrame, numbers: readonly number[]): boolean {
  const [a, b] = numbers.map((cm) => Math.round(cm * 10))
  return numbers.length === 2 && ((a === width && b === height) || (a === height && b === width))
}
