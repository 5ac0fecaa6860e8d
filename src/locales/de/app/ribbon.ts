/**
 * Holds the German text for the design ribbon and for the tool panels that go with it: copies,
 * rings, basting, shadows, hoop fitting, appliqué, borders, overlap, foam satin and resizing.
 * There is no logic here; callers look a string up by key and fill the double-brace slots, so key
 * and slot names must stay put while the wording may change. Keys ending in _one and _other are
 * plural pairs in the i18next convention, chosen by the count value. Several strings quote the
 * label of another control, so renaming a label means searching for its quoted form, as with
 * „Einpassen“ in outsideHoopTip.
 */
export const ribbon = {
  label: 'Aktionen für das Design',
  nothingSelected: 'Nichts ausgewählt.',
  designEmpty: 'Das Design ist leer.',
  needsTwo: 'Wählen Sie zwei oder mehr Objekte, Gruppen oder Wörter aus.',
  needsOneArea: 'Wählen Sie eine geschlossene Form aus.',
  letteringTip: 'Schriftzug. Dort klicken, wo das Wort stehen soll, und tippen ({{keys}})',
  monogramTip: 'Monogramm. Initialen oder ein Name in einer fertigen Anordnung',
  alignTip: 'Die ausgewählten Objekte ausrichten und verteilen',
  array: 'Kopien',
  arrayTip: 'Kopien. Vervielfältigt die Auswahl im Kreis oder in Zeilen und Spalten',
  echo: 'Ringe',
  echoTip: 'Ringe. Linien aus Laufstichen rund um das ganze Design',
  basting: 'Heften',
  bastingTip:
    'Heftrahmen. Lange Stiche rund um das Design, zuerst gestickt, die den Stoff auf seinem Vlies halten',
  shadow: 'Schatten',
  shadowTip: 'Schlagschatten. Eine Kopie der Auswahl in einer anderen Farbe, darunter gestickt',
  fitHoop: 'Einpassen',
  fitHoopTip: 'An Stickrahmen anpassen. Macht das Design so groß, wie es hineinpasst, und zentriert es',
  applique: 'Applikation',
  appliqueTip: 'Applikation erstellen. Schnittlinie, Heftnaht und Rand rund um das ganze Design',
  border: 'Rand',
  borderTip: 'Rand anlegen. Ein Satin- oder Zickzackrand rund um das ganze Design',
  tackdown: 'Heftnaht',
  tackdownTip: 'Heftnaht anlegen. Ein lockerer Zickzack rund um das ganze Design, der den Stoff hält',
  cutline: 'Schnittlinie',
  cutlineTip:
    'Schnittlinie anlegen. Für aufgelegten Stoff: Eine Linie vor dem Design zeigt, wo er hinkommt, eine danach, wo Sie ihn abschneiden',
  convertSatin: 'Zu Satin',
  convertSatinTip:
    'In Satinstreifen umwandeln. Aus der ausgewählten Form wird ein Satinstreifen, der ihr der Länge nach folgt',
  merge: 'Verschmelzen',
  mergeTip: 'Verschmelzen. Aus überlappenden Formen wird eine einzige',
  overlap: 'Überlappung',
  overlapTip:
    'Überlappung entfernen. Was unter anderen Objekten verborgen liegt, wird nicht gestickt. Wenn Sie möchten, können Sie es auch endgültig wegschneiden',
  puff: '3D-Puff',
  puffTip: '3D-Puff. Satin über Schaumstoff, für eine erhabene Wirkung',
  stylePainter: 'Stil übertragen',
  stylePainterTip:
    'Stil übertragen. Klicken Sie auf das Objekt, dessen Stickweise Ihnen gefällt, dann auf die Objekte, die so aussehen sollen',
  splitBorder: 'Rand trennen',
  splitBorderTip:
    'Rand trennen. Formen, die Sie platzieren, erhalten ihren Rand als eigenes Objekt, mit eigenem Garn und eigenem Platz in der Stickreihenfolge',
  measure: 'Messen',
  measureTip: 'Messen. Von einem Punkt zum anderen ziehen ({{keys}})',
  scale: 'Größe',
  scaleTip:
    'Die Größe des Designs. Skalieren Sie die Auswahl oder das ganze Design, oder geben Sie eine genaue Größe ein',
  frameTip: 'Der Stickrahmen, in dem das Design gestickt wird. Wählen Sie einen anderen',
  rulers: 'Lineale',
  rulersTip: 'Lineale entlang der Arbeitsfläche anzeigen',
  grid: 'Raster',
  gridTip: 'Raster anzeigen',
  snap: 'Einrasten',
  snapTip: 'Gezogene Objekte rasten am Raster und aneinander ein. Halten Sie Alt, um sie frei zu platzieren',
  outsideHoop: 'Nicht im Rahmen',
  outsideHoopTip:
    'Ein Teil des Designs liegt außerhalb des Stickrahmens und kann dort nicht gestickt werden. „Einpassen“ verkleinert das Design, „Design aufteilen“ stickt es in mehreren Einspannungen',
  stitchesScaled: 'Stiche {{percent}} %',
  stitchesScaledTip:
    'Importierte Stiche wurden skaliert: Sie sind jetzt länger oder kürzer als in ihrer Datei und werden lockerer oder dichter gestickt. Ändern Sie die Größe um höchstens 10 %',
  pickStyle: 'Das Vorbild anklicken',
  styleOf: 'Stil: {{name}}',
}

