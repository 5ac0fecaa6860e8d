// How well a face suits the height that lettering has.
import { type FontFace, JUDGED_MM } from '../../shared/lettering/font-face'
import { type ScreenLevel, screenLevel } from '../../shared/lettering/screen-level'

export interface SizeHint {
  readonly text: string
  readonly isOutOfRange: boolean
}

export function fontSizeHint(
  { sizeNote, sizeMinMm = -Infinity, sizeMaxMm = Infinity }: FontFace,
  heightMm: number,
): SizeHint | null {
  if (!sizeNote) return null
  const isKnown = Number.isFinite(heightMm) && heightMm > 0
  return { text: sizeNote, isOutOfRange: isKnown && (heightMm < sizeMinMm || heightMm > sizeMaxMm) }
}

/** What share of a face's letters sews cleanly, in percent, at the sizes at which it was judged. */
export interface ScreenHint {
  readonly text: string
  readonly level: ScreenLevel
  /** The score that holds at the height; null between the two sizes. */
  readonly at: { readonly score: number; readonly mm: number } | null
  readonly small: { readonly score: number; readonly mm: number }
  readonly large: { readonly score: number; readonly mm: number }
}

export function fontScreenHint(face: FontFace, heightMm: number): ScreenHint | null {
  if (!face.screenVerdict) return null
  const small = { score: face.screenScoreSmall ?? 0, mm: JUDGED_MM.small }
  const large = { score: face.screenScore ?? 0, mm: face.screenScoreAtMm ?? JUDGED_MM.large }
  const height = Number.isFinite(heightMm) && heightMm > 0 ? heightMm : large.mm
  const at = height <= small.mm ? small : height >= large.mm ? large : null
  const level = screenLevel(at ? at.score : Math.min(small.score, large.score))
  return { text: face.screenVerdict, level, at, small, large }
}
