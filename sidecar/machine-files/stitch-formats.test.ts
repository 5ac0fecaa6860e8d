import { describe, expect, it } from 'vitest'
import { EXPORT_FORMATS, FILE_FORMATS } from '../../src/shared/machine-files/formats'
import { lead, type MachineDesign } from '../../src/shared/machine-files/machine-design'
import { PEC_THREADS } from '../../src/shared/threads/machine-palettes'
import { faultOf } from './reading-back'
import { asWritten } from './stitch-format'
import { STITCH_FORMATS } from './stitch-formats'
import { designOf } from './test-designs'
import { threadOfRow } from './thread-row'

const { sewn, jump, trim, stop, threadChange } = lead

const fileOf = (id: string, design: MachineDesign) => {
  const format = STITCH_FORMATS[id]
  return format.write!(asWritten(format, design), 'Rose')
}
const hexOf = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex').toUpperCase()

const twoColours = designOf(
  [
    [-200, -50],
    [-180, -50],
    [-180, 50],
    [200, 50, trim | threadChange],
    [200, 30],
  ],
  ['#ff0000', '#000080'],
)

describe('the records of a small design', () => {
  it.each([
    [
      'dst',
      '86688B 86688B 000003 0A0503 601013 824183 828283 824183 0000C3 0A0687 0A0687 0A0687 0A0687 000003 50A003 0000F3',
    ],
    ['exp', '80049C19 80049C19 0000 1400 009C 80800700 80010000 80047F00 80047E00 80047F00 0000 0014'],
    ['pec', '90C8 9032 9F389FCE 0000 1400 008064 FEB002 A17CA000 0000 006C FF'],
    ['jef', '80029C19 80029C19 0000 1400 009C 80020000 80010000 80027F00 80027E00 80027F00 0000 0014 8010'],
    [
      'vp3',
      '00050000000033 FFFFB1E0 00001388 0100FF0000 000000 0528 000000000000 000007D0 FFFFD8F0 0001000000000B 0AF600 0000 1400 0064 8003 00',
    ],
    [
      'xxx',
      '7F019C19 7F019C19 0000 1400 009C 7F030000 7F080000 7F015F00 7F015F00 7F015F00 7F015F00 0000 0014 7F7F0214 0000 00FF0000 00000080',
    ],
    [
      'u01',
      'E90000 A11964 A11964 800000 800014 C06400 E70000 EA0000 81007F 81007E 81007F 800000 801400 F80000',
    ],
    ['10o', '8A0000 B032C8 800000 800014 C06400 810000 850000 9000BE 9000BE 800000 801400 870000'],
    [
      'ksm',
      '00008B 1964C0 1964C0 000097 000080 001480 6400A0 000087 00008C 007F80 007E80 007F80 000097 000080 140080 000088',
    ],
    [
      'tbf',
      '000081 9C1990 9C1990 000080 140080 009C80 000086 000081 7F0090 7E0090 7F0090 000080 001480 00008F 1A',
    ],
    ['inb', 'C83242 000000 140000 006420 000001 BE0002 BE0002 000000 001400 000004'],
    ['emd', '80809C19 80809C19 0000 1400 009C 80AD 802A 80807F00 80807E00 80807F00 0000 0014 80FD'],
    ['shv', '8001FF38FFCE8002 0000 1400 0064 8001017C00008002 0000 00EC'],
  ])('%s', (id, records) => {
    expect(hexOf(fileOf(id, twoColours))).toContain(records.replaceAll(' ', ''))
  })
})

/** Reaches differently far to each side. */
const lopsided = designOf(
  [
    [-120, -50],
    [-20, -50],
    [-20, 70],
    [60, 30, trim | threadChange],
    [60, 10],
  ],
  ['#ff0000', '#000080'],
)