/**
 * Groups a title, an explanation and a button text for each of five tools, with the shared prefix
 * tying the three together. arrayBlurb quotes „Kreis“ and „Raster“, the opening words of
 * circularWreath and gridStepRepeat in uiToolPanel, so those must change together. copiesMeet
 * covers a spacing smaller than the selection: a motif 40 mm wide repeated every 30 mm overlaps
 * its neighbour by 10 mm. fitHoopImported replaces the promise in fitHoopBlurb when imported
 * stitches are present, because those are stretched as they are and their density does not stay
 * the same.
 */
export const uiToolCopy = {
  arrayApply: 'Kopien erstellen',
  copiesMeet: 'Die Auswahl misst {{size}}. Bei diesem Abstand liegen die Kopien übereinander.',
  arrayBlurb:
    'Vervielfältigt die Auswahl. „Kreis“ dreht Kopien um eine Mitte (Kränze, Mandalas); „Raster“ verteilt Kopien im Stickrahmen (Aufnäher in Serie). Einmal „Rückgängig“ entfernt alle Kopien.',
  arrayTitle: 'Kopien anordnen',
  bastingApply: 'Heftrahmen hinzufügen',
  bastingBlurb:
    'Fügt ein Rechteck aus langen Stichen rund um das Design hinzu, das zuerst gestickt wird: Es heftet Vlies oder Folie am Stoff fest. Ziehen Sie die Heftstiche am Ende heraus.',
  bastingTitle: 'Heftrahmen',
  echoApply: 'Ringe hinzufügen',
  echoBlurb:
    'Ringe aus Laufstichen rund um das Design, jeder ein Stück weiter außen, wie beim Quilten. Sie werden nach dem Design gestickt, in der Farbe seines äußersten Objekts (oder mit dem Garn, das für neue Objekte festgelegt ist).',
  echoTitle: 'Ringe um das Design',
  fitHoopApply: 'An Stickrahmen anpassen',
  fitHoopBlurb:
    'Macht das Design so groß, wie es bei diesem Abstand in den Stickrahmen passt, und zentriert es. Die Stichdichte bleibt gleich (die Stiche werden neu erzeugt).',
  fitHoopImported:
    'Macht das Design so groß, wie es bei diesem Abstand in den Stickrahmen passt, und zentriert es. Importierte Stiche werden skaliert, wie sie sind, und liegen danach dichter oder lockerer; alle anderen werden in der neuen Größe neu erzeugt.',
  fitHoopTitle: 'An Stickrahmen anpassen',
  shadowApply: 'Schlagschatten hinzufügen',
  shadowBlurb:
    'Legt eine versetzte Kopie der Auswahl in anderer Farbe unter das Original und stickt sie zuerst. Wirkt am besten bei Schriftzügen.',
  shadowTitle: 'Schlagschatten',
}

