/**
 * Spanish wording for the controls that show and edit how an embroidery object is sewn, held as
 * plain constant objects with no logic. The calling code looks a string up by key and supplies the
 * values for its {{...}} slots, so renaming a key or slot here breaks the lookup or leaves the
 * slot unfilled. Keys ending in _one and _other are two forms of one message, chosen by {{count}}.
 * Words inside « » quote labels the user sees on screen, and many are defined here: «Cobertura» is
 * cover, «Dirección» is direction. Changing such a label means changing the sentences that quote
 * it.
 */
export const sewAttributePanel = {
  add2ndRail: '2.º lado',
  addMoveRemoveObjectS: 'Añade, mueve o quita las líneas de dirección de este objeto en el lienzo ({{keys}})',
  appliqu: 'Aplique',
  appliqueSwitch: 'Tela en vez de relleno',
  appliquFabricSColourRealistic:
    'El color de la tela del aplique en la vista «Realista» (solo se muestra: no se borda)',
  appliquSequenceOverridesRegionFill: 'Un aplique no usa la puntada elegida en «Puntada». Se borda así:',
  auto: 'Auto',
  auto2: '(auto)',
  blendIntoSecondColourCopy:
    'Mezclar con un segundo color: pone encima una copia con el degradado al revés, para que un color se vaya mientras aparece el otro. La copia queda seleccionada; dale el segundo color.',
  bodyNotSewn: 'Sin bordar. Elige arriba un tipo de relleno para bordarlo.',
  borderColour: 'Borde',
  borderCorners: 'Esquinas del borde',
  borderObject: 'Objeto de borde',
  borderOutline: 'Borde / contorno',
  borderPullComp: 'Compensación del borde',
  borderStitchType: 'Puntada del borde',
  borderThickness: 'Grosor del borde',
  chosenPathToolsAutoPath:
    'Este punto lo han elegido las herramientas de ruta («Optimizar el recorrido» / «Unir sin cortes»); si eliges otro aquí, ya no lo cambian.',
  chosenWithLettering:
    'Este punto se ha elegido al crear las letras, para cortar el hilo lo menos posible; si eliges otro aquí, vale hasta que edites el texto.',
  clickPointsCanvasDrawInterior:
    'Haz clic en puntos del lienzo para dibujar un agujero; Intro termina, Esc cancela',
  cover: 'Cobertura',
  coverWidth: 'Ancho',
  densityGradientSEndBottom:
    'La densidad al final del degradado: en el borde inferior cuando las filas son horizontales.',
  densityGradientSStartTop:
    'La densidad al inicio del degradado: en el borde superior cuando las filas son horizontales. El degradado gira con la dirección de las filas.',
  direction: 'Dirección',
  drawDirectionLinesAcrossObject:
    'Dibuja líneas de dirección a través del objeto (A → B); con dos o más, las puntadas giran ({{keys}})',
  drawDirectionalGuideFillAngle: 'Dibuja una curva guía; las filas del relleno seguirán su dirección',
  drawGuide: 'Con curva',
  end: 'Final',
  entry: 'Entrada',
  entryExit: 'Entrada / salida',
  exit: 'Salida',
  fabric: 'Tela',
  featheredEdge: 'Contorno difuminado',
  featheredEdgeTip: 'Las filas acaban hasta 1 mm antes del borde, que así queda difuminado',
  fillColour: 'Relleno',
  fillTypeLaysNoUnder:
    'Este tipo de relleno no lleva refuerzo: entre sus líneas se ve la tela, y también se vería el refuerzo',
  lightAreaLaysNoUnder:
    'Con filas tan separadas no hay refuerzo: entre ellas se ve la tela, y también se vería el refuerzo',
  followShapeFill: 'Relleno que sigue la forma',
  gradation: 'Densidad gradual',
  gradient: 'Degradado',
  gradientEnd: 'Final del degradado',
  gradientStart: 'Inicio del degradado',
  holes: 'Agujeros',
  holes_one: '{{count}} agujero',
  holes_other: '{{count}} agujeros',
  labelHoleDragCanvasSize:
    'Agujero: {{label}}. Arrastra en el lienzo para darle tamaño; Mayús lo deforma libremente, Esc cancela',
  directionLines_one: '{{count}} línea de dirección · un ángulo',
  directionLines_other: '{{count}} líneas de dirección',
  directionLinesTurning: '{{count}} líneas de dirección · con giro',
  linesTurnSatinFillStitch:
    'Las líneas giran el satén y el relleno; este tipo de puntada toma el ángulo de la primera.',
  lockRun: 'Pasada de sujeción',
  longestSingleStitchAllowedLonger:
    'La puntada más larga permitida; las que la superan se dividen. 0 quita el límite',
  machineStopAfterPlacementOperator: 'Parada tras la colocación (para poner la tela)',
  makeColourBlend: 'Mezclar colores',
  maxStitch: 'Puntada máxima',
  nameCode: '{{name}} {{code}}',
  nextVertex: 'Nodo siguiente',
  nodeNumber: 'Nodo {{number}}',
  none: 'Ninguno',
  notSewnChooseBorderType: 'Sin borde. Elige arriba un tipo de borde para añadir uno.',
  notUsedLines: 'No disponible para líneas',
  notUsedSatinColumns: 'No disponible para columnas de satén',
  objectSThreadColour: 'El color de hilo de este objeto',
  notFollowingOrdinary: 'Relleno que sigue la forma: no (relleno normal)',
  notFollowingDirection: 'Relleno que sigue la forma: no (usa la dirección de arriba)',
  onlyRowsWidened: 'Solo se ensanchan las filas y las bandas, contra la tracción del hilo',
  pattern: 'Motivo',
  previousVertex: 'Nodo anterior',
  pullComp: 'Compensación de tracción',
  removeAllGuidesRestoreSingle: 'Quita todas las guías y vuelve a un relleno con un solo ángulo',
  removeAppliquRevertOrdinaryRegion: 'Quita el aplique y vuelve a una zona normal',
  removeEveryDirectionLineObject:
    'Quita todas las líneas de dirección: el objeto vuelve a bordarse con el ángulo de «Dirección»',
  removeMostRecentlyAddedHole: 'Quita el último agujero añadido',
  resetEntryFirstVertex: 'Devuelve la entrada al primer nodo',
  resetExitLastVertex: 'Devuelve la salida al último nodo',
  rounded: 'Redondas',
  roundedBandCurvesThroughCorners:
    'Redondas: el borde pasa en curva por las esquinas. En punta: cada esquina acaba en punta',
  edgeSewnByCover: 'El aplique ya lleva su propio borde: «Cobertura», más abajo',
  satinColumnSewnAsBorder: 'Una columna de satén ya se borda como un borde, así que no lleva otro',
  sewnInOwnOrder: 'Estas puntadas se bordan en su propio orden, de la primera a la última.',
  setClosedObjectsLineSews:
    'Se ajusta en los objetos cerrados. Una línea se borda de su primer punto al último',
  setSewTypeFillSee: 'Elige el tipo «Relleno» para ver el efecto del giro.',
  sewingPath: 'Ruta de bordado',
  shape: 'Forma',
  sharp: 'En punta',
  shortStitches: 'Acortar en las curvas',
  shortensAlternateStitchesInnerEdge:
    'Acorta una de cada dos puntadas en el borde interior de las curvas cerradas de satén, donde se amontonan',
  start: 'Inicio',
  steilSWidthSatinWide: 'El ancho del satén, igual a lo largo de toda la línea',
  steilWidth: 'Ancho del satén',
  stitchType: 'Puntada',
  stitchLength: 'Longitud de puntada',
  stitchTypeSewsAcrossHoles:
    'Este tipo de puntada pasa por encima de los agujeros; «Satén», «Relleno» y los tipos «Con textura» los dejan sin bordar.',
  stitchesFollowShape: 'Estas puntadas siguen la forma del objeto y no tienen un ángulo propio',
  stitching: 'Puntadas',
  stopTrimAfterTackDown: 'Parada tras la fijación para recortar la tela (antes de la cobertura)',
  swapStartEndGradientRuns: 'Intercambia el inicio y el final: el degradado va al revés',
  switchUnderSewChoosePattern: 'Activa el refuerzo para elegir su tipo',
  tackdown: 'Fijación',
  theseLinesCrossSoSews:
    'Estas líneas se cruzan, así que se borda con un solo ángulo: el de la primera. Sepáralas.',
  theseLinesDoNotMake:
    'Estas líneas no forman una sola columna a través de la forma, así que se borda con un solo ángulo: el de la primera. Pon cada una a través de la forma, de borde a borde y en orden a lo largo de ella, o cada una del borde exterior al mismo agujero, en orden alrededor de él.',
  theseLinesDoNotMake2:
    'Estas líneas no forman una sola columna a través de la forma, así que se borda con un solo ángulo: el de la primera. Pon cada una a través de la forma una sola vez, de borde a borde y en orden a lo largo de ella.',
  theseLinesRunDifferentHoles:
    'Estas líneas van a agujeros distintos, así que se borda con un solo ángulo: el de la primera. Ponlas a través del objeto, o cada una de su borde al mismo agujero.',
  thickness: 'Grosor',
  thread: 'Hilo',
  turnRegionIntoAppliquObject: 'Convierte esta zona en un aplique (colocación, parada, fijación, cobertura)',
  turningGuides_one: 'Con giro · {{count}} guía',
  turningGuides_other: 'Con giro · {{count}} guías',
  underSewPattern: 'Tipo de refuerzo',
  underlay: 'Refuerzo',
  width: 'Ancho',
  lines: 'Con líneas',
  selectObject:
    'Selecciona un objeto para editarlo aquí. En esta sección aparecen también la dirección, el refuerzo, los agujeros, el aplique y el borde, en los objetos que los admiten.',
  threadEntersLeaves:
    'Por dónde entra y sale el hilo de este objeto. De ello dependen los enlaces y los remates.',
  placementStep: 'colocación',
  stopStep: 'parada',
  tackdownStep: 'fijación',
  coverStep: 'cobertura',
  unlimited: 'no',
}

