// Was die Anwendung den Dingen für Namen gibt, die sie anlegt.

export const names = {
  untitled: 'Unbenannt',
  untitledNumber: 'Unbenannt {{number}}',
  untitledFrom: 'Unbenannt (aus {{file}})',
  copyOf: 'Kopie von {{name}}',
  mergedDesign: 'Zusammengeführtes Design',
  recovered: '{{name}} (wiederhergestellt)',
  importedChart: 'Importiertes Diagramm',

  fillStitches: 'Füllstiche {{number}} ({{count, number}} St.)',
  satinStitches: 'Satinstiche {{number}} ({{count, number}} St.)',
  runningStitches: 'Steppstiche {{number}} ({{count, number}} St.)',
  rebuilt: '{{kind}} {{number}} ({{confidence}})',
  fill: 'Füllung',
  satin: 'Satin',
  running: 'Steppstich',
  low: 'unsicher',
  medium: 'wahrscheinlich',
  high: 'sicher',

  object: 'Objekt',
  border: 'Rand',
  inRow: '{{kind}} (Zeile {{row}})',
  quoted: '„{{name}}“',
  letterOf: '„{{letter}}“ in „{{word}}“',
  someLetterOf: 'Buchstabe in „{{word}}“',
  text: '(Text)',
}
