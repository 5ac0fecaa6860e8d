import { expect, it, vi } from 'vitest'
import type { CommandPayload } from '../document/commands'
import { boxCentre, pointsBox } from '../geometry/box'
import { type Point, pointDistance } from '../geometry/point'
import { points } from '../geometry/point-fixtures'
import { circleRing, ringArea } from '../geometry/ring'
import { type OutlineRecord, sewnOutline } from '../outlines/shape-outline'
import { type DigitizeInput, type DigitizeServices, digitizeTracedImage } from './digitize-traced-image'
import { tracedShapesBox } from './traced/placement'
import type { TracedRegion } from './traced/traced-picture'

type Made = CommandPayload<'CreateShapesWithPoints'>['shapes'][number]

const HOOP = { minX: 0, minY: 0, maxX: 1000, maxY: 1000 }

const box = (x: number, y: number, width: number, height: number) => [
  { x, y },
  { x: x + width, y },
  { x: x + width, y: y + height },
  { x, y: y + height },
]
const region = (more: Partial<TracedRegion> & Pick<TracedRegion, 'points'>): TracedRegion => ({
  role: 'fill',
  hex: '#d02030',
  ...more,
})

/** A pixel becomes a tenth of a millimetre; the whole begins at the left top corner of the frame. */
async function digitize(
  shapes: TracedRegion[],
  {
    refuses,
    ...more
  }: Partial<DigitizeInput & DigitizeServices> & { refuses?: (shapes: Made[]) => boolean } = {},
) {
  const made: Made[] = []
  let number = 0
  const sizeBox = tracedShapesBox(shapes) ?? HOOP
  const result = await digitizeTracedImage(
    {
      shapes,
      colorStyles: {},
      placement: { sizeBox, targetWidthMm: 0, targetHeightMm: 0, frame: sizeBox },
      letterColumns: false,
      ...more,
    },
    {
      async dispatch(command) {
        const { shapes } = command.payload as { shapes: Made[] }
        if (refuses?.(shapes)) return { ok: false }
        made.push(...shapes)
        return { ok: true }
      },
      regionToSatinColumn: async () => ({ ok: false }),
      regionToLetterColumns: async () => null,
      nextShapeId: () => `shape-${++number}`,
      ...more,
    },
  )
  return { ...result, made }
}

it('makes an area with its hole and corners as it was traced', async () => {
  const { made, shapeCount } = await digitize([
    region({
      points: box(0, 0, 300, 200),
      holes: [box(1, 1, 1, 1), box(100, 50, 80, 80)],
      corner_nodes: [2, 0, 3, 2, 1, 9, 0.5],
      corners_explicit: true,
      hole_corner_nodes: [[0], [3, 1]],
    }),
  ])
  expect(shapeCount).toBe(1)
  expect(made[0]).toMatchObject({
    type: 'curvedBlock',
    points: box(0, 0, 300, 200),
    holes: [box(100, 50, 80, 80)],
    cornerNodes: [0, 1, 2, 3],
    cornersExplicit: true,
    holeCornerNodes: [[1, 3]],
    sewAttributes: { sewType: 'fill', density: 4.5 },
  })
})

it('leaves a small hole a little wider than it was drawn where cloth shows in it', async () => {
  const star = box(100, 50, 20, 20)
  const plate = region({ points: box(0, 0, 300, 200), holes: [star] })
  const [bare] = (await digitize([plate])).made
  expect(ringArea(bare.holes![0])).toBeGreaterThan(ringArea(star))
  const [filled] = (await digitize([plate, region({ points: star, hex: '#ffffff' })])).made
  expect((filled.holes ?? []).every((hole) => ringArea(hole) < ringArea(star))).toBe(true)
})

