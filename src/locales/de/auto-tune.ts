/**
 * German refusal messages for generating and placing design variants; each is complete text
 * without placeholders, so it can be shown without interpolation values.
 */
export const autoTune = {
  nothingToStitch:
    'Nichts zu sticken: Alle Farben sind ausgelassen, oder es wurde kein Umriss nachgezeichnet.',
  noUsableShapes: 'Nach dem Digitalisieren bleiben keine brauchbaren Formen.',
  nothingToPlace: 'Diese Variante enthält nichts, was sich platzieren lässt.',
  noLongerThere: 'Diese Variante ist nicht mehr vorhanden.',
  alreadyRunning: 'Es werden bereits Varianten erzeugt. Warten Sie, bis sie fertig sind.',
}
