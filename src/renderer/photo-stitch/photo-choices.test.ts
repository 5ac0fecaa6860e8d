/*
 * Checks the rules behind the photo screen without drawing it: cropping by a drag, fitting into a
 * hoop, swapping threads, reading stored settings and building the request. The functions under
 * test return new values, so results can be passed from one step to the next and compared at the
 * end.
 */
import { expect, it, test } from 'vitest'
import { PHOTO_STITCH_DEFAULTS, type PhotoStitchSettings } from '../../shared/photo-stitch/settings'
import { THREAD_CHARTS } from '../../shared/threads/charts'
import { type PhotoChoices, withChart, withFraming, withKeptSwitched, withThreadSwapped } from './choices'
import { draggedCrop } from './crop/crop'
import { photoRequest } from './photo-request'
import { isLargerThanHoop, sizeInHoop } from './sewn-size'
import { settingsFromRecord } from './stored-settings'

/**
 * With sides of 4 to 3, equal shares are unequal lengths, so a square crop has a different w and
 * h.
 */
const wide = { width: 4000, height: 3000 }
const choicesWith = (settings: Partial<PhotoStitchSettings> = {}, excluded: string[] = []): PhotoChoices => ({
  settings: { ...PHOTO_STITCH_DEFAULTS, ...settings },
  chartId: 'a',
  fabric: '#ffffff',
  excluded,
})
/**
 * Shares come out of multiplying and dividing by pixels, so they are compared to nine decimals
 * rather than exactly.
 */
const close = (crop: object) =>
  Object.fromEntries(Object.entries(crop).map(([side, share]) => [side, expect.closeTo(share, 9)]))

// Squares are measured in pixels. Reaching down, 0.3 × 4000 = 1200 pixels wide gives a height of
// 1200 / 3000 = 0.4, though the pointer never moved down. At the lower edge, 0.3 × 3000 = 900
// pixels are left, so the width stops at 900 / 4000 = 0.225.
test.each([
  [
    'the way of the pointer',
    { x: 0.2, y: 0.1 },
    { x: 0.6, y: 0.5 },
    false,
    { x: 0.2, y: 0.1, w: 0.4, h: 0.4 },
  ],
  ['a way back', { x: 0.6, y: 0.5 }, { x: 0.2, y: 0.1 }, false, { x: 0.2, y: 0.1, w: 0.4, h: 0.4 }],
  [
    'a square that reaches down',
    { x: 0.2, y: 0.2 },
    { x: 0.5, y: 0.2 },
    true,
    { x: 0.2, y: 0.2, w: 0.3, h: 0.4 },
  ],
  [
    'a square held at the lower edge',
    { x: 0, y: 0.7 },
    { x: 0.9, y: 0.8 },
    true,
    { x: 0, y: 0.7, w: 0.225, h: 0.3 },
  ],
  [
    'a square held at the left edge',
    { x: 0.3, y: 0.1 },
    { x: 0.1, y: 1 },
    true,
    { x: 0, y: 0.1, w: 0.3, h: 0.4 },
  ],
])('a drag marks %s', (_, from, to, isSquare, crop) => {
  expect(draggedCrop(from, to, wide, isSquare)).toEqual(close(crop))
})

