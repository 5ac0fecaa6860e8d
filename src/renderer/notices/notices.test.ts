import { expect, it, vi } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { editOutcome } from '../document/edits'
import { openDesigns } from '../document/open-designs'
import { type EditorNotice, editorNotice, followEditOutcome, showNotice } from './notices'

vi.mock('../bridge', () => ({ appBridge: {} }))

it.each<[EditorNotice['kind'], boolean]>([
  ['refused', false],
  ['error', true],
  ['warn', false],
])('once the design is changed, a notice of the kind "%s" stays: %s', (kind, stays) => {
  const stop = followEditOutcome()
  showNotice({ tool: 'Delete Node', text: 'A line needs two nodes.', kind })
  openDesigns.setState({ tabs: [] })
  expect(editorNotice.getState().notice).not.toBeNull()
  openDesigns.setState({ design: emptyDocument() })
  expect(editorNotice.getState().notice !== null).toBe(stays)
  stop()
})

it('shows a warning over its own design alone, and an error over all', () => {
  const bring = (tabId: string) => openDesigns.setState({ tabId, design: emptyDocument() })
  const shown = () => editorNotice.getState().notice?.text
  bring('photo')
  const stop = followEditOutcome()
  showNotice({ tool: 'Import', text: '9 regions were too small.', kind: 'warn' })
  showNotice({ tool: 'Lettering', text: 'A font is missing.', kind: 'warn' }, 'word')
  expect(shown()).toContain('regions')
  bring('new')
  expect(shown()).toBeUndefined()
  bring('word')
  expect(shown()).toContain('font')
  bring('photo')
  expect(shown()).toContain('regions')
  editOutcome.setState({ note: { text: 'Too small to sew.' } })
  bring('new')
  expect(shown()).toBeUndefined()
  bring('photo')
  expect(shown()).toContain('Too small')
  openDesigns.setState({ design: emptyDocument() })
  expect(shown()).toBeUndefined()
  showNotice({ tool: 'PNG', text: 'The disk is full.', kind: 'error' })
  bring('new')
  expect(shown()).toContain('disk')
  stop()
})
