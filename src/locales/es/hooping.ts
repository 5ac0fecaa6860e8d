/**
 * Wording for the result of exporting a design split over several hoopings: files written or not,
 * stitches outside the field, and objects missing from the files. Where label, outside and
 * outsideOfSeveral offer both hooping and part, the caller must use the same key throughout, or
 * one report would mix «Bastidor 2» with «Parte 2». In fileWritten the plural follows {{count}},
 * the number of colours, while {{stitches}} is only formatted: 900 stitches in one colour end in
 * «(900 puntadas, 1 color)». A single number goes to outside, a joined list to outsideOfSeveral.
 */
export const hooping = {
  noLayout: 'El diseño no está dividido en bastidores.',
  nothingToSew: 'Ningún bastidor borda nada: el diseño no tiene nada que bordar.',
  inNone: 'Ningún bastidor lo borda.',
  // Un bastidor con varias posiciones borda partes.
  label: {
    hooping: 'Bastidor {{number}}',
    part: 'Parte {{number}}',
  },
  fileWritten_one: '{{label}}: {{file}} ({{stitches, number}} puntadas, {{count}} color)',
  fileWritten_other: '{{label}}: {{file}} ({{stitches, number}} puntadas, {{count}} colores)',
  fileNotWritten: '{{label}}: no se ha escrito. {{error}}',
  guideWritten: 'Guía de los bastidores: {{file}}',
  guideNotWritten: 'No se ha escrito la guía de los bastidores: {{error}}',
  outside: {
    hooping: 'El bastidor {{number}} borda puntadas fuera de su campo.',
    part: 'La parte {{number}} borda puntadas fuera del campo del bastidor.',
  },
  outsideOfSeveral: {
    hooping: 'Los bastidores {{list}} bordan puntadas fuera de sus campos.',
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
