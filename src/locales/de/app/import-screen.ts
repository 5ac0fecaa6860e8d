export const importScreen = {
  savedPath: 'Gespeichert unter {{path}}',
  exportFailedV: 'Die SVG-Datei konnte nicht gespeichert werden: {{v}}',
  unknownError: 'der Grund ist nicht bekannt',
  includeColourDesign: 'Diese Farbe wieder sticken',
  excludeColourLeaveUnsewn: 'Diese Farbe nicht sticken',
  fillRegion: 'Füllung',
  outlineRunning: 'Kontur (Laufstich)',
  ignore: 'Nicht sticken',
  mergeColourIntoAnotherThread: 'Diese Farbe mit einem anderen Garn vereinen',
  merge: 'Vereinen…',
  tracedPathsNodesColour: 'Nachgezeichnete Umrisse und Knoten dieser Farbe',
  pathsPNodesN: 'Umrisse {{paths}} · Knoten {{nodes}}',
  pageColouredAreasInsideDesign: 'Flächen in der Farbe des Hintergrunds, die im Inneren gestickt werden',
  pathsPInside: 'Umrisse im Inneren: {{paths}}',
  mergedInto: 'vereint mit',
  sewnAs: 'Wie {{hex}} gestickt wird',
  threadsOfColours_one: '{{count}} Garn aus {{colours}}.',
  threadsOfColours_other: '{{count}} Garne aus {{colours}}.',
  coloursDetected_one: '{{count}} erkannten Farbe',
  coloursDetected_other: '{{count}} erkannten Farben',
  eyeOrMerge:
    'Ein Klick auf das Auge lässt eine Farbe ungestickt, „Vereinen…“ stickt sie mit dem Garn einer anderen Farbe des Bildes.',
  blendsFolded_one:
    '{{count}} Mischfarbe an den Kanten ging in den Flächen daneben auf. Weiche Kanten bekommen kein eigenes Garn.',
  blendsFolded_other:
    '{{count}} Mischfarben an den Kanten gingen in den Flächen daneben auf. Weiche Kanten bekommen kein eigenes Garn.',
  vectorizeImage: 'Ein Bild digitalisieren',
  exportVector: 'Umrisse speichern…',
  skipVectorizing: 'Nur Bild einfügen',
  tracePreviewFailed: 'Die Vorschau ist fehlgeschlagen: {{reason}}',
  nothingToSew:
    'In diesen Umrissen gibt es nichts zu sticken. Holen Sie eine Farbe oder einen Umriss zurück und versuchen Sie es noch einmal.',
  digitizingTakesAWhile: 'Wird digitalisiert. Das kann eine Weile dauern',
  picture: 'Bild',
  segments: 'Farbflächen',
  off: 'aus',
  width: 'Breite',
  height: 'Höhe',
  fitToHoop: 'Einpassen ({{width}}×{{height}})',
  largerThanHoop: 'Größer als der Stickrahmen ({{width}} × {{height}} mm).',
  resetTraceSettings: 'Einstellungen zurücksetzen',
  fineLines_one:
    '{{count}} feiner Strich wird als Linie gestickt. In einem größeren Design wird Satin daraus.',
  fineLines_other:
    '{{count}} feine Striche werden als Linien gestickt. In einem größeren Design wird Satin daraus.',
  pictureTooFine:
    'Das Bild ist feiner, als Garn es zeigen kann. Deshalb wird es in größeren Flächen gestickt.',
  partsLeftOut_one:
    '{{count}} Teil ist zu klein zum Sticken und entfällt. Unter „Umrisse“ ist er eingekreist.',
  partsLeftOut_other:
    '{{count}} Teile sind zu klein zum Sticken und entfallen. Unter „Umrisse“ sind sie eingekreist.',
  pathsDropped_one: '{{count}} Umriss von Hand weggelassen.',
  pathsDropped_other: '{{count}} Umrisse von Hand weggelassen.',
  saveTracedPathsAsSVG: 'Die nachgezeichneten Umrisse als SVG-Datei speichern',
  donTTraceAnythingPlaces:
    'Nichts nachzeichnen lassen: Das Bild kommt auf die Arbeitsfläche, und Sie zeichnen darüber',
  createEmbroideryObjectsPathsShown: 'Aus den gezeigten Umrissen Objekte machen',
  digitizing: 'Wird digitalisiert…',
  autoDigitize: 'Digitalisieren',
  digitizeSeveralVariationsImageBackground:
    'Mehrere Varianten des Bildes im Hintergrund digitalisieren und vergleichen',
  generating: 'Wird erzeugt…',
  closeScreenKeepSessionLater: 'Das Fenster schließen und die Arbeit hier für später behalten',
  colours: 'Farben',
  maxColours: 'Höchstzahl der Farben',
  segmenting: 'Farben werden gesucht…',
  reSegment: 'Farben neu suchen',
  traceQuality: 'Nachzeichnen',
  sizeAwareTracingAt: 'Details an die Größe anpassen ({{toFixed}}\u00a0mm)',
  sizeAwareTracingNoSize: 'Details an die Größe anpassen (Größe fehlt)',
  measureToleranceMillimetresFinishedDesign: 'Alle Einstellungen in Millimetern des fertigen Designs messen',
  setFinishedSizeBelowFirst: 'Geben Sie zuerst unten die fertige Größe ein',
  fitCurvesArtwork: 'Kurven an das Bild anpassen',
  sizeAwareTracingPlacesOwn: '„Details an die Größe anpassen“ setzt die Knoten auf seine eigene Weise',
  placesEditingNodesSoStitched:
    'Setzt nur so viele Knoten, wie die gestickte Kontur braucht, damit sie sich leicht bearbeiten lässt',
  setFinishedSizeBelowFirst2: 'Geben Sie zuerst unten die fertige Größe ein',
  pathDetail: 'Genauigkeit',
  fine: 'fein',
  medium: 'mittel',
  coarse: 'grob',
  howFarTracedOutlineMay: 'Wie weit die Kontur vom Bild abweichen darf. Je niedriger, desto genauer',
  despeckle: 'Flecken entfernen',
  dropsTracedAreasSmallerThan: 'Lässt Flächen weg, die kleiner sind als dieser Wert',
  tofixedMm: '{{toFixed}} mm²',
  smallestHole: 'Kleinstes Loch',
  dropsInteriorCutOutsSmaller: 'Füllt Löcher, die kleiner sind als dieser Wert',
  sameAsDespeckle: 'wie „Flecken entfernen“',
  cornerThreshold: 'Eckenwinkel',
  howSharpTurnMustStay: 'Wie scharf ein Knick sein muss, um eine Ecke zu bleiben',
  offPlainPolygon: 'aus (nur gerade Linien)',
  tofixed: '{{toFixed}}°',
  curveSmoothness: 'Kurven glätten',
  mostCurveMayTurnBetween:
    'Wie stark sich eine Kurve von Knoten zu Knoten höchstens drehen darf. Je niedriger, desto glatter, aber mit mehr Knoten',
  tofixedPerNode: '{{toFixed}}° je Knoten',
  cornerDetailScale: 'Eckengenauigkeit',
  howFarAlongOutlineCorner:
    'Wie viel der Kontur betrachtet wird, um eine Ecke zu finden. Bei höheren Werten zählen kleine Kerben nicht als Ecken',
  howCloselyTraceFollowsArtwork: 'Wie eng die Kontur dem Bild folgt. Je niedriger, desto genauer',
  dropsTracedHolesSmallerThan:
    'Lässt Flächen und Löcher weg, die weniger als diesen Anteil des Bildes ausmachen',

  edgeSmoothing: 'Kantenglättung',
  cleansRaggedEdgesSinglePixel:
    'Säubert vor dem Nachzeichnen ausgefranste Kanten und einzelne verirrte Pixel',
  restoreDefaultTraceSettings: 'Zurück zu den Standardeinstellungen für das Nachzeichnen',
  finishedSize: 'Fertige Größe',
  vAspectLocked: '{{v}}, Seitenverhältnis gesperrt',
  aspectLockedArtwork: 'Seitenverhältnis an das Bild gebunden',
  fitDesignWidthHeightMm: 'Das Design in den Stickrahmen mit {{width}} × {{height}} mm einpassen',
  traceResult: 'Ergebnis',
  paths: 'Umrisse',
  nodes: 'Knoten',
  holes: 'Löcher',
  threads: 'Garne',
  colourSegmentsWillTraced: 'Die Farben, wie sie nachgezeichnet werden',
  theOriginalImage: 'Das ursprüngliche Bild',
  tracedVectorPathsDigitizerWill: 'Die nachgezeichneten Umrisse, aus denen Objekte werden',
  showEveryTracedNodePoints: 'Alle Knoten der nachgezeichneten Umrisse anzeigen',
  zoomOut: 'Verkleinern',
  zoomIn: 'Vergrößern',
  zoomFitWholeImageWindow: 'Das ganze Bild in das Fenster einpassen',
  fit: 'Alles',
  zoomActualPixelSize: 'Ein Pixel des Bildes auf ein Pixel des Bildschirms',
  clickPathDropDragPan: 'Umriss anklicken, um ihn wegzulassen oder zurückzuholen · ziehen zum Verschieben',
  clickSegmentExcludeColourDrag:
    'Farbe anklicken, um sie wegzulassen oder zurückzuholen · ziehen zum Verschieben',
  detectedColours: 'Erkannte Farben',
  noColoursDetected: 'Keine Farben gefunden: Dieses Bild ist durchsichtig.',
  imgwImgHPx: '{{imgW}} × {{imgH}} px',
  waitSegmentationFinish: 'Warten Sie, bis die Farben gefunden sind',
  segmentImageFirst: 'Lassen Sie zuerst die Farben des Bildes suchen',
  waitTracePreviewFinish: 'Warten Sie, bis die Vorschau fertig ist',
  waitCurrentDigitizeFinish: 'Warten Sie, bis das Digitalisieren fertig ist',
  setFinishedSizeFirst: 'Geben Sie zuerst die fertige Größe ein',
}

