/**
 * Supplies the French wording for converting files, digitizing a folder, exporting designs and
 * printing the info sheet, as constant objects without logic. Double braces mark values filled in
 * at run time, so a placeholder's name must stay exactly as written while the words around it may
 * move. Endings _one and _other form a pair chosen by count in the i18next manner; French takes
 * _one for 0 as well as 1, giving "0 fichier écrit". Where a sentence such as readyToConvert has
 * no noun beside its placeholders, the value must bring its own, as in "Prêt : 3 fichiers, 6
 * fichiers de sortie".
 */
export const convertScreen = {
  subtitle: "Passez d'un format de fichier à un autre.",
  files: 'Fichiers',
  dropHere: 'Déposez ici des fichiers de broderie ou un dossier',
  // formats : quelques extensions
  accepts: 'Accepte {{formats}} et {{more}} autres, y compris des formats en lecture seule.',
  failed: 'Échec',
  hint: 'Sans « Remplacer les fichiers existants », les nouveaux fichiers reçoivent un numéro. Les points restent les mêmes.',
  maximise: 'Agrandir',
  restore: 'Restaurer',
  start: 'Démarrer',
  verifiedByReading: 'vérifié par relecture',
  addFiles: 'Ajouter des fichiers…',
  addFolder: 'Ajouter un dossier…',
  addLeastOneFile: 'Ajoutez au moins un fichier',
  added_one: 'Ajout de {{count, number}} fichier.',
  added_other: 'Ajout de {{count, number}} fichiers.',
  addedFromFolder_one: 'Ajout de {{count, number}} fichier de « {{folder}} ».',
  addedFromFolder_other: 'Ajout de {{count, number}} fichiers de « {{folder}} ».',
  cancelled_one: 'Annulé, {{count, number}} non commencé',
  cancelled_other: 'Annulé, {{count, number}} non commencés',
  chooseDestinationFolder: 'Choisissez un dossier',
  chooseLeastOneOutputFormat: 'Choisissez au moins un format de sortie',
  clear: 'Vider',
  continueConverting: 'Continuer la conversion',
  conversionAlreadyRunning: 'Une conversion est déjà en cours',
  conversionCouldNotStarted: "La conversion n'a pas pu démarrer.",
  convertEmbroideryFiles: 'Convertir des fichiers de broderie',
  convertingVLength: 'Conversion de {{v}} sur {{length}}…',
  destinationFolder: 'Dossier de destination',
  fewerFormats: 'Moins de formats',
  fileCount_one: '{{count, number}} fichier',
  fileCount_other: '{{count, number}} fichiers',
  filesToOutputs: '{{files}} → {{outputs}}',
  filesWritten_one: '{{count, number}} fichier écrit',
  filesWritten_other: '{{count, number}} fichiers écrits',
  folderNotRead: "« {{folder}} » n'a pas pu être lu et est ignoré. {{reason}}",
  includeSubFolders: 'Inclure les sous-dossiers',
  keepFolderStructure: "Garder l'arborescence",
  lengthMoreMachineFormats: '{{length}} autres formats de machine',
  maximiseConverterWindow: 'Agrandir la fenêtre de conversion',
  noEmbroideryFilesFoundFolder: 'Aucun fichier de broderie trouvé dans « {{folder}} ».',
  noFilesSelected: 'Aucun fichier sélectionné',
  noFolderChosen: 'Aucun dossier choisi',
  notMachineFiles: 'Pas pour la machine',
  drawn: {
    png: 'Image',
    svg: 'Lignes de fil',
  },
  nothingIsRunning: "Rien n'est en cours",
  options: 'Options',
  outputCount_one: '{{count, number}} fichier de sortie',
  outputCount_other: '{{count, number}} fichiers de sortie',
  outputFormats: 'Formats de sortie',
  overwriteExistingFiles: 'Remplacer les fichiers existants',
  pause: 'Pause',
  pauseAfterCurrentFileFinishes: 'Mettre en pause après le fichier en cours',
  pausedProcessedLength: 'En pause : {{processed}} sur {{length}}',
  ready: 'Prêt',
  readyToConvert: 'Prêt : {{files}}, {{outputs}}',
  removeList: 'Retirer de la liste',
  restoreConverterWindow: 'Restaurer la fenêtre de conversion',
  resume: 'Reprendre',
  itemsSkipped_one: '{{count, number}} élément laissé de côté (format de broderie non pris en charge).',
  itemsSkipped_other: '{{count, number}} éléments laissés de côté (formats de broderie non pris en charge).',
  sourcecolorsCol: '{{sourceColors}} coul.',
  startConverting: 'Démarrer la conversion',
  stopAfterCurrentFileFinishes: 'Arrêter après le fichier en cours',
  stopConversionBeforeClosing: 'Arrêtez la conversion avant de fermer',
  stopped5000FilesAdd:
    'Arrêté à {{most, number}} fichiers. Ajoutez les sous-dossiers séparément pour le reste.',
  subFolderPerOutputFormat: 'Un sous-dossier par format',
  succeededTotalConverted: '{{succeeded}} sur {{total}} convertis',
  tolocalestringSt: '{{count, number}} pts',
  alreadyInList_one: '{{count, number}} fichier était déjà dans la liste.',
  alreadyInList_other: '{{count, number}} fichiers étaient déjà dans la liste.',
  writtenFormatCannotReadBack: 'écrit (ce format ne peut pas être relu pour vérification)',
}

