import { expect, it, vi } from 'vitest'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { Pen } from '../pen/pen'
import { changedObjects, KeptPicture } from './kept-picture'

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

it('paints a new design over several frames where that takes long, and each object once', () => {
  const context = new Proxy({ canvas: { width: 900, height: 600 } } as Record<string, unknown>, {
    get: (known, name) => known[name as string] ?? (() => 'the view'),
  }) as unknown as CanvasRenderingContext2D
  vi.stubGlobal('document', { createElement: () => ({ getContext: () => context }) })
  let now = 0
  vi.spyOn(performance, 'now').mockImplementation(() => now)
  const picture = new KeptPicture()
  const painted: string[] = []
  const paint = (_: Pen, { id }: { id: string }) => {
    painted.push(id)
    now += 30
  }
  const frame = () =>
    picture.paint(new Pen(context, 1), { shapes: [a, b, c, d], edit: null, look: 'solid', paint })
  expect([frame(), frame()]).toEqual([false, true])
  expect(painted).toEqual(['a', 'b', 'c', 'd'])
  frame()
  expect(painted).toHaveLength(4)
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})
