import { desktop } from '../desktop'
import { mt } from '../localisation'
import { log } from '../log/log'
import { quit } from '../shut-down'

/** Builds the menu from the present state. Whoever changes what it shows calls this again. */
export function buildMenu() {
  desktop.setMenu([
    { label: mt('file'), submenu: [{ label: mt('fileMenu.exit'), click: quit }] },
    { label: mt('help'), submenu: [{ label: mt('helpMenu.openLogFolder'), click: showLogFile }] },
  ])
}

function showLogFile() {
  const file = log.getPath()
  if (file) desktop.revealFile(file).catch((error) => log.warn('[menu] The log could not be shown:', error))
}