it('sizes the artwork to the longer side and centres it in the frame', async () => {
  const { made } = await digitize([region({ role: 'outline', points: box(10, 20, 100, 50) })], {
    placement: {
      sizeBox: { minX: 10, minY: 20, maxX: 110, maxY: 70 },
      targetWidthMm: 50,
      targetHeightMm: 9,
      frame: HOOP,
    },
  })
  const line = [...box(250, 375, 500, 250), { x: 250, y: 375 }]
  expect(made).toMatchObject([{ type: 'runningPattern', points: line }])
})

it('leaves out a line that has no place for a second stitch, and counts it', async () => {
  const speck = region({ role: 'outline', points: box(50, 50, 3, 3) })
  const mark = region({ role: 'outline', points: box(10, 20, 8, 8) })
  const { made, buriedCount } = await digitize([speck, mark])
  expect([made.length, buriedCount]).toEqual([1, 1])
})

it.each([
  ['width', 50, 25],
  ['height', 50.1, 25],
] as const)(
  'holds the size that was typed, though areas grow beneath each other and curves beyond their nodes: %s',
  async (typedSide, targetWidthMm, targetHeightMm) => {
    const circle = circleRing({ x: 50, y: 25 }, 25, 24).filter((_, i) => i % 2)
    const ellipse = circle.map(({ x, y }) => ({ x: 2 * x - 50, y }))
    for (const [shape, digits] of [
      [region({ points: box(0, 0, 100, 50) }), 2],
      [region({ points: ellipse, corner_nodes: [], corners_explicit: true }), 0],
    ] as const) {
      const sizeBox = tracedShapesBox([shape])!
      const placement = { sizeBox, targetWidthMm, targetHeightMm, typedSide, frame: HOOP }
      const { made } = await digitize([shape], { placement })
      // The window tells sizes by the nodes.
      for (const line of [sewnOutline(made[0] as OutlineRecord), made[0].points!]) {
        const { minX, maxX, minY, maxY } = pointsBox(line)!
        const [side, typed] = typedSide === 'height' ? [maxY - minY, 250] : [maxX - minX, 500]
        expect(side).toBeCloseTo(typed, digits)
      }
    }
  },
)

it('keeps a disc round that reaches beyond its nodes on every side', async () => {
  const centre = { x: 450, y: 450 }
  const disc = { points: circleRing(centre, 450, 15), corner_nodes: [], corners_explicit: true }
  const { made } = await digitize([region(disc)])
  const middle = boxCentre(pointsBox(made[0].points!)!)
  const radii = sewnOutline(made[0] as OutlineRecord).map((point) => pointDistance(point, middle))
  expect(Math.max(...radii) - Math.min(...radii)).toBeLessThan(2)
})

it('reaches no farther past the edge of the artwork with a sharp tip than with a side', async () => {
  const wedge = [
    { x: 0, y: 200 },
    { x: 300, y: 200 },
    { x: 300, y: 300 },
  ]
  const { made } = await digitize([region({ points: wedge }), region({ points: box(0, 0, 300, 200) })])
  expect(Math.min(...made.flatMap(({ points = [] }) => points.map(({ x }) => x)))).toBeCloseTo(-1.25)
})

it('keeps a ring round at the edge of the artwork, where its curve reaches beyond all nodes', async () => {
  const centre = { x: 400, y: 400 }
  const nodes = (radius: number) => circleRing(centre, radius, 24).filter((_, i) => i % 2)
  const ring = { points: nodes(300), holes: [nodes(270)], corner_nodes: [], corners_explicit: true }
  const { made } = await digitize([region(ring)], {
    letterColumns: true,
    regionToLetterColumns: async (outline, [hole]) => ({
      columns: [{ railA: outline, railB: hole }],
      regions: [],
    }),
  })
  const radii = made[0].railA!.map((point) => pointDistance(point, centre))
  expect(Math.max(...radii) - Math.min(...radii)).toBeLessThan(3)
})

