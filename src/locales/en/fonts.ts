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
  },
}
