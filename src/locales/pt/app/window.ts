export const app = {
  learningGuides: 'Guias de aprendizado',
  openTitleGuideYourBrowser: 'Abrir o guia “{{title}}” no navegador?',
  openLearningGuidesYourBrowser: 'Abrir os guias de aprendizado no navegador?',
  pageOpensQuendlestudioComApp: 'A página abre no site do Quendle Studio. O aplicativo continua aberto.',
  openGuide: 'Abrir guia',
  stayHere: 'Ficar aqui',
  noFontCouldFoundSew:
    'Nenhuma fonte foi encontrada para costurar esta palavra. Escolha uma no painel Texto.',
  wordCouldNotSewnV: 'Não foi possível costurar a palavra: {{v}}',
  placedToFixedMmSmallestClean:
    'Colocada com {{toFixed}} mm. O menor tamanho que costura bem é {{v}} mm, então pode não ficar bem costurada.',
  placedToFixedMm: 'Colocada com {{toFixed}} mm, o menor tamanho que costura bem.',
  pickedSourceObjectGonePick: 'O objeto de onde você pegou o estilo não existe mais. Escolha outro.',
  paintStyle: 'Copiar estilo',
  hoopCouldNotSet: 'Não foi possível mudar o bastidor. Tente de novo.',
  monogramCouldNotPutInto: 'Não foi possível colocar o monograma no design. Tente de novo.',
  noFontCouldFoundLettering: 'Nenhuma fonte foi encontrada para estas letras. Escolha uma no painel Texto.',
  letteringCouldNotFollowLine: 'As letras não puderam seguir a linha: {{v}}',
  solid: 'Cor lisa',
  solidPreviewColourRegionsAs: 'Cor lisa: as áreas de cor como foram desenhadas',
  stitch: 'Pontos',
  stitchPreviewEveryStitchUnderlay: 'Pontos: cada ponto, com os da base',
  realistic: 'Realista',
  realisticPreviewThreadRenderingFabric: 'Realista: fio sobre tecido',
  capturingLabelView: 'Capturando a visualização “{{label}}”…',
  stitchGenerationTimedOutTry: 'Os pontos demoraram demais. Espere o design ter os pontos e tente de novo.',
  buildingPDF: 'Criando o PDF…',
  untitledDesign: 'Design sem título',
  widthHeightMm: '{{width}} × {{height}} mm',
  saving: 'Salvando…',
  pdfExportFailed: 'Não foi possível gravar o PDF. Escolha outra pasta e tente de novo.',
  canvasNotReady: 'A tela ainda não está pronta. Tente de novo em um instante.',
  stitchGenerationTimedOut:
    'Os pontos demoraram demais, então nenhuma imagem foi feita. Espere o design ter os pontos e tente de novo.',
  canvasCaptureFailed: 'Não foi possível fazer a imagem da tela. Tente de novo.',
  pngWriteFailed: 'Não foi possível gravar a imagem PNG. Escolha outra pasta e tente de novo.',
  closeOthers: 'Fechar as outras',
  closeAll: 'Fechar todas',
  rename: 'Renomear',
  duplicateNewTab: 'Duplicar em uma nova aba',
  mergeDesignsIntoOne: 'Mesclar designs…',
  blankDesign: 'Design em branco',
  layoutCouldNotPutInto: 'Não foi possível colocar o layout de bastidor no design. Tente de novo.',
  sewnVFrameNowArea: 'Costurado em {{v}}. O bastidor do design agora é a área total coberta.',
  laidOutVDigitizeInto: 'Dividido em {{v}}. Desenhe o design nessa área.',
  layoutCouldNotTakenOff: 'Não foi possível remover o layout de bastidor. Tente de novo.',
  sewnOneHoopAgainFrame: 'Costurado de novo em um só bastidor, o mesmo de antes.',
  editStitchesFailed: 'Não foi possível abrir os pontos para edição.',
  rebuildDesignFailed: 'Não foi possível reconstruir o design a partir deste arquivo.',
  notDone: 'Não foi feito',
  canvas: 'Tela',
  lettering: 'Letras',
  placement: 'Posicionamento',
  resizedSmall: 'Letras muito pequenas',
  vCouldNotRunError: 'Não foi possível executar “{{v}}”: {{error}}',
  theImportScreen: 'a tela de importação',
  exportDesignScreen: 'a tela “Exportar design”',
  exportAsSetScreen: 'a tela “Exportar como conjunto”',
  designInfoPDFScreen: 'a tela do PDF com as informações do design',
  rebuildDesignSCheck: 'a comparação do design reconstruído',
  embroideryFileSQuestion: 'a pergunta sobre o arquivo de bordado',
  theUngroupQuestion: 'a pergunta sobre desagrupar',
  multiHoopScreen: 'a tela do Multi-Hoop',
  theMonogramScreen: 'a tela do monograma',
  photoStitchScreen: 'a tela do Photo Stitch',
}

