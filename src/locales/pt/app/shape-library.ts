/**
 * Words the shape library: its button, its popover or floating tray, a flyout of basic shapes and
 * the tip for one shape. The phrase “Elementos de design” recurs in the button, popover and flyout
 * texts, so a rename has to reach all three. On the button it is split in two, noun first as
 * Portuguese needs, which is why design holds “Elementos” and elements holds “de design”.
 */
export const shapeLibraryButton = {
  design: 'Elementos',
  designElementsBrowseSearchLIBRARY:
    'Elementos de design. Explore e pesquise a biblioteca de {{LIBRARY_SHAPE_COUNT}} formas.',
  designElementsPickOneLIBRARY:
    'Elementos de design. Escolha uma das {{LIBRARY_SHAPE_COUNT}} formas e arraste na tela para colocá-la.',
  elements: 'de design',
}

/**
 * noMatch mentions the English names because a Portuguese search word can miss an element that is
 * in the library.
 */
export const shapeLibraryPopover = {
  closeDesignElementsLibraryEsc: 'Fechar a biblioteca de elementos de design (Esc)',
  collapseAllGroups: 'Recolher todos os grupos',
  collapseEveryGroupSection: 'Recolher todos os grupos e seções',
  designElements: 'Elementos de design',
  dockBackUnderButton: 'Colocar de volta embaixo do botão',
  dockTrayBackUnderRibbon: 'Colocar a janela de volta embaixo do botão',
  dragMoveTray: 'Arraste para mover a janela',
  expandAllGroups: 'Expandir todos os grupos',
  expandEveryGroupSection: 'Expandir todos os grupos e seções',
  filterDesignElements: 'Filtrar os elementos de design',
  elements: '{{count, number}} elementos',
  hitsLIBRARYSHAPECOUNTMatch: '{{hits}} de {{LIBRARY_SHAPE_COUNT}} para “{{shapeFilter}}”',
  noMatch: 'Nenhum elemento encontrado para “{{shapeFilter}}”. A maioria tem nome em inglês.',
  pickElementThenDragCanvas:
    'Escolha um elemento e arraste na tela para definir o tamanho e o lugar · Shift = deformar livremente · Esc = cancelar',
  popLibraryOutIntoFloating: 'Abrir a biblioteca em uma janela flutuante',
  popOutFloatingTrayStays: 'Janela flutuante: fica aberta enquanto você coloca cada elemento',
  search: 'Pesquisar…',
  showAll: 'Mostrar todos os {{count}}',
  trayStaysOpenBetweenPicks:
    'A janela fica aberta entre uma escolha e outra. Coloque cada elemento · arraste o cabeçalho para movê-la · Esc fecha',
}

export const basicShapesFlyout = {
  basicShapes: 'Formas básicas',
  openDesignElements: 'Mais em “Elementos de design”',
  pickOneThenDragCanvas: 'Escolha uma e arraste na tela',
  shiftPlainClick: 'Shift = deformar livremente · clique simples = menor tamanho que fica bem bordado',
}

/**
 * labelSewsAsRunningStitch has no final full stop, so it can serve as base in the other text,
 * which adds one. A base of “Folha” with toFixed 12 reads “Folha. Menor tamanho que fica bem
 * bordado: 12 mm”.
 */
export const libraryShapeTip = {
  labelSewsAsRunningStitch: '{{label}}. É bordada em ponto corrido',
  baseSmallestCleanSizeToFixed: '{{base}}. Menor tamanho que fica bem bordado: {{toFixed}} mm',
}
