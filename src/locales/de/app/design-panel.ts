/**
 * Supplies the German wording for the list of objects in a design, its menu and order buttons, the
 * thread colours and charts, the stitch player and the repair tools. It is data only: exported
 * objects map keys to strings, and a lookup fills the {{…}} values. Where a key has _one and
 * _other forms, count picks between them, and in German 0 takes _other. Keys, placeholders with
 * their formats, and signs such as · and a final … have to agree with the English catalogue, which
 * the tests in src/locales/check compare.
 */
export const activeDesignPanel = {
  partPartParts: 'Teil {{part}} von {{parts}}',
  unfinished: 'Unfertig',
  machineWaits: 'Die Maschine wartet auf Sie',
  takeOffStop: 'Stopp entfernen',
  lettering: 'Schriftzug',
  madeAutoDigitize: 'aus einem Bild digitalisiert',
  madeAIAssistant: 'vom KI-Assistenten erstellt',
  oneGroupTotalRowsClickGroup:
    'eines aus einer Gruppe von {{totalRows}}; ein Klick auf die Überschrift der Gruppe wählt alle aus',
  partPartPartsSewingOrder:
    'Teil {{part}} von {{parts}}: Die {{parts}} Teile werden an verschiedenen Stellen der Stickreihenfolge gestickt',
  halfDrawnNotSewnExported: 'halb gezeichnet: wird weder gestickt noch exportiert, bis Sie es fertigstellen',
  vSewTypeRowV2Length: '{{v}}, {{sewType}}, Zeile {{v2}} von {{length}}',
  hiddenRow: '{{v}}, {{sewType}}, Zeile {{v2}} von {{length}}, auf der Arbeitsfläche ausgeblendet',
  dragChangeSewOrder: 'Ziehen, um die Stickreihenfolge zu ändern',
  changeObjectColour: '{{v}}. Klicken Sie, um die Farbe dieses Objekts zu ändern',
  changeTextColour: '{{v}}. Klicken Sie, um die Farbe dieses Textes zu ändern',
  colourWheelAlsoTakesHex: 'Im Farbrad lässt sich auch ein Hex-Code eingeben.',
  positionSewOrder: 'Platz in der Stickreihenfolge',
  showOnCanvas: 'Auf der Arbeitsfläche einblenden',
  hideCanvasViewOnlyStill: 'Auf der Arbeitsfläche ausblenden (nur die Anzeige: es wird trotzdem gestickt)',
  branchHeading_one: 'Verbunden: {{count}} Objekt',
  branchHeading_other: 'Verbunden: {{count}} Objekte',
  groupHeading_one: 'Gruppe, {{count}} Objekt',
  groupHeading_other: 'Gruppe, {{count}} Objekte',
  namedHeading_one: '{{name}}, {{count}} Objekt',
  namedHeading_other: '{{name}}, {{count}} Objekte',
  monogramHeading_one: 'Monogramm, {{count}} Objekt',
  monogramHeading_other: 'Monogramm, {{count}} Objekte',
  photoStitchHeading_one: 'Fotostickerei, {{count}} Objekt',
  photoStitchHeading_other: 'Fotostickerei, {{count}} Objekte',
  branchSelectAll_one: 'Überschrift des Verbunds, wählt {{count}} Objekt aus',
  branchSelectAll_other: 'Überschrift des Verbunds, wählt alle {{count}} Objekte aus',
  groupSelectAll_one: 'Überschrift der Gruppe, wählt {{count}} Objekt aus',
  groupSelectAll_other: 'Überschrift der Gruppe, wählt alle {{count}} Objekte aus',
  branchMade_one: '{{count}} Objekt, mit „Ohne Fadenschnitt verbinden“ zu einem Verbund gemacht.',
  branchMade_other: '{{count}} Objekte, mit „Ohne Fadenschnitt verbinden“ zu einem Verbund gemacht.',
  groupMade_one: 'Gruppe mit {{count}} Objekt.',
  groupMade_other: 'Gruppe mit {{count}} Objekten.',
  clickSelectBranch: 'Klick wählt den ganzen Verbund aus; Strg+Klick nimmt ihn zur Auswahl dazu',
  clickSelectGroup: 'Klick wählt die ganze Gruppe aus; Strg+Klick nimmt sie zur Auswahl dazu',
  photoStitch: 'Fotostickerei',
  editPhotoStitchReopensScreen:
    'Fotostickerei bearbeiten. Öffnet ihr Fenster mit dem Foto und den Einstellungen, mit denen sie entstanden ist',
  editMonogramReopensScreenOriginal:
    'Monogramm bearbeiten. Öffnet sein Fenster mit den Buchstaben und Einstellungen, mit denen es entstanden ist',
  noObjectsYet: 'Noch keine Objekte',
  howToBegin:
    'Zeichnen Sie eine Form, oder importieren Sie ein Bild. Alles im Design steht dann hier, in der Reihenfolge, in der es gestickt wird.',
  howToSelect: 'So wählen Sie Zeilen aus',
  selectingRows:
    '{{ctrl}}+Klick nimmt eine Zeile dazu oder heraus, Umschalt+Klick wählt einen Bereich. Ausgewählte Objekte werden gemeinsam umgefärbt und verschoben. Mit der Tastatur: ↑↓ geht durch die Liste, die Eingabetaste wählt eine Zeile aus, die Leertaste nimmt sie dazu.',
  border: 'Rand',
  rename: 'Name',
  shownOfRows: '{{shown}} von {{rows}} angezeigt',
  countObjects_one: '{{count, number}} Objekt',
  countObjects_other: '{{count, number}} Objekte',
  selectedOf: '{{selected, number}} von {{count, number}}',
  selectAllShown_one: '{{count}} auswählen',
  selectAllShown_other: 'Alle {{count}} auswählen',
  sewsFirst: 'Wird zuerst gestickt',
  sewsLast: 'Wird zuletzt gestickt',
  sewsAfter: 'Nach Zeile {{row}}, {{name}}',
  objectsOrderTheySew: 'Objekte in der Reihenfolge, in der sie gestickt werden',
  groupSelectionGroupedObjectsSelect:
    'Auswahl gruppieren. Gruppierte Objekte werden gemeinsam ausgewählt und verschoben (Strg+{{key.group}})',
  groupSelectTwoMoreObjects: 'Gruppieren. Wählen Sie zuerst zwei oder mehr Objekte aus',
  ungroupDissolveSelectionSGroup:
    'Gruppierung aufheben. Löst die Gruppe der Auswahl auf (Strg+Umschalt+{{key.group}})',
  ungroupSelectGroupedObjectWord:
    'Gruppierung aufheben. Wählen Sie zuerst ein gruppiertes Objekt oder ein Wort aus',
  showingToLowerCaseOnlyClickAgain:
    'Nur „{{toLowerCase}}“ wird angezeigt. Ein weiterer Klick zeigt wieder alles',
  showOnlySewnAs_one:
    'Nur {{count}} Objekt mit „{{toLowerCase}}“ anzeigen. Der Rest ist auf der Arbeitsfläche ausgeblendet, bis Sie wieder alles anzeigen',
  showOnlySewnAs_other:
    'Nur die {{count}} Objekte mit „{{toLowerCase}}“ anzeigen. Der Rest ist auf der Arbeitsfläche ausgeblendet, bis Sie wieder alles anzeigen',
  expandPanel: 'Fenster ausklappen',
  collapsePanel: 'Fenster einklappen',
  objects: 'Objekte',
  colours: 'Farben',
  text: 'Text',
  objectsSelected_one: '{{selected}} von {{count}} Objekt ausgewählt',
  objectsSelected_other: '{{selected}} von {{count}} Objekten ausgewählt',
  activeDesign: 'Aktives Design',
  vReason: '{{v}}. {{reason}}',
  vWorkingOutEveryObject: '{{v}} ermittelt, wie jedes Objekt gestickt wird…',
  dismiss: 'Schließen',
  listTools: 'Werkzeuge der Liste',
  kinds: 'Sticharten',
  showEveryObject: 'Alle Objekte anzeigen',
  all: 'Alle',
  selectEveryObjectShownSo: 'Alle angezeigten Objekte auswählen, damit eine Änderung für alle gilt',
  sewOrder: 'Stickreihenfolge',
  selectObjectsListCanvasMove:
    'Wählen Sie Objekte in der Liste oder auf der Arbeitsfläche aus, um sie in der Stickreihenfolge zu verschieben',
}