/**
 * Spacing here runs from edge to edge of the same side, not across the gap, and the two distance
 * hints exist to prevent that mix-up: a 20 mm motif at 30 mm spacing leaves 10 mm free.
 * copiesIncludingOriginal counts the original while newCopies does not, so 8 in the field means 7
 * new copies. A full circle closes on itself, so 6 copies stand 60° apart, whereas on a 90° arc
 * the first stands at 0° and the last at 90°. The 5 mm maximum for basting is written into the
 * sentence and has to follow the limit of the control.
 */
export const uiToolPanel = {
  bastingDeliberatelyLong:
    'Heftstiche sind absichtlich lang, damit sie sich leicht herausziehen lassen. 4 mm sind üblich, 5 mm das Längste, was hier möglich ist.',
  cancel: 'Abbrechen',
  circularWreath: 'Kreis (Kranz)',
  columns: 'Spalten',
  commercialRunningStitch: 'Ein üblicher Laufstich misst 2,0 bis 2,5 mm.',
  copiesIncludingOriginal: 'Kopien (mit dem Original)',
  newCopies_one: '{{count}} neue Kopie der Auswahl.',
  newCopies_other: '{{count}} neue Kopien der Auswahl.',
  newShapes_one: '{{count}} neues Objekt.',
  newShapes_other: '{{count}} neue Objekte.',
  distanceBetweenLeftEdges:
    'Abstand zwischen den linken Kanten benachbarter Kopien, nicht die Lücke dazwischen.',
  distanceBetweenTopEdges:
    'Abstand zwischen den OBEREN Kanten benachbarter Kopien, nicht die Lücke dazwischen.',
  distanceFromDesignEdge: 'Abstand von der Kante des Designs bis zum innersten Ring.',
  firstRingAt: 'Erster Ring bei',
  fitsInside: '{{from}} → {{to}} ({{pct}} %) im Stickrahmen mit {{hoop}}.',
  full360SpacesCopiesEvenly:
    'Volle 360° verteilen die Kopien gleichmäßig ringsum; ein kleinerer Winkel legt sie auf einen Bogen, die erste und die letzte an seine Enden.',
  gridStepRepeat: 'Raster (Zeilen & Spalten)',
  horizontalSpacing: 'Waagerechter Abstand',
  keepCopiesUprightDoNot: 'Kopien aufrecht lassen (nicht mitdrehen)',
  marginAroundDesign: 'Abstand rund um das Design',
  marginInsideHoop: 'Abstand im Stickrahmen',
  nothingFitDesignEmptyMargin:
    'Nichts einzupassen. Das Design ist leer, oder dieser Abstand lässt keinen Platz.',
  offsetDown: 'Versatz nach unten',
  offsetRight: 'Versatz nach rechts',
  ringSpacing: 'Ringabstand',
  rings: 'Ringe',
  rotateAround: 'Drehen um',
  rows: 'Zeilen',
  selectObjectSRepeatFirst: 'Wählen Sie zuerst aus, was vervielfältigt werden soll.',
  selectObjectsShadowFirst: 'Wählen Sie zuerst aus, was einen Schatten erhalten soll.',
  selectionCentre: 'Mitte der Auswahl',
  shadowColour: 'Farbe des Schattens',
  shadowCopySThreadColour:
    'Die Garnfarbe des Schattens. Wie jede andere Farbe wird sie der Garnkarte des Designs zugeordnet.',
  stitchLength: 'Stichlänge',
  totalAngle: 'Gesamtwinkel',
  verticalSpacing: 'Senkrechter Abstand',
  working: 'In Arbeit…',
  wreathNeedsCentreOutsideMotif:
    'Ein Kranz braucht eine Mitte außerhalb des Motivs (meist die Rahmenmitte). Mit der Mitte der Auswahl drehen sich die Kopien auf der Stelle und ergeben eine Rosette.',
  hoopCentre: 'Rahmenmitte ({{at}})',
}

