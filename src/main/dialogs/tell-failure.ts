import path from 'node:path'
import { sidecarErrorText } from '../engine/error-text'
import { mainT } from '../localisation'
import { appDialog } from './app-dialog'

/** Tells the user what could not be done, with which file, and why. Settles once it was read. */
export async function tellFailure(
  error: unknown,
  titleKey: string,
  messageKey: string,
  filePath?: string,
): Promise<void> {
  const message = mainT(messageKey)
  await appDialog({
    type: 'error',
    title: mainT(titleKey),
    message: filePath ? `${message}\n${path.basename(filePath)}` : message,
    detail: sidecarErrorText(error),
  })
}