/**
 * The _one forms leave the number out: one object gives 'Objekt löschen', three give '3 Objekte
 * löschen'. The count still has to be passed, since it selects the form. A form without {{count}}
 * gets through the translation check only while the English form under the same key has none
 * either.
 */
export const objectsPanelMenu = {
  rename: 'Umbenennen',
  zoomTo_one: 'Auf Objekt zoomen',
  zoomTo_other: 'Auf {{count}} Objekte zoomen',
  hideOnCanvas: 'Auf der Arbeitsfläche ausblenden',
  showOnCanvas: 'Auf der Arbeitsfläche einblenden',
  moveToTop: 'Ganz nach oben',
  moveUp: 'Nach oben',
  moveDown: 'Nach unten',
  moveToBottom: 'Ganz nach unten',
  delete_one: 'Objekt löschen',
  delete_other: '{{count}} Objekte löschen',
}

/**
 * In `border` the colon spares the text any grammar around {{type}}: a stitch name such as 'Satin'
 * goes in unchanged and gives 'Rand: Satin'. The other labels are complete and take no values.
 */
export const stitchKindLabel = {
  border: 'Rand: {{type}}',
  importedStitches: 'Importierte Stiche',
  lettering: 'Schriftzug',
  photoStitches: 'Fotostiche',
  satinColumn: 'Satinstreifen',
}

