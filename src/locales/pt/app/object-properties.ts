/**
 * Supplies the Portuguese wording for the controls that edit how selected objects are stitched:
 * fill, border, appliqué, direction lines, corners, fabric presets and thread connections. There
 * is no logic or state, only flat tables from key to text; a caller looks up a key and fills its
 * {{...}} slots by name, so words may move round a slot but its name must stay. Keys ending in
 * _one and _other are two forms of one message, picked by count. Texts that quote another label,
 * as “Interior”, “Direção” and “Cobertura” are quoted here, copy its wording by hand, so renaming
 * the label means changing both.
 */
export const sewAttributePanel = {
  add2ndRail: '2ª curva-guia',
  addMoveRemoveObjectS: 'Adicione, mova ou remova na tela as linhas de direção deste objeto ({{keys}})',
  appliqu: 'Aplique',
  appliqueSwitch: 'Tecido em vez de preenchimento',
  appliquFabricSColourRealistic:
    'A cor do tecido do aplique na visualização Realista (só aparece: não é bordada)',
  appliquSequenceOverridesRegionFill:
    'O aplique é bordado na sequência abaixo, e não com o ponto escolhido em “Interior”.',
  auto: 'Auto',
  auto2: '(auto)',
  blendIntoSecondColourCopy:
    'Misturar com uma segunda cor: põe por cima deste objeto uma cópia com o gradiente invertido, para uma cor sumir enquanto a outra aparece. A cópia fica selecionada; escolha a cor dela.',
  bodyNotSewn: 'Não é bordado. Escolha acima um tipo de preenchimento para bordá-lo.',
  borderColour: 'Borda',
  borderCorners: 'Cantos da borda',
  borderObject: 'Objeto de borda',
  borderOutline: 'Borda / contorno',
  borderPullComp: 'Compensação da borda',
  borderStitchType: 'Ponto da borda',
  borderThickness: 'Espessura da borda',
  chosenPathToolsAutoPath:
    'Este nó foi escolhido pelas ferramentas de percurso (“Otimizar o percurso” / “Ligar sem cortes”); se você escolher outro aqui, elas não o mudam mais.',
  chosenWithLettering:
    'Este nó foi escolhido quando as letras foram criadas, para cortar a linha o mínimo possível; se você escolher outro aqui, ele vale até o texto ser editado.',
  clickPointsCanvasDrawInterior: 'Clique na tela para desenhar um buraco; Enter conclui, Esc cancela',
  cover: 'Cobertura',
  coverWidth: 'Largura',
  densityGradientSEndBottom:
    'A densidade no fim do gradiente: na borda inferior, quando as fileiras são horizontais.',
  densityGradientSStartTop:
    'A densidade no início do gradiente: na borda superior, quando as fileiras são horizontais. O gradiente gira com a direção das fileiras.',
  direction: 'Direção',
  drawDirectionLinesAcrossObject:
    'Desenhe linhas de direção através do objeto (A → B); com duas ou mais, os pontos giram ({{keys}})',
  drawDirectionalGuideFillAngle:
    'Desenhe uma curva-guia; as fileiras do preenchimento vão seguir a direção dela',
  drawGuide: 'Curva-guia',
  end: 'Fim',
  entry: 'Entrada',
  entryExit: 'Entrada / saída',
  exit: 'Saída',
  fabric: 'Tecido',
  featheredEdge: 'Beirada suave',
  featheredEdgeTip: 'As fileiras terminam até 1 mm antes da beirada, que assim parece suave',
  fillColour: 'Interior',
  fillTypeLaysNoUnder:
    'Este tipo de preenchimento não leva base: entre as linhas aparece o tecido, e a base apareceria também',
  lightAreaLaysNoUnder:
    'Fileiras tão afastadas não levam base: entre elas aparece o tecido, e a base apareceria também',
  followShapeFill: 'Preenchimento que segue a forma',
  gradation: 'Densidade gradual',
  gradient: 'Gradiente',
  gradientEnd: 'Fim do gradiente',
  gradientStart: 'Início do gradiente',
  holes: 'Buracos',
  holes_one: '{{count}} buraco',
  holes_other: '{{count}} buracos',
  labelHoleDragCanvasSize:
    'Buraco: {{label}}. Arraste na tela para definir o tamanho; Shift deforma livremente, Esc cancela',
  directionLines_one: '{{count}} linha de direção · um ângulo',
  directionLines_other: '{{count}} linhas de direção',
  directionLinesTurning: '{{count}} linhas de direção · com giro',
  linesTurnSatinFillStitch:
    'As linhas giram o cetim e o preenchimento; este tipo de ponto usa o ângulo da primeira.',
  lockRun: 'Passada de reforço',
  longestSingleStitchAllowedLonger:
    'O ponto mais longo permitido; os que passam disso são divididos. 0 tira o limite',
  machineStopAfterPlacementOperator: 'Parada após o posicionamento (para colocar o tecido)',
  makeColourBlend: 'Misturar cores',
  maxStitch: 'Ponto máximo',
  nameCode: '{{name}} {{code}}',
  nextVertex: 'Próximo nó',
  nodeNumber: 'Nó {{number}}',
  none: 'Nenhuma',
  notSewnChooseBorderType: 'Sem borda. Escolha acima um tipo de borda para adicionar uma.',
  notUsedLines: 'Linhas desenhadas não usam esta opção',
  notUsedSatinColumns: 'Colunas de cetim não usam esta opção',
  objectSThreadColour: 'A cor da linha deste objeto',
  notFollowingOrdinary: 'Preenchimento que segue a forma: desativado (preenchimento comum)',
  notFollowingDirection: 'Preenchimento que segue a forma: desativado (usa a direção acima)',
  onlyRowsWidened: 'Só fileiras e faixas são alargadas contra o repuxo da linha',
  pattern: 'Padrão',
  previousVertex: 'Nó anterior',
  pullComp: 'Compensação',
  removeAllGuidesRestoreSingle: 'Remove todas as guias e volta a um preenchimento com um só ângulo',
  removeAppliquRevertOrdinaryRegion: 'Remove o aplique e volta a uma área comum',
  removeEveryDirectionLineObject:
    'Remove todas as linhas de direção: o objeto volta a ser bordado no ângulo de “Direção”',
  removeMostRecentlyAddedHole: 'Remove o último buraco adicionado',
  resetEntryFirstVertex: 'Volta a entrada para o primeiro nó',
  resetExitLastVertex: 'Volta a saída para o último nó',
  rounded: 'Arredondado',
  roundedBandCurvesThroughCorners:
    'Arredondado: a faixa passa em curva pelos cantos. Em ponta: cada canto termina em ponta',
  edgeSewnByCover: 'O aplique já tem a própria borda: “Cobertura”, mais abaixo',
  satinColumnSewnAsBorder: 'Uma coluna de cetim já é bordada como uma borda',
  sewnInOwnOrder: 'Estes pontos são bordados na própria ordem, do primeiro ao último.',
  setClosedObjectsLineSews: 'Vale para objetos fechados. Uma linha é bordada do primeiro nó ao último',
  setSewTypeFillSee: 'Escolha o tipo “Tatami” para ver o efeito do giro.',
  sewingPath: 'Percurso',
  shape: 'Forma',
  sharp: 'Em ponta',
  shortStitches: 'Encurtar nas curvas',
  shortensAlternateStitchesInnerEdge:
    'Encurta um ponto sim, outro não na borda interna de curvas fechadas de cetim, onde eles se amontoam',
  start: 'Início',
  steilSWidthSatinWide: 'A largura do cetim, igual ao longo da linha toda',
  steilWidth: 'Largura do cetim',
  stitchType: 'Ponto',
  stitchLength: 'Comprimento do ponto',
  stitchTypeSewsAcrossHoles:
    'Este tipo de ponto passa por cima dos buracos; “Cetim”, “Tatami” e os tipos “Com textura” os deixam sem bordar.',
  stitchesFollowShape: 'Estes pontos seguem a forma do objeto e não têm ângulo próprio',
  stitching: 'Pontos',
  stopTrimAfterTackDown: 'Parada após a fixação para aparar o tecido (antes da cobertura)',
  swapStartEndGradientRuns: 'Troca o início pelo fim: o gradiente vai ao contrário',
  switchUnderSewChoosePattern: 'Ative a base para escolher o padrão dela',
  tackdown: 'Fixação',
  theseLinesCrossSoSews:
    'Estas linhas se cruzam, então os pontos seguem um só ângulo: o da primeira. Separe-as.',
  theseLinesDoNotMake:
    'Estas linhas não formam uma só coluna através da forma, então os pontos seguem um só ângulo: o da primeira. Coloque cada uma através da forma, de borda a borda e em ordem ao longo dela, ou cada uma da borda externa ao mesmo buraco, em ordem em volta dele.',
  theseLinesDoNotMake2:
    'Estas linhas não formam uma só coluna através da forma, então os pontos seguem um só ângulo: o da primeira. Coloque cada uma através da forma uma só vez, de borda a borda e em ordem ao longo dela.',
  theseLinesRunDifferentHoles:
    'Estas linhas vão a buracos diferentes, então os pontos seguem um só ângulo: o da primeira. Coloque-as através do objeto, ou cada uma da borda dele ao mesmo buraco.',
  thickness: 'Espessura',
  thread: 'Linha',
  turnRegionIntoAppliquObject:
    'Transforma esta área em um aplique (posicionamento, parada, fixação, cobertura)',
  turningGuides_one: 'Com giro · {{count}} guia',
  turningGuides_other: 'Com giro · {{count}} guias',
  underSewPattern: 'Padrão da base',
  underlay: 'Base',
  width: 'Largura',
  lines: 'Linhas-guia',
  selectObject:
    'Selecione um objeto para editá-lo aqui. Nesta seção aparecem também a direção, a base, os buracos, o aplique e a borda, nos objetos que os aceitam.',
  threadEntersLeaves:
    'Por onde a linha entra neste objeto e sai dele. Disso dependem as ligações e os arremates.',
  placementStep: 'posicionamento',
  stopStep: 'parada',
  tackdownStep: 'fixação',
  coverStep: 'cobertura',
  unlimited: 'livre',
}

