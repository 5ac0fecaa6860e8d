/**
 * Supplies the German wording for converting stitch files, digitizing a whole folder, exporting a
 * design, and its notes and PDF sheet. It is plain data in i18next syntax: a caller looks up a key
 * and passes values for the {{…}} slots, so keys and slot names must match what callers use, and
 * only the text may change freely. A count picks the ending: 1 takes _one, while 0, 2 and up take
 * _other. Phrases with two counts are joined from finished parts: 3 files and 6 outputs give "3
 * Dateien" and "6 Ausgabedateien", which readyToConvert turns into "Bereit: 3 Dateien, 6
 * Ausgabedateien".
 */
export const convertScreen = {
  subtitle: 'Dateien in andere Formate umwandeln.',
  files: 'Dateien',
  dropHere: 'Stickdateien oder einen Ordner hier ablegen',
  accepts:
    'Nimmt {{formats}} und {{more}} weitere Formate an, auch solche, in die sich nicht konvertieren lässt.',
  failed: 'Fehlgeschlagen',
  hint: 'Ohne Überschreiben erhalten neue Dateien eine Nummer. Die Stiche werden umgewandelt, nicht neu digitalisiert.',
  maximise: 'Maximieren',
  restore: 'Wiederherstellen',
  start: 'Starten',
  verifiedByReading: 'durch erneutes Lesen geprüft',
  addFiles: 'Dateien hinzufügen…',
  addFolder: 'Ordner hinzufügen…',
  addLeastOneFile: 'Fügen Sie mindestens eine Datei hinzu',
  added_one: '{{count, number}} Datei hinzugefügt.',
  added_other: '{{count, number}} Dateien hinzugefügt.',
  addedFromFolder_one: '{{count, number}} Datei aus „{{folder}}“ hinzugefügt.',
  addedFromFolder_other: '{{count, number}} Dateien aus „{{folder}}“ hinzugefügt.',
  cancelled_one: 'Abgebrochen, {{count, number}} nicht begonnen',
  cancelled_other: 'Abgebrochen, {{count, number}} nicht begonnen',
  chooseDestinationFolder: 'Wählen Sie einen Ordner',
  chooseLeastOneOutputFormat: 'Wählen Sie mindestens ein Ausgabeformat',
  clear: 'Liste leeren',
  continueConverting: 'Weiter konvertieren',
  conversionAlreadyRunning: 'Es wird bereits konvertiert',
  conversionCouldNotStarted: 'Das Konvertieren konnte nicht gestartet werden.',
  convertEmbroideryFiles: 'Stickdateien konvertieren',
  convertingVLength: 'Datei {{v}} von {{length}} wird konvertiert…',
  destinationFolder: 'Zielordner',
  fewerFormats: 'Weniger Formate',
  fileCount_one: '{{count, number}} Datei',
  fileCount_other: '{{count, number}} Dateien',
  filesToOutputs: '{{files}} → {{outputs}}',
  filesWritten_one: '{{count, number}} Datei geschrieben',
  filesWritten_other: '{{count, number}} Dateien geschrieben',
  folderNotRead: '„{{folder}}“ kann nicht gelesen werden und bleibt außen vor. {{reason}}',
  includeSubFolders: 'Mit Unterordnern',
  keepFolderStructure: 'Ordnerstruktur beibehalten',
  lengthMoreMachineFormats: '{{length}} weitere Maschinenformate',
  maximiseConverterWindow: 'Konvertierfenster maximieren',
  noEmbroideryFilesFoundFolder: 'In „{{folder}}“ wurden keine Stickdateien gefunden.',
  noFilesSelected: 'Keine Dateien ausgewählt',
  noFolderChosen: 'Kein Ordner gewählt',
  notMachineFiles: 'Nicht für die Maschine',
  drawn: {
    png: 'Bild',
    svg: 'Fadenlinien',
  },
  nothingIsRunning: 'Es läuft nichts',
  options: 'Optionen',
  outputCount_one: '{{count, number}} Ausgabedatei',
  outputCount_other: '{{count, number}} Ausgabedateien',
  outputFormats: 'Ausgabeformate',
  overwriteExistingFiles: 'Vorhandene Dateien überschreiben',
  pause: 'Pause',
  pauseAfterCurrentFileFinishes: 'Nach der jetzigen Datei pausieren',
  pausedProcessedLength: 'Pause: {{processed}} von {{length}}',
  ready: 'Bereit',
  readyToConvert: 'Bereit: {{files}}, {{outputs}}',
  removeList: 'Aus der Liste entfernen',
  restoreConverterWindow: 'Konvertierfenster wiederherstellen',
  resume: 'Fortsetzen',
  itemsSkipped_one: '{{count, number}} Eintrag übersprungen (kein unterstütztes Stickformat).',
  itemsSkipped_other: '{{count, number}} Einträge übersprungen (kein unterstütztes Stickformat).',
  sourcecolorsCol: 'Farben: {{sourceColors}}',
  startConverting: 'Konvertieren starten',
  stopAfterCurrentFileFinishes: 'Nach der jetzigen Datei anhalten',
  stopConversionBeforeClosing: 'Halten Sie das Konvertieren an, bevor Sie schließen',
  stopped5000FilesAdd:
    'Bei {{most, number}} Dateien angehalten. Fügen Sie die übrigen Unterordner einzeln hinzu.',
  subFolderPerOutputFormat: 'Ein Unterordner je Ausgabeformat',
  succeededTotalConverted: '{{succeeded}} von {{total}} konvertiert',
  tolocalestringSt: '{{count, number}} Stiche',
  alreadyInList_one: '{{count, number}} Datei stand schon in der Liste.',
  alreadyInList_other: '{{count, number}} Dateien standen schon in der Liste.',
  writtenFormatCannotReadBack: 'geschrieben (dieses Format lässt sich zur Prüfung nicht zurücklesen)',
}

