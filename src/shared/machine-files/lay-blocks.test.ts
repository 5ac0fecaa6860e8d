import { expect, it } from 'vitest'
import type { Point } from '../geometry/point'
import { layBlocks } from './lay-blocks'
import { lead } from './machine-design'
import type { ExportStitchBlock } from './stitch-block'

/** Points on one line, so that a place names a point. */
const at = (...places: number[]): Point[] => places.map((x) => ({ x, y: 0 }))
const block = (fields: Partial<ExportStitchBlock>): ExportStitchBlock => ({
  stitches: [],
  border_stitches: [],
  color: '#aa0000',
  tie_in: [],
  tie_off: [],
  lead_in: { kind: 'none' },
  ...fields,
})

const marks: [number, string][] = [
  [lead.stop, 'stop '],
  [lead.trim, 'trim '],
  [lead.threadChange, 'thread '],
  [lead.jump, 'jump '],
]

/** The sewing as a text: each place, with what the machine does before it. */
function sewn(blocks: ExportStitchBlock[], origin = { x: 0, y: 0 }): string {
  const { count, x, leads } = layBlocks(blocks, origin)
  return Array.from({ length: count }, (_, i) => {
    const does = marks.filter(([bit]) => leads[i] & bit).map(([, name]) => name)
    return does.join('') + x[i]
  }).join(', ')
}

it('sews ties, body, the join to the border, its cuts and the last tie in their order', () => {
  const whole = block({
    tie_in: at(1, 3),
    stitches: at(1, 20, 40),
    inner: { kind: 'trim', tie_off: at(41), tie_in: at(61) },
    border_stitches: at(60, 70, 80, 90),
    border_cuts: [{ index: 2, tie_off: at(71), tie_in: at(81) }],
    tie_off: at(88, 90),
  })
  expect(sewn([whole])).toBe('1, 3, 1, 20, 40, 41, trim 61, 60, 70, 71, trim 81, 80, 90, 88, 90')
})

it('lays neighbours in one hole once, but starts anew after a cut', () => {
  const first = block({ tie_in: at(0), stitches: at(0.4, 10, 10.3, 20), tie_off: at(20) })
  const travelled = block({ lead_in: { kind: 'travel', stitches: at(30, 40) }, stitches: at(40, 50) })
  const cut = block({ lead_in: { kind: 'trim', color_change: false }, stitches: at(50, 60) })
  expect(sewn([first, travelled, cut])).toBe('0, 10, 20, 30, 40, 50, trim 50, 60')
})

it('keeps the stitches of a machine file as they were', () => {
  const points = at(-0.5, -0.5, 0.5, 300.5, 310.5)
  const breaks = [
    { index: 1, kind: 'jump' as const },
    { index: 3, kind: 'jump' as const },
    { index: 4, kind: 'stop' as const },
    { index: 5, kind: 'stop' as const },
  ]
  const first = block({ manual: true, stitches: points, breaks })
  const next = block({ manual: true, stitches: at(310.5, 330.5), lead_in: { kind: 'continue' } })
  const last = block({ manual: true, stitches: at(600.5), lead_in: { kind: 'trim', color_change: false } })
  const halted = block({ manual: true, stitches: at(620.5), lead_in: { kind: 'stop', cut: true } })
  const changed = block({
    ...{ manual: true, stitches: at(640.5) },
    lead_in: { kind: 'trim', color_change: true, stop: true },
  })
  expect(sewn([first, last, halted, changed])).toBe(
    '0, 0, 1, jump 301, stop 311, stop trim 601, stop trim 621, stop trim thread 641',
  )
  expect(sewn([next, next])).toBe('311, 331, 311, 331')
})

it('stops for the fabric and for the foam before anything else is sewn', () => {
  const applique = block({
    stitches: at(1, 2, 3),
    segments: [
      { stitches: at(0, 10), stop_before: false },
      { stitches: at(10, 20), stop_before: true },
      { stitches: at(30), stop_before: false, cut_before: true },
    ],
  })
  const puff = (lead_in: ExportStitchBlock['lead_in']) =>
    block({ foam_stop: true, lead_in, stitches: at(60) })
  expect(sewn([applique, puff({ kind: 'travel', stitches: at(45) })])).toBe(
    '0, 10, stop 10, 20, trim 30, stop 45, 60',
  )
  expect(sewn([applique, puff({ kind: 'trim', color_change: true })])).toMatch(
    /trim 30, stop trim thread 60$/,
  )
})

it('changes the thread where it is told, also to the same colour', () => {
  const change = { kind: 'trim', color_change: true } as const
  const thread = { chart: 'Chart', code: '7', name: 'Sky' }
  const { threads } = layBlocks(
    [block({ stitches: at(0) }), block({ stitches: at(0), lead_in: change, color: ' #AA0000', thread })],
    { x: 0, y: 0 },
  )
  expect(threads).toEqual([{ color: '#aa0000' }, { color: '#aa0000', ...thread }])
})

it('splits stitches that no machine sews, and puts the origin at the centre of the hoop', () => {
  expect(sewn([block({ stitches: at(100, 400) })], { x: 100, y: 0 })).toBe('0, 100, 200, 300')
  expect(() => sewn([block({ stitches: at(Number.NaN) })])).toThrow('outside every hoop')
})
