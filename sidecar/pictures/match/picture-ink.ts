// What of a picture is artwork, and in which colours.
import type { Box } from '../../../src/shared/geometry/box'
import { hexToLab, type Lab } from '../../../src/shared/threads/colour'
import { backgroundColour } from '../../../src/shared/tracing/traced/colour-roles'
import { colourAreas } from '../colours/colour-areas'
import { NO_COLOUR } from '../colours/pixels/growing'
import { segmentedColours } from '../colours/segment-image'

export interface Ink {
  readonly width: number
  readonly height: number
  /** Which colour each pixel has; `NO_COLOUR` where there is no ink. */
  readonly labels: Uint8Array
  readonly colours: readonly Lab[]
  /** Pixels of the ink for one of the picture's, to the right and down. */
  readonly scaleX: number
  readonly scaleY: number
  /** Where in the picture it begins. */
  readonly left: number
  readonly top: number
}

export async function pictureInk(file: string, withBackground: boolean): Promise<Ink> {
  const areas = await colourAreas(file)
  const { raster, colours } = areas
  const { view } = areas.picture
  const itself = colours.map((_, i) => i)
  const page = withBackground ? null : backgroundColour(segmentedColours(areas, itself))
  const pageLabel = colours.findIndex(({ hex }) => hex === page)
  return {
    width: raster.width,
    height: raster.height,
    labels: page === null ? areas.labels : areas.labels.map((at) => (at === pageLabel ? NO_COLOUR : at)),
    colours: colours.map(({ hex }) => hexToLab(hex)),
    scaleX: raster.width / view.width,
    scaleY: raster.height / view.height,
    left: view.left,
    top: view.top,
  }
}

/** In pixels of the picture; null without any ink. */
export function inkBox({ width, height, labels, scaleX, scaleY, left, top }: Ink): Box | null {
  const [columns, rows] = [new Set<number>(), new Set<number>()]
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (labels[y * width + x] === NO_COLOUR) continue
      columns.add(x)
      rows.add(y)
    }
  }
  if (!columns.size) return null
  return {
    minX: left + Math.min(...columns) / scaleX,
    minY: top + Math.min(...rows) / scaleY,
    maxX: left + (Math.max(...columns) + 1) / scaleX,
    maxY: top + (Math.max(...rows) + 1) / scaleY,
  }
}
