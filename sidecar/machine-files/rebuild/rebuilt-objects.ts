import { lead, type MachineDesign } from '../../../src/shared/machine-files/machine-design'
import type { RebuiltObject } from '../../../src/shared/machine-files/read-file'
import { Cover } from '../recognition/cover'
import {
  holdingFabric,
  OpenLines,
  type Section,
  sectionsOf,
  withFabricStops,
} from '../recognition/laid-fabric'
import { lieAlike } from '../recognition/lie'
import { type SurfaceStretch, sewnRuns, stretchesOf } from '../recognition/stretches'
import { fillRegions } from './fill-regions'
import { heldBand } from './held-band'
import { withNarrowParts } from './narrow-parts'
import { runningLine } from './running-line'
import { satinColumn } from './satin-column'

interface Found {
  object: RebuiltObject
  /** Where its sewing begins. */
  from: number
}

/**
 * The objects of a design in sewing order, without what later stitches hide. But what lay open when the machine stopped stays:
 * it showed where to lay fabric, or where to cut it.
 */
export function rebuiltObjects(read: MachineDesign, saysStops = true): RebuiltObject[] {
  const stretches = sewnRuns(read).flatMap(({ from, to }) =>
    withNarrowParts(read, stretchesOf(read, from, to)),
  )
  const design = saysStops ? read : withFabricStops(read, stretches)
  const cover = new Cover(design, stretches)
  const inTheEnd = new Cover(design, stretches).sewUpTo()
  const sections = sectionsOf(design, stretches, lead.threadChange | lead.stop)
  const isStop = ({ from }: Section) => (design.leads[from] & lead.stop) !== 0
  let step = 0
  let lines: OpenLines | null = null
  let stops = false
  return sections.flatMap((section, place) => {
    const { first, last, from, to } = section
    if (place && design.leads[from] & lead.threadChange) step++
    if (!place || isStop(section)) {
      let next = place + 1
      while (next < sections.length && !isStop(sections[next])) next++
      cover.sewUpTo(sections[next]?.first)
    }
    const { color } = design.threads[step]
    const holding = isStop(section) && lines ? holdingFabric(stretches, section, lines, cover) : new Set()
    const found: Found[] = []
    const fills: SurfaceStretch[] = []
    const corners: SurfaceStretch[] = []
    const findLine = (number: number, hiding: Cover | null) => {
      const stretch = stretches[number]
      const isJoined =
        stretches[number - 1]?.to === stretch.from || stretches[number + 1]?.from === stretch.to
      const object = runningLine(design, stretch, number, hiding, color, isJoined)
      if (object) found.push({ object, from: stretch.from })
    }
    for (let number = first; number < last; number++) {
      const stretch = stretches[number]
      const isKept = holding.has(stretch)
      if (stretch.kind === 'running') findLine(number, isKept ? null : cover)
      else if (isKept || cover.isSeen(stretch, number)) {
        if (stretch.kind === 'fill') fills.push(stretch)
        else {
          const rebuild = inTheEnd.isSeen(stretch, number) ? satinColumn : heldBand
          found.push({ object: rebuild(design, stretch, color), from: stretch.from })
        }
      } else if (stretch.kind === 'fill' && cover.shows(stretch, number)) corners.push(stretch)
    }
    // A corner of a fill may lie under its border but for a few stitches.
    fills.push(...corners.filter((corner) => fills.some((fill) => lieAlike(fill, corner))))
    found.push(...fillRegions(design, fills, color))
    // The machine halted for a thread of which nothing is seen in the end: it marked a place.
    if (!found.length) for (let number = first; number < last; number++) findLine(number, null)
    found.sort((a, b) => a.from - b.from)
    lines = new OpenLines(design, stretches, section, (stretch, number) => cover.isSeen(stretch, number))
    stops ||= isStop(section)
    if (!found.length) return []
    const [begins, ...others] = found.map(({ object }) => object)
    const objects = [stops ? { ...begins, afterStop: true as const } : begins, ...others]
    stops = false
    return withAllStitches(objects, to - from)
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
