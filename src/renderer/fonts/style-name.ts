// Fonts name their styles in English: "Bold Italic". The usual names are told in the window's language.
import type { Translate } from '../localisation'

const WEIGHTS: Readonly<Record<string, string>> = {
  thin: 'thin',
  hairline: 'thin',
  extralight: 'extraLight',
  ultralight: 'extraLight',
  light: 'light',
  regular: 'regular',
  plain: 'plain',
  normal: 'regular',
  medium: 'medium',
  semibold: 'semiBold',
  demibold: 'semiBold',
  bold: 'bold',
  extrabold: 'extraBold',
  ultrabold: 'extraBold',
  black: 'black',
  heavy: 'heavy',
}

/** A name that isn't among them stays as the font has it. */
export function styleName(style: string, t: Translate): string {
  const [, weight, slant] = /^(.*?)\s*(italic|oblique)?$/i.exec(style.trim())!
  if (slant && !weight) return t('fonts.styles.italic')
  const known = WEIGHTS[weight.toLowerCase().replaceAll(/[\s-]/g, '')]
  if (!known) return style
  const name = t(`fonts.styles.${known}`)
  return slant ? t('fonts.styles.weightItalic', { weight: name }) : name
}
