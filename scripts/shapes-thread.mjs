// Draws some sections of the ready-made shapes, and hands each over when it is done.
import { parentPort, workerData } from 'node:worker_threads'

const { ids, programs } = workerData
const [{ SECTIONS }, { packedSection }] = await Promise.all(programs.map((program) => import(program)))
for (const id of ids) {
  const { shapes } = await SECTIONS[id]()
  parentPort.postMessage({ id, ...packedSection(id, shapes) })
}
