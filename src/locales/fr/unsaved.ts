/**
 * Asks in French what to do with unsaved changes, and words the three answers: save, discard or go
 * back. beforeDoing is completed by an entry of "doing", as in "avant de quitter". Its "de" suits
 * only infinitives that begin with a consonant sound; one with a vowel would need "d'". The
 * numbered tags in hasChanges mark the part that is shown as an element of its own, so they must
 * stay around the title with their number.
 */
export const unsaved = {
  title: 'Modifications non enregistrées',
  previewAlt: 'Aperçu de « {{title}} »',
  hasChanges: '« <0>{{title}}</0> » contient des modifications non enregistrées.',
  // doing : l'un des infinitifs ci-dessous
  beforeDoing: 'Que voulez-vous faire avant de {{doing}} ?',
  save: 'Enregistrer',
  saveSub: 'Enregistrer le design, puis continuer.',
  discard: 'Ne pas enregistrer',
  discardSub: 'Abandonner les modifications non enregistrées.',
  cancelBtn: 'Annuler',
  cancelSub: 'Revenir au design.',
  doing: {
    closingIt: 'fermer',
    quitting: 'quitter',
  },
}
