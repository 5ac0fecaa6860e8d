/**
 * Supplies the German wording for creating, editing, reshaping and ungrouping lettering, as plain
 * constant objects with no logic of their own. Calling code looks a text up by its key and fills
 * the double-brace slots, so keys and slot names are a contract, while the German around them can
 * be reworded freely. Keys ending in _one and _other are i18next plural forms chosen by a count
 * value. Inline tags such as strong are part of the text and must stay balanced. Several messages
 * quote labels or shortcuts that appear elsewhere in the interface, so renaming a control means
 * searching these sentences too.
 */
export const newLetteringBlock = {
  font: 'Schriftart',
  height: 'Schriftgröße',
  letteringSEmHeight: 'Die Großbuchstaben werden etwas niedriger gestickt',
  spacing: 'Buchstabenabstand',
  extraSpaceBetweenLettersTop: 'Zusätzlicher Abstand zwischen den Buchstaben, über den der Schriftart hinaus',
  layout: 'Layout',
  ab: 'A→B',
  horizontalLettersRunLeftRight: 'Waagerecht. Die Buchstaben laufen von links nach rechts',
  verticalOneLetterPerLine: 'Senkrecht. Ein Buchstabe unter dem anderen',
  sewStyle: 'Wie die Buchstaben gestickt werden',
  doneCtrlEnter: 'Fertig (Strg+Eingabetaste)',
  typingOnCanvas:
    'Sie tippen auf der Arbeitsfläche. Eingabetaste: neue Zeile · Strg+Eingabetaste oder Klick daneben: fertig · Esc: abbrechen',
}

/**
 * missingChars exists only in its _one and _other forms, so a lookup needs a count besides
 * fontFamily and chars; without it no entry here matches. The shortcut letter comes from key.undo,
 * but the word Strg is fixed text. In lettersTouch only the spacing is filled in: 0,2 mm and −0,6
 * mm are written out and must be edited by hand if that rule changes. heightIsEm shows two
 * different sizes, because capitals sew lower than the font size: height 10 and capitals 7 read
 * "Schriftgröße 10 mm · Großbuchstaben 7 mm hoch." Typing a capital height works backwards to the
 * font size.
 */
