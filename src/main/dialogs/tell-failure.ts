import { sidecarErrorText } from '../engine/error-text'
import { mainT } from '../localisation'
import { appDialog } from './app-dialog'

/** Tells the user what could not be done, and why. Settles once it was read. */
export async function tellFailure(error: unknown, titleKey: string, messageKey: string): Promise<void> {
  await appDialog({
    type: 'error',
    title: mainT(titleKey),
    message: mainT(messageKey),
    detail: sidecarErrorText(error),
  })
}
