import { measureText, type PdfFont, truncateToWidth } from '../../shared/pdf/pdf-text'

/**
 * The names of a part's files in a width. Where they don't fit, the beginning of the name is cut: its end tells one file of the
 * set from another. Many formats leave at least half of the width to the name.
 */
export function fileNamesText(files: readonly string[], size: number, width: number, font?: PdfFont): string {
  if (!files.length) return '—'
  const whole = files.join(' / ')
  if (measureText(whole, size, font) <= width) return whole
  const [first, ...others] = files
  const [, base, ending] = /^(.*)(-\d+\.\w+)$/.exec(first) ?? ['', first, '']
  const endings = [ending, ...others.map((file) => file.slice(file.lastIndexOf('.')))]
  const least = Math.min(width / 2, measureText(base, size, font))
  for (let count = endings.length; ; count--) {
    const rest = [...endings.slice(0, count), ...(count < endings.length ? ['…'] : [])].join(' / ')
    const room = width - measureText(rest, size, font)
    if (room < least && count > 1) continue
    return truncateToWidth(truncateToWidth(base, size, Math.max(0, room), font) + rest, size, width, font)
  }
}
