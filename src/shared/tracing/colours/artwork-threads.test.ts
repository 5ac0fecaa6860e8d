/*
 * Feeds coloured triangles and squares to artworkThreads and checks the thread that comes back for
 * their colours. Sizes matter because area sets the weight of a colour, and places matter only
 * above twelve colours, when shades begin to share threads and touching ones resist it. Some tests
 * expect exact threads of the chart; others compare lightness or distance, so that they leave room
 * for another thread that looks as good.
 */
import { expect, it } from 'vitest'
import { hexToLab, seenDistance } from '../../threads/colour'
import { artworkThreads } from './artwork-threads'

/**
 * A right triangle at the origin, half of size² in area. Regions made with it lie on top of each
 * other unless a test moves their points.
 */
const region = (hex: string, size = 10) => ({
  hex,
  role: 'fill' as const,
  points: [
    { x: 0, y: 0 },
    { x: size, y: 0 },
    { x: 0, y: size },
  ],
})
const square = (hex: string, x: number, y: number, size: number) => ({
  hex,
  role: 'fill' as const,
  points: [
    { x, y },
    { x: x + size, y },
    { x: x + size, y: y + size },
    { x, y: y + size },
  ],
})
const settings = { chartId: 'quendleUniversal', autoMatch: true }

it('sews a bright yellow in a bright one, and two greens that were drawn in two', () => {
  const threads = artworkThreads(
    ['#ffda44', '#009688', '#00796b'].map((hex) => region(hex)),
    settings,
  )
  expect(threads.get('#ffda44')).toBe('#fdda4a')
  const [light, dark] = [threads.get('#009688')!, threads.get('#00796b')!].map(hexToLab)
  expect(light.L - dark.L).toBeGreaterThan(5)
})

// A colour on its own has the full weight of 1, and no shade but the white cloth can draw it away
// from its nearest thread.
it.each([
  ['red', '#c60000', '#c40308'],
  ['navy', '#000063', '#000066'],
  ['flag blue', '#0038a8', '#0438a3'],
  ['a blue of signs', '#0073c9', '#0072c6'],
  ['green', '#36a000', '#389e00'],
  ['the yellow of a face', '#ffca28', '#fcc624'],
  ['orange', '#ff9800', '#ff9800'],
  ['lilac', '#cdc4d6', '#cdc5d6'],
  ['pale lilac', '#e6dcee', '#e1d8ec'],
  ['mauve', '#a08aa6', '#a587a5'],
  ['grey', '#bfbfbf', '#bebebe'],
  ['medium grey', '#999999', '#9b9b9b'],
  ['dark grey', '#404040', '#424242'],
  ['nearly black', '#111111', '#000000'],
  ['nearly white', '#f4f3ef', '#f4f3ee'],
  ['the pages of a book', '#fffef2', '#fffef2'],
  ['an old scroll', '#dad1b4', '#dbd0b4'],
])('sews %s in a thread of that name', (_, hex, thread) => {
  expect(artworkThreads([region(hex)], settings).get(hex)).toBe(thread)
})

it.each([
  ['a skin', '#ffd3b6', '#edc0a2'],
  ['a blue shirt', '#00b8f0', '#009fd9'],
  ['an orange shirt', '#fa743e', '#dd551f'],
])('sews the fold of %s in a darker thread, the size of neither matters', (_, light, dark) => {
  // The other region has size 10, so the lighter colour has a quarter of its area first and four
  // times as much then.
  for (const size of [5, 20]) {
    const threads = artworkThreads([region(light, size), region(dark)], settings)
    const [lighter, darker] = [light, dark].map((hex) => hexToLab(threads.get(hex)!).L)
    expect(lighter).toBeGreaterThan(darker + 2)
  }
})

// Two colours are too few to share on purpose, so only the cost of a pair keeps these apart. The
// smaller has 0.36 of the larger one's area, a weight of about 0.36 ** 0.4 = 0.66, and one thread
// for both would cost 40 × 0.66, about 27.
it('tells two pale blues apart where they touch', () => {
  const threads = artworkThreads([region('#a2c3cb', 50), region('#98babf', 30)], settings)
  expect(threads.get('#a2c3cb')).not.toBe(threads.get('#98babf'))
})

it('sews the pale blue rim of a window in a light grey hull in no white', () => {
  const rim = '#edf4f9'
  const shapes = [square('#dae3ea', 0, 0, 100), square(rim, 40, 40, 20), square('#3baacf', 45, 45, 10)]
  const { L, a, b } = hexToLab(artworkThreads(shapes, settings).get(rim)!)
  // Lightness above 97 counts as white. The distance from grey in the next check shows that the
  // thread has a tint as well, and isn't just a darker neutral.
  expect(L).toBeLessThan(97)
  expect(Math.hypot(a, b)).toBeGreaterThan(3)
})

