/**
 * Covers the panel that moves, resizes and turns a selection by typed values, its idle state, the
 * sewn size and the shared slider hints. Positions count from the top left corner of the hoop, and
 * scaling starts from the left and top edges, so a new width or height leaves that corner in
 * place. Two rotation hints must not be confused: for a selection at 30°, turning by 45 ends at
 * 75°, while setting the angle to 45 ends at 45°.
 */
export const transformPanel = {
  apply: 'Anwenden',
  degreesRotateSelectionClockwiseAbout:
    'Um so viel Grad wird die Auswahl im Uhrzeigersinn um ihre eigene Mitte gedreht. Einmalig.',
  heightSelectionScalesTopEdge:
    'Höhe der Auswahl (skaliert von der oberen Kante aus; die Stichdichte bleibt gleich)',
  leftEdgeSelectionMeasuredHoop:
    'Linke Kante der Auswahl, gemessen von der oberen linken Ecke des Stickrahmens',
  lengthObjectsBoxWholeSelection: '{{length}} Objekte. Sie werden gemeinsam verschoben und skaliert.',
  positionObjectSBoundingBox:
    'Der Rahmen um das Objekt, gemessen ab der linken oberen Ecke des Stickrahmens.',
  resizing: 'Die Größe wird auf der Arbeitsfläche geändert. {{percent}} % der bisherigen Größe.',
  resizingFreely:
    'Die Größe wird auf der Arbeitsfläche geändert. {{across}} % × {{down}} % der bisherigen Größe.',
  rotateSelectionManyDegreesAbout:
    'Die Auswahl um so viel Grad um ihre eigene Mitte drehen (lässt sich rückgängig machen)',
  rotatingCanvasV: 'Wird auf der Arbeitsfläche gedreht. {{v}}.',
  rotation: 'Drehung',
  selectionSAngleDegreesClockwise:
    'Der Winkel der Auswahl in Grad, im Uhrzeigersinn. 0 ist waagerecht: Mit 0 und „Anwenden“ richten Sie sie gerade.',
  setSelectionSAngleValue: 'Den Winkel der Auswahl auf diesen Wert setzen (lässt sich rückgängig machen)',
  topEdgeSelectionMeasuredHoop:
    'Obere Kante der Auswahl, gemessen von der oberen linken Ecke des Stickrahmens',
  widthSelectionScalesLeftEdge:
    'Breite der Auswahl (skaliert von der linken Kante aus; die Stichdichte bleibt gleich)',
}

/**
 * B and H stand for Breite and Höhe; wHScaleTogether and the sewn size hint refer to these
 * letters, so they change together.
 */
export const transformPanelInactive = {
  apply: 'Anwenden',
  heightSelection: 'Höhe der Auswahl',
  leftEdgeSelection: 'Linke Kante der Auswahl',
  lockAspectRatio: 'Proportional',
  widthLetter: 'B',
  heightLetter: 'H',
  rotateBy: 'Drehen',
  topEdgeSelection: 'Obere Kante der Auswahl',
  wHScaleTogether: 'B und H ändern sich gemeinsam',
  widthSelection: 'Breite der Auswahl',
  selectObject: 'Wählen Sie ein Objekt aus, um hier Lage, Größe und Drehung einzustellen.',
}

/**
 * The stitched size can exceed the entered one, because borders reach past the outline;
 * afterTheDrop and measuring stand in until a figure is ready.
 */
export const sewnSizeRow = {
  afterTheDrop: 'nach dem Loslassen',
  measuring: 'wird gemessen…',
  sewn: 'Gestickte Größe',
  sizeStitchesWillSewAs:
    'So groß werden die Stiche, wie die Stickdatei sie misst (Kanten können über B und H hinausreichen)',
}

/**
 * valuesDiffer warns that a typed value replaces the differing values of all selected objects, not
 * just one.
 */
export const sliderField = {
  labelValue: 'Wert für {{label}}',
  titleTypeValueEnterApplies: '{{title}}. Wert eintippen; die Eingabetaste übernimmt ihn',
  typeValueEnterApplies: 'Wert eintippen; die Eingabetaste übernimmt ihn',
  valuesDiffer:
    'Die ausgewählten Objekte haben verschiedene Werte. Ein Wert, den Sie einstellen, gilt für alle.',
}
