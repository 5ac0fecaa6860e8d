import type { AppAction } from '../../bridge/menu'
import { doNewProject } from '../files/new-design'
import { doAddTemplate } from '../files/templates'
import { doNewWithStitchFile, doOpenStitchFile } from '../machine-files/open-stitch-file'

/** The actions that the window may run by name. Each asks for its file and tells the user of failures itself. */
export const appActions: Readonly<Record<AppAction, () => unknown>> = {
  newProjectBlank: () => doNewProject('blank'),
  newProjectStitchFile: doNewWithStitchFile,
  newProjectTemplate: () => doNewProject('template'),
  openStitchFile: () => doOpenStitchFile(),
  addTemplate: () => doAddTemplate(),
}
