// What the stitch menus offer, made from the table of sew types. Texts are looked up when a menu is drawn.
import { COVER_TYPES, TACKDOWN_TYPES } from '../../../shared/document/settings/applique-attributes'
import { UNDERLAY_PATTERNS } from '../../../shared/document/settings/sew-attributes'
import {
  BORDER_SEW_TYPES,
  bodyGroup,
  borderGroup,
  LINE_SEW_TYPES,
  PATTERNS,
  REGION_SEW_TYPES,
  type SewGroup,
} from '../../../shared/document/settings/sew-types'
import { BORDER_NOT_SEWN } from '../../../shared/sewing/borders'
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

/** One row of a menu: `names` is the section of the catalogue that names it. */
interface StitchChoice extends Omit<StitchOption, 'label'> {
  readonly names: 'sewTypes' | 'fillPatterns' | 'motifPatterns' | 'underSew' | 'sewAttributePanel'
  readonly name?: string
}

const typeChoices = <Type extends string>(
  family: StitchIconFamily,
  types: readonly Type[],
  groupOf: (type: Type) => SewGroup | undefined,
): StitchChoice[] => types.map((value) => ({ value, group: groupOf(value), family, names: 'sewTypes' }))

const choices = (
  family: StitchIconFamily,
  names: StitchChoice['names'],
  values: readonly string[],
): StitchChoice[] => values.map((value) => ({ value, family, names }))

export const REGION_OPTIONS = typeChoices('fill', REGION_SEW_TYPES, bodyGroup)
export const LINE_OPTIONS = typeChoices('line', LINE_SEW_TYPES, bodyGroup)
export const BORDER_TYPE_OPTIONS: readonly StitchChoice[] = [
  { value: BORDER_NOT_SEWN, family: 'border', icon: 'notSewn', names: 'sewAttributePanel', name: 'none' },
  ...typeChoices('border', BORDER_SEW_TYPES.filter(borderGroup), borderGroup),
]
export const PATTERN_OPTIONS = {
  fillPatterns: choices('fillPattern', 'fillPatterns', PATTERNS.fillPatterns),
  motifPatterns: choices('motif', 'motifPatterns', PATTERNS.motifPatterns),
}
export const UNDER_SEW_OPTIONS = choices('underSew', 'underSew', UNDERLAY_PATTERNS)
export const TACKDOWN_OPTIONS = choices('tackdown', 'sewTypes', TACKDOWN_TYPES)
export const COVER_OPTIONS = choices('cover', 'sewTypes', COVER_TYPES)

export const translateStitchOptions = (options: readonly StitchChoice[], t: Translate): StitchOption[] =>
  options.map(({ names, name, ...option }) => ({
    ...option,
    label: t(`app.${names}.${name ?? option.value}`),
    ...(option.group && { group: t(`app.sewGroups.${option.group}`) }),
  }))
