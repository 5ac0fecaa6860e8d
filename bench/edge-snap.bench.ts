// How long it takes to find the edges of the largest picture, the way along them to the pointer, and the area under it.
import { floodArea } from '../src/renderer/tools/backdrop/areas/flood-area'
import { backdropPixels } from '../src/renderer/tools/backdrop/backdrop-pixels'
import { edgeSnapAids } from '../src/renderer/tools/edge-snap/edge-snap-aids'
import { pathToNodes } from '../src/renderer/tools/edge-snap/path-to-nodes'
import { measure } from './measure'

const SIZE = 2000
const rgba = new Uint8ClampedArray(SIZE * SIZE * 4)
for (let i = 0; i < SIZE * SIZE; i++) {
  const isDark = Math.hypot((i % SIZE) - 1000, Math.floor(i / SIZE) - 1000) < 800
  const noise = (i * 7919) % 13
  rgba.set([isDark ? 40 + noise : 230 + noise, isDark ? 90 : 235, isDark ? 60 : 220 + noise, 255], i * 4)
}
const guide = { x: 0, y: 0, width: 1000, height: 1000, opacity: 1, visible: true }
const read = () => backdropPixels(SIZE, SIZE, rgba)

await measure('finding the edges of 4 million pixels', () => read().edges, { runs: 5, warmUp: 1 })

const pixels = read()
const { edges } = pixels
const from = { x: 100, y: 500 }
const acrossAll = () => edgeSnapAids(edges, guide).path(from, { x: 900, y: 500 })!
await measure('the first way half round a circle', acrossAll, { runs: 5, warmUp: 1 })

const aids = edgeSnapAids(edges, guide)
aids.path(from, { x: 900, y: 500 })
let moved = 0
await measure('the next way, as the pointer moves', () =>
  aids.path(from, { x: 900, y: 500 - (moved++ % 40) }),
)
const path = acrossAll()
await measure('its nodes', () => pathToNodes(path, true, null))

await measure('the area under the pointer, half of the picture', () => floodArea(pixels, 1000, 1000, 20)!, {
  runs: 10,
  warmUp: 3,
})
