// The tabs of the open designs, and merging them.

export const designTabs = {
  listLabel: 'Open designs',
  renameLabel: 'Design name',
  fileKeepsName: 'The file is still called {{file}}. Save As… writes this design under its new name.',
  notSaved: 'Not saved to a file yet',
  tabTip: '{{title}}\n{{file}}\nDouble-click to rename',
  tabTipDirty: '{{title}}\n(unsaved changes)\n{{file}}\nDouble-click to rename',
  closeBtn: 'Close',
  closeShortcut: 'Close (Ctrl+{{key.close}})',
  new: 'New design',
  newShortcut: 'New design (Ctrl+{{key.new}})',
  merge: {
    title: 'Merge Designs',
    subtitle:
      'Bring the objects of other open designs into one design. They keep their place relative to the centre of the hoop, and lettering stays editable.',
    bringIn: 'Bring in',
    noneOpen: 'No other design is open.',
    unsaved: 'not saved',
    into: 'Into',
    thisDesign: 'This design: {{title}}',
    thisDesignHint: 'One Undo takes it all back. The designs you bring in stay open and unchanged.',
    newTab: 'A new design tab',
    newTabHint: 'A copy of “{{title}}” with the objects added. Every open design stays as it is.',
    newTabHintNoTitle: 'A copy of this design with the objects added. Every open design stays as it is.',
    failed: 'The designs could not be merged. Try again.',
    cancel: 'Cancel',
    merging: 'Merging…',
    go: 'Merge',
    mergeN_one: 'Merge {{count}} design',
    mergeN_other: 'Merge {{count}} designs',
  },
}
