import type { HaltTask } from '../../../src/shared/document/halt-record'
import { lead, type MachineDesign } from '../../../src/shared/machine-files/machine-design'
import { fabricHalts } from './laid-fabric'
import { foamHalt } from './laid-foam'
import type { Stretch } from './stretches'

export interface HaltedDesign extends MachineDesign {
  /** What the user does before which needle points: each has a stop. */
  readonly tasks: ReadonlyMap<number, HaltTask>
}

/**
 * The design with a stop wherever the user has something to do, also where its file only changes the thread.
 * @param saysStops whether the file tells a stop from a change of thread
 */
export function withAllStops(
  design: MachineDesign,
  stretches: readonly Stretch[],
  saysStops: boolean,
): HaltedDesign {
  const leads = design.leads.slice(0, design.count)
  const fabric = fabricHalts(design, stretches)
  const foam = foamHalt(design, stretches)
  if (!saysStops) for (const at of fabric.keys()) leads[at] |= lead.stop
  if (foam !== undefined) leads[foam] |= lead.stop

  const tasks = new Map<number, HaltTask>()
  let isCutLater = false
  for (let at = leads.length - 1; at > 0; at--) {
    if (!(leads[at] & lead.stop)) continue
    const task = at === foam ? 'layFoam' : (fabric.get(at) ?? 'wait')
    isCutLater ||= task === 'cutFabric'
    tasks.set(at, task === 'layFabric' && !isCutLater ? 'layCutFabric' : task)
  }
  return { ...design, leads, tasks }
}
