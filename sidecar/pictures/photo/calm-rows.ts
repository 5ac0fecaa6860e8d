// What looks scribbled on, frayed or like holes in the rows of a portrait goes to the thread round it.
import { withoutBlueHair } from './blue-hair'
import type { SewnThread } from './chosen-threads'
import { withoutDarkPatches } from './dark-patches'
import { partCells } from './face-areas'
import { withoutLoneRows } from './lone-rows'
import type { PhotoRows } from './photo-rows'
import type { Portrait } from './portrait'
import { withoutSmudges } from './smudges'
import { withoutStripes } from './striped-skin'

/** A row that differs from those above and below is at least so long, and reaches no further than they do by so much. */
const LONGEST_LONE_MM = 3
const FURTHEST_MM = 1
/** On smooth skin even long ones look like stray stitches. */
const LONGEST_ON_SKIN_MM = 20
const SURE_SKIN = 0.8

/** `painted` is the photo as its rows were settled. */
export function calmRows(
  labels: Uint8Array,
  photo: PhotoRows,
  painted: PhotoRows,
  { found, skin }: Portrait,
  threads: readonly SewnThread[],
  shortestRun: number,
): void {
  const tones = threads.map(({ lab }) => lab)
  const thin = partCells(photo, found, 'eyes', 'brows', 'lips', 'nostrils')
  withoutBlueHair(labels, painted, found, thin, tones)
  const cells = (mm: number) => Math.round(mm / photo.cellMm)
  const rows = { columns: photo.columns, furthest: cells(FURTHEST_MM), shortestRun }
  withoutLoneRows(labels, thin, { ...rows, longest: cells(LONGEST_LONE_MM) })
  const kept = skin.map((share, cell) => (share > SURE_SKIN ? thin[cell] : 1))
  withoutLoneRows(labels, kept, { ...rows, longest: cells(LONGEST_ON_SKIN_MM) })
  const smooth = Uint8Array.from(kept, (share) => (share > 0 ? 0 : 1))
  withoutStripes(labels, photo, smooth, tones)
  withoutDarkPatches(labels, photo, tones)
  withoutSmudges(labels, photo, found, threads)
}
