export const designTabs = {
  listLabel: 'Offene Designs',
  renameLabel: 'Designname',
  fileKeepsName:
    'Die Datei heißt weiterhin „{{file}}“. „Speichern unter…“ schreibt dieses Design unter seinem neuen Namen.',
  notSaved: 'Noch nicht in einer Datei gespeichert',
  tabTip: '{{title}}\n{{file}}\nZum Umbenennen doppelklicken',
  tabTipDirty: '{{title}}\n(nicht gespeicherte Änderungen)\n{{file}}\nZum Umbenennen doppelklicken',
  closeBtn: 'Schließen',
  closeShortcut: 'Schließen (Strg+{{key.close}})',
  new: 'Neues Design',
  newShortcut: 'Neues Design (Strg+{{key.new}})',
  merge: {
    title: 'Designs zusammenführen',
    subtitle:
      'Holt die Objekte anderer geöffneter Designs in ein Design. Ihre Lage zur Mitte des Stickrahmens bleibt gleich, und Schriftzüge bleiben bearbeitbar.',
    bringIn: 'Designs zum Hinzufügen',
    noneOpen: 'Kein weiteres Design ist geöffnet.',
    unsaved: 'nicht gespeichert',
    into: 'Ziel',
    thisDesign: 'Dieses Design: „{{title}}“',
    thisDesignHint:
      'Einmal „Rückgängig“ nimmt alles zurück. Die hinzugefügten Designs bleiben geöffnet und unverändert.',
    newTab: 'Ein neuer Tab',
    newTabHint:
      'Eine Kopie von „{{title}}“, ergänzt um die Objekte der angehakten Designs. Jedes offene Design bleibt, wie es ist.',
    newTabHintNoTitle:
      'Eine Kopie dieses Designs, ergänzt um die Objekte der angehakten Designs. Jedes offene Design bleibt, wie es ist.',
    failed: 'Die Designs konnten nicht zusammengeführt werden. Versuchen Sie es noch einmal.',
    cancel: 'Abbrechen',
    merging: 'Wird zusammengeführt…',
    go: 'Zusammenführen',
    mergeN_one: '{{count}} Design zusammenführen',
    mergeN_other: '{{count}} Designs zusammenführen',
  },
}