/**
 * The explanations describe a sewing order that the user acts on at the machine, so their sequence
 * must match what is sewn. For an appliqué that is placement line, pause, design, cut line, pause,
 * tackdown, border. The cut line tool has one line before the design and one after it, with a
 * pause after the first. In borderBlurb, the half-width distance comes from a border being centred
 * on its path: a 4 mm border at distance 0 covers 2 mm of each letter, and at distance 2 mm it
 * just clears them.
 */
export const smartToolCopy = {
  appliqueApply: 'Applikation erstellen',
  appliqueBlurb:
    'Macht aus dem ganzen Design eine Applikation. Zuerst stickt die Maschine eine Linie, die zeigt, wo der Stoff hinkommt, und wartet: Legen Sie den Stoff auf und halten Sie ihn mit Sprühkleber oder Klebeband fest. Darauf kommen das Design und ringsum die Schnittlinie. Die Maschine wartet wieder: Schneiden Sie den Stoff an dieser Linie ab. Dann folgen Heftnaht und Rand.',
  appliqueTitle: 'Applikation erstellen',
  borderApply: 'Rand hinzufügen',
  borderBlurb:
    'Gruppiert das Design und legt einen Satin- oder Zickzackrand um seinen Umriss. Bei Abstand 0 liegt der Rand mittig auf der Kante. Bei Schriftzügen wird die halbe Randbreite als Abstand vorgeschlagen, damit der Rand außerhalb der Buchstaben liegt.',
  borderTitle: 'Rand anlegen',
  cutlineApply: 'Schnittlinie hinzufügen',
  cutlineBlurb:
    'Für ein Design auf aufgelegtem Stoff: Zwei Linien aus Laufstichen folgen dem Umriss des Designs. Die erste wird vor dem Design gestickt und zeigt, wo Sie den Stoff auflegen; die Maschine wartet, bis das getan ist. Die zweite wird nach dem Design gestickt: An ihr entlang schneiden Sie den Stoff ab. Das Design wird dabei gruppiert.',
  cutlineTitle: 'Schnittlinie anlegen',
  tackdownApply: 'Heftnaht hinzufügen',
  tackdownBlurb:
    'Gruppiert das Design und legt einen lockeren Heft-Zickzack um seinen Umriss. Er ist so breit, dass er unter einem späteren Satin- oder Zickzackrand im selben Abstand ganz verschwindet.',
  tackdownTitle: 'Heftnaht anlegen',
}

/**
 * Labels the settings for tracing the outline of a design. The slot in tackDownLooseZigzagToFixed
 * is the difference in width, not the width itself: with a 4 mm border and the value 1, the
 * tackdown is 3 mm wide and stays hidden beneath it. Background removal has two wordings, one for
 * a fill that was found and one for none, so the option can explain itself when there is nothing
 * to remove. Its „Nicht gestickt“ is the same wording as sewTypes.notSewn and should be renamed
 * with it.
 */
export const smartTracePanel = {
  distance: 'Abstand vom Design',
  borderType: 'Randart',
  borderWidth: 'Randbreite',
  tackdownWidth: 'Breite der Heftnaht',
  cutLineRunningStitchUnder: 'Schnittlinie (Laufstich unter dem Rand)',
  mergeSeparatePartsIntoOne: 'Getrennte Teile zu einer Kontur verbinden (überbrückt jede Lücke)',
  removeBackgroundFillBodyNot: 'Hintergrundfüllung entfernen (Fläche → Nicht gestickt)',
  removeBackgroundFillNoneDetected: 'Hintergrundfüllung entfernen. Keine gefunden',
  satin: 'Satin',
  smoothing: 'Glättung',
  tackDownLooseZigzagToFixed: 'Heftnaht (lockerer Zickzack, {{toFixed}} mm schmaler als der Rand)',
  tracing: 'Umriss wird ermittelt…',
  zigzag: 'Zickzack',
}

/**
 * Serves two tools, removing overlap and merging shapes, each with an automatic switch and a
 * command for the current selection. The texts keep apart two effects that look alike: the switch
 * leaves hidden stitches out while objects overlap, but „Jetzt entfernen“ cuts the shape for good.
 * That quoted name is removeOverlapNow and must match it. onlySomeMerge reports a partial case,
 * such as 3 of 5 selected objects, and names the kinds left as they are. The count variants put
 * the number in brackets, so the same wording suits 1 and 4 and needs no plural pair.
 */
