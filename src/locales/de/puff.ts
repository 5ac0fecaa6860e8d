export const puff = {
  notSatin:
    'Kein Satin: Schaum wird von Satinstichen durchtrennt, daher können sich Füllungen und Linien nicht aufbauschen',
  applique: 'Eine Applikation näht ihre eigene Abfolge und kann sich nicht aufbauschen',
  imported: 'Importierte Stiche werden so genäht, wie sie sind, und können sich nicht aufbauschen',
  open: 'Eine offene Linie kann sich nicht aufbauschen',
  narrow: 'Schmalste Stelle {{lo}} mm: unter {{min}} mm reißt der Schaumstoff unter dem Satin heraus',
  wideColumn:
    'Breiteste Stelle {{hi}} mm: über {{max}} mm drückt sich der Schaumstoff zwischen den langen Stichen hoch',
  sharpTurn:
    'Scharfe Kurve ({{worst}}°): die Stiche drängen sich auf der Innenseite und zerkleinern den Schaum zu Krümeln. Runden Sie sie ab oder teilen Sie den Steg dort',
  wideRegion:
    'Längster Stich {{longest}} mm: über {{max}} mm drückt sich der Schaumstoff zwischen den Stichen hoch',
  sharpPoint_one:
    '{{count}} scharfe Spitze: an einer Spitze unter {{deg}}° reißt der Schaumstoff. Stumpfen Sie sie ab',
  sharpPoint_other:
    '{{count}} scharfe Spitzen: an einer Spitze unter {{deg}}° reißt der Schaumstoff. Stumpfen Sie sie ab',
  smallCounter_one: '{{count}} Innenraum unter {{min}} mm Weite: der Schaumstoff füllt ihn aus',
  smallCounter_other: '{{count}} Innenräume unter {{min}} mm Weite: der Schaumstoff füllt sie aus',
  noCaps:
    'Ein Satinbereich hat keine Stegenden zum Verschließen: Wo seine Stiche an einer Kante enden, kann Schaumstoff hervorschauen. Ein Satinsteg verschließt seine Enden',
}
