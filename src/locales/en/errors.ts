// Commands that the document does not know or understand.

export const errors = {
  commandShape: 'Command must be an object with a string "type" field.',
  unknownCommand: 'Unknown command type: "{{type}}"',
  // type: the command's type; detail: the messages of the failing checks, joined by "; "
  invalidPayload: 'Invalid payload for "{{type}}": {{detail}}',
  duplicateShapeId: 'A shape with id "{{id}}" already exists.',
}