/**
 * These strings speak to a selection of several objects, where one choice overwrites the value on
 * all of them; the tooltips say so because the objects may have started out different.
 * lengthShapesSelected takes {{length}} rather than {{count}}, so it has no singular form and
 * reads correctly only for two or more. Its <0> pair marks the part the caller wraps in an
 * element, here the number, and must survive any rewording. Con and Sin are bare prepositions, so
 * they need the noun they qualify beside them. Copying settings goes from one shape to the others,
 * with the border as a separate choice.
 */
export const multiSewAttributePanel = {
  thread: 'Hilo',
  colour: 'Color',
  recolourEverySelectedObject: 'Cambia el color de todos los objetos seleccionados',
  patternEverySelectedObjectPicking:
    'El motivo de todos los objetos seleccionados. El que elijas vale para todos',
  turnUnderSewEverySelected: 'Activa el refuerzo en todos los objetos seleccionados',
  allOn: 'Con',
  turnUnderSewOFFEvery: 'Desactiva el refuerzo en todos los objetos seleccionados',
  allOff: 'Sin',
  cutSmallerSelectedShapeOut: 'Recorta la forma seleccionada más pequeña de la más grande, como agujero',
  notAllTakeBorder: 'Las columnas de satén, las letras de satén y las líneas no llevan borde',
  shownWhenEverySelectedObject: 'Se muestra cuando todos los objetos seleccionados tienen borde',
  howEverySelectedObjectS:
    'Con qué puntada se hace el borde de todos los objetos seleccionados. Lo que elijas vale para todos',
  copySewAttributes: 'Copiar ajustes de bordado',
  copyFrom: 'Copiar de',
  alsoCopyBorder: 'Copiar también el borde',
  applyShapeSSewAttributes: 'Da a los demás objetos seleccionados los ajustes de bordado de esta forma',
  lengthShapesSelected: '<0>{{length}}</0> objetos seleccionados. Los cambios se aplican a todos',
  punchInnerAsHole: '⊙ Forma interior como agujero',
  applyToOthers: 'Aplicar a toda la selección',
  nameSewType: '{{name}} ({{sewType}})',
}

