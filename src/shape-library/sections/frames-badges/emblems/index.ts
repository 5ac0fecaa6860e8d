/*
 * Registers the emblems drawn in the three neighbouring modules as one exported section. A design
 * entry ties an id, a label and a string of search words to a drawing function, which is passed
 * without being called. Line art and badge entries bring no drawing of their own: they name a
 * design by its id and so depend on that design being registered here. A new emblem therefore
 * needs a function in one of the modules and an entry in this list, and further entries only if it
 * is also wanted as line art or on a badge.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as charges from './charges'
import * as crests from './crests'
import * as shields from './divided-shields'

/**
 * Three designs, the stag, the eagle and the horse, are used again as line art and as badges, so
 * their ids occur three times: to rename 'embHorseHead' is to change its design, its line art
 * entry and its badge entry together. The badge scales lie between 0.62 and 0.64. Only the eagle's
 * badge names a frame; the other two leave that choice to badge.
 */
export const shapes = section(
  design('embStagCaboshed', "Stag's head caboshed", 'stag, antlers, heraldry, crest', charges.stagCaboshed),
  design(
    'embEagleDisplayed',
    'Heraldic eagle displayed',
    'eagle, wings, heraldry, crest',
    charges.eagleDisplayed,
  ),
  design('embHorseHead', "Horse's head couped", 'horse, head, heraldry, crest', charges.horseHead),
  design('embOakTree', 'Uprooted oak tree', 'oak, tree, roots, heraldry', charges.oakTree),
  design('embCrossedKeys', 'Crossed keys on a shield', 'keys, crossed, shield, heraldry', crests.keysShield),
  design('embRoseShield', 'Heraldic rose on a shield', 'rose, shield, heraldry, flower', crests.roseShield),
  design(
    'embLaurelCrest',
    'Star shield between laurel branches',
    'laurel, star, shield, crest, scroll',
    crests.laurelCrest,
  ),
  design(
    'embOakCrest',
    'Acorn shield between oak branches',
    'oak, acorn, shield, crest, scroll',
    crests.oakCrest,
  ),
  design(
    'embCrownedShield',
    'Crowned shield with a rose',
    'crown, rose, shield, crest',
    crests.crownedShield,
  ),
  design('embOakRoundel', 'Oak sprig in a rope ring', 'oak, acorn, roundel, rope, badge', crests.oakRoundel),
  design(
    'embPerPaleStars',
    'Shield per pale with two stars',
    'per pale, shield, heraldry, stars',
    shields.perPale,
  ),
  design(
    'embPerFessRoundels',
    'Shield per fess with four roundels',
    'per fess, shield, heraldry, roundels',
    shields.perFess,
  ),
  design(
    'embPerBendLozenges',
    'Shield per bend with two lozenges',
    'per bend, shield, heraldry, lozenge',
    shields.perBend,
  ),
  design(
    'embQuarterlyStars',
    'Quarterly shield with two stars',
    'quarterly, shield, heraldry, stars',
    shields.quarterly,
  ),
  design(
    'embChevronStars',
    'Chevron between three stars',
    'chevron, shield, heraldry, stars',
    shields.chevronStars,
  ),
  design('embSaltire', 'Shield with a saltire', 'saltire, shield, heraldry, diagonal cross', shields.saltire),
  design('embPall', 'Shield with a pall', 'pall, shield, heraldry, y cross', shields.pall),
  design(
    'embCrossRoundels',
    'Shield with a cross between four roundels',
    'cross, shield, heraldry, roundels',
    shields.crossRoundels,
  ),
  design(
    'embChiefStars',
    'Shield with three stars in chief',
    'chief, shield, heraldry, stars',
    shields.chiefStars,
  ),
  design(
    'embBordure',
    'Shield with a bordure and a lozenge',
    'bordure, shield, heraldry, lozenge',
    shields.bordure,
  ),
  design('embGyronny', 'Gyronny shield of eight', 'gyronny, shield, heraldry, divisions', shields.gyronny),
  design(
    'embPerChevron',
    'Shield per chevron with stars and a lozenge',
    'per chevron, shield, heraldry, stars',
    shields.perChevron,
  ),
  design('embPaly', 'Paly shield of six', 'paly, shield, heraldry, stripes', shields.paly),
  lineArt('embStagCaboshedLine', "Stag's head caboshed (line art)", 'embStagCaboshed'),
  lineArt('embEagleDisplayedLine', 'Heraldic eagle displayed (line art)', 'embEagleDisplayed'),
  lineArt('embHorseHeadLine', "Horse's head couped (line art)", 'embHorseHead'),
  badge('embStagCaboshedBadge', "Stag's head caboshed badge", 'embStagCaboshed', { scale: 0.64 }),
  badge('embEagleDisplayedBadge', 'Eagle displayed hexagon badge', 'embEagleDisplayed', {
    frame: 'hexagon',
    scale: 0.62,
  }),
  badge('embHorseHeadBadge', "Horse's head couped round badge", 'embHorseHead', { scale: 0.62 }),
)
