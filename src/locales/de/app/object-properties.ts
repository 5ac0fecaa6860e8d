/**
 * Supplies the German wording for an object's sewing properties: stitch type, density, border,
 * corners, jagged edges, fabric presets, appliqué, ties and travel, for one object or a whole
 * selection. The objects hold only constants; callers pick a key and fill its slots, so both names
 * must stay as they are. Numbered tags such as <0> mark where react-i18next inserts an element,
 * and their numbers must survive rewording. The bare key holes serves as a heading without a
 * count, while holes_one and holes_other need one. followShapeFill contains an invisible soft
 * hyphen, so a plain text search for the word misses it.
 */
export const sewAttributePanel = {
  add2ndRail: '2. Kurve',
  addMoveRemoveObjectS:
    'Die Richtungslinien dieses Objekts auf der Arbeitsfläche hinzufügen, verschieben oder entfernen ({{keys}})',
  appliqu: 'Applikation',
  appliqueSwitch: 'Stoff statt Füllung',
  appliquFabricSColourRealistic:
    'Die Farbe des Applikationsstoffs in der Ansicht „Realistisch“ (nur Anzeige: wird nicht gestickt)',
  appliquSequenceOverridesRegionFill: 'Statt der Stichart oben wird die Applikation so gestickt:',
  auto: 'Auto',
  auto2: '(auto)',
  blendIntoSecondColourCopy:
    'In eine zweite Farbe übergehen: Eine Kopie liegt mit umgekehrtem Verlauf darüber, sodass eine Farbe verblasst, während die andere erscheint. Die Kopie ist danach ausgewählt; geben Sie ihr die zweite Farbe.',
  bodyNotSewn: 'Nicht gestickt. Wählen Sie oben eine Stichart, um es zu sticken.',
  borderColour: 'Randfarbe',
  borderCorners: 'Ecken des Randes',
  borderObject: 'Randobjekt',
  borderOutline: 'Rand / Kontur',
  borderPullComp: 'Zugausgleich des Randes',
  borderStitchType: 'Stichart des Randes',
  borderThickness: 'Randstärke',
  chosenPathToolsAutoPath:
    'Von „Stickpfad optimieren“ oder „Ohne Fadenschnitt verbinden“ gewählt; was Sie hier einstellen, ändern diese Werkzeuge nicht mehr.',
  chosenWithLettering:
    'Mit der Schrift gewählt, damit der Faden so selten wie möglich abgeschnitten wird; was Sie hier einstellen, gilt, bis der Text bearbeitet wird.',
  clickPointsCanvasDrawInterior:
    'Punkte auf der Arbeitsfläche anklicken, um ein Loch zu zeichnen; Eingabetaste beendet, Esc bricht ab',
  cover: 'Deckstich',
  coverWidth: 'Breite des Deckstichs',
  densityGradientSEndBottom:
    'Die Dichte am Ende des Verlaufs: die untere Kante, wenn die Reihen waagerecht laufen.',
  densityGradientSStartTop:
    'Die Dichte am Beginn des Verlaufs: die obere Kante, wenn die Reihen waagerecht laufen. Die Stichrichtung dreht den Verlauf mit.',
  direction: 'Richtung',
  drawDirectionLinesAcrossObject:
    'Richtungslinien über das Objekt ziehen (A → B); zwei oder mehr drehen die Stiche ({{keys}})',
  drawDirectionalGuideFillAngle: 'Eine Richtungskurve zeichnen, der die Reihen der Füllung folgen',
  drawGuide: 'Kurve',
  end: 'Ende',
  entry: 'Anfang',
  entryExit: 'Anfang / Ende',
  exit: 'Ende',
  fabric: 'Stoff',
  featheredEdge: 'Weiche Kante',
  featheredEdgeTip: 'Die Reihen enden bis zu 1 mm vor der Kante, die dadurch weich wirkt',
  fillColour: 'Füllfarbe',
  fillTypeLaysNoUnder: 'Diese Stichart hat keine Unterlage: Man sähe sie zwischen den Linien',
  lightAreaLaysNoUnder:
    'Bei so weitem Reihenabstand gibt es keine Unterlage: Man sähe sie zwischen den Reihen',
  followShapeFill: 'Form­folgende Füllung',
  gradation: 'Dichteverlauf',
  gradient: 'Verlauf',
  gradientEnd: 'Ende des Verlaufs',
  gradientStart: 'Beginn des Verlaufs',
  holes: 'Löcher',
  holes_one: '{{count}} Loch',
  holes_other: '{{count}} Löcher',
  labelHoleDragCanvasSize:
    'Loch: {{label}}. Auf der Arbeitsfläche ziehen bestimmt die Größe; Umschalt verzerrt frei, Esc bricht ab',
  directionLines_one: '{{count}} Richtungslinie · ein Winkel',
  directionLines_other: '{{count}} Richtungslinien',
  directionLinesTurning: '{{count}} Richtungslinien · drehend',
  linesTurnSatinFillStitch:
    'Linien drehen Satin und Füllung; diese Stichart nimmt den Winkel der ersten Linie.',
  lockRun: 'Haltenaht',
  longestSingleStitchAllowedLonger:
    'Der längste erlaubte Stich; längere werden geteilt. 0 schaltet die Grenze aus',
  machineStopAfterPlacementOperator:
    'Nach der Positionierlinie anhalten, damit Sie den Stoff auflegen können',
  makeColourBlend: 'Farbübergang erstellen',
  maxStitch: 'Max. Stich',
  nameCode: '{{name}} {{code}}',
  nextVertex: 'Nächster Knoten',
  nodeNumber: 'Knoten {{number}}',
  none: 'Keine',
  notSewnChooseBorderType: 'Kein Rand. Wählen Sie oben eine Randart, um einen hinzuzufügen.',
  notUsedLines: 'Gibt es bei Linien nicht',
  notUsedSatinColumns: 'Gibt es bei Satinstreifen nicht',
  objectSThreadColour: 'Die Garnfarbe dieses Objekts',
  notFollowingOrdinary: 'Formfolgende Füllung: aus (gewöhnliche Füllung)',
  notFollowingDirection: 'Formfolgende Füllung: aus (nimmt die Richtung oben)',
  onlyRowsWidened: 'Nur Füllungen, Satin und Zickzack werden gegen den Zug des Garns verbreitert',
  pattern: 'Muster',
  previousVertex: 'Vorheriger Knoten',
  pullComp: 'Zugausgleich',
  removeAllGuidesRestoreSingle: 'Alle Richtungskurven entfernen und wieder mit einem Winkel füllen',
  removeAppliquRevertOrdinaryRegion:
    'Die Applikation entfernen und wieder einen gewöhnlichen Bereich daraus machen',
  removeEveryDirectionLineObject:
    'Alle Richtungslinien entfernen: Das Objekt wird wieder im Winkel seiner Richtung gestickt',
  removeMostRecentlyAddedHole: 'Das zuletzt hinzugefügte Loch entfernen',
  resetEntryFirstVertex: 'Den Anfang auf den ersten Knoten zurücksetzen',
  resetExitLastVertex: 'Das Ende auf den letzten Knoten zurücksetzen',
  rounded: 'Rund',
  roundedBandCurvesThroughCorners:
    'Rund: Der Rand läuft gebogen um die Ecken. Spitz: Jede Ecke läuft spitz zu, wie bei einem Bilderrahmen',
  edgeSewnByCover: 'Die Applikation hat ihren eigenen Rand: „Deckstich“, weiter unten',
  satinColumnSewnAsBorder: 'Ein Satinstreifen wird selbst wie ein Rand gestickt',
  sewnInOwnOrder: 'Diese Stiche werden in ihrer eigenen Reihenfolge gestickt, vom ersten bis zum letzten.',
  setClosedObjectsLineSews:
    'Gilt für geschlossene Objekte. Eine Linie wird von ihrem ersten Punkt zu ihrem letzten gestickt',
  setSewTypeFillSee: 'Stellen Sie die Stichart auf „Füllung“, um die Drehung zu sehen.',
  sewingPath: 'Stickpfad',
  shape: 'Form',
  sharp: 'Spitz',
  shortStitches: 'In Kurven kürzen',
  shortensAlternateStitchesInnerEdge:
    'Verkürzt in engen Satinkurven jeden zweiten Stich an der Innenkante, wo sie sich drängen',
  start: 'Anfang',
  steilSWidthSatinWide: 'Die Breite der Satinlinie, vom Anfang bis zum Ende gleich',
  steilWidth: 'Satinbreite',
  stitchType: 'Stichart',
  stitchLength: 'Stichlänge',
  stitchTypeSewsAcrossHoles:
    'Diese Stichart läuft über Löcher hinweg; Satin, Füllung und die Sticharten unter „Strukturiert“ lassen sie frei.',
  stitchesFollowShape: 'Diese Stiche folgen der Form des Objekts und haben keinen eigenen Winkel',
  stitching: 'Stiche',
  stopTrimAfterTackDown:
    'Nach der Heftnaht anhalten, damit Sie den Stoff abschneiden können (vor dem Deckstich)',
  swapStartEndGradientRuns: 'Beginn und Ende tauschen: Der Verlauf geht andersherum',
  switchUnderSewChoosePattern: 'Schalten Sie die Unterlage ein, um ihr Muster zu wählen',
  tackdown: 'Heftnaht',
  theseLinesCrossSoSews:
    'Diese Linien kreuzen sich, daher wird nur im Winkel der ersten gestickt. Schieben Sie sie auseinander.',
  theseLinesDoNotMake:
    'Diese Linien ergeben keinen Streifen durch die Form, daher wird nur im Winkel der ersten gestickt. Legen Sie jede quer über die Form, von Kante zu Kante und der Reihe nach, oder jede von der Außenkante zum selben Loch, der Reihe nach ringsum.',
  theseLinesDoNotMake2:
    'Diese Linien ergeben keinen Streifen durch die Form, daher wird nur im Winkel der ersten gestickt. Legen Sie jede einmal quer über die Form, von Kante zu Kante und der Reihe nach.',
  theseLinesRunDifferentHoles:
    'Diese Linien führen zu verschiedenen Löchern, daher wird nur im Winkel der ersten gestickt. Legen Sie sie quer über das Objekt, oder jede von seiner Kante zum selben Loch.',
  thickness: 'Stärke',
  thread: 'Garn',
  turnRegionIntoAppliquObject:
    'Aus diesem Bereich eine Applikation machen (Positionierlinie, Stopp, Heftnaht, Deckstich)',
  turningGuides_one: 'Drehend · {{count}} Richtungskurve',
  turningGuides_other: 'Drehend · {{count}} Richtungskurven',
  underSewPattern: 'Muster der Unterlage',
  underlay: 'Unterlage',
  width: 'Breite',
  lines: 'Linien',
  selectObject:
    'Wählen Sie ein Objekt aus, um es hier zu bearbeiten. Auch Richtung, Unterlage, Löcher, Applikation und Rand erscheinen hier, bei Objekten, für die es sie gibt.',
  threadEntersLeaves:
    'Wo das Sticken dieses Objekts beginnt und endet. Danach richten sich Verbindungsstiche und Vernähen.',
  placementStep: 'Positionierlinie',
  stopStep: 'Stopp',
  tackdownStep: 'Heftnaht',
  coverStep: 'Deckstich',
  unlimited: 'aus',
}

