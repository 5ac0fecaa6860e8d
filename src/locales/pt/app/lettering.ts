/**
 * Supplies the Portuguese texts for lettering, from typing on the canvas through later edits in
 * the text panel to breaking the words up into shapes. One idea runs through them: lettering can
 * be edited as text until it is ungrouped, and after that it is loose shapes. Another is that the
 * font size is larger than the height at which capitals are sewn, so the two are always worded as
 * separate measures. Two sentences contain strong tags and need a renderer that handles markup,
 * and {{key.undo}} is a nested path, so the caller passes an object named key.
 */
export const newLetteringBlock = {
  font: 'Fonte',
  height: 'Tamanho da fonte',
  letteringSEmHeight: 'As maiúsculas são bordadas um pouco mais baixas',
  spacing: 'Entre letras',
  extraSpaceBetweenLettersTop: 'Espaço extra entre as letras, além do próprio da fonte',
  layout: 'Disposição',
  ab: 'A→B',
  horizontalLettersRunLeftRight: 'Horizontal. As letras vão da esquerda para a direita',
  verticalOneLetterPerLine: 'Vertical. Uma letra embaixo da outra',
  sewStyle: 'Como as letras são bordadas',
  doneCtrlEnter: 'Concluir (Ctrl+Enter)',
  typingOnCanvas:
    'Digitando na tela. Enter: nova linha · Ctrl+Enter ou um clique fora: concluir · Esc: cancelar',
}

/**
 * Changing the wording, font, size or transform rebuilds the letters and discards four kinds of
 * correction, which is why the user is told to leave those for last. Angles run clockwise from 12
 * o'clock, so 90 is at 3 o'clock and 270 at 9 o'clock. Line spacing is a percentage of letter
 * height: 10 mm letters at 150 have baselines 15 mm apart. {{pairs}} is made of texts such as
 * pairOfLetters, where A and V give "A e V". The gap figures in lettersTouch are fixed text,
 * unlike {{spacing}} beside them.
 */
