/*
 * Gathers the parents' day drawings into one exported section. Each `design` entry joins an id, a
 * title, a string of search words and a drawing function from one of the neighbouring modules. The
 * functions are handed over without being called here, so listing a shape does not itself run its
 * drawing code. The closing `lineArt` and `badge` entries bring no drawing function; they name the
 * id of a design further up and so depend on its spelling.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as flowers from './flowers'
import * as gentlemen from './gentlemen'
import * as geometric from './geometric'
import * as keepsakes from './keepsakes'
import * as pastimes from './pastimes'

/**
 * An id is the link between entries, so renaming one means searching this list for other uses. For
 * example, `pdyMoustache` is the id of a design and also the third argument of
 * `pdyMoustacheBadge`, while `pdyMugMoustache` and `pdyHandbag` are named again by their line art.
 * The drawing functions are passed as references: adding brackets after one would hand over its
 * finished pieces instead. A new plain shape needs an id that is not yet taken here, and a variant
 * should name an id that this list defines.
 */
export const shapes = section(
  design(
    'pdyCarnation',
    'Carnation and bud',
    "carnation, mother's day, flower, bud, stem",
    flowers.carnation,
  ),
  design(
    'pdyTulipBunch',
    'Tulips tied with a heart tag',
    "tulips, bunch, heart tag, mother's day, bouquet",
    flowers.tulipBunch,
  ),
  design(
    'pdyTeacupFlowers',
    'Teacup of flowers',
    "teacup, saucer, flowers, posy, mother's day",
    flowers.teacupFlowers,
  ),
  design(
    'pdyHeartLocket',
    'Heart locket',
    "locket, heart, necklace, keepsake, mother's day",
    keepsakes.heartLocket,
  ),
  design(
    'pdyPearlNecklace',
    'Pearl necklace',
    "pearls, necklace, jewellery, drop pearl, mother's day",
    keepsakes.pearlNecklace,
  ),
  design('pdyHandbag', 'Handbag', "handbag, purse, bag, clasp, mother's day", keepsakes.handbag),
  design(
    'pdyCrownHeart',
    'Crown with a heart jewel',
    "crown, heart, queen, jewels, mother's day",
    keepsakes.crownHeart,
  ),
  design(
    'pdyHenChicks',
    'Hen with her chicks',
    "hen, chicks, mother hen, family, mother's day",
    keepsakes.henChicks,
  ),
  design(
    'pdyNecktie',
    'Striped necktie and collar',
    "necktie, tie, collar, stripes, father's day",
    gentlemen.necktie,
  ),
  design(
    'pdyBowTie',
    'Polka-dot bow tie',
    "bow tie, polka dots, formal, dapper, father's day",
    gentlemen.bowTie,
  ),
  design(
    'pdyMoustache',
    'Waxed moustache',
    "moustache, mustache, waxed, gentleman, father's day",
    gentlemen.moustache,
  ),
  design(
    'pdyMugMoustache',
    'Mug with a moustache',
    "mug, moustache, coffee, steam, father's day",
    gentlemen.mugMoustache,
  ),
  design(
    'pdyToolboxHeart',
    'Toolbox with a heart',
    "toolbox, tools, heart, diy, father's day",
    pastimes.toolboxHeart,
  ),
  design(
    'pdyHammerSpanner',
    'Hammer and spanner crossed',
    "hammer, spanner, wrench, tools, father's day",
    pastimes.hammerSpanner,
  ),
  design(
    'pdyFishingRod',
    'Fishing rod with a fish on the line',
    "fishing rod, fish, angling, reel, father's day",
    pastimes.fishingRod,
  ),
  design(
    'pdyBarbecue',
    'Kettle barbecue',
    "barbecue, bbq, grill, kettle grill, father's day",
    pastimes.barbecue,
  ),
  design(
    'pdyGolfBag',
    'Golf bag with clubs',
    "golf bag, golf clubs, golf, driver, father's day",
    pastimes.golfBag,
  ),
  design('pdyTrophy', 'Two-handled trophy cup', "trophy, cup, award, winner, father's day", pastimes.trophy),
  design(
    'pdyGlassesMoustache',
    'Glasses and moustache',
    "glasses, spectacles, moustache, dad, father's day",
    gentlemen.glassesMoustache,
  ),
  design('pdyGeoTie', 'Faceted necktie', "necktie, tie, faceted, geometric, father's day", geometric.geoTie),
  design('pdyGeoGem', 'Faceted heart gem', "heart, gem, jewel, faceted, mother's day", geometric.geoGem),
  design('pdyGeoCrown', 'Faceted crown', 'crown, king, queen, faceted, geometric', geometric.geoCrown),
  lineArt('pdyMugLine', 'Mug with a moustache (line art)', 'pdyMugMoustache'),
  lineArt('pdyHandbagLine', 'Handbag (line art)', 'pdyHandbag'),
  badge('pdyMoustacheBadge', 'Moustache badge', 'pdyMoustache', { scale: 0.66 }),
)
