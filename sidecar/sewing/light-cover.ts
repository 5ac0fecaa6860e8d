import { SATIN_AREA_CROSSINGS } from '../../src/shared/document/settings/densities'
import type { BodySettings } from './body-settings'

/** Rows further apart than this don't hide what lies beneath. In document units. */
export const CLOSED_ROWS = 4.2

/** Whether cloth shows between the rows of a region, and so would an under-sew, or a way from part to part. */
export const isLightCover = ({ sewType, pitch }: Pick<BodySettings, 'sewType' | 'pitch'>): boolean =>
  (sewType === 'satin' ? pitch / SATIN_AREA_CROSSINGS : pitch) > CLOSED_ROWS
