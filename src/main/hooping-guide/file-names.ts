import { measureText, type PdfFont, truncateToWidth } from '../../shared/pdf/pdf-text'

/**
 * The names of a part's files in a width. Where they don't fit, the beginning of the name is cut: its end tells one file of the
 * set from another.
 */
export function fileNamesText(files: readonly string[], size: number, width: number, font?: PdfFont): string {
  if (!files.length) return '—'
  const whole = files.join(' / ')
  if (measureText(whole, size, font) <= width) return whole
  const [first, ...others] = files
  const [, base, ending] = /^(.*)(-\d+\.\w+)$/.exec(first) ?? ['', first, '']
  const rest = [ending, ...others.map((file) => file.slice(file.lastIndexOf('.')))].join(' / ')
  const room = width - measureText(rest, size, font)
  return truncateToWidth(truncateToWidth(base, size, Math.max(0, room), font) + rest, size, width, font)
}
