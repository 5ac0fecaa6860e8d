import { setImmediate as nextTurn } from 'node:timers/promises'
import { type DesignDocument, emptyDocument } from '../../shared/document/design-document'
import type { HoopSize } from '../../shared/document/hoop-size'
import { defaultThreadChartSettings } from '../../shared/document/settings/thread-chart-settings'
import { smallestHoopFor } from '../../shared/frames/usual-hoops'
import { type Box, boxHeight, boxWidth } from '../../shared/geometry/box'
import { hoopBox } from '../../shared/multi-hoop/design-frame'
import { digitizeTracedImage } from '../../shared/tracing/digitize-traced-image'
import { FILL_SEWING } from '../../shared/tracing/regions/suggested-sewing'
import { TRAP_OVERLAP_MM } from '../../shared/tracing/traced/trapping'
import { CommandBus } from '../document/command-bus'
import { callSidecar } from '../engine'
import { newDesignChartId } from '../files/new-design'
import { log } from '../log'
import { letterColumns, letterColumnsEnabled } from '../pictures/letter-columns'
import { finishArtwork, orderArtwork } from '../sew-path/finish-artwork'
import type { Artwork } from './artwork'

/** What is sewn may be so much longer than its artwork. */
const SEWN_BEYOND_MM = TRAP_OVERLAP_MM + 2 * FILL_SEWING.pullCompensation

/** Makes a design of its own, in no tab, of the artwork. Without objects when none of it can be sewn. */
export async function digitizeArtwork(
  { shapes, box, sourceImage }: Artwork,
  finishedMm: number,
): Promise<DesignDocument> {
  const { hoopSize, artworkMm } = sizeInHoop(box, finishedMm)
  const bus = new CommandBus()
  bus.loadDocument({
    ...emptyDocument(),
    hoopSize,
    threadChart: { ...defaultThreadChartSettings(), chartId: newDesignChartId() },
  })
  const stamp = Date.now()
  let number = 0
  const { compactInserts } = await digitizeTracedImage(
    {
      shapes,
      colorStyles: {},
      placement: {
        sizeBox: box,
        targetWidthMm: artworkMm,
        targetHeightMm: artworkMm,
        typedSide: boxWidth(box) >= boxHeight(box) ? 'width' : 'height',
        frame: hoopBox(bus.getState()),
      },
      letterColumns: letterColumnsEnabled(),
      threadChart: bus.getState().threadChart,
    },
    {
      dispatch: async (command) => bus.dispatch(command),
      regionToSatinColumn: (points) => callSidecar('regionToSatinColumn', { points }),
      regionToLetterColumns: letterColumns,
      nextShapeId: () => `batch-${stamp}-${number++}`,
      nextTurn,
      onError: (message, error) => log.warn(`[batch] ${message}:`, error),
    },
  )
  try {
    await orderArtwork(bus, compactInserts)
    await finishArtwork(bus)
  } catch (error) {
    log.warn('[batch] Sewing-order optimization failed (keeping trace order):', error)
  }
  if (sourceImage) bus.dispatch({ type: 'SetSourceImage', payload: { imageData: sourceImage } })
  return bus.getState()
}

/** The hoop for an artwork, and its longer side: a little shorter where a design of 100 mm has to fit into a hoop of 100 mm. */
export function sizeInHoop(box: Box, finishedMm: number): { hoopSize: HoopSize; artworkMm: number } {
  const scale = finishedMm / Math.max(boxWidth(box), boxHeight(box))
  const [width, height] = [boxWidth(box) * scale, boxHeight(box) * scale]
  const hoopSize = hoopFor(width, height)
  const room = Math.min(hoopSize.width - width, hoopSize.height - height)
  return { hoopSize, artworkMm: finishedMm - Math.max(0, SEWN_BEYOND_MM - room) }
}

/** Without a hoop that is large enough, one of the design's own size. */
export const hoopFor = (widthMm: number, heightMm: number): HoopSize =>
  smallestHoopFor(widthMm, heightMm) ?? { width: Math.ceil(widthMm), height: Math.ceil(heightMm) }
