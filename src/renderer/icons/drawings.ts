// All icons by name. A family of icons joins with one line here.
import { ARRANGING_ICONS } from './arranging'
import { CONTROL_ICONS } from './controls'
import { FILE_ICONS } from './files'
import { REPAIR_ICONS } from './repairs'
import { STARTING_ICONS } from './starting'
import { TOOL_ICONS } from './tools'

export const DRAWINGS = {
  ...CONTROL_ICONS,
  ...STARTING_ICONS,
  ...TOOL_ICONS,
  ...ARRANGING_ICONS,
  ...FILE_ICONS,
  ...REPAIR_ICONS,
}

export type IconName = keyof typeof DRAWINGS
