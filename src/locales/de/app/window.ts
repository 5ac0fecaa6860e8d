/**
 * Provides the German text of the main window: messages for failed or finished actions, preview
 * modes, tab commands, notices, the dialogs for new and imported designs, and the side panel.
 * Failure messages mostly pair what went wrong with a next step, and slots such as error or v
 * carry details from the caller. The size warnings compare two figures, for example placed at 8 mm
 * but sure to sew cleanly only from 10 mm. The window names at the end of this object complete a
 * sentence begun elsewhere, so they start with a lower-case article and need an accusative form.
 */
export const app = {
  learningGuides: 'Anleitungen',
  openTitleGuideYourBrowser: 'Die Anleitung „{{title}}“ in Ihrem Browser öffnen?',
  openLearningGuidesYourBrowser: 'Die Anleitungen in Ihrem Browser öffnen?',
  pageOpensQuendlestudioComApp:
    'Die Seite öffnet sich auf der Website von Quendle Studio. Die App bleibt offen.',
  openGuide: 'Anleitung öffnen',
  stayHere: 'Hierbleiben',
  noFontCouldFoundSew:
    'Es wurde keine Schriftart gefunden, um dieses Wort zu sticken. Wählen Sie im Textfenster eine aus.',
  wordCouldNotSewnV: 'Das Wort konnte nicht gestickt werden: {{v}}',
  placedToFixedMmSmallestClean:
    'Mit {{toFixed}} mm platziert. Erst ab {{v}} mm wird es sicher sauber gestickt.',
  placedToFixedMm: 'Mit {{toFixed}} mm platziert: Noch kleiner wird es nicht sauber gestickt.',
  pickedSourceObjectGonePick:
    'Das Objekt, dessen Stil Sie übernommen haben, gibt es nicht mehr. Wählen Sie ein anderes.',
  paintStyle: 'Stil übertragen',
  hoopCouldNotSet: 'Der Stickrahmen konnte nicht geändert werden. Versuchen Sie es noch einmal.',
  monogramCouldNotPutInto:
    'Das Monogramm konnte nicht in das Design gesetzt werden. Versuchen Sie es noch einmal.',
  noFontCouldFoundLettering:
    'Für diesen Schriftzug wurde keine Schriftart gefunden. Wählen Sie im Textfenster eine aus.',
  letteringCouldNotFollowLine: 'Der Schriftzug konnte der Linie nicht folgen: {{v}}',
  solid: 'Flächen',
  solidPreviewColourRegionsAs: 'Flächen: die Farbbereiche, wie sie gezeichnet sind',
  stitch: 'Stiche',
  stitchPreviewEveryStitchUnderlay: 'Stiche: jeder Stich, einschließlich Unterlage',
  realistic: 'Realistisch',
  realisticPreviewThreadRenderingFabric: 'Realistisch: Garn auf Stoff',
  capturingLabelView: 'Die Ansicht „{{label}}“ wird aufgenommen…',
  stitchGenerationTimedOutTry:
    'Die Stiche haben zu lange gebraucht. Warten Sie, bis das Design seine Stiche hat, und versuchen Sie es dann noch einmal.',
  buildingPDF: 'Das PDF wird erstellt…',
  untitledDesign: 'Unbenanntes Design',
  widthHeightMm: '{{width}} × {{height}} mm',
  saving: 'Wird gespeichert…',
  pdfExportFailed:
    'Das PDF konnte nicht geschrieben werden. Wählen Sie einen anderen Ordner und versuchen Sie es noch einmal.',
  canvasNotReady: 'Die Arbeitsfläche ist noch nicht bereit. Versuchen Sie es gleich noch einmal.',
  stitchGenerationTimedOut:
    'Die Stiche haben zu lange gebraucht, daher wurde kein Bild aufgenommen. Warten Sie, bis das Design seine Stiche hat, und versuchen Sie es dann noch einmal.',
  canvasCaptureFailed:
    'Das Bild der Arbeitsfläche konnte nicht aufgenommen werden. Versuchen Sie es noch einmal.',
  pngWriteFailed:
    'Das PNG-Bild konnte nicht geschrieben werden. Wählen Sie einen anderen Ordner und versuchen Sie es noch einmal.',
  closeOthers: 'Andere schließen',
  closeAll: 'Alle schließen',
  rename: 'Umbenennen',
  duplicateNewTab: 'In neuem Tab duplizieren',
  mergeDesignsIntoOne: 'Designs zusammenführen…',
  blankDesign: 'Leeres Design',
  layoutCouldNotPutInto:
    'Das Layout konnte nicht in das Design übernommen werden. Versuchen Sie es noch einmal.',
  sewnVFrameNowArea: 'Wird in {{v}} gestickt. Der Rahmen ist jetzt die Fläche, die sie abdecken.',
  laidOutVDigitizeInto: 'Auf {{v}} verteilt. Zeichnen Sie das Design hinein.',
  layoutCouldNotTakenOff: 'Das Layout konnte nicht entfernt werden. Versuchen Sie es noch einmal.',
  sewnOneHoopAgainFrame: 'Wird wieder in einem Stickrahmen gestickt, mit dem früheren Rahmen.',
  editStitchesFailed: 'Die Stiche konnten nicht zum Bearbeiten geöffnet werden.',
  rebuildDesignFailed: 'Das Design konnte aus dieser Datei nicht neu aufgebaut werden.',
  notDone: 'Nicht ausgeführt',
  canvas: 'Arbeitsfläche',
  lettering: 'Schriftzug',
  placement: 'Platzierung',
  resizedSmall: 'Klein geworden',
  vCouldNotRunError: '{{v}} konnte nicht ausgeführt werden: {{error}}',
  // Diese stehen hinter „Beenden Sie zuerst:“.
  theImportScreen: 'das Importfenster',
  exportDesignScreen: 'das Fenster „Design exportieren“',
  exportAsSetScreen: 'das Fenster „In mehreren Größen exportieren“',
  designInfoPDFScreen: 'das Fenster für die Designinfo (PDF)',
  rebuildDesignSCheck: 'die Prüfung des neu aufgebauten Designs',
  embroideryFileSQuestion: 'die Frage zur Stickdatei',
  theUngroupQuestion: 'die Frage zum Aufheben der Gruppierung',
  multiHoopScreen: 'das Fenster „Design aufteilen“',
  theMonogramScreen: 'das Fenster „Monogramm“',
  photoStitchScreen: 'das Fenster „Fotostickerei“',
}