/**
 * The fill and its border count as two objects here, the arrangement that splitBorderTip in the
 * ribbon describes: the border has its own thread and its own place in the sewing order.
 */
export const splitPairAttributePanel = {
  fillBorderTwoLinkedObjects: 'Relleno + borde: dos objetos vinculados',
}

/**
 * Density and spacing are two views of one setting: rows per millimetre, and the distance between
 * rows. They are reciprocals, so 2.5 rows per mm means 1 / 2.5 = 0.4 mm between them, and a larger
 * {{v}} must come with a smaller {{v2}}. Nothing is calculated here; the caller passes both
 * numbers, and they have to describe the same density or the sentence contradicts itself.
 */
export const densityHint = {
  density: 'Densidad',
  apart: '{{mm}} mm entre sí',
  vStitchesFillRowsPer: '{{v}} puntadas (o filas de relleno) por mm, a {{v2}} mm entre sí',
}

/**
 * Each warning is appended to {{base}}, a sentence the caller has already built. The full stop
 * after it belongs to this string, so the base must arrive without one; the densityHint texts end
 * that way. The 95 % and 75 % figures are fixed words, not slots, so a change to the limits that
 * select these messages has to be repeated here. A density above the 95 % level is also above the
 * 75 % level, so the higher band must be tested first or its stronger warning would never appear.
 */
