import { GlobalFonts } from '@napi-rs/canvas'
import { beforeAll, expect, it } from 'vitest'
import { learnLetters } from '../../src/shared/pdf/own-letters'
import { PdfBuilder } from '../../src/shared/pdf/pdf-builder'
import { fittedText, measureText, signsToLearn, writableName } from '../../src/shared/pdf/pdf-text'
import { printedLetters } from './printed-letters'

const learn = (text: string) =>
  learnLetters(printedLetters({ signs: signsToLearn([text]) }, { resourcesFolder: 'resources' }))

beforeAll(() => {
  // The letters of a few Arabic names, where the computer has no font for them.
  GlobalFonts.loadFontsFromDir('sidecar/lettering/fonts')
})

const MANY = String.fromCharCode(...Array.from({ length: 120 }, (_, i) => 0x400 + i))

/** What a reader finds in a document of one text: its words, and how far it moves on while it writes them. */
function read(file: string) {
  const letters = [...file.matchAll(/\/Widths \[(.*?)\].*?beginbfchar\n(.*?)\nendbfchar/gs)].map(
    ([, widths, table]) => ({
      widths: widths.split(' ').slice(1).map(Number),
      signs: [...table.matchAll(/> <(.*)>/g)].map(([, code]) =>
        Buffer.from(code, 'hex').swap16().toString('utf16le'),
      ),
    }),
  )
  let [text, width] = ['', 0]
  for (const [, face, shown] of file.matchAll(/\/F(\d) 1000 Tf(?: [^(]*)? \(((?:\\.|[^\\)])*)\) Tj/gs)) {
    const own = letters[Number(face) - 6]
    const plain = shown.replace(/\\(.)/gs, '$1')
    for (const sign of plain) {
      const place = sign.charCodeAt(0) - 32
      text += own ? own.signs[place] : sign
      width += own ? own.widths[place] : measureText(sign, 1000)
    }
  }
  return { text, width }
}

it.each([
  ['Łucja Żółć (50 %)', 'Łucja Żółć (50 %)'],
  ['Άννα & Анна', 'Άννα & Анна'],
  ['Nguye\u0302\u0303n Thị Ánh', 'Nguyễn Thị Ánh'],
  // No font has it.
  ['Анна \u{10fffd}', 'Анна ?'],
  // Arabic words are whole, and stand from right to left.
  ['محمد احمد (12)', '(12) احمد محمد'],
  // More than one face can hold.
  [MANY, MANY],
])('brings the letters of %j along, which can be read, and are as wide as was measured', (name, seen) => {
  learn(name)
  const text = writableName(name)
  const document = new PdfBuilder({ title: text })
  document.addPage().text(text, 0, 0, { size: 1000 })
  const file = Buffer.from(document.build()).toString('latin1')
  expect(read(file)).toEqual({ text: seen, width: measureText(text, 1000) })
  expect(file).toContain(`/Title <feff${Buffer.from(text, 'utf16le').swap16().toString('hex')}>`)
})

it('shortens a name by the letters that are really printed', () => {
  const name = 'Многодетная семья Александровых'
  learn(name)
  const { text } = fittedText(name, { size: 10, least: 8 }, 100, 'bold')
  expect(text).toMatch(/^Многодетная .*…$/)
  expect(measureText(text, 8, 'bold')).toBeLessThanOrEqual(100)
  expect(measureText(`${text.slice(0, -1)}ы…`, 8, 'bold')).toBeGreaterThan(100)
})
