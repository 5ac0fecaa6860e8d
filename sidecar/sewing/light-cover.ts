import { CLOSED_ROWS_MM } from '../../src/shared/document/settings/densities'
import { isLightCover } from '../../src/shared/document/settings/sew-types'
import { UNITS_PER_MM } from '../../src/shared/geometry/units'
import type { BodySettings } from './body-settings'

/** In document units. */
export const CLOSED_ROWS = CLOSED_ROWS_MM * UNITS_PER_MM

export const isLightBody = ({ sewType, pitch }: Pick<BodySettings, 'sewType' | 'pitch'>): boolean =>
  isLightCover(sewType, pitch / UNITS_PER_MM)
