/*
 * Gathers the bouquet drawings into one exported section. A design entry gives an id, a title, a
 * comma-separated string of search words and a reference to the function that draws it. Those
 * functions come from four sibling modules, for tied bunches, vessels, wedding flowers and
 * straight-edged versions. The entries after the designs reuse a drawing by id, as line art or as
 * a badge, and so carry no search words or function. Adding a bouquet takes an import and a design
 * entry; a badge or line-art version only needs one more line naming the id.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import {
  heartTag,
  inHand,
  lavender,
  mixed,
  primrosePosy,
  roseCone,
  sunflowers,
  tulipBunch,
  wildflowers,
} from './bunches'
import { facetBowl, facetBudVase, facetCone, facetTulips } from './facets'
import { basket, budVase, hydrangeas, ikebana, masonJar, peonyBowl, tulipJug, vaseRoses } from './vessels'
import { boutonniere, bridal, cascade, corsage } from './wedding'

/**
 * Ids and function names do not always match: bqtGeoCone is drawn by facetCone and bqtGeoTulipVase
 * by facetTulips, so look up a drawing through its entry here. Four designs are sources for the
 * closing entries: bqtCorsage, which is used twice, bqtHydrangeas, bqtGeoTulipVase and
 * bqtGeoBudVase. Renaming one of these means changing the entries that name it too. The badge
 * scale is chosen per drawing, from 0.62 for the corsage to 0.8 for the slim bud vase, and only
 * the tulip vase badge asks for the shield frame.
 */
export const shapes = section(
  design(
    'bqtVaseRoses',
    'Roses in a tall vase',
    'roses, vase, flowers, arrangement, love, bouquet',
    vaseRoses,
  ),
  design('bqtTulipJug', 'Tulips in a jug', 'tulips, jug, pitcher, spring, flowers, arrangement', tulipJug),
  design(
    'bqtBudVase',
    'Single rose in a bud vase',
    'rose, bud vase, single stem, vase, love, flower',
    budVase,
  ),
  design(
    'bqtMasonJar',
    'Daisies in a mason jar',
    'daisies, mason jar, jar, rustic, flowers, arrangement',
    masonJar,
  ),
  design(
    'bqtRoseCone',
    'Hand-tied roses in a paper cone',
    'roses, bouquet, hand-tied, paper cone, bow, gift, love',
    roseCone,
  ),
  design(
    'bqtMixed',
    'Mixed bouquet (lily, roses, daisy)',
    'mixed bouquet, lily, roses, daisy, bouquet, flowers',
    mixed,
  ),
  design(
    'bqtTulipBunch',
    'Tulip bunch, tied',
    'tulips, tulip bunch, bouquet, spring, tied, flowers',
    tulipBunch,
  ),
  design(
    'bqtPeonyBowl',
    'Peonies in a bowl',
    'peonies, bowl, arrangement, centrepiece, flowers, peony',
    peonyBowl,
  ),
  design(
    'bqtSunflowers',
    'Sunflower bunch, tied',
    'sunflowers, sunflower bunch, bouquet, summer, tied, flowers',
    sunflowers,
  ),
  design(
    'bqtWildflowers',
    'Wildflower bunch (poppies, cornflowers, wheat)',
    'wildflowers, poppies, cornflowers, wheat, bouquet, meadow, country',
    wildflowers,
  ),
  design(
    'bqtPrimrosePosy',
    'Primrose posy',
    'posy, primroses, small bouquet, spring, flowers, nosegay',
    primrosePosy,
  ),
  design(
    'bqtBridal',
    'Round bridal bouquet',
    'bridal bouquet, wedding, roses, bride, bouquet, round',
    bridal,
  ),
  design(
    'bqtCascade',
    'Cascade wedding bouquet',
    'cascade bouquet, wedding, bridal, roses, trailing, teardrop',
    cascade,
  ),
  design('bqtCorsage', 'Rose corsage with a pin', 'corsage, rose, wedding, prom, pin, flower', corsage),
  design(
    'bqtBoutonniere',
    'Rosebud boutonniere',
    'boutonniere, buttonhole, rosebud, wedding, groom, flower',
    boutonniere,
  ),
  design(
    'bqtIkebana',
    'Ikebana in a low dish',
    'ikebana, japanese, arrangement, branch, blossom, zen',
    ikebana,
  ),
  design('bqtBasket', 'Basket of flowers', 'basket, flowers, roses, daisies, gift, arrangement', basket),
  design('bqtLavender', 'Lavender bunch, tied', 'lavender, bunch, tied, herbs, provence, flowers', lavender),
  design(
    'bqtHydrangeas',
    'Hydrangeas in a pail',
    'hydrangeas, pail, bucket, mophead, flowers, arrangement',
    hydrangeas,
  ),
  design('bqtInHand', 'Bouquet held in a hand', 'bouquet, hand, holding, gift, roses, thank you', inHand),
  design(
    'bqtHeartTag',
    'Bouquet with a heart tag',
    'bouquet, heart tag, gift, love, valentine, roses',
    heartTag,
  ),
  design(
    'bqtGeoCone',
    'Faceted roses in a cone',
    'roses, bouquet, cone, geometric, low poly, gift',
    facetCone,
  ),
  design(
    'bqtGeoTulipVase',
    'Faceted vase of tulips',
    'tulips, vase, geometric, low poly, spring, flowers',
    facetTulips,
  ),
  design(
    'bqtGeoBudVase',
    'Faceted rose in a bud vase',
    'rose, bud vase, single stem, geometric, low poly, love',
    facetBudVase,
  ),
  design(
    'bqtGeoBowl',
    'Faceted bowl of roses',
    'roses, bowl, centrepiece, geometric, low poly, flowers',
    facetBowl,
  ),
  lineArt('bqtCorsageLine', 'Rose corsage (line art)', 'bqtCorsage'),
  badge('bqtCorsageBadge', 'Rose corsage badge', 'bqtCorsage', { scale: 0.62 }),
  badge('bqtHydrangeasBadge', 'Hydrangea pail badge', 'bqtHydrangeas', { scale: 0.7 }),
  badge('bqtGeoTulipVaseBadge', 'Faceted tulip vase badge', 'bqtGeoTulipVase', {
    frame: 'shield',
    scale: 0.74,
  }),
  badge('bqtGeoBudVaseBadge', 'Faceted bud vase badge', 'bqtGeoBudVase', { scale: 0.8 }),
)