/**
 * Wording for edits that reach every selected object, so the tips keep saying that a choice
 * applies to all. Copying works differently: one shape is the source, and only the remaining
 * selected objects receive its attributes, with the border as a separate option. Border controls
 * need every selected object to have a border, and notAllTakeBorder names the kinds that cannot.
 * Cutting a hole goes by size: the smaller shape is removed from the larger. lengthShapesSelected
 * has only a plural wording, which fits a selection of two or more.
 */
export const multiSewAttributePanel = {
  thread: 'Garn',
  colour: 'Farbe',
  recolourEverySelectedObject: 'Alle ausgewählten Objekte umfärben',
  patternEverySelectedObjectPicking: 'Das Muster aller ausgewählten Objekte. Was Sie wählen, gilt für alle',
  turnUnderSewEverySelected: 'Die Unterlage für alle ausgewählten Objekte einschalten',
  allOn: 'Ein',
  turnUnderSewOFFEvery: 'Die Unterlage für alle ausgewählten Objekte ausschalten',
  allOff: 'Aus',
  cutSmallerSelectedShapeOut: 'Die kleinere ausgewählte Form als Loch aus der größeren ausschneiden',
  notAllTakeBorder: 'Satinstreifen, Linien und Schriftzüge aus Satin haben keinen Rand',
  shownWhenEverySelectedObject: 'Erscheint, wenn alle ausgewählten Objekte einen Rand haben',
  howEverySelectedObjectS:
    'Wie der Rand aller ausgewählten Objekte gestickt wird. Was Sie wählen, gilt für alle',
  copySewAttributes: 'Stickeigenschaften kopieren',
  copyFrom: 'Kopieren von',
  alsoCopyBorder: 'Auch den Rand kopieren',
  applyShapeSSewAttributes: 'Den übrigen ausgewählten Objekten die Stickeigenschaften dieser Form geben',
  lengthShapesSelected: '<0>{{length}}</0> Objekte ausgewählt. Änderungen gelten für alle',
  punchInnerAsHole: '⊙ Innere als Loch ausstanzen',
  applyToOthers: 'Auf die ganze Auswahl anwenden',
  nameSewType: '{{name}} ({{sewType}})',
}