/**
 * These texts describe a selection of several objects, and they say so because one choice
 * overwrites the value on all of them. In lengthShapesSelected the <0>…</0> pair marks the part to
 * be wrapped in an element, so it must stay closed round {{length}}. That slot is not a plural
 * count and there is only one form, which reads correctly from two objects up: 3 gives “3 objetos
 * selecionados”. “Com” and “Sem” (with, without) make sense only beside a label naming the
 * underlay.
 */
export const multiSewAttributePanel = {
  thread: 'Linha',
  colour: 'Cor',
  recolourEverySelectedObject: 'Muda a cor de todos os objetos selecionados',
  patternEverySelectedObjectPicking:
    'O padrão de todos os objetos selecionados. O que você escolher vale para todos',
  turnUnderSewEverySelected: 'Ativa a base em todos os objetos selecionados',
  allOn: 'Com',
  turnUnderSewOFFEvery: 'Desativa a base em todos os objetos selecionados',
  allOff: 'Sem',
  cutSmallerSelectedShapeOut: 'Recorta a forma selecionada menor da maior, como buraco',
  notAllTakeBorder: 'Colunas de cetim, letras de cetim e linhas desenhadas não têm borda',
  shownWhenEverySelectedObject: 'O valor aparece quando todos os objetos selecionados têm borda',
  howEverySelectedObjectS:
    'Como é feita a borda de todos os objetos selecionados. O que você escolher vale para todos',
  copySewAttributes: 'Copiar atributos de bordado',
  copyFrom: 'Copiar de',
  alsoCopyBorder: 'Copiar também a borda',
  applyShapeSSewAttributes: 'Dá aos outros objetos selecionados os atributos de bordado desta forma',
  lengthShapesSelected: '<0>{{length}}</0> objetos selecionados. As mudanças valem para todos',
  punchInnerAsHole: '⊙ Vazar a forma interna',
  applyToOthers: 'Aplicar a toda a seleção',
  nameSewType: '{{name}} ({{sewType}})',
}

