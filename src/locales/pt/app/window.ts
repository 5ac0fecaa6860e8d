/**
 * Words the main window: messages and view names, failure and progress notices, the dialogs for
 * starting or importing a design, the tool panel and the status bar. The exports are plain lookup
 * tables, linked only by shared wording, so a label quoted in one sentence must match the entry it
 * names. The window and question names near the end of the first table are lower-case noun phrases
 * with their article, so they fit inside another sentence; a capital or full stop would break
 * that.
 */
export const app = {
  learningGuides: 'Guias de aprendizado',
  openTitleGuideYourBrowser: 'Abrir o guia “{{title}}” no navegador?',
  openLearningGuidesYourBrowser: 'Abrir os guias de aprendizado no navegador?',
  pageOpensQuendlestudioComApp: 'A página abre no site do Quendle Studio. O aplicativo continua aberto.',
  openGuide: 'Abrir guia',
  stayHere: 'Ficar aqui',
  noFontCouldFoundSew: 'Nenhuma fonte foi encontrada para bordar esta palavra. Escolha uma no painel Texto.',
  wordCouldNotSewnV: 'Não foi possível bordar a palavra: {{v}}',
  placedToFixedMmSmallestClean:
    'Colocada com {{toFixed}} mm. O menor tamanho que fica bem bordado é {{v}} mm, então o resultado pode não ser bom.',
  placedToFixedMm: 'Colocada com {{toFixed}} mm, o menor tamanho que fica bem bordado.',
  pickedSourceObjectGonePick: 'O objeto de onde você pegou o estilo não existe mais. Escolha outro.',
  paintStyle: 'Copiar estilo',
  hoopCouldNotSet: 'Não foi possível mudar o bastidor. Tente de novo.',
  monogramCouldNotPutInto: 'Não foi possível colocar o monograma na matriz. Tente de novo.',
  noFontCouldFoundLettering: 'Nenhuma fonte foi encontrada para estas letras. Escolha uma no painel Texto.',
  letteringCouldNotFollowLine: 'As letras não puderam seguir a linha: {{v}}',
  solid: 'Cor lisa',
  solidPreviewColourRegionsAs: 'Cor lisa: as áreas de cor como foram desenhadas',
  stitch: 'Pontos',
  stitchPreviewEveryStitchUnderlay: 'Pontos: cada ponto, inclusive os da base',
  realistic: 'Realista',
  realisticPreviewThreadRenderingFabric: 'Realista: linha sobre tecido',
  capturingLabelView: 'Capturando a visualização “{{label}}”…',
  stitchGenerationTimedOutTry: 'Os pontos demoraram demais. Espere a matriz ter os pontos e tente de novo.',
  buildingPDF: 'Criando o PDF…',
  untitledDesign: 'Matriz sem título',
  widthHeightMm: '{{width}} × {{height}} mm',
  saving: 'Salvando…',
  pdfExportFailed: 'Não foi possível gravar o PDF. Escolha outra pasta e tente de novo.',
  canvasNotReady: 'A tela ainda não está pronta. Tente de novo em um instante.',
  stitchGenerationTimedOut:
    'Os pontos demoraram demais, então nenhuma imagem foi feita. Espere a matriz ter os pontos e tente de novo.',
  canvasCaptureFailed: 'Não foi possível fazer a imagem da tela. Tente de novo.',
  pngWriteFailed: 'Não foi possível gravar a imagem PNG. Escolha outra pasta e tente de novo.',
  closeOthers: 'Fechar as outras',
  closeAll: 'Fechar todas',
  rename: 'Renomear',
  duplicateNewTab: 'Duplicar em uma nova aba',
  mergeDesignsIntoOne: 'Mesclar matrizes…',
  blankDesign: 'Matriz em branco',
  layoutCouldNotPutInto: 'Não foi possível colocar a divisão em bastidores na matriz. Tente de novo.',
  sewnVFrameNowArea: 'A matriz é bordada em {{v}}. O bastidor dela agora é a área total coberta.',
  laidOutVDigitizeInto: 'Dividido em {{v}}. Desenhe a matriz nessa área.',
  layoutCouldNotTakenOff: 'Não foi possível remover a divisão em bastidores. Tente de novo.',
  sewnOneHoopAgainFrame: 'A matriz volta a ser bordada em um só bastidor, o mesmo de antes.',
  editStitchesFailed: 'Não foi possível abrir os pontos para edição.',
  rebuildDesignFailed: 'Não foi possível reconstruir a matriz a partir deste arquivo.',
  notDone: 'Não foi feito',
  canvas: 'Tela',
  lettering: 'Letras',
  placement: 'Posicionamento',
  resizedSmall: 'Ficaram muito pequenas',
  vCouldNotRunError: 'Não foi possível executar “{{v}}”: {{error}}',
  theImportScreen: 'a janela de importação',
  exportDesignScreen: 'a janela “Exportar matriz”',
  exportAsSetScreen: 'a janela “Exportar em vários tamanhos”',
  designInfoPDFScreen: 'a janela do PDF com as informações da matriz',
  rebuildDesignSCheck: 'a comparação da matriz reconstruída',
  embroideryFileSQuestion: 'a pergunta sobre o arquivo de bordado',
  theUngroupQuestion: 'a pergunta sobre desagrupar',
  multiHoopScreen: 'a janela “Dividir em vários bastidores”',
  theMonogramScreen: 'a janela do monograma',
  photoStitchScreen: 'a janela do bordado fotográfico',
}

