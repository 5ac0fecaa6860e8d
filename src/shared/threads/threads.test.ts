/*
 * Checks how colours are read, measured and graded, which charts are installed, and how objects of
 * a design move to the threads of a chart. The list of user charts is state that the tests share:
 * a test fills it with small charts, matches shapes against them, and the list is emptied
 * afterwards so that the built-in charts alone remain. Setting the list again within a test
 * replaces what was there, which stands for a new import. Expected values for built-in charts come
 * from their thread tables, so a changed row there can fail a test here.
 */
import { afterEach, describe, expect, it } from 'vitest'
import { emptyDocument } from '../document/design-document'
import { sampleShape, sampleText } from '../document/design-fixtures'
import {
  matchShapeToChart,
  reconnectThreadByCode,
  shadesKeptApart,
  syncLetteringColors,
} from '../document/edits/thread-matching'
import type { Shape } from '../document/shape'
import type { ThreadChart } from './chart'
import {
  allThreadCharts,
  retiredChartIdForName,
  setUserThreadCharts,
  subscribeThreadCharts,
  THREAD_CHARTS,
  threadChartLabel,
  threadEntryByCode,
} from './charts'
import { hexToRgb, rgbToHex, rgbToLab, seenDistance } from './colour'
import { matchQuality, nearestInEachChart, nearestThreadEntry, threadsApart } from './nearest'

/**
 * Without threads this gives an empty chart, which some tests need. The threads keep the order of
 * the arguments, and that decides between equally near ones.
 */
const chart = (id: string, ...threads: [code: string, hex: string][]): ThreadChart => ({
  id,
  label: id,
  entries: threads.map(([code, hex]) => ({ code, name: `${id} ${code}`, ...hexToRgb(hex) })),
})

const shape = (color: string, more: Partial<Shape> = {}) => sampleShape({ color, ...more })

afterEach(() => setUserThreadCharts([]))

describe('thread colours', () => {
  // The number sign may be missing and three digits are doubled, so abc reads as aabbcc. Text that
  // is no colour gives black instead of an error.
  it.each([
    ['#aabbcc', { r: 170, g: 187, b: 204 }],
    ['abc', { r: 170, g: 187, b: 204 }],
    ['zebra', { r: 0, g: 0, b: 0 }],
  ])('reads %s', (text, rgb) => expect(hexToRgb(text)).toEqual(rgb))

  it('puts white at the top of Lab', () => {
    const { L, a, b } = rgbToLab({ r: 255, g: 255, b: 255 })
    expect(L).toBeCloseTo(100, 3)
    expect(Math.max(Math.abs(a), Math.abs(b))).toBeLessThan(0.02)
  })

  // The upper bound of a grade still belongs to it: 5 is close and 10 approximate, while 10.1 has
  // passed the last bound.
  it.each([
    [2.3, 'exact'],
    [5, 'close'],
    [10, 'approximate'],
    [10.1, 'outOfGamut'],
  ])('grades a distance of %f as %s', (distance, grade) => expect(matchQuality(distance)).toBe(grade))
})

it.each([
  [[50, 2.6772, -79.7751], [50, 0, -82.7485], 2.0425],
  [[50, 2.5, 0], [73, 25, -18], 27.1492],
  [[22.7233, 20.0904, -46.694], [23.0331, 14.973, -42.5619], 2.0373],
  [[2.0776, 0.0795, -1.135], [0.9033, -0.0636, -0.5514], 0.9082],
  [[60.2574, -34.0099, 36.2677], [60.4626, -34.1751, 39.4387], 1.2644],
])('tells colours %j and %j apart as published', (one, other, expected) => {
  const [p, q] = [one, other].map(([L, a, b]) => ({ L, a, b }))
  // Four places means that the result may be off by less than 0.00005, so even a small slip in the
  // formula shows.
  expect(seenDistance(p, q)).toBeCloseTo(expected, 4)
})

