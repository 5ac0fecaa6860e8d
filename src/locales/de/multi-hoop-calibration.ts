// Namen in dem Design, mit dem ein Rahmen vermessen wird.

export const multiHoopCalibration = {
  colours: {
    red: 'Rot',
    blue: 'Blau',
    green: 'Grün',
    orange: 'Orange',
    purple: 'Lila',
    teal: 'Petrol',
    brown: 'Braun',
    pink: 'Rosa',
    olive: 'Oliv',
    indigo: 'Indigo',
  },
  threadName: 'Position {{position}}: {{colour}}',
  positionNumber: 'Position {{position}}: Nummer',
  positionCross: 'Position {{position}}: Kreuz {{index}} mit {{other}}',
  designName: 'Kalibrierung {{name}}',
}