/**
 * cause sits in brackets inside a sentence, so it should be a fragment without a full stop.
 * “Ctrl+” is fixed and key.undo supplies only the letter: “Z” gives “Ctrl+Z”, while passing the
 * whole shortcut would double the modifier.
 */
export const undrawn = {
  window: 'O Quendle Studio não conseguiu desenhar a janela',
  designsSafe:
    'Suas matrizes estão a salvo, com todas as mudanças que você fez. Recarregue a janela para continuar com elas.',
  canvas:
    'Não foi possível desenhar a tela ({{cause}}). Ela volta na sua próxima edição. Ou tecle Ctrl+{{key.undo}}.',
}

/**
 * designsAreSafe gives the order of recovery, retry first and then reload, matching tryAgain and
 * reloadWindow. Keep the verbs aligned with those two labels.
 */
export const loadedLater = {
  loading: 'Carregando…',
  couldNotLoad: 'Não foi possível carregar',
  designsAreSafe:
    'Suas matrizes estão a salvo. Tente de novo; se não adiantar, recarregue a janela para continuar com elas.',
  tryAgain: 'Tentar de novo',
  reloadWindow: 'Recarregar a janela',
}

/**
 * designsSafe says two things that belong together: existing designs are kept, but no new stitches
 * appear until the generator runs again. Without the second half, a user could not tell why edits
 * yield no stitches.
 */
export const engineNotice = {
  stopped: 'O gerador de pontos parou.',
  designsSafe: 'Suas matrizes estão a salvo, mas nenhum ponto novo é gerado até ele voltar a funcionar.',
  restart: 'Reiniciar o gerador',
  restarting: 'Reiniciando…',
}

/**
 * goOn promises that edits made meanwhile are applied later, so it fits only where they are queued
 * rather than dropped.
 */
export const lateEditNotice = {
  title: 'Uma alteração ainda está em andamento.',
  goOn: 'O que você fizer enquanto isso será aplicado depois.',
}

/**
 * Both texts already put quotes round the file slot, so pass the bare name.
 */
export const openingNotice = {
  title: 'Abrindo “{{file}}”…',
  ordering: 'Ordenando “{{file}}” para bordar…',
}

/**
 * reason is a complete sentence with its own capital and full stop, since only a space separates
 * it from the fixed text. With “Disco cheio.” settingsReason reads “Disco cheio. Elas valem até
 * você fechar o aplicativo.” There “Elas” refers back to the settings named in the settings text,
 * so the two need to appear together.
 */