/**
 * Each text states one move in three ways, and they must stay in step: sewing earlier means higher
 * in the list and further back on the canvas, sewing later means lower and further to the front.
 * The shortcuts are written out, not filled in, so a changed key binding needs a change here.
 * Umschalt turns a single step into a move to the very end.
 */
export const sewOrderButtons = {
  earlier:
    'Eins früher sticken. In der Liste eine Zeile höher, auf der Arbeitsfläche eine Ebene weiter hinten (Strg+Bild auf)',
  first:
    'Zuerst sticken. In der Liste ganz nach oben, auf der Arbeitsfläche ganz nach hinten (Strg+Umschalt+Bild auf)',
  last: 'Zuletzt sticken. In der Liste ganz nach unten, auf der Arbeitsfläche ganz nach vorn (Strg+Umschalt+Bild ab)',
  later:
    'Eins später sticken. In der Liste eine Zeile tiefer, auf der Arbeitsfläche eine Ebene weiter vorn (Strg+Bild ab)',
}

/**
 * In severalThreads the plural follows the objects, not the threads: size 3 and count 1 give '3
 * Garne in 1 Objekt'. 'Garne' is plural in both forms, so the wording presumes at least two
 * threads. industryThreadChartDesignDigitized quotes the text of importAChart word for word, so
 * the two have to change together. chartNotInstalled promises a rule for swapping charts: a thread
 * keeps its number if the new chart has that number in a similar colour, and otherwise the colour
 * decides.
 */
