/**
 * Spanish wording for the figures shown about a design, for its sewing time and for the check made
 * before it is sewn. A caller looks a text up by key and fills each {{…}} by name, so a
 * placeholder renamed here but not there is left unfilled. Where a key ends in _one or _other, the
 * value of count picks the form. Fixes are described as tried on a copy first, which is why an
 * attempt that fails during the trial, or is overtaken by an edit, is reported as having changed
 * nothing. Short labels sit beside the longer hints that explain them.
 */
export const designInfoBar = {
  aboutDesign: 'Datos del diseño',
  changes: 'Paradas',
  checkSidecarStatusStatusBar: 'Espera un momento e inténtalo de nuevo.',
  checkWhetherDesignWillActually:
    'Comprueba si este diseño se va a bordar bien: densidad, puntadas cortas, cortes, bastidor, cobertura',
  checking: 'Comprobando…',
  colors: 'Colores',
  designChangedWhileResolveWas:
    'El diseño ha cambiado mientras se probaban los arreglos, así que no se ha modificado nada. Pulsa otra vez «Resolver».',
  designHasChangedSinceLast:
    'El diseño ha cambiado desde la última comprobación. Pulsa para comprobarlo otra vez',
  designSizeBoundingBoxEvery:
    'Tamaño del diseño: el recuadro que abarca todos los objetos, ancho × altura en {{v}}',
  estTime: 'Tiempo',
  estimatedTime:
    'Tiempo estimado de bordado a {{speed, number}} puntadas por minuto. Haz clic para indicar la velocidad de tu máquina',
  estimatedTimeRealWorld:
    'Tiempo estimado de bordado a {{speed, number}} puntadas por minuto, más despacio en las esquinas y en las puntadas cortas. Haz clic para indicar la velocidad de tu máquina',
  everyNeedlePenetrationMachineWill:
    'Todas las puntadas que dará la máquina, incluidos los remates y los enlaces',
  needlePenetrationsOpenedFileJumps: 'Puntadas del archivo abierto (sin contar los saltos)',
  objects: 'Objetos',
  objectsDesignShapesLetteringLines: 'Objetos del diseño: formas, letras y líneas',
  openedFileSSizeWidth: 'El tamaño del archivo abierto, ancho × altura en {{v}}',
  preflight: 'Comprobación previa',
  preflightCouldNotRunStitch:
    'No se ha podido hacer la comprobación previa. El generador de puntadas no ha respondido.',
  preflightFoundIssuesDesignOpen:
    'La comprobación previa ha encontrado problemas en este diseño. Haz clic para verlos y resolverlos',
  preflightFoundNoProblemsDesign:
    'La comprobación previa no ha encontrado problemas. Este diseño debería bordarse bien',
  readOpenedFileNotYour: 'Leído del archivo abierto, no de tu diseño',
  resolveCouldNotApplyChanges: 'No se han podido aplicar los arreglos: {{error}}',
  resolveCouldNotCheckChanges:
    'No se han podido probar los arreglos, así que no se ha modificado nada: {{error}}',
  selection: 'Selección',
  size: 'Tamaño',
  selectionSize_one: 'Tamaño de la selección actual ({{count}} objeto), ancho × altura en {{v}}',
  selectionSize_other: 'Tamaño de la selección actual ({{count}} objetos), ancho × altura en {{v}}',
  source: 'Original',
  stitches: 'Puntadas',
  threadChangesMachineWillStop: 'Cambios de hilo y paradas, en el orden de bordado',
  stopBeforeStep: 'Antes del paso {{step}} · {{stop}}',
  severalNeedlesSewOn:
    'Una máquina con varias agujas sigue bordando al cambiar de hilo: programa allí una parada en su panel.',
  threadColours: 'Colores de hilo de este diseño',
  threadColoursFirstSix: 'Colores de hilo de este diseño (se muestran los seis primeros)',
  threadColoursOpenedFile: 'Colores de hilo del archivo abierto',
  threadTrimsBetweenObjectsSew:
    'Cuántas veces se corta el hilo entre objetos. Los remates y los enlaces están incluidos en las puntadas.',
  toolArmedCanvas: 'La herramienta activada en el lienzo',
  trims: 'Cortes',
}