/**
 * Two explanations exclude one another, depending on whether the fabric has the background's
 * colour. Take a badge with white letters on a white background: on navy fabric the letters are
 * sewn in white and the surroundings stay bare, so pageColouredAreasSewn applies; on white fabric
 * the letters are left open too, and fabricMatchesPageSoPage applies. The first text sends the
 * user to the view „Umrisse“, which must stay the same word as paths in importScreen.
 * canvasFabricValue and canvas both name the canvas fabric through the value slot, one as a full
 * label and one in short form.
 */
export const importFabricChoice = {
  fabricDesignWillSewnEnclosed:
    'Der Stoff, auf den das Design gestickt wird. Danach entscheidet sich, ob eingeschlossene Flächen in der Farbe des Hintergrunds gestickt werden oder ob dort der Stoff zu sehen bleibt',
  sameAsPage: 'Wie der Hintergrund',
  canvasFabricValue: 'Stoff der Arbeitsfläche ({{value}})',
  canvas: '{{value}} (Arbeitsfläche)',
  pageColouredAreasSewn:
    'Was im Design die Farbe des Hintergrunds hat (Schrift in einem Abzeichen, Löcher in Buchstaben), wird in dieser Farbe gestickt; der Hintergrund ringsum bleibt frei. Klicken Sie eine solche Fläche in der Ansicht „Umrisse“ an, um sie dem Stoff zu überlassen.',
  fabricMatchesPageSoPage:
    'Dieser Stoff hat die Farbe des Hintergrunds, daher bleiben Flächen in dieser Farbe frei.',
}

