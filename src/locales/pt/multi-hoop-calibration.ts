/**
 * Holds the Portuguese names used in a calibration design for a hoop with several positions.
 * Colour names are lower case because they follow a colon: position 2 with azul gives “Posição 2:
 * azul”. A cross is named by its own position, an index and the other position it pairs with.
 */
export const multiHoopCalibration = {
  colours: {
    red: 'vermelho',
    blue: 'azul',
    green: 'verde',
    orange: 'laranja',
    purple: 'roxo',
    teal: 'verde-petróleo',
    brown: 'marrom',
    pink: 'rosa',
    olive: 'verde-oliva',
    indigo: 'índigo',
  },
  threadName: 'Posição {{position}}: {{colour}}',
  positionNumber: 'Posição {{position}}: número',
  positionCross: 'Posição {{position}}: cruz {{index}} com {{other}}',
  designName: 'Calibração de {{name}}',
}
