// What to do with unsaved changes.

export const unsaved = {
  title: 'Unsaved changes',
  previewAlt: 'Preview of “{{title}}”',
  hasChanges: '<0>{{title}}</0> has unsaved changes.',
  // doing: one of the texts below
  beforeDoing: 'What would you like to do before {{doing}}?',
  save: 'Save',
  saveSub: 'Save the design, then carry on.',
  discard: 'Don’t save',
  discardSub: 'Discard the unsaved changes.',
  cancelBtn: 'Cancel',
  cancelSub: 'Go back to the design.',
  doing: {
    closingIt: 'closing it',
    quitting: 'closing',
  },
}