export const undrawn = {
  window: 'O Quendle Studio não conseguiu desenhar a janela',
  designsSafe:
    'Seus designs estão a salvo, com todas as mudanças que você fez. Recarregue a janela para continuar com eles.',
  canvas: 'Não foi possível desenhar a tela ({{cause}}). Ela volta na sua próxima edição. Ou tecle Ctrl+Z.',
}

export const loadedLater = {
  loading: 'Carregando…',
  couldNotLoad: 'Não foi possível carregar',
  designsAreSafe:
    'Seus designs estão a salvo. Tente de novo; se não adiantar, recarregue a janela para continuar com eles.',
  tryAgain: 'Tentar de novo',
  reloadWindow: 'Recarregar a janela',
}

export const engineNotice = {
  stopped: 'O mecanismo de costura parou.',
  designsSafe: 'Seus designs estão a salvo, mas nenhum ponto novo é gerado até ele voltar a funcionar.',
  restart: 'Reiniciar o mecanismo',
  restarting: 'Reiniciando…',
}

export const lateEditNotice = {
  title: 'Uma alteração ainda está em andamento.',
  goOn: 'O que você fizer enquanto isso virá na ordem.',
}

export const lateLettersNotice = {
  title: 'As letras esperam pelo mecanismo de costura.',
  goOn: 'Ele ainda está ocupado com outra tarefa. Enquanto isso, você pode continuar.',
}

export const openingNotice = {
  title: 'Abrindo “{{file}}”…',
  ordering: 'Ordenando “{{file}}” para bordar…',
}

export const unwrittenNotice = {
  recoveryCopies: 'O trabalho não salvo não está protegido.',
  recoveryCopiesReason:
    '{{reason}} Não é possível gravar cópias de recuperação: salve você mesmo os designs.',
  settings: 'Não é possível salvar suas configurações.',
  settingsReason: '{{reason}} Elas valem até você fechar o aplicativo.',
}

export const newProjectModal = {
  newDesign: 'Novo design',
  startNewDesignNewTab: 'Comece um novo design em uma nova aba.',
}

export const newProjectGroups = {
  createHeading: 'Criar',
  blankLabel: 'Design em branco',
  blankBlurb: 'Um bastidor vazio para desenhar, escrever e colocar formas.',
  monogramLabel: 'Monograma',
  monogramBlurb: 'Iniciais ou um nome em uma composição pronta.',
  fromFileHeading: 'A partir de um arquivo',
  imageLabel: 'Digitalizar uma imagem',
  imageBlurb: 'As cores de uma imagem viram objetos para costurar.',
  photoStitchLabel: 'Photo Stitch',
  photoStitchBlurb: 'Uma foto costurada em fileiras de fios misturados.',
  traceLabel: 'Imagem direto na tela',
  traceBlurb: 'Coloque uma imagem na tela e desenhe à mão por cima dela.',
  svgLabel: 'Arte SVG',
  svgBlurb: 'As áreas de um desenho vetorial viram objetos para costurar.',
  stitchFileLabel: 'Arquivo de bordado',
  stitchFileBlurb: 'Veja, edite ou reconstrua um arquivo feito para uma máquina.',
  templateLabel: 'Modelo',
  templateBlurb: 'Comece com um design que você salvou para usar de novo.',
}

export const importChooserModal = {
  import: 'Importar',
  addCurrentDesign: 'Adicione ao design atual.',
}

