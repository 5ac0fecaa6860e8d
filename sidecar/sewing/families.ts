// Every sew type and the function that sews it. A new type is a file with that function and its line here.
import type { RegionSewType } from '../../src/shared/document/sew-types'
import { EngineError } from '../protocol/engine-error'
import type { RegionFamily } from './body'
import { sewFill } from './rows/fill'
import { sewSatinRegion } from './rows/satin-region'

const notBuiltYet: RegionFamily = ({ settings }) => {
  throw new EngineError(`The sew type "${settings.sewType}" isn't built yet.`)
}

export const regionFamilies: Record<Exclude<RegionSewType, 'notSewn'>, RegionFamily> = {
  satin: sewSatinRegion,
  fill: sewFill,
  programmableFill: notBuiltYet,
  piping: notBuiltYet,
  motifFill: notBuiltYet,
  crossStitch: notBuiltYet,
  concentricCircle: notBuiltYet,
  radial: notBuiltYet,
  spiral: notBuiltYet,
  stippling: notBuiltYet,
  netFill: notBuiltYet,
  zigzagNet: notBuiltYet,
  gradientFill: notBuiltYet,
  waveFill: notBuiltYet,
  herringbone: notBuiltYet,
  corduroy: notBuiltYet,
  longShort: notBuiltYet,
  basketWeave: notBuiltYet,
  chainFill: notBuiltYet,
  stemFill: notBuiltYet,
  eStitchFill: notBuiltYet,
  honeycomb: notBuiltYet,
  fishScale: notBuiltYet,
  pebble: notBuiltYet,
  brickwork: notBuiltYet,
}
