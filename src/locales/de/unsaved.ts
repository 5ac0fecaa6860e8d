// Diese Frage duzt.

export const unsaved = {
  title: 'Nicht gespeicherte Änderungen',
  previewAlt: 'Vorschau auf „{{title}}“',
  hasChanges: '„<0>{{title}}</0>“ enthält nicht gespeicherte Änderungen.',
  beforeDoing: 'Was möchten Sie vor {{doing}} tun?',
  save: 'Speichern',
  saveSub: 'Das Design speichern und dann fortfahren.',
  discard: 'Nicht speichern',
  discardSub: 'Die nicht gespeicherten Änderungen gehen verloren.',
  cancelBtn: 'Abbrechen',
  cancelSub: 'Zurück zum Design.',
  // Beides steht hinter „vor“.
  doing: {
    closingIt: 'dem Schließen',
    quitting: 'dem Beenden',
  },
}
