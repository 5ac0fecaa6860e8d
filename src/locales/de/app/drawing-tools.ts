/**
 * Provides the German wording for the drawing tools: their names, tips and options, the reasons
 * why a tool did nothing, and the choice of stitch and thread for the next object. The exported
 * objects hold strings only, which a lookup finds by key and fills with values. Many texts quote a
 * tool, a button or a menu entry by its German name, so renaming one means searching the other
 * objects for it too. Keys, placeholders and signs such as →, › and · have to match the English
 * catalogue; the tests in src/locales/check compare them.
 */
export const canvasDock = {
  allTips: 'Alle Tipps',
  appliqueToolTip:
    'Applikation ({{keys}}). Zeichnen Sie den Umriss des Stoffstücks; Positionierlinie, Stopp, Heftnaht und Deckstich entstehen von selbst',
  areaBlock: 'Fläche → Form',
  basicShapesPickShapeThen:
    'Grundformen. Wählen Sie eine Form und ziehen Sie dann auf der Arbeitsfläche, um sie zu platzieren.',
  basicShapesPlacingLabelClick:
    'Grundformen. {{label}} wird platziert; klicken Sie für die {{others, number}} anderen',
  clickObjectMakes: '„Fläche nachzeichnen“ macht',
  cornerRadiusMm: 'Eckenradius, mm',
  cornersRadiusMmHeldHalf:
    'Der Radius der Ecken in mm: höchstens die Hälfte der kürzeren Seite, dann werden die Enden rund',
  ctrlClickPlacesNodeExactly:
    'Strg+Klick setzt einen Knoten genau dorthin, wo Sie klicken · „Rückgängig“ nimmt einen ganzen Klick zurück',
  dragDockToolbarAnotherEdge:
    'Ziehen Sie die Symbolleiste an eine andere Kante der Arbeitsfläche · ein Doppelklick bringt sie wieder nach oben',
  drawEditTools: 'Werkzeuge zum Zeichnen und Bearbeiten',
  eachObjectTakesThreadNearest:
    'Ein: Jedes Objekt nimmt das Garn, das der angeklickten Farbe am nächsten kommt. Aus: das Garn für „Nächstes Objekt“',
  eitherKey: '{{keys}} oder {{other}}',
  fewerTips: 'Weniger Tipps',
  griptipArrowKeysPickEdge: '{{gripTip}} (Pfeiltasten wählen die Kante)',
  hideToolTips: 'Werkzeug-Tipps ausblenden',
  hideToolTipsToolS:
    'Die Werkzeug-Tipps ausblenden. Die Optionen eines Werkzeugs bleiben hier; wieder einblenden unter „Ansicht“ oder „App-Einstellungen“ › „Allgemein“.',
  howDifferentColourMayStill:
    'Wie stark eine Farbe abweichen darf und noch zur angeklickten Fläche zählt (ΔE)',
  needsArtworkTraceTRACEIMPORT: 'Braucht ein Bild zum Nachzeichnen. {{TRACE_IMPORT_PATH}}',
  outlineFollowsTracingArtworkS:
    'Die Kontur folgt zwischen Ihren Klicks den Kanten des Bildes, und jeder Klick rastet an der nächsten Kante ein',
  selectAllTip: 'Alles auswählen (Strg+{{key.selectAll}}). Alle Objekte auf der Arbeitsfläche auswählen',
  selectAllTipNothing:
    'Alles auswählen (Strg+{{key.selectAll}}). Alle Objekte auf der Arbeitsfläche auswählen (noch gibt es nichts auszuwählen)',
  showAllToolSTips: 'Alle Tipps zu diesem Werkzeug anzeigen',
  showOnlyFirstLineTips: 'Nur die erste Zeile der Tipps anzeigen',
  snapEdgesE: 'An Bildkanten einrasten (E)',
  strokeSatin: 'Strich → Satin',
  threadArtwork: 'Garn aus dem Bild',
  tolerance: 'Toleranz',
  vTipsOptions: '{{v}}: Tipps und Optionen',
  ghostTooSmall:
    'Kleiner als {{mm}} mm. Die Stiche liegen dann zu dicht, oder die feinsten Details sind zu dünn, um zu halten',
  finish: 'Fertigstellen (Eingabetaste)',
  tipsHidden: 'Werkzeug-Tipps ausgeblendet. „Ansicht“ › „Werkzeug-Tipps anzeigen“ holt sie zurück',
}

