/*
 * Gathers the Spanish texts of the separate modules into one object typed as Translation. No code
 * runs here beyond building that object: each module supplies a section, and the annotation on es
 * makes the compiler compare the assembled shape with Translation. A new section therefore needs
 * both its import and its entry in the object. The app module is the exception in form, being
 * imported as a namespace instead of as one named constant.
 */
import type { Translation } from '../translation'
import * as app from './app'
import { autoTune } from './auto-tune'
import { autofix } from './autofix'
import { autofixPanel } from './autofix-panel'
import { batch } from './batch'
import { brand } from './brand'
import { canvas } from './canvas'
import { commands } from './commands'
import { convert } from './convert'
import { corners } from './corners'
import { curveCorners } from './curve-corners'
import { designTabs } from './design-tabs'
import { desktop } from './desktop'
import { dialogs } from './dialogs'
import { dockHints } from './dock-hints'
import { errors } from './errors'
import { fabrics } from './fabrics'
import { files } from './files'
import { fonts } from './fonts'
import { framePicker } from './frame-picker'
import { help } from './help'
import { helpLinks } from './help-links'
import { hooping } from './hooping'
import { lettering } from './lettering'
import { library } from './library'
import { menu } from './menu'
import { monogram } from './monogram'
import { monogramGallery } from './monogram-gallery'
import { multiHoop } from './multi-hoop'
import { multiHoopCalibration } from './multi-hoop-calibration'
import { names } from './names'
import { onboarding } from './onboarding'
import { pdf } from './pdf'
import { photoStitch } from './photo-stitch'
import { preflight } from './preflight'
import { problems } from './problems'
import { puff } from './puff'
import { settings } from './settings'
import { sewPath } from './sew-path'
import { shapeSections } from './shape-sections'
import { sidecar } from './sidecar'
import { smallLettering } from './small-lettering'
import { starters } from './starters'
import { stitchMenu } from './stitch-menu'
import { threads } from './threads'
import { tipsAndKeys } from './tips-and-keys'
import { titleBar } from './title-bar'
import { unsaved } from './unsaved'

/**
 * Most sections use shorthand, so the name of the imported constant is also the section's key;
 * renaming a constant moves its texts to another key. Spreading app copies the exports of that
 * module into an ordinary object, which means that anything exported there also lands in this
 * section. The export section is written in place, and as a reserved word it could not be a
 * shorthand entry. The wording of sizeUnusable excludes 0 and includes 1000: 1000 mm is described
 * as usable, 0 and 1001 mm are not.
 */
export const es: Translation = {
  menu,
  settings,
  unsaved,
  preflight,
  problems,
  app: { ...app },
  autofix,
  autofixPanel,
  autoTune,
  batch,
  brand,
  canvas,
  commands,
  convert,
  corners,
  curveCorners,
  designTabs,
  desktop,
  dialogs,
  errors,
  export: {
    cannotWrite: 'No se pueden escribir archivos .{{format}}.',
    noExportableShapes: 'En este diseño no hay nada que bordar.',
    noShapesToSize: 'En este diseño no hay nada que exportar.',
    sizeUnusable: 'Un tamaño tiene que ser mayor que 0 y como máximo de 1000 mm.',
  },
  fabrics,
  files,
  fonts,
  framePicker,
  help,
  helpLinks,
  hooping,
  lettering,
  library,
  monogram,
  monogramGallery,
  multiHoop,
  multiHoopCalibration,
  names,
  onboarding,
  pdf,
  photoStitch,
  puff,
  sewPath,
  shapeSections,
  sidecar,
  smallLettering,
  starters,
  stitchMenu,
  threads,
  tipsAndKeys,
  titleBar,
  dockHints,
}
