/**
 * Gives the Portuguese texts for the figures of a design, its sewing time and the check made
 * before sewing. The three tables are separate, but their wording is linked:
 * designChangedWhileResolveWas quotes the button “Resolver”, which preflightPanel names, so both
 * must change together. Keys do not always say what the text does ("changes" reads "Paradas"), so
 * go by the value. "v" stands for the unit of length in the size texts here, but for what was
 * changed in resolveChangedVCtrlZ. selectionSize picks its form by "count".
 */
export const designInfoBar = {
  aboutDesign: 'Dados da matriz',
  changes: 'Paradas',
  checkSidecarStatusStatusBar: 'Espere um instante e tente de novo.',
  checkWhetherDesignWillActually:
    'Verifica se esta matriz vai ficar bem bordada: densidade, pontos curtos, cortes, bastidor, cobertura',
  checking: 'Verificando…',
  colors: 'Cores',
  designChangedWhileResolveWas:
    'A matriz mudou enquanto as correções eram testadas, então nada foi alterado. Clique em “Resolver” de novo.',
  designHasChangedSinceLast: 'A matriz mudou desde a última verificação. Clique para verificar de novo',
  designSizeBoundingBoxEvery: 'Tamanho da matriz: largura × altura de todos os objetos juntos, em {{v}}',
  estTime: 'Tempo',
  estimatedTime:
    'Tempo estimado de bordado a {{speed, number}} pontos por minuto. Clique para definir a velocidade da sua máquina',
  estimatedTimeRealWorld:
    'Tempo estimado de bordado a {{speed, number}} pontos por minuto, mais devagar nos cantos e nos pontos curtos. Clique para definir a velocidade da sua máquina',
  everyNeedlePenetrationMachineWill:
    'Quantas vezes a agulha entra no tecido, contando os arremates e as ligações',
  needlePenetrationsOpenedFileJumps: 'Perfurações da agulha no arquivo aberto (sem contar os saltos)',
  objects: 'Objetos',
  objectsDesignShapesLetteringLines: 'Objetos da matriz: formas, letras e linhas',
  openedFileSSizeWidth: 'O tamanho do arquivo aberto, largura × altura em {{v}}',
  preflight: 'Verificação prévia',
  preflightCouldNotRunStitch:
    'Não foi possível fazer a verificação prévia. O gerador de pontos não respondeu.',
  preflightFoundIssuesDesignOpen:
    'A verificação prévia encontrou problemas nesta matriz. Clique para vê-los e resolvê-los',
  preflightFoundNoProblemsDesign:
    'A verificação prévia não encontrou problemas. Esta matriz deve ficar bem bordada',
  readOpenedFileNotYour: 'Lido do arquivo aberto, não da sua matriz',
  resolveCouldNotApplyChanges: 'Não foi possível aplicar as correções: {{error}}',
  resolveCouldNotCheckChanges: 'Não foi possível testar as correções, então nada foi alterado: {{error}}',
  selection: 'Seleção',
  size: 'Tamanho',
  selectionSize_one: 'Tamanho da seleção atual ({{count}} objeto), largura × altura em {{v}}',
  selectionSize_other: 'Tamanho da seleção atual ({{count}} objetos), largura × altura em {{v}}',
  source: 'Original',
  stitches: 'Pontos',
  threadChangesMachineWillStop: 'Trocas de linha e paradas, na ordem de bordado',
  stopBeforeStep: 'Antes da etapa {{step}} · {{stop}}',
  severalNeedlesSewOn:
    'Uma máquina com várias agulhas continua bordando ao trocar a linha: programe uma parada nela nesse ponto.',
  threadColours: 'Cores de linha desta matriz',
  threadColoursFirstSix: 'Cores de linha desta matriz (as seis primeiras)',
  threadColoursOpenedFile: 'Cores de linha do arquivo aberto',
  threadTrimsBetweenObjectsSew:
    'Quantas vezes a linha é cortada entre os objetos, na ordem de bordado. Arremates e ligações contam como pontos.',
  toolArmedCanvas: 'A ferramenta ativada na tela',
  trims: 'Cortes',
}