// The fold has about 3% of the dress's area and so a weight near 0.26 against 1. Moving the dress
// to a farther thread costs about four times as much as moving the fold by the same distance, so
// the fold has to give way.
it('keeps a large dress in its colour for a small fold of it', () => {
  const [dress, fold] = ['#9468ca', '#754fab']
  const alone = artworkThreads([region(dress, 50)], settings).get(dress)
  const threads = artworkThreads([region(dress, 50), region(fold, 9)], settings)
  expect(threads.get(dress)).toBe(alone)
  expect(threads.get(fold)).not.toBe(alone)
})

it.each([
  ['a dark skin beside black hair', '#573739', '#000000'],
  ['a skin beside the fold of it', '#c68d7b', '#bb806e'],
])('keeps the tint of %s', (_, skin, beside) => {
  const threads = artworkThreads([region(skin, 30), region(beside, 30)], settings)
  expect(seenDistance(hexToLab(threads.get(skin)!), hexToLab(skin))).toBeLessThan(2)
  expect(seenDistance(hexToLab(threads.get(beside)!), hexToLab(beside))).toBeLessThan(2)
})

// Three blues and ten other colours make 13, one more than may keep a thread of their own, so one
// pair has to join. All areas are equal, which leaves colour distance and contact to decide.
it('has colours that lie apart share a thread rather than those that touch', () => {
  const blues = ['#1a4f9c', '#1e59ae', '#2465c4']
  const others = ['#c60000', '#36a000', '#ffda44', '#ff7a00', '#7b2fa0', '#8a5a2b', '#000000', '#9e9e9e']
  const placed = (hex: string, column: number) => {
    const { points, ...rest } = region(hex, 10)
    return { ...rest, points: points.map(({ x, y }) => ({ x: x + 10 * column, y })) }
  }
  // The first two blues start at x = 0 and 5 and overlap, the third starts at 40, and these follow
  // from 60 on in steps of 20. Only the first two touch, which makes joining them six times as
  // costly.
  const left = [...others, '#ff4fa0', '#00a3a0'].map((hex, i) => placed(hex, 2 * i + 6))
  const threads = artworkThreads(
    [placed(blues[0], 0), placed(blues[1], 0.5), placed(blues[2], 4), ...left],
    settings,
  )
  expect(threads.get(blues[0])).not.toBe(threads.get(blues[1]))
})

it('has near shades share a thread when there are many, and leaves strange colours alone', () => {
  // The red channel runs from 150 to 237, so it always has two hex digits and the colour stays
  // valid.
  const reds = Array.from({ length: 30 }, (_, i) => region(`#${(150 + i * 3).toString(16)}2020`, 50))
  // With size 1 the blue would be the cheapest to join, as the cost grows with the smaller area.
  // Only the limits on how different two joined shades may be protect it.
  const threads = artworkThreads([...reds, region('#2040c0', 1)], settings)
  expect(new Set(threads.values()).size).toBeLessThanOrEqual(12)
  expect(seenDistance(hexToLab(threads.get('#2040c0')!), hexToLab('#2040c0'))).toBeLessThan(8)
})

it('keeps the nose in a face and the white of its eyes among many colours', () => {
  const [face, neck, nose, white, steel] = ['#ffd7c2', '#f4c6ad', '#e5af93', '#ffffff', '#d3d3d3']
  const clothes =
    '#0084ce #321b41 #8d65c5 #b4f6fc #26eafc #990838 #7d4533 #212121 #ff6723 #00d26a #f9c23c #636363'.split(
      ' ',
    )
  // Order matters: nose and white come after the face and lie inside it, so they are seen there
  // and count as touching it. The neck stands 20 units apart and has no such protection. These 17
  // colours are five too many.
  const threads = artworkThreads(
    [
      ...clothes.map((hex, i) => square(hex, 30 * i, 200, 20)),
      square(steel, 200, 0, 30),
      square(face, 0, 0, 100),
      square(neck, 120, 0, 40),
      square(nose, 40, 40, 11),
      square(white, 20, 20, 11),
    ],
    settings,
  )
  const labs = [face, nose, white].map((hex) => hexToLab(threads.get(hex)!))
  expect(seenDistance(labs[0], labs[1])).toBeGreaterThan(8)
  expect(labs[2].L).toBeGreaterThan(97)
})

it('keeps a wine-red mouth beside a crimson wheelchair, and shoes purple beside a navy seat', () => {
  // colours of a person of 100 mm, and how long the side of each is
  const drawn =
    '#433b6b 23 #9b9b9b 19 #f92f60 18 #00a6ed 11 #533566 10 #d3d3d3 10 #ca0b4a 10 #eebfaa 10 #635994 9 #3dc1fb 9 #fff3a3 8 #321b41 7 #1c1c1c 6 #e4b29a 5 #d6a089 3 #990838 1.5 #7d4533 1.4 #ffffff 1.3 #a0634a 1.2'.split(
      ' ',
    )
  // The list alternates between a colour and its side, so odd entries are skipped. Squares stand
  // four to a row, 250 apart: entry 8, the fifth colour, starts the second row. The longest side
  // is 230, so none touch, and only area and colour distance decide what joins.
  const squares = drawn.flatMap((hex, i) => {
    if (i % 2) return []
    const side = 10 * Number(drawn[i + 1])
    // The corners run round the square: x goes 0, 1, 1, 0 while y is 0 for the first two and
    // `side` for the others.
    const corners = [0, 1, 1, 0].map((x, k) => ({
      x: x * side + 250 * ((i / 2) % 4),
      y: (k > 1 ? side : 0) + 250 * (i >> 3),
    }))
    return { hex, role: 'fill' as const, points: corners }
  })
  const threads = artworkThreads(squares, settings)
  for (const [small, large] of [
    ['#990838', '#ca0b4a'],
    ['#533566', '#433b6b'],
  ])
    expect(threads.get(small)).not.toBe(threads.get(large))
})

