// What each command does to a design.
import {
  type CheckedPayload,
  COMMAND_REGISTRY,
  type CommandType,
  isCommandType,
} from '../../../shared/document/commands'
import type { DesignDocument } from '../../../shared/document/design-document'
import { areaCommands } from './area-commands'
import { colourCommands } from './colour-commands'
import { cornerCommands } from './corner-commands'
import { creationCommands } from './creation-commands'
import { designCommands } from './design-commands'
import type { CommandHandlers } from './handler'
import { hoopCommands } from './hoop-commands'
import { letteringCommands } from './lettering-commands'
import { objectCommands } from './object-commands'
import { orderCommands } from './order-commands'
import { outlineCommands } from './outline-commands'
import { placingCommands } from './placing-commands'
import { sewingCommands } from './sewing-commands'
import { transformCommands } from './transform-commands'

/**
 * Without a type argument CommandHandlers asks for every command, so a new command that has no
 * handler fails the type check. Should two groups name the same command, the later spread wins.
 */
const HANDLERS: CommandHandlers = {
  ...designCommands,
  ...hoopCommands,
  ...colourCommands,
  ...orderCommands,
  ...creationCommands,
  ...placingCommands,
  ...outlineCommands,
  ...areaCommands,
  ...cornerCommands,
  ...transformCommands,
  ...objectCommands,
  ...sewingCommands,
  ...letteringCommands,
  /** Every step works on the design that the steps before it left. */
  CompositeEdit: (doc, { commands }) =>
    commands.reduce((edited, { type, payload }) => {
      // A step of an unknown type is skipped, and the steps after it still run.
      if (!isCommandType(type)) return edited
      // Handlers expect checked payloads, so each step is checked against its own schema here.
      // With three steps of which the second fails, the third works on what the first left.
      const checked = COMMAND_REGISTRY[type].payloadSchema.safeParse(payload)
      // The parsed data is passed on, not the raw payload. Going through applyCommand lets a step
      // use any handler in the table, which is complete by the time a command runs.
      return checked.success ? applyCommand(edited, type, checked.data) : edited
    }, doc),
}

/** The design after a command whose payload was checked. */
export const applyCommand = <T extends CommandType>(
  doc: DesignDocument,
  type: T,
  payload: CheckedPayload<T>,
): DesignDocument => HANDLERS[type](doc, payload)
