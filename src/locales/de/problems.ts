/**
 * Holds the German text for failures and warnings, from a single object through embroidery files,
 * fonts, pictures, drawings, disks and requests. There is no logic here: a caller names a key and
 * passes the values for the double braces, and the finished sentence goes to the user. Most
 * entries mean that the work did not happen. The notes on a drawing's left-out parts and on what a
 * format can hold are different, since they go with a result that is still delivered. For that
 * reason they say what was dropped or what the user has to do by hand.
 */
export const problems = {
  // mit einem Objekt
  tooThin: 'Dieses Objekt ist zu dünn zum Sticken.',
  tooSmallForBand: 'Dieses Objekt ist zu klein für einen so breiten Rand.',
  pointWithoutPlace: 'Ein Punkt dieses Objekts hat keine Position. Zeichnen Sie es neu.',
  tooLargeToSew: 'Dieses Objekt ist zu groß zum Sticken: Es ist länger als 2 m.',

  // mit einer Stickdatei, die gelesen wird
  formatUnknown: '„{{extension}}“ ist kein Format für Stickdateien.',
  formatMissing: 'Der Dateiname hat keine Endung, daher ist das Format nicht bekannt.',
  formatNotRead: '{{format}}-Dateien können nicht gelesen werden.',
  notThisFormat: 'Das ist keine {{format}}-Datei.',
  noStitchesInFile: 'Diese Datei enthält keine Stiche.',
  noStitchFile: 'Diese Datei ist beschädigt, oder sie ist keine Stickdatei dieser Art.',
  fileCutShort: 'Diese Datei ist beschädigt oder unvollständig.',
  mayBeDamaged:
    'Diese Datei ist vielleicht beschädigt. Prüfen Sie vor dem Sticken, ob das Design vollständig ist.',
  stitchesDamaged: 'Die Stiche in dieser Datei sind beschädigt.',
  fileTooLarge: 'Diese Datei ist zu groß für eine Stickdatei.',
  moreStitchesThanRead: 'Diese Datei hat mehr als {{most, number}} Stiche.',
  moreStitchesThanAnyDesign: 'Diese Datei gibt an, mehr Stiche zu enthalten als irgendein Design.',

  // mit einer Stickdatei, die geschrieben wird
  formatNotWritten: '{{format}}-Dateien können nicht geschrieben werden.',
  formatNotWrittenUse:
    '{{format}}-Dateien können nicht geschrieben werden. Wählen Sie für dieselben Maschinen {{instead}}.',
  designEmpty: 'Dieses Design hat keine Stiche.',
  outsideEveryHoop: 'Ein Stich dieses Designs liegt außerhalb jedes Stickrahmens.',
  tooManyStitches:
    'Dieses Design hat {{has, number}} Stiche und Bewegungen; eine {{format}}-Datei fasst höchstens {{most, number}}.',
  tooManyColourBlocks:
    'Dieses Design hat {{has, number}} Farbblöcke; eine {{format}}-Datei fasst höchstens {{most, number}}.',
  tooManyThreadColours:
    'Dieses Design hat {{has, number}} Garnfarben; eine {{format}}-Datei fasst höchstens {{most, number}}.',
  cameOutCounted: 'Die Datei enthält {{read, number}} statt {{written, number}} Stiche.',
  cameOutMoved: 'In der geschriebenen Datei liegen Stiche an falschen Stellen.',
  cameOutChanged: 'In der geschriebenen Datei stimmen Fadenschnitte oder Garnwechsel nicht.',

  // mit einer Schrift
  fontMissing: 'Die Schriftdatei ist nicht mehr vorhanden.',
  fontDamaged: 'Die Schriftdatei ist beschädigt, oder sie ist keine Schrift.',
  fontWithoutFace: 'Die Schriftdatei enthält diesen Stil nicht.',
  fontWithoutOutlines: 'Diese Schrift hat keine Konturen zum Sticken: Ihre Buchstaben sind Bilder.',
  embroideryFontUnknown: 'In dieser Version gibt es diese Stickschrift nicht.',

  // mit einem Bild
  pictureTooLarge:
    'Dieses Bild hat {{width, number}} × {{height, number}} Pixel. Höchstens {{most, number}} Millionen lassen sich lesen: Verkleinern Sie es zuerst.',
  pictureFileTooLarge: 'Diese Datei ist zu groß für ein Bild: Sie hat mehr als {{most, number}} MB.',
  pictureEmpty: 'Dieses Bild zeigt nichts als seinen Hintergrund.',
  photoEmpty: 'In diesem Teil des Fotos gibt es nichts zu sticken.',
  chartEmpty: 'Diese Garnkarte enthält keine Garne.',
  pictureDamaged: 'Das ist kein lesbares Bild, oder es ist beschädigt.',

  outlinesTangled:
    'Die Konturen überkreuzen sich zu oft, um gestickt zu werden. Vereinfachen Sie sie zuerst.',

  // mit einer Zeichnung; einiges wird trotzdem gelesen
  drawingDamaged: 'Das ist keine SVG-Zeichnung, oder sie ist beschädigt.',
  drawingTooDetailed:
    'Diese Zeichnung ist zu detailreich zum Sticken. Vereinfachen Sie sie in dem Programm, mit dem sie gezeichnet wurde.',
  drawingText:
    'Text wurde weggelassen. Wandeln Sie ihn in dem Programm, mit dem die Datei gezeichnet wurde, in Konturen um.',
  drawingPictures: 'Bilder in der Zeichnung wurden weggelassen.',
  drawingPatterns: 'Mit einem Muster gefüllte Flächen wurden weggelassen.',
  drawingGradients: 'Farbverläufe wurden zu einfachen Farben.',
  drawingEffects: 'Effekte wie Schatten und Unschärfe wurden weggelassen.',
  drawingOtherFiles: 'Teile, die in anderen Dateien liegen, wurden weggelassen.',

  // mit dem, was ein Format fasst; die Datei wird trotzdem geschrieben
  experimentalFormat:
    '{{format}}-Dateien sind experimentell: Manche Maschinen nehmen sie vielleicht nicht an.',
  otherColoursShown:
    'Nach der ersten Farbe zeigt die Maschine andere Garnfarben an. Die Stiche sind davon nicht betroffen.',
  nearestColoursShown:
    '{{format}}-Dateien kennen nur {{colours, number}} Farben. Bei manchen Garnen zeigt die Maschine daher eine ähnliche Farbe an: {{threads}}. Fädeln Sie trotzdem das Garn aus dem Design ein.',
  fewerNeedles:
    '{{format}}-Dateien kennen {{needles}} Nadeln, und dieses Design hat {{has}} Garne: Die Maschine hält an, wo eine Nadel ein anderes braucht.',
  largerThanHoops:
    'Das Design ist größer als der größte Stickrahmen von {{format}}-Dateien, {{width}} × {{height}} mm.',
  farFromMiddle:
    'Das Design passt in den größten Stickrahmen von {{format}}-Dateien, {{width}} × {{height}} mm, liegt aber zu weit von dessen Mitte. Schieben Sie es in die Mitte und schreiben Sie die Datei noch einmal.',
  liesAcrossHoop:
    'Maschinen für {{format}}-Dateien nehmen ihren Stickrahmen von {{width}} × {{height}} mm hochkant, und das Design liegt quer. Wenn Ihre Maschine einen größeren verlangt, drehen Sie Rahmen und Design um 90° und exportieren Sie noch einmal.',
  noThreadColours: '{{format}}-Dateien speichern keine Garnfarben.',
  noThreadNames: '{{format}}-Dateien speichern keine Garnnamen.',
  noCuts:
    '{{format}}-Dateien kennen keine Fadenschnitte: Schneiden Sie die Fäden zwischen den Teilen von Hand ab.',
  stopBecomesChange:
    '{{format}}-Dateien kennen keine Stopps: Die Maschine erhält stattdessen einen Garnwechsel. Lassen Sie das Garn eingefädelt. Davor oder danach zeigt sie womöglich eine andere Farbe an: Fädeln Sie Ihre eigene ein.',
  stopsBecomeChanges:
    '{{format}}-Dateien kennen keine Stopps: Die Maschine erhält stattdessen {{stops}} Garnwechsel. Lassen Sie dort das Garn eingefädelt. Davor oder danach zeigt sie womöglich eine andere Farbe an: Fädeln Sie Ihre eigene ein.',

  // mit irgendeiner Datei
  fileMissing: 'Die Datei oder ihr Ordner ist nicht mehr vorhanden.',
  fileDenied: 'Die Datei ist schreibgeschützt, oder Sie haben keine Berechtigung für sie oder ihren Ordner.',
  fileIsFolder: 'Es gibt einen Ordner mit diesem Namen.',
  fileBusy: 'Ein anderes Programm verwendet die Datei.',
  fileNameTooLong: 'Der Name ist zu lang.',
  fileNameGarbled:
    'Der Name dieser Datei wurde in einem anderen Zeichensatz geschrieben und lässt sich nicht verwenden. Geben Sie der Datei einen anderen Namen.',
  fileNameRefused:
    'Der Datenträger nimmt diesen Namen nicht an. Lassen Sie Anführungszeichen und die Zeichen : ? * < > | weg.',
  diskFull: 'Der Datenträger ist voll.',
  diskFailed: 'Der Datenträger ist ausgefallen.',
  diskSilent: 'Der Datenträger antwortet nicht. Vielleicht ruht er oder ist nicht mehr verbunden.',

  // mit einer Anfrage
  tookTooLong: 'Das hat zu lange gedauert und wurde abgebrochen.',
  outOfMemory: 'Dafür reicht der Speicher nicht.',
  superseded: 'Von einer neueren Anfrage abgelöst.',
  requestUnreadable: 'Die Anfrage kann nicht gelesen werden.',
  methodUnknown: 'Die Stichberechnung kennt keine Methode „{{method}}“.',
  parameterMissing: 'Der Parameter „{{name}}“ fehlt.',
  parameterNotNumber: 'Der Parameter „{{name}}“ muss eine Zahl sein.',
  parameterNotPositive: 'Der Parameter „{{name}}“ muss größer als 0 sein.',
  parameterNotText: 'Der Parameter „{{name}}“ muss ein Text sein.',
  parameterNotList: 'Der Parameter „{{name}}“ muss eine Liste sein.',
  parameterNotRecord: 'Der Parameter „{{name}}“ muss ein Datensatz sein.',
  internal: 'Interner Fehler: {{reason}}',
}