/**
 * Tells the user that a fill and its border are two linked objects here, not one object with a
 * border property.
 */
export const splitPairAttributePanel = {
  fillBorderTwoLinkedObjects: 'Füllung + Rand: zwei verbundene Objekte',
}

/**
 * Density and spacing are two views of one value, each the reciprocal of the other: 2,5 stitches
 * per mm means 0,4 mm between them. v takes the density and v2 the spacing; swapping them would
 * still read as a valid sentence but give wrong figures.
 */
export const densityHint = {
  density: 'Dichte',
  apart: '{{mm}} mm Abstand',
  vStitchesFillRowsPer: '{{v}} Stiche (oder Füllreihen) pro mm. {{v2}} mm Abstand',
}

/**
 * The base slot opens the sentence and is followed by a full stop, so the text put there should
 * not end with one. The two warnings overlap, since a density above the 95 % mark is also above
 * the 75 % mark; the stricter one has to be tested first. A design denser than 80 % of the others
 * gets the milder text, one denser than 97 % the warning about perforated fabric and breaking
 * thread.
 */
export const densityBandTitle = {
  baseDenserThan95Professionally:
    '{{base}}. Dichter als 95 % der professionell digitalisierten Designs. Das perforiert leichten Stoff und lässt das Garn reißen.',
  baseHeavierThan75Professionally:
    '{{base}}. Dichter als 75 % der professionell digitalisierten Designs. Auf festem Stoff mit dem richtigen Vlies in Ordnung; auf allem Leichten ein Risiko.',
}

