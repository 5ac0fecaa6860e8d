/**
 * Gives the Spanish text for moving, resizing and turning a selection by numbers, along with the
 * sewn size and the slider hints. Positions are explained as measured from the top left corner of
 * the hoop, and resizing as keeping the left or top edge in place. Two kinds of rotation must stay
 * distinct: one turns by an amount, the other sets the final angle. For a selection at 30°,
 * entering 15 gives 45° in the first case and 15° in the second. While dragging, a proportional
 * resize reports one percentage and a free one reports two, such as 120 % × 80 %.
 */
export const transformPanel = {
  apply: 'Aplicar',
  degreesRotateSelectionClockwiseAbout:
    'Grados que gira la selección a la derecha, alrededor de su propio centro. Se aplica una vez.',
  heightSelectionScalesTopEdge:
    'Altura de la selección (cambia desde el borde superior; la densidad se conserva al generar de nuevo las puntadas)',
  leftEdgeSelectionMeasuredHoop:
    'Borde izquierdo de la selección, medido desde la esquina superior izquierda del bastidor',
  lengthObjectsBoxWholeSelection: '{{length}} objetos. Se mueven y cambian de tamaño a la vez.',
  positionObjectSBoundingBox: 'Posición del objeto, medida desde la esquina superior izquierda del bastidor.',
  resizing: 'Cambiando el tamaño en el lienzo. {{percent}} % del que tenía.',
  resizingFreely: 'Cambiando el tamaño en el lienzo. {{across}} % × {{down}} % del que tenía.',
  rotateSelectionManyDegreesAbout:
    'Gira la selección estos grados alrededor de su propio centro (se puede deshacer)',
  rotatingCanvasV: 'Girando en el lienzo. {{v}}.',
  rotation: 'Rotación',
  selectionSAngleDegreesClockwise:
    'El ángulo de la selección en grados, hacia la derecha. 0 es horizontal: escribe 0 y pulsa «Aplicar» para enderezarla.',
  setSelectionSAngleValue: 'Da este ángulo a la selección (se puede deshacer)',
  topEdgeSelectionMeasuredHoop:
    'Borde superior de la selección, medido desde la esquina superior izquierda del bastidor',
  widthSelectionScalesLeftEdge:
    'Ancho de la selección (cambia desde el borde izquierdo; la densidad se conserva al generar de nuevo las puntadas)',
}

/**
 * Ancho and Altura share their first letter, so the short field captions need two letters, «An»
 * and «Al», to be told apart. The field names here leave out the reference point that
 * transformPanel explains. lockAspectRatio is the short caption, and wHScaleTogether spells out
 * its effect.
 */
export const transformPanelInactive = {
  apply: 'Aplicar',
  heightSelection: 'Altura de la selección',
  leftEdgeSelection: 'Borde izquierdo de la selección',
  lockAspectRatio: 'Proporcional',
  widthLetter: 'An',
  heightLetter: 'Al',
  rotateBy: 'Girar',
  topEdgeSelection: 'Borde superior de la selección',
  wHScaleTogether: 'El ancho y la altura cambian a la vez',
  widthSelection: 'Ancho de la selección',
  selectObject: 'Selecciona un objeto para ajustar aquí su posición, su tamaño y su rotación.',
}

/**
 * The sewn size can exceed the width and height fields because border stitches may reach past the
 * shape, and the hint says so to explain why the numbers differ. «al soltar» and «midiendo…» start
 * in lower case because they stand where the measurement would be, not as labels of their own.
 */
export const sewnSizeRow = {
  afterTheDrop: 'al soltar',
  measuring: 'midiendo…',
  sewn: 'Tamaño bordado',
  sizeStitchesWillSewAs:
    'El tamaño con el que se bordarán las puntadas, como lo mide el archivo de máquina (los bordes pueden sobrepasar el ancho y la altura)',
}

/**
 * titleTypeValueEnterApplies is typeValueEnterApplies with a title in front: the title «Densidad»
 * gives «Densidad. Escribe un valor; Intro lo aplica». Reword both together. valuesDiffer warns
 * that a value entered for a mixed selection replaces the differing ones on all the selected
 * objects.
 */
export const sliderField = {
  labelValue: 'Valor: {{label}}',
  titleTypeValueEnterApplies: '{{title}}. Escribe un valor; Intro lo aplica',
  typeValueEnterApplies: 'Escribe un valor; Intro lo aplica',
  valuesDiffer: 'Los objetos seleccionados tienen valores distintos. El que pongas valdrá para todos.',
}
