/**
 * Supplies the Portuguese wording for the toolbar of design actions and for the panels where those
 * actions are set up and confirmed. It holds text only: a caller looks up a key, fills the {{...}}
 * slots by name and, where _one and _other exist, passes count to choose the form. A tool's text
 * is spread over several tables, with its button and tip in the first, its title, explanation and
 * confirm button in the next ones, and its fields and warnings in the panel tables. The same
 * action name therefore occurs in several places, and some sentences quote it, so a renamed action
 * must be changed throughout.
 */
export const ribbon = {
  label: 'Ações da matriz',
  nothingSelected: 'Nada está selecionado.',
  designEmpty: 'A matriz está vazia.',
  needsTwo: 'Selecione dois ou mais objetos, grupos ou palavras.',
  needsOneArea: 'Selecione uma forma fechada.',
  letteringTip: 'Texto. Clique onde a palavra vai ficar e digite ({{keys}})',
  monogramTip: 'Monograma. Iniciais ou um nome em uma composição pronta',
  alignTip: 'Alinha e distribui os objetos selecionados',
  array: 'Repetir',
  arrayTip: 'Repetir. Repete a seleção em círculo ou em linhas e colunas',
  echo: 'Anéis',
  echoTip: 'Anéis. Contornam a matriz inteira com linhas de ponto corrido',
  basting: 'Alinhavo',
  bastingTip:
    'Caixa de alinhavo. Pontos longos em volta da matriz, bordados primeiro, que prendem o tecido à entretela',
  shadow: 'Sombra',
  shadowTip: 'Sombra projetada. Uma cópia da seleção em outra cor, bordada por baixo',
  fitHoop: 'Ajustar ao bastidor',
  fitHoopTip: 'Ajustar ao bastidor. Deixa a matriz no maior tamanho que cabe no bastidor e a centraliza',
  applique: 'Aplique',
  appliqueTip: 'Criar aplique. Linha de corte, fixação e borda em volta de toda a matriz',
  border: 'Borda',
  borderTip: 'Adicionar borda. Uma borda de cetim ou zig-zag em volta de toda a matriz',
  tackdown: 'Fixação',
  tackdownTip: 'Adicionar fixação. Um zig-zag solto em volta de toda a matriz, que prende o tecido',
  cutline: 'Corte',
  cutlineTip:
    'Adicionar linha de corte. Um ponto corrido em volta de toda a matriz que mostra por onde cortar',
  convertSatin: 'Virar cetim',
  convertSatinTip:
    'Converter em coluna de cetim. A forma selecionada vira uma coluna de cetim no sentido do comprimento',
  merge: 'Mesclar',
  mergeTip: 'Mesclar. Formas que se sobrepõem viram uma só',
  overlap: 'Sobreposição',
  overlapTip:
    'Remover sobreposição. O que fica escondido embaixo de outros objetos não é bordado. Se quiser, você também pode recortar de vez essas partes',
  puff: 'Puff',
  puffTip: 'Puff 3D. Cetim bordado sobre espuma para dar relevo',
  stylePainter: 'Copiar estilo',
  stylePainterTip:
    'Copiar estilo. Clique no objeto bordado do jeito que você quer e depois nos que devem ficar iguais a ele',
  splitBorder: 'Borda à parte',
  splitBorderTip:
    'Borda à parte. As formas que você colocar ganham a borda como um objeto próprio, com sua linha e seu lugar na ordem de bordado',
  measure: 'Medir',
  measureTip: 'Medir. Arraste de um ponto a outro ({{keys}})',
  scale: 'Escala',
  scaleTip: 'O tamanho da matriz. Mude a escala da seleção ou da matriz inteira, ou defina um tamanho exato',
  frameTip: 'O bastidor em que a matriz é bordada. Clique para escolher outro',
  rulers: 'Réguas',
  rulersTip: 'Mostrar as réguas da tela',
  grid: 'Grade',
  gridTip: 'Mostrar a grade',
  snap: 'Ímã',
  snapTip:
    'Ímã. Ao arrastar, os objetos se encaixam na grade e uns nos outros. Segure Alt para colocá-los livremente',
  outsideHoop: 'Fora do bastidor',
  outsideHoopTip:
    'Uma parte da matriz está fora do bastidor e não pode ser bordada ali. “Ajustar ao bastidor” reduz a matriz; “Dividir em vários bastidores” permite bordá-la por partes',
  stitchesScaled: 'Pontos {{percent}}%',
  stitchesScaledTip:
    'A escala de pontos importados foi alterada: eles ficaram mais longos ou mais curtos que no arquivo, nesta medida, e o bordado fica mais aberto ou mais denso. Mude o tamanho em no máximo 10%',
  pickStyle: 'Clique no objeto de origem',
  styleOf: 'Copiando o estilo de: {{name}}',
}

