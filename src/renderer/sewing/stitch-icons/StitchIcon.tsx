import { BORDER, COVER, FILL, FILL_PATTERN, type Glyph, LINE, MOTIF, TACKDOWN, UNDER_SEW } from './glyphs'

export const GLYPHS = {
  fill: FILL,
  line: LINE,
  /** A border of a line type looks like that line. */
  border: { ...LINE, ...BORDER },
  fillPattern: FILL_PATTERN,
  motif: MOTIF,
  underSew: UNDER_SEW,
  tackdown: TACKDOWN,
  cover: COVER,
} as const

/** The families of pictures: one id can mean another stitch in each. */
export type StitchIconFamily = keyof typeof GLYPHS

const glyphOf = (family: StitchIconFamily, id: string): Glyph | undefined =>
  (GLYPHS[family] as Readonly<Record<string, Glyph>>)[id]

interface StitchIconProps {
  family: StitchIconFamily
  id: string
  /** In pixels; the height is two thirds of it. */
  width?: number
}

/** The small picture beside the name of a stitch; nothing for an id that its family doesn't know. */
export function StitchIcon({ family, id, width = 24 }: StitchIconProps) {
  const glyph = glyphOf(family, id)
  if (!glyph) return null
  return (
    <svg
      className="stitch-icon"
      data-stitch-icon={`${family}:${id}`}
      width={width}
      height={(width * 2) / 3}
      viewBox="0 0 24 16"
      fill="none"
      stroke="currentColor"
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden="true"
      focusable="false"
      style={{ flex: 'none' }}
    >
      {glyph.map((stroke, i) => {
        const {
          d,
          width = 1.2,
          opacity,
          dash,
          flat,
          filled,
        } = typeof stroke === 'string' ? { d: stroke } : stroke
        return (
          <path
            // biome-ignore lint/suspicious/noArrayIndexKey: the strokes of a picture never change
            key={i}
            d={d}
            strokeWidth={filled ? 0 : width}
            opacity={opacity}
            strokeDasharray={dash}
            strokeLinecap={flat && 'butt'}
            fill={filled && 'currentColor'}
          />
        )
      })}
    </svg>
  )
}
