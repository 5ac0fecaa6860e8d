/**
 * Supplies the Portuguese texts for working on an open design: the object list, its sewing order,
 * the thread colours and charts, the stitch simulator and the automatic corrections. It is plain
 * data: a caller looks up a key and passes values whose names match the {{...}} placeholders, so
 * renaming a placeholder here leaves it unfilled until the caller changes too. Keys that end in
 * _one and _other are two forms of one message, chosen by count, so they must stay paired and
 * count must be passed even where the text does not print it. A placeholder written {{count,
 * number}} also gets the locale's digit grouping.
 */
export const activeDesignPanel = {
  partPartParts: 'Parte {{part}} de {{parts}}',
  unfinished: 'Inacabado',
  machineWaits: 'A máquina espera por você',
  takeOffStop: 'Tirar esta parada',
  lettering: 'Letras',
  madeAutoDigitize: 'digitalizado a partir de uma imagem',
  madeAIAssistant: 'criado pelo assistente de IA',
  oneGroupTotalRowsClickGroup:
    'um de um grupo de {{totalRows}}; clique no título do grupo para selecionar todos',
  partPartPartsSewingOrder:
    'parte {{part}} de {{parts}}: as {{parts}} partes são bordadas em momentos diferentes da ordem de bordado',
  halfDrawnNotSewnExported: 'inacabado: não é bordado nem exportado até você concluí-lo',
  vSewTypeRowV2Length: '{{v}}, {{sewType}}, item {{v2}} de {{length}}',
  hiddenRow: '{{v}}, {{sewType}}, item {{v2}} de {{length}}, oculto na tela',
  dragChangeSewOrder: 'Arraste para mudar a ordem de bordado',
  changeObjectColour: '{{v}}. Clique para mudar a cor deste objeto',
  changeTextColour: '{{v}}. Clique para mudar a cor deste texto',
  colourWheelAlsoTakesHex: 'O círculo cromático também aceita um código hexadecimal.',
  positionSewOrder: 'Posição na ordem de bordado',
  showOnCanvas: 'Mostrar na tela',
  hideCanvasViewOnlyStill: 'Ocultar na tela (só a visualização: continua sendo bordado)',
  branchHeading_one: 'Série sem cortes, {{count}} objeto',
  branchHeading_other: 'Série sem cortes, {{count}} objetos',
  groupHeading_one: 'Grupo, {{count}} objeto',
  groupHeading_other: 'Grupo, {{count}} objetos',
  namedHeading_one: '{{name}}, {{count}} objeto',
  namedHeading_other: '{{name}}, {{count}} objetos',
  monogramHeading_one: 'Monograma, {{count}} objeto',
  monogramHeading_other: 'Monograma, {{count}} objetos',
  photoStitchHeading_one: 'Bordado fotográfico, {{count}} objeto',
  photoStitchHeading_other: 'Bordado fotográfico, {{count}} objetos',
  branchSelectAll_one: 'Título da série, seleciona o {{count}} objeto dela',
  branchSelectAll_other: 'Título da série, seleciona os {{count}} objetos',
  groupSelectAll_one: 'Título do grupo, seleciona o {{count}} objeto dele',
  groupSelectAll_other: 'Título do grupo, seleciona os {{count}} objetos',
  branchMade_one: 'Série de {{count}} objeto, criada com “Ligar sem cortes”.',
  branchMade_other: 'Série de {{count}} objetos, criada com “Ligar sem cortes”.',
  groupMade_one: 'Grupo de {{count}} objeto.',
  groupMade_other: 'Grupo de {{count}} objetos.',
  clickSelectBranch: 'Clique para selecionar a série inteira; Ctrl+clique a acrescenta à seleção',
  clickSelectGroup: 'Clique para selecionar o grupo inteiro; Ctrl+clique o acrescenta à seleção',
  photoStitch: 'Bordado fotográfico',
  editPhotoStitchReopensScreen:
    'Editar o bordado fotográfico. Abre a janela dele com a foto e as configurações com que foi feito',
  editMonogramReopensScreenOriginal:
    'Editar o monograma. Abre a janela dele com as letras e as configurações com que foi feito',
  noObjectsYet: 'Ainda não há objetos',
  howToBegin:
    'Desenhe uma forma ou importe uma imagem. Tudo o que há na matriz aparece aqui, na ordem em que é bordado.',
  howToSelect: 'Como selecionar itens',
  selectingRows:
    '{{ctrl}}+clique adiciona um item à seleção ou o tira dela; Shift+clique seleciona um intervalo. Os objetos selecionados mudam de cor e se movem juntos. Enter seleciona o item, a barra de espaço o adiciona à seleção, ↑↓ percorre a lista.',
  border: 'Borda',
  rename: 'Nome',
  shownOfRows: '{{shown}} de {{rows}} visíveis',
  countObjects_one: '{{count, number}} objeto',
  countObjects_other: '{{count, number}} objetos',
  selectedOf: '{{selected, number}} de {{count, number}}',
  selectAllShown_one: 'Selecionar {{count}}',
  selectAllShown_other: 'Selecionar os {{count}}',
  sewsFirst: 'Bordado primeiro',
  sewsLast: 'Bordado por último',
  sewsAfter: 'Bordado depois do item {{row}}, {{name}}',
  objectsOrderTheySew: 'Os objetos, na ordem em que são bordados',
  groupSelectionGroupedObjectsSelect:
    'Agrupar a seleção. Objetos agrupados são selecionados e movidos juntos (Ctrl+{{key.group}})',
  groupSelectTwoMoreObjects: 'Agrupar. Selecione primeiro dois ou mais objetos',
  ungroupDissolveSelectionSGroup: 'Desagrupar. Desfaz o grupo da seleção (Ctrl+Shift+{{key.group}})',
  ungroupSelectGroupedObjectWord: 'Desagrupar. Selecione primeiro um objeto agrupado ou uma palavra',
  showingToLowerCaseOnlyClickAgain: 'Mostrando só “{{toLowerCase}}”. Clique de novo para mostrar tudo',
  showOnlySewnAs_one:
    'Mostrar só {{count}} objeto, o que tem “{{toLowerCase}}”. O resto fica oculto na tela até você mostrar tudo de novo',
  showOnlySewnAs_other:
    'Mostrar só os {{count}} objetos com “{{toLowerCase}}”. O resto fica oculto na tela até você mostrar tudo de novo',
  expandPanel: 'Expandir o painel',
  collapsePanel: 'Recolher o painel',
  objects: 'Objetos',
  colours: 'Cores',
  text: 'Texto',
  objectsSelected_one: '{{selected}} de {{count}} objeto selecionado',
  objectsSelected_other: '{{selected}} de {{count}} objetos selecionados',
  activeDesign: 'Matriz ativa',
  vReason: '{{v}}. {{reason}}',
  vWorkingOutEveryObject: '{{v}} está calculando como cada objeto é bordado…',
  dismiss: 'Fechar',
  listTools: 'Ferramentas da lista',
  kinds: 'Tipos de pontos',
  showEveryObject: 'Mostrar todos os objetos',
  all: 'Todos',
  selectEveryObjectShownSo: 'Seleciona todos os objetos visíveis, para uma mudança valer para todos',
  sewOrder: 'Ordem de bordado',
  selectObjectsListCanvasMove: 'Selecione objetos na lista ou na tela para movê-los na ordem de bordado',
}

