/**
 * Supplies the Portuguese texts for the drawing toolbar: tool names and tips, the options for the
 * next object, and the messages that tell a user what a click, a cut or a close did or why it was
 * refused. Some entries are full sentences and others are lowercase fragments or counted phrases
 * that get inserted into a longer message, so capitals, leading spaces and final full stops are
 * part of how they fit together. Tool shortcuts mostly arrive through {{keys}}, but several keys
 * are written into the sentences and have to follow the real bindings by hand. Tool names recur
 * inside tips and messages, so a rename must reach those too.
 */
export const canvasDock = {
  allTips: 'Mais',
  appliqueToolTip:
    'Aplique ({{keys}}). Desenhe o contorno do tecido; posicionamento, parada, fixação e cobertura são criados automaticamente',
  areaBlock: 'Área → forma',
  basicShapesPickShapeThen: 'Formas básicas. Escolha uma forma e arraste na tela para colocá-la.',
  basicShapesPlacingLabelClick:
    'Formas básicas. Colocando: {{label}}; clique para ver as outras {{others, number}}',
  clickObjectMakes: '“Traçar com um clique” cria',
  cornerRadiusMm: 'Raio dos cantos, mm',
  cornersRadiusMmHeldHalf:
    'O raio dos cantos, em mm: no máximo metade do lado mais curto, onde as pontas ficam redondas',
  ctrlClickPlacesNodeExactly:
    'Ctrl+clique põe um nó exatamente onde você clica · “Desfazer” tira um clique inteiro',
  dragDockToolbarAnotherEdge:
    'Arraste a barra de ferramentas para outra borda da tela · um clique duplo a leva de volta para cima',
  drawEditTools: 'Ferramentas para desenhar e editar',
  eachObjectTakesThreadNearest:
    'Ativado: cada objeto usa a cor de linha mais próxima da cor clicada. Desativado: a cor de “Próximo objeto”',
  eitherKey: '{{keys}} ou {{other}}',
  fewerTips: 'Menos',
  griptipArrowKeysPickEdge: '{{gripTip}} (as setas escolhem a borda)',
  hideToolTips: 'Ocultar dicas',
  hideToolTipsToolS:
    'Oculta as dicas. As opções da ferramenta continuam aqui; para ver as dicas de novo, use Exibir ou Configurações do aplicativo › Geral.',
  howDifferentColourMayStill:
    'Quanto uma cor pode ser diferente e ainda contar como a área em que você clica (ΔE)',
  needsArtworkTraceTRACEIMPORT: 'Precisa de uma arte para traçar. {{TRACE_IMPORT_PATH}}',
  outlineFollowsTracingArtworkS:
    'O contorno segue as bordas da arte entre um clique e outro, e cada clique cai na borda mais próxima',
  selectAllTip: 'Selecionar tudo (Ctrl+{{key.selectAll}}). Seleciona todos os objetos da tela',
  selectAllTipNothing:
    'Selecionar tudo (Ctrl+{{key.selectAll}}). Seleciona todos os objetos da tela (ainda não há nada para selecionar)',
  showAllToolSTips: 'Mostrar todas as dicas desta ferramenta',
  showOnlyFirstLineTips: 'Mostrar só a primeira linha de dicas',
  snapEdgesE: 'Seguir a imagem (E)',
  strokeSatin: 'Traço → cetim',
  threadArtwork: 'Usar a cor da arte',
  tolerance: 'Tolerância',
  vTipsOptions: '{{v}}: dicas e opções',
  ghostTooSmall:
    'Menor que {{mm}} mm. Os pontos vão ficar densos demais, ou os detalhes finos vão ficar estreitos demais para bordar',
  finish: 'Concluir (Enter)',
  tipsHidden: 'Dicas ocultas. Para vê-las de novo: Exibir › Mostrar dicas da barra de ferramentas',
}

/**
 * columns joins the names of two tools, found again in dockToolName.clickToObject and
 * toolLabel.satinColumn, so renaming either tool means editing this heading as well.
 */
export const dockFamilies = {
  closedOutlines: 'Contornos fechados',
  columns: 'Traçar com um clique e coluna de cetim',
  lettering: 'Letras',
  manualPunch: 'Digitalização manual',
  openLines: 'Linhas abertas',
  selectAndEdit: 'Selecionar e editar',
}