/**
 * The wording stresses that fill and border are two objects joined by a link, not one object with
 * a border setting, so a reader knows that each half has an existence of its own.
 */
export const splitPairAttributePanel = {
  fillBorderTwoLinkedObjects: 'Preenchimento + borda: dois objetos vinculados',
}

/**
 * The long text states one spacing in two ways, lines per millimetre in {{v}} and millimetres
 * between lines in {{v2}}. The two are reciprocals, so 2.5 per mm goes with 0.4 mm apart. Nothing
 * here converts one into the other: the caller must pass a matching pair, or the sentence
 * contradicts itself.
 */
export const densityHint = {
  density: 'Densidade',
  apart: '{{mm}} mm entre si',
  vStitchesFillRowsPer: '{{v}} pontos (ou fileiras de preenchimento) por mm, a {{v2}} mm entre si',
}

/**
 * {{base}} is text put in front of a full stop that the template already has, so it should arrive
 * without one. The two messages are steps on one scale: a design denser than 95% is also denser
 * than 75%, so code choosing between them has to test the higher step first or the stronger
 * warning is never reached. The percentages are written into both key and text, so moving a
 * threshold means rewording the message too.
 */
export const densityBandTitle = {
  baseDenserThan95Professionally:
    '{{base}}. Mais denso que 95% das matrizes digitalizadas por profissionais. Isso rasga tecidos leves e arrebenta a linha.',
  baseHeavierThan75Professionally:
    '{{base}}. Mais denso que 75% das matrizes digitalizadas por profissionais. Funciona em um tecido firme com a entretela certa; em um leve, é arriscado.',
}

