import { expect, it, test } from 'vitest'
import { rgbToHex } from '../../shared/threads/colour'
import { splitLine } from './delimited-chart'
import { decodeChartBytes, parseThreadChart } from './read-chart-file'

/** "code name #rrggbb" of each thread, and what was told beside them. */
function read(text: string, file = 'my_threads.csv') {
  const answer = parseThreadChart(text, file)
  if (!answer.ok) return answer.error
  const { label, format, entries, duplicates, unreadable, firstUnreadableLine } = answer.chart
  const threads = entries.map(({ code, name, ...rgb }) => `${code}|${name}|${rgbToHex(rgb)}`)
  return { label, format, threads, rest: [duplicates, unreadable, firstUnreadableLine] }
}

const ALL_READ = [0, 0, null]

test.each([
  {
    layout: 'a palette with codes behind the names',
    text: 'GIMP Palette\nName: Ink/Stitch: Isacord Polyester\nColumns: 4\n# RGB Value\n255 0 0\tPoppy Red 1902\n  0   0 255   Blue 3600\n0 0 0 Black',
    expected: {
      label: 'Isacord Polyester',
      format: 'gpl',
      threads: ['1902|Poppy Red|#ff0000', '3600|Blue|#0000ff', '3|Black|#000000'],
      rest: ALL_READ,
    },
  },
  {
    layout: 'a palette with codes before the names',
    text: 'GIMP Palette\n255 0 0 1902 Poppy\n300 0 0 1 Too much\n0 0 255 3600 Blue\n1000 0 0',
    expected: {
      label: 'my threads',
      format: 'gpl',
      threads: ['1902|Poppy|#ff0000', '3600|Blue|#0000ff'],
      rest: [0, 2, 3],
    },
  },
  {
    layout: 'a palette without codes',
    text: 'GIMP Palette\n255 0 0 Poppy Red\n0 0 255 Night 7\n0 0 0',
    expected: {
      label: 'my threads',
      format: 'gpl',
      threads: ['1|Poppy Red|#ff0000', '2|Night 7|#0000ff', '3||#000000'],
      rest: ALL_READ,
    },
  },
  {
    layout: 'a spreadsheet with headings',
    text: 'sep=;\nColour name;R;G;B;Thread no.;Brand\n"Red; ""deep""";200;0;10;0012;Acme\nWhite;255;255;255;0013;Acme\nnothing;;;;;',
    expected: {
      label: 'Acme',
      format: 'csv',
      threads: ['0012|Red; "deep"|#c8000a', '0013|White|#ffffff'],
      rest: [0, 1, 5],
    },
  },
  {
    layout: 'names over several lines, and quotes that are never closed',
    text: 'Code,Name,Colour\n"101","Red",cc0000\n"102","Multi\n\nline ""two""",00cc00\n103,"Sky,0000cc\n104,"Sand\nand sea",ccccaa\n???',
    expected: {
      label: 'my threads',
      format: 'csv',
      threads: ['101|Red|#cc0000', '102|Multi line "two"|#00cc00', '104|Sand and sea|#ccccaa'],
      rest: [0, 2, 6],
    },
  },
  {
    layout: 'German headings and hex colours',
    text: 'Farbnummer,Bezeichnung,Hexwert\n7,Grün,#00FF00 (matt)\n7,Blau,0000ff\n8,Weiß,ffffff',
    expected: {
      label: 'my threads',
      format: 'csv',
      threads: ['7|Grün|#00ff00', '8|Weiß|#ffffff'],
      rest: [1, 0, null],
    },
  },
  {
    layout: 'columns of which one names the chart',
    text: '// exported\n12,Madeira Polyneon,Red,255,0,0\n13,Madeira Polyneon,Blue,0,0,255',
    expected: {
      label: 'Madeira Polyneon',
      format: 'chart',
      threads: ['12|Red|#ff0000', '13|Blue|#0000ff'],
      rest: ALL_READ,
    },
  },
  {
    layout: 'a heading for colours over their names',
    text: 'Code\tColor\tRed\tGreen\tBlue\nA1\tSky\t10\t20\t255',
    expected: { label: 'my threads', format: 'csv', threads: ['A1|Sky|#0a14ff'], rest: ALL_READ },
  },
  {
    layout: 'red, green and blue beside colours for printing and measuring',
    text: 'Code,Name,L*,a*,b*,R,G,B,C,M,Y,K\nA1,Poppy,54,80,67,250,5,10,0,98,96,2\nA2,Night,12,40,9,0,0,99,100,90,0,61',
    expected: {
      label: 'my threads',
      format: 'csv',
      threads: ['A1|Poppy|#fa050a', 'A2|Night|#000063'],
      rest: ALL_READ,
    },
  },
  {
    layout: 'threads without a code beside the one whose code is their place',
    text: 'Code,Name,R,G,B\n1,White,255,255,255\n,Gift,200,0,0\n2,Black,0,0,0\n,Found,0,0,99',
    expected: {
      label: 'my threads',
      format: 'csv',
      threads: ['1|White|#ffffff', '3|Gift|#c80000', '2|Black|#000000', '4|Found|#000063'],
      rest: ALL_READ,
    },
  },
  {
    layout: 'plain words',
    text: '1902 Poppy Red 255 0 0\n3600 Night Blue 0 0 99\n1902 Again Red 250 0 0',
    expected: {
      label: 'my threads',
      format: 'text',
      threads: ['1902|Poppy Red|#ff0000', '3600|Night Blue|#000063'],
      rest: [1, 0, null],
    },
  },
])('reads $layout', ({ text, expected }) => {
  expect(read(text)).toEqual(expected)
})

test.each([
  ['\n \n', 'The file is empty.'],
  ['PK\0\0', 'This is not a text file.'],
  ['Code,Name,C,M,Y,K\n1,White,0,0,0,0\n2,Red,0,100,100,0', 'No thread could be read'],
  ['Item,Cyan %,Magenta %,Jaune %,Noir %\n1,0,0,0,0\n2,0,100,100,0', 'No thread could be read'],
  ['Name,H,S,L\nWhite,0,0,100', 'No thread could be read'],
  ['Dear supplier,\nplease send the colours.', 'No thread could be read'],
  [[...Array(5001).keys()].map((i) => `T${i},thread,1,2,3`).join('\n'), 'This file lists 5,001 colours.'],
])('refuses what is no chart (%#)', (text, reason) => {
  expect(read(text)).toContain(reason)
})

it('keeps quoted delimiters in their field', () => {
  expect(splitLine(' "a, b" x, c"d ,"e""f', ',')).toEqual(['a, b x', 'c"d', 'e"f'])
})

test.each([
  ['UTF-8', Buffer.from('\ufeffGrün')],
  ['Windows-1252', Buffer.from('Grün', 'latin1')],
  ['UTF-16', Buffer.from('\ufeffGrün', 'utf16le')],
  ['UTF-16, high bytes first', Buffer.from('\ufeffGrün', 'utf16le').swap16()],
])('decodes %s', (_, bytes) => {
  expect(decodeChartBytes(bytes)).toBe('Grün')
})
