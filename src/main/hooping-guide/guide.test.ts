/*
 * Checks the guide by the words that end up in the PDF, so wording, order and page are tested
 * together without comparing any drawing. A helper turns a layout and its marks into parts, builds
 * an unpacked guide and returns the text of each page, the overview first and then one entry for
 * each part. The tests vary the crosses, the kind of layout and the file names. Shortening of file
 * names and the words for positions are also tested directly, since their limits are easier to
 * reach that way.
 */
import { expect, it } from 'vitest'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import type { MultiHoopLayout } from '../../shared/document/multi-hoop-layout'
import { flatPoints } from '../../shared/geometry/flat-points'
import { hoopingPart } from '../../shared/multi-hoop/hooping-part'
import { grid, positions } from '../../shared/multi-hoop/layout-fixtures'
import { multiPositionLayout } from '../../shared/multi-hoop/positions'
import type { SplitMark } from '../../shared/multi-hoop/split'
import { fileNamesText } from './file-names'
import { buildHoopingGuide } from './guide'
import { positionWord } from './position-word'

/** Hoopings that sew a square each, and the words of their guide, page by page. */
function guidePages(
  layout: MultiHoopLayout,
  marks: readonly SplitMark[] = [],
  files = ['rose.pes'],
): string[] {
  const parts = layout.hoopings.map(({ x, y }, index) => {
    // The square lies well inside the hooping, offset from the hooping's own corner, so every part
    // has something to sew.
    const points = square(100, x + 450, y + 450)
    const stitches = { stitches: flatPoints(points), underlayCount: 0, borderStitches: new Float64Array() }
    const objects = [{ shape: sampleShape({ points }), stitches: { ...stitches, verdict: {} } }]
    const perBlock = [{ leadIn: { kind: 'none' as const }, tieIn: [], tieOff: [] }]
    const planned = { plan: { perBlock, summary: {} as never }, reversed: [false] }
    return hoopingPart({ layout, index, number: index + 1, marks }, objects, planned)
  })
  const input = {
    designName: 'Gyöngyvirág Őszi',
    ...{ layout, parts, split: { joinsX: [], joinsY: [], marks } },
    files: parts.map(() => files),
    date: new Date(2026, 5, 1),
    pace: { spm: 500, variance: true, machineType: 'single' as const },
  }
  // Unpacked, so that the text operators can be found in the bytes.
  const bytes = buildHoopingGuide(input, false)
  // One character for each byte. Letters outside ASCII therefore appear by their code in the PDF,
  // which the patterns below rely on.
  const text = String.fromCharCode(...bytes)
  // Cuts at the end of each stream and joins the strings shown there, without the backslashes that
  // escape brackets. Streams with no words are dropped, among them the ghost drawing; otherwise it
  // would take an index and shift the pages after it.
  return text
    .split('endstream')
    .map((page) =>
      [...page.matchAll(/\((.*)\) Tj ET/g)].map(([, words]) => words.replaceAll('\\', '')).join(' '),
    )
    .filter(Boolean)
}

/**
 * Two crosses on one join, one above the other. Parts are given by index from 0, so crosses(0, 1)
 * are sewn by hooping 1 and line up hooping 2.
 */
const crosses = (sewnBy: number, aligns: number): SplitMark[] =>
  [100, 800].map((y) => ({ x: 850, y, sewnBy, aligns }))

it('leads through hoopings that line up by crosses', () => {
  const [overview, first, second] = guidePages(grid(1, 2), crosses(0, 1))
  expect(overview).toContain('2 hoopings of a 100 × 100 mm hoop')
  expect(overview).toContain('nothing: the first')
  expect(overview).toContain('the crosses from 1')
  expect(overview).not.toContain('There are no registration crosses')
  expect(first).toContain('Nothing to line up: this is the first hooping.')
  expect(first).toContain('It ends with 2 registration crosses (its last thread step) for hooping 2')
  expect(second).toContain('sewn where hooping 1 left them')
  // The registration step has to come before the basting box, as the needle is lined up on the
  // crosses first.
  expect(second).toMatch(/1 Registration \(remove after\) 34 pull out after 2 Basting/)
})

it('never sends anybody to a cross that isn’t there', () => {
  // Dropping one cross leaves hooping 2 with a single cross and hooping 3 with none, so one guide
  // covers both wordings.
  const [, , second, third] = guidePages(grid(1, 3), crosses(0, 1).slice(1))
  expect(second).toContain('over the centre of the old cross')
  expect(second).not.toContain('the second')
  expect(third).toContain('line it up by eye against what is sewn already')
})

// Only the overview is matched. The lookaheads (?!.*…) make a case fail if a sentence that does
// not apply turns up later on the page.
it.each([
  [
    'hoopings without crosses',
    grid(1, 2),
    /the design \(no marks\).*There are no registration crosses: line each/,
  ],
  ['one hooping', grid(1, 1), /1 hooping of a(?!.*no registration crosses).*: 1 hooping Page 1 of 2/],
  [
    'a frame whose spacing is a guess',
    multiPositionLayout({ spec: positions({ inferred: true }), points: new Float64Array() }),
    /4 of the 4 positions of a multi-position frame.*2 of 4 \(2nd from top\).*is an estimate/,
  ],
  [
    'a frame that was measured',
    multiPositionLayout({
      spec: positions({ inferred: true }),
      points: new Float64Array(),
      corrections: [{ dx: 0, dy: 0.5 }],
    }),
    /Sew the files in number order(?!.*is an estimate)/,
  ],
  [
    'a sew-out that measures one',
    { ...multiPositionLayout({ spec: positions(), points: new Float64Array() }), calibration: true as const },
    /CALIBRATION SEW-OUT.*The files, position by position.*How to read it/,
  ],
])('explains %s', (_, layout, words) => {
  expect(guidePages(layout)[0]).toMatch(words)
})

it('writes names as far as its letters go, and keeps the end that tells files apart', () => {
  // With no files the title shows a dash, which is code 0x97 in the PDF's encoding. The input
  // brings no letters, so Ő is written as O, while ö and á stay.
  expect(guidePages(grid(1, 1), [], [])[1]).toMatch(/^Gyöngyvirág Oszi.*Hooping 1 of 1 \x97 /)
  // The names differ only at the very end, so a plain cut there would make them look alike. The
  // common stem is written once, followed by both formats.
  const files = ['-2.pes', '-2.dst'].map((end) => `The garden behind the house of my grandmother${end}`)
  expect(fileNamesText(files, 9, 212)).toMatch(/^The garden behind .*…-2\.pes \/ \.dst$/)
  const formats = ['pes', 'dst', 'exp', 'jef', 'vp3', 'xxx', 'hus', 'sew', 'pec', 'tap']
  const many = formats.map((format) => `Back of the jacket-2.${format}`)
  expect(fileNamesText(many, 9, 212)).toMatch(/^Back of the jacket-2\.pes \/ \.dst \/ .*\/ …$/)
})

// Positions are given from 0 and named from the nearer end: 6 of 10 is the seventh from the left,
// but the fourth from the right.
it.each([
  [0, 1, 'middle'],
  [0, 2, 'left'],
  [1, 3, 'middle'],
  [1, 4, '2nd from left'],
  [6, 10, '4th from right'],
])('says where position %i of %i lies', (position, count, word) => {
  expect(positionWord(position, count, 'horizontal')).toBe(word)
})
