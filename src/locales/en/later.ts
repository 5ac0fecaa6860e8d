// Sections that only screens and panels show which the window loads when they are opened: the first of these brings them
// along. So do those that only the main process speaks. What the editor itself says belongs into index.ts.
import { shapeSections } from '../../shared/shape-library/section-texts'
import * as app from './app/later'
import { autoTune } from './auto-tune'
import { autofix } from './autofix'
import { autofixPanel } from './autofix-panel'
import { batch } from './batch'
import { brand } from './brand'
import { convert } from './convert'
import { desktop } from './desktop'
import { dialogs } from './dialogs'
import { errors } from './errors'
import { files } from './files'
import { fonts } from './fonts'
import { hooping } from './hooping'
import { library } from './library'
import { monogram } from './monogram'
import { monogramGallery } from './monogram-gallery'
import { multiHoop } from './multi-hoop'
import { multiHoopCalibration } from './multi-hoop-calibration'
import { onboarding } from './onboarding'
import { photoStitch } from './photo-stitch'
import { preflight } from './preflight'
import { settings } from './settings'
import { sidecar } from './sidecar'
import { smallLettering } from './small-lettering'
import { starters } from './starters'
import { tipsAndKeys } from './tips-and-keys'

export const enLater = {
  sidecar,
  files,
  fonts,
  desktop,
  dialogs,
  hooping,
  errors,
  app: { ...app },
  autoTune,
  autofix,
  autofixPanel,
  batch,
  brand,
  convert,
  library,
  monogram,
  monogramGallery,
  multiHoop,
  multiHoopCalibration,
  onboarding,
  photoStitch,
  preflight,
  settings,
  shapeSections,
  smallLettering,
  starters,
  tipsAndKeys,
}
