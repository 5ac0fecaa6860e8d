// A program that has hardly run is many times slower. So that the first design is painted soon, a new thread paints a few
// small objects time and again while nobody waits for a picture.
import { layThread } from '../../../shared/thread-look/laid-thread'
import { threadRuns } from '../../../shared/thread-look/thread-run'
import { threadImage } from './paint-stitches'
import type { SewnObject } from './sewn-object'
import { TILE } from './tiles'

/** Thread from afar is painted by other parts of the program than thread close to. */
const SCALES = [0.45, 2, 1.2]
const TURNS = 42
/** So many times over, a swatch has as many stitches as a usual picture: room for them is made now, too. */
const COPIES = 3
/** How the stitches of an object lie is worked out quickly, but only when that was done for hundreds. */
const LAID = 7

const NONE = new Float64Array(0)
const RADIUS = 70.3
const ROW = 3.9
const STITCH = 31.7

type Place = [across: number, down: number]

/** Needle points round the middle of the object, turned by so many radians. */
const turned = (places: readonly Place[], turn: number) =>
  Float64Array.from(
    places.flatMap(([x, y]) => [
      120 + x * Math.cos(turn) - y * Math.sin(turn),
      120 + x * Math.sin(turn) + y * Math.cos(turn),
    ]),
  )

/** The rows of a round fill, to and fro. */
function rows(spacing: number): Place[] {
  const places: Place[] = []
  for (let y = spacing - RADIUS, way = 1; y < RADIUS; y += spacing, way = -way) {
    const half = Math.sqrt(RADIUS * RADIUS - y * y)
    const row: Place[] = [[-half, y]]
    for (let x = -half + STITCH * (0.4 + 0.3 * way); x < half; x += STITCH) row.push([x, y])
    row.push([half, y])
    places.push(...(way > 0 ? row : row.reverse()))
  }
  return places
}

/** A satin round a circle. Where it is wide, each stitch has a needle point in its middle. */
function column(radius: number, width: number): Place[] {
  const places: Place[] = []
  for (let angle = 0; angle < 5; angle += 2 / radius) {
    const half = (width / 2) * (1 + Math.sin(angle))
    for (const side of half > 16 ? [-1, 0.1, 1] : [-1, 1]) {
      const way = places.length % 2 ? side : -side
      places.push([(radius + way * half) * Math.cos(angle), (radius + way * half) * Math.sin(angle)])
    }
  }
  return places
}

/** Made anew each time, since much is worked out only once for an object. */
const swatch = (round: number): SewnObject[] => {
  const under = turned(rows(4 * ROW), round + 1.4)
  const cover = turned(rows(ROW), round)
  const line = turned(column(50, 0.1), round)
  return [
    {
      color: '#c03040',
      stitches: {
        stitches: Float64Array.from([...under, ...cover]),
        underlayCount: 0,
        borderStitches: turned(column(RADIUS, 14), round),
      },
      after: [line.slice(0, 8)],
    },
    {
      color: '#3050c0',
      stitches: {
        stitches: turned(column(40, 25), round),
        underlayCount: 6,
        borderStitches: NONE,
        runBreaks: [40],
      },
      foamMm: 2,
    },
    { color: '#f0e0a0', stitches: { stitches: line, underlayCount: 0, borderStitches: NONE } },
  ]
}

/** Answers the function that ends it: real work teaches more, and nobody should wait for this. */
export function practise(): () => void {
  let turn = 0
  const goOn = () => {
    for (let k = 1; k <= LAID; k++) {
      for (const { stitches, ...look } of swatch(turn + k / LAID)) layThread(threadRuns(stitches, look))
    }
    const one = swatch(turn)
    const objects = Array.from({ length: COPIES }, () => one).flat()
    const scene = { objects, lastNeedle: Number.POSITIVE_INFINITY }
    const scale = SCALES[turn % SCALES.length]
    threadImage(scene, { left: 95.5, top: 100.5, scale, width: TILE, height: TILE })
    if (++turn < TURNS) next = setTimeout(goOn)
  }
  let next = setTimeout(goOn)
  return () => clearTimeout(next)
}