it('fills a comb along its teeth: across them every row would be shorter than a stitch', async () => {
  const teeth = Array.from({ length: 8 }, (_, i) => [
    { x: 450 - i * 60, y: 300 },
    { x: 430 - i * 60, y: 300 },
    { x: 430 - i * 60, y: 30 },
    { x: 390 - i * 60, y: 30 },
  ])
  const comb = [{ x: 0, y: 0 }, { x: 450, y: 0 }, ...teeth.flat().slice(0, -1)]
  const { made } = await digitize([region({ points: comb, corner_nodes: comb.map((_, i) => i) })])
  const { sewType, direction } = made[0].sewAttributes!
  expect(sewType).toBe('fill')
  expect(Math.abs(90 - (direction ?? 0))).toBeLessThan(45)
})

it('sews a small star in satin: the rows of a fill would be too short whichever way they run', async () => {
  const star = Array.from({ length: 10 }, (_, i) => {
    const [angle, reach] = [(i * Math.PI) / 5, i % 2 ? 28 : 72]
    return { x: 100 + reach * Math.sin(angle), y: 100 - reach * Math.cos(angle) }
  })
  const drawn = region({ points: star, corner_nodes: star.map((_, i) => i) })
  expect((await digitize([drawn])).made[0].sewAttributes!.sewType).toBe('satin')
  const ground = region({
    points: box(-200, -200, 600, 600),
    holes: [circleRing({ x: 100, y: 100 }, 110, 40)],
  })
  expect((await digitize([ground, drawn])).made[1].sewAttributes!.sewType).toBe('satin')
})

it('sews the shadow on the ground in rows, and a bar as wide or a wrinkle in satin', async () => {
  const shadow = circleRing({ x: 0, y: 0 }, 1, 40).map(({ x, y }) => ({ x: 350 * x, y: 32 * y }))
  const besideFigure = shadow.map(({ x, y }) => ({ x, y: Math.abs(x) < 290 ? Math.max(y, -11) : y }))
  const sewn = async (points: readonly Point[]) =>
    (await digitize([region({ points })])).made[0].sewAttributes!.sewType
  const bowed = (y: number) =>
    Array.from({ length: 27 }, (_, i) => ({ x: 10 * i, y: y + ((i - 13) / 13) ** 2 * 17 }))
  const end = [7, 2, 0, 2, 7].map((x, i) => ({ x: x - 10, y: 19 + 5 * i }))
  const otherEnd = end.map(({ x, y }) => ({ x: 260 - x, y }))
  const wrinkle = [...bowed(0), ...otherEnd, ...bowed(24).toReversed(), ...end.toReversed()]
  expect([await sewn(shadow), await sewn(besideFigure)]).toEqual(['fill', 'fill'])
  expect([await sewn(box(-350, 0, 700, 64)), await sewn(wrinkle)]).toEqual(['satin', 'satin'])
})

const bar = region({ points: box(0, 0, 200, 30) })
const rails = (top: number, bottom: number, to = 200) => ({
  ok: true as const,
  paired: true as const,
  railA: [
    { x: 0, y: top },
    { x: to, y: top },
  ],
  railB: [
    { x: 0, y: bottom },
    { x: to, y: bottom },
  ],
})

it.each([
  ['a column where one covers it', rails(0, 30), 'satinColumn', 'satin'],
  ['an area where the column leaves a piece', rails(0, 30, 100), 'curvedBlock', 'satin'],
  ['rows where the column is too thin for its thread', rails(12, 18), 'curvedBlock', 'fill'],
])('makes of a narrow region %s', async (_, answer, type, sewType) => {
  const { made } = await digitize([bar], { regionToSatinColumn: async () => answer })
  expect(made).toMatchObject([{ type, sewAttributes: { sewType } }])
})

it('leaves a narrow frame open', async () => {
  const frame = { ...bar, holes: [box(10, 10, 180, 10)] }
  const { made } = await digitize([frame], { regionToSatinColumn: async () => rails(0, 30) })
  expect(made).toMatchObject([{ type: 'curvedBlock', holes: [{ length: 4 }] }])
})

