/*
 * Tests when the report of a Resolve run is kept and when it is dropped. The mocked bridge changes
 * the shown design itself while it resolves, and the tests then switch designs at chosen moments
 * and read the stored state.
 */
import { expect, it, vi } from 'vitest'
import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import { openDesigns } from '../document/open-designs'
import { getCheck } from './checks'
import { getResolving, resolveFindings } from './resolving'

const bridge = vi.hoisted(() => ({
  runPreflight: vi.fn(),
  resolveFindings: vi.fn(),
  // Returns a function, since resolveFindings calls it at the end to stop listening.
  onResolveProgress: () => () => {},
}))
vi.mock('../bridge', () => ({ appBridge: bridge }))

const design = (x: number): DesignDocument => ({
  ...emptyDocument(),
  shapes: [sampleShape({ id: 'leaf', points: square(100, x) })],
})
const show = (shown: DesignDocument, tabId = 'a') => openDesigns.setState({ tabId, design: shown })

it('tells what Resolve has done until the next undo would take back something else', async () => {
  const [before, mended] = [design(5000), design(0)]
  show(before)
  bridge.resolveFindings.mockImplementation(async () => {
    show(mended)
    return { ok: true, outcomes: [], changedIds: ['leaf'], isChanged: true }
  })
  // The user undoes it while the check runs that follows.
  let checked = (_: unknown) => {}
  // Held open, so that the undo falls between the fix and the answer of the check that follows it.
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

it('tells what it has done behind another design once the mended one is seen, and checks that', async () => {
  const mended = design(0)
  show(design(5000))
  bridge.resolveFindings.mockImplementation(async () => {
    // Another tab is in front when the answer comes, so the change is stored without a design and
    // its check waits.
    show(design(0), 'b')
    return { ok: true, outcomes: [], changedIds: ['leaf'], isChanged: true }
  })
  bridge.runPreflight.mockResolvedValue({ findings: [] })
  await resolveFindings(['out-of-hoop'])
  show(mended)
  // The switch back starts the check without a promise to await, hence the polling.
  await vi.waitFor(() => expect(getCheck()).toMatchObject({ state: 'done', isStale: false, design: mended }))
  expect(getResolving().changed).toMatchObject({ count: 1, design: mended })
})