/**
 * Each tip opens with the tool's name and {{keys}} in brackets, then explains its use. Two keys
 * are shared and spelled out in the text: Z serves the polygon, straight line and straight band, X
 * their curved counterparts, and each activates the one used last. That sentence is repeated in
 * three tips per key, so keep the copies in step. X has a second meaning in openLine, where
 * pressing it in the middle of a drawing switches to curves.
 */
export const dockTips = {
  clickObject:
    'Traçar com um clique ({{keys}}). Clique em uma parte da arte para transformá-la em objeto. Nas opções, você escolhe se ela vira uma forma ou uma coluna de cetim',
  corners:
    'Cantos ({{keys}}). Marca os cantos dos objetos selecionados, para você mudar a forma de cada canto',
  curvedBlock:
    'Forma curva ({{keys}}). Como o polígono, mas o contorno passa pelos cliques em curva. A tecla X serve para forma curva, linha curva e faixa curva: ela ativa a ferramenta que você usou por último',
  curvedLine:
    'Linha curva ({{keys}}). Como a linha reta, mas passa pelos cliques em curva. A tecla X serve para forma curva, linha curva e faixa curva: ela ativa a ferramenta que você usou por último',
  feedPattern:
    'Corrido sempre aberto ({{keys}}). Como “Ponto corrido”, mas as pontas da linha nunca se juntam',
  freehandLine:
    'Linha à mão livre ({{keys}}). Segure o botão do mouse e desenhe; ao soltar, sai uma linha suave de ponto corrido',
  freehandShape:
    'Forma à mão livre ({{keys}}). Segure o botão do mouse e desenhe; ao soltar, sai uma forma fechada e suave com borda de cetim',
  openLine:
    'Linha reta ({{keys}}). Clique em cada lugar onde a linha deve dobrar; Enter a conclui. No meio do desenho, X muda para curvas. A tecla Z serve para polígono, linha reta e faixa reta: ela ativa a ferramenta que você usou por último',
  punchCurved:
    'Faixa curva ({{keys}}). Como a faixa reta, mas os dois lados passam pelos cliques em curva. A tecla X serve para forma curva, linha curva e faixa curva: ela ativa a ferramenta que você usou por último',
  punchStraight:
    'Faixa reta ({{keys}}). Clique em um lado e no outro, alternando; os pontos ligam os dois cliques de cada par. A tecla Z serve para polígono, linha reta e faixa reta: ela ativa a ferramenta que você usou por último',
  reshape:
    'Editar nós ({{keys}}). Muda qualquer forma: arraste os nós dela ou clique na borda para adicionar um nó',
  runningPattern:
    'Ponto corrido ({{keys}}). Uma linha feita apenas de trechos retos; se quiser, você pode fechá-la em uma forma',
  satinColumn:
    'Coluna de cetim ({{keys}}). Marque com cliques um lado e depois o outro; os pontos vão de um lado ao outro',
  select:
    'Selecionar ({{keys}}). Clique em um objeto para selecioná-lo; Shift+clique acrescenta outro. Arraste-o para movê-lo',
  slice:
    'Faca ({{keys}}). Marque um corte com cliques e tecle Enter. São cortados os objetos selecionados; se nenhum estiver selecionado, todos os que a linha cruza',
  stitchDirection:
    'Direção dos pontos ({{keys}}). Trace uma linha através de um objeto, e os pontos dele seguirão essa direção',
  straightBlock:
    'Polígono ({{keys}}). Clique em cada canto da forma; Enter a fecha. A tecla Z serve para polígono, linha reta e faixa reta: ela ativa a ferramenta que você usou por último',
  textPlace: 'Texto ({{keys}}). Clique onde a palavra vai ficar e digite',
}

/**
 * placePlacing puts the shape's name after the colon, so "Estrela" gives "Colocar: Estrela";
 * placeAShape is the wording that needs no shape name.
 */
export const dockToolName = {
  clickToObject: 'Traçar com um clique',
  placeAShape: 'Colocar uma forma',
  placePlacing: 'Colocar: {{placing}}',
  text: 'Texto',
}

/**
 * Do not match these keys to those of dockTips by name. Here curvedBlock is "Faixa curva" and
 * straightBlock is "Faixa reta", while in dockTips the same two keys describe "Forma curva" and
 * "Polígono"; the bands are punchCurved and punchStraight there. The closed shapes here are
 * closedCurve and closedStraightLine. Copying a text across by key would therefore label a band as
 * a shape.
 */