it('makes strokes narrower by what thread adds to them, but never too thin for it', async () => {
  const letter = region({ points: box(0, 0, 80, 80), holes: [box(15, 15, 50, 50)] })
  const columns = [rails(0, 12), rails(20, 28), rails(30, 70)]
  const { made } = await digitize([letter], {
    letterColumns: true,
    regionToLetterColumns: async () => ({ columns, regions: [] }),
  })
  expect(made.map(({ railA, railB }) => railB![0].y - railA![0].y)).toEqual([8, 7.5, 38])
})

it('falls back to the area when the engine fails or the design refuses, and counts what was made', async () => {
  const onError = vi.fn()
  const failing = await digitize([bar], {
    regionToSatinColumn: () => Promise.reject(new Error('gone')),
    onError,
  })
  expect(failing.shapeCount).toBe(1)
  expect(onError).toHaveBeenCalledOnce()

  const column = { regionToSatinColumn: async () => rails(0, 30) }
  const refused = await digitize([bar, region({ points: box(0, 50, 200, 200) })], {
    ...column,
    refuses: (shapes) => shapes.some(({ type }) => type === 'satinColumn'),
  })
  expect(refused.made.map(({ type }) => type)).toEqual(['curvedBlock', 'curvedBlock'])
  expect(await digitize([bar], { refuses: () => true })).toMatchObject({ shapeCount: 0, made: [] })
})

it('takes all but the one region that the design refuses, in their order and with few commands', async () => {
  const regions = Array.from({ length: 500 }, (_, i) =>
    region({ points: box(i === 300 ? 1e6 : 50 * i + 10, 0, 30, 30) }),
  )
  let commands = 0
  const { made, refusedCount } = await digitize(regions, {
    refuses(shapes) {
      commands++
      return shapes.some(({ points }) => points![0].x > 1e5)
    },
  })
  const places = made.map(({ points }) => Math.floor(points![0].x / 50))
  expect(places).toEqual(regions.flatMap((_, i) => (i === 300 ? [] : i)))
  expect(refusedCount).toBe(1)
  expect(commands).toBeLessThan(25)
})

it('splits lettering into columns, unless its colour is sewn in a way of its own', async () => {
  const letter = region({ points: box(0, 0, 200, 200), holes: [box(40, 40, 120, 120)] })
  const plate = region({ points: box(0, 0, 200, 200) })
  const regionToLetterColumns = vi.fn(async () => ({
    columns: [rails(0, 30), rails(100, 130)],
    regions: [{ points: box(150, 150, 50, 50), holes: [] }],
  }))
  const split = await digitize([letter], { letterColumns: true, regionToLetterColumns })
  expect(split.made.map(({ id, type }) => [id, type])).toEqual([
    ['shape-1', 'satinColumn'],
    ['shape-2', 'satinColumn'],
    ['shape-3', 'curvedBlock'],
  ])
  expect((await digitize([plate], { letterColumns: true, regionToLetterColumns })).made).toHaveLength(1)
  const broad = async () => ({ columns: [rails(0, 30), rails(0, 80)], regions: [] })
  expect((await digitize([letter], { letterColumns: true, regionToLetterColumns: broad })).made).toHaveLength(
    1,
  )
  const styled = await digitize([letter], {
    letterColumns: true,
    regionToLetterColumns,
    colorStyles: { [letter.hex]: 'satin' },
  })
  expect(regionToLetterColumns).toHaveBeenCalledOnce()
  expect(styled.made).toMatchObject([{ sewAttributes: { sewType: 'satin', density: 3 } }])
})

