// Lines that are hard to follow with a satin: handwriting, tight bends, corners near one another. The same ones every time.
import { seededNoise } from '../../sidecar/sewing/seeded-noise'
import type { Point } from '../../src/shared/geometry/point'

type Random = () => number

/** So many points, each from how far the line has got: 0 to 1. */
const curve = (count: number, place: (share: number) => [x: number, y: number]): Point[] =>
  Array.from({ length: count + 1 }, (_, i) => {
    const [x, y] = place(i / count)
    return { x, y }
  })

/** A line of steps: where each turns, in radians, and how long it is. */
function walk(steps: readonly [turn: number, length: number][]): Point[] {
  const points = [{ x: 0, y: 0 }]
  let heading = 0
  for (const [turn, length] of steps) {
    const { x, y } = points[points.length - 1]
    heading += turn
    points.push({ x: x + length * Math.cos(heading), y: y + length * Math.sin(heading) })
  }
  return points
}

const arc = (turn: number, radius: number): [number, number][] => {
  const steps = Math.max(3, Math.ceil(Math.abs(turn) / 0.2))
  return Array.from({ length: steps }, () => [turn / steps, (Math.abs(turn) * radius) / steps])
}

const script = (random: Random, lean: number): Point[] => {
  const height = 30 + 120 * random()
  const width = 0.6 + 0.9 * random()
  const [rise, shift] = [0.3 + 0.5 * random(), 6 * random()]
  return curve(240, (share) => {
    const angle = share * 40
    const y = height * (1 + rise * Math.sin(angle * 0.37 + shift)) * Math.cos(angle)
    return [height * (angle * 0.25 * width + width * 0.8 * Math.sin(angle + 0.6)) - lean * y, y]
  })
}

/** Each kind of line, as long as 3 to 30 cm. */
export const livelyLines: Record<string, (random: Random) => Point[]> = {
  script: (random) => script(random, 0),
  slanted: (random) => script(random, 0.3 + 0.5 * random()),
  spiral: (random) => {
    const [turns, pitch] = [2 + 4 * random(), 8 + 50 * random()]
    return curve(300, (share) => {
      const angle = 2 * Math.PI * turns * share
      const radius = 3 + pitch * turns * share
      return [radius * Math.cos(angle), radius * Math.sin(angle)]
    })
  },
  zigzag: (random) => {
    const [side, turn] = [8 + 120 * random() ** 2, 0.6 + 2.3 * random()]
    return walk(Array.from({ length: 24 }, (_, i) => [i % 2 ? turn : -turn, side * (0.6 + 0.8 * random())]))
  },
  loops: (random) => {
    const [radius, step] = [5 + 60 * random(), 0.3 + 0.5 * random()]
    return curve(300, (share) => {
      const angle = share * 45
      return [radius * (step * angle + Math.sin(angle)), radius * Math.cos(angle)]
    })
  },
  wave: (random) => {
    const [length, height] = [12 + 120 * random(), 5 + 80 * random()]
    return curve(300, (share) => [share * length * 7, height * Math.sin(share * 44)])
  },
  arcs: (random) =>
    walk(
      Array.from({ length: 8 }, (_, i): [number, number][] => [
        ...arc((i % 2 ? 1 : -1) * (1 + 2.5 * random()), 3 + 40 * random() ** 2),
        [0, 80 * random()],
      ]).flat(),
    ),
  hooks: (random) =>
    walk(
      Array.from({ length: 6 }, (): [number, number][] => [
        [(random() - 0.5) * 5.6, 20 + 80 * random()],
        ...arc((random() - 0.5) * 6, 4 + 20 * random()),
      ]).flat(),
    ),
  parallels: (random) => {
    const apart = 4 + 36 * random()
    const back = random() < 0.5 ? arc(Math.PI, apart / 2) : null
    return walk(
      Array.from({ length: 6 }, (_, i): [number, number][] => {
        const side = i % 2 ? 1 : -1
        const turn = back?.map(([turn, length]): [number, number] => [side * turn, length])
        return [...(turn ?? [[(side * Math.PI) / 2, apart]]), [turn ? 0 : (side * Math.PI) / 2, 150]]
      }).flat(),
    )
  },
  walk: (random) =>
    walk(
      Array.from({ length: 30 }, () => [(random() - 0.5) * (random() < 0.3 ? 5 : 1.5), 6 + 50 * random()]),
    ),
}

export function livelyLine(kind: string, seed: number): Point[] {
  const noise = seededNoise(seed)
  let drawn = 0
  return livelyLines[kind](() => noise(drawn++))
}
