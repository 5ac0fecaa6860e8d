/**
 * Words the autofix tools in Spanish: their labels and descriptions, their tooltips, and the
 * reports on what each run changed or left alone. Reports are built from the inside out: a count
 * of 3 with «rellenos» from kinds gives «3 rellenos de densidad 6 a 5», which can then fill
 * {{detail}} in a finished sentence. Inserted pieces therefore carry no closing full stop, and
 * neither does desc, since tip.whole adds it. Messages quote other tools by label, such as
 * «Aplanar solapes» and «Ablandar rellenos», so renaming a label means updating those quotes.
 */
export const autofixPanel = {
  tools: {
    mergeSplitFills: {
      label: 'Unir rellenos partidos',
      desc: 'Las piezas de un mismo color que la digitalización separó forman un solo relleno',
    },
    borderSnap: {
      label: 'Encajar borde',
      desc: 'Un contorno que se ha separado de su relleno vuelve a su sitio, junto al borde',
    },
    bridgeGaps: {
      label: 'Tapar huecos',
      desc: 'Un relleno crece un poco por debajo de su borde para que no se vea tela en la unión',
    },
    sealMicroHoles: {
      label: 'Sellar microagujeros',
      desc: 'Se rellenan los agujeritos demasiado pequeños para bordarlos (para los de las letras está «Abrir huecos de letras»)',
    },
    refillShape: {
      label: 'Rehacer relleno',
      desc: 'Un relleno con agujeros o a parches se rehace como un solo relleno limpio; el contorno no cambia',
    },
    edgeExtender: {
      label: 'Prolongar líneas',
      desc: 'Una línea que se queda justo antes de otra línea o del borde de una forma se alarga hasta tocarla',
    },
    satinJoinExtender: {
      label: 'Prolongar satén',
      desc: 'El extremo de una columna de satén que toca otro objeto entra en él, para que la unión no se abra',
    },
    seamTrap: {
      label: 'Solapar colores',
      desc: 'Donde se juntan dos colores, el que se borda primero se mete debajo del otro para que no se vea la tela',
    },
    dustAndSpeckPurge: {
      label: 'Eliminar motas',
      desc: 'Se eliminan las motas microscópicas y las formas demasiado pequeñas para bordarlas',
    },
    flattenOverlaps: {
      label: 'Aplanar solapes',
      desc: 'El hilo enterrado bajo formas posteriores se recorta para siempre',
    },
    nodeSimplifier: {
      label: 'Simplificar nodos',
      desc: 'Un trazado con cientos de puntos se queda con los mínimos nodos que bordan el mismo contorno',
    },
    eraseStrayStitches: {
      label: 'Borrar puntadas sueltas',
      desc: 'Se quitan las puntadas huérfanas que han quedado fuera del diseño',
    },
    invisibleConnector: {
      label: 'Ocultar enlaces',
      desc: 'Un enlace visible se lleva por debajo de una forma que se bordará encima',
    },
    untangleCrossings: {
      label: 'Desenredar cruces',
      desc: 'Se desenreda un trazado o un contorno que se cruza consigo mismo',
    },
    ironOutLines: {
      label: 'Enderezar líneas',
      desc: 'Una línea que debería ser recta se endereza',
    },
    parallelStitchAligner: {
      label: 'Alinear puntadas',
      desc: 'Los ángulos de puntada desordenados de un relleno toman una sola dirección',
    },
    cornerSharpener: {
      label: 'Afilar esquinas',
      desc: 'Las esquinas romas y redondeadas se convierten en puntas nítidas',
    },
    perfectShapeSnap: {
      label: 'Forma perfecta',
      desc: 'Un contorno casi circular o casi rectangular toma la forma exacta',
    },
    curveHarmoniser: {
      label: 'Armonizar curvas',
      desc: 'Una curva con bultos se convierte en un solo trazo suave',
    },
    outlineLeveler: {
      label: 'Igualar contornos',
      desc: 'Los contornos de pespunte se igualan para que tengan el mismo grosor',
    },
    stitchDirectionTuner: {
      label: 'Girar puntadas',
      desc: 'La dirección del relleno gira 15° en sentido horario con cada clic en el botón',
    },
    followShapeGrain: {
      label: 'Seguir la forma',
      desc: 'Las filas del relleno giran siguiendo la forma en lugar de cruzarla en línea recta',
    },
    smoothJaggedEdges: {
      label: 'Alisar bordes',
      desc: 'Un borde calcado en escalera se convierte en una línea limpia',
    },
    autoReshape: {
      label: 'Remodelar',
      desc: 'Se igualan los bultos y los entrantes de un contorno',
    },
    symmetryMirror: {
      label: 'Simetría',
      desc: 'Una forma que debería ser simétrica se refleja a partir de su mitad mejor',
    },
    satinLeveler: {
      label: 'Igualar satén',
      desc: 'Se iguala una columna de satén de ancho irregular',
    },
    autoBluntTips: {
      label: 'Achatar puntas',
      desc: 'Una punta afilada como una aguja se achata lo justo para que la máquina pueda bordarla',
    },
    thinFillToSatin: {
      label: 'Relleno fino a satén',
      desc: 'Un relleno que en realidad es un trazo se convierte en una columna de satén por su línea central',
    },
    smartEdgeTrim: {
      label: 'Recortar flecos',
      desc: 'Se recorta el fleco de hilo que sobresale del borde',
    },
    unBunchEdges: {
      label: 'Espaciar bordes',
      desc: 'Se separan las puntadas que se amontonan en el interior de una curva cerrada o en una punta',
    },
    softenBulletproofFills: {
      label: 'Ablandar rellenos',
      desc: 'Un relleno o un satén demasiado denso vuelve a una densidad normal',
    },
    deCrowdCenters: {
      label: 'Despejar centros',
      desc: 'El centro de una estrella, donde todos los rayos perforan un mismo agujero, se abre en anillos escalonados',
    },
    densityMatcher: {
      label: 'Igualar densidad',
      desc: 'Las formas de un mismo color bordadas con densidades distintas pasan a tener la misma',
    },
    lengthenMicroStitches: {
      label: 'Alargar micropuntadas',
      desc: 'Las puntadas demasiado cortas se alargan, para que la aguja deje de pinchar en el mismo sitio',
    },
    relaxStitchTension: {
      label: 'Aflojar puntadas',
      desc: 'Las puntadas demasiado largas o tensas para una prenda se aflojan, para que el hilo deje de tirar',
    },
    trimThreadTails: {
      label: 'Cortar hilos largos',
      desc: 'Un enlace largo se convierte en un corte limpio y rematado',
    },
    tieOffGuard: {
      label: 'Asegurar remates',
      desc: 'Los objetos se rematan en sus extremos, y los enlaces sueltos entre las letras seleccionadas se cortan',
    },
    capFrameCenterer: {
      label: 'Centrador para gorras',
      desc: 'Para gorras: el diseño se borda del centro hacia fuera y de abajo arriba, para que no se abombe',
    },
    threadColourConsolidator: {
      label: 'Unificar hilos',
      desc: 'Los colores que apenas se distinguen pasan a ser un solo hilo, y la máquina se detiene menos veces',
    },
    underlayAnchor: {
      label: 'Añadir refuerzo',
      desc: 'Un relleno o un satén sin refuerzo recibe uno adecuado a su ancho',
    },
    fleeceMeshCover: {
      label: 'Malla para pelo y rizo',
      desc: 'Una malla ligera aplasta el rizo de la toalla bajo el diseño (dale a la malla el color de la toalla)',
    },
    knitStabilizer: {
      label: 'Estabilizar tejido elástico',
      desc: 'Un refuerzo cruzado y compensación de tracción para tejidos elásticos',
    },
    leatherPerforationShield: {
      label: 'Proteger cuero',
      desc: 'Menos puntadas, más largas, y un refuerzo más ligero, para que los agujeros no rasguen el cuero o la polipiel',
    },
    sheerFabricLightener: {
      label: 'Aligerar telas finas',
      desc: 'Un 30 % menos de hilo para organza, seda y voile',
    },
    puffyFoamLoft: {
      label: 'Volumen con espuma',
      desc: 'El satén se ensancha, se aprieta y se deja sin dividir para que corte limpiamente la espuma 3D',
    },
    autoApplique: {
      label: 'Aplique automático',
      desc: 'Un relleno plano y grande se convierte en un aplique: un trozo de tela con borde de satén, con muchas menos puntadas',
    },
    openLetterLoops: {
      label: 'Abrir huecos de letras',
      desc: 'En las letras pequeñas se abren los huecos cerrados, como el de una «e», para que se lean',
    },
    textBaselineSnap: {
      label: 'Alinear letras',
      desc: 'Las letras que se han salido de la línea vuelven a ella',
    },
    fontWeightMatcher: {
      label: 'Igualar grosor',
      desc: 'Se igualan entre sí las letras con trazos de distinto grosor',
    },
  },
  tip: {
    whole: '{{label}}. {{desc}}. {{scope}}.',
    scopeSweep: 'Actúa sobre la selección, o sobre todo el diseño si no hay nada seleccionado',
    scopeDesign: 'Actúa sobre todo el diseño, selecciones lo que selecciones',
    scopeSelection: 'Actúa sobre la selección',
    disabledStitchFile: 'No disponible mientras ves un archivo de bordado',
    disabledBusy: 'Hay otra corrección en marcha',
    disabledEmpty: 'Necesita un diseño en el lienzo',
    disabledSelect: 'Selecciona primero un objeto',
    disabledDesign: 'En el diseño no hay nada a lo que aplicarla',
    disabledSelection: 'En la selección no hay nada a lo que aplicarla',
  },
  // what: un texto de kinds
  densityMove_one: '{{count}} {{what}} de densidad {{from}} a {{to}}',
  densityMove_other: '{{count}} {{what}} de densidad {{from}} a {{to}}',
  // a, b: textos de n
  untouchedBoth: 'Se han dejado como estaban {{a}} y {{b}}.',
  // what: un texto de n
  untouched_one: 'Se ha dejado como estaba {{what}}.',
  untouched_other: 'Se han dejado como estaban {{what}}.',
  noBody:
    'Selecciona un relleno o un satén. Las líneas, los contornos sin bordar, los tipos de puntada decorativos, los apliques, el satén sobre espuma y las puntadas importadas se dejan como están.',
  exposed: 'el {{pct}} % queda al descubierto',
  colourChanges: 'cambios de color {{before}} → {{after}}',
  n: {
    line_one: '{{count}} línea',
    line_other: '{{count}} líneas',
    otherObject_one: '{{count}} objeto más',
    otherObject_other: '{{count}} objetos más',
    object_one: '{{count}} objeto',
    object_other: '{{count}} objetos',
    colourChange_one: '{{count}} cambio de color',
    colourChange_other: '{{count}} cambios de color',
    colourRun_one: '{{count}} serie de color',
    colourRun_other: '{{count}} series de color',
  },
  kinds: {
    fill_one: 'relleno',
    fill_other: 'rellenos',
    satin_one: 'zona de satén',
    satin_other: 'zonas de satén',
    column_one: 'columna',
    column_other: 'columnas',
  },
  baseline: {
    selectLettering:
      'Selecciona unas letras. Si las has dibujado tú, agrúpalas primero: así sabe esta herramienta qué formas componen una palabra.',
    followCurve: 'Esas letras siguen una curva, y parece intencionado. Al enderezarlas se perdería.',
    allOnLine_one:
      'Todas las letras están ya en la línea. No se ha tocado {{count}} que queda muy lejos de ella: un rasgo descendente o un acento no van en la línea base.',
    allOnLine_other:
      'Todas las letras están ya en la línea. No se han tocado {{count}} que quedan muy lejos de ella: un rasgo descendente o un acento no van en la línea base.',
    already: 'Todas las letras están ya en la línea base.',
    curvedTail_one: 'No se ha tocado {{count}} línea que está arqueada o girada.',
    curvedTail_other: 'No se han tocado {{count}} líneas que están arqueadas o giradas.',
    set_one: 'Se ha devuelto {{count}} letra a la línea base (hasta {{max}} mm).',
    set_other: 'Se han devuelto {{count}} letras a la línea base (hasta {{max}} mm).',
  },
  flatten: {
    done_one: 'Se ha recortado de {{count}} forma lo que tapan los objetos posteriores.',
    done_other: 'Se ha recortado de {{count}} formas lo que tapan los objetos posteriores.',
    deleted_one: 'Se ha eliminado {{count}} forma que no se veía en absoluto.',
    deleted_other: 'Se han eliminado {{count}} formas que no se veían en absoluto.',
  },
  purge: {
    nothingLettering_one:
      'No hay nada que eliminar. Las letras ({{count}} forma) se dejan como están, para que no pierdan puntos ni acentos.',
    nothingLettering_other:
      'No hay nada que eliminar. Las letras ({{count}} formas) se dejan como están, para que no pierdan puntos ni acentos.',
    nothing:
      'No hay nada que eliminar. Ninguna forma ocupa menos de {{area}} mm² ni es más fina de {{thin}} mm.',
    removedArea_one: 'Se ha quitado {{count}} mota ({{area}} mm² en total)',
    removedArea_other: 'Se han quitado {{count}} motas ({{area}} mm² en total)',
    removed_one: 'Se ha quitado {{count}} mota',
    removed_other: 'Se han quitado {{count}} motas',
  },
  refill: {
    alreadySolid: 'Esa forma ya es un solo relleno macizo, sin agujeros.',
    selectFilled:
      'Selecciona una zona rellena. Un contorno o una columna de satén no tienen interior que rellenar.',
    nothing: 'Ahí no hay nada que rellenar.',
    part_one: 'Se ha rellenado por completo {{count}} forma',
    part_other: 'Se han rellenado por completo {{count}} formas',
    holes_one: '{{count}} agujero menos',
    holes_other: '{{count}} agujeros menos',
    guides_one: '{{count}} curva guía menos',
    guides_other: '{{count}} curvas guía menos',
  },
  connector: {
    gone: 'Ese objeto ya no está en el diseño.',
    noBoundary: 'Ese objeto no tiene nodos a los que llevar su entrada y su salida.',
    onlyObject: 'Es el único objeto del diseño. No hay ningún enlace que ocultar.',
    nothingAfter:
      'No se borda nada después de este objeto, así que no hay nada bajo lo que ocultar el enlace.',
    trimAnswer: 'Lo mejor aquí es cortar el hilo.',
    noCover: 'Ningún relleno tapa este recorrido.',
    movedEntry: 'entrada oculta al {{pct}} %',
    movedExit: 'salida oculta al {{pct}} %',
    alreadyRouted: 'La entrada y la salida ya pasan por debajo de una forma posterior.',
    rerouted: 'El enlace pasa ahora por debajo de una forma posterior ({{detail}})',
    tooLong: {
      entry: 'El recorrido de entrada mide más de {{max}} mm, así que ya se corta el hilo.',
      exit: 'El recorrido de salida mide más de {{max}} mm, así que ya se corta el hilo.',
    },
  },
  sheer: {
    already:
      'Ya es lo bastante ligero para telas finas. La densidad de los rellenos no pasa de {{fill}} ni la del satén de {{satin}}, y ningún refuerzo tiene más de una pasada.',
    underlays_one: '{{count}} refuerzo aligerado a una sola pasada',
    underlays_other: '{{count}} refuerzos aligerados a una sola pasada',
    done_one: 'Se ha aligerado {{count}} forma para telas finas: {{detail}}.',
    done_other: 'Se han aligerado {{count}} formas para telas finas: {{detail}}.',
  },
  soften: {
    stacked_one: 'hay dos rellenos, uno encima del otro («Aplanar solapes» recorta el de abajo)',
    stacked_other:
      'hay {{count}} parejas de rellenos, uno encima del otro («Aplanar solapes» recorta el de abajo)',
    bound: 'la densidad de los rellenos no pasa de {{fill}} ni la del satén de {{satin}}',
    butStacked: 'Pero {{note}}.',
    nothing: 'Nada es demasiado denso: {{bound}}.',
    grids_one: '{{count}} refuerzo en cuadrícula → zigzag',
    grids_other: '{{count}} refuerzos en cuadrícula → zigzag',
    done_one: 'Se ha devuelto {{count}} forma a una densidad normal: {{detail}}.',
    done_other: 'Se han devuelto {{count}} formas a una densidad normal: {{detail}}.',
  },
  match: {
    aside_one: 'Se ha dejado como estaba {{count}} degradado, malla o aplique.',
    aside_other: 'Se han dejado como estaban {{count}} degradados, mallas o apliques.',
    agree: 'tus {{what}} ya tienen la misma densidad ({{span}})',
    agreeSame: 'tus {{what}} de cada color ya se bordan con la misma densidad ({{span}})',
    agreeWidest:
      'tus {{what}} de cada color ya tienen casi la misma densidad (la mayor diferencia: {{span}})',
    nothingAgree: 'No hay nada que igualar: {{what}}.',
    nothingShared:
      'No hay nada que igualar. No hay dos rellenos (ni satenes, ni columnas) del mismo color, y solo se nota cuando un mismo color se borda de dos maneras, una al lado de la otra: un color distinto puede tener otra densidad sin problema.',
    select:
      'Selecciona dos o más rellenos (o satenes, o columnas) de un mismo color para igualar su densidad. Las líneas, los contornos sin bordar, los tipos de puntada decorativos, los degradados, las mallas, los apliques y las puntadas importadas se dejan como están.',
    done_one:
      'Se ha igualado {{count}} forma con las demás: {{detail}}, la densidad con la que ya se borda la mayor parte de ese color.',
    done_other:
      'Se han igualado {{count}} formas con las demás: {{detail}}, la densidad con la que ya se borda la mayor parte de ese color.',
  },
  knit: {
    already:
      'Ya está estabilizado para tejidos de punto. Todo lo seleccionado tiene un refuerzo cruzado y al menos {{pull}} mm de compensación de tracción.',
    mesh_one: 'refuerzo cruzado en {{count}} zona',
    mesh_other: 'refuerzo cruzado en {{count}} zonas',
    zigzag_one: 'refuerzo en zigzag en {{count}} columna',
    zigzag_other: 'refuerzo en zigzag en {{count}} columnas',
    pull_one: 'compensación de tracción hasta {{mm}} mm en {{count}}',
    pull_other: 'compensación de tracción hasta {{mm}} mm en {{count}}',
    done_one: 'Se ha estabilizado {{count}} forma para tejido de punto: {{detail}}.',
    done_other: 'Se han estabilizado {{count}} formas para tejido de punto: {{detail}}.',
  },
  relax: {
    select:
      'Selecciona una zona o una columna de satén. Las líneas y las puntadas importadas se dejan como están.',
    dense_one: 'un satén es demasiado denso («Ablandar rellenos» lo corrige)',
    dense_other: '{{count}} satenes son demasiado densos («Ablandar rellenos» los corrige)',
    unmeasured_one: '{{count}} forma no se ha podido medir',
    unmeasured_other: '{{count}} formas no se han podido medir',
    unmeasuredAll_one:
      'No se han podido medir las puntadas de esta forma, y la comprobación previa dice por qué. No se ha comprobado el límite de {{max}} mm, y ninguna compensación de tracción pasa de {{pull}} mm.',
    unmeasuredAll_other:
      'No se han podido medir las puntadas de estas formas, y la comprobación previa dice por qué. No se ha comprobado el límite de {{max}} mm, y ninguna compensación de tracción pasa de {{pull}} mm.',
    butNotes: 'Pero {{notes}}.',
    nothing:
      'No hay nada demasiado largo ni demasiado tenso. Ninguna puntada pasa de {{max}} mm ni ninguna compensación de tracción de {{pull}} mm.',
    capped_one: 'puntadas limitadas a {{mm}} mm en {{count}} forma (la más larga medía {{longest}} mm)',
    capped_other: 'puntadas limitadas a {{mm}} mm en {{count}} formas (la más larga medía {{longest}} mm)',
    pulls_one: 'compensación de tracción {{from}} → {{to}} mm en {{count}}',
    pulls_other: 'compensación de tracción {{from}} → {{to}} mm en {{count}}',
    done_one: 'Se han aflojado las puntadas de {{count}} forma para una prenda: {{detail}}.',
    done_other: 'Se han aflojado las puntadas de {{count}} formas para una prenda: {{detail}}.',
  },
  leather: {
    select:
      'Selecciona un relleno, un satén o un pespunte. Los tipos de puntada decorativos, las texturas y las puntadas importadas se dejan como están.',
    already:
      'Ya está protegido para cuero. La densidad de los rellenos no pasa de {{density}}, con puntadas de {{fillStitch}} mm; las puntadas de satén pueden llegar a {{satinCap}} mm; ningún refuerzo tiene más de una pasada; la compensación de tracción es como máximo de {{pull}} mm, y los pespuntes tienen puntadas de {{lineStitch}} mm.',
    fillStitches_one: 'puntadas de relleno {{from}} → {{to}} mm en {{count}}',
    fillStitches_other: 'puntadas de relleno {{from}} → {{to}} mm en {{count}}',
    satinCap_one: 'puntadas de satén de {{from}} → {{to}} mm sin dividir en {{count}}',
    satinCap_other: 'puntadas de satén de {{from}} → {{to}} mm sin dividir en {{count}}',
    underlays_one: '{{count}} refuerzo → una sola pasada',
    underlays_other: '{{count}} refuerzos → una sola pasada',
    pulls_one: 'compensación de tracción {{from}} → {{to}} mm en {{count}}',
    pulls_other: 'compensación de tracción {{from}} → {{to}} mm en {{count}}',
    lines_one: '{{count}} pespunte con puntadas de {{from}} → {{to}} mm',
    lines_other: '{{count}} pespuntes con puntadas de {{from}} → {{to}} mm',
    othersNote_one: 'Se ha dejado como estaba {{count}} objeto más.',
    othersNote_other: 'Se han dejado como estaban {{count}} objetos más.',
    done_one: 'Se ha protegido {{count}} forma para cuero: {{detail}}.',
    done_other: 'Se han protegido {{count}} formas para cuero: {{detail}}.',
  },
  trails: {
    unmeasured_one:
      'No se han podido medir las puntadas de {{count}} objeto, así que no se sabe por dónde van los enlaces entre objetos. La comprobación previa dice por qué.',
    unmeasured_other:
      'No se han podido medir las puntadas de {{count}} objetos, así que no se sabe por dónde van los enlaces entre objetos. La comprobación previa dice por qué.',
    imported_one:
      'No se ha tocado {{count}} enlace hacia un objeto importado: se queda como está en su archivo',
    imported_other:
      'No se han tocado {{count}} enlaces hacia objetos importados: se quedan como están en sus archivos',
    unlocked_one:
      'No se ha cortado {{count}} salto porque las puntadas anteriores no tienen remate: si se corta ahí, podrían deshacerse',
    unlocked_other:
      'No se han cortado {{count}} saltos porque las puntadas anteriores no tienen remate: si se corta ahí, podrían deshacerse',
    allTrim:
      'El hilo se corta ya entre todos los objetos: las puntadas de enlace están desactivadas en «Remates y cortes».',
    none: 'No queda a la vista ningún enlace de {{min}} mm o más. Todos son cortos, quedan ocultos bajo otras puntadas o ya se cortan.',
    jumpsOne: 'Era un salto de un diseño importado.',
    jumpsAll: 'Todos eran saltos de un diseño importado.',
    jumpsSome_one: '{{count}} de ellos era un salto de un diseño importado.',
    jumpsSome_other: '{{count}} de ellos eran saltos de un diseño importado.',
    done_one:
      'Se ha cortado {{count}} enlace que quedaría sobre la tela ({{range}}, {{exposed}}): cortes {{trims}}, con el orden de bordado actual.',
    done_other:
      'Se han cortado {{count}} enlaces que quedarían sobre la tela ({{range}}, {{exposed}}): cortes {{trims}}, con el orden de bordado actual.',
  },
  tie: {
    // which: un texto de más abajo
    locksOn: 'remates activados en todo el diseño ({{which}})',
    locksOnEach_one: 'remates de {{count}} puntada activados en todo el diseño ({{which}})',
    locksOnEach_other: 'remates de {{count}} puntadas activados en todo el diseño ({{which}})',
    lengthened_one: 'remates alargados a {{count}} puntada en todo el diseño',
    lengthened_other: 'remates alargados a {{count}} puntadas en todo el diseño',
    hops_one:
      '{{count}} enlace entre letras → corte rematado ({{range}}, {{exposed}}), con el orden de bordado actual',
    hops_other:
      '{{count}} enlaces entre letras → cortes rematados ({{range}}, {{exposed}}), con el orden de bordado actual',
    unmeasured_one:
      'no se han podido medir las puntadas de {{count}} objeto, así que no se han comprobado los enlaces entre letras',
    unmeasured_other:
      'no se han podido medir las puntadas de {{count}} objetos, así que no se han comprobado los enlaces entre letras',
    alreadySelect:
      'Los remates ya están activados en los extremos de todos los objetos. Selecciona letras para asegurar los enlaces entre ellas.',
    alreadyBut:
      'Los remates ya están activados en los extremos de todos los objetos, pero {{note}}. La comprobación previa dice por qué.',
    alreadyNone:
      'Los remates ya están activados en los extremos de todos los objetos, y entre las letras seleccionadas no queda al descubierto ningún enlace de una puntada ({{mm}} mm) o más; uno más corto es una sola puntada y no hay nada que cortar.',
    done: 'Hilo asegurado: {{detail}}.',
    which: {
      both: 'inicial y final',
      tieIn: 'inicial',
      tieOff: 'final',
    },
  },
  cap: {
    already:
      'Ya se borda desde el centro: del medio del diseño hacia fuera y de abajo arriba ({{objects}}, {{changes}}).',
    coloursSame_one: 'cambios de color, los mismos ({{count}})',
    coloursSame_other: 'cambios de color, los mismos ({{count}})',
    done: 'El diseño se borda ahora desde el centro, para una gorra: {{moved}} de {{objects}} han cambiado de sitio, en {{runs}}; {{colours}}. «Reducir cambios de hilo», en cambio, busca los mínimos cortes.',
  },
  consol: {
    select: 'Nada de lo seleccionado lleva hilo. Selecciona objetos para comparar sus colores.',
    oneColour: 'Aquí todo es ya de un solo color. No hay nada que unificar.',
    none: 'Todos los colores se distinguen. Los más parecidos son {{a}} y {{b}}, con una diferencia de {{delta}} ΔE (se unifican por debajo de {{tol}}).',
    thread: '{{color}} ({{name}} {{code}})',
    phrase_one: '{{count}} color → {{color}} (diferencia: {{delta}} ΔE como mucho)',
    phrase_other: '{{count}} colores → {{color}} (diferencia: {{delta}} ΔE como mucho)',
    stops: 'cambios de color {{before}} → {{after}}',
    stopsSame_one:
      'cambios de color, los mismos ({{count}}). Los colores unidos todavía no se bordan seguidos («Reducir cambios de hilo» ya puede juntarlos)',
    stopsSame_other:
      'cambios de color, los mismos ({{count}}). Los colores unidos todavía no se bordan seguidos («Reducir cambios de hilo» ya puede juntarlos)',
    done: 'Hilos unificados: {{detail}}; {{stops}}.',
  },
  level: {
    select:
      'Selecciona los contornos que quieres igualar: líneas de pespunte, de pespunte triple o de zigzag, o formas con borde.',
    onlyOne: 'Aquí solo hay un contorno de cada tipo. Selecciona dos o más del mismo tipo para igualarlos.',
    already:
      'Tus contornos ya coinciden. Todas las longitudes de puntada difieren menos del {{tol}} % de las de su grupo, y todos los bordes tienen el mismo ancho, con {{width}} mm de margen.',
    moveStitches: '{{noun}}: puntadas de {{from}} a {{to}} mm',
    move: '{{noun}} de densidad {{from}} a {{to}}',
    width: '{{noun}} de {{mm}} mm de ancho',
    converted: '1 contorno de {{from}} entre los de {{among}} se borda ahora como {{to}}',
    others_one: 'Se ha dejado como estaba {{count}} contorno decorativo.',
    others_other: 'Se han dejado como estaban {{count}} contornos decorativos.',
    done_one: 'Se ha igualado {{count}} contorno al mismo grosor: {{detail}}.',
    done_other: 'Se han igualado {{count}} contornos al mismo grosor: {{detail}}.',
    noun: {
      runningLine: 'pespuntes',
      beanStitchLine: 'pespuntes triples',
      zigzagLine: 'líneas de zigzag',
      runningBorder: 'bordes de pespunte',
      beanStitchBorder: 'bordes de pespunte triple',
      zigzagBorder: 'bordes de zigzag',
      satinBorder: 'bordes de satén',
    },
    typeAdj: {
      running: 'pespunte',
      triple: 'pespunte triple',
    },
    typePred: {
      running: 'pespunte',
      triple: 'pespunte triple',
    },
  },
}
