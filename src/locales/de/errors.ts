export const errors = {
  commandShape: 'Ein Befehl muss ein Objekt sein, dessen Feld „type“ ein Text ist.',
  unknownCommand: 'Unbekannter Befehlstyp: „{{type}}“',
  invalidPayload: 'Ungültige Nutzlast für „{{type}}“: {{detail}}',
  duplicateShapeId: 'Eine Form mit der ID „{{id}}“ ist bereits vorhanden.',
  commandFailed: 'Das Design konnte nicht geändert werden: {{detail}}',
  outOfReach: 'Es wurde nichts geändert: So weit weg können keine Objekte liegen.',
  designClosed: 'Dieses Design wurde geschlossen.',
  designChanged: 'Das Design wurde inzwischen geändert.',
  designsBusy: 'Die Designs sind gerade in Arbeit.',
  mergeChooseAnother: 'Wählen Sie zum Zusammenführen mindestens ein weiteres geöffnetes Design aus.',
  nothingToMerge: 'Es gibt nichts zusammenzuführen.',
}
