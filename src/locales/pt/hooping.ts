export const hooping = {
  noLayout: 'O design não tem layout de bastidor.',
  nothingToSew: 'Nenhum bastidor costura nada: o design não tem nada para costurar.',
  inNone: 'Nenhum bastidor o costura.',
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
    hooping: 'O bastidor {{number}} costura pontos fora da área do bastidor.',
    part: 'A parte {{number}} costura pontos fora da área do bastidor.',
  },
  outsideOfSeveral: {
    hooping: 'Os bastidores {{list}} costuram pontos fora da área do bastidor.',
    part: 'As partes {{list}} costuram pontos fora da área do bastidor.',
  },
  objectsMissing_one:
    '{{count}} objeto não pôde ser costurado e não está em nenhum arquivo: execute a verificação prévia para ver qual.',
  objectsMissing_other:
    '{{count}} objetos não puderam ser costurados e não estão em nenhum arquivo: execute a verificação prévia para ver quais.',
  piecesMissing_one:
    '{{count}} objeto não pôde ser costurado inteiro: uma peça dele não está em nenhum arquivo.',
  piecesMissing_other:
    '{{count}} objetos não puderam ser costurados inteiros: peças deles não estão em nenhum arquivo.',
}
