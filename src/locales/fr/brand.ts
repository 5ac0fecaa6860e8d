export const brand = {
  version: 'Version {{version}}',
  about: {
    title: 'À propos de Quendle Studio',
    titleLicences: 'Licences',
    close: 'Fermer',
    back: 'Retour',
    licences: 'Licences',
    tagline: 'Créer ses broderies machine, à la portée de tous.',
    siteTitle: 'Ouvrir le site web de Quendle Studio dans votre navigateur',
    lede: "Les polices, les caractères et les bibliothèques open source ci-dessous sont fournis avec Quendle Studio, chacun sous sa propre licence. Les licences des polices couvrent les caractères, et non les designs que vous créez avec eux. Une copie de toutes les mentions légales se trouve dans le dossier « licences » de l'installation de Quendle Studio.",
    noticeAndLicence: 'Mentions légales et licence · {{licence}}',
    drawnFace:
      'Police de broderie intégrée. Convertie à partir de {{madeFrom}}. Les données converties sont distribuées sous la licence SIL Open Font License 1.1.',
    outlineFace:
      'Police de broderie intégrée. Réalisée à partir de {{madeFrom}} (renommée et réduite). Les données de la police sont distribuées sous la licence SIL Open Font License 1.1.',
    interfaceFonts: "Caractères de l'interface",
    openSourceLibs: 'Bibliothèques open source',
    shellNote:
      "La fenêtre s'affiche dans un navigateur installé sur cet ordinateur, qui a ses propres mentions légales.",
  },
}
