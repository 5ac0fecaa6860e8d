import type { StartViewMode } from '../shared/preferences/preferences'
import { notice, push, request } from './operation'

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
  | 'batch'
  | 'designNotes'
  | 'multiHoop'
  | 'monogram'
  /** The monogram of a design that was just begun. */
  | 'monogramNew'
  | 'tour'
  | 'about'

/**
 * What the application can do by name, from its menu and from the dialogs that offer ways to begin. Whoever adds one
 * adds it to the main process's table, too; the dialogs show what is here.
 */
const APP_ACTIONS = [
  'newProjectBlank',
  'newProjectMonogram',
  'newProjectImage',
  'newProjectPhotoStitch',
  'newProjectTrace',
  'newProjectSvg',
  'newProjectStitchFile',
  'newProjectTemplate',
  'importImage',
  'importPhotoStitch',
  'importTraceArtwork',
  'importSvg',
  'openStitchFile',
  'importTemplate',
  'addTemplate',
  'monogram',
  'outputFolder',
] as const
export type AppAction = (typeof APP_ACTIONS)[number]

export const menuOperations = {
  runAppAction: request<(action: AppAction) => { ok: true } | { ok: false; error: string }>(),
  onMenuCommand: push<(command: MenuCommand) => void>(),
  onShowAppScreen: push<(screen: AppScreen) => void>(),
  onShowSettingsScreen: push<() => void>(),
  onShowExportDesignScreen: push<() => void>(),
  onShowExportSetScreen: push<() => void>(),
  onShowExportPdfScreen: push<() => void>(),
  /** What the View menu marks. */
  sendMenuViewState: notice<(state: { viewMode: StartViewMode }) => void>(),
}