/**
 * The singular forms of zoomTo and delete leave the number out, so they fit exactly one object:
 * one gives "Excluir objeto", three give "Excluir 3 objetos". The list runs in sewing order, so
 * the texts for moving up and down speak of sewing earlier or later, not of a place on the canvas.
 * rename is a verb here, while activeDesignPanel.rename is the noun "Nome".
 */
export const objectsPanelMenu = {
  rename: 'Renomear',
  zoomTo_one: 'Zoom no objeto',
  zoomTo_other: 'Zoom em {{count}} objetos',
  hideOnCanvas: 'Ocultar na tela',
  showOnCanvas: 'Mostrar na tela',
  moveToTop: 'Mover para o início',
  moveUp: 'Mover para cima',
  moveDown: 'Mover para baixo',
  moveToBottom: 'Mover para o fim',
  delete_one: 'Excluir objeto',
  delete_other: 'Excluir {{count}} objetos',
}

/**
 * Only border takes a value: type must already be translated, because it is printed as it comes,
 * so "Cetim" gives "Borda: Cetim". "Letras" repeats activeDesignPanel.lettering, and changing one
 * alone would give the same thing two names.
 */
export const stitchKindLabel = {
  border: 'Borda: {{type}}',
  importedStitches: 'Pontos importados',
  lettering: 'Letras',
  photoStitches: 'Pontos de foto',
  satinColumn: 'Coluna de cetim',
}

/**
 * Each text names two effects of one move, because what is sewn earlier lies underneath: going up
 * the list also sends the selection back in the design, and going down brings it forward. For item
 * 3 of 5, earlier leads to place 2, later to 4, first to 1 and last to 5. The shortcuts are
 * written out rather than passed in, so a changed key binding has to be changed here as well.
 */
