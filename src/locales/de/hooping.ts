export const hooping = {
  noLayout: 'Das Design hat kein Layout mit Einspannungen.',
  nothingToSew: 'In keiner Einspannung wird etwas gestickt: Das Design enthält nichts zu sticken.',
  inNone: 'Es wird in keiner Einspannung gestickt.',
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
    hooping: 'In Einspannung {{number}} liegen Stiche außerhalb des Stickfelds.',
    part: 'In Teil {{number}} liegen Stiche außerhalb des Stickfelds.',
  },
  outsideOfSeveral: {
    hooping: 'In den Einspannungen {{list}} liegen Stiche außerhalb des Stickfelds.',
    part: 'In den Teilen {{list}} liegen Stiche außerhalb des Stickfelds.',
  },
  objectsMissing_one:
    '{{count}} Objekt konnte nicht gestickt werden und ist in keiner Datei: Die Stickprüfung zeigt, welches.',
  objectsMissing_other:
    '{{count}} Objekte konnten nicht gestickt werden und sind in keiner Datei: Die Stickprüfung zeigt, welche.',
  piecesMissing_one:
    '{{count}} Objekt konnte nicht vollständig gestickt werden: Ein Teil davon ist in keiner Datei.',
  piecesMissing_other:
    '{{count}} Objekte konnten nicht vollständig gestickt werden: Teile davon sind in keiner Datei.',
}
