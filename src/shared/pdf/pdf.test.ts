/*
 * Checks the PDF writer from its parts up to whole files: text as bytes, its widths and lines, the
 * head of a JPEG, then pages and the built document. Most expected strings are literal PDF syntax,
 * so a change of order or numbering fails here. Heights count from the top of a page but are
 * written from its bottom.
 */
import { expect, it } from 'vitest'
import { parseJpeg } from './jpeg'
import { PdfBuilder } from './pdf-builder'
import { measureText, pdfString, unprintedCharacters, wrapTextLines } from './pdf-text'

const bytes = (text: string) => [...text].map((sign) => sign.charCodeAt(0))

it('writes text a byte a character, and a question mark for what the faces don’t know', () => {
  expect(pdfString('a(b)\\')).toBe('(a\\(b\\)\\\\)')
  // The emoji is two UTF-16 units, yet gives one question mark, as the tab does.
  expect(bytes(pdfString('—é\t😀'))).toEqual([...bytes('('), 151, 233, ...bytes('??)')])
  expect(pdfString('3\u202f775')).toBe('(3\u00a0775)')
})

it('tells the characters that come out as question marks, not those that only lose an accent', () => {
  // กั adds no second ก, and the joiner between the two emoji isn't listed.
  expect(unprintedCharacters(['ß', 'Ł', 'ก', 'กั', '👩\u200d👧'])).toEqual(['ก', '👩', '👧'])
})

it('measures with the widths of the faces, up to their last letter', () => {
  expect(measureText('Rose — €ÿ', 1000)).toBe(722 + 556 + 500 + 556 + 278 + 1000 + 278 + 556 + 500)
  expect(measureText('jÿ', 1000, 'bold')).toBe(278 + 556)
})

// A lone \r ends a line as \r\n does, so two leave an empty one. The last piece of a broken word
// shares its line with the next word.
it.each([
  ['', 100, ['']],
  ['a\r\nb\r\rc', 100, ['a', 'b', '', 'c']],
  ['  two \t words ', 100, ['two words']],
  ['two words', 26, ['two', 'words']],
  ['unbreakable it', 20, ['unbr', 'eaka', 'ble it']],
  ['ab 桜桜。桜', 25, ['ab 桜', '桜。桜']],
])('wraps %j to %s points', (text, width, lines) => {
  expect(wrapTextLines(text, 9, width)).toEqual(lines)
})

/** A JPEG file's head: a table, then the frame. */
const jpeg = (components: number, frame = 0xc2) =>
  Uint8Array.from([
    ...[0xff, 0xd8, 0xff, 0xc4, 0, 4, 0xff, 0xc0],
    ...[0xff, frame, 0, 17, 8, 0, 20, 1, 44, components, 0, 0, 0],
  ])

// The table holds ff c0, which looks like a frame, so segments must be skipped by their length.
// The width 1, 44 is 256 + 44 = 300. Marker c4 is a table too, which leaves no frame.
it('reads the size of a picture, and refuses what is none', () => {
  expect(parseJpeg(jpeg(3))).toEqual({ width: 300, height: 20, components: 3 })
  expect(() => parseJpeg(jpeg(3, 0xc4))).toThrow('SOF')
  expect(() => parseJpeg(Uint8Array.from(bytes('%PNG%PNG')))).toThrow('SOI')
})

it('writes a document in which a reader finds every object, and each picture once', () => {
  const document = new PdfBuilder({ title: 'Rose' })
  const [logo, grey] = [jpeg(3), jpeg(1)]
  for (const picture of [logo, grey, logo]) document.addPage().image(picture, 10, 10, 50, 20)
  const file = [...document.build()].map((byte) => String.fromCharCode(byte)).join('')

  const table = Number(/startxref\n(\d+)\n%%EOF\n$/.exec(file)![1])
  const [, size] = /^xref\n0 (\d+)\n/.exec(file.slice(table))!
  const starts = [...file.slice(table).matchAll(/^(\d{10}) 00000 n $/gm)].map(([, start]) => Number(start))
  // The size also counts the free entry 0: 14 objects and one.
  expect([size, starts.length]).toEqual(['15', 14])
  for (const [i, start] of starts.entries()) expect(file.slice(start)).toMatch(`${i + 1} 0 obj\n`)
  expect(file.match(/\/Subtype \/Image/g)).toHaveLength(2)
  // The first and third page refer to the same object for the logo.
  expect(file.match(/\/XObject << \/Im0 7 0 R >>/g)).toHaveLength(2)
  expect(file).toContain('/ColorSpace /DeviceGray')
})

it('writes arrows and ticks in the faces that have them', () => {
  const document = new PdfBuilder()
  const page = document.addPage()
  page.text('→ cut ✓', 0, page.height, { color: '#000000' })
  // Byte ae is the arrow in Symbol, and 3 the tick in ZapfDingbats. Each Tj moves the pen on, so
  // one Td is enough.
  expect(page.content).toEqual([
    'BT /F4 10 Tf 0 0 0 rg 0 0 Td (\xae) Tj /F1 10 Tf ( cut ) Tj /F5 10 Tf (3) Tj ET',
  ])
  expect(String.fromCharCode(...document.build())).toMatch(
    /\/F4 9 0 R \/F5 10 0 R >>.*^9 0 obj\n<<.*\/Symbol >>.*^10 0 obj\n<<.*\/ZapfDingbats >>/ms,
  )
})

it('draws lines and circles without a trace in what comes after, and packs pages when it is asked to', () => {
  const document = new PdfBuilder({ compress: (bytes) => bytes.slice(0, 4) })
  const page = document.addPage(100, 100)
  const way = [0, 0.1, 0.2, 5, 5.1].map((x) => ({ x, y: 10 }))
  page.path(way, { stroke: '#000000', minStep: 0.3, dash: [3, 2], close: true })
  page.path(way.slice(1, 2), { stroke: '#000000' })
  page.path(way, {})
  page.circle(50, 50, 0, { fill: '#ff0000' })
  // 0.1 and 0.2 lie closer than minStep to the first point and go; 5.1 stays as the last. One
  // point, no paint or no radius adds nothing.
  expect(page.content).toEqual(['q 0 0 0 RG 1 w [3 2] 0 d 0 90 m 5 90 l 5.1 90 l h S Q'])
  page.circle(50, 40, 10, { fill: '#ff0000' })
  expect(page.content[1]).toMatch(/^q 1 0 0 rg 60 60 m 60 65\.523 55\.523 70 50 70 c .* h f Q$/)
  // The length is that of the packed bytes, here the first four.
  expect(String.fromCharCode(...document.build())).toContain(
    '/Filter /FlateDecode /Length 4 >>\nstream\nq 0 ',
  )
})