it('sews small lines in short stitches, but in zigzag where that was chosen', async () => {
  const line = region({ role: 'outline', points: box(0, 0, 20, 20) })
  const [short, zigzag] = await Promise.all([
    digitize([line]),
    digitize([line], { colorStyles: { [line.hex]: 'zigzag' } }),
  ])
  expect(short.made).toMatchObject([{ sewAttributes: { sewType: 'running', density: 1.5 } }])
  expect(zigzag.made).toMatchObject([{ sewAttributes: { sewType: 'zigzag' } }])
})

it('sews a region whole whose strokes are all too small', async () => {
  const speck = { railA: points(0, 0, 2, 0), railB: points(0, 2, 2, 2) }
  const letter = region({ points: box(0, 0, 200, 200), holes: [box(40, 40, 120, 120)] })
  const { made } = await digitize([letter], {
    letterColumns: true,
    regionToLetterColumns: async () => ({ columns: [speck], regions: [] }),
  })
  expect(made.map(({ type }) => type)).toEqual(['curvedBlock'])
})

it('sews the areas of a photo flat, and each thread once, also round what looks like a letter', async () => {
  const shapes = [
    region({ hex: '#d02030', points: box(0, 0, 300, 200), holes: [box(50, 85, 200, 30)], area: 500 }),
    region({ hex: '#2030d0', points: box(50, 85, 200, 30), area: 60 }),
    region({ hex: '#2030d0', points: box(0, 200, 300, 200), area: 600 }),
  ]
  const sewn = async (shapes: TracedRegion[]) =>
    (await digitize(shapes)).made.map(({ color, sewAttributes }) => `${color} ${sewAttributes!.sewType}`)
  expect(await sewn(shapes)).toEqual(['#d02030 fill', '#2030d0 satin', '#2030d0 fill'])
  const ofPhoto = shapes.map((shape) => ({ ...shape, of_photo: true as const }))
  expect(await sewn(ofPhoto)).toEqual(['#2030d0 fill', '#2030d0 fill', '#d02030 fill'])
})

it.each([
  ['a small cross as one area', 120, ['curvedBlock']],
  ['one with long arms in strokes', 400, ['satinColumn', 'satinColumn']],
])('sews %s', async (_, length, types) => {
  const [near, far] = [length / 2 - 20, length / 2 + 20]
  const corners = [
    [near, 0, far, 0, far, near, length, near, length, far, far, far],
    [far, length, near, length, near, far, 0, far, 0, near, near, near],
  ]
  const upright = { railA: points(near, 0, near, length), railB: points(far, 0, far, length) }
  const { made } = await digitize([region({ points: points(...corners.flat()) })], {
    letterColumns: true,
    regionToLetterColumns: async () => ({ columns: [rails(near, far, length), upright], regions: [] }),
  })
  expect(made.map(({ type }) => type)).toEqual(types)
})

/** A column along the longer side. */
async function alongLongerSide(outline: readonly Point[]) {
  const [a, b, c, d] = outline
  const isUpright = c.y - a.y > c.x - a.x
  return {
    ok: true as const,
    paired: true as const,
    ...(isUpright ? { railA: [a, d], railB: [b, c] } : { railA: [a, b], railB: [d, c] }),
  }
}

it('hides the end of a stroke beneath the area of its colour that it runs into, unless it was drawn on another', async () => {
  const body = region({ points: box(0, 0, 300, 300) })
  const tail = region({ points: box(200, 100, 400, 30) })
  const types = async (shapes: TracedRegion[]) =>
    (await digitize(shapes, { regionToSatinColumn: alongLongerSide })).made
  const [stroke, area] = await types([body, tail])
  expect([stroke, area]).toMatchObject([{ type: 'satinColumn' }, { type: 'curvedBlock' }])
  const start = Math.min(...stroke.railA!.map(({ x }) => x))
  expect(start).toBeGreaterThan(270)
  expect(start).toBeLessThan(300)
  const face = region({ points: box(250, 0, 200, 200), hex: '#0000ff' })
  expect((await types([body, face, tail])).map(({ type }) => type)).toEqual([
    'curvedBlock',
    'curvedBlock',
    'satinColumn',
  ])
})