/**
 * Three forms for three lengths of time; the caller chooses, since the texts hold no limits
 * themselves. With totalMins 12 and secs 30 the second reads "12 min 30 s". With hours 1 and mins
 * 15 the third reads "1 h 15 min", and has no place for seconds. The first key is quoted because
 * it starts with a digit.
 */
export const formatSewTime = {
  '1Min': '< 1 min',
  totalminsMSecsS: '{{totalMins}} min {{secs}} s',
  hoursHMinsM: '{{hours}} h {{mins}} min',
}

/**
 * Some entries are fragments that complete another. The v in resolveChangedVCtrlZ takes a
 * lower-case phrase such as theDesign or changedObjects: with count 3 it reads «Resolver» ha
 * cambiado 3 objetos. The action in actionOneCtrlZUndoes must bring its own full stop, because a
 * new sentence follows it directly. The hint with length has only a plural wording, so a single
 * object needs selectObjectShowCanvas instead. Figures such as 0,5 mm and 0,78 % are written into
 * the sentences, so a changed limit or median has to be changed here by hand too.
 */
export const preflightPanel = {
  selectLengthObjectsProblemShow:
    'Selecciona los {{length}} objetos con este problema y los muestra en el lienzo',
  selectObjectShowCanvas: 'Selecciona este objeto y lo muestra en el lienzo',
  actionOneCtrlZUndoes: '{{action}} Un solo Ctrl+{{key.undo}} lo deshace.',
  resolve: 'Resolver',
  sewDesignSeveralHoopingsHoop: 'Borda el diseño por partes, en varios bastidores como este',
  changeHowDesignLaidOut: 'Cambia cómo se reparte el diseño en sus bastidores',
  splitAcrossHoopings: 'Dividir en bastidores…',
  multiHoop: 'Dividir en varios bastidores…',
  preflightWillSew: 'Comprobación previa: ¿se bordará bien?',
  howToFix: 'Cómo arreglarlo',
  fixEveryIssueResolveCan: 'Arregla todo lo que se puede arreglar solo; el resto te lo deja a ti',
  resolving: 'Resolviendo…',
  resolveAll: 'Resolver todo',
  close: 'Cerrar',
  generatingStitchesChecking: 'Generando las puntadas y comprobándolas…',
  resolvingTryingEachFixCopy: 'Resolviendo: cada arreglo se prueba primero en una copia del diseño…',
  designHasChangedSinceCheck: 'El diseño ha cambiado desde esta comprobación.',
  checkAgain: 'Comprobar otra vez',
  noProblems: 'No se han encontrado problemas. Este diseño debería bordarse bien.',
  resolveChangedVCtrlZ: '«Resolver» ha cambiado {{v}}. Ctrl+{{key.undo}} lo deshace.',
  theDesign: 'el diseño',
  resolveCouldNotChangeAnything: 'Aquí no se ha podido cambiar nada',
  stitchesPerMmCoverageCorrected:
    'Puntadas por mm² de superficie bordada; lo que se solapa se cuenta una vez',
  professionalDesignsMedian078:
    'Puntadas de menos de 0,5 mm. La mitad de los diseños profesionales tiene menos del 0,78 %',
  shortStitches: 'Puntadas cortas',
  trimsDesignProfessionalMedianUnder:
    'Cortes de hilo en este diseño. La mitad de los diseños profesionales tiene menos de uno por color',
  colours: 'colores',
  longestSingleStitchDesignClamped:
    'La puntada más larga del diseño. Quendle Studio divide todo lo que sea más largo de lo que puede hacer una máquina',
  longestStitch: 'Puntada más larga',
  stitches: 'puntadas',
  changedObjects_one: '{{count}} objeto',
  changedObjects_other: '{{count}} objetos',
}
