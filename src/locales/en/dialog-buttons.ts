// What the buttons of message boxes say.

export const dialogs = {
  ok: 'OK',
  cancel: 'Cancel',
  save: 'Save',
  dontSave: "Don't Save",
  discard: 'Discard',
  recover: 'Recover',
  notNow: 'Not now',
  replace: 'Replace',
  saveAs: 'Save As…',
  addStitches: 'Add Stitches',
  leaveOut: 'Leave Out',
  writeAnyway: 'Write Anyway',
  exportOneFilePer: 'One file per {{what}}',
  exportWholeDesign: 'The whole design as one file',
  exportAnyway: 'Export anyway',
}