export const overlapToolPanel = {
  overlapTitle: 'Überlappung entfernen',
  overlapBlurb:
    'Wo ein späteres Objekt ein früheres bedeckt, machen die verborgenen Stiche den Stoff nur steif. Der Schalter unten lässt sie weg, solange die Objekte übereinanderliegen; „Jetzt entfernen“ schneidet die bedeckte Fläche endgültig heraus.',
  mergeTitle: 'Formen verschmelzen',
  mergeBlurb:
    'Macht aus überlappenden Formen eine einzige. Farbe, Stichart und Platz in der Stickreihenfolge übernimmt sie von der Form, die zuerst gestickt wird.',
  onlySomeMerge:
    '{{n}} der {{all}} ausgewählten Objekte lassen sich verschmelzen. Satinstreifen, Linien, Schriftzüge und Applikationen bleiben, wie sie sind.',
  autoRemoveOverlapClipLower: 'Überlappungen automatisch entfernen: Verborgenes wird nicht gestickt',
  partlyCovered_one:
    '{{count}} ausgewähltes Objekt ist teilweise bedeckt: Die bedeckte Fläche wird nicht gestickt.',
  partlyCovered_other:
    '{{count}} ausgewählte Objekte sind teilweise bedeckt: Die bedeckte Fläche wird nicht gestickt.',
  selectLowerObjectSomethingElse:
    'Wählen Sie ein Objekt aus, das teilweise unter einem anderen liegt, um es endgültig zu beschneiden. Satinstreifen und Schriftzüge werden nie beschnitten.',
  autoRemoveOverlapOffEvery:
    'Überlappungen werden nicht automatisch entfernt: Jedes Objekt wird ganz gestickt, auch unter den anderen.',
  selectLowerObjectLaterSewn: 'Wählen Sie ein Objekt aus, das ein später gesticktes teilweise bedeckt',
  cutCoveredAreaOutSelected: 'Die bedeckte Fläche endgültig aus den ausgewählten Objekten herausschneiden',
  removing: 'Wird entfernt…',
  removeOverlapNow: 'Jetzt entfernen',
  removeOverlapNowCount: 'Jetzt entfernen ({{count}})',
  autoMergeSameColourOverlapping:
    'Automatisch verschmelzen: Eine neue Form verbindet sich mit der gleichfarbigen, die sie überlappt',
  selectTwoMoreOverlappingRegion: 'Wählen Sie zwei oder mehr überlappende Formen aus',
  merging: 'Wird verschmolzen…',
  mergeSelectedNow: 'Auswahl verschmelzen',
  mergeSelectedNowCount: 'Auswahl verschmelzen ({{count}})',
}

/**
 * Answers a removal request that finds nothing worth cutting. „Nennenswertes“ matters: a sliver of
 * overlap may still be visible, so the text must not claim that the objects do not touch.
 */
export const overlapBake = {
  nothingSubstantialCoveredNoOverlap:
    'Es ist nichts Nennenswertes bedeckt, also gibt es keine Überlappung zu entfernen.',
}

/**
 * The selected sentence takes a ready-made list in its states slot, and canPuff, warned, isSetUp
 * and cannotPuff are the fragments worded to fit there, for example „5 ausgewählt: 3 geeignet, 2
 * schon eingerichtet.“ Both plural forms of these fragments read the same in German, yet both keys
 * are needed because the lookup goes by suffix. '3dPuff' is quoted since an identifier cannot
 * begin with a digit. The flatAfterFoam warning concerns order: flat objects sewn once the foam is
 * down stitch through it, which moving the foam objects to the end avoids.
 */
