/*
 * Gathers the drawings of this folder into one section that the rest of the library can take as a
 * single value. Each design ties an id to a title, a comma-separated string of words and the
 * function that draws it; the function is handed over, not called here. The line art and the
 * badges at the end bring no drawing of their own but name a design by its id. The modules are
 * imported as namespaces, so an entry shows where its drawing lives, as in corals.reef.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import { beachFinds } from './beach-finds'
import * as corals from './corals'
import * as geometric from './geometric'
import * as kelp from './kelp'
import * as spirals from './spirals'
import * as stars from './stars'
import * as valves from './valves'

/**
 * The ids are the links inside this list: shlNautilusLine refers to shlNautilus, and
 * shlStarfishShield to shlCuteStarfish. Rename an id and the string in its line art or badge must
 * change too, while a drawing function can be renamed without touching them. Ids and function
 * names need not agree: shlCuteStarfish is drawn by happyStarfish, and shlGeoTubeCoral comes from
 * the corals module although it stands among the geometric ones. Sources come before what is
 * derived from them, so keep new line art and badges at the end.
 */
export const shapes = section(
  design('shlFanScallop', 'Fan scallop', 'fan scallop, scallop, shell, seashell, beach', valves.fanScallop),
  design(
    'shlScallopPair',
    'Scallop pair',
    'scallop pair, scallops, shells, seashells, beach',
    valves.scallopPair,
  ),
  design(
    'shlNautilus',
    'Nautilus shell',
    'nautilus, nautilus shell, spiral, shell, seashell',
    spirals.nautilus,
  ),
  design(
    'shlNautilusHalf',
    'Nautilus cut in half',
    'nautilus, chambered nautilus, spiral, golden ratio, shell',
    spirals.nautilusHalf,
  ),
  design(
    'shlBabyNautilus',
    'Baby nautilus',
    'baby nautilus, nautilus, cute, kids, sea',
    spirals.babyNautilus,
  ),
  design('shlCowrie', 'Cowrie shell', 'cowrie, cowry, shell, seashell, beach', spirals.cowrie),
  design('shlWhelk', 'Lightning whelk', 'whelk, lightning whelk, shell, seashell, beach', spirals.whelk),
  design('shlAuger', 'Auger shell', 'auger shell, auger, turret shell, spiral, seashell', spirals.auger),
  design(
    'shlMoonSnail',
    'Moon snail shell',
    'moon snail, sharks eye, snail shell, seashell, beach',
    spirals.moonSnail,
  ),
  design('shlCockle', 'Cockle shell', 'cockle, cockle shell, shell, seashell, beach', valves.cockle),
  design('shlOpenClam', 'Open clam', 'open clam, clam, shell, seashell, beach', valves.openClam),
  design('shlOyster', 'Oyster', 'oyster, oyster shell, shell, seafood, sea', valves.oyster),
  design('shlMussel', 'Mussel', 'mussel, mussel shell, shell, seafood, beach', valves.mussel),
  design('shlAbalone', 'Abalone', 'abalone, paua, ear shell, shell, seashell', valves.abalone),
  design('shlSandDollar', 'Sand dollar', 'sand dollar, sea biscuit, beach, shell, sea', stars.sandDollar),
  design('shlBrittleStar', 'Brittle star', 'brittle star, starfish, sea star, ocean, sea', stars.brittleStar),
  design(
    'shlSunflowerStar',
    'Sunflower sea star',
    'sunflower star, sea star, starfish, many arms, sea',
    stars.sunflowerStar,
  ),
  design(
    'shlStarOnSand',
    'Starfish on the sand',
    'starfish, sand, beach, sea star, seashore',
    stars.starOnSand,
  ),
  design(
    'shlCuteStarfish',
    'Happy starfish',
    'happy starfish, starfish, cute, kids, beach',
    stars.happyStarfish,
  ),
  design(
    'shlStaghornCoral',
    'Staghorn coral',
    'staghorn coral, coral, reef, antler coral, sea',
    corals.staghorn,
  ),
  design('shlSeaFan', 'Sea fan coral', 'sea fan, fan coral, gorgonian, coral, reef', corals.seaFan),
  design('shlBrainCoral', 'Brain coral', 'brain coral, coral, reef, dome, sea', corals.brainCoral),
  design('shlKelp', 'Kelp with floats', 'kelp, giant kelp, seaweed, floats, sea', kelp.kelp),
  design('shlKelpForest', 'Kelp forest', 'kelp forest, kelp, sea grass, seaweed, border', kelp.kelpForest),
  design('shlCoralReef', 'Coral reef', 'coral reef, reef, coral, sea fan, brain coral', corals.reef),
  design(
    'shlBeachFinds',
    "Beachcomber's finds",
    'beachcomber, shells, starfish, seashells, beach',
    beachFinds,
  ),
  design(
    'shlGeoCushionStar',
    'Cushion star (geometric)',
    'cushion star, starfish, geometric, low poly, logo',
    geometric.cushionStar,
  ),
  design(
    'shlGeoLimpet',
    'Limpet on a rock (geometric)',
    'limpet, rock, shell, geometric, low poly',
    geometric.limpet,
  ),
  design(
    'shlGeoTubeCoral',
    'Tube coral (geometric)',
    'tube coral, organ pipe coral, coral, reef, geometric',
    corals.tubeCoral,
  ),
  design(
    'shlGeoClam',
    'Clam shell (geometric)',
    'clam, clam shell, shell, geometric, low poly',
    geometric.clam,
  ),
  lineArt('shlNautilusLine', 'Nautilus shell (line art)', 'shlNautilus', { wall: 0.06 }),
  lineArt('shlBrainCoralLine', 'Brain coral (line art)', 'shlBrainCoral'),
  lineArt('shlCockleLine', 'Cockle shell (line art)', 'shlCockle'),
  badge('shlBabyNautilusBadge', 'Baby nautilus badge', 'shlBabyNautilus', { scale: 0.7 }),
  badge('shlStarfishShield', 'Happy starfish shield', 'shlCuteStarfish', { frame: 'shield', scale: 0.68 }),
)
