import { expect, it, vi } from 'vitest'
import type { Command } from '../../../shared/document/commands'
import { sampleShape } from '../../../shared/document/design-fixtures'
import { defaultAppliqueAttributes } from '../../../shared/document/settings/applique-attributes'
import { getDesign } from '../../document/open-designs'
import { loadLaterTexts } from '../../localisation'
import { editorNotice } from '../../notices/notices'
import { allSent, show } from '../../tools/tool-fixtures'
import { applyToAll, copySewing } from './change-several'

/**
 * Hoisted because `vi.mock` is moved above the imports, so its factory needs a list that already
 * exists.
 */
const sent = vi.hoisted((): Command[] => [])

vi.mock('../../bridge', () => ({
  appBridge: {
    // The design comes back a moment later, with the record as it was sent.
    async dispatch(command: Command) {
      sent.push(command)
      if (command.type !== 'SetSewAttributesBatch') return { ok: true }
      const { payload } = command
      // The wait leaves the first change unfinished when the test makes its second one.
      await new Promise((resolve) => setTimeout(resolve))
      const [{ shapeId, sewAttributes }] = payload.updates
      show([
        sampleShape({ id: shapeId, sewAttributes: { ...sampleShape().sewAttributes, ...sewAttributes } }),
      ])
      return { ok: true }
    },
  },
}))

it('keeps a number that was typed when a button is pressed right after it', async () => {
  const shown = [sampleShape({ id: 'leaf' })]
  show(shown)
  void applyToAll(shown, { density: 7 })
  void applyToAll(shown, { underSew: false })
  await allSent()
  expect(getDesign().shapes[0].sewAttributes).toMatchObject({ density: 7, underSew: false })
})

it('tells why an appliqué keeps its style while the others take it', async () => {
  const patch = sampleShape({ id: 'patch', appliqueAttributes: defaultAppliqueAttributes() })
  const shown = [sampleShape({ id: 'leaf' }), patch, sampleShape({ id: 'star' })]
  show(shown)
  // Both tests share this list, so the first one's commands have to go.
  sent.length = 0
  await loadLaterTexts()
  await copySewing('leaf', shown, false, 'Copy')
  // The list must match in length too: one command, without the source 'leaf' and the refused
  // 'patch'.
  expect(sent).toMatchObject([{ payload: { commands: [{ payload: { shapeId: 'star' } }] } }])
  expect(editorNotice.getState().notice?.text).toContain('appliqué')
})
