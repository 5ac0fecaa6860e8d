/**
 * Supplies the French text for a design's figures, its sewing time and the check made before
 * sewing. The figures come in two sets, one for the user's design and one for an opened file, and
 * they count differently: the design's stitches include tie-offs and travel, while the file's
 * leave out jumps. The two sets are therefore not interchangeable. In the size texts v is the
 * unit, and "speed, number" formats the speed for the locale. Failed corrections have two
 * messages, because one that could not be verified leaves the design untouched, while the other
 * reports that applying them failed.
 */
export const designInfoBar = {
  aboutDesign: 'À propos du design',
  changes: 'Arrêts',
  checkSidecarStatusStatusBar: 'Attendez un instant, puis réessayez.',
  checkWhetherDesignWillActually:
    'Vérifier si ce design se brodera vraiment : densité, points courts, coupes, cadre, couverture',
  checking: 'Vérification…',
  colors: 'Couleurs',
  designChangedWhileResolveWas:
    "Vous avez modifié le design entre-temps ; rien n'a donc été corrigé. Appuyez de nouveau sur « Corriger ».",
  designHasChangedSinceLast: 'Le design a changé depuis la dernière vérification. Appuyez pour le revérifier',
  designSizeBoundingBoxEvery: 'Taille du design avec tous ses objets, largeur × hauteur en {{v}}',
  estTime: 'Durée',
  estimatedTime:
    'Durée de broderie estimée à {{speed, number}} points par minute. Cliquez pour régler la vitesse de votre machine',
  estimatedTimeRealWorld:
    'Durée de broderie estimée à {{speed, number}} points par minute, moins vite dans les angles et sur les points courts. Cliquez pour régler la vitesse de votre machine',
  everyNeedlePenetrationMachineWill:
    "Chaque piqûre d'aiguille que fera la machine, points d'arrêt et déplacements compris",
  needlePenetrationsOpenedFileJumps: "Piqûres d'aiguille dans le fichier ouvert (sauts non comptés)",
  objects: 'Objets',
  objectsDesignShapesLetteringLines: 'Objets du design : formes, lettrage et lignes',
  openedFileSSizeWidth: 'Taille du fichier ouvert, largeur × hauteur en {{v}}',
  preflight: 'Contrôle préalable',
  preflightCouldNotRunStitch:
    "Le contrôle préalable n'a pas pu se faire. Le calcul des points n'a pas répondu.",
  preflightFoundIssuesDesignOpen:
    'Le contrôle préalable a trouvé des problèmes dans ce design. Cliquez pour les voir et les corriger',
  preflightFoundNoProblemsDesign:
    "Le contrôle préalable n'a trouvé aucun problème. Ce design devrait bien se broder",
  readOpenedFileNotYour: 'Lu dans le fichier ouvert, et non dans votre design',
  resolveCouldNotApplyChanges: "Les corrections n'ont pas pu être appliquées : {{error}}",
  resolveCouldNotCheckChanges:
    "Les corrections n'ont pas pu être vérifiées ; rien n'a donc été modifié : {{error}}",
  selection: 'Sélection',
  size: 'Taille',
  selectionSize_one: 'Taille de la sélection actuelle ({{count}} objet), largeur × hauteur en {{v}}',
  selectionSize_other: 'Taille de la sélection actuelle ({{count}} objets), largeur × hauteur en {{v}}',
  source: 'Original',
  stitches: 'Points',
  threadChangesMachineWillStop: "Changements de fil et arrêts, dans l'ordre de broderie",
  stopBeforeStep: "Avant l'étape {{step}} · {{stop}}",
  severalNeedlesSewOn:
    'Une machine à plusieurs aiguilles continue de broder quand elle change de fil : programmez-y un arrêt à cet endroit.',
  threadColours: 'Couleurs de fil de ce design',
  threadColoursFirstSix: 'Couleurs de fil de ce design (les six premières)',
  threadColoursOpenedFile: 'Couleurs de fil du fichier ouvert',
  threadTrimsBetweenObjectsSew:
    "Coupes du fil entre les objets, dans l'ordre de broderie (comme les compte l'exportation). Les points d'arrêt et les déplacements sont inclus dans le nombre de points.",
  toolArmedCanvas: "L'outil actif sur le plan de travail",
  trims: 'Coupes',
}

