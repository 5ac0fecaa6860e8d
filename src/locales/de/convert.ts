export const convert = {
  chooseFiles: 'Stickdateien auswählen',
  chooseFolder: 'Ordner mit Stickdateien auswählen',
  noFiles: 'Fügen Sie mindestens eine Datei zum Konvertieren hinzu.',
  noFormats: 'Wählen Sie mindestens ein Ausgabeformat.',
  noFolder: 'Wählen Sie einen Zielordner.',
  unknownFormats: 'Nicht unterstütztes Ausgabeformat: {{formats}}',
  folderNotMade: 'Der Zielordner konnte nicht angelegt werden: {{reason}}',
  nothingWritten: 'Keine Ausgabe geschrieben',
}