/**
 * Both long texts warn that a border value is not comparable with a fill density. The first gives
 * the distance between stitches along the border. The second is for bands sewn from side to side
 * and states how much denser the same number turns out: if a value of 4 produces 8 crossings per
 * mm, times is 2 and the text ends "2-mal so dicht gestickt". The hyphen belongs to the German
 * word, so times must be a bare number.
 */
export const borderDensityHint = {
  borderDensity: 'Randdichte',
  vV2MmStitchAlong:
    '{{v}}: alle {{v2}} mm ein Stich entlang des Randes. Nicht dieselbe Einheit wie die Dichte der Füllung.',
  bandCrossings:
    '{{v}} ergibt {{crossings}} Querstiche pro mm mit {{apart}} mm Abstand an jeder Kante. Nicht dieselbe Einheit wie die Dichte der Füllung: Satin liegt dichter als eine Füllung, derselbe Wert wird hier {{times}}-mal so dicht gestickt.',
}

/**
 * Auto radius is 1,5 times half the width: a 3 mm border has a half width of 1,5 mm, which gives
 * 2,25 mm. The factor is written into four texts, for borders and columns, with and without the
 * current mm, so a change to the rule touches all four. Auto needs a width to start from, hence
 * the two messages for selections lacking one. A corner follows its object until it is edited,
 * which gives it a setting of its own; useObjectS leads back. heldTo covers corners whose sides
 * are too short for the requested radius.
 */
