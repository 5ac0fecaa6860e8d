/*
 * Checks how faces are grouped, listed, searched, judged and named, without a font file or a
 * screen. Most cases share one small set of families, built once from three faces of our own and
 * two installed families; the rows are flattened to short strings so that a whole list can be
 * compared at once.
 */
import { expect, it } from 'vitest'
import type { FontFace } from '../../shared/lettering/font-face'
import { faceWithLook } from '../lettering/quick/other-faces'
import { fontFamilies } from './families'
import { fontScreenHint } from './font-hints'
import { type PickerKind, pickerRows } from './picker-rows'
import { styleName } from './style-name'

/**
 * The path holds family and style, which gives each face its own key.
 */
const installed = (family: string, ...styles: string[]): FontFace[] =>
  styles.map((style) => ({ family, style, path: `/fonts/${family} ${style}.ttf`, faceIndex: 0 }))
const own = (family: string, category?: FontFace['category']): FontFace => ({
  family,
  style: 'Plain',
  path: `quendle://${family}#Plain`,
  faceIndex: 0,
  builtin: true,
  category,
})

/**
 * Arial's styles are given out of order on purpose: by rank they become Regular 0, Italic 1, Bold
 * 6 and Bold Condensed 106.
 */
const families = fontFamilies([
  own('QDL-Block', 'sans'),
  own('QDL-Vine'),
  own('QDL-Formal', 'serif'),
  ...installed('Arial', 'Bold Condensed', 'Italic', 'Bold', 'Regular'),
  ...installed('Barial', 'Regular'),
])
/**
 * The key has to match the path and index that `installed` builds for Arial Bold.
 */
const recent = [{ family: 'Arial', key: '/fonts/Arial Bold.ttf::0' }]

/**
 * A heading becomes the last part of its key; a family row becomes its name, with the style if the
 * row names a face.
 */
const listed = (kind: PickerKind, search = '') =>
  pickerRows(families, { kind, search, recent }).map((row) =>
    'heading' in row
      ? row.heading.split('.').at(-1)
      : [row.family.name, row.face?.style].filter(Boolean).join(' '),
  )

it('lists our own faces by kind, and all others after them', () => {
  expect(listed('embroidery')).toEqual(['sans', 'QDL-Block', 'serif', 'QDL-Formal', 'other', 'QDL-Vine'])
  expect(listed('serif')).toEqual(['embroidery', 'QDL-Formal'])
  expect(listed('all')).toEqual([
    ...['recent', 'Arial Bold'],
    ...['embroidery', 'QDL-Block', 'QDL-Vine', 'QDL-Formal'],
    ...['installed', 'Arial', 'Barial'],
  ])
})

it('finds families and styles of every kind, those that begin with the words first', () => {
  expect(listed('serif', 'arial')).toEqual(['installed', 'Arial', 'Barial'])
  // Case and outer spaces do not matter, and the word for the style narrows the row to that face.
  expect(listed('embroidery', ' ARIAL bold')).toEqual(['installed', 'Arial Bold'])
  expect(listed('all', 'nothing')).toEqual([])
})

it('goes to the plainest bold and italic face', () => {
  const arial = families.find(({ name }) => name === 'Arial')!
  // Arial has no face that is both bold and italic, so asking for both gives undefined rather than
  // a near match.
  const style = (bold: boolean, italic: boolean) => faceWithLook(arial, { bold, italic })?.style
  expect([style(true, false), style(false, true), style(true, true)]).toEqual(['Bold', 'Italic', undefined])
})

// 12 mm lies between the judged 8 and 20, so no single score holds and the lower one, 60, sets the
// level.
it.each([
  [8, 'usable', { score: 60, mm: 8 }],
  [12, 'usable', null],
  [25, 'good', { score: 90, mm: 20 }],
])('tells how a face sews at %i mm', (heightMm, level, at) => {
  const face = { ...own('QDL-Block'), screenVerdict: 'sews well', screenScoreSmall: 60, screenScore: 90 }
  expect(fontScreenHint(face, heightMm)).toMatchObject({ level, at })
})

it.each([
  ['Regular', 'regular'],
  ['SemiBold', 'semiBold'],
  ['Demi-Bold Italic', 'weightItalic semiBold'],
  ['Oblique', 'italic'],
  ['Condensed Bold', 'Condensed Bold'],
])('tells the style %s as %s', (style, told) => {
  // Echoes the end of the key and then the values, so `weightItalic semiBold` shows a weight put
  // into the italic wording.
  const translate = (key: string, values?: object) =>
    [key.split('.').at(-1), ...Object.values(values ?? {})].join(' ')
  expect(styleName(style, translate)).toBe(told)
})
