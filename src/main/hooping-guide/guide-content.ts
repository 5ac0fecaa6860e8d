// What the hooping guide tells of a plan, before anything is drawn.
import type { MultiHoopLayout } from '../../shared/document/multi-hoop-layout'
import { FRAME_CATALOGUE } from '../../shared/frames/catalogue'
import { type Box, boxContains, boxExpanded, boxUnion } from '../../shared/geometry/box'
import { flatPointsBox } from '../../shared/geometry/flat-points'
import type { Pair } from '../../shared/geometry/point'
import type { HoopingPart } from '../../shared/multi-hoop/hooping-part'
import { layoutArea } from '../../shared/multi-hoop/layout'
import { partRuns } from '../../shared/multi-hoop/part-runs'
import type { PreviewRun } from '../../shared/multi-hoop/sewn-part'
import type { SplitMark, SplitReply } from '../../shared/multi-hoop/split'
import type { OwnLetters } from '../../shared/pdf/own-letters'
import { writableName } from '../../shared/pdf/pdf-text'
import { type MachinePace, printedDuration, sewTimeSeconds } from '../../shared/sewing/sewing-time'
import { positionWord } from './position-word'

/** What is told of a part: not the blocks of its file, which are large. */
type ToldPart = Omit<HoopingPart, 'blocks'>

export interface HoopingGuideInput {
  readonly designName: string
  readonly layout: MultiHoopLayout
  readonly parts: readonly ToldPart[]
  readonly split: Pick<SplitReply, 'marks' | 'joinsX' | 'joinsY'>
  /** The names of each part's files, without their folder. */
  readonly files: readonly (readonly string[])[]
  readonly date: Date
  readonly pace: MachinePace
  /** For names that readers have no letters for. */
  readonly letters?: OwnLetters
}

export interface GuidePart extends ToldPart {
  /** The thread that it lays on the design, in the design's places. */
  readonly runs: readonly PreviewRun[]
  readonly files: readonly string[]
  readonly duration: string
  /** The crosses that it lines up by, and those that it leaves for others. */
  readonly aligns: readonly SplitMark[]
  readonly leaves: readonly SplitMark[]
  /** "2 of 3 (middle)", for a position of a frame. */
  readonly position: string
}

/** A hoop that is moved over the fabric, a frame that holds it, or a frame that is being measured. */
export type GuideMode = 'rehoop' | 'multiPosition' | 'calibration'

export interface GuideContent extends Pick<HoopingGuideInput, 'layout' | 'date' | 'pace'> {
  readonly mode: GuideMode
  readonly designName: string
  readonly parts: readonly GuidePart[]
  /** What a part is called: "hooping" or "part". */
  readonly word: string
  readonly frameName: string | undefined
  readonly joins: readonly (readonly Pair[])[]
  readonly marks: readonly SplitMark[]
  /** What is sewn of the design; null for nothing. */
  readonly extent: Box | null
  /** All that the pictures show. */
  readonly area: Box
}

export function guideContent(input: HoopingGuideInput): GuideContent {
  const { layout, files, date, pace } = input
  const { marks, joinsX, joinsY } = input.split
  const mode: GuideMode = layout.calibration ? 'calibration' : layout.kind
  const parts = input.parts.map(
    (part, i): GuidePart => ({
      ...part,
      runs: partRuns(part).filter(({ registration }) => !registration),
      files: files[i].map(writableName),
      duration: printedDuration(
        sewTimeSeconds(part.laid.count, part.figures.colourChanges, part.figures.trims, pace),
      ),
      aligns: marks.filter(({ aligns }) => aligns === part.index),
      leaves: marks.filter(({ sewnBy }) => sewnBy === part.index),
      position: positionText(layout, part, input.parts.length),
    }),
  )
  const { x, y, w, h } = layoutArea(layout)
  const field = { minX: x, minY: y, maxX: x + w, maxY: y + h }
  const isShown = ([px, py]: Pair) => boxContains(boxExpanded(field, 1), { x: px, y: py })
  const extent = flatPointsBox(parts.flatMap(({ runs }) => runs.map(({ pts }) => pts)))
  const frame = layout.hoop.name || FRAME_CATALOGUE.find(({ id }) => id === layout.frameId)?.name
  return {
    ...{ layout, date, pace, mode, parts, marks, extent },
    designName: writableName(input.designName),
    word: mode === 'rehoop' ? 'hooping' : 'part',
    frameName: frame && writableName(frame),
    joins: mode === 'calibration' ? [] : [...joinsX, ...joinsY].map((join) => join.filter(isShown)),
    area: boxUnion([field, extent])!,
  }
}

function positionText({ positions }: MultiHoopLayout, { hooping, index }: ToldPart, partCount: number) {
  const position = hooping.position ?? index
  if (!positions) return `${position + 1} of ${partCount}`
  const { count, axis } = positions
  return `${position + 1} of ${count} (${positionWord(position, count, axis)})`
}

/** The numbers of the parts at the other side of some crosses: "1 and 3". */
export const numbersOf = (parts: readonly GuidePart[], indices: readonly number[]): string =>
  parts
    .filter(({ index }) => indices.includes(index))
    .map(({ number }) => number)
    .join(' and ')

export const plural = (count: number, one: string): string => `${count} ${one}${count === 1 ? '' : 's'}`
