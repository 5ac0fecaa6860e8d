import { expect, it, vi } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { openDesigns } from '../document/open-designs'
import { type EditorNotice, editorNotice, followEditOutcome, showNotice } from './notices'

vi.mock('../bridge', () => ({ appBridge: {} }))

it.each<[EditorNotice['kind'], boolean]>([
  ['refused', false],
  ['error', true],
  ['warn', true],
])('once the design is changed, a notice of the kind "%s" stays: %s', (kind, stays) => {
  const stop = followEditOutcome()
  showNotice({ tool: 'Delete Node', text: 'A line needs two nodes.', kind })
  openDesigns.setState({ tabs: [] })
  expect(editorNotice.getState().notice).not.toBeNull()
  openDesigns.setState({ design: emptyDocument() })
  expect(editorNotice.getState().notice !== null).toBe(stays)
  stop()
})