export const toolLabel = {
  angleGuide: 'Curva-guia',
  closedCurve: 'Forma curva',
  closedStraightLine: 'Polígono',
  curvedBlock: 'Faixa curva',
  drawHole: 'Desenhar buraco',
  editNodes: 'Editar nós',
  feedPattern: 'Corrido sempre aberto',
  measure: 'Medir',
  openCurve: 'Linha curva',
  openStraightLine: 'Linha reta',
  runningPattern: 'Ponto corrido',
  satinColumn: 'Coluna de cetim',
  select: 'Selecionar',
  sketchLine: 'Linha à mão livre',
  sketchShape: 'Forma à mão livre',
  slice: 'Faca',
  stitchDirection: 'Direção dos pontos',
  straightBlock: 'Faixa reta',
}

/**
 * Five of these explain why direction lines have no use on an object: its stitches are already set
 * by its own sequence, by an import, by the path, by the border or by the two sides of a column.
 * The other two report a cut that changed nothing, because the hole lay outside the object or the
 * line did not cross from edge to edge.
 */
export const toolState = {
  appliquSewsOwnSequenceSo:
    'Um aplique tem a própria sequência, então linhas de direção não mudariam nada nele',
  importedStitchObjectKeepsStitches:
    'Um objeto de pontos importados mantém seus pontos, então não aceita linhas de direção',
  lineSewnAlongOwnPath:
    'Uma linha é bordada ao longo do próprio percurso, então não aceita linhas de direção. Elas são para formas e faixas',
  holeBesideObject: 'Nada foi cortado. O buraco fica fora do objeto',
  nothingCutLineCrossesNo: 'Nada foi cortado. A linha não cruza nenhum objeto de borda a borda',
  onlyObjectSBorderSewn: 'Só a borda deste objeto é bordada, então linhas de direção não mudariam nada nele',
  satinColumnSStitchesFollow:
    'Os pontos de uma coluna de cetim seguem os dois lados, então ela não aceita linhas de direção. Elas são para formas e faixas',
}

/**
 * These reasons are fragments, with a lowercase start (apart from the application's name) and no
 * full stop, so they can be joined to other text. Shapes and columns have different rules: a shape
 * must be crossed from edge to edge, whereas a column needs its two sides crossed once. Where
 * there is a way forward, the reason gives it in brackets; the one for unfinished objects quotes
 * the action named in closeShape.
 */
export const notCut = {
  lettering: 'letras (desagrupe a palavra primeiro)',
  applique: 'um aplique não pode ser cortado',
  machineStitches: 'um objeto de pontos (de um arquivo de máquina) não pode ser cortado',
  unfinished: 'não está concluído (use “Fechar forma” antes)',
  edgesNotCrossed: 'a linha não o cruza de borda a borda',
  railsNotCrossed: 'a linha precisa cruzar uma vez os dois lados de uma coluna',
  failed: 'o Quendle Studio não conseguiu cortá-lo',
}

/**
 * One action has many texts, each opening with the same name and shortcut and then saying what it
 * would do in the present state: finish the current drawing, close or complete the selection,
 * select or delete unfinished objects, or explain why it cannot act. In the needs texts count is
 * what is still missing, not the total: with 1 of 3 clicks made, needsClicks gets 2 and reads
 * "(mais 2)". That wording does not vary with the number, so it has no plural pair, while
 * needsPairs does because "falta" becomes "faltam".
 */
