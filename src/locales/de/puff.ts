/**
 * Gives the German reasons why an object does not suit 3D puff. The first four rule it out by its
 * kind, while most others set a measured value beside its limit: lo 1.2 with min 2 gives
 * "Schmalste Stelle 1.2 mm: unter 2 mm …". These values are printed as passed, so rounding and a
 * decimal comma have to be done beforehand. Spikes and holes are counted, and count picks the _one
 * or _other text. No entry ends with a full stop.
 */
export const puff = {
  notSatin:
    'Kein Satin: Schaumstoff wird von Satinstichen durchtrennt, daher sind Füllungen und Linien nicht für 3D-Puff geeignet',
  applique: 'Eine Applikation wird in ihrer eigenen Abfolge gestickt und ist nicht für 3D-Puff geeignet',
  imported: 'Importierte Stiche werden so gestickt, wie sie sind, und sind nicht für 3D-Puff geeignet',
  open: 'Eine offene Linie ist nicht für 3D-Puff geeignet',
  narrow: 'Schmalste Stelle {{lo}} mm: unter {{min}} mm reißt der Schaumstoff unter dem Satin heraus',
  wideColumn:
    'Breiteste Stelle {{hi}} mm: über {{max}} mm drückt sich der Schaumstoff zwischen den langen Stichen hoch',
  sharpTurn:
    'Scharfe Kurve ({{worst}}°): die Stiche drängen sich auf der Innenseite und zerkleinern den Schaumstoff zu Krümeln. Runden Sie sie ab oder teilen Sie den Streifen dort',
  wideRegion:
    'Längster Stich {{longest}} mm: über {{max}} mm drückt sich der Schaumstoff zwischen den Stichen hoch',
  sharpPoint_one:
    '{{count}} scharfe Spitze: an einer Spitze unter {{deg}}° reißt der Schaumstoff. Stumpfen Sie sie ab',
  sharpPoint_other:
    '{{count}} scharfe Spitzen: an einer Spitze unter {{deg}}° reißt der Schaumstoff. Stumpfen Sie sie ab',
  smallCounter_one: '{{count}} Loch unter {{min}} mm Weite: Der Schaumstoff füllt es aus',
  smallCounter_other: '{{count}} Löcher unter {{min}} mm Weite: Der Schaumstoff füllt sie aus',
  noCaps:
    'Ein Satinbereich hat offene Enden: Wo seine Stiche an einer Kante aufhören, kann Schaumstoff hervorschauen. Ein Satinstreifen verschließt seine Enden',
}