/**
 * Keys are grouped by tool prefix, with Title, Blurb and Apply for each tool. fitHoopImported is
 * the alternative to fitHoopBlurb for a design with imported stitches: those are moved and not
 * generated again, so at 120% their spacing grows 1.2 times and the promise of unchanged density
 * would be false. copiesMeet covers a step smaller than the selection: 40 mm wide copies placed
 * every 30 mm overlap by 10 mm. arrayBlurb quotes “Circular” and “Grade”, the opening words of
 * circularWreath and gridStepRepeat in uiToolPanel.
 */
export const uiToolCopy = {
  arrayApply: 'Criar repetição',
  copiesMeet: 'A seleção mede {{size}}. Com esse espaçamento, as cópias ficam umas sobre as outras.',
  arrayBlurb:
    'Repete a seleção. “Circular” gira as cópias em volta de um centro (coroas, mandalas); “Grade” distribui as cópias pelo bastidor (patches em série). “Desfazer” uma vez remove a repetição inteira.',
  arrayTitle: 'Repetir',
  bastingApply: 'Adicionar caixa de alinhavo',
  bastingBlurb:
    'Adiciona um retângulo de pontos longos em volta da matriz, bordado primeiro: prende a entretela ou o filme hidrossolúvel ao tecido. Retire o alinhavo quando terminar.',
  bastingTitle: 'Caixa de alinhavo',
  echoApply: 'Adicionar anéis',
  echoBlurb:
    'Anéis de ponto corrido cada vez mais distantes do contorno da matriz, como em um quilt. Os anéis são bordados depois da matriz, na cor que você fixou para os novos objetos; se não fixou nenhuma, na cor do objeto mais externo.',
  echoTitle: 'Anéis em volta da matriz',
  fitHoopApply: 'Ajustar ao bastidor',
  fitHoopBlurb:
    'Deixa a matriz no maior tamanho que cabe no bastidor, com a margem que você indicar, e a centraliza. A densidade é mantida (os pontos são gerados de novo no novo tamanho).',
  fitHoopImported:
    'Deixa a matriz no maior tamanho que cabe no bastidor, com a margem que você indicar, e a centraliza. Os pontos importados continuam os mesmos e só ficam mais juntos ou mais afastados; todos os outros são gerados de novo no novo tamanho.',
  fitHoopTitle: 'Ajustar ao bastidor',
  shadowApply: 'Adicionar sombra projetada',
  shadowBlurb:
    'Cria uma cópia da seleção, um pouco deslocada e em outra cor, que é bordada antes do original, por baixo. Fica ótimo em letras.',
  shadowTitle: 'Sombra projetada',
}

/**
 * Several fields need care over what is counted. Spacing runs from edge to matching edge, so a 30
 * mm motif with a 40 mm step leaves a 10 mm gap. The copies field includes the original: entering
 * 6 makes 5 new copies, which is what newCopies reports. On a full 360° circle 6 copies sit 60°
 * apart, since a last one at 360° would land on the first; over a 180° arc they sit 36° apart, 180
 * divided by 5, with one at each end. fitsInside needs both sizes, the percentage and the hoop.
 */
