/**
 * Texts for splitting a design over several hoopings or the positions of one frame: setup,
 * preview, calibration and problems. Many are fragments set into others, so punctuation and case
 * matter. zoomDragJoin and rotatingClause bring their own leading comma, letting the sentence
 * still read correctly when an empty string takes their place. Two positions, a step of 75 and
 * direction.vertical give «2 posiciones, a 75 mm entre sí, de arriba abajo». In summary, size
 * already contains «mm», so the texts around it must not add the unit. The problem.join texts
 * carry their article because they follow «cruza».
 */
export const multiHoop = {
  // dentro de un círculo pequeño
  none: 'vacío',
  frame: 'Bastidor',
  hoop: 'Bastidor',
  rehoopRound: '{{name}} · {{size}}, el mayor rectángulo que cabe dentro',
  layoutsHoop: 'El bastidor de la disposición',
  chosenFrame: 'El bastidor elegido',
  designsFrame: 'El bastidor del diseño',
  mpLabel_one: '{{name}} · {{count}} posición de {{w}} × {{h}} mm',
  mpLabel_other: '{{name}} · {{count}} posiciones de {{w}} × {{h}} mm',
  fewer: 'Menos {{label}}',
  more: 'Más {{label}}',
  zoomHint:
    'Gira la rueda para ampliar, arrastra para desplazarte{{dragJoin}}, haz doble clic para verlo todo',
  zoomDragJoin: ', arrastra una unión para moverla',
  calibrateLabel: 'Calibrar el bastidor',
  calibrateNote:
    'En la prueba bordada con las distancias actuales, mide cuánto se apartan las cruces de cada posición de las de la posición anterior: hacia la derecha y hacia abajo, en mm (a la izquierda y hacia arriba son negativos). Si sus dos cruces tienen desviaciones distintas, escribe la media.',
  positionN: 'Posición {{n}}',
  right: 'derecha',
  positionRight: 'Posición {{n}}: mm a la derecha',
  down: 'abajo',
  positionDown: 'Posición {{n}}: mm hacia abajo',
  missLimit: 'Cada desviación es un número de mm, como máximo 50 en cada sentido.',
  correctionLimit:
    'Sumado a lo que ya se había medido, una posición quedaría a más de {{most}} mm de su sitio. Borra la calibración y mide otra vez.',
  joinOfColumns: 'Unión entre las columnas {{before}} y {{after}}',
  joinOfRows: 'Unión entre las filas {{before}} y {{after}}',
  saveCalTitle: 'Guarda estos valores con el bastidor; los usarán todas las disposiciones futuras.',
  save: 'Guardar',
  clearCalTitle:
    'Olvida la calibración del bastidor: sus posiciones vuelven a donde las pone el tamaño del bastidor',
  clearCalibration: 'Borrar calibración',
  cancel: 'Cancelar',
  ownFrameLabel: 'Tu propio bastidor multiposición',
  name: 'Nombre',
  optional: 'Opcional',
  positionsGo: 'Las posiciones van',
  topToBottom: 'De arriba abajo',
  leftToRight: 'De izquierda a derecha',
  rotatingCheck: 'Girado para la segunda posición',
  rotatingCheckTitle: 'Un bastidor giratorio: la segunda posición se borda con el bastidor girado 180°.',
  saveOwnTitle: 'Lo guarda en «Mis bastidores» y reparte el diseño con él',
  saveOwn: 'Guardar en «Mis bastidores»',
  noRoomOverlap: 'El bastidor de {{w}} × {{h}} mm no deja sitio para un solape de {{overlap}} mm.',
  anObject: 'un objeto',
  couldNotStitch: '{{name}} no se ha podido bordar y no está en ningún montaje.',
  couldNotStitchPiece: '{{name}} no se ha podido bordar por completo: una pieza no está en ningún montaje.',
  outsideStitches_one:
    'El montaje {{hooping}} bordaría {{count, number}} puntada fuera del campo del bastidor.',
  outsideStitches_other:
    'El montaje {{hooping}} bordaría {{count, number}} puntadas fuera del campo del bastidor.',
  outsideStitchesOfSeveral:
    'Los montajes {{list}} bordarían {{count, number}} puntadas fuera del campo del bastidor.',
  mpFrame: 'Bastidor multiposición',
  designSize: 'Diseño de {{w}} × {{h}} mm',
  nothingSewn: 'Todavía no se borda nada',
  reading: 'Leyendo el diseño…',
  title: 'Dividir en varios montajes',
  splitting: 'Dividiendo…',
  ready: 'Listo · {{s}} s',
  removeTitle:
    'Vuelve a bordar el diseño en un solo bastidor. Se quita la disposición y se recupera el bastidor anterior.',
  remove: 'Quitar',
  cancelTitle: 'Cierra sin cambiar nada (Esc)',
  applyTitle: 'Pone esta disposición en el diseño; el diseño en sí nunca se corta',
  apply: 'Aplicar al diseño',
  hoopingsLabel: 'Montajes',
  tabAllTitle: 'Todo el diseño, con todos los montajes, uniones y marcas',
  tabAll: 'Todo',
  hoopingTabTitle: 'Montaje {{n}}: lo que borda la máquina, con las marcas y el hilván incluidos',
  splittingDesign: 'Dividiendo el diseño…',
  partTitle_one: 'Montaje {{n}}: {{count}} paso de hilo. {{names}}',
  partTitle_other: 'Montaje {{n}}: {{count}} pasos de hilo. {{names}}',
  colourCount_one: '{{count}} color',
  colourCount_other: '{{count}} colores',
  emptyPartsDigitize: 'Todavía no hay nada que bordar: en los montajes es donde vas a digitalizar.',
  emptyParts: 'Ningún montaje borda nada.',
  fitsOne: 'El diseño cabe en un solo montaje de este bastidor: no hay nada que dividir.',
  fabricMoves: 'Cómo se mueve la tela',
  calibrationSewOutNote:
    'Este diseño es la prueba de calibración de {{name}}: expórtalo con un archivo por posición, bórdalo en un retal y escribe en «Calibrar…» lo que hayas medido.',
  itsFrame: 'su bastidor',
  positionsDesc_one: '{{count}} posición, a {{step}} mm, {{direction}}{{rotating}}.',
  positionsDesc_other: '{{count}} posiciones, a {{step}} mm entre sí, {{direction}}{{rotating}}.',
  rotatingClause: ', la segunda bordada con el bastidor girado',
  calibratedOn: 'Calibrado el {{date}}: cada posición está donde la midió la prueba.',
  spacingInferred:
    'Los fabricantes no publican la distancia entre posiciones: aquí se supone que las exteriores llegan hasta el borde del bastidor. Una prueba de calibración lo comprueba.',
  notCalibrated: 'Sin calibrar: una prueba de calibración comprueba las distancias.',
  staleCal: 'El diseño se repartió antes de la última calibración del bastidor.',
  staleCalAction: 'Repartir otra vez',
  calibrationSewOutTitle:
    'Abre en su propia pestaña un diseño de calibración con cruces numeradas, para bordarlo en un retal',
  calibrationSewOut: 'Prueba de calibración…',
  layoutWaits:
    'La disposición empezada se conserva: abre «Dividir en varios montajes» en su diseño para seguir con ella.',
  calibrateTitle:
    'Escribe lo que ha medido la prueba de calibración; lo usarán las disposiciones con este bastidor',
  calibrate: 'Calibrar…',
  ownFrameTitle:
    'Un bastidor multiposición tuyo: el campo de una posición, cuántas posiciones y a qué distancia. Se guarda en «Mis bastidores».',
  ownFrame: 'Tu propio bastidor…',
  fewestTitle:
    'El menor número de montajes que cubre el diseño; se prueba el bastidor en los dos sentidos y se descartan las celdas vacías',
  fewest: 'Mínimo de montajes',
  rows: 'Filas',
  columns: 'Columnas',
  turnHoop: 'Girar el bastidor',
  turnHoopTitle:
    'Bastidor girado 90°, con el lado largo a través del diseño; al exportar, cada parte se gira para que encaje en la máquina',
  overlap: 'Solape de los bastidores',
  overlapTitle:
    'Lo que comparten dos montajes vecinos, para uniones y marcas; aumenta si con ese número de montajes sobra sitio',
  margin: 'Margen en el bastidor',
  marginTitle: 'Queda libre por dentro del borde de cada bastidor: nada se borda más cerca',
  marginTitlePos: 'Queda libre por dentro del borde de cada posición: nada se borda más cerca',
  orderTitle: 'El orden en el que se bordan y se numeran los montajes',
  order: 'Orden',
  orderCustom: 'El tuyo',
  positionsNote: 'Las posiciones son las del propio bastidor; el diseño está centrado en él.',
  routeJoins: 'Dividir por donde haya pocas puntadas',
  routeJoinsTitle:
    'Cada unión busca su camino por huecos y zonas con pocas puntadas. Desactivado: recta, donde está',
  pieceOverlap: 'Solape de las puntadas',
  pieceOverlapTitle:
    'Donde se corta un objeto, la pieza que se borda primero sobrepasa la unión esta distancia, por debajo de la pieza posterior.',
  dragJoinNote: 'Arrastra una unión en la pestaña «Todo» para moverla.',
  regMarks: 'Marcas de registro',
  regMarksTitle: 'Dos cruces por unión, bordadas para poder comprobar la alineación y sacarlas después',
  markSize: 'Tamaño de las marcas',
  noMarks: 'Sin marcas: la tela se queda en el bastidor.',
  basting: 'Hilván en cada montaje',
  bastingTitle:
    'Un recuadro flojo que se borda primero alrededor del campo de cada montaje: sujeta la tela y mantiene la parte en su sitio en las máquinas que centran el diseño por su cuenta',
  hoopingsSew_one: 'montaje por bordar',
  hoopingsSew_other: 'montajes por bordar',
  stitchWord_one: 'puntada',
  stitchWord_other: 'puntadas',
  besides: 'de hilván y marcas',
  besidesTitle:
    'Además del diseño, en un paso de color propio: el hilván y las marcas que indican dónde va la tela',
  wholeTitle: 'Objetos que se bordan enteros en un solo montaje',
  whole: 'obj. enteros',
  cutTitle: 'Objetos cortados por una unión; cada pieza se borda de nuevo con su propio refuerzo',
  cut: 'obj. partidos',
  cutBetweenStitchesTitle:
    'Los objetos de puntadas se cortan entre puntadas, sin dejar nuevos agujeros de aguja',
  cutBetweenStitches: 'con corte entre puntadas',
  marks_one: 'marca',
  marks_other: 'marcas',
  sewTimeTitle:
    'Tiempo estimado de bordado a {{spm}} puntadas por minuto{{realWorld}}. Se ajusta en «Ajustes de la aplicación» › «General»',
  realWorldPace: ', ritmo real',
  toSew: 'de bordado',
  group: {
    thisDesign: 'Este diseño',
    myFrames: 'Mis bastidores',
  },
  own: {
    width: 'Ancho',
    widthTitle: 'El campo que borda UNA posición, a lo ancho (mm)',
    height: 'Altura',
    heightTitle: 'El campo que borda una posición, de arriba abajo (mm)',
    positions: 'Posiciones',
    positionsTitle: 'Cuántas posiciones tiene el bastidor',
    step: 'Paso',
    stepTitle: 'Cuánto se mueve el bastidor de una posición a la siguiente (mm)',
    noField: 'Escribe el campo que borda una posición: su ancho y su altura.',
    wrongCount: 'Un bastidor multiposición tiene de {{min}} a {{max}} posiciones.',
    noStep: 'Escribe cuánto se mueve el bastidor de una posición a la siguiente.',
    noOverlap:
      'Las posiciones deben solaparse: un paso de {{step}} mm no deja tela que compartan dos posiciones (el campo mide {{along}} mm a lo largo del bastidor).',
  },
  sections: {
    hoop: 'Bastidor',
    layout: 'Disposición',
    joins: 'Uniones',
    marks: 'Marcas',
  },
  kind: {
    rehoop: 'Volver a montar la tela en el bastidor',
    rehoopBlurb: 'La tela se saca y se vuelve a montar para cada parte',
    multi: 'Bastidor multiposición',
    multiBlurb: 'La tela se queda en el bastidor; el bastidor pasa a su siguiente posición',
  },
  direction: {
    vertical: 'de arriba abajo',
    horizontal: 'de izquierda a derecha',
  },
  orders: {
    rows: {
      label: 'Fila a fila',
      title: 'De izquierda a derecha y luego la fila de abajo',
    },
    columns: {
      label: 'Columna a columna',
      title: 'De arriba abajo y luego la columna de al lado',
    },
    centre: {
      label: 'Del centro hacia fuera',
      title: 'Primero el centro y luego hacia fuera: la tela queda más lisa donde se empieza',
    },
  },

  frameName: 'Dividido en {{summary}}',
  summary: {
    size: '{{w}} × {{h}} mm',
    positions_one: '{{count}} posición de {{size}}',
    positions_other: '{{count}} posiciones de {{size}}',
    hoopings_one: '{{count}} montaje de {{size}}',
    hoopings_other: '{{count}} montajes de {{size}}',
  },
  problem: {
    anObject: 'Un objeto',
    join: 'la unión {{a}}-{{b}}',
    joinsBetween: 'las uniones entre los montajes {{list}}',
    aJoin: 'una unión',
    outsideHooping: '{{name}} se sale del campo del montaje {{hooping}}.',
    // join: uno de los textos de arriba
    tooBig:
      '{{name}} cruza {{join}} y no cabe en ningún montaje. Las letras y los apliques nunca se cortan: reduce su tamaño o mueve la unión.',
    layering:
      '{{name}} cruza {{join}}. Sin el corte, se bordaría en mal orden respecto a lo que tapa, y las letras y los apliques nunca se cortan: mueve la unión.',
    noRoom:
      'El montaje {{hooping}} solo tiene sitio para una marca de registro: su solape está lleno de hilo. Un solape más ancho hace sitio.',
    noMark:
      'El montaje {{hooping}} no tiene sitio para ninguna marca de registro: su solape es demasiado estrecho o está lleno de hilo. Ensánchalo o alinea el montaje a ojo.',
    outsideHoopings: '{{name}} se sale de los campos de los montajes {{list}}.',
    noRooms:
      'Los montajes {{list}} solo tienen sitio para una marca de registro: sus solapes están llenos de hilo. Unos solapes más anchos hacen sitio.',
    noMarks:
      'Los montajes {{list}} no tienen sitio para marcas de registro: sus solapes son demasiado estrechos o están llenos de hilo. Ensánchalos o alinea los montajes a ojo.',
    leftOut:
      '{{name}} corresponde a una posición del bastidor que esta disposición deja fuera: vuelve a elegir el bastidor para repartir todas las posiciones que necesita.',
  },
}
