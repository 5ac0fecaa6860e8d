/**
 * Spanish sentences for failures and warnings about objects, embroidery files, fonts, pictures,
 * drawings, disks and requests. Some report a refusal, while others tell what was dropped or
 * altered although the file is still read or written, so their tone must not suggest failure. No
 * key has a plural suffix: one stop and several stops are separate keys, and the caller must pick
 * between them. Placeholders must keep their names, and units sit in the text: {{most}} counts
 * millions of pixels in pictureTooLarge, so 12000 × 10000 exceeds a most of 100, but megabytes in
 * pictureFileTooLarge.
 */
export const problems = {
  // con un objeto
  tooThin: 'Este objeto es demasiado fino para bordarlo.',
  tooSmallForBand: 'Este objeto es demasiado pequeño para un borde tan ancho.',
  pointWithoutPlace: 'Este objeto tiene un punto sin posición. Dibújalo de nuevo.',
  tooLargeToSew: 'Este objeto es demasiado grande para bordarlo: mide más de 2 m.',

  // con un archivo de bordado que se lee
  formatUnknown: '«{{extension}}» no es un formato de archivo de bordado.',
  formatMissing: 'El nombre del archivo no tiene extensión, así que no se sabe su formato.',
  formatNotRead: 'Los archivos {{format}} no se pueden leer.',
  notThisFormat: 'Esto no es un archivo {{format}}.',
  noStitchesInFile: 'Este archivo no contiene puntadas.',
  noStitchFile: 'Este archivo está dañado o no es un archivo de bordado de este tipo.',
  fileCutShort: 'Este archivo está dañado o incompleto.',
  mayBeDamaged:
    'Puede que este archivo esté dañado. Antes de bordarlo, comprueba que el diseño está completo.',
  stitchesDamaged: 'Las puntadas de este archivo están dañadas.',
  fileTooLarge: 'Este archivo es demasiado grande para ser un archivo de bordado.',
  moreStitchesThanRead: 'Este archivo tiene más de {{most, number}} puntadas.',
  moreStitchesThanAnyDesign: 'Este archivo dice contener más puntadas que cualquier diseño.',

  // con un archivo de bordado que se escribe
  formatNotWritten: 'Los archivos {{format}} no se pueden escribir.',
  formatNotWrittenUse:
    'Los archivos {{format}} no se pueden escribir. Para las mismas máquinas, elige {{instead}}.',
  designEmpty: 'Este diseño no tiene puntadas.',
  outsideEveryHoop: 'Una puntada de este diseño queda fuera de cualquier bastidor.',
  tooManyStitches:
    'Este diseño tiene {{has, number}} puntadas y movimientos; en un archivo {{format}} caben como máximo {{most, number}}.',
  tooManyColourBlocks:
    'Este diseño tiene {{has, number}} bloques de color; en un archivo {{format}} caben como máximo {{most, number}}.',
  tooManyThreadColours:
    'Este diseño tiene {{has, number}} colores de hilo; en un archivo {{format}} caben como máximo {{most, number}}.',
  cameOutCounted: 'El archivo ha salido con {{read, number}} puntadas en lugar de {{written, number}}.',
  cameOutMoved: 'El archivo ha salido con puntadas en otros sitios.',
  cameOutChanged: 'El archivo ha salido con otros cortes o cambios de hilo.',

  // con una fuente
  fontMissing: 'El archivo de la fuente ya no está.',
  fontDamaged: 'El archivo de la fuente está dañado o no es una fuente.',
  fontWithoutFace: 'El archivo de la fuente no contiene ese estilo.',
  fontWithoutOutlines: 'Esta fuente no tiene contornos que bordar: sus letras son imágenes.',
  embroideryFontUnknown: 'Esta versión no tiene esa fuente de bordado.',

  // con una imagen
  pictureTooLarge:
    'Esta imagen tiene {{width, number}} × {{height, number}} píxeles. Se pueden leer como máximo {{most, number}} millones: redúcela primero.',
  pictureFileTooLarge: 'Este archivo es demasiado grande para una imagen: ocupa más de {{most, number}} MB.',
  pictureEmpty: 'En esta imagen solo se ve el fondo.',
  photoEmpty: 'En esta parte de la foto no hay nada que bordar.',
  chartEmpty: 'Esta carta de hilos no tiene hilos.',
  pictureDamaged: 'Esto no es una imagen que se pueda leer, o está dañada.',

  outlinesTangled: 'Los contornos se cruzan demasiadas veces para bordarlos. Simplifícalos primero.',

  // con un dibujo; una parte se lee de todos modos
  drawingDamaged: 'Esto no es un dibujo SVG, o está dañado.',
  drawingTooDetailed:
    'Este dibujo tiene demasiados detalles para bordarlo. Simplifícalo en el programa con el que se dibujó.',
  drawingText: 'Se ha omitido el texto. Conviértelo en contornos en el programa con el que se dibujó.',
  drawingPictures: 'Se han omitido las imágenes incluidas en el dibujo.',
  drawingPatterns: 'Se han omitido las zonas rellenas con un motivo.',
  drawingGradients: 'Los degradados se han convertido en colores lisos.',
  drawingEffects: 'Se han omitido los efectos, como sombras y desenfoques.',
  drawingOtherFiles: 'Se han omitido las partes que están en otros archivos.',

  // con lo que cabe en un formato; el archivo se escribe de todos modos
  experimentalFormat:
    'Los archivos {{format}} son experimentales: puede que algunas máquinas no los acepten.',
  otherColoursShown:
    'A partir del segundo hilo, la pantalla de la máquina mostrará otros colores. Las puntadas no cambian.',
  nearestColoursShown:
    'Los archivos {{format}} solo conocen {{colours, number}} colores. La pantalla de la máquina mostrará estos hilos con otro color: {{threads}}. No hagas caso a ese color: enhebra los hilos del diseño.',
  fewerNeedles:
    'Los archivos {{format}} admiten {{needles}} agujas, y este diseño tiene {{has}} hilos: la máquina se detendrá cuando una aguja necesite otro.',
  largerThanHoops:
    'El diseño es más grande que el mayor bastidor de los archivos {{format}}, {{width}} × {{height}} mm.',
  farFromMiddle:
    'El diseño cabe en el mayor bastidor de los archivos {{format}}, {{width}} × {{height}} mm, pero está demasiado lejos del centro. Llévalo al centro y guarda el archivo otra vez.',
  liesAcrossHoop:
    'Las máquinas para archivos {{format}} usan en vertical su bastidor de {{width}} × {{height}} mm, y el diseño está en horizontal. Si la tuya pide uno más grande, gira el bastidor y el diseño 90° y exporta otra vez.',
  noThreadColours: 'Los archivos {{format}} no guardan los colores de los hilos.',
  noThreadNames: 'Los archivos {{format}} no guardan los nombres de los hilos.',
  noCuts: 'Los archivos {{format}} no tienen cortes: corta a mano los hilos entre las partes.',
  stopBecomesChange:
    'Los archivos {{format}} no tienen paradas: en su lugar, la máquina pide un cambio de hilo. No lo cambies. Puede mostrar otro color antes o después: enhebra el tuyo.',
  stopsBecomeChanges:
    'Los archivos {{format}} no tienen paradas: en su lugar, la máquina pide {{stops}} cambios de hilo. No lo cambies. Puede mostrar otro color antes o después: enhebra el tuyo.',

  // con cualquier archivo
  fileMissing: 'El archivo o su carpeta ya no están.',
  fileDenied:
    'El archivo está protegido contra escritura, o no tienes permiso para usarlo o para su carpeta.',
  fileIsFolder: 'Hay una carpeta con ese nombre.',
  fileBusy: 'Otro programa está usando el archivo.',
  fileNameTooLong: 'El nombre es demasiado largo.',
  fileNameGarbled:
    'El nombre de este archivo se escribió con otro juego de caracteres y no se puede usar. Ponle otro nombre al archivo.',
  fileNameRefused: 'El disco no admite este nombre. Quita las comillas y los caracteres : ? * < > |',
  diskFull: 'El disco está lleno.',
  diskFailed: 'El disco ha fallado.',
  diskSilent: 'El disco no responde. Puede que esté en reposo o que ya no esté conectado.',

  // con una petición
  tookTooLong: 'Tardaba demasiado y se ha detenido.',
  outOfMemory: 'No hay memoria suficiente para esto.',
  superseded: 'Ya no hace falta: hay un cambio más reciente.',
  requestUnreadable: 'No se puede leer la petición.',
  methodUnknown: 'El generador de puntadas no tiene ningún método «{{method}}».',
  parameterMissing: 'Falta el parámetro «{{name}}».',
  parameterNotNumber: 'El parámetro «{{name}}» debe ser un número.',
  parameterNotPositive: 'El parámetro «{{name}}» debe ser mayor que 0.',
  parameterNotText: 'El parámetro «{{name}}» debe ser un texto.',
  parameterNotList: 'El parámetro «{{name}}» debe ser una lista.',
  parameterNotRecord: 'El parámetro «{{name}}» debe ser un registro.',
  internal: 'Error interno: {{reason}}',
}
