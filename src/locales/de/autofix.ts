export const autofix = {
  unknown: 'Etwas ist schiefgegangen.',
  wouldSpoil: 'Es wurde nichts geändert: Danach ließe sich ein Objekt nicht mehr so gut sticken wie vorher.',
  fixNotAvailable: 'Diese Reparatur ist nicht verfügbar ({{tool}}).',
  pointedColumn:
    'Dieser Streifen läuft spitz zu und hat keine einheitliche Breite. Beim Angleichen ginge die Spitze verloren.',
  alreadyEven: 'Diese Streifen sind schon gleichmäßig breit.',
  selectSatinColumn: 'Wählen Sie einen Satinstreifen aus, dessen Breite angeglichen werden soll.',
  notAColumn:
    'Dieser Satin ist kein einzelner Streifen: Er verzweigt sich, läuft im Kreis oder ist breiter, als ein Satinstich reicht. Es gibt keine Breite zum Angleichen.',
  taperedColumn:
    'Dieser Streifen wird von einem Ende zum anderen schmaler. Das sieht gewollt aus und nicht nach einem Fehler.',
  lettersAreMatched:
    'Die Striche eines Buchstabens werden einander angepasst und nicht einzeln angeglichen. Das macht „Strichstärke angleichen“.',
  levelledColumns_one: '{{count}} Streifen angeglichen: {{detail}}',
  levelledColumns_other: '{{count}} Streifen angeglichen: {{detail}}',
  selectSameColourPieces: 'Wählen Sie zum Vereinen mindestens zwei Teile derselben Farbe aus.',
  lettersStaySeparate: 'Buchstaben sollen einzeln bleiben: Vereint würde aus dem Wort ein einziger Klecks.',
  satinColumnNotFill:
    'Ein Satinstreifen hat zwei Kanten und keine Kontur. Er lässt sich nicht mit einer Füllung vereinen.',
  outlineNotFill:
    'Das ist eine Kontur und keine Füllung: Ihr Garn liegt im Rand. „Rand ausrichten“ legt sie wieder auf die Füllung darunter.',
  mergePiecesCrossed:
    'Diese Teile ließen sich nicht vereinen, weil ihre Konturen sich selbst kreuzen. „Kreuzungen entwirren“ trennt sie zuerst.',
  noTwoSameColour:
    'Keine zwei dieser Teile haben dieselbe Farbe. Dieses Werkzeug fügt Teile EINER Farbe zusammen, die beim Digitalisieren zerschnitten wurden.',
  piecesSewnDifferently:
    'Diese Teile haben verschiedene Sticharten. Geben Sie ihnen dieselbe, dann werden sie eine Füllung.',
  piecesDontTouch:
    'Diese Teile berühren sich nicht: Sie liegen mehr als {{mm}} mm auseinander und sind zwei Formen, nicht eine.',
  mergedFills_one: '{{count}} Teil vereint zu {{fillsText}}',
  mergedFills_other: '{{count}} Teile vereint zu {{fillsText}}',
  columnHasNoAngle:
    'Die Stiche eines Satinstreifens laufen von Kante zu Kante und haben keinen eigenen Winkel. Formen Sie stattdessen die Kanten um.',
  selectFillOrSatinArea:
    'Wählen Sie eine Füllung oder einen Satinbereich aus. Bei anderen Sticharten gibt die Form die Richtung vor.',
  alreadyAutoDirection: 'Diese Füllung läuft schon einheitlich in der automatischen Richtung.',
  alreadyOneDirection: 'Diese Füllungen laufen schon alle in einer Richtung ({{deg}} Grad).',
  noAreaForDirection: 'Diese Füllungen haben keine Fläche, die eine Richtung vorgeben könnte.',
  directionSetAuto: 'Stichrichtung auf Automatik gestellt (ein einheitlicher Winkel)',
  fillsAligned_one: '{{count}} Füllung auf {{deg}} Grad ausgerichtet',
  fillsAligned_other: '{{count}} Füllungen auf {{deg}} Grad ausgerichtet',
  letteringCounters:
    'Diese Formen sind als Schriftzug gruppiert. Ohne sein Loch wäre ein Buchstabe nicht mehr lesbar. Nehmen Sie „Buchstabenlöcher öffnen“. Sind es keine Buchstaben, heben Sie die Gruppierung auf und versuchen Sie es noch einmal.',
  noHolesSelected: 'Nichts von der Auswahl hat Löcher.',
  smallestHoleWideEnough:
    'Keine Löcher zu schließen: Das kleinste ist {{mm}} mm weit, das lässt sich sticken.',
  noHolesUnderMm: 'Keine Löcher zu schließen: Keines ist enger als {{mm}} mm.',
  sealedHoles_one: '{{count}} Loch unter {{mm}} mm geschlossen',
  sealedHoles_other: '{{count}} Löcher unter {{mm}} mm geschlossen',
  selectFillForSeam:
    'Wählen Sie eine Füllung aus. Geschlossen wird die Lücke zwischen ihr und dem, was an sie grenzt.',
  crossedNoEdgeToGrow_one:
    'Diese Kontur kreuzt sich selbst, daher gibt es keine Kante, die wachsen könnte. „Kreuzungen entwirren“ trennt sie zuerst.',
  crossedNoEdgeToGrow_other:
    'Diese Konturen kreuzen sich selbst, daher gibt es keine Kante, die wachsen könnte. „Kreuzungen entwirren“ trennt sie zuerst.',
  nothingBordersFill: 'Im Umkreis von {{mm}} mm grenzt nichts an diese Füllung: Es gibt keine Lücke.',
  grewFills_one: '{{count}} Füllung reicht jetzt {{mm}} mm unter die Nachbarkante',
  grewFills_other: '{{count}} Füllungen reichen jetzt {{mm}} mm unter die Nachbarkante',
  selectOutlineToSnap:
    'Wählen Sie eine Kontur aus. „Rand ausrichten“ legt eine Linie wieder auf die Füllung darunter.',
  alreadyOnFillEdge: 'Diese Kontur liegt schon auf der Kante der Füllung.',
  noFillUnderneath: 'Unter dieser Kontur liegt keine Füllung: Im Abstand von {{mm}} mm folgt ihr nichts.',
  snappedOutlines_one: '{{count}} Kontur auf die Kante der Füllung gelegt (um bis zu {{mm}} mm verschoben)',
  snappedOutlines_other:
    '{{count}} Konturen auf die Kante der Füllung gelegt (um bis zu {{mm}} mm verschoben)',
  noStraysLettering_one:
    'Keine Streustiche. Schriftzüge ({{count}} Form) bleiben, wie sie sind, damit ihre Punkte und Kommas erhalten bleiben.',
  noStraysLettering_other:
    'Keine Streustiche. Schriftzüge ({{count}} Formen) bleiben, wie sie sind, damit ihre Punkte und Kommas erhalten bleiben.',
  noStrayStitches: 'Keine Streustiche: Nichts wird für sich allein mehr als {{mm}} mm vom Rest gestickt.',
  removedStrays: 'Gelöscht: {{detail}}',
  outlinesAlreadySimple: 'Diese Konturen sind schon so einfach, wie es geht.',
  nothingToSimplify: 'Hier hat nichts eine Kontur, die sich vereinfachen ließe.',
  simplifiedOutlines_one: '{{count}} Kontur vereinfacht: {{before}} → {{after}} Knoten',
  simplifiedOutlines_other: '{{count}} Konturen vereinfacht: {{before}} → {{after}} Knoten',
  linesAlreadySmooth: 'Diese Linien sind schon gerade und glatt.',
  selectLineToIron: 'Wählen Sie eine Linie aus Laufstichen aus.',
  ironedLines_one: '{{count}} Linie begradigt: {{detail}}',
  ironedLines_other: '{{count}} Linien begradigt: {{detail}}',
  edgesAlreadySmooth: 'Diese Kanten sind schon glatter, als das Garn zeigen kann.',
  selectShapeToSmooth: 'Wählen Sie eine gefüllte Form aus, deren Kante glatt werden soll.',
  smoothedEdges_one: '{{count}} Kante geglättet: {{patches}}, bis zu {{mm}} mm tief',
  smoothedEdges_other: '{{count}} Kanten geglättet: {{patches}}, bis zu {{mm}} mm tief',
  noBulges: 'Hier ist keine Beule: Alles ist entweder zu klein zum Sticken oder zu tief für ein Versehen.',
  selectShapeToReshape: 'Wählen Sie eine gefüllte Form aus, deren Kontur ausgeglichen werden soll.',
  reshapedShapes_one: '{{count}} Form ausgeglichen: {{bumps}} geglättet, die größte {{mm}} mm',
  reshapedShapes_other: '{{count}} Formen ausgeglichen: {{bumps}} geglättet, die größte {{mm}} mm',
  curvesFlowEvenly: 'Diese Kurven laufen schon gleichmäßig.',
  selectCurveToEven: 'Wählen Sie eine gebogene Form, eine gebogene Linie oder einen Satinstreifen aus.',
  evenedCurves_one: '{{count}} Kurve geglättet: {{detail}}',
  evenedCurves_other: '{{count}} Kurven geglättet: {{detail}}',
  letteringCorners:
    'Diese Formen sind als Schriftzug gruppiert, und die Ecken von Buchstaben bestimmt die Schriftart. Nehmen Sie dafür die Werkzeuge für Schriftzüge. Sind es keine Buchstaben, heben Sie die Gruppierung auf und versuchen Sie es noch einmal.',
  cornersAlreadyCrisp: 'Diese Ecken sind so scharf, wie es die Kontur erlaubt.',
  selectCornerToSharpen: 'Wählen Sie eine Form mit einer Ecke aus, die schärfer werden soll.',
  sharpenedCorners: 'Geschärft: {{detail}}',
  alreadyExactShape: 'Die Form ist schon exakt: {{what}}.',
  notCloseToBasicShape: 'Diese Form ähnelt keiner Grundform genug.',
  nearestShape: {
    circle: 'Diese Form ähnelt keiner Grundform genug (am nächsten kommt ihr ein Kreis, {{mm}} mm daneben).',
    oval: 'Diese Form ähnelt keiner Grundform genug (am nächsten kommt ihr ein Oval, {{mm}} mm daneben).',
    square:
      'Diese Form ähnelt keiner Grundform genug (am nächsten kommt ihr ein Quadrat, {{mm}} mm daneben).',
    rectangle:
      'Diese Form ähnelt keiner Grundform genug (am nächsten kommt ihr ein Rechteck, {{mm}} mm daneben).',
  },
  selectShapeToSnap:
    'Wählen Sie eine gefüllte Form aus, die ein Kreis, ein Oval, ein Quadrat oder ein Rechteck werden soll.',
  snappedToBasicShape_one:
    '{{count}} Form in ihre Grundform gebracht: {{what}} (um bis zu {{mm}} mm verschoben)',
  snappedToBasicShape_other:
    '{{count}} Formen in ihre Grundform gebracht: {{what}} (um bis zu {{mm}} mm verschoben)',
  notMirroredPair:
    'Diese beiden Formen sind keine Spiegelbilder. Wählen Sie nur eine aus, um sie in sich symmetrisch zu machen.',
  crossedNoHalves_one:
    'Diese Kontur kreuzt sich selbst und hat keine zwei Hälften. „Kreuzungen entwirren“ trennt sie zuerst.',
  crossedNoHalves_other:
    'Diese Konturen kreuzen sich selbst und haben keine zwei Hälften. „Kreuzungen entwirren“ trennt sie zuerst.',
  alreadySymmetrical: 'Diese Form ist schon symmetrisch.',
  notSymmetricalEnough:
    'Diese Form ist zum Spiegeln nicht symmetrisch genug: Es gibt keine Achse, an der ihre Hälften fast übereinstimmen.',
  selectShapeToMirror: 'Wählen Sie eine gefüllte Form zum Spiegeln aus.',
  mirroredPair:
    'Die erste Form auf die zweite gespiegelt: Sie stimmten zu {{pct}} % überein und sind jetzt genau gleich',
  mirroredShapes_one: '{{count}} Form gespiegelt: {{detail}}',
  mirroredShapes_other: '{{count}} Formen gespiegelt: {{detail}}',
  followsAngleGuides:
    'Diese Füllung folgt Richtungskurven, die ihre Richtung bestimmen. „Stiche parallel ausrichten“ entfernt sie zuerst.',
  edgeAlreadyClean:
    'Sauberer kann der Stichwinkel diese Kante nicht machen. Sieht sie noch rau aus, ist die Kontur selbst gezackt: Dafür gibt es „Treppenkanten glätten“.',
  selectToTrimEdge: 'Wählen Sie eine Füllung oder einen Satinbereich mit ausgefranster Kante aus.',
  trimmedEdges_one: '{{count}} Kante gestutzt: {{detail}}',
  trimmedEdges_other: '{{count}} Kanten gestutzt: {{detail}}',
  selectLettering:
    'Wählen Sie einen Schriftzug aus. Haben Sie die Buchstaben selbst gezeichnet, gruppieren Sie sie zuerst: Daran erkennt dieses Werkzeug, welche Formen ein Wort bilden.',
  satinColumnLetters:
    'Diese Buchstaben sind Satinstreifen: Ihre Löcher sind so offen, wie die Striche es zulassen. Machen Sie die Buchstaben größer, oder wählen Sie eine Schrift mit dünneren Strichen.',
  noClosedCounters: 'Diese Buchstaben haben keine zugelaufenen Löcher.',
  countersTooPinched:
    'Diese Löcher lassen sich nicht öffnen, ohne dass der Strich darum schmaler als {{mm}} mm wird. Die Buchstaben müssen größer werden.',
  countersWideEnough: 'Jedes Loch ist schon mindestens {{mm}} mm weit, das lässt sich sticken.',
  openedCounters_one: '{{count}} Loch auf {{width}} mm geöffnet',
  openedCounters_other: '{{count}} Löcher auf {{width}} mm geöffnet',
  filledOutlineLetters:
    'Diese Buchstaben sind gefüllte Konturen und keine Satinstreifen. Ihre Strichstärke ist die Form des Buchstabens, und die zeichnet dieses Werkzeug nicht um.',
  selectTwoLetterColumns: 'Wählen Sie mindestens zwei Satinstreifen eines Schriftzugs aus.',
  faceContrast:
    'Diese Buchstaben haben durchweg dicke und dünne Striche. So ist die Schrift gezeichnet, und angeglichen verlöre sie ihren Charakter.',
  strokesAtFloor:
    'Die Striche dieses Wortes sind {{mm}} mm breit, und unter {{floor}} mm hält ein Satinstreifen sein Garn nicht. Angeglichen würden sie zu schmal zum Sticken.',
  strokesAlreadyEven:
    'Alle Striche stimmen schon bis auf {{pct}} % überein: Die Strichstärke ist gleichmäßig.',
  matchedStrokes_one:
    '{{count}} Strich auf {{mm}} mm gebracht (die größte Abweichung war {{was}} %, jetzt {{now}} %)',
  matchedStrokes_other:
    '{{count}} Striche auf {{mm}} mm gebracht (die größte Abweichung war {{was}} %, jetzt {{now}} %)',
  fabricKeepsUnderlay_one: '{{count}} Form für feine Stoffe oder Leder behält ihre leichte Unterlage.',
  fabricKeepsUnderlay_other: '{{count}} Formen für feine Stoffe oder Leder behalten ihre leichte Unterlage.',
  alreadyAnchored: 'Alles Ausgewählte hat schon eine Unterlage, die zur Breite passt.',
  decorativeKeepFoundation:
    'Dekorative Sticharten behalten ihre Unterlage. Wählen Sie eine Füllung, einen Satinbereich oder einen Satinstreifen aus.',
  selectToAnchor:
    'Wählen Sie eine Füllung oder einen Satinbereich aus. Linien, nicht gestickte Konturen und importierte Stiche haben keine Fläche, unter die eine Unterlage passt.',
  anchoredShapes_one: 'Unterlage bei {{count}} Form ergänzt: {{detail}}',
  anchoredShapes_other: 'Unterlage bei {{count}} Formen ergänzt: {{detail}}',
  columnHasNoGrain:
    'Die Stiche eines Satinstreifens laufen von Kante zu Kante und haben keine Richtung zum Drehen. Formen Sie stattdessen die Kanten um.',
  onlyFillHasGrain:
    'Nur Füllungen und Satinbereiche haben eine Richtung zum Drehen. Bei anderen Sticharten gibt die Form sie vor.',
  selectToTurnDirection:
    'Wählen Sie eine Füllung oder einen Satinbereich aus, um die Stichrichtung zu drehen.',
  directionTurnedAuto: 'Stichrichtung {{step}} gedreht, von automatisch ({{from}}) auf {{to}} Grad',
  directionTurned: 'Stichrichtung {{step}} gedreht: {{from}} → {{to}} Grad',
  directionsTurned: '{{count}} Formen {{step}} gedreht, jede von ihrem eigenen Winkel aus ({{examples}})',
  selectLineToExtend:
    'Wählen Sie eine Linie aus. „Linien verlängern“ führt ihr Ende bis zu der Linie oder Kante, vor der sie aufhört.',
  endsAlreadyTouch: 'Alle Linienenden berühren schon, worauf sie treffen.',
  noOtherEndStopsShort_one:
    '{{count}} Linienende berührt schon, worauf es trifft, und kein anderes hört weniger als {{mm}} mm vor einer Linie oder Kante auf.',
  noOtherEndStopsShort_other:
    '{{count}} Linienenden berühren schon, worauf sie treffen, und kein anderes hört weniger als {{mm}} mm vor einer Linie oder Kante auf.',
  noEndStopsShort: 'Kein Linienende hört weniger als {{mm}} mm vor einer Linie oder Kante auf.',
  closedGaps_one: '{{count}} Lücke von bis zu {{mm}} mm geschlossen: {{detail}}',
  closedGaps_other: '{{count}} Lücken von bis zu {{mm}} mm geschlossen: {{detail}}',
  selectPointToBlunt:
    'Wählen Sie eine gefüllte Form oder einen Satinstreifen aus. Eine Linie hat keine Spitze zum Abstumpfen.',
  crossedNoPoint:
    'Die Kontur kreuzt sich selbst, daher gibt es keine einzelne Spitze. „Kreuzungen entwirren“ trennt sie zuerst.',
  noSharpPoint:
    'Hier ist keine nadelscharfe Spitze: Jede Ecke hat mindestens {{deg}} Grad, und jedes Streifenende ist mindestens {{mm}} mm breit. Das stickt die Maschine so.',
  bluntedPoints: 'Abgestumpft: {{detail}}',
  liveTextCrossed:
    'Die Kontur dieses Buchstabens kreuzt sich selbst, aber er gehört zu bearbeitbarem Text, der bei jeder Änderung neu aus seiner Schriftart entsteht. Ändern Sie den Text oder die Schriftart.',
  loopDrawnOnPurpose:
    'Die Linie kreuzt sich in einer Schleife von mehr als {{mm}} mm. Das ist so gezeichnet und bleibt, wie es ist.',
  selectToUntangle:
    'Wählen Sie eine Form oder eine Linie aus. Satinstreifen und importierte Stiche bleiben unverändert.',
  nothingCrossed: 'Keine Kontur kreuzt sich selbst: Es gibt nichts zu entwirren.',
  untangledCrossings: '{{detail}}',
  lineStitchesNotMeasured:
    'Diese Linien lassen sich nicht sticken, also gibt es keine Stiche zu messen. Die Stickprüfung sagt, warum.',
  fillStitchesNotMeasured:
    'Diese Füllung lässt sich nicht sticken, also gibt es keine Stiche zu messen. Die Stickprüfung sagt, warum.',
  endsAlreadySpaced:
    'Diese Enden liegen schon mindestens {{mm}} mm auseinander, eine Garnbreite: Keine zwei teilen sich ein Loch.',
  endsOnStaggeredRings:
    'Diese Enden liegen schon auf versetzten Ringen um ihre Mitte: Kein Loch ist überlastet.',
  radialFillHasNoEnds_one:
    'Eine strahlen-, spiral- oder ringförmige Füllung legt die Stichberechnung selbst um ihre Mitte ({{count}} Nadelstich im Umkreis von {{radius}} mm). Dieses Werkzeug versetzt die Enden von Linien und Streifen, und die hat eine Füllung nicht.',
  radialFillHasNoEnds_other:
    'Eine strahlen-, spiral- oder ringförmige Füllung legt die Stichberechnung selbst um ihre Mitte ({{count}} Nadelstiche im Umkreis von {{radius}} mm). Dieses Werkzeug versetzt die Enden von Linien und Streifen, und die hat eine Füllung nicht.',
  noCrowdedCentre:
    'Weniger als drei Linienenden treffen sich in einem Punkt, also ist kein Loch überlastet. Wählen Sie die Strahlen eines Sterns aus.',
  openedCentres_one:
    '{{count}} enge Mitte geöffnet: {{ends}} Enden um bis zu {{moved}} mm auseinandergerückt, Nadelstiche im Umkreis von {{radius}} mm: {{before}} → {{after}}',
  openedCentres_other:
    '{{count}} enge Mitten geöffnet: {{ends}} Enden um bis zu {{moved}} mm auseinandergerückt, Nadelstiche im Umkreis von {{radius}} mm: {{before}} → {{after}}',
  shapeStitchesNotMeasured:
    'Diese Formen lassen sich nicht sticken, also gibt es keine Stiche zu messen. Die Stickprüfung sagt, warum.',
  nothingToOpenKept:
    'Nichts zu verlängern: {{kept}}. Vernähstiche gehen absichtlich hin und her, und weniger davon würden den Weg um mehr als {{mm}} mm verschieben.',
  noShortRuns:
    'Nirgends gibt es mehr Stiche unter {{mm}} mm als in professionellen Designs: Folgen von {{run}} und mehr kurzen Stichen machen in jedem Objekt höchstens {{pct}} % aus.',
  openedShortStitches: 'Kurze Stiche verlängert: ihr Anteil {{before}} → {{after}} ({{detail}})',
  selectSatinToUnbunch:
    'Wählen Sie einen Satinstreifen oder eine Form mit Satinstich aus. Die Reihen einer Füllung und eine Linie stauen sich nicht an einer Innenkante.',
  satinStitchesNotMeasured:
    'Dieser Satin lässt sich nicht sticken, also gibt es keine Stiche zu messen. Die Stickprüfung sagt, warum.',
  satinBendsTooTightly:
    'Dieser Satin biegt sich zu eng für seine Breite: Innen stauen sich die Stiche. Machen Sie ihn dort schmaler oder den Bogen weiter.',
  nothingPilesUp:
    'Nichts staut sich: Bei jedem ausgewählten Satin bleiben die Nadelstiche jeder Seite mindestens das {{ratio}}-Fache ihres üblichen Abstands auseinander (in engen Kurven wird ohnehin jeder zweite Stich kürzer).',
  spacedOutSatins_one:
    '{{count}} Satinobjekt entzerrt: gestaute Nadelstiche an einer Kante {{before}} → {{after}} ({{detail}})',
  spacedOutSatins_other:
    '{{count}} Satinobjekte entzerrt: gestaute Nadelstiche an einer Kante {{before}} → {{after}} ({{detail}})',
  selectForMesh:
    'Wählen Sie aus, was auf das Handtuch kommt: eine Füllung, ein Satinobjekt, eine Linie oder ein importiertes Design. Konturen ohne Stiche brauchen kein Netz.',
  alreadyHasMesh:
    'Ein Netz liegt schon darunter: Eine leichte Füllung wird vor diesen Formen gestickt und deckt ihre Fläche ab.',
  nothingForMesh: 'Nichts von der Auswahl wird gestickt, also braucht nichts ein Netz.',
  laidMesh_one:
    'Ein Flornetz unter {{under}} gelegt: Reihen im Abstand von {{apart}} mm und in einem Winkel von {{deg}} Grad, {{margin}} mm größer als das Design und vor ihm gestickt, in der Hauptfarbe der Auswahl {{colour}}. Geben Sie ihm die Farbe des Handtuchs',
  laidMesh_other:
    '{{count}} Flornetze unter {{under}} gelegt: Reihen im Abstand von {{apart}} mm und in einem Winkel von {{deg}} Grad, {{margin}} mm größer als das Design und vor ihm gestickt, in der Hauptfarbe der Auswahl {{colour}}. Geben Sie ihnen die Farbe des Handtuchs',
  alreadyLofted:
    'Schon für Schaumstoff eingerichtet: Jeder ausgewählte Satin hat mindestens die Dichte {{density}}, {{pull}} mm Zugausgleich, eine Unterlage in der Mitte und ungeteilte Stiche.',
  tooWideForFoam_one:
    'Nichts davon lässt sich über Schaumstoff sticken: {{count}} Satinobjekt ist breiter als die {{mm}} mm, die ein Stich darüber reicht.',
  tooWideForFoam_other:
    'Nichts davon lässt sich über Schaumstoff sticken: {{count}} Satinobjekte sind breiter als die {{mm}} mm, die ein Stich darüber reicht.',
  selectSatinForFoam:
    'Wählen Sie ein Satinobjekt aus. Schaumstoff wird von Satinstichen geschnitten, daher bleiben Füllungen und Linien unverändert.',
  loftedForFoam:
    'Für Schaumstoff eingerichtet: {{detail}}, jetzt dichter, mit {{pull}} mm Zugausgleich, einer Unterlage in der Mitte und ungeteilten Stichen bis {{cap}} mm',
  selectTouchingShapes: 'Wählen Sie mindestens zwei Formen in verschiedenen Farben aus, die sich berühren.',
  seamsAlreadyTrapped:
    'Alle Farbkanten überlappen schon: Die zuerst gestickte Form reicht {{mm}} mm unter die spätere.',
  seamsAlreadyCovered:
    'Alle Farbkanten sind schon verdeckt: Ein Satinrand läuft darüber, oder eine später gestickte Form liegt über beiden.',
  seamsTrappedOrCovered: 'Alle Farbkanten überlappen schon oder sind von einem Rand verdeckt.',
  sameColourNoSeam:
    'Diese Formen haben dieselbe Farbe, also gibt es keine Farbkante. „Füllungen vereinen“ macht eine Füllung daraus.',
  crossedNoEdgeToTuck_one:
    'Diese Kontur kreuzt sich selbst, daher gibt es keine Kante zum Unterschieben. „Kreuzungen entwirren“ trennt sie zuerst.',
  crossedNoEdgeToTuck_other:
    'Diese Konturen kreuzen sich selbst, daher gibt es keine Kante zum Unterschieben. „Kreuzungen entwirren“ trennt sie zuerst.',
  nothingMeets:
    'Hier stößt nichts zusammen: Keine zwei ausgewählten Füllungen haben eine gemeinsame Kante im Abstand von {{mm}} mm.',
  tuckedShapes_one:
    '{{count}} Form {{mm}} mm unter die später gestickte Farbe geschoben, auf {{seam}} mm Länge',
  tuckedShapes_other:
    '{{count}} Formen {{mm}} mm unter die später gestickte Farbe geschoben, auf {{seam}} mm Länge',
  selectColumnToJoin:
    'Wählen Sie einen Satinstreifen aus. „Satinanschluss verlängern“ führt sein Ende in das Objekt hinein, auf das er trifft.',
  endsAlreadyJoined: 'Jedes Streifenende, das auf etwas trifft, reicht schon {{mm}} mm hinein.',
  metTooThin:
    'Worauf der Streifen trifft, ist zu dünn, um hineinzureichen: Sein Ende käme auf der anderen Seite heraus.',
  endsJoinedOrThin:
    'Jedes Streifenende, das auf etwas trifft, reicht schon hinein, oder es ist dort zu dünn dafür.',
  bothEndsMeetOpenCloth:
    'Beide Enden liegen auf freiem Stoff. Dort wird ein Streifen durch den Druck der Stiche von selbst länger.',
  endsMeetOpenCloth:
    'Alle Streifenenden liegen auf freiem Stoff. Dort wird ein Streifen durch den Druck der Stiche von selbst länger.',
  ranColumnEnds_one:
    '{{count}} Streifenende reicht jetzt {{mm}} mm in das hinein, worauf es trifft (um bis zu {{moved}} mm verschoben)',
  ranColumnEnds_other:
    '{{count}} Streifenenden reichen jetzt {{mm}} mm in das hinein, worauf sie treffen (um bis zu {{moved}} mm verschoben)',
  selectFillStroke:
    'Wählen Sie eine Füllung aus. „Schmale Füllung zu Satin“ macht aus einer Füllung, die eigentlich ein Strich ist, einen Satinstreifen.',
  fillCurvesTooFar:
    'Diese Füllung biegt sich zu stark für einen einzelnen Satinstreifen: Er ließe ihre Enden unbedeckt.',
  fillBranches: 'Diese Füllung verzweigt sich oder läuft in sich zurück und hat keine einzelne Mittellinie.',
  fillHasHole: 'Diese Füllung hat ein Loch: Wie ein O hat sie keine einzelne Mittellinie.',
  fillHasBorder:
    'Diese Füllung hat einen Rand, und den kann ein Satinstreifen nicht haben. Schalten Sie den Rand zuerst aus.',
  fillTooWideForStroke:
    'Diese Füllung ist {{mm}} mm breit: Ein Satinstreifen hätte {{mm}} mm lange Stiche. Sie ist kein Strich.',
  crossedOutline: 'Diese Kontur kreuzt sich selbst. „Kreuzungen entwirren“ trennt sie zuerst.',
  noStrokeFills:
    'Keine dieser Füllungen ist ein Strich, dem ein Satinstreifen folgen könnte (zu breit, mit Loch oder verzweigt).',
  turnedFillsToColumns_one: '{{count}} Füllung in einen Satinstreifen entlang ihrer Mittellinie umgewandelt',
  turnedFillsToColumns_other: '{{count}} Füllungen in Satinstreifen entlang ihrer Mittellinien umgewandelt',
  knockdownMeshGrain:
    'Das ist ein Flornetz: Seine Reihen laufen absichtlich quer zu denen des Designs, damit es den Flor flach hält.',
  onlyFillFollowsGuide:
    'Nur Füllungen folgen einer Richtungskurve. Satinbereiche, Satinstreifen und dekorative Strukturen bekommen ihre Richtung anders.',
  selectFillForGrain:
    'Wählen Sie eine Füllung aus. „Stiche der Form anpassen“ lässt ihre Reihen der Form folgen.',
  alreadyFollowsGuide:
    'Diese Füllung folgt schon einer Richtungskurve. „Stiche parallel ausrichten“ gibt ihr wieder eine gerade Richtung.',
  fillBendsTooTightly:
    'Diese Füllung biegt sich {{where}} zu eng für ihre Breite: Die Reihen würden sich dort übereinanderlegen.',
  fillIsRing:
    'Diese Füllung ist ein Ring. Die Reihen würden einmal herum laufen, und Anfang und Ende lägen übereinander. Teilen Sie den Ring zuerst in zwei Hälften.',
  fillHasNoLength:
    'Diese Füllung ist etwa so lang wie breit und hat keine Länge, der die Reihen folgen könnten.',
  grainAlreadyStraight:
    'Die Form dieser Füllung ist fast gerade (sie dreht sich nur um {{deg}} Grad). „Stiche parallel ausrichten“ gibt ihr eine gerade Richtung.',
  noCurvingCentreline:
    'Keine dieser Füllungen hat eine gebogene Mittellinie, der die Reihen folgen könnten (gerade, so lang wie breit, ein Ring oder zu eng gebogen).',
  grainFollowsShape: 'Die Reihen folgen jetzt der Form: Sie drehen sich auf {{mm}} mm um {{deg}} Grad',
  fillsFollowShapes: '{{count}} Füllungen folgen jetzt ihren Formen (mit Drehungen von {{lo}}-{{hi}} Grad)',
  stitchesNotMeasuredYet:
    'Diese Füllung lässt sich nicht sticken, also gibt es keine Stiche zu vergleichen. Die Stickprüfung sagt, warum.',
  alreadyApplique: 'Diese Form ist schon eine Applikation. Im Fenster „Applikation“ stellen Sie sie ein.',
  appliqueFillHasHole:
    'Diese Füllung hat ein Loch. Der Stoff einer Applikation bedeckt die ganze Kontur, und das Loch läge darunter.',
  tooNarrowForApplique:
    'Diese Füllung ist zu schmal für den {{mm}} mm breiten Satinrand einer Applikation: Er würde sie ganz bedecken.',
  appliqueCostsMore:
    'Eine Applikation hätte {{after}} Stiche, die Füllung hat {{before}} ({{pct}} mehr). Sie würde mehr kosten als die Füllung, die sie ersetzt.',
  appliqueNotWorth:
    'Eine Applikation hätte {{after}} Stiche, die Füllung hat {{before}} ({{pct}} weniger). Das lohnt den Stopp für den Stoff nicht.',
  knockdownNotApplique:
    'Das ist ein Flornetz: Es liegt unter dem Design und hält den Flor flach. Aus ihm wird kein Stoff.',
  selectFillForApplique:
    'Wählen Sie eine Füllung aus. „Auto-Applikation“ macht aus einer großen, glatten Füllung ein Stück Stoff mit Satinrand.',
  turnedIntoApplique_one:
    '{{count}} Füllung in eine Applikation umgewandelt: {{before}} → {{after}} Stiche. Die Maschine hält nach der Positionierlinie an, damit Sie den Stoff auflegen können',
  turnedIntoApplique_other:
    '{{count}} Füllungen in Applikationen umgewandelt: {{before}} → {{after}} Stiche. Die Maschine hält nach der Positionierlinie an, damit Sie den Stoff auflegen können',

  clauses: {
    withRemark: '{{done}}; {{remark}}',
    both: '{{first}} und {{second}}',
    percent: '{{pct}} %',
    range: '{{least}}-{{most}}',
    left_one: '{{count}} Form blieb unverändert',
    left_other: '{{count}} Formen blieben unverändert',
    leftLettering_one: '{{count}} Form blieb unverändert, weil sie als Schriftzug gruppiert ist',
    leftLettering_other: '{{count}} Formen blieben unverändert, weil sie als Schriftzug gruppiert sind',
    leftLiveText_one:
      '{{count}} Form blieb unverändert: Bearbeitbarer Text entsteht neu aus seiner Schriftart',
    leftLiveText_other:
      '{{count}} Formen blieben unverändert: Bearbeitbarer Text entsteht neu aus seiner Schriftart',
    leftDelicate_one:
      '{{count}} Form blieb unverändert: Feine Stoffe und Leder brauchen eine leichte Unterlage',
    leftDelicate_other:
      '{{count}} Formen blieben unverändert: Feine Stoffe und Leder brauchen eine leichte Unterlage',
    leftThin_one: '{{count}} blieb unverändert, weil der Strich darum zu dünn ist',
    leftThin_other: '{{count}} blieben unverändert, weil die Striche darum zu dünn sind',
    nowSatin_one: '{{count}} Buchstabe wird jetzt als Satin gestickt, weil seine Füllreihen zu kurz wären',
    nowSatin_other:
      '{{count}} Buchstaben werden jetzt als Satin gestickt, weil ihre Füllreihen zu kurz wären',

    objects_one: '{{count}} Objekt',
    objects_other: '{{count}} Objekte',
    shapes_one: '{{count}} Form',
    shapes_other: '{{count}} Formen',
    fills_one: '{{count}} Füllung',
    fills_other: '{{count}} Füllungen',
    satins_one: '{{count}} Satinobjekt',
    satins_other: '{{count}} Satinobjekte',
    lines_one: '{{count}} Linie',
    lines_other: '{{count}} Linien',
    stitches_one: '{{count}} Stich',
    stitches_other: '{{count}} Stichen',
    corners_one: '{{count}} Ecke',
    corners_other: '{{count}} Ecken',
    cornerSettings_one: '{{count}} Form, die ihre Eckeneinstellung abgerundet hat',
    cornerSettings_other: '{{count}} Formen, die ihre Eckeneinstellung abgerundet hat',
    sharpPoints_one: '{{count}} scharfe Spitze',
    sharpPoints_other: '{{count}} scharfe Spitzen',
    columnEnds_one: '{{count}} Streifenende',
    columnEnds_other: '{{count}} Streifenenden',
    toFlat: '{{points}}, jetzt {{mm}} mm breit',
    bumps_one: '{{count}} Beule',
    bumps_other: '{{count}} Beulen',
    roughPatches_one: '{{count}} raue Stelle',
    roughPatches_other: '{{count}} raue Stellen',
    strays: '{{objects}} mit {{stitches}}, mehr als {{mm}} mm vom Rest entfernt',
    strayObjects_one: '{{count}} einzelnes Objekt',
    strayObjects_other: '{{count}} einzelne Objekte',
    outlinesUntangled_one: '{{count}} Kontur entwirrt',
    outlinesUntangled_other: '{{count}} Konturen entwirrt',
    nowInPieces_one: 'jetzt {{count}} Teil',
    nowInPieces_other: 'jetzt {{count}} Teile',
    loopsCut_one: '{{count}} kleine Schleife entfernt (in {{lines}})',
    loopsCut_other: '{{count}} kleine Schleifen entfernt (in {{lines}})',
    linesCarried_one: '{{count}} Linie bis dahin geführt, wovor sie aufhörte',
    linesCarried_other: '{{count}} Linien bis dahin geführt, wovor sie aufhörten',
    stretches_one: '{{count}} Stück, das um bis zu {{mm}} mm abwich',
    stretches_other: '{{count}} Stücke, die um bis zu {{mm}} mm abwichen',
    movedUpTo: 'um bis zu {{mm}} mm verschoben',
    halvesMatched: 'die Hälften stimmten zu {{pct}} % überein und sind jetzt genau gleich',
    levelledWidth: '{{least}}-{{most}} → {{mm}} mm',
    wideAtLeast: 'mindestens {{mm}} mm breit',
    turn: '{{from}} → {{to}}',
    clockwise: 'um {{deg}}° im Uhrzeigersinn',
    stitchAngles: 'Stichwinkel {{turns}} Grad',
    pullDown: 'Zugausgleich auf {{mm}} mm verringert ({{shapes}})',
    shortStitches_one: 'kurze Stiche bei {{count}} Satinobjekt',
    shortStitches_other: 'kurze Stiche bei {{count}} Satinobjekten',
    bendsEased_one: 'die Biegung von {{count}} Satinobjekt gemildert',
    bendsEased_other: 'die Biegungen von {{count}} Satinobjekten gemildert',
    shortStitchesMeant_one: '{{count}} Objekt, dessen kurze Stiche das Garn halten oder der Form folgen',
    shortStitchesMeant_other: '{{count}} Objekte, deren kurze Stiche das Garn halten oder der Form folgen',
    underlay: {
      center: 'Mittellauf unter {{count}}',
      zigzag: 'Zickzack unter {{count}}',
      edges: 'Kantenlauf unter {{count}}',
      grid: 'Raster unter {{count}}',
    },
    sides: { left: 'links', right: 'rechts', top: 'oben', bottom: 'unten' },
    figures: { circle: 'Kreis', oval: 'Oval', square: 'Quadrat', rectangle: 'Rechteck' },
  },
}
