import type { RefusedWording } from '../../bridge/document'
import { holdKeys } from '../desktop'
import { appDialog } from '../dialogs/app-dialog'
import { editsIn } from '../editing/edits-in-hand'
import { mainT } from '../localisation'
import type { DesignTab } from '../tabs/design-tab'
import { bringInViewedFile } from './viewed-file'

/** Whether the design may be saved or exported now: with what was typed last, and with the file that lies over it. */
export const readyToWrite = (tab: DesignTab): Promise<boolean> => holdKeys(bringIn(tab))

async function bringIn(tab: DesignTab): Promise<boolean> {
  const refused = await editsIn(tab.bus)
  return (await isWantedWithout(tab, refused)) && bringInViewedFile(tab)
}

/** Lettering that couldn't take what was typed is missing, or has the name before: nobody should find that on the cloth. */
async function isWantedWithout({ id, bus }: DesignTab, refused: readonly RefusedWording[]): Promise<boolean> {
  const told = refused.flatMap(({ tabId, textId, wording, reason }) => {
    if (tabId !== id) return []
    if (textId === null) return { message: mainT('dialogs.newWordingMessage', { wording }), reason }
    const word = bus.getState().textObjects.find((word) => word.id === textId)
    if (!word || word.text === wording) return []
    return { message: mainT('dialogs.refusedWordingMessage', { wording, text: word.text }), reason }
  })
  if (!told.length) return true
  const { response } = await appDialog({
    type: 'warning',
    title: mainT('dialogs.refusedWordingTitle'),
    message: told.map(({ message }) => message).join('\n'),
    detail: [...new Set(told.map(({ reason }) => reason))].join('\n'),
    buttons: [mainT('dialogs.leaveOut'), mainT('dialogs.cancel')],
    defaultId: 1,
    cancelId: 1,
  })
  return response === 0
}
