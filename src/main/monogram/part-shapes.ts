// The design objects that the pieces of a monogram become, and the order in which they sew.
import { defaultAppliqueAttributes } from '../../shared/document/settings/applique-attributes'
import { defaultBorderSewAttributes } from '../../shared/document/settings/border-attributes'
import { COMMERCIAL_DENSITY } from '../../shared/document/settings/densities'
import { defaultSewAttributes, type SewAttributes } from '../../shared/document/settings/sew-attributes'
import type { Shape } from '../../shared/document/shape'
import type { Point } from '../../shared/geometry/point'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import type { MonogramPart, PartKind } from './builder'

interface PartSewing {
  /** Lower ones sew first; the initials sew between 4 and 5, the name last. */
  readonly rank: number
  /** In millimetres, where the part doesn't say. */
  readonly bandMm?: number
  /**
   * What this returns is spread last in partShape, so a field given here replaces the usual one as
   * a whole; nested settings are not merged.
   */
  look(bandMm: number): Partial<Shape>
}

const region = (changes?: Partial<SewAttributes>): SewAttributes => ({
  ...defaultSewAttributes('straightBlock'),
  ...changes,
})

/**
 * An undefined sewType falls back to satin, which is how edgeOnly() without an argument gets a
 * satin edge.
 */
const border = (widthMm: number, sewType: 'satin' | 'pearl' = 'satin') => ({
  ...defaultBorderSewAttributes(),
  enabled: true,
  sewType,
  widthMm,
})

/**
 * Gives no sewAttributes, so the plain region of partShape stays beneath the applique settings.
 */
const applique = (traceHoles?: true) => (coverWidthMm: number) => ({
  appliqueAttributes: { ...defaultAppliqueAttributes(), coverWidthMm, traceHoles },
})

/** Sewn as its edge alone. */
const edgeOnly =
  (sewType?: 'pearl') =>
  (widthMm: number): Partial<Shape> => ({
    sewAttributes: region({ sewType: 'notSewn', underSew: false }),
    borderAttributes: border(widthMm, sewType),
  })

/**
 * Takes no notice of the band width, as the whole area is satin. withLeafEnds looks for this
 * sewType when it picks leaves, so another one would leave them out of its search.
 */
const satinArea = (underSew: boolean) => (): Partial<Shape> => ({
  sewAttributes: region({
    sewType: 'satin',
    density: COMMERCIAL_DENSITY.SATIN,
    underSew,
    underSewPattern: 'center',
  }),
})

/**
 * Only the border is set, so the area keeps its usual filling; the edges of holes are sewn, too.
 */
const filled = (widthMm: number): Partial<Shape> => ({
  borderAttributes: { ...border(widthMm), holeBorders: true },
})

/**
 * Where two kinds share a rank, their parts keep the order they came in. A stem has a lower rank
 * than the leaves, so both stems of a wreath are sewn before its first leaf. The band of a
 * fatLetter is 2.5 mm if the part names none, and never more than 3.
 */
const PARTS: Readonly<Record<PartKind, PartSewing>> = {
  appliqueFrame: { rank: 0, look: applique() },
  appliqueLetter: { rank: 1, look: applique(true) },
  satinFrame: { rank: 2, look: edgeOnly() },
  beadFrame: { rank: 2, bandMm: 4.5, look: edgeOnly('pearl') },
  innerRing: { rank: 3, look: edgeOnly() },
  fatLetter: { rank: 4, bandMm: 2.5, look: (bandMm) => filled(Math.min(3, bandMm)) },
  stem: {
    rank: 6,
    look: () => ({
      type: 'runningPattern',
      sewAttributes: {
        ...defaultSewAttributes('runningPattern'),
        sewType: 'triple',
        density: COMMERCIAL_DENSITY.TRIPLE,
      },
    }),
  },
  leaf: { rank: 7, look: satinArea(false) },
  diamond: { rank: 7, look: satinArea(false) },
  banner: { rank: 8, bandMm: 1.6, look: filled },
  plate: { rank: 8, look: edgeOnly() },
  bar: { rank: 9, look: satinArea(true) },
}

/**
 * No part may have this rank itself: both filters below compare strictly, so it would be in
 * neither list and never be sewn.
 */
const LETTERS_RANK = 5
const USUAL_BAND_MM = 3.7

const bySewing = (a: MonogramPart, b: MonogramPart) => PARTS[a.kind].rank - PARTS[b.kind].rank

/**
 * The filter makes a new list, so sorting leaves the caller's parts in their order.
 */
export const sewBeforeLetters = (parts: readonly MonogramPart[]): MonogramPart[] =>
  parts.filter(({ kind }) => PARTS[kind].rank < LETTERS_RANK).sort(bySewing)

export const sewAfterLetters = (parts: readonly MonogramPart[]): MonogramPart[] =>
  parts.filter(({ kind }) => PARTS[kind].rank > LETTERS_RANK).sort(bySewing)

const toUnits = (points: readonly Point[]): Point[] =>
  points.map(({ x, y }) => ({ x: x * UNITS_PER_MM, y: y * UNITS_PER_MM }))

/**
 * Parts are in millimetres, shapes in design units, but band widths stay in millimetres. The width
 * comes from the part, else from its kind, else it is 3.7: a beadFrame without one gets 4.5, a
 * satinFrame 3.7. An empty list of holes is left out altogether.
 */
export function partShape(part: MonogramPart, id: string, groupId: string): Shape {
  const { ring, holes, kind, color, name } = part
  const { look, bandMm = USUAL_BAND_MM } = PARTS[kind]
  return {
    id,
    groupId,
    type: 'straightBlock',
    points: toUnits(ring),
    ...(holes?.length && { holes: holes.map(toUnits) }),
    closed: true,
    color,
    name,
    provenance: 'user',
    sewAttributes: region(),
    borderAttributes: null,
    ...look(part.bandMm ?? bandMm),
  }
}