/**
 * In succeeded, count is the total and not the number of successes, because the noun follows the
 * total: 1 success out of 10 reads "1 von 10 Dateien erfolgreich", and only a total of 1 gives
 * "Datei". The size slot in hint must bring its own unit, since the sentence adds none after it.
 * That hint also promises the accepted file types, numbered names instead of overwriting, and
 * where the log lies, so a change to any of these in the batch run has to be repeated here.
 */
export const batchScreen = {
  start: 'Digitalisieren starten',
  hint: 'Alle PNG-, JPG-, BMP- und SVG-Dateien im Eingabeordner werden digitalisiert: Ein Bild wird nachgezeichnet, die Formen einer SVG-Datei werden so verwendet, wie sie sind, genau wie bei „SVG-Vektorgrafik“ unter „Importieren“. Jedes Design wird so skaliert, dass seine längere Seite {{size}} misst. Die Ergebnisse kommen in den Ausgabeordner (eine .qndl- und eine Exportdatei je Design). Vorhandene Dateien werden nicht überschrieben, neue erhalten eine Nummer. Ein Protokoll liegt im Protokollordner der App.',
  processed: '{{processed}} von {{total}}',
  succeeded_one: '{{succeeded}} von {{count}} Datei erfolgreich',
  succeeded_other: '{{succeeded}} von {{count}} Dateien erfolgreich',
  logSaved: 'Protokoll gespeichert unter: {{file}}',
  starting: 'Wird gestartet…',
  stopping: 'Wird angehalten…',
  failedFailed: '{{failed}} fehlgeschlagen',
  batchDigitizeFolder: 'Ordner stapelweise digitalisieren',
  inputFolder: 'Eingabeordner',
  noFolderSelected: 'Kein Ordner ausgewählt',
  outputFolder: 'Ausgabeordner',
  exportFormat: 'Exportformat',
  designSize: 'Größe der Designs',
  longerSideEveryDesignRun: 'Die längere Seite aller Designs in diesem Durchgang',
  chooseInputFolderOutputFolder: 'Wählen Sie zuerst einen Eingabe- und einen Ausgabeordner',
  digitizeEveryImageInputFolder:
    'Alle Bilder im Eingabeordner digitalisieren und in den Ausgabeordner schreiben',
}

/**
 * Covers a run that never began, as opposed to failedFailed in batchScreen, which reports a number
 * of failures. There is no slot for a reason, so an error detail passed along would not show; the
 * text sends the user to the two folders instead.
 */
export const batch = {
  batchFailed:
    'Die Stapelverarbeitung konnte nicht gestartet werden. Prüfen Sie beide Ordner und versuchen Sie es noch einmal.',
}

