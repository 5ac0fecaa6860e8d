import type { AppScreen } from '../../../bridge/menu'
import { appBridge } from '../../bridge'
import { openScreen } from '../../open-screens'
import { openSettings } from '../../settings/open-settings'

/** What the application's menu may ask for. Names of screens that are not there are passed over. */
const SCREENS_OF_MENU: { readonly [S in AppScreen]?: () => void } = {
  newProject: () => openScreen('newProject'),
  import: () => openScreen('import'),
  designNotes: () => openScreen('designNotes'),
  about: () => openScreen('about'),
}

/** What opens a screen from elsewhere in the editor; undefined while it is not there. */
export const screenOpener = (screen: AppScreen): (() => void) | undefined => SCREENS_OF_MENU[screen]

/** Opens the screens that the main process asks for. */
export function followScreens(): () => void {
  const stops = [
    appBridge.onShowAppScreen((screen) => SCREENS_OF_MENU[screen]?.()),
    appBridge.onShowMergeDesigns(() => openScreen('mergeDesigns')),
    appBridge.onShowExportDesignScreen(() => openScreen('exportDesign')),
    appBridge.onShowExportSetScreen(() => openScreen('exportSet')),
    appBridge.onShowExportPdfScreen(() => openScreen('exportPdf')),
    appBridge.onShowSettingsScreen(() => openSettings()),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