it('keeps the lighter knot of a bow tie on a juggler of 20 colours', () => {
  // colours of a person of 100 mm, and how long the side of each is
  const drawn =
    '#eebfaa 33 #321b41 25 #e1d8ec 24 #cdc4d6 21 #fff9ba 20 #8d65c5 15 #c790f1 10 #e4b29a 10 #0084ce 9 #f92f60 9 #86d72f 9 #fcd53f 9 #f3eef8 8 #d19479 5 #990838 4 #000000 4 #a56953 4 #ffffff 4 #7d4533 3.5'.split(
      ' ',
    )
  const [bow, knot] = ['#f70a8d', '#f837a2']
  const others = drawn.flatMap((hex, i) =>
    i % 2 ? [] : square(hex, 250 * ((i / 2) % 4), 250 * (i >> 3), 10 * Number(drawn[i + 1])),
  )
  // The knot comes last and lies wholly inside the bow, from 925 to 975 across. Drawn before it,
  // the knot would be covered and wouldn't count as touching.
  const threads = artworkThreads([...others, square(bow, 900, 0, 100), square(knot, 925, 25, 50)], settings)
  expect(threads.get(knot)).not.toBe(threads.get(bow))
})

// Five colours are too few for sharing by area. Shades that the eye takes for one have no pair
// cost, so nothing stops them from getting the same nearest thread.
it('sews a flag with one green for its letters, and one white for stars and ribbon, but not for yellow', () => {
  const colours = ['#229e45', '#279e42', '#ffffff', '#fffffb', '#ffff00']
  const places = colours.map((hex, i) => {
    const { points, ...rest } = region(hex)
    return { ...rest, points: points.map(({ x, y }) => ({ x: x + 20 * i, y })) }
  })
  const threads = artworkThreads(places, settings)
  const [green, letters, white, stars, yellow] = colours.map((hex) => threads.get(hex))
  expect([letters, stars]).toEqual([green, white])
  expect(yellow).not.toBe(white)
})

// The map is empty rather than mapping colours to themselves, so a caller has to cope with a
// colour that isn't in it.
it('leaves colours alone in a design whose threads follow no chart', () => {
  expect(artworkThreads([region('#ffda44')], { ...settings, autoMatch: false }).size).toBe(0)
  expect(artworkThreads([region('#ffda44')], { ...settings, chartId: 'Gone' }).size).toBe(0)
})

it('shows a grey fold in white although a larger shadow apart from it shares its thread', () => {
  const [fold, shadow] = ['#e0e0e0', '#e3e3e2']
  const white = square('#ffffff', 0, 0, 90)
  const alone = artworkThreads([white, square(fold, 30, 30, 20)], settings)
  const threads = artworkThreads([white, square(fold, 30, 30, 20), square(shadow, 100, 0, 40)], settings)
  // Equal threads alone would also be found if the shadow had pulled the fold to another one. The
  // next check rules that out by comparing with the drawing without the shadow.
  expect(threads.get(fold)).toBe(threads.get(shadow))
  expect(threads.get(fold)).toBe(alone.get(fold))
})

it('sews a mosaic of a whole photo in few threads that are all near', () => {
  const across = 60
  const level = (share: number) =>
    Math.round(255 * share)
      .toString(16)
      .padStart(2, '0')
  // 60 × 60 = 3600 stones, 15 units apart and 14 wide. Shares stay below 1, so a channel is 251 at
  // most, and small values are padded to two digits.
  const stones = Array.from({ length: across ** 2 }, (_, i) => {
    const [x, y] = [(i % across) / across, Math.floor(i / across) / across]
    return square(`#${level(x)}${level(y)}${level((x + y) / 2)}`, x * 900, y * 900, 14)
  })
  const threads = artworkThreads(stones, settings)
  // More than twelve threads are allowed here: joining stops as soon as no two shades left are
  // near enough, whatever their number.
  expect(new Set(threads.values()).size).toBeLessThan(70)
  // The mean over the stones is checked, not the worst one, so single stones may be farther off
  // than 6.
  const off = stones.map(({ hex }) => seenDistance(hexToLab(hex), hexToLab(threads.get(hex)!)))
  expect(off.reduce((sum, one) => sum + one) / off.length).toBeLessThan(6)
})