/**
 * Border density counts stitches along the edge, a different unit from fill density, and both long
 * texts say so to stop a fill value being reused here. In the first, {{v}} and {{v2}} are
 * reciprocals: 4 means a stitch every 0.25 mm. In the second, {{crossings}}, {{apart}} and
 * {{times}} arrive already worked out, and {{times}} tells how much denser the typed number sews
 * as satin than it would as a fill.
 */
export const borderDensityHint = {
  borderDensity: 'Densidade da borda',
  vV2MmStitchAlong:
    '{{v}}: um ponto a cada {{v2}} mm ao longo da borda. Não é a mesma unidade da densidade do preenchimento.',
  bandCrossings:
    '{{v}} dá {{crossings}} passadas por mm, a {{apart}} mm entre si em cada lado. Não é a mesma unidade da densidade do preenchimento: o cetim é mais denso que um preenchimento, então o valor digitado aqui sai {{times}} vezes mais denso.',
}

/**
 * The automatic radius is 1.5 times half the width of the band, so a border 4 mm wide gets 1.5 × 2
 * = 3 mm, which is what {{mm}} shows; the factor is repeated in four texts and must agree with the
 * calculation. Border and column have separate texts because the possessives and nouns differ in
 * Portuguese. Corners can follow the object or hold their own setting, and editing a picked corner
 * detaches it from the object until “Igual ao objeto” is used. heldTo covers sides too short for
 * the requested radius, where {{mm}} is the limit actually applied.
 */
