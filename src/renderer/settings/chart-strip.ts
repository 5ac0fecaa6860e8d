/*
 * Turns a chart's colours into a CSS gradient with hard edges.
 */
import type { ThreadChartId } from '../../shared/threads/chart'
import { threadFamilies } from '../../shared/threads/families'

const MOST_BANDS = 64

/** The colours of a chart as a background: bands of equal width, the greys last. */
export function chartStripBackground(chartId: ThreadChartId): string {
  const families = threadFamilies(chartId)
  const isNeutral = ({ id }: { id: string }) => id === 'neutrals'
  const colours = [...families.filter((family) => !isNeutral(family)), ...families.filter(isNeutral)].flatMap(
    ({ swatches }) => swatches.map(({ hex }) => hex),
  )
  // Larger charts are sampled evenly: with 1000 colours and 64 bands, band 1 takes colour 15 and
  // band 63 colour 984. Up to 64, each colour has its band. An empty chart returns early, before
  // anything is divided by zero.
  const count = Math.min(MOST_BANDS, colours.length)
  if (!count) return 'var(--color-surface-2)'
  const edge = (band: number) => `${((band * 100) / count).toFixed(2)}%`
  const bands = Array.from({ length: count }, (_, band) => {
    const colour = colours[Math.floor((band * colours.length) / count)]
    return `${colour} ${edge(band)} ${edge(band + 1)}`
  })
  return `linear-gradient(to right, ${bands.join(', ')})`
}
