// Commands that the document does not know or understand.

export const errors = {
  commandShape: 'Command must be an object with a string "type" field.',
  unknownCommand: 'Unknown command type: "{{type}}"',
  invalidPayload: 'Invalid payload for "{{type}}": {{detail}}',
  duplicateShapeId: 'A shape with id "{{id}}" already exists.',
}
