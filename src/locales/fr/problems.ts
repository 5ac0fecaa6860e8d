/**
 * Gives the French sentences for what can go wrong with objects, files, fonts, pictures, drawings,
 * the disk and requests, and for what a machine format cannot keep of a design. The lookup fills
 * the names in double braces, so they must stay as spelled: one without a value leaves an empty
 * gap. Those marked "number" get French digit grouping, the others do not. "most" changes its
 * unit: a count of stitches, millions of pixels in pictureTooLarge, megabytes in
 * pictureFileTooLarge. stopBecomesChange and stopsBecomeChanges are two separate keys, not plural
 * forms, so whoever asks for the text has to choose between them.
 */
export const problems = {
  tooThin: 'Cet objet est trop fin pour être brodé.',
  tooSmallForBand: 'Cet objet est trop petit pour une bande aussi large.',
  pointWithoutPlace: "Un nœud de cet objet n'a pas de position. Redessinez l'objet.",
  tooLargeToSew: 'Cet objet est trop grand pour être brodé : il mesure plus de 2 m.',

  formatUnknown: "« {{extension}} » n'est pas un format de fichier machine.",
  formatMissing: "Le nom du fichier n'a pas d'extension : son format est donc inconnu.",
  formatNotRead: 'Les fichiers {{format}} ne peuvent pas être lus.',
  notThisFormat: "Ce n'est pas un fichier {{format}}.",
  noStitchesInFile: 'Ce fichier ne contient aucun point.',
  noStitchFile: "Ce fichier est endommagé, ou ce n'est pas un fichier de broderie de ce type.",
  fileCutShort: 'Ce fichier est endommagé ou incomplet.',
  mayBeDamaged: 'Ce fichier est peut-être endommagé. Vérifiez que le design est complet avant de le broder.',
  stitchesDamaged: 'Les points de ce fichier sont endommagés.',
  fileTooLarge: 'Ce fichier est trop gros pour un fichier de broderie.',
  moreStitchesThanRead: 'Ce fichier contient plus de {{most, number}} points.',
  moreStitchesThanAnyDesign: "Ce fichier prétend contenir plus de points qu'aucun design n'en a.",

  formatNotWritten: 'Les fichiers {{format}} ne peuvent pas être écrits.',
  formatNotWrittenUse:
    'Les fichiers {{format}} ne peuvent pas être écrits. Pour les mêmes machines, choisissez {{instead}}.',
  designEmpty: "Ce design n'a aucun point.",
  outsideEveryHoop: 'Un point de ce design se trouve en dehors de tous les cadres.',
  tooManyStitches:
    'Ce design compte {{has, number}} points et déplacements ; un fichier {{format}} en contient {{most, number}} au maximum.',
  tooManyColourBlocks:
    'Ce design compte {{has, number}} blocs de couleur ; un fichier {{format}} en contient {{most, number}} au maximum.',
  tooManyThreadColours:
    'Ce design compte {{has, number}} couleurs de fil ; un fichier {{format}} en contient {{most, number}} au maximum.',
  cameOutCounted: 'Le fichier contient {{read, number}} points au lieu de {{written, number}}.',
  cameOutMoved: 'Les points du fichier ne sont pas tous à leur place.',
  cameOutChanged: "Le fichier n'a pas les coupes ou les changements de fil prévus.",

  fontMissing: "Le fichier de la police n'existe plus.",
  fontDamaged: "Le fichier de la police est endommagé, ou ce n'est pas une police.",
  fontWithoutFace: 'Le fichier de la police ne contient pas ce style.',
  fontWithoutOutlines: "Cette police n'a pas de contours à broder : ses lettres sont des images.",
  embroideryFontUnknown: 'Cette version ne contient pas cette police de broderie.',

  pictureTooLarge:
    "Cette image fait {{width, number}} × {{height, number}} pixels. {{most, number}} millions au maximum peuvent être lus : réduisez-la d'abord.",
  pictureFileTooLarge: 'Ce fichier est trop gros pour une image : il dépasse {{most, number}} Mo.',
  pictureEmpty: "Cette image ne montre rien d'autre que son fond.",
  photoEmpty: "Il n'y a rien à broder dans cette partie de la photo.",
  chartEmpty: 'Ce nuancier ne contient aucun fil.',
  pictureDamaged: "Ce n'est pas une image lisible, ou elle est endommagée.",

  outlinesTangled: "Les contours se croisent trop souvent pour être brodés. Simplifiez-les d'abord.",

  drawingDamaged: "Ce n'est pas un dessin SVG, ou il est endommagé.",
  drawingTooDetailed:
    'Ce dessin est trop détaillé pour être brodé. Simplifiez-le dans le logiciel avec lequel il a été dessiné.',
  drawingText:
    'Le texte a été laissé de côté. Convertissez-le en contours dans le logiciel avec lequel le fichier a été dessiné.',
  drawingPictures: 'Les images contenues dans le dessin ont été laissées de côté.',
  drawingPatterns: "Les zones remplies d'un motif ont été laissées de côté.",
  drawingGradients: 'Les dégradés sont devenus des couleurs unies.',
  drawingEffects: 'Les effets tels que les ombres et les flous ont été laissés de côté.',
  drawingOtherFiles: "Les parties qui se trouvent dans d'autres fichiers ont été laissées de côté.",

  experimentalFormat: 'Les fichiers {{format}} sont expérimentaux : certaines machines peuvent les refuser.',
  otherColoursShown:
    "La machine affichera d'autres couleurs de fil après la première. Les points ne changent pas.",
  nearestColoursShown:
    'Les fichiers {{format}} ne connaissent que {{colours, number}} couleurs. La machine affichera donc une autre couleur pour certains fils : {{threads}}. Enfilez quand même les fils du design.',
  fewerNeedles:
    "Les fichiers {{format}} connaissent {{needles}} aiguilles, et ce design a {{has}} fils : la machine s'arrêtera chaque fois qu'une aiguille doit changer de fil.",
  largerThanHoops:
    'Le design est plus grand que le plus grand cadre des fichiers {{format}}, {{width}} × {{height}} mm.',
  farFromMiddle:
    'Le design tient dans le plus grand cadre des fichiers {{format}}, {{width}} × {{height}} mm, mais il est trop loin du centre. Placez-le au centre et enregistrez le fichier à nouveau.',
  liesAcrossHoop:
    'Les machines pour fichiers {{format}} prennent leur cadre de {{width}} × {{height}} mm en hauteur, et le design est en largeur. Si la vôtre en demande un plus grand, faites pivoter le cadre et le design de 90° et exportez à nouveau.',
  noThreadColours: 'Les fichiers {{format}} ne contiennent pas les couleurs de fil.',
  noThreadNames: 'Les fichiers {{format}} ne contiennent pas les noms de fil.',
  noCuts:
    'Les fichiers {{format}} ne contiennent pas de coupes : coupez à la main les fils entre les parties.',
  stopBecomesChange:
    "Les fichiers {{format}} ne contiennent pas d'arrêts : la machine reçoit à la place un changement de fil. Gardez le fil en place. Une autre couleur peut s'afficher avant ou après : enfilez la vôtre.",
  stopsBecomeChanges:
    "Les fichiers {{format}} ne contiennent pas d'arrêts : la machine reçoit à la place {{stops}} changements de fil. Gardez le fil en place. Une autre couleur peut s'afficher avant ou après : enfilez la vôtre.",

  fileMissing: "Le fichier ou son dossier n'existe plus.",
  fileDenied:
    "Le fichier est protégé en écriture, ou vous n'avez pas l'autorisation d'y accéder ou d'accéder à son dossier.",
  fileIsFolder: 'Un dossier porte déjà ce nom.',
  fileBusy: 'Un autre programme utilise le fichier.',
  fileNameTooLong: 'Le nom est trop long.',
  fileNameGarbled:
    "Le nom de ce fichier a été écrit dans un autre jeu de caractères et n'est pas utilisable. Renommez le fichier.",
  fileNameRefused:
    "Le disque n'accepte pas ce nom. Retirez les guillemets, les deux-points et les caractères ? * < > |",
  diskFull: 'Le disque est plein.',
  diskFailed: 'Le disque est défaillant.',
  diskSilent: "Le disque ne répond pas. Il est peut-être en veille, ou n'est plus connecté.",

  tookTooLong: 'Cela a pris trop de temps et a été arrêté.',
  outOfMemory: "Il n'y a pas assez de mémoire pour cela.",
  superseded: 'Remplacé par une demande plus récente.',
  requestUnreadable: 'La demande est illisible.',
  methodUnknown: "L'application ne connaît pas la méthode « {{method}} ».",
  parameterMissing: 'Le paramètre « {{name}} » manque.',
  parameterNotNumber: 'Le paramètre « {{name}} » doit être un nombre.',
  parameterNotPositive: 'Le paramètre « {{name}} » doit être supérieur à 0.',
  parameterNotText: 'Le paramètre « {{name}} » doit être un texte.',
  parameterNotList: 'Le paramètre « {{name}} » doit être une liste.',
  parameterNotRecord: 'Le paramètre « {{name}} » doit être un enregistrement.',
  internal: 'Erreur interne : {{reason}}',
}