/**
 * The hint quotes « Illustration SVG » and « Importer » as labels the user will look for, so it
 * has to change whenever those labels do. It also promises that an existing file is kept and the
 * new one numbered; exportDesignScreen.eachFormatOwnFile and exportSetScreen.fileNames promise the
 * same, so a change to that rule touches three sentences. failedFailed needs no plural pair
 * because "en échec" doesn't vary: "1 en échec", "4 en échec".
 */
export const batchScreen = {
  start: 'Numériser tout',
  // size : avec son unité
  hint: "Chaque PNG, JPG, BMP et SVG du dossier d'entrée est numérisé : une image est décalquée, les formes d'un SVG sont utilisées telles quelles, comme avec « Illustration SVG » sous « Importer ». Le plus long côté de chaque design mesure {{size}}. Les résultats sont enregistrés dans le dossier de sortie (un .qndl + un fichier exporté par design). Si un fichier du même nom existe déjà, un numéro est ajouté au lieu de le remplacer. Un journal est conservé dans le dossier des journaux de l'application.",
  processed: '{{processed}} sur {{total}}',
  succeeded_one: '{{succeeded}} fichier réussi sur {{count}}',
  succeeded_other: '{{succeeded}} fichiers réussis sur {{count}}',
  logSaved: 'Journal enregistré dans : {{file}}',
  starting: 'Démarrage…',
  stopping: 'Arrêt en cours…',
  failedFailed: '{{failed}} en échec',
  batchDigitizeFolder: 'Numériser tout un dossier',
  inputFolder: "Dossier d'entrée",
  noFolderSelected: 'Aucun dossier sélectionné',
  outputFolder: 'Dossier de sortie',
  exportFormat: "Format d'exportation",
  designSize: 'Taille des designs',
  longerSideEveryDesignRun: 'Le plus long côté de chaque design',
  chooseInputFolderOutputFolder: "Choisissez d'abord un dossier d'entrée et un dossier de sortie",
  digitizeEveryImageInputFolder:
    "Numériser chaque image du dossier d'entrée et l'écrire dans le dossier de sortie",
}

/**
 * Covers a run that couldn't begin at all, as opposed to single files that fail during a run,
 * which batchScreen.failedFailed counts. The two folders it mentions are the ones batchScreen
 * labels as input and output, hence the advice to check both.
 */
export const batch = {
  batchFailed: "La numérisation n'a pas pu démarrer. Vérifiez les deux dossiers, puis réessayez.",
}

/**
 * The three preflight sentences take finished phrases, not bare numbers: problemCount and
 * warningCount are pluralised separately because one sentence can't follow two counts. Two
 * problems and one warning give "a trouvé 2 problèmes et 1 avertissement"; the <0> marks wrap both
 * phrases in the same element and must survive editing. oneFilePerWhatHooping accepts whatHooping
 * or whatPosition, and "par" without an article suits either. With {{trim}} and {{trim2}} both
 * "logo", the layout sentence announces logo-1, -2 and logo-hooping-guide.pdf. machineWaits has
 * two equal texts since "fois" is invariable, yet each ending is still looked up by its own key.
 */
