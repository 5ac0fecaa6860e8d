export const multiHoop = {
  // à la place du numéro d'une mise en cadre qui ne brode rien
  none: 'vide',
  frame: 'Cadre',
  hoop: 'Cadre',
  rehoopRound: '{{name}} · {{size}}, le plus grand rectangle possible',
  layoutsHoop: 'Le cadre de la disposition',
  chosenFrame: 'Le cadre choisi',
  designsFrame: 'Le cadre du design',
  mpLabel_one: '{{name}} · {{count}} position de {{w}} × {{h}} mm',
  mpLabel_other: '{{name}} · {{count}} positions de {{w}} × {{h}} mm',
  fewer: 'Moins de {{label}}',
  more: 'Plus de {{label}}',
  zoomHint: 'Molette pour zoomer, glisser pour se déplacer{{dragJoin}}, double-clic pour tout voir',
  zoomDragJoin: ', glisser une jonction pour la déplacer',
  calibrateLabel: 'Calibrer le cadre',
  calibrateNote:
    "Sur l'essai brodé avec l'écartement actuel, mesurez à quelle distance les croix de chaque position se trouvent de celles de la position précédente : vers la droite et vers le bas, en mm (la gauche et le haut sont négatifs). Si ses deux croix n'ont pas le même écart, indiquez la moyenne.",
  positionN: 'Position {{n}}',
  right: 'à droite',
  positionRight: 'Position {{n}} : mm vers la droite',
  down: 'en bas',
  positionDown: 'Position {{n}} : mm vers le bas',
  missLimit: 'Chaque écart est un nombre de mm, 50 au plus dans chaque sens.',
  correctionLimit:
    'Avec ce qui a déjà été mesuré, une position serait à plus de {{most}} mm de sa place. Effacez le calibrage, puis mesurez de nouveau.',
  joinOfColumns: 'Jonction entre les colonnes {{before}} et {{after}}',
  joinOfRows: 'Jonction entre les lignes {{before}} et {{after}}',
  saveCalTitle: 'Garder ces valeurs avec le cadre ; toutes les dispositions futures les utiliseront.',
  save: 'Enregistrer',
  clearCalTitle: 'Oublier le calibrage du cadre : ses positions reviennent là où sa taille les place',
  clearCalibration: 'Effacer le calibrage',
  cancel: 'Annuler',
  ownFrameLabel: 'Votre propre cadre multiposition',
  name: 'Nom',
  optional: 'Facultatif',
  positionsGo: 'Les positions vont',
  topToBottom: 'De haut en bas',
  leftToRight: 'De gauche à droite',
  rotatingCheck: 'Retourné pour la seconde position',
  rotatingCheckTitle: 'Un cadre rotatif : la seconde position est brodée avec le cadre tourné de 180°.',
  saveOwnTitle: 'Enregistrer dans « Mes cadres » et répartir le design avec lui',
  saveOwn: 'Enregistrer dans « Mes cadres »',
  noRoomOverlap:
    'Le cadre de {{w}} × {{h}} mm ne laisse pas de place pour un chevauchement de {{overlap}} mm.',
  anObject: 'un objet',
  couldNotStitch: "{{name}} : cet objet n'a pas pu être brodé et n'est dans aucune mise en cadre.",
  couldNotStitchPiece:
    "{{name}} : cet objet n'a pas pu être brodé en entier ; un de ses morceaux n'est dans aucune mise en cadre.",
  outsideStitches_one:
    'La mise en cadre {{hooping}} a {{count, number}} point en dehors du champ de broderie.',
  outsideStitches_other:
    'La mise en cadre {{hooping}} a {{count, number}} points en dehors du champ de broderie.',
  outsideStitchesOfSeveral:
    'Les mises en cadre {{list}} ont {{count, number}} points en dehors du champ de broderie.',
  mpFrame: 'Cadre multiposition',
  designSize: 'Design de {{w}} × {{h}} mm',
  nothingSewn: 'Encore rien de brodé',
  reading: 'Lecture du design…',
  title: 'Plusieurs mises en cadre',
  splitting: 'Répartition…',
  ready: 'Prêt · {{s}} s',
  removeTitle:
    'Broder de nouveau le design dans un seul cadre. La disposition est retirée et le cadre précédent rétabli.',
  remove: 'Retirer',
  cancelTitle: 'Fermer sans rien changer (Esc)',
  applyTitle: "Appliquer cette disposition au design ; le design lui-même n'est jamais coupé",
  apply: 'Appliquer au design',
  hoopingsLabel: 'Mises en cadre',
  tabAllTitle: 'Le design entier avec toutes ses mises en cadre, ses jonctions et ses repères',
  tabAll: 'Tout',
  hoopingTabTitle: 'Mise en cadre {{n}} : ce que brode la machine, repères et bâti compris',
  splittingDesign: 'Répartition du design…',
  partTitle_one: 'Mise en cadre {{n}} : {{count}} étape de fil. {{names}}',
  partTitle_other: 'Mise en cadre {{n}} : {{count}} étapes de fil. {{names}}',
  colourCount_one: '{{count}} couleur',
  colourCount_other: '{{count}} couleurs',
  emptyPartsDigitize: 'Encore rien à broder : dessinez votre design dans ces mises en cadre.',
  emptyParts: 'Aucune mise en cadre ne brode quoi que ce soit.',
  fitsOne: "Le design tient dans une seule mise en cadre : il n'y a rien à répartir.",
  fabricMoves: 'Comment le tissu se déplace',
  calibrationSewOutNote:
    "Ce design est l'essai de calibrage pour {{name}} : exportez-le avec un fichier par position, brodez-le sur un morceau de tissu, puis indiquez les mesures sous « Calibrer… ».",
  itsFrame: 'son cadre',
  positionsDesc_one: '{{count}} position, à {{step}} mm, {{direction}}{{rotating}}.',
  positionsDesc_other: '{{count}} positions, à {{step}} mm les unes des autres, {{direction}}{{rotating}}.',
  rotatingClause: ', la seconde brodée avec le cadre retourné',
  calibratedOn: "Calibré le {{date}} : chaque position est là où son essai l'a mesurée.",
  spacingInferred:
    "Les fabricants ne publient pas l'écart entre les positions : celui-ci suppose que les positions extérieures touchent le bord du cadre. Un essai de calibrage le vérifie.",
  notCalibrated: "Non calibré : un essai de calibrage vérifie l'écartement.",
  staleCal: 'Le design a été réparti avant le dernier calibrage du cadre.',
  staleCalAction: 'Le répartir de nouveau',
  calibrationSewOutTitle:
    'Ouvre dans son propre onglet un design de calibrage aux croix numérotées, à broder sur un morceau de tissu',
  calibrationSewOut: 'Essai de calibrage…',
  layoutWaits:
    'La disposition commencée est conservée : rouvrez « Plusieurs mises en cadre » dans son design pour la continuer.',
  calibrateTitle:
    "Indiquez ce que l'essai de calibrage a mesuré ; les dispositions avec ce cadre utiliseront ces mesures",
  calibrate: 'Calibrer…',
  ownFrameTitle:
    "Votre propre cadre multiposition : la zone d'une position, le nombre de positions et leur écart. Enregistré dans « Mes cadres ».",
  ownFrame: 'Votre propre cadre…',
  fewestTitle:
    'Le moins de mises en cadre qui couvrent le design ; le cadre est essayé dans les deux sens, les cases vides sont retirées',
  fewest: 'Minimum de mises en cadre',
  rows: 'Lignes',
  columns: 'Colonnes',
  turnHoop: 'Tourner le cadre',
  turnHoopTitle:
    'Cadre tourné de 90°, son long côté en travers du design ; les fichiers des parties sont retournés en conséquence',
  overlap: 'Chevauchement des cadres',
  overlapTitle:
    'Le chevauchement entre mises en cadre voisines, pour les jonctions et les repères ; il est plus large quand le nombre de mises en cadre le permet',
  margin: 'Marge dans le cadre',
  marginTitle: "La marge laissée libre à l'intérieur de chaque cadre : rien n'est brodé plus près du bord",
  marginTitlePos:
    "La marge laissée libre à l'intérieur de chaque position : rien n'est brodé plus près du bord",
  orderTitle: "L'ordre dans lequel les mises en cadre sont brodées et numérotées",
  order: 'Ordre',
  orderCustom: 'Le vôtre',
  positionsNote: 'Les positions sont celles du cadre ; le design y est centré.',
  routeJoins: 'Diviser là où il y a peu de points',
  routeJoinsTitle:
    'Chaque jonction passe par les vides et les points clairsemés. Désactivé : la jonction est toute droite, là où elle est placée',
  pieceOverlap: 'Chevauchement des points',
  pieceOverlapTitle:
    "Là où un objet est coupé, le premier morceau brodé dépasse d'autant la jonction, sous le morceau suivant.",
  dragJoinNote: "Faites glisser une jonction dans l'onglet « Tout » pour la déplacer.",
  regMarks: "Repères d'alignement",
  regMarksTitle: "Deux croix par jonction, brodées pour vérifier l'alignement, et qui se retirent ensuite",
  markSize: 'Taille des repères',
  noMarks: 'Pas de repères : le tissu reste dans le cadre.',
  basting: 'Bâti par mise en cadre',
  bastingTitle:
    'Un rectangle lâche, brodé en premier autour de la zone de chaque mise en cadre : il tient le tissu et garde la partie à sa place sur une machine qui centre',
  hoopingsSew_one: 'mise en cadre à broder',
  hoopingsSew_other: 'mises en cadre à broder',
  stitchWord_one: 'point',
  stitchWord_other: 'points',
  besides: 'pour le bâti et les repères',
  besidesTitle:
    'En plus du design, dans une couleur à part : le bâti et les repères qui montrent où placer le tissu',
  wholeTitle: 'Objets brodés en entier dans une seule mise en cadre',
  whole_one: 'objet entier',
  whole_other: 'objets entiers',
  cutTitle: "Objets coupés le long d'une jonction ; chaque morceau est brodé avec sa propre sous-couche",
  cut_one: 'objet coupé',
  cut_other: 'objets coupés',
  cutBetweenStitchesTitle:
    "Les points importés sont séparés entre deux points, sans nouveaux trous d'aiguille",
  cutBetweenStitches: 'entre les points',
  marks_one: 'repère',
  marks_other: 'repères',
  sewTimeTitle:
    "Durée de broderie estimée à {{spm}} points par minute{{realWorld}}. Se règle dans « Paramètres de l'application » › « Général »",
  realWorldPace: ', moins vite dans les angles et sur les points courts',
  toSew: 'de broderie',
  group: {
    thisDesign: 'Ce design',
    myFrames: 'Mes cadres',
  },
  own: {
    width: 'Largeur',
    widthTitle: 'La zone que brode UNE position, en largeur (mm)',
    height: 'Hauteur',
    heightTitle: 'La zone que brode une position, de haut en bas (mm)',
    positions: 'Positions',
    positionsTitle: 'Le nombre de positions du cadre',
    step: 'Pas',
    stepTitle: "De combien le cadre se déplace d'une position à la suivante (mm)",
    noField: 'Indiquez la zone que brode une position : sa largeur et sa hauteur.',
    wrongCount: 'Un cadre multiposition a de {{min}} à {{max}} positions.',
    noStep: "Indiquez de combien le cadre se déplace d'une position à la suivante.",
    noOverlap:
      'Les positions doivent se chevaucher : un pas de {{step}} mm ne laisse aucun tissu commun à deux positions (la zone mesure {{along}} mm le long du cadre).',
  },
  sections: {
    hoop: 'Mise en cadre',
    layout: 'Disposition',
    joins: 'Jonctions',
    marks: 'Repères',
  },
  kind: {
    rehoop: 'Remettre le tissu dans le cadre',
    rehoopBlurb: 'Le tissu est retiré et remis dans le cadre pour chaque partie',
    multi: 'Cadre multiposition',
    multiBlurb: 'Le tissu reste dans le cadre ; le cadre passe à sa position suivante',
  },
  direction: {
    vertical: 'de haut en bas',
    horizontal: 'de gauche à droite',
  },
  orders: {
    rows: {
      label: 'Ligne par ligne',
      title: 'De gauche à droite, puis la ligne du dessous',
    },
    columns: {
      label: 'Colonne par colonne',
      title: 'De haut en bas, puis la colonne suivante',
    },
    centre: {
      label: "Du centre vers l'extérieur",
      title: "D'abord le milieu, puis l'extérieur : le tissu est le plus plat là où l'on commence",
    },
  },

  frameName: '{{summary}}',
  summary: {
    size: '{{w}} × {{h}} mm',
    positions_one: '{{count}} position de {{size}}',
    positions_other: '{{count}} positions de {{size}}',
    hoopings_one: '{{count}} mise en cadre de {{size}}',
    hoopings_other: '{{count}} mises en cadre de {{size}}',
  },
  problem: {
    anObject: 'Un objet',
    join: 'la jonction {{a}}-{{b}}',
    joinsBetween: 'les jonctions entre les mises en cadre {{list}}',
    aJoin: 'une jonction',
    outsideHooping: '{{name}} dépasse de la zone de la mise en cadre {{hooping}}.',
    // join : l'un des textes ci-dessus
    tooBig:
      "{{name}} traverse {{join}} et ne tient dans aucune mise en cadre. Le lettrage et les appliqués ne sont jamais coupés : réduisez l'objet, ou déplacez la jonction.",
    layering:
      "{{name}} traverse {{join}}. En entier, l'objet serait brodé dans le mauvais ordre par rapport à ce qu'il chevauche, et le lettrage et les appliqués ne sont jamais coupés : déplacez la jonction.",
    noRoom:
      "La mise en cadre {{hooping}} n'a de place que pour un repère d'alignement : son chevauchement est plein de fil. Un chevauchement plus large fait de la place.",
    noMark:
      "La mise en cadre {{hooping}} n'a pas de place pour un repère d'alignement : son chevauchement est trop étroit, ou plein de fil. Élargissez-le, ou alignez le cadre à l'œil.",
    outsideHoopings: '{{name}} dépasse des zones des mises en cadre {{list}}.',
    noRooms:
      "Les mises en cadre {{list}} n'ont de place que pour un repère d'alignement : leurs chevauchements sont pleins de fil. Des chevauchements plus larges font de la place.",
    noMarks:
      "Les mises en cadre {{list}} n'ont pas de place pour des repères d'alignement : leurs chevauchements sont trop étroits, ou pleins de fil. Élargissez-les, ou alignez les cadres à l'œil.",
    leftOut:
      '{{name}} correspond à une position du cadre que cette disposition laisse de côté : choisissez de nouveau le cadre pour répartir toutes les positions nécessaires.',
  },
}