/**
 * Shown when drawing fails, so the wording puts the safety of the designs ahead of the remedy. The
 * canvas can recover with the next edit, whereas the window needs a reload. The slot key.undo is a
 * dotted path: the caller passes an object named key that holds the shortcut letter, and „Strg“ is
 * the German name of the Ctrl key.
 */
export const undrawn = {
  window: 'Quendle Studio konnte sein Fenster nicht zeichnen',
  designsSafe:
    'Ihre Designs sind sicher, mit allen Änderungen. Laden Sie das Fenster neu, um damit weiterzuarbeiten.',
  canvas:
    'Die Arbeitsfläche konnte nicht gezeichnet werden ({{cause}}). Bei der nächsten Bearbeitung ist sie wieder da. Oder drücken Sie Strg+{{key.undo}}.',
}

/**
 * Covers a part that is fetched when needed, in its waiting and failed states. Trying again comes
 * first and reloading the window is the fallback, the same order as in the explanation.
 */
export const loadedLater = {
  loading: 'Wird geladen…',
  couldNotLoad: 'Das konnte nicht geladen werden',
  designsAreSafe:
    'Ihre Designs sind sicher. Versuchen Sie es noch einmal; wenn das nicht hilft, laden Sie das Fenster neu, um mit ihnen weiterzuarbeiten.',
  tryAgain: 'Noch einmal versuchen',
  reloadWindow: 'Fenster neu laden',
}

/**
 * The three states follow one another: stopped with a restart button, then restarting while it
 * comes back. Existing designs are unaffected, but new stitches have to wait.
 */
export const engineNotice = {
  stopped: 'Die Stichberechnung ist stehen geblieben.',
  designsSafe: 'Ihre Designs sind sicher, aber neue Stiche entstehen erst, wenn sie wieder läuft.',
  restart: 'Neu starten',
  restarting: 'Wird neu gestartet…',
}

/**
 * Tells users that they may carry on: later actions are queued behind the running change and are
 * not lost.
 */
export const lateEditNotice = {
  title: 'Eine Änderung ist noch in Arbeit.',
  goOn: 'Was Sie inzwischen tun, wird danach ausgeführt.',
}

/**
 * Two phases of opening the same file; ordering replaces title while the contents are being
 * arranged for sewing.
 */
export const openingNotice = {
  title: '„{{file}}“ wird geöffnet…',
  ordering: '„{{file}}“ wird zum Sticken geordnet…',
}

/**
 * The reason slot stands first and is followed by a new sentence, so the caller must pass a
 * complete sentence with its own full stop. The two cases differ in what is at stake: without
 * recovery copies users must save their designs themselves, while unsaved settings merely last
 * until the application closes.
 */