export const densityBandTitle = {
  baseDenserThan95Professionally:
    '{{base}}. Más denso que el 95 % de los diseños digitalizados por profesionales. Rasga las telas ligeras y rompe el hilo.',
  baseHeavierThan75Professionally:
    '{{base}}. Más denso que el 75 % de los diseños digitalizados por profesionales. Va bien en una tela firme con el estabilizador adecuado; en una ligera es arriesgado.',
}

/**
 * Border density is counted along the edge, which is why both long texts warn that it is not the
 * fill unit. In vV2MmStitchAlong the two numbers are reciprocal: 2 per mm is one stitch every 0.5
 * mm. In bandCrossings, {{v}} is the number typed, {{crossings}} is what gets sewn, and {{times}}
 * is the ratio between them: if 2.5 typed gives 5 passes per mm, {{times}} is 5 / 2.5 = 2. Round
 * the values so that this ratio still holds, because the reader sees all of them in one sentence.
 */
export const borderDensityHint = {
  borderDensity: 'Densidad del borde',
  vV2MmStitchAlong:
    '{{v}}: una puntada cada {{v2}} mm a lo largo del borde. No es la misma unidad que la densidad del relleno.',
  bandCrossings:
    '{{v}} da {{crossings}} pasadas por mm, a {{apart}} mm entre sí en cada lado. No es la misma unidad que la densidad del relleno: el satén va más denso que un relleno, así que el valor que escribes aquí se borda {{times}} veces más denso.',
}

/**
 * The automatic radius is 1.5 × half the band width: a 4 mm border has a half width of 2 mm, so
 * {{mm}} is 3. The factor is written into the text and must match the code that computes the
 * radius. Auto needs a satin or zigzag width to work from, hence the separate messages for when
 * none or only some of the selection has one. A corner follows the object's setting until it is
 * changed itself, and can be handed back. heldTo reports the reduced radius used where a corner's
 * sides are too short for the requested one.
 */
