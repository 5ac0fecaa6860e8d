// Traced paths as an SVG file at their finished size.
import { type Box, boxHeight, boxWidth } from '../../shared/geometry/box'
import type { TracedRegion } from '../../shared/tracing/traced/traced-picture'
import type { FinishedSize } from './finished-size'
import { ringPathData, short, tracedCurves } from './traced-curves'

interface TraceSvgOptions extends FinishedSize {
  /** The part of the picture that is shown, in pixels: the file's own units. */
  readonly box: Box
  readonly title?: string
}

export function buildTraceSvg(paths: readonly TracedRegion[], options: TraceSvgOptions): string {
  const { box, targetWidthMm, targetHeightMm, title } = options
  const size = [
    targetWidthMm > 0 && `width="${short(targetWidthMm)}mm"`,
    targetHeightMm > 0 && `height="${short(targetHeightMm)}mm"`,
  ].filter(Boolean)
  const viewBox = [box.minX, box.minY, boxWidth(box), boxHeight(box)].map((length) => short(length)).join(' ')
  return [
    '<?xml version="1.0" encoding="UTF-8"?>',
    `<svg xmlns="http://www.w3.org/2000/svg" version="1.1" ${size.join(' ')} viewBox="${viewBox}">`,
    ...(title ? [`  <title>${escaped(title)}</title>`] : []),
    '  <desc>Traced with Quendle Studio</desc>',
    ...paths.flatMap(pathElement),
    '</svg>',
  ].join('\n')
}

function pathElement(path: TracedRegion): string[] {
  const data = tracedCurves(path).map((ring) => ringPathData(ring))
  if (!data.length) return []
  const style =
    path.role === 'outline'
      ? `fill="none" stroke="${path.hex}" stroke-width="1"`
      : `fill="${path.hex}" fill-rule="evenodd"`
  return [`  <path ${style} d="${data.join(' ')}" />`]
}

const ESCAPES: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' }
const escaped = (text: string) => text.replace(/[&<>]/g, (sign) => ESCAPES[sign])

export const pictureFileName = (imagePath: string): string => imagePath.split(/[\\/]/).at(-1) ?? imagePath

/** "rose.PNG" becomes "rose". */
export const pictureTitle = (imagePath: string): string => pictureFileName(imagePath).replace(/\.[^.]+$/, '')
