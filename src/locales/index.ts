import { enAtStart } from './en'
import { enLater } from './en/later'

export const en = {
  ...enAtStart,
  ...enLater,
  app: { ...enAtStart.app, ...enLater.app },
  dialogs: { ...enAtStart.dialogs, ...enLater.dialogs },
  // what a layout is called is known from the start, its screen's texts are not
  multiHoop: { ...enAtStart.multiHoop, ...enLater.multiHoop },
}
