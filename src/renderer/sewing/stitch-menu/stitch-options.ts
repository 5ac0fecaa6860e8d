// What the stitch menus offer, made from the vocabulary of sewing. Texts are looked up when a menu is drawn.
import { UNDERLAY_PATTERNS } from '../../../shared/document/sew-attributes'
import { BORDER_NOT_SEWN } from '../../../shared/sewing/borders'
import { BORDER_TYPES, LINE_TYPES, PATTERNS, REGION_TYPES } from '../../../shared/sewing/vocabulary'
import type { Translate } from '../../localisation'
import type { StitchIconFamily } from '../stitch-icons/StitchIcon'

export interface StitchOption {
  readonly value: string
  readonly label: string
  /** The heading that it is listed under. */
  readonly group?: string
  readonly family: StitchIconFamily
  /** The picture's name in its family, where that is not the value. */
  readonly icon?: string
}

/** One row of the vocabulary in a menu: `names` is the section of the catalogue that names it. */
interface StitchChoice extends Omit<StitchOption, 'label'> {
  readonly names: 'sewTypes' | 'fillPatterns' | 'motifPatterns' | 'underSew'
  readonly name?: string
}

const typeChoices = (
  family: StitchIconFamily,
  types: Readonly<Record<string, { group?: string }>>,
): StitchChoice[] =>
  Object.entries(types).map(([value, { group }]) => ({ value, group, family, names: 'sewTypes' }))

const choices = (
  family: StitchIconFamily,
  names: StitchChoice['names'],
  values: readonly string[],
): StitchChoice[] => values.map((value) => ({ value, family, names }))

export const REGION_OPTIONS = typeChoices('fill', REGION_TYPES)
export const LINE_OPTIONS = typeChoices('line', LINE_TYPES)
export const BORDER_TYPE_OPTIONS: readonly StitchChoice[] = [
  { value: BORDER_NOT_SEWN, family: 'border', icon: 'notSewn', names: 'sewTypes', name: 'notSewn' },
  ...typeChoices('border', BORDER_TYPES),
]
export const PATTERN_OPTIONS = {
  fillPatterns: choices('fillPattern', 'fillPatterns', PATTERNS.fillPatterns),
  motifPatterns: choices('motif', 'motifPatterns', PATTERNS.motifPatterns),
}
export const UNDER_SEW_OPTIONS = choices('underSew', 'underSew', UNDERLAY_PATTERNS)
export const TACKDOWN_OPTIONS = choices('tackdown', 'sewTypes', ['zigzag', 'running'])
export const COVER_OPTIONS = choices('cover', 'sewTypes', ['satin', 'eStitch'])

export const translateStitchOptions = (options: readonly StitchChoice[], t: Translate): StitchOption[] =>
  options.map(({ names, name, ...option }) => ({
    ...option,
    label: t(`app.${names}.${name ?? option.value}`),
    ...(option.group && { group: t(`app.sewGroups.${option.group}`) }),
  }))