export const unwrittenNotice = {
  recoveryCopies: 'O trabalho não salvo não está protegido.',
  recoveryCopiesReason:
    '{{reason}} Não é possível gravar cópias de recuperação: não deixe de salvar as matrizes.',
  settings: 'Não é possível salvar suas configurações.',
  settingsReason: '{{reason}} Elas valem até você fechar o aplicativo.',
}

export const newProjectModal = {
  newDesign: 'Nova matriz',
  startNewDesignNewTab: 'Comece uma nova matriz em uma nova aba.',
}

/**
 * traceLabel and traceBlurb carry the same words as imageDirectLabel and imageDirectBlurb in
 * importChoices, and the photo, SVG and monogram texts are repeated there too. Nothing ties the
 * copies together, so a rewording has to be made in both places.
 */
export const newProjectGroups = {
  createHeading: 'Criar',
  blankLabel: 'Matriz em branco',
  blankBlurb: 'Um bastidor vazio para desenhar, escrever e colocar formas.',
  monogramLabel: 'Monograma',
  monogramBlurb: 'Iniciais ou um nome em uma composição pronta.',
  fromFileHeading: 'A partir de um arquivo',
  imageLabel: 'Digitalizar uma imagem',
  imageBlurb: 'As cores de uma imagem viram objetos para bordar.',
  photoStitchLabel: 'Bordado fotográfico',
  photoStitchBlurb: 'Uma foto bordada em fileiras de cores misturadas.',
  traceLabel: 'Imagem direto na tela',
  traceBlurb: 'Coloque uma imagem na tela e desenhe à mão por cima dela.',
  svgLabel: 'Arte SVG',
  svgBlurb: 'As áreas de um desenho vetorial viram objetos para bordar.',
  stitchFileLabel: 'Arquivo de bordado',
  stitchFileBlurb: 'Abra um arquivo de máquina para ver ou mudar.',
  templateLabel: 'Modelo',
  templateBlurb: 'Comece com uma matriz que você salvou para usar de novo.',
}

export const importChooserModal = {
  import: 'Importar',
  addCurrentDesign: 'Adicione à matriz atual.',
}

/**
 * The stitch file and template blurbs say “Adicione” because the result joins the current design,
 * where newProjectGroups says “Abra” and “Comece”. Copying those blurbs across would promise a new
 * design instead.
 */
export const importChoices = {
  imageDirectLabel: 'Imagem direto na tela',
  imageDirectBlurb: 'Coloque uma imagem na tela e desenhe à mão por cima dela.',
  photoStitchLabel: 'Bordado fotográfico',
  photoStitchBlurb: 'Uma foto bordada em fileiras de cores misturadas.',
  svgLabel: 'Arte SVG',
  svgBlurb: 'As áreas de um desenho vetorial viram objetos para bordar.',
  stitchFileLabel: 'Arquivo de bordado',
  stitchFileBlurb: 'Adicione um arquivo feito para uma máquina.',
  templateLabel: 'Modelo',
  templateBlurb: 'Adicione os objetos de uma matriz que você salvou para usar de novo.',
  monogramLabel: 'Monograma',
  monogramBlurb: 'Iniciais ou um nome em uma composição pronta.',
}

/**
 * count both selects the plural form and is printed. The number format groups digits by locale, so
 * 12500 stitches reads “12.500 pontos”, while colours print the bare count. escIsView quotes “Ver
 * matriz”, the text of viewDesign; renaming only one leaves the hint naming a choice the user
 * cannot find. whatWouldYouLikeDo and whatWouldYouLikeDo2 hold the same question, so edit both.
 */
