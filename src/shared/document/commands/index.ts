// The commands: the only way to change a design. This table names them all; their payload checks and types follow from it.
import type * as z from 'zod'
import type { DesignDocument } from '../design-document'
import type { Immutable } from '../immutable'
import { compositePayload } from './composite-payload'
import { creationPayloads } from './creation-payloads'
import { documentPayloads } from './document-payloads'
import { geometryPayloads } from './geometry-payloads'
import { letteringPayloads } from './lettering-payloads'
import { objectPayloads } from './object-payloads'

const stepPayloads = {
  ...documentPayloads,
  ...creationPayloads,
  ...geometryPayloads,
  ...objectPayloads,
  ...letteringPayloads,
}

const payloads = { ...stepPayloads, CompositeEdit: compositePayload(stepPayloads) }

export type CommandType = keyof typeof payloads

/** A command's payload as its sender writes it. */
export type CommandPayload<T extends CommandType> = Immutable<z.input<(typeof payloads)[T]>>

/** A command's payload as its handler gets it: checked, without fields that the command doesn't know. */
export type CheckedPayload<T extends CommandType> = z.output<(typeof payloads)[T]>

export type Command = {
  [T in CommandType]: {
    type: T
    payload: CommandPayload<T>
    /** Commands that follow one another with the same group are undone together. */
    undoGroup?: string
  }
}[CommandType]

export interface CommandDefinition<T extends CommandType = CommandType> {
  readonly payloadSchema: z.ZodType<CheckedPayload<T>>
}

export const COMMAND_REGISTRY = Object.fromEntries(
  Object.entries(payloads).map(([type, payloadSchema]) => [type, { payloadSchema }]),
) as unknown as { readonly [T in CommandType]: CommandDefinition<T> }

export const COMMAND_TYPES = Object.keys(payloads) as CommandType[]

export const isCommandType = (type: unknown): type is CommandType =>
  typeof type === 'string' && Object.hasOwn(COMMAND_REGISTRY, type)

/** What comes of a command. The window's dispatch may add a note to show beside the change. */
export type DispatchResult = { ok: true; state: DesignDocument; note?: string } | { ok: false; error: string }

const UNDO_GROUP_MAX_CHARS = 200

/** The undo group of a command as it arrived; an unusable one counts as none. */
export function undoGroupOf(raw: unknown): string | null {
  const group = (raw as { undoGroup?: unknown } | null)?.undoGroup
  return typeof group === 'string' && group !== '' && group.length <= UNDO_GROUP_MAX_CHARS ? group : null
}
