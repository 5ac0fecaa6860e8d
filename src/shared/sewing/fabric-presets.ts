// What each kind of cloth asks of fills and satins. The advice takes its numbers from the settings.

import { COMMERCIAL_DENSITY } from '../document/densities'
import { defaultSewAttributes, type UnderlayPattern } from '../document/sew-attributes'
import type { SewType } from '../document/sew-types'
import { WEARABLE_MAX_STITCH_MM } from '../document/stitch-lengths'

export interface FabricPreset {
  readonly id: 'woven' | 'knit' | 'fleece' | 'towel' | 'cap' | 'leather' | 'sheer'
  /** The part before the first ": " is its short name. */
  readonly label: string
  /** As in "Set up 3 objects for a knit". */
  readonly name: string
  readonly advice: string
  readonly fillFactor: number
  /** Below 1 it also limits the density of satin columns. */
  readonly satinFactor: number
  readonly pullMm: number
  readonly regionUnderlay: UnderlayPattern
  /** For satin columns whose under-sew is on. */
  readonly columnUnderlay: UnderlayPattern
  /** The stitches of a fill; null leaves them to the engine. */
  readonly fillStitchMm: number | null
  /** Satin stitches split past this length; null takes away what another preset set. */
  readonly satinCapMm: number | null
  /** The shortest stitch of running and triple lines; null leaves lines alone. */
  readonly lineStitchMinMm: number | null
}

// The fabric repairs of a finished design use the same values.
export const KNIT_PULL_MM = 0.4
export const SHEER_FACTOR = 0.7
export const LEATHER_DENSITY_FACTOR = 0.85
export const LEATHER_FILL_STITCH_MM = 5
export const LEATHER_SATIN_CAP_MM = 10
export const LEATHER_PULL_MM = 0.2
export const LEATHER_LINE_STITCH_MM = 3
export const LEATHER_LINE_TYPES: readonly SewType[] = ['running', 'triple']

const PILE_PULL_MM = 0.3
const TOWEL_DENSITY_FACTOR = 1.1

const region = defaultSewAttributes('straightBlock')
const column = defaultSewAttributes('satinColumn')

const STANDARD = {
  fillFactor: 1,
  satinFactor: 1,
  pullMm: region.pullCompensation,
  regionUnderlay: region.underSewPattern,
  columnUnderlay: column.underSewPattern,
  fillStitchMm: null,
  satinCapMm: null,
  lineStitchMinMm: null,
}

/** Against stretch and pile, stitches that don't snag. */
const SOFT = { regionUnderlay: 'grid', columnUnderlay: 'zigzag', satinCapMm: WEARABLE_MAX_STITCH_MM } as const

const percent = (factor: number) => Math.round(Math.abs(factor - 1) * 100)

export const FABRIC_PRESETS: readonly FabricPreset[] = [
  {
    id: 'woven',
    label: 'Woven (standard): cotton, denim',
    name: 'woven fabric',
    advice:
      "The app's standard settings: pull 0.2mm, a zigzag underlay, default stitch lengths. Tear-away stabiliser on firm cotton, twill and denim; cut-away on light shirting.",
    ...STANDARD,
  },
  {
    id: 'knit',
    label: 'Knit: T-shirt jersey, piqué, stretch',
    name: 'a knit',
    advice: `Pull ${KNIT_PULL_MM}mm and a cross-hatch underlay against the stretch; satin stitches split at ${WEARABLE_MAX_STITCH_MM}mm at most so they do not snag. Always a cut-away stabiliser on a knit, and a water-soluble topping on piqué.`,
    ...STANDARD,
    ...SOFT,
    pullMm: KNIT_PULL_MM,
  },
  {
    id: 'fleece',
    label: 'Fleece & sweatshirt',
    name: 'fleece',
    advice: `Pull ${PILE_PULL_MM}mm, a cross-hatch underlay, satin split at ${WEARABLE_MAX_STITCH_MM}mm at most. Cut-away stabiliser and a water-soluble topping so the stitches do not sink into the nap; Fleece Mesh Cover (Auto-Fix) lays a mesh that flattens it.`,
    ...STANDARD,
    ...SOFT,
    pullMm: PILE_PULL_MM,
  },
  {
    id: 'towel',
    label: 'Towel & terry',
    name: 'towelling',
    advice: `Fills and satin areas ${percent(TOWEL_DENSITY_FACTOR)}% heavier so the loops stay under, pull ${PILE_PULL_MM}mm, a cross-hatch underlay. Always a water-soluble topping; Fleece Mesh Cover (Auto-Fix) knocks the pile down under lettering.`,
    ...STANDARD,
    ...SOFT,
    fillFactor: TOWEL_DENSITY_FACTOR,
    satinFactor: TOWEL_DENSITY_FACTOR,
    pullMm: PILE_PULL_MM,
  },
  {
    id: 'cap',
    label: 'Caps: structured front',
    name: 'a cap',
    advice: `Pull ${PILE_PULL_MM}mm for the curve of the front, the standard underlay. Sew from the centre outwards. Cap-Frame Centerer (Auto-Fix) puts the design in that order.`,
    ...STANDARD,
    pullMm: PILE_PULL_MM,
  },
  {
    id: 'leather',
    label: 'Leather & vinyl',
    name: 'leather',
    advice: `Fewer, longer stitches so the needle does not perforate it: fills ${percent(LEATHER_DENSITY_FACTOR)}% lighter with ${LEATHER_FILL_STITCH_MM}mm stitches, satins split only past ${LEATHER_SATIN_CAP_MM}mm, a single-run underlay, pull ${LEATHER_PULL_MM}mm, running lines at ${LEATHER_LINE_STITCH_MM}mm. Leather needle, tear-away backing.`,
    ...STANDARD,
    // The rows of a satin are its cover: only fills get lighter.
    fillFactor: LEATHER_DENSITY_FACTOR,
    pullMm: LEATHER_PULL_MM,
    regionUnderlay: 'edges',
    columnUnderlay: 'center',
    fillStitchMm: LEATHER_FILL_STITCH_MM,
    satinCapMm: LEATHER_SATIN_CAP_MM,
    lineStitchMinMm: LEATHER_LINE_STITCH_MM,
  },
  {
    id: 'sheer',
    label: 'Sheer: silk, organza, voile',
    name: 'sheer fabric',
    advice: `${percent(SHEER_FACTOR)}% less thread on fills and satins and a single-run underlay, so a light cloth is not dragged into puckers. Wash-away stabiliser.`,
    ...STANDARD,
    fillFactor: SHEER_FACTOR,
    satinFactor: SHEER_FACTOR,
    regionUnderlay: 'edges',
    columnUnderlay: 'center',
  },
]

/** What the factors multiply. */
export const STANDARD_DENSITY = { fill: COMMERCIAL_DENSITY.FILL, satin: COMMERCIAL_DENSITY.SATIN }

export const presetShortName = ({ label }: FabricPreset): string => label.split(': ')[0]