/**
 * Three patterns for a duration, from under a minute up to hours. With totalMins 12 and secs 34
 * the middle one reads "12 min 34 s", and hours 1 with mins 5 reads "1 h 5 min". The units are
 * abbreviations that stay the same in the plural, so no _one or _other forms are needed. The first
 * key is quoted because an identifier cannot start with a digit.
 */
export const formatSewTime = {
  '1Min': '< 1 min',
  totalminsMSecsS: '{{totalMins}} min {{secs}} s',
  hoursHMinsM: '{{hours}} h {{mins}} min',
}

/**
 * Several entries are glued to others. actionOneCtrlZUndoes puts its own sentence straight after
 * action, so action must bring its own full stop. resolveChangedVCtrlZ places v after a colon,
 * where a bare noun phrase such as "3 objets" fits. The 0,5 mm and 0,78 % figures are typed into
 * the text, with a decimal comma, so changing the measure elsewhere does not update them. Coverage
 * counts overlapped area once: two layers of 200 stitches on the same 100 mm² give 4 per mm², not
 * 2.
 */
export const preflightPanel = {
  selectLengthObjectsProblemShow:
    'Sélectionner les {{length}} objets qui ont ce problème et les montrer sur le plan de travail',
  selectObjectShowCanvas: 'Sélectionner cet objet et le montrer sur le plan de travail',
  actionOneCtrlZUndoes: "{{action}} Un seul Ctrl+{{key.undo}} l'annule.",
  resolve: 'Corriger',
  sewDesignSeveralHoopingsHoop: 'Broder le design en plusieurs mises en cadre',
  changeHowDesignLaidOut: 'Changer la répartition du design sur ses mises en cadre',
  splitAcrossHoopings: 'Plusieurs mises en cadre…',
  multiHoop: 'Plusieurs mises en cadre…',
  preflightWillSew: 'Contrôle préalable : prêt à broder ?',
  howToFix: 'Comment corriger',
  fixEveryIssueResolveCan: "Corriger tout ce qui peut l'être automatiquement ; le reste est pour vous",
  resolving: 'Correction…',
  resolveAll: 'Tout corriger',
  close: 'Fermer',
  generatingStitchesChecking: 'Création et vérification des points…',
  resolvingTryingEachFixCopy: "Correction : chaque modification est d'abord essayée sur une copie du design…",
  designHasChangedSinceCheck: 'Le design a changé depuis cette vérification.',
  checkAgain: 'Revérifier',
  noProblems: 'Aucun problème trouvé. Ce design devrait bien se broder.',
  resolveChangedVCtrlZ: "Correction faite : {{v}}. Ctrl+{{key.undo}} l'annule.",
  theDesign: 'le design',
  resolveCouldNotChangeAnything: "Rien n'a pu être corrigé ici",
  stitchesPerMmCoverageCorrected:
    'Points par mm² de surface brodée, les superpositions comptées une seule fois',
  professionalDesignsMedian078:
    'Points de moins de 0,5 mm. La moitié des designs professionnels en ont moins de 0,78 %',
  shortStitches: 'Points courts',
  trimsDesignProfessionalMedianUnder:
    "Coupes dans ce design. La moitié des designs professionnels en ont moins d'une par couleur",
  colours: 'couleurs',
  longestSingleStitchDesignClamped:
    'Le plus long point du design. Tout ce qui dépasse ce que la machine peut faire est divisé',
  longestStitch: 'Point le plus long',
  stitches: 'points',
  changedObjects_one: '{{count}} objet',
  changedObjects_other: '{{count}} objets',
}
