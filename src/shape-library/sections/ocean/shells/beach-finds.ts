import type { Piece } from '../../../drawing'
import { uprightAuger } from './spirals'
import { happyStar } from './stars'
import { scallop, uprightCockle } from './valves'

/** What lies on a beach: each thing is turned about its middle. */
export const beachFinds = (): Piece[] => [
  scallop({ radius: 58, ribs: 7, span: 118, height: 4.4, grooves: [2, 4, 6], groove: 2.6 / 0.48 })
    .at(0, 30)
    .at(-52, -30, -18, 0.48),
  happyStar().at(0, 58).at(4, -62, 8, 0.46),
  uprightAuger().whole().at(0, 66).at(54, -40, 58, 0.4),
  uprightCockle([4, 10], 2.8 / 0.34, 0.54)
    .at(0, 60)
    .at(0, -12, 20, 0.34),
]
