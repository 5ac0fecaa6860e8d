// How the user wants a colour of a picture to be sewn.
import type { SewType } from '../../document/settings/sew-types'
import type { TraceRole } from './traced-picture'

interface StyleRow {
  /** As what the colour is traced. */
  readonly role: TraceRole
  /** In place of the sew type that suits each object. */
  readonly sewType?: SewType
}

const STYLES = {
  fill: { role: 'fill' },
  satin: { role: 'fill', sewType: 'satin' },
  outline: { role: 'outline' },
  zigzag: { role: 'outline', sewType: 'zigzag' },
  ignore: { role: 'ignore' },
} as const satisfies Record<string, StyleRow>

export type ColorStyle = keyof typeof STYLES

/** By the colour's hex. A colour without one is filled. */
export type ColorStyles = Readonly<Record<string, ColorStyle>>

export const COLOR_STYLES = Object.keys(STYLES) as ColorStyle[]

export const styleRole = (style: ColorStyle = 'fill'): TraceRole => STYLES[style].role

export const styleSewType = (style: ColorStyle = 'fill'): SewType | undefined =>
  (STYLES[style] as StyleRow).sewType