export const uiToolPanel = {
  bastingDeliberatelyLong:
    'O alinhavo é longo de propósito, para sair com facilidade. O normal são 4 mm; 5 mm é o máximo.',
  cancel: 'Cancelar',
  circularWreath: 'Circular (coroa)',
  columns: 'Colunas',
  commercialRunningStitch: 'Um ponto corrido comercial tem de 2,0 a 2,5 mm.',
  copiesIncludingOriginal: 'Cópias (com o original)',
  newCopies_one: '{{count}} nova cópia da seleção.',
  newCopies_other: '{{count}} novas cópias da seleção.',
  newShapes_one: '{{count}} novo objeto.',
  newShapes_other: '{{count}} novos objetos.',
  distanceBetweenLeftEdges:
    'Distância entre as bordas esquerdas de cópias vizinhas, não o espaço entre elas.',
  distanceBetweenTopEdges:
    'Distância entre as bordas SUPERIORES de cópias vizinhas, não o espaço entre elas.',
  distanceFromDesignEdge: 'Distância da borda da matriz até o anel mais interno.',
  firstRingAt: 'Primeiro anel a',
  fitsInside: '{{from}} → {{to}} ({{pct}}%) em um bastidor de {{hoop}}.',
  full360SpacesCopiesEvenly:
    'Com 360°, as cópias se distribuem por igual na volta toda; com um ângulo menor, formam um arco, com a primeira e a última nas pontas.',
  gridStepRepeat: 'Grade (linhas e colunas)',
  horizontalSpacing: 'Espaçamento horizontal',
  keepCopiesUprightDoNot: 'Manter as cópias em pé (não giram com o anel)',
  marginAroundDesign: 'Margem em volta da matriz',
  marginInsideHoop: 'Margem dentro do bastidor',
  nothingFitDesignEmptyMargin: 'Nada para ajustar. A matriz está vazia ou essa margem não deixa espaço.',
  offsetDown: 'Para baixo',
  offsetRight: 'Para a direita',
  ringSpacing: 'Espaço entre anéis',
  rings: 'Anéis',
  rotateAround: 'Girar em torno de',
  rows: 'Linhas',
  selectObjectSRepeatFirst: 'Selecione primeiro o que você quer repetir.',
  selectObjectsShadowFirst: 'Selecione primeiro o que vai ganhar sombra.',
  selectionCentre: 'Centro da seleção',
  shadowColour: 'Cor da sombra',
  shadowCopySThreadColour:
    'A cor da linha da sombra. Como qualquer outra cor, ela se ajusta à cartela de linhas da matriz.',
  stitchLength: 'Comprimento do ponto',
  totalAngle: 'Ângulo total',
  verticalSpacing: 'Espaçamento vertical',
  working: 'Processando…',
  wreathNeedsCentreOutsideMotif:
    'Uma coroa precisa de um centro fora do motivo (em geral, o do bastidor). Com o centro da própria seleção, as cópias giram no lugar e formam uma roseta.',
  hoopCentre: 'Centro do bastidor ({{at}})',
}

/**
 * The explanations depend on sewing order. For an appliqué it is placement line, stop for the
 * fabric, design, cut line, stop for trimming, tackdown, then border; the tackdown and border come
 * last because they must hold and cover the edge left by the trimming. Changing the order in which
 * objects are created makes this text wrong. Border distance is measured to the middle of the
 * band: at 0 half of it lies inside the outline, while a 4 mm border round letters is offered 2
 * mm, which puts its inner edge on the outline.
 */
export const smartToolCopy = {
  appliqueApply: 'Criar aplique',
  appliqueBlurb:
    'Transforma a matriz inteira em um aplique. Primeiro a máquina borda uma linha que mostra o lugar do tecido e espera: coloque o tecido e prenda-o com cola em spray ou fita. Em cima dele são bordadas a matriz e, em volta, a linha de corte. A máquina espera de novo: recorte o tecido por essa linha. Depois vêm a fixação e a borda.',
  appliqueTitle: 'Criar aplique',
  borderApply: 'Adicionar borda',
  borderBlurb:
    'Agrupa a matriz e adiciona uma borda de cetim ou zig-zag que segue o contorno. Com distância 0, o meio da borda fica exatamente sobre o contorno. Em volta de letras, a distância sugerida é metade da largura da borda, para que a borda fique do lado de fora das letras.',
  borderTitle: 'Adicionar borda',
  cutlineApply: 'Adicionar linha de corte',
  cutlineBlurb:
    'Agrupa a matriz, que passa a ser bordada sobre um pedaço de tecido. Primeiro é bordada uma linha que mostra onde vai o tecido, e a máquina espera você colocá-lo. Depois da matriz, é bordada em volta dela a linha de corte: um ponto corrido que mostra por onde recortar o tecido.',
  cutlineTitle: 'Adicionar linha de corte',
  tackdownApply: 'Adicionar fixação',
  tackdownBlurb:
    'Agrupa a matriz e adiciona, ao longo do contorno, um zig-zag solto de fixação. Se depois você adicionar uma borda de cetim ou zig-zag à mesma distância, a borda esconde toda a fixação.',
  tackdownTitle: 'Adicionar fixação',
}

