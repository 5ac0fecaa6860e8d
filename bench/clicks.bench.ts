// How soon the engine answers somebody who clicks on a picture: the outline of each area, and its strokes.
import { spawnEngine } from '../src/main/engine/engine-process'
import type { ClickedMask } from '../src/shared/tracing/traced/clicked-area'
import { drawings, paintedMasks } from './clicks/drawings'
import { measure } from './measure'

const LIMIT_MS = 200

const engine = spawnEngine(
  { program: process.execPath, arguments: ['build/engine.js'] },
  { tag: '[engine]', onAnswers: () => {}, onGone: () => {} },
)
const ask = (method: 'traceClickMask' | 'clickStrokeColumns', params: ClickedMask) =>
  new Promise((resolve, reject) => engine.send(method, params, { resolve, reject }))

for (const name of ['letters', 'twig', 'flower', 'colouring page']) {
  const { masks, placement } = paintedMasks(drawings[name])
  const clicked = { mask: masks[0], placement }
  const { median } = await measure(`${name}: outline`, () => ask('traceClickMask', clicked))
  await measure(`${name}: strokes`, () => ask('clickStrokeColumns', clicked))
  if (median > LIMIT_MS) throw new Error('Clicks are answered too late.')
}
process.exit()
