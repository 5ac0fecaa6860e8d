import type { ReactNode } from 'react'
import { useStore } from 'zustand'
import { ResizeDialog } from '../../actions/resize/ResizeDialog'
import { ImportChooserModal, NewProjectModal } from '../../choosers/ChooserModal'
import { DesignNotesBox } from '../../design-notes/DesignNotesBox'
import { ExportPdfScreen } from '../../design-sheet/ExportPdfScreen'
import { ExportDesignScreen } from '../../export/ExportDesignScreen'
import { ExportSetScreen } from '../../export/ExportSetScreen'
import { closeScreen, openScreens, type ScreenName, type ScreenProps } from '../../open-screens'
import { AboutDialog } from '../../settings/about/AboutDialog'
import { SettingsScreen } from '../../settings/SettingsScreen'
import { MergeDesignsDialog } from '../../tabs/MergeDesignsDialog'

/** What each screen draws. A domain adds its line here, and what it is opened with to `ScreenProps`. */
const SCREENS: { [N in ScreenName]: (props: ScreenProps[N] & { onClose: () => void }) => ReactNode } = {
  newProject: NewProjectModal,
  import: ImportChooserModal,
  mergeDesigns: MergeDesignsDialog,
  exportDesign: ExportDesignScreen,
  exportSet: ExportSetScreen,
  exportPdf: ExportPdfScreen,
  designNotes: DesignNotesBox,
  settings: SettingsScreen,
  about: AboutDialog,
  resize: ResizeDialog,
}

/** The screens and dialogs that are open, each over those that were opened before it. */
export function Screens() {
  return useStore(openScreens).map(({ name, props, opening }) => {
    const Screen = SCREENS[name]
    return <Screen key={opening} {...props} onClose={() => closeScreen(name)} />
  })
}
