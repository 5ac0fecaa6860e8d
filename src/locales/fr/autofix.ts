export const autofix = {
  unknown: 'Un problème est survenu.',
  wouldSpoil: "Rien n'a été modifié : un objet se serait ensuite moins bien brodé qu'avant.",
  fixNotAvailable: "Cette réparation n'est pas disponible ({{tool}}).",
  pointedColumn:
    "Cette colonne finit en pointe et n'a pas de largeur unique. En l'égalisant, la pointe serait perdue.",
  alreadyEven: 'Ces colonnes ont déjà une largeur régulière.',
  selectSatinColumn: 'Sélectionnez la colonne de satin à égaliser.',
  notAColumn:
    "Ce satin n'est pas une seule colonne : il se ramifie, forme une boucle ou est plus large qu'un point de satin. Il n'y a pas de largeur à égaliser.",
  taperedColumn:
    "Cette colonne s'amincit d'une extrémité à l'autre. Cela semble voulu, et l'égaliser le déferait.",
  lettersAreMatched:
    "Les traits d'une lettre s'accordent entre eux au lieu d'être égalisés un par un. « Égaliser les traits » est fait pour cela.",
  levelledColumns_one: '{{count}} colonne égalisée : {{detail}}',
  levelledColumns_other: '{{count}} colonnes égalisées : {{detail}}',
  selectSameColourPieces: 'Sélectionnez au moins deux morceaux de la même couleur pour les réunir.',
  lettersStaySeparate:
    'Les lettres doivent rester séparées : réunies, elles feraient du mot une seule tache.',
  satinColumnNotFill:
    'Une colonne de satin a deux bords, et non un contour. Elle ne peut pas être réunie à un remplissage.',
  outlineNotFill:
    "C'est un contour, et non un remplissage : son fil est dans sa bordure. « Recaler la bordure » le remet sur le remplissage placé dessous.",
  mergePiecesCrossed:
    "Ces morceaux n'ont pas pu être réunis, car leurs contours se croisent eux-mêmes. « Démêler les croisements » les sépare d'abord.",
  noTwoSameColour:
    "Il n'y a pas deux morceaux de la même couleur. Cet outil réunit les morceaux d'UNE couleur qui ont été coupés à la numérisation.",
  piecesSewnDifferently:
    'Ces morceaux ont des types de point différents. Donnez-leur le même, et ils pourront former un seul remplissage.',
  piecesDontTouch:
    'Ces morceaux ne se touchent pas : plus de {{mm}} mm les séparent. Ce sont deux formes, et non une.',
  mergedFills_one: '{{count}} morceau réuni en {{fillsText}}',
  mergedFills_other: '{{count}} morceaux réunis en {{fillsText}}',
  columnHasNoAngle:
    "Les points d'une colonne de satin vont d'un bord à l'autre : elle n'a pas d'angle à aligner. Modifiez plutôt la forme de ses bords.",
  selectFillOrSatinArea:
    'Sélectionnez un remplissage ou une zone de satin. Pour les autres types de point, la forme donne la direction.',
  alreadyAutoDirection: 'Ce remplissage suit déjà une seule direction automatique.',
  alreadyOneDirection: 'Ces remplissages suivent déjà une seule direction ({{deg}} degrés).',
  noAreaForDirection: "Ces remplissages n'ont pas de surface qui donne une direction.",
  directionSetAuto: 'Direction des points mise en automatique (un seul angle régulier)',
  fillsAligned_one: '{{count}} remplissage aligné à {{deg}} degrés',
  fillsAligned_other: '{{count}} remplissages alignés à {{deg}} degrés',
  letteringCounters:
    "Ces formes sont groupées comme lettrage, et boucher le creux d'une lettre la rendrait illisible. Utilisez « Ouvrir les lettres ». Si ce ne sont pas des lettres, dégroupez-les et réessayez.",
  noHolesSelected: "Rien de ce qui est sélectionné n'a de trous.",
  smallestHoleWideEnough:
    'Aucun trou à boucher : le plus petit fait {{mm}} mm de large et se brode très bien.',
  noHolesUnderMm: 'Aucun trou à boucher : tous font au moins {{mm}} mm de large.',
  sealedHoles_one: '{{count}} trou de moins de {{mm}} mm bouché',
  sealedHoles_other: '{{count}} trous de moins de {{mm}} mm bouchés',
  selectFillForSeam:
    "Sélectionnez un remplissage. Une jointure est l'endroit où un remplissage touche son voisin.",
  crossedNoEdgeToGrow_one:
    "Ce contour se croise lui-même : il n'a pas de bord unique à agrandir. « Démêler les croisements » le sépare d'abord.",
  crossedNoEdgeToGrow_other:
    "Ces contours se croisent eux-mêmes : ils n'ont pas de bord unique à agrandir. « Démêler les croisements » les sépare d'abord.",
  nothingBordersFill:
    "Rien ne se trouve à moins de {{mm}} mm de ce remplissage : il n'y a pas d'écart à combler.",
  grewFills_one: '{{count}} remplissage passe maintenant {{mm}} mm sous le bord voisin',
  grewFills_other: '{{count}} remplissages passent maintenant {{mm}} mm sous le bord voisin',
  selectOutlineToSnap:
    'Sélectionnez un contour. « Recaler la bordure » remet une ligne sur le remplissage placé dessous.',
  alreadyOnFillEdge: 'Ce contour est déjà sur le bord du remplissage.',
  noFillUnderneath: 'Aucun remplissage sous ce contour : rien ne le suit à moins de {{mm}} mm.',
  snappedOutlines_one: "{{count}} contour recalé sur le bord du remplissage (déplacé jusqu'à {{mm}} mm)",
  snappedOutlines_other: "{{count}} contours recalés sur le bord du remplissage (déplacés jusqu'à {{mm}} mm)",
  noStraysLettering_one:
    'Aucun point de broderie isolé. Le lettrage reste tel quel ({{count}} forme), pour garder la ponctuation et les points sur les i.',
  noStraysLettering_other:
    'Aucun point de broderie isolé. Le lettrage reste tel quel ({{count}} formes), pour garder la ponctuation et les points sur les i.',
  noStrayStitches: "Aucun point isolé : rien n'est brodé seul à plus de {{mm}} mm du reste du design.",
  removedStrays: 'Effacé : {{detail}}',
  outlinesAlreadySimple: 'Ces contours sont déjà aussi simples que possible.',
  nothingToSimplify: "Rien ici n'a de contour à simplifier.",
  simplifiedOutlines_one: '{{count}} contour simplifié : {{before}} → {{after}} nœuds',
  simplifiedOutlines_other: '{{count}} contours simplifiés : {{before}} → {{after}} nœuds',
  linesAlreadySmooth: 'Ces lignes sont déjà droites et régulières.',
  selectLineToIron: 'Sélectionnez la ligne en point droit à redresser.',
  ironedLines_one: '{{count}} ligne redressée : {{detail}}',
  ironedLines_other: '{{count}} lignes redressées : {{detail}}',
  edgesAlreadySmooth: 'Ces bords sont déjà plus lisses que le fil ne peut le montrer.',
  selectShapeToSmooth: 'Sélectionnez la forme remplie dont le bord est à lisser.',
  smoothedEdges_one: "{{count}} bord lissé : {{patches}}, jusqu'à {{mm}} mm de profondeur",
  smoothedEdges_other: "{{count}} bords lissés : {{patches}}, jusqu'à {{mm}} mm de profondeur",
  noBulges:
    'Aucune bosse ici : chaque ondulation est trop petite pour se broder ou trop profonde pour être un accident.',
  selectShapeToReshape: 'Sélectionnez la forme remplie à remodeler.',
  reshapedShapes_one: "{{count}} forme remodelée : {{bumps}}, jusqu'à {{mm}} mm",
  reshapedShapes_other: "{{count}} formes remodelées : {{bumps}}, jusqu'à {{mm}} mm",
  curvesFlowEvenly: 'Ces courbes sont déjà régulières.',
  selectCurveToEven: 'Sélectionnez une forme courbe, une ligne courbe ou une colonne de satin.',
  evenedCurves_one: '{{count}} courbe harmonisée : {{detail}}',
  evenedCurves_other: '{{count}} courbes harmonisées : {{detail}}',
  letteringCorners:
    'Ces formes sont groupées comme lettrage, et les angles des lettres viennent de la police. Utilisez les outils pour les lettres. Si ce ne sont pas des lettres, dégroupez-les et réessayez.',
  cornersAlreadyCrisp: 'Ces angles sont déjà aussi nets que le contour le permet.',
  selectCornerToSharpen: 'Sélectionnez une forme avec un angle à affûter.',
  sharpenedCorners: 'Affûté : {{detail}}',
  alreadyExactShape: 'La forme est déjà exacte : {{what}}.',
  notCloseToBasicShape: "Cette forme n'est assez proche d'aucune forme de base.",
  nearestShape: {
    circle:
      "Cette forme n'est assez proche d'aucune forme de base (la plus proche est un cercle, à {{mm}} mm).",
    oval: "Cette forme n'est assez proche d'aucune forme de base (la plus proche est un ovale, à {{mm}} mm).",
    square:
      "Cette forme n'est assez proche d'aucune forme de base (la plus proche est un carré, à {{mm}} mm).",
    rectangle:
      "Cette forme n'est assez proche d'aucune forme de base (la plus proche est un rectangle, à {{mm}} mm).",
  },
  selectShapeToSnap:
    'Sélectionnez une forme remplie qui devrait être un cercle, un ovale, un carré ou un rectangle.',
  snappedToBasicShape_one: "{{count}} forme rendue exacte : {{what}} (déplacée jusqu'à {{mm}} mm)",
  snappedToBasicShape_other: "{{count}} formes rendues exactes : {{what}} (déplacées jusqu'à {{mm}} mm)",
  notMirroredPair:
    "Ces deux formes ne sont pas le reflet l'une de l'autre. N'en sélectionnez qu'une pour la rendre symétrique.",
  crossedNoHalves_one:
    "Ce contour se croise lui-même et n'a pas deux moitiés à accorder. « Démêler les croisements » le sépare d'abord.",
  crossedNoHalves_other:
    "Ces contours se croisent eux-mêmes et n'ont pas deux moitiés à accorder. « Démêler les croisements » les sépare d'abord.",
  alreadySymmetrical: 'Cette forme est déjà symétrique.',
  notSymmetricalEnough:
    "Cette forme n'est pas assez symétrique : aucun axe ne fait à peu près coïncider ses deux moitiés.",
  selectShapeToMirror: 'Sélectionnez la forme remplie à rendre symétrique.',
  mirroredPair:
    'La seconde forme est maintenant le reflet de la première : elles se ressemblaient à {{pct}} % et sont à présent identiques',
  mirroredShapes_one: '{{count}} forme rendue symétrique : {{detail}}',
  mirroredShapes_other: '{{count}} formes rendues symétriques : {{detail}}',
  followsAngleGuides:
    'Ce remplissage suit des courbes guides, qui lui donnent sa direction. « Aligner les points » les retire d’abord.',
  edgeAlreadyClean:
    "L'angle des points ne peut pas rendre ce bord plus net. S'il paraît encore rugueux, c'est le contour qui est dentelé : « Lisser les bords » est fait pour cela.",
  selectToTrimEdge: 'Sélectionnez un remplissage ou une zone de satin dont le bord est effrangé.',
  trimmedEdges_one: '{{count}} bord rogné : {{detail}}',
  trimmedEdges_other: '{{count}} bords rognés : {{detail}}',
  selectLettering:
    "Sélectionnez du lettrage. Si vous avez dessiné les lettres vous-même, groupez-les d'abord : c'est ainsi que cet outil sait quelles formes composent un mot.",
  satinColumnLetters:
    'Ces lettres sont des colonnes de satin : leurs creux sont aussi ouverts que les traits le permettent. Agrandissez les lettres, ou choisissez une police aux traits plus fins.',
  noClosedCounters: "Ces lettres n'ont pas de creux refermés à ouvrir.",
  countersTooPinched:
    'Ces creux ne peuvent pas être ouverts sans que le trait qui les entoure passe sous {{mm}} mm. Les lettres doivent être plus grandes.',
  countersWideEnough: 'Tous les creux font déjà au moins {{mm}} mm de large et se brodent très bien.',
  openedCounters_one: '{{count}} creux de lettre ouvert à {{width}} mm',
  openedCounters_other: '{{count}} creux de lettres ouverts à {{width}} mm',
  filledOutlineLetters:
    "Ces lettres sont des contours remplis, et non des colonnes de satin. L'épaisseur de leurs traits est la forme même de la lettre, et cet outil ne la redessine pas.",
  selectTwoLetterColumns: "Sélectionnez au moins deux colonnes de satin d'un lettrage.",
  faceContrast:
    "Ces lettres mêlent partout traits épais et traits fins. C'est le dessin de la police, et les égaliser lui ferait perdre son caractère.",
  strokesAtFloor:
    'Les traits de ce mot font {{mm}} mm, et sous {{floor}} mm une colonne de satin ne retient plus son fil. Égalisés, ils seraient trop étroits pour être brodés.',
  strokesAlreadyEven: 'Tous les traits sont déjà égaux à {{pct}} % près.',
  matchedStrokes_one:
    "{{count}} trait ramené à {{mm}} mm (l'écart le plus grand était de {{was}} %, il est maintenant de {{now}} %)",
  matchedStrokes_other:
    "{{count}} traits ramenés à {{mm}} mm (l'écart le plus grand était de {{was}} %, il est maintenant de {{now}} %)",
  fabricKeepsUnderlay_one: '{{count}} forme réglée pour un tissu fin ou du cuir garde sa sous-couche légère.',
  fabricKeepsUnderlay_other:
    '{{count}} formes réglées pour un tissu fin ou du cuir gardent leur sous-couche légère.',
  alreadyAnchored:
    'Tous les remplissages et satins sélectionnés ont déjà une sous-couche adaptée à leur largeur.',
  decorativeKeepFoundation:
    'Les types de point décoratifs gardent leur sous-couche. Sélectionnez un remplissage, une zone de satin ou une colonne de satin.',
  selectToAnchor:
    "Sélectionnez un remplissage ou une zone de satin. Une ligne, un contour non brodé ou des points importés n'ont pas besoin de sous-couche.",
  anchoredShapes_one: '{{count}} forme a maintenant une sous-couche adaptée : {{detail}}',
  anchoredShapes_other: '{{count}} formes ont maintenant une sous-couche adaptée : {{detail}}',
  columnHasNoGrain:
    "Les points d'une colonne de satin vont d'un bord à l'autre : elle n'a pas de direction à tourner. Modifiez plutôt la forme de ses bords.",
  onlyFillHasGrain:
    'Seuls les remplissages et les zones de satin ont une direction à tourner. Pour les autres types de point, la forme la donne.',
  selectToTurnDirection: 'Sélectionnez un remplissage ou une zone de satin pour en tourner les points.',
  directionTurnedAuto: "Direction des points tournée {{step}}, d'automatique ({{from}}) à {{to}} degrés",
  directionTurned: 'Direction des points tournée {{step}} : {{from}} → {{to}} degrés',
  directionsTurned: '{{count}} formes tournées {{step}}, chacune à partir de son propre angle ({{examples}})',
  selectLineToExtend:
    "Sélectionnez une ligne. « Prolonger les lignes » mène son extrémité jusqu'à la ligne ou au bord qu'elle n'atteint pas.",
  endsAlreadyTouch: 'Toutes les extrémités de lignes touchent déjà ce qui se trouve devant elles.',
  noOtherEndStopsShort_one:
    "{{count}} extrémité de ligne touche déjà ce qui se trouve devant elle, et aucune autre ne s'arrête à moins de {{mm}} mm d'une ligne ou d'un bord.",
  noOtherEndStopsShort_other:
    "{{count}} extrémités de lignes touchent déjà ce qui se trouve devant elles, et aucune autre ne s'arrête à moins de {{mm}} mm d'une ligne ou d'un bord.",
  noEndStopsShort:
    "Aucune extrémité de ligne ne s'arrête à moins de {{mm}} mm d'une autre ligne ou d'un bord.",
  closedGaps_one: "{{count}} écart comblé, jusqu'à {{mm}} mm : {{detail}}",
  closedGaps_other: "{{count}} écarts comblés, jusqu'à {{mm}} mm : {{detail}}",
  selectPointToBlunt:
    "Sélectionnez une forme remplie ou une colonne de satin. Une ligne n'a pas de pointe à émousser.",
  crossedNoPoint:
    "Le contour se croise lui-même : il n'a pas de pointe unique. « Démêler les croisements » le sépare d'abord.",
  noSharpPoint:
    'Aucune pointe acérée ici : chaque angle a au moins {{deg}} degrés, et chaque extrémité de colonne au moins {{mm}} mm de large. La machine les brode telles quelles.',
  bluntedPoints: 'Émoussé : {{detail}}',
  liveTextCrossed:
    "Le contour de cette lettre se croise lui-même, mais elle fait partie d'un texte modifiable, recréé à partir de sa police à chaque changement. Changez plutôt le texte ou la police.",
  loopDrawnOnPurpose:
    'La ligne se croise dans une boucle de plus de {{mm}} mm. Elle est dessinée ainsi exprès et reste telle quelle.',
  selectToUntangle:
    'Sélectionnez une forme ou une ligne. Les colonnes de satin et les points importés restent tels quels.',
  nothingCrossed: 'Aucun contour ne se recoupe lui-même : il n’y a rien à corriger.',
  untangledCrossings: '{{detail}}',
  lineStitchesNotMeasured:
    "Ces lignes ne peuvent pas être brodées : il n'y a donc pas de points à mesurer. Le contrôle préalable dit pourquoi.",
  fillStitchesNotMeasured:
    "Ce remplissage ne peut pas être brodé : il n'y a donc pas de points à mesurer. Le contrôle préalable dit pourquoi.",
  endsAlreadySpaced:
    "Ces extrémités sont déjà à {{mm}} mm ou plus, la largeur d'un fil : aucune ne partage son trou avec une autre.",
  endsOnStaggeredRings:
    "Ces extrémités sont déjà réparties sur des anneaux autour du centre : aucun trou n'est surchargé.",
  radialFillHasNoEnds_one:
    "Les points d'un remplissage rayonnant, en spirale ou en anneaux se placent d'eux-mêmes autour de son centre ({{count}} piqûre à moins de {{radius}} mm). Cet outil déplace les extrémités des lignes et des colonnes, et un remplissage n'en a pas.",
  radialFillHasNoEnds_other:
    "Les points d'un remplissage rayonnant, en spirale ou en anneaux se placent d'eux-mêmes autour de son centre ({{count}} piqûres à moins de {{radius}} mm). Cet outil déplace les extrémités des lignes et des colonnes, et un remplissage n'en a pas.",
  noCrowdedCentre:
    "Moins de trois extrémités de lignes se rejoignent en un point : aucun trou n'est surchargé. Sélectionnez les rayons d'une étoile.",
  openedCentres_one:
    '{{count}} centre aéré : {{ends}} extrémités écartées de {{moved}} mm au plus, piqûres à moins de {{radius}} mm du centre : {{before}} → {{after}}',
  openedCentres_other:
    '{{count}} centres aérés : {{ends}} extrémités écartées de {{moved}} mm au plus, piqûres à moins de {{radius}} mm du centre : {{before}} → {{after}}',
  shapeStitchesNotMeasured:
    "Ces formes ne peuvent pas être brodées : il n'y a donc pas de points à mesurer. Le contrôle préalable dit pourquoi.",
  nothingToOpenKept:
    "Rien à allonger : {{kept}}. Les points d'arrêt vont et viennent exprès, et en retirer dévierait le tracé de plus de {{mm}} mm.",
  noShortRuns:
    "Nulle part il n'y a plus de points de moins de {{mm}} mm que chez les professionnels : les séries d'au moins {{run}} points courts font au plus {{pct}} % de chaque objet (la valeur la plus haute de 178 familles de designs professionnels).",
  openedShortStitches: 'Points courts allongés : leur part {{before}} → {{after}} ({{detail}})',
  selectSatinToUnbunch:
    "Sélectionnez une colonne de satin ou une forme en point de satin. Les rangées d'un remplissage et les lignes ne se tassent pas sur un bord intérieur.",
  satinStitchesNotMeasured:
    "Ce satin ne peut pas être brodé : il n'y a donc pas de points à mesurer. Le contrôle préalable dit pourquoi.",
  satinBendsTooTightly:
    "Ce satin tourne trop court pour sa largeur : les points se tassent à l'intérieur. Rétrécissez-le à cet endroit ou élargissez le virage.",
  nothingPilesUp:
    'Rien ne se tasse : sur chaque satin sélectionné, les piqûres de chaque côté gardent au moins {{ratio}} fois leur espacement habituel (dans les virages serrés, des points sont déjà raccourcis).',
  spacedOutSatins_one:
    '{{count}} satin desserré : piqûres tassées sur un bord {{before}} → {{after}} ({{detail}})',
  spacedOutSatins_other:
    '{{count}} satins desserrés : piqûres tassées sur un bord {{before}} → {{after}} ({{detail}})',
  selectForMesh:
    "Sélectionnez ce qui va sur la serviette : un remplissage, un satin, une ligne ou un design importé. Les contours non brodés n'ont pas besoin de filet.",
  alreadyHasMesh:
    'Il y a déjà un filet dessous : un remplissage léger est brodé avant ces formes et couvre toute leur surface.',
  nothingForMesh: "Rien de ce qui est sélectionné n'est brodé : aucun filet n'est nécessaire.",
  laidMesh_one:
    'Un filet a été posé sous {{under}} : rangées espacées de {{apart}} mm, à {{deg}} degrés, {{margin}} mm plus grand que le design et brodé avant lui, dans la couleur principale de la sélection, {{colour}}. Donnez-lui la couleur de la serviette',
  laidMesh_other:
    '{{count}} filets ont été posés sous {{under}} : rangées espacées de {{apart}} mm, à {{deg}} degrés, {{margin}} mm plus grands que le design et brodés avant lui, dans la couleur principale de la sélection, {{colour}}. Donnez-leur la couleur de la serviette',
  alreadyLofted:
    'Déjà prêt pour la mousse : chaque satin sélectionné a au moins une densité de {{density}}, {{pull}} mm de compensation de traction, une sous-couche au centre et des points non divisés.',
  tooWideForFoam_one:
    "Rien de cela ne peut se broder sur la mousse : {{count}} satin est plus large que les {{mm}} mm qu'un point peut y couvrir.",
  tooWideForFoam_other:
    "Rien de cela ne peut se broder sur la mousse : {{count}} satins sont plus larges que les {{mm}} mm qu'un point peut y couvrir.",
  selectSatinForFoam:
    'Sélectionnez un satin. Ce sont les points de satin qui découpent la mousse 3D : les remplissages et les lignes restent donc tels quels.',
  loftedForFoam:
    "Prêt pour la mousse 3D : {{detail}}, avec une densité plus forte, {{pull}} mm de compensation de traction, une sous-couche au centre et des points non divisés jusqu'à {{cap}} mm",
  selectTouchingShapes:
    "Sélectionnez au moins deux formes qui se touchent. Une jointure est l'endroit où deux couleurs se rencontrent.",
  seamsAlreadyTrapped:
    'Toutes les jointures sont déjà recouvertes : la forme brodée en premier passe {{mm}} mm sous la suivante.',
  seamsAlreadyCovered:
    'Toutes les jointures sont déjà cachées : une bordure de satin les suit, ou une forme brodée plus tard passe dessus.',
  seamsTrappedOrCovered: 'Toutes les jointures sont déjà recouvertes ou cachées par une bordure.',
  sameColourNoSeam:
    "Ces formes sont de la même couleur : il n'y a pas de jointure à cacher. « Réunir les remplissages » en fait un seul.",
  crossedNoEdgeToTuck_one:
    "Ce contour se croise lui-même : il n'a pas de bord unique à glisser dessous. « Démêler les croisements » le sépare d'abord.",
  crossedNoEdgeToTuck_other:
    "Ces contours se croisent eux-mêmes : ils n'ont pas de bord unique à glisser dessous. « Démêler les croisements » les sépare d'abord.",
  nothingMeets:
    "Rien ne se touche ici : il n'y a pas deux remplissages sélectionnés qui partagent un bord à moins de {{mm}} mm.",
  tuckedShapes_one:
    '{{count}} forme passe maintenant {{mm}} mm sous la couleur brodée ensuite, sur {{seam}} mm de jointure',
  tuckedShapes_other:
    '{{count}} formes passent maintenant {{mm}} mm sous la couleur brodée ensuite, sur {{seam}} mm de jointure',
  selectColumnToJoin:
    "Sélectionnez une colonne de satin. « Prolonger le satin » fait entrer son extrémité dans l'objet qu'elle touche.",
  endsAlreadyJoined: 'Toutes les extrémités de colonnes qui touchent un objet y entrent déjà de {{mm}} mm.',
  metTooThin:
    "Ce que la colonne touche est trop fin pour qu'elle y entre : son extrémité ressortirait de l'autre côté.",
  endsJoinedOrThin:
    "Toutes les extrémités de colonnes qui touchent un objet y entrent déjà, ou l'objet est trop fin pour cela.",
  bothEndsMeetOpenCloth:
    "Les deux extrémités donnent sur le tissu. Une colonne s'y allonge déjà d'elle-même sous la poussée des points.",
  endsMeetOpenCloth:
    "Toutes les extrémités de colonnes donnent sur le tissu. Une colonne s'y allonge déjà d'elle-même sous la poussée des points.",
  ranColumnEnds_one:
    "{{count}} extrémité de colonne entre maintenant de {{mm}} mm dans ce qu'elle touche (déplacée jusqu'à {{moved}} mm)",
  ranColumnEnds_other:
    "{{count}} extrémités de colonnes entrent maintenant de {{mm}} mm dans ce qu'elles touchent (déplacées jusqu'à {{moved}} mm)",
  selectFillStroke:
    "Sélectionnez un remplissage. « Remplissage fin en satin » fait une colonne de satin d'un remplissage qui est en fait un trait.",
  fillCurvesTooFar:
    'Ce remplissage est trop courbé pour une seule colonne de satin : ses extrémités resteraient découvertes.',
  fillBranches: "Ce remplissage se ramifie ou revient sur lui-même : il n'a pas d'axe unique.",
  fillHasHole: "Ce remplissage a un trou : comme un O, il n'a pas d'axe unique.",
  fillHasBorder:
    "Ce remplissage a une bordure, et une colonne de satin ne peut pas en avoir. Désactivez d'abord la bordure.",
  fillTooWideForStroke:
    "Ce remplissage fait {{mm}} mm de large : une colonne de satin aurait des points de {{mm}} mm. Ce n'est pas un trait.",
  crossedOutline: "Ce contour se croise lui-même. « Démêler les croisements » le sépare d'abord.",
  noStrokeFills:
    "Aucun de ces remplissages n'est un trait qu'une colonne de satin pourrait suivre (trop large, troué ou ramifié).",
  turnedFillsToColumns_one: '{{count}} remplissage transformé en colonne de satin le long de son axe',
  turnedFillsToColumns_other: '{{count}} remplissages transformés en colonnes de satin le long de leur axe',
  knockdownMeshGrain:
    "C'est un filet d'aplatissement : ses rangées croisent exprès celles du design, pour aplatir les boucles.",
  onlyFillFollowsGuide:
    'Seuls les remplissages suivent une courbe guide. Les zones de satin, les colonnes et les textures décoratives reçoivent leur direction autrement.',
  selectFillForGrain:
    'Sélectionnez un remplissage. « Points selon la forme » tourne ses rangées pour suivre la forme.',
  alreadyFollowsGuide:
    'Ce remplissage suit déjà une courbe guide. « Aligner les points » lui redonne une seule direction droite.',
  fillBendsTooTightly:
    'Ce remplissage tourne trop court pour sa largeur ({{where}}) : les rangées y passeraient les unes sur les autres.',
  fillIsRing:
    "Ce remplissage est un anneau. Des rangées qui tournent vont d'une extrémité à l'autre, et dans un anneau les extrémités se chevaucheraient. Coupez d'abord l'anneau en deux.",
  fillHasNoLength:
    "Ce remplissage est à peu près aussi long que large : il n'a pas de longueur que les rangées puissent suivre.",
  grainAlreadyStraight:
    'Les rangées de ce remplissage sont déjà droites (son axe ne tourne que de {{deg}} degrés). « Aligner les points » lui donne une seule direction droite.',
  noCurvingCentreline:
    "Aucun de ces remplissages n'a d'axe courbe que les rangées puissent suivre (droit, aussi long que large, en anneau ou trop courbé pour sa largeur).",
  grainFollowsShape:
    'Les rangées suivent maintenant la forme : elles tournent de {{deg}} degrés sur {{mm}} mm',
  fillsFollowShapes:
    '{{count}} remplissages suivent maintenant leur forme (ils tournent de {{lo}}-{{hi}} degrés)',
  stitchesNotMeasuredYet:
    "Ce remplissage ne peut pas être brodé : il n'y a donc pas de points à comparer. Le contrôle préalable dit pourquoi.",
  alreadyApplique: 'Cette forme est déjà un appliqué. Le panneau « Appliqué » permet de le régler.',
  appliqueFillHasHole:
    "Ce remplissage a un trou. Le tissu d'un appliqué couvre tout le contour, et le trou serait dessous.",
  tooNarrowForApplique:
    "Ce remplissage est trop étroit pour le bord de satin de {{mm}} mm d'un appliqué : il le couvrirait tout entier.",
  appliqueCostsMore:
    "Un appliqué aurait {{after}} points, contre {{before}} pour le remplissage ({{pct}} de plus). Il coûterait plus que le remplissage qu'il remplace.",
  appliqueNotWorth:
    'Un appliqué aurait {{after}} points, contre {{before}} pour le remplissage ({{pct}} de moins). Cela ne vaut pas un arrêt pour poser le tissu.',
  knockdownNotApplique:
    "C'est un filet d'aplatissement : il est sous le design pour aplatir les boucles, et n'est pas un remplissage à remplacer par du tissu.",
  selectFillForApplique:
    "Sélectionnez un remplissage. « Appliqué automatique » fait d'un grand remplissage uni une pièce de tissu bordée de satin.",
  turnedIntoApplique_one:
    "{{count}} remplissage transformé en appliqué : {{before}} → {{after}} points. La machine s'arrête après la ligne de placement pour que vous posiez le tissu",
  turnedIntoApplique_other:
    "{{count}} remplissages transformés en appliqués : {{before}} → {{after}} points. La machine s'arrête après la ligne de placement pour que vous posiez le tissu",

  clauses: {
    withRemark: '{{done}} ; {{remark}}',
    both: '{{first}} et {{second}}',
    percent: '{{pct}} %',
    range: '{{least}}-{{most}}',
    left_one: "{{count}} forme n'a pas été modifiée",
    left_other: "{{count}} formes n'ont pas été modifiées",
    leftLettering_one: "{{count}} forme groupée comme lettrage n'a pas été modifiée",
    leftLettering_other: "{{count}} formes groupées comme lettrage n'ont pas été modifiées",
    leftLiveText_one:
      "{{count}} forme n'a pas été modifiée : un texte modifiable est recréé à partir de sa police",
    leftLiveText_other:
      "{{count}} formes n'ont pas été modifiées : un texte modifiable est recréé à partir de sa police",
    leftDelicate_one:
      "{{count}} forme n'a pas été modifiée : les tissus fins et le cuir demandent une sous-couche légère",
    leftDelicate_other:
      "{{count}} formes n'ont pas été modifiées : les tissus fins et le cuir demandent une sous-couche légère",
    leftThin_one: "{{count}} n'a pas été modifié : le trait qui l'entoure est trop fin",
    leftThin_other: "{{count}} n'ont pas été modifiés : les traits qui les entourent sont trop fins",
    nowSatin_one:
      '{{count}} lettre est maintenant brodée en satin : ses rangées de remplissage seraient trop courtes',
    nowSatin_other:
      '{{count}} lettres sont maintenant brodées en satin : leurs rangées de remplissage seraient trop courtes',

    objects_one: '{{count}} objet',
    objects_other: '{{count}} objets',
    shapes_one: '{{count}} forme',
    shapes_other: '{{count}} formes',
    fills_one: '{{count}} remplissage',
    fills_other: '{{count}} remplissages',
    satins_one: '{{count}} satin',
    satins_other: '{{count}} satins',
    lines_one: '{{count}} ligne',
    lines_other: '{{count}} lignes',
    stitches_one: '{{count}} point',
    stitches_other: '{{count}} points',
    corners_one: '{{count}} angle',
    corners_other: '{{count}} angles',
    cornerSettings_one: '{{count}} forme arrondie par son réglage des angles',
    cornerSettings_other: '{{count}} formes arrondies par leur réglage des angles',
    sharpPoints_one: '{{count}} pointe acérée',
    sharpPoints_other: '{{count}} pointes acérées',
    columnEnds_one: '{{count}} extrémité de colonne',
    columnEnds_other: '{{count}} extrémités de colonnes',
    toFlat: '{{points}}, maintenant {{mm}} mm de large',
    bumps_one: '{{count}} bosse aplanie',
    bumps_other: '{{count}} bosses aplanies',
    roughPatches_one: '{{count}} endroit rugueux',
    roughPatches_other: '{{count}} endroits rugueux',
    strays: '{{objects}} de {{stitches}}, à plus de {{mm}} mm du reste',
    strayObjects_one: '{{count}} objet isolé',
    strayObjects_other: '{{count}} objets isolés',
    outlinesUntangled_one: '{{count}} contour démêlé',
    outlinesUntangled_other: '{{count}} contours démêlés',
    nowInPieces_one: 'maintenant en {{count}} morceau',
    nowInPieces_other: 'maintenant en {{count}} morceaux',
    loopsCut_one: '{{count}} petite boucle retirée de {{lines}}',
    loopsCut_other: '{{count}} petites boucles retirées de {{lines}}',
    linesCarried_one: "{{count}} ligne prolongée jusqu'au contact",
    linesCarried_other: "{{count}} lignes prolongées jusqu'au contact",
    stretches_one: "{{count}} partie qui s'écartait jusqu'à {{mm}} mm",
    stretches_other: "{{count}} parties qui s'écartaient jusqu'à {{mm}} mm",
    movedUpTo: "jusqu'à {{mm}} mm de déplacement",
    halvesMatched: 'les moitiés se ressemblaient à {{pct}} % et sont maintenant identiques',
    levelledWidth: '{{least}}-{{most}} → {{mm}} mm',
    wideAtLeast: 'au moins {{mm}} mm de large',
    turn: '{{from}} → {{to}}',
    clockwise: "de {{deg}}° dans le sens des aiguilles d'une montre",
    stitchAngles: 'angle des points {{turns}} degrés',
    pullDown: 'compensation de traction réduite à {{mm}} mm sur {{shapes}}',
    shortStitches_one: 'points courts sur {{count}} satin',
    shortStitches_other: 'points courts sur {{count}} satins',
    bendsEased_one: 'virage adouci sur {{count}} satin',
    bendsEased_other: 'virages adoucis sur {{count}} satins',
    shortStitchesMeant_one: '{{count}} objet a des points courts qui retiennent le fil ou suivent la forme',
    shortStitchesMeant_other:
      '{{count}} objets ont des points courts qui retiennent le fil ou suivent la forme',
    underlay: {
      center: 'sous-couche au centre sous {{count}}',
      zigzag: 'zigzag sous {{count}}',
      edges: 'sous-couche aux bords sous {{count}}',
      grid: 'grille sous {{count}}',
    },
    sides: { left: 'à gauche', right: 'à droite', top: 'en haut', bottom: 'en bas' },
    figures: { circle: 'cercle', oval: 'ovale', square: 'carré', rectangle: 'rectangle' },
  },
}
