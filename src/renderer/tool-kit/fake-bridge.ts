// A main process for the tests of the tools: it checks their commands, notes them, and answers a moment later.
import { type Mock, vi } from 'vitest'
import { COMMAND_REGISTRY, type Command } from '../../shared/document/commands'

interface Sent {
  readonly command: Command
  readonly tabId: string
}

export const sent: Sent[] = []
export const refused = new Set<Command['type']>()

/** The types of the commands since the last call, and the payload of the last one. */
export function takeSent() {
  const taken = sent.splice(0)
  return { types: taken.map(({ command }) => command.type), payload: taken.at(-1)?.command.payload, taken }
}

export const appBridge = {
  async dispatch(command: Command, tabId: string) {
    await new Promise((resolve) => setTimeout(resolve))
    COMMAND_REGISTRY[command.type].payloadSchema.parse(command.payload)
    sent.push({ command, tabId })
    return refused.has(command.type) ? { ok: false, error: 'refused' } : { ok: true }
  },
  sliceShapes: vi.fn() as Mock,
  mergeShapesOutline: vi.fn() as Mock,
}