export const textTab = {
  transform: 'Verformen',
  abc: 'ABC',
  newLettering: '+ Neuer Schriftzug ({{keys}})',
  clickWhereYouWant:
    'Klicken Sie auf der Arbeitsfläche dorthin, wo das Wort stehen soll, und tippen Sie. Seine Einstellungen erscheinen hier.',
  letteringWasUngrouped:
    'Die Gruppierung des Schriftzugs in diesem Design wurde <strong>aufgehoben</strong>. Er besteht jetzt aus einfachen Buchstabenformen und lässt sich nicht mehr als Text bearbeiten.',
  ctrlZRestores:
    'Strg+{{key.undo}} stellt ihn wieder her, solange Sie danach nichts bearbeitet haben. Sonst fügen Sie das Wort unten neu hinzu.',
  selectOneOfSeveral:
    'Dieses Design hat {{count}} Schriftzüge. Wählen Sie einen auf der Arbeitsfläche oder oben aus, um ihn hier zu bearbeiten.',
  rebuiltLettersLoseFixes:
    'Wenn Sie Text, Schriftart, Schriftgröße oder Verformung ändern, werden die Buchstaben neu erzeugt. Dabei geht verloren, was die Reparaturwerkzeuge „Ecken schärfen“, „Buchstabenlöcher öffnen“, „Auf Grundlinie setzen“ und „Strichstärke angleichen“ an ihnen verbessert haben: Verwenden Sie diese zuletzt.',
  missingChars_one:
    '{{fontFamily}} hat kein {{chars}}. Es wird nicht gestickt. Wählen Sie eine Schriftart, die es hat.',
  missingChars_other:
    '{{fontFamily}} hat kein {{chars}}. Diese Zeichen werden nicht gestickt. Wählen Sie eine Schriftart, die sie hat.',
  heightIsEm: 'Schriftgröße {{height}} mm · Großbuchstaben {{capitals}} mm hoch.',
  lettersTouch:
    'Bei {{spacing}} mm berühren oder überlappen sich die Fäden benachbarter Buchstaben: Normalerweise bleiben 0,2 mm Stoff dazwischen, und −0,6 mm schließt diese Lücke.',
  fittedBetweenAngles:
    'Der Text wird zwischen die beiden Winkel eingepasst: Die Abstände zwischen den Buchstaben werden größer oder kleiner, bis er passt. Auf einem Bogen ist die Verformung ausgeschaltet.',
  longerThanArc:
    'Bei dieser Schriftgröße und Breite ist der Text um {{degrees}}° länger als der Bogen und ragt an beiden Enden hinaus. Enger rücken die Buchstaben nicht. Erweitern Sie den Bogen, oder verringern Sie Schriftgröße oder Breite.',
  reverseLine: 'Linie umkehren',
  takeOffLine: 'Von der Linie nehmen',
  lineIsGuide:
    'Der Text folgt der Linie, die als Hilfslinie bleibt und nicht gestickt wird: Wählen Sie den Schriftzug aus und ziehen Sie auf der Arbeitsfläche an den Knoten der Linie, um sie zu formen.',
  longerThanLine:
    'Der Text ist um {{mm}} mm länger als die Linie und läuft über ihr Ende hinaus. Verlängern Sie die Linie, oder verringern Sie Schriftgröße oder Abstand.',
  pairOfLetters: '{{first}} und {{second}}',
  bendBringsTogether:
    'Die Biegung schiebt Buchstaben ineinander: {{pairs}} berühren sich. Verringern Sie die Stärke, vergrößern Sie den Buchstabenabstand, oder machen Sie die Buchstaben schmaler.',
  putBack: 'Zurücksetzen',
  addedEveryWordSpaceTop:
    'Kommt bei jedem Leerzeichen hinzu, zusätzlich zum Leerzeichen selbst und zum Buchstabenabstand.',
  alignLines: {
    left: 'Zeilen links ausrichten',
    center: 'Zeilen zentrieren',
    right: 'Zeilen rechts ausrichten',
  },
  arc: 'Bogen',
  baselineSpacingBetweenLinesLetter: 'Abstand der Grundlinien zwischen den Zeilen, in % der Buchstabenhöhe',
  below: 'Darunter',
  below4mmStitchableMinimumMay: 'Unter etwa 4 mm Höhe wird vielleicht nicht sauber gestickt.',
  capitals: 'Großbuchstaben',
  centre: 'Mitte',
  centreLettersBaseline: 'Von der Mitte bis zur Grundlinie der Buchstaben.',
  centreX: 'Mitte X',
  centreY: 'Mitte Y',
  centred: 'Zentriert',
  changesApplyAsYouMake: 'Änderungen gelten sofort. Strg+{{key.undo}} macht jede rückgängig.',
  circleSCentreFrameS: 'Die Mitte des Kreises, von der linken Kante des Rahmens aus.',
  circleSCentreFrameS2: 'Die Mitte des Kreises, von der oberen Kante des Rahmens aus.',
  end: 'Ende',
  fitWordingBetweenTwoAngles: 'Den Text zwischen zwei Winkeln auf einem Kreis einpassen',
  fontfamilyAsSaved: '{{fontFamily}} (wie gespeichert)',
  heightFontSCapitalsSew:
    'So hoch werden die Großbuchstaben bei dieser Schriftgröße gestickt. Geben Sie hier einen Wert ein, um die Schriftgröße daraus zu berechnen.',
  insideLettersHangInsideCircle:
    'Innen. Die Buchstaben hängen im Kreis und lesen sich unten von links nach rechts',
  intensity: 'Stärke',
  letterWidthAsFontS: 'Breite der Buchstaben in % der Schriftart (unter 100 schmaler, darüber breiter)',
  letteringCouldNotRebuiltV: 'Der Schriftzug konnte nicht neu erzeugt werden: {{v}}',
  letteringSEmHeightCapitals: 'Die Großbuchstaben sind niedriger: siehe „Großbuchstaben“.',
  letters: 'Buchstaben',
  lettersHangBelowLine: 'Die Buchstaben hängen unter der Linie',
  lettersStandLine: 'Die Buchstaben stehen auf der Linie',
  line: 'Linie',
  lineSpacing: 'Zeilenabstand',
  lineRunsThroughMiddleLetters: 'Die Linie läuft durch die Mitte der Buchstaben',
  nameNotInstalled: '{{name}} (nicht installiert)',
  noLetteringDesignYet: 'In diesem Design gibt es noch keinen Schriftzug.',
  noWording: '(Text)',
  notVerticalLettering: 'Nicht für senkrechte Schriftzüge',
  offWhileLetteringArc: 'Ausgeschaltet, solange der Schriftzug auf einem Bogen steht',
  offWhileLetteringLine: 'Ausgeschaltet, solange der Schriftzug auf einer Linie steht',
  outsideLettersStandCircleRead:
    'Außen. Die Buchstaben stehen auf dem Kreis und lesen sich im Uhrzeigersinn (der obere Rand eines Abzeichens)',
  radius: 'Radius',
  readComputerSFontsAgain:
    'Die Schriftarten dieses Computers neu einlesen (für eine, die erst jetzt installiert wurde)',
  refreshFonts: 'Schriftarten neu einlesen',
  refreshing: 'Wird eingelesen…',
  reverseLetteringAlongLineMoves:
    'Die Laufrichtung auf der Linie umkehren (der Schriftzug wechselt auf ihre andere Seite)',
  rotate: 'Drehen',
  rotationWholeLetteringClockwise: 'Drehung des ganzen Schriftzugs, im Uhrzeigersinn.',
  setArcRadiusAngles: 'Mit Radius und Winkeln auf einen Bogen setzen',
  setArcSits: 'Ergibt sich aus dem Bogen, auf dem er steht',
  setLineSits: 'Ergibt sich aus der Linie, auf der er steht',
  showLetteringSOwnSettings: 'Wieder die eigenen Einstellungen des Schriftzugs zeigen',
  side: 'Seite',
  sizeSpacing: 'Größe & Abstand',
  start: 'Anfang',
  starts: 'Beginnt',
  takeLetteringOffLineStraight:
    'Den Schriftzug von der Linie nehmen, gerade an ihrem Anfang (Strg+{{key.undo}} macht es rückgängig)',
  textEnterNewLine: 'Text (Eingabetaste für eine neue Zeile)',
  typeWordingLetteringNeedsLeast: 'Geben Sie einen Text ein: Ein Schriftzug braucht mindestens ein Zeichen.',
  updatingTheLettering: 'Der Schriftzug wird aktualisiert…',
  whereWordingEndsDegreesClockwise: 'Wo der Text endet, in Grad im Uhrzeigersinn von 12 Uhr aus.',
  whereWordingStartsDegreesClockwise: 'Wo der Text beginnt, in Grad im Uhrzeigersinn von 12 Uhr aus.',
  width: 'Breite',
  word: 'Wortabstand',
  wording: 'Text',
  wordingCentredLine: 'Der Text ist auf der Linie zentriert',
  wordingEndsEndLine: 'Der Text endet am Ende der Linie',
  wordingStartsStartLine: 'Der Text beginnt am Anfang der Linie',
}