export const cornersControl = {
  autoFollowsSatinZigzagBorder:
    '“Auto” segue a largura de uma borda de cetim ou zig-zag, e nada do que está selecionado tem uma borda assim',
  autoNeedsBorders:
    '“Auto” segue a largura de uma coluna de cetim, ou de uma borda de cetim ou zig-zag, e parte do que está selecionado não tem nenhuma',
  autoOfBorder:
    'Auto: o visual próprio da borda, 1,5 × metade da largura dela (aqui {{mm}} mm); as pontas continuam pontas. Clique para definir o raio em mm',
  autoOfColumn:
    'Auto: o visual próprio da coluna, 1,5 × metade da largura dela (aqui {{mm}} mm); as pontas continuam pontas. Clique para definir o raio em mm',
  backToBorder: 'Auto: o visual próprio da borda, 1,5 × metade da largura dela; as pontas continuam pontas',
  backToColumn: 'Auto: o visual próprio da coluna, 1,5 × metade da largura dela; as pontas continuam pontas',
  cornerHasOwnSetting: 'Este canto tem configuração própria.',
  cornerRadius: 'Raio dos cantos',
  cornerRadiusOutlineBorderFollows:
    'O raio dos cantos do contorno (ou da borda dele), até onde cada canto permite',
  cornerSewsObjectSSetting:
    'Este canto usa a configuração do objeto. Se você a mudar aqui, o canto passa a ter a sua própria.',
  cornerShape: 'Forma dos cantos',
  cornerStyle: 'Estilo dos cantos',
  corners: 'Cantos',
  cornersOfShape: 'Cantos da forma',
  givePickedCornersBackObject: 'Devolve aos cantos escolhidos a configuração do objeto',
  howSatinZigzagBandBorder:
    'Como uma faixa de cetim ou zig-zag (uma borda ou coluna de cetim) vira em cada canto',
  lengthCornersPickedChangeGives: '{{length}} cantos escolhidos. O que você mudar aqui vale só para eles.',
  lengthCornersPickedTheirOwn: '{{length}} cantos escolhidos, com configurações próprias.',
  pickedCornersDifferChangeSets:
    'Os cantos escolhidos são diferentes. O que você mudar aqui vale para todos eles.',
  radius: 'Raio',
  selectedObjectsCornersDifferChange:
    'Os cantos dos objetos selecionados são diferentes. O que você mudar aqui vale para todos.',
  sharpCornerHasNoRadius: 'Um canto em ponta não tem raio: escolha “Redondo” ou “Chanfrado”',
  style: 'Estilo',
  heldTo: 'Nos cantos com lados curtos demais, o raio fica limitado a {{mm}} mm.',
  useObjectS: 'Igual ao objeto',
}

/**
 * Round and bevel share one radius, because the bevel cuts straight between the points where the
 * round corner would touch the sides. At a right angle with a 3 mm radius both start 3 mm from the
 * tip; at 60° the same radius starts about 5.2 mm away, which is why short sides can limit it. A
 * sharp corner ignores the radius, and the message sharpCornerHasNoRadius in cornersControl quotes
 * the names “Redondo” and “Chanfrado” from here.
 */
export const cornerShapes = {
  bevel: 'Chanfrado',
  bevelTip: 'Chanfrado. O canto é cortado em linha reta, onde o redondo encostaria nos lados',
  round: 'Redondo',
  roundTip: 'Redondo. O canto é arredondado com o raio abaixo; o preenchimento e a borda seguem a curva',
  sharp: 'Em ponta',
  sharpTip: 'Em ponta. O canto como foi desenhado: os pontos vão até a ponta',
}

/**
 * These styles say how a satin or zigzag band turns a corner, while cornerShapes changes the
 * outline itself. The automatic style goes by the angle: a 135° corner gets “Giro automático”, a
 * 90° one gets “Mitrado”, and its tip quotes both names, so they must match the labels below.
 * Lapped and open differ in the first side: in lapped it covers the corner and the second side
 * lies on top, in open it stops square against the second, leaving a single layer there.
 */
export const cornerStyles = {
  auto: 'Auto',
  autoTip:
    'Auto. O estilo depende do ângulo de cada canto: acima de 110°, “Giro automático”; abaixo, “Mitrado”',
  autoTurn: 'Giro automático',
  autoTurnTip: 'Giro automático. Os pontos giram em torno do lado interno do canto',
  lapped: 'Sobreposto',
  lappedTip:
    'Sobreposto. Os dois lados cobrem o canto inteiro, cada um em ângulo reto: o segundo fica por cima do primeiro',
  mitred: 'Mitrado',
  mitredTip:
    'Mitrado. Cada lado segue em ângulo reto até a diagonal do canto, onde os dois se encontram como em uma moldura de quadro',
  open: 'Aberto',
  openTip: 'Canto aberto. O primeiro lado para em ângulo reto contra o segundo, que segue pelo canto',
}

