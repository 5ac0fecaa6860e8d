export const autofixPanel = {
  tools: {
    mergeSplitFills: {
      label: 'Unir preenchimentos',
      desc: 'Partes da mesma cor que a digitalização separou formam um só preenchimento',
    },
    borderSnap: {
      label: 'Encaixar borda',
      desc: 'Um contorno que se afastou do preenchimento volta para o lugar, junto à borda dele',
    },
    bridgeGaps: {
      label: 'Fechar vãos',
      desc: 'Um preenchimento cresce um pouco por baixo da borda para o tecido não aparecer na emenda',
    },
    sealMicroHoles: {
      label: 'Tapar furinhos',
      desc: 'Furinhos pequenos demais para bordar são preenchidos (para letras, use “Abrir miolo das letras”)',
    },
    refillShape: {
      label: 'Refazer preenchimento',
      desc: 'Um preenchimento esburacado ou falhado é refeito como um só, limpo; o contorno não muda',
    },
    edgeExtender: {
      label: 'Prolongar linhas',
      desc: 'Uma linha que para pouco antes de outra linha ou da borda de uma forma é alongada até encostar nela',
    },
    satinJoinExtender: {
      label: 'Prolongar cetim',
      desc: 'A ponta de uma coluna de cetim que encosta em outro objeto entra nele, para a junção não abrir',
    },
    seamTrap: {
      label: 'Sobrepor cores',
      desc: 'Onde duas cores se encontram, a bordada primeiro entra embaixo da outra para o tecido não aparecer',
    },
    dustAndSpeckPurge: {
      label: 'Eliminar ciscos',
      desc: 'Ciscos microscópicos e formas pequenas demais para bordar são excluídos',
    },
    flattenOverlaps: {
      label: 'Recortar sobreposições',
      desc: 'Os pontos escondidos embaixo de formas bordadas depois são recortados de vez',
    },
    nodeSimplifier: {
      label: 'Simplificar nós',
      desc: 'Um traçado com centenas de nós fica só com os necessários para bordar o mesmo contorno',
    },
    eraseStrayStitches: {
      label: 'Apagar pontos soltos',
      desc: 'Pontos isolados que ficaram longe da matriz são removidos',
    },
    invisibleConnector: {
      label: 'Esconder ligação',
      desc: 'Uma ligação visível passa a correr por baixo de uma forma que será bordada em cima',
    },
    untangleCrossings: {
      label: 'Desfazer cruzamentos',
      desc: 'Um traçado ou contorno que cruza a si mesmo é desembaraçado',
    },
    ironOutLines: {
      label: 'Endireitar linhas',
      desc: 'Uma linha que deveria ser reta fica reta',
    },
    parallelStitchAligner: {
      label: 'Alinhar pontos',
      desc: 'Ângulos de ponto bagunçados dentro de um preenchimento passam a seguir uma só direção',
    },
    cornerSharpener: {
      label: 'Afiar cantos',
      desc: 'Cantos arredondados demais viram pontas nítidas',
    },
    perfectShapeSnap: {
      label: 'Forma perfeita',
      desc: 'Um contorno quase circular ou quase retangular assume a forma exata',
    },
    curveHarmoniser: {
      label: 'Harmonizar curvas',
      desc: 'Uma curva com calombos vira um só traço suave',
    },
    outlineLeveler: {
      label: 'Igualar contornos',
      desc: 'Contornos de ponto corrido ficam todos com a mesma espessura',
    },
    stitchDirectionTuner: {
      label: 'Girar pontos',
      desc: 'A direção do preenchimento gira 15° no sentido horário a cada clique no botão',
    },
    followShapeGrain: {
      label: 'Seguir a forma',
      desc: 'As fileiras do preenchimento giram seguindo a forma em vez de atravessá-la em linha reta',
    },
    smoothJaggedEdges: {
      label: 'Alisar bordas',
      desc: 'Uma borda traçada em degraus vira uma linha limpa',
    },
    autoReshape: {
      label: 'Remodelar',
      desc: 'Partes do contorno que saltam para fora ou afundam são alisadas',
    },
    symmetryMirror: {
      label: 'Simetria',
      desc: 'Uma forma que deveria ser simétrica é espelhada a partir da melhor metade',
    },
    satinLeveler: {
      label: 'Igualar cetim',
      desc: 'Uma coluna de cetim irregular fica com a mesma largura do início ao fim',
    },
    autoBluntTips: {
      label: 'Aparar pontas',
      desc: 'Uma ponta fina como agulha é aparada só o bastante para a máquina conseguir bordá-la',
    },
    thinFillToSatin: {
      label: 'Traço fino em cetim',
      desc: 'Um preenchimento que na verdade é um traço vira uma coluna de cetim pela linha central',
    },
    smartEdgeTrim: {
      label: 'Aparar franjas',
      desc: 'Os pontos que passam da borda como uma franja são aparados',
    },
    unBunchEdges: {
      label: 'Espaçar bordas',
      desc: 'Pontos que se amontoam do lado de dentro de uma curva fechada ou em uma ponta são espaçados',
    },
    softenBulletproofFills: {
      label: 'Amaciar preenchimentos',
      desc: 'Um preenchimento ou cetim denso demais volta a uma densidade normal',
    },
    deCrowdCenters: {
      label: 'Aliviar centros',
      desc: 'No centro de uma estrela, onde todos os raios furam o mesmo lugar, eles passam a parar a distâncias diferentes',
    },
    densityMatcher: {
      label: 'Igualar densidade',
      desc: 'Formas da mesma cor bordadas com densidades diferentes passam a ter uma só',
    },
    lengthenMicroStitches: {
      label: 'Alongar micropontos',
      desc: 'Pontos curtos demais são alongados, para a agulha parar de bordar no mesmo lugar',
    },
    relaxStitchTension: {
      label: 'Afrouxar pontos',
      desc: 'Pontos longos ou apertados demais para uma roupa são aliviados, para a linha parar de puxar',
    },
    trimThreadTails: {
      label: 'Cortar sobras de linha',
      desc: 'Uma ligação longa vira um corte limpo e arrematado',
    },
    tieOffGuard: {
      label: 'Garantir arremates',
      desc: 'As pontas dos objetos ganham arremates, e as ligações soltas entre as letras selecionadas são cortadas',
    },
    capFrameCenterer: {
      label: 'Ordem para boné',
      desc: 'Para bonés: a matriz é bordada do centro para fora e de baixo para cima, para não enrugar',
    },
    threadColourConsolidator: {
      label: 'Unificar cores',
      desc: 'Cores que mal se distinguem viram uma só, e a máquina para menos vezes',
    },
    underlayAnchor: {
      label: 'Adicionar base',
      desc: 'Um preenchimento ou cetim sem base ganha uma base adequada à largura dele',
    },
    fleeceMeshCover: {
      label: 'Trama para felpa',
      desc: 'Uma trama leve, bordada antes da matriz, achata a felpa da toalha (dê à trama a cor da toalha)',
    },
    knitStabilizer: {
      label: 'Estabilizar malha',
      desc: 'Para tecidos elásticos, os objetos ganham uma base cruzada e mais compensação de repuxo',
    },
    leatherPerforationShield: {
      label: 'Proteger couro',
      desc: 'Menos pontos, mais longos, e uma base mais leve, para os furos não rasgarem o couro ou o courvin',
    },
    sheerFabricLightener: {
      label: 'Aliviar para tecido fino',
      desc: '30% menos linha para organza, seda e voal',
    },
    puffyFoamLoft: {
      label: 'Volume com espuma',
      desc: 'O cetim fica mais largo e denso, com pontos inteiros, para cortar bem a espuma 3D',
    },
    autoApplique: {
      label: 'Aplique automático',
      desc: 'Um preenchimento plano e grande vira um aplique: um pedaço de tecido com borda de cetim, com muito menos pontos',
    },
    openLetterLoops: {
      label: 'Abrir miolo das letras',
      desc: 'Os miolos fechados de letras pequenas são abertos para a palavra ficar legível',
    },
    textBaselineSnap: {
      label: 'Alinhar letras',
      desc: 'Letras que saíram da linha voltam para ela',
    },
    fontWeightMatcher: {
      label: 'Igualar espessura',
      desc: 'Letras com traços de espessuras diferentes são igualadas entre si',
    },
  },
  tip: {
    whole: '{{label}}. {{desc}}. {{scope}}.',
    scopeSweep: 'Age na seleção, ou na matriz inteira se nada estiver selecionado',
    scopeDesign: 'Age na matriz inteira, seja qual for a seleção',
    scopeSelection: 'Age na seleção',
    disabledStitchFile: 'Não disponível enquanto você vê um arquivo de bordado',
    disabledBusy: 'Outra correção está em andamento',
    disabledEmpty: 'Precisa de uma matriz na tela',
    disabledSelect: 'Selecione um objeto primeiro',
    disabledDesign: 'Nada na matriz para corrigir assim',
    disabledSelection: 'Nada na seleção para corrigir assim',
  },
  // what: um texto de kinds
  densityMove_one: '{{count}} {{what}} de densidade {{from}} para {{to}}',
  densityMove_other: '{{count}} {{what}} de densidade {{from}} para {{to}}',
  // a, b: textos de n
  untouchedBoth: 'Ficaram como estavam: {{a}} e {{b}}.',
  // what: um texto de n
  untouched_one: 'Ficou como estava: {{what}}.',
  untouched_other: 'Ficaram como estavam: {{what}}.',
  noBody:
    'Selecione um preenchimento ou cetim. Linhas, contornos que não são bordados, tipos de ponto decorativos, apliques, cetim sobre espuma e pontos importados ficam como estão.',
  exposed: '{{pct}}% fica à mostra',
  colourChanges: 'trocas de cor {{before}} → {{after}}',
  n: {
    line_one: '{{count}} linha',
    line_other: '{{count}} linhas',
    otherObject_one: 'mais {{count}} objeto',
    otherObject_other: 'mais {{count}} objetos',
    object_one: '{{count}} objeto',
    object_other: '{{count}} objetos',
    colourChange_one: '{{count}} troca de cor',
    colourChange_other: '{{count}} trocas de cor',
    colourRun_one: '{{count}} sequência de cor',
    colourRun_other: '{{count}} sequências de cor',
  },
  kinds: {
    fill_one: 'preenchimento',
    fill_other: 'preenchimentos',
    satin_one: 'área de cetim',
    satin_other: 'áreas de cetim',
    column_one: 'coluna',
    column_other: 'colunas',
  },
  baseline: {
    selectLettering:
      'Selecione algumas letras. Se foi você que as desenhou, agrupe-as antes: é assim que esta ferramenta sabe quais formas compõem uma palavra.',
    followCurve: 'Essas letras seguem uma curva, e parece de propósito. Endireitá-las desfaria isso.',
    allOnLine_one:
      'Todas as letras já estão na linha. {{count}} bem longe dela ficou como estava: uma haste descendente ou um acento não ficam na linha de base.',
    allOnLine_other:
      'Todas as letras já estão na linha. {{count}} bem longe dela ficaram como estavam: uma haste descendente ou um acento não ficam na linha de base.',
    already: 'Todas as letras já estão na linha de base.',
    curvedTail_one: '{{count}} linha arqueada ou girada ficou como estava.',
    curvedTail_other: '{{count}} linhas arqueadas ou giradas ficaram como estavam.',
    set_one: '{{count}} letra voltou para a linha de base (até {{max}} mm).',
    set_other: '{{count}} letras voltaram para a linha de base (até {{max}} mm).',
  },
  flatten: {
    done_one: 'A parte coberta por objetos bordados depois foi recortada de {{count}} forma.',
    done_other: 'A parte coberta por objetos bordados depois foi recortada de {{count}} formas.',
    deleted_one: '{{count}} forma que ficava totalmente escondida foi excluída.',
    deleted_other: '{{count}} formas que ficavam totalmente escondidas foram excluídas.',
  },
  purge: {
    nothingLettering_one:
      'Nada para remover. As letras ({{count}} forma) ficam como estão, para não perderem pingos nem acentos.',
    nothingLettering_other:
      'Nada para remover. As letras ({{count}} formas) ficam como estão, para não perderem pingos nem acentos.',
    nothing: 'Nada para eliminar. Nenhuma forma tem menos de {{area}} mm² nem é mais fina que {{thin}} mm.',
    removedArea_one: '{{count}} cisco removido ({{area}} mm² no total)',
    removedArea_other: '{{count}} ciscos removidos ({{area}} mm² no total)',
    removed_one: '{{count}} cisco removido',
    removed_other: '{{count}} ciscos removidos',
  },
  refill: {
    alreadySolid: 'Essa forma já é um só preenchimento inteiro, sem buracos.',
    selectFilled:
      'Selecione uma área preenchida. Um contorno ou uma coluna de cetim não têm interior para preencher.',
    nothing: 'Não há nada para preencher ali.',
    part_one: '{{count}} forma preenchida por inteiro',
    part_other: '{{count}} formas preenchidas por inteiro',
    holes_one: '{{count}} buraco a menos',
    holes_other: '{{count}} buracos a menos',
    guides_one: '{{count}} curva-guia a menos',
    guides_other: '{{count}} curvas-guia a menos',
  },
  connector: {
    gone: 'Esse objeto não está mais na matriz.',
    noBoundary: 'Esse objeto não tem nós no contorno para onde levar a entrada e a saída.',
    onlyObject: 'É o único objeto da matriz. Não há nenhuma ligação para esconder.',
    nothingAfter: 'Nada é bordado depois deste objeto, então não há nada embaixo do que esconder a ligação.',
    trimAnswer: 'O melhor aqui é cortar a linha.',
    noCover: 'Nenhum preenchimento cobre este caminho.',
    movedEntry: 'entrada {{pct}}% escondida',
    movedExit: 'saída {{pct}}% escondida',
    alreadyRouted: 'A entrada e a saída já passam por baixo de uma forma bordada depois.',
    rerouted: 'A ligação agora passa por baixo de uma forma bordada depois ({{detail}})',
    tooLong: {
      entry: 'O trecho de entrada tem mais de {{max}} mm, então a linha já é cortada.',
      exit: 'O trecho de saída tem mais de {{max}} mm, então a linha já é cortada.',
    },
  },
  sheer: {
    already:
      'Já é leve o bastante para tecido fino. A densidade dos preenchimentos não passa de {{fill}}, a dos cetins não passa de {{satin}}, e nenhuma base tem mais de uma passada.',
    underlays_one: '{{count}} base aliviada para uma só passada',
    underlays_other: '{{count}} bases aliviadas para uma só passada',
    done_one: '{{count}} forma aliviada para tecido fino: {{detail}}.',
    done_other: '{{count}} formas aliviadas para tecido fino: {{detail}}.',
  },
  soften: {
    stacked_one: 'há dois preenchimentos um em cima do outro (“Recortar sobreposições” recorta o de baixo)',
    stacked_other:
      'há {{count}} pares de preenchimentos um em cima do outro (“Recortar sobreposições” recorta o de baixo)',
    bound: 'a densidade dos preenchimentos não passa de {{fill}} e a dos cetins não passa de {{satin}}',
    butStacked: 'Mas {{note}}.',
    nothing: 'Nada é denso demais: {{bound}}.',
    grids_one: '{{count}} base em grade → zig-zag',
    grids_other: '{{count}} bases em grade → zig-zag',
    done_one: '{{count}} forma voltou a uma densidade normal: {{detail}}.',
    done_other: '{{count}} formas voltaram a uma densidade normal: {{detail}}.',
  },
  match: {
    aside_one: '{{count}} gradiente, trama ou aplique ficou como estava.',
    aside_other: '{{count}} gradientes, tramas ou apliques ficaram como estavam.',
    agree: 'em {{what}}, a densidade já é a mesma ({{span}})',
    agreeSame: 'em {{what}} da mesma cor, a densidade já é uma só ({{span}})',
    agreeWidest: 'em {{what}} da mesma cor, a densidade já é parecida (a maior diferença: {{span}})',
    nothingAgree: 'Nada para igualar: {{what}}.',
    nothingShared:
      'Nada para igualar. Não há dois preenchimentos (nem cetins, nem colunas) da mesma cor, e só se nota a diferença quando uma mesma cor é bordada de dois jeitos lado a lado: outra cor pode muito bem ter outra densidade.',
    select:
      'Selecione dois ou mais preenchimentos (ou cetins, ou colunas) da mesma cor para igualar as densidades. Linhas, contornos que não são bordados, tipos de ponto decorativos, gradientes, tramas, apliques e pontos importados ficam como estão.',
    done_one:
      '{{count}} forma igualada às outras: {{detail}}, a densidade em que a maior parte dessa cor já é bordada.',
    done_other:
      '{{count}} formas igualadas às outras: {{detail}}, a densidade em que a maior parte dessa cor já é bordada.',
  },
  knit: {
    already:
      'Já está estabilizado para malha. Tudo o que está selecionado tem uma base cruzada e pelo menos {{pull}} mm de compensação de repuxo.',
    mesh_one: 'base cruzada em {{count}} área',
    mesh_other: 'base cruzada em {{count}} áreas',
    zigzag_one: 'base em zig-zag em {{count}} coluna',
    zigzag_other: 'base em zig-zag em {{count}} colunas',
    pull_one: 'compensação de repuxo de até {{mm}} mm em {{count}}',
    pull_other: 'compensação de repuxo de até {{mm}} mm em {{count}}',
    done_one: '{{count}} forma estabilizada para malha: {{detail}}.',
    done_other: '{{count}} formas estabilizadas para malha: {{detail}}.',
  },
  relax: {
    select: 'Selecione uma área ou uma coluna de cetim. Linhas e pontos importados ficam como estão.',
    dense_one: 'um cetim é denso demais (“Amaciar preenchimentos” corrige)',
    dense_other: '{{count}} cetins são densos demais (“Amaciar preenchimentos” corrige)',
    unmeasured_one: '{{count}} forma não pôde ser medida',
    unmeasured_other: '{{count}} formas não puderam ser medidas',
    unmeasuredAll_one:
      'Os pontos desta forma não puderam ser medidos, e a verificação prévia diz por quê. A verificação de {{max}} mm não foi feita, e nenhuma compensação de repuxo passa de {{pull}} mm.',
    unmeasuredAll_other:
      'Os pontos destas formas não puderam ser medidos, e a verificação prévia diz por quê. A verificação de {{max}} mm não foi feita, e nenhuma compensação de repuxo passa de {{pull}} mm.',
    butNotes: 'Mas {{notes}}.',
    nothing:
      'Nada longo nem apertado demais. Nenhum ponto passa de {{max}} mm, e nenhuma compensação de repuxo passa de {{pull}} mm.',
    capped_one: 'pontos limitados a {{mm}} mm em {{count}} forma (o mais longo tinha {{longest}} mm)',
    capped_other: 'pontos limitados a {{mm}} mm em {{count}} formas (o mais longo tinha {{longest}} mm)',
    pulls_one: 'compensação de repuxo {{from}} → {{to}} mm em {{count}}',
    pulls_other: 'compensação de repuxo {{from}} → {{to}} mm em {{count}}',
    done_one: 'Pontos de {{count}} forma afrouxados para uma roupa: {{detail}}.',
    done_other: 'Pontos de {{count}} formas afrouxados para uma roupa: {{detail}}.',
  },
  leather: {
    select:
      'Selecione um preenchimento, um cetim ou uma linha de ponto corrido. Tipos de ponto decorativos, texturas e pontos importados ficam como estão.',
    already:
      'Já está protegido para couro. A densidade dos preenchimentos não passa de {{density}}, com pontos de {{fillStitch}} mm; os pontos de cetim podem ter até {{satinCap}} mm; nenhuma base tem mais de uma passada; a compensação de repuxo é de no máximo {{pull}} mm, e as linhas de ponto corrido têm pontos de {{lineStitch}} mm.',
    fillStitches_one: 'pontos de preenchimento {{from}} → {{to}} mm em {{count}}',
    fillStitches_other: 'pontos de preenchimento {{from}} → {{to}} mm em {{count}}',
    satinCap_one: 'pontos de cetim de {{from}} → {{to}} mm sem dividir em {{count}}',
    satinCap_other: 'pontos de cetim de {{from}} → {{to}} mm sem dividir em {{count}}',
    underlays_one: '{{count}} base → uma só passada',
    underlays_other: '{{count}} bases → uma só passada',
    pulls_one: 'compensação de repuxo {{from}} → {{to}} mm em {{count}}',
    pulls_other: 'compensação de repuxo {{from}} → {{to}} mm em {{count}}',
    lines_one: '{{count}} linha de ponto corrido com pontos de {{from}} → {{to}} mm',
    lines_other: '{{count}} linhas de ponto corrido com pontos de {{from}} → {{to}} mm',
    othersNote_one: 'Mais {{count}} objeto ficou como estava.',
    othersNote_other: 'Mais {{count}} objetos ficaram como estavam.',
    done_one: '{{count}} forma protegida para couro: {{detail}}.',
    done_other: '{{count}} formas protegidas para couro: {{detail}}.',
  },
  trails: {
    unmeasured_one:
      'Os pontos de {{count}} objeto não puderam ser medidos, então não dá para planejar as ligações entre os objetos. A verificação prévia diz por quê.',
    unmeasured_other:
      'Os pontos de {{count}} objetos não puderam ser medidos, então não dá para planejar as ligações entre os objetos. A verificação prévia diz por quê.',
    imported_one: '{{count}} ligação até um objeto importado ficou como está no arquivo dele',
    imported_other: '{{count}} ligações até objetos importados ficaram como estão nos arquivos deles',
    unlocked_one:
      '{{count}} salto ficou como estava porque os pontos antes dele não têm arremate: um corte ali os deixaria desfiar',
    unlocked_other:
      '{{count}} saltos ficaram como estavam porque os pontos antes deles não têm arremate: um corte ali os deixaria desfiar',
    allTrim:
      'Em todas as ligações a linha já é cortada. Os pontos de ligação estão desativados em “Ligações”.',
    none: 'Não há nenhuma ligação de {{min}} mm ou mais que fique à mostra. Todas são curtas, ficam escondidas sob os pontos seguintes ou já são cortadas.',
    jumpsOne: 'Era um salto de uma matriz importada.',
    jumpsAll: 'Todas eram saltos de uma matriz importada.',
    jumpsSome_one: '{{count}} delas era um salto de uma matriz importada.',
    jumpsSome_other: '{{count}} delas eram saltos de uma matriz importada.',
    done_one:
      '{{count}} ligação que ficaria sobre o tecido foi cortada ({{range}}, {{exposed}}): cortes {{trims}}, na ordem de bordado atual.',
    done_other:
      '{{count}} ligações que ficariam sobre o tecido foram cortadas ({{range}}, {{exposed}}): cortes {{trims}}, na ordem de bordado atual.',
  },
  tie: {
    // which: um texto mais abaixo
    locksOn: 'arremates ativados na matriz inteira ({{which}})',
    locksOnEach_one: 'arremates de {{count}} ponto ativados na matriz inteira ({{which}})',
    locksOnEach_other: 'arremates de {{count}} pontos ativados na matriz inteira ({{which}})',
    lengthened_one: 'arremates alongados para {{count}} ponto na matriz inteira',
    lengthened_other: 'arremates alongados para {{count}} pontos na matriz inteira',
    hops_one:
      '{{count}} ligação entre letras → corte arrematado ({{range}}, {{exposed}}), na ordem de bordado atual',
    hops_other:
      '{{count}} ligações entre letras → cortes arrematados ({{range}}, {{exposed}}), na ordem de bordado atual',
    unmeasured_one:
      'os pontos de {{count}} objeto não puderam ser medidos, então as ligações entre letras não foram verificadas',
    unmeasured_other:
      'os pontos de {{count}} objetos não puderam ser medidos, então as ligações entre letras não foram verificadas',
    alreadySelect:
      'Os arremates já estão ativados nas pontas de todos os objetos. Selecione letras para garantir as ligações entre elas.',
    alreadyBut:
      'Os arremates já estão ativados nas pontas de todos os objetos, mas {{note}}. A verificação prévia diz por quê.',
    alreadyNone:
      'Os arremates já estão ativados nas pontas de todos os objetos, e entre as letras selecionadas nenhuma ligação de um ponto ({{mm}} mm) ou mais fica à mostra; uma mais curta é um ponto só, e não há nada para cortar.',
    done: 'Arremates garantidos: {{detail}}.',
    which: {
      both: 'inicial e final',
      tieIn: 'inicial',
      tieOff: 'final',
    },
  },
  cap: {
    already:
      'A matriz já é bordada a partir do centro: do meio para fora e de baixo para cima ({{objects}}, {{changes}}).',
    coloursSame_one: 'trocas de cor, as mesmas ({{count}})',
    coloursSame_other: 'trocas de cor, as mesmas ({{count}})',
    done: 'A matriz agora é bordada a partir do centro, para um boné: {{moved}} de {{objects}} mudaram de lugar, em {{runs}}; {{colours}}. “Reduzir trocas de linha”, por sua vez, busca o mínimo de cortes.',
  },
  consol: {
    select: 'Nada do que está selecionado é bordado. Selecione objetos para comparar as cores deles.',
    oneColour: 'Tudo aqui já é de uma cor só. Não há nada para unificar.',
    none: 'Não há duas cores a menos de ΔE {{tol}} uma da outra, então todas se distinguem no bordado. As mais parecidas são {{a}} e {{b}}, com ΔE {{delta}}.',
    thread: '{{color}} ({{name}} {{code}})',
    phrase_one: '{{count}} cor → {{color}}, nenhuma mudou mais que ΔE {{delta}}',
    phrase_other: '{{count}} cores → {{color}}, nenhuma mudou mais que ΔE {{delta}}',
    stops: 'trocas de cor {{before}} → {{after}}',
    stopsSame_one:
      'trocas de cor, as mesmas ({{count}}). As cores unidas ainda não são bordadas em sequência (“Reduzir trocas de linha” agora pode juntá-las)',
    stopsSame_other:
      'trocas de cor, as mesmas ({{count}}). As cores unidas ainda não são bordadas em sequência (“Reduzir trocas de linha” agora pode juntá-las)',
    done: 'Cores unificadas: {{detail}}; {{stops}}.',
  },
  level: {
    select:
      'Selecione os contornos que quer igualar: linhas de ponto corrido, corrido triplo ou zig-zag, ou formas com borda.',
    onlyOne: 'Aqui só há um contorno de cada tipo. Selecione dois ou mais do mesmo tipo para igualá-los.',
    already:
      'Seus contornos já combinam. Os comprimentos de ponto diferem menos de {{tol}}% dentro de cada grupo, e todas as bordas têm a mesma largura, com margem de {{width}} mm.',
    moveStitches: '{{noun}}: pontos de {{from}} para {{to}} mm',
    move: '{{noun}} de densidade {{from}} para {{to}}',
    width: '{{noun}} com {{mm}} mm de largura',
    converted: '1 contorno de {{from}} entre os de {{among}} agora é bordado como {{to}}',
    others_one: '{{count}} contorno decorativo ficou como estava.',
    others_other: '{{count}} contornos decorativos ficaram como estavam.',
    done_one: 'Espessura igualada em {{count}} contorno: {{detail}}.',
    done_other: 'Espessura igualada em {{count}} contornos: {{detail}}.',
    noun: {
      runningLine: 'linhas de ponto corrido',
      beanStitchLine: 'linhas de corrido triplo',
      zigzagLine: 'linhas de zig-zag',
      runningBorder: 'bordas de ponto corrido',
      beanStitchBorder: 'bordas de corrido triplo',
      zigzagBorder: 'bordas de zig-zag',
      satinBorder: 'bordas de cetim',
    },
    typeAdj: {
      running: 'ponto corrido',
      triple: 'corrido triplo',
    },
    typePred: {
      running: 'ponto corrido',
      triple: 'corrido triplo',
    },
  },
}
