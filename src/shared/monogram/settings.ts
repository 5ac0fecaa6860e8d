// What the user chooses about a monogram. Placed monograms keep it in the design, saved ones in the window's own storage.
import { isRecord } from '../document/is-record'
import { isFrameShape } from './frames/frame-shapes'
import { MONOGRAM_SIZES, type MonogramSize } from './sizes'
import {
  type FontRef,
  FRAME_STYLES,
  type FrameStyle,
  MONOGRAM_COLOURS,
  type MonogramColour,
} from './template'
import { DEFAULT_MONOGRAM_TEMPLATE, monogramTemplate } from './templates'

export interface MonogramSettings {
  readonly templateId: string
  /** As typed; the layout says how many of the letters are sewn. */
  readonly initials: string
  readonly name: string
  /** Null, here and below, leaves the choice to the template. */
  readonly letterFont: FontRef | null
  readonly nameFont: FontRef | null
  readonly frameShape: ReturnType<typeof frameShapeOf>
  readonly frameStyle: FrameStyle | null
  readonly size: MonogramSize
  /** Counts for a custom size only. */
  readonly widthMm: number
  readonly colors: Readonly<Partial<Record<MonogramColour, string>>>
}

export function defaultMonogramSettings(templateId = DEFAULT_MONOGRAM_TEMPLATE): MonogramSettings {
  const { id, sample } = monogramTemplate(templateId)
  return {
    templateId: id,
    initials: sample.initials,
    name: sample.name ?? '',
    letterFont: null,
    nameFont: null,
    frameShape: null,
    frameStyle: null,
    size: '5x7',
    widthMm: 114,
    colors: {},
  }
}

/** Valid settings of whatever a design, an older version or the window's storage holds. */
export function cleanMonogramSettings(raw: unknown): MonogramSettings {
  const stored = isRecord(raw) ? raw : {}
  const { templateId, initials, name, widthMm } = stored
  const defaults = defaultMonogramSettings(typeof templateId === 'string' ? templateId : undefined)
  return {
    templateId: defaults.templateId,
    initials: typeof initials === 'string' ? initials : defaults.initials,
    name: typeof name === 'string' ? name : defaults.name,
    letterFont: fontOf(stored.letterFont),
    nameFont: fontOf(stored.nameFont),
    frameShape: frameShapeOf(stored.frameShape),
    frameStyle: oneOf(FRAME_STYLES, stored.frameStyle) ?? null,
    size: oneOf(MONOGRAM_SIZES, stored.size) ?? defaults.size,
    widthMm: Number.isFinite(widthMm) ? (widthMm as number) : defaults.widthMm,
    colors: coloursOf(stored.colors),
  }
}

const oneOf = <T>(values: readonly T[], raw: unknown): T | undefined => values.find((value) => value === raw)

const frameShapeOf = (raw: unknown) => (raw === 'none' || isFrameShape(raw) ? raw : null)

function fontOf(raw: unknown): FontRef | null {
  if (!isRecord(raw)) return null
  const { family, path, faceIndex } = raw
  if (typeof family !== 'string' || typeof path !== 'string') return null
  return { family, path, faceIndex: typeof faceIndex === 'number' ? faceIndex : 0 }
}

function coloursOf(raw: unknown): MonogramSettings['colors'] {
  const colours = isRecord(raw) ? raw : {}
  return Object.fromEntries(
    MONOGRAM_COLOURS.flatMap((part) => {
      const colour = colours[part]
      return typeof colour === 'string' && /^#[0-9a-f]{6}$/i.test(colour) ? [[part, colour]] : []
    }),
  )
}