export const unwrittenNotice = {
  recoveryCopies: 'Ungespeicherte Arbeit ist nicht geschützt.',
  recoveryCopiesReason:
    '{{reason}} Es lassen sich keine Sicherungskopien schreiben: Speichern Sie Ihre Designs selbst.',
  settings: 'Ihre Einstellungen lassen sich nicht speichern.',
  settingsReason: '{{reason}} Sie gelten, bis Sie die Anwendung schließen.',
}

/**
 * Heading and hint for starting a design; the work already open stays in its own tab.
 */
export const newProjectModal = {
  newDesign: 'Neues Design',
  startNewDesignNewTab: 'Ein neues Design in einem neuen Tab beginnen.',
}

/**
 * Each choice is a Label and Blurb pair under one of two headings, one for starting from nothing
 * and one for starting from a file. imageLabel and traceLabel both begin with a picture but differ
 * in the work left to the user: the first turns its colours into objects, the second leaves the
 * tracing to be done by hand.
 */
export const newProjectGroups = {
  createHeading: 'Erstellen',
  blankLabel: 'Leeres Design',
  blankBlurb: 'Ein leerer Stickrahmen zum Zeichnen, Beschriften und Platzieren von Formen.',
  monogramLabel: 'Monogramm',
  monogramBlurb: 'Initialen oder ein Name in einer fertigen Anordnung.',
  fromFileHeading: 'Aus einer Datei',
  imageLabel: 'Ein Bild digitalisieren',
  imageBlurb: 'Aus den Farben eines Bildes werden Objekte zum Sticken.',
  photoStitchLabel: 'Fotostickerei',
  photoStitchBlurb: 'Ein Foto, Reihe für Reihe aus mehreren Garnen gestickt.',
  traceLabel: 'Bild direkt auf die Arbeitsfläche',
  traceBlurb: 'Ein Bild auf die Arbeitsfläche legen und von Hand nachzeichnen.',
  svgLabel: 'SVG-Vektorgrafik',
  svgBlurb: 'Aus den Flächen einer Vektorzeichnung werden Objekte zum Sticken.',
  stitchFileLabel: 'Stickdatei',
  stitchFileBlurb: 'Eine fertige Datei für die Stickmaschine ansehen oder bearbeiten.',
  templateLabel: 'Vorlage',
  templateBlurb: 'Mit einem Design beginnen, das Sie zum Wiederverwenden gespeichert haben.',
}

/**
 * States that an import adds to the open design instead of starting a new one.
 */
export const importChooserModal = {
  import: 'Importieren',
  addCurrentDesign: 'Zum jetzigen Design hinzufügen.',
}

/**
 * Mostly repeats the wording of newProjectGroups, so a change there usually belongs here too.
 * templateBlurb differs on purpose: here the objects of the template join the current design,
 * while there the template becomes the starting point.
 */
export const importChoices = {
  imageDirectLabel: 'Bild direkt auf die Arbeitsfläche',
  imageDirectBlurb: 'Ein Bild auf die Arbeitsfläche legen und von Hand nachzeichnen.',
  photoStitchLabel: 'Fotostickerei',
  photoStitchBlurb: 'Ein Foto, Reihe für Reihe aus mehreren Garnen gestickt.',
  svgLabel: 'SVG-Vektorgrafik',
  svgBlurb: 'Aus den Flächen einer Vektorzeichnung werden Objekte zum Sticken.',
  stitchFileLabel: 'Stickdatei',
  stitchFileBlurb: 'Eine fertige Datei für die Stickmaschine ansehen oder bearbeiten.',
  templateLabel: 'Vorlage',
  templateBlurb: 'Die Objekte eines Designs hinzufügen, das Sie zum Wiederverwenden gespeichert haben.',
  monogramLabel: 'Monogramm',
  monogramBlurb: 'Initialen oder ein Name in einer fertigen Anordnung.',
}

/**
 * Offers three ways to treat a stitch file: view it, edit its stitches, or rebuild it as shapes.
 * Escape counts as viewing because that choice adds nothing to the design and leaves the other two
 * available. Editing keeps the imported stitches and suits changes up to about ±10 %; rebuilding
 * creates them anew at the right density, so it suits larger changes but gives a rendition to
 * compare with the original. Stitch counts use number formatting, so 12345 appears as 12.345.
 */
