/**
 * Words the fields for position, size and rotation, with progress texts for changes made by
 * dragging on the canvas. Positions are measured from the top left corner of the hoop, and size
 * changes start from the left or top edge, so that edge stays put. Rotation has two meanings: for
 * a selection at 30°, turning by 10 gives 40°, while setting the angle to 10 gives 10°.
 */
export const transformPanel = {
  apply: 'Appliquer',
  degreesRotateSelectionClockwiseAbout:
    "De combien de degrés tourner la sélection autour de son centre, dans le sens des aiguilles d'une montre. Appliqué une fois.",
  heightSelectionScalesTopEdge:
    'Hauteur de la sélection (change à partir du bord supérieur ; la densité est conservée, les points sont recréés)',
  leftEdgeSelectionMeasuredHoop:
    "Bord gauche de la sélection, mesuré depuis l'angle supérieur gauche du cadre",
  lengthObjectsBoxWholeSelection: '{{length}} objets. Ils se déplacent et se redimensionnent ensemble.',
  positionObjectSBoundingBox:
    'Position et taille de l’objet, mesurées depuis le coin supérieur gauche du cadre.',
  resizing: 'Redimensionnement sur le plan de travail. {{percent}} % de la taille de départ.',
  resizingFreely:
    'Redimensionnement sur le plan de travail. {{across}} % × {{down}} % de la taille de départ.',
  rotateSelectionManyDegreesAbout:
    "Tourner la sélection d'autant de degrés autour de son centre (peut être annulé)",
  rotatingCanvasV: 'Rotation sur le plan de travail. {{v}}.',
  rotation: 'Rotation',
  selectionSAngleDegreesClockwise:
    "L'angle de la sélection en degrés, dans le sens des aiguilles d'une montre. 0 est horizontal : saisissez 0 et « Appliquer » pour la redresser.",
  setSelectionSAngleValue: 'Donner cet angle à la sélection (peut être annulé)',
  topEdgeSelectionMeasuredHoop:
    "Bord supérieur de la sélection, mesuré depuis l'angle supérieur gauche du cadre",
  widthSelectionScalesLeftEdge:
    'Largeur de la sélection (change à partir du bord gauche ; la densité est conservée, les points sont recréés)',
}

/**
 * Labels for the same fields, with a hint for when nothing is selected. The letters L and H are
 * quoted in other texts, here and in the sewn size hint, so they must change together.
 */
export const transformPanelInactive = {
  apply: 'Appliquer',
  heightSelection: 'Hauteur de la sélection',
  leftEdgeSelection: 'Bord gauche de la sélection',
  lockAspectRatio: 'Proportions fixes',
  widthLetter: 'L',
  heightLetter: 'H',
  rotateBy: 'Rotation',
  topEdgeSelection: 'Bord supérieur de la sélection',
  wHScaleTogether: 'L et H changent ensemble',
  widthSelection: 'Largeur de la sélection',
  selectObject: 'Sélectionnez un objet pour régler ici sa position, sa taille et sa rotation.',
}

/**
 * The first two texts stand in place of a size that is not known yet. The hint explains why the
 * sewn size can exceed L and H.
 */
export const sewnSizeRow = {
  afterTheDrop: 'au relâchement',
  measuring: 'mesure…',
  sewn: 'Une fois brodé',
  sizeStitchesWillSewAs:
    'La taille une fois brodé, telle que la mesure le fichier machine (les bords peuvent dépasser L et H)',
}

/**
 * The label follows a colon, which spares the sentence an article that would have to agree with
 * it.
 */
export const sliderField = {
  labelValue: 'Valeur : {{label}}',
  titleTypeValueEnterApplies: "{{title}}. Saisissez une valeur ; Entrée l'applique",
  typeValueEnterApplies: "Saisissez une valeur ; Entrée l'applique",
  valuesDiffer:
    'Les objets sélectionnés ont des valeurs différentes. Celle que vous indiquez vaut pour tous.',
}
