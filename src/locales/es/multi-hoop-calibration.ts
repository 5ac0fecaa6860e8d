/**
 * Names for the parts of a calibration design, numbered by hoop position; with position 1 and the
 * colour red, threadName reads «Posición 1: rojo».
 */
export const multiHoopCalibration = {
  colours: {
    red: 'rojo',
    blue: 'azul',
    green: 'verde',
    orange: 'naranja',
    purple: 'morado',
    teal: 'verde azulado',
    brown: 'marrón',
    pink: 'rosa',
    olive: 'verde oliva',
    indigo: 'añil',
  },
  threadName: 'Posición {{position}}: {{colour}}',
  positionNumber: 'Posición {{position}}: número',
  positionCross: 'Posición {{position}}: cruz {{index}} con {{other}}',
  designName: 'Calibración de {{name}}',
}
