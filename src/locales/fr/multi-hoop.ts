export const multiHoop = {
  // à la place du numéro d'une position au cerceau qui ne coud rien
  none: 'vide',
  frame: 'Cerceau',
  hoop: 'Cerceau',
  rehoopRound: '{{name}} · {{size}}, le plus grand rectangle possible',
  layoutsHoop: 'Le cerceau de la disposition',
  chosenFrame: 'Le cerceau choisi',
  designsFrame: 'Le cerceau du design',
  mpLabel_one: '{{name}} · {{count}} position de {{w}} × {{h}} mm',
  mpLabel_other: '{{name}} · {{count}} positions de {{w}} × {{h}} mm',
  fewer: 'Moins de {{label}}',
  more: 'Plus de {{label}}',
  zoomHint: 'Molette pour zoomer, glisser pour se déplacer{{dragJoin}}, double-clic pour ajuster',
  zoomDragJoin: ', glisser une jonction pour la déplacer',
  calibrateLabel: 'Calibrer le cerceau',
  calibrateNote:
    "Sur l'essai cousu avec l'écartement actuel, mesurez à quelle distance les croix de chaque position se trouvent de celles de la position précédente : vers la droite et vers le bas, en mm (la gauche et le haut sont négatifs). Si ses deux croix n'ont pas le même écart, indiquez la moyenne.",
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
  saveCalTitle: 'Garder ces valeurs avec le cerceau ; toutes les dispositions futures les utiliseront.',
  save: 'Enregistrer',
  clearCalTitle: 'Oublier le calibrage du cerceau : ses positions reviennent là où sa taille les place',
  clearCalibration: 'Effacer le calibrage',
  cancel: 'Annuler',
  ownFrameLabel: 'Votre propre cerceau multiposition',
  name: 'Nom',
  optional: 'Facultatif',
  positionsGo: 'Les positions vont',
  topToBottom: 'De haut en bas',
  leftToRight: 'De gauche à droite',
  rotatingCheck: 'Retourné pour la seconde position',
  rotatingCheckTitle: 'Un cerceau rotatif : la seconde position est cousue avec le cerceau tourné de 180°.',
  saveOwnTitle: 'Enregistrer dans « Mes cerceaux » et répartir le design avec lui',
  saveOwn: 'Enregistrer dans « Mes cerceaux »',
  noRoomOverlap:
    'Le cerceau de {{w}} × {{h}} mm ne laisse pas de place pour un chevauchement de {{overlap}} mm.',
  anObject: 'un objet',
  couldNotStitch: "{{name}} : cet objet n'a pas pu être cousu et n'est dans aucune position au cerceau.",
  couldNotStitchPiece:
    "{{name}} : cet objet n'a pas pu être cousu en entier ; une de ses pièces n'est dans aucune position au cerceau.",
  outsideStitches_one:
    'La position au cerceau {{hooping}} coudrait {{count, number}} point en dehors de la zone du cerceau.',
  outsideStitches_other:
    'La position au cerceau {{hooping}} coudrait {{count, number}} points en dehors de la zone du cerceau.',
  outsideStitchesOfSeveral:
    'Les positions au cerceau {{list}} coudraient {{count, number}} points en dehors de la zone du cerceau.',
  mpFrame: 'Cerceau multiposition',
  designSize: 'Design de {{w}} × {{h}} mm',
  nothingSewn: 'Encore rien de cousu',
  reading: 'Lecture du design…',
  title: 'Multi-Hoop',
  splitting: 'Répartition…',
  ready: 'Prêt · {{s}} s',
  removeTitle:
    'Coudre de nouveau le design dans un seul cerceau. La disposition est retirée et le cerceau précédent rétabli.',
  remove: 'Retirer',
  cancelTitle: 'Fermer sans rien changer (Esc)',
  applyTitle: "Appliquer cette disposition au design ; le design lui-même n'est jamais coupé",
  apply: 'Appliquer',
  hoopingsLabel: 'Positions au cerceau',
  tabAllTitle: 'Le design entier avec toutes ses positions au cerceau, ses jonctions et ses repères',
  tabAll: 'Tout',
  hoopingTabTitle: 'Position au cerceau {{n}} : ce que coud la machine, repères et bâti compris',
  splittingDesign: 'Répartition du design…',
  partTitle_one: 'Position au cerceau {{n}} : {{count}} étape de fil. {{names}}',
  partTitle_other: 'Position au cerceau {{n}} : {{count}} étapes de fil. {{names}}',
  colourCount_one: '{{count}} couleur',
  colourCount_other: '{{count}} couleurs',
  emptyPartsDigitize: "Encore rien à coudre : c'est dans ces positions au cerceau que vous numériserez.",
  emptyParts: 'Aucune position au cerceau ne coud quoi que ce soit.',
  fitsOne: "Le design tient dans une seule position de ce cerceau : il n'y a rien à répartir.",
  fabricMoves: 'Comment le tissu se déplace',
  calibrationSewOutNote:
    "Ce design est l'essai de calibrage pour {{name}} : exportez-le avec un fichier par position, cousez-le sur un morceau de tissu, puis indiquez les mesures sous « Calibrer… ».",
  itsFrame: 'son cerceau',
  positionsDesc_one: '{{count}} position, à {{step}} mm, {{direction}}{{rotating}}.',
  positionsDesc_other: '{{count}} positions, à {{step}} mm les unes des autres, {{direction}}{{rotating}}.',
  rotatingClause: ', la seconde cousue avec le cerceau retourné',
  calibratedOn: "Calibré le {{date}} : chaque position est là où son essai l'a mesurée.",
  spacingInferred:
    "Les fabricants ne publient pas l'écart entre les positions : celui-ci suppose que les positions extérieures touchent le bord du cerceau. Un essai de calibrage le vérifie.",
  notCalibrated: "Non calibré : un essai de calibrage vérifie l'écartement.",
  staleCal: 'Le design a été réparti avant le dernier calibrage du cerceau.',
  staleCalAction: 'Le répartir de nouveau',
  calibrationSewOutTitle:
    'Ouvre dans son propre onglet un design de calibrage aux croix numérotées, à coudre sur un morceau de tissu',
  calibrationSewOut: 'Essai de calibrage…',
  layoutWaits:
    'La disposition commencée est conservée : rouvrez Multi-Hoop dans son design pour la continuer.',
  calibrateTitle:
    "Indiquez ce que l'essai de calibrage a mesuré ; les dispositions avec ce cerceau l'utilisent",
  calibrate: 'Calibrer…',
  ownFrameTitle:
    "Votre propre cerceau multiposition : le champ d'une position, le nombre de positions et leur écart. Enregistré dans « Mes cerceaux ».",
  ownFrame: 'Votre propre cerceau…',
  fewestTitle:
    'Le moins de positions au cerceau qui couvrent le design ; le cerceau est essayé dans les deux sens, les cases vides sont retirées',
  fewest: 'Le moins de positions',
  rows: 'Lignes',
  columns: 'Colonnes',
  turnHoop: 'Tourner le cerceau',
  turnHoopTitle:
    'Cerceau tourné de 90°, son long côté en travers du design ; les fichiers des parties sont retournés en conséquence',
  overlap: 'Chevauchement minimal',
  overlapTitle:
    "Le chevauchement entre positions voisines, pour les jonctions et les repères ; il s'élargit quand leur nombre le permet",
  margin: 'Marge dans le cerceau',
  marginTitle: "Laissée libre à l'intérieur du bord de chaque cerceau : rien n'est cousu plus près",
  marginTitlePos: "Laissée libre à l'intérieur du bord de chaque position : rien n'est cousu plus près",
  orderTitle: "L'ordre dans lequel les positions au cerceau sont cousues et numérotées",
  order: 'Ordre',
  orderCustom: 'Le vôtre',
  positionsNote: 'Les positions sont celles du cerceau ; le design y est centré.',
  routeJoins: 'Passer par les vides',
  routeJoinsTitle:
    'Chaque jonction passe par les vides et les points clairsemés. Désactivé : toute droite, là où elle est placée',
  pieceOverlap: 'Recouvrement des pièces',
  pieceOverlapTitle:
    "Là où un objet est coupé, la première pièce cousue dépasse d'autant la jonction, sous la pièce suivante.",
  dragJoinNote: "Faites glisser une jonction dans l'onglet « Tout » pour la déplacer.",
  regMarks: "Repères d'alignement",
  regMarksTitle: "Deux croix par jonction, cousues pour vérifier l'alignement, et qui se retirent ensuite",
  markSize: 'Taille des repères',
  noMarks: 'Pas de repères : le tissu reste dans le cerceau.',
  basting: 'Bâti par position',
  bastingTitle:
    'Un rectangle lâche, cousu en premier autour du champ de chaque position au cerceau : il tient le tissu et garde la partie à sa place sur une machine qui centre',
  hoopingsSew_one: 'position au cerceau à coudre',
  hoopingsSew_other: 'positions au cerceau à coudre',
  stitchWord_one: 'point',
  stitchWord_other: 'points',
  besides: 'pour tenir et aligner',
  besidesTitle:
    'En plus du design, dans une couleur à part : le bâti et les repères qui montrent où placer le tissu',
  wholeTitle: 'Objets cousus en entier dans une seule position au cerceau',
  whole: 'en entier',
  cutTitle: 'Objets coupés le long d’une jonction ; chaque pièce est recousue avec sa propre sous-couche',
  cut: 'en pièces',
  cutBetweenStitchesTitle:
    "Les objets de points sont coupés entre deux points, sans nouveaux trous d'aiguille",
  cutBetweenStitches: 'entre les points',
  marks_one: 'repère',
  marks_other: 'repères',
  sewTimeTitle:
    "Durée de couture estimée à {{spm}} points/min{{realWorld}}. Se règle dans « Paramètres de l'application » › « Général »",
  realWorldPace: ', rythme réel',
  toSew: 'de couture',
  group: {
    thisDesign: 'Ce design',
    myFrames: 'Mes cerceaux',
  },
  own: {
    width: 'Largeur',
    widthTitle: 'Le champ que coud UNE position, en largeur (mm)',
    height: 'Hauteur',
    heightTitle: 'Le champ que coud une position, de haut en bas (mm)',
    positions: 'Positions',
    positionsTitle: 'Le nombre de positions du cerceau',
    step: 'Pas',
    stepTitle: "De combien le cerceau se déplace d'une position à la suivante (mm)",
    noField: 'Indiquez le champ que coud une position : sa largeur et sa hauteur.',
    wrongCount: 'Un cerceau multiposition a de {{min}} à {{max}} positions.',
    noStep: "Indiquez de combien le cerceau se déplace d'une position à la suivante.",
    noOverlap:
      'Les positions doivent se chevaucher : un pas de {{step}} mm ne laisse aucun tissu commun à deux positions (le champ mesure {{along}} mm le long du cerceau).',
  },
  sections: {
    hoop: 'Mise en cerceau',
    layout: 'Disposition',
    joins: 'Jonctions',
    marks: 'Repères',
  },
  kind: {
    rehoop: 'Remettre le tissu dans le cerceau',
    rehoopBlurb: 'Le tissu est retiré et remis dans le cerceau pour chaque partie',
    multi: 'Cerceau à positions multiples',
    multiBlurb: 'Le tissu reste dans le cerceau ; le cerceau passe à sa position suivante',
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

  frameName: 'Multi-Hoop : {{summary}}',
  summary: {
    size: '{{w}} × {{h}} mm',
    positions_one: '{{count}} position de {{size}}',
    positions_other: '{{count}} positions de {{size}}',
    hoopings_one: '{{count}} position au cerceau de {{size}}',
    hoopings_other: '{{count}} positions au cerceau de {{size}}',
  },
  problem: {
    anObject: 'Un objet',
    join: 'la jonction {{a}}-{{b}}',
    joinsBetween: 'les jonctions entre les cerceaux {{list}}',
    aJoin: 'une jonction',
    outsideHooping: '{{name}} dépasse de la zone de la position au cerceau {{hooping}}.',
    // join : l'un des textes ci-dessus
    tooBig:
      "{{name}} traverse {{join}} et ne tient dans aucune position au cerceau. Le lettrage et les appliqués ne sont jamais coupés : réduisez l'objet, ou déplacez la jonction.",
    layering:
      "{{name}} traverse {{join}}. En entier, l'objet serait cousu dans le mauvais ordre par rapport à ce qu'il chevauche, et le lettrage et les appliqués ne sont jamais coupés : déplacez la jonction.",
    noRoom:
      "La position au cerceau {{hooping}} n'a de place que pour un repère d'alignement : son chevauchement est plein de fil. Un chevauchement plus large fait de la place.",
    noMark:
      "La position au cerceau {{hooping}} n'a pas de place pour un repère d'alignement : son chevauchement est trop étroit, ou plein de fil. Élargissez-le, ou alignez le cerceau à l'œil.",
    outsideHoopings: '{{name}} dépasse des zones des positions au cerceau {{list}}.',
    noRooms:
      "Les positions au cerceau {{list}} n'ont de place que pour un repère d'alignement : leurs chevauchements sont pleins de fil. Des chevauchements plus larges font de la place.",
    noMarks:
      "Les positions au cerceau {{list}} n'ont pas de place pour des repères d'alignement : leurs chevauchements sont trop étroits, ou pleins de fil. Élargissez-les, ou alignez les cerceaux à l'œil.",
    leftOut:
      '{{name}} correspond à une position du cerceau que cette disposition laisse de côté : choisissez de nouveau le cerceau pour répartir toutes les positions nécessaires.',
  },
}
