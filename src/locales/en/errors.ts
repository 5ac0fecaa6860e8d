// Commands that the document does not know or understand.

export const errors = {
  commandShape: 'Command must be an object with a string "type" field.',
  unknownCommand: 'Unknown command type: "{{type}}"',
  invalidPayload: 'Invalid payload for "{{type}}": {{detail}}',
  duplicateShapeId: 'A shape with id "{{id}}" already exists.',
  // after an unexpected fault; the design is as it was before; detail: the fault's own words
  commandFailed: 'The design could not be changed: {{detail}}',
  outOfReach: "Nothing was changed: objects can't lie that far away.",
  designClosed: 'That design has been closed.',
  designChanged: 'The design was changed in the meantime.',
  designsBusy: 'The designs are busy.',
  mergeChooseAnother: 'Choose at least one other open design to merge.',
  nothingToMerge: 'Nothing to merge.',
}
