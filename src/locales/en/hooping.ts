// Files of a design that is sewn in several hoopings.

export const hooping = {
  noLayout: 'The design has no hooping layout.',
  nothingToSew: 'No hooping sews anything: the design has nothing to sew.',
  inNone: 'No hooping sews it.',
  // A frame with several positions sews parts.
  label: {
    hooping: 'Hooping {{number}}',
    part: 'Part {{number}}',
  },
  fileWritten_one: '{{label}}: {{file}} ({{stitches, number}} stitches, {{count}} colour)',
  fileWritten_other: '{{label}}: {{file}} ({{stitches, number}} stitches, {{count}} colours)',
  fileNotWritten: '{{label}}: not written. {{error}}',
  guideWritten: 'Hooping guide: {{file}}',
  guideNotWritten: 'Hooping guide not written: {{error}}',
  outside: {
    hooping: "Hooping {{number}} sews stitches outside the hoop's field.",
    part: "Part {{number}} sews stitches outside the hoop's field.",
  },
  outsideOfSeveral: {
    hooping: "Hoopings {{list}} sew stitches outside the hoop's field.",
    part: "Parts {{list}} sew stitches outside the hoop's field.",
  },
  objectsMissing_one: '{{count}} object could not be stitched and is in no file: run Preflight to see which.',
  objectsMissing_other:
    '{{count}} objects could not be stitched and are in no file: run Preflight to see which.',
  piecesMissing_one: '{{count}} object could not be stitched whole: a piece of it is in no file.',
  piecesMissing_other: '{{count}} objects could not be stitched whole: pieces of them are in no file.',
}
