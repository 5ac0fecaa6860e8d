/*
 * Drives `drawAhead` by hand: its slices wait in a queue, and a call of `next` runs one of them,
 * so no real idle time is involved. The fake shapes report their index when `parts` is read, which
 * shows the order of drawing and lets one of them fail.
 */
import { expect, it } from 'vitest'
import { drawAhead, type Schedule } from './draw-ahead'

const shapesThat = (count: number, draw: (index: number) => void) =>
  Array.from({ length: count }, (_, i) => ({
    id: `shape${i}`,
    label: '',
    get parts() {
      draw(i)
      return []
    },
  }))

/** Time for one drawing at a time. */
function hurry() {
  const waiting: (() => void)[] = []
  const schedule: Schedule = (work) => {
    // With 0 milliseconds left, the loop in `drawAhead` ends after a single shape.
    const run = () => work(() => 0)
    waiting.push(run)
    return () => waiting.splice(waiting.indexOf(run), 1)
  }
  return { schedule, next: () => waiting.shift()?.(), waiting }
}

it('draws one shape at least whenever it gets a turn, and goes on after one that fails', async () => {
  const drawn: number[] = []
  const shapes = shapesThat(4, (i) => {
    drawn.push(i)
    if (i === 1) throw new Error('This drawing is faulty')
  })
  const { schedule, next, waiting } = hurry()
  const { done } = drawAhead(shapes, schedule)
  next()
  expect(drawn).toEqual([0])
  while (waiting.length > 0) next()
  // The failed shape 1 counts too, as `done` tells turns and not successes.
  expect(await done).toBe(4)
  expect(drawn).toEqual([0, 1, 2, 3])
})

it('stops when it is called off', async () => {
  const { schedule, next, waiting } = hurry()
  const { done, cancel } = drawAhead(
    shapesThat(9, () => {}),
    schedule,
  )
  next()
  next()
  cancel()
  // Two turns were taken, and the third slice was still queued when `cancel` removed it.
  expect(await done).toBe(2)
  expect(waiting).toEqual([])
})
