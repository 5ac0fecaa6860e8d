import type { fileOperations } from '../../bridge/files'
import type { Handlers } from '../../bridge/operation'
import { doSave, doSaveAs } from './save'

export const fileHandlers: Handlers<typeof fileOperations> = {
  fileSave: async () => ({ ok: true, saved: await doSave() }),
  fileSaveAs: async () => ({ ok: true, saved: await doSaveAs() }),
}
