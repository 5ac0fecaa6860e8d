// What the user reads about corners: names, why a setting is refused, and how it will sew.
import type { CornerSettings, CornerStyle } from '../../document/corner-settings'
import { fancyBorder } from '../../document/sew-types'
import type { Shape } from '../../document/shape'
import { sharedT } from '../../localisation'
import { autoHasBand, hasBandBorder } from './corners-in-force'

/** A text of the section "corners"; the English one stands in where no catalogue is loaded. */
const text = (key: string, english: string): string => sharedT(`corners.${key}`) ?? english

const SHAPE_NAMES = { sharp: 'Sharp', round: 'Round', bevel: 'Bevel' }

/** Looked up when read, so that they follow the running language. */
export const CORNER_STYLE_NAMES: Readonly<Record<CornerStyle, string>> = {
  get auto() {
    return text('styles.auto', 'Auto')
  },
  get mitred() {
    return text('styles.mitred', 'Mitred')
  },
  get autoTurn() {
    return text('styles.autoTurn', 'Auto-turn')
  },
  get lapped() {
    return text('styles.lapped', 'Lapped')
  },
  get open() {
    return text('styles.open', 'Open corner')
  },
}

/** One line such as "Bevel · 2.0 mm · Lapped". */
export function cornerSummary({ shape, radiusMm, style }: CornerSettings): string {
  const parts = [text(`shapes.${shape}`, SHAPE_NAMES[shape])]
  if (shape !== 'sharp') parts.push(radiusText(radiusMm))
  if (style) parts.push(CORNER_STYLE_NAMES[style])
  return parts.join(' · ')
}

function radiusText(radiusMm: number | null): string {
  if (radiusMm === null) return text('radiusAuto', 'Auto')
  const value = (Math.round(radiusMm * 10) / 10).toFixed(1)
  return sharedT('corners.radiusMm', { value }) ?? `${value} mm`
}

/** Why a shape takes no corner settings. */
export function cornersRefusal(shape: Pick<Shape, 'textGroupId' | 'manualStitches'>): string | null {
  if (shape.textGroupId) {
    return text('refusal.lettering', 'Lettering keeps its own corners: the text engine shapes them.')
  }
  if (!shape.manualStitches) return null
  return text(
    'refusal.machineFile',
    'An object from a machine file sews its stitches as they are, with no corners to shape.',
  )
}

/** Why no turning style can be chosen. */
export function cornerStyleRefusal(shape: Shape, settings: CornerSettings): string | null {
  const border = shape.borderAttributes?.enabled ? shape.borderAttributes.sewType : null
  const band = shape.type === 'satinColumn' || border === 'satin' || border === 'zigzag'
  const cover = shape.appliqueAttributes?.enabled && shape.appliqueAttributes.coverType !== 'eStitch'
  if (!band && !cover) {
    return border && fancyBorder(border)
      ? text(
          'styleRefusal.stamped',
          "This border's pattern is stamped along it, not turned, so it takes no style.",
        )
      : text(
          'styleRefusal.noBorder',
          'The style is how a satin or zigzag border turns its corners, and this object has none.',
        )
  }
  if (settings.shape !== 'round' || settings.radiusMm === null) return null
  return text(
    'styleRefusal.round',
    'A Round corner turns as a curve: the style is for Sharp and Bevel corners.',
  )
}

/** How a setting will sew, where that may surprise. */
export function cornersNote(shape: Shape, settings: CornerSettings): string | null {
  if (settings.shape === 'sharp') return null
  if (settings.radiusMm === null && !autoHasBand(shape)) {
    return text(
      'note.noBand',
      "Auto follows a satin or zigzag border's width, and this object has none, so its corners stay as drawn. Set a radius in mm.",
    )
  }
  const line = shape.type === 'runningPattern' || shape.type === 'feedPattern'
  if (line || !shape.directionLines?.length) return null
  return hasBandBorder(shape)
    ? text(
        'note.directionBand',
        'The stitches turn by their direction lines and keep the corners as drawn; the border takes this shape.',
      )
    : text('note.direction', 'The stitches turn by their direction lines and keep the corners as drawn.')
}

/** What the stitch engine found at the corners of a satin column. */
const COLUMN_CORNER_VERDICTS = ['corners', 'none', 'uneven', 'unpaired'] as const
export type ColumnCornerVerdict = (typeof COLUMN_CORNER_VERDICTS)[number]

const COLUMN_NOTES: Readonly<Record<ColumnCornerVerdict, string>> = {
  corners:
    'It sews its clicks as they are, so its legs lean into each corner: choose a style to turn them square.',
  none: 'It turns less than 30° at every click, so it has no corner for these to shape or turn.',
  uneven: 'Its width varies along its legs by more than 15%, so it sews its clicks as they are.',
  unpaired:
    'Its rails do not pair click for click, so its corners cannot be found: it sews its rails as they are.',
}

export const columnCornersNote = (verdict: string | null | undefined): string | null => {
  const known = COLUMN_CORNER_VERDICTS.find((one) => one === verdict)
  return known ? text(`columnNote.${known}`, COLUMN_NOTES[known]) : null
}