export const textTab = {
  transform: 'Transformar',
  abc: 'ABC',
  newLettering: '+ Novo texto ({{keys}})',
  clickWhereYouWant: 'Clique na tela onde quer a palavra e digite. As configurações dela aparecem aqui.',
  letteringWasUngrouped:
    'As letras desta matriz foram <strong>desagrupadas</strong>, então agora são formas soltas e não podem ser editadas como texto.',
  ctrlZRestores:
    'Ctrl+{{key.undo}} as recupera se você não fez outras mudanças depois de desagrupar. Senão, adicione a palavra de novo abaixo.',
  selectOneOfSeveral:
    'Esta matriz tem {{count}} textos. Selecione um na tela, ou escolha-o acima, para editá-lo aqui.',
  rebuiltLettersLoseFixes:
    'Se você mudar o texto, a fonte, o tamanho dela ou a transformação, as letras são refeitas e perdem as correções de “Afiar cantos”, “Abrir miolo das letras”, “Alinhar letras” e “Igualar espessura”. Deixe essas ferramentas, que ficam em “Correção automática”, para o fim.',
  missingChars_one:
    '{{fontFamily}} não tem {{chars}}, que por isso não é bordado. Escolha uma fonte que o tenha.',
  missingChars_other:
    '{{fontFamily}} não tem {{chars}}, que por isso não são bordados. Escolha uma fonte que os tenha.',
  heightIsEm: 'Fonte de {{height}} mm · maiúsculas de {{capitals}} mm de altura.',
  lettersTouch:
    'Com {{spacing}} mm, os pontos de letras vizinhas encostam ou se sobrepõem: normalmente ficam 0,2 mm de tecido entre elas, e −0,6 mm fecha esse vão.',
  fittedBetweenAngles:
    'O texto se ajusta entre os dois ângulos: o espaço entre as letras abre ou fecha para preencher o arco. Enquanto está em um arco, a transformação predefinida fica desativada.',
  longerThanArc:
    'Com este tamanho e esta largura, o texto é {{degrees}}° mais longo que o arco e passa das duas pontas. As letras não podem ficar mais juntas. Abra o arco, ou diminua o tamanho da fonte ou a largura.',
  reverseLine: 'Inverter a linha',
  takeOffLine: 'Tirar da linha',
  lineIsGuide:
    'O texto segue a linha, que é mantida como guia e não é bordada: selecione o texto e arraste os nós da linha na tela para mudar a forma dela.',
  longerThanLine:
    'O texto é {{mm}} mm mais longo que a linha e passa do fim dela. Alongue a linha, ou diminua o tamanho da fonte ou o espaçamento.',
  pairOfLetters: '{{first}} e {{second}}',
  bendBringsTogether:
    'A curvatura junta demais as letras: {{pairs}} encostam. Diminua a intensidade, abra o espaço entre as letras ou estreite a largura.',
  putBack: 'Restaurar',
  addedEveryWordSpaceTop:
    'Espaço extra entre as palavras, além do próprio da fonte e do espaçamento entre letras.',
  alignLines: {
    left: 'Alinhar as linhas à esquerda',
    center: 'Centralizar as linhas',
    right: 'Alinhar as linhas à direita',
  },
  arc: 'Arco',
  baselineSpacingBetweenLinesLetter: 'Distância entre as linhas de base, em % da altura das letras',
  below: 'Abaixo',
  below4mmStitchableMinimumMay: 'Abaixo do mínimo de uns 4 mm. Pode não ficar bem bordado.',
  capitals: 'Maiúsculas',
  centre: 'Centro',
  centreLettersBaseline: 'A distância do centro do círculo à linha de base das letras.',
  centreX: 'Centro X',
  centreY: 'Centro Y',
  centred: 'Centralizado',
  changesApplyAsYouMake: 'As mudanças valem na hora. Ctrl+{{key.undo}} desfaz uma por uma.',
  circleSCentreFrameS: 'O centro do círculo, a partir da borda esquerda do bastidor.',
  circleSCentreFrameS2: 'O centro do círculo, a partir da borda superior do bastidor.',
  end: 'Fim',
  fitWordingBetweenTwoAngles: 'Ajusta o texto entre dois ângulos de um círculo',
  fontfamilyAsSaved: '{{fontFamily}} (como foi salva)',
  heightFontSCapitalsSew:
    'A altura em que as maiúsculas são bordadas com este tamanho de fonte. Digite outra altura para calcular o tamanho da fonte a partir dela.',
  insideLettersHangInsideCircle:
    'Dentro. As letras ficam penduradas dentro do círculo e são lidas da esquerda para a direita, embaixo',
  intensity: 'Intensidade',
  letterWidthAsFontS:
    'Largura das letras, em % da própria da fonte (abaixo de 100, mais estreitas; acima, mais largas)',
  letteringCouldNotRebuiltV: 'Não foi possível refazer as letras: {{v}}',
  letteringSEmHeightCapitals: 'As maiúsculas são mais baixas: veja “Maiúsculas”.',
  letters: 'Letras',
  lettersHangBelowLine: 'As letras ficam penduradas na linha',
  lettersStandLine: 'As letras ficam apoiadas na linha',
  line: 'Linha',
  lineSpacing: 'Entre linhas',
  lineRunsThroughMiddleLetters: 'A linha passa pelo meio das letras',
  nameNotInstalled: '{{name}} (não instalada)',
  noLetteringDesignYet: 'Esta matriz ainda não tem letras.',
  noWording: '(texto)',
  notVerticalLettering: 'Não vale para letras na vertical',
  offWhileLetteringArc: 'Desativado enquanto as letras estão em um arco',
  offWhileLetteringLine: 'Desativado enquanto as letras estão em uma linha',
  outsideLettersStandCircleRead:
    'Fora. As letras ficam apoiadas no círculo e são lidas no sentido horário (a parte de cima de um emblema)',
  radius: 'Raio',
  readComputerSFontsAgain:
    'Lê de novo as fontes deste computador (se você instalou alguma com o aplicativo aberto)',
  refreshFonts: 'Atualizar fontes',
  refreshing: 'Atualizando…',
  reverseLetteringAlongLineMoves:
    'Inverte as letras ao longo da linha (as letras passam para o outro lado dela)',
  rotate: 'Girar',
  rotationWholeLetteringClockwise: 'Rotação do texto inteiro, no sentido horário.',
  setArcRadiusAngles: 'Colocar em um arco, com raio e ângulos',
  setArcSits: 'Definido pelo arco em que o texto está',
  setLineSits: 'Definido pela linha em que o texto está',
  showLetteringSOwnSettings: 'Mostra de novo as configurações próprias do texto',
  side: 'Lado',
  sizeSpacing: 'Tamanho e espaçamento',
  start: 'Início',
  starts: 'Começa',
  takeLetteringOffLineStraight:
    'Tira as letras da linha e as deixa retas onde ela começa (Ctrl+{{key.undo}} desfaz)',
  textEnterNewLine: 'Texto (Enter para nova linha)',
  typeWordingLetteringNeedsLeast: 'Digite o texto: é preciso ao menos um caractere.',
  updatingTheLettering: 'Atualizando as letras…',
  whereWordingEndsDegreesClockwise:
    'Onde o texto termina, em graus no sentido horário a partir das 12 horas.',
  whereWordingStartsDegreesClockwise:
    'Onde o texto começa, em graus no sentido horário a partir das 12 horas.',
  width: 'Largura',
  word: 'Entre palavras',
  wording: 'Texto',
  wordingCentredLine: 'O texto fica centralizado na linha',
  wordingEndsEndLine: 'O texto termina no fim da linha',
  wordingStartsStartLine: 'O texto começa no início da linha',
}

/**
 * Hints and labels are paired by the start of their key. Go by the text for satinBorder: it
 * describes flat letters filled with satin at a single angle each, not an outline; the style with
 * a border is fillSatinBorder, a tatami filling meant for large text. In satinColumns the stitches
 * turn with each stroke, and letters that cannot be divided into columns fall back to satin from
 * edge to edge.
 */
