/*
 * Tests how a check is stored for its design, when it stops holding and which verdict follows. The
 * bridge is mocked, so the tests set its answer, while the stores for designs, refused edits and
 * hidden shapes are the real ones. They outlive a single test, so what is set in the last two is
 * cleared again.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import { sampleShape, sampleText, square } from '../../shared/document/design-fixtures'
import { defaultConnectorSettings } from '../../shared/document/settings/connector-settings'
import { finding, type PreflightResult } from '../../shared/preflight/findings'
import { openDesigns } from '../document/open-designs'
import { noteRefusedEdit } from '../document/refused-edits'
import { setHiddenShapes } from '../document/selection'
import { getCheck, runCheck, verdictOf } from './checks'

/**
 * Vitest moves vi.mock above the imports, so the mock that its factory returns must be hoisted
 * too.
 */
const bridge = vi.hoisted(() => ({ runPreflight: vi.fn() }))
vi.mock('../bridge', () => ({ appBridge: bridge }))

const CLEAN = { findings: [] } as unknown as PreflightResult
const LONG = { ...CLEAN, findings: [finding('long-stitch', 'error', 'longStitch')] }

const leaf = sampleShape({ id: 'leaf' })
const stem = sampleShape({ id: 'stem' })
const design: DesignDocument = { ...emptyDocument(), shapes: [leaf, stem] }
const show = (change: Partial<DesignDocument> = {}, tabId = 'a') =>
  openDesigns.setState({
    tabs: ['a', 'b'].map((id) => ({ id, title: id, filePath: null, exportStem: id, dirty: false })),
    tabId,
    design: { ...design, ...change },
  })
const verdict = () => verdictOf(getCheck())

beforeEach(() => {
  bridge.runPreflight.mockReset()
  show()
})

// The flag tells whether the check still holds: a name or notes leave it valid, the other changes
// make it stale.
it.each<[string, Partial<DesignDocument>, boolean]>([
  ['a new name', { shapes: [{ ...leaf, name: 'Leaf' }, stem] }, true],
  ['notes', { notes: { text: 'For Anna', inPdf: false } }, true],
  ['a move', { shapes: [{ ...leaf, points: square(100, 300) }, stem] }, false],
  ['another colour', { shapes: [{ ...leaf, color: '#123456' }, stem] }, false],
  ['another order', { shapes: [stem, leaf] }, false],
  ['a wording whose last letter isn’t sewn', { textObjects: [sampleText({ missingChars: ['Γ'] })] }, false],
  ['a smaller hoop', { hoopSize: { width: 50, height: 50 } }, false],
  ['no travels', { connectorSettings: { ...defaultConnectorSettings(), travelRuns: false } }, false],
])('after %s a check still holds or not', async (_what, change, holds) => {
  bridge.runPreflight.mockResolvedValue(CLEAN)
  await runCheck()
  expect(verdict()).toBe('clean')
  show(change)
  expect(verdict()).toBe(holds ? 'clean' : 'idle')
  // Staleness is worked out on reading, so the check holds again once the former shapes are back,
  // with no new run.
  show()
  expect(verdict()).toBe('clean')
})

it('is no all-clear for a design that sews another name than was typed', async () => {
  bridge.runPreflight.mockResolvedValue(CLEAN)
  show({ textObjects: [sampleText({ id: 'name', text: 'Søren' })] })
  await runCheck()
  expect(verdict()).toBe('clean')
  // A new refusal alone makes the check stale; the next check turns it into an error, as the
  // refused wording differs from the text in the design.
  noteRefusedEdit('a', 'name', { changes: { text: 'Γιώργος' }, error: 'No such letters.' })
  expect(verdict()).toBe('idle')
  await runCheck()
  expect(verdict()).toBe('issues')
  noteRefusedEdit('a', 'name', null)
  expect(verdict()).toBe('idle')
  // Null stands for a wording that has no text object yet.
  noteRefusedEdit('a', null, { changes: { text: 'Γιώργος' }, error: 'No such letters.' })
  await runCheck()
  expect(verdict()).toBe('issues')
  noteRefusedEdit('a', null, null)
})

it('tells that hidden objects are sewn', async () => {
  bridge.runPreflight.mockResolvedValue(CLEAN)
  setHiddenShapes(new Set(['stem']))
  await runCheck()
  // Cleared before the result is read: the finding was made when the check began, and hiding isn't
  // part of what makes a check stale.
  setHiddenShapes(new Set())
  expect(getCheck()!.result!.findings).toMatchObject([{ code: 'hidden-sewn', shapeIds: ['stem'] }])
  expect(verdict()).toBe('clean')
})

it('takes the answer to the last check only, and keeps it with its design', async () => {
  const answers: ((result: PreflightResult) => void)[] = []
  bridge.runPreflight.mockImplementation(() => new Promise((resolve) => answers.push(resolve)))
  const both = [runCheck(), runCheck()]
  // Both checks must have asked before either is answered, or the order of the answers would prove
  // nothing.
  await vi.waitFor(() => expect(answers).toHaveLength(2))
  answers[1](LONG)
  answers[0](CLEAN)
  // Tab b comes to the front before the answers are handled, yet they belong to tab a, so b stays
  // without a check.
  show({}, 'b')
  await Promise.all(both)
  expect(verdict()).toBe('idle')
  show()
  expect(verdict()).toBe('issues')
})

it('says that a check could not be made', async () => {
  bridge.runPreflight.mockRejectedValue(new Error('The engine has stopped.'))
  await runCheck()
  expect([verdict(), getCheck()?.state]).toEqual(['issues', 'failed'])
})