export const sewOrderButtons = {
  earlier:
    'Bordar um lugar antes. A seleção sobe um item na lista e vai um nível para trás na matriz (Ctrl+PgUp)',
  first:
    'Bordar primeiro. A seleção vai para o início da lista e para trás de tudo na matriz (Ctrl+Shift+PgUp)',
  last: 'Bordar por último. A seleção vai para o fim da lista e para a frente de tudo na matriz (Ctrl+Shift+PgDn)',
  later:
    'Bordar um lugar depois. A seleção desce um item na lista e vem um nível para a frente na matriz (Ctrl+PgDn)',
}

/**
 * In severalThreads the plural form follows count, the number of objects, while size is printed
 * beside a fixed "cores", so the text suits two or more colours: size 3 and count 1 give "3 cores
 * em 1 objeto". The hint for the thread chart quotes the label of importAChart word for word, so
 * the two must change together. chartNotInstalled states the matching order a user relies on: a
 * colour keeps its code if the other chart has that code in a similar shade, and otherwise is
 * matched by shade.
 */
export const coloursTab = {
  colourNote_one: 'cor {{v}} · {{count}} objeto; clique para selecioná-lo',
  colourNote_other: 'cor {{v}} · {{count}} objetos; clique para selecioná-los',
  find: 'Procurar…',
  importAChart: 'Importar uma cartela…',
  industryThreadChartDesignDigitized:
    'A cartela de linhas desta matriz. Ao mudá-la, todas as cores são atribuídas de novo (“Desfazer” uma vez traz as de antes de volta). “Importar uma cartela…” adiciona uma a partir de um arquivo.',
  manageCharts: 'Gerenciar cartelas…',
  more: 'Mais',
  objectsSelected_one: '{{count}} objeto selecionado. Clique em uma cor para aplicá-la',
  objectsSelected_other: '{{count}} objetos selecionados. Clique em uma cor para aplicá-la',
  selectObjectsSewnV: 'Selecionar os objetos bordados com {{v}}',
  selectObjectsThenClickThread: 'Selecione objetos e clique em uma cor para aplicá-la.',
  showOnlyChartLabelThreadsWhose: 'Mostra só as cores de {{chartLabel}} que têm isto no código ou no nome',
  severalThreads_one: '{{size}} cores em {{count}} objeto. Clique em uma cor para usar só ela',
  severalThreads_other: '{{size}} cores em {{count}} objetos. Clique em uma cor para usar só ela',
  threadChart: 'Cartela de linhas',
  chartNotInstalled:
    'Esta matriz usa “{{chart}}”, uma cartela de linhas que não está instalada neste computador. As cores mantêm o nome e o código. Importe a cartela para vê-las de novo ou use outra para elas: uma cor cujo código exista nela, em um tom parecido, mantém o código; as demais são atribuídas pelo tom.',
  useAnotherChart: 'Usar outra cartela nestas cores…',
  useAnotherChartTheseThreads: 'Usar outra cartela nestas cores',
}

/**
 * length is printed without number formatting, so 1200 appears as "(1200)" and not "(1.200)".
 */
export const chartOptionLabel = {
  labelLength: '{{label}} ({{length}})',
}

/**
 * The two headings are feminine plural to agree with "cartelas", while notInstalled is singular
 * because it follows the label of one chart. A change to the chart noun would touch all three.
 */
export const chartMenuOptions = {
  builtIn: 'Integradas',
  imported: 'Importadas',
  notInstalled: '{{label}} (não instalada)',
}

/**
 * firstLine is a fragment that starts with a space so that it can follow unreadableLinesCouldNot
 * directly: 3 lines with the first at 12 give "3 linhas do arquivo não puderam ser lidas (a
 * primeira: linha 12)". Keep that space, and note that neither part ends in a full stop, unlike
 * the complete sentences around them. By its wording, the duplicates count covers the entries left
 * out, so a code found three times adds 2, since the first is kept.
 */
