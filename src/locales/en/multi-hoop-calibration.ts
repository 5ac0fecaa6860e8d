// Names inside the design that is sewn to measure a frame.

export const multiHoopCalibration = {
  colours: {
    red: 'red',
    blue: 'blue',
    green: 'green',
    orange: 'orange',
    purple: 'purple',
    teal: 'teal',
    brown: 'brown',
    pink: 'pink',
    olive: 'olive',
    indigo: 'indigo',
  },
  threadName: 'Position {{position}}: {{colour}}',
  positionNumber: 'Position {{position}}: number',
  positionCross: 'Position {{position}}: cross {{index}} with {{other}}',
  designName: '{{name}} calibration',
}