/**
 * The preflight sentences contain no noun for their findings, so problems and warnings must arrive
 * as whole phrases such as "1 Problem" or "3 Warnungen", which problemCount and warningCount
 * provide. Three versions exist so that a zero count is never spelled out beside the other. Both
 * <0> markers in preflightFoundBoth carry the same index and so get the same element. The two
 * machineWaits forms read alike but both stay, because the lookup goes by ending. In the hooping
 * text, trim and trim2 are the file name stem: "logo" gives logo-1, -2 … and
 * logo-hooping-guide.pdf.
 */
export const exportDesignScreen = {
  browse: 'Durchsuchen…',
  export: 'Exportieren',
  designFile: 'Quendle-Studio-Design',
  realisticPicture: 'Realistisches Bild',
  eachFormatOwnFile:
    'Jedes ausgewählte Format kommt in eine eigene Datei (z. B. logo.pes, logo.dst). Vorhandene Dateien werden nicht überschrieben, neue erhalten eine Nummer.',
  objectsMissing_one:
    '{{count}} Objekt konnte nicht gestickt werden und fehlt in den Stickdateien. Siehe Stickprüfung.',
  objectsMissing_other:
    '{{count}} Objekte konnten nicht gestickt werden und fehlen in den Stickdateien. Siehe Stickprüfung.',
  alsoInclude: 'Außerdem',
  baseFilename: 'Dateiname',
  machineWaits_one: 'Die Maschine wartet {{count}}-mal',
  machineWaits_other: 'Die Maschine wartet {{count}}-mal',
  waitsForThreads: 'Sonst wartet sie nur auf einen Garnwechsel',
  checkingTheDesign: 'Das Design wird geprüft…',
  preflightFoundNothing:
    'Die Stickprüfung hat keine Probleme gefunden. Dieses Design sollte sich sticken lassen.',
  preflightFoundBoth:
    'Die Stickprüfung hat <0>{{problems}}</0> und <0>{{warnings}}</0> gefunden. Exportieren können Sie trotzdem.',
  preflightFoundProblems:
    'Die Stickprüfung hat <0>{{problems}}</0> gefunden. Exportieren können Sie trotzdem.',
  preflightFoundWarnings:
    'Die Stickprüfung hat <0>{{warnings}}</0> gefunden. Exportieren können Sie trotzdem.',
  problemCount_one: '{{count}} Problem',
  problemCount_other: '{{count}} Probleme',
  warningCount_one: '{{count}} Warnung',
  warningCount_other: '{{count}} Warnungen',
  design: 'Design',
  designLaidOutSummaryEach2:
    'Das Design ist auf {{summary}} verteilt: Jedes Maschinenformat wird in der Stickreihenfolge als {{trim}}-1, -2 … geschrieben, dazu {{trim2}}-hooping-guide.pdf.',
  designLaidOutSummaryOff:
    'Das Design ist auf {{summary}} verteilt: Ausgeschaltet enthält jedes Maschinenformat das ganze Design in einer Datei.',
  exportAnyway: 'Trotzdem exportieren',
  exportDesign: 'Design exportieren',
  exporting: 'Wird exportiert…',
  formats: 'Formate',
  hoopings: 'Einspannungen',
  noFormatsWereWrittenSuccessfully: 'Kein Format konnte geschrieben werden. Die Fehler stehen unten.',
  oneFilePerWhatHooping: 'Eine Datei je {{what}}, mit Einspannanleitung',
  whatHooping: 'Einspannung',
  whatPosition: 'Position',
}

/**
 * The target is the longer side, so proportions hold: a design of 100 × 60 mm set to 50 becomes 50
 * × 30 mm. Stitches are made anew at the same density, which is why an object can be lost at one
 * size and sewn at another, and why objectsMissing speaks of "this size" where exportDesignScreen
 * speaks of the stitch files. The fileNames example needs two sizes: name "logo" with 50 and 80
 * reads logo_50.pes, logo_80.pes.
 */
