// Every sew type and the function that sews it. A new type is a file with that function and its line here.
import type { BorderSewType } from '../../src/shared/document/border-attributes'
import {
  LINE_SEW_TYPES,
  type LineSewType,
  type RegionSewType,
  type SewType,
} from '../../src/shared/document/sew-types'
import { EngineError } from '../protocol/engine-error'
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
import { sewFill, sewGradientFill } from './rows/fill'
import { sewSatinRegion } from './rows/satin-region'

export interface RegionType {
  sew: RegionFamily
  /** Holes stay free; without this the type sews across them. */
  leavesHoles?: true
}

export const notBuiltYet = () => {
  throw new EngineError("This sew type isn't built yet.")
}

export const regionTypes: Record<Exclude<RegionSewType, 'notSewn'>, RegionType> = {
  satin: { sew: sewSatinRegion, leavesHoles: true },
  fill: { sew: sewFill, leavesHoles: true },
  programmableFill: { sew: notBuiltYet },
  piping: { sew: notBuiltYet },
  motifFill: { sew: notBuiltYet },
  crossStitch: { sew: notBuiltYet },
  concentricCircle: { sew: notBuiltYet },
  radial: { sew: notBuiltYet },
  spiral: { sew: notBuiltYet },
  stippling: { sew: notBuiltYet },
  netFill: { sew: notBuiltYet },
  zigzagNet: { sew: notBuiltYet },
  gradientFill: { sew: sewGradientFill, leavesHoles: true },
  waveFill: { sew: notBuiltYet, leavesHoles: true },
  herringbone: { sew: notBuiltYet, leavesHoles: true },
  corduroy: { sew: notBuiltYet, leavesHoles: true },
  longShort: { sew: notBuiltYet, leavesHoles: true },
  basketWeave: { sew: notBuiltYet, leavesHoles: true },
  chainFill: { sew: notBuiltYet, leavesHoles: true },
  stemFill: { sew: notBuiltYet, leavesHoles: true },
  eStitchFill: { sew: notBuiltYet, leavesHoles: true },
  honeycomb: { sew: notBuiltYet, leavesHoles: true },
  fishScale: { sew: notBuiltYet, leavesHoles: true },
  pebble: { sew: notBuiltYet, leavesHoles: true },
  brickwork: { sew: notBuiltYet, leavesHoles: true },
}

export const holesStayFree = (type: SewType): boolean =>
  type in regionTypes && regionTypes[type as keyof typeof regionTypes].leavesHoles === true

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
