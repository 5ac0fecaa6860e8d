export const sewPath = {
  tools: {
    smartPath: 'Otimizar o percurso',
    autoBranch: 'Ligar sem cortes',
    optimizeColours: 'Reduzir trocas de linha',
  },
  tips: {
    smartPath:
      'Otimizar o percurso. A matriz inteira: cada cor é bordada de uma vez, e os objetos são ordenados e recebem o início e o fim com que há menos cortes e os saltos são mais curtos. As ligações ficam escondidas sob os pontos que ainda vêm. O resultado nunca é pior que o de “Reduzir trocas de linha”. O que foi ligado sem cortes continua junto. É possível desfazer.',
    autoBranch:
      'Ligar sem cortes. Objetos de uma mesma cor que se tocam (ou que uma ligação escondida alcança) formam uma série: são ordenados, com início e fim escolhidos para a linha passar por baixo do que ainda vem, sem cortes no meio. Age nos objetos selecionados ou, se não houver nenhum, em toda a matriz. É possível desfazer.',
    optimizeColours:
      'Reduzir trocas de linha. Cada cor é bordada de uma vez, para haver o mínimo de trocas de cor, e os objetos de cada cor são ordenados para haver o mínimo de cortes. O que foi ligado sem cortes continua junto. É possível desfazer.',
  },
  states: {
    working: '{{tool}} em andamento…',
    needTwo: 'São necessários pelo menos dois objetos prontos.',
    selectTwo:
      'Selecione dois ou mais objetos de uma mesma cor para ligá-los (ou não selecione nada para usar toda a matriz).',
    needsTwoColour:
      'São necessários dois ou mais objetos de uma mesma cor (grupos feitos à mão, apliques e objetos fixados à mão não contam).',
  },
  hints: {
    twoOfColour: '2 ou mais da mesma cor',
    twoObjects: 'no mínimo 2 objetos',
    selection: 'a seleção',
    wholeDesign: 'toda a matriz',
    fewestTrims: 'toda a matriz, com menos cortes',
  },
  stop: 'Parar',
  mm: '{{value}} mm',
  readout: {
    withTime: '{{done}} · tempo {{before}} → {{after}}',
    nothingToBranch:
      '{{name}} · nada para ligar: nenhum objeto da mesma cor se toca, nem uma ligação escondida os alcança',
    unchanged:
      '{{name}} · a ordem já é a melhor que foi encontrada; nada mudou (cortes {{trims}}, trocas de cor {{colourChanges}})',
    optimizeColours:
      '{{name}} · trocas de cor {{colourBefore}} → {{colourAfter}} · cortes {{trimsBefore}} → {{trimsAfter}}',
    branchCount: '{{count}} séries',
    branchCount_one: '{{count}} série',
    branchCount_other: '{{count}} séries',
    objectCount: '{{count}} objetos',
    objectCount_one: '{{count}} objeto',
    objectCount_other: '{{count}} objetos',
    autoBranch: '{{name}} · {{branches}}, {{objects}} · cortes {{trimsBefore}} → {{trimsAfter}}',
    smartPath:
      '{{name}} · trocas de cor {{colourBefore}} → {{colourAfter}} · cortes {{trimsBefore}} → {{trimsAfter}} · saltos {{jumpBefore}} → {{jumpAfter}} · ligações {{travelBefore}} → {{travelAfter}} · pontos {{stitchBefore}} → {{stitchAfter}}',
  },
}
