// Lays the joins of a layout: straight where they are wished, or by the way that cuts least.
import type { ThreadRaster } from '../thread-raster'
import { cutCosts } from './cut-costs'
import type { Join, JoinAxis, Joins } from './join'
import type { JoinPlan, JoinPlans } from './join-plans'
import { routedJoin } from './route-join'

const straightJoin = ({ wish }: JoinPlan): Join => ({ along: [0], across: [wish] })

export const straightJoins = ({ x, y }: JoinPlans): Joins => ({
  x: x.map(straightJoin),
  y: y.map(straightJoin),
})

export function routedJoins(
  plans: JoinPlans,
  raster: ThreadRaster,
  objects: Parameters<typeof cutCosts>[1],
): Joins {
  const costs = cutCosts(raster, objects)
  const routed = (axis: JoinAxis) => {
    const joins: Join[] = []
    for (const plan of plans[axis]) joins.push(routedJoin(axis, plan, joins.at(-1), raster, costs))
    return joins
  }
  return { x: routed('x'), y: routed('y') }
}