/**
 * {{toFixed}} is how much narrower the tackdown is than the border, not its width: with a 4 mm
 * border and a value of 1 the zigzag is 3 mm wide, leaving 0.5 mm of cover on each side when both
 * follow the same line. Removing the background fill means setting that fill to “Sem ponto”, so
 * the object itself is not deleted; a second text replaces the option's label when no background
 * was found. Joining separate parts closes the gaps between them whatever their size, which
 * changes the outline being followed.
 */
export const smartTracePanel = {
  distance: 'Distância da matriz',
  borderType: 'Tipo de borda',
  borderWidth: 'Largura da borda',
  tackdownWidth: 'Largura da fixação',
  cutLineRunningStitchUnder: 'Linha de corte (ponto corrido sob a borda)',
  mergeSeparatePartsIntoOne: 'Unir partes separadas em um só contorno (fecha qualquer vão)',
  removeBackgroundFillBodyNot: 'Remover o preenchimento de fundo (preenchimento → “Sem ponto”)',
  removeBackgroundFillNoneDetected: 'Remover o preenchimento de fundo. Nenhum foi detectado',
  satin: 'Cetim',
  smoothing: 'Suavização',
  tackDownLooseZigzagToFixed: 'Fixação (zig-zag solto, {{toFixed}} mm mais estreito que a borda)',
  tracing: 'Traçando…',
  zigzag: 'Zig-zag',
}

/**
 * Two kinds of overlap removal must stay distinct in the wording. The automatic one leaves hidden
 * stitches out only while objects overlap, so moving them apart brings the stitches back; “Remover
 * sobreposição agora” cuts the shape for good. “Covered” depends on sewing order: if A is sewn
 * before B and B lies over it, A loses the area. Merging follows the same order, the result taking
 * colour, stitch and place from the shape sewn first. The Count keys are variants of a button
 * label with a number, not plural forms, and onlySomeMerge reads like “3 dos 5 objetos”.
 */
export const overlapToolPanel = {
  overlapTitle: 'Remover sobreposição',
  overlapBlurb:
    'Onde um objeto cobre outro que é bordado antes, os pontos escondidos só endurecem o tecido. A opção automática deixa esses pontos de fora até você separar os objetos; “Remover sobreposição agora” recorta de vez a área coberta.',
  mergeTitle: 'Mesclar formas',
  mergeBlurb:
    'Transforma formas que se sobrepõem em uma só. A nova forma fica com a cor, o ponto e o lugar na ordem de bordado da forma que é bordada primeiro.',
  onlySomeMerge:
    '{{n}} dos {{all}} objetos selecionados podem ser mesclados. Colunas de cetim, linhas, letras e apliques ficam como estão.',
  autoRemoveOverlapClipLower: 'Remover sobreposições automaticamente: o que fica escondido não é bordado',
  partlyCovered_one:
    '{{count}} objeto selecionado está parcialmente coberto: a área coberta fica sem bordar.',
  partlyCovered_other:
    '{{count}} objetos selecionados estão parcialmente cobertos: a área coberta fica sem bordar.',
  selectLowerObjectSomethingElse:
    'Selecione um objeto que esteja em parte embaixo de outro para recortá-lo de vez. Colunas de cetim e letras nunca são recortadas.',
  autoRemoveOverlapOffEvery:
    'A opção automática está desativada: todos os objetos são bordados por inteiro, também embaixo dos outros.',
  selectLowerObjectLaterSewn: 'Selecione um objeto coberto em parte por outro que é bordado depois',
  cutCoveredAreaOutSelected: 'Recorta de vez a área coberta dos objetos selecionados',
  removing: 'Removendo…',
  removeOverlapNow: 'Remover sobreposição agora',
  removeOverlapNowCount: 'Remover sobreposição agora ({{count}})',
  autoMergeSameColourOverlapping:
    'Mesclagem automática: uma forma nova se une à forma da mesma cor que ela cobrir',
  selectTwoMoreOverlappingRegion: 'Selecione duas ou mais formas que se sobreponham',
  merging: 'Mesclando…',
  mergeSelectedNow: 'Mesclar a seleção',
  mergeSelectedNowCount: 'Mesclar a seleção ({{count}})',
}

