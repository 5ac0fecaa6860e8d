import type { AppScreen, MenuCommand } from '../../bridge/menu'
import type { MenuEntry } from '../../desktop/menu'
import { ctrlKey, ctrlShiftKey } from '../../shared/ctrl-keys'
import { START_VIEW_MODES } from '../../shared/preferences/preferences'
import { addresses } from '../addresses'
import { pushToWindow } from '../bridge'
import { desktop, holdKeys } from '../desktop'
import { appDialog } from '../dialogs/app-dialog'
import { editsIn } from '../editing/wanted-edits'
import { doExport } from '../export/export-as'
import { closeAllTabs, closeOtherTabs, closeTabs } from '../files/close-tabs'
import { doNew } from '../files/new-design'
import { doOpen } from '../files/open'
import { doSave, doSaveAs } from '../files/save'
import { mainT, mt } from '../localisation'
import { log } from '../log'
import { appPreferences } from '../preferences/app-preferences'
import { setAppPreferences } from '../preferences/change-preferences'
import { quit } from '../shut-down'
import { showMergeDesigns } from '../tabs/merge-designs'
import { designTabs } from '../tabs/open-designs'
import { tabsFree } from '../tabs/tab-holds'
import { activateTab, duplicateTab, stepTab } from '../tabs/tab-operations'
import { openOutside } from '../window/links'
import { shownViewMode } from './view-mode'

const separator: MenuEntry = { type: 'separator' }

const item = (key: string, click: () => unknown, accelerator?: string): MenuEntry => ({
  label: mt(key),
  accelerator,
  click: () => void click(),
})

/** Opens a screen or dialog of the window. */
const screenItem = (key: string, screen: AppScreen, accelerator?: string) =>
  item(key, () => pushToWindow('onShowAppScreen', screen), accelerator)

/** A command of the editor. Unless the menu takes its key, the window does: only there can a text field have it first. */
const commandItem = (
  key: string,
  command: MenuCommand,
  accelerator?: string,
  registerAccelerator = false,
): MenuEntry => ({
  ...item(key, () => pushToWindow('onMenuCommand', command), accelerator),
  registerAccelerator,
})

/** A page of the maker's web site, once that has an address. */
const webItems = (pages: Readonly<Record<string, string>>): MenuEntry[] =>
  addresses.webSite
    ? Object.entries(pages).map(([key, page]) => item(key, () => openOutside(addresses.webSite + page)))
    : []

/** A Mac keeps these in a menu of the application's own; elsewhere they stand at the end of other menus. */
const IS_MAC = process.platform === 'darwin'
const elsewhere = (...entries: MenuEntry[]): MenuEntry[] => (IS_MAC ? [] : entries)

const showSettings = () => pushToWindow('onShowSettingsScreen')

const macAppMenu = (): MenuEntry => ({
  label: 'Quendle Studio',
  submenu: [
    screenItem('appMenu.about', 'about'),
    separator,
    item('appMenu.preferences', showSettings, ctrlKey('settings')),
    separator,
    item('appMenu.quit', quit, 'CmdOrCtrl+Q'),
  ],
})

