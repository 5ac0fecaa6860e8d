import type { dialogOperations } from '../../bridge/dialogs'
import type { Handlers } from '../../bridge/operation'
import { answerAppDialog } from './app-dialog'
import { answerUnsavedPrompt } from './unsaved-prompt'

export const dialogHandlers: Handlers<typeof dialogOperations> = {
  appDialogAnswer: answerAppDialog,
  unsavedAnswer: answerUnsavedPrompt,
}