export const cornersControl = {
  autoFollowsSatinZigzagBorder:
    '„Auto“ richtet sich nach der Breite eines Satin- oder Zickzackrandes, und die Auswahl hat keinen',
  autoNeedsBorders:
    '„Auto“ richtet sich nach der Breite eines Satinstreifens oder eines Satin- oder Zickzackrandes, und nicht alles Ausgewählte hat eine',
  autoOfBorder:
    'Auto: Der Radius ist 1,5 × die halbe Breite des Randes (hier {{mm}} mm); spitze Ecken bleiben spitz. Klicken Sie, um ihn selbst einzustellen',
  autoOfColumn:
    'Auto: Der Radius ist 1,5 × die halbe Breite des Streifens (hier {{mm}} mm); spitze Ecken bleiben spitz. Klicken Sie, um ihn selbst einzustellen',
  backToBorder: 'Auto: Der Radius ist 1,5 × die halbe Breite des Randes; spitze Ecken bleiben spitz',
  backToColumn: 'Auto: Der Radius ist 1,5 × die halbe Breite des Streifens; spitze Ecken bleiben spitz',
  cornerHasOwnSetting: 'Diese Ecke hat ihre eigene Einstellung.',
  cornerRadius: 'Eckenradius',
  cornerRadiusOutlineBorderFollows:
    'Wie weit die Ecken der Kontur (oder ihres Randes) gerundet werden, soweit jede Ecke es zulässt',
  cornerSewsObjectSSetting:
    'Diese Ecke folgt der Einstellung des Objekts: Eine Änderung gibt ihr eine eigene.',
  cornerShape: 'Eckform',
  cornerStyle: 'Stichverlauf um die Ecke',
  corners: 'Eckform',
  cornersOfShape: 'Ecken der Form',
  givePickedCornersBackObject: 'Die gewählten Ecken wieder der Einstellung des Objekts folgen lassen',
  howSatinZigzagBandBorder:
    'Wie die Stiche eines Satin- oder Zickzackrandes oder eines Satinstreifens um jede Ecke laufen',
  lengthCornersPickedChangeGives:
    '{{length}} Ecken gewählt: Eine Änderung gibt ihnen ihre eigene Einstellung.',
  lengthCornersPickedTheirOwn: '{{length}} Ecken gewählt, mit eigenen Einstellungen.',
  pickedCornersDifferChangeSets: 'Die gewählten Ecken sind verschieden: Eine Änderung gilt für alle.',
  radius: 'Radius',
  selectedObjectsCornersDifferChange:
    'Die Ecken der ausgewählten Objekte sind verschieden: Eine Änderung gilt für alle.',
  sharpCornerHasNoRadius: 'Eine spitze Ecke hat keinen Radius: Wählen Sie „Rund“ oder „Abgeschrägt“',
  style: 'Stichverlauf',
  heldTo: 'Höchstens {{mm}} mm, wo die Seiten einer Ecke für mehr zu kurz sind.',
  useObjectS: 'Wie das Objekt',
}

/**
 * Bevel and round share the radius: the straight cut starts where the rounding would have begun,
 * so a larger radius also cuts off more. Sharp keeps the drawn corner and has no radius, which is
 * why cornersControl tells the user to choose one of the other two names first. Those names are
 * quoted there and must match.
 */
export const cornerShapes = {
  bevel: 'Abgeschrägt',
  bevelTip: 'Abgeschrägt. Die Ecke wird dort gerade abgeschnitten, wo bei „Rund“ die Rundung beginnen würde',
  round: 'Rund',
  roundTip: 'Rund. Die Ecke wird mit dem Radius unten abgerundet; Füllung und Rand folgen beide der Kurve',
  sharp: 'Spitz',
  sharpTip: 'Spitz. Die Ecke wie gezeichnet: Die Stiche laufen bis in ihre Spitze',
}

/**
 * These describe how stitches run around a corner, independently of the shape of the corner
 * itself. Auto decides by angle: a 120° corner is above 110° and gets turning stitches, while a
 * 90° corner is mitred. Exactly 110° counts as mitred, because the text says "größer als". The tip
 * for auto quotes "Gehrung", so it has to follow any renaming of mitred.
 */