/** Builds the menu from the present state. Whoever changes what it shows calls this again. */
export function buildMenu() {
  desktop.setMenu([
    ...(IS_MAC ? [macAppMenu()] : []),
    {
      label: mt('file'),
      submenu: [
        item('fileMenu.blankDesign', doNew, ctrlKey('new')),
        screenItem('fileMenu.newDesign', 'newProject', ctrlShiftKey('new')),
        item('fileMenu.open', () => doOpen(), ctrlKey('open')),
        separator,
        screenItem('fileMenu.myDesigns', 'myDesigns'),
        screenItem('fileMenu.myTemplates', 'myTemplates'),
        separator,
        item('fileMenu.save', doSave, ctrlKey('save')),
        item('fileMenu.saveAs', doSaveAs, ctrlShiftKey('save')),
        separator,
        screenItem('fileMenu.import', 'import', ctrlKey('import')),
        {
          label: mt('fileMenu.export'),
          submenu: [
            item('fileMenu.exportAs', doExport, ctrlKey('export')),
            item('fileMenu.exportMulti', () => pushToWindow('onShowExportDesignScreen')),
            item('fileMenu.exportSet', () => pushToWindow('onShowExportSetScreen')),
            item('fileMenu.exportPdf', () => pushToWindow('onShowExportPdfScreen')),
          ],
        },
        separator,
        item('fileMenu.closeDesign', () => closeTabs([designTabs.activeId]), ctrlKey('close')),
        item('fileMenu.closeAllDesigns', closeAllTabs, ctrlShiftKey('close')),
        ...elsewhere(
          separator,
          item('fileMenu.appSettings', showSettings, ctrlKey('settings')),
          separator,
          item('fileMenu.exit', quit),
        ),
      ],
    },
    {
      label: mt('edit'),
      submenu: [
        commandItem('editMenu.undo', 'undo', ctrlKey('undo')),
        commandItem('editMenu.redo', 'redo', ctrlKey('redo')),
        separator,
        commandItem('editMenu.cut', 'cut', ctrlKey('cut')),
        commandItem('editMenu.copy', 'copy', ctrlKey('copy')),
        commandItem('editMenu.paste', 'paste', ctrlKey('paste')),
        commandItem('editMenu.duplicate', 'duplicate', ctrlKey('duplicate')),
        separator,
        commandItem('editMenu.selectAll', 'selectAll', ctrlKey('selectAll')),
        separator,
        item('editMenu.mergeDesigns', showMergeDesigns),
      ],
    },
    {
      label: mt('view'),
      submenu: [
        commandItem('viewMenu.fitToView', 'fitToView', ctrlKey('fitToView'), true),
        commandItem('viewMenu.zoomIn', 'zoomIn', ctrlKey('zoomIn'), true),
        commandItem('viewMenu.zoomOut', 'zoomOut', ctrlKey('zoomOut'), true),
        separator,
        ...viewModes(),
        separator,
        toolTips(),
      ],
    },
    {
      label: mt('tools'),
      submenu: [
        screenItem('toolsMenu.designNotes', 'designNotes'),
        screenItem('toolsMenu.multiHoop', 'multiHoop'),
        screenItem('toolsMenu.monogram', 'monogram'),
        separator,
        screenItem('toolsMenu.convert', 'convert'),
        screenItem('toolsMenu.batch', 'batch'),
      ],
    },
    {
      label: mt('window'),
      submenu: [
        item('windowMenu.nextDesign', () => stepTab(1), 'Ctrl+Tab'),
        item('windowMenu.prevDesign', () => stepTab(-1), 'Ctrl+Shift+Tab'),
        separator,
        item('windowMenu.duplicateTab', duplicateFront),
        separator,
        item('windowMenu.closeOtherDesigns', () => closeOtherTabs(designTabs.activeId)),
        separator,
        ...openDesigns(),
      ],
    },
    {
      label: mt('help'),
      submenu: [
        screenItem('helpMenu.quickTour', 'tour'),
        separator,
        commandItem('helpMenu.learningGuides', 'contextHelp', 'F1'),
        ...webItems({ 'helpMenu.resources': '/resources', 'helpMenu.contactSupport': '/support' }),
        separator,
        item('helpMenu.openLogFolder', showLogFile),
        separator,
        commandItem('helpMenu.checkUpdates', 'checkUpdates'),
        ...elsewhere(screenItem('helpMenu.about', 'about')),
      ],
    },
  ])
}

/** The window switches, and reports what it shows. */
const viewModes = (): MenuEntry[] =>
  START_VIEW_MODES.map((mode) => ({
    type: 'radio',
    label: mt(`viewMenu.${mode}`),
    checked: mode === shownViewMode,
    click: () => (mode === shownViewMode ? buildMenu() : pushToWindow('onMenuCommand', `view:${mode}`)),
  }))

const toolTips = (): MenuEntry => ({
  type: 'checkbox',
  label: mt('viewMenu.showToolTips'),
  checked: appPreferences.toolTips,
  click: () => void setAppPreferences({ toolTips: !appPreferences.toolTips }),
})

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

/** The copy has a word as it was typed last. */
async function duplicateFront() {
  const tab = designTabs.active
  await holdKeys(editsIn(tab))
  duplicateTab(tab.id)
}

async function showLogFile() {
  const file = log.getPath()
  if (!file) {
    await appDialog({
      type: 'info',
      title: mainT('dialogs.logFileTitle'),
      message: mainT('dialogs.logFileUnavailable'),
    })
    return
  }
  try {
    await desktop.revealFile(file)
  } catch (error) {
    log.warn('[menu] The log could not be shown:', (error as Error).message)
    await appDialog({
      type: 'info',
      title: mainT('dialogs.logFileTitle'),
      message: mainT('dialogs.logFileNotShown'),
      detail: file,
    })
  }
}