export const stitchFileChoiceModal = {
  stitches_one: '{{count, number}} Stich',
  stitches_other: '{{count, number}} Stiche',
  colours_one: '{{count}} Farbe',
  colours_other: '{{count}} Farben',
  size: '{{width}}×{{height}} mm',
  escIsView: 'Esc oder ein Klick daneben wirkt wie „Design ansehen“.',
  bringAsEditableStitchObjects: 'Als bearbeitbare Stichobjekte übernehmen.',
  editStitches: 'Stiche bearbeiten',
  everyStitchKeptExactlyAs:
    'Jeder Stich bleibt genau wie importiert, ein unverändertes Design wird also Stich für Stich wieder exportiert. Am besten zum Umfärben, Umordnen, Löschen von Objekten und für kleine Größenänderungen (etwa ±10 %).',
  lookPlayStitchesBack: 'Ansehen und die Stiche abspielen.',
  nothingAddedYourDocumentYou:
    'Ihrem Design wird nichts hinzugefügt. Eines der beiden anderen können Sie auch danach noch wählen, in der Leiste unten auf der Arbeitsfläche.',
  rebuildDesign: 'Design neu aufbauen',
  reconstructAsNativeShapesReal: 'Aus den Stichen wieder Formen machen, die sich frei bearbeiten lassen.',
  renditionNotCopyYouGet:
    'Eine Nachbildung, keine Kopie. Bevor Sie sie annehmen, vergleichen Sie sie mit dem Original. Am besten für große Größenänderungen und freies Bearbeiten: Die Stiche entstehen in jeder Größe neu, mit der richtigen Dichte.',
  truncated: 'gekürzt',
  viewDesign: 'Design ansehen',
  whatWouldYouLikeDo: 'Was möchten Sie mit diesem Design tun?',
  whatWouldYouLikeDo2: 'Was möchten Sie damit tun?',
}

/**
 * standInColours warns that the displayed colours tell the threads apart and say nothing about the
 * real ones, since the file names none.
 */
export const stitchFileBar = {
  viewing: '{{fileName}} wird angesehen',
  standInColours: 'Die Datei enthält keine Garnfarben; diese hier unterscheiden nur die Garne.',
}

/**
 * noSelection and noSelection2 differ only in the capital letter: one can open a line, the other
 * can stand inside a sentence.
 */
export const toolPanel = {
  fillType: 'Stichart',
  noSelection: 'Keine Auswahl',
  noSelection2: 'keine Auswahl',
  properties: 'Eigenschaften',
  wholeDesign: 'Datei und Bibliothek',
  shapeAttributes: 'Eigenschaften der Form',
  transform: 'Größe & Lage',
  nSelected: '{{n}} ausgewählt',
  nObjects: '{{n}} Objekte',
}

/**
 * Shortcut letters come from the key object, so a changed shortcut needs no edit here, while
 * „Strg“ and „Umschalt“ are fixed text. The export hints separate one stitch file from several
 * formats at once. The theme hint quotes a settings path that has to match the names used in the
 * settings.
 */
export const toolPanelFileRow = {
  designNotes: 'Design-Notizen',
  designNotesSavedQndl: 'Design-Notizen (in der .qndl-Datei gespeichert)',
  exportAsOneEmbroideryFile: 'Exportieren als…: eine Stickdatei (Strg+{{key.export}})',
  exportDesignInfoPDFPrintable: 'Designinfo als PDF exportieren: ein Datenblatt zum Drucken',
  exportDesignQndlSeveralFormats: 'Design exportieren…: .qndl + mehrere Formate auf einmal',
  exportPNGCanvasScreenshot: 'PNG exportieren: ein Screenshot der Arbeitsfläche',
  saveAsCtrlShiftS: 'Speichern unter… (Strg+Umschalt+{{key.save}})',
  saveCtrlS: 'Speichern (Strg+{{key.save}})',
  switchVAllThemesApp: 'Zu „{{v}}“ wechseln (alle Farbschemas: „App-Einstellungen“ › „Darstellung“)',
}

/**
 * Short captions for the library row; keep them brief, as they are labels and not explanations.
 */
export const toolPanelLibraryRow = {
  convert: 'Konvertieren',
  import: 'Importieren',
  library: 'Bibliothek',
}

/**
 * Two versions of the navigation hint exist because scrolling means different things: with a mouse
 * wheel it zooms, with two fingers on a touchpad it moves the view.
 */
export const statusBar = {
  cornerKeepsProportions: 'Mit Umschalt bleiben die Proportionen erhalten',
  scrollZoomSpaceDragMiddle:
    'Scrollen zoomt · Leertaste oder mittlere Maustaste + Ziehen verschiebt die Ansicht',
  twoFingerScrollPanPinch:
    'Mit zwei Fingern scrollen verschiebt die Ansicht · Spreizen zoomt · auch Leertaste + Ziehen verschiebt sie',
}

/**
 * Adds just the unit; rounding and the choice between B, KB and MB are up to the caller.
 */
export const formatBytes = {
  vB: '{{v}} B',
  vKB: '{{v}} KB',
  vMB: '{{v}} MB',
}
