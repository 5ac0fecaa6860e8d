export const canvas = {
  guideMoveTip: 'Ziehen Sie, um das Bild zu verschieben. Esc oder „Fertig“ (Größe & Lage) beendet es.',
  keyPointer:
    'Bewegen Sie dieses Kreuz mit den Pfeiltasten, mit Umschalt in größeren Schritten. Die Leertaste klickt; halten Sie sie gedrückt, um zu ziehen. Mit der Tabulatortaste oder der Maus blenden Sie es aus.',
  typeHere: 'Hier tippen…',
  zoomOut: 'Verkleinern',
  zoomChip: 'Zoom. Klicken Sie hier für 100 % · Strg+{{key.fitToView}} zeigt das ganze Design · Strg+± zoomt',
  zoomIn: 'Vergrößern',
  controls: 'Ansicht',
  drawing: 'Das Design in seinem Stickrahmen',
  centre: 'Rahmen in der Ansicht zentrieren (der Zoom bleibt)',
  padMove: {
    up: 'Auswahl nach oben verschieben. Gedrückt halten verschiebt weiter, je länger, desto schneller (Umschalt: zehnfache Schrittweite)',
    left: 'Auswahl nach links verschieben. Gedrückt halten verschiebt weiter, je länger, desto schneller (Umschalt: zehnfache Schrittweite)',
    right:
      'Auswahl nach rechts verschieben. Gedrückt halten verschiebt weiter, je länger, desto schneller (Umschalt: zehnfache Schrittweite)',
    down: 'Auswahl nach unten verschieben. Gedrückt halten verschiebt weiter, je länger, desto schneller (Umschalt: zehnfache Schrittweite)',
  },
  padPan: {
    up: 'Ansicht nach oben verschieben. Gedrückt halten verschiebt sie weiter, je länger, desto schneller',
    left: 'Ansicht nach links verschieben. Gedrückt halten verschiebt sie weiter, je länger, desto schneller',
    right:
      'Ansicht nach rechts verschieben. Gedrückt halten verschiebt sie weiter, je länger, desto schneller',
    down: 'Ansicht nach unten verschieben. Gedrückt halten verschiebt sie weiter, je länger, desto schneller',
  },
}
