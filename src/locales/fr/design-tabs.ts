export const designTabs = {
  listLabel: 'Designs ouverts',
  renameLabel: 'Nom du design',
  fileKeepsName:
    "Le fichier s'appelle toujours « {{file}} ». « Enregistrer sous… » écrit ce design sous son nouveau nom.",
  notSaved: 'Pas encore enregistré dans un fichier',
  tabTip: '{{title}}\n{{file}}\nDouble-cliquez pour renommer',
  tabTipDirty: '{{title}}\n(modifications non enregistrées)\n{{file}}\nDouble-cliquez pour renommer',
  closeBtn: 'Fermer',
  closeShortcut: 'Fermer (Ctrl+{{key.close}})',
  new: 'Nouveau design',
  newShortcut: 'Nouveau design (Ctrl+{{key.new}})',
  merge: {
    title: 'Fusionner les designs',
    subtitle:
      "Réunissez les objets d'autres designs ouverts en un seul design. Ils gardent leur place par rapport au centre du cadre, et le lettrage reste modifiable.",
    bringIn: 'Ajouter',
    noneOpen: "Aucun autre design n'est ouvert.",
    unsaved: 'non enregistré',
    into: 'Dans',
    thisDesign: 'Ce design : « {{title}} »',
    thisDesignHint: "Les designs ajoutés restent ouverts et inchangés. S'annule en une fois.",
    newTab: 'Un nouvel onglet de design',
    newTabHint:
      'Une copie de « {{title}} » avec les objets ajoutés. Tous les designs ouverts restent inchangés.',
    newTabHintNoTitle:
      'Une copie de ce design avec les objets ajoutés. Tous les designs ouverts restent inchangés.',
    failed: "Les designs n'ont pas pu être fusionnés. Réessayez.",
    cancel: 'Annuler',
    merging: 'Fusion en cours…',
    go: 'Fusionner',
    mergeN_one: 'Fusionner {{count}} design',
    mergeN_other: 'Fusionner {{count}} designs',
  },
}
