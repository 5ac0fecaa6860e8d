export const multiHoop = {
  none: 'leer',
  frameName: 'Multi-Hoop: {{summary}}',
  summary: {
    size: '{{w}} × {{h}} mm',
    positions_one: '{{count}} Position von {{size}}',
    positions_other: '{{count}} Positionen von {{size}}',
    hoopings_one: '{{count}} Einspannung von {{size}}',
    hoopings_other: '{{count}} Einspannungen von {{size}}',
  },
  problem: {
    anObject: 'Ein Objekt',
    join: 'die Verknüpfung „{{a}}-{{b}}“',
    joinsBetween: 'die Verknüpfungen zwischen den Einspannungen {{list}}',
    aJoin: 'eine Verknüpfung',
    outsideHooping: '{{name}} ragt über das Feld von Einspannung {{hooping}} hinaus.',
    tooBig:
      '{{name}} kreuzt {{join}} und passt in keine einzelne Einspannung. Schriftzüge und Applikationen werden nie zerschnitten: Verkleinern Sie das Objekt oder verschieben Sie die Verknüpfung.',
    layering:
      '{{name}} kreuzt {{join}}. Im Ganzen würde es in der falschen Reihenfolge zu dem gestickt, was es überlappt, und Schriftzüge und Applikationen werden nie zerschnitten: Verschieben Sie die Verknüpfung.',
    noRoom:
      'Einspannung {{hooping}} hat nur Platz für eine Registermarke: Ihre Überlappung ist voller Garn. Eine breitere Überlappung schafft Platz.',
    noMark:
      'Einspannung {{hooping}} hat keinen Platz für eine Registermarke: Ihre Überlappung ist zu schmal oder voller Garn. Verbreitern Sie sie, oder richten Sie die Einspannung nach Augenmaß aus.',
    outsideHoopings: '{{name}} ragt über die Felder der Einspannungen {{list}} hinaus.',
    noRooms:
      'Die Einspannungen {{list}} haben nur Platz für eine Registermarke: Ihre Überlappungen sind voller Garn. Breitere Überlappungen schaffen Platz.',
    noMarks:
      'Die Einspannungen {{list}} haben keinen Platz für Registermarken: Ihre Überlappungen sind zu schmal oder voller Garn. Verbreitern Sie sie, oder richten Sie die Einspannungen nach Augenmaß aus.',
    leftOut:
      '{{name}} gehört zu einer Position des Rahmens, die dieses Layout auslässt: Wählen Sie den Rahmen erneut, um alle nötigen Positionen anzulegen.',
  },
  frame: 'Rahmen',
  hoop: 'Stickrahmen',
  rehoopRound: '{{name}} · {{size}}, das größte Rechteck darin',
  layoutsHoop: 'Der Stickrahmen des Layouts',
  chosenFrame: 'Der gewählte Rahmen',
  designsFrame: 'Der Rahmen des Motivs',
  mpLabel_one: '{{name}} · {{count}} Position von {{w}} × {{h}} mm',
  mpLabel_other: '{{name}} · {{count}} Positionen von {{w}} × {{h}} mm',
  fewer: 'Weniger {{label}}',
  more: 'Mehr {{label}}',
  zoomHint:
    '{{scale}} px/mm · zum Zoomen scrollen, zum Verschieben ziehen{{dragJoin}}, zum Anpassen doppelklicken',
  zoomDragJoin: ', an einer Verknüpfung ziehen, um sie zu versetzen',
  calibrateLabel: 'Rahmen kalibrieren',
  calibrateNote:
    'Messen Sie auf der Probestickerei mit dem jetzigen Abstand, wie weit die Kreuze jeder Position von den Kreuzen der vorigen Position entfernt liegen: nach rechts und nach unten, in mm (links und oben sind negativ). Weichen die zwei Kreuze verschieden weit ab, geben Sie den Mittelwert ein.',
  positionN: 'Position {{n}}',
  right: 'rechts',
  positionRight: 'Position {{n}}: mm nach rechts',
  down: 'unten',
  positionDown: 'Position {{n}}: mm nach unten',
  missLimit: 'Jede Abweichung ist eine Zahl in mm, höchstens 50 in beide Richtungen.',
  correctionLimit:
    'Zusammen mit der früheren Messung läge eine Position mehr als {{most}} mm neben ihrem Platz. Löschen Sie die Kalibrierung und messen Sie erneut.',
  joinOfColumns: 'Verknüpfung zwischen den Spalten {{before}} und {{after}}',
  joinOfRows: 'Verknüpfung zwischen den Zeilen {{before}} und {{after}}',
  saveCalTitle: 'Speichere die Werte beim Rahmen; jedes künftige Layout mit ihm verwendet sie.',
  save: 'Speichern',
  clearCalTitle:
    'Vergisst die Kalibrierung des Rahmens: Seine Positionen liegen wieder dort, wo sie sich aus seiner Größe ergeben',
  clearCalibration: 'Kalibrierung löschen',
  cancel: 'Abbrechen',
  ownFrameLabel: 'Ihr eigener Mehrpositionsrahmen',
  name: 'Name',
  optional: 'Optional',
  positionsGo: 'Die Positionen verlaufen',
  topToBottom: 'Von oben nach unten',
  leftToRight: 'Von links nach rechts',
  rotatingCheck: 'Für die zweite Position umgedreht',
  rotatingCheckTitle:
    'Ein drehbarer Stickrahmen: Die zweite Position wird mit um 180° gedrehtem Rahmen gestickt.',
  saveOwnTitle: 'Unter „Meine Rahmen“ speichern und das Motiv damit verteilen',
  saveOwn: 'Unter „Meine Rahmen“ speichern',
  noRoomOverlap: 'Der Stickrahmen mit {{w}} × {{h}} mm lässt keinen Platz für {{overlap}} mm Überlappung.',
  anObject: 'ein Objekt',
  couldNotStitch: '{{name}} konnte nicht gestickt werden und ist in keiner Einspannung.',
  couldNotStitchPiece:
    '{{name}} konnte nicht vollständig gestickt werden: Ein Teil davon ist in keiner Einspannung.',
  outsideStitches_one:
    'Einspannung {{hooping}} würde {{count}} Stich außerhalb des Stickrahmenbereichs nähen.',
  outsideStitches_other:
    'Einspannung {{hooping}} würde {{count}} Stiche außerhalb des Stickrahmenbereichs nähen.',
  outsideStitchesOfSeveral:
    'Die Einspannungen {{list}} würden {{count}} Stiche außerhalb des Stickrahmenbereichs nähen.',
  mpFrame: 'Mehrpositionsrahmen',
  designSize: 'Motiv {{w}} × {{h}} mm',
  nothingSewn: 'Noch nichts gestickt',
  reading: 'Motiv wird gelesen…',
  title: 'Multi-Hoop',
  splitting: 'Aufteilen…',
  ready: 'Bereit · {{s}} s',
  removeTitle:
    'Das Motiv wieder in einem Stickrahmen sticken. Das Layout wird entfernt und der vorherige Rahmen wiederhergestellt.',
  remove: 'Entfernen',
  cancelTitle: 'Ohne Änderungen schließen (Esc)',
  applyTitle: 'Übernehmen Sie dieses Layout in das Motiv; das Motiv selbst wird nie zerschnitten',
  apply: 'Übernehmen',
  hoopingsLabel: 'Einspannungen',
  tabAllTitle: 'Das ganze Motiv mit allen Einspannungen, Verknüpfungen und Marken',
  tabAll: 'Alle',
  hoopingTabTitle: 'Einspannung {{n}}: was die Maschine stickt, samt Marken und Heftstichen',
  splittingDesign: 'Motiv wird aufgeteilt…',
  partTitle_one: 'Einspannung {{n}}: {{count}} Garnschritt. {{names}}',
  partTitle_other: 'Einspannung {{n}}: {{count}} Garnschritte. {{names}}',
  colourCount_one: '{{count}} Farbe',
  colourCount_other: '{{count}} Farben',
  emptyPartsDigitize: 'Noch nichts zu sticken: In den Einspannungen werden Sie digitalisieren.',
  emptyParts: 'Keine Einspannung stickt etwas.',
  fitsOne: 'Das Motiv passt in eine Einspannung dieses Stickrahmens: Es gibt nichts aufzuteilen.',
  fabricMoves: 'Wie der Stoff bewegt wird',
  calibrationSewOutNote:
    'Dieses Design ist die Kalibrierungsnähprobe für {{name}}: Exportieren Sie es mit einer Datei je Position, sticken Sie es auf Reststoff und geben Sie die Messwerte unter „Kalibrieren“ ein.',
  itsFrame: 'seinen Rahmen',
  positionsDesc_one: '{{count}} Position, {{step}} mm Schritt, {{direction}}{{rotating}}.',
  positionsDesc_other: '{{count}} Positionen, {{step}} mm Schritt, {{direction}}{{rotating}}.',
  rotatingClause: ', die zweite mit umgedrehtem Rahmen genäht',
  calibratedOn: 'Kalibriert am {{date}}: jede Position dort, wo die Nähprobe sie gemessen hat.',
  spacingInferred:
    'Die Hersteller veröffentlichen keinen Abstand zwischen den Positionen: Hier wird angenommen, dass die äußeren Positionen mit dem Rahmen abschließen. Eine Kalibrierungsnähprobe prüft es.',
  notCalibrated: 'Nicht kalibriert: Eine Kalibrierungsnähprobe prüft den Abstand.',
  staleCal: 'Das Layout ist älter als die letzte Kalibrierung des Rahmens.',
  staleCalAction: 'Lege es neu an',
  calibrationSewOutTitle:
    'Öffnet ein Kalibrierungsdesign mit nummerierten Kreuzen in einem eigenen Tab, zum Sticken auf Stoffresten',
  calibrationSewOut: 'Kalibrierungsnähprobe…',
  layoutWaits:
    'Das angefangene Layout bleibt erhalten: Öffnen Sie Multi-Hoop wieder in seinem Motiv, um weiterzumachen.',
  calibrateTitle:
    'Geben Sie ein, was die Kalibrierungsnähprobe ergeben hat; Layouts mit diesem Rahmen verwenden es',
  calibrate: 'Kalibrieren…',
  ownFrameTitle:
    'Ein eigener Mehrpositionsrahmen: das Feld einer Position, wie viele Positionen, in welchem Abstand. Wird unter „Meine Rahmen“ gespeichert.',
  ownFrame: 'Dein eigener Rahmen…',
  fewestTitle:
    'So wenige Einspannungen wie möglich; der Stickrahmen wird in beiden Lagen versucht, leere Felder entfallen',
  fewest: 'Wenigste Einspannungen',
  rows: 'Zeilen',
  columns: 'Spalten',
  turnHoop: 'Den Stickrahmen drehen',
  turnHoopTitle:
    'Stickrahmen um 90° gedreht, die lange Seite quer zum Motiv; die Dateien werden zurückgedreht',
  overlap: 'Überlappung mindestens',
  overlapTitle:
    'Was benachbarte Einspannungen gemeinsam haben, für Verknüpfungen und Marken; wird breiter, wenn die Anzahl es erlaubt',
  margin: 'Rand im Stickrahmen',
  marginTitle: 'Bleibt innen am Rand jedes Stickrahmens frei: Näher daran wird nichts gestickt',
  marginTitlePos: 'Bleibt innen am Rand jeder Position frei: Näher daran wird nichts gestickt',
  orderTitle: 'Die Reihenfolge, in der die Einspannungen gestickt und nummeriert werden',
  order: 'Reihenfolge',
  orderCustom: 'Deine eigene',
  positionsNote: 'Die Positionen gibt der Rahmen vor; das Motiv ist im Rahmen zentriert.',
  routeJoins: 'Durch Lücken führen',
  routeJoinsTitle:
    'Jede Verknüpfung sucht sich ihren Weg durch Lücken und dünne Stellen. Aus: gerade, wo sie liegt',
  pieceOverlap: 'Überlappung der Teile',
  pieceOverlapTitle:
    'Wo ein Objekt zerschnitten wird, reicht das zuerst gestickte Teil so weit über die Verknüpfung hinaus, unter das spätere.',
  dragJoinNote: 'Ziehen Sie im Tab „Alle“ an einer Verknüpfung, um sie zu verschieben.',
  regMarks: 'Registrierungszeichen',
  regMarksTitle:
    'Zwei Kreuze je Verknüpfung, mit denen sich die Ausrichtung prüfen lässt und die sich wieder herausziehen lassen',
  markSize: 'Größe der Marken',
  noMarks: 'Keine Marken: Der Stoff bleibt im Stickrahmen.',
  basting: 'Heftrahmen je Einspannung',
  bastingTitle:
    'Ein lockerer Rahmen aus Heftstichen, der zuerst um das Feld jeder Einspannung gestickt wird: Er hält den Stoff und das Teil an seinem Platz, auch wenn die Maschine zentriert',
  hoopingsSew_one: 'Einspannung zu nähen',
  hoopingsSew_other: 'Einspannungen zu nähen',
  stitchWord_one: 'Stich',
  stitchWord_other: 'Stiche',
  wholeTitle: 'Objekte, die im Ganzen in einer Einspannung gestickt werden',
  whole: 'ganz',
  cutTitle:
    'Objekte, die an einer Verknüpfung zerschnitten werden; jedes Teil wird mit eigener Unterlage neu gestickt',
  cut: 'zerschnitten',
  cutBetweenStitchesTitle:
    'Stichobjekte werden zwischen den Stichen getrennt, ohne neue Nadellöcher zu hinterlassen',
  cutBetweenStitches: 'zwischen Stichen getrennt',
  marks_one: 'Marke',
  marks_other: 'Marken',
  sewTimeTitle:
    'Geschätzte Nähzeit bei {{spm}} spm{{realWorld}}. Einstellbar unter „Einstellungen“ › „Allgemein“',
  realWorldPace: ', Praxistempo',
  toSew: 'nähen',
  group: {
    thisDesign: 'Dieses Motiv',
    myFrames: 'Meine Rahmen',
  },
  own: {
    width: 'Breite',
    widthTitle: 'Das Feld, das EINE Position stickt, in der Breite (mm)',
    height: 'Höhe',
    heightTitle: 'Das Feld, das eine Position stickt, von oben nach unten (mm)',
    positions: 'Positionen',
    positionsTitle: 'Wie viele Positionen der Rahmen hat',
    step: 'Schritt',
    stepTitle: 'Wie weit der Rahmen von einer Position zur nächsten rückt (mm)',
    noField: 'Geben Sie das Feld ein, das eine Position stickt: Breite und Höhe.',
    wrongCount: 'Ein Mehrpositionsrahmen hat {{min}} bis {{max}} Positionen.',
    noStep: 'Geben Sie ein, wie weit der Rahmen von einer Position zur nächsten rückt.',
    noOverlap:
      'Die Positionen müssen sich überlappen: Bei {{step}} mm Schritt haben zwei Positionen keinen Stoff gemeinsam (das Feld misst {{along}} mm in Richtung des Rahmens).',
  },
  sections: {
    hoop: 'Stickrahmen',
    layout: 'Layout',
    joins: 'Verknüpfungen',
    marks: 'Marken',
  },
  kind: {
    rehoop: 'Den Stoff neu einspannen',
    rehoopBlurb: 'Der Stoff wird für jedes Teil herausgenommen und wieder in den Stickrahmen eingespannt',
    multi: 'Mehrpositionsrahmen',
    multiBlurb: 'Der Stoff bleibt im Stickrahmen; der Stickrahmen rückt zur nächsten Position weiter',
  },
  direction: {
    vertical: 'von oben nach unten',
    horizontal: 'von links nach rechts',
  },
  orders: {
    rows: {
      label: 'Zeile für Zeile',
      title: 'Von links nach rechts, dann die nächste Zeile darunter',
    },
    columns: {
      label: 'Spalte für Spalte',
      title: 'Von oben nach unten, dann die nächste Spalte daneben',
    },
    centre: {
      label: 'Von der Mitte nach außen',
      title: 'Erst die Mitte, dann nach außen: So liegt der Stoff am Anfang am flachsten',
    },
  },
}