export const cornerStyles = {
  auto: 'Auto',
  autoTip:
    'Auto. Jede Ecke nach ihrem Winkel: Ist er größer als 110°, drehen sich die Stiche, sonst treffen sie sich wie bei „Gehrung“',
  autoTurn: 'Gedreht',
  autoTurnTip: 'Gedreht. Die Stiche drehen sich um die Innenseite der Ecke',
  lapped: 'Überlappend',
  lappedTip:
    'Überlappend. Beide Seiten laufen mit geraden Stichen über die ganze Ecke: Die zweite liegt über der ersten',
  mitred: 'Gehrung',
  mitredTip:
    'Gehrung. Die Stiche jeder Seite bleiben gerade bis zur Diagonale der Ecke; dort treffen sich die Seiten wie bei einem Bilderrahmen',
  open: 'Offen',
  openTip:
    'Offene Ecke. Die erste Seite endet gerade an der zweiten, die durch die Ecke hindurch weiterläuft',
}

/**
 * The depth is measured to the tips of the longest stitches. Since the stitches reach out by
 * differing amounts, a depth of 2 mm means that some stop short of 2 mm, not that the whole edge
 * moves outwards.
 */
export const jaggedEdgeControl = {
  off: 'Aus',
  aCleanEdge: 'Eine saubere Kante',
  both: 'Beide',
  bothSidesJagged: 'Beide Seiten gezackt',
  jaggedEdgeFeatherEdgeStitches:
    'Die Stiche ragen verschieden weit über die Kante hinaus, für Fell, Federn oder Gras',
  jaggedEdge: 'Gezackte Kante',
  rowLabel: 'Gezackte Kante',
  howFarJaggedSideS: 'Wie weit die längsten Stiche über die Kante reichen',
  jagDepth: 'Zackentiefe',
}

/**
 * The same two sides get different names depending on what is sewn. For a line they are left and
 * right as seen in the sewing direction, so reversing the line swaps them. For a region they are
 * where rows start and end, which is left and right only while the rows run horizontally. For a
 * border they are the outer and inner edge. One and Two must keep the same side in label and tip.
 */
export const jagSideWords = {
  lineOne: 'Links',
  lineTwo: 'Rechts',
  lineTipOne: 'Die linke Seite der Linie, in der Richtung, in der sie gestickt wird',
  lineTipTwo: 'Die rechte Seite der Linie, in der Richtung, in der sie gestickt wird',
  upper: 'Oben',
  lower: 'Unten',
  regionOne: 'Reihenanfang',
  regionTwo: 'Reihenende',
  regionTipOne: 'Die Seite, an der die Reihen beginnen: die linke, solange sie waagerecht laufen',
  regionTipTwo: 'Die Seite, an der die Reihen enden: die rechte, solange sie waagerecht laufen',
  borderOne: 'Außen',
  borderTwo: 'Innen',
  borderTipOne: 'Die Außenkante des Randes',
  borderTipTwo: 'Die Innenkante des Randes',
}

export const fabricPresetSelector = {
  customSettings: 'Eigene Einstellungen',
  fabricPresets: 'Stoffvor\u00adeinstellungen',
  fabricPresetsSetDensityPull:
    'Stoffvoreinstellungen legen Dichte, Zugausgleich, Unterlage und Stichlängen von Füllungen und Satin fest. Wählen Sie ein solches Objekt aus',
  labelAdvice: '{{label}}: {{advice}}',
  notForAppliques: 'Wirkt nicht auf Applikationen',
  selectFillSatinColumn: 'Für Füllung oder Satin',
  theseSettingsMatchNoFabric:
    'Diese Einstellungen entsprechen keiner Stoffvoreinstellung. Wählen Sie eine, um Dichte, Zugausgleich, Unterlage und Stichlängen der Auswahl festzulegen (einmal „Rückgängig“ nimmt alles zurück).',
}

/**
 * Spells out which values a preset touches, and the exceptions matter most. Satin columns keep
 * their density, except that "Feine Stoffe" lowers it. Every affected object gets the underlay
 * pattern, but only fills and satin areas also have underlay switched on; a column with underlay
 * off stays off. "Leder" additionally lengthens running stitches that are too short. These
 * sentences restate behaviour and must be checked whenever preset rules change, as must the quoted
 * preset names.
 */
