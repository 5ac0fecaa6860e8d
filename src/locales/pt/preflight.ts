/**
 * Holds the Portuguese text of the check before export: short titles in issues, full findings in
 * msg, advice in rem, and the automatic fixes and their results in resolve. Hyphenated issue ids
 * key both issues and resolve.rules, so a renamed id must change in both; plural suffixes appear
 * only in issues. Fragments in clause carry their own leading space and, where they end a
 * sentence, its full stop. Thus densityOverload stops at {{tail}} without punctuation: tail is “.”
 * alone or denserThan95, giving “({{p75}}) e que 95% delas ({{p95}}).” Limits typed into the text,
 * such as 0,9 mm, must match the code's values.
 */
export const preflight = {
  issues: {
    'stitch-generation-failed_one': '{{count}} objeto não pôde ser bordado e está faltando no arquivo',
    'stitch-generation-failed_other':
      '{{count}} objetos não puderam ser bordados e estão faltando no arquivo',
    'long-stitch_one': 'um ponto é mais longo do que a máquina consegue fazer',
    'long-stitch_other': 'há pontos mais longos do que a máquina consegue fazer',
    'coincident-stitches': 'há pontos que caem no mesmo furo',
    'short-stitch-clusters': 'a agulha fica bordando no mesmo lugar',
    'short-stitches': 'mais pontos curtos que uma matriz profissional',
    'density-overload': 'densidade maior que a de uma matriz profissional',
    'sewn-twice': 'há objetos bordados duas vezes no mesmo lugar',
    'excess-trims': 'mais cortes que uma matriz profissional',
    'unclosed-region_one': '{{count}} área não fechada que não será bordada',
    'unclosed-region_other': '{{count}} áreas não fechadas que não serão bordadas',
    'unclosed-line_one': '{{count}} linha inacabada que não será bordada',
    'unclosed-line_other': '{{count}} linhas inacabadas que não serão bordadas',
    'degenerate-region_one': '{{count}} área pequena demais para um ponto',
    'degenerate-region_other': '{{count}} áreas pequenas demais para um ponto',
    'fill-cannot-cover_one': '{{count}} preenchimento aberto demais para cobrir o tecido',
    'fill-cannot-cover_other': '{{count}} preenchimentos abertos demais para cobrir o tecido',
    'satin-split_one': '{{count}} área de cetim tão larga que os pontos são divididos',
    'satin-split_other': '{{count}} áreas de cetim tão largas que os pontos são divididos',
    'lettering-too-dense_one': '{{count}} traço de letra mais denso que nos textos profissionais',
    'lettering-too-dense_other': '{{count}} traços de letra mais densos que nos textos profissionais',
    'fill-rows-too-short_one': '{{count}} área pequena demais para um preenchimento tatami',
    'fill-rows-too-short_other': '{{count}} áreas pequenas demais para um preenchimento tatami',
    'long-satin_one': '{{count}} ponto de cetim tão longo que pode enganchar',
    'long-satin_other': '{{count}} pontos de cetim tão longos que podem enganchar',
    'satin-too-narrow_one': '{{count}} coluna de cetim estreita demais para segurar a linha',
    'satin-too-narrow_other': '{{count}} colunas de cetim estreitas demais para segurar a linha',
    'out-of-hoop': 'objetos fora do bastidor',
    'flat-after-puff_one': 'um objeto plano é bordado através da espuma',
    'flat-after-puff_other': 'há objetos planos bordados através da espuma',
    'applique-incomplete_one': 'um aplique está sem o tecido, sem o corte ou sem o motivo',
    'applique-incomplete_other': 'há apliques sem o tecido, sem o corte ou sem o motivo',
    'outgrown-outline_one': 'um contorno não serve mais para o que ele cercava',
    'outgrown-outline_other': 'há contornos que não servem mais para o que cercavam',
    'stitches-scaled': 'pontos feitos para outro tamanho',
    'pattern-left-out_one': 'um objeto estreito demais para o seu padrão',
    'pattern-left-out_other': 'objetos estreitos demais para o seu padrão',
    'puff-open-ends_one': '{{count}} coluna com puff que deixa a espuma aparecer nas pontas',
    'puff-open-ends_other': '{{count}} colunas com puff que deixam a espuma aparecer nas pontas',
    'lettering-letters-touch_one': '{{count}} texto tão curvado que as letras encostam',
    'lettering-letters-touch_other': '{{count}} textos tão curvados que as letras encostam',
    'lettering-incomplete_one': '{{count}} texto sem algumas letras',
    'lettering-incomplete_other': '{{count}} textos sem algumas letras',
    'hidden-sewn_one': '{{count}} objeto oculto que é bordado',
    'hidden-sewn_other': '{{count}} objetos ocultos que são bordados',
    'wording-refused_one': '{{count}} texto digitado não está na matriz',
    'wording-refused_other': '{{count}} textos digitados não estão na matriz',
    'lettering-too-small_one': '{{count}} texto pequeno demais para ler',
    'lettering-too-small_other': '{{count}} textos pequenos demais para ler',
    'hooping-out-of-field_one': '{{count}} bastidor com pontos fora da área de bordado',
    'hooping-out-of-field_other': '{{count}} bastidores com pontos fora da área de bordado',
    'clustered-needle-holes_one': '{{count}} objeto acumula furos de agulha em um mesmo lugar',
    'clustered-needle-holes_other': '{{count}} objetos acumulam furos de agulha em um mesmo lugar',
  },
  clause: {
    density: '{{density}} ({{mm}} mm entre si)',
    letteringJudged: ' (letras de cetim são avaliadas à parte, exceto onde ficam sobre outros pontos)',
    denserThan95: ' e que 95% delas ({{p95}}).',
    forcedTrims:
      ' (sem contar {{forced}} em que uma ligação apareceria, sobre o tecido ou através de fileiras prontas).',
  },
  msg: {
    stitchFailed: 'Não foi possível bordar {{name}}, que por isso falta no arquivo exportado.',
    longStitch_one:
      '{{count, number}} ponto tem mais de {{max}} mm (o mais longo, {{longest}} mm). É mais do que uma máquina consegue mover o bastidor em um ciclo da agulha.',
    longStitch_other:
      '{{count, number}} pontos têm mais de {{max}} mm (o mais longo, {{longest}} mm). É mais do que uma máquina consegue mover o bastidor em um ciclo da agulha.',
    coincidentStitches_one:
      '{{count, number}} ponto cai em cima de outro (a menos de {{mm}} mm). A agulha entra duas vezes no mesmo furo.',
    coincidentStitches_other:
      '{{count, number}} pontos caem em cima de outros (a menos de {{mm}} mm). A agulha entra duas vezes no mesmo furo.',
    shortStitchClusters:
      '{{pct}}% dos pontos ({{n, number}}) vêm em SÉRIES de 3 ou mais pontos seguidos com menos de {{mm}} mm. Mais do que em qualquer uma das 178 famílias de matrizes profissionais (no pior dos casos, {{worst}}%). A agulha está bordando no mesmo lugar.',
    shortStitches:
      '{{pct}}% dos pontos têm menos de {{mm}} mm ({{n, number}} de {{total, number}}); é mais do que em 90% das 178 famílias de matrizes profissionais (90% delas têm até {{p90}}%; metade, até {{median}}%); e {{run}} deles caem EM SEQUÊNCIA no mesmo lugar.',
    // lettering, tail: textos de clause; lettering pode estar vazio, tail ser só um ponto final
    densityOverload:
      '{{density}} pontos por mm² de área bordada{{lettering}}. É mais denso que 75% das matrizes profissionais ({{p75}}){{tail}}',
    threadPile:
      'A linha forma {{layers}} camadas em um mesmo lugar, onde objetos são bordados uns em cima dos outros.',
    tooDense: '{{name}} tem densidade {{density}}, quando {{usual}} já cobre o tecido.',
    sewnTwice_one:
      'Um objeto está exatamente em cima de outro igual, então a mesma coisa é bordada duas vezes.',
    sewnTwice_other:
      '{{count}} objetos estão exatamente em cima de outros iguais, então a mesma coisa é bordada várias vezes.',
    excessTrims_one:
      '{{trims}} cortes em {{count}} cor ({{ratio}} por cor); a mediana das matrizes profissionais é {{median}} por cor, e 75% ficam abaixo de {{p75}}{{tail}}',
    excessTrims_other:
      '{{trims}} cortes em {{count}} cores ({{ratio}} por cor); a mediana das matrizes profissionais é {{median}} por cor, e 75% ficam abaixo de {{p75}}{{tail}}',
    unclosedRegion: '{{name}}: a forma não está fechada, então não será bordada nem exportada.',
    unclosedLine: '{{name}}: a linha ficou inacabada, então não será bordada nem exportada.',
    degenerateRegion: '{{name}} tem só {{area}} mm². Não cabe nem um ponto.',
    fillCannotCoverColumn:
      'A densidade do cetim de {{name}}, {{density}}, deixa {{pitch}} mm entre as passadas. É mais que a espessura da linha (~0,38 mm), então não consegue cobrir o tecido.',
    fillCannotCoverRegion:
      '{{name}} usa “{{sewType}}” com densidade {{density}}, o que deixa {{pitch}} mm entre as fileiras. É mais que a espessura da linha, então o tecido aparece.',
    letteringTooDense:
      'A densidade do cetim de {{name}}, {{density}}, é maior que a de letras profissionais: para uma largura de {{width}} mm, a mediana de 423 matrizes é {{pro}}.',
    fillRowsTooShort:
      '{{pct}}% das fileiras de preenchimento de {{name}} têm menos de {{rows}} ponto ({{mm}} mm). A área é pequena demais para um preenchimento tatami.',
    satinSplit:
      '{{name}}: os pontos de cetim teriam {{widest}} mm, mais que o ponto máximo de {{cap}} mm, então cada um é dividido em dois, o que deixa uma linha de furos no meio.',
    longSatin: '{{name}} tem pontos de cetim de até {{longest}} mm, tão longos que podem enganchar.',
    satinTooNarrowColumn:
      '{{name}} tem menos de {{min}} mm de largura em {{pct}}% do comprimento. É pouco para o tecido segurar a linha.',
    satinTooNarrowRegion:
      '{{name}} usa cetim com pontos de menos de {{min}} mm em {{pct}}% das fileiras. É pouco para o tecido segurar a linha.',
    flatAfterPuff_one: '{{name}} vem depois que a espuma é colocada, então os pontos atravessam a espuma.',
    flatAfterPuff_other:
      '{{count}} objetos planos são bordados depois que a espuma é colocada, então atravessam a espuma.',
    fabricNotLaid:
      '{{name}} faz parte de um aplique cujo tecido nunca é colocado: falta a linha que mostra o lugar dele, ou a parada depois dela.',
    fabricNotCut:
      'O tecido colocado sobre {{name}} não é aparado antes da borda: a linha de corte falta, vem tarde demais ou não tem parada.',
    sewnUnderFabric: '{{name}} é bordado antes de o tecido ser colocado por cima: ninguém vai ver.',
    outgrownOutline_one:
      '{{name}}: este contorno foi criado para o que havia dentro naquele momento. Agora um objeto passa por cima.',
    outgrownOutline_other:
      '{{count}} contornos foram criados para o que havia dentro naquele momento. Agora um objeto passa por cima.',
    stitchesScaled:
      'Os pontos de um arquivo de máquina ou de uma foto foram redimensionados em {{percent}}%. Eles nunca são refeitos, então ficam mais soltos ou mais densos.',
    patternLeftOut_one: '{{name}} é pequeno demais para o padrão, então é bordado como uma linha simples.',
    patternLeftOut_other:
      '{{count}} objetos são pequenos demais para o padrão, então são bordados como linhas simples.',
    puffOpenEnds: '{{name}} fica sobre a espuma com as pontas abertas, então a espuma pode aparecer ali.',
    // pairs: “A and V, o and k”
    lettersTouch:
      'A transformação de “{{text}}” empurra as letras umas contra as outras: {{pairs}} encostam.',
    missingLetters: '“{{text}}” é bordado sem {{chars}}: a fonte {{font}} não tem todos os caracteres.',
    hiddenSewn_one: 'Um objeto está oculto na tela, mas é bordado mesmo assim.',
    hiddenSewn_other: '{{count}} objetos estão ocultos na tela, mas são bordados mesmo assim.',
    newWording: '“{{wording}}” não está na matriz.',
    refusedWording: '“{{wording}}” não está na matriz, que ainda diz “{{text}}”.',
    smallLettering:
      '“{{text}}” tem letras de só {{height}} mm de altura. Os traços se juntam, e ninguém consegue ler.',
    outOfHoop_one: 'Um objeto passa dos limites do bastidor e não será bordado.',
    outOfHoop_other: '{{count}} objetos passam dos limites do bastidor de {{hoop}} e não serão bordados.',
    outOfHoopMulti_one: 'Um objeto fica fora de todos os bastidores e não será bordado.',
    outOfHoopMulti_other:
      '{{count}} objetos ficam fora de todos os bastidores ({{layout}}) e não serão bordados.',
    hoopingOutOfField_one: 'No bastidor {{number}}, {{count}} ponto ficaria fora da área de {{field}}.',
    hoopingOutOfField_other:
      'No bastidor {{number}}, {{count, number}} pontos ficariam fora da área de {{field}}.',
    clusteredHoles:
      '{{name}} dá {{n}} pontadas da agulha dentro de um círculo de {{mm}} mm (os pontos de cima, longe da borda). Com agulha e linha de ~0,3 mm, tantos furos em um lugar só rasgam o tecido.',
    wornHole: 'A agulha passa {{n}} vezes pelo mesmo furo, o que corta o tecido ali.',
  },
  rem: {
    // detail: o que o gerador de pontos respondeu
    stitchFailed: 'Redesenhe, simplifique ou exclua. O gerador de pontos respondeu: {{detail}}',
    longStitch:
      'Tanto o gerador de pontos quanto a exportação limitam o ponto a esse comprimento; se isto aparece aqui, um dos dois falhou. Por favor, avise-nos.',
    coincidentStitches:
      'Isto é um defeito do gerador de pontos, não um problema da matriz: arquivos profissionais quase não têm pontos assim. Por favor, avise-nos.',
    longStitchImported:
      'Estes pontos vieram de um arquivo de máquina e crescem com a matriz. Aproxime a matriz do tamanho para o qual foi feita, ou exclua-os e desenhe essa parte de novo.',
    coincidentStitchesImported:
      'Estes pontos vieram de um arquivo de máquina e são bordados como estão. Alguns não fazem mal; onde houver muitos, desenhe essa parte de novo.',
    shortStitchClusters:
      'Um só ponto curto entre pontos normais não é problema: é uma virada, ou um passo ao contornar um canto. Uma série deles significa que a agulha fica parada em um lugar, e isso arrebenta a linha e rasga o tecido.',
    shortStitches:
      'O gerador de pontos embute a virada de cada fileira de preenchimento na própria fileira; estas áreas são estreitas demais para isso: as fileiras têm um ponto só. Uma área tão pequena costuma pedir uma coluna de cetim, não um preenchimento tatami.',
    densityOverload:
      'Densidade demais não tem conserto depois de bordar: franze e rasga tecidos leves e arrebenta a linha. Reduza a densidade dos preenchimentos ou veja se há áreas empilhadas umas nas outras.',
    densityOverloadImported:
      'Estes pontos vieram de um arquivo de máquina e são todos mantidos quando o tamanho muda: menor significa mais denso. Aproxime a matriz do tamanho para o qual foi feita ou desenhe-a de novo.',
    threadPile:
      'Tanta linha entorta agulhas e deixa o tecido duro como uma tábua. Ative “Remover sobreposições automaticamente” para que o que está escondido não seja bordado, ou exclua o que ninguém vê.',
    threadPileCrossing:
      'Tanta linha entorta agulhas e deixa o tecido duro como uma tábua. Aqui não há nada escondido que possa ficar sem bordar: afaste um destes objetos, diminua-o ou exclua-o.',
    sewnTwice: 'Tanta linha endurece o tecido e pode quebrar agulhas. Exclua as cópias ou afaste-as.',
    excessTrims:
      'Cada corte leva tempo e é um lugar onde a máquina pode falhar. Use “Reduzir trocas de linha”, que ordena os objetos da mesma cor para que os vãos entre eles virem pontos de ligação em vez de cortes. Se você já usou e ainda restam cortes, são os que nenhuma ordem evita: uma ligação apareceria no tecido.',
    excessTrimsNoTravel:
      'Os pontos de ligação estão desativados, então a linha é cortada entre todos os objetos, seja qual for a ordem das cores. Ative “Pontos de ligação” (em “Ligações”) e depois use “Reduzir trocas de linha”, que ordena os objetos da mesma cor para que os vãos entre eles virem pontos de ligação em vez de cortes.',
    unclosedRegion:
      'Use “Fechar forma” na barra de ferramentas da tela para completar a forma, ou exclua-a se ficou inacabada.',
    unclosedLine: 'Use “Fechar forma” na barra de ferramentas da tela para concluir a linha, ou exclua-a.',
    degenerateRegion:
      'Em geral é um cisco que sobrou da digitalização da imagem. Exclua-o ou mescle-o com a área vizinha.',
    fillCannotCover:
      'Aumente a densidade para pelo menos {{floor}} (um espaçamento de {{pitchFloor}} mm). Esse é o limite mínimo de cobertura: abaixo dele, um preenchimento com vãos nunca cobre.',
    tooDense: 'Tanta linha endurece o tecido e pode cortá-lo. Reduza a densidade para perto de {{usual}}.',
    letteringTooDense:
      'Um cetim denso demais empilha linha sobre linha, endurece a letra e pode cortar o tecido. Reduza a densidade para perto de {{pro}}.',
    fillRowsTooShort:
      'Uma fileira de preenchimento tão curta não consegue embutir a virada, que vira um ponto no mesmo lugar. Uma área deste tamanho pede uma coluna de cetim (ou o tipo “Cetim”), que a atravessa com um ponto só.',
    satinSplit: 'Uma área tão larga fica melhor como preenchimento.',
    longSatin:
      'Acima de uns {{max}} mm, nada segura o meio de um ponto de cetim. Use um preenchimento nesta área ou divida a coluna.',
    satinTooNarrow:
      'Abaixo de uns {{min}} mm, uma coluna de cetim não tem onde se firmar: os dois lados caem nos mesmos furos e a linha se solta. Alargue-a ou, se veio de uma imagem traçada, exclua-a; com essa largura, é quase certo que seja um defeito do traçado, não parte da arte.',
    letteringTooSmall:
      'Uma parte de letra tão pequena não segura a linha. Aumente as letras ou escolha uma fonte mais grossa.',
    flatAfterPuff:
      'Borde o puff por último: “Bordar o puff por último”, na ferramenta Puff, leva todos os objetos com puff para o fim da ordem de bordado.',
    appliqueIncomplete:
      'Desfaça o que a retirou. Ou exclua também os outros contornos deste aplique e crie-o de novo.',
    sewnUnderFabric: 'Borde-o depois de colocar o tecido, ou exclua-o.',
    outgrownOutline:
      'Exclua o que não serve mais e crie-o de novo. Bordas, anéis, caixas de alinhavo e tramas não acompanham um texto novo nem outra posição.',
    stitchesScaled:
      'Mude o tamanho deles em até 10%. Uma foto pode ser bordada de novo em qualquer tamanho: clique direito nela › Editar bordado fotográfico…',
    patternLeftOut: 'Aumente a matriz ou escolha outro ponto para partes tão pequenas.',
    puffOpenEnds:
      'Ative “Fechar as pontas das colunas” na ferramenta Puff, a não ser que outra coluna cubra essas pontas.',
    lettersTouch:
      'Diminua a intensidade, abra o espaço entre as letras ou estreite a largura até as letras ficarem separadas.',
    missingLetters: 'Escolha uma fonte que tenha todos, ou mude o texto.',
    hiddenSewn:
      'Exclua o que não deve ser bordado ou mostre tudo de novo: clique direito na tela › Mostrar tudo o que está oculto.',
    refusedWording: '{{reason}}',
    smallLettering:
      'Aumente as letras para pelo menos {{least}} mm de altura ou escolha uma fonte bordada em linhas simples, como a “Run”.',
    outOfHoop:
      'Redimensione a matriz para caber, escolha um bastidor maior ou divida-a em vários bastidores.',
    outOfHoopMulti:
      'Mova o objeto para dentro dos bastidores ou refaça a divisão em “Dividir em vários bastidores”.',
    besideHoop:
      'A matriz cabe no bastidor, mas está fora do lugar. Mova-a ou deixe “Resolver” centralizá-la.',
    hoopingOutOfField:
      'Em geral é um texto ou um aplique grande demais para um bastidor: esses nunca são cortados. Diminua-o ou mova-o, ou refaça a divisão em “Dividir em vários bastidores”.',
    clusteredHoles:
      'Os preenchimentos radial, espiral e com desenho juntam as fileiras em um ponto e, em uma parte pequena ou estreita, acumulam ali os furos da agulha. Borde uma parte deste tamanho como “Tatami” ou “Cetim”, ou aumente-a.',
    wornHole:
      'Em geral são linhas e pontas que se encontram em um mesmo lugar. Faça algumas terminarem um pouco antes.',
  },
  resolve: {
    label_one: 'Resolver problema da verificação prévia',
    label_other: 'Resolver problemas da verificação prévia',
    rules: {
      'clustered-needle-holes':
        'O tipo de ponto é escolha sua: “Tatami” ou “Cetim” espalham as pontadas da agulha em uma parte deste tamanho.',
      'flat-after-puff':
        'A ordem de bordado é escolha sua: “Bordar o puff por último”, na ferramenta Puff, leva todos os objetos com puff para o fim de uma só vez.',
      'satin-too-narrow':
        'Alarga cada cetim para 0,9 mm onde ele é mais estreito. É a largura que o Quendle Studio dá aos traços finos das letras.',
      'degenerate-region':
        'Se for o pingo de um i ou um ponto final, ele passa a ser bordado em cetim, no menor tamanho possível. Se for um cisco solto, ele é excluído.',
      'fill-cannot-cover': 'Aumenta a densidade até o mínimo que cobre o tecido.',
      'lettering-too-dense': 'Reduz a densidade ao máximo usado em letras profissionais dessa largura.',
      'long-satin': 'Divide os pontos de cetim com mais de {{mm}} mm, o valor padrão do aplicativo.',
      'unclosed-region': 'Fecha a forma como foi desenhada.',
      'unclosed-line': 'Conclui a linha como foi desenhada.',
      'fill-rows-too-short':
        'Transforma cada preenchimento pequeno em cetim quando “Digitalizar uma imagem” faria essa escolha; anéis e traços curvos ficam para você.',
      'sewn-twice': 'Exclui as cópias. Fica um de cada objeto.',
      'excess-trims': 'Usa “Reduzir trocas de linha”, que nunca põe um objeto acima de outro que o cobre.',
      'short-stitch-clusters': 'Usa “Alongar micropontos” nos objetos que bordam no mesmo lugar.',
      'short-stitches': 'Usa “Alongar micropontos” nos objetos que bordam no mesmo lugar.',
      'density-overload': 'A densidade dos objetos densos demais volta ao valor padrão, nunca abaixo dele.',
      'stitch-generation-failed': 'Simplifica o contorno para que o gerador de pontos consiga bordá-lo.',
      'out-of-hoop':
        'Centraliza a matriz no bastidor, se ela couber. Se não couber, diminua a matriz ou divida-a em vários bastidores.',
      'hooping-out-of-field':
        'Mude a divisão em “Dividir em vários bastidores”: mova uma junção ou deixe “Mínimo de bastidores” dividir tudo de novo.',
      'long-stitch':
        'É uma falha do gerador de pontos, não uma configuração. “Resolver” não pode mudar isso. Por favor, avise-nos.',
      'coincident-stitches':
        'É uma falha do gerador de pontos, não uma configuração. “Resolver” não pode mudar isso. Por favor, avise-nos.',
    },
    done: {
      closedShapes_one: '{{count}} forma foi fechada como foi desenhada.',
      closedShapes_other: '{{count}} formas foram fechadas como foram desenhadas.',
      deletedSmallShapes_one: '{{count}} forma com menos de três nós foi excluída.',
      deletedSmallShapes_other: '{{count}} formas com menos de três nós foram excluídas.',
      finishedLines_one: '{{count}} linha foi concluída como foi desenhada.',
      finishedLines_other: '{{count}} linhas foram concluídas como foram desenhadas.',
      deletedOnePointLines_one: '{{count}} linha de um só nó foi excluída.',
      deletedOnePointLines_other: '{{count}} linhas de um só nó foram excluídas.',
      madeDots_one: '{{count}} pingo ou ponto final agora é bordado em cetim, no menor tamanho possível.',
      madeDots_other:
        '{{count}} pingos ou pontos finais agora são bordados em cetim, no menor tamanho possível.',
      deletedSpecks_one: '{{count}} cisco solto foi excluído.',
      deletedSpecks_other: '{{count}} ciscos soltos foram excluídos.',
      deletedCopies_one: '{{count}} objeto excluído, que estava em cima de outro igual.',
      deletedCopies_other: '{{count}} objetos excluídos, que estavam em cima de outros iguais.',
      widenedColumns_one: '{{count}} coluna de cetim foi alargada para 0,9 mm onde era mais estreita.',
      widenedColumns_other:
        '{{count}} colunas de cetim foram alargadas para 0,9 mm onde eram mais estreitas.',
      widenedRegions_one: '{{count}} área de cetim foi alargada para 0,9 mm.',
      widenedRegions_other: '{{count}} áreas de cetim foram alargadas para 0,9 mm.',
      textStrokesBack: 'Se você editar o texto de novo, os traços finos voltam.',
      raisedToFloor_one: '{{count}} objeto foi levado ao limite mínimo de cobertura.',
      raisedToFloor_other: '{{count}} objetos foram levados ao limite mínimo de cobertura.',
      loweredLettering_one: 'A densidade de {{count}} traço de letra foi reduzida ao nível profissional.',
      loweredLettering_other: 'A densidade de {{count}} traços de letra foi reduzida ao nível profissional.',
      splitSatins_one: 'Os pontos com mais de {{mm}} mm de {{count}} cetim foram divididos.',
      splitSatins_other: 'Os pontos com mais de {{mm}} mm de {{count}} cetins foram divididos.',
      simplifiedOutlines_one: '{{count}} contorno foi simplificado.',
      simplifiedOutlines_other: '{{count}} contornos foram simplificados.',
      turnedRows_one: 'As fileiras de {{count}} preenchimento foram giradas para ficarem mais longas.',
      turnedRows_other: 'As fileiras de {{count}} preenchimentos foram giradas para ficarem mais longas.',
      sewedSmallFills_one: '{{count}} preenchimento pequeno agora é bordado como cetim.',
      sewedSmallFills_other: '{{count}} preenchimentos pequenos agora são bordados como cetim.',
      broughtBack_one: '{{count}} objeto estava denso demais: a densidade dele voltou ao valor padrão.',
      broughtBack_other: '{{count}} objetos estavam densos demais: a densidade deles voltou ao valor padrão.',
      leftOutHidden:
        '“Remover sobreposições automaticamente” foi ativado: o que está escondido não é mais bordado.',
      reorderedSewing:
        'A ordem de bordado mudou para haver pontos de ligação em vez de cortes onde for possível.',
      centred: 'A matriz foi centralizada no bastidor.',
      centredMulti: 'A matriz foi centralizada nos bastidores dela.',
    },
    left: {
      keptSmallShapes_one:
        '{{count}} forma pequena ficou como estava (só a borda é bordada, os pontos são importados ou ela é pequena demais para aumentar).',
      keptSmallShapes_other:
        '{{count}} formas pequenas ficaram como estavam (só a borda é bordada, os pontos são importados ou elas são pequenas demais para aumentar).',
      couldNotWiden_one: '{{count}} cetim não pôde ser alargado sem causar outro problema.',
      couldNotWiden_other: '{{count}} cetins não puderam ser alargados sem causar outro problema.',
      wouldRaiseAtFloor_one: '{{count}} objeto causaria outro problema no limite mínimo de cobertura.',
      wouldRaiseAtFloor_other: '{{count}} objetos causariam outro problema no limite mínimo de cobertura.',
      leftAsFill_one:
        '{{count}} área ficou como preenchimento: não é pequena o bastante para ser cetim (tem alguma fileira longa, ou é um anel ou um traço curvo. “Converter em coluna de cetim” faz de um traço uma coluna).',
      leftAsFill_other:
        '{{count}} áreas ficaram como preenchimento: não são pequenas o bastante para serem cetim (têm alguma fileira longa, ou são anéis ou traços curvos. “Converter em coluna de cetim” faz de um traço uma coluna).',
      densityLeft:
        'O que resta vem da própria matriz: objetos empilhados, bordas em todos os objetos ou muitos cetins estreitos. Não é questão de configuração; com densidades abaixo do padrão, o tecido apareceria.',
      denseAsLaid:
        'Um arquivo de máquina tem os mesmos pontos em qualquer tamanho: quanto menor, mais juntos ficam. Aumente-o ou abra o arquivo outra vez e escolha “Reconstruir matriz”.',
      trimsForced:
        'O que resta é inevitável: objetos que cobrem outros precisam ser bordados depois deles, e uma ligação que apareceria é cortada.',
      tooBigMulti:
        'A matriz tem {{w}} × {{h}} mm, mais do que os bastidores cobrem. Refaça a divisão em “Dividir em vários bastidores”.',
      tooBigHoop:
        'A matriz tem {{w}} × {{h}} mm, mais que o bastidor de {{hoop}}. Escolha um bastidor maior, redimensione a matriz (“Ajustar ao bastidor”) ou divida-a em vários bastidores.',
      shortStitchesRemedy:
        'Eles vêm de preenchimentos estreitos demais para embutir a virada das fileiras, espalhados por muitos objetos em vez de juntos em um que “Resolver” pudesse abrir. Um preenchimento estreito bordado como coluna de cetim não tem nenhum (“Converter em coluna de cetim”).',
      nothingToChange: 'Não há nada que possa mudar sem causar outro problema.',
      stillThere: 'Continua lá depois da mudança.',
      yours: 'Isso fica para você decidir.',
    },
    rolledBack: {
      raisedNew:
        'Uma correção foi testada, mas causaria outro problema ({{labels}}), então não foi aplicada.',
      noClear: 'Uma correção foi testada, mas não resolveria o problema, então a matriz ficou como estava.',
    },
  },
}