export const textSewStyles = {
  fillSatinBorderHint: 'Letras cheias de tatami com um contorno firme. Bom para textos grandes',
  fillSatinBorderLabel: 'Preenchimento + borda',
  satinBorderHint: 'Letras planas preenchidas com cetim. Um só ângulo de ponto por letra',
  satinBorderLabel: 'Área de cetim',
  satinColumnsHint:
    'Cetim de verdade, que gira seguindo cada traço das letras. As letras que não dá para dividir em colunas levam cetim de uma borda à outra.',
  satinColumnsLabel: 'Colunas de cetim (ideal)',
}

/**
 * "Nenhuma" is feminine because it answers for "transformação". These presets are separate from
 * the arc set by radius and angles in textTab, whose text says that the preset is disabled while
 * the wording sits on an arc; keep "Arco para cima" and "Arco para baixo" distinguishable from the
 * plain "Arco" used there. Entries with a direction come in opposite pairs, so reword both halves
 * together.
 */
export const textTransform = {
  archDown: 'Arco para baixo',
  archUp: 'Arco para cima',
  barrel: 'Barril',
  bowDown: 'Curva para baixo',
  bowUp: 'Curva para cima',
  bridgeDown: 'Ponte para baixo',
  bridgeUp: 'Ponte para cima',
  bulge: 'Inflado',
  chevronDown: 'Chevron para baixo',
  chevronUp: 'Chevron para cima',
  circle: 'Círculo',
  circleBottom: 'Círculo embaixo',
  circleTop: 'Círculo em cima',
  doubleWave: 'Onda dupla',
  flagDown: 'Bandeira para baixo',
  flagUp: 'Bandeira para cima',
  hourglass: 'Ampulheta',
  italicLeft: 'Itálico à esquerda',
  italicRight: 'Itálico à direita',
  none: 'Nenhuma',
  pennantLeft: 'Flâmula à esquerda',
  pennantRight: 'Flâmula à direita',
  perspectiveLeft: 'Perspectiva à esquerda',
  perspectiveRight: 'Perspectiva à direita',
  pinch: 'Apertado',
  roofDown: 'Telhado para baixo',
  roofUp: 'Telhado para cima',
  slantDown: 'Inclinado para baixo',
  slantUp: 'Inclinado para cima',
  wave: 'Onda',
}

/**
 * Bold and italic are described as switching to a style that the family itself has, so a family
 * without one gets its own explanatory text. Choosing another family generates the letters again,
 * which can be undone but, as textTab warns, drops corrections made to them. The height is in
 * millimetres and takes effect on Enter. The name in textPanel is repeated in the last hint and in
 * letteringUngroupConfirm, so all of these change together.
 */
export const textQuickControls = {
  bold: 'Negrito',
  boldSwitchFamilySBold: 'Negrito. Muda para o estilo negrito desta família',
  fontFamilyHasNoBold: 'Esta família não tem negrito',
  fontFamilyHasNoItalic: 'Esta família não tem itálico',
  fontFamilyRegeneratesLetteringUndoable: 'Família de fontes. Gera as letras de novo (dá para desfazer)',
  italic: 'Itálico',
  italicSwitchFamilySItalic: 'Itálico. Muda para o estilo itálico desta família',
  letterHeightMmEnterApply: 'Altura das letras em mm (Enter para aplicar)',
  textPanel: 'Texto',
  showLetteringTextPanelWording:
    'Mostra estas letras no painel Texto: texto, espaçamento, pontos, cor, transformações',
}

/**
 * Says "Cor da linha", the colour of the thread, which keeps it apart from "linha" as a line of
 * text or a guide line elsewhere in the lettering texts.
 */
export const textColourCone = {
  threadColour: 'Cor da linha',
}

/**
 * The cause goes in {{v}} after the colon and no full stop is added, so the inserted text decides
 * how the message ends.
 */
export const textTool = {
  fontListCouldNotRead: 'Não foi possível ler a lista de fontes: {{v}}',
}

/**
 * lengthWordsMap has a fixed plural, so it suits two or more words, and its result reads correctly
 * as {{what}}: length 2 and map "ANA, LIA" give "Isso transforma 2 palavras (ANA, LIA) em simples
 * formas de letras." The dialogue states the cost first, that wording, font and spacing can no
 * longer be edited, then offers Alt+click for changing a single letter without ungrouping. Undo
 * groups the letters again; textTab.ctrlZRestores adds the condition that no other changes were
 * made afterwards.
 */
export const letteringUngroupConfirm = {
  lengthWordsMap: '{{length}} palavras ({{map}})',
  ungroupLettering: 'Desagrupar as letras?',
  turnsWhatPlainLetterShapes: 'Isso transforma {{what}} em simples formas de letras.',
  textPanelNoLongerEdit:
    'Depois disso, o painel Texto não poderá mais mudar o texto, a fonte nem o espaçamento.',
  recolourMoveSingleLetter:
    'Para mudar a cor de uma só letra ou movê-la, não é preciso desagrupar: dê <strong>Alt+clique</strong> na letra.',
  ctrlZUndoesUngroup: 'Ctrl+{{key.undo}} agrupa de novo.',
  ungroupAnyway: 'Desagrupar mesmo assim',
  keepItEditable: 'Manter editável',
}