export const closeShape = {
  finish: 'Fechar forma (Shift+Enter): fecha esta forma no primeiro clique e a conclui',
  finishLine: 'Fechar forma (Shift+Enter): conclui esta linha como está desenhada',
  finishPunch: 'Fechar forma (Shift+Enter): conclui a faixa: os pontos ligam os dois cliques de cada par',
  finishClicks: 'Fechar forma (Shift+Enter): conclui o que você está desenhando',
  closeLine:
    'Fechar forma (Shift+Enter): une as pontas da linha: ela vira uma forma fechada, com o ponto da linha como contorno',
  complete_one: 'Fechar forma (Shift+Enter): completa o objeto inacabado para que seja bordado',
  complete_other:
    'Fechar forma (Shift+Enter): completa os {{count}} objetos inacabados para que sejam bordados',
  closeLines_one:
    'Fechar forma (Shift+Enter): transforma a linha selecionada em forma fechada, com o ponto dela como contorno',
  closeLines_other:
    'Fechar forma (Shift+Enter): transforma as {{count}} linhas selecionadas em formas fechadas, com o ponto de cada uma como contorno',
  select_one:
    'Fechar forma (Shift+Enter): há {{count}} objeto inacabado nesta matriz. Clique para selecioná-lo e de novo para completá-lo',
  select_other:
    'Fechar forma (Shift+Enter): há {{count}} objetos inacabados nesta matriz. Clique para selecioná-los e de novo para completá-los',
  deleteStubs_one:
    'Fechar forma (Shift+Enter): faltam cliques para completar o objeto inacabado. Clique para excluí-lo; Ctrl+{{key.undo}} o traz de volta',
  deleteStubs_other:
    'Fechar forma (Shift+Enter): faltam cliques para completar os {{count}} objetos inacabados. Clique para excluí-los; Ctrl+{{key.undo}} os traz de volta',
  needsPairs_one: 'Fechar forma (Shift+Enter): são necessários 2 pares de cliques (falta {{count}} par)',
  needsPairs_other: 'Fechar forma (Shift+Enter): são necessários 2 pares de cliques (faltam {{count}} pares)',
  needsClicks: 'Fechar forma (Shift+Enter): são necessários 3 cliques (mais {{count}})',
  needsLineClicks:
    'Fechar forma (Shift+Enter): são necessários 3 cliques para fechar uma linha (mais {{count}}; Enter a conclui aberta)',
  needsFeedClicks: 'Fechar forma (Shift+Enter): uma linha precisa de 2 cliques',
  needsMoreClicks: 'Fechar forma (Shift+Enter): faltam alguns cliques',
  nothing:
    'Fechar forma (Shift+Enter): nada para fechar. Desenhe uma forma, ou selecione um objeto inacabado ou uma linha aberta',
}

/**
 * Messages with two quantities are built from separately counted phrases, since one count can
 * select only one plural form. With 3 columns and 2 joins, madeFigureJoined becomes "Figura
 * criada: 3 colunas de cetim e 2 junções, em um grupo." withHoles carries its own leading space,
 * so madeBlock has none before {{holes}}: 12 nodes and 2 holes give "Forma de 12 nós com 2
 * buracos.", and an empty value leaves "Forma de 12 nós." with no stray gap.
 */
export const clickObjectTool = {
  addedAreaSelectedBlock: 'A área foi adicionada à forma selecionada.',
  altClickCutsAreaOut:
    'Alt+clique recorta uma área da forma selecionada. Selecione uma antes com Ctrl+clique.',
  clickArtwork: 'Clique na arte.',
  clickStrokeItself: 'Clique no próprio traço.',
  cutAreaOutBlockCame: 'A área foi recortada. A forma se dividiu em {{length}} objetos.',
  cutAreaOutSelectedBlock: 'A área foi recortada da forma selecionada.',
  importArtworkFirstTRACEIMPORT: 'Importe a arte primeiro: {{TRACE_IMPORT_PATH}}.',
  largestPart: 'Só a parte maior da área foi usada.',
  // holes: o texto de withHoles, ou nada
  madeBlock:
    'Forma de {{count}} nós{{holes}}. Shift+clique adiciona uma área a ela; Alt+clique recorta uma área dela.',
  // columns e joins: os textos a seguir
  madeFigure: 'Figura criada: {{columns}}, em um grupo.',
  madeFigureJoined: 'Figura criada: {{columns}} e {{joins}}, em um grupo.',
  madeWholeStroke: 'Figura criada: {{columns}}.',
  columns_one: '{{count}} coluna de cetim',
  columns_other: '{{count}} colunas de cetim',
  joins_one: '{{count}} junção',
  joins_other: '{{count}} junções',
  madeJoinAsSmallBlock: 'A junção foi criada como uma forma pequena.',
  madeSatinColumnStrokeShift: 'Coluna de cetim criada. Shift+clique cria a figura inteira.',
  notDoneV: 'Não foi feito: {{v}}',
  notMadeError: 'Não foi criado: {{error}}',
  notStrokeSatinColumnCan:
    'Esse traço não pode ser bordado como coluna de cetim ({{reason}}). Use “Área” para esta parte.',
  selectedShiftClickAddsArea:
    'Objeto selecionado. Shift+clique adiciona uma área a ele; Alt+clique recorta uma área dele.',
  withHoles_one: ' com {{count}} buraco',
  withHoles_other: ' com {{count}} buracos',
}

/**
 * The nested noStroke reasons are lowercase and unpunctuated because they are meant to sit inside
 * a sentence. notDoneReason adds the full stop itself, so with mm 12 the reason tooWide reads "Não
 * foi feito: mais largo que 12 mm."; a reason that ended in its own stop would double it. The
 * remaining refusals are complete sentences to be shown alone.
 */
