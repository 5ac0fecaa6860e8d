/*
 * Checks when the text that stands for a design's connectors changes, and when there is none yet.
 * The cache is filled by hand, first with the design and then with an answer for each unstitched
 * object, so no engine takes part. The cache lives on between the tests, which is why the tab ids
 * matter.
 */
import { expect, it, vi } from 'vitest'
import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import { sampleShape, square } from '../../shared/document/design-fixtures'
import { openDesigns } from '../document/open-designs'
import { adoptDesign, adoptStitches, unstitchedShapes } from './stitch-cache'
import { connectorSignature } from './whole-design'

// An empty bridge will do, as nothing here calls it.
vi.mock('../bridge', () => ({ appBridge: {} }))

/** Shows a design and has its objects stitched; those in `unsewable` can't be. */
function signature(design: DesignDocument, unsewable: string[] = []) {
  openDesigns.setState({ tabId: 'tab', design })
  adoptDesign('tab', design)
  // Only objects without valid stitches turn up here, so a second call for an unchanged object
  // leaves its stitches alone.
  for (const one of [...unstitchedShapes('tab').values()]) {
    // The numbers are the same for every object, so a different signature after a move can't come
    // from them.
    const stitches = new Float64Array(4)
    const sewn = { stitches, borderStitches: new Float64Array(0), underlayCount: 0 }
    adoptStitches('tab', one, unsewable.includes(one.shape.id) ? { error: 'Too thin.' } : sewn)
  }
  return connectorSignature(design)
}

const a = sampleShape({ id: 'a' })
const b = sampleShape({ id: 'b', points: square(10, 500) })
const design = { ...emptyDocument(), shapes: [a, b] }

it('has the connectors planned anew when a colour or the stitches change', () => {
  const first = signature(design)
  const recoloured = { ...design, shapes: [a, { ...b, color: '#0000ff' }] }
  const moved = { ...design, shapes: [a, { ...b, points: square(10, 700) }] }
  expect(signature({ ...design, name: 'Rose' })).toBe(first)
  // Three distinct texts: the recoloured and the moved design differ from the first and from each
  // other.
  expect(new Set([first, signature(recoloured), signature(moved)]).size).toBe(3)
})

it('waits for stitches, though not for those of an object that can’t be sewn', () => {
  // Under a tab id of its own, the design doesn't find the stitches that the test above left
  // behind.
  openDesigns.setState({ tabId: 'other', design })
  adoptDesign('other', design)
  expect(connectorSignature(design)).toBeNull()
  const thin = { ...design, shapes: [sampleShape({ id: 'thin', points: square(1) }), b] }
  expect(signature(thin, ['thin'])).not.toBeNull()
  // The only object is open, so there is nothing to sew, and the answer is null here too.
  expect(signature({ ...design, shapes: [{ ...a, closed: false }] })).toBeNull()
})