// The longer fit takes nine tenths of the hoop, and sizes are rounded to tenths: 4000 × 100 gives
// 90 wide and 2.25, so 2.3, high. A circle in 130 × 180 is bound by the narrower side: 0.9 × 130 =
// 117.
test.each([
  ['square', { width: 10, height: 10 }, {}, { width: 100, height: 100 }, [90, 90]],
  ['wide', { width: 20, height: 10 }, {}, { width: 100, height: 100 }, [90, 45]],
  ['very wide', { width: 4000, height: 100 }, {}, { width: 100, height: 100 }, [90, 2.3]],
  ['very tall', { width: 100, height: 4000 }, {}, { width: 100, height: 100 }, [2.3, 90]],
  ['circle', { width: 20, height: 10 }, { shape: 'circle' }, { width: 130, height: 180 }, [117, 117]],
  [
    'circle in a round hoop',
    wide,
    { shape: 'circle' },
    { width: 100, height: 100, shape: 'circle' },
    [90, 90],
  ],
] as const)('a %s photo fills the hoop', (_, photo, settings, hoop, [widthMm, heightMm]) => {
  const framing = { ...PHOTO_STITCH_DEFAULTS, ...settings }
  const size = sizeInHoop(photo, framing, hoop)
  expect(size).toEqual({ widthMm, heightMm })
  expect(isLargerThanHoop({ ...framing, ...size }, hoop)).toBe(false)
})

it('keeps the proportions of what is seen, within the largest size', () => {
  const circle = withFraming(choicesWith(), wide, { shape: 'circle' }).settings
  // The square is 3000 pixels, so 0.75 of the width, and (1 - 0.75) / 2 = 0.125 is left on either
  // side.
  expect(circle).toMatchObject({ crop: { x: 0.125, y: 0, w: 0.75, h: 1 }, widthMm: 100, heightMm: 100 })
  // This strip is 300 × 3000 pixels, one to ten. A width of 100 would need a height of 1000, so
  // the height is held at 400 and the width shrinks to 40.
  const strip = withFraming(choicesWith(), wide, { crop: { x: 0, y: 0, w: 0.075, h: 1 } }).settings
  expect(strip).toMatchObject({ widthMm: 40, heightMm: 400 })
})

it('keeps a thread that was taken, and leaves out the one that it replaces', () => {
  const there = withThreadSwapped(choicesWith(), 'A', 'B')
  // Swapping back must clear both lists of the earlier swap: B leaves locked and becomes excluded,
  // while A goes the other way. Otherwise a thread could be both kept and barred.
  const back = withThreadSwapped(there, 'B', 'A')
  expect([back.settings.locked, back.excluded]).toEqual([['A'], ['B']])
  const entry = { code: 'A', name: '', rgb: '#000000', share: 1, locked: true }
  // The switch goes by the entry's own locked mark, so an entry marked as locked is released.
  expect(withKeptSwitched(back, entry).settings.locked).toEqual([])
  expect(withChart(back, 'b')).toMatchObject({ chartId: 'b', excluded: [], settings: { locked: [] } })
  // In the mono style a swap sets the one thread and bars none.
  const mono = withThreadSwapped(choicesWith({ style: 'mono' }), 'A', 'B')
  expect([mono.settings.monoThread, mono.excluded]).toEqual(['B', []])
})

it('opens with what is usable of stored settings', () => {
  const stored = {
    detail: 80,
    style: 'oil',
    crop: { x: 0, y: 0, w: 0 },
    locked: ['1', 2],
    rowMm: null,
    angleDeg: 12,
  }
  // Each bad value falls back by itself: the unknown style, the crop without h, the list with a
  // number in it and the null row. The two good values beside them survive.
  expect(settingsFromRecord({ settings: stored })).toEqual({
    ...PHOTO_STITCH_DEFAULTS,
    detail: 80,
    angleDeg: 12,
  })
})

it.each([
  ['sews no covered cloth anew', {}, true],
  ['looks through to the cloth', { fabricShows: true }, false],
  ['lays one thread on the cloth', { style: 'mono' }, false],
] as const)('%s for another fabric', (_, settings, isSame) => {
  const [cream, black] = ['#e9e4d8', '#000000'].map((fabric) =>
    photoRequest({ ...choicesWith(settings), fabric }, 'photo.jpg', THREAD_CHARTS.quendleUniversal),
  )
  // The fabric may enter the request just where cloth can be seen; otherwise two fabrics must give
  // the same text.
  expect(JSON.stringify(cream) === JSON.stringify(black)).toBe(isSame)
})