/**
 * Headings for groups of tools. `columns` is put together from two tool names, those of
 * dockToolName.clickToObject and toolLabel.satinColumn, and has to follow if either is renamed.
 */
export const dockFamilies = {
  closedOutlines: 'Geschlossene Konturen',
  columns: 'Fläche nachzeichnen und Satinstreifen',
  lettering: 'Schriftzüge',
  manualPunch: 'Punchen von Hand',
  openLines: 'Offene Linien',
  selectAndEdit: 'Auswählen und bearbeiten',
}

/**
 * Each tip opens with the tool's name and its keys in brackets, then says what it does: keys 'V'
 * would give 'Auswählen (V). Ein Klick wählt …'. The names have to agree with toolLabel, but the
 * keys don't line up: curvedBlock and straightBlock are closed shapes here, and strips in
 * toolLabel, where the shapes are closedCurve and closedStraightLine. Go by the German name when
 * you copy a text across. Z and X are written into the tips as fixed letters: Z for the straight
 * shape, line or strip, X for the curved one, whichever was used last.
 */
export const dockTips = {
  clickObject:
    'Fläche nachzeichnen ({{keys}}). Ein Klick macht aus einer Fläche des Bildes eine Form oder aus einem Strich einen Satinstreifen',
  corners: 'Eckform ({{keys}}). Die Ecken der ausgewählten Objekte rund, abgeschrägt oder spitz machen',
  curvedBlock:
    'Gebogene Form ({{keys}}). Wie die eckige Form, aber als Kurve durch die Punkte. X wählt Form, Linie oder Streifen, je nachdem, was Sie zuletzt benutzt haben',
  curvedLine:
    'Gebogene Linie ({{keys}}). Wie die gerade Linie, aber als Kurve durch die Punkte. X wählt Form, Linie oder Streifen, je nachdem, was Sie zuletzt benutzt haben',
  feedPattern:
    'Immer offener Laufstich ({{keys}}). Wie die Laufstichlinie, aber die Enden werden nie zu einer Form verbunden',
  freehandLine:
    'Linie skizzieren ({{keys}}). Mit gedrückter Maustaste zeichnen; beim Loslassen entsteht eine glatte Laufstichlinie',
  freehandShape:
    'Form skizzieren ({{keys}}). Mit gedrückter Maustaste zeichnen; beim Loslassen entsteht eine glatte geschlossene Form mit Satinrand',
  openLine:
    'Gerade Linie ({{keys}}). Punkte entlang einer Linie anklicken; X wechselt dabei zu Kurven, die Eingabetaste beendet die Linie. Z wählt Form, Linie oder Streifen, je nachdem, was Sie zuletzt benutzt haben',
  punchCurved:
    'Gebogener Streifen ({{keys}}). Wie der gerade Streifen, aber mit Kurven durch die Punkte. X wählt Form, Linie oder Streifen, je nachdem, was Sie zuletzt benutzt haben',
  punchStraight:
    'Gerader Streifen ({{keys}}). Abwechselnd Punkte auf der einen und der anderen Seite anklicken; die Stiche laufen von Seite zu Seite. Z wählt Form, Linie oder Streifen, je nachdem, was Sie zuletzt benutzt haben',
  reshape:
    'Knoten bearbeiten ({{keys}}). Knoten ziehen, um eine Form anzupassen; ein Klick auf eine Kante fügt einen Knoten hinzu',
  runningPattern:
    'Laufstichlinie ({{keys}}). Eine Linie aus Laufstichen, immer gerade von Punkt zu Punkt. Umschalt+Eingabetaste verbindet ihre Enden zu einer Form',
  satinColumn:
    'Satinstreifen ({{keys}}). Erst die Punkte der einen Kante setzen, dann die der anderen; dazwischen entsteht Satin, der ihrem Verlauf folgt',
  select:
    'Auswählen ({{keys}}). Ein Klick wählt ein Objekt aus, Umschalt+Klick nimmt weitere dazu; Ziehen verschiebt sie',
  slice:
    'Zerschneiden ({{keys}}). Mit Klicks einen Schnitt zeichnen, dann Eingabetaste. Zerschnitten werden die ausgewählten Objekte; ist nichts ausgewählt, alle, die der Schnitt kreuzt',
  stitchDirection:
    'Stichrichtung ({{keys}}). Linien von A nach B über ein Objekt ziehen, um seine Stichrichtung festzulegen',
  straightBlock:
    'Eckige Form ({{keys}}). Punkte rund um eine Kontur anklicken; die Eingabetaste schließt sie. Z wählt Form, Linie oder Streifen, je nachdem, was Sie zuletzt benutzt haben',
  textPlace: 'Text ({{keys}}). Dort klicken, wo das Wort stehen soll, und tippen',
}

