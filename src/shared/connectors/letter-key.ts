import type { Shape } from '../document/shape'

/** The same for all strokes of one letter, and absent for everything else. Raw stitches are no letter any more. */
export const letterKeyOf = ({
  textGroupId,
  glyphIndex,
  manualStitches,
}: Pick<Shape, 'textGroupId' | 'glyphIndex' | 'manualStitches'>): string | undefined =>
  textGroupId && glyphIndex !== undefined && !manualStitches ? `${textGroupId}#${glyphIndex}` : undefined
