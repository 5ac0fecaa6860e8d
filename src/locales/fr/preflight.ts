/**
 * Words the French results of a design check: short labels under issues, full sentences under msg,
 * advice under rem, and the outcome of automatic correction under resolve. The count value picks
 * between _one and _other; French also uses _one for 0, so a form with a literal "Un objet" suits
 * only 1. Clause texts are fitted into msg sentences and carry their own leading space or comma. A
 * tail also brings the full stop: densityOverload ends at {{tail}}, so "({{p75}})" continues as ",
 * et que 95 % d'entre eux ({{p95}})." In excessTrims, count is the number of colours, not of
 * trims.
 */
export const preflight = {
  issues: {
    'stitch-generation-failed_one': "{{count}} objet n'a pas pu être brodé et manque dans le fichier",
    'stitch-generation-failed_other': "{{count}} objets n'ont pas pu être brodés et manquent dans le fichier",
    'long-stitch_one': 'un point est plus long que la machine ne peut le faire',
    'long-stitch_other': 'des points sont plus longs que la machine ne peut les faire',
    'coincident-stitches': 'des points tombent dans le même trou',
    'short-stitch-clusters': "l'aiguille pique sur place",
    'short-stitches': "plus de points courts qu'un design professionnel",
    'density-overload': "plus dense qu'un design professionnel",
    'sewn-twice': 'des objets sont brodés deux fois au même endroit',
    'excess-trims': "plus de coupes qu'un design professionnel",
    'unclosed-region_one': '{{count}} zone non fermée ne sera pas brodée',
    'unclosed-region_other': '{{count}} zones non fermées ne seront pas brodées',
    'unclosed-line_one': '{{count}} ligne inachevée ne sera pas brodée',
    'unclosed-line_other': '{{count}} lignes inachevées ne seront pas brodées',
    'degenerate-region_one': '{{count}} zone est trop petite pour être brodée',
    'degenerate-region_other': '{{count}} zones sont trop petites pour être brodées',
    'fill-cannot-cover_one': '{{count}} remplissage est trop lâche pour couvrir le tissu',
    'fill-cannot-cover_other': '{{count}} remplissages sont trop lâches pour couvrir le tissu',
    'satin-split_one': '{{count}} zone de satin est si large que ses points sont divisés',
    'satin-split_other': '{{count}} zones de satin sont si larges que leurs points sont divisés',
    'lettering-too-dense_one': "{{count}} colonne de lettrage est plus dense qu'un lettrage professionnel",
    'lettering-too-dense_other':
      "{{count}} colonnes de lettrage sont plus denses qu'un lettrage professionnel",
    'fill-rows-too-short_one': '{{count}} zone est trop petite pour un remplissage tatami',
    'fill-rows-too-short_other': '{{count}} zones sont trop petites pour un remplissage tatami',
    'long-satin_one': "{{count}} point de satin est assez long pour s'accrocher",
    'long-satin_other': "{{count}} points de satin sont assez longs pour s'accrocher",
    'satin-too-narrow_one': '{{count}} colonne de satin est trop étroite pour tenir le fil',
    'satin-too-narrow_other': '{{count}} colonnes de satin sont trop étroites pour tenir le fil',
    'out-of-hoop': 'des objets en dehors du cadre',
    'flat-after-puff_one': 'un objet plat est brodé à travers la mousse 3D',
    'flat-after-puff_other': 'des objets plats sont brodés à travers la mousse 3D',
    'applique-incomplete_one': 'il manque à un appliqué son tissu, sa coupe ou son motif',
    'applique-incomplete_other': 'il manque à des appliqués leur tissu, leur coupe ou leur motif',
    'outgrown-outline_one': "un contour ne convient plus à ce qu'il entourait",
    'outgrown-outline_other': "des contours ne conviennent plus à ce qu'ils entouraient",
    'stitches-scaled': 'points prévus pour une autre taille',
    'pattern-left-out_one': 'un objet trop étroit pour son motif',
    'pattern-left-out_other': 'des objets trop étroits pour leur motif',
    'puff-open-ends_one': '{{count}} colonne en relief laisse voir la mousse à ses extrémités',
    'puff-open-ends_other': '{{count}} colonnes en relief laissent voir la mousse à leurs extrémités',
    'lettering-letters-touch_one': '{{count}} lettrage est si courbé que ses lettres se touchent',
    'lettering-letters-touch_other': '{{count}} lettrages sont si courbés que leurs lettres se touchent',
    'lettering-incomplete_one': '{{count}} lettrage est incomplet',
    'lettering-incomplete_other': '{{count}} lettrages sont incomplets',
    'hidden-sewn_one': '{{count}} objet masqué est brodé',
    'hidden-sewn_other': '{{count}} objets masqués sont brodés',
    'wording-refused_one': "{{count}} texte saisi n'est pas dans le design",
    'wording-refused_other': '{{count}} textes saisis ne sont pas dans le design',
    'lettering-too-small_one': '{{count}} lettrage est trop petit pour être lu',
    'lettering-too-small_other': '{{count}} lettrages sont trop petits pour être lus',
    'hooping-out-of-field_one': '{{count}} mise en cadre a des points en dehors du champ de broderie',
    'hooping-out-of-field_other': '{{count}} mises en cadre ont des points en dehors du champ de broderie',
    'clustered-needle-holes_one': "{{count}} objet fait trop de trous d'aiguille au même endroit",
    'clustered-needle-holes_other': "{{count}} objets font trop de trous d'aiguille au même endroit",
  },
  clause: {
    density: "{{density}} ({{mm}} mm d'écart)",
    letteringJudged: " (le lettrage en satin est jugé à part, sauf là où il repose sur d'autres fils)",
    denserThan95: ", et que 95 % d'entre eux ({{p95}}).",
    forcedTrims:
      ' (sans en compter {{forced}} là où un déplacement se verrait, sur le tissu nu ou en travers de rangées finies).',
  },
  msg: {
    stitchFailed: "{{name}} : cet objet n'a pas pu être brodé et manque donc dans le fichier exporté.",
    longStitch_one:
      "{{count, number}} point mesure plus de {{max}} mm (le plus long : {{longest}} mm). La machine ne peut pas déplacer le cadre aussi loin d'un seul coup.",
    longStitch_other:
      "{{count, number}} points mesurent plus de {{max}} mm (le plus long : {{longest}} mm). La machine ne peut pas déplacer le cadre aussi loin d'un seul coup.",
    coincidentStitches_one:
      "{{count, number}} point tombe sur un autre (à moins de {{mm}} mm). L'aiguille entre deux fois dans le même trou.",
    coincidentStitches_other:
      "{{count, number}} points tombent sur un autre (à moins de {{mm}} mm). L'aiguille entre deux fois dans le même trou.",
    shortStitchClusters:
      "{{pct}} % des points ({{n, number}}) forment des séries d'au moins 3 points consécutifs de moins de {{mm}} mm. C'est plus que dans n'importe laquelle des 178 familles de designs professionnels ({{worst}} % au pire). L'aiguille pique sur place.",
    shortStitches:
      '{{pct}} % des points ({{n, number}} sur {{total, number}}) mesurent moins de {{mm}} mm, dont {{run}} à la suite au même endroit. Sur 178 familles de designs professionnels, la moitié en ont moins de {{median}} %, et 90 % moins de {{p90}} %.',
    // lettering, tail : des textes de clause ; lettering peut être vide, tail un point final
    densityOverload:
      '{{density}} points par mm² de surface brodée{{lettering}}. Plus dense que 75 % des designs numérisés par des professionnels ({{p75}}){{tail}}',
    threadPile:
      "Le fil s'empile sur {{layers}} couches à un endroit, là où des objets sont brodés les uns sur les autres.",
    tooDense: '{{name}} a une densité de {{density}}, alors que {{usual}} suffit à couvrir le tissu.',
    // tail : le texte de clause.forcedTrims, ou un point final
    sewnTwice_one:
      'Un objet se trouve exactement sur un autre identique : la même chose est donc brodée deux fois.',
    sewnTwice_other:
      "{{count}} objets se trouvent exactement sur d'autres identiques : la même chose est donc brodée plusieurs fois.",
    excessTrims_one:
      "{{trims}} coupes pour {{count}} couleur ({{ratio}} par couleur) ; la moitié des designs professionnels n'en ont pas plus de {{median}} par couleur, et 75 % restent sous {{p75}}{{tail}}",
    excessTrims_other:
      "{{trims}} coupes pour {{count}} couleurs ({{ratio}} par couleur) ; la moitié des designs professionnels n'en ont pas plus de {{median}} par couleur, et 75 % restent sous {{p75}}{{tail}}",
    unclosedRegion: "{{name}} : la forme n'est pas fermée et ne sera donc ni brodée ni exportée.",
    unclosedLine: '{{name}} : la ligne est restée inachevée et ne sera donc ni brodée ni exportée.',
    degenerateRegion: "{{name}} ne mesure que {{area}} mm². C'est trop petit pour être brodé.",
    fillCannotCoverColumn:
      "La densité du satin de {{name}}, {{density}}, laisse {{pitch}} mm entre les passages. C'est plus large que le fil (~0,38 mm) : il ne peut donc pas couvrir le tissu.",
    fillCannotCoverRegion:
      "La densité ({{sewType}}) de {{name}}, {{density}}, laisse {{pitch}} mm entre les rangées. C'est plus large que le fil qui les couvre : le tissu se voit donc au travers.",
    letteringTooDense:
      "La densité du satin de {{name}}, {{density}}, dépasse celle d'un lettrage professionnel. Pour une largeur de {{width}} mm, elle y est en général de {{pro}}, d'après 423 designs.",
    fillRowsTooShort:
      '{{pct}} % des rangées de remplissage de {{name}} sont plus courtes que {{rows}} point ({{mm}} mm). La zone est trop petite pour un remplissage tatami.',
    satinSplit:
      "{{name}} demande des points de satin de {{widest}} mm, mais son réglage « Point le plus long » est de {{cap}} mm : chaque point est donc divisé, ce qui laisse une ligne de trous d'aiguille au milieu.",
    longSatin:
      "{{name}} a des points de satin allant jusqu'à {{longest}} mm. C'est assez long pour s'accrocher.",
    satinTooNarrowColumn:
      "{{name}} mesure moins de {{min}} mm de large sur {{pct}} % de sa longueur. C'est trop étroit pour que le tissu retienne le fil.",
    satinTooNarrowRegion:
      "{{name}} se brode en satin avec des points de moins de {{min}} mm sur {{pct}} % de ses rangées. C'est trop étroit pour que le tissu retienne le fil.",
    flatAfterPuff_one: '{{name}} se brode une fois la mousse 3D posée, donc à travers elle.',
    flatAfterPuff_other:
      '{{count}} objets plats sont brodés une fois la mousse 3D posée, donc à travers elle.',
    fabricNotLaid:
      "{{name}} fait partie d'un appliqué dont le tissu n'est jamais posé : il manque la ligne qui montre sa place, ou l'arrêt qui la suit.",
    fabricNotCut:
      "Le tissu posé sur {{name}} n'est pas recoupé avant sa bordure : la ligne de coupe manque, vient trop tard ou n'a pas d'arrêt.",
    sewnUnderFabric: '{{name}} est brodé avant que du tissu ne soit posé dessus : personne ne le verra.',
    outgrownOutline_one:
      "{{name}} : ce contour a été créé pour ce qu'il contenait alors. Un objet le traverse maintenant.",
    outgrownOutline_other:
      "{{count}} contours ont été créés pour ce qu'ils contenaient alors. Un objet les traverse maintenant.",
    stitchesScaled:
      "Les points d'un fichier machine ou d'une photo ont été redimensionnés de {{percent}} %. Ils ne sont jamais recalculés : ils sont donc plus lâches ou plus denses.",
    patternLeftOut_one: '{{name}} est trop petit pour son motif : il est brodé en ligne simple.',
    patternLeftOut_other:
      '{{count}} objets sont trop petits pour leur motif : ils sont brodés en lignes simples.',
    puffOpenEnds: "{{name}} se brode sur la mousse sans extrémités fermées : la mousse peut donc s'y voir.",
    lettersTouch:
      'La transformation de « {{text}} » courbe ses lettres les unes dans les autres : {{pairs}} se touchent.',
    missingLetters: "« {{text}} » est brodé sans {{chars}} : la police {{font}} n'a pas tous ses caractères.",
    hiddenSewn_one: 'Un objet est masqué sur le plan de travail, mais il est brodé quand même.',
    hiddenSewn_other:
      '{{count}} objets sont masqués sur le plan de travail, mais ils sont brodés quand même.',
    newWording: "« {{wording}} » n'est pas dans le design.",
    refusedWording: "« {{wording}} » n'est pas dans le design, qui contient encore « {{text}} ».",
    smallLettering:
      '« {{text}} » est un lettrage de seulement {{height}} mm de haut. Ses traits se confondent, et personne ne peut le lire.',
    outOfHoop_one: 'Un objet dépasse du cadre et ne sera pas brodé.',
    outOfHoop_other: '{{count}} objets dépassent du cadre de {{hoop}} et ne seront pas brodés.',
    outOfHoopMulti_one: 'Un objet dépasse de toutes les mises en cadre et ne sera pas brodé.',
    outOfHoopMulti_other:
      '{{count}} objets dépassent de toutes les mises en cadre ({{layout}}) et ne seront pas brodés.',
    hoopingOutOfField_one:
      'La mise en cadre {{number}} a {{count}} point en dehors du champ de broderie du cadre de {{field}}.',
    hoopingOutOfField_other:
      'La mise en cadre {{number}} a {{count, number}} points en dehors du champ de broderie du cadre de {{field}}.',
    clusteredHoles:
      "{{name}} fait {{n}} trous d'aiguille dans un cercle de {{mm}} mm (ses points du dessus, loin du bord). Avec une aiguille et un fil de ~0,3 mm, autant de trous au même endroit percent le tissu.",
    wornHole: "L'aiguille passe {{n}} fois par le même trou, ce qui coupe le tissu à cet endroit.",
  },
  rem: {
    // detail : ce qu'a répondu le moteur de points
    stitchFailed: 'Redessinez-le, simplifiez-le ou supprimez-le. La raison : {{detail}}',
    longStitch:
      "C'est une erreur de l'application, qui divise normalement les points aussi longs. Merci de nous le signaler.",
    coincidentStitches:
      "C'est une erreur de l'application, et non de votre design. Merci de nous le signaler.",
    longStitchImported:
      "Ces points viennent d'un fichier machine et grandissent avec le design. Rapprochez le design de la taille pour laquelle il a été fait, ou supprimez-les et redessinez cette partie.",
    coincidentStitchesImported:
      "Ces points viennent d'un fichier machine et sont brodés tels quels. Quelques-uns ne font pas de mal ; là où il y en a beaucoup, redessinez cette partie.",
    shortStitchClusters:
      "Un seul point court entre des points normaux ne pose pas de problème : un virage, un pas autour d'un angle. Une série signifie que les points piétinent au même endroit, ce qui casse le fil et troue le tissu.",
    shortStitches:
      "Ils viennent de remplissages si étroits que leurs rangées ne font qu'un point. Une zone aussi petite demande en général une colonne de satin plutôt qu'un remplissage tatami.",
    densityOverload:
      'Des points aussi serrés font froncer un tissu léger, le trouent et cassent le fil, et rien ne répare cela ensuite. Réduisez la densité du remplissage, ou cherchez des zones posées les unes sur les autres.',
    densityOverloadImported:
      "Ces points viennent d'un fichier machine et sont tous conservés quand la taille change : plus petit veut dire plus dense. Rapprochez le design de la taille pour laquelle il a été fait, ou redessinez-le.",
    threadPile:
      'Autant de fil tord les aiguilles et rend le tissu raide comme du carton. Activez la suppression automatique des superpositions, pour que ce qui est caché ne soit pas brodé, ou supprimez ce que personne ne voit.',
    threadPileCrossing:
      "Autant de fil tord les aiguilles et rend le tissu raide comme du carton. Rien n'en est omis automatiquement : écartez l'un de ces objets, réduisez-le ou supprimez-le.",
    sewnTwice:
      'Autant de fil raidit le tissu et peut casser des aiguilles. Supprimez les copies ou écartez-les.',
    excessTrims:
      'Chaque coupe prend du temps, et c’est un endroit où la machine peut échouer. Lancez « Réduire les changements de fil » : les objets de même couleur sont rangés de façon que les écarts deviennent des déplacements et non des coupes. Si vous l’avez déjà fait et qu’il en reste, aucun ordre ne peut les éviter : un déplacement se verrait sur le tissu.',
    excessTrimsNoTravel:
      '« Passer sans couper » est désactivé : chaque liaison entre objets est donc une coupe, quel que soit l’ordre des couleurs, et « Réduire les changements de fil » ne peut rien y faire. Activez « Passer sans couper » (dans « Liaisons »), puis lancez « Réduire les changements de fil » : les objets de même couleur sont rangés de façon que les écarts deviennent des déplacements et non des coupes.',
    unclosedRegion:
      "Complétez-la avec « Fermer la forme » dans la barre d'outils du plan de travail, ou supprimez-la si elle est restée inachevée.",
    unclosedLine:
      "Terminez-la avec « Fermer la forme » dans la barre d'outils du plan de travail, ou supprimez-la.",
    degenerateRegion:
      "C'est en général un résidu du tracé. Supprimez-le, ou fusionnez-le avec la zone voisine.",
    fillCannotCover:
      'Augmentez la densité à au moins {{floor}} (un écart de {{pitchFloor}} mm). En dessous, le tissu se voit toujours entre les fils.',
    tooDense: 'Autant de fil raidit le tissu et peut le couper. Ramenez la densité à environ {{usual}}.',
    letteringTooDense:
      'Un satin trop dense entasse le fil sur le fil, raidit la lettre et peut couper le tissu. Ramenez la densité à environ {{pro}}.',
    fillRowsTooShort:
      "Dans des rangées aussi courtes, l'aiguille pique presque sur place à chaque demi-tour. Une zone de cette taille se brode mieux en colonne de satin (ou avec le type de point « Satin ») : un seul point la traverse.",
    satinSplit: 'Une zone aussi large se brode mieux en remplissage.',
    longSatin:
      "Au-delà d'environ {{max}} mm, rien ne retient le milieu d'un point de satin. Utilisez un remplissage pour cette zone, ou divisez la colonne.",
    satinTooNarrow:
      "En dessous d'environ {{min}} mm, une colonne de satin n'a plus où s'ancrer : les points des deux bords tombent dans les mêmes trous et le fil ressort. Élargissez-la ou, si elle vient d'une image décalquée, supprimez-la ; à cette largeur, c'est presque sûrement un défaut du tracé, et non une partie de l'image.",
    letteringTooSmall:
      'Une partie de lettre aussi petite ne peut pas retenir son fil. Agrandissez le lettrage, ou choisissez une police plus grasse.',
    flatAfterPuff:
      "Brodez le relief en dernier : « Broder le relief en dernier », dans l'outil « Relief 3D », déplace tous les objets en relief à la fin de l'ordre de broderie.",
    appliqueIncomplete:
      "Annulez ce qui l'a retirée. Ou supprimez aussi les autres contours de cet appliqué, et recréez-le.",
    sewnUnderFabric: 'Brodez-le une fois le tissu posé, ou supprimez-le.',
    outgrownOutline:
      'Supprimez ce qui ne convient plus et recréez-le. Les bordures, les anneaux, les rectangles de bâti et les filets ne suivent ni un nouveau texte ni un déplacement.',
    stitchesScaled:
      'Changez leur taille de 10 % au plus. Une photo peut être rebrodée à toute taille : clic droit › Modifier la broderie photo…',
    patternLeftOut:
      'Agrandissez le design, ou choisissez un autre type de point pour des parties si petites.',
    puffOpenEnds:
      "Activez « Fermer les extrémités des colonnes » dans l'outil « Relief 3D », sauf si une autre colonne couvre ces extrémités.",
    lettersTouch:
      "Réduisez l'intensité, augmentez l'espacement des lettres ou réduisez la largeur, jusqu'à ce que les lettres soient séparées.",
    missingLetters: 'Choisissez une police qui les a tous, ou modifiez le texte.',
    hiddenSewn:
      'Supprimez ce qui ne doit pas être brodé, ou réaffichez tout : clic droit sur le plan de travail › Afficher tout ce qui est masqué.',
    refusedWording: '{{reason}}',
    smallLettering:
      'Donnez-lui au moins {{least}} mm de haut, ou choisissez une police brodée en lignes simples, comme « Run ».',
    outOfHoop:
      'Redimensionnez le design, choisissez un cadre plus grand, ou répartissez-le sur plusieurs mises en cadre.',
    besideHoop:
      'Le design tient dans le cadre, mais il est mal placé. Déplacez-le, ou laissez « Corriger » le centrer.',
    outOfHoopMulti:
      'Ramenez-le dans les mises en cadre, ou redisposez-les dans « Plusieurs mises en cadre ».',
    hoopingOutOfField:
      'C’est en général un lettrage ou un appliqué trop grand pour une seule mise en cadre : ils ne sont jamais coupés. Réduisez-le ou déplacez-le, ou redisposez tout dans « Plusieurs mises en cadre ».',
    clusteredHoles:
      "Les types de point « Rayonnant », « Spirale » et « Tatami à motif » réunissent leurs rangées en un point et, sur une partie petite ou étroite, y entassent leurs trous d'aiguille. Brodez une partie de cette taille en remplissage ou en satin, ou agrandissez-la.",
    wornHole:
      'Des lignes et des pointes qui se rejoignent au même endroit en sont la cause habituelle. Faites-en finir quelques-unes un peu avant.',
  },
  resolve: {
    label_one: 'Corriger le problème du contrôle préalable',
    label_other: 'Corriger les problèmes du contrôle préalable',
    rules: {
      'clustered-needle-holes':
        "Le choix du type de point vous appartient : « Tatami » ou « Satin » répartit les trous d'aiguille d'une partie de cette taille.",
      'flat-after-puff':
        "Le choix de l'ordre de broderie vous appartient : « Broder le relief en dernier », dans l'outil « Relief 3D », déplace tous les objets en relief à la fin en une seule étape.",
      'satin-too-narrow':
        "Élargit chaque satin à 0,9 mm là où il est plus étroit, comme les traits fins d'un lettrage.",
      'degenerate-region':
        "Si c'est le point sur un i ou un point final, il est brodé en satin, aussi petit que possible. Un résidu isolé est supprimé.",
      'fill-cannot-cover': "Augmente la densité jusqu'au minimum qui couvre le tissu.",
      'lettering-too-dense': "Ramène la densité à celle d'un lettrage professionnel de cette largeur.",
      'long-satin': "Divise le satin à {{mm}} mm, la valeur par défaut de l'application.",
      'unclosed-region': "Ferme la forme telle qu'elle a été dessinée.",
      'unclosed-line': "Termine la ligne telle qu'elle a été dessinée.",
      'fill-rows-too-short':
        'Brode chaque petit remplissage en satin là où « Numériser une image » choisirait le satin ; un anneau ou un trait courbe est laissé à votre choix.',
      'sewn-twice': 'Supprime les copies. Il reste un exemplaire de chaque objet.',
      'excess-trims':
        'Lance « Réduire les changements de fil », qui ne déplace jamais un objet au-dessus d’un autre qu’il couvrirait.',
      'short-stitch-clusters':
        "Lance « Allonger les micro-points » sur les objets où l'aiguille pique sur place.",
      'short-stitches': "Lance « Allonger les micro-points » sur les objets où l'aiguille pique sur place.",
      'density-overload':
        "Ramène les objets réglés plus denses que la valeur par défaut de l'application à cette valeur. Jamais en dessous.",
      'stitch-generation-failed': "Simplifie le contour pour que l'objet puisse être brodé.",
      'out-of-hoop':
        "Centre le design dans le cadre s'il y tient ; un design plus grand que le cadre est à redimensionner ou à répartir sur plusieurs mises en cadre.",
      'hooping-out-of-field':
        'Changez la disposition dans « Plusieurs mises en cadre » : déplacez une jonction, ou laissez « Minimum de mises en cadre » tout redisposer.',
      'long-stitch':
        "C'est une erreur de l'application, et non un réglage : « Corriger » n'y peut rien. Merci de nous le signaler.",
      'coincident-stitches':
        "C'est une erreur de l'application, et non un réglage : « Corriger » n'y peut rien. Merci de nous le signaler.",
    },
    done: {
      closedShapes_one: '{{count}} forme ouverte a été fermée.',
      closedShapes_other: '{{count}} formes ouvertes ont été fermées.',
      deletedSmallShapes_one: '{{count}} forme de moins de trois nœuds supprimée.',
      deletedSmallShapes_other: '{{count}} formes de moins de trois nœuds supprimées.',
      finishedLines_one: '{{count}} ligne terminée telle quelle.',
      finishedLines_other: '{{count}} lignes terminées telles quelles.',
      deletedOnePointLines_one: "{{count}} ligne d'un seul nœud supprimée.",
      deletedOnePointLines_other: "{{count}} lignes d'un seul nœud supprimées.",
      madeDots_one:
        '{{count}} point de lettrage (sur un i, en fin de phrase) brodé en satin, aussi petit que possible.',
      madeDots_other:
        '{{count}} points de lettrage (sur un i, en fin de phrase) brodés en satin, aussi petits que possible.',
      deletedSpecks_one: '{{count}} résidu isolé supprimé.',
      deletedSpecks_other: '{{count}} résidus isolés supprimés.',
      deletedCopies_one: '{{count}} objet supprimé, qui se trouvait sur un autre identique.',
      deletedCopies_other: "{{count}} objets supprimés, qui se trouvaient sur d'autres identiques.",
      widenedColumns_one: '{{count}} colonne de satin élargie à 0,9 mm là où elle était plus étroite.',
      widenedColumns_other:
        '{{count}} colonnes de satin élargies à 0,9 mm là où elles étaient plus étroites.',
      widenedRegions_one: '{{count}} zone de satin élargie à 0,9 mm.',
      widenedRegions_other: '{{count}} zones de satin élargies à 0,9 mm.',
      textStrokesBack: 'Modifier de nouveau le texte fait revenir ses traits fins.',
      raisedToFloor_one: 'La densité de {{count}} objet a été augmentée pour couvrir le tissu.',
      raisedToFloor_other: 'La densité de {{count}} objets a été augmentée pour couvrir le tissu.',
      loweredLettering_one: '{{count}} colonne de lettrage ramenée à la densité professionnelle.',
      loweredLettering_other: '{{count}} colonnes de lettrage ramenées à la densité professionnelle.',
      splitSatins_one: '{{count}} satin divisé à {{mm}} mm.',
      splitSatins_other: '{{count}} satins divisés à {{mm}} mm.',
      simplifiedOutlines_one: '{{count}} contour simplifié.',
      simplifiedOutlines_other: '{{count}} contours simplifiés.',
      turnedRows_one: 'Les rangées de {{count}} remplissage ont été tournées pour être plus longues.',
      turnedRows_other: 'Les rangées de {{count}} remplissages ont été tournées pour être plus longues.',
      sewedSmallFills_one: '{{count}} petit remplissage brodé en satin.',
      sewedSmallFills_other: '{{count}} petits remplissages brodés en satin.',
      broughtBack_one: '{{count}} objet était trop dense : sa densité est revenue à la valeur habituelle.',
      broughtBack_other:
        '{{count}} objets étaient trop denses : leur densité est revenue à la valeur habituelle.',
      leftOutHidden:
        "La suppression automatique des superpositions est activée : ce qui est caché n'est plus brodé.",
      reorderedSewing: "Broderie réordonnée pour se déplacer au lieu de couper le fil, là où c'est possible.",
      centred: 'Design centré dans le cadre.',
      centredMulti: 'Design centré dans ses mises en cadre.',
    },
    left: {
      keptSmallShapes_one:
        '{{count}} petite forme laissée telle quelle (brodée par une bordure, points importés, ou trop petite pour grandir).',
      keptSmallShapes_other:
        '{{count}} petites formes laissées telles quelles (brodées par une bordure, points importés, ou trop petites pour grandir).',
      couldNotWiden_one: "{{count}} satin n'a pas pu être élargi sans créer un nouveau problème.",
      couldNotWiden_other: "{{count}} satins n'ont pas pu être élargis sans créer un nouveau problème.",
      wouldRaiseAtFloor_one:
        '{{count}} objet créerait un nouveau problème avec la densité qui couvre le tissu.',
      wouldRaiseAtFloor_other:
        '{{count}} objets créeraient un nouveau problème avec la densité qui couvre le tissu.',
      leftAsFill_one:
        "{{count}} zone laissée en remplissage : elle n'est pas assez petite pour du satin (une longue rangée quelque part, un anneau ou un trait courbe. « Convertir en colonne de satin » fait d'un trait une colonne).",
      leftAsFill_other:
        "{{count}} zones laissées en remplissage : elles ne sont pas assez petites pour du satin (une longue rangée quelque part, un anneau ou un trait courbe. « Convertir en colonne de satin » fait d'un trait une colonne).",
      densityLeft:
        "Ce qui reste vient du design lui-même, et non d'un réglage : des objets posés les uns sur les autres, des bordures sur chaque objet ou beaucoup de satins étroits. Une densité encore plus faible laisserait voir le tissu.",
      denseAsLaid:
        'Un fichier machine a autant de points à toutes les tailles : plus il est petit, plus ils sont serrés. Agrandissez-le, ou rouvrez le fichier et choisissez « Reconstruire le design ».',
      trimsForced:
        "Ce qui reste est inévitable : les objets qui en couvrent d'autres doivent être brodés après eux, et un déplacement qui se verrait est coupé.",
      tooBigMulti:
        'Le design mesure {{w}} × {{h}} mm, plus que ses mises en cadre n’en couvrent. Redisposez-les dans « Plusieurs mises en cadre ».',
      tooBigHoop:
        'Le design mesure {{w}} × {{h}} mm, plus que le cadre de {{hoop}}. Choisissez un cadre plus grand, redimensionnez-le (« Ajuster au cadre »), ou répartissez-le sur plusieurs mises en cadre.',
      shortStitchesRemedy:
        "Ils viennent de nombreux remplissages étroits, et non d'un seul que « Corriger » pourrait modifier. Un remplissage étroit brodé en colonne de satin n'en a pas (« Convertir en colonne de satin »).",
      nothingToChange: "Rien n'a pu être changé ici sans créer un nouveau problème.",
      stillThere: 'Toujours là après la modification.',
      yours: 'À vous de décider.',
    },
    rolledBack: {
      raisedNew:
        "Cela a été essayé, mais créait un nouveau problème ({{labels}}) : rien n'a donc été modifié.",
      noClear: "Cela a été essayé, mais le problème serait resté : votre design n'a donc pas changé.",
    },
  },
}
