import { expect, it } from 'vitest'
import { sewnText } from '../../bench/lettering/sewn-text'
import { planConnectorsForBlocks } from '../../src/shared/connectors/plan-blocks'
import { defaultConnectorSettings } from '../../src/shared/document/settings/connector-settings'
import { requestedPlan } from './get-text-plan'

const cuts = (text: string, face: string, heightMm: number) => {
  const plan = requestedPlan({ font_path: face, text, height_mm: heightMm }, { resourcesFolder: 'resources' })
  const blocks = sewnText(plan, heightMm).pieces.map(({ shape, glyph, needles }) => ({
    shape: { ...shape, textGroupId: 'word', glyphIndex: glyph },
    body: needles,
    border: new Float64Array(),
  }))
  return planConnectorsForBlocks(blocks, defaultConnectorSettings()).plan.summary.trimCount
}

it.each([
  ['quendle://QDL-Block#Plain', 'Embroidery', 12, 2],
  ['quendle://QDL-Block#Plain', 'Jürgen', 12, 3],
  ['quendle://QDL-Block#Plain', 'WELCOME', 8, 0],
  ['quendle://QDL-Serif#Bold', 'Happy', 20, 0],
  ['quendle://QDL-Script#Bold', 'Alexander', 12, 0],
  ['quendle://QDL-Sport#Bold', 'TEAM', 12, 0],
])('%s sews %s of %d mm with no more cuts than its dots and gaps need', (face, text, heightMm, most) => {
  expect(cuts(text, face, heightMm)).toBeLessThanOrEqual(most)
})

it.each([
  ['two words', 'quendle://QDL-Beautiful#Bold', 'Oma & Opa', 5, 2],
  ['a letter and its own dots', 'quendle://QDL-Block#Plain', 'Ö', 12, 2],
  ['the dots of a small i and their neighbours', 'quendle://QDL-Serif#Bold', 'mini', 6, 3],
  ['a full stop and the letter before it', 'quendle://QDL-Block#Plain', 'r.', 12, 1],
  ['a letter and the dots of the next one', 'quendle://QDL-Small#Plain', 'Tö', 10, 1],
])('leads no thread between %s, however near they stand', (_, face, text, heightMm, least) => {
  expect(cuts(text, face, heightMm)).toBeGreaterThanOrEqual(least)
})
