export const autofix = {
  unknown: 'Algo deu errado.',
  wouldSpoil: 'Nada foi alterado: depois, algum objeto não poderia ser bordado tão bem quanto antes.',
  fixNotAvailable: 'Esta correção ainda não está disponível ({{tool}}).',
  pointedColumn:
    'Esta coluna termina em ponta e não tem uma largura única. Ao igualá-la, a ponta se perderia.',
  alreadyEven: 'Estas colunas já têm largura uniforme.',
  selectSatinColumn: 'Selecione a coluna de cetim que você quer igualar.',
  notAColumn:
    'Este cetim não é uma coluna só: ele se ramifica, forma um anel ou é mais largo que um ponto de cetim. Não há largura para igualar.',
  taperedColumn:
    'Esta coluna vai afinando de uma ponta à outra. Parece de propósito, e igualá-la desfaria isso.',
  lettersAreMatched:
    'Os traços de uma letra são ajustados entre si, não igualados um a um. Use “Igualar espessura” para isso.',
  levelledColumns_one: '{{count}} coluna igualada: {{detail}}',
  levelledColumns_other: '{{count}} colunas igualadas: {{detail}}',
  selectSameColourPieces: 'Selecione pelo menos duas partes da mesma cor para unir.',
  lettersStaySeparate: 'As letras devem ficar separadas: unidas, a palavra viraria um borrão só.',
  satinColumnNotFill:
    'Uma coluna de cetim tem dois lados, e não um contorno. Ela não pode ser unida a um preenchimento.',
  outlineNotFill:
    'Isto é um contorno, e não um preenchimento: os pontos estão na borda. “Encaixar borda” o recoloca sobre o preenchimento que está embaixo.',
  mergePiecesCrossed:
    'Não foi possível unir estas partes, porque os contornos cruzam a si mesmos. “Desfazer cruzamentos” os separa antes.',
  noTwoSameColour:
    'Não há duas partes da mesma cor. Esta ferramenta une as partes de UMA cor que foram cortadas na digitalização.',
  piecesSewnDifferently:
    'Estas partes têm tipos de ponto diferentes. Dê o mesmo a elas, e poderão virar um só preenchimento.',
  piecesDontTouch: 'Estas partes não se tocam: estão a mais de {{mm}} mm, então são duas formas, e não uma.',
  mergedFills_one: '{{count}} parte unida em {{fillsText}}',
  mergedFills_other: '{{count}} partes unidas em {{fillsText}}',
  columnHasNoAngle:
    'Os pontos de uma coluna de cetim vão de um lado ao outro, então ela não tem ângulo para alinhar. Mude a forma dos lados.',
  selectFillOrSatinArea:
    'Selecione um preenchimento ou uma área de cetim. Nos outros tipos de ponto, a direção vem da forma.',
  alreadyAutoDirection: 'Este preenchimento já segue uma só direção automática.',
  alreadyOneDirection: 'Estes preenchimentos já seguem uma só direção ({{deg}} graus).',
  noAreaForDirection: 'Estes preenchimentos não têm área que dê uma direção.',
  directionSetAuto: 'Direção dos pontos em automático (um só ângulo uniforme)',
  fillsAligned_one: '{{count}} preenchimento alinhado a {{deg}} graus',
  fillsAligned_other: '{{count}} preenchimentos alinhados a {{deg}} graus',
  letteringCounters:
    'Estas formas estão agrupadas como texto, e tapar o miolo de uma letra a deixaria ilegível. Use “Abrir miolo das letras”. Se não forem letras, desagrupe-as e tente de novo.',
  noHolesSelected: 'Nada do que está selecionado tem buracos.',
  smallestHoleWideEnough: 'Nenhum buraco para tapar: o menor tem {{mm}} mm de largura e dá para bordar.',
  noHolesUnderMm: 'Nenhum buraco para tapar: todos têm pelo menos {{mm}} mm de largura.',
  sealedHoles_one: '{{count}} buraco com menos de {{mm}} mm tapado',
  sealedHoles_other: '{{count}} buracos com menos de {{mm}} mm tapados',
  selectFillForSeam: 'Selecione um preenchimento. Uma emenda é onde um preenchimento encosta no vizinho.',
  crossedNoEdgeToGrow_one:
    'Este contorno cruza a si mesmo, então não há uma borda única para aumentar. “Desfazer cruzamentos” o separa antes.',
  crossedNoEdgeToGrow_other:
    'Estes contornos cruzam a si mesmos, então não há uma borda única para aumentar. “Desfazer cruzamentos” os separa antes.',
  nothingBordersFill: 'Não há nada a menos de {{mm}} mm deste preenchimento: não existe vão para fechar.',
  grewFills_one: '{{count}} preenchimento agora entra {{mm}} mm sob a borda vizinha',
  grewFills_other: '{{count}} preenchimentos agora entram {{mm}} mm sob a borda vizinha',
  selectOutlineToSnap:
    'Selecione um contorno. “Encaixar borda” recoloca uma linha sobre o preenchimento que está embaixo.',
  alreadyOnFillEdge: 'Este contorno já está na borda do preenchimento.',
  noFillUnderneath: 'Não há preenchimento sob este contorno: nada o acompanha a menos de {{mm}} mm.',
  snappedOutlines_one: '{{count}} contorno encaixado na borda do preenchimento (deslocado até {{mm}} mm)',
  snappedOutlines_other:
    '{{count}} contornos encaixados na borda do preenchimento (deslocados até {{mm}} mm)',
  noStraysLettering_one:
    'Nenhum ponto solto. As letras ({{count}} forma) ficam como estão, para não perderem pingos nem vírgulas.',
  noStraysLettering_other:
    'Nenhum ponto solto. As letras ({{count}} formas) ficam como estão, para não perderem pingos nem vírgulas.',
  noStrayStitches: 'Nenhum ponto solto: nada é bordado sozinho a mais de {{mm}} mm do resto da matriz.',
  removedStrays: 'Apagado: {{detail}}',
  outlinesAlreadySimple: 'Estes contornos já são tão simples quanto podem ser.',
  nothingToSimplify: 'Nada aqui tem contorno para simplificar.',
  simplifiedOutlines_one: '{{count}} contorno simplificado: {{before}} → {{after}} nós',
  simplifiedOutlines_other: '{{count}} contornos simplificados: {{before}} → {{after}} nós',
  linesAlreadySmooth: 'Estas linhas já são retas e suaves.',
  selectLineToIron: 'Selecione a linha de ponto corrido que você quer endireitar.',
  ironedLines_one: '{{count}} linha endireitada: {{detail}}',
  ironedLines_other: '{{count}} linhas endireitadas: {{detail}}',
  edgesAlreadySmooth: 'Estas bordas já são mais lisas do que a linha de bordar consegue mostrar.',
  selectShapeToSmooth: 'Selecione a forma preenchida que você quer alisar.',
  smoothedEdges_one: '{{count}} borda alisada: {{patches}}, até {{mm}} mm de profundidade',
  smoothedEdges_other: '{{count}} bordas alisadas: {{patches}}, até {{mm}} mm de profundidade',
  noBulges:
    'Aqui não há calombos: cada ondulação é pequena demais para bordar ou funda demais para ser um descuido.',
  selectShapeToReshape: 'Selecione a forma preenchida que você quer remodelar.',
  reshapedShapes_one: '{{count}} forma remodelada: {{bumps}} de até {{mm}} mm',
  reshapedShapes_other: '{{count}} formas remodeladas: {{bumps}} de até {{mm}} mm',
  curvesFlowEvenly: 'Estas curvas já são uniformes.',
  selectCurveToEven: 'Selecione uma forma curva, uma linha curva ou uma coluna de cetim.',
  evenedCurves_one: '{{count}} curva harmonizada: {{detail}}',
  evenedCurves_other: '{{count}} curvas harmonizadas: {{detail}}',
  letteringCorners:
    'Estas formas estão agrupadas como texto, e os cantos das letras vêm da fonte. Use as ferramentas para letras. Se não forem letras, desagrupe-as e tente de novo.',
  cornersAlreadyCrisp: 'Estes cantos já são tão nítidos quanto o contorno permite.',
  selectCornerToSharpen: 'Selecione uma forma com um canto para afiar.',
  sharpenedCorners: 'Afiado: {{detail}}',
  alreadyExactShape: 'A forma já é exata: {{what}}.',
  notCloseToBasicShape: 'Esta forma não se parece o bastante com nenhuma forma básica.',
  nearestShape: {
    circle:
      'Esta forma não se parece o bastante com nenhuma forma básica (a mais próxima é um círculo, a {{mm}} mm).',
    oval: 'Esta forma não se parece o bastante com nenhuma forma básica (a mais próxima é um oval, a {{mm}} mm).',
    square:
      'Esta forma não se parece o bastante com nenhuma forma básica (a mais próxima é um quadrado, a {{mm}} mm).',
    rectangle:
      'Esta forma não se parece o bastante com nenhuma forma básica (a mais próxima é um retângulo, a {{mm}} mm).',
  },
  selectShapeToSnap:
    'Selecione uma forma preenchida que deveria ser um círculo, um oval, um quadrado ou um retângulo.',
  snappedToBasicShape_one: '{{count}} forma agora exata: {{what}} (deslocada até {{mm}} mm)',
  snappedToBasicShape_other: '{{count}} formas agora exatas: {{what}} (deslocadas até {{mm}} mm)',
  notMirroredPair:
    'Estas duas formas não são o reflexo uma da outra. Selecione só uma para deixá-la simétrica em si mesma.',
  crossedNoHalves_one:
    'Este contorno cruza a si mesmo e não tem duas metades para igualar. “Desfazer cruzamentos” o separa antes.',
  crossedNoHalves_other:
    'Estes contornos cruzam a si mesmos e não têm duas metades para igualar. “Desfazer cruzamentos” os separa antes.',
  alreadySymmetrical: 'Esta forma já é simétrica.',
  notSymmetricalEnough:
    'Esta forma não é simétrica o bastante: não há eixo em que as metades quase coincidam.',
  selectShapeToMirror: 'Selecione a forma preenchida que você quer deixar simétrica.',
  mirroredPair:
    'A segunda forma agora é o reflexo da primeira: elas coincidiam em {{pct}}% e ficaram idênticas',
  mirroredShapes_one: '{{count}} forma agora simétrica: {{detail}}',
  mirroredShapes_other: '{{count}} formas agora simétricas: {{detail}}',
  followsAngleGuides:
    'Este preenchimento segue curvas-guia, que dão a direção. “Alinhar pontos” as remove antes.',
  edgeAlreadyClean:
    'O ângulo dos pontos não consegue deixar esta borda mais limpa. Se ela ainda parece áspera, é o contorno que é serrilhado: para isso existe “Alisar bordas”.',
  selectToTrimEdge: 'Selecione um preenchimento ou uma área de cetim com franjas na borda.',
  trimmedEdges_one: '{{count}} borda aparada: {{detail}}',
  trimmedEdges_other: '{{count}} bordas aparadas: {{detail}}',
  selectLettering:
    'Selecione algumas letras. Se foi você que as desenhou, agrupe-as antes: é assim que esta ferramenta sabe quais formas compõem uma palavra.',
  satinColumnLetters:
    'Estas letras são colunas de cetim: o miolo é tão aberto quanto os traços permitem. Aumente as letras ou escolha uma fonte de traços mais finos.',
  noClosedCounters: 'Estas letras não têm miolo fechado para abrir.',
  countersTooPinched:
    'Não dá para abrir estes miolos sem que o traço em volta fique com menos de {{mm}} mm. As letras precisam ser maiores.',
  countersWideEnough: 'Todos os miolos já têm pelo menos {{mm}} mm de largura e dá para bordar.',
  openedCounters_one: '{{count}} miolo de letra aberto para {{width}} mm',
  openedCounters_other: '{{count}} miolos de letras abertos para {{width}} mm',
  filledOutlineLetters:
    'Estas letras são contornos preenchidos, e não colunas de cetim. A espessura é a própria forma da letra, e esta ferramenta não a redesenha.',
  selectTwoLetterColumns: 'Selecione pelo menos duas colunas de cetim de um texto.',
  faceContrast:
    'Estas letras combinam traços grossos e finos. A fonte é assim, e igualá-los tiraria o caráter dela.',
  strokesAtFloor:
    'Os traços desta palavra têm {{mm}} mm, e abaixo de {{floor}} mm uma coluna de cetim não segura a linha. Igualados, ficariam estreitos demais para bordar.',
  strokesAlreadyEven: 'Todos os traços já coincidem, com menos de {{pct}}% de diferença.',
  matchedStrokes_one:
    '{{count}} traço ajustado para {{mm}} mm (a maior diferença era de {{was}}% e agora é de {{now}}%)',
  matchedStrokes_other:
    '{{count}} traços ajustados para {{mm}} mm (a maior diferença era de {{was}}% e agora é de {{now}}%)',
  fabricKeepsUnderlay_one: '{{count}} forma para tecido fino ou couro mantém a base leve.',
  fabricKeepsUnderlay_other: '{{count}} formas para tecido fino ou couro mantêm a base leve.',
  alreadyAnchored: 'Todos os preenchimentos e cetins selecionados já têm uma base adequada à largura.',
  decorativeKeepFoundation:
    'Os tipos de ponto decorativos mantêm a base que têm. Selecione um preenchimento, uma área de cetim ou uma coluna de cetim.',
  selectToAnchor:
    'Selecione um preenchimento ou uma área de cetim. Uma linha, um contorno que não é bordado ou pontos importados não têm área para receber uma base.',
  anchoredShapes_one: 'Base adicionada a {{count}} forma: {{detail}}',
  anchoredShapes_other: 'Base adicionada a {{count}} formas: {{detail}}',
  columnHasNoGrain:
    'Os pontos de uma coluna de cetim vão de um lado ao outro, então ela não tem direção para girar. Mude a forma dos lados.',
  onlyFillHasGrain:
    'Só preenchimentos e áreas de cetim têm uma direção para girar. Nos outros tipos de ponto, ela vem da forma.',
  selectToTurnDirection: 'Selecione um preenchimento ou uma área de cetim para girar os pontos.',
  directionTurnedAuto: 'Direção dos pontos girada {{step}}, de automática ({{from}}) para {{to}} graus',
  directionTurned: 'Direção dos pontos girada {{step}}: {{from}} → {{to}} graus',
  directionsTurned: '{{count}} formas giradas {{step}}, cada uma a partir do próprio ângulo ({{examples}})',
  selectLineToExtend:
    'Selecione uma linha. “Prolongar linhas” leva a ponta dela até a linha ou a borda que ela não alcança.',
  endsAlreadyTouch: 'Todas as pontas de linha já encostam no que têm pela frente.',
  noOtherEndStopsShort_one:
    '{{count}} ponta de linha já encosta no que tem pela frente, e nenhuma outra para a menos de {{mm}} mm de uma linha ou de uma borda.',
  noOtherEndStopsShort_other:
    '{{count}} pontas de linha já encostam no que têm pela frente, e nenhuma outra para a menos de {{mm}} mm de uma linha ou de uma borda.',
  noEndStopsShort: 'Nenhuma ponta de linha para a menos de {{mm}} mm de outra linha ou de uma borda.',
  closedGaps_one: '{{count}} vão de até {{mm}} mm fechado: {{detail}}',
  closedGaps_other: '{{count}} vãos de até {{mm}} mm fechados: {{detail}}',
  selectPointToBlunt:
    'Selecione uma forma preenchida ou uma coluna de cetim. Uma linha não tem ponta para aparar.',
  crossedNoPoint:
    'O contorno cruza a si mesmo, então não há uma ponta única. “Desfazer cruzamentos” o separa antes.',
  noSharpPoint:
    'Aqui não há pontas afiadas: todos os cantos têm pelo menos {{deg}} graus, e todas as pontas de coluna têm pelo menos {{mm}} mm de largura. A máquina consegue bordá-las como estão.',
  bluntedPoints: 'Aparado: {{detail}}',
  liveTextCrossed:
    'O contorno desta letra cruza a si mesmo, mas ela é de um texto editável, refeito a partir da fonte a cada mudança. Mude o texto ou a fonte.',
  loopDrawnOnPurpose:
    'A linha se cruza em um laço de mais de {{mm}} mm. Ele foi desenhado assim de propósito e fica como está.',
  selectToUntangle:
    'Selecione uma forma ou uma linha. As colunas de cetim e os pontos importados ficam como estão.',
  nothingCrossed: 'Nada aqui cruza a si mesmo: todos os contornos e linhas estão limpos.',
  untangledCrossings: '{{detail}}',
  lineStitchesNotMeasured:
    'Estas linhas não podem ser bordadas, então não há pontos para medir. A verificação prévia diz por quê.',
  fillStitchesNotMeasured:
    'Este preenchimento não pode ser bordado, então não há pontos para medir. A verificação prévia diz por quê.',
  endsAlreadySpaced:
    'Estas pontas já estão a {{mm}} mm ou mais, a espessura da linha de bordar: não há duas no mesmo furo.',
  endsOnStaggeredRings:
    'Estas pontas já estão em anéis alternados em volta do centro: nenhum furo está sobrecarregado.',
  radialFillHasNoEnds_one:
    'Um preenchimento radial, em espiral ou em anéis é disposto em volta do centro pelo gerador de pontos ({{count}} furo a menos de {{radius}} mm). Esta ferramenta move as pontas de linhas e colunas, e um preenchimento não tem pontas.',
  radialFillHasNoEnds_other:
    'Um preenchimento radial, em espiral ou em anéis é disposto em volta do centro pelo gerador de pontos ({{count}} furos a menos de {{radius}} mm). Esta ferramenta move as pontas de linhas e colunas, e um preenchimento não tem pontas.',
  noCrowdedCentre:
    'Menos de três pontas de linha se encontram em um lugar, então nenhum furo está sobrecarregado. Selecione os raios de uma estrela.',
  openedCentres_one:
    '{{count}} centro aliviado: {{ends}} pontas afastadas até {{moved}} mm, furos a menos de {{radius}} mm do centro: {{before}} → {{after}}',
  openedCentres_other:
    '{{count}} centros aliviados: {{ends}} pontas afastadas até {{moved}} mm, furos a menos de {{radius}} mm do centro: {{before}} → {{after}}',
  shapeStitchesNotMeasured:
    'Estas formas não podem ser bordadas, então não há pontos para medir. A verificação prévia diz por quê.',
  nothingToOpenKept:
    'Nada para alongar: {{kept}}. Os arremates vão e voltam de propósito, e tirar pontos deles desviaria o caminho em mais de {{mm}} mm.',
  noShortRuns:
    'Em nenhum lugar há mais pontos com menos de {{mm}} mm do que os profissionais bordam: as séries de {{run}} ou mais são no máximo {{pct}}% de cada objeto (o pior valor de 178 famílias de matrizes profissionais).',
  openedShortStitches: 'Pontos curtos alongados: a proporção {{before}} → {{after}} ({{detail}})',
  selectSatinToUnbunch:
    'Selecione uma coluna de cetim ou uma forma com ponto de cetim. As fileiras de um preenchimento e as linhas não se amontoam em uma borda interna.',
  satinStitchesNotMeasured:
    'Este cetim não pode ser bordado, então não há pontos para medir. A verificação prévia diz por quê.',
  satinBendsTooTightly:
    'Este cetim faz uma curva fechada demais para a largura: por dentro os pontos se amontoam. Deixe-o mais estreito ali ou abra a curva.',
  nothingPilesUp:
    'Nada se amontoa: em todos os cetins selecionados, os furos de cada lado mantêm pelo menos {{ratio}} vezes o espaçamento normal (os pontos curtos automáticos já abrem as curvas fechadas).',
  spacedOutSatins_one:
    '{{count}} cetim espaçado: furos amontoados em uma borda {{before}} → {{after}} ({{detail}})',
  spacedOutSatins_other:
    '{{count}} cetins espaçados: furos amontoados em uma borda {{before}} → {{after}} ({{detail}})',
  selectForMesh:
    'Selecione o que vai na toalha: um preenchimento, um cetim, uma linha ou uma matriz importada. Contornos que não são bordados não precisam de trama.',
  alreadyHasMesh:
    'Já existe uma trama embaixo: um preenchimento leve é bordado antes destas formas e ocupa toda a área delas.',
  nothingForMesh: 'Nada do que está selecionado é bordado, então nenhuma trama é necessária.',
  laidMesh_one:
    'Uma trama foi colocada sob {{under}}: fileiras a cada {{apart}} mm, a {{deg}} graus, {{margin}} mm maior que a matriz e bordada antes dela, na cor principal da seleção, {{colour}}. Dê a ela a cor da toalha',
  laidMesh_other:
    '{{count}} tramas foram colocadas sob {{under}}: fileiras a cada {{apart}} mm, a {{deg}} graus, {{margin}} mm maiores que a matriz e bordadas antes dela, na cor principal da seleção, {{colour}}. Dê a elas a cor da toalha',
  alreadyLofted:
    'Já está pronto para espuma: todos os cetins selecionados têm pelo menos a densidade {{density}}, {{pull}} mm de compensação de repuxo, uma base no centro e pontos inteiros.',
  tooWideForFoam_one:
    'Nada disso pode ser bordado sobre espuma: {{count}} cetim é mais largo que os {{mm}} mm que um ponto alcança.',
  tooWideForFoam_other:
    'Nada disso pode ser bordado sobre espuma: {{count}} cetins são mais largos que os {{mm}} mm que um ponto alcança.',
  selectSatinForFoam:
    'Selecione um cetim. São os pontos de cetim que cortam a espuma 3D, então os preenchimentos e as linhas ficam como estão.',
  loftedForFoam:
    'Pronto para espuma 3D: {{detail}} com mais densidade, {{pull}} mm de compensação de repuxo, uma base no centro e pontos inteiros de até {{cap}} mm',
  selectTouchingShapes:
    'Selecione pelo menos duas formas que se toquem. Uma emenda é onde duas cores se encontram.',
  seamsAlreadyTrapped:
    'Todas as emendas já estão sobrepostas: a forma bordada antes entra {{mm}} mm sob a seguinte.',
  seamsAlreadyCovered:
    'Todas as emendas já estão cobertas: uma borda de cetim passa por elas, ou uma forma bordada depois fica por cima.',
  seamsTrappedOrCovered: 'Todas as emendas já estão sobrepostas ou cobertas por uma borda.',
  sameColourNoSeam:
    'Estas formas são da mesma cor, então não há emenda para esconder. “Unir preenchimentos” faz delas um só.',
  crossedNoEdgeToTuck_one:
    'Este contorno cruza a si mesmo, então não há uma borda única para pôr por baixo. “Desfazer cruzamentos” o separa antes.',
  crossedNoEdgeToTuck_other:
    'Estes contornos cruzam a si mesmos, então não há uma borda única para pôr por baixo. “Desfazer cruzamentos” os separa antes.',
  nothingMeets:
    'Nada se toca aqui: não há dois preenchimentos selecionados que dividam uma borda a menos de {{mm}} mm.',
  tuckedShapes_one:
    '{{count}} forma agora entra {{mm}} mm sob a cor bordada depois, ao longo de {{seam}} mm de emenda',
  tuckedShapes_other:
    '{{count}} formas agora entram {{mm}} mm sob a cor bordada depois, ao longo de {{seam}} mm de emenda',
  selectColumnToJoin:
    'Selecione uma coluna de cetim. “Prolongar cetim” faz a ponta dela entrar no objeto em que encosta.',
  endsAlreadyJoined: 'Todas as pontas de coluna que encostam em algo já entram {{mm}} mm nele.',
  metTooThin: 'O que a coluna encontra é fino demais para ela entrar: a ponta sairia do outro lado.',
  endsJoinedOrThin:
    'Todas as pontas de coluna que encostam em algo já entram nele, ou encostam em algo fino demais para isso.',
  bothEndsMeetOpenCloth:
    'As duas pontas dão para o tecido. Ali a coluna já cresce sozinha com o empurrão dos pontos.',
  endsMeetOpenCloth:
    'Todas as pontas de coluna dão para o tecido. Ali uma coluna já cresce sozinha com o empurrão dos pontos.',
  ranColumnEnds_one:
    '{{count}} ponta de coluna agora entra {{mm}} mm no que encontra (deslocada até {{moved}} mm)',
  ranColumnEnds_other:
    '{{count}} pontas de coluna agora entram {{mm}} mm no que encontram (deslocadas até {{moved}} mm)',
  selectFillStroke:
    'Selecione um preenchimento. “Traço fino em cetim” transforma em coluna de cetim um preenchimento que na verdade é um traço.',
  fillCurvesTooFar:
    'Este preenchimento faz curva demais para uma só coluna de cetim: as pontas ficariam descobertas.',
  fillBranches:
    'Este preenchimento se ramifica ou volta sobre si mesmo, então não tem uma linha central única.',
  fillHasHole: 'Este preenchimento tem um buraco: como um O, não tem uma linha central única.',
  fillHasBorder: 'Este preenchimento tem borda, e uma coluna de cetim não pode ter. Desative a borda antes.',
  fillTooWideForStroke:
    'Este preenchimento tem {{mm}} mm de largura: uma coluna de cetim teria pontos de {{mm}} mm. Não é um traço.',
  crossedOutline: 'Este contorno cruza a si mesmo. “Desfazer cruzamentos” o separa antes.',
  noStrokeFills:
    'Nenhum destes preenchimentos é um traço que uma coluna de cetim possa seguir (largo demais, com buracos ou ramificado).',
  turnedFillsToColumns_one:
    '{{count}} preenchimento transformado em coluna de cetim ao longo da linha central',
  turnedFillsToColumns_other:
    '{{count}} preenchimentos transformados em colunas de cetim ao longo das linhas centrais',
  knockdownMeshGrain:
    'Isto é uma trama para felpa: as fileiras cruzam as da matriz de propósito, para baixar a felpa.',
  onlyFillFollowsGuide:
    'Só preenchimentos seguem uma guia. Áreas de cetim, colunas e texturas decorativas recebem a direção de outro jeito.',
  selectFillForGrain:
    'Selecione um preenchimento. “Seguir a forma” gira as fileiras para acompanhar a forma.',
  alreadyFollowsGuide:
    'Este preenchimento já segue uma guia. “Alinhar pontos” devolve a ele uma só direção reta.',
  fillBendsTooTightly:
    'Este preenchimento faz uma curva fechada demais para a largura ({{where}}): ali as fileiras ficariam umas sobre as outras.',
  fillIsRing:
    'Este preenchimento é um anel. Fileiras que giram vão de uma ponta à outra, e em um anel as pontas ficariam sobrepostas. Corte antes o anel em dois.',
  fillHasNoLength:
    'Este preenchimento é quase tão comprido quanto largo: não tem comprimento para as fileiras seguirem.',
  grainAlreadyStraight:
    'As fileiras deste preenchimento já são retas (a linha central gira só {{deg}} graus). “Alinhar pontos” dá a ele uma só direção reta.',
  noCurvingCentreline:
    'Nenhum destes preenchimentos tem uma linha central curva para as fileiras seguirem (são retos, tão compridos quanto largos, anéis ou com curvas fechadas demais).',
  grainFollowsShape: 'As fileiras agora seguem a forma: giram {{deg}} graus em {{mm}} mm',
  fillsFollowShapes:
    '{{count}} preenchimentos agora seguem a própria forma (com giros de {{lo}}-{{hi}} graus)',
  stitchesNotMeasuredYet:
    'Este preenchimento não pode ser bordado, então não há pontos para comparar. A verificação prévia diz por quê.',
  alreadyApplique: 'Esta forma já é um aplique. O painel “Aplique” serve para ajustá-lo.',
  appliqueFillHasHole:
    'Este preenchimento tem um buraco. O tecido de um aplique cobre todo o contorno, e o buraco ficaria embaixo.',
  tooNarrowForApplique:
    'Este preenchimento é estreito demais para a borda de cetim de {{mm}} mm de um aplique: ela o cobriria inteiro.',
  appliqueCostsMore:
    'Um aplique teria {{after}} pontos, e o preenchimento tem {{before}} ({{pct}} a mais). Custaria mais que o preenchimento que substitui.',
  appliqueNotWorth:
    'Um aplique teria {{after}} pontos, e o preenchimento tem {{before}} ({{pct}} a menos). Não compensa parar para pôr o tecido.',
  knockdownNotApplique:
    'Isto é uma trama para felpa: fica sob a matriz para baixar a felpa e não é um preenchimento para trocar por tecido.',
  selectFillForApplique:
    'Selecione um preenchimento. “Aplique automático” transforma um preenchimento grande e liso em um pedaço de tecido com borda de cetim.',
  turnedIntoApplique_one:
    '{{count}} preenchimento transformado em aplique: {{before}} → {{after}} pontos. A máquina para depois da linha de posicionamento para você pôr o tecido',
  turnedIntoApplique_other:
    '{{count}} preenchimentos transformados em apliques: {{before}} → {{after}} pontos. A máquina para depois da linha de posicionamento para você pôr o tecido',

  clauses: {
    withRemark: '{{done}}; {{remark}}',
    both: '{{first}} e {{second}}',
    percent: '{{pct}}%',
    range: '{{least}}-{{most}}',
    left_one: '{{count}} forma ficou como estava',
    left_other: '{{count}} formas ficaram como estavam',
    leftLettering_one: '{{count}} forma agrupada como texto ficou como estava',
    leftLettering_other: '{{count}} formas agrupadas como texto ficaram como estavam',
    leftLiveText_one: '{{count}} forma ficou como estava: o texto editável é refeito a partir da fonte',
    leftLiveText_other: '{{count}} formas ficaram como estavam: o texto editável é refeito a partir da fonte',
    leftDelicate_one: '{{count}} forma ficou como estava: tecidos finos e couro pedem uma base leve',
    leftDelicate_other: '{{count}} formas ficaram como estavam: tecidos finos e couro pedem uma base leve',
    leftThin_one: '{{count}} ficou como estava: o traço em volta é fino demais',
    leftThin_other: '{{count}} ficaram como estavam: os traços em volta são finos demais',
    nowSatin_one:
      '{{count}} letra agora é bordada como cetim: as fileiras de preenchimento ficariam curtas demais',
    nowSatin_other:
      '{{count}} letras agora são bordadas como cetim: as fileiras de preenchimento ficariam curtas demais',

    objects_one: '{{count}} objeto',
    objects_other: '{{count}} objetos',
    shapes_one: '{{count}} forma',
    shapes_other: '{{count}} formas',
    fills_one: '{{count}} preenchimento',
    fills_other: '{{count}} preenchimentos',
    satins_one: '{{count}} cetim',
    satins_other: '{{count}} cetins',
    lines_one: '{{count}} linha',
    lines_other: '{{count}} linhas',
    stitches_one: '{{count}} ponto',
    stitches_other: '{{count}} pontos',
    corners_one: '{{count}} canto',
    corners_other: '{{count}} cantos',
    cornerSettings_one: '{{count}} forma que o ajuste de cantos arredondava',
    cornerSettings_other: '{{count}} formas que o ajuste de cantos arredondava',
    sharpPoints_one: '{{count}} ponta afiada',
    sharpPoints_other: '{{count}} pontas afiadas',
    columnEnds_one: '{{count}} ponta de coluna',
    columnEnds_other: '{{count}} pontas de coluna',
    toFlat: '{{points}}, agora com {{mm}} mm de largura',
    bumps_one: '{{count}} calombo alisado',
    bumps_other: '{{count}} calombos alisados',
    roughPatches_one: '{{count}} trecho áspero',
    roughPatches_other: '{{count}} trechos ásperos',
    strays: '{{objects}} com {{stitches}}, a mais de {{mm}} mm do resto',
    strayObjects_one: '{{count}} objeto solto',
    strayObjects_other: '{{count}} objetos soltos',
    outlinesUntangled_one: '{{count}} contorno sem cruzamentos',
    outlinesUntangled_other: '{{count}} contornos sem cruzamentos',
    nowInPieces_one: 'agora em {{count}} parte',
    nowInPieces_other: 'agora em {{count}} partes',
    loopsCut_one: '{{count}} laço pequeno retirado de {{lines}}',
    loopsCut_other: '{{count}} laços pequenos retirados de {{lines}}',
    linesCarried_one: '{{count}} linha levada até o que não alcançava',
    linesCarried_other: '{{count}} linhas levadas até o que não alcançavam',
    stretches_one: '{{count}} trecho que se desviava até {{mm}} mm',
    stretches_other: '{{count}} trechos que se desviavam até {{mm}} mm',
    movedUpTo: 'até {{mm}} mm de deslocamento',
    halvesMatched: 'as metades coincidiam em {{pct}}% e agora são idênticas',
    levelledWidth: '{{least}}-{{most}} → {{mm}} mm',
    wideAtLeast: 'pelo menos {{mm}} mm de largura',
    turn: '{{from}} → {{to}}',
    clockwise: '{{deg}}° em sentido horário',
    stitchAngles: 'ângulo dos pontos {{turns}} graus',
    pullDown: 'compensação de repuxo reduzida para {{mm}} mm em {{shapes}}',
    shortStitches_one: 'pontos curtos em {{count}} cetim',
    shortStitches_other: 'pontos curtos em {{count}} cetins',
    bendsEased_one: 'curva suavizada em {{count}} cetim',
    bendsEased_other: 'curvas suavizadas em {{count}} cetins',
    shortStitchesMeant_one: '{{count}} objeto tem pontos curtos que seguram a linha ou seguem a forma',
    shortStitchesMeant_other: '{{count}} objetos têm pontos curtos que seguram a linha ou seguem a forma',
    underlay: {
      center: 'base no centro sob {{count}}',
      zigzag: 'zig-zag sob {{count}}',
      edges: 'base nas bordas sob {{count}}',
      grid: 'grade sob {{count}}',
    },
    sides: { left: 'à esquerda', right: 'à direita', top: 'em cima', bottom: 'embaixo' },
    figures: { circle: 'círculo', oval: 'oval', square: 'quadrado', rectangle: 'retângulo' },
  },
}
