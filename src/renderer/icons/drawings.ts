// All icons by name. A family of icons joins with one line here.
import { CONTROL_ICONS } from './controls'

export const DRAWINGS = {
  ...CONTROL_ICONS,
}

export type IconName = keyof typeof DRAWINGS