export const cornersControl = {
  autoFollowsSatinZigzagBorder:
    '«Auto» sigue el ancho de un borde de satén o zigzag, y nada de lo seleccionado lleva un borde así',
  autoNeedsBorders:
    '«Auto» sigue el ancho de una columna de satén, o de un borde de satén o zigzag, y una parte de lo seleccionado no lo tiene',
  autoOfBorder:
    'Auto: el aspecto propio del borde, 1,5 × la mitad de su ancho (aquí {{mm}} mm); las puntas siguen siendo puntas. Haz clic para indicar el radio en mm',
  autoOfColumn:
    'Auto: el aspecto propio de la columna, 1,5 × la mitad de su ancho (aquí {{mm}} mm); las puntas siguen siendo puntas. Haz clic para indicar el radio en mm',
  backToBorder:
    'Auto: el aspecto propio del borde, 1,5 × la mitad de su ancho; las puntas siguen siendo puntas',
  backToColumn:
    'Auto: el aspecto propio de la columna, 1,5 × la mitad de su ancho; las puntas siguen siendo puntas',
  cornerHasOwnSetting: 'Esta esquina tiene su propio ajuste.',
  cornerRadius: 'Radio de las esquinas',
  cornerRadiusOutlineBorderFollows:
    'El radio que siguen las esquinas del contorno (o de su borde), hasta donde lo permite cada una',
  cornerSewsObjectSSetting:
    'Esta esquina usa el ajuste del objeto. Si lo cambias aquí, tendrá el suyo propio.',
  cornerShape: 'Forma de las esquinas',
  cornerStyle: 'Estilo de las esquinas',
  corners: 'Esquinas',
  cornersOfShape: 'Esquinas de la forma',
  givePickedCornersBackObject: 'Devuelve a las esquinas elegidas el ajuste del objeto',
  howSatinZigzagBandBorder:
    'Cómo gira en cada esquina una banda de satén o zigzag (un borde o una columna de satén)',
  lengthCornersPickedChangeGives: '{{length}} esquinas elegidas. Lo que cambies aquí valdrá solo para ellas.',
  lengthCornersPickedTheirOwn: '{{length}} esquinas elegidas, con sus propios ajustes.',
  pickedCornersDifferChangeSets:
    'Las esquinas elegidas son distintas. Lo que cambies aquí valdrá para todas ellas.',
  radius: 'Radio',
  selectedObjectsCornersDifferChange:
    'Las esquinas de los objetos seleccionados son distintas. Lo que cambies aquí valdrá para todas.',
  sharpCornerHasNoRadius: 'Una esquina en punta no tiene radio: elige «Redonda» o «Biselada»',
  style: 'Estilo',
  heldTo: 'Limitado a {{mm}} mm donde los lados de una esquina son demasiado cortos para más.',
  useObjectS: 'Usar el del objeto',
}

/**
 * Every Tip repeats its option's name before explaining it, so a renamed option needs both strings
 * changed, and sharpCornerHasNoRadius in cornersControl also quotes «Redonda» and «Biselada».
 * Round and bevel share one radius: the bevel is the straight line between the two points where
 * the round would touch the sides. On a 90° corner with a 2 mm radius those points lie 2 mm from
 * the tip on each side. A sharp corner uses no radius.
 */
export const cornerShapes = {
  bevel: 'Biselada',
  bevelTip: 'Biselada. La esquina se corta en línea recta, donde la redonda tocaría los lados',
  round: 'Redonda',
  roundTip: 'Redonda. La esquina se redondea con el radio de abajo; el relleno y su borde siguen la curva',
  sharp: 'En punta',
  sharpTip: 'En punta. La esquina tal como se dibujó: las puntadas llegan hasta la punta',
}

/**
 * These options say how a satin or zigzag band gets round a corner, while cornerShapes changes the
 * outline itself. Auto decides corner by corner from the angle: a 135° corner is over 110° and
 * gets «Giro automático», a 90° one gets «A inglete». The 110° is plain text, so it must be kept
 * equal to the limit used when stitching. The other tips differ in who covers the corner: lapped
 * has both sides sew all of it, so thread lies double there; mitred shares it along the diagonal;
 * open leaves it to the second side.
 */
export const cornerStyles = {
  auto: 'Auto',
  autoTip:
    'Auto. El estilo depende del ángulo de cada esquina: con más de 110°, «Giro automático»; con menos, «A inglete»',
  autoTurn: 'Giro automático',
  autoTurnTip: 'Giro automático. Las puntadas pivotan alrededor del interior de la esquina',
  lapped: 'Solapada',
  lappedTip:
    'Solapada. Los dos lados bordan la esquina entera, cada uno en ángulo recto: el segundo se solapa sobre el primero',
  mitred: 'A inglete',
  mitredTip:
    'A inglete. Cada lado sigue en ángulo recto hasta la diagonal de la esquina, donde se juntan como el marco de un cuadro',
  open: 'Abierta',
  openTip:
    'Esquina abierta. El primer lado acaba en ángulo recto contra el segundo, que sigue por la esquina',
}

