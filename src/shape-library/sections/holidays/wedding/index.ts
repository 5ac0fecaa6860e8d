/*
 * Gathers the wedding drawings into one section of the shape library. Sibling modules supply
 * functions that build the pieces; each is handed over uncalled, together with an id, a title and
 * its search words. Line art and badges carry no drawing of their own: they name the id of a
 * design in the same list and state how to vary it. An id is therefore a link as well as a label,
 * and renaming one means changing each entry that refers to it. The module called places here
 * holds scenes and objects and is not the points helper that some siblings import from the drawing
 * code.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as birds from './birds'
import * as cakes from './cakes'
import * as couple from './couple'
import * as flowers from './flowers'
import * as geometric from './geometric'
import * as places from './places'
import * as rings from './rings'

/**
 * A new drawing needs a function in one of the modules and an entry here. The search words are a
 * single string parted by commas, and those of each design end in the section's own word, wedding.
 * Ids share the prefix wed. The last six entries are variants: wedSwansBadge, for instance, takes
 * wedSwansHeart and sets it at a scale of 0.64. They stand after the designs they draw on.
 * Settings that are left out fall to the helper, as with the envelope's line art, while the shoe
 * sets its own wall and the horseshoe its own frame.
 */
export const shapes = section(
  design(
    'wedRingsLinked',
    'Engagement ring and wedding band linked',
    'wedding rings, engagement ring, band, linked rings, wedding',
    rings.ringsLinked,
  ),
  design(
    'wedSolitaire',
    'Solitaire engagement ring',
    'solitaire, engagement ring, diamond, proposal, wedding',
    rings.solitaire,
  ),
  design(
    'wedRingBox',
    'Open ring box with a solitaire',
    'ring box, engagement ring, proposal, diamond, wedding',
    rings.ringBox,
  ),
  design(
    'wedRingCushion',
    "Ring bearer's cushion",
    'ring cushion, ring bearer, pillow, rings, wedding',
    rings.ringCushion,
  ),
  design(
    'wedCakeThreeTier',
    'Three-tier wedding cake',
    'wedding cake, three tiers, swags, heart, wedding',
    cakes.cakeThreeTier,
  ),
  design(
    'wedCakeFlowers',
    'Wedding cake with cascading roses',
    'wedding cake, roses, cascade, flowers, wedding',
    cakes.cakeFlowers,
  ),
  design(
    'wedCakeDoves',
    'Wedding cake with a dove topper',
    'wedding cake, doves, cake topper, pearls, wedding',
    cakes.cakeDoves,
  ),
  design(
    'wedBellsRibbon',
    'Wedding bells tied with a ribbon',
    'wedding bells, bells, ribbon, bow, wedding',
    cakes.bellsRibbon,
  ),
  design(
    'wedHeartsEntwined',
    'Two hearts entwined',
    'hearts, entwined, love, linked, wedding',
    rings.heartsEntwined,
  ),
  design(
    'wedChampagneTower',
    'Champagne tower',
    'champagne tower, coupes, toast, reception, wedding',
    cakes.champagneTower,
  ),
  design(
    'wedDovesRing',
    'Two doves with a ring',
    'doves, ring, love birds, engagement, wedding',
    birds.dovesRing,
  ),
  design(
    'wedDovesRibbonHeart',
    'Doves with a ribbon heart',
    'doves, ribbon, heart, love, wedding',
    birds.dovesRibbonHeart,
  ),
  design(
    'wedRoseBouquet',
    'Rose bouquet tied with a ribbon',
    'bouquet, roses, bridal bouquet, ribbon, wedding',
    flowers.roseBouquet,
  ),
  design(
    'wedTulipPosy',
    'Tulip posy tied with a bow',
    'tulips, posy, bouquet, bow, wedding',
    flowers.tulipPosy,
  ),
  design(
    'wedBoutonniere',
    'Rose boutonniere with a pin',
    'boutonniere, buttonhole, rose, groom, wedding',
    flowers.boutonniere,
  ),
  design(
    'wedBrideGroom',
    'Bride and groom hand in hand',
    'bride, groom, couple, newlyweds, wedding',
    couple.brideGroom,
  ),
  design(
    'wedBrideVeil',
    'Bride with her veil in the wind',
    'bride, veil, bouquet, wedding dress, wedding',
    couple.brideVeil,
  ),
  design(
    'wedTuxedo',
    'Tuxedo jacket and bow tie',
    'tuxedo, bow tie, groom, black tie, wedding',
    couple.tuxedo,
  ),
  design(
    'wedDressHanger',
    'Wedding dress on a hanger',
    'wedding dress, hanger, gown, bride, wedding',
    couple.dressHanger,
  ),
  design(
    'wedCar',
    'Wedding car with cans',
    'wedding car, just married, cans, vintage car, wedding',
    places.weddingCar,
  ),
  design(
    'wedFlowerArch',
    'Wedding arch with roses',
    'wedding arch, roses, ceremony, flowers, wedding',
    flowers.flowerArch,
  ),
  design('wedGazebo', 'Garden gazebo', 'gazebo, bandstand, garden, ceremony, wedding', places.gazebo),
  design('wedSwansHeart', 'Swan pair framing a heart', 'swans, heart, pair, love, wedding', birds.swansHeart),
  design(
    'wedLovebirdsRing',
    'Lovebirds on a ring',
    'lovebirds, ring, birds, engagement, wedding',
    birds.lovebirdsRing,
  ),
  design('wedGarter', 'Bridal garter', 'garter, lace, bow, bride, wedding', couple.garter),
  design(
    'wedHorseshoeBow',
    'Wedding horseshoe with a bow',
    'horseshoe, good luck, bow, rose, wedding',
    flowers.horseshoeBow,
  ),
  design('wedTiara', 'Bridal tiara', 'tiara, pearls, bride, jewellery, wedding', couple.tiara),
  design(
    'wedBridalShoe',
    'Bridal shoe with a bow',
    'bridal shoe, high heel, bow, bride, wedding',
    couple.bridalShoe,
  ),
  design(
    'wedUnityCandle',
    'Unity candle with two tapers',
    'unity candle, candles, ceremony, heart, wedding',
    places.unityCandle,
  ),
  design(
    'wedHeartLock',
    'Heart padlock and key',
    'love lock, padlock, key, heart, wedding',
    places.heartLock,
  ),
  design(
    'wedEnvelope',
    'Invitation envelope with a heart seal',
    'invitation, envelope, wax seal, heart, wedding',
    places.envelope,
  ),
  design(
    'wedLaurelHeart',
    'Laurel heart (monogram-ready)',
    'laurel, heart, monogram, wreath, wedding',
    flowers.laurelHeart,
  ),
  design(
    'wedFlutesRibbon',
    'Champagne flutes tied with a ribbon',
    'champagne, flutes, ribbon, toast, wedding',
    cakes.flutesRibbon,
  ),
  design(
    'wedGeoLoveKnot',
    'Love knot (geometric)',
    'love knot, linked, squares, geometric, wedding',
    rings.geoLoveKnot,
  ),
  design(
    'wedGeoDiamond',
    'Faceted diamond',
    'diamond, gem, faceted, geometric, wedding',
    geometric.geoDiamond,
  ),
  design(
    'wedGeoHearts',
    'Faceted double heart',
    'hearts, faceted, low poly, geometric, wedding',
    geometric.geoHearts,
  ),
  design(
    'wedGeoBell',
    'Faceted wedding bell',
    'bell, wedding bell, faceted, geometric, wedding',
    geometric.geoBell,
  ),
  design(
    'wedGeoCake',
    'Faceted wedding cake',
    'wedding cake, tiers, faceted, geometric, wedding',
    geometric.geoWeddingCake,
  ),
  design('wedGeoRing', 'Faceted ring', 'ring, gem, faceted, geometric, wedding', geometric.geoRing),
  lineArt('wedBridalShoeLine', 'Bridal shoe (line art)', 'wedBridalShoe', { wall: 0.055 }),
  lineArt('wedEnvelopeLine', 'Invitation envelope (line art)', 'wedEnvelope'),
  lineArt('wedHeartLockLine', 'Heart padlock and key (line art)', 'wedHeartLock'),
  badge('wedSwansBadge', 'Swan pair badge', 'wedSwansHeart', { scale: 0.64 }),
  badge('wedHorseshoeBadge', 'Wedding horseshoe badge', 'wedHorseshoeBow', { frame: 'shield', scale: 0.62 }),
  badge('wedLaurelHeartBadge', 'Laurel heart badge', 'wedLaurelHeart', { scale: 0.66 }),
)
