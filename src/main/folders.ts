import path from 'node:path'
import { fileURLToPath } from 'node:url'
import { userFolders } from '../desktop/system/folders'

/** The user's folders, among them `userData`, where the application keeps its own files. */
export const folders = userFolders()

/** Copies of unsaved designs, for the case that the application dies. */
export const recoveryFolder = path.join(folders.userData, 'autosave')

/** Icons, fonts and the starter library; they lie beside the bundles. */
export const resourcesFolder = fileURLToPath(new URL('../resources', import.meta.url))
