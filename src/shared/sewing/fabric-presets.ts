// What each kind of cloth asks of fills and satins.
import { COMMERCIAL_DENSITY } from '../document/settings/densities'
import { defaultSewAttributes, type UnderlayPattern } from '../document/settings/sew-attributes'
import type { SewType } from '../document/settings/sew-types'
import { WEARABLE_MAX_STITCH_MM } from '../document/settings/stitch-lengths'
import { fabricText } from './fabric-texts'

export interface FabricPreset {
  readonly id: 'woven' | 'knit' | 'fleece' | 'towel' | 'cap' | 'leather' | 'sheer'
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

export const FABRIC_PRESETS: readonly FabricPreset[] = [
  {
    id: 'woven',
    ...STANDARD,
  },
  {
    id: 'knit',
    ...STANDARD,
    ...SOFT,
    pullMm: KNIT_PULL_MM,
  },
  {
    id: 'fleece',
    ...STANDARD,
    ...SOFT,
    pullMm: PILE_PULL_MM,
  },
  {
    id: 'towel',
    ...STANDARD,
    ...SOFT,
    fillFactor: TOWEL_DENSITY_FACTOR,
    satinFactor: TOWEL_DENSITY_FACTOR,
    pullMm: PILE_PULL_MM,
  },
  {
    id: 'cap',
    ...STANDARD,
    pullMm: PILE_PULL_MM,
  },
  {
    id: 'leather',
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
    ...STANDARD,
    fillFactor: SHEER_FACTOR,
    satinFactor: SHEER_FACTOR,
    regionUnderlay: 'edges',
    columnUnderlay: 'center',
  },
]

/** What the factors multiply. */
export const STANDARD_DENSITY = { fill: COMMERCIAL_DENSITY.FILL, satin: COMMERCIAL_DENSITY.SATIN }

const percent = (factor: number) => Math.round(Math.abs(factor - 1) * 100)

export const fabricLabel = ({ id }: Pick<FabricPreset, 'id'>): string => fabricText(`${id}Label`)
export const fabricShortName = (preset: FabricPreset): string => fabricLabel(preset).split(/\s?: /)[0]

/** What goes under and over the cloth, with the numbers of the settings. */
export const fabricAdvice = ({ id, ...preset }: FabricPreset): string =>
  fabricText(`${id}Advice`, {
    pull: preset.pullMm,
    cap: preset.satinCapMm,
    percent: percent(preset.fillFactor),
    fillStitch: preset.fillStitchMm,
    lineStitch: preset.lineStitchMinMm,
  })
