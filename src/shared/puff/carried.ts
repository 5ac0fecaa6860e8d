import type { PuffAttributes } from '../document/settings/puff-attributes'
import type { Shape } from '../document/shape'
import { puffEligibility, sewsPuffableSatin } from './eligibility'

type NewLetter = Pick<Shape, 'type' | 'sewAttributes' | 'glyphIndex'>

/**
 * The puff of a word's old letters on its new ones: of a word that was all puff every new letter takes it, of any other
 * word only the letters whose glyph had it.
 */
export function carriedPuff(
  oldShapes: readonly Shape[],
  newShapes: readonly NewLetter[],
): (PuffAttributes | undefined)[] {
  const able = oldShapes.filter((shape) => puffEligibility(shape) === 'ok')
  const puffed = able.filter(({ puffAttributes }) => puffAttributes)
  const everywhere = puffed.length === able.length ? puffed[0] : undefined
  return newShapes.map((letter) => {
    if (!sewsPuffableSatin(letter)) return undefined
    const source =
      everywhere ??
      (letter.glyphIndex === undefined
        ? undefined
        : puffed.find(({ glyphIndex }) => glyphIndex === letter.glyphIndex))
    return source?.puffAttributes && { ...source.puffAttributes }
  })
}
