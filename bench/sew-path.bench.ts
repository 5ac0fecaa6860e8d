// The sewing paths that Auto-Path finds for designs with 200 objects in 8 colours, beside the best that a search finds which
// tries many times as much. A path is measured by its cuts and jumps, and its travels. And how long Auto-Branch takes for 256
// lines, and how often it has to cut the thread between them.
import { generateStitches } from '../sidecar/sewing/generate-stitches'
import { defaultConnectorSettings } from '../src/shared/document/settings/connector-settings'
import type { Shape } from '../src/shared/document/shape'
import { planBranches } from '../src/shared/sew-path/auto-branch'
import { COLOUR_CHANGE, PathCosts } from '../src/shared/sew-path/path-cost'
import { endsAreFree, type PathObject, wayNow } from '../src/shared/sew-path/path-object'
import { PathSearch } from '../src/shared/sew-path/path-search'
import { precedenceOf, unitsOf } from '../src/shared/sew-path/sewing-units'
import { colourChangeCount } from '../src/shared/sewing-order/colour-runs'
import { sewingOrder } from '../src/shared/sewing-order/optimize'
import { sewnRecord } from '../src/shared/stitches/sewn-record'
import { milliseconds, report } from './measure'
import { garden, patchwork } from './order/designs'
import { lattice, strokes } from './order/lines'
import { endpointsOf, sewn } from './order/sewn'

const LONG_SEARCHES = 2
const settings = defaultConnectorSettings()

for (const [name, shapes] of Object.entries({ Flowers: garden(), Patches: patchwork() })) {
  const objects = sewn(shapes).map(withOtherWays)
  const task = { shapes, settings, endpoints: endpointsOf(objects), fewestColours: true }
  const byShape = new Map(objects.map((object) => [object.shape, object]))
  const ordered = sewingOrder(task).flatMap((place) => byShape.get(shapes[place]) ?? [])
  const search = (seed?: number) => {
    const costs = new PathCosts(ordered, settings)
    const units = unitsOf(ordered)
    const ways = ordered.map((object, i) => wayNow(object, costs.ways[i]))
    return new PathSearch(
      costs,
      { units, ways },
      {
        precedes: precedenceOf(
          ordered,
          units,
          ordered.map(({ shape }) => shape),
        ),
      },
      seed,
    )
  }

  /** Of the path as it is now, but for its changes of colour. */
  const costOf = (search: PathSearch) => {
    const order = search.path.units.flat().map((object) => ordered[object].shape)
    return search.weight - colourChangeCount(order) * COLOUR_CHANGE
  }

  const found = search()
  const before = costOf(found)
  const started = performance.now()
  found.run()
  const time = performance.now() - started
  const long = Array.from({ length: LONG_SEARCHES }, (_, i) => {
    const thorough = search(i + 2)
    thorough.run(5)
    return costOf(thorough)
  })
  const cost = costOf(found)
  const least = Math.min(...long, cost)
  const written = (cost: number) => `${Math.round(cost / 10)} mm`
  report(`${name}: colours in order, Auto-Path, long search`, [before, cost, least].map(written).join(', '))
  report(`${name}: more than the best path`, `${(100 * (cost / least - 1)).toFixed(1)} %`)
  report(`${name}: finding the path`, milliseconds(time))
  // A path in a second is worth more than the last few per cent of it.
  if (cost > least * 1.1) throw new Error('Auto-Path is far from the best path.')
}

for (const [name, shapes] of Object.entries({ 'A lattice': lattice(), 'Strokes at random': strokes() })) {
  const objects = sewn(shapes).map(withOtherWays)
  const eligible = new Set(shapes.map(({ id }) => id))
  const started = performance.now()
  const plan = planBranches({ shapes, objects, settings, eligible })
  report(`${name} of 256 lines: Auto-Branch`, milliseconds(performance.now() - started))
  report(`${name} of 256 lines: cuts`, `${plan?.cuts}`)
}

function withOtherWays(object: { shape: Shape } & Pick<PathObject, 'stitches'>): PathObject {
  const { sew_options = [], sew_loop } = generateStitches({
    shape: { ...sewnRecord(object.shape), sewOptions: true },
  })
  return {
    ...object,
    isFree: endsAreFree(object.shape),
    otherWays: { ways: sew_options.slice(1), loop: sew_loop },
  }
}
