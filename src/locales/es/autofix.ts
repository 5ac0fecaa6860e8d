export const autofix = {
  unknown: 'Algo ha fallado.',
  wouldSpoil: 'No se ha cambiado nada: después, algún objeto no se podría bordar tan bien como antes.',
  fixNotAvailable: 'Esta reparación aún no está disponible ({{tool}}).',
  pointedColumn:
    'Esta columna acaba en punta y no tiene un ancho único. Si se igualara, la punta se perdería.',
  alreadyEven: 'Estas columnas ya tienen un ancho uniforme.',
  selectSatinColumn: 'Selecciona la columna de satén que quieres igualar.',
  notAColumn:
    'Este satén no es una sola columna: se ramifica, se cierra en anillo o es más ancho que una puntada de satén. No hay un ancho que igualar.',
  taperedColumn:
    'Esta columna se estrecha de un extremo al otro. Parece hecho a propósito, y al igualarla se perdería.',
  lettersAreMatched:
    'Los trazos de una letra se ajustan entre sí, no se igualan uno a uno. Para eso está «Igualar grosor».',
  levelledColumns_one: 'Se ha igualado {{count}} columna: {{detail}}',
  levelledColumns_other: 'Se han igualado {{count}} columnas: {{detail}}',
  selectSameColourPieces: 'Selecciona al menos dos partes del mismo color para unirlas.',
  lettersStaySeparate: 'Las letras deben ir separadas: unidas, la palabra sería una sola mancha.',
  satinColumnNotFill: 'Una columna de satén tiene dos lados y no un contorno. No se puede unir a un relleno.',
  outlineNotFill:
    'Esto es un contorno y no un relleno: su hilo está en el borde. «Encajar borde» lo vuelve a poner sobre el relleno que tiene debajo.',
  mergePiecesCrossed:
    'No se han podido unir estas partes porque sus contornos se cruzan consigo mismos. «Desenredar cruces» los separa antes.',
  noTwoSameColour:
    'No hay dos partes del mismo color. Esta herramienta une las partes de UN color que se cortaron al digitalizar.',
  piecesSewnDifferently:
    'Estas partes tienen tipos de puntada distintos. Dales el mismo y se podrán unir en un solo relleno.',
  piecesDontTouch: 'Estas partes no se tocan: están a más de {{mm}} mm, así que son dos formas y no una.',
  mergedFills_one: 'Se ha unido {{count}} parte en {{fillsText}}',
  mergedFills_other: 'Se han unido {{count}} partes en {{fillsText}}',
  columnHasNoAngle:
    'Las puntadas de una columna de satén van de un lado al otro, así que no tiene un ángulo que alinear. Cambia la forma de los lados.',
  selectFillOrSatinArea:
    'Selecciona un relleno o una zona de satén. En los demás tipos de puntada, la dirección la da la forma.',
  alreadyAutoDirection: 'Este relleno ya va en una sola dirección automática.',
  alreadyOneDirection: 'Estos rellenos ya van en una sola dirección ({{deg}} grados).',
  noAreaForDirection: 'Estos rellenos no tienen una superficie que dé una dirección.',
  directionSetAuto: 'Dirección de las puntadas en automático (un solo ángulo uniforme)',
  fillsAligned_one: '{{count}} relleno alineado a {{deg}} grados',
  fillsAligned_other: '{{count}} rellenos alineados a {{deg}} grados',
  letteringCounters:
    'Estas formas están agrupadas como texto, y cerrar el hueco de una letra la dejaría ilegible. Usa «Abrir huecos de letras». Si no son letras, desagrúpalas y vuelve a intentarlo.',
  noHolesSelected: 'Nada de lo seleccionado tiene agujeros.',
  smallestHoleWideEnough:
    'No hay agujeros que sellar: el más pequeño mide {{mm}} mm de ancho y se puede bordar.',
  noHolesUnderMm: 'No hay agujeros que sellar: ninguno mide menos de {{mm}} mm de ancho.',
  sealedHoles_one: 'Se ha sellado {{count}} agujero de menos de {{mm}} mm',
  sealedHoles_other: 'Se han sellado {{count}} agujeros de menos de {{mm}} mm',
  selectFillForSeam: 'Selecciona un relleno. Una unión es donde un relleno toca lo que tiene al lado.',
  crossedNoEdgeToGrow_one:
    'Este contorno se cruza consigo mismo, así que no hay un borde único que ampliar. «Desenredar cruces» lo separa antes.',
  crossedNoEdgeToGrow_other:
    'Estos contornos se cruzan consigo mismos, así que no hay un borde único que ampliar. «Desenredar cruces» los separa antes.',
  nothingBordersFill: 'No hay nada a menos de {{mm}} mm de este relleno: no queda ningún hueco que tapar.',
  grewFills_one: '{{count}} relleno entra ahora {{mm}} mm bajo el borde vecino',
  grewFills_other: '{{count}} rellenos entran ahora {{mm}} mm bajo el borde vecino',
  selectOutlineToSnap:
    'Selecciona un contorno. «Encajar borde» vuelve a poner una línea sobre el relleno que tiene debajo.',
  alreadyOnFillEdge: 'Este contorno ya está sobre el borde del relleno.',
  noFillUnderneath: 'No hay ningún relleno bajo este contorno: nada lo sigue a menos de {{mm}} mm.',
  snappedOutlines_one:
    'Se ha encajado {{count}} contorno en el borde del relleno (desplazado hasta {{mm}} mm)',
  snappedOutlines_other:
    'Se han encajado {{count}} contornos en el borde del relleno (desplazados hasta {{mm}} mm)',
  noStraysLettering_one:
    'No hay puntadas sueltas. Las letras ({{count}} forma) se dejan como están, para que no pierdan puntos ni comas.',
  noStraysLettering_other:
    'No hay puntadas sueltas. Las letras ({{count}} formas) se dejan como están, para que no pierdan puntos ni comas.',
  noStrayStitches: 'No hay puntadas sueltas: nada se borda aislado a más de {{mm}} mm del resto del diseño.',
  removedStrays: 'Se ha borrado: {{detail}}',
  outlinesAlreadySimple: 'Estos contornos ya son tan simples como pueden ser.',
  nothingToSimplify: 'Aquí nada tiene un contorno que simplificar.',
  simplifiedOutlines_one: 'Se ha simplificado {{count}} contorno: {{before}} → {{after}} nodos',
  simplifiedOutlines_other: 'Se han simplificado {{count}} contornos: {{before}} → {{after}} nodos',
  linesAlreadySmooth: 'Estas líneas ya son rectas y suaves.',
  selectLineToIron: 'Selecciona la línea de pespunte que quieres enderezar.',
  ironedLines_one: 'Se ha enderezado {{count}} línea: {{detail}}',
  ironedLines_other: 'Se han enderezado {{count}} líneas: {{detail}}',
  edgesAlreadySmooth: 'Estos bordes ya son más suaves de lo que el hilo puede mostrar.',
  selectShapeToSmooth: 'Selecciona la forma rellena que quieres alisar.',
  smoothedEdges_one: 'Se ha alisado {{count}} borde: {{patches}}, hasta {{mm}} mm de profundidad',
  smoothedEdges_other: 'Se han alisado {{count}} bordes: {{patches}}, hasta {{mm}} mm de profundidad',
  noBulges:
    'Aquí no hay bultos: toda ondulación es demasiado pequeña para bordarse o demasiado profunda para ser un descuido.',
  selectShapeToReshape: 'Selecciona la forma rellena que quieres remodelar.',
  reshapedShapes_one: 'Se ha remodelado {{count}} forma: {{bumps}} de hasta {{mm}} mm',
  reshapedShapes_other: 'Se han remodelado {{count}} formas: {{bumps}} de hasta {{mm}} mm',
  curvesFlowEvenly: 'Estas curvas ya son uniformes.',
  selectCurveToEven: 'Selecciona una forma curva, una línea curva o una columna de satén.',
  evenedCurves_one: 'Se ha armonizado {{count}} curva: {{detail}}',
  evenedCurves_other: 'Se han armonizado {{count}} curvas: {{detail}}',
  letteringCorners:
    'Estas formas están agrupadas como texto, y las esquinas de las letras las decide la fuente. Usa las herramientas para letras. Si no son letras, desagrúpalas y vuelve a intentarlo.',
  cornersAlreadyCrisp: 'Estas esquinas ya son tan afiladas como permite el contorno.',
  selectCornerToSharpen: 'Selecciona una forma con una esquina que afilar.',
  sharpenedCorners: 'Se ha afilado: {{detail}}',
  alreadyExactShape: 'La forma ya es exacta: {{what}}.',
  notCloseToBasicShape: 'Esta forma no se parece lo suficiente a ninguna forma básica.',
  nearestShape: {
    circle:
      'Esta forma no se parece lo suficiente a ninguna forma básica (la más cercana es un círculo, a {{mm}} mm).',
    oval: 'Esta forma no se parece lo suficiente a ninguna forma básica (la más cercana es un óvalo, a {{mm}} mm).',
    square:
      'Esta forma no se parece lo suficiente a ninguna forma básica (la más cercana es un cuadrado, a {{mm}} mm).',
    rectangle:
      'Esta forma no se parece lo suficiente a ninguna forma básica (la más cercana es un rectángulo, a {{mm}} mm).',
  },
  selectShapeToSnap:
    'Selecciona una forma rellena que deba ser un círculo, un óvalo, un cuadrado o un rectángulo.',
  snappedToBasicShape_one:
    'Se ha convertido {{count}} forma en su forma exacta: {{what}} (desplazada hasta {{mm}} mm)',
  snappedToBasicShape_other:
    'Se han convertido {{count}} formas en su forma exacta: {{what}} (desplazadas hasta {{mm}} mm)',
  notMirroredPair:
    'Estas dos formas no son el reflejo una de la otra. Selecciona solo una para hacerla simétrica en sí misma.',
  crossedNoHalves_one:
    'Este contorno se cruza consigo mismo y no tiene dos mitades que igualar. «Desenredar cruces» lo separa antes.',
  crossedNoHalves_other:
    'Estos contornos se cruzan consigo mismos y no tienen dos mitades que igualar. «Desenredar cruces» los separa antes.',
  alreadySymmetrical: 'Esta forma ya es simétrica.',
  notSymmetricalEnough:
    'Esta forma no es lo bastante simétrica: no hay ningún eje en el que sus mitades casi coincidan.',
  selectShapeToMirror: 'Selecciona la forma rellena que quieres hacer simétrica.',
  mirroredPair:
    'La primera forma se ha reflejado en la segunda: coincidían en un {{pct}} % y ahora son iguales',
  mirroredShapes_one: 'Se ha hecho simétrica {{count}} forma: {{detail}}',
  mirroredShapes_other: 'Se han hecho simétricas {{count}} formas: {{detail}}',
  followsAngleGuides:
    'Este relleno sigue curvas guía, que le dan la dirección. «Alinear puntadas» las quita antes.',
  edgeAlreadyClean:
    'El ángulo de las puntadas no puede dejar este borde más limpio. Si aún se ve áspero, es el contorno el que tiene dientes: para eso está «Alisar bordes».',
  selectToTrimEdge: 'Selecciona un relleno o una zona de satén con flecos en el borde.',
  trimmedEdges_one: 'Se ha recortado {{count}} borde: {{detail}}',
  trimmedEdges_other: 'Se han recortado {{count}} bordes: {{detail}}',
  selectLettering:
    'Selecciona unas letras. Si las has dibujado tú, agrúpalas primero: así sabe esta herramienta qué formas componen una palabra.',
  satinColumnLetters:
    'Estas letras son columnas de satén: sus huecos no pueden ser más grandes de lo que dejan los trazos. Agranda las letras o elige una fuente de trazos más finos.',
  noClosedCounters: 'Estas letras no tienen huecos cerrados que abrir.',
  countersTooPinched:
    'No se pueden abrir estos huecos sin que el trazo que los rodea baje de {{mm}} mm. Las letras tienen que ser más grandes.',
  countersWideEnough: 'Todos los huecos miden ya al menos {{mm}} mm de ancho y quedan abiertos al bordar.',
  openedCounters_one: 'Se ha abierto {{count}} hueco de letra a {{width}} mm',
  openedCounters_other: 'Se han abierto {{count}} huecos de letra a {{width}} mm',
  filledOutlineLetters:
    'Estas letras son contornos rellenos y no columnas de satén. Su grosor es la propia forma de la letra, y esta herramienta no la redibuja.',
  selectTwoLetterColumns: 'Selecciona al menos dos columnas de satén de un texto.',
  faceContrast:
    'Estas letras combinan trazos gruesos y finos. Así es la fuente, y al igualarlos perdería su carácter.',
  strokesAtFloor:
    'Los trazos de esta palabra miden {{mm}} mm, y por debajo de {{floor}} mm una columna de satén no sujeta el hilo. Igualados serían demasiado estrechos para bordarse.',
  strokesAlreadyEven: 'Todos los trazos coinciden ya con menos de un {{pct}} % de diferencia.',
  matchedStrokes_one:
    'Se ha ajustado {{count}} trazo a {{mm}} mm (la mayor diferencia era del {{was}} % y ahora es del {{now}} %)',
  matchedStrokes_other:
    'Se han ajustado {{count}} trazos a {{mm}} mm (la mayor diferencia era del {{was}} % y ahora es del {{now}} %)',
  fabricKeepsUnderlay_one: '{{count}} forma para tela fina o cuero conserva su refuerzo ligero.',
  fabricKeepsUnderlay_other: '{{count}} formas para tela fina o cuero conservan su refuerzo ligero.',
  alreadyAnchored: 'Todos los rellenos y satenes seleccionados tienen ya un refuerzo adecuado a su ancho.',
  decorativeKeepFoundation:
    'Los tipos de puntada decorativos conservan su refuerzo. Selecciona un relleno, una zona de satén o una columna de satén.',
  selectToAnchor:
    'Selecciona un relleno o una zona de satén. Una línea, un contorno sin bordar o unas puntadas importadas no tienen superficie que reforzar.',
  anchoredShapes_one: 'Se ha puesto refuerzo en {{count}} forma: {{detail}}',
  anchoredShapes_other: 'Se ha puesto refuerzo en {{count}} formas: {{detail}}',
  columnHasNoGrain:
    'Las puntadas de una columna de satén van de un lado al otro, así que no tiene una dirección que girar. Cambia la forma de los lados.',
  onlyFillHasGrain:
    'Solo los rellenos y las zonas de satén tienen una dirección que girar. En los demás tipos de puntada la da la forma.',
  selectToTurnDirection: 'Selecciona un relleno o una zona de satén para girar sus puntadas.',
  directionTurnedAuto: 'Dirección de las puntadas girada {{step}}, de automática ({{from}}) a {{to}} grados',
  directionTurned: 'Dirección de las puntadas girada {{step}}: {{from}} → {{to}} grados',
  directionsTurned: '{{count}} formas giradas {{step}}, cada una desde su propio ángulo ({{examples}})',
  selectLineToExtend:
    'Selecciona una línea. «Prolongar líneas» lleva su extremo hasta la línea o el borde al que no llega.',
  endsAlreadyTouch: 'Todos los extremos de línea tocan ya lo que tienen delante.',
  noOtherEndStopsShort_one:
    '{{count}} extremo de línea ya toca lo que tiene delante, y ningún otro se queda a menos de {{mm}} mm de una línea o de un borde.',
  noOtherEndStopsShort_other:
    '{{count}} extremos de línea ya tocan lo que tienen delante, y ningún otro se queda a menos de {{mm}} mm de una línea o de un borde.',
  noEndStopsShort: 'Ningún extremo de línea se queda a menos de {{mm}} mm de otra línea o de un borde.',
  closedGaps_one: 'Se ha cerrado {{count}} hueco de hasta {{mm}} mm: {{detail}}',
  closedGaps_other: 'Se han cerrado {{count}} huecos de hasta {{mm}} mm: {{detail}}',
  selectPointToBlunt:
    'Selecciona una forma rellena o una columna de satén. Una línea no tiene punta que achatar.',
  crossedNoPoint:
    'El contorno se cruza consigo mismo, así que no hay una punta única. «Desenredar cruces» lo separa antes.',
  noSharpPoint:
    'Aquí no hay puntas afiladas: todas las esquinas tienen al menos {{deg}} grados y todos los extremos de columna miden al menos {{mm}} mm. La máquina los borda tal cual.',
  bluntedPoints: 'Se ha achatado: {{detail}}',
  liveTextCrossed:
    'El contorno de esta letra se cruza consigo mismo, pero es de un texto editable, que se rehace a partir de la fuente con cada cambio. Cambia el texto o la fuente.',
  loopDrawnOnPurpose:
    'La línea se cruza en un lazo de más de {{mm}} mm. Está dibujado a propósito, así que se deja como está.',
  selectToUntangle:
    'Selecciona una forma o una línea. Las columnas de satén y las puntadas importadas se dejan como están.',
  nothingCrossed: 'Aquí nada se cruza consigo mismo: todos los contornos y líneas están limpios.',
  untangledCrossings: '{{detail}}',
  lineStitchesNotMeasured:
    'Estas líneas no se pueden bordar, así que no hay puntadas que medir. La comprobación previa dice por qué.',
  fillStitchesNotMeasured:
    'Este relleno no se puede bordar, así que no hay puntadas que medir. La comprobación previa dice por qué.',
  endsAlreadySpaced:
    'Estos extremos están ya a {{mm}} mm o más, el ancho de un hilo: no hay dos en el mismo agujero.',
  endsOnStaggeredRings:
    'Estos extremos están ya en anillos escalonados alrededor del centro: ningún agujero está saturado.',
  radialFillHasNoEnds_one:
    'Un relleno radial, en espiral o en anillos lo coloca el generador de puntadas alrededor de su centro ({{count}} perforación a menos de {{radius}} mm). Esta herramienta mueve los extremos de líneas y columnas, y un relleno no los tiene.',
  radialFillHasNoEnds_other:
    'Un relleno radial, en espiral o en anillos lo coloca el generador de puntadas alrededor de su centro ({{count}} perforaciones a menos de {{radius}} mm). Esta herramienta mueve los extremos de líneas y columnas, y un relleno no los tiene.',
  noCrowdedCentre:
    'Menos de tres extremos de línea coinciden en un punto, así que ningún agujero está saturado. Selecciona los rayos de una estrella.',
  openedCentres_one:
    'Se ha despejado {{count}} centro: {{ends}} extremos separados hasta {{moved}} mm, perforaciones a menos de {{radius}} mm del centro: {{before}} → {{after}}',
  openedCentres_other:
    'Se han despejado {{count}} centros: {{ends}} extremos separados hasta {{moved}} mm, perforaciones a menos de {{radius}} mm del centro: {{before}} → {{after}}',
  shapeStitchesNotMeasured:
    'Estas formas no se pueden bordar, así que no hay puntadas que medir. La comprobación previa dice por qué.',
  nothingToOpenKept:
    'No hay nada que alargar: {{kept}}. Los remates van y vienen a propósito, y quitarles puntadas desviaría el recorrido más de {{mm}} mm.',
  noShortRuns:
    'No hay nada que alargar: las series de {{run}} o más puntadas de menos de {{mm}} mm son como mucho el {{pct}} % de cada objeto, como en los diseños profesionales.',
  openedShortStitches:
    'Se han alargado las puntadas cortas: su proporción {{before}} → {{after}} ({{detail}})',
  selectSatinToUnbunch:
    'Selecciona una columna de satén o una forma con puntada de satén. Las filas de un relleno y las líneas no se amontonan en un borde interior.',
  satinStitchesNotMeasured:
    'Este satén no se puede bordar, así que no hay puntadas que medir. La comprobación previa dice por qué.',
  satinBendsTooTightly:
    'Este satén se dobla demasiado para su ancho: por dentro se amontonan las puntadas. Hazlo más estrecho ahí, o la curva más abierta.',
  nothingPilesUp:
    'Nada se amontona: en todos los satenes seleccionados, las perforaciones de cada lado guardan al menos {{ratio}} veces su separación normal (las puntadas cortas automáticas ya abren las curvas cerradas).',
  spacedOutSatins_one:
    'Se ha espaciado {{count}} satén: perforaciones amontonadas en un borde {{before}} → {{after}} ({{detail}})',
  spacedOutSatins_other:
    'Se han espaciado {{count}} satenes: perforaciones amontonadas en un borde {{before}} → {{after}} ({{detail}})',
  selectForMesh:
    'Selecciona lo que va sobre la toalla: un relleno, un satén, una línea o un diseño importado. Los contornos sin bordar no necesitan malla.',
  alreadyHasMesh:
    'Ya hay una malla debajo: un relleno ligero se borda antes que estas formas y ocupa toda su superficie.',
  nothingForMesh: 'Nada de lo seleccionado se borda, así que no hace falta ninguna malla.',
  laidMesh_one:
    'Se ha puesto una malla bajo {{under}}: filas cada {{apart}} mm a {{deg}} grados, {{margin}} mm más grande que el diseño y bordada antes que él, en el color principal de la selección, {{colour}}. Dale el color de la toalla',
  laidMesh_other:
    'Se han puesto {{count}} mallas bajo {{under}}: filas cada {{apart}} mm a {{deg}} grados, {{margin}} mm más grandes que el diseño y bordadas antes que él, en el color principal de la selección, {{colour}}. Dales el color de la toalla',
  alreadyLofted:
    'Ya está preparado para espuma: todos los satenes seleccionados tienen al menos la densidad {{density}}, {{pull}} mm de compensación de tracción, un refuerzo por el centro y puntadas enteras.',
  tooWideForFoam_one:
    'Nada de esto se puede bordar sobre espuma: {{count}} satén es más ancho que los {{mm}} mm que alcanza una puntada.',
  tooWideForFoam_other:
    'Nada de esto se puede bordar sobre espuma: {{count}} satenes son más anchos que los {{mm}} mm que alcanza una puntada.',
  selectSatinForFoam:
    'Selecciona un satén. La espuma 3D la cortan las puntadas de satén, así que los rellenos y las líneas se dejan como están.',
  loftedForFoam:
    'Preparado para espuma 3D: {{detail}} con más densidad, {{pull}} mm de compensación de tracción, un refuerzo por el centro y puntadas enteras de hasta {{cap}} mm',
  selectTouchingShapes:
    'Selecciona al menos dos formas que se toquen. Una unión es donde se encuentran dos colores.',
  seamsAlreadyTrapped:
    'Todas las uniones están ya solapadas: la forma que se borda primero entra {{mm}} mm bajo la siguiente.',
  seamsAlreadyCovered:
    'Todas las uniones están ya tapadas: las recorre un borde de satén, o una forma posterior pasa por encima.',
  seamsTrappedOrCovered: 'Todas las uniones están ya solapadas o tapadas por un borde.',
  sameColourNoSeam:
    'Estas formas son del mismo color, así que no hay unión que ocultar. «Unir rellenos partidos» hace de ellas un solo relleno.',
  crossedNoEdgeToTuck_one:
    'Este contorno se cruza consigo mismo, así que no hay un borde único que meter debajo. «Desenredar cruces» lo separa antes.',
  crossedNoEdgeToTuck_other:
    'Estos contornos se cruzan consigo mismos, así que no hay un borde único que meter debajo. «Desenredar cruces» los separa antes.',
  nothingMeets:
    'Aquí nada se toca: no hay dos rellenos seleccionados que compartan un borde a menos de {{mm}} mm.',
  tuckedShapes_one:
    '{{count}} forma entra ahora {{mm}} mm bajo el color que se borda después, a lo largo de {{seam}} mm de unión',
  tuckedShapes_other:
    '{{count}} formas entran ahora {{mm}} mm bajo el color que se borda después, a lo largo de {{seam}} mm de unión',
  selectColumnToJoin:
    'Selecciona una columna de satén. «Prolongar satén» mete su extremo en el objeto que toca.',
  endsAlreadyJoined: 'Todos los extremos de columna que tocan algo entran ya {{mm}} mm en ello.',
  metTooThin:
    'Lo que toca la columna es demasiado fino para entrar en ello: su extremo saldría por el otro lado.',
  endsJoinedOrThin:
    'Todos los extremos de columna que tocan algo entran ya en ello, o es demasiado fino para entrar.',
  bothEndsMeetOpenCloth:
    'Los dos extremos dan a la tela. Ahí la columna ya se alarga sola por el empuje de las puntadas.',
  endsMeetOpenCloth:
    'Todos los extremos de columna dan a la tela. Ahí una columna ya se alarga sola por el empuje de las puntadas.',
  ranColumnEnds_one:
    '{{count}} extremo de columna entra ahora {{mm}} mm en lo que toca (desplazado hasta {{moved}} mm)',
  ranColumnEnds_other:
    '{{count}} extremos de columna entran ahora {{mm}} mm en lo que tocan (desplazados hasta {{moved}} mm)',
  selectFillStroke:
    'Selecciona un relleno. «Relleno fino a satén» convierte en columna de satén un relleno que en realidad es un trazo.',
  fillCurvesTooFar:
    'Este relleno se curva demasiado para una sola columna de satén: sus extremos quedarían sin cubrir.',
  fillBranches: 'Este relleno se ramifica o vuelve sobre sí mismo, así que no tiene una línea central única.',
  fillHasHole: 'Este relleno tiene un agujero: como una O, no tiene una línea central única.',
  fillHasBorder:
    'Este relleno tiene borde, y una columna de satén no puede tenerlo. Desactiva antes el borde.',
  fillTooWideForStroke:
    'Este relleno mide {{mm}} mm de ancho: una columna de satén tendría puntadas de {{mm}} mm. No es un trazo.',
  crossedOutline: 'Este contorno se cruza consigo mismo. «Desenredar cruces» lo separa antes.',
  noStrokeFills:
    'Ninguno de estos rellenos es un trazo que pueda seguir una columna de satén (demasiado ancho, con agujeros o ramificado).',
  turnedFillsToColumns_one:
    'Se ha convertido {{count}} relleno en una columna de satén a lo largo de su línea central',
  turnedFillsToColumns_other:
    'Se han convertido {{count}} rellenos en columnas de satén a lo largo de sus líneas centrales',
  knockdownMeshGrain:
    'Esto es una malla para aplastar el rizo: sus filas van a propósito cruzadas con las del diseño.',
  onlyFillFollowsGuide:
    'Solo los rellenos siguen una guía. Las zonas de satén, las columnas y las texturas decorativas toman su dirección de otra manera.',
  selectFillForGrain: 'Selecciona un relleno. «Seguir la forma» gira sus filas para que sigan la forma.',
  alreadyFollowsGuide:
    'Este relleno ya sigue una guía. «Alinear puntadas» le devuelve una sola dirección recta.',
  fillBendsTooTightly:
    'Este relleno se dobla demasiado para su ancho ({{where}}): ahí las filas se montarían unas sobre otras.',
  fillIsRing:
    'Este relleno es un anillo. Las filas que giran van de un extremo a otro, y en un anillo los extremos se montarían. Corta antes el anillo en dos.',
  fillHasNoLength:
    'Este relleno es casi tan largo como ancho: no tiene un largo que las filas puedan seguir.',
  grainAlreadyStraight:
    'Las filas de este relleno ya van rectas a lo largo (su línea central solo gira {{deg}} grados). «Alinear puntadas» le da una sola dirección recta.',
  noCurvingCentreline:
    'Ninguno de estos rellenos tiene una línea central curva que las filas puedan seguir (son rectos, tan largos como anchos, anillos o demasiado doblados).',
  grainFollowsShape: 'Las filas siguen ahora la forma: giran {{deg}} grados en {{mm}} mm',
  fillsFollowShapes: '{{count}} rellenos siguen ahora su forma (con giros de {{lo}}-{{hi}} grados)',
  stitchesNotMeasuredYet:
    'Este relleno no se puede bordar, así que no hay puntadas que comparar. La comprobación previa dice por qué.',
  alreadyApplique: 'Esta forma ya es un aplique. Se ajusta en el panel «Aplique».',
  appliqueFillHasHole:
    'Este relleno tiene un agujero. La tela de un aplique cubre todo el contorno, y el agujero quedaría debajo.',
  tooNarrowForApplique:
    'Este relleno es demasiado estrecho para el borde de satén de {{mm}} mm de un aplique: lo cubriría entero.',
  appliqueCostsMore:
    'Un aplique tendría {{after}} puntadas y el relleno tiene {{before}} ({{pct}} más). Costaría más que el relleno al que sustituye.',
  appliqueNotWorth:
    'Un aplique tendría {{after}} puntadas y el relleno tiene {{before}} ({{pct}} menos). No compensa parar para poner la tela.',
  knockdownNotApplique:
    'Esto es una malla para aplastar el rizo: va bajo el diseño y no es un relleno que cambiar por tela.',
  selectFillForApplique:
    'Selecciona un relleno. «Aplique automático» convierte un relleno grande y liso en un trozo de tela con borde de satén.',
  turnedIntoApplique_one:
    'Se ha convertido {{count}} relleno en aplique: {{before}} → {{after}} puntadas. La máquina se detiene tras la línea de colocación para que pongas la tela',
  turnedIntoApplique_other:
    'Se han convertido {{count}} rellenos en apliques: {{before}} → {{after}} puntadas. La máquina se detiene tras la línea de colocación para que pongas la tela',

  clauses: {
    withRemark: '{{done}}; {{remark}}',
    both: '{{first}} y {{second}}',
    percent: '{{pct}} %',
    range: '{{least}}-{{most}}',
    left_one: '{{count}} forma se ha dejado como estaba',
    left_other: '{{count}} formas se han dejado como estaban',
    leftLettering_one: '{{count}} forma se ha dejado como estaba por estar agrupada como texto',
    leftLettering_other: '{{count}} formas se han dejado como estaban por estar agrupadas como texto',
    leftLiveText_one:
      '{{count}} forma se ha dejado como estaba: el texto editable se rehace a partir de su fuente',
    leftLiveText_other:
      '{{count}} formas se han dejado como estaban: el texto editable se rehace a partir de su fuente',
    leftDelicate_one:
      '{{count}} forma se ha dejado como estaba: las telas finas y el cuero piden un refuerzo ligero',
    leftDelicate_other:
      '{{count}} formas se han dejado como estaban: las telas finas y el cuero piden un refuerzo ligero',
    leftThin_one: '{{count}} se ha dejado como estaba: el trazo que lo rodea es demasiado fino',
    leftThin_other: '{{count}} se han dejado como estaban: los trazos que los rodean son demasiado finos',
    nowSatin_one: '{{count}} letra se borda ahora como satén: sus filas de relleno serían demasiado cortas',
    nowSatin_other:
      '{{count}} letras se bordan ahora como satén: sus filas de relleno serían demasiado cortas',

    objects_one: '{{count}} objeto',
    objects_other: '{{count}} objetos',
    shapes_one: '{{count}} forma',
    shapes_other: '{{count}} formas',
    fills_one: '{{count}} relleno',
    fills_other: '{{count}} rellenos',
    satins_one: '{{count}} satén',
    satins_other: '{{count}} satenes',
    lines_one: '{{count}} línea',
    lines_other: '{{count}} líneas',
    stitches_one: '{{count}} puntada',
    stitches_other: '{{count}} puntadas',
    corners_one: '{{count}} esquina',
    corners_other: '{{count}} esquinas',
    cornerSettings_one: '{{count}} forma redondeada por su ajuste de esquinas',
    cornerSettings_other: '{{count}} formas redondeadas por su ajuste de esquinas',
    sharpPoints_one: '{{count}} punta afilada',
    sharpPoints_other: '{{count}} puntas afiladas',
    columnEnds_one: '{{count}} extremo de columna',
    columnEnds_other: '{{count}} extremos de columna',
    toFlat: '{{points}}, ahora de {{mm}} mm de ancho',
    bumps_one: '{{count}} bulto alisado',
    bumps_other: '{{count}} bultos alisados',
    roughPatches_one: '{{count}} tramo áspero',
    roughPatches_other: '{{count}} tramos ásperos',
    strays: '{{objects}} de {{stitches}} a más de {{mm}} mm del resto',
    strayObjects_one: '{{count}} objeto suelto',
    strayObjects_other: '{{count}} objetos sueltos',
    outlinesUntangled_one: '{{count}} contorno desenredado',
    outlinesUntangled_other: '{{count}} contornos desenredados',
    nowInPieces_one: 'ahora en {{count}} parte',
    nowInPieces_other: 'ahora en {{count}} partes',
    loopsCut_one: '{{count}} lazo pequeño quitado de {{lines}}',
    loopsCut_other: '{{count}} lazos pequeños quitados de {{lines}}',
    linesCarried_one: '{{count}} línea llevada hasta lo que no alcanzaba',
    linesCarried_other: '{{count}} líneas llevadas hasta lo que no alcanzaban',
    stretches_one: '{{count}} tramo que se desviaba hasta {{mm}} mm',
    stretches_other: '{{count}} tramos que se desviaban hasta {{mm}} mm',
    movedUpTo: 'hasta {{mm}} mm de desplazamiento',
    halvesMatched: 'las mitades coincidían en un {{pct}} % y ahora son iguales',
    levelledWidth: '{{least}}-{{most}} → {{mm}} mm',
    wideAtLeast: '{{mm}} mm de ancho como mínimo',
    turn: '{{from}} → {{to}}',
    clockwise: '{{deg}}° a la derecha',
    stitchAngles: 'ángulo de las puntadas {{turns}} grados',
    pullDown: 'compensación de tracción reducida a {{mm}} mm en {{shapes}}',
    shortStitches_one: 'puntadas cortas en {{count}} satén',
    shortStitches_other: 'puntadas cortas en {{count}} satenes',
    bendsEased_one: 'la curva de {{count}} satén suavizada',
    bendsEased_other: 'las curvas de {{count}} satenes suavizadas',
    shortStitchesMeant_one: '{{count}} objeto tiene puntadas cortas que sujetan el hilo o siguen la forma',
    shortStitchesMeant_other:
      '{{count}} objetos tienen puntadas cortas que sujetan el hilo o siguen la forma',
    underlay: {
      center: 'refuerzo central bajo {{count}}',
      zigzag: 'zigzag bajo {{count}}',
      edges: 'refuerzo de bordes bajo {{count}}',
      grid: 'cuadrícula bajo {{count}}',
    },
    sides: { left: 'a la izquierda', right: 'a la derecha', top: 'arriba', bottom: 'abajo' },
    figures: { circle: 'círculo', oval: 'óvalo', square: 'cuadrado', rectangle: 'rectángulo' },
  },
}
