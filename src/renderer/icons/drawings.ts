// All icons by name. A family of icons joins with one line here.
import { ARRANGING_ICONS } from './arranging'
import { CHECK_ICONS } from './checks'
import { CONTROL_ICONS } from './controls'
import { REPAIR_ICONS } from './repairs'
import { SETTINGS_ICONS } from './settings'
import { STARTING_ICONS } from './starting'
import { TOOL_PANEL_ICONS } from './tool-panel'
import { TOOL_ICONS } from './tools'

export const DRAWINGS = {
  ...CONTROL_ICONS,
  ...STARTING_ICONS,
  ...TOOL_ICONS,
  ...ARRANGING_ICONS,
  ...REPAIR_ICONS,
  ...TOOL_PANEL_ICONS,
  ...SETTINGS_ICONS,
  ...CHECK_ICONS,
}

export type IconName = keyof typeof DRAWINGS
