import type { importOperations } from '../../bridge/import'
import type { Handlers } from '../../bridge/operation'
import { readChosenPicture } from './chosen-picture'
import { dropFiles } from './drop-files'

export const importHandlers: Handlers<typeof importOperations> = { dropFiles, readChosenPicture }