/**
 * Each style has a Label for the choice and a Hint that explains it, so a new style needs both.
 * The hint for satin columns says that letters which cannot be sewn that way fall back to
 * "Satinbereich". That word is the label of another style in this group, so the two have to change
 * together or the hint points at a choice nobody can find.
 */
export const textSewStyles = {
  fillSatinBorderHint: 'Volle Tatami-Buchstaben mit festem Rand. Gut für große Schriften',
  fillSatinBorderLabel: 'Füllung + Rand',
  satinBorderHint: 'Flach mit Satin gefüllte Buchstaben. Ein Stichwinkel je Buchstabe',
  satinBorderLabel: 'Satinbereich',
  satinColumnsHint:
    'Satin, der jedem Strich der Buchstaben folgt. Buchstaben, bei denen das nicht geht, werden als Satinbereich gestickt.',
  satinColumnsLabel: 'Satinstreifen (empfohlen)',
}

/**
 * Names for the shapes offered under "Verformen". Up and Down, or Left and Right, variants share
 * one noun and differ only in the last word, which keeps pairs recognisable in a list. "Keine" is
 * feminine because it agrees with "Verformung". "Bogen oben" and "Bogen unten" are deformations,
 * whereas "Bogen" in textTab is the circle segment the text is placed on, and that placement
 * switches deformation off; keep the two meanings apart when rewording.
 */
