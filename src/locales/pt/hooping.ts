/**
 * Holds the Portuguese messages about splitting a design into hoopings and writing a file for
 * each. The hooping and part variants recur in label, outside and outsideOfSeveral, so a change of
 * wording has to be made in all three. A finished label opens the file messages: label.part with
 * number 2, then file a.pes, 1200 stitches and count 3, starts “Parte 2: a.pes” and ends in “3
 * cores”. There count is the number of colours and picks the plural, while stitches is only
 * formatted as a number.
 */
export const hooping = {
  noLayout: 'A matriz não está dividida em bastidores.',
  nothingToSew: 'Não há nada em nenhum bastidor: a matriz não tem nada para bordar.',
  inNone: 'Não está em nenhum bastidor.',
  // Um bastidor com várias posições costura partes.
  label: {
    hooping: 'Bastidor {{number}}',
    part: 'Parte {{number}}',
  },
  fileWritten_one: '{{label}}: {{file}} ({{stitches, number}} pontos, {{count}} cor)',
  fileWritten_other: '{{label}}: {{file}} ({{stitches, number}} pontos, {{count}} cores)',
  fileNotWritten: '{{label}}: não foi gravado. {{error}}',
  guideWritten: 'Guia de montagem no bastidor: {{file}}',
  guideNotWritten: 'O guia de montagem no bastidor não foi gravado: {{error}}',
  outside: {
    hooping: 'No bastidor {{number}} há pontos fora da área de bordado.',
    part: 'Na parte {{number}} há pontos fora da área de bordado.',
  },
  outsideOfSeveral: {
    hooping: 'Nos bastidores {{list}} há pontos fora da área de bordado.',
    part: 'Nas partes {{list}} há pontos fora da área de bordado.',
  },
  objectsMissing_one:
    '{{count}} objeto não pôde ser bordado e não está em nenhum arquivo: execute a verificação prévia para ver qual.',
  objectsMissing_other:
    '{{count}} objetos não puderam ser bordados e não estão em nenhum arquivo: execute a verificação prévia para ver quais.',
  piecesMissing_one:
    '{{count}} objeto não pôde ser bordado inteiro: uma parte dele não está em nenhum arquivo.',
  piecesMissing_other:
    '{{count}} objetos não puderam ser bordados inteiros: partes deles não estão em nenhum arquivo.',
}
