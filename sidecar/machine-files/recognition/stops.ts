import type { MachineDesign } from '../../../src/shared/machine-files/machine-design'
import { withFabricStops } from './laid-fabric'
import { withFoamStop } from './laid-foam'
import type { Stretch } from './stretches'

/**
 * The design with a stop wherever the user has something to do, also where its file only changes the thread.
 * @param saysStops whether the file tells a stop from a change of thread
 */
export const withAllStops = (
  design: MachineDesign,
  stretches: readonly Stretch[],
  saysStops: boolean,
): MachineDesign => withFoamStop(saysStops ? design : withFabricStops(design, stretches), stretches)
