import { badge, design, lineArt, section } from '../../../drawing'
import * as balloons from './balloons'
import * as cakes from './cakes'
import * as geometric from './geometric'
import * as gifts from './gifts'
import * as hats from './hats'
import * as props from './props'
import * as sweets from './sweets'
import * as toys from './toys'

export const shapes = section(
  design(
    'bdyTieredCake',
    'Three-tier birthday cake',
    'birthday cake, tiered cake, candles, drip icing, birthday',
    cakes.tieredCake,
  ),
  design(
    'bdyCakeSlice',
    'Slice of cake with a candle',
    'cake slice, slice, candle, layer cake, birthday',
    cakes.cakeSlice,
  ),
  design(
    'bdyDripCake',
    'Drip cake with candles',
    'drip cake, cake, candles, cream, birthday',
    cakes.dripCake,
  ),
  design(
    'bdyCakeStand',
    'Cake on a stand',
    'cake stand, cake, candles, pedestal, birthday',
    cakes.cakeOnStand,
  ),
  design(
    'bdyCupcakeSwirl',
    'Cupcake with a piped swirl',
    'cupcake, swirl, frosting, bake, birthday',
    cakes.cupcakeSwirl,
  ),
  design(
    'bdyCupcakeCandle',
    'Cupcake with a candle',
    'cupcake, candle, sprinkles, frosting, birthday',
    cakes.cupcakeCandle,
  ),
  design(
    'bdyBalloonBunch',
    'Balloon bunch tied with a bow',
    'balloons, balloon bunch, bow, party, birthday',
    balloons.balloonBunch,
  ),
  design(
    'bdyHeartBalloons',
    'Heart balloon pair with a bow',
    'heart balloons, foil balloon, hearts, party, birthday',
    balloons.heartBalloons,
  ),
  design(
    'bdyCurlyBalloon',
    'Balloon on a curling ribbon',
    'balloon, curling ribbon, string, party, birthday',
    balloons.curlyBalloon,
  ),
  design(
    'bdyStarBalloon',
    'Star balloon',
    'star balloon, foil balloon, star, party, birthday',
    balloons.starBalloon,
  ),
  design(
    'bdyPartyHotAir',
    'Hot-air balloon with party bunting',
    'hot-air balloon, bunting, basket, party, birthday',
    balloons.partyHotAir,
  ),
  design(
    'bdyPresentStack',
    'Stack of presents with a bow',
    'presents, gift stack, bow, wrapped gifts, birthday',
    gifts.presentStack,
  ),
  design(
    'bdyGiftBag',
    'Gift bag with tissue paper',
    'gift bag, tissue paper, present, heart, birthday',
    gifts.giftBag,
  ),
  design(
    'bdyGiftOpening',
    'Gift box opening',
    'gift, opening, surprise, present, birthday',
    gifts.giftOpening,
  ),
  design(
    'bdyPartyHatPompom',
    'Striped party hat with pom-pom',
    'party hat, pom-pom, stripes, confetti, birthday',
    hats.partyHatPompom,
  ),
  design(
    'bdyPartyHatPair',
    'Pair of party hats',
    'party hats, pair, pom-pom, party, birthday',
    hats.partyHatPair,
  ),
  design(
    'bdyConfettiCannon',
    'Confetti cannon',
    'confetti cannon, party popper, streamers, confetti, birthday',
    props.confettiCannon,
  ),
  design(
    'bdyCurlingRibbons',
    'Curling ribbon streamers',
    'curling ribbon, streamers, bow, party, birthday',
    props.curlingRibbons,
  ),
  design(
    'bdyPennantGarland',
    'Pennant garland with tassels',
    'pennant garland, tassels, garland, party decoration, birthday',
    props.pennantGarland,
  ),
  design('bdyDonkeyPinata', 'Donkey pinata', 'pinata, donkey, fiesta, party, birthday', toys.donkeyPinata),
  design(
    'bdyPaperCrown',
    'Paper party crown',
    'crown, paper crown, birthday king, party, birthday',
    props.paperCrown,
  ),
  design(
    'bdyIceCreamCone',
    'Double-scoop ice-cream cone',
    'ice cream, cone, scoops, cherry, birthday',
    sweets.iceCreamCone,
  ),
  design(
    'bdyTwistedCandles',
    'Twisted birthday candles',
    'candles, twisted candles, flames, cake candles, birthday',
    props.twistedCandles,
  ),
  design(
    'bdyPinwheel',
    'Party pinwheel on a stick',
    'pinwheel, windmill toy, stick, party, birthday',
    props.pinwheel,
  ),
  design(
    'bdyPartyHorn',
    'Party horn with a fringe',
    'party horn, noisemaker, fringe, confetti, birthday',
    props.partyHorn,
  ),
  design(
    'bdyMirrorBall',
    'Mirror ball on a chain',
    'mirror ball, disco ball, dance party, light, birthday',
    props.mirrorBall,
  ),
  design(
    'bdyTeddyBalloon',
    'Teddy bear with a balloon',
    'teddy bear, balloon, bear, toy, birthday',
    toys.teddyBalloon,
  ),
  design('bdyPuppyHat', 'Puppy in a party hat', 'puppy, party hat, dog, pom-pom, birthday', toys.puppyHat),
  design(
    'bdyBalloonDog',
    'Balloon dog',
    'balloon dog, balloon animal, twisted balloon, party, birthday',
    toys.balloonDog,
  ),
  design('bdyCakePops', 'Cake pops in a cup', 'cake pops, cup, treats, drizzle, birthday', sweets.cakePops),
  design(
    'bdyCupcakeTower',
    'Cupcake tower',
    'cupcake tower, cake stand, cupcakes, tiered stand, birthday',
    cakes.cupcakeTower,
  ),
  design(
    'bdyGreetingCard',
    'Birthday card with balloons',
    'birthday card, greeting card, balloons, card, birthday',
    balloons.greetingCard,
  ),
  design(
    'bdyJellyPlate',
    'Fluted jelly with a cherry',
    'jelly, jello, dessert, cherry, birthday',
    sweets.jellyPlate,
  ),
  design(
    'bdyGeoBalloon',
    'Faceted balloon',
    'balloon, faceted, geometric, party, birthday',
    geometric.geoBalloon,
  ),
  design(
    'bdyGeoPartyHat',
    'Faceted party hat',
    'party hat, faceted, geometric, stars, birthday',
    geometric.geoPartyHat,
  ),
  design(
    'bdyGeoGift',
    'Faceted gift box',
    'gift box, present, faceted, geometric, birthday',
    geometric.geoGift,
  ),
  design(
    'bdyGeoCupcake',
    'Faceted cupcake',
    'cupcake, faceted, geometric, bake, birthday',
    geometric.geoCupcake,
  ),
  design(
    'bdyGeoCake',
    'Faceted layer cake',
    'layer cake, candles, faceted, geometric, birthday',
    geometric.geoCake,
  ),
  design(
    'bdyGeoIceCream',
    'Faceted ice-cream cone',
    'ice cream, cone, faceted, geometric, birthday',
    geometric.geoIceCream,
  ),
  lineArt('bdyCupcakeCandleLine', 'Cupcake with a candle (line art)', 'bdyCupcakeCandle'),
  lineArt('bdyGiftBagLine', 'Gift bag (line art)', 'bdyGiftBag'),
  lineArt('bdyCupcakeSwirlLine', 'Cupcake with a piped swirl (line art)', 'bdyCupcakeSwirl'),
  badge('bdyPuppyHatBadge', 'Party puppy badge', 'bdyPuppyHat', { scale: 0.66 }),
  badge('bdyPartyHatBadge', 'Party hat badge', 'bdyPartyHatPompom', { frame: 'hexagon', scale: 0.62 }),
  badge('bdyPresentsBadge', 'Presents badge', 'bdyPresentStack', { scale: 0.62 }),
)