/**
 * placePlacing works without an article, so a shape of any gender fits: 'Kreis' gives 'Kreis
 * platzieren'. placeAShape is the wording that needs no particular shape.
 */
export const dockToolName = {
  clickToObject: 'Fläche nachzeichnen',
  placeAShape: 'Form platzieren',
  placePlacing: '{{placing}} platzieren',
  text: 'Text',
}

/**
 * The names of the tools as other texts quote them. Don't translate from the key alone:
 * curvedBlock and straightBlock are the strips between two sides ('Streifen'), while the closed
 * shapes are closedCurve and closedStraightLine ('Form'). Swapping them would pass the translation
 * check, which compares placeholders and signs but not meaning.
 */
export const toolLabel = {
  angleGuide: 'Richtungskurve',
  closedCurve: 'Gebogene Form',
  closedStraightLine: 'Eckige Form',
  curvedBlock: 'Gebogener Streifen',
  drawHole: 'Loch zeichnen',
  editNodes: 'Knoten bearbeiten',
  feedPattern: 'Immer offener Laufstich',
  measure: 'Messen',
  openCurve: 'Gebogene Linie',
  openStraightLine: 'Gerade Linie',
  runningPattern: 'Laufstichlinie',
  satinColumn: 'Satinstreifen',
  select: 'Auswählen',
  sketchLine: 'Linie skizzieren',
  sketchShape: 'Form skizzieren',
  slice: 'Zerschneiden',
  stitchDirection: 'Stichrichtung',
  straightBlock: 'Gerader Streifen',
}

/**
 * Reasons shown when a tool has no effect. Five explain why an object takes no direction lines:
 * its stitches follow something else, such as an own path, two edges or an imported file, so such
 * lines are for filled shapes. The other two are about a hole that misses its object and a cut
 * that crosses nothing. None ends in a full stop, even where a sentence ends in the middle.
 */
export const toolState = {
  appliquSewsOwnSequenceSo:
    'Eine Applikation wird in ihrer eigenen Abfolge gestickt, Richtungslinien würden an ihr nichts ändern',
  importedStitchObjectKeepsStitches:
    'Ein Objekt mit importierten Stichen behält seine Stiche und nimmt daher keine Richtungslinien an',
  lineSewnAlongOwnPath:
    'Eine Linie wird entlang ihres eigenen Wegs gestickt und nimmt daher keine Richtungslinien an. Sie sind für gefüllte Formen',
  holeBesideObject: 'Nichts ausgeschnitten. Das Loch liegt neben seinem Objekt',
  nothingCutLineCrossesNo: 'Nichts zerschnitten. Die Linie kreuzt kein Objekt von Kante zu Kante',
  onlyObjectSBorderSewn:
    'Von diesem Objekt wird nur der Rand gestickt, Richtungslinien würden nichts daran ändern',
  satinColumnSStitchesFollow:
    'Die Stiche eines Satinstreifens folgen seinen zwei Kanten, daher nimmt er keine Richtungslinien an. Sie sind für gefüllte Formen',
}

/**
 * Reasons meant to stand inside a longer message, so they start in lower case, apart from the noun
 * 'Schriftzug', and have no full stop. 'es' refers to 'Objekt' and needs that word, or a neuter
 * one, before it. A strip has its own condition: the cut must cross both of its edges once,
 * whereas another shape has to be crossed from edge to edge. `unfinished` sends the user to the
 * command that closeShape describes.
 */
