import type { SewEndpoints } from '../document/commands/document-payloads'
import type { ConnectorSettings } from '../document/settings/connector-settings'
import type { Shape } from '../document/shape'
import { gatheredOrder, sewingOrder } from '../sewing-order/optimize'
import { clusterPlacing } from './placed-together'
import { unitsOf } from './sewing-units'

export interface ColourTask {
  readonly shapes: readonly Shape[]
  readonly settings: ConnectorSettings
  readonly endpoints?: SewEndpoints
}

/** The objects with each colour sewn together, as far as their covers allow, and every branch as it stands. */
export const coloursTogether = (task: ColourTask): readonly Shape[] =>
  withBranches(task, sewingOrder({ ...task, fewestColours: true }))

function withBranches({ shapes }: ColourTask, places: readonly number[]): readonly Shape[] {
  const ordered = places.map((place) => shapes[place])
  const branches = unitsOf(shapes.map((shape) => ({ shape }))).filter(
    ([first, ...others]) => others.length > 0 && shapes[first].branch,
  )
  if (branches.length === 0) return ordered
  const place = clusterPlacing(ordered)
  return place(branches.map((members) => members.map((place) => shapes[place]))) ?? shapes
}

export const coloursOrder = (task: ColourTask): string[] => coloursTogether(task).map(({ id }) => id)

/** The same with as little of the design's own order changed as possible. */
export const gatheredColours = (task: ColourTask): string[] =>
  withBranches(task, gatheredOrder(task)).map(({ id }) => id)
