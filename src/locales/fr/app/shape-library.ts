/**
 * Words the shape library: its button, its panel, the small menu of basic shapes and the tips on
 * single shapes. The button label comes in two pieces, and French word order reverses them against
 * their keys: design holds "Éléments" and elements holds "de design". Changing one piece alone
 * breaks the phrase.
 */
export const shapeLibraryButton = {
  design: 'Éléments',
  designElementsBrowseSearchLIBRARY:
    'Éléments de design. Parcourez les {{LIBRARY_SHAPE_COUNT}} formes de la bibliothèque, ou cherchez-en une.',
  designElementsPickOneLIBRARY:
    "Éléments de design. Choisissez l'une des {{LIBRARY_SHAPE_COUNT}} formes, puis faites glisser sur le plan de travail pour la placer.",
  elements: 'de design',
}

/**
 * Texts exist for the panel under its button and for the floating one, where Esc closes the panel
 * instead of cancelling a pick. The number format groups digits, so 1200 is shown as "1 200". The
 * message for an empty search mentions English names because a French word may find nothing.
 */
export const shapeLibraryPopover = {
  closeDesignElementsLibraryEsc: 'Fermer la bibliothèque des éléments de design (Esc)',
  collapseAllGroups: 'Replier tous les groupes',
  collapseEveryGroupSection: 'Replier tous les groupes et toutes les sections',
  designElements: 'Éléments de design',
  dockBackUnderButton: 'Remettre sous le bouton',
  dockTrayBackUnderRibbon: "Remettre le panneau sous le bouton de la barre d'outils",
  dragMoveTray: 'Faites glisser pour déplacer le panneau',
  expandAllGroups: 'Déplier tous les groupes',
  expandEveryGroupSection: 'Déplier tous les groupes et toutes les sections',
  filterDesignElements: 'Filtrer les éléments de design',
  elements: '{{count, number}} éléments',
  hitsLIBRARYSHAPECOUNTMatch: '{{hits}} sur {{LIBRARY_SHAPE_COUNT}} correspondent à « {{shapeFilter}} »',
  noMatch: 'Aucun élément de design ne correspond à « {{shapeFilter}} ». La plupart ont un nom anglais.',
  pickElementThenDragCanvas:
    'Choisissez un élément, puis faites glisser sur le plan de travail pour lui donner sa taille et sa place · Maj = déformer librement · Esc = annuler',
  popLibraryOutIntoFloating: 'Détacher la bibliothèque en panneau flottant',
  popOutFloatingTrayStays:
    'Détacher : un panneau flottant qui reste ouvert pendant que vous placez chaque élément',
  search: 'Rechercher…',
  showAll: 'Afficher les {{count}}',
  trayStaysOpenBetweenPicks:
    "Le panneau reste ouvert d'un choix à l'autre. Placez chaque élément · faites glisser l'en-tête pour le déplacer · Esc le ferme",
}

export const basicShapesFlyout = {
  basicShapes: 'Formes de base',
  openDesignElements: 'Voir les éléments de design',
  pickOneThenDragCanvas: 'Choisissez-en une, puis faites glisser sur le plan de travail',
  shiftPlainClick: 'Maj = déformer librement · simple clic = la plus petite taille qui reste nette',
}

/**
 * The base slot takes a tip without its final full stop, because the full stop is added here. A
 * base of "X. Brodé en point droit" becomes "X. Brodé en point droit. Reste net à partir de 12
 * mm".
 */
export const libraryShapeTip = {
  labelSewsAsRunningStitch: '{{label}}. Brodé en point droit',
  baseSmallestCleanSizeToFixed: '{{base}}. Reste net à partir de {{toFixed}} mm',
}
