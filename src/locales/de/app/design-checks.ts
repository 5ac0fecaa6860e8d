/**
 * Holds the German wording for the bar that describes a design, for its sewing time and for the
 * findings of the stitch check. Nothing runs here: a lookup finds a string by key, fills its {{…}}
 * values and, where a key has _one and _other forms, lets count choose between them. Keys and
 * placeholders, with a format such as {{speed, number}}, have to be those of the English
 * catalogue, and signs such as ×, · and a final … have to match as well; the tests in
 * src/locales/check compare them. Quoted words take the German marks „ and “.
 */
export const designInfoBar = {
  aboutDesign: 'Über das Design',
  changes: 'Stopps',
  checkSidecarStatusStatusBar: 'Warten Sie einen Moment und versuchen Sie es dann noch einmal.',
  checkWhetherDesignWillActually:
    'Prüfen, ob sich dieses Design wirklich sticken lässt: Dichte, kurze Stiche, Fadenschnitte, Stickrahmen, Deckung',
  checking: 'Wird geprüft…',
  colors: 'Farben',
  designChangedWhileResolveWas:
    'Sie haben das Design währenddessen bearbeitet. Daher wurde nichts repariert. Drücken Sie noch einmal „Beheben“.',
  designHasChangedSinceLast:
    'Das Design hat sich seit der letzten Prüfung geändert. Klicken Sie, um es erneut zu prüfen',
  designSizeBoundingBoxEvery: 'Größe des Designs: alle Objekte zusammen, Breite × Höhe in {{v}}',
  estTime: 'Stickzeit',
  estimatedTime:
    'Geschätzte Stickzeit bei {{speed, number}} Stichen pro Minute. Klicken Sie, um das Tempo Ihrer Maschine einzustellen',
  estimatedTimeRealWorld:
    'Geschätzte Stickzeit bei {{speed, number}} Stichen pro Minute, an Ecken und bei kurzen Stichen langsamer. Klicken Sie, um das Tempo Ihrer Maschine einzustellen',
  everyNeedlePenetrationMachineWill:
    'Alle Nadelstiche der Maschine, einschließlich Vernähen und Verbindungsstichen',
  needlePenetrationsOpenedFileJumps: 'Nadelstiche in der geöffneten Datei (ohne Sprünge)',
  objects: 'Objekte',
  objectsDesignShapesLetteringLines: 'Objekte im Design: Formen, Schriftzüge und Linien',
  openedFileSSizeWidth: 'Größe der geöffneten Datei, Breite × Höhe in {{v}}',
  preflight: 'Stickprüfung',
  preflightCouldNotRunStitch:
    'Die Stickprüfung konnte nicht ausgeführt werden. Die Stichberechnung hat nicht geantwortet.',
  preflightFoundIssuesDesignOpen:
    'Die Stickprüfung hat in diesem Design Probleme gefunden. Klicken Sie, um sie zu sehen und zu beheben',
  preflightFoundNoProblemsDesign:
    'Die Stickprüfung hat keine Probleme gefunden. Dieses Design sollte sich sticken lassen',
  readOpenedFileNotYour: 'Aus der geöffneten Datei gelesen, nicht aus Ihrem Design',
  resolveCouldNotApplyChanges: 'Die Reparaturen konnten nicht übernommen werden: {{error}}',
  resolveCouldNotCheckChanges:
    'Die Reparaturen konnten nicht geprüft werden, daher wurde nichts geändert: {{error}}',
  selection: 'Auswahl',
  size: 'Größe',
  selectionSize_one: 'Größe der Auswahl ({{count}} Objekt), Breite × Höhe in {{v}}',
  selectionSize_other: 'Größe der Auswahl ({{count}} Objekte), Breite × Höhe in {{v}}',
  source: 'Original',
  stitches: 'Stiche',
  threadChangesMachineWillStop: 'Garnwechsel und Stopps in der Reihenfolge des Stickens',
  stopBeforeStep: 'Vor Schritt {{step}} · {{stop}}',
  severalNeedlesSewOn:
    'Eine Maschine mit mehreren Nadeln stickt beim Garnwechsel weiter: Stellen Sie dort an ihr einen Stopp ein.',
  threadColours: 'Garnfarben in diesem Design',
  threadColoursFirstSix: 'Garnfarben in diesem Design (die ersten sechs)',
  threadColoursOpenedFile: 'Garnfarben in der geöffneten Datei',
  threadTrimsBetweenObjectsSew:
    'Fadenschnitte zwischen Objekten, so wie sie der Export zählt. Vernähen und Verbindungsstiche zählen zu den Stichen.',
  toolArmedCanvas: 'Das auf der Arbeitsfläche aktive Werkzeug',
  trims: 'Fadenschnitte',
}