export const clickRefusal = {
  areaAlreadyPartSelectedBlock: 'Essa área já faz parte da forma selecionada.',
  areaDoesNotTouchSelected:
    'Essa área não encosta na forma selecionada. Clique nela sem Shift para criar outra forma.',
  areaNotPartSelectedBlock: 'Essa área não faz parte da forma selecionada.',
  areaTooSmallSew: 'Essa área é pequena demais para bordar.',
  noStroke: {
    nothingThere: 'não há nada aí',
    tooSmall: 'pequeno demais para bordar',
    tooWide: 'mais largo que {{mm}} mm',
    noStroke: 'nenhum traço encontrado',
  },
  notDoneReason: 'Não foi feito: {{reason}}.',
  nothingTraceThere: 'Não há nada para traçar aí.',
  shiftAltWorkBlockCtrl: 'Shift e Alt agem sobre uma forma. Selecione uma com Ctrl+clique.',
  wouldCutWholeBlockAway: 'Isso recortaria a forma inteira.',
}

/**
 * The border width of 1,5 mm is written into the sentence with a decimal comma, not passed in, so
 * it must be edited here if the width given to new shapes changes. Bands and running stitch
 * objects are both described as having no separate border.
 */
export const dockNextObject = {
  border: 'Borda',
  newClosedShapesGet1:
    'As novas formas fechadas ganham uma borda de cetim de 1,5 mm. Desativado: só o preenchimento, sem borda. Faixas nunca têm borda.',
  nextObject: 'Próximo objeto',
  runObjectOutlineThereNo: 'Um objeto de ponto corrido é o próprio contorno. Não tem borda à parte',
  stitchTypeNewBlocksShapes: 'Tipo de ponto das novas formas e faixas',
}

/**
 * Labels and titles come in pairs, and each title repeats its label before explaining it, so
 * rename both together. Running stitch differs from the other two in that it sews just the outline
 * and leaves the inside empty.
 */
export const nextStitches = {
  fillLabel: 'Tatami',
  fillTitle: 'Tatami. Fileiras de pontos cobrem a forma',
  satinLabel: 'Cetim',
  satinTitle: 'Cetim. Os pontos vão de borda a borda',
  runLabel: 'Corrido',
  runTitle: 'Corrido. Só o contorno é bordado, em ponto corrido',
}

/**
 * These are the two states of one setting: automatic, with a different colour for each object, or
 * a fixed thread shown by code and name. Both end by saying what a click does next.
 */
export const dockNextThread = {
  colourNewObjectsAutomaticDifferent:
    'Cor dos novos objetos: automática, uma diferente para cada objeto. Clique para fixar uma cor.',
  colourNewObjectsCodeName: 'Cor dos novos objetos: {{code}} {{name}}. Clique para escolher outra.',
}

/**
 * Two patterns look alike but take different values: chartlabelVV2 expects v and v2, while
 * chartlabelCodeName expects code and name, so they cannot be swapped without changing what the
 * caller passes. The spaces between placeholders are fixed, so an empty value leaves its space
 * behind. The automatic choice gives each new object the next colour without any action by the
 * user.
 */
export const nextThreadPicker = {
  threadNewObjects: 'Cor da linha dos novos objetos',
  colourNewObjects: 'Cor dos novos objetos',
  eachNewObjectAutomaticallyTakes: 'Cada novo objeto recebe sozinho a próxima cor',
  automatic: 'Automático',
  differentColourEachObject: 'Uma cor diferente para cada objeto',
  findAThread: 'Procurar uma cor…',
  findThreadCodeName: 'Procurar uma cor de linha por código ou nome',
  anotherChart: 'Outra cartela…',
  inThisDesign: 'Nesta matriz',
  chartlabelVV2: '{{chartLabel}} {{v}} {{v2}}',
  codeName: '{{code}} {{name}}',
  chartlabelCodeName: '{{chartLabel}} {{code}} {{name}}',
}

/**
 * Near neighbours such as circle and oval, or rectangle and roundedRect, are separate choices, so
 * their names must stay distinct when reworded.
 */
export const holePresets = {
  circle: 'Círculo',
  oval: 'Oval',
  square: 'Quadrado',
  rectangle: 'Retângulo',
  roundedRect: 'Retângulo arredondado',
  triangle: 'Triângulo',
  diamond: 'Losango',
  star: 'Estrela',
  heart: 'Coração',
}
