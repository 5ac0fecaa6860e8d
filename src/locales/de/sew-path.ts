export const sewPath = {
  tools: {
    smartPath: 'Stickpfad optimieren',
    autoBranch: 'Zweige bilden',
    optimizeColours: 'Farben optimieren',
  },
  tips: {
    smartPath:
      'Stickpfad optimieren. Das gesamte Design: Jede Farbe wird am Stück gestickt, und die Objekte erhalten die Reihenfolge und die Anfangs- und Endpunkte mit den wenigsten Fadenschnitten und den kürzesten Sprüngen; Verbindungsstiche verschwinden unter Garn, das noch kommt. Nie schlechter als „Farben optimieren“. Zweige bleiben zusammen. Lässt sich rückgängig machen.',
    autoBranch:
      'Zweige bilden. Objekte einer Farbe, die sich berühren (oder die ein verdeckter Verbindungsstich erreicht), werden zu einem Zweig: so geordnet, begonnen und beendet, dass das Garn unter dem verläuft, was noch kommt, ohne Fadenschnitt darin. Für die ausgewählten Objekte oder, ohne Auswahl, für das gesamte Design. Lässt sich rückgängig machen.',
    optimizeColours:
      'Farben optimieren. Jede Farbe wird am Stück gestickt, für die wenigsten Farbwechsel, dann jede Farbe für die wenigsten Fadenschnitte geordnet. Zweige bleiben zusammen. Lässt sich rückgängig machen.',
  },
  states: {
    working: '{{tool}}: einen Moment…',
    needTwo: 'Es werden mindestens zwei fertige Objekte benötigt.',
    selectTwo:
      'Wählen Sie zwei oder mehr Objekte einer Farbe aus, um sie zu einem Zweig zu verbinden (oder nichts, für das gesamte Design).',
    needsTwoColour:
      'Es werden zwei oder mehr Objekte einer Farbe benötigt (von Hand gebildete Gruppen, Applikationen und von Hand festgelegte Objekte zählen nicht).',
  },
  hints: {
    twoOfColour: 'braucht 2 gleichfarbige',
    twoObjects: 'braucht 2 Objekte',
    selection: 'die Auswahl',
    wholeDesign: 'das gesamte Design',
  },
  stop: 'Anhalten',
  mm: '{{value}} mm',
  readout: {
    withTime: '{{done}} · Zeit {{before}} → {{after}}',
    nothingToBranch:
      '{{name}} · hier gibt es nichts zu verzweigen: Keine Objekte einer Farbe berühren sich, oder kein verdeckter Verbindungsstich erreicht sie',
    unchanged:
      '{{name}} · schon die beste gefundene Reihenfolge; nichts geändert (Fadenschnitte {{trims}}, Farbwechsel {{colourChanges}})',
    optimizeColours:
      '{{name}} · Farbwechsel {{colourBefore}} → {{colourAfter}} · Fadenschnitte {{trimsBefore}} → {{trimsAfter}}',
    branchCount: '{{count}} Zweige',
    branchCount_one: '{{count}} Zweig',
    branchCount_other: '{{count}} Zweige',
    objectCount: '{{count}} Objekte',
    objectCount_one: '{{count}} Objekt',
    objectCount_other: '{{count}} Objekte',
    autoBranch: '{{name}} · {{branches}}, {{objects}} · Fadenschnitte {{trimsBefore}} → {{trimsAfter}}',
    smartPath:
      '{{name}} · Farbwechsel {{colourBefore}} → {{colourAfter}} · Fadenschnitte {{trimsBefore}} → {{trimsAfter}} · Sprünge {{jumpBefore}} → {{jumpAfter}} · Verbindungsstiche {{travelBefore}} → {{travelAfter}} · Stiche {{stitchBefore}} → {{stitchAfter}}',
  },
}
