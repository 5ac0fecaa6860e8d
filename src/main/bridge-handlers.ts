// What answers the window, one line a domain.
import type { Handlers } from '../bridge/operation'
import type { Operations } from '../bridge/operations'
import { autoTuneHandlers } from './auto-tune/handlers'
import { batchHandlers } from './batch/handlers'
import { geometryHandlers } from './compute/handlers'
import { convertHandlers } from './convert/handlers'
import { dialogHandlers } from './dialogs/handlers'
import { documentHandlers } from './editing/handlers'
import { engineHandlers } from './engine/handlers'
import { exportHandlers } from './export/handlers'
import { fileHandlers } from './files/handlers'
import { importHandlers } from './import/handlers'
import { letteringHandlers } from './lettering/handlers'
import { machineFileHandlers } from './machine-files/handlers'
import { menuHandlers } from './menu/handlers'
import { monogramHandlers } from './monogram/handlers'
import { multiHoopHandlers } from './multi-hoop/handlers'
import { photoStitchHandlers } from './photo-stitch/handlers'
import { pictureHandlers } from './pictures/handlers'
import { preferenceHandlers } from './preferences/handlers'
import { preflightHandlers } from './preflight/handlers'
import { repairHandlers } from './repairs/handlers'
import { resolveHandlers } from './resolve/handlers'
import { sewPathHandlers } from './sew-path/handlers'
import { sewingOrderHandlers } from './sewing-order/handlers'
import { stitchHandlers } from './stitches/handlers'
import { tabHandlers } from './tabs/handlers'
import { threadHandlers } from './threads/handlers'
import { updateHandlers } from './updates/handlers'
import { userLibraryHandlers } from './user-library/handlers'
import { titleBarHandlers, windowHandlers } from './window/handlers'

export const bridgeHandlers: Handlers<Operations> = {
  titleBar: titleBarHandlers,
  updates: updateHandlers,
  ...windowHandlers,
  ...dialogHandlers,
  ...engineHandlers,
  ...stitchHandlers,
  ...sewPathHandlers,
  ...sewingOrderHandlers,
  ...preflightHandlers,
  ...repairHandlers,
  ...resolveHandlers,
  ...geometryHandlers,
  ...pictureHandlers,
  ...photoStitchHandlers,
  ...letteringHandlers,
  ...monogramHandlers,
  ...multiHoopHandlers,
  ...menuHandlers,
  ...machineFileHandlers,
  ...importHandlers,
  ...exportHandlers,
  ...convertHandlers,
  ...batchHandlers,
  ...autoTuneHandlers,
  ...documentHandlers,
  ...tabHandlers,
  ...fileHandlers,
  ...preferenceHandlers,
  ...threadHandlers,
  ...userLibraryHandlers,
}