it('tucks an opened stroke so far under a wide latch that the latch is sewn later', async () => {
  const stroke = region({ points: box(0, 50, 800, 30) })
  const latch = region({ points: box(300, 0, 125, 150), hex: '#d3d3d3' })
  const { made } = await digitize([stroke, latch], { regionToSatinColumn: alongLongerSide })
  const [left, right] = made.map(({ railA = [] }) => railA.map(({ x }) => x))
  // a shared patch of 15 is what keeps two objects in their order
  expect(Math.max(...left)).toBeGreaterThan(315)
  expect(Math.min(...right)).toBeLessThan(410)
  expect(Math.min(...right)).toBeGreaterThan(Math.max(...left))
})

it('opens a stroke where two others hide it, and sews as an area what others hide in part', async () => {
  const stroke = (x: number, y: number, width: number, height: number, hex: string) =>
    region({ points: box(x, y, width, height), hex })
  const regionToSatinColumn = alongLongerSide
  const across = stroke(0, 100, 400, 30, '#0000ff')
  const above = [stroke(180, 0, 40, 300, '#ff0000'), stroke(180, 20, 40, 300, '#00ff00')]
  const colours = async (shapes: TracedRegion[]) =>
    (await digitize(shapes, { regionToSatinColumn })).made.map(({ color, type }) => [color, type])
  expect(await colours([across, above[0]])).toHaveLength(2)
  const opened = await digitize([across, ...above], { regionToSatinColumn })
  const [left, right] = opened.made.map(({ railA = [] }) => railA.map(({ x }) => x))
  expect(Math.max(...left)).toBeGreaterThan(183)
  expect(Math.max(...left)).toBeLessThan(192)
  expect(Math.min(...right)).toBeGreaterThan(208)
  expect(Math.min(...right)).toBeLessThan(217)
  const shade = await colours([across, stroke(-10, 115, 420, 30, '#ff0000')])
  expect(shade[0]).toEqual(['#0000ff', 'curvedBlock'])
  const sameThread = await colours([across, stroke(-10, 112, 420, 50, '#0000ff')])
  expect(sameThread[0]).toEqual(['#0000ff', 'curvedBlock'])
})

it('keeps a straight stroke in satin when others hide its ends only', async () => {
  const bar = region({ points: box(0, 100, 600, 30) })
  const ends = [-30, 550].map((x) => region({ points: box(x, 60, 80, 110), hex: '#0000ff' }))
  const { made } = await digitize([bar, ...ends], { regionToSatinColumn: alongLongerSide })
  expect(made[0]).toMatchObject({ color: bar.hex, type: 'satinColumn' })
})

it('keeps a line in satin where another one of its colour runs along it', async () => {
  const lines = [100, 106].map((y) => region({ points: box(0, y, 400, 20) }))
  const { made } = await digitize(lines, { regionToSatinColumn: alongLongerSide })
  expect(made.map(({ type }) => type)).toEqual(['satinColumn', 'satinColumn'])
})

it('tells which small satins could be filled instead', async () => {
  const dot = region({ points: circleRing({ x: 30, y: 30 }, 30, 12) })
  const { compactInserts, made } = await digitize([dot])
  expect(made).toMatchObject([{ sewAttributes: { sewType: 'satin' } }])
  expect(compactInserts).toMatchObject([{ shapeId: 'shape-1', without: { sewType: 'fill' } }])
})

it('sews the inside of a letter that is cut out of a plate like the plate', async () => {
  const plate = region({ points: box(0, 0, 300, 200), holes: [box(100, 50, 60, 100)] })
  const inside = region({ points: box(120, 70, 20, 50) })
  const { made } = await digitize([plate, inside])
  expect(made[1]).toMatchObject({
    type: 'curvedBlock',
    sewAttributes: { sewType: 'fill', pullCompensation: 0 },
  })
  const narrow = region({ points: box(120, 70, 5, 50) })
  const [, widened] = (await digitize([plate, narrow])).made
  expect(widened.sewAttributes?.pullCompensation).toBeGreaterThan(0)
})