export const notCut = {
  lettering: 'Schriftzug (heben Sie zuerst seine Gruppierung auf)',
  applique: 'eine Applikation lässt sich nicht zerschneiden',
  machineStitches: 'ein Objekt aus „Stiche bearbeiten“ (aus einer Stickdatei) lässt sich nicht zerschneiden',
  unfinished: 'es ist nicht fertig (zuerst „Form schließen“)',
  edgesNotCrossed: 'die Linie kreuzt es nicht von Kante zu Kante',
  railsNotCrossed: 'die Linie muss beide Kanten eines Streifens einmal kreuzen',
  failed: 'die Stichberechnung konnte es nicht zerschneiden',
}

/**
 * One button, described for each state it can be in, so every text repeats the same name and
 * shortcut. In the needs… texts the total is fixed and {{count}} is what is still missing: after
 * one of three clicks, needsClicks reads 'braucht 3 Klicks (noch 2)'. It has a single form because
 * no noun follows the number, unlike 'Paar' and 'Paare' in needsPairs. `select` announces two
 * presses, the first to select and the second to complete. deleteStubs announces a deletion, so it
 * also has to name the way back.
 */
export const closeShape = {
  finish:
    'Form schließen (Umschalt+Eingabetaste): diese Form zu ihrem ersten Punkt zurückführen und fertigstellen',
  finishLine: 'Form schließen (Umschalt+Eingabetaste): diese Linie wie gezeichnet fertigstellen',
  finishPunch:
    'Form schließen (Umschalt+Eingabetaste): den Streifen fertigstellen; die Stiche laufen von einer Seite zur anderen',
  finishClicks: 'Form schließen (Umschalt+Eingabetaste): das Gezeichnete fertigstellen',
  closeLine:
    'Form schließen (Umschalt+Eingabetaste): die Enden der Linie verbinden; aus ihr wird eine geschlossene Form, deren Kontur den Stich der Linie behält',
  complete_one:
    'Form schließen (Umschalt+Eingabetaste): das halb gezeichnete Objekt vervollständigen, damit es gestickt wird',
  complete_other:
    'Form schließen (Umschalt+Eingabetaste): die {{count}} halb gezeichneten Objekte vervollständigen, damit sie gestickt werden',
  closeLines_one:
    'Form schließen (Umschalt+Eingabetaste): die ausgewählte Linie zu einer geschlossenen Form machen, ihr Stich wird zur Kontur',
  closeLines_other:
    'Form schließen (Umschalt+Eingabetaste): die {{count}} ausgewählten Linien zu geschlossenen Formen machen, ihr Stich wird zur Kontur',
  select_one:
    'Form schließen (Umschalt+Eingabetaste): {{count}} halb gezeichnetes Objekt in diesem Design. Einmal drücken wählt es aus, noch einmal vervollständigt es',
  select_other:
    'Form schließen (Umschalt+Eingabetaste): {{count}} halb gezeichnete Objekte in diesem Design. Einmal drücken wählt sie aus, noch einmal vervollständigt sie',
  deleteStubs_one:
    'Form schließen (Umschalt+Eingabetaste): zu wenige Punkte, um das halb gezeichnete Objekt zu vervollständigen. Einmal drücken löscht es; Strg+{{key.undo}} holt es zurück',
  deleteStubs_other:
    'Form schließen (Umschalt+Eingabetaste): zu wenige Punkte, um die {{count}} halb gezeichneten Objekte zu vervollständigen. Einmal drücken löscht sie; Strg+{{key.undo}} holt sie zurück',
  needsPairs_one: 'Form schließen (Umschalt+Eingabetaste): braucht 2 Paare von Klicks (noch {{count}} Paar)',
  needsPairs_other:
    'Form schließen (Umschalt+Eingabetaste): braucht 2 Paare von Klicks (noch {{count}} Paare)',
  needsClicks: 'Form schließen (Umschalt+Eingabetaste): braucht 3 Klicks (noch {{count}})',
  needsLineClicks:
    'Form schließen (Umschalt+Eingabetaste): braucht 3 Klicks, um eine Linie zu schließen (noch {{count}}; die Eingabetaste beendet sie offen)',
  needsFeedClicks: 'Form schließen (Umschalt+Eingabetaste): eine gestrichelte Linie braucht 2 Klicks',
  needsMoreClicks: 'Form schließen (Umschalt+Eingabetaste): braucht noch ein paar Klicks',
  nothing:
    'Form schließen (Umschalt+Eingabetaste): nichts zu schließen. Zeichnen Sie eine Form, oder wählen Sie ein halb gezeichnetes Objekt oder eine offene Linie aus',
}