describe('headers that agree with the stitches', () => {
  it.each([
    [
      'dst',
      0,
      '4C413A526F73652020202020202020202020200D 53543A202020202031310D 434F3A2020310D 2B583A20202036300D 2D583A20203132300D 2B593A20202035300D 2D593A20202037300D 41583A2B20202036300D 41593A2D20202031300D',
    ],
    [
      'pes',
      8,
      'A8000000 0000 0100 0100 FFFF0000 0700 43456D624F6E65 7003B60324042E04 7003B60324042E04 0000803F 00000000 00000000 0000803F 00005C44 00C08544 0100 00000000 B4007800 0000000000000000 0300 FFFF0000 0700 43536577536567 0000 0500 0300 000088FF 640088FF 64000000 0380 0100 0500 0200 64000000 B400D8FF 0380',
    ],
    ['pec', 520, 'B4007800 E001 B001 9078 9032'],
    [
      'jef',
      24,
      '02000000 0E000000 00000000 78000000 32000000 3C000000 46000000 AE010000 F4010000 EA010000 E0010000 82000000 C8000000 BE000000 B4000000 44020000 B6030000 80020000 A2030000',
    ],
    ['hus', 4, '0A000000 02000000 3C00 3200 88FF BAFF 2E000000'],
    [
      'vp3',
      60,
      '000200 000000D3 0000 00001770 00001388 FFFFD120 FFFFE4A8 00000005 0002 0C 0001 000300 000000B1 FFFFF448 FFFFFC18 000000 FFFFDCD8 00002328 FFFFE890 00001770 00004650 00002EE0 0000 6464 00001000 00000000 00000000 00001000 787850500100 0000 0002',
    ],
    ['xxx', 39, '02000000 0000 B4007800 3C00F6FF 78004600'],
    ['u01', 128, '88FFBAFF3C003200 00000000 0B000000 3C00F6FF'],
    ['vip', 42, '3E000000 D153B7D8 00000000 010000000100000001000000 000000000000'],
  ])('%s', (id, at, header) => {
    const bytes = header.replaceAll(' ', '')
    const start = id === 'pec' ? at + 8 : at
    expect(hexOf(fileOf(id, lopsided).subarray(start, start + bytes.length / 2))).toBe(bytes)
  })
})

it.each([
  ['jef', 116, '01000000 02000000'],
  ['sew', 2, '0100 0200'],
  ['pec', 57, '14 1D'],
  ['hus', 42, '0000 0C00'],
])('black and white have the numbers that machines know them by: %s', (id, at, numbers) => {
  const blackAndWhite = designOf(
    [
      [0, 0],
      [20, 0, trim | threadChange],
    ],
    ['#000000', '#ffffff'],
  )
  const bytes = numbers.replaceAll(' ', '')
  expect(hexOf(fileOf(id, blackAndWhite).subarray(at, at + bytes.length / 2))).toBe(bytes)
})

it.each([
  ['jef', 32, 550, [0, 2]],
  ['pes', 12, 500, [0, 1]],
  ['pcs', 1, 400, [2, 3]],
])('a design that reaches too far to the right gets a larger hoop: %s', (id, at, farthest, hoops) => {
  const hoopOf = (reach: number) =>
    fileOf(
      id,
      designOf(
        [
          [0, 0],
          [reach, 0],
        ],
        ['#d02020'],
      ),
    )[at]
  expect([farthest, farthest + 1].map(hoopOf)).toEqual(hoops)
})

it.each([
  ['dsz', 512, '000083 001480 00008A 001480'],
  ['stc', 40, '000002 140001 000005 140001 000019'],
])('takes the needles that a file names: %s', (id, start, records) => {
  const file = Buffer.concat([Buffer.alloc(start), Buffer.from(records.replaceAll(' ', ''), 'hex')])
  expect(STITCH_FORMATS[id].read(file)).toMatchObject({ stitchCount: 2, threads: [0, 3].map(threadOfRow) })
})

const written = EXPORT_FORMATS.map(({ id }) => id)

