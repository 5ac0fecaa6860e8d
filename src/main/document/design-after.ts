import type { Command } from '../../shared/document/commands'
import type { DesignDocument } from '../../shared/document/design-document'
import { CommandBus } from './command-bus'

/** How a command would leave a design, which itself stays as it is. Throws what the command is refused for. */
export function designAfter(design: DesignDocument, command: Command): DesignDocument {
  const copy = new CommandBus()
  copy.loadDocument(design)
  const answer = copy.dispatch(command)
  if (!answer.ok) throw new Error(answer.error)
  return answer.state
}
