// Peace signs, olive branches and hands.
import { badge, design, lineArt, section } from '../../../drawing'
import { openHand } from '../../../kits/hands'
import * as hands from './hands'
import * as signs from './signs'

/**
 * Gathers the drawings of peace signs, hands, hearts and olive branches into one section. An entry
 * made with design ties an id, a title and a comma-separated list of words to a drawing function,
 * which is handed over uncalled, so its geometry is not worked out in this list. The last two
 * entries have no drawing function: they name another entry by its id, pceThumbUp for the line art
 * and pceOpenHand for the badge. Those strings must therefore stay equal to the ids given further
 * up, and renaming either design means changing its variant as well.
 */
export const shapes = section(
  design(
    'pceHandFlower',
    'Fist holding up a flower',
    'hand, fist, flower, flower power, peace',
    hands.handFlower,
  ),
  design('pceVictory', 'Victory hand', 'victory, hand, two fingers, peace, v sign', hands.victory),
  design('pceOpenHand', 'Open hand', 'hand, open hand, palm, five fingers, high five, stop, wave', openHand),
  design('pceThumbUp', 'Thumbs up', 'thumbs up, thumb, like, approval, good, hand', hands.thumbUp),
  design(
    'pcePointing',
    'Pointing hand',
    'pointing hand, index finger, finger, this way, direction, hand',
    hands.pointing,
  ),
  design(
    'pceHandshake',
    'Handshake under a heart',
    'handshake, hands, friendship, agreement, heart, peace',
    hands.shaking,
  ),
  design(
    'pcePraying',
    'Praying hands',
    'praying hands, prayer, thank you, please, hands, faith',
    hands.praying,
  ),
  design(
    'pceHeldHeart',
    'Hands holding a heart',
    'hands, heart, care, charity, love, giving',
    hands.heldHeart,
  ),
  design(
    'pceHeartHands',
    'Hands forming a heart',
    'heart hands, hands, heart, love, gesture',
    hands.heartOfHands,
  ),
  design(
    'pceSprigDove',
    'Dove with an olive sprig',
    'dove, olive sprig, olive branch, peace, bird, flying',
    hands.sprigDove,
  ),
  design(
    'pcePeaceLeaves',
    'Peace sign ringed with leaves',
    'peace sign, leaves, nature, peace',
    signs.leafyPeace,
  ),
  design(
    'pcePeaceWreath',
    'Peace sign in an olive wreath',
    'peace sign, olive, wreath, peace',
    signs.peaceWreath,
  ),
  design(
    'pceInfinityHeart',
    'Infinity loop with a heart',
    'infinity, heart, forever, love, rope',
    signs.infinityHeart,
  ),
  design(
    'pceOliveHeart',
    'Heart of two olive branches',
    'heart, olive, branches, peace, love',
    signs.oliveHeart,
  ),
  design('pceLeafYinYang', 'Yin-yang of two leaves', 'yin yang, leaves, balance, harmony', signs.leafYinYang),
  design(
    'pceFacetPeace',
    'Peace sign in an octagon (geometric)',
    'peace sign, octagon, geometric',
    signs.facetPeace,
  ),
  design(
    'pceGeoHeart',
    'Faceted heart (geometric)',
    'heart, faceted, low poly, love, geometric',
    signs.facetHeart,
  ),
  design(
    'pceGeoOlive',
    'Olive branch (geometric)',
    'olive branch, peace, leaves, geometric',
    signs.facetOlive,
  ),
  lineArt('pceThumbUpLine', 'Thumbs up (line art)', 'pceThumbUp'),
  badge('pceOpenHandBadge', 'Open hand badge', 'pceOpenHand', { cutOut: true, scale: 0.74 }),
)
