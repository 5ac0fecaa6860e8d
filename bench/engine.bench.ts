// The road to the stitch engine: how soon it answers, and what a large design costs on the way.
import { spawnEngine } from '../src/main/engine/engine-process'
import { measure } from './measure'

const command = { program: process.execPath, arguments: ['build/engine.js'] }
const start = () => spawnEngine(command, { tag: '[engine]', onAnswers: () => {}, onGone: () => {} })
const ask = (engine: ReturnType<typeof start>, params: object) =>
  new Promise((resolve, reject) => engine.send('ping', params, { resolve, reject }))

const started: ReturnType<typeof start>[] = []
await measure('start to the first answer', () => {
  const engine = start()
  started.push(engine)
  return ask(engine, {})
})
const engine = start()
await measure('a small request and its answer', () => ask(engine, {}), { runs: 300 })
const points = Array.from({ length: 1_500_000 }, (_, index) => ({ x: index / 7, y: index % 1000 }))
await measure('a request of 1,500,000 points', () => ask(engine, { points }), { runs: 5, warmUp: 1 })
process.exit()
