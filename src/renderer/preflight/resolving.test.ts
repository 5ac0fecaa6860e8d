import { expect, it, vi } from 'vitest'
import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import { openDesigns } from '../document/open-designs'
import { getResolving, resolveFindings } from './resolving'

const bridge = vi.hoisted(() => ({
  runPreflight: vi.fn(),
  resolveFindings: vi.fn(),
  onResolveProgress: () => () => {},
}))
vi.mock('../bridge', () => ({ appBridge: bridge }))

const design = (x: number): DesignDocument => ({
  ...emptyDocument(),
  shapes: [sampleShape({ id: 'leaf', points: square(100, x) })],
})
const show = (shown: DesignDocument) => openDesigns.setState({ tabId: 'a', design: shown })

it('tells what Resolve has done until the next undo would take back something else', async () => {
  const [before, mended] = [design(5000), design(0)]
  show(before)
  bridge.resolveFindings.mockImplementation(async () => {
    show(mended)
    return { ok: true, outcomes: [], changedIds: ['leaf'], isChanged: true }
  })
  // The user undoes it while the check runs that follows.
  let checked = (_: unknown) => {}
  bridge.runPreflight.mockReturnValue(
    new Promise((resolve) => {
      checked = resolve
    }),
  )
  const resolved = resolveFindings(['out-of-hoop'])
  await vi.waitFor(() => expect(getResolving().changed?.count).toBe(1))
  show(before)
  checked({ findings: [] })
  await resolved
  expect(getResolving().changed).toBeNull()
})
