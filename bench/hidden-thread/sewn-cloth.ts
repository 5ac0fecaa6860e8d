// Which stitch lies on top at each place of the cloth, when each is sewn over all that came before it.
import type { Viewport } from '../../src/shared/thread-look/relief'

export const BARE = -1

/** `radius` is half the width of the thread, in document units. `beneath` takes what lay there before the stitch on top. */
export function sewnCloth(
  lines: Float64Array,
  viewport: Viewport,
  radius: number,
  beneath?: Int32Array,
): Int32Array {
  const { left, top, scale, width, height } = viewport
  const onTop = new Int32Array(width * height).fill(BARE)
  beneath?.fill(BARE)
  const reach = radius * scale
  for (let stitch = 0; stitch < lines.length / 4; stitch++) {
    const x = (lines[stitch * 4] - left) * scale
    const y = (lines[stitch * 4 + 1] - top) * scale
    const dx = (lines[stitch * 4 + 2] - left) * scale - x
    const dy = (lines[stitch * 4 + 3] - top) * scale - y
    const squared = dx * dx + dy * dy
    if (squared === 0) continue
    // The stitch is as wide on a row as its slope makes it, and its round ends reach no further than their radius.
    const wide = dy === 0 ? Infinity : reach * Math.sqrt(1 + (dx / dy) ** 2)
    const lastRow = Math.floor(Math.max(y, y + dy) + reach)
    for (let row = Math.ceil(Math.min(y, y + dy) - reach - 0.5); row <= lastRow; row++) {
      const away = row + 0.5 - y
      const middle = dy === 0 ? x : x + (away / dy) * dx
      const from = Math.max(Math.min(x, x + dx) - reach, middle - wide)
      const to = Math.min(Math.max(x, x + dx) + reach, middle + wide, width - 0.5)
      for (let column = Math.max(0, Math.ceil(from - 0.5)); column + 0.5 <= to; column++) {
        const aside = column + 0.5 - x
        const share = Math.min(1, Math.max(0, (aside * dx + away * dy) / squared))
        const outX = aside - share * dx
        const outY = away - share * dy
        if (outX * outX + outY * outY > reach * reach) continue
        const place = row * width + column
        if (beneath) beneath[place] = onTop[place]
        onTop[place] = stitch
      }
    }
  }
  return onTop
}
