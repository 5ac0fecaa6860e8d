// The stitch engine: requests on standard input, answers on standard output, both one JSON object a line.
import { fileURLToPath } from 'node:url'
import { lanes, methods } from './methods'
import { compileLater } from './protocol/compile-later'
import { runEngine } from './protocol/program'

compileLater()
runEngine({
  lanes,
  methods,
  threadFile: new URL('./engine-worker.js', import.meta.url),
  resourcesFolder: fileURLToPath(new URL('../resources', import.meta.url)),
  threadMemoryMb: 2048,
})