export const coloursTab = {
  colourNote_one: 'Farbe {{v}} · {{count}} Objekt; klicken, um es auszuwählen',
  colourNote_other: 'Farbe {{v}} · {{count}} Objekte; klicken, um sie auszuwählen',
  find: 'Suchen…',
  importAChart: 'Garnkarte importieren…',
  industryThreadChartDesignDigitized:
    'Die Garnkarte, nach der dieses Design digitalisiert ist. Wählen Sie eine andere, wird jede Farbe neu zugeordnet (einmal „Rückgängig“ nimmt alles zurück). „Garnkarte importieren…“ fügt eine aus einer Datei hinzu.',
  manageCharts: 'Garnkarten verwalten…',
  more: 'Mehr',
  objectsSelected_one: '{{count}} Objekt ausgewählt. Klicken Sie auf ein Garn, um es zuzuweisen',
  objectsSelected_other: '{{count}} Objekte ausgewählt. Klicken Sie auf ein Garn, um es zuzuweisen',
  selectObjectsSewnV: 'Die mit {{v}} gestickten Objekte auswählen',
  selectObjectsThenClickThread: 'Wählen Sie Objekte aus und klicken Sie dann auf ein Garn, um es zuzuweisen.',
  showOnlyChartLabelThreadsWhose:
    'Nur die Garne von {{chartLabel}} anzeigen, deren Nummer oder Name den eingegebenen Text enthält',
  severalThreads_one: '{{size}} Garne in {{count}} Objekt. Ein Klick macht daraus ein einziges Garn',
  severalThreads_other: '{{size}} Garne in {{count}} Objekten. Ein Klick macht daraus ein einziges Garn',
  threadChart: 'Garnkarte',
  chartNotInstalled:
    'Dieses Design ist „{{chart}}“ zugeordnet, einer Garnkarte, die auf diesem Computer nicht installiert ist. Seine Garne behalten ihre Namen und Nummern. Importieren Sie die Garnkarte, um sie wieder zu sehen, oder verwenden Sie eine andere dafür: Ein Garn, dessen Nummer es dort in einer ähnlichen Farbe gibt, behält sie; die übrigen werden nach Farbe zugeordnet.',
  useAnotherChart: 'Andere Garnkarte verwenden…',
  useAnotherChartTheseThreads: 'Andere Garnkarte für diese Garne verwenden',
}

/**
 * Holds no words, only the order and the brackets: label 'Garne' and length 40 give 'Garne (40)'.
 * {{length}} has no number format, so the value appears as it is passed, without a separator for
 * thousands.
 */
export const chartOptionLabel = {
  labelLength: '{{label}} ({{length}})',
}

/**
 * Only notInstalled takes a value: it wraps the chart's own label, which stays untranslated inside
 * it. The other two stand alone.
 */
export const chartMenuOptions = {
  builtIn: 'Mitgeliefert',
  imported: 'Importiert',
  notInstalled: '{{label}} (nicht installiert)',
}

/**
 * These are sentences and parts of sentences for one note. firstLine opens with a blank because it
 * follows another text directly: two bad lines, the first at 7, give '2 Zeilen konnten nicht als
 * Garn gelesen werden (die erste: Zeile 7)'. Neither of those two parts has a full stop, while the
 * complete sentences do. With the number format, a count of 1200 reads '1.200 Garne.' in German.
 */
export const chartImportNote = {
  chartCalledWantedInstalled: 'Eine Garnkarte namens „{{wanted}}“ war bereits installiert.',
  duplicatesRepeatedCodeLeft_one: '{{count}} doppelte Nummer wurde weggelassen (die jeweils erste bleibt).',
  duplicatesRepeatedCodeLeft_other:
    '{{count}} doppelte Nummern wurden weggelassen (die jeweils erste bleibt).',
  fileError: '{{file}}: {{error}}',
  firstLine: ' (die erste: Zeile {{line}})',
  importedLabelThreads_one: '„{{label}}“ importiert. {{count, number}} Garn.',
  importedLabelThreads_other: '„{{label}}“ importiert. {{count, number}} Garne.',
  reconnected: 'Designs, die mit dieser Garnkarte entstanden sind, finden sie wieder.',
  unreadableLinesCouldNot_one: '{{count}} Zeile konnte nicht als Garn gelesen werden',
  unreadableLinesCouldNot_other: '{{count}} Zeilen konnten nicht als Garn gelesen werden',
}

/**
 * removeChartConfirm asks the question that `keep` and `remove` answer, so the verbs have to fit
 * it. removeLabelComputerAsksFirst tells the user that a question comes first, which holds only as
 * long as removing goes through that confirmation. removedId shows the id, not the label that the
 * button uses.
 */
