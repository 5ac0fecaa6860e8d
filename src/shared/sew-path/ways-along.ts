// The best way to sew each object of a path whose order is settled.
import type { PathCosts } from './path-cost'

/** All objects up to one, with that one sewn in a certain way. */
interface Course {
  readonly cost: number
  readonly way: number
  readonly before?: Course
}

/** The objects of the costs stand in the order of the path. Those that are fixed keep their way. */
export function waysAlong(costs: PathCosts, fixed: readonly (number | undefined)[] = []): number[] {
  const places = Int32Array.from(costs.objects.keys())
  costs.noteNewOrder()
  let courses: Course[] = []
  costs.ways.forEach((ways, object) => {
    const before = courses
    courses = ways.flatMap((_, way): Course[] => {
      if (fixed[object] !== undefined && way !== fixed[object]) return []
      const own = costs.own(object, way)
      if (object === 0) return [{ cost: own, way }]
      const least = before.map((course) => ({
        course,
        cost: course.cost + own + costs.leastJoin(object - 1, course.way, object, way, places),
      }))
      let best: Course = { cost: Number.POSITIVE_INFINITY, way }
      for (const { course, cost } of least.sort((a, b) => a.cost - b.cost)) {
        if (cost >= best.cost) break
        const found = course.cost + own + costs.join(object - 1, course.way, object, way, places)
        if (found < best.cost) best = { cost: found, way, before: course }
      }
      return [best]
    })
  })
  const chosen: number[] = []
  let last: Course | undefined = courses.reduce<Course | undefined>(
    (best, course) => (best && best.cost <= course.cost ? best : course),
    undefined,
  )
  for (; last; last = last.before) chosen.unshift(last.way)
  return chosen
}
