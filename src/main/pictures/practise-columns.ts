// A program that has hardly run is several times slower. While the user looks at the paths of a traced picture, the engine
// practises what comes next: finding out which of them are sewn as columns.
import type { Point } from '../../shared/geometry/point'
import { inOrder } from '../../shared/in-order'
import { callSidecar } from '../engine'
import { log } from '../log'

const STROKES = 160
/** So many threads of the engine learn it. */
const AT_ONCE = 2

let lastPicture = ''
let isPractising = false

/** To be called when a picture was traced. Another tracing of the same one is no reason to practise again. */
export function practiseColumns(picture: string): void {
  if (picture === lastPicture) return
  lastPicture = picture
  isPractising = true
  const strokes = inOrder([...Array(STROKES).keys()], AT_ONCE, async (i) => {
    if (!isPractising) return
    const points = stroke(i)
    await callSidecar('regionToSatinColumn', { points })
    await callSidecar('regionToLetterColumns', { points, holes: [] })
  })
  strokes
    .then(() => {
      isPractising = false
    })
    .catch((error) => log.warn('[pictures] Practising failed:', error))
}

/** Real work teaches more, and waits for nothing. */
export function endPractice(): void {
  // It was cut short: the next tracing goes on with it.
  if (isPractising) lastPicture = ''
  isPractising = false
}

/** A bent stroke, as letters and borders of pictures have them: each time of another width, length and bend. */
function stroke(i: number): Point[] {
  const half = 6 + (i % 7) * 4
  const bend = 1 + (i % 5) * 0.9
  const radius = 50 + (i % 11) * 9
  const steps = 12 + (i % 4) * 6
  const side = (across: number) =>
    Array.from({ length: steps + 1 }, (_, k) => {
      const angle = (bend * k) / steps
      const away = radius + across * (1 + 0.3 * Math.sin(3 * angle + i))
      return { x: away * Math.cos(angle), y: away * Math.sin(angle) }
    })
  return [...side(half), ...side(-half).reverse()]
}