/**
 * The message says nothing worth cutting was found, not that nothing overlaps: a sliver of covered
 * area can exist and still lead here. Keep that nuance, or a user who can see a slight overlap
 * will take the message for an error.
 */
export const overlapBake = {
  nothingSubstantialCoveredNoOverlap:
    'Não há nada coberto que valha a pena recortar, então não há sobreposição para remover.',
}

/**
 * The first key is quoted because an identifier cannot begin with a digit. {{states}} in selected
 * is filled with the fragments after it, each carrying its own count and no full stop, giving for
 * example “Selecionados: 3 (2 ficam bem em puff, 1 já está preparado).” Order matters for the foam
 * texts: flat objects sewn after the foam is laid go through it, so that warning is paired with an
 * action moving puff to the end. layFoamBeforeStart is for a design where nothing precedes the
 * foam. vV2More shortens a list, as in “A, B e mais 3”.
 */
export const puffToolPanel = {
  '3dPuff': 'Puff 3D',
  blurb:
    'O cetim denso sobre uma camada de espuma fica em relevo no tecido. A agulha corta a espuma ao longo de todas as bordas; depois, você arranca a espuma que sobrar.',
  setUp_one: '{{count}} objeto preparado para puff 3D.',
  setUp_other: '{{count}} objetos preparados para puff 3D.',
  selectSatinsPuffSatinColumns:
    'Selecione o cetim que vai ganhar relevo: colunas de cetim, formas de cetim ou letras de cetim.',
  selected: 'Selecionados: {{count}} ({{states}}).',
  canPuff_one: '{{count}} fica bem em puff',
  canPuff_other: '{{count}} ficam bem em puff',
  warned_one: '{{count}} tem um aviso abaixo',
  warned_other: '{{count}} têm avisos abaixo',
  isSetUp_one: '{{count}} já está preparado',
  isSetUp_other: '{{count}} já estão preparados',
  cannotPuff_one: '{{count}} não serve',
  cannotPuff_other: '{{count}} não servem',
  selectSatinNotPuffYet: 'Selecione um cetim que ainda não tenha puff',
  setSelectedSatinsUp3D: 'Prepara o cetim selecionado para ser bordado sobre espuma',
  setUpPuff: 'Preparar puff',
  setUpPuffCount: 'Preparar puff ({{count}})',
  selectPuffObject: 'Selecione um objeto com puff',
  backOrdinarySatinSewnExactly: 'Volta a ser um cetim comum, bordado exatamente como antes',
  removePuff: 'Remover puff',
  removePuffCount: 'Remover puff ({{count}})',
  selectEveryPuffObjectDesign: 'Seleciona todos os objetos com puff da matriz',
  selectPuffLength: 'Selecionar puff ({{length}})',
  foam: 'Espuma',
  mmMmThick: '{{mm}} mm de espessura',
  foamSColourProductionSheet:
    'A cor da espuma, para a folha de produção. Escolha a mais parecida com a linha',
  capColumnEnds: 'Fechar as pontas das colunas',
  shortSatinAcrossEachOpen: 'Um cetim curto atravessado em cada ponta aberta, para a espuma não aparecer',
  stopLayFoam: 'Parada para colocar a espuma',
  machineStopsBeforeFirstPuff: 'A máquina para antes do primeiro objeto com puff, para você colocar a espuma',
  layFoamBeforeStart: 'Nada é bordado antes da espuma: coloque-a antes de ligar a máquina.',
  perforationRun: 'Ponto de perfuração',
  runningStitchRoundOutlineSewn:
    'Um ponto corrido pelo contorno, bordado primeiro: a espuma se solta certinho por ele',
  flatAfterFoam_one: '{{count}} objeto plano é bordado depois de colocar a espuma, atravessando-a.',
  flatAfterFoam_other: '{{count}} objetos planos são bordados depois de colocar a espuma, atravessando-a.',
  moveEveryPuffObjectEnd: 'Leva todos os objetos com puff para o fim da ordem de bordado',
  selectTheseObjects: 'Selecionar estes objetos',
  vV2More: '{{v}} e mais {{v2}}',
  sewPuffLast: 'Bordar o puff por último',
}

