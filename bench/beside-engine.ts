import { startSidecar } from '../src/main/engine'
import { placePrograms } from './built-programs'

/** Starts the engine for a measure or a sheet that runs parts of the main process. */
export function startEngine(): void {
  placePrograms()
  startSidecar()
}
