/*
 * Gathers the unicorn and fairy drawings into one section, giving each an id, a title, search
 * words and the function that draws it. The sibling modules are imported as namespaces because
 * they reuse names: magic and geometric both export a wand and a rainbow, and fairies and
 * geometric both export wings. The functions are handed over uncalled; some give a single piece
 * and others a list, and design takes both. The line art and badges at the end bring no drawing of
 * their own but name an earlier design by its id.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as dwellings from './dwellings'
import * as fairies from './fairies'
import * as geometric from './geometric'
import * as magic from './magic'
import * as poses from './poses'

/**
 * An id is a plain string that other entries point to: the third argument of lineArt and badge has
 * to match the first argument of a design exactly. Renaming 'uniToadstoolHouse', for example, also
 * means changing its line art and its hexagon badge, and the compiler may not notice a miss. A
 * change to dwellings.toadstoolHouse likewise reaches all three entries. Search words are one
 * string parted by commas. The options adjust single entries: the wand's line art sets its own
 * wall, and each badge sets a scale, while the head badge names no frame and so leaves that to the
 * default.
 */
export const shapes = section(
  design(
    'uniHeadMane',
    'Unicorn head with a flowing mane',
    'unicorn, unicorn head, horn, mane, magical',
    poses.bust,
  ),
  design('uniStanding', 'Unicorn standing', 'unicorn, standing, horn, horse, magical', poses.standing),
  design('uniPrancing', 'Unicorn prancing', 'unicorn, prancing, trot, horn, magical', poses.prancing),
  design('uniGalloping', 'Unicorn galloping', 'unicorn, galloping, running, horn, magical', poses.galloping),
  design('uniRearing', 'Unicorn rearing', 'unicorn, rearing, horn, horse, magical', poses.rearing),
  design(
    'uniLying',
    'Unicorn lying with folded legs',
    'unicorn, lying down, resting, horn, magical',
    poses.lying,
  ),
  design('uniFoal', 'Unicorn foal (cute)', 'unicorn foal, baby unicorn, cute, horn, magical', poses.foal),
  design(
    'uniHornFlowers',
    'Unicorn horn with flowers',
    'unicorn horn, horn, flowers, spiral, magical',
    magic.hornInFlowers,
  ),
  design(
    'uniFairyToadstool',
    'Fairy sitting on a toadstool',
    'fairy, toadstool, wings, sitting, magical',
    fairies.onToadstool,
  ),
  design(
    'uniFairyFlying',
    'Fairy flying with a star wand',
    'fairy, flying, wand, wings, magical',
    fairies.flying,
  ),
  design(
    'uniFairyMoon',
    'Fairy on a crescent moon',
    'fairy, crescent moon, night, wings, magical',
    fairies.onMoon,
  ),
  design(
    'uniFairyWings',
    'Pair of fairy wings',
    'fairy wings, wings, costume, fairy, magical',
    fairies.wings,
  ),
  design(
    'uniToadstoolHouse',
    'Toadstool fairy house',
    'fairy house, toadstool, mushroom house, door, magical',
    dwellings.toadstoolHouse,
  ),
  design(
    'uniStumpHouse',
    'Tree-stump fairy house',
    'fairy house, tree stump, roof, door, magical',
    dwellings.stumpHouse,
  ),
  design(
    'uniRootDoor',
    'Fairy door in a tree root',
    'fairy door, tree root, door, toadstool, magical',
    dwellings.rootDoor,
  ),
  design('uniWand', 'Magic wand with sparkles', 'magic wand, wand, star, sparkles, magical', magic.wand),
  design(
    'uniLantern',
    'Fairy lantern on a twig',
    'fairy lantern, lantern, twig, light, magical',
    dwellings.lantern,
  ),
  design(
    'uniFlowerCrown',
    'Flower crown with trailing ribbons',
    'flower crown, ribbons, blooms, fairy, magical',
    magic.flowerCrown,
  ),
  design(
    'uniRainbowClouds',
    'Rainbow arching between two clouds',
    'rainbow, clouds, arc, sky, magical',
    magic.rainbow,
  ),
  design(
    'uniShootingStars',
    'Trio of shooting stars',
    'shooting stars, stars, wish, night sky, magical',
    magic.shootingStars,
  ),
  design('uniDewdrop', 'Dewdrop on a leaf', 'dewdrop, leaf, water drop, morning, nature', magic.dewdrop),
  design(
    'uniGeoHead',
    'Unicorn head (geometric)',
    'unicorn head, unicorn, angular, geometric, magical',
    geometric.head,
  ),
  design(
    'uniGeoWand',
    'Star wand (geometric)',
    'magic wand, star, angular, geometric, magical',
    geometric.wand,
  ),
  design(
    'uniGeoWings',
    'Fairy wings (geometric)',
    'fairy wings, wings, angular, geometric, magical',
    geometric.wings,
  ),
  design(
    'uniGeoRainbow',
    'Rainbow of straight bands (geometric)',
    'rainbow, arcs, bands, geometric, sky',
    geometric.rainbow,
  ),
  design(
    'uniGeoToadstool',
    'Toadstool with a door (geometric)',
    'toadstool, fairy house, mushroom, geometric, magical',
    geometric.toadstool,
  ),
  design(
    'uniGeoMoonStar',
    'Crescent moon and star (geometric)',
    'crescent moon, star, night, geometric, magical',
    geometric.moonAndStar,
  ),
  design(
    'uniGeoHorn',
    'Unicorn horn (geometric)',
    'unicorn horn, horn, spiral, geometric, magical',
    geometric.horn,
  ),
  lineArt('uniToadstoolHouseLine', 'Toadstool fairy house (line art)', 'uniToadstoolHouse'),
  lineArt('uniStumpHouseLine', 'Tree-stump fairy house (line art)', 'uniStumpHouse'),
  lineArt('uniRootDoorLine', 'Fairy door in a tree root (line art)', 'uniRootDoor'),
  lineArt('uniWandLine', 'Magic wand (line art)', 'uniWand', { wall: 0.038 }),
  badge('uniHeadBadge', 'Unicorn head badge', 'uniHeadMane', { scale: 0.64 }),
  badge('uniFoalShield', 'Unicorn foal shield badge', 'uniFoal', { frame: 'shield', scale: 0.66 }),
  badge('uniToadstoolHexBadge', 'Toadstool house hexagon badge', 'uniToadstoolHouse', {
    frame: 'hexagon',
    scale: 0.62,
  }),
)