describe('a file that is read back holds the same sewing', () => {
  const designs: Record<string, MachineDesign> = {
    'two colours, a cut, a stop and a long jump': designOf(
      [
        [-310, 5],
        [-290, 5],
        [-290, 5],
        [-250, -40, trim],
        [-251, -52],
        [-130, -52],
        [-130, 12, stop],
        [-120, 12],
        [280, 12, jump],
        [290, -17],
        [290, -17, threadChange | trim],
        [301, -17],
      ],
      ['#d02020', '#2020d0'],
    ),
    'a cut in place and the shortest jump': designOf(
      [
        [0, 0],
        [20, 0],
        [20, 0, trim],
        [21, 1, jump],
        [40, 0],
      ],
      ['#d02020'],
    ),
    'a single stitch off the centre': designOf([[123, -77]], ['#20a020']),
    'a stop just before a change of thread': designOf(
      [
        [0, 0],
        [20, 0],
        [40, 0, stop | trim | threadChange],
        [60, 0],
      ],
      ['#d02020', '#2020d0'],
    ),
    'stitches longer than a record': designOf(
      [
        [0, 0],
        [190, 3],
        [5, 60],
      ],
      ['#d02020'],
    ),
  }
  describe.each(Object.entries(designs))('%s', (_, design) => {
    it.each(written)('%s', (id) => {
      const format = STITCH_FORMATS[id]
      expect(faultOf(asWritten(format, design), format.read(fileOf(id, design)))).toBeNull()
    })
  })

  it.each(written.filter((id) => id !== 'pcs'))('100,000 stitches as %s', (id) => {
    const zigzag = designOf([], ['#d02020'])
    zigzag.count = 100_000
    zigzag.x = Int32Array.from({ length: 100_000 }, (_, i) => (i % 2) * 40 + (i % 1500) - 750)
    zigzag.y = Int32Array.from({ length: 100_000 }, (_, i) => (i >> 8) * 3 - 600)
    zigzag.leads = Uint8Array.from({ length: 100_000 }, (_, i) => (i && i % 1500 === 0 ? trim : sewn))
    const format = STITCH_FORMATS[id]
    expect(faultOf(asWritten(format, zigzag), format.read(fileOf(id, zigzag)))).toBeNull()
  })
})

it.each(written.filter((id) => !STITCH_FORMATS[id].hasStops))(
  'each step has another colour than the next, also where the machine only waits: %s',
  (id) => {
    const places = [0, 20, 40, 60, 80]
    const stops = designOf(
      places.map((x, i) => [x, 0, i === 3 ? trim | threadChange : i ? stop : sewn]),
      ['#ffffff', '#ed171f'],
    )
    const { threads, leads } = STITCH_FORMATS[id].read(fileOf(id, stops))
    expect(threads).toHaveLength(5)
    expect(leads.some((how) => how & stop)).toBe(false)
  },
)

it('shows the larger of two steps of one thread in its own colour, and the other in a colour of the same kind', () => {
  const badge = designOf(
    [0, 20, 40, 60, 80, 100, 120].map((x, i) => [x, 0, [0, stop, 0, threadChange, 0, 0, stop][i]]),
    ['#e27022', '#192f5d'],
  )
  const { threads } = STITCH_FORMATS.pes.read(fileOf('pes', badge))
  const names = threads.map(({ color }) => PEC_THREADS.find(([, , shown]) => shown === color)![1])
  expect(names).toEqual(['Clay Brown', 'Reddish Brown', 'Prussian Blue', 'Cornflower Blue'])
})

/** Those of a crest: most machines have one thread for several of them. */
const CREST = [
  '#dc143c',
  '#a6192e',
  '#6b4423',
  '#4a3728',
  '#8b5a2b',
  '#e0ac89',
  '#14213d',
  '#002868',
  '#dc143c',
]
const crest = designOf(
  CREST.map((_, i) => [i * 20, 0, i ? trim | threadChange : sewn]),
  CREST,
)

it.each(['vp3', 'xxx', 'tbf', 'pcs'])('written colours are read back: %s', (id) => {
  expect(STITCH_FORMATS[id].read(fileOf(id, crest)).threads).toMatchObject(CREST.map((color) => ({ color })))
})

it.each(written)('%s files hold what their format claims, and nothing that it leaves out', (id) => {
  const format = STITCH_FORMATS[id]
  const colours = Array.from({ length: 20 }, (_, i) => `#2020${i + 10}`)
  const manyThreads = designOf(
    colours.map((_, i) => [20 * i, 0, i ? trim | threadChange : sewn]),
    colours,
  )
  const halted = designOf(
    [
      [0, 0],
      [20, 0, stop],
      [40, 0],
      [60, 0, trim],
    ],
    ['#d02020'],
  )
  halted.threads[0].name = 'Poppy'
  const { hasColours, threads } = format.read(fileOf(id, manyThreads))
  const { leads, threads: named } = format.read(format.write!(halted, 'Rose'))
  expect({
    colours: hasColours,
    // Where files tell colours, two threads may have the same one: only without them each thread read is a needle.
    needles: hasColours ? undefined : new Set(threads.map(({ color }) => color)).size,
    stops: leads.some((how) => how & stop),
    cuts: leads.some((how) => how & trim),
    threadNames: named[0].name === 'Poppy',
  }).toEqual({
    colours: format.colours !== 'none',
    needles: hasColours ? undefined : (format.needles ?? colours.length),
    stops: format.hasStops === true,
    cuts: format.cuts !== false,
    threadNames: format.holdsThreadNames === true,
  })
})