export const puffToolPanel = {
  '3dPuff': '3D-Puff',
  blurb:
    'Dichter Satin über einer Lage Schaumstoff hebt sich vom Stoff ab. Die Nadel durchtrennt den Schaumstoff entlang jeder Kante, sodass sich der Rest abreißen lässt.',
  setUp_one: '{{count}} Objekt für 3D-Puff eingerichtet.',
  setUp_other: '{{count}} Objekte für 3D-Puff eingerichtet.',
  selectSatinsPuffSatinColumns:
    'Wählen Sie den Satin für 3D-Puff aus: Satinstreifen, Satinformen oder Schriftzüge aus Satin.',
  selected: '{{count}} ausgewählt: {{states}}.',
  canPuff_one: '{{count}} geeignet',
  canPuff_other: '{{count}} geeignet',
  warned_one: '{{count}} mit Warnung',
  warned_other: '{{count}} mit Warnung',
  isSetUp_one: '{{count}} schon eingerichtet',
  isSetUp_other: '{{count}} schon eingerichtet',
  cannotPuff_one: '{{count}} nicht geeignet',
  cannotPuff_other: '{{count}} nicht geeignet',
  selectSatinNotPuffYet: 'Wählen Sie Satin aus, der noch nicht für 3D-Puff eingerichtet ist',
  setSelectedSatinsUp3D: 'Den ausgewählten Satin zum Sticken über Schaumstoff einrichten',
  setUpPuff: '3D-Puff einrichten',
  setUpPuffCount: '3D-Puff einrichten ({{count}})',
  selectPuffObject: 'Wählen Sie ein 3D-Puff-Objekt aus',
  backOrdinarySatinSewnExactly: 'Wieder gewöhnlicher Satin, genau wie vorher gestickt',
  removePuff: '3D-Puff entfernen',
  removePuffCount: '3D-Puff entfernen ({{count}})',
  selectEveryPuffObjectDesign: 'Alle 3D-Puff-Objekte im Design auswählen',
  selectPuffLength: '3D-Puff auswählen ({{length}})',
  foam: 'Schaumstoff',
  mmMmThick: '{{mm}} mm dick',
  foamSColourProductionSheet:
    'Die Farbe des Schaumstoffs für das Produktionsblatt. Wählen Sie die, die dem Garn am nächsten kommt',
  capColumnEnds: 'Enden verschließen',
  shortSatinAcrossEachOpen:
    'Ein kurzer Satin quer über jedes offene Ende, damit dort kein Schaumstoff hervorschaut',
  stopLayFoam: 'Zum Auflegen des Schaumstoffs anhalten',
  machineStopsBeforeFirstPuff:
    'Die Maschine hält vor dem ersten 3D-Puff-Objekt an, damit Sie den Schaumstoff auflegen können',
  layFoamBeforeStart:
    'Vor dem Schaumstoff wird nichts gestickt: Legen Sie ihn auf, bevor Sie die Maschine starten.',
  perforationRun: 'Abreißlinie',
  runningStitchRoundOutlineSewn:
    'Ein Laufstich rund um die Kontur, zuerst gestickt: Daran reißt der Schaumstoff sauber ab',
  flatAfterFoam_one:
    '{{count}} flaches Objekt wird nach dem Auflegen des Schaumstoffs gestickt, mitten hindurch.',
  flatAfterFoam_other:
    '{{count}} flache Objekte werden nach dem Auflegen des Schaumstoffs gestickt, mitten hindurch.',
  moveEveryPuffObjectEnd: 'Alle 3D-Puff-Objekte an das Ende der Stickreihenfolge verschieben',
  selectTheseObjects: 'Diese Objekte auswählen',
  vV2More: '{{v}} + {{v2}} weitere',
  sewPuffLast: '3D-Puff zuletzt sticken',
}

/**
 * Builds one sentence from two parts: sewn or someSewn is the frame, and density, pull,
 * densityAndPull or ownValues fills its values slot. The slot follows „gestickt mit“, so each
 * filler has to fit a dative; that is why ownValues reads „diesen Werten“. With both values the
 * result runs „gestickt mit Dichte 0,2 und 0,4 mm Zugausgleich, über einer Unterlage…“. someSewn
 * is for a mixed selection, such as 2 of 5 objects, where the note does not apply to the rest.
 */
