export const canvas = {
  guideMoveTip: 'Ziehen Sie, um das Bild zu verschieben. Esc oder „Fertig“ (Größe & Lage) beendet es.',
  typeHere: 'Hier tippen…',
  zoomOut: 'Verkleinern (Strg+-)',
  zoomChip: 'Zoom. Klicken Sie hier für 100 % · Strg+0 passt die Ansicht an · Strg+± zoomt',
  zoomIn: 'Vergrößern (Strg+=)',
  centre: 'Rahmen in der Ansicht zentrieren (der Zoom bleibt)',
  // Diese duzen.
  padMove: {
    up: 'Verschiebe die Auswahl nach oben. Halte gedrückt, um weiter zu schieben, je länger, desto schneller (Umschalt: zehnfache Schrittweite)',
    left: 'Verschiebe die Auswahl nach links. Halte gedrückt, um weiter zu schieben, je länger, desto schneller (Umschalt: zehnfache Schrittweite)',
    right:
      'Verschiebe die Auswahl nach rechts. Halte gedrückt, um weiter zu schieben, je länger, desto schneller (Umschalt: zehnfache Schrittweite)',
    down: 'Verschiebe die Auswahl nach unten. Halte gedrückt, um weiter zu schieben, je länger, desto schneller (Umschalt: zehnfache Schrittweite)',
  },
  padPan: {
    up: 'Nach oben schwenken. Halten Sie gedrückt, um weiter zu schwenken, je länger, desto schneller',
    left: 'Nach links schwenken. Halten Sie gedrückt, um weiter zu schwenken, je länger, desto schneller',
    right: 'Nach rechts schwenken. Halten Sie gedrückt, um weiter zu schwenken, je länger, desto schneller',
    down: 'Nach unten schwenken. Halten Sie gedrückt, um weiter zu schwenken, je länger, desto schneller',
  },
}
