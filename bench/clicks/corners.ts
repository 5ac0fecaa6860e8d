// `node scripts/run.mjs --alone bench/clicks/corners.ts [NAME]`: clicks on many polygons and stars, and counts the true corners that
// are lost and the false ones.
import { traceClickMask } from '../../sidecar/pictures/clicks/trace-click-mask'
import { angleVector, turnAngle } from '../../src/shared/geometry/angle'
import { type Point, pointDistance } from '../../src/shared/geometry/point'
import { paintedMasks } from './drawings'

const SIZES = [24, 40, 70, 120, 220]
const TURNS = [0, 7, 19, 33]
/** The tip of a star with its notches so far in, as shares of its radius; 1 is a polygon. */
const NOTCHES = [1, 0.65, 0.5, 0.38, 0.25]

/** Blunter corners are no corners in a scan. */
const SHARP = 45

const total = new Map<string, { corners: number; lost: number; wrong: number }>()
for (const notch of NOTCHES) {
  for (const tips of [3, 4, 5, 6, 8]) {
    for (const radius of SIZES) {
      for (const turn of TURNS) {
        const side = 2 * radius + 20
        const count = notch < 1 ? 2 * tips : tips
        const ring = Array.from({ length: count }, (_, i): Point => {
          const { x, y } = angleVector((360 * i) / count + turn)
          const far = notch < 1 && i % 2 ? notch * radius : radius
          return { x: side / 2 + far * x, y: side / 2 + far * y }
        })
        const { masks, placement } = paintedMasks({
          width: side,
          height: side,
          widthMm: side / 4,
          paint(context) {
            context.beginPath()
            for (const { x, y } of ring) context.lineTo(x, y)
            context.fill()
          },
        })
        const key = `${notch === 1 ? 'polygons' : `stars ${notch}`}, ${radius} px`
        const sum = total.get(key) ?? { corners: 0, lost: 0, wrong: 0 }
        total.set(key, sum)
        const sharp = ring.filter(
          (corner, i) => Math.abs(turnAngle(ring.at(i - 1)!, corner, ring[(i + 1) % count])) >= SHARP,
        )
        sum.corners += sharp.length
        const area = masks[0] && traceClickMask({ mask: masks[0], placement })
        if (!area?.ok) {
          sum.lost += sharp.length
          continue
        }
        const found = area.cornerNodes.map((node) => area.points[node])
        const near = (a: Point, b: Point) =>
          pointDistance({ x: a.x / placement.sx, y: a.y / placement.sy }, b) < Math.max(4, radius * 0.1)
        const lost = sharp.filter((corner) => !found.some((point) => near(point, corner)))
        sum.lost += lost.length
        sum.wrong += found.filter((point) => !ring.some((corner) => near(point, corner))).length
        if (lost.length > 0 && process.argv[2] && key.includes(process.argv[2]))
          console.log(
            `${key}, ${tips} tips, turned by ${turn}°: corners ${lost.map((corner) => ring.indexOf(corner)).join(', ')}`,
          )
      }
    }
  }
}
for (const [name, { corners, lost, wrong }] of total)
  if (lost || wrong) console.log(`${name}: ${lost} of ${corners} corners lost, ${wrong} false ones`)
const sums = [...total.values()]
const all = (of: 'corners' | 'lost' | 'wrong') => sums.reduce((sum, each) => sum + each[of], 0)
console.log(`${all('lost')} of ${all('corners')} corners lost, ${all('wrong')} false ones`)
