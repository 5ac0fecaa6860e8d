export const hooping = {
  noLayout: 'Das Design hat kein Layout mit Einspannungen.',
  nothingToSew: 'Keine Einspannung stickt etwas: Das Design enthält nichts zu sticken.',
  inNone: 'Keine Einspannung stickt es.',
  label: {
    hooping: 'Einspannung {{number}}',
    part: 'Teil {{number}}',
  },
  fileWritten_one: '{{label}}: {{file}} ({{stitches, number}} Stiche, {{count}} Farbe)',
  fileWritten_other: '{{label}}: {{file}} ({{stitches, number}} Stiche, {{count}} Farben)',
  fileNotWritten: '{{label}}: nicht geschrieben. {{error}}',
  guideWritten: 'Einspannanleitung: {{file}}',
  guideNotWritten: 'Einspannanleitung nicht geschrieben: {{error}}',
  outside: {
    hooping: 'Einspannung {{number}} stickt außerhalb des Stickfelds.',
    part: 'Teil {{number}} stickt außerhalb des Stickfelds.',
  },
  outsideOfSeveral: {
    hooping: 'Die Einspannungen {{list}} sticken außerhalb des Stickfelds.',
    part: 'Die Teile {{list}} sticken außerhalb des Stickfelds.',
  },
  objectsMissing_one:
    '{{count}} Objekt konnte nicht gestickt werden und ist in keiner Datei: Preflight zeigt, welches.',
  objectsMissing_other:
    '{{count}} Objekte konnten nicht gestickt werden und sind in keiner Datei: Preflight zeigt, welche.',
  piecesMissing_one:
    '{{count}} Objekt konnte nicht vollständig gestickt werden: Ein Teil davon ist in keiner Datei.',
  piecesMissing_other:
    '{{count}} Objekte konnten nicht vollständig gestickt werden: Teile davon sind in keiner Datei.',
}
