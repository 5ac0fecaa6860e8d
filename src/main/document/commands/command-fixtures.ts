import type { Command } from '../../../shared/document/commands'
import { type DesignDocument, emptyDocument } from '../../../shared/document/design-document'
import type { Shape } from '../../../shared/document/shape'
import { CommandBus } from '../command-bus'

/** A design with these fields after some commands, all of which have to be accepted. */
export function designAfter(fields: Partial<DesignDocument>, ...commands: Command[]): DesignDocument {
  const bus = new CommandBus()
  bus.loadDocument({ ...emptyDocument(), ...fields })
  for (const command of commands) {
    const result = bus.dispatch(command)
    if (!result.ok) throw new Error(result.error)
  }
  return bus.getState()
}

/** The first object after some commands on it. */
export const shapeAfter = (shape: Shape, ...commands: Command[]): Shape =>
  designAfter({ shapes: [shape] }, ...commands).shapes[0]

/** The fields of a record that an expectation names, so that it can also expect a field not to be there. */
export const namedFields = <T extends object>(record: T, expected: Partial<T>): Partial<T> =>
  Object.fromEntries(Object.keys(expected).map((field) => [field, record[field as keyof T]])) as Partial<T>