export const fabricPresetsInfo = {
  fabricGuide: 'Leitfaden zu Stoffen ↗',
  fillsColumns: 'Füllungen / Streifen',
  densitySet:
    '<0>Dichte</0>: ändert sich bei Füllungen und Satinbereichen. Satinstreifen behalten ihre Dichte, außer bei „Feine Stoffe“: Dort wird sie gesenkt',
  preset: 'Voreinstellung',
  pull: 'Zug',
  pullSet: '<0>Zugausgleich</0>',
  stitchLengths: 'Stichlängen',
  stitchLengthsSet:
    '<0>Stichlängen</0>: die Stichlänge einer Füllung, und wo lange Satinstiche geteilt werden',
  underlaySet:
    '<0>Unterlage</0>: Alle erhalten das Muster aus der Tabelle. Bei Füllungen und Satinbereichen wird die Unterlage auch eingeschaltet; bei Satinstreifen bleibt sie ein- oder ausgeschaltet, wie sie war',
  whatFabricPresetSets: 'Was eine Stoffvoreinstellung festlegt',
  picking:
    'Wenn Sie einen Stoff wählen, ändern sich diese Werte der ausgewählten Füllungen, Satinbereiche und Satinstreifen (einmal „Rückgängig“ nimmt alles zurück):',
  leftAsTheyAre:
    'Unverändert bleiben: alle anderen Sticharten (z. B. Wellen- oder Motivfüllung), Ränder, Applikationen, importierte Stiche und Linien (Ausnahme: „Leder“ verlängert zu kurze Laufstiche). Welches Vlies und welche Folie zum Stoff passen, steht unter dem Menü, sobald Sie einen gewählt haben.',
}

/**
 * The summary is assembled from smaller texts, which is why they are lower case or abbreviated:
 * ties on with a 3 mm threshold reads "vernäht · Schnitt >3 mm". The > agrees with "bis zu" in
 * gapsTravel: a gap of exactly 3 mm may still be bridged, one of 3,1 mm is cut. Length alone does
 * not decide, since a short gap is also cut when more than one travel stitch would show.
 * stitches_one and stitches_other contain only the noun, so the number has to be shown separately.
 */
export const connectorSettingsPanel = {
  alwaysTrim: 'immer Schnitt',
  bridgeShortGapsInsteadTrimming: 'Kurze Lücken überbrücken, statt abzuschneiden',
  lockStitchesWhereEachObject: 'Vernähstiche, wo jedes Objekt beginnt',
  lockStitchesWhereEachObject2: 'Vernähstiche, wo jedes Objekt endet',
  stitches_one: 'Stich',
  stitches_other: 'Stiche',
  tieIn: 'Am Anfang',
  tieOff: 'Am Ende',
  tieSize: 'Anzahl',
  tieTieOffLocksTravel:
    'Vernähen am Anfang und Ende, Verbindungsstiche oder Fadenschnitte: gilt beim Export des Designs',
  ties: 'Vernähen',
  tiesOff: 'unvernäht',
  tiesOn: 'vernäht',
  tiesTravels: 'Übergänge',
  tiesTravelsSummary: '{{ties}} · {{trim}}',
  travelRuns: 'Verbindungsstiche',
  travels: 'Verbindungsstiche',
  trimOver: 'Abschneiden ab',
  trimTravelThresholdMmMm: 'Schnitt >{{travelThresholdMm}} mm',
  gapsTravel:
    'Bei Lücken bis zu dieser Länge bleibt der Faden ganz, wenn höchstens ein Verbindungsstich zu sehen ist. Sonst und bei längeren Lücken schneidet die Maschine ihn ab. Vernähstiche und Verbindungsstiche kommen beim Export hinzu.',
}

/**
 * Reasons why a copied style cannot be applied to a target. Lines and shapes refuse each other's
 * style in both directions because their stitch types differ, and laid stitches accept none at
 * all. Appliqué is the one case with a way out: the user switches it off first, and the quoted
 * name has to match the label appliqu in sewAttributePanel.
 */
export const stylePainter = {
  shapeStyleOnLine:
    'Der Stil einer Form lässt sich nicht auf eine Linie übertragen: Sie haben verschiedene Sticharten.',
  lineStyleOnShape:
    'Der Stil einer Linie lässt sich nicht auf eine Form übertragen: Sie haben verschiedene Sticharten.',
  laidStitchesTakeNoStyle: 'Diese Stiche werden so gestickt, wie sie gelegt sind, und nehmen keinen Stil an',
  appliqueTakesNoStyle:
    'Eine Applikation behält ihren Stoff und ihren Deckstich. Schalten Sie „Applikation“ erst aus, um diesen Stil auf sie zu übertragen.',
}
