import { expect, it, vi } from 'vitest'
import { sampleShape } from '../../shared/document/design-fixtures'
import type { StitchEntry } from '../stitches/stitch-entry'
import { blockAt, buildFileSequence, buildPlaybackSequence } from './playback-sequence'
import { clampPlaybackSpm, sliderToSpm, spmToSlider } from './playback-speed'
import { getPlaybackState, setPlaybackState } from './player-store'
import { isPlayerArmed } from './shown-sequence'
import { afterFrame, pressPlay, scrubTo, stopPlayer } from './transport'

vi.mock('../bridge', () => ({ appBridge: { wishForStitches() {} } }))

const run = (count: number, first: number) => Float64Array.from({ length: count * 2 }, (_, i) => first + i)
const shape = (id: string, color: string, closed = true) => sampleShape({ id, color, closed })

it('joins body and border of every object, in blocks of one colour', () => {
  const shapes = [shape('a', 'red'), shape('open', 'blue', false), shape('b', 'red'), shape('c', 'blue')]
  const entries: Record<string, Partial<StitchEntry>> = {
    a: { stitches: run(3, 0), borderStitches: run(2, 100) },
    b: { stitches: run(1, 200), borderStitches: run(4, 300), borderBreaks: [3] },
    c: { stitches: run(2, 400), borderStitches: run(0, 0) },
  }
  const sequence = buildPlaybackSequence(shapes, ({ id }) => entries[id] as StitchEntry | undefined)
  expect([...sequence.points.subarray(4, 12)]).toEqual([4, 5, 100, 101, 102, 103, 200, 201])
  expect(sequence).toMatchObject({
    total: 12,
    complete: true,
    cuts: [9],
    blocks: [
      { color: 'red', start: 0, count: 10 },
      { color: 'blue', start: 10, count: 2 },
    ],
  })
  expect([9, 10, 12].map((index) => blockAt(sequence, index)?.color)).toEqual(['red', 'blue', undefined])
})

it('is complete without an object that can’t be sewn, not without one that is still to come', () => {
  const shapes = [shape('a', 'red'), shape('b', 'blue')]
  expect(
    buildPlaybackSequence(
      shapes,
      () => undefined,
      ({ id }) => id === 'b',
    ).complete,
  ).toBe(false)
  expect(
    buildPlaybackSequence(
      shapes,
      () => undefined,
      () => false,
    ).complete,
  ).toBe(true)
})

it('plays a machine file in blocks of one colour, with its cuts', () => {
  const sequence = buildFileSequence({
    stitches: run(3, 0),
    runs: [
      { color: 'red', start: 0, count: 2 },
      { color: 'blue', start: 2, count: 0 },
      { color: 'red', start: 2, count: 1 },
    ],
  })
  expect(sequence).toMatchObject({ blocks: [{ color: 'red', start: 0, count: 3 }], cuts: [2] })
})

it('maps the speed to a slider on which each step counts alike', () => {
  expect([0, 10, 25, 37, 100].map((position) => sliderToSpm(position))).toEqual([
    500, 800, 1700, 2900, 60_000,
  ])
  expect([400, 3000, 90_000, Number.NaN].map((spm) => spmToSlider(spm))).toEqual([0, 37, 100, 0])
  expect([Number.NaN, 100, 99_999].map((spm) => clampPlaybackSpm(spm))).toEqual([500, 500, 60_000])
})

it('goes on by at most a tenth of a second a frame, and stops at the last stitch', () => {
  const state = { playing: true, progress: 90, speedSpm: 6000 }
  expect(afterFrame(state, 5, 1000)).toEqual({ progress: 100 })
  expect(afterFrame(state, 5, 95)).toEqual({ progress: 95, playing: false })
})

it('goes on where it was, begins anew at the end, and gives the design back', () => {
  const state = () => [isPlayerArmed(), getPlaybackState().playing, getPlaybackState().progress]
  pressPlay(0)
  expect(state()).toEqual([true, true, 0])
  setPlaybackState({ progress: 40 })
  pressPlay(100)
  pressPlay(100)
  expect(state()).toEqual([true, true, 40])
  scrubTo(100)
  pressPlay(100)
  pressPlay(100)
  expect(state()).toEqual([true, true, 0])
  stopPlayer()
  expect(state()).toEqual([false, false, 0])
})
