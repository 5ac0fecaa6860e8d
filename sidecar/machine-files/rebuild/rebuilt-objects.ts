import type { HaltTask } from '../../../src/shared/document/halt-record'
import { lead, type MachineDesign } from '../../../src/shared/machine-files/machine-design'
import type { RebuiltObject } from '../../../src/shared/machine-files/read-file'
import { once } from '../../../src/shared/remembered'
import { Cover } from '../recognition/cover'
import { holdingFabric, OpenLines, type Section, sectionsOf, stretchesIn } from '../recognition/laid-fabric'
import { lieAlike } from '../recognition/lie'
import { withAllStops } from '../recognition/stops'
import { type Stretch, type SurfaceStretch, sewnRuns, stretchesOf } from '../recognition/stretches'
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
  const design = withAllStops(read, stretches, saysStops)
  const sections = sectionsOf(design, stretches, lead.threadChange | lead.stop)
  const isStop = ({ from }: Section) => (design.leads[from] & lead.stop) !== 0
  /** As it is when the machine stops next, or when all is sewn. */
  const cover = new Cover(design, stretches)
  const inTheEnd = once(() => new Cover(design, stretches).sewUpTo())
  let isCoveredLater = false
  let step = 0
  let lines: OpenLines | null = null
  let halt: HaltTask | undefined
  return sections.flatMap((section, place) => {
    const { from, to } = section
    if (place && design.leads[from] & lead.threadChange) step++
    if (!place || isStop(section)) {
      let next = place + 1
      while (next < sections.length && !isStop(sections[next])) next++
      cover.sewUpTo(sections[next]?.first)
      isCoveredLater = next < sections.length
    }
    const holding = isStop(section) && lines ? holdingFabric(stretches, section, lines, cover) : NONE
    const found = objectsIn(section, {
      design,
      stretches,
      cover,
      color: design.threads[step].color,
      holding,
      onlyHolds: (number) =>
        holding.has(stretches[number]) || (isCoveredLater && !inTheEnd().isSeen(stretches[number], number)),
    })
    const open = stretchesIn(stretches, section, (stretch, number) => cover.isSeen(stretch, number))
    lines = new OpenLines(design, open)
    halt = design.tasks.get(from) ?? halt
    if (!found.length) return []
    if (halt) found[0] = { ...found[0], halt }
    halt = undefined
    return withAllStitches(found, to - from)
  })
}

const NONE: ReadonlySet<Stretch> = new Set()

interface Sewing {
  design: MachineDesign
  stretches: readonly Stretch[]
  cover: Cover
  color: string
  /** What counts although it is hidden. */
  holding: ReadonlySet<Stretch>
  /** Whether nothing of a stretch is left to be seen in the end. */
  onlyHolds: (number: number) => boolean
}

function objectsIn({ first, last }: Section, sewing: Sewing): RebuiltObject[] {
  const { design, stretches, cover, color, holding, onlyHolds } = sewing
  const found: Found[] = []
  const fills: SurfaceStretch[] = []
  const corners: SurfaceStretch[] = []
  const findLine = (number: number, hiding: Cover | null) => {
    const stretch = stretches[number]
    const isJoined = stretches[number - 1]?.to === stretch.from || stretches[number + 1]?.from === stretch.to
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
        const rebuild = onlyHolds(number) ? heldBand : satinColumn
        found.push({ object: rebuild(design, stretch, color), from: stretch.from })
      }
    } else if (
      stretch.kind === 'fill' &&
      (cover.shows(stretch, number) || cover.isBesideItsFill(stretch, number))
    )
      corners.push(stretch)
  }
  // A corner of a fill may lie under its border but for a few stitches.
  fills.push(...corners.filter((corner) => fills.some((fill) => lieAlike(fill, corner))))
  found.push(...fillRegions(design, fills, color))
  // The machine halted for a thread of which nothing is seen in the end: it marked a place.
  if (!found.length) for (let number = first; number < last; number++) findLine(number, null)
  return found.sort((a, b) => a.from - b.from).map(({ object }) => object)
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