it('sews along a long gap in what lies on a plate: across it the rows would end in a comb', async () => {
  const plate = region({ points: box(0, 0, 600, 400), holes: [box(50, 100, 500, 100)] })
  const gap = region({ points: box(70, 130, 460, 35) })
  const { made } = await digitize([plate, gap])
  expect(made[1].sewAttributes).toMatchObject({ sewType: 'fill', direction: 0 })
})

const LETTERS = [20, 60, 100, 140, 180].map((x) => box(x, 10, 25, 40))
const ribbon = region({ points: box(0, 0, 225, 60), holes: LETTERS })

it('fills a ribbon round the letters that are cut out of it', async () => {
  const asked = vi.fn(async () => ({ columns: [rails(0, 30)], regions: [] }))
  const regionToSatinColumn = async () => rails(0, 60, 225)
  const more = { letterColumns: true, regionToLetterColumns: asked, regionToSatinColumn }
  const { made } = await digitize([ribbon], more)
  expect(asked).not.toHaveBeenCalled()
  expect(made).toMatchObject([{ type: 'curvedBlock', sewAttributes: { sewType: 'fill' } }])
  expect(made[0].holes).toHaveLength(LETTERS.length)
})

it('fills a ribbon beneath its letters, and leaves out what is broad', async () => {
  const white = LETTERS.map((points) => region({ points, hex: '#ffffff' }))
  const [first, ...others] = white
  const inside = box(27, 20, 11, 15)
  const letters = [{ ...first, holes: [inside] }, ...others]
  const emblem = box(240, 5, 50, 50)
  const plate = region({ points: box(0, 0, 300, 60), holes: [emblem, ...LETTERS] })
  const shapes = [region({ points: emblem, hex: '#f0c020' }), ...letters, plate, region({ points: inside })]
  const { made } = await digitize(shapes)
  expect(made.map(({ color }) => color)).toEqual(['#f0c020', plate.hex, ...letters.map(({ hex }) => hex)])
  expect(made[1]).toMatchObject({ sewAttributes: { sewType: 'fill' } })
  expect(made[1].holes).toHaveLength(1)
})

it('keeps the letters on a ribbon that lies on a plate in their colour', async () => {
  const letters = LETTERS.map((points) => region({ points }))
  const plate = region({ points: box(-100, -100, 425, 260), holes: [ribbon.points] })
  const { made } = await digitize([plate, { ...ribbon, hex: '#ffffff' }, ...letters])
  expect(made.filter(({ color }) => color === plate.hex)).toHaveLength(1 + letters.length)
})

it('keeps the light middle of a dark ribbon that lies on a light plate', async () => {
  const outline = box(0, 0, 225, 36)
  const plate = region({ points: box(-100, -100, 425, 236), holes: [outline], hex: '#ffffff' })
  const middle = region({ points: box(10, 8, 205, 20), hex: '#ffffff' })
  const { made } = await digitize([plate, region({ points: outline, hex: '#008300' }), middle])
  expect(made.map(({ color }) => color)).toEqual(['#ffffff', '#008300', '#ffffff'])
})

it('makes a large drawing in portions that are undone together', async () => {
  const regions = Array.from({ length: 1200 }, (_, i) => region({ points: box(50 * i, 0, 30, 30) }))
  const groups: unknown[] = []
  const { shapeCount } = await digitize(regions, {
    async dispatch({ undoGroup }) {
      groups.push(undoGroup)
      return { ok: true }
    },
  })
  expect(shapeCount).toBe(1200)
  expect(groups.length).toBeGreaterThan(1)
  expect(new Set(groups)).toEqual(new Set([expect.any(String)]))
})