describe('a file that lost its end', () => {
  const zigzag = designOf(
    Array.from({ length: 2000 }, (_, i): [number, number] => [(i % 2) * 40, Math.floor(i / 4)]),
    ['#d02020'],
  )
  /** Four rows with a cut between them, each of which ends with these stitches. */
  const inParts = (knot: readonly number[]) =>
    designOf(
      [0, 100, 200, 300].flatMap((y) => [
        ...Array.from({ length: 300 }, (_, i): [number, number, number] => [
          (i % 2) * 40,
          y + Math.floor(i / 4),
          y && !i ? trim : sewn,
        ]),
        ...[0, ...knot].map((x): [number, number] => [x, y + 80]),
      ]),
      ['#d02020'],
    )
  const trimBytes = Buffer.from('80800700', 'hex')
  const cut = (id: string) => {
    const file = fileOf(id, zigzag)
    return STITCH_FORMATS[id].read(file.subarray(0, Math.round(file.length * 0.75)))
  }

  it.each(['dst', 'pes', 'pec', 'jef', 'hus', 'vip', 'vp3', 'xxx', 'pcs', 'u01', 'tbf'])(
    'is refused where it says how long it is: %s',
    (id) => expect(() => cut(id)).toThrow(/cut short|damaged/),
  )

  it.each(['sew', 'tap', '10o', 'ksm', 'inb', 'emd', 'shv'])('is doubted without its end mark: %s', (id) => {
    expect(cut(id).mayBeDamaged).toBe(true)
    expect(STITCH_FORMATS[id].read(fileOf(id, zigzag)).mayBeDamaged).toBe(false)
  })

  it.each<[string, boolean, (file: Uint8Array) => Uint8Array]>([
    ['ends with a knot', false, (file) => file],
    ['stops while it sews', true, (file) => file.subarray(0, 2000)],
    ['lost half a stitch', true, (file) => file.subarray(0, -1)],
    ['ends with a cut', false, (file) => Buffer.concat([file.subarray(0, 2000), trimBytes])],
    ['ends with a mark', false, (file) => Buffer.concat([file.subarray(0, 2000), trimBytes.subarray(0, 2)])],
  ])('is known by its stitches where none names its length: an EXP that %s', (_, isDoubted, end) => {
    const file = fileOf('exp', inParts([6, 0, 6]))
    expect(STITCH_FORMATS.exp.read(end(file)).mayBeDamaged).toBe(isDoubted)
  })

  it('is not what an EXP is taken for whose threads are never tied off', () => {
    const file = fileOf('exp', inParts([]))
    expect(STITCH_FORMATS.exp.read(file).mayBeDamaged).toBe(false)
  })

  it.each([
    [2000, false],
    [1500, true],
  ])('is known by its header where no mark can tell: a DSZ with %i of 2000 stitches', (count, isDoubted) => {
    const header = fileOf('dst', zigzag).subarray(0, 512)
    header.set(Buffer.from('   2000'), 23)
    const records = Array.from({ length: count }, (_, i) => [0, 40, i % 2 ? 0x80 : 0xc0]).flat()
    expect(STITCH_FORMATS.dsz.read(Buffer.from([...header, ...records])).mayBeDamaged).toBe(isDoubted)
  })

  it.each([
    ['names a few records more', '   2010', true, false],
    ['names many more', '   9999', true, true],
    ['names none', '       ', true, false],
    ['is right, with no end mark', '   2000', false, false],
  ])('is not what a DST is taken for whose header %s', (_, count, isMarked, isDoubted) => {
    const file = fileOf('dst', zigzag)
    file.set(Buffer.from(count), 23)
    const read = STITCH_FORMATS.dst.read(isMarked ? file : file.subarray(0, -3))
    expect([read.stitchCount, read.mayBeDamaged]).toEqual([2000, isDoubted])
  })
})

