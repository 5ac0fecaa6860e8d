import type { importOperations } from '../../bridge/import'
import type { Handlers } from '../../bridge/operation'
import { dropFiles } from './drop-files'

export const importHandlers: Handlers<typeof importOperations> = { dropFiles }
