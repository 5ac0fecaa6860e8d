import type { Handlers } from '../../bridge/operation'
import type { titleBarOperations } from '../../bridge/title-bar'
import type { windowOperations } from '../../bridge/window'
import { addresses } from '../addresses'
import { desktop } from '../desktop'
import { openOutside } from './links'
import { mainWindow } from './main-window'

export const titleBarHandlers: Handlers<typeof titleBarOperations> = {
  getMenu: () => desktop.menuSnapshot(),
  click: (path, label) => desktop.clickMenu(path, label),
  setColors: (background, symbols) => mainWindow?.setFrameColours(background, symbols),
}

export const windowHandlers: Handlers<typeof windowOperations> = {
  setUiZoom: (factor) => mainWindow?.setZoom(factor),
  getWebSite: () => addresses.webSite,
  hasGuides: () => addresses.webSite !== null,
  openGuide(guide) {
    if (addresses.webSite) openOutside(`${addresses.webSite}/guides/${encodeURIComponent(guide ?? '')}`)
  },
}
