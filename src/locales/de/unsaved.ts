// Diese Frage duzt.

export const unsaved = {
  title: 'Nicht gespeicherte Änderungen',
  previewAlt: 'Vorschau auf {{title}}',
  hasChanges: '<0>{{title}}</0> enthält nicht gespeicherte Änderungen.',
  beforeDoing: 'Was möchtest du vor {{doing}} tun?',
  save: 'Speichern',
  saveSub: 'Speichere das Design und fahre dann fort.',
  discard: 'Nicht speichern',
  discardSub: 'Verwirf die nicht gespeicherten Änderungen.',
  cancelBtn: 'Abbrechen',
  cancelSub: 'Kehre zum Design zurück.',
  // Beides steht hinter „vor“.
  doing: {
    closingIt: 'dem Schließen',
    quitting: 'dem Beenden',
  },
}
