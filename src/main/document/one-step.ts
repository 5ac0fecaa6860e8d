import type { CommandBus } from './command-bus'

/** A design, for work on it that takes long. */
export type WorkedDesign = Pick<CommandBus, 'getState' | 'dispatch'>

/** What is done to the design is one undo step. Work that was stopped can't reach it any more. */
export const inOneStep = (bus: WorkedDesign, undoGroup: string, stop?: AbortSignal): WorkedDesign => ({
  getState() {
    stop?.throwIfAborted()
    return bus.getState()
  },
  dispatch(command) {
    stop?.throwIfAborted()
    return bus.dispatch({ ...(command as object), undoGroup })
  },
})
