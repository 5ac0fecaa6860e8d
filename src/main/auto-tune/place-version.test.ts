import { expect, test, vi } from 'vitest'
import { emptyDocument } from '../../shared/document/design-document'
import { sampleShape } from '../../shared/document/design-fixtures'
import { CommandBus } from '../document/command-bus'
import { placeVersion } from './place-version'
import type { Version } from './version'

vi.mock('../pictures/read-picture', () => ({ readPicture: async () => ({ dataUrl: 'data:,digitized' }) }))
vi.mock('../sew-path/order-and-finish', () => ({ orderAndFinish: async () => {} }))

const version = {
  commands: [{ type: 'CreateShapesWithPoints', payload: { shapes: [sampleShape()] } }],
} as unknown as Version

test('a design keeps the picture that it was made of, unless another one lies on its canvas', async () => {
  const guideImage = { x: 0, y: 0, width: 100, height: 50, opacity: 0.5, visible: true }
  const pictureAfter = async (fields: object) => {
    const bus = new CommandBus()
    bus.loadDocument({ ...emptyDocument(), ...fields })
    expect(await placeVersion(version, 'leaf.png', bus, 'p1')).toBe(1)
    return bus.getState().sourceImage
  }
  expect(await pictureAfter({})).toBe('data:,digitized')
  expect(await pictureAfter({ sourceImage: 'data:,drawn-after', guideImage })).toBe('data:,drawn-after')
})