describe('installed charts', () => {
  it('never lets an import take the place of a built-in chart, and tells its listeners', () => {
    let told = 0
    const end = subscribeThreadCharts(() => told++)
    setUserThreadCharts([chart('brotherPec', ['1', '#ff0000']), chart('Mine', ['1', '#ff0000'])])
    // Ended before the next change, the subscription counts one call, though that one import
    // brought two charts.
    end()
    setUserThreadCharts([])
    expect(told).toBe(1)
    setUserThreadCharts([chart('brotherPec'), chart('Mine')])
    expect(allThreadCharts().map(({ id }) => id)).toEqual([
      'quendleUniversal',
      'brotherPec',
      'janomeJef',
      'Mine',
    ])
    // The import named brotherPec had no threads, so finding Black under 20 proves that the
    // built-in table still answers.
    expect(threadEntryByCode('brotherPec', '20')?.name).toBe('Black')
  })

  it('knows a retired chart by its name until a chart of that id is installed', () => {
    // Case, spaces at the ends and runs of spaces inside the name make no difference.
    expect(retiredChartIdForName('  isacord   POLYESTER ')).toBe('isacord')
    expect(threadChartLabel('madeiraPolyneon')).toBe('Madeira Polyneon')
    setUserThreadCharts([chart('isacord')])
    expect(retiredChartIdForName('Isacord Polyester')).toBeUndefined()
    // An id that belongs to no known chart serves as its own label.
    expect(threadChartLabel('Grandma’s box')).toBe('Grandma’s box')
  })

  it('has no thread twice, and none that another can hardly be told from, in the universal chart', () => {
    const { entries } = THREAD_CHARTS.quendleUniversal
    expect(new Set(entries.map(({ code }) => code)).size).toBe(entries.length)
    expect(new Set(entries.map(({ name }) => name)).size).toBe(entries.length)
    expect(new Set(entries.map(rgbToHex)).size).toBe(entries.length)
    // A depth may have two digits, as in B10-01, but the number after the dash has exactly two, so
    // a hundredth thread in one depth would fail here.
    for (const entry of entries) expect(entry.code).toMatch(/^[A-M]\d+-\d\d$/)
  })

  it('answers the first of equally near threads, and nothing for an empty chart', () => {
    // The twins stand in the order 2, 1 on purpose: the search replaces its find only by a thread
    // that is truly nearer, so the first in the list wins, not the lowest code.
    setUserThreadCharts([chart('Empty'), chart('Twins', ['2', '#ff0000'], ['1', '#ff0000'])])
    expect(nearestThreadEntry('Twins', '#fe0000')?.entry.code).toBe('2')
    expect(nearestThreadEntry('Empty', '#fe0000')).toBeNull()
    // Empty is missing because it has no nearest thread, brotherPec because the call leaves it
    // out.
    expect(nearestInEachChart('#fe0000', 'brotherPec').map(({ chartId }) => chartId)).toEqual([
      'quendleUniversal',
      'janomeJef',
      'Twins',
    ])
  })
})

