// Cómo llama la aplicación a lo que crea.

export const names = {
  untitled: 'Sin título',
  untitledNumber: 'Sin título {{number}}',
  untitledFrom: 'Sin título (de {{file}})',
  copyOf: 'Copia de {{name}}',
  mergedDesign: 'Diseño combinado',
  recovered: '{{name}} (recuperado)',
  importedChart: 'Gráfico importado',

  fillStitches: 'puntadas de relleno {{number}} ({{count, number}} punt.)',
  satinStitches: 'puntadas de satén {{number}} ({{count, number}} punt.)',
  runningStitches: 'pespuntes {{number}} ({{count, number}} punt.)',
  rebuilt: '{{kind}} {{number}} ({{confidence}})',
  fill: 'relleno',
  satin: 'satén',
  running: 'pespunte',
  low: 'dudoso',
  medium: 'probable',
  high: 'seguro',

  object: 'Objeto',
  border: 'Borde',
  inRow: '{{kind}} (fila {{row}})',
  quoted: '«{{name}}»',
  letterOf: 'la «{{letter}}» de «{{word}}»',
  someLetterOf: 'una letra de «{{word}}»',
  text: '(texto)',
}
