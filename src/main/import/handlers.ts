import type { importOperations } from '../../bridge/import'
import type { Handlers } from '../../bridge/operation'
import type { DesignDocument } from '../../shared/document/design-document'
import type { CommandBus } from '../document/command-bus'
import { queued } from '../document/queued-work'
import { busOf } from '../tabs/open-designs'
import { readChosenPicture } from './chosen-picture'
import { dropFiles } from './drop-files'

/** The designs as they were before the artwork that came last. */
const before = new WeakMap<CommandBus, DesignDocument>()

export const importHandlers: Handlers<typeof importOperations> = {
  dropFiles,
  readChosenPicture,
  beginArtwork(tabId) {
    const bus = busOf(tabId)
    before.set(bus, bus.getState())
  },
  takeBackArtwork(tabId) {
    const bus = busOf(tabId)
    return queued(bus, 'commands', () => {
      const state = before.get(bus)
      if (state) bus.takeBackTo(state)
    })
  },
}
