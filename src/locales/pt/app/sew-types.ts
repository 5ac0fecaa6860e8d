/**
 * Supplies the Portuguese wording for choosing how an object and its border are stitched. The
 * exports are plain string objects with no logic: text is looked up by key, so values can be
 * reworded while keys must stay put. Double-brace names are slots filled at display time and must
 * survive translation unchanged. The _one and _other endings are the i18next plural pair; under
 * the CLDR rules for pt, 0 and 1 both take _one, so a count of 0 gives “0 objeto”.
 */
export const sewTypeSelector = {
  howObjectStitchedChangingRegenerates:
    'Como este objeto é bordado. Ao mudar, os pontos são gerados de novo (dá para desfazer).',
  columnsStaySatin:
    'As colunas de cetim são sempre bordadas em cetim. Para escolher o ponto dos outros objetos, selecione-os sem as colunas.',
  linesSewOtherwise:
    'Formas e linhas têm pontos diferentes. Para escolher um, selecione só formas ou só linhas.',
  mixedIncludesSatinColumn: 'Vários (com colunas)',
  mixedIncludesWord: 'Vários (com {{word}})',
  mixedRegionLine: 'Vários (áreas e linhas)',
  objects_one: '{{count}} objeto',
  objects_other: '{{count}} objetos',
  stitchType: 'Ponto',
  theseObjectsHaveDifferentStitch:
    'Estes objetos têm tipos de ponto diferentes. O que você escolher vale para todos.',
}

/**
 * “Nenhuma” is quoted as an option name, so it has to match the label the user sees for that
 * option.
 */
export const borderSewTypeSelector = {
  borderType: 'Borda',
  howBorderStitched:
    'Como é feita a borda deste objeto. “Nenhuma” tira a borda, mas guarda as configurações dela para depois',
}

export const sewGroups = {
  basic: 'Básicos',
  contour: 'De contorno',
  fancy: 'Decorativos',
  open: 'Abertos',
  textured: 'Com textura',
}

/**
 * Line and area variants share a stem, as in “Correntinha” and “Correntinha em área”; rename both
 * together or they stop reading as a pair.
 */
export const sewTypes = {
  basketWeave: 'Cestaria',
  blanket: 'Caseado',
  braid: 'Trança',
  brickwork: 'Tijolinho',
  candlewicking: 'Nozinhos',
  chain: 'Correntinha',
  chainFill: 'Correntinha em área',
  chevron: 'Chevron',
  concentricCircle: 'Concêntrico',
  corduroy: 'Cotelê',
  crossStitch: 'Ponto cruz',
  cutting: 'Linha de corte',
  eStitch: 'Ponto E',
  eStitchFill: 'Ponto E em área',
  evStitch: 'Ponto E/V',
  fill: 'Tatami',
  fishScale: 'Escamas',
  gradientFill: 'Gradiente',
  herringbone: 'Espinha de peixe',
  honeycomb: 'Favo de mel',
  ladder: 'Escada',
  longShort: 'Ponto matiz',
  motifFill: 'Motivos em área',
  motifLine: 'Motivo',
  netFill: 'Rede',
  notSewn: 'Sem ponto',
  pearl: 'Pérolas',
  pebble: 'Seixos',
  piping: 'Paralelo à borda',
  programmableFill: 'Tatami com desenho',
  radial: 'Radial',
  ropelock: 'Cordão',
  running: 'Corrido',
  satin: 'Cetim',
  scallop: 'Festonê',
  simOverlock: 'Falso overloque',
  spiral: 'Espiral',
  steil: 'Cetim de largura fixa',
  stem: 'Ponto haste',
  stemFill: 'Haste em área',
  stippling: 'Meandros',
  triple: 'Corrido triplo',
  waveFill: 'Ondulado',
  zigzag: 'Zig-zag',
  zigzagNet: 'Rede em zig-zag',
}

export const underSew = {
  center: 'Centro',
  edges: 'Bordas',
  grid: 'Grade',
  zigzag: 'Zig-zag',
}

export const fillPatterns = {
  standard: 'Padrão',
  brick: 'Tijolo',
  diamond: 'Losango',
  houndstooth: 'Pied-de-poule',
}

/**
 * “Losango” also appears in fillPatterns as a separate entry, so rewording it here leaves the
 * other unchanged.
 */
export const motifPatterns = {
  cross: 'Cruz',
  diamond: 'Losango',
  star: 'Estrela',
  arrow: 'Seta',
}

/**
 * The ropelock text speaks of the “cordão”, the word sewTypes.ropelock shows, so the two change
 * together.
 */
export const fancyBorderLock = {
  ropelock: 'Uma segunda passada em volta de cada fio do cordão, para ele se destacar',
  innerLockdownRun: 'Uma linha de ponto corrido pela borda interna, que prende a borda',
  innerRail: 'Uma linha de ponto corrido pela borda interna',
  bothRails: 'Uma linha de ponto corrido em cada borda',
}