describe('matching an object to a chart', () => {
  it('takes the nearest thread and remembers the colour it came from', () => {
    const matched = matchShapeToChart(shape('#FFFFFF'), 'brotherPec')
    expect(matched).toMatchObject({
      color: '#f0f0f0',
      thread: { chart: 'brotherPec', code: '29', name: 'White', rgb: '#f0f0f0', matchedFrom: '#ffffff' },
    })
    // Both colours are greys, so the distance is one of lightness alone: 100 for the white less
    // about 94.8 for #f0f0f0.
    expect(matched.thread?.deltaE).toBeCloseTo(5.2, 1)
    // toBe asks for the very same object: matching again to the same chart must not make a new
    // shape.
    expect(matchShapeToChart(matched, 'brotherPec')).toBe(matched)
    expect(matchShapeToChart(shape('#ffffff'), 'isacord').thread).toBeUndefined()
  })

  it('comes back to the same thread after a tour of other charts', () => {
    const first = matchShapeToChart(shape('#d94f4f'), 'brotherPec')
    const elsewhere = matchShapeToChart(first, 'janomeJef')
    // The comparison includes deltaE and matchedFrom, so the way back has to start from #d94f4f
    // again and not from the colour of the Janome thread.
    expect(matchShapeToChart(elsewhere, 'brotherPec')).toEqual(first)
  })

  it('follows a chart that was imported again with other colours', () => {
    setUserThreadCharts([chart('Mine', ['7', '#ff0000'])])
    const before = matchShapeToChart(shape('#f00000'), 'Mine')
    // Thread 8 is now the nearer one to #f00000, if only just. Expecting 7 shows that a shape
    // stays with the code it has, takes that thread's new colour and gets a new distance.
    setUserThreadCharts([chart('Mine', ['7', '#e00000'], ['8', '#ff0000'])])
    const after = matchShapeToChart(before, 'Mine')
    expect(after).toMatchObject({ color: '#e00000', thread: { code: '7', matchedFrom: '#f00000' } })
    expect(after.thread?.deltaE).toBeGreaterThan(0)
  })

  it('keeps a thread that the user picked: a red object made blue stays blue in another chart', () => {
    // A deltaE of 0 can't come from matching this blue to the red in matchedFrom; together they
    // describe a thread that was picked by hand. Going by matchedFrom would lead to Janome's 225,
    // which is #ff0000, and fail the test.
    const picked = shape('#0e1f7c', {
      thread: {
        chart: 'brotherPec',
        code: '1',
        name: 'Prussian Blue',
        rgb: '#0e1f7c',
        deltaE: 0,
        matchedFrom: '#ff0000',
      },
    })
    const { r, b } = hexToRgb(matchShapeToChart(picked, 'janomeJef').color)
    expect(b).toBeGreaterThan(r)
  })

  it('moves a thread to its code in another chart only when the colours agree', () => {
    setUserThreadCharts([chart('Old', ['5', '#808080']), chart('New', ['5', '#868686'], ['6', '#000000'])])
    const grey = matchShapeToChart(shape('#808080'), 'Old')
    expect(reconnectThreadByCode(grey, 'Old', 'New')).toMatchObject({
      color: '#868686',
      thread: { chart: 'New', code: '5' },
    })
    // Code 5 exists in the new chart but is white there. A shared number isn't enough, and the
    // shape comes back as the same object.
    setUserThreadCharts([chart('Old', ['5', '#808080']), chart('New', ['5', '#ffffff'])])
    expect(reconnectThreadByCode(grey, 'Old', 'New')).toBe(grey)
    expect(reconnectThreadByCode({ ...grey, color: '#123456' }, 'Old', 'New').thread?.chart).toBe('Old')
  })
})

it('keeps the shades of a machine file on threads of their own, as far as there are any', () => {
  setUserThreadCharts([chart('Few', ['1', '#008000'], ['2', '#109010'], ['3', '#ff0000'])])
  const shades = ['#048604', '#008000', '#fe0000', '#fd0000']
  // #008000 is thread 1 itself and keeps it, so #048604 moves to the free thread 2. Of the two
  // reds #fe0000 is nearer to thread 3. #fd0000 has its turn while thread 2 is still free, but
  // that green is farther off than the limit of 25, so it is missing from the answer.
  expect([...threadsApart('Few', shades)]).toEqual([['#048604', '#109010']])
})

it('keeps two shades apart when the design goes to another chart, and one shade together', () => {
  setUserThreadCharts([chart('Few', ['1', '#008000'], ['2', '#109010'], ['3', '#ff0000'], ['4', '#ff9000'])])
  const colours = ['#048604', '#008000', '#058705', '#fe0000', '#d00000']
  const matched = shadesKeptApart(
    colours.map((color) => shape(color)),
    'Few',
  ).map((one) => matchShapeToChart(one, 'Few'))
  // #048604 and #058705 are near enough to count as one shade and share thread 2. #d00000 joins
  // #fe0000 on 3 although 4 is free, for 4 is an orange far from it.
  expect(matched.map(({ thread }) => thread?.code)).toEqual(['2', '1', '2', '3', '3'])
  // The shape remembers its own colour, not that of the thread it was moved to, so a later match
  // to another chart can start from the original.
  expect(matched[0].thread?.matchedFrom).toBe('#048604')
})

it('gives lettering the colour that its letters share', () => {
  const word = (id: string, color: string) => sampleText({ id, color })
  const letter = (textGroupId: string, color: string) => shape(color, { textGroupId })
  const doc = syncLetteringColors({
    ...emptyDocument(),
    textObjects: [word('one', '#000000'), word('mixed', '#000000'), word('empty', '#000000')],
    shapes: [
      letter('one', '#ff00aa'),
      letter('one', '#FF00AA'),
      letter('mixed', '#ff0000'),
      letter('mixed', '#00ff00'),
    ],
  })
  // The letters of the first word differ only in the case of their hex digits and count as one
  // colour. With two colours, or with no letters at all, a word keeps the colour it had.
  expect(doc.textObjects.map(({ color }) => color)).toEqual(['#ff00aa', '#000000', '#000000'])
})
