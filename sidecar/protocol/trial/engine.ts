/*
 * Runs the trial methods with 64 MB for each thread, which `eatMemory` soon exceeds.
 */
import { runEngine } from '../program'
import { lanes, methods } from './methods'

runEngine({
  lanes,
  methods,
  threadFile: new URL('./worker.js', import.meta.url),
  resourcesFolder: '',
  threadMemoryMb: 64,
})