/**
 * The three shapes of a sewing time. Minutes 12 and seconds 5 read '12 min 5 s'; hours 1 and
 * minutes 5 read '1 h 5 min', with no zero added by the text. The units are abbreviations that
 * stay the same for one and for many, so no plural forms are needed. The check for signs doesn't
 * take '< 1 min' for a tag, because its pattern wants the digits directly between the angle
 * brackets. Texts like these may equal the English ones, since only three longer words in a row
 * count as left in English.
 */
export const formatSewTime = {
  '1Min': '< 1 min',
  totalminsMSecsS: '{{totalMins}} min {{secs}} s',
  hoursHMinsM: '{{hours}} h {{mins}} min',
}

/**
 * Some messages are built from parts. {{action}} has to bring its own full stop, since
 * actionOneCtrlZUndoes adds none before 'Einmal', and {{v}} in resolveChangedVCtrlZ stands where a
 * counted phrase such as '3 Objekte' from changedObjects fits. 'Strg+' is fixed text, while the
 * letter comes in as {{key.undo}}. The limits 0,5 mm and 0,78 % are written out with a decimal
 * comma, so they don't follow a change of such values in code. splitAcrossHoopings and multiHoop
 * share one wording, and its final … tells the user that a dialog follows.
 */
export const preflightPanel = {
  selectLengthObjectsProblemShow:
    'Die {{length}} Objekte mit diesem Problem auswählen und auf der Arbeitsfläche zeigen',
  selectObjectShowCanvas: 'Dieses Objekt auswählen und auf der Arbeitsfläche zeigen',
  actionOneCtrlZUndoes: '{{action}} Einmal Strg+{{key.undo}} macht es rückgängig.',
  resolve: 'Beheben',
  sewDesignSeveralHoopingsHoop: 'Das Design in mehreren Einspannungen dieses Stickrahmens sticken',
  changeHowDesignLaidOut: 'Ändern, wie das Design auf seine Einspannungen verteilt ist',
  splitAcrossHoopings: 'Design aufteilen…',
  multiHoop: 'Design aufteilen…',
  preflightWillSew: 'Stickprüfung: Lässt es sich sticken?',
  howToFix: 'So beheben Sie es',
  fixEveryIssueResolveCan:
    'Behebt jedes Problem, das sich automatisch beheben lässt; der Rest bleibt Ihnen überlassen',
  resolving: 'Wird behoben…',
  resolveAll: 'Alle beheben',
  close: 'Schließen',
  generatingStitchesChecking: 'Die Stiche werden erzeugt und geprüft…',
  resolvingTryingEachFixCopy:
    'Probleme werden behoben: Jede Reparatur wird zuerst an einer Kopie des Designs versucht…',
  designHasChangedSinceCheck: 'Das Design hat sich seit dieser Prüfung geändert.',
  checkAgain: 'Erneut prüfen',
  noProblems: 'Keine Probleme gefunden. Dieses Design sollte sich sticken lassen.',
  resolveChangedVCtrlZ: '{{v}} geändert. Strg+{{key.undo}} macht es rückgängig.',
  theDesign: 'Design',
  resolveCouldNotChangeAnything: 'Hier ließ sich nichts ändern',
  stitchesPerMmCoverageCorrected: 'Stiche pro mm² gestickter Fläche, Überlappungen einfach gezählt',
  professionalDesignsMedian078:
    'Stiche unter 0,5 mm. Die Hälfte aller professionellen Designs hat davon weniger als 0,78 %',
  shortStitches: 'Kurze Stiche',
  trimsDesignProfessionalMedianUnder:
    'Fadenschnitte in diesem Design. Die Hälfte aller professionellen Designs hat weniger als einen je Farbe',
  colours: 'Farben',
  longestSingleStitchDesignClamped:
    'Der längste einzelne Stich im Design. Stiche, die für eine Maschine zu lang sind, werden geteilt',
  longestStitch: 'Längster Stich',
  stitches: 'Stiche',
  changedObjects_one: '{{count}} Objekt',
  changedObjects_other: '{{count}} Objekte',
}
