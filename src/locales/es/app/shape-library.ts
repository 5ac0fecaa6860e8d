/**
 * Holds the Spanish text for finding a ready-made shape and placing it by dragging on the canvas,
 * from the button through the library window to the basic shapes and the tip on a single shape.
 * The number of shapes is passed in as LIBRARY_SHAPE_COUNT, so no sentence needs changing when the
 * library grows. The button caption is split in two: design followed by elements reads «Elementos
 * de diseño». Spanish puts the noun first, which is why the words look swapped against their keys.
 */
export const shapeLibraryButton = {
  design: 'Elementos',
  designElementsBrowseSearchLIBRARY:
    'Elementos de diseño. Busca y explora en la biblioteca de {{LIBRARY_SHAPE_COUNT}} formas.',
  designElementsPickOneLIBRARY:
    'Elementos de diseño. Elige una de las {{LIBRARY_SHAPE_COUNT}} formas y arrastra en el lienzo para colocarla.',
  elements: 'de diseño',
}

/**
 * The filter line takes three values: 12 hits out of 300 for «star» reads «12 de 300 coinciden con
 * «star»». noMatch adds that most names are in English, since a Spanish search word may find
 * nothing for that reason alone. In elements the count goes through number formatting, while
 * showAll inserts it as given. Esc has two meanings in these hints: it cancels the placing in
 * pickElementThenDragCanvas and closes the window in trayStaysOpenBetweenPicks, so the sentences
 * cannot be swapped.
 */
export const shapeLibraryPopover = {
  closeDesignElementsLibraryEsc: 'Cerrar la biblioteca de elementos de diseño (Esc)',
  collapseAllGroups: 'Contraer todos los grupos',
  collapseEveryGroupSection: 'Contraer todos los grupos y secciones',
  designElements: 'Elementos de diseño',
  dockBackUnderButton: 'Volver a ponerla debajo del botón',
  dockTrayBackUnderRibbon: 'Volver a poner la ventana debajo de su botón',
  dragMoveTray: 'Arrastra para mover la ventana',
  expandAllGroups: 'Expandir todos los grupos',
  expandEveryGroupSection: 'Expandir todos los grupos y secciones',
  filterDesignElements: 'Filtrar los elementos de diseño',
  elements: '{{count, number}} elementos',
  hitsLIBRARYSHAPECOUNTMatch: '{{hits}} de {{LIBRARY_SHAPE_COUNT}} coinciden con «{{shapeFilter}}»',
  noMatch: 'Ningún elemento de diseño coincide con «{{shapeFilter}}». La mayoría tiene nombre en inglés.',
  pickElementThenDragCanvas:
    'Elige un elemento y arrastra en el lienzo para darle tamaño y sitio · Mayús = deformar libremente · Esc = cancelar',
  popLibraryOutIntoFloating: 'Abrir la biblioteca en una ventana flotante',
  popOutFloatingTrayStays: 'Ventana flotante: sigue abierta mientras colocas cada elemento',
  search: 'Buscar…',
  showAll: 'Mostrar los {{count}}',
  trayStaysOpenBetweenPicks:
    'La ventana sigue abierta entre una elección y otra. Coloca cada elemento · arrastra la cabecera para moverla · Esc la cierra',
}

/**
 * openDesignElements quotes the title held in shapeLibraryPopover.designElements, so rename both
 * together. A click without dragging still places a shape, at its minimum size, and the last hint
 * is where the user learns that.
 */
export const basicShapesFlyout = {
  basicShapes: 'Formas básicas',
  openDesignElements: 'Más en «Elementos de diseño»',
  pickOneThenDragCanvas: 'Elige una y arrastra en el lienzo',
  shiftPlainClick: 'Mayús = deformar libremente · clic sin más = tamaño mínimo',
}

/**
 * Neither template ends in a full stop, so the result of the first can serve as base for the
 * second: «Corazón. Se borda como pespunte. Tamaño mínimo: 12 mm». The unit is part of the text,
 * so toFixed must carry the number alone.
 */
export const libraryShapeTip = {
  labelSewsAsRunningStitch: '{{label}}. Se borda como pespunte',
  baseSmallestCleanSizeToFixed: '{{base}}. Tamaño mínimo: {{toFixed}} mm',
}