/**
 * Several results are put together from counted parts, because one text can follow only one count.
 * withHoles starts with a blank so that it can go straight after 'Knoten' in madeBlock: 12 nodes
 * and 2 holes give 'Form: 12 Knoten und 2 Löcher.' In the same way, '3 Satinstreifen' and '2
 * Verbindungen' fill madeFigureJoined. 'Satinstreifen' is the same in singular and plural, but
 * both forms of `columns` must stay, since the check looks for every English key.
 */
export const clickObjectTool = {
  addedAreaSelectedBlock: 'Die Fläche wurde der ausgewählten Form hinzugefügt.',
  altClickCutsAreaOut:
    'Alt+Klick schneidet eine Fläche aus der ausgewählten Form. Wählen Sie zuerst mit Strg+Klick eine Form aus.',
  clickArtwork: 'Klicken Sie auf das Bild.',
  clickStrokeItself: 'Klicken Sie auf den Strich selbst.',
  cutAreaOutBlockCame: 'Die Fläche ist herausgeschnitten. Die Form ist in {{length}} Objekte zerfallen.',
  cutAreaOutSelectedBlock: 'Die Fläche ist aus der ausgewählten Form herausgeschnitten.',
  importArtworkFirstTRACEIMPORT: 'Importieren Sie zuerst ein Bild: {{TRACE_IMPORT_PATH}}.',
  largestPart: 'Nur der größte Teil der Fläche wurde übernommen.',
  madeBlock:
    'Form: {{count}} Knoten{{holes}}. Umschalt+Klick fügt Flächen hinzu, Alt+Klick schneidet sie heraus.',
  madeFigure: 'Figur erstellt: {{columns}}, gruppiert.',
  madeFigureJoined: 'Figur erstellt: {{columns}} und {{joins}}, gruppiert.',
  madeWholeStroke: 'Figur erstellt: {{columns}}.',
  columns_one: '{{count}} Satinstreifen',
  columns_other: '{{count}} Satinstreifen',
  joins_one: '{{count}} Verbindung',
  joins_other: '{{count}} Verbindungen',
  madeJoinAsSmallBlock: 'Die Verbindung ist als kleine Form erstellt.',
  madeSatinColumnStrokeShift:
    'Aus dem Strich ist ein Satinstreifen geworden. Umschalt+Klick macht die ganze Figur.',
  notDoneV: 'Nicht ausgeführt: {{v}}',
  notMadeError: 'Nicht erstellt: {{error}}',
  notStrokeSatinColumnCan:
    'Dieser Strich lässt sich nicht als Satinstreifen sticken ({{reason}}). Wechseln Sie für diesen Teil zu „Fläche“.',
  selectedShiftClickAddsArea:
    'Ausgewählt. Umschalt+Klick fügt eine Fläche hinzu, Alt+Klick schneidet eine heraus.',
  withHoles_one: ' und {{count}} Loch',
  withHoles_other: ' und {{count}} Löcher',
}

/**
 * The inner noStroke is a group, so its texts have one more step in their keys, as in
 * 'noStroke.tooWide', and the test that compares keys walks down into it. They are lower-case
 * phrases without a full stop, which suits a place such as notDoneReason: 'Nicht ausgeführt:
 * breiter als 12 mm.' has just the one stop that the frame adds. Umschalt+Klick and Alt+Klick work
 * on a selected shape, hence the advice to select one with Strg+Klick.
 */
export const clickRefusal = {
  areaAlreadyPartSelectedBlock: 'Diese Fläche gehört schon zur ausgewählten Form.',
  areaDoesNotTouchSelected:
    'Diese Fläche berührt die ausgewählte Form nicht. Klicken Sie ohne Umschalt darauf, um eine eigene Form daraus zu machen.',
  areaNotPartSelectedBlock: 'Diese Fläche gehört nicht zur ausgewählten Form.',
  areaTooSmallSew: 'Diese Fläche ist zu klein zum Sticken.',
  noStroke: {
    nothingThere: 'dort ist nichts',
    tooSmall: 'zu klein zum Sticken',
    tooWide: 'breiter als {{mm}} mm',
    noStroke: 'kein Strich gefunden',
  },
  notDoneReason: 'Nicht ausgeführt: {{reason}}.',
  nothingTraceThere: 'Hier gibt es nichts nachzuzeichnen.',
  shiftAltWorkBlockCtrl:
    'Umschalt+Klick und Alt+Klick ändern die ausgewählte Form. Wählen Sie zuerst mit Strg+Klick eine aus.',
  wouldCutWholeBlockAway: 'Das würde die ganze Form wegschneiden.',
}

