export const multiHoopCalibration = {
  colours: {
    red: 'rouge',
    blue: 'bleu',
    green: 'vert',
    orange: 'orange',
    purple: 'violet',
    teal: 'bleu canard',
    brown: 'marron',
    pink: 'rose',
    olive: 'olive',
    indigo: 'indigo',
  },
  threadName: 'Position {{position}} : {{colour}}',
  positionNumber: 'Position {{position}} : numéro',
  positionCross: 'Position {{position}} : croix {{index}} avec {{other}}',
  designName: 'Calibrage {{name}}',
}