export const exportSetScreen = {
  eachSizeAnew:
    'Exportiert das Design einmal in jeder Größe unten, jeweils als <0>.pes</0> und so skaliert, dass seine <0>längere Seite</0> der Zielgröße entspricht. Die Stichdichte bleibt in jeder Größe gleich (die Formen werden skaliert, die Stiche neu erzeugt).',
  currentLongerSide: 'Längere Seite des jetzigen Designs: <0>{{side}}</0> ({{label}}).',
  sizeMm: 'Größe {{number}}',
  fileNames:
    'Die Dateien heißen <0>{{name}}_{{first}}.pes</0>, <0>{{name}}_{{second}}.pes</0> usw. Vorhandene Dateien werden nicht überschrieben, neue erhalten eine Nummer.',
  objectsMissing_one: '{{count}} Objekt konnte in dieser Größe nicht gestickt werden und fehlt',
  objectsMissing_other: '{{count}} Objekte konnten in dieser Größe nicht gestickt werden und fehlen',
  addSize: '+ Größe hinzufügen',
  exportAsSet: 'In mehreren Größen exportieren',
  exportSizes_one: '{{count}} Größe exportieren',
  exportSizes_other: '{{count}} Größen exportieren',
  noSizesWereExportedSee: 'Keine Größe wurde exportiert. Die Fehler stehen unten bei jeder Größe.',
  removeThisSize: 'Diese Größe entfernen',
  saveAsDefault: 'Als Standard speichern',
  savedAsDefault: 'Als Standard gespeichert',
  sizesMmLargerDimension: 'Größen (mm, längere Seite)',
}

/**
 * The angle brackets around "Firmenname" are meant to be seen by the user and are not a marker
 * like <0> in the export texts, so this string belongs in a plain lookup and not in one that turns
 * tags into elements. The slice text only adds the ellipsis; the caller has to shorten the value
 * first and should use it only when something was cut off. In unprintedLetters, chars lists the
 * characters that come out as "?" in the PDF. The view names quoted in hint should stay the same
 * as the labels of those views.
 */
export const exportPdfScreen = {
  addDesignSNotesAfter:
    'Druckt die Notizen zum Design nach der Farbtabelle. Wird mit dem Design gespeichert.',
  blankVBusinessName: 'Leer = „© {{v}} <Firmenname>“',
  businessName: 'Firmenname',
  chooseImage: 'Bild auswählen…',
  copyrightLine: 'Copyright-Zeile',
  designHasNoNotes: 'Dieses Design hat keine Notizen.',
  eGYourEmbroideryCo: 'z. B. Ihre Stickerei GmbH',
  exportDesignInfoPDF: 'Designinfo als PDF exportieren',
  exportPDF: 'PDF exportieren',
  hint: 'Erstellt ein professionelles Datenblatt: Angaben zum Design, Vorschauen in „Flächen“, „Stiche“ und „Realistisch“ (automatisch von der Arbeitsfläche aufgenommen) und die vollständige Farb- und Garntabelle, dazu die Notizen zum Design, wenn sie unten eingeschaltet sind. Ihre Firmenangaben bleiben für das nächste Mal gespeichert.',
  logo: 'Logo',
  logoPreview: 'Vorschau des Logos',
  pdf: '.pdf',
  printPDF: 'In diesem PDF drucken',
  remove: 'Entfernen',
  slice: '{{slice}}…',
  unprintedLetters: 'Als „?“ gedruckt, weil keine Schriftart auf diesem Computer sie hat: {{chars}}',
  websiteContact: 'Website / Kontakt',
  websiteExample: 'www.example.com · hallo@example.com',
  writeSome: 'Notizen schreiben…',
}

/**
 * Closing is described as keeping the notes, so Esc must not act as a cancel that drops what was
 * typed. The print option has a short label and a longer explanation; both speak of the same
 * choice that exportPdfScreen offers as "In diesem PDF drucken", and the place named, after the
 * colour table, has to agree in both groups.
 */
export const designNotesBox = {
  anythingRememberAboutDesignCustomer:
    'Was Sie sich zu diesem Design merken möchten: Kundin oder Kunde, das Kleidungsstück, Garne zum Wechseln, das Vlies…',
  closeEscNotesKept: 'Schließen (Esc). Die Notizen bleiben erhalten.',
  designNotes: 'Design-Notizen',
  includeTheseNotesDesignInfo: 'Diese Notizen in der Designinfo (PDF) nach der Farbtabelle drucken',
  printDesignInfoPDF: 'In der Designinfo (PDF) drucken',
  savedDesignQndlFile: 'Wird mit diesem Design in seiner .qndl-Datei gespeichert.',
}

/**
 * Two different steps can fail here: getting a 2D drawing context, which concerns pictures in
 * general and is worded in the plural, and decoding one particular picture, worded in the
 * singular. The keys name the technical cause while the text shown stays free of it.
 */
export const dataUrlToJpegBytes = {
  canvas2DContextUnavailable: 'Die Bilder konnten nicht gezeichnet werden',
  couldNotDecodeImage: 'Das Bild konnte nicht gelesen werden',
}
