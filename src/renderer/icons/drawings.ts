// All icons by name. A family of icons joins with one line here.
import { CONTROL_ICONS } from './controls'
import { STARTING_ICONS } from './starting'

export const DRAWINGS = {
  ...CONTROL_ICONS,
  ...STARTING_ICONS,
}

export type IconName = keyof typeof DRAWINGS
