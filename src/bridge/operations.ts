// Every operation that the window may call, one table a domain. A domain adds its operations in a file of its own.
import { autoTuneOperations } from './auto-tune'
import { batchOperations } from './batch'
import { convertOperations } from './convert'
import { dialogOperations } from './dialogs'
import { documentOperations } from './document'
import { engineOperations } from './engine'
import { exportOperations } from './export'
import { fileOperations } from './files'
import { geometryOperations } from './geometry'
import { importOperations } from './import'
import { letteringOperations } from './lettering'
import { machineFileOperations } from './machine-files'
import { menuOperations } from './menu'
import { monogramOperations } from './monogram'
import { multiHoopOperations } from './multi-hoop'
import type { PageSide } from './operation'
import { photoStitchOperations } from './photo-stitch'
import { pictureOperations } from './pictures'
import { preferenceOperations } from './preferences'
import { preflightOperations } from './preflight'
import { repairOperations } from './repairs'
import { resolveOperations } from './resolve'
import { sewPathOperations } from './sew-path'
import { sewingOrderOperations } from './sewing-order'
import { stitchOperations } from './stitches'
import { tabOperations } from './tabs'
import { threadOperations } from './threads'
import { titleBarOperations } from './title-bar'
import { updateOperations } from './updates'
import { userLibraryOperations } from './user-library'
import { windowOperations } from './window'

export const operations = {
  titleBar: titleBarOperations,
  updates: updateOperations,
  ...windowOperations,
  ...dialogOperations,
  ...engineOperations,
  ...stitchOperations,
  ...sewPathOperations,
  ...sewingOrderOperations,
  ...preflightOperations,
  ...repairOperations,
  ...resolveOperations,
  ...geometryOperations,
  ...pictureOperations,
  ...photoStitchOperations,
  ...letteringOperations,
  ...monogramOperations,
  ...multiHoopOperations,
  ...menuOperations,
  ...machineFileOperations,
  ...importOperations,
  ...exportOperations,
  ...convertOperations,
  ...batchOperations,
  ...autoTuneOperations,
  ...documentOperations,
  ...tabOperations,
  ...fileOperations,
  ...preferenceOperations,
  ...threadOperations,
  ...userLibraryOperations,
}

export type Operations = typeof operations
export type AppBridge = PageSide<Operations>
