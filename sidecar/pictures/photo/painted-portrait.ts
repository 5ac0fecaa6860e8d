// A portrait as its rows are settled: without the lines that are sewn over them, and with skin, mouths and eyes in whole areas.
import type { SewnThread } from './chosen-threads'
import { clearFeatures } from './clear-features'
import type { OpenEye } from './drawn-eyes'
import { inLightOf } from './even-light'
import { irisCells } from './eye-cells'
import { partCells } from './face-areas'
import { faceCells } from './faces'
import { type FineLine, fineLines } from './fine-lines'
import { freshSkin } from './fresh-skin'
import { hairCells } from './hair-cells'
import { type HairThread, withFringes } from './hair-thread'
import { withoutLines } from './lines-over-rows'
import { mouthLine } from './mouth-lines'
import type { PhotoRows } from './photo-rows'
import type { PhotoThreads } from './photo-threads'
import type { Mouths, Portrait } from './portrait'
import type { LightField } from './resampled'
import type { KnownFace } from './retouched'
import { strands } from './strands'
import { shadeUnderChins } from './under-chins'
import { wholeEyes } from './whole-eyes'
import { type WholeMouths, wholeMouths } from './whole-mouths'

export interface PaintedPhoto {
  readonly photo: PhotoRows
  readonly lines: readonly FineLine[]
  /** How much of each cell is hair with strands that are sewn as lines; null when there is none. */
  readonly combed: Float32Array | null
  readonly hair: HairThread | null
  readonly mouths: WholeMouths | null
  /** Cells in which an iris catches the light, with their thread. */
  readonly catches: ReadonlyMap<number, SewnThread>
}

export const unpainted = (photo: PhotoRows): PaintedPhoto => ({
  photo,
  lines: [],
  combed: null,
  hair: null,
  mouths: null,
  catches: new Map(),
})

/** `given` is the photo before its light was evened; `pixelMm` is the size of the pixels in which lines are looked for. */
export function paintedPortrait(
  photo: PhotoRows,
  given: PhotoRows,
  portrait: Portrait,
  { all, usual, onFaces, own, hair }: PhotoThreads,
  pixelMm: number,
): PaintedPhoto {
  const { found, skin, mouths, eyes, before } = portrait
  const field = inLightOf(eyes.photo, given, photo, pixelMm)
  const hairy = hairCells(photo, found, skin)
  const combed = strands(field, pixelMm, photo, hairy)
  const darkest = all[all.length - 1].lab.L
  const lines = [...drawnLines(field, pixelMm, photo, found, eyes.eyes.flat(), mouths, darkest), ...combed]
  const calm = clearFeatures(withoutLines(photo, lines), portrait.faces, found)
  const fresh = freshSkin(shadeUnderChins(calm, found), onFaces, skin, partCells(photo, found, 'face'))
  const whole = mouths && wholeMouths(fresh, photo, mouths.rows, found, onFaces, skin, own)
  const withMouths = whole?.photo ?? fresh
  const fringes = hair && withFringes(withMouths, before, found, usual, hair)
  const withEyes = wholeEyes(fringes?.photo ?? withMouths, field, pixelMm, eyes.eyes, onFaces, skin)
  return {
    photo: withEyes.photo,
    lines,
    combed: combed.length > 0 ? hairy : null,
    hair: fringes?.hair ?? null,
    mouths: whole,
    catches: withEyes.catches,
  }
}

function drawnLines(
  field: LightField,
  pixelMm: number,
  photo: PhotoRows,
  found: readonly KnownFace[],
  eyes: readonly OpenEye[],
  mouths: Mouths | null,
  darkest: number,
): FineLine[] {
  const closed = mouths?.closed ?? []
  const irises = irisCells(photo, eyes)
  const cells = drawnCells(photo, found, closed).map((share, cell) => share * (1 - irises[cell]))
  return [
    ...fineLines(field, pixelMm, photo, cells, darkest, mouths?.field ?? null),
    ...closed.flatMap(({ parts }) => (parts && mouthLine(field, pixelMm, photo, parts)) ?? []),
  ]
}

/** Where lines are looked for in faces: not along folds of cheeks and foreheads, nor between closed lips, which have one of their own. */
function drawnCells(
  photo: PhotoRows,
  found: readonly KnownFace[],
  closed: readonly KnownFace[],
): Float32Array {
  const faces = faceCells(photo, found)
  const unknown = faceCells(
    photo,
    found.filter(({ parts }) => !parts),
  )
  const parts = partCells(photo, found, 'brows', 'glasses', 'nostrils', 'lips')
  const closedLips = partCells(photo, closed, 'lips')
  return faces.map((share, cell) => Math.max(unknown[cell], share * parts[cell] * (1 - closedLips[cell])))
}
