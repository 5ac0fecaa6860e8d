import type { StartViewMode } from '../shared/preferences/preferences'
import { notice, push } from './operation'

/** What the application's menu asks of the editor. The window answers the keys of these commands itself. */
export type MenuCommand =
  | 'undo'
  | 'redo'
  | 'cut'
  | 'copy'
  | 'paste'
  | 'duplicate'
  | 'selectAll'
  | 'fitToView'
  | 'zoomIn'
  | 'zoomOut'
  | 'contextHelp'
  | 'checkUpdates'
  | `view:${StartViewMode}`

/** A screen or dialog of the window that the menu or a file command asks for. */
export type AppScreen =
  | 'newProject'
  | 'import'
  | 'myDesigns'
  | 'myTemplates'
  | 'convert'
  | 'designNotes'
  | 'multiHoop'
  | 'monogram'
  /** The monogram of a design that was just begun. */
  | 'monogramNew'
  | 'tour'
  | 'about'

export const menuOperations = {
  onMenuCommand: push<(command: MenuCommand) => void>(),
  onShowAppScreen: push<(screen: AppScreen) => void>(),
  onShowSettingsScreen: push<() => void>(),
  onShowExportPdfScreen: push<() => void>(),
  /** What the View menu marks. */
  sendMenuViewState: notice<(state: { viewMode: StartViewMode }) => void>(),
}
