// `npm run -s shapes [SECTION ...]`: prints the shapes of the library as they are drawn, a line of JSON for each.
import type { Point } from '../../src/shared/geometry/point'
import { namedSections } from './named-sections'

const pairs = (ring: readonly Point[]) => ring.map(({ x, y }) => [x, y])

for (const section of await namedSections(process.argv.slice(2))) {
  for (const { id, label, keywords, parts } of section.shapes) {
    const drawn = parts.map(({ outline, curved, corners, holes }) => ({
      outline: pairs(outline),
      curved,
      corners,
      holes: holes?.map(pairs),
    }))
    console.log(JSON.stringify({ section: section.id, id, label, keywords, parts: drawn }))
  }
}
