import { holdKeys } from '../desktop'
import { appDialog } from '../dialogs/app-dialog'
import { editsIn, type MissingWording } from '../editing/edits-in-hand'
import { mainT } from '../localisation'
import type { DesignTab } from '../tabs/design-tab'
import { bringInViewedFile } from './viewed-file'

/** Whether the design may be saved or exported now: with what was typed last, and with the file that lies over it. */
export const readyToWrite = (tab: DesignTab): Promise<boolean> => holdKeys(bringIn(tab))

async function bringIn(tab: DesignTab): Promise<boolean> {
  return (await isWantedWithout(await editsIn(tab))) && bringInViewedFile(tab)
}

/** Lettering that couldn't take what was typed is missing, or has the name before: nobody should find that on the cloth. */
async function isWantedWithout(missing: readonly MissingWording[]): Promise<boolean> {
  if (!missing.length) return true
  const { response } = await appDialog({
    type: 'warning',
    title: mainT('dialogs.refusedWordingTitle'),
    message: missing.map(messageOf).join('\n'),
    detail: [...new Set(missing.map(({ reason }) => reason))].join('\n'),
    buttons: [mainT('dialogs.leaveOut'), mainT('dialogs.cancel')],
    defaultId: 1,
    cancelId: 1,
  })
  return response === 0
}

const messageOf = ({ wording, text }: MissingWording): string =>
  text === null
    ? mainT('dialogs.newWordingMessage', { wording })
    : mainT('dialogs.refusedWordingMessage', { wording, text })
