/**
 * Holds the German text for three tools that reorder or join objects to save thread cuts and
 * colour changes. The same three keys run through the names, the tooltips and the result lines, so
 * one tool key finds its text in each group. While a tool works or cannot start, the states and
 * short hints say why. Afterwards a readout sets the old figures beside the new ones, or says that
 * nothing was changed.
 */
export const sewPath = {
  tools: {
    smartPath: 'Stickpfad optimieren',
    autoBranch: 'Ohne Fadenschnitt verbinden',
    optimizeColours: 'Farbwechsel verringern',
  },
  tips: {
    smartPath:
      'Stickpfad optimieren. Wirkt auf das gesamte Design: Jede Farbe wird am Stück gestickt, und die Objekte erhalten die Reihenfolge und die Anfangs- und Endpunkte mit den wenigsten Fadenschnitten und den kürzesten Sprüngen; Verbindungsstiche verschwinden unter Garn, das noch kommt. Das Ergebnis ist nie schlechter als bei „Farbwechsel verringern“. Ohne Fadenschnitt verbundene Objekte bleiben zusammen. Lässt sich rückgängig machen.',
    autoBranch:
      'Ohne Fadenschnitt verbinden. Objekte einer Farbe, die sich berühren oder die ein verdeckter Verbindungsstich erreicht, werden zu einem Verbund: Die Maschine stickt sie nacheinander, ohne den Faden abzuschneiden, und der Faden dazwischen verschwindet unter späteren Stichen. Wirkt auf die ausgewählten Objekte oder, ohne Auswahl, auf das gesamte Design. Lässt sich rückgängig machen.',
    optimizeColours:
      'Farbwechsel verringern. Jede Farbe wird am Stück gestickt, damit die Maschine möglichst selten auf ein neues Garn wartet; innerhalb jeder Farbe werden die Objekte so geordnet, dass der Faden möglichst selten abgeschnitten wird. Ohne Fadenschnitt verbundene Objekte bleiben zusammen. Lässt sich rückgängig machen.',
  },
  states: {
    working: '{{tool}}: einen Moment…',
    needTwo: 'Es werden mindestens zwei fertige Objekte benötigt.',
    selectTwo:
      'Wählen Sie zwei oder mehr Objekte einer Farbe aus, um sie zu einem Verbund zu verbinden (oder nichts, für das gesamte Design).',
    needsTwoColour:
      'Es werden zwei oder mehr Objekte einer Farbe benötigt (von Hand gebildete Gruppen, Applikationen und von Hand festgelegte Objekte zählen nicht).',
  },
  hints: {
    twoOfColour: 'braucht 2 gleichfarbige',
    twoObjects: 'braucht 2 Objekte',
    selection: 'die Auswahl',
    wholeDesign: 'das gesamte Design',
    fewestTrims: 'ganzes Design, wenig Fadenschnitte',
  },
  stop: 'Anhalten',
  mm: '{{value}} mm',
  readout: {
    withTime: '{{done}} · Zeit {{before}} → {{after}}',
    nothingToBranch:
      '{{name}} · hier gibt es nichts zu verbinden: Keine Objekte einer Farbe berühren sich, oder kein verdeckter Verbindungsstich erreicht sie',
    unchanged:
      '{{name}} · schon die beste gefundene Reihenfolge; nichts geändert (Fadenschnitte {{trims}}, Farbwechsel {{colourChanges}})',
    optimizeColours:
      '{{name}} · Farbwechsel {{colourBefore}} → {{colourAfter}} · Fadenschnitte {{trimsBefore}} → {{trimsAfter}}',
    branchCount: '{{count}} Verbünde',
    branchCount_one: '{{count}} Verbund',
    branchCount_other: '{{count}} Verbünde',
    objectCount: '{{count}} Objekte',
    objectCount_one: '{{count}} Objekt',
    objectCount_other: '{{count}} Objekte',
    autoBranch: '{{name}} · {{branches}}, {{objects}} · Fadenschnitte {{trimsBefore}} → {{trimsAfter}}',
    smartPath:
      '{{name}} · Farbwechsel {{colourBefore}} → {{colourAfter}} · Fadenschnitte {{trimsBefore}} → {{trimsAfter}} · Sprünge {{jumpBefore}} → {{jumpAfter}} · Verbindungsstiche {{travelBefore}} → {{travelAfter}} · Stiche {{stitchBefore}} → {{stitchAfter}}',
  },
}