/**
 * The depth is the reach of the longest stitches, not an amount added to them all: at 2 mm some
 * stitches stick out 2 mm and others less, which gives the uneven, furry edge. jaggedEdge and
 * rowLabel hold the same words under separate keys, so a new name for the effect has to be entered
 * twice. Only the choices for no side and both sides are named here; the words for a single side
 * depend on the kind of object and are in jagSideWords.
 */
export const jaggedEdgeControl = {
  off: 'No',
  aCleanEdge: 'Un borde limpio',
  both: 'Ambos',
  bothSidesJagged: 'Los dos lados irregulares',
  jaggedEdgeFeatherEdgeStitches:
    'Las puntadas sobresalen del borde, unas más que otras, para pelo, plumas o hierba',
  jaggedEdge: 'Efecto de pelo',
  rowLabel: 'Efecto de pelo',
  howFarJaggedSideS: 'Cuánto sobresalen del borde las puntadas más largas',
  jagDepth: 'Profundidad',
}

/**
 * Names for the two sides of an edge, in pairs whose One and Two must keep their order, since
 * swapping the texts would point the user to the opposite side. For a line, left and right are
 * taken in the sewing direction: sewn from left to right, its left side is the upper one;
 * reversed, it is the lower one. For a filled region the sides are where the rows begin and end,
 * so they turn with the row angle and are left and right only when the rows are horizontal. A
 * border uses outside and inside.
 */
export const jagSideWords = {
  lineOne: 'Izquierda',
  lineTwo: 'Derecha',
  lineTipOne: 'El lado izquierdo de la línea, en el sentido en que se borda',
  lineTipTwo: 'El lado derecho de la línea, en el sentido en que se borda',
  upper: 'Arriba',
  lower: 'Abajo',
  regionOne: 'Inicio filas',
  regionTwo: 'Fin filas',
  regionTipOne: 'El lado donde empiezan las filas: el izquierdo, si son horizontales',
  regionTipTwo: 'El lado donde acaban las filas: el derecho, si son horizontales',
  borderOne: 'Fuera',
  borderTwo: 'Dentro',
  borderTipOne: 'El lado exterior del borde',
  borderTipTwo: 'El lado interior del borde',
}

/**
 * Choosing a fabric writes four groups of values: density, pull compensation, underlay and stitch
 * lengths. fabricPresetsInfo describes the same four, so the two texts must change together.
 * customSettings is for values that match no fabric, for instance after one of them is edited by
 * hand. The last message promises that a single undo brings the old values back, which holds only
 * while applying a fabric is recorded as one step. labelAdvice joins a label and its advice with a
 * colon, so the label should not bring its own.
 */
export const fabricPresetSelector = {
  customSettings: 'Ajustes propios',
  fabricPresets: 'Tela',
  fabricPresetsSetDensityPull:
    'Cada tela fija la densidad, la compensación de tracción, el refuerzo y las longitudes de puntada de rellenos, satenes y columnas. Selecciona antes uno de esos objetos',
  labelAdvice: '{{label}}: {{advice}}',
  notForAppliques: 'Sin efecto en los apliques',
  selectFillSatinColumn: 'Sin efecto en la selección',
  theseSettingsMatchNoFabric:
    'Estos valores no corresponden a ninguna tela. Elige una para fijar la densidad, la compensación de tracción, el refuerzo y las longitudes de puntada de la selección. Con un solo «Deshacer» recuperas los de ahora.',
}

/**
 * The help text spells out where a fabric acts differently on satin columns than on fills and
 * satin areas. Column density changes only for thin fabrics, which lower it. The underlay type is
 * set on all three, but the switch is turned on only for fills and satin areas: a column whose
 * underlay was off receives the new type and stays off. Running stitches on lines are left alone
 * except with «Cuero», which lengthens them. The <0> pairs wrap the name of each setting and must
 * stay balanced, one pair per string.
 */
