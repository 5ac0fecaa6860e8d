export const hooping = {
  noLayout: 'El diseño no está repartido en montajes.',
  nothingToSew: 'Ningún montaje borda nada: el diseño no tiene nada que bordar.',
  inNone: 'Ningún montaje lo borda.',
  // Un bastidor con varias posiciones borda partes.
  label: {
    hooping: 'Montaje {{number}}',
    part: 'Parte {{number}}',
  },
  fileWritten_one: '{{label}}: {{file}} ({{stitches, number}} puntadas, {{count}} color)',
  fileWritten_other: '{{label}}: {{file}} ({{stitches, number}} puntadas, {{count}} colores)',
  fileNotWritten: '{{label}}: no se ha escrito. {{error}}',
  guideWritten: 'Guía de los montajes: {{file}}',
  guideNotWritten: 'No se ha escrito la guía de los montajes: {{error}}',
  outside: {
    hooping: 'El montaje {{number}} borda puntadas fuera del campo del bastidor.',
    part: 'La parte {{number}} borda puntadas fuera del campo del bastidor.',
  },
  outsideOfSeveral: {
    hooping: 'Los montajes {{list}} bordan puntadas fuera del campo del bastidor.',
    part: 'Las partes {{list}} bordan puntadas fuera del campo del bastidor.',
  },
  objectsMissing_one:
    '{{count}} objeto no se ha podido bordar y no está en ningún archivo: ejecuta la comprobación previa para ver cuál.',
  objectsMissing_other:
    '{{count}} objetos no se han podido bordar y no están en ningún archivo: ejecuta la comprobación previa para ver cuáles.',
  piecesMissing_one: '{{count}} objeto no se ha podido bordar entero: una pieza no está en ningún archivo.',
  piecesMissing_other:
    '{{count}} objetos no se han podido bordar enteros: algunas piezas no están en ningún archivo.',
}
