/**
 * Holds the French text for the repair tools: button labels, tooltips and result messages, with
 * {{…}} slots filled at lookup. Messages are built in layers: a noun from kinds fills {{what}} in
 * densityMove, and such lowercase, unpunctuated fragments suit the {{detail}} slot of a done
 * sentence, which adds the capital and full stop. Likewise tip.whole puts a full stop after each
 * part, so a desc ending in one would show two. The _one and _other suffixes follow French plural
 * rules, where 0 and 1 are both singular: count 1 gives "1 trou en moins", 2 gives "2 trous en
 * moins". Slot names must survive translation unchanged.
 */
export const autofixPanel = {
  tools: {
    mergeSplitFills: {
      label: 'Réunir les remplissages',
      desc: 'Les morceaux de même couleur séparés par la numérisation redeviennent un seul remplissage',
    },
    borderSnap: {
      label: 'Recaler la bordure',
      desc: "Un contour qui s'est écarté de son remplissage est remis sur le bord de ce remplissage",
    },
    bridgeGaps: {
      label: 'Combler les écarts',
      desc: "Un remplissage s'étend un peu sous sa bordure pour que le tissu ne se voie pas à la jointure",
    },
    sealMicroHoles: {
      label: 'Boucher les micro-trous',
      desc: "Les trous trop petits pour être brodés sont remplis (« Ouvrir les lettres » s'occupe des lettres)",
    },
    refillShape: {
      label: 'Refaire le remplissage',
      desc: "Un remplissage troué ou morcelé est refait d'une seule pièce ; le contour ne change pas",
    },
    edgeExtender: {
      label: 'Prolonger les lignes',
      desc: "Une ligne qui s'arrête juste avant une autre ligne ou le bord d'une forme est prolongée jusque-là",
    },
    satinJoinExtender: {
      label: 'Prolonger le satin',
      desc: "L'extrémité d'une colonne de satin qui touche un autre objet y pénètre, pour que la jointure ne s'ouvre pas",
    },
    seamTrap: {
      label: 'Recouvrir les jointures',
      desc: "Là où deux couleurs se touchent, celle qui est brodée en premier passe un peu sous l'autre, pour que le tissu ne se voie pas",
    },
    dustAndSpeckPurge: {
      label: 'Retirer les poussières',
      desc: 'Les résidus minuscules et les formes trop petites pour être brodées sont supprimés',
    },
    flattenOverlaps: {
      label: 'Aplatir les superpositions',
      desc: 'Le fil enfoui sous les formes brodées ensuite est coupé définitivement',
    },
    nodeSimplifier: {
      label: 'Simplifier les nœuds',
      desc: "Un tracé aux centaines de nœuds ne garde que ceux qu'il faut pour broder le même contour",
    },
    eraseStrayStitches: {
      label: 'Effacer les points isolés',
      desc: 'Les points orphelins restés en dehors du design sont retirés',
    },
    invisibleConnector: {
      label: 'Liaison invisible',
      desc: 'Un déplacement visible passe désormais sous une forme qui sera brodée par-dessus',
    },
    untangleCrossings: {
      label: 'Démêler les croisements',
      desc: 'Un tracé ou un contour qui se croise lui-même est démêlé',
    },
    ironOutLines: {
      label: 'Redresser les lignes',
      desc: 'Une ligne qui devrait être droite le devient',
    },
    parallelStitchAligner: {
      label: 'Aligner les points',
      desc: "Les points en désordre d'un remplissage prennent une seule direction",
    },
    cornerSharpener: {
      label: 'Affûter les angles',
      desc: 'Les angles émoussés ou arrondis redeviennent des pointes nettes',
    },
    perfectShapeSnap: {
      label: 'Forme parfaite',
      desc: 'Un contour presque rond ou presque rectangulaire le devient vraiment',
    },
    curveHarmoniser: {
      label: 'Harmoniser les courbes',
      desc: "Une courbe bosselée devient lisse d'un bout à l'autre",
    },
    outlineLeveler: {
      label: 'Égaliser les contours',
      desc: 'Les contours en point droit prennent la même épaisseur',
    },
    stitchDirectionTuner: {
      label: 'Tourner les points',
      desc: 'Les rangées du remplissage tournent de 15° à droite à chaque clic',
    },
    followShapeGrain: {
      label: 'Points selon la forme',
      desc: 'Les rangées du remplissage suivent la forme au lieu de la traverser tout droit',
    },
    smoothJaggedEdges: {
      label: 'Lisser les bords',
      desc: 'Un bord tracé en escalier devient une ligne nette',
    },
    autoReshape: {
      label: 'Remodeler',
      desc: "Les bosses et les creux d'un contour sont atténués",
    },
    symmetryMirror: {
      label: 'Symétrie',
      desc: 'Une forme qui devrait être symétrique est refaite à partir de sa meilleure moitié',
    },
    satinLeveler: {
      label: 'Égaliser le satin',
      desc: 'Une colonne de satin de largeur irrégulière est égalisée',
    },
    autoBluntTips: {
      label: 'Émousser les pointes',
      desc: 'Une pointe trop fine se termine par un petit plat que la machine peut broder',
    },
    thinFillToSatin: {
      label: 'Remplissage fin en satin',
      desc: 'Un remplissage qui est en fait un trait devient une colonne de satin le long de son axe',
    },
    smartEdgeTrim: {
      label: 'Rogner les bords',
      desc: 'Le fil qui dépasse du bord est raccourci',
    },
    unBunchEdges: {
      label: 'Desserrer les bords',
      desc: "Les points qui s'entassent à l'intérieur d'une courbe serrée ou dans une pointe sont espacés",
    },
    softenBulletproofFills: {
      label: 'Assouplir les remplissages',
      desc: 'Un remplissage ou un satin trop dense revient à une densité normale',
    },
    deCrowdCenters: {
      label: 'Aérer les centres',
      desc: "Le centre d'un motif rayonnant, où tous les rayons percent le même trou, est ouvert en anneaux décalés",
    },
    densityMatcher: {
      label: 'Accorder les densités',
      desc: 'Les formes de même couleur brodées à des densités différentes en prennent une seule',
    },
    lengthenMicroStitches: {
      label: 'Allonger les micro-points',
      desc: "Les suites de points trop courts sont étirées, pour que l'aiguille cesse de piquer sur place",
    },
    relaxStitchTension: {
      label: 'Détendre les points',
      desc: 'Les points trop longs ou trop tendus pour un vêtement sont relâchés, pour que le fil cesse de tirer',
    },
    trimThreadTails: {
      label: 'Couper les longs fils',
      desc: "Un long déplacement devient une coupe nette, avec des points d'arrêt",
    },
    tieOffGuard: {
      label: "Ajouter des points d'arrêt",
      desc: "Les extrémités des objets reçoivent des points d'arrêt, et les fils libres entre les lettres sélectionnées sont coupés",
    },
    capFrameCenterer: {
      label: 'Centrer pour casquette',
      desc: "Pour les casquettes : le design est brodé du centre vers l'extérieur et de bas en haut, pour ne pas gondoler",
    },
    threadColourConsolidator: {
      label: 'Regrouper les couleurs',
      desc: "Les couleurs trop proches pour être distinguées deviennent un seul fil, et la machine s'arrête moins souvent",
    },
    underlayAnchor: {
      label: 'Ajouter une sous-couche',
      desc: 'Un remplissage ou un satin sans sous-couche en reçoit une, adaptée à sa largeur',
    },
    fleeceMeshCover: {
      label: 'Aplatir les boucles',
      desc: "Un filet léger aplatit les boucles de l'éponge sous le design (donnez à ce filet la couleur de la serviette)",
    },
    knitStabilizer: {
      label: 'Stabiliser la maille',
      desc: 'Une sous-couche croisée et une compensation de traction pour les tissus extensibles',
    },
    leatherPerforationShield: {
      label: 'Protéger le cuir',
      desc: "Des points moins nombreux et plus longs et une sous-couche plus légère, pour que les trous d'aiguille ne déchirent pas le cuir ou le vinyle",
    },
    sheerFabricLightener: {
      label: 'Alléger pour tissu fin',
      desc: "30 % de fil en moins pour l'organza, la soie et le voile",
    },
    puffyFoamLoft: {
      label: 'Satin pour mousse',
      desc: 'Le satin devient plus large et plus dense, sans points divisés, pour découper proprement la mousse 3D',
    },
    autoApplique: {
      label: 'Appliqué automatique',
      desc: 'Un grand remplissage plat devient un appliqué : un morceau de tissu bordé de satin remplace la plupart des points du remplissage',
    },
    openLetterLoops: {
      label: 'Ouvrir les lettres',
      desc: 'Les creux bouchés des petites lettres sont rouverts pour que la lettre soit lisible',
    },
    textBaselineSnap: {
      label: 'Aligner le texte',
      desc: 'Les lettres qui se sont écartées de la ligne de base y sont remises',
    },
    fontWeightMatcher: {
      label: 'Égaliser les traits',
      desc: "Les lettres dont les traits n'ont pas la même épaisseur sont accordées entre elles",
    },
  },
  tip: {
    whole: '{{label}}. {{desc}}. {{scope}}.',
    scopeSweep: "Agit sur la sélection, ou sur tout le design si rien n'est sélectionné",
    scopeDesign: 'Agit sur tout le design, quelle que soit la sélection',
    scopeSelection: 'Agit sur la sélection',
    disabledStitchFile: "Pas disponible pendant l'affichage d'un fichier de broderie",
    disabledBusy: 'Une autre correction est en cours',
    disabledEmpty: 'Il faut un design sur le plan de travail',
    disabledSelect: "Sélectionnez d'abord un objet",
    disabledDesign: "Rien dans le design à quoi l'appliquer",
    disabledSelection: "Rien dans la sélection à quoi l'appliquer",
  },
  // what : un texte de kinds
  densityMove_one: '{{count}} {{what}} de densité {{from}} à {{to}}',
  densityMove_other: '{{count}} {{what}} de densité {{from}} à {{to}}',
  // a, b : des textes de n
  untouchedBoth: 'Sans changement : {{a}} et {{b}}.',
  // what : un texte de n
  untouched_one: 'Sans changement : {{what}}.',
  untouched_other: 'Sans changement : {{what}}.',
  noBody:
    'Sélectionnez un remplissage ou un satin. Les lignes, les contours non brodés, les types de point décoratifs, les appliqués, le satin sur mousse et les points importés restent tels quels.',
  exposed: '{{pct}} % à découvert',
  colourChanges: 'changements de couleur {{before}} → {{after}}',
  n: {
    line_one: '{{count}} ligne',
    line_other: '{{count}} lignes',
    otherObject_one: '{{count}} autre objet',
    otherObject_other: '{{count}} autres objets',
    object_one: '{{count}} objet',
    object_other: '{{count}} objets',
    colourChange_one: '{{count}} changement de couleur',
    colourChange_other: '{{count}} changements de couleur',
    colourRun_one: '{{count}} série de couleur',
    colourRun_other: '{{count}} séries de couleur',
  },
  kinds: {
    fill_one: 'remplissage',
    fill_other: 'remplissages',
    satin_one: 'zone de satin',
    satin_other: 'zones de satin',
    column_one: 'colonne',
    column_other: 'colonnes',
  },
  baseline: {
    selectLettering:
      "Sélectionnez du lettrage. Si vous avez dessiné les lettres vous-même, groupez-les d'abord : c'est ainsi que cet outil sait quelles formes composent un mot.",
    followCurve: 'Ces lettres suivent une courbe, et cela semble voulu. Les redresser la déferait.',
    allOnLine_one:
      "Toutes les lettres sont déjà sur la ligne. {{count}}, qui en est bien loin, n'a pas bougé : un jambage ou un accent n'a pas sa place sur la ligne de base.",
    allOnLine_other:
      "Toutes les lettres sont déjà sur la ligne. {{count}}, qui en sont bien loin, n'ont pas bougé : un jambage ou un accent n'a pas sa place sur la ligne de base.",
    already: 'Toutes les lettres sont déjà sur la ligne de base.',
    curvedTail_one: "{{count}} ligne courbée ou tournée n'a pas été modifiée.",
    curvedTail_other: "{{count}} lignes courbées ou tournées n'ont pas été modifiées.",
    set_one: "{{count}} lettre remise sur la ligne de base (jusqu'à {{max}} mm).",
    set_other: "{{count}} lettres remises sur la ligne de base (jusqu'à {{max}} mm).",
  },
  flatten: {
    done_one: 'Ce que les objets suivants couvrent a été coupé dans {{count}} forme.',
    done_other: 'Ce que les objets suivants couvrent a été coupé dans {{count}} formes.',
    deleted_one: '{{count}} forme entièrement cachée a été supprimée.',
    deleted_other: '{{count}} formes entièrement cachées ont été supprimées.',
  },
  purge: {
    nothingLettering_one:
      'Rien à retirer. Le lettrage reste tel quel ({{count}} forme), pour garder les accents et les points sur les i.',
    nothingLettering_other:
      'Rien à retirer. Le lettrage reste tel quel ({{count}} formes), pour garder les accents et les points sur les i.',
    nothing: "Rien à retirer. Aucune forme ne fait moins de {{area}} mm² ni n'est plus fine que {{thin}} mm.",
    removedArea_one: '{{count}} résidu retiré ({{area}} mm² en tout)',
    removedArea_other: '{{count}} résidus retirés ({{area}} mm² en tout)',
    removed_one: '{{count}} résidu retiré',
    removed_other: '{{count}} résidus retirés',
  },
  refill: {
    alreadySolid: "Cette forme est déjà un remplissage d'une seule pièce, sans trous.",
    selectFilled:
      "Sélectionnez une zone remplie. Un contour ou une colonne de satin n'a pas d'intérieur à remplir.",
    nothing: "Il n'y a rien à remplir ici.",
    part_one: "{{count}} forme remplie d'une seule pièce",
    part_other: "{{count}} formes remplies d'une seule pièce",
    holes_one: '{{count}} trou en moins',
    holes_other: '{{count}} trous en moins',
    guides_one: '{{count}} courbe guide en moins',
    guides_other: '{{count}} courbes guides en moins',
  },
  connector: {
    gone: "Cet objet n'est plus dans le design.",
    noBoundary: "Le contour de cet objet n'a pas de nœuds où déplacer son entrée et sa sortie.",
    onlyObject: "C'est le seul objet du design. Il n'y a aucun déplacement à cacher.",
    nothingAfter: "Rien n'est brodé après cet objet : il n'y a donc rien sous quoi cacher le déplacement.",
    trimAnswer: 'Ici, mieux vaut une coupe.',
    noCover: 'Aucun remplissage ne couvre ce trajet.',
    movedEntry: 'entrée cachée à {{pct}} %',
    movedExit: 'sortie cachée à {{pct}} %',
    alreadyRouted: "L'entrée et la sortie passent déjà sous une forme brodée plus tard.",
    rerouted: 'Le déplacement passe maintenant sous une forme brodée plus tard ({{detail}})',
    tooLong: {
      entry: "Le trajet d'entrée dépasse {{max}} mm, c'est donc déjà une coupe.",
      exit: "Le trajet de sortie dépasse {{max}} mm, c'est donc déjà une coupe.",
    },
  },
  sheer: {
    already:
      "Déjà assez léger pour un tissu fin. La densité d'aucun remplissage ne dépasse {{fill}}, celle d'aucun satin {{satin}}, et aucune sous-couche n'est plus lourde qu'un seul passage.",
    underlays_one: '{{count}} sous-couche réduite à un seul passage',
    underlays_other: '{{count}} sous-couches réduites à un seul passage',
    done_one: '{{count}} forme allégée pour un tissu fin : {{detail}}.',
    done_other: '{{count}} formes allégées pour un tissu fin : {{detail}}.',
  },
  soften: {
    stacked_one:
      "deux remplissages sont posés l'un sur l'autre (« Aplatir les superpositions » coupe celui du dessous)",
    stacked_other:
      "{{count}} paires de remplissages sont posées l'une sur l'autre (« Aplatir les superpositions » coupe ceux du dessous)",
    bound: "la densité d'aucun remplissage ne dépasse {{fill}}, ni celle d'aucun satin {{satin}}",
    butStacked: 'Mais {{note}}.',
    nothing: "Rien n'est trop dense : {{bound}}.",
    grids_one: '{{count}} sous-couche en grille → zigzag',
    grids_other: '{{count}} sous-couches en grille → zigzag',
    done_one: '{{count}} forme ramenée à une densité normale : {{detail}}.',
    done_other: '{{count}} formes ramenées à une densité normale : {{detail}}.',
  },
  match: {
    aside_one: "{{count}} dégradé, filet ou appliqué n'a pas été modifié.",
    aside_other: "{{count}} dégradés, filets ou appliqués n'ont pas été modifiés.",
    agree: 'vos {{what}} ont déjà une seule densité ({{span}})',
    agreeSame: 'vos {{what}} de chaque couleur ont déjà une seule densité ({{span}})',
    agreeWidest:
      'vos {{what}} de chaque couleur ont déjà presque la même densité (plus grand écart : {{span}})',
    nothingAgree: 'Rien à accorder : {{what}}.',
    nothingShared:
      "Rien à accorder. Il n'y a pas deux remplissages (ou satins, ou colonnes) de la même couleur, et l'écart ne se remarque que si une même couleur est brodée de deux façons côte à côte : une autre couleur peut très bien avoir une autre densité.",
    select:
      "Sélectionnez au moins deux remplissages (ou satins, ou colonnes) d'une même couleur pour accorder leurs densités. Les lignes, les contours non brodés, les types de point décoratifs, les dégradés, les filets, les appliqués et les points importés restent tels quels.",
    done_one:
      '{{count}} forme accordée à ses voisines : {{detail}}, la densité à laquelle la plus grande partie de cette couleur est déjà brodée.',
    done_other:
      '{{count}} formes accordées à leurs voisines : {{detail}}, la densité à laquelle la plus grande partie de cette couleur est déjà brodée.',
  },
  knit: {
    already:
      'Déjà stabilisé pour la maille. Tout ce qui est sélectionné a une sous-couche croisée et au moins {{pull}} mm de compensation de traction.',
    mesh_one: 'sous-couche croisée sur {{count}} zone',
    mesh_other: 'sous-couche croisée sur {{count}} zones',
    zigzag_one: 'sous-couche en zigzag sur {{count}} colonne',
    zigzag_other: 'sous-couche en zigzag sur {{count}} colonnes',
    pull_one: "compensation de traction jusqu'à {{mm}} mm sur {{count}}",
    pull_other: "compensation de traction jusqu'à {{mm}} mm sur {{count}}",
    done_one: '{{count}} forme stabilisée pour la maille : {{detail}}.',
    done_other: '{{count}} formes stabilisées pour la maille : {{detail}}.',
  },
  relax: {
    select:
      'Sélectionnez une zone ou une colonne de satin. Les lignes et les points importés restent tels quels.',
    dense_one: 'un satin est trop dense (« Assouplir les remplissages » le corrige)',
    dense_other: '{{count}} satins sont trop denses (« Assouplir les remplissages » les corrige)',
    unmeasured_one: "{{count}} forme n'a pas pu être mesurée",
    unmeasured_other: "{{count}} formes n'ont pas pu être mesurées",
    unmeasuredAll_one:
      "Les points de cette forme n'ont pas pu être mesurés, et le contrôle préalable dit pourquoi. La vérification des {{max}} mm n'a donc pas eu lieu, et aucune compensation de traction ne dépasse {{pull}} mm.",
    unmeasuredAll_other:
      "Les points de ces formes n'ont pas pu être mesurés, et le contrôle préalable dit pourquoi. La vérification des {{max}} mm n'a donc pas eu lieu, et aucune compensation de traction ne dépasse {{pull}} mm.",
    butNotes: 'Mais {{notes}}.',
    nothing:
      'Rien de trop long ni de trop tendu. Aucun point ne dépasse {{max}} mm, ni aucune compensation de traction {{pull}} mm.',
    capped_one: 'points limités à {{mm}} mm sur {{count}} forme (le plus long mesurait {{longest}} mm)',
    capped_other: 'points limités à {{mm}} mm sur {{count}} formes (le plus long mesurait {{longest}} mm)',
    pulls_one: 'compensation de traction {{from}} → {{to}} mm sur {{count}}',
    pulls_other: 'compensation de traction {{from}} → {{to}} mm sur {{count}}',
    done_one: '{{count}} forme détendue pour un vêtement : {{detail}}.',
    done_other: '{{count}} formes détendues pour un vêtement : {{detail}}.',
  },
  leather: {
    select:
      'Sélectionnez un remplissage, un satin ou une ligne en point droit. Les types de point décoratifs, les textures et les points importés restent tels quels.',
    already:
      "Déjà protégé pour le cuir. La densité des remplissages ne dépasse pas {{density}}, avec des points de {{fillStitch}} mm ; les points de satin peuvent atteindre {{satinCap}} mm ; il n'y a pas de sous-couche en rangées ; la compensation de traction est de {{pull}} mm au plus et les lignes ont des points de {{lineStitch}} mm.",
    fillStitches_one: 'points de remplissage {{from}} → {{to}} mm sur {{count}}',
    fillStitches_other: 'points de remplissage {{from}} → {{to}} mm sur {{count}}',
    satinCap_one: 'points de satin {{from}} → {{to}} mm avant division sur {{count}}',
    satinCap_other: 'points de satin {{from}} → {{to}} mm avant division sur {{count}}',
    underlays_one: '{{count}} sous-couche → un seul passage',
    underlays_other: '{{count}} sous-couches → un seul passage',
    pulls_one: 'compensation de traction {{from}} → {{to}} mm sur {{count}}',
    pulls_other: 'compensation de traction {{from}} → {{to}} mm sur {{count}}',
    lines_one: '{{count}} ligne, points de {{from}} → {{to}} mm',
    lines_other: '{{count}} lignes, points de {{from}} → {{to}} mm',
    othersNote_one: "{{count}} autre objet n'a pas été modifié.",
    othersNote_other: "{{count}} autres objets n'ont pas été modifiés.",
    done_one: '{{count}} forme protégée pour le cuir : {{detail}}.',
    done_other: '{{count}} formes protégées pour le cuir : {{detail}}.',
  },
  trails: {
    unmeasured_one:
      "Les points de {{count}} objet n'ont pas pu être mesurés : les liaisons entre objets ne peuvent donc pas être prévues. Le contrôle préalable dit pourquoi.",
    unmeasured_other:
      "Les points de {{count}} objets n'ont pas pu être mesurés : les liaisons entre objets ne peuvent donc pas être prévues. Le contrôle préalable dit pourquoi.",
    imported_one: "{{count}} déplacement vers un objet importé n'a pas été modifié : il vient de son fichier",
    imported_other:
      "{{count}} déplacements vers des objets importés n'ont pas été modifiés : ils viennent de leur fichier",
    unlocked_one:
      "{{count}} saut est resté, car les points qui le précèdent n'ont pas de points d'arrêt : une coupe les laisserait se défaire",
    unlocked_other:
      "{{count}} sauts sont restés, car les points qui les précèdent n'ont pas de points d'arrêt : une coupe les laisserait se défaire",
    allTrim:
      'Toutes les liaisons sont déjà des coupes : « Passer sans couper » est désactivé dans « Liaisons ».',
    none: "Aucune liaison de {{min}} mm ou plus n'est à découvert. Chaque déplacement est court, caché sous d'autres points, ou déjà une coupe.",
    jumpsOne: "C'était un saut d'un design importé.",
    jumpsAll: "Tous étaient des sauts d'un design importé.",
    jumpsSome_one: "{{count}} d'entre eux était un saut d'un design importé.",
    jumpsSome_other: "{{count}} d'entre eux étaient des sauts d'un design importé.",
    done_one:
      "{{count}} liaison qui serait restée sur le tissu est maintenant coupée ({{range}}, {{exposed}}) : coupes {{trims}}, pour l'ordre de broderie actuel.",
    done_other:
      "{{count}} liaisons qui seraient restées sur le tissu sont maintenant coupées ({{range}}, {{exposed}}) : coupes {{trims}}, pour l'ordre de broderie actuel.",
  },
  tie: {
    // which : un texte ci-dessous
    locksOn: "points d'arrêt activés pour tout le design ({{which}})",
    locksOnEach_one: "{{count}} point d'arrêt activé pour tout le design ({{which}})",
    locksOnEach_other: "{{count}} points d'arrêt activés pour tout le design ({{which}})",
    lengthened_one: "{{count}} point d'arrêt à chaque fois, pour tout le design",
    lengthened_other: "{{count}} points d'arrêt à chaque fois, pour tout le design",
    hops_one:
      "{{count}} déplacement entre lettres → coupe avec points d'arrêt ({{range}}, {{exposed}}), pour l'ordre de broderie actuel",
    hops_other:
      "{{count}} déplacements entre lettres → coupes avec points d'arrêt ({{range}}, {{exposed}}), pour l'ordre de broderie actuel",
    unmeasured_one:
      "les points de {{count}} objet n'ont pas pu être mesurés : les déplacements entre lettres n'ont donc pas été vérifiés",
    unmeasured_other:
      "les points de {{count}} objets n'ont pas pu être mesurés : les déplacements entre lettres n'ont donc pas été vérifiés",
    alreadySelect:
      "Les points d'arrêt sont déjà activés aux extrémités de tous les objets. Sélectionnez des lettres pour assurer les déplacements entre elles.",
    alreadyBut:
      "Les points d'arrêt sont déjà activés aux extrémités de tous les objets, mais {{note}}. Le contrôle préalable dit pourquoi.",
    alreadyNone:
      "Les points d'arrêt sont déjà activés aux extrémités de tous les objets, et aucun déplacement d'un point ({{mm}} mm) ou plus n'est à découvert entre les lettres sélectionnées ; un plus court n'est qu'un seul point, il n'y a rien à couper.",
    done: 'Fil assuré : {{detail}}.',
    which: {
      both: 'au début et à la fin',
      tieIn: 'au début',
      tieOff: 'à la fin',
    },
  },
  cap: {
    already:
      "Déjà brodé à partir du centre : du milieu du design vers l'extérieur et de bas en haut ({{objects}}, {{changes}}).",
    coloursSame_one: 'changements de couleur inchangés ({{count}})',
    coloursSame_other: 'changements de couleur inchangés ({{count}})',
    done: 'Le design est maintenant brodé à partir du centre, pour une casquette : {{moved}} sur {{objects}} à une nouvelle place, en {{runs}} ; {{colours}}. « Réduire les changements de fil » cherche au contraire le moins de coupes.',
  },
  consol: {
    select:
      "Rien de ce qui est sélectionné n'est brodé. Sélectionnez des objets pour comparer leurs couleurs.",
    oneColour: "Tout est déjà d'une seule couleur ici. Il n'y a rien à regrouper.",
    none: "Aucune couleur n'est à moins de ΔE {{tol}} d'une autre : chacune est donc un fil qui se distingue. Les plus proches sont {{a}} et {{b}}, à ΔE {{delta}}.",
    thread: '{{color}} ({{name}} {{code}})',
    phrase_one: "{{count}} couleur → {{color}}, aucune n'a changé de plus de ΔE {{delta}}",
    phrase_other: "{{count}} couleurs → {{color}}, aucune n'a changé de plus de ΔE {{delta}}",
    stops: 'changements de couleur {{before}} → {{after}}',
    stopsSame_one:
      'changements de couleur inchangés ({{count}}). Les couleurs regroupées ne sont pas encore brodées à la suite (« Réduire les changements de fil » peut maintenant les réunir)',
    stopsSame_other:
      'changements de couleur inchangés ({{count}}). Les couleurs regroupées ne sont pas encore brodées à la suite (« Réduire les changements de fil » peut maintenant les réunir)',
    done: 'Couleurs regroupées : {{detail}} ; {{stops}}.',
  },
  level: {
    select:
      'Sélectionnez les contours à égaliser : lignes en point droit, en point triple ou en zigzag, ou formes avec une bordure.',
    onlyOne:
      "Il n'y a ici qu'un seul contour de chaque type. Sélectionnez-en au moins deux du même type pour les égaliser.",
    already:
      "Vos contours s'accordent déjà. Chaque longueur de point est à moins de {{tol}} % de celle de son groupe, et les bordures ont toutes la même largeur, à {{width}} mm près.",
    moveStitches: '{{noun}} : points de {{from}} à {{to}} mm',
    move: '{{noun}} de densité {{from}} à {{to}}',
    width: '{{noun}} de {{mm}} mm de large',
    converted: '1 contour en {{from}} parmi ceux en {{among}} est maintenant brodé en {{to}}',
    others_one: "{{count}} contour décoratif n'a pas été modifié.",
    others_other: "{{count}} contours décoratifs n'ont pas été modifiés.",
    done_one: '{{count}} contour ramené à la même épaisseur : {{detail}}.',
    done_other: '{{count}} contours ramenés à la même épaisseur : {{detail}}.',
    noun: {
      runningLine: 'lignes en point droit',
      beanStitchLine: 'lignes en point triple',
      zigzagLine: 'lignes en zigzag',
      runningBorder: 'bordures en point droit',
      beanStitchBorder: 'bordures en point triple',
      zigzagBorder: 'bordures en zigzag',
      satinBorder: 'bordures en satin',
    },
    typeAdj: {
      running: 'point droit',
      triple: 'point triple',
    },
    typePred: {
      running: 'point droit',
      triple: 'point triple',
    },
  },
}
