export const sewTypeSelector = {
  howObjectStitchedChangingRegenerates:
    'Como este objeto é costurado. Ao mudar, os pontos são gerados de novo (dá para desfazer).',
  mixedIncludesSatinColumn: 'Misto, com coluna de cetim',
  mixedRegionLine: 'Misto, área + linha',
  objects_one: '{{count}} objeto',
  objects_other: '{{count}} objetos',
  stitchType: 'Ponto',
  theseObjectsHaveDifferentStitch:
    'Estes objetos têm tipos de ponto diferentes. O que você escolher vale para todos.',
}

export const borderSewTypeSelector = {
  borderType: 'Borda',
  howBorderObjectStitchedNot:
    'Como a borda deste objeto é costurada. “Não costurar” mantém suas configurações e não acrescenta borda',
}

export const sewGroups = {
  basic: 'Básicos',
  contour: 'De contorno',
  fancy: 'Decorativos',
  open: 'Abertos',
  textured: 'Com textura',
}

export const sewTypes = {
  basketWeave: 'Cestaria',
  blanket: 'Caseado',
  braid: 'Trança',
  brickwork: 'Tijolinho',
  candlewicking: 'Nozinhos',
  chain: 'Correntinha',
  chainFill: 'Preench. correntinha',
  chevron: 'Chevron',
  concentricCircle: 'Concêntrico',
  corduroy: 'Cotelê',
  crossStitch: 'Ponto cruz',
  cutting: 'Corte',
  eStitch: 'Ponto E',
  eStitchFill: 'Preench. em E',
  evStitch: 'Ponto E/V',
  fill: 'Preenchimento',
  fishScale: 'Escamas',
  gradientFill: 'Preench. gradiente',
  herringbone: 'Espinha de peixe',
  honeycomb: 'Favo de mel',
  ladder: 'Escada',
  longShort: 'Ponto matiz',
  motifFill: 'Preench. de motivos',
  motifLine: 'Motivo',
  netFill: 'Preench. em rede',
  notSewn: 'Não costurar',
  pearl: 'Pérolas',
  pebble: 'Seixos',
  piping: 'Vivo',
  programmableFill: 'Preench. programável',
  radial: 'Radial',
  ropelock: 'Cordão',
  running: 'Corrido',
  satin: 'Cetim',
  scallop: 'Festonê',
  simOverlock: 'Falso overloque',
  spiral: 'Espiral',
  steil: 'Steil',
  stem: 'Ponto haste',
  stemFill: 'Preench. haste',
  stippling: 'Meandros',
  triple: 'Corrido triplo',
  waveFill: 'Preench. ondulado',
  zigzag: 'Zigue-zague',
  zigzagNet: 'Rede em zigue-zague',
}

export const underSew = {
  center: 'Centro',
  edges: 'Bordas',
  grid: 'Grade',
  zigzag: 'Zigue-zague',
}

export const fillPatterns = {
  standard: 'Padrão',
  brick: 'Tijolo',
  diamond: 'Losango',
  houndstooth: 'Pied-de-poule',
}

export const motifPatterns = {
  cross: 'Cruz',
  diamond: 'Losango',
  star: 'Estrela',
  arrow: 'Seta',
}

export const fancyBorderLock = {
  ropelock: 'Uma segunda passada em volta de cada fio, para o cordão se destacar',
  innerLockdownRun: 'Uma linha de ponto corrido pela borda interna, que prende a borda',
  innerRail: 'Um trilho de ponto corrido pela borda interna',
  bothRails: 'Um trilho de ponto corrido pelas duas bordas',
}