/**
 * The sentence is built in two steps: one of the lower-case fragments is chosen first, then
 * inserted as {{values}}. With density 6 and 0.4 mm of pull, densityAndPull produces the phrase
 * that follows “bordado com”; density or pull alone serves when just one value is to be named, and
 * ownValues stands in when no figures are given. The fragments must fit after “com” and carry no
 * full stop. someSewn is for a mixed selection, where {{count}} is the puff part and {{selected}}
 * the total, hence its plural “bordados”.
 */
export const puffStitchNote = {
  sewn: 'Puff 3D: bordado com {{values}}, sobre uma base central e sem dividir nenhum ponto.',
  someSewn:
    'Puff 3D ({{count}} de {{selected}} selecionados): bordados com {{values}}, sobre uma base central e sem dividir nenhum ponto.',
  density: 'densidade {{density}}',
  pull: '{{pull}} mm de compensação de repuxo',
  densityAndPull: 'densidade {{density}} e {{pull}} mm de compensação de repuxo',
  ownValues: 'estes valores',
}

/**
 * This asks for a number without mentioning any range, so it suits input that is empty or cannot
 * be read as a number; a value outside its limits needs a message that states them.
 */
export const actionPanel = { enterNumber: 'Digite um número.' }

/**
 * The two scale messages separate equal from unequal scaling: one percentage is enough when width
 * and height change alike, while 120% by 80% needs both slots. As an example, taking 100 mm to 125
 * mm is a new scale of 125%. The title has its own key for one object and uses {{length}} for
 * more, so 1 should not be passed to the plural title. The density note also has two versions,
 * since imported stitches keep their number and spread or crowd with the size, while generated
 * ones are recalculated.
 */
export const resizeDialog = {
  height: 'Altura',
  enterPercentage: 'Digite uma porcentagem. Para digitar um tamanho exato, use o botão abaixo.',
  resizeObject: 'Redimensionar objeto',
  resizeLengthObjects: 'Redimensionar {{length}} objetos',
  resizeDesign: 'Redimensionar matriz',
  nothingResizeSelectionEmpty: 'Nada para redimensionar: a seleção está vazia.',
  nothingResizeDesignEmpty: 'Nada para redimensionar: a matriz está vazia.',
  aspectRatioLocked: 'Proporções travadas.',
  newScaleRoundRound2: 'Nova escala: {{round}}% × {{round2}}%.',
  newScaleRound: 'Nova escala: {{round}}%.',
  apply: 'Aplicar',
  currentSize: 'Tamanho atual: <0>{{size}}</0>',
  densityOfImported:
    'Os pontos importados continuam os mesmos e só ficam mais juntos ou mais afastados; todos os outros são gerados de novo no novo tamanho.',
  densityPreserved: 'A densidade é mantida (os pontos são gerados de novo no novo tamanho).',
}

/**
 * A percentage here is relative to the present size, so a 100 mm design at 150% becomes 150 mm.
 * Generated stitches keep their density, but imported ones are stretched with the shape, which is
 * why the text mentions a notice beyond 10% either way: below 90% or above 110%. resizeExactly is
 * the one nested table, with a complete sentence for each unit, so it is reached by a unit code
 * such as mm, and a new unit needs an entry here.
 */
export const ribbonValuePanel = {
  scaleResize: 'Escala e tamanho',
  apply: 'Aplicar',
  // now e scaled: o tamanho de antes e o de depois
  selectionSize_one: 'A seleção ({{count}} objeto) mede {{now}}; com {{percent}}%, passa a {{scaled}}.',
  selectionSize_other: 'A seleção ({{count}} objetos) mede {{now}}; com {{percent}}%, passa a {{scaled}}.',
  designSize: 'A matriz mede {{now}}; com {{percent}}%, passa a {{scaled}}.',
  nothingScaleDesignEmpty: 'Não há nada para mudar de escala: a matriz está vazia.',
  scaleBlurb:
    'Muda o tamanho das formas; as configurações de bordado não mudam, então os pontos são gerados de novo com a mesma densidade. Os objetos de pontos importados são a exceção: são esticados como estão, e acima de ±10% aparece um aviso no alto.',
  scaleTo: 'Escala',
  resizeExactly: {
    mm: 'Definir um tamanho exato em milímetros…',
    cm: 'Definir um tamanho exato em centímetros…',
    in: 'Definir um tamanho exato em polegadas…',
  },
}
