/*
 * Runs the stitch cache and its requests against a fake engine, under fake timers. A test puts a
 * design in the store, which makes the modules ask for stitches; the requests pile up in `asked`
 * until the test settles them by hand, so their order and number can be read at each step. The
 * modules keep their state at module level, so they are loaded anew before each test and reached
 * through the variables set there. The last test needs none of this and works on `KeptStitches`
 * alone.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { SewnShape, StitchesAnswer } from '../../bridge/stitches'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import type { Shape } from '../../shared/document/shape'
import { KeptStitches } from './kept-stitches'
import type { StitchEntry } from './stitch-entry'

/**
 * A request that the fake engine holds open. Both methods resolve only after the follow-up work
 * has run, so await them before reading `asked` again.
 */
interface Request {
  shape: SewnShape
  answer(answer?: StitchesAnswer): Promise<void>
  fail(): Promise<void>
}

/**
 * Two numbers for each point: `sewn(7)` gives 14 numbers. The tests tell answers apart by that
 * length.
 */
const sewn = (points = 2): StitchesAnswer => ({
  stitches: new Float64Array(points * 2),
  borderStitches: new Float64Array(0),
  underlayCount: 0,
})

/** What the engine was asked and has not answered. */
const asked: Request[] = []
const askedIds = () => asked.map(({ shape }) => shape.id)
let crash = () => {}
const appBridge = {
  onSidecarCrashed: (listener: () => void) => {
    crash = listener
    return () => {}
  },
  // With one engine the limit is max(4, 1 + 2) = 4 requests at once, which the expected lists of
  // four rely on.
  engineStitchSlots: async () => 1,
  generateStitches: (shape: SewnShape) =>
    new Promise<StitchesAnswer>((resolve, reject) => {
      const settled = async (settle: () => void) => {
        // Settle each request once, while it is listed: for an absent one `indexOf` gives -1, and
        // `splice` would take off the last request instead.
        asked.splice(asked.indexOf(request), 1)
        settle()
        // Lets the pending promise callbacks run, so that the freed slot has been filled before
        // the test goes on.
        await vi.advanceTimersByTimeAsync(0)
      }
      const request: Request = {
        shape,
        answer: (answer = sewn()) => settled(() => resolve(answer)),
        fail: () => settled(() => reject(new Error('The engine is gone.'))),
      }
      asked.push(request)
    }),
}

let cache: typeof import('./stitch-cache')
let requests: typeof import('./stitch-requests')
let designs: typeof import('../document/open-designs')
let view: typeof import('../view/view-mode')
let selection: typeof import('../document/selection')
let stop: () => void

/** Objects in a row, none over another. */
const block = (id: string, more: Partial<Shape> = {}) =>
  sampleShape({ id, points: square(10, id.charCodeAt(0) * 100), ...more })
/**
 * Both tabs are in the store at each `show`, so that switching between them doesn't count as
 * closing one.
 */
const tabs = ['tab-1', 'tab-2'].map((id) => ({ id, title: id, filePath: null, dirty: false }))
const show = (shapes: Shape[], tabId = 'tab-1') =>
  designs.openDesigns.setState({ tabs, tabId, design: { ...emptyDocument(), shapes } })
/**
 * Looks at the list afresh each time round, since an answer frees a slot and may bring in another
 * request.
 */
async function answerAll() {
  while (asked.length) await asked[0].answer()
}

beforeEach(async () => {
  vi.useFakeTimers()
  // A failed request is logged as an error, which the crash test brings about on purpose.
  vi.spyOn(console, 'error').mockImplementation(() => {})
  vi.resetModules()
  // Unlike `vi.mock`, `doMock` isn't hoisted: it affects only later imports, so it has to come
  // before those below.
  vi.doMock('../bridge', () => ({ appBridge }))
  asked.length = 0
  designs = await import('../document/open-designs')
  selection = await import('../document/selection')
  view = await import('../view/view-mode')
  cache = await import('./stitch-cache')
  requests = await import('./stitch-requests')
  stop = requests.followStitches()
  // Lets the promised number of engine slots arrive before a test starts.
  await vi.advanceTimersByTimeAsync(0)
})
afterEach(() => {
  stop()
  vi.useRealTimers()
})

it('asks for the selected objects first, and for the others once the design rests', async () => {
  show([block('a'), block('b', { closed: false }), block('c')])
  selection.setSelection(['c'])
  // Design and selection both changed at 0 ms. The selected object is due at 300 ms and the others
  // at 600 ms; `b` is not closed, so it is never asked for.
  vi.advanceTimersByTime(299)
  expect(askedIds()).toEqual([])
  vi.advanceTimersByTime(1)
  expect(askedIds()).toEqual(['c'])
  vi.advanceTimersByTime(300)
  expect(askedIds()).toEqual(['c', 'a'])
  expect(cache.areStitchesReady()).toBe(false)
  await answerAll()
  expect(cache.areStitchesReady()).toBe(true)
})

it('asks for everything at once where stitches are shown, a few objects at a time', async () => {
  view.setViewMode('stitch')
  show([...'abcdef'].map((id) => block(id)))
  expect(askedIds()).toEqual(['a', 'b', 'c', 'd'])
  // All four slots are taken, so nothing is sent yet. Once `b` is answered, `f` gets the free slot
  // ahead of `e`, which comes earlier in the design.
  selection.setSelection(['f'])
  await asked[1].answer()
  expect(askedIds()).toEqual(['a', 'c', 'd', 'f'])
})

