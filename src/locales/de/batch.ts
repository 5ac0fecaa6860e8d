export const batch = {
  alreadyRunning: 'Es läuft bereits eine Stapelverarbeitung.',
  noColors: 'In diesem Bild wurden keine Farben gefunden.',
  noShapes: 'Aus diesem Bild sind keine Formen entstanden.',
  noUsableShapes: 'Aus diesem Bild sind keine brauchbaren Formen entstanden: Alle sind zu klein zum Sticken.',
  svgNoRegions:
    'In dieser SVG-Datei gibt es keine stickbaren Bereiche. Vielleicht enthält sie nur Text, Bilder oder Farbverläufe.',
  svgTooSmall: 'Alle Bereiche in dieser SVG-Datei waren zu klein zum Sticken.',
  svgNoObjects: 'Aus keinem Bereich dieser SVG-Datei ließ sich ein Objekt machen.',
  artboardNote:
    'Das erste Objekt liegt hinter allen anderen: Wenn es nur der Hintergrund ist, löschen Sie es, sonst wird die ganze Fläche ausgestickt.',
  cannotReadFolder: 'Der Eingabeordner kann nicht gelesen werden: {{detail}}',
  noInputFiles: 'Im Eingabeordner wurden keine PNG-, JPG-, BMP- oder SVG-Dateien gefunden.',
  nothingToExport: 'Nach der Verarbeitung bleiben keine stickbaren Formen. Es gibt nichts zu exportieren.',
  unstitched_one: '{{count}} Objekt konnte nicht gestickt werden und fehlt in der {{format}}-Datei.',
  unstitched_other: '{{count}} Objekte konnten nicht gestickt werden und fehlen in der {{format}}-Datei.',
}
