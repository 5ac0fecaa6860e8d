// What the main process says when it builds lettering.

export const lettering = {
  // font: the family, with its style when that isn't the regular one
  fontMissing:
    '{{font}} is not installed on this computer. The lettering keeps its stitches; pick another font to change it.',
  scaleNeedsFont:
    "{{font}} is not installed on this computer, so its lettering can't be made in another size. Pick another font for it in the Text panel, or scale without it.",
  // reason: why, as a sentence
  fontListUnreadable: 'The font list could not be read: {{reason}}',
  outlinesFailed: 'Font outline extraction failed: {{reason}}',
  // chars: the characters with blanks between them
  charactersMissing_one: '{{font}} has no {{chars}}, so there is nothing to sew. Pick a font that has it.',
  charactersMissing_other:
    '{{font}} has no {{chars}}, so there is nothing to sew. Pick a font that has them.',
  nothingToSew: 'No stitchable glyphs. The text produced no shapes.',
  wordGone: 'This lettering is no longer in the design.',
  notALine: 'Select a line drawn on the canvas (an open line) to put lettering on it.',
  // what a lettering on a line reads until the user types over it
  newWording: 'Lettering',
  missingOnOpen_one:
    "This design's lettering uses {{fonts}}, which isn't installed on this computer. The lettering keeps its stitches; pick a font in the Text panel to change its wording.",
  missingOnOpen_other:
    "This design's lettering uses {{fonts}}, which aren't installed on this computer. The lettering keeps its stitches; pick a font in the Text panel to change its wording.",
  // the names of fonts, the last one apart
  fontsAnd: '{{rest}} and {{last}}',
}