export const textTransform = {
  archDown: 'Gewölbe unten',
  archUp: 'Gewölbe oben',
  barrel: 'Fass',
  bowDown: 'Bogen unten',
  bowUp: 'Bogen oben',
  bridgeDown: 'Brücke unten',
  bridgeUp: 'Brücke oben',
  bulge: 'Wölbung',
  chevronDown: 'Winkel unten',
  chevronUp: 'Winkel oben',
  circle: 'Kreis',
  circleBottom: 'Kreis unten',
  circleTop: 'Kreis oben',
  doubleWave: 'Doppelwelle',
  flagDown: 'Flagge unten',
  flagUp: 'Flagge oben',
  hourglass: 'Sanduhr',
  italicLeft: 'Kursiv links',
  italicRight: 'Kursiv rechts',
  none: 'Keine',
  pennantLeft: 'Wimpel links',
  pennantRight: 'Wimpel rechts',
  perspectiveLeft: 'Perspektive links',
  perspectiveRight: 'Perspektive rechts',
  pinch: 'Stauchung',
  roofDown: 'Dach unten',
  roofUp: 'Dach oben',
  slantDown: 'Schräg abwärts',
  slantUp: 'Schräg aufwärts',
  wave: 'Welle',
}

/**
 * Bold and italic each need three texts: the short name, a tip saying that the button moves to
 * another style of the same family, and a reason for families that have no such style. Picking a
 * family builds the letters again, so the warning in textTab about losing repaired letter shapes
 * applies here too. The height is taken over only on Enter, which the tip has to say because
 * textTab promises that changes there apply at once.
 */
export const textQuickControls = {
  bold: 'Fett',
  boldSwitchFamilySBold: 'Fett. Wechselt zum fetten Stil dieser Familie',
  fontFamilyHasNoBold: 'Diese Schriftfamilie hat keinen fetten Stil',
  fontFamilyHasNoItalic: 'Diese Schriftfamilie hat keinen kursiven Stil',
  fontFamilyRegeneratesLetteringUndoable:
    'Schriftfamilie. Erzeugt den Schriftzug neu (lässt sich rückgängig machen)',
  italic: 'Kursiv',
  italicSwitchFamilySItalic: 'Kursiv. Wechselt zum kursiven Stil dieser Familie',
  letterHeightMmEnterApply: 'Buchstabenhöhe in mm (Eingabetaste übernimmt)',
  textPanel: 'Textfenster',
  showLetteringTextPanelWording:
    'Diesen Schriftzug im Textfenster zeigen. Text, Abstände, Stichart, Farbe, Verformung',
}

/**
 * Uses "Garnfarbe", the same term as the thread colour tip in sewAttributePanel, so both places
 * name one property alike.
 */
export const textColourCone = {
  threadColour: 'Garnfarbe',
}

/**
 * The slot v carries the detail of the failure and stands after the colon at the end, so its
 * wording, even in another language, cannot break the grammar of the German sentence.
 */
export const textTool = {
  fontListCouldNotRead: 'Die Liste der Schriftarten konnte nicht gelesen werden: {{v}}',
}

/**
 * These texts explain what ungrouping costs before it happens: the shapes stay, but text, font and
 * spacing can no longer be edited. lengthWordsMap uses the dative "Wörtern" because that is the
 * case "Aus {{what}} werden" demands; with length 3 the phrase gives "Aus 3 Wörtern (…) werden
 * dann einfache Buchstabenformen." Its number is called length, not count, so no singular form is
 * selected and the wording suits two or more words. The Alt+Klick hint offers a way to change one
 * letter without ungrouping.
 */
export const letteringUngroupConfirm = {
  lengthWordsMap: '{{length}} Wörtern ({{map}})',
  ungroupLettering: 'Gruppierung des Schriftzugs aufheben?',
  turnsWhatPlainLetterShapes: 'Aus {{what}} werden dann einfache Buchstabenformen.',
  textPanelNoLongerEdit: 'Im Textfenster lassen sich Text, Schriftart und Abstände dann nicht mehr ändern.',
  recolourMoveSingleLetter:
    'Um einen einzelnen Buchstaben umzufärben oder zu verschieben, müssen Sie die Gruppierung nicht aufheben: <strong>Alt+Klick</strong> auf den Buchstaben.',
  ctrlZUndoesUngroup: 'Strg+{{key.undo}} macht es rückgängig.',
  ungroupAnyway: 'Trotzdem aufheben',
  keepItEditable: 'Bearbeitbar lassen',
}
