// How corners are shaped and sewn.

export const corners = {
  refusal: {
    lettering: 'Lettering keeps its own corners: the text engine shapes them.',
    machineFile: 'An object from a machine file sews its stitches as they are, with no corners to shape.',
  },
  note: {
    noBand:
      "Auto follows a satin or zigzag border's width, and this object has none, so its corners stay as drawn. Set a radius in mm.",
    directionBand:
      'The stitches turn by their direction lines and keep the corners as drawn; the border takes this shape.',
    direction: 'The stitches turn by their direction lines and keep the corners as drawn.',
  },
  columnNote: {
    corners:
      'It sews its clicks as they are, so its legs lean into each corner: choose a style to turn them square.',
    none: 'It turns less than 30° at every click, so it has no corner for these to shape or turn.',
    uneven: 'Its width varies along its legs by more than 15%, so it sews its clicks as they are.',
    unpaired:
      'Its rails do not pair click for click, so its corners cannot be found: it sews its rails as they are.',
  },
  shapes: {
    round: 'Round',
    bevel: 'Bevel',
    sharp: 'Sharp',
  },
  radiusAuto: 'Auto',
  radiusMm: '{{value}} mm',
  styleRefusal: {
    stamped: "This border's pattern is stamped along it, not turned, so it takes no style.",
    noBorder: 'The style is how a satin or zigzag border turns its corners, and this object has none.',
    round: 'A Round corner turns as a curve: the style is for Sharp and Bevel corners.',
  },
  styles: {
    auto: 'Auto',
    mitred: 'Mitred',
    autoTurn: 'Auto-turn',
    lapped: 'Lapped',
    open: 'Open corner',
  },
}
