// The function that sews each type of the table of sew types. A new type is a file with that function and its line here.
import {
  type BorderSewType,
  LINE_SEW_TYPES,
  type LineSewType,
  type RegionSewType,
  type SewType,
} from '../../src/shared/document/settings/sew-types'
import type { LineFamily, RegionFamily } from './body'
import {
  sewBlanket,
  sewBraid,
  sewChevron,
  sewLadder,
  sewRopelock,
  sewScallop,
  sewSimOverlock,
} from './borders/fancy-bands'
import { sewPearl } from './borders/pearl'
import { sewZigzagBorder } from './borders/zigzag'
import { sewBandBorder, sewSteil } from './columns/sew-band'
import { sewCutting, sewRunning, sewTriple } from './lines/running'
import { sewChain, sewSideStrokes, sewStem } from './lines/stamped'
import { sewCandlewicking, sewMotifLine } from './lines/threaded'
import { sewZigzag } from './lines/zigzag'
import { sewCrossStitch } from './patterns/cross-stitch'
import {
  sewBrickwork,
  sewChainFill,
  sewEStitchFill,
  sewFishScale,
  sewHoneycomb,
  sewNetFill,
  sewZigzagNet,
} from './patterns/lattices'
import { sewMotifFill } from './patterns/motif-fill'
import { sewPebbles } from './patterns/pebble'
import { sewPiping } from './patterns/piping'
import { sewProgrammableFill } from './patterns/programmable-fill'
import { sewRadial } from './patterns/radial'
import { sewConcentric, sewSpiral } from './patterns/round-fills'
import { sewStemFill } from './patterns/stem-fill'
import { sewStippling } from './patterns/stippling'
import { sewCorduroy, sewLongShort, sewWaves } from './patterns/textured-rows'
import { sewBasketWeave, sewHerringbone } from './patterns/woven'
import { sewFill, sewGradientFill } from './rows/fill'
import { sewSatinRegion } from './rows/satin-region'

export const regionTypes: Record<Exclude<RegionSewType, 'notSewn'>, RegionFamily> = {
  satin: sewSatinRegion,
  fill: sewFill,
  programmableFill: sewProgrammableFill,
  piping: sewPiping,
  motifFill: sewMotifFill,
  crossStitch: sewCrossStitch,
  concentricCircle: sewConcentric,
  radial: sewRadial,
  spiral: sewSpiral,
  stippling: sewStippling,
  netFill: sewNetFill,
  zigzagNet: sewZigzagNet,
  gradientFill: sewGradientFill,
  waveFill: sewWaves,
  herringbone: sewHerringbone,
  corduroy: sewCorduroy,
  longShort: sewLongShort,
  basketWeave: sewBasketWeave,
  chainFill: sewChainFill,
  stemFill: sewStemFill,
  eStitchFill: sewEStitchFill,
  honeycomb: sewHoneycomb,
  fishScale: sewFishScale,
  pebble: sewPebbles,
  brickwork: sewBrickwork,
}

/** Lines sew along a path; a block with one of these types is sewn along its contours. */
export const lineFamilies: Record<LineSewType, LineFamily> = {
  running: sewRunning,
  triple: sewTriple,
  zigzag: sewZigzag,
  motifLine: sewMotifLine,
  stem: sewStem,
  candlewicking: sewCandlewicking,
  evStitch: sewSideStrokes,
  chain: sewChain,
  cutting: sewCutting,
  steil: sewSteil,
}

export const isLineType = (type: SewType): type is LineSewType =>
  (LINE_SEW_TYPES as readonly SewType[]).includes(type)

/** The thread stands on the contour when a border begins; the caller brings it back there at the end. */
export const borderFamilies: Record<BorderSewType, LineFamily> = {
  running: sewRunning,
  triple: sewTriple,
  zigzag: sewZigzagBorder,
  satin: sewBandBorder,
  motifLine: sewMotifLine,
  stem: sewStem,
  candlewicking: sewCandlewicking,
  evStitch: sewSideStrokes,
  chain: sewChain,
  cutting: sewCutting,
  ropelock: sewRopelock,
  simOverlock: sewSimOverlock,
  blanket: sewBlanket,
  chevron: sewChevron,
  pearl: sewPearl,
  ladder: sewLadder,
  scallop: sewScallop,
  braid: sewBraid,
}
