import { type MachineDesign, threadSteps } from '../../../src/shared/machine-files/machine-design'
import type { RebuiltObject } from '../../../src/shared/machine-files/read-file'
import { Cover } from '../recognition/cover'
import { type SurfaceStretch, sewnRuns, stretchesOf } from '../recognition/stretches'
import { fillRegions } from './fill-regions'
import { withNarrowParts } from './narrow-parts'
import { runningLine } from './running-line'
import { satinColumn } from './satin-column'

interface Found {
  object: RebuiltObject
  /** Where its sewing begins. */
  from: number
}

/** The objects of a design in sewing order, without what later stitches hide. */
export function rebuiltObjects(design: MachineDesign): RebuiltObject[] {
  const stretches = sewnRuns(design).flatMap(({ from, to }) =>
    withNarrowParts(design, stretchesOf(design, from, to)),
  )
  const cover = new Cover(design, stretches)
  let number = 0
  return threadSteps(design).flatMap(({ thread: { color }, to }) => {
    const found: Found[] = []
    const fills: SurfaceStretch[] = []
    const first = number
    for (; number < stretches.length && stretches[number].from < to; number++) {
      const stretch = stretches[number]
      const { from } = stretch
      if (stretch.kind === 'running') {
        const isJoined = stretches[number - 1]?.to === from || stretches[number + 1]?.from === stretch.to
        const object = runningLine(design, stretch, number, cover, color, isJoined)
        if (object) found.push({ object, from })
      } else if (cover.isSeen(stretch, number)) {
        if (stretch.kind === 'fill') fills.push(stretch)
        else found.push({ object: satinColumn(design, stretch, color), from })
      }
    }
    found.push(...fillRegions(design, fills, color))
    found.sort((a, b) => a.from - b.from)
    const stitches = to - (stretches[first]?.from ?? to)
    return withAllStitches(
      found.map(({ object }) => object),
      stitches,
    )
  })
}

/** Under-sew, ties and travels count for the objects that they were sewn for, each by its share. */
function withAllStitches(objects: RebuiltObject[], stitches: number): RebuiltObject[] {
  const seen = objects.reduce((sum, { stitchCount }) => sum + stitchCount, 0)
  let counted = 0
  let given = 0
  return objects.map((object) => {
    counted += object.stitchCount
    const upToHere = Math.round((stitches * counted) / seen)
    const stitchCount = upToHere - given
    given = upToHere
    return { ...object, stitchCount }
  })
}
