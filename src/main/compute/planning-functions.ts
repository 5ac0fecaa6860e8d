// These may take seconds.
import { shownThread } from '../../shared/connectors/shown-thread'
import { planBranches } from '../../shared/sew-path/auto-branch'
import { coloursOrder, gatheredColours } from '../../shared/sew-path/colours-together'
import { ledLetters } from '../../shared/sew-path/led-letters'
import { planSmartPath } from '../../shared/sew-path/smart-path'
import { nearestOrder } from '../../shared/sewing-order/nearest-order'
import { sewingOrder, sewingOrdersToCompare } from '../../shared/sewing-order/optimize'
import { drawnArtwork } from '../../shared/tracing/drawings/drawn-regions'
import { buildHoopingGuide } from '../hooping-guide/guide'

export const planningFunctions = {
  buildHoopingGuide,
  coloursOrder,
  drawnArtwork,
  gatheredColours,
  ledLetters,
  nearestOrder,
  planBranches,
  planSmartPath,
  sewingOrder,
  sewingOrdersToCompare,
  shownThread,
}
