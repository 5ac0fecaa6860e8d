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
const UNITS = ['mm', 'in', 'ø']
/** "6 in" finds 150 mm, as the makers call it. */
const INCH_SLACK = 0.15

/** Every word has to be in the name or the maker, or be one of the frame's sizes in millimetres or inches. */
function matchesText({ name, brand, width, height }: CatalogueFrame, search: string): boolean {
  const words = search.toLowerCase().replace(TIMES, ' ').split(/\s+/)
  const text = `${name} ${brand}`.toLowerCase()
  const named = (name.match(/\d+(\.\d+)?/g) ?? []).map(Number)

  const isSize = (size: number) =>
    named.includes(size) ||
    [width, height].some((mm) => mm === size || Math.abs(mm / 25.4 - size) <= INCH_SLACK)

  return words
    .filter((word) => word && !UNITS.includes(word))
    .every((word) => {
      const bare = word.replace(/["″ø]/g, '')
      return bare && Number.isFinite(Number(bare)) ? isSize(Number(bare)) : text.includes(word)
    })
}
