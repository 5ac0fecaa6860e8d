import { expect, it, vi } from 'vitest'
import { openDesigns } from '../document/open-designs'

const bridge = vi.hoisted(() => ({
  segmentImage: vi.fn(),
  vectorizeRegions: vi.fn(async () => ({ shapes: [], left_out: [] })),
}))
vi.mock('../bridge', () => ({ appBridge: bridge }))
const { loadLaterTexts } = await import('../localisation')
const { beginSession, getSession } = await import('./import-session')
const { digitizePicture } = await import('./digitize-picture')

it.each([
  { colours: ['#ffffff'], why: 'This picture shows nothing but its background.' },
  { colours: ['#ffffff', '#d02030'], why: /Bring a colour or a path back/ },
])('says why nothing of $colours is sewn', async ({ colours, why }) => {
  await loadLaterTexts()
  openDesigns.setState({ tabId: 'a' })
  const colors = colours.map((hex) => ({ hex, percentage: 100 / colours.length, edge_share: 1 }))
  bridge.segmentImage.mockResolvedValue({ colors, preview: '', image_width: 40, image_height: 20 })
  const name = colours.join()
  beginSession({ imagePath: name, copyPath: name, imageData: name, width: 40, height: 20 })
  await vi.waitFor(() => expect(getSession()?.segmentation).toBeTruthy())
  await expect(digitizePicture(getSession()!, new AbortController().signal)).rejects.toThrow(why)
})
