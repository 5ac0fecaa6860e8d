import { CommandBus } from '../document/command-bus'
import { appPreferences } from '../preferences/app-preferences'
import { DesignTabs } from './design-tabs'

export type { DesignTab } from './design-tab'

/** The designs that are open in this application. */
export const designTabs = new DesignTabs(() => {
  const bus = new CommandBus()
  bus.setHistoryLimits({ maxSteps: appPreferences.undoSteps })
  return bus
})