export const chartImportNote = {
  chartCalledWantedInstalled: 'Já havia uma cartela chamada “{{wanted}}” instalada.',
  duplicatesRepeatedCodeLeft_one:
    '{{count}} código repetido foi deixado de fora (o primeiro de cada um foi mantido).',
  duplicatesRepeatedCodeLeft_other:
    '{{count}} códigos repetidos foram deixados de fora (o primeiro de cada um foi mantido).',
  fileError: '{{file}}: {{error}}',
  firstLine: ' (a primeira: linha {{line}})',
  importedLabelThreads_one: '“{{label}}” foi importada. {{count, number}} cor.',
  importedLabelThreads_other: '“{{label}}” foi importada. {{count, number}} cores.',
  reconnected: 'As matrizes feitas com esta cartela voltam a encontrá-la.',
  unreadableLinesCouldNot_one: '{{count}} linha do arquivo não pôde ser lida',
  unreadableLinesCouldNot_other: '{{count}} linhas do arquivo não puderam ser lidas',
}

/**
 * Removal is worded as two steps: the button's text says that a confirmation is still to come,
 * then removeChartConfirm asks, with keep and remove as the answers. Success and failure have
 * their own texts. The button prints {{label}} but the success message prints {{id}}, so the
 * caller has to supply a different value to each. The promise that designs keep their colours
 * agrees with coloursTab.chartNotInstalled.
 */
export const settingsScreen = {
  savedFileFillThenImport: '“{{file}}” foi salvo. Preencha-o e importe-o aqui.',
  templateCouldNotSaved: 'Não foi possível salvar o modelo. Escolha outra pasta e tente de novo.',
  removeChartConfirm: 'Remover esta cartela deste computador? As matrizes feitas com ela mantêm as cores.',
  keep: 'Manter',
  remove: 'Remover',
  removeLabelComputerAsksFirst: 'Remover “{{label}}” deste computador (você ainda precisa confirmar)',
  removedId: 'A cartela “{{id}}” foi removida.',
  couldNotRemoveChart: 'Não foi possível remover a cartela. Tente de novo.',
}

/**
 * Speeds and stitch counts use number formatting: v 2, color "Azul" and count 1540 give "Cor 2:
 * Azul, 1.540 pontos". spm and stitchesPerMinute say the same thing in a short and a full form,
 * both fed by speed. speedRange needs three values together: slowest, fastest and the current
 * speed. The texts for closing and for stopping both promise a return to the design, so neither
 * should be worded as a mere pause.
 */
export const stitchPlayerSection = {
  closeStitchPlayer: 'Fechar o simulador de pontos',
  closeStitchPlayerGoBack: 'Fecha o simulador de pontos e volta à matriz (Esc)',
  colourStitches_one: 'Cor {{v}}: {{color}}, {{count, number}} ponto',
  colourStitches_other: 'Cor {{v}}: {{color}}, {{count, number}} pontos',
  dragMoveThroughStitchSequence: 'Arraste para percorrer a sequência de pontos',
  generatingStitches: 'Gerando pontos…',
  noDesignPlay: 'Nada para simular',
  pause: 'Pausar',
  playSimulateDesignStitchingCanvas: 'Reproduzir: simula na tela como a máquina vai bordar a matriz',
  playbackSpeed: 'Velocidade da simulação',
  speedRange:
    'Velocidade da simulação: de {{slowest, number}} a {{fastest, number}} pontos por minuto (agora {{speed, number}})',
  resume: 'Continuar',
  spm: '{{speed, number}} pontos/min',
  stitchPlayer: 'Simulador de pontos',
  stopResetsPlayerReturnsDesign: 'Parar. Reinicia o simulador e volta à matriz.',
  stitchesPerMinute: '{{speed, number}} pontos por minuto',
}

/**
 * Two empty cases are kept apart: nothingSelectedFix asks the user to select objects first, while
 * nothingToFix reports that there is nothing to correct. The wording of autoFixTools is quoted in
 * textTab.rebuiltLettersLoseFixes to tell users where the tools are, so a new name must be carried
 * over there.
 */
export const autoFixPanel = {
  nothingSelectedFix: 'Nada está selecionado. Selecione primeiro os objetos que quer corrigir.',
  nothingToFix: 'Nada para corrigir.',
  labelGotNoAnswerOptimizer: '“{{label}}” não teve resposta. Tente de novo.',
  autoFixTools: 'Correção automática',
  labelReason: '{{label}} · {{reason}}',
}

/**
 * Some headings are broader or plainer than their keys: connect also covers the sewing order,
 * safety names both needle and thread, and text reads "Letras" because it concerns lettering.
 */
export const autoFixGroup = {
  holes: 'Buracos e vãos',
  cleanup: 'Limpeza',
  straighten: 'Endireitar',
  reshape: 'Remodelar e suavizar',
  debulk: 'Excesso de pontos',
  safety: 'Proteção da agulha e da linha',
  connect: 'Ligações e ordem de bordado',
  fabric: 'Tecido',
  text: 'Letras',
}