export const puffStitchNote = {
  sewn: '3D-Puff: gestickt mit {{values}}, über einer Unterlage in der Mitte, und alle Stiche bleiben ungeteilt.',
  someSewn:
    '3D-Puff ({{count}} von {{selected}} ausgewählten): gestickt mit {{values}}, über einer Unterlage in der Mitte, und alle Stiche bleiben ungeteilt.',
  density: 'Dichte {{density}}',
  pull: '{{pull}} mm Zugausgleich',
  densityAndPull: 'Dichte {{density}} und {{pull}} mm Zugausgleich',
  ownValues: 'diesen Werten',
}

/**
 * Prompt for a field whose content is not a number; resizeDialog has its own wording because it
 * expects a percentage.
 */
export const actionPanel = { enterNumber: 'Geben Sie eine Zahl ein.' }

/**
 * Three titles separate one object, several objects and the whole design, and the two empty cases
 * have their own messages. newScaleRoundRound2 is for axes that differ, such as 120 % × 80 %,
 * while newScaleRound gives a single figure for both. The numbered tag in currentSize marks where
 * the caller's own element wraps the size, as in react-i18next, so the pair and its index 0 must
 * survive any rewording. densityOfImported stands in for densityPreserved when imported stitches
 * are involved, since those are scaled instead of regenerated.
 */
export const resizeDialog = {
  height: 'Höhe',
  enterPercentage:
    'Geben Sie einen Prozentwert ein. Eine genaue Größe stellen Sie mit der Schaltfläche darunter ein.',
  resizeObject: 'Objektgröße ändern',
  resizeLengthObjects: 'Größe von {{length}} Objekten ändern',
  resizeDesign: 'Größe des Designs ändern',
  nothingResizeSelectionEmpty: 'Es gibt nichts zu ändern: Nichts ist ausgewählt.',
  nothingResizeDesignEmpty: 'Es gibt nichts zu ändern: Das Design ist leer.',
  aspectRatioLocked: 'Seitenverhältnis gesperrt.',
  newScaleRoundRound2: 'Neuer Maßstab {{round}} % × {{round2}} %.',
  newScaleRound: 'Neuer Maßstab {{round}} %.',
  apply: 'Anwenden',
  currentSize: 'Jetzige Größe: <0>{{size}}</0>',
  densityOfImported:
    'Importierte Stiche werden skaliert, wie sie sind, und liegen danach dichter oder lockerer; alle anderen werden in der neuen Größe neu erzeugt.',
  densityPreserved: 'Die Stichdichte bleibt gleich (die Stiche werden in der neuen Größe neu erzeugt).',
}

/**
 * The size sentences show the effect of a percentage before it is applied: now is the present size
 * and scaled the result, so 100 mm at 50 % reads as giving 50 mm. The selection version needs a
 * plural pair, the design version does not. The ±10 % in scaleBlurb is the same limit that
 * stitchesScaledTip in the ribbon names, and both must change together. resizeExactly is keyed by
 * unit abbreviation, so a further unit needs an entry of its own; in is a reserved word but valid
 * as a property name.
 */
export const ribbonValuePanel = {
  scaleResize: 'Größe ändern',
  apply: 'Anwenden',
  selectionSize_one: 'Die Auswahl ({{count}} Objekt) misst {{now}}; {{percent}} % ergeben {{scaled}}.',
  selectionSize_other: 'Die Auswahl ({{count}} Objekte) misst {{now}}; {{percent}} % ergeben {{scaled}}.',
  designSize: 'Das Design misst {{now}}; {{percent}} % ergeben {{scaled}}.',
  nothingScaleDesignEmpty: 'Es gibt nichts zu skalieren: Das Design ist leer.',
  scaleBlurb:
    'Skaliert die Formen; die Stickeigenschaften bleiben, und die Stiche werden mit derselben Dichte neu erzeugt. Importierte Stiche werden dagegen nicht neu erzeugt, sondern gedehnt oder gestaucht; ab ±10 % erscheint oben eine Warnung.',
  scaleTo: 'Skalieren auf',
  resizeExactly: {
    mm: 'Genaue Größe in Millimetern…',
    cm: 'Genaue Größe in Zentimetern…',
    in: 'Genaue Größe in Zoll…',
  },
}
