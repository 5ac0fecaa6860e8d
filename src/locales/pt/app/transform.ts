/**
 * Words the controls for position, size and rotation, the sewn size readout and a value slider.
 * The sentences state geometry: positions count from the hoop's top left corner, resizing starts
 * at the left and top edges, and rotation is clockwise about the selection's own centre. If that
 * behaviour changes, the text must follow. The angle hint quotes “Aplicar”, the text of apply.
 * Percentages compare with the earlier size, so 20 mm pulled to 30 mm reads 150%.
 */
export const transformPanel = {
  apply: 'Aplicar',
  degreesRotateSelectionClockwiseAbout:
    'Quantos graus girar a seleção para a direita, em torno do próprio centro. Aplicado uma vez.',
  heightSelectionScalesTopEdge:
    'Altura da seleção (muda a partir da borda superior; a densidade é mantida quando os pontos são gerados de novo)',
  leftEdgeSelectionMeasuredHoop:
    'Borda esquerda da seleção, medida a partir do canto superior esquerdo do bastidor',
  lengthObjectsBoxWholeSelection: '{{length}} objetos. Eles se movem e mudam de tamanho juntos.',
  positionObjectSBoundingBox: 'Posição do objeto, medida a partir do canto superior esquerdo do bastidor.',
  resizing: 'Redimensionando na tela. {{percent}}% do tamanho que tinha.',
  resizingFreely: 'Redimensionando na tela. {{across}}% × {{down}}% do tamanho que tinha.',
  rotateSelectionManyDegreesAbout: 'Gira a seleção estes graus em torno do próprio centro (dá para desfazer)',
  rotatingCanvasV: 'Girando na tela. {{v}}.',
  rotation: 'Rotação',
  selectionSAngleDegreesClockwise:
    'O ângulo da seleção em graus, para a direita. 0 é horizontal: digite 0 e clique em “Aplicar” para endireitá-la.',
  setSelectionSAngleValue: 'Dá este ângulo à seleção (dá para desfazer)',
  topEdgeSelectionMeasuredHoop:
    'Borda superior da seleção, medida a partir do canto superior esquerdo do bastidor',
  widthSelectionScalesLeftEdge:
    'Largura da seleção (muda a partir da borda esquerda; a densidade é mantida quando os pontos são gerados de novo)',
}

/**
 * L and A are the initials of “Largura” and “Altura”, so they do not match the English key names.
 */
export const transformPanelInactive = {
  apply: 'Aplicar',
  heightSelection: 'Altura da seleção',
  leftEdgeSelection: 'Borda esquerda da seleção',
  lockAspectRatio: 'Proporcional',
  widthLetter: 'L',
  heightLetter: 'A',
  rotateBy: 'Girar',
  topEdgeSelection: 'Borda superior da seleção',
  wHScaleTogether: 'A largura e a altura mudam juntas',
  widthSelection: 'Largura da seleção',
  selectObject: 'Selecione um objeto para definir aqui a posição, o tamanho e a rotação.',
}

/**
 * The long text explains why this size can exceed the entered width and height: borders may reach
 * past them.
 */
export const sewnSizeRow = {
  afterTheDrop: 'ao soltar',
  measuring: 'medindo…',
  sewn: 'Tamanho bordado',
  sizeStitchesWillSewAs:
    'O tamanho em que os pontos serão bordados, como o arquivo de máquina o mede (as bordas podem passar da largura e da altura)',
}

/**
 * A full stop follows the title slot, so a title passed in should not end with its own.
 */
export const sliderField = {
  labelValue: 'Valor: {{label}}',
  titleTypeValueEnterApplies: '{{title}}. Digite um valor; Enter aplica',
  typeValueEnterApplies: 'Digite um valor; Enter aplica',
  valuesDiffer: 'Os objetos selecionados têm valores diferentes. O que você definir vale para todos.',
}
