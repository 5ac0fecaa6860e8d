// What bride, groom and guests wear and carry.
import { fused, k, type Piece } from '../../../drawing'
import { tiedBow } from '../../../kits/ribbons'
import { rose, roseCup } from './heads'
import { arranged, leaf, pin, stem, wrapped } from './ties'

export const bridal = (): Piece[] =>
  arranged(
    fused(
      stem(k`0 -96, 0 -56`, 5),
      leaf(0, -97, -172, 26, 8.5, { stalk: 3, stalkHalf: 2.6 }),
      leaf(0, -97, -8, 26, 8.5, { stalk: 3, stalkHalf: 2.6 }),
    ),
    wrapped(-58, -6, 6.5),
    rose(20, -72).at(0, -142),
    rose(19, -22).at(-38, -118),
    rose(19, 28).at(38, -118),
    rose(19, 78).at(-25, -76),
    rose(19, 120).at(25, -76),
    rose(19, 10).at(0, -108),
    tiedBow().at(0, -50, 0, 0.9),
  )

export const cascade = (): Piece[] =>
  arranged(
    fused(
      stem(k`0 -150, -6 -96, 2 -56, 8 -2`, 4.4),
      stem(k`-36 -150, 0 -140, 36 -150`, 4),
      leaf(-36, -150, 160, 36, 10),
      leaf(36, -150, 20, 36, 10),
      leaf(-6, -92, 158, 38, 9),
      leaf(-5, -90, 22, 42, 9),
      leaf(2, -56, 146, 28, 8),
      leaf(3, -54, 30, 28, 8),
      leaf(5.4, -28, 146, 20, 6.5),
      leaf(6.3, -24, 35, 18, 6),
    ),
    rose(19, -136).at(-35, -148),
    rose(19, -100).at(35, -148),
    rose(20, -132).at(0, -162),
    rose(19, -80).at(-19, -118),
    rose(19, -136).at(19, -118),
    rose(17, -101).at(1, -84),
    rose(13, -60).at(3, -55),
  )

export const corsage = (): Piece[] =>
  arranged(
    pin([-44, -26], [40, -106], 3.6),
    fused(
      stem(k`0 -70, 10 -26`, 4.4),
      stem(k`-14 -84, 0 -70, 14 -84`, 4),
      stem(k`0 -70, -16 -56`, 4),
      leaf(-14, -84, -145, 28, 10),
      leaf(14, -84, -35, 28, 10),
      leaf(-16, -56, 150, 24, 9),
    ),
    rose(24, -86).at(0, -72),
    tiedBow().at(10, -40, 10, 0.72),
  )

export const boutonniere = (): Piece[] =>
  arranged(
    fused(
      stem(k`0 -96, 0 -14`, 4.4),
      leaf(-1, -80, -148, 34, 10, { stalk: 3 }),
      leaf(1, -76, -30, 32, 9.5, { stalk: 3 }),
    ),
    wrapped(-94, -30, 4.6, 10),
    roseCup(0.64).at(0, -100, 4),
    pin([-26, -50], [24, -66], 3.2),
  )