export const exportDesignScreen = {
  browse: 'Parcourir…',
  export: 'Exporter',
  designFile: 'Design Quendle Studio',
  realisticPicture: 'Image réaliste',
  eachFormatOwnFile:
    'Chaque format choisi est écrit dans son propre fichier (par ex. logo.pes, logo.dst). Si un fichier du même nom existe déjà, un numéro est ajouté au lieu de le remplacer.',
  objectsMissing_one:
    "{{count}} objet n'a pas pu être brodé et manque dans les fichiers de broderie. Voyez le contrôle préalable.",
  objectsMissing_other:
    "{{count}} objets n'ont pas pu être brodés et manquent dans les fichiers de broderie. Voyez le contrôle préalable.",
  alsoInclude: 'Inclure aussi',
  baseFilename: 'Nom de base',
  machineWaits_one: 'La machine attend {{count}} fois',
  machineWaits_other: 'La machine attend {{count}} fois',
  waitsForThreads: 'Les autres fois, pour changer de fil',
  checkingTheDesign: 'Vérification du design…',
  preflightFoundNothing: "Le contrôle préalable n'a trouvé aucun problème. Ce design devrait bien se broder.",
  preflightFoundBoth:
    'Le contrôle préalable a trouvé <0>{{problems}}</0> et <0>{{warnings}}</0>. Vous pouvez tout de même exporter.',
  preflightFoundProblems:
    'Le contrôle préalable a trouvé <0>{{problems}}</0>. Vous pouvez tout de même exporter.',
  preflightFoundWarnings:
    'Le contrôle préalable a trouvé <0>{{warnings}}</0>. Vous pouvez tout de même exporter.',
  problemCount_one: '{{count}} problème',
  problemCount_other: '{{count}} problèmes',
  warningCount_one: '{{count}} avertissement',
  warningCount_other: '{{count}} avertissements',
  design: 'design',
  designLaidOutSummaryEach2:
    "Le design est réparti en {{summary}} : chaque format de machine est écrit en {{trim}}-1, -2 … dans l'ordre de broderie, avec {{trim2}}-hooping-guide.pdf à côté.",
  designLaidOutSummaryOff:
    'Le design est réparti en {{summary}} : désactivé, chaque format de machine contient tout le design en un seul fichier.',
  exportAnyway: 'Exporter quand même',
  exportDesign: 'Exporter le design',
  exporting: 'Exportation…',
  formats: 'Formats',
  hoopings: 'Mises en cadre',
  noFormatsWereWrittenSuccessfully: "Aucun format n'a pu être écrit. Voyez les erreurs ci-dessous.",
  oneFilePerWhatHooping: 'Un fichier par {{what}}, avec un guide de mise en cadre',
  whatHooping: 'mise en cadre',
  whatPosition: 'position',
}

/**
 * Sizes here are millimetres along the longer side, which sizesMmLargerDimension spells out for
 * the input. Resizing changes the shapes and makes the stitches anew at the same density, so a
 * larger file holds more stitches, not wider spacing; eachSizeAnew has to keep saying so. File
 * names join the name and size with an underscore: "logo" with 80 and 100 reads logo_80.pes,
 * logo_100.pes. objectsMissing speaks of one size and has no closing full stop, unlike the longer
 * sentence under the same key in exportDesignScreen.
 */
export const exportSetScreen = {
  eachSizeAnew:
    'Exporte le design actuel une fois pour chaque taille ci-dessous, en <0>.pes</0>, de sorte que son <0>plus long côté</0> corresponde à la taille voulue. La densité est la même à toutes les tailles (les formes changent de taille ; les points sont recréés avec la même densité).',
  currentLongerSide: 'Plus long côté du design actuel : <0>{{side}}</0> ({{label}}).',
  sizeMm: 'Taille {{number}}',
  fileNames:
    "Les fichiers s'appellent <0>{{name}}_{{first}}.pes</0>, <0>{{name}}_{{second}}.pes</0>, … Si un fichier du même nom existe déjà, un numéro est ajouté au lieu de le remplacer.",
  objectsMissing_one: "{{count}} objet n'a pas pu être brodé à cette taille et manque",
  objectsMissing_other: "{{count}} objets n'ont pas pu être brodés à cette taille et manquent",
  addSize: '+ Ajouter une taille',
  exportAsSet: 'Exporter en plusieurs tailles',
  exportSizes_one: 'Exporter {{count}} taille',
  exportSizes_other: 'Exporter {{count}} tailles',
  noSizesWereExportedSee: "Aucune taille n'a été exportée. Voyez les erreurs de chacune ci-dessous.",
  removeThisSize: 'Retirer cette taille',
  saveAsDefault: 'Retenir ces tailles',
  savedAsDefault: 'Gardé par défaut',
  sizesMmLargerDimension: 'Tailles (mm, plus long côté)',
}

