/*
 * Gathers the drawings of the home into one exported section. Each `design` ties an id to a title,
 * a comma-separated list of search words and a drawing function, which is handed over uncalled.
 * The `lineArt` and `badge` entries at the end have no drawing function: they name an existing
 * design by its id and take their subject from there. The modules are imported as namespaces,
 * which keeps apart functions of the same name, such as `tableLamp` in both `lights` and
 * `geometric`.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as clocks from './clocks'
import * as furniture from './furniture'
import * as geometric from './geometric'
import * as housePlants from './house-plants'
import * as houses from './houses'
import * as lights from './lights'

/**
 * The ids are plain strings and link entries to each other, so a renamed id must be changed in its
 * derived entries too: `homSofa` is used by both `homSofaLine` and `homSofaBadge`. Ids begin with
 * `hom`, and those of the straight-edged drawings with `homGeo`. Detailed designs come first, then
 * the geometric ones, then line art and badges, so a derived entry stands below the design it
 * names. A badge sets its own scale, 0.68 or 0.7 here; only the mantel clock asks for a square
 * frame, while the cottage and the sofa leave the frame at its default.
 */
export const shapes = section(
  design(
    'homPorchDoor',
    'Front door under its gabled porch',
    'front door, porch, doorway, home, entrance',
    houses.porchDoor,
  ),
  design(
    'homArchedDoor',
    'Arched plank door in a stone arch',
    'arched door, plank door, cottage door, entrance, home',
    houses.archedDoor,
  ),
  design(
    'homCottageSmoke',
    'Cottage with smoke curling from its chimney',
    'cottage, home, chimney smoke, country cottage, house',
    houses.cottageSmoke,
  ),
  design(
    'homPicketHouse',
    'House behind a picket fence',
    'house, picket fence, home, family home, fence',
    houses.picketHouse,
  ),
  design(
    'homSashWindow',
    'Sash window with its curtains',
    'sash window, curtains, window, interior, home',
    houses.sashWindow,
  ),
  design(
    'homKeyRing',
    'Key ring with three keys',
    'keys, key ring, house keys, new home, keyring',
    houses.keyRing,
  ),
  design(
    'homTableLamp',
    'Table lamp with a pleated shade',
    'table lamp, lampshade, lamp, lighting, interior',
    lights.tableLamp,
  ),
  design(
    'homFloorLamp',
    'Arched floor lamp',
    'floor lamp, arc lamp, lighting, living room, interior',
    lights.floorLamp,
  ),
  design(
    'homCandlestick',
    'Brass candlestick with a dripping candle',
    'candlestick, candle, flame, candlelight, home',
    lights.candlestick,
  ),
  design(
    'homArmchair',
    'Wingback armchair in profile',
    'armchair, wingback chair, chair, living room, furniture',
    furniture.armchair,
  ),
  design(
    'homSofa',
    'Three-seat sofa with its cushions',
    'sofa, couch, settee, living room, furniture',
    furniture.sofa,
  ),
  design(
    'homRockingChair',
    'Wooden rocking chair in profile',
    'rocking chair, rocker, chair, porch, furniture',
    furniture.rockingChair,
  ),
  design(
    'homBookshelf',
    'Bookshelf with standing and stacked books',
    'bookshelf, books, library, reading, furniture',
    furniture.bookshelf,
  ),
  design(
    'homSunburstMirror',
    'Sunburst wall mirror',
    'sunburst mirror, wall mirror, mirror, decor, interior',
    furniture.sunburstMirror,
  ),
  design(
    'homWoodStove',
    'Wood-burning stove with its flue pipe',
    'wood burner, stove, log burner, fire, cosy',
    furniture.woodStove,
  ),
  design(
    'homBed',
    'Double bed with its pillow and duvet',
    'bed, bedroom, duvet, pillow, sleep',
    furniture.bed,
  ),
  design(
    'homClawfootBath',
    'Clawfoot bathtub with its tap',
    'bathtub, clawfoot bath, bathroom, bubbles, tub',
    furniture.clawfootBath,
  ),
  design(
    'homMantelClock',
    'Mantel clock with a notched dial',
    'mantel clock, clock, time, mantelpiece, antique',
    clocks.mantelClock,
  ),
  design(
    'homGrandfatherClock',
    'Grandfather clock with its pendulum',
    'grandfather clock, longcase clock, pendulum, clock, antique',
    clocks.grandfatherClock,
  ),
  design(
    'homCuckooClock',
    'Cuckoo clock with pine-cone weights',
    'cuckoo clock, clock, pine cones, chalet, pendulum',
    clocks.cuckooClock,
  ),
  design(
    'homPeaceLily',
    'Peace lily in a pot',
    'peace lily, house plant, potted plant, spathiphyllum, leaves',
    housePlants.peaceLily,
  ),
  design(
    'homFiddleFig',
    'Fiddle-leaf fig in a pot',
    'fiddle leaf fig, house plant, potted plant, ficus, leaves',
    housePlants.fiddleFig,
  ),
  design(
    'homHangingPlanter',
    'Hanging planter with trailing vines',
    'hanging planter, macrame, trailing plant, house plant, vines',
    housePlants.hangingPlanter,
  ),
  design(
    'homGeoHomeHeart',
    'House with a heart window (geometric)',
    'home, house, heart, sweet home, geometric',
    geometric.homeHeart,
  ),
  design(
    'homGeoSkeletonKey',
    'Skeleton key (geometric)',
    'skeleton key, key, old key, lock, geometric',
    geometric.skeletonKey,
  ),
  design(
    'homGeoTableLamp',
    'Table lamp (geometric)',
    'table lamp, lamp, lighting, interior, geometric',
    geometric.tableLamp,
  ),
  design(
    'homGeoSnakePlant',
    'Snake plant in a pot (geometric)',
    'snake plant, house plant, potted plant, sansevieria, geometric',
    geometric.snakePlant,
  ),
  design(
    'homGeoWallClock',
    'Octagonal wall clock (geometric)',
    'wall clock, clock, time, octagon, geometric',
    geometric.wallClock,
  ),
  design(
    'homGeoShutters',
    'Window with open shutters (geometric)',
    'window, shutters, louvres, home, geometric',
    geometric.shutters,
  ),
  lineArt('homSofaLine', 'Three-seat sofa (line art)', 'homSofa'),
  lineArt('homArmchairLine', 'Wingback armchair (line art)', 'homArmchair'),
  lineArt('homWoodStoveLine', 'Wood-burning stove (line art)', 'homWoodStove'),
  badge('homCottageSmokeBadge', 'Cottage circle badge', 'homCottageSmoke', { scale: 0.68 }),
  badge('homMantelClockBadge', 'Mantel clock square badge', 'homMantelClock', {
    frame: 'square',
    scale: 0.68,
  }),
  badge('homSofaBadge', 'Sofa circle badge', 'homSofa', { scale: 0.7 }),
)