/**
 * These messages belong to different points of the import and give different advice. The first is
 * for a picture that yields no variations at all, where simply repeating would not help, so it
 * tells the user to search the colours again, echoing the reSegment label „Farben neu suchen“. The
 * other two are for work that broke off, while making variations or while placing the design, and
 * suggest another try. None has a slot for a reason, unlike tracePreviewFailed in importScreen, so
 * an error detail passed in would not appear.
 */
export const importSession = {
  noVariationsCouldBuiltImage:
    'Aus diesem Bild ließen sich keine Varianten machen. Suchen Sie die Farben neu und versuchen Sie es noch einmal.',
  autoTuneFailed: 'Die Varianten konnten nicht erzeugt werden. Versuchen Sie es noch einmal.',
  couldNotPlaceDesign:
    'Das Design konnte nicht auf der Arbeitsfläche platziert werden. Versuchen Sie es noch einmal.',
}

/**
 * A click works as a switch for one outline: the first leaves it out, the next brings it back.
 * pathsDropped in importScreen words the resulting number, so two outlines clicked once read "2
 * Umrisse von Hand weggelassen." and clicking one of them again leaves "1 Umriss von Hand
 * weggelassen." The gesture is also described by clickPathDropDragPan, so both texts have to
 * change together.
 */
export const pathsPreview = {
  clickPathDropDesignClick:
    'Umriss anklicken, um ihn im Design wegzulassen; ein weiterer Klick holt ihn zurück',
}

/**
 * Same switch as in pathsPreview, but for a whole colour and not a single outline, so a click here
 * reaches further. It has the effect that eyeOrMerge in importScreen gives to the eye: the colour
 * stays unsewn until it is brought back. clickSegmentExcludeColourDrag describes the same click
 * and must agree with this text.
 */
export const segmentPreview = {
  clickSegmentExcludeDesignClick:
    'Farbe anklicken, um sie im Design wegzulassen; ein weiterer Klick holt sie zurück',
}