it.each([
  ['a little less', '  455', '   2000', false],
  ['far less', '  300', '   2000', true],
  ['far less, and other stitches', '  300', '   1500', false],
  ['nothing', '', '   2000', false],
])('holds a DST against the size in its header: one that names %s', (_, height, count, isDoubted) => {
  const rows = designOf(
    Array.from({ length: 2000 }, (_, i): [number, number] => [(i % 2) * 40, Math.floor(i / 4)]),
    ['#d02020'],
  )
  const file = fileOf('dst', rows)
  file.set(Buffer.from(count), 23)
  if (height) file.set(Buffer.from(height), 68)
  else file.fill(0x20, 38, 74)
  expect(STITCH_FORMATS.dst.read(file).mayBeDamaged).toBe(isDoubted)
})

it.each([
  ['0xfc', 0xfc],
  ['nothing', 0],
])('doubts a DST in which one record keeps %s of its last byte: its stitch is lost', (_, kept) => {
  const file = fileOf('dst', crest)
  file[512 + 3 * 8 + 2] &= kept
  expect(STITCH_FORMATS.dst.read(file).mayBeDamaged).toBe(true)
})

it.each([
  ['pcs', 68, -9],
  ['pcs', 68, -1],
  ['pcs', 68, 1],
  ['pcs', 68, 8],
  ['hus', 4, -9],
  ['hus', 4, 20],
])('reads all stitches of a %s file whose header at %i counts %i too many', (id, at, more) => {
  const file = Buffer.from(fileOf(id, crest))
  file.writeUInt16LE(file.readUInt16LE(at) + more, at)
  expect(STITCH_FORMATS[id].read(file)).toMatchObject({ stitchCount: CREST.length, mayBeDamaged: false })
})

it.each([
  ['with a short name of a picture', -14, 'ROSE'],
  ['with a stitch of an unknown kind', 70 + 9 * 20 - 1, '\x10'],
])('reads all stitches of a PCS file %s', (_, at, text) => {
  const file = Buffer.from(fileOf('pcs', crest))
  file.write(text, at < 0 ? file.length + at : at, 'latin1')
  expect(STITCH_FORMATS.pcs.read(file)).toMatchObject({ stitchCount: CREST.length, mayBeDamaged: false })
})

it('sews no colours of an XXX file without a mark at the end of its stitches', () => {
  const file = Buffer.from(fileOf('xxx', crest))
  const end = file.readUInt32LE(252)
  const unmarked = Buffer.concat([file.subarray(0, end - 4), file.subarray(end)])
  unmarked.writeUInt32LE(end - 4, 252)
  expect(STITCH_FORMATS.xxx.read(unmarked).stitchCount).toBe(CREST.length)
})

it('counts a stop just before a change of thread as one step, and finds a thread on its needle again', () => {
  const design = designOf(
    [
      [0, 0],
      [20, 0],
      [40, 0, stop | trim | threadChange],
      [60, 0],
      [80, 0, trim | threadChange],
    ],
    ['#d02020', '#2020d0', '#d02020'],
  )
  expect(hexOf(fileOf('dst', design)).match(/0000C3/g)).toHaveLength(2)
  expect(hexOf(fileOf('u01', design)).match(/E[9AB]0000/g)).toEqual(['E90000', 'EA0000', 'E90000'])
})

it.each([
  ['u01', 15, 'E80000 E90000'],
  ['ksm', 8, '000085 00008B'],
])('stops the machine where a needle of %s needs another thread', (id, needles, stopBeforeFirstNeedle) => {
  const isStopped = (colours: number) => {
    const steps = Array.from({ length: colours }, (_, i): [number, number, number] => [
      20 * i,
      0,
      i ? trim | threadChange : sewn,
    ])
    const threads = steps.map((_, i) => `#${i + 16}2020`)
    return hexOf(fileOf(id, designOf(steps, threads))).includes(stopBeforeFirstNeedle.replace(' ', ''))
  }
  expect([isStopped(needles), isStopped(needles + 1)]).toEqual([false, true])
})

it.each<BufferEncoding>(['latin1', 'utf8'])(
  'reads the names of threads that were written as %s',
  (encoding) => {
    const file = Buffer.from(fileOf('dst', twoColours))
    file.set(Buffer.from('TC:#FF0000,Grün,1147\r', encoding), 125)
    expect(STITCH_FORMATS.dst.read(file).threads[0]).toEqual({ color: '#ff0000', name: 'Grün', code: '1147' })
  },
)

it('has a reader or writer for everything that the table of formats promises', () => {
  for (const { id, read, machine } of FILE_FORMATS) {
    expect([id, id in STITCH_FORMATS]).toEqual([id, read && machine])
  }
})
