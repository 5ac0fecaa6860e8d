import { afterEach, expect, it, vi } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { shapeMoved } from '../../../shared/document/edits/moved'
import type { Shape } from '../../../shared/document/shape'
import { transformMove } from '../../../shared/geometry/transform'
import { Pen } from '../pen/pen'
import { changedObjects, type KeptPicture, withPictureOf } from './kept-picture'
import type { LiveEdit } from './live-path'

const [a, b, c, d, moved] = ['a', 'b', 'c', 'd', 'b'].map((id) => sampleShape({ id }))

it.each([
  ['nothing', [a, b, c], [a, b, c], []],
  ['one that moved', [a, b, c], [a, moved, c], [b, moved]],
  ['one that is new', [a, b], [a, d, b], [d]],
  ['one that is gone', [a, b, c], [a, c], [b]],
  ['two that changed places', [a, b, c], [a, c, b], [b, c]],
  ['everything, when one came and others changed places', [a, b], [b, a, d], null],
])('paints anew %s', (_, before, now, changed) => {
  const found = changedObjects(before, now)
  expect(found && new Set(found)).toEqual(changed && new Set(changed))
})

/** A picture, and what of it is shown after each frame; painting an object takes 30 ms. */
function painter() {
  let canvases = 0
  const made = () => {
    const canvas = { width: 900, height: 600, painted: [] as string[], number: canvases++ }
    const known: Record<string, unknown> = {
      canvas,
      clearRect: () => canvas.painted.splice(0),
      drawImage: ({ painted }: typeof canvas, x: number, y: number) =>
        canvas.painted.splice(0, Number.POSITIVE_INFINITY, ...painted, ...(x || y ? [` at ${x},${y}`] : [])),
      getTransform: () => transformMove(100, 100),
    }
    return new Proxy(known, {
      get: (_, name) => known[name as string] ?? (() => 'the view'),
    }) as unknown as CanvasRenderingContext2D
  }
  vi.stubGlobal('document', { createElement: () => ({ getContext: made }) })
  let now = 0
  vi.spyOn(performance, 'now').mockImplementation(() => now)
  let pictures: readonly KeptPicture[] = []
  const window = made()
  const paintedOn = ({ context }: Pen) => (context.canvas as unknown as { painted: string[] }).painted
  const paint = (pen: Pen, { id }: { id: string }) => {
    paintedOn(pen).push(id)
    now += 30
  }
  return (shapes: readonly Shape[], edit: LiveEdit | null = null, design = 'rose') => {
    const pen = new Pen(window, 1)
    pictures = withPictureOf(design, pictures)
    const isWhole = pictures[0].paint(pen, { shapes, edit, look: 'solid', paint })
    return [isWhole, paintedOn(pen).join('')]
  }
}

afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

it('paints a new design over several frames where that takes long, and each object once', () => {
  const frame = painter()
  const design = [a, b, c, d]
  expect([frame(design), frame(design), frame(design)]).toEqual([
    [false, 'ab'],
    [true, 'abcd'],
    [true, 'abcd'],
  ])
})

it('shows the picture before an edit of many objects until the next one is whole', () => {
  const frame = painter()
  const copies = Array.from({ length: 61 }, () => sampleShape({ id: 'x' }))
  const pasted = [a, b, ...copies]
  expect(frame([a, b])).toEqual([true, 'ab'])
  const frames = Array.from({ length: 40 }, () => frame(pasted))
  expect(new Set(frames.map((shown) => shown.join()))).toEqual(
    new Set(['false,ab', `true,ab${'x'.repeat(61)}`]),
  )
})

it('shows nothing of a design in the copy that is open beside it, and has the picture still when it comes back', () => {
  const frame = painter()
  const design = Array.from({ length: 70 }, (_, i) => sampleShape({ id: i ? 'x' : 'a' }))
  const copy = design.map((shape) => shapeMoved(shape, 20, 5))
  while (!frame(design)[0]);
  expect([frame(copy, null, 'copy'), frame(design)]).toEqual([
    [false, 'ax'],
    [true, `a${'x'.repeat(69)}`],
  ])
})

it('moves all objects as one picture, and leaves it where they were dropped until the next one is whole', () => {
  const frame = painter()
  const design = Array.from({ length: 70 }, (_, i) => sampleShape({ id: i ? 'x' : 'a' }))
  const dropped = design.map((shape) => shapeMoved(shape, 20, 5))
  const whole = `a${'x'.repeat(69)}`
  while (!frame(design)[0]);
  const moving = (shapes: readonly Shape[], dx: number, dy: number): LiveEdit => ({
    shapes: new Set(shapes),
    transform: transformMove(dx, dy),
    change: (shape) => shapeMoved(shape, dx, dy),
  })
  const last = moving(design, 20, 5)
  expect([frame(design, moving(design, 10, 0)), frame(design, last), frame(dropped, last)]).toEqual([
    [true, `${whole} at 10,0`],
    [true, `${whole} at 20,5`],
    [false, `${whole} at 20,5`],
  ])
  while (!frame(dropped)[0]);
  expect(frame(dropped)).toEqual([true, whole])
  // Beyond the edge of the canvas lies what the picture doesn't have.
  const far = dropped.with(-1, shapeMoved(design[1], 5000, 0))
  while (!frame(far)[0]);
  expect(frame(far, moving(far, 10, 0))).toEqual([true, whole])
})
