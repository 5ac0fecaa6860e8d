import path from 'node:path'
import { sidecarErrorText } from '../engine/error-text'
import { mainT } from '../localisation'
import { appDialog } from './app-dialog'

/** Tells the user what could not be done, with which file, and why. Settles once it was read. */
export async function tellFailure(
  error: unknown,
  titleKey: string,
  messageKey: string,
  filePath: string,
): Promise<void> {
  await appDialog({
    type: 'error',
    title: mainT(titleKey),
    message: withFileName(mainT(messageKey), filePath),
    detail: sidecarErrorText(error),
  })
}

/** Of several files, that were dropped or are saved as the application ends, the user can't know which it was. */
export const withFileName = (message: string, filePath: string) => `${message}\n${path.basename(filePath)}`
