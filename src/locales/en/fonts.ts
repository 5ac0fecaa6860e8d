// The font picker.

export const fonts = {
  searchPlaceholder: 'Search fonts, family and style, e.g. “arial bold”',
  searchAria: 'Search fonts',
  kindsAria: 'Kinds of font',
  searchAllKinds: 'A search looks through every kind of font. Clear it to list one kind.',
  listAria: 'Fonts',
  loading: 'Loading fonts…',
  noneOfKind: 'No font of this kind.',
  noMatch: 'No font matches “{{query}}”.',
  styleCount_one: '{{count}} style',
  styleCount_other: '{{count}} styles',
  familyStyles_one: '{{family}} style',
  familyStyles_other: '{{family}} styles',
  heads: {
    recent: 'Recent',
    other: 'Other',
    embroidery: 'Embroidery fonts',
    installed: 'Installed fonts',
  } /** The names of the kinds, and what they are good for. */,
  kinds: {
    embroidery: 'Embroidery',
    all: 'All',
    sans: 'Sans',
    serif: 'Serif',
    script: 'Script',
    hand: 'Handwriting',
    display: 'Display',
    gothic: 'Gothic',
    kids: 'Kids',
    small: 'Small text',
  },
  kindHints: {
    embroidery: 'The faces that were made for thread, by kind',
    all: 'Every font: the embroidery faces, and those installed on this computer',
    sans: 'Plain letters without serifs: names, teams and companies',
    serif: 'Letters with serifs: initials, plates and ribbons',
    script: 'Flowing letters: weddings and gifts',
    hand: 'Written by hand: quilt labels and short messages',
    display: 'Letters with a character of their own: clubs, teams and patches',
    gothic: 'Blackletter: vests and brewery aprons',
    kids: 'Friendly letters: bibs, school bags and toys',
    small: 'Made to stay readable at a few millimetres',
  },
  /** How a face sews; the first word of its own sentence elsewhere. */
  verdicts: {
    good: 'sews cleanly',
    usable: 'sews well in most letters',
    poor: 'some letters sew roughly',
    unsuitable: 'better drawn than sewn',
  },
  bestFrom: 'Best from {{mm}} mm',
  stitchQuality: 'Stitch quality: {{verdict}} · {{score}}% clean at {{mm}}mm',
  // Between the two sizes at which a font is judged
  stitchQualityBetween:
    'Stitch quality: {{verdict}} · {{smallScore}}% clean at {{smallMm}}mm, {{largeScore}}% at {{largeMm}}mm',
}
