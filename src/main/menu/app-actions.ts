import type { AppAction } from '../../bridge/menu'
import { pushToWindow } from '../bridge'
import { doSetOutputFolder } from '../export/output-folder'
import { doNewProject } from '../files/new-design'
import { doNewWith } from '../files/new-with-file'
import { doAddTemplate, doImportTemplate } from '../files/templates'
import { doImportTraceArtwork } from '../import/backdrop-picture'
import { doImportImage, doPhotoStitch } from '../import/chosen-picture'
import { doImportSvg } from '../import/svg-drawing'
import { doOpenStitchFile } from '../machine-files/open-stitch-file'

/** The actions that the window may run by name. Each asks for its file and tells the user of failures itself. */
export const appActions: Readonly<Record<AppAction, () => unknown>> = {
  newProjectBlank: () => doNewProject('blank'),
  newProjectMonogram: () => doNewProject('monogram'),
  newProjectImage: () => doNewWith('image', doImportImage, { onScreen: true }),
  newProjectPhotoStitch: () => doNewWith('image', (photo) => doPhotoStitch('new', photo), { onScreen: true }),
  newProjectTrace: () => doNewWith('image', doImportTraceArtwork),
  newProjectSvg: () => doNewWith('svg', doImportSvg),
  newProjectStitchFile: () => doNewWith('stitchFile', doOpenStitchFile),
  newProjectTemplate: () => doNewProject('template'),
  importImage: () => doImportImage(),
  importPhotoStitch: () => doPhotoStitch('import'),
  importTraceArtwork: () => doImportTraceArtwork(),
  importSvg: () => doImportSvg(),
  openStitchFile: () => doOpenStitchFile(),
  importTemplate: () => doImportTemplate(),
  addTemplate: () => doAddTemplate(),
  monogram: () => pushToWindow('onShowAppScreen', 'monogram'),
  outputFolder: () => doSetOutputFolder(),
}