it('sews the lines of a large drawing as strokes, and as areas where they run together or no stroke was found', async () => {
  const rails = (x: number, width: number) => ({
    railA: [
      { x, y: 0 },
      { x, y: 500 },
    ],
    railB: [
      { x: x + width, y: 0 },
      { x: x + width, y: 500 },
    ],
  })
  const frame = region({ points: box(0, 0, 500, 500), holes: [box(10, 10, 480, 480)] })
  const { made } = await digitize([frame], {
    letterColumns: true,
    regionToLetterColumns: async () => ({ columns: [rails(0, 12), rails(400, 90)], regions: [] }),
  })
  expect(made.map(({ type }) => type)).toEqual([
    'satinColumn',
    'straightBlock',
    ...Array(3).fill('curvedBlock'),
  ])
})

it('leaves out small parts beneath others where all of them would make a board of thread', async () => {
  const scales = (layers: number) =>
    Array.from({ length: layers * 16 }, (_, i) => {
      const layer = i >> 4
      return region({
        points: box((i & 3) * 15 + layer * 2, ((i >> 2) & 3) * 15 + layer * 2, 14, 14),
        hex: `#${layer}0${layer}0${layer}0`,
      })
    })
  const made = async (layers: number) => (await digitize(scales(layers))).made.length
  expect(await made(2)).toBe(32)
  expect(await made(6)).toBeLessThan(32)
})

it('sews the rays of a sun apart from its disc, since no direction has long rows in all of them', async () => {
  const sun = Array.from({ length: 64 }, (_, i) => {
    const radius = [160, 160, 250, 160][i % 4]
    const angle = (i * Math.PI) / 32
    return { x: 300 + radius * Math.cos(angle), y: 300 + radius * Math.sin(angle) }
  })
  const shape = region({ points: sun, corner_nodes: [...sun.keys()], corners_explicit: true })
  const across = (y: number) => [0, 600].map((x) => ({ x, y }))
  const disc = { railA: across(200), railB: across(400) }
  const asLetter = {
    letterColumns: true,
    regionToLetterColumns: async () => ({ columns: [disc], regions: [] }),
  }
  const ray = { railA: [460, 540].map((x) => ({ x, y: 290 })), railB: [460, 540].map((x) => ({ x, y: 310 })) }
  const inStrokes = {
    letterColumns: true,
    regionToLetterColumns: async () => ({ columns: [ray], regions: [{ points: sun, holes: [] }] }),
  }
  for (const services of [{}, asLetter, inStrokes]) {
    const { made } = await digitize([shape], services)
    expect(made).toHaveLength(17)
    expect(made.slice(0, -1).every(({ sewAttributes }) => sewAttributes?.sewType === 'satin')).toBe(true)
    expect(made.at(-1)?.sewAttributes?.sewType).toBe('fill')
  }
})

it('asks once for a part that is used again and again, and lays the answer in every place', async () => {
  const places = [0, 120, 300].map((x) => ({ x, y: x / 3 }))
  const asked: Point[][] = []
  const { made } = await digitize(
    places.map(({ x, y }) => region({ points: box(x, y, 80, 10) })),
    {
      async regionToSatinColumn(outline) {
        asked.push([...outline])
        const { minX, maxX, minY, maxY } = pointsBox(outline)!
        const rail = (y: number) => [minX, (minX + maxX) / 2, maxX].map((x) => ({ x, y }))
        return { ok: true, paired: true, railA: rail(minY), railB: rail(maxY) }
      },
    },
  )
  expect(asked).toHaveLength(1)
  const middles = made.map(({ railA = [], railB = [] }) => boxCentre(pointsBox([...railA, ...railB])!))
  const [first] = middles
  expect(middles.map(({ x, y }) => [Math.round(x - first.x), Math.round(y - first.y)])).toEqual([
    [0, 0],
    [120, 40],
    [300, 100],
  ])
})
