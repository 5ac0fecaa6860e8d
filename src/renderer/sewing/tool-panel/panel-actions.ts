// What the buttons at the head of the panel do.
import { appBridge } from '../../bridge'
import { getDesign } from '../../document/open-designs'
import { exportView } from '../../export/export-view'
import type { IconName } from '../../icons'
import type { Translate } from '../../localisation'
import { openScreen } from '../../open-screens'
import { getAppearance, toggleThemeBase } from '../../theme/appearance-store'
import { baseOf, themeInfo } from '../../theme/themes'
import { lastKind } from '../../user-library/last-kind'

export interface PanelAction {
  readonly id: string
  readonly icon: IconName
  readonly label: (t: Translate) => string
  readonly run: () => unknown
  /** Whether a dot on the button tells that there is something behind it. */
  readonly isMarked?: () => boolean
}

type PlainScreen = 'newProject' | 'import' | 'convert' | 'designNotes'

const screen = (name: PlainScreen, icon: IconName, label: PanelAction['label']): PanelAction => ({
  id: name,
  icon,
  label,
  run: () => openScreen(name),
})

const hasNotes = () => !!getDesign().notes?.text

export const FILE_ACTIONS: readonly PanelAction[] = [
  {
    id: 'save',
    icon: 'save',
    label: (t) => t('app.toolPanelFileRow.saveCtrlS'),
    run: () => appBridge.fileSave(),
  },
  {
    id: 'saveAs',
    icon: 'saveAs',
    label: (t) => t('app.toolPanelFileRow.saveAsCtrlShiftS'),
    run: () => appBridge.fileSaveAs(),
  },
  {
    id: 'exportFile',
    icon: 'exportFile',
    label: (t) => t('app.toolPanelFileRow.exportAsOneEmbroideryFile'),
    run: () => appBridge.fileExport(),
  },
  {
    id: 'exportDesign',
    icon: 'exportMulti',
    label: (t) => t('app.toolPanelFileRow.exportDesignQndlSeveralFormats'),
    run: () => openScreen('exportDesign'),
  },
  {
    id: 'exportPdf',
    icon: 'pdf',
    label: (t) => t('app.toolPanelFileRow.exportDesignInfoPDFPrintable'),
    run: () => openScreen('exportPdf'),
  },
  {
    id: 'exportPng',
    icon: 'camera',
    label: (t) => t('app.toolPanelFileRow.exportPNGCanvasScreenshot'),
    run: exportView,
  },
  {
    ...screen('designNotes', 'designNotes', (t) =>
      hasNotes() ? t('app.toolPanelFileRow.designNotesSavedQndl') : t('app.toolPanelFileRow.designNotes'),
    ),
    isMarked: hasNotes,
  },
]

export const LIBRARY_ACTIONS: readonly PanelAction[] = [
  screen('import', 'importFile', (t) => t('app.toolPanelLibraryRow.import')),
  {
    id: 'library',
    icon: 'libraryDesigns',
    label: (t) => t('app.toolPanelLibraryRow.library'),
    run: () => openScreen('userLibrary', { kind: lastKind() }),
  },
  screen('convert', 'menuConvert', (t) => t('app.toolPanelLibraryRow.convert')),
]

export const NEW_DESIGN = screen('newProject', 'newProject', (t) => t('app.newProjectModal.newDesign'))

export const switchTheme = {
  /** The theme of the other base that was used last. */
  label(t: Translate): string {
    const { theme, lastDark, lastLight } = getAppearance()
    const next = baseOf(theme) === 'dark' ? lastLight : lastDark
    return t('app.toolPanelFileRow.switchVAllThemesApp', { v: themeInfo(next).name })
  },
  run: toggleThemeBase,
}
