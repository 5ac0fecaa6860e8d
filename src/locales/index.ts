import { enAtStart } from './en'
import { enLater } from './en/later'

export const en = {
  ...enAtStart,
  ...enLater,
  app: { ...enAtStart.app, ...enLater.app },
  dialogs: { ...enAtStart.dialogs, ...enLater.dialogs },
  settings: {
    ...enAtStart.settings,
    ...enLater.settings,
    appearance: { ...enAtStart.settings.appearance, ...enLater.settings.appearance },
    shortcuts: { ...enAtStart.settings.shortcuts, ...enLater.settings.shortcuts },
  },
  // what a layout is called is known from the start, its screen's texts are not
  multiHoop: { ...enAtStart.multiHoop, ...enLater.multiHoop },
}
