// Sewing order and connectors of designs with 200 objects in 8 colours, on stitches of the real engine: what optimising
// saves, what can be seen of the travels, and how long it all takes.
import { defaultConnectorSettings } from '../src/shared/document/settings/connector-settings'
import type { Shape } from '../src/shared/document/shape'
import { designFigures } from '../src/shared/machine-files/figures'
import { layBlocks } from '../src/shared/machine-files/lay-blocks'
import { colourChangeCount } from '../src/shared/sewing-order/colour-runs'
import { sewingOrder } from '../src/shared/sewing-order/optimize'
import { machineBlocks } from '../src/shared/stitches/machine-blocks'
import { measure, report } from './measure'
import { bareTravels } from './order/bare-travels'
import { garden, patchwork, pile, scales } from './order/designs'
import { endpointsOf, planned, sewn } from './order/sewn'

const settings = defaultConnectorSettings()

async function sewIn(name: string, shapes: readonly Shape[]) {
  const objects = sewn(shapes)
  const plan = planned(objects)
  const changes = colourChangeCount(shapes)
  const { trimCount } = plan.plan.summary
  const bare = Math.max(...bareTravels(machineBlocks(objects, plan)))
  report(
    name,
    `${changes} colour changes, ${trimCount} trims, ${bare.toFixed(1)} mm of a travel on bare cloth`,
  )
  if (bare > settings.travelStitchLengthMm + 1) throw new Error('A travel can be seen.')
  return { objects, changes, trimCount }
}

for (const [name, shapes] of Object.entries({ Flowers: garden(), Patches: patchwork() })) {
  const painted = await sewIn(`${name} as painted`, shapes)
  const endpoints = endpointsOf(painted.objects)
  const task = { shapes, settings, endpoints, fewestColours: true }
  const optimised = sewingOrder(task).map((place) => shapes[place])
  const better = await sewIn(`${name} in the best order`, optimised)
  if (better.changes >= painted.changes || better.trimCount >= painted.trimCount) {
    throw new Error('Optimising the order saves nothing.')
  }
  await measure(`${name}: finding the order`, () => sewingOrder(task), { runs: 10, warmUp: 2 })
}

const leaves = { shapes: pile(), settings, fewestColours: true }
await measure('300 objects on one another: finding the order', () => sewingOrder(leaves), {
  runs: 10,
  warmUp: 1,
})

for (const count of [5000, 20_000]) {
  const drawing = { shapes: scales(count), settings, fewestColours: true }
  await measure(`${count} overlapping squares: finding the order`, () => sewingOrder(drawing), {
    runs: 1,
    warmUp: 0,
  })
}

const large = sewn(garden(235))
const stitches = large.reduce((sum, { stitches }) => sum + stitches.stitches.length / 2, 0)
await measure(`Planning ${large.length} objects with ${stitches} stitches`, () => planned(large))
const plan = planned(large)
await measure('Counting what the machine sews of them', () =>
  designFigures(layBlocks(machineBlocks(large, plan), { x: 0, y: 0 })),
)