it('takes stitches back on undo, and leaves out answers for a state that is gone', async () => {
  view.setViewMode('stitch')
  const before = block('a')
  const after = block('a', { points: square(20) })
  show([before])
  await answerAll()
  const first = cache.getStitches('a')
  show([after])
  const [late] = asked
  show([before])
  expect(cache.freshStitches('a')).toBe(first)
  // This answers for the moved object, which is no longer shown. It must not replace the stitches
  // in use, but it is kept for its own state.
  await late.answer(sewn(7))
  expect(cache.getStitches('a')).toBe(first)
  show([])
  expect(cache.getStitches('a')).toBeUndefined()
  show([after])
  // 14 numbers are the 7 points of the late answer: it is found again without another request.
  expect(cache.freshStitches('a')?.stitches).toHaveLength(14)
  expect(asked).toEqual([])
})

it('counts an object that can’t be sewn as settled, until it changes', async () => {
  view.setViewMode('stitch')
  show([block('a'), block('b')])
  await asked[0].answer({ error: 'Too thin.' })
  await answerAll()
  expect([cache.areStitchesReady(), cache.stitchFailure('a')]).toEqual([true, 'Too thin.'])
  // These are new objects with equal content, so neither the failure nor the stitches may hang on
  // object identity; the colour doesn't count.
  show([block('a'), block('b', { color: '#0000ff' })])
  expect(asked).toEqual([])
  show([block('a', { points: square(30) }), block('b')])
  expect(askedIds()).toEqual(['a'])
  expect(cache.stitchFailure('a')).toBeUndefined()
})

it('asks nothing of an engine that has gone, and again once it has started anew', async () => {
  view.setViewMode('stitch')
  show([...'abcdef'].map((id) => block(id)))
  crash()
  // Each failure frees a slot, but nothing new is sent after the crash, so the loop comes to an
  // end.
  while (asked.length) await asked[0].fail()
  show([...'abcdefg'].map((id) => block(id)))
  expect([asked.length, cache.areStitchesReady()]).toEqual([0, false])
  requests.askAgain()
  expect(askedIds()).toEqual(['a', 'b', 'c', 'd'])
  await answerAll()
  expect(cache.areStitchesReady()).toBe(true)
})

it('sends what covers an object, and asks anew when that changes', async () => {
  view.setViewMode('stitch')
  const under = block('a')
  // It has the same points as `under` and comes later in the design, so it covers it completely.
  const over = block('b', { type: 'curvedBlock', points: under.points, cornerNodes: [2] })
  show([under, over])
  expect(asked[0].shape.occluders).toMatchObject([
    { type: 'curvedBlock', points: under.points, cornerNodes: [2] },
  ])
  await answerAll()
  show([under, { ...over, cornerNodes: [1] }])
  // `b` is asked for because its own corners changed, `a` because its cover did.
  expect(askedIds()).toEqual(['a', 'b'])
})

it('keeps each design’s stitches for as long as its tab is open', async () => {
  view.setViewMode('stitch')
  show([block('a')])
  const [late] = asked
  show([block('a', { points: square(40) })], 'tab-2')
  // The answer arrives while the other tab is in front, and must still go to the design it was
  // asked for: 5 points, 10 numbers.
  await late.answer(sewn(5))
  show([block('a')])
  expect(cache.freshStitches('a')?.stitches).toHaveLength(10)
  // Closing the first tab drops its stitches, so the same object under the same tab id has to be
  // sewn again.
  designs.openDesigns.setState({ tabs: tabs.slice(1), tabId: 'tab-2' })
  designs.openDesigns.setState({ tabs })
  asked.length = 0
  show([block('a')])
  expect(askedIds()).toEqual(['a'])
})

it('has every object stitched while a screen needs it', () => {
  show([block('a')])
  const done = requests.needStitches()
  expect(askedIds()).toEqual(['a'])
  done()
  // The need has ended, so this change waits for the timers again. They don't advance here, and
  // `b` stays unasked; the `a` listed is the earlier request.
  show([block('a'), block('b')])
  expect(askedIds()).toEqual(['a'])
})

it('keeps stitches out of use up to a number of points, the newest ones', () => {
  const kept = new KeptStitches(10)
  const entry = (cacheKey: string, points: number) => ({ ...sewn(points), cacheKey }) as StitchEntry
  kept.keep('tab', 'a', entry('old', 4))
  kept.keep('tab', 'b', entry('new', 3))
  // 4 + 3 + 4 = 11 points exceed the limit of 10, so the oldest entry goes and 7 points remain.
  kept.keep('tab', 'c', entry('newest', 4))
  expect(kept.take('tab', 'a', 'old')).toBeUndefined()
  expect(kept.take('tab', 'b', 'new')).toBeDefined()
  // Taking an entry removes it, so a second take finds nothing.
  expect(kept.take('tab', 'b', 'new')).toBeUndefined()
  // An entry that is over the limit by itself isn't kept, and `newest` is gone afterwards too.
  kept.keep('tab', 'd', entry('huge', 11))
  expect(kept.take('tab', 'd', 'huge') ?? kept.take('tab', 'c', 'newest')).toBeUndefined()
})