export const stitchFileChoiceModal = {
  stitches_one: '{{count, number}} ponto',
  stitches_other: '{{count, number}} pontos',
  colours_one: '{{count}} cor',
  colours_other: '{{count}} cores',
  size: '{{width}}×{{height}} mm',
  escIsView: 'Esc ou um clique fora é o mesmo que “Ver matriz”.',
  bringAsEditableStitchObjects: 'Traga os pontos como estão, para editá-los.',
  editStitches: 'Editar pontos',
  everyStitchKeptExactlyAs:
    'Cada ponto é mantido exatamente como foi importado, então uma matriz sem mudanças é exportada igual, ponto por ponto. Ideal para mudar cores, reordenar, excluir objetos e pequenas mudanças de tamanho (cerca de ±10%).',
  lookPlayStitchesBack: 'Veja a matriz e simule os pontos.',
  nothingAddedYourDocumentYou:
    'Nada é adicionado à sua matriz. Depois, você ainda pode escolher uma das outras duas opções na barra embaixo da tela.',
  rebuildDesign: 'Reconstruir matriz',
  reconstructAsNativeShapesReal:
    'Transforme-a em formas do Quendle Studio, com todas as configurações de bordado.',
  renditionNotCopyYouGet:
    'O resultado é parecido, não idêntico. Antes de aceitar, você a compara com o original. Ideal para grandes mudanças de tamanho e edição completa: os pontos são gerados de novo em qualquer tamanho, com a densidade certa.',
  truncated: 'incompleto',
  viewDesign: 'Ver matriz',
  whatWouldYouLikeDo: 'O que você quer fazer com esta matriz?',
  whatWouldYouLikeDo2: 'O que você quer fazer com esta matriz?',
}

/**
 * standInColours states that the file stores no thread colours, so it would mislead beside a file
 * that does carry them.
 */
export const stitchFileBar = {
  viewing: 'Vendo {{fileName}}',
  standInColours: 'O arquivo não guarda as cores das linhas; estas servem só para distingui-las.',
}

/**
 * noSelection and noSelection2 differ only in the case of the first letter, so one can open a line
 * and the other can follow other text. nSelected and nObjects take n rather than count and have a
 * single plural wording, so they suit values of 2 or more.
 */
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

/**
 * Shortcut letters come from the key slots while Ctrl and Shift are fixed text: with “S” as
 * key.save, saveCtrlS reads “Salvar (Ctrl+S)”.
 */
export const toolPanelFileRow = {
  designNotes: 'Notas da matriz',
  designNotesSavedQndl: 'Notas da matriz (salvas no .qndl)',
  exportAsOneEmbroideryFile: 'Exportar como…: um arquivo de bordado (Ctrl+{{key.export}})',
  exportDesignInfoPDFPrintable: 'Exportar informações da matriz em PDF: uma ficha para imprimir',
  exportDesignQndlSeveralFormats: 'Exportar matriz…: .qndl e vários formatos de uma vez',
  exportPNGCanvasScreenshot: 'Exportar PNG: uma imagem da tela',
  saveAsCtrlShiftS: 'Salvar como… (Ctrl+Shift+{{key.save}})',
  saveCtrlS: 'Salvar (Ctrl+{{key.save}})',
  switchVAllThemesApp: 'Mudar para “{{v}}” (todos os temas: Configurações do aplicativo › Aparência)',
}

export const toolPanelLibraryRow = {
  convert: 'Converter',
  import: 'Importar',
  library: 'Biblioteca',
}

/**
 * The last two texts describe the same zooming and panning, one for a wheel mouse and one for
 * two-finger gestures, so a change to canvas navigation may touch both.
 */
export const statusBar = {
  cornerKeepsProportions: 'Shift mantém as proporções',
  scrollZoomSpaceDragMiddle: 'Roda: zoom · espaço ou botão do meio + arrastar: mover a tela',
  twoFingerScrollPanPinch: 'Dois dedos: mover a tela · pinça: zoom · também espaço + arrastar',
}

/**
 * These texts only append a unit, so scaling and rounding come first: at 1024 bytes per KB, 1536
 * bytes has to arrive as 1.5 for vKB.
 */
export const formatBytes = {
  vB: '{{v}} B',
  vKB: '{{v}} KB',
  vMB: '{{v}} MB',
}
