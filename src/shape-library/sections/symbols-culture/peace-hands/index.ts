// Peace signs, olive branches and hands.
import { design, section } from '../../../drawing'
import * as signs from './signs'

export const shapes = section(
  design(
    'pceHandFlower',
    'Fist holding up a flower',
    'hand, fist, flower, flower power, peace',
    signs.handFlower,
  ),
  design('pceVictory', 'Victory hand', 'victory, hand, two fingers, peace, v sign', signs.victory),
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
)