/**
 * The slot names say little about their content: min is the number of the variation being worked
 * on and is printed as passed, so it must count from 1, while filter is how many are finished, as
 * in "Angehalten: 3 von 6 Varianten fertig". The count in sameDesign covers the others only: with
 * three identical designs, each one shows 2. moreIssues likewise wants the remainder, so 5 issues
 * with 3 listed gives "+ 2 weitere". The names inside whatTheyDo repeat place and useTheseSettings
 * word for word and must follow them. stitches groups its digits, 12500 becoming "12.500 Stiche";
 * objects does not.
 */
export const autoTunePanel = {
  preparingColourPalettes: 'Die Farben werden vorbereitet…',
  digitizingVariationMinTotal: 'Variante {{min}} von {{total}} wird digitalisiert…',
  stoppedFilterTotalVariationsFinished: 'Angehalten: {{filter}} von {{total}} Varianten fertig',
  filterTotalVariationsDigitized: '{{filter}} von {{total}} Varianten digitalisiert',
  generateVersions: 'Varianten erzeugen',
  orderedGuideNote:
    'Die besten Varianten stehen vorn: nah am Bild, mit wenigen Problemen und wenigen Garnen. Nehmen Sie das als Anhaltspunkt und urteilen Sie mit eigenen Augen.',
  place: 'Platzieren',
  useTheseSettings: 'Einstellungen übernehmen',
  whatTheyDo:
    '<0>Platzieren</0> setzt eine Variante auf die Arbeitsfläche; nach <0>Einstellungen übernehmen</0> können Sie sie noch anpassen.',
  noPicture: 'kein Bild',
  matchesPictureToFixed: 'Entspricht dem Bild zu {{toFixed}} %',
  notScored: 'Nicht mit dem Bild verglichen',
  putDesignCanvasCloseVectorizer: 'Dieses Design auf die Arbeitsfläche setzen und das Fenster schließen',
  placing: 'Wird platziert…',
  loadVariationSColoursTrace: 'Die Farben und Einstellungen dieser Variante in das Importfenster laden',
  unknownError: 'der Grund ist nicht bekannt',
  unsewn: 'Hintergrund bleibt frei',
  stitched: 'Hintergrund gestickt',
  threads_one: '{{count}} Garn',
  threads_other: '{{count}} Garne',
  standardTrace: 'Normal nachgezeichnet',
  sizeAwareTrace: 'Der Größe angepasst',
  stitches_one: '{{count, number}} Stich',
  stitches_other: '{{count, number}} Stiche',
  objects_one: '{{count}} Objekt',
  objects_other: '{{count}} Objekte',
  moreIssues: '+ {{count}} weitere',
  sameDesign_one: 'Gleiches Design wie {{count}} andere Variante',
  sameDesign_other: 'Gleiches Design wie {{count}} andere Varianten',
  notDigitized_one: '{{count}} Variante konnte nicht digitalisiert werden:',
  notDigitized_other: '{{count}} Varianten konnten nicht digitalisiert werden:',
}

/**
 * The user is asked to decide between discarding and keeping, and note gives the grounds: shapes,
 * colours, angles and densities are recovered from the stitches, but the original underlay and
 * stitch positions are not, so the rebuild will differ from the file and needs comparing.
 * Softening that text would hide why the choice exists. lowConfidence needs two full sentences
 * because verb and pronoun change as well as the noun: 1 gives "1 Objekt ist … prüfen Sie es", 4
 * gives "4 Objekte sind … prüfen Sie sie". It also promises that such objects are named in the
 * object panel, so that naming has to remain.
 */
export const rebuildFidelityModal = {
  title: 'Neuaufbau prüfen: {{fileName}}',
  note: 'Das ist eine <0>Nachbildung</0>: Formen, Farben, Winkel und Dichten der Bereiche sind aus den Stichen gewonnen, die ursprüngliche Unterlage und Lage der Stiche nicht. Sie lässt sich sauber auf jede Größe bringen. Vergleichen Sie und behalten oder verwerfen Sie sie dann.',
  fillRegion: 'Füllbereich',
  satinRegion: 'Satinbereich',
  runningRegion: 'Laufstichbereich',
  lowConfidence_one:
    '{{count}} Objekt ist unsicher eingeordnet; prüfen Sie es (es ist im Objektfenster benannt).',
  lowConfidence_other:
    '{{count}} Objekte sind unsicher eingeordnet; prüfen Sie sie (sie sind im Objektfenster benannt).',
  satinColumn: 'Satinstreifen',
  runningLine: 'Laufstichlinie',
  original: 'Original',
  rebuild: 'Neuaufbau',
  generating: 'Wird erzeugt…',
  overlayOriginalFileSStitches: 'Die Stiche der ursprünglichen Datei darüberlegen',
  discard: 'Verwerfen',
  keepRebuild: 'Neuaufbau behalten',
}