/**
 * Three patterns for a duration: under a minute, minutes with seconds, and hours with minutes. The
 * patterns do no arithmetic, so the caller chooses one and passes the parts already split: 754
 * seconds fit the second as 12 and 34, giving "12 min 34 s". Nothing pads the parts, so 5 seconds
 * read "5 s" and not "05 s". The key "1Min" needs its quotes because it begins with a digit.
 */
export const formatSewTime = {
  '1Min': '< 1 min',
  totalminsMSecsS: '{{totalMins}} min {{secs}} s',
  hoursHMinsM: '{{hours}} h {{mins}} min',
}

/**
 * Wording for running the check, reading its findings and resolving them. "Ctrl+" is written out
 * before the key placeholder because withMacKeys searches for exactly that text to put ⌘ in its
 * place. actionOneCtrlZUndoes adds no full stop after "action", so the sentence passed in has to
 * bring its own. Figures typed into a text, such as "0,5 mm" and "0,78%", are not formatted by the
 * lookup and must carry the Portuguese decimal comma themselves. changedObjects has two forms,
 * picked by "count": "1 objeto", "4 objetos".
 */
export const preflightPanel = {
  selectLengthObjectsProblemShow: 'Seleciona os {{length}} objetos com este problema e os mostra na tela',
  selectObjectShowCanvas: 'Seleciona este objeto e o mostra na tela',
  actionOneCtrlZUndoes: '{{action}} Um só Ctrl+{{key.undo}} desfaz.',
  resolve: 'Resolver',
  sewDesignSeveralHoopingsHoop: 'Divide a matriz em vários bastidores deste tamanho',
  changeHowDesignLaidOut: 'Muda como a matriz é dividida em bastidores',
  splitAcrossHoopings: 'Dividir em vários bastidores…',
  multiHoop: 'Dividir em vários bastidores…',
  preflightWillSew: 'Verificação prévia: vai bordar bem?',
  howToFix: 'Como corrigir',
  fixEveryIssueResolveCan:
    'Corrige tudo o que o aplicativo consegue corrigir sozinho; o resto fica para você',
  resolving: 'Resolvendo…',
  resolveAll: 'Resolver tudo',
  close: 'Fechar',
  generatingStitchesChecking: 'Gerando os pontos e verificando…',
  resolvingTryingEachFixCopy: 'Resolvendo: cada correção é testada primeiro em uma cópia da matriz…',
  designHasChangedSinceCheck: 'A matriz mudou desde esta verificação.',
  checkAgain: 'Verificar de novo',
  noProblems: 'Nenhum problema encontrado. Esta matriz deve ficar bem bordada.',
  resolveChangedVCtrlZ: 'O que mudou: {{v}}. Ctrl+{{key.undo}} desfaz.',
  theDesign: 'a matriz',
  resolveCouldNotChangeAnything: 'Não foi possível mudar nada aqui',
  stitchesPerMmCoverageCorrected: 'Pontos por mm² de área bordada; sobreposições contam uma vez',
  professionalDesignsMedian078:
    'Pontos com menos de 0,5 mm. Metade das matrizes profissionais tem menos de 0,78%',
  shortStitches: 'Pontos curtos',
  trimsDesignProfessionalMedianUnder:
    'Cortes de linha nesta matriz. Metade das matrizes profissionais tem menos de um por cor',
  colours: 'cores',
  longestSingleStitchDesignClamped:
    'O ponto mais longo da matriz. O Quendle Studio divide tudo o que for mais longo do que uma máquina consegue fazer',
  longestStitch: 'Ponto mais longo',
  stitches: 'pontos',
  changedObjects_one: '{{count}} objeto',
  changedObjects_other: '{{count}} objetos',
}