/**
 * Depth is measured from the edge to the tips of the longest stitches, so most of the fringe falls
 * short of the value entered. The choice is none, one side or both; the names for a single side
 * come from jagSideWords, since they depend on the kind of object. jaggedEdge and rowLabel hold
 * the same words under two keys and should be changed together.
 */
export const jaggedEdgeControl = {
  off: 'Não',
  aCleanEdge: 'Uma beirada lisa',
  both: 'Ambos',
  bothSidesJagged: 'Os dois lados irregulares',
  jaggedEdgeFeatherEdgeStitches:
    'Os pontos passam da beirada, uns mais que outros, como em pelos, penas ou grama',
  jaggedEdge: 'Beirada irregular',
  rowLabel: 'Beirada irregular',
  howFarJaggedSideS: 'Quanto os pontos mais longos passam da beirada',
  jagDepth: 'Profundidade',
}

/**
 * The same two sides need different names for a line, an area and a border, hence the One and Two
 * pairs under three prefixes; the order within a pair must stay fixed or the label would point to
 * the opposite side. For a line, left and right follow the sewing direction: sewn from left to
 * right, its left side is the upper one, and reversing it swaps them. For an area, One is where
 * rows begin, which is the left side when the rows are horizontal.
 */
export const jagSideWords = {
  lineOne: 'Esquerda',
  lineTwo: 'Direita',
  lineTipOne: 'O lado esquerdo da linha, no sentido em que é bordada',
  lineTipTwo: 'O lado direito da linha, no sentido em que é bordada',
  upper: 'Em cima',
  lower: 'Embaixo',
  regionOne: 'Lado inicial',
  regionTwo: 'Lado final',
  regionTipOne: 'O lado onde as fileiras começam: o esquerdo, se forem horizontais',
  regionTipTwo: 'O lado onde as fileiras terminam: o direito, se forem horizontais',
  borderOne: 'Fora',
  borderTwo: 'Dentro',
  borderTipOne: 'O lado externo da borda',
  borderTipTwo: 'O lado interno da borda',
}

/**
 * A preset writes several settings at once, yet the text promises that a single “Desfazer” brings
 * the old values back, so all of them have to be applied as one undo step. “Personalizado” goes
 * with the case where the current values match no fabric, which is a result of comparing them and
 * not a preset that can be applied. The tip for an unsuitable selection and the one for appliqués
 * are separate, because in the second case the preset has no effect even with something selected.
 */
export const fabricPresetSelector = {
  customSettings: 'Personalizado',
  fabricPresets: 'Tecido',
  fabricPresetsSetDensityPull:
    'As predefinições de tecido ajustam a densidade, a compensação de repuxo, a base e os comprimentos de ponto de preenchimentos, cetins e colunas. Selecione antes um desses objetos',
  labelAdvice: '{{label}}: {{advice}}',
  notForAppliques: 'Sem efeito em apliques',
  selectFillSatinColumn: 'Só para tatami, cetim ou coluna',
  theseSettingsMatchNoFabric:
    'Estes valores não correspondem a nenhum tecido. Escolha um para ajustar a densidade, a compensação de repuxo, a base e os comprimentos de ponto da seleção. “Desfazer” uma vez traz os valores atuais de volta.',
}

/**
 * This help describes exactly what a preset changes, so it has to be revised whenever that
 * behaviour changes. The rules differ by object: a fill or satin area gets the new underlay
 * pattern and has underlay switched on, while a satin column with underlay off gets the pattern
 * but stays off. Column density likewise drops only for thin fabrics. “preench.” and “Compens.”
 * are abbreviated table headings whose full terms appear in the explanations, and each <0>…</0>
 * pair marks the term to emphasise.
 */
