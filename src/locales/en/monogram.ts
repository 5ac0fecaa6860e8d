// The monogram screen.

export const monogram = {
  stitchQuality: 'Stitch quality {{score}}% clean.',
  swatchTitle: '{{label}}: {{value}}',
  swatchLabel: '{{label}} colour',
  yoursHint: 'Yours: {{template}} as you saved it',
  letters_one: '{{count}} letter',
  letters_other: '{{count}} letters',
  // count chooses the form; n: the stitches grouped in thousands with commas
  stitches_one: '{{n}} stitch',
  stitches_other: '{{n}} stitches',
  colours_one: '{{count}} colour',
  colours_other: '{{count}} colours',
  objects_one: '{{count}} object',
  objects_other: '{{count}} objects',
  saveTemplateTitle: 'Saves the template, fonts, frame, size and colours. Not the letters.',
  saveAsTemplate: 'Save as template…',
  emptyMine: 'Nothing saved yet. Set one up as you like it, then "Save as my template".',
  removeTile: 'Remove {{label}}',
  building: 'Building…',
  coloursHint: "Each colour is matched to the nearest thread in the design's chart.",
  initialsHint: {
    trio: 'first · SURNAME · middle (the middle one largest)',
    trioEven: 'three letters, one size',
    stacked: 'the large letter, then the two small ones',
    pair: 'two letters, a diamond between',
    single: 'one letter',
  },
  colour: {
    frame: 'Frame',
    ribbon: 'Ribbon',
    plate: 'Plate',
    bars: 'Bars',
    letters: 'Letters',
    name: 'Name',
    ornament: 'Ornament',
  },
  fonts: {
    builtin: 'Built-in embroidery fonts',
    installed: 'Installed fonts',
  },
  sizeOptions: {
    fits: 'Fits a {{size}} hoop (about {{mm}} mm across)',
    customHint: 'A width you type',
  },
  tabs: {
    all: 'All',
    mine: 'Mine',
  },
  sections: {
    letters: 'Letters',
    frame: 'Frame',
    size: 'Size',
    colours: 'Colours',
  },
  frameStyles: {
    satin: 'Satin',
    satinTitle: 'An embroidered satin frame',
    applique: 'Appliqué',
    appliqueTitle: 'A fabric piece sewn on: placement, stop, tack-down, stop to trim, cover',
  },
}
