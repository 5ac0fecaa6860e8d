/*
 * Turns the present state (open designs, the one in front, the shown view mode, the texts) into
 * the whole application menu and hands it to the desktop. Small helpers make the entries: some run
 * a function of the main process, others only push a screen or a command to the window. Nothing
 * here watches the state, so marks and the list of designs are as old as the last call of
 * buildMenu. The radio entries call it themselves when a click is to change nothing.
 */
import type { AppScreen, MenuCommand } from '../../bridge/menu'
import type { MenuEntry } from '../../desktop/menu'
import { START_VIEW_MODES } from '../../shared/preferences/preferences'
import { pushToWindow } from '../bridge'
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
import { shownViewMode } from './view-mode'

/**
 * The same object is put in at each divider, so nothing may be set on one of them alone.
 */
const separator: MenuEntry = { type: 'separator' }

/**
 * The label is translated when the entry is built; texts that change later show only after the
 * next buildMenu.
 */
const item = (key: string, click: () => unknown, accelerator?: string): MenuEntry => ({
  label: mt(key),
  accelerator,
  // `void` drops what the action returns: nobody waits for a promise or catches its rejection
  // here, so an action has to deal with its own failures.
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

/** Builds the menu from the present state. Whoever changes what it shows calls this again. */
export function buildMenu() {
  // The menu is replaced as a whole. Labels and marks are fixed now, but the arrow functions read
  // `designTabs.activeId` at the click, so closing or duplicating hits the design that is in front
  // then.
  desktop.setMenu([
    {
      label: mt('file'),
      submenu: [
        item('fileMenu.blankDesign', doNew, 'CmdOrCtrl+N'),
        screenItem('fileMenu.newDesign', 'newProject', 'CmdOrCtrl+Shift+N'),
        item('fileMenu.open', () => doOpen(), 'CmdOrCtrl+O'),
        separator,
        item('fileMenu.save', doSave, 'CmdOrCtrl+S'),
        item('fileMenu.saveAs', doSaveAs, 'CmdOrCtrl+Shift+S'),
        separator,
        screenItem('fileMenu.import', 'import', 'CmdOrCtrl+I'),
        separator,
        item('fileMenu.closeDesign', () => closeTabs([designTabs.activeId]), 'CmdOrCtrl+W'),
        item('fileMenu.closeAllDesigns', closeAllTabs, 'CmdOrCtrl+Shift+W'),
        separator,
        item('fileMenu.exit', quit),
      ],
    },
    {
      label: mt('edit'),
      submenu: [
        commandItem('editMenu.undo', 'undo', 'CmdOrCtrl+Z'),
        commandItem('editMenu.redo', 'redo', 'CmdOrCtrl+Y'),
        separator,
        commandItem('editMenu.cut', 'cut', 'CmdOrCtrl+X'),
        commandItem('editMenu.copy', 'copy', 'CmdOrCtrl+C'),
        commandItem('editMenu.paste', 'paste', 'CmdOrCtrl+V'),
        commandItem('editMenu.duplicate', 'duplicate', 'CmdOrCtrl+D'),
        separator,
        commandItem('editMenu.selectAll', 'selectAll', 'CmdOrCtrl+A'),
        separator,
        item('editMenu.mergeDesigns', showMergeDesigns),
      ],
    },
    {
      label: mt('view'),
      submenu: [
        commandItem('viewMenu.fitToView', 'fitToView', 'CmdOrCtrl+0', true),
        commandItem('viewMenu.zoomIn', 'zoomIn', 'CmdOrCtrl+=', true),
        commandItem('viewMenu.zoomOut', 'zoomOut', 'CmdOrCtrl+-', true),
        separator,
        ...viewModes(),
      ],
    },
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
    {
      label: mt('help'),
      submenu: [
        screenItem('helpMenu.quickTour', 'tour'),
        separator,
        commandItem('helpMenu.learningGuides', 'contextHelp', 'F1'),
        separator,
        item('helpMenu.openLogFolder', showLogFile),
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
    // The mode that is shown already sends nothing; the rebuild only sets the marks anew from
    // shownViewMode. Another mode goes to the window as "view:" and its name, and shownViewMode is
    // not touched here.
    click: () => (mode === shownViewMode ? buildMenu() : pushToWindow('onMenuCommand', `view:${mode}`)),
  }))

/** One item for each open design; the first nine can be chosen by their number. */
const openDesigns = (): MenuEntry[] =>
  designTabs.all().map(({ id, title }, place) => ({
    type: 'radio',
    label: `${place < 9 ? `&${place + 1} ` : ''}${title.replaceAll('&', '&&')}`,
    checked: id === designTabs.activeId,
    // Both checks run at the click, as the front design may have changed since the build. With A
    // in front, a click on B while tabs are not free puts the mark back on A.
    click() {
      // A design that stays behind must not look as if it were in front.
      if (id === designTabs.activeId || !tabsFree()) buildMenu()
      else activateTab(id)
    },
  }))

/**
 * Without a log path this does nothing. It returns no promise, so a failed reveal has to be caught
 * here, and goes to the log only.
 */
function showLogFile() {
  const file = log.getPath()
  if (file) desktop.revealFile(file).catch((error) => log.warn('[menu] The log could not be shown:', error))
}