export const fabricPresetsInfo = {
  fabricGuide: 'Guia de tecidos ↗',
  fillsColumns: 'preench. / colunas',
  densitySet:
    '<0>Densidade</0>: muda nos preenchimentos e nas áreas de cetim. Nas colunas de cetim, diminui com tecidos finos; com os outros tecidos, fica como está',
  preset: 'Tecido',
  pull: 'Compens.',
  pullSet: '<0>Compensação de repuxo</0>',
  stitchLengths: 'Comprimentos de ponto',
  stitchLengthsSet:
    '<0>Comprimentos de ponto</0>: mudam nos preenchimentos. No cetim, muda o comprimento máximo; pontos mais longos são divididos',
  underlaySet:
    '<0>Base</0>: recebe o padrão que está na tabela. Nos preenchimentos e nas áreas de cetim, a base também é ativada; nas colunas de cetim, continua ativada ou desativada, como estava',
  whatFabricPresetSets: 'O que uma predefinição de tecido ajusta',
  picking:
    'Ao escolher um tecido, estes valores mudam nos preenchimentos, nas áreas de cetim e nas colunas de cetim que estiverem selecionados (“Desfazer” uma vez traz todos os valores de volta):',
  leftAsTheyAre:
    'Ficam como estão: bordas, texturas, apliques, pontos importados e linhas (só “Couro” alonga o ponto corrido). Quando você escolhe um tecido, uma nota embaixo do menu diz o que usar por baixo e por cima do tecido.',
}

/**
 * The summary joins two short pieces, so ties switched on and a 3 mm threshold read “arremate ·
 * corte >3 mm”. gapsTravel gives the full rule: with that threshold, a 2.5 mm gap is bridged if
 * its stitches are hidden or just one shows, but is cut if two show, and a 3.5 mm gap is cut
 * regardless. The stitches_one and stitches_other forms hold only the noun, so the number has to
 * be displayed separately. Ties and travels are added on export, which is why the texts mention
 * it.
 */
export const connectorSettingsPanel = {
  alwaysTrim: 'sempre corta',
  bridgeShortGapsInsteadTrimming:
    'Nos vãos curtos, a máquina segue com pontos de ligação em vez de cortar a linha',
  lockStitchesWhereEachObject: 'Pontos de arremate onde cada objeto começa',
  lockStitchesWhereEachObject2: 'Pontos de arremate onde cada objeto termina',
  stitches_one: 'ponto',
  stitches_other: 'pontos',
  tieIn: 'Arremate inicial',
  tieOff: 'Arremate final',
  tieSize: 'Tamanho',
  tieTieOffLocksTravel:
    'Como a linha é arrematada e quando a máquina passa para a parte seguinte sem cortá-la. Vale ao exportar a matriz',
  ties: 'Arremates',
  tiesOff: 's/ arremate',
  tiesOn: 'arremate',
  tiesTravels: 'Ligações',
  tiesTravelsSummary: '{{ties}} · {{trim}}',
  travelRuns: 'Pontos de ligação',
  travels: 'Entre os objetos',
  trimOver: 'Cortar acima de',
  trimTravelThresholdMmMm: 'corte >{{travelThresholdMm}} mm',
  gapsTravel:
    'Em vãos de até este comprimento, a máquina não corta a linha se os pontos de ligação ficarem escondidos ou se só um deles aparecer. Se mais pontos aparecerem ou o vão for mais longo, ela corta a linha. Os arremates e as ligações são adicionados ao exportar.',
}

/**
 * Each text explains a refused copy, so it gives the reason as well as the refusal. Shape to line
 * and line to shape are worded separately because the message names the source first. Imported or
 * fixed stitches can never take a style, whereas an appliqué can once “Aplique” is switched off,
 * so only that message offers a next step.
 */
export const stylePainter = {
  shapeStyleOnLine:
    'O estilo de uma forma não pode ser copiado para uma linha: elas são bordadas com tipos de ponto diferentes.',
  lineStyleOnShape:
    'O estilo de uma linha não pode ser copiado para uma forma: elas são bordadas com tipos de ponto diferentes.',
  laidStitchesTakeNoStyle: 'Estes pontos são bordados tal como estão e não aceitam estilos',
  appliqueTakesNoStyle:
    'Um aplique mantém o tecido e a cobertura. Desative primeiro “Aplique” para copiar este estilo para ele.',
}