export const settingsScreen = {
  savedFileFillThenImport:
    '„{{file}}“ wurde gespeichert. Füllen Sie die Datei aus und importieren Sie sie hier.',
  templateCouldNotSaved:
    'Die Mustertabelle konnte nicht gespeichert werden. Wählen Sie einen anderen Ordner und versuchen Sie es noch einmal.',
  removeChartConfirm:
    'Diese Garnkarte von diesem Computer entfernen? Designs, die damit entstanden sind, behalten ihre Farben.',
  keep: 'Behalten',
  remove: 'Entfernen',
  removeLabelComputerAsksFirst: '{{label}} von diesem Computer entfernen (fragt vorher)',
  removedId: '{{id}} wurde entfernt.',
  couldNotRemoveChart: 'Die Garnkarte konnte nicht entfernt werden. Versuchen Sie es noch einmal.',
}

/**
 * Pausing and stopping differ for the user: `resume` continues after a pause, while the text for
 * stopping says that the player is reset and the design shown again. speedRange takes three
 * values: 400, 1200 and 800 give 'Abspieltempo: 400 bis 1.200 Stiche pro Minute (jetzt 800)'.
 * `spm` is the short form of stitchesPerMinute and takes the same placeholder. In colourStitches,
 * count is the number of stitches, and {{v}} has no influence on the plural.
 */
export const stitchPlayerSection = {
  closeStitchPlayer: 'Stichsimulator schließen',
  closeStitchPlayerGoBack: 'Stichsimulator schließen und zum Design zurückkehren (Esc)',
  colourStitches_one: 'Farbe {{v}}: {{color}}, {{count, number}} Stich',
  colourStitches_other: 'Farbe {{v}}: {{color}}, {{count, number}} Stiche',
  dragMoveThroughStitchSequence: 'Ziehen, um durch die Stichfolge zu gehen',
  generatingStitches: 'Stiche werden erzeugt…',
  noDesignPlay: 'Kein Design zum Abspielen',
  pause: 'Pause',
  playSimulateDesignStitchingCanvas: 'Abspielen: zeigt auf der Arbeitsfläche, wie das Design gestickt wird',
  playbackSpeed: 'Abspieltempo',
  speedRange:
    'Abspieltempo: {{slowest, number}} bis {{fastest, number}} Stiche pro Minute (jetzt {{speed, number}})',
  resume: 'Fortsetzen',
  spm: '{{speed, number}} Stiche/min',
  stitchPlayer: 'Stichsimulator',
  stopResetsPlayerReturnsDesign: 'Stoppen. Setzt den Simulator zurück und zeigt wieder das Design.',
  stitchesPerMinute: '{{speed, number}} Stiche pro Minute',
}

/**
 * A tool's name goes in as {{label}}, at the start of the sentence, so it needs no article or
 * ending. The · in labelReason counts as a sign of the interface: the translation check wants it
 * wherever the English text has it, and a comma or dash in its place would be reported.
 */
export const autoFixPanel = {
  nothingSelectedFix: 'Nichts ausgewählt. Wählen Sie zuerst die Objekte aus, die repariert werden sollen.',
  nothingToFix: 'Nichts zu reparieren.',
  labelGotNoAnswerOptimizer: '{{label}} erhielt keine Antwort. Versuchen Sie es noch einmal.',
  autoFixTools: 'Reparaturwerkzeuge',
  labelReason: '{{label}} · {{reason}}',
}

/**
 * The '&' in these headings is free wording: the check for signs counts an ampersand only when a
 * letter follows it directly, and here a blank follows. 'und' would pass as well. 'Nadel- &
 * Fadenschutz' needs its hyphen, because both words share the ending 'schutz'.
 */
export const autoFixGroup = {
  holes: 'Löcher & Lücken',
  cleanup: 'Aufräumen',
  straighten: 'Begradigen',
  reshape: 'Umformen & glätten',
  debulk: 'Auflockern',
  safety: 'Nadel- & Fadenschutz',
  connect: 'Verbindungen & Stickreihenfolge',
  fabric: 'Stoff',
  text: 'Schriftzüge',
}