/**
 * In blankVBusinessName the angle brackets are text for the user to read, standing around the
 * words for the business name. They aren't a numbered mark like <0> elsewhere, so this string must
 * be shown as plain text; a markup parser could take them for a tag. The hint promises that
 * contact details are kept for next time, while addDesignSNotesAfter says its choice is saved with
 * the design: two different lifetimes. unprintedLetters lists the characters that come out as "?",
 * so {{chars}} should hold the characters themselves, not their number.
 */
export const exportPdfScreen = {
  addDesignSNotesAfter:
    'Ajouter les notes du design après le tableau des couleurs. Enregistré avec le design.',
  blankVBusinessName: "Vide = « © {{v}} <nom de l'entreprise> »",
  businessName: "Nom de l'entreprise",
  chooseImage: 'Choisir une image…',
  copyrightLine: 'Ligne de copyright',
  designHasNoNotes: "Ce design n'a pas de notes.",
  eGYourEmbroideryCo: 'par ex. Votre atelier de broderie',
  exportDesignInfoPDF: 'Exporter la fiche technique (PDF)',
  exportPDF: 'Exporter le PDF',
  hint: 'Crée une fiche technique professionnelle : les données du design, des aperçus « Aplats », « Points » et « Réaliste » (pris automatiquement sur le plan de travail) et le tableau complet des couleurs et des fils, suivi des notes du design si vous les activez ci-dessous. Vos coordonnées sont gardées pour la prochaine fois.',
  logo: 'Logo',
  logoPreview: 'Aperçu du logo',
  pdf: '.pdf',
  printPDF: 'Imprimer dans ce PDF',
  remove: 'Retirer',
  slice: '{{slice}}…',
  unprintedLetters: 'Imprimés « ? », car aucune police de cet ordinateur ne les a : {{chars}}',
  websiteContact: 'Site web / contact',
  websiteExample: 'www.exemple.fr · bonjour@exemple.fr',
  writeSome: 'En écrire…',
}

/**
 * These texts tell the user that closing with Esc keeps what was typed and that notes travel
 * inside the .qndl file. Both are promises about behaviour, so a closing path that discarded text
 * would make them untrue. includeTheseNotesDesignInfo places the notes after the colour table, in
 * agreement with exportPdfScreen.addDesignSNotesAfter; moving them in the PDF means editing both.
 */
export const designNotesBox = {
  anythingRememberAboutDesignCustomer:
    'Tout ce dont vous voulez vous souvenir pour ce design. Le client, le vêtement, les fils à changer, le stabilisateur…',
  closeEscNotesKept: 'Fermer (Esc). Les notes sont conservées.',
  designNotes: 'Notes du design',
  includeTheseNotesDesignInfo:
    'Inclure ces notes dans la fiche technique (PDF), après le tableau des couleurs',
  printDesignInfoPDF: 'Imprimer dans la fiche technique (PDF)',
  savedDesignQndlFile: 'Enregistrées avec ce design, dans son fichier .qndl.',
}

/**
 * The keys name the technical cause, whereas the texts tell the user the result. A missing 2D
 * canvas context becomes "the pictures couldn't be drawn", and a picture that can't be decoded has
 * its own message, so the two failures can still be told apart. Neither ends with a full stop,
 * which matters if another sentence is placed after it.
 */
export const dataUrlToJpegBytes = {
  canvas2DContextUnavailable: "Les images n'ont pas pu être dessinées",
  couldNotDecodeImage: "L'image n'a pas pu être décodée",
}