export const importChoices = {
  imageDirectLabel: 'Imagem direto na tela',
  imageDirectBlurb: 'Coloque uma imagem na tela e desenhe à mão por cima dela.',
  photoStitchLabel: 'Photo Stitch',
  photoStitchBlurb: 'Uma foto costurada em fileiras de fios misturados.',
  svgLabel: 'Arte SVG',
  svgBlurb: 'As áreas de um desenho vetorial viram objetos para costurar.',
  stitchFileLabel: 'Arquivo de bordado',
  stitchFileBlurb: 'Veja, edite ou reconstrua um arquivo feito para uma máquina.',
  templateLabel: 'Modelo',
  templateBlurb: 'Adicione os objetos de um design que você salvou para usar de novo.',
  monogramLabel: 'Monograma',
  monogramBlurb: 'Iniciais ou um nome em uma composição pronta.',
}

export const stitchFileChoiceModal = {
  stitches_one: '{{count, number}} ponto',
  stitches_other: '{{count, number}} pontos',
  colours_one: '{{count}} cor',
  colours_other: '{{count}} cores',
  size: '{{width}}×{{height}} mm',
  escIsView: 'Esc ou um clique fora é o mesmo que “Ver design”.',
  bringAsEditableStitchObjects: 'Traga-o como objetos de pontos editáveis.',
  editStitches: 'Editar pontos',
  everyStitchKeptExactlyAs:
    'Cada ponto é mantido exatamente como foi importado, então um design sem mudanças é exportado igual, ponto por ponto. Ideal para mudar cores, reordenar, excluir objetos e pequenas mudanças de tamanho (cerca de ±10%).',
  lookPlayStitchesBack: 'Veja o design e simule os pontos.',
  nothingAddedYourDocumentYou:
    'Nada é adicionado ao seu design. Depois, você ainda pode escolher uma das outras duas opções na barra ao pé da tela.',
  rebuildDesign: 'Reconstruir design',
  reconstructAsNativeShapesReal: 'Reconstrua-o como formas próprias, com atributos de costura de verdade.',
  renditionNotCopyYouGet:
    'Uma interpretação, não uma cópia. Antes de aceitar, você a compara com o original. Ideal para grandes mudanças de tamanho e edição completa: os pontos são gerados de novo em qualquer tamanho, com a densidade certa.',
  truncated: 'incompleto',
  viewDesign: 'Ver design',
  whatWouldYouLikeDo: 'O que você quer fazer com este design?',
  whatWouldYouLikeDo2: 'O que você quer fazer com ele?',
}

export const stitchFileBar = {
  viewing: 'Vendo {{fileName}}',
  standInColours: 'O arquivo não guarda as cores dos fios; estas servem só para distingui-los.',
}

export const toolPanel = {
  fillType: 'Interior',
  noSelection: 'Sem seleção',
  noSelection2: 'sem seleção',
  properties: 'Propriedades',
  wholeDesign: 'Arquivo e biblioteca',
  shapeAttributes: 'Atributos da forma',
  transform: 'Transformar',
  nSelected: '{{n}} selecionados',
  nObjects: '{{n}} objetos',
}

export const toolPanelFileRow = {
  designNotes: 'Notas do design',
  designNotesSavedQndl: 'Notas do design (salvas no .qndl)',
  exportAsOneEmbroideryFile: 'Exportar como…: um arquivo de bordado (Ctrl+E)',
  exportDesignInfoPDFPrintable: 'Exportar informações do design em PDF: uma ficha para imprimir',
  exportDesignQndlSeveralFormats: 'Exportar design…: .qndl e vários formatos de uma vez',
  exportPNGCanvasScreenshot: 'Exportar PNG: uma captura da tela',
  saveAsCtrlShiftS: 'Salvar como… (Ctrl+Shift+S)',
  saveCtrlS: 'Salvar (Ctrl+S)',
  switchVAllThemesApp: 'Mudar para “{{v}}” (todos os temas: Configurações do aplicativo › Aparência)',
}

export const toolPanelLibraryRow = {
  convert: 'Converter',
  import: 'Importar',
  library: 'Biblioteca',
}

export const statusBar = {
  scrollZoomSpaceDragMiddle: 'Roda: zoom · espaço ou botão do meio + arrastar, ou setas: mover a tela',
  twoFingerScrollPanPinch: 'Dois dedos: mover a tela · pinça: zoom · também espaço + arrastar, ou setas',
}

export const formatBytes = {
  vB: '{{v}} B',
  vKB: '{{v}} KB',
  vMB: '{{v}} MB',
}
