/*
 * Gathers the theatre drawings into one exported section. Each design entry joins an id, a title
 * and a comma-separated string of search words to a drawing function from one of the five sibling
 * modules, and that function is handed over by reference instead of being called here. The lineArt
 * and badge entries at the end bring no drawing function of their own: they name an earlier design
 * by its id. A new drawing therefore needs its function in a sibling module and an entry here.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as wear from './dance-wear'
import * as dancers from './dancers'
import * as geometric from './geometric'
import * as masks from './masks'
import * as stage from './stage'

/**
 * The ids tie entries together: thrTapShoe is the source of both a line-art entry and a badge, so
 * renaming it means changing those two lines as well. Mind the similar names: stage.curtains
 * belongs to the stage module, while geometric.stage is a single drawing function of another one.
 * The shield badge takes a smaller scale, 0.56, than the badge that keeps the default frame, 0.7.
 */
export const shapes = section(
  design(
    'thrMaskPair',
    'Comedy and tragedy masks',
    'comedy, tragedy, theatre masks, drama, theatre',
    masks.maskPair,
  ),
  design(
    'thrComedyRibbons',
    'Comedy mask with ribbons',
    'comedy mask, ribbons, drama, masquerade, theatre',
    masks.maskWithRibbons,
  ),
  design(
    'thrTragedyStick',
    'Tragedy mask on a stick',
    'tragedy mask, drama, masquerade, stage, theatre',
    masks.maskOnStick,
  ),
  design(
    'thrSwagCurtains',
    'Swagged stage curtains',
    'stage curtains, curtain, swags, stage, theatre',
    stage.curtains,
  ),
  design(
    'thrSpotlight',
    'Stage spotlight with its beam',
    'spotlight, stage light, beam, limelight, theatre',
    stage.spotlight,
  ),
  design(
    'thrBalletShoes',
    'Ballet shoes hung by their ribbons',
    'ballet shoes, pointe shoes, ribbons, ballet, dance',
    wear.balletShoes,
  ),
  design('thrTutu', 'Tutu with three tulle tiers', 'tutu, ballet, costume, ballerina, dance', wear.tutu),
  design('thrTapShoe', 'Tap shoe with its bow', 'tap shoe, tap dance, taps, dance, shoe', wear.tapShoe),
  design(
    'thrOperaGlasses',
    'Opera glasses on a handle',
    'opera glasses, lorgnette, opera, evening, theatre',
    stage.operaGlasses,
  ),
  design(
    'thrTopHatCane',
    'Top hat with a cane',
    'top hat, cane, vaudeville, magic, theatre',
    stage.topHatWithCane,
  ),
  design(
    'thrBallerinaPointe',
    'Ballerina en pointe',
    'ballerina, en pointe, passe, ballet, dancer',
    dancers.ballerina,
  ),
  design(
    'thrArabesque',
    'Dancer in arabesque',
    'arabesque, ballerina, ballet, dancer, dance',
    dancers.arabesque,
  ),
  design(
    'thrBallroomCouple',
    'Ballroom couple in hold',
    'ballroom, couple, waltz, dancing, dance',
    dancers.ballroomCouple,
  ),
  design(
    'thrGeoMasks',
    'Comedy and tragedy masks (geometric)',
    'comedy, tragedy, theatre masks, drama, geometric',
    geometric.facetedMasks,
  ),
  design(
    'thrGeoTickets',
    'Pair of theatre tickets (geometric)',
    'tickets, admit, show, theatre, geometric',
    geometric.tickets,
  ),
  design(
    'thrGeoStage',
    'Proscenium stage with footlights (geometric)',
    'stage, proscenium, footlights, curtains, geometric',
    geometric.stage,
  ),
  design(
    'thrGeoStarDoor',
    'Dressing-room door with a star (geometric)',
    'dressing room, star, door, backstage, geometric',
    geometric.starDoor,
  ),
  design(
    'thrGeoSpotlight',
    'Stage spotlight (geometric)',
    'spotlight, stage light, beam, theatre, geometric',
    geometric.facetedSpotlight,
  ),
  lineArt('thrTopHatCaneLine', 'Top hat with a cane (line art)', 'thrTopHatCane'),
  lineArt('thrTapShoeLine', 'Tap shoe (line art)', 'thrTapShoe'),
  badge('thrTapShoeBadge', 'Tap shoe badge', 'thrTapShoe', { scale: 0.7 }),
  badge('thrOperaGlassesShield', 'Opera glasses shield badge', 'thrOperaGlasses', {
    frame: 'shield',
    scale: 0.56,
  }),
)