/**
 * The border width of 1,5 mm is part of the sentence, with a decimal comma, and not a value that
 * is filled in; if the default width changes, the text has to be edited. The texts also state who
 * gets no border of their own: strips, and objects sewn as 'Laufstich', a name that
 * nextStitches.runLabel has to share.
 */
export const dockNextObject = {
  border: 'Rand',
  newClosedShapesGet1:
    'Neue geschlossene Formen erhalten einen 1,5 mm breiten Satinrand (aus: nur die Füllung, ohne Rand). Gerade und gebogene Streifen haben nie einen Rand.',
  nextObject: 'Nächstes Objekt',
  runObjectOutlineThereNo:
    'Mit „Laufstich“ wird nur die Kontur des Objekts gestickt. Einen eigenen Rand gibt es nicht',
  stitchTypeNewBlocksShapes: 'Stichart neuer Formen',
}

/**
 * Labels and titles come in pairs, and each title repeats its label before it explains it, so a
 * new name has to go into both. 'Nur die Kontur' in runTitle says the same as dockNextObject does
 * about a running stitch.
 */
export const nextStitches = {
  fillLabel: 'Füllung',
  fillTitle: 'Füllung. Stichreihen bedecken die Form',
  satinLabel: 'Satin',
  satinTitle: 'Satin. Die Stiche reichen von Kante zu Kante',
  runLabel: 'Laufstich',
  runTitle: 'Laufstich. Nur die Kontur wird gestickt',
}

/**
 * Two states of one button: no thread chosen, where colours are given out automatically, and a
 * fixed thread. For the second, code 12 and name 'Rot' give 'Farbe neuer Objekte: 12 Rot.',
 * followed by the hint to click.
 */
export const dockNextThread = {
  colourNewObjectsAutomaticDifferent:
    'Farbe neuer Objekte: automatisch, für jedes eine andere. Klicken Sie, um stattdessen ein Garn festzulegen.',
  colourNewObjectsCodeName: 'Farbe neuer Objekte: {{code}} {{name}}. Klicken Sie, um ein anderes zu wählen.',
}

/**
 * The last three texts hold nothing but placeholders and their order: code 12 and name 'Rot' give
 * '12 Rot'. chartlabelVV2 and chartlabelCodeName look alike but take values under different names.
 * The check compares those names, so {{v}} can't be changed to {{code}} for clarity here alone.
 * 'Garn suchen…' and 'Andere Garnkarte…' need their final … as long as the English texts have one.
 */
export const nextThreadPicker = {
  threadNewObjects: 'Garn für neue Objekte',
  colourNewObjects: 'Farbe neuer Objekte',
  eachNewObjectAutomaticallyTakes: 'Jedes neue Objekt nimmt von selbst die nächste Farbe',
  automatic: 'Automatisch',
  differentColourEachObject: 'Für jedes Objekt eine andere Farbe',
  findAThread: 'Garn suchen…',
  findThreadCodeName: 'Ein Garn nach Nummer oder Name suchen',
  anotherChart: 'Andere Garnkarte…',
  inThisDesign: 'In diesem Design',
  chartlabelVV2: '{{chartLabel}} {{v}} {{v2}}',
  codeName: '{{code}} {{name}}',
  chartlabelCodeName: '{{chartLabel}} {{code}} {{name}}',
}

/**
 * Names without an article, to be used as labels or inside a sentence. 'Abgerundetes Rechteck'
 * keeps its ending both in '… wird platziert' and in '… platzieren', because a neuter noun has the
 * same form in both cases. A masculine name with an adjective would not, so prefer a single word
 * there.
 */
export const holePresets = {
  circle: 'Kreis',
  oval: 'Oval',
  square: 'Quadrat',
  rectangle: 'Rechteck',
  roundedRect: 'Abgerundetes Rechteck',
  triangle: 'Dreieck',
  diamond: 'Raute',
  star: 'Stern',
  heart: 'Herz',
}
