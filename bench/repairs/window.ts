// The repairs that the window works out ask the main process for some geometry. Without one, the shared functions answer.
import { occlusionHoles } from '../../src/shared/outlines/areas/occlusion'

Object.assign(globalThis, { window: globalThis })

const { appBridge } = await import('../../src/renderer/bridge')
Object.assign(appBridge, { occlusionHoles: async (shape: never) => occlusionHoles(shape) })
const { loadLaterTexts } = await import('../../src/renderer/localisation')
await loadLaterTexts()