export const fabricPresetsInfo = {
  fabricGuide: 'Guía de telas ↗',
  fillsColumns: 'rellenos / columnas',
  densitySet:
    '<0>Densidad</0>: cambia en los rellenos y las zonas de satén. En las columnas de satén solo cambia con las telas finas, que la bajan',
  preset: 'Tela',
  pull: 'Compens.',
  pullSet: '<0>Compensación de tracción</0>',
  stitchLengths: 'Longitudes de puntada',
  stitchLengthsSet:
    '<0>Longitudes de puntada</0>: la de los rellenos, y dónde se dividen las puntadas largas del satén',
  underlaySet:
    '<0>Refuerzo</0>: toma el tipo que indica la tabla. En rellenos y zonas de satén, además, se activa; en las columnas sigue activado o desactivado, como estaba',
  whatFabricPresetSets: 'Qué cambia al elegir una tela',
  picking:
    'Al elegir una tela cambian estos valores en los rellenos, las zonas de satén y las columnas de satén que tengas seleccionados (con un solo «Deshacer» los recuperas todos):',
  leftAsTheyAre:
    'Se dejan como están: los bordes, las texturas, los apliques, las puntadas importadas y las líneas (solo «Cuero» alarga los pespuntes). Al elegir una tela, la nota que aparece bajo el menú te dice qué conviene poner debajo y encima de ella.',
}

/**
 * The trim limit works in two stages. With a limit of 5 mm, an 8 mm gap is always cut; a 3 mm gap
 * is bridged with travel stitches unless more than one of them would show, in which case it is cut
 * too. tiesTravelsSummary assembles a short line from other strings, such as «sí · >5 mm», so
 * those parts stay lower case with no full stop. stitches_one and stitches_other hold only the
 * noun; the number has to be shown beside it. Ties and travels are added at export, and the texts
 * say so because they are not part of the drawn objects.
 */
export const connectorSettingsPanel = {
  alwaysTrim: 'siempre',
  bridgeShortGapsInsteadTrimming: 'Pasa los huecos cortos con puntadas en lugar de cortar el hilo',
  lockStitchesWhereEachObject: 'Puntadas de remate donde empieza cada objeto',
  lockStitchesWhereEachObject2: 'Puntadas de remate donde acaba cada objeto',
  stitches_one: 'puntada',
  stitches_other: 'puntadas',
  tieIn: 'Remate inicial',
  tieOff: 'Remate final',
  tieSize: 'Tamaño',
  tieTieOffLocksTravel:
    'Cómo se remata el hilo, y cuándo pasa la máquina a la parte siguiente sin cortarlo. Se aplica al exportar el diseño',
  ties: 'Remates',
  tiesOff: 'no',
  tiesOn: 'sí',
  tiesTravels: 'Remates y cortes',
  tiesTravelsSummary: '{{ties}} · {{trim}}',
  travelRuns: 'Puntadas de enlace',
  travels: 'Enlaces',
  trimOver: 'Cortar siempre desde',
  trimTravelThresholdMmMm: '>{{travelThresholdMm}} mm',
  gapsTravel:
    'Los huecos más largos se cortan siempre. Los más cortos, solo si se vería más de una puntada de enlace. Los remates y los enlaces se añaden al exportar.',
}

/**
 * Reasons for refusing to copy a style, each covering a different mismatch. Lines and closed
 * shapes use different stitch types, so copying is refused in both directions. Stitches that are
 * sewn exactly as laid have no settings to receive a style. An appliqué is refused only while it
 * is one: the message sends the user to the «Aplique» switch, whose label is appliqu in
 * sewAttributePanel and must keep the same name.
 */
export const stylePainter = {
  shapeStyleOnLine:
    'El estilo de una forma no se puede copiar a una línea: se bordan con tipos de puntada distintos.',
  lineStyleOnShape:
    'El estilo de una línea no se puede copiar a una forma: se bordan con tipos de puntada distintos.',
  laidStitchesTakeNoStyle:
    'Estas puntadas se bordan tal como están colocadas, así que no admiten ningún estilo',
  appliqueTakesNoStyle:
    'Un aplique conserva su tela y su cobertura. Desactiva primero «Aplique» para copiarle este estilo.',
}
