/**
 * Labels the library of ready-made shapes, from its button to the tray and the tip on a single
 * shape. The button caption is split in two: design ends in a hyphen and elements starts in lower
 * case, so together they read as one hyphenated word. Shape totals arrive through slots, so the
 * text holds no fixed number.
 */
export const shapeLibraryButton = {
  design: 'Gestaltungs-',
  designElementsBrowseSearchLIBRARY:
    'Gestaltungselemente. Eine Bibliothek mit {{LIBRARY_SHAPE_COUNT}} Formen zum Stöbern und Suchen.',
  designElementsPickOneLIBRARY:
    'Gestaltungselemente. Wählen Sie eine von {{LIBRARY_SHAPE_COUNT}} Formen und ziehen Sie dann auf der Arbeitsfläche, um sie zu platzieren.',
  elements: 'elemente',
}

/**
 * The count in elements uses number formatting, so 1234 appears as 1.234 in German. noMatch
 * mentions English names because a German search term can fail although the shape exists.
 */
export const shapeLibraryPopover = {
  closeDesignElementsLibraryEsc: 'Gestaltungselemente schließen (Esc)',
  collapseAllGroups: 'Alle Gruppen einklappen',
  collapseEveryGroupSection: 'Alle Gruppen und Abschnitte einklappen',
  designElements: 'Gestaltungselemente',
  dockBackUnderButton: 'Wieder unter der Schaltfläche andocken',
  dockTrayBackUnderRibbon: 'Das Fenster wieder oben unter seiner Schaltfläche andocken',
  dragMoveTray: 'Ziehen, um das Fenster zu verschieben',
  expandAllGroups: 'Alle Gruppen ausklappen',
  expandEveryGroupSection: 'Alle Gruppen und Abschnitte ausklappen',
  filterDesignElements: 'Gestaltungselemente filtern',
  elements: '{{count, number}} Elemente',
  hitsLIBRARYSHAPECOUNTMatch: '{{hits}} von {{LIBRARY_SHAPE_COUNT}} passen zu „{{shapeFilter}}“',
  noMatch: 'Kein Gestaltungselement passt zu „{{shapeFilter}}“. Die meisten haben englische Namen.',
  pickElementThenDragCanvas:
    'Element wählen, dann auf der Arbeitsfläche ziehen, um es zu platzieren · Umschalt = frei verzerren · Esc = abbrechen',
  popLibraryOutIntoFloating: 'Die Bibliothek in ein eigenes Fenster lösen',
  popOutFloatingTrayStays:
    'Ablösen: ein eigenes Fenster, das offen bleibt, während Sie ein Element nach dem anderen platzieren',
  search: 'Suchen…',
  showAll: 'Alle {{count}} anzeigen',
  trayStaysOpenBetweenPicks:
    'Das Fenster bleibt zwischen den Elementen offen · am Kopf ziehen, um es zu verschieben · Esc schließt es',
}

/**
 * A plain click has no drag to set a size, so the hint says that it places the smallest sewable
 * one.
 */
export const basicShapesFlyout = {
  basicShapes: 'Grundformen',
  openDesignElements: 'Mehr in den Gestaltungselementen',
  pickOneThenDragCanvas: 'Eine wählen, dann auf der Arbeitsfläche ziehen',
  shiftPlainClick: 'Umschalt = frei verzerren · Nur klicken = kleinste stickbare Größe',
}

/**
 * The second text adds a minimum size, for example „ab 12 mm“, below which clean sewing is not
 * promised.
 */
export const libraryShapeTip = {
  labelSewsAsRunningStitch: '{{label}}. Wird als Laufstich gestickt',
  baseSmallestCleanSizeToFixed: '{{base}}. Sauber gestickt ab {{toFixed}} mm',
}
