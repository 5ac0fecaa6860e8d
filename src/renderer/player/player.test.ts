/*
 * Checks the player from its pure parts up to its stores: sequences, the speed scale, a single
 * frame, then the buttons and the following of design changes. The bridge is mocked, so the sewn
 * thread is whatever a test puts into machine. The stores outlive a test, which is why those that
 * arm the player end with stopPlayer.
 */
import { expect, it, vi } from 'vitest'
import type { SewnThread } from '../../bridge/stitches'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import { openDesigns } from '../document/open-designs'
import { takeStitches } from '../stitches/stitch-cache'
import { blockAt, buildFileSequence, buildPlaybackSequence } from './playback-sequence'
import { clampPlaybackSpm, sliderPlace, sliderToSpm, spmToSlider } from './playback-speed'
import { getPlaybackState, setPlaybackState } from './player-store'
import { getPlayedThread, isPlayerArmed } from './shown-sequence'
import { afterFrame, pressPlay, scrubTo, stopPlayer } from './transport'

/**
 * Hoisted because vi.mock moves above the imports, and its factory refers to this object. The
 * thread is read at each call, so a test can swap it midway.
 */
const machine = vi.hoisted(() => ({ thread: null as SewnThread | null }))
vi.mock('../bridge', () => ({
  appBridge: { wishForStitches() {}, sewnThread: async () => machine.thread },
}))

const designOfOne = { ...emptyDocument(), shapes: [sampleShape({ id: 'a' })] }
/**
 * Makes count needle points, two numbers each: run(3, 0) holds 0 to 5.
 */
const run = (count: number, first: number) => Float64Array.from({ length: count * 2 }, (_, i) => first + i)

it('plays a design and a machine file in the steps of the machine, with their cuts', () => {
  const steps = [
    { color: '#ff0000', start: 0, count: 10 },
    { color: '#ff0000', start: 10, count: 2 },
  ]
  const sequence = buildPlaybackSequence({ stitches: run(12, 0), steps, cuts: [9] })
  expect(sequence).toMatchObject({ total: 12, complete: true, cuts: [9], blocks: steps })
  expect([9, 10, 12].map((index) => blockAt(sequence, index)?.start)).toEqual([0, 10, undefined])

  // Only the last run gives a cut: the first starts at 0, where no step leads to it, and the
  // second is empty.
  const runs = [0, 2, 2].map((start, i) => ({ color: 'red', start, count: [2, 0, 1][i] }))
  const file = buildFileSequence({ stitches: run(3, 0), runs, steps })
  expect(file).toMatchObject({ blocks: steps, cuts: [2] })
})

it('maps the speed to a slider on which each step counts alike', () => {
  expect([0, 10, 25, 37, 100].map((position) => sliderToSpm(position))).toEqual([
    500, 800, 1700, 2900, 60_000,
  ])
  expect([400, 3000, 90_000, Number.NaN].map((spm) => spmToSlider(spm))).toEqual([0, 37, 100, 0])
  expect([Number.NaN, 100, 99_999].map((spm) => clampPlaybackSpm(spm))).toEqual([500, 500, 60_000])
  // an arrow key, pressed again and again
  let [put, spm] = [0, 500]
  for (let presses = 0; presses < 100; presses++) {
    // Position 1 still means 500, so the place must stay at 1 for the next press to reach 2, which
    // means 600.
    put = sliderPlace(put, spm) + 1
    spm = sliderToSpm(put)
  }
  expect(spm).toBe(60_000)
})

it('goes on by at most a tenth of a second a frame, and stops at the last stitch', () => {
  // 6000 stitches a minute are 100 a second, so a frame of 5 seconds, counted as 0.1, adds 10:
  // from 90 to 100, or to the end when the total is 95.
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
  // The player is still playing here, so the first press pauses at 100, and the second finds the
  // progress at the end and begins at 0.
  scrubTo(100)
  pressPlay(100)
  pressPlay(100)
  expect(state()).toEqual([true, true, 0])
  stopPlayer()
  expect(state()).toEqual([false, false, 0])
})

/**
 * A timer runs after the promise callbacks already queued, so the mocked thread has reached the
 * store by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve))

it.each([
  ['stays at the end, so that the change is seen', 100, 250],
  ['stays where it is before the end', 40, 40],
])('%s when the design changes', async (_, progress, after) => {
  const sewn = (count: number) => {
    machine.thread = { stitches: run(count, 0), runs: [], steps: [], cuts: [] }
    takeStitches('tab', 1, [{ shapeId: 'a', error: 'Sewn elsewhere.' }])
    return settled()
  }
  openDesigns.setState({ tabs: [], tabId: 'tab', revision: 1, design: designOfOne })
  // Arms the player without starting it; progress is moved to a new end only while nothing plays.
  scrubTo(progress)
  await sewn(100)
  // Awaiting stitches clears the thread, so whether the player was at the end must be remembered
  // from before. At 100 of 100 it then moves to 250; at 40 it stays.
  takeStitches('tab', 1, [{ shapeId: 'a', isAwaited: true }])
  await settled()
  await sewn(250)
  expect(getPlaybackState().progress).toBe(after)
  stopPlayer()
  machine.thread = null
})

it('waits for what is being sewn, but neither for an object that fails nor for a design that no machine can sew', async () => {
  openDesigns.setState({ tabs: [], tabId: 'tab', revision: 1, design: designOfOne })
  takeStitches('tab', 1, [{ shapeId: 'a', isAwaited: true }])
  pressPlay(0)
  await settled()
  expect(getPlayedThread()).toBeNull()
  takeStitches('tab', 1, [{ shapeId: 'a', error: 'Too thin.' }])
  await settled()
  // The bridge answers null here, which becomes an empty thread: null would mean that more is
  // still to come.
  expect(getPlayedThread()?.stitches).toHaveLength(0)
  stopPlayer()
})
