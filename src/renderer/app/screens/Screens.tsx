import type { ComponentType, ReactNode } from 'react'
import { useStore } from 'zustand'
import { closeScreen, openScreens, type ScreenName, type ScreenProps } from '../../open-screens'
import { loadedLater } from '../../ui'

/**
 * What each screen draws, loaded when it is first opened. A domain adds its line here, and what it is opened with to
 * `ScreenProps`.
 */
const SCREENS: { [N in ScreenName]: (props: ScreenProps[N] & { onClose: () => void }) => ReactNode } = {
  newProject: loadedLater(() => import('../../choosers/ChooserModal'), 'NewProjectModal'),
  import: loadedLater(() => import('../../choosers/ChooserModal'), 'ImportChooserModal'),
  convert: loadedLater(() => import('../../convert/ConvertScreen'), 'ConvertScreen'),
  batch: loadedLater(() => import('../../batch/BatchScreen'), 'BatchScreen'),
  mergeDesigns: loadedLater(() => import('../../tabs/MergeDesignsDialog'), 'MergeDesignsDialog'),
  exportDesign: loadedLater(() => import('../../export/ExportDesignScreen'), 'ExportDesignScreen'),
  exportSet: loadedLater(() => import('../../export/ExportSetScreen'), 'ExportSetScreen'),
  exportPdf: loadedLater(() => import('../../design-sheet/ExportPdfScreen'), 'ExportPdfScreen'),
  designNotes: loadedLater(() => import('../../design-notes/DesignNotesBox'), 'DesignNotesBox'),
  settings: loadedLater(() => import('../../settings/SettingsScreen'), 'SettingsScreen'),
  about: loadedLater(() => import('../../settings/about/AboutDialog'), 'AboutDialog'),
  tipsAndKeys: loadedLater(() => import('./TipsAndKeys'), 'TipsAndKeys'),
  monogram: loadedLater(() => import('../../monogram/MonogramScreen'), 'MonogramScreen'),
  digitizePicture: loadedLater(() => import('../../artwork/ImportScreen'), 'ImportScreen'),
  photoStitch: loadedLater(() => import('../../photo-stitch/PhotoStitchScreen'), 'PhotoStitchScreen'),
  multiHoop: loadedLater(() => import('../../multi-hoop/MultiHoopScreen'), 'MultiHoopScreen'),
  userLibrary: loadedLater(() => import('../../user-library/UserLibraryScreen'), 'UserLibraryScreen'),
  resize: loadedLater(() => import('../../actions/resize/ResizeDialog'), 'ResizeDialog'),
}

/** The screens and dialogs that are open, each over those that were opened before it. */
export function Screens() {
  return useStore(openScreens).map(({ name, props, opening }) => {
    // The props are those of the name.
    const Screen = SCREENS[name] as ComponentType<{ onClose: () => void }>
    return <Screen key={opening} {...props} onClose={() => closeScreen(name)} />
  })
}
