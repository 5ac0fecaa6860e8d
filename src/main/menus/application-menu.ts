import type { MenuEntry } from '../../desktop/menu'
import { desktop } from '../desktop'
import { doNew } from '../files/new-design'
import { doOpen } from '../files/open'
import { doSave, doSaveAs } from '../files/save'
import { mt } from '../localisation'
import { log } from '../log/log'
import { quit } from '../shut-down'
import { closeAllTabs, closeOtherTabs, closeTabs } from '../tabs/close-tabs'
import { showMergeDesigns } from '../tabs/merge-designs'
import { designTabs } from '../tabs/open-designs'
import { tabsFree } from '../tabs/tab-holds'
import { activateTab, duplicateTab, stepTab } from '../tabs/tab-operations'

const separator: MenuEntry = { type: 'separator' }

const item = (key: string, click: () => unknown, accelerator?: string): MenuEntry => ({
  label: mt(key),
  accelerator,
  click: () => void click(),
})

/** Builds the menu from the present state. Whoever changes what it shows calls this again. */
export function buildMenu() {
  desktop.setMenu([
    {
      label: mt('file'),
      submenu: [
        item('fileMenu.blankDesign', doNew, 'CmdOrCtrl+N'),
        item('fileMenu.open', () => doOpen(), 'CmdOrCtrl+O'),
        separator,
        item('fileMenu.save', doSave, 'CmdOrCtrl+S'),
        item('fileMenu.saveAs', doSaveAs, 'CmdOrCtrl+Shift+S'),
        separator,
        item('fileMenu.closeDesign', () => closeTabs([designTabs.activeId]), 'CmdOrCtrl+W'),
        item('fileMenu.closeAllDesigns', closeAllTabs, 'CmdOrCtrl+Shift+W'),
        separator,
        item('fileMenu.exit', quit),
      ],
    },
    { label: mt('edit'), submenu: [item('editMenu.mergeDesigns', showMergeDesigns)] },
    {
      label: mt('window'),
      submenu: [
        item('windowMenu.nextDesign', () => stepTab(1), 'Ctrl+Tab'),
        item('windowMenu.prevDesign', () => stepTab(-1), 'Ctrl+Shift+Tab'),
        separator,
        item('windowMenu.duplicateTab', () => duplicateTab(designTabs.activeId)),
        separator,
        item('windowMenu.closeOtherDesigns', () => closeOtherTabs(designTabs.activeId)),
        separator,
        ...openDesigns(),
      ],
    },
    { label: mt('help'), submenu: [item('helpMenu.openLogFolder', showLogFile)] },
  ])
}

/** One item for each open design; the first nine can be chosen by their number. */
const openDesigns = (): MenuEntry[] =>
  designTabs.all().map(({ id, title }, place) => ({
    type: 'radio',
    label: `${place < 9 ? `&${place + 1} ` : ''}${title.replaceAll('&', '&&')}`,
    checked: id === designTabs.activeId,
    click() {
      // A design that stays behind must not look as if it were in front.
      if (id === designTabs.activeId || !tabsFree()) buildMenu()
      else activateTab(id)
    },
  }))

function showLogFile() {
  const file = log.getPath()
  if (file) desktop.revealFile(file).catch((error) => log.warn('[menu] The log could not be shown:', error))
}
