/*
 * Lists the water bird drawings as one section, pairing ids, labels and search words with
 * functions from three modules: sea birds, swimmers and waders. The functions are passed uncalled.
 * Two entries at the end, a line art and a badge, are derived from earlier designs through their
 * ids instead of having a drawing of their own, so those ids must stay in step.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as sea from './sea-birds'
import * as swimmers from './swimmers'
import * as waders from './waders'

/**
 * The module a drawing comes from is not evident from the bird: the goose and the duck in flight
 * are taken from waders, while the swimming mallard comes from swimmers. Ids do not mirror
 * function names either, as 'wbirdPuffinFish' uses sea.puffin and 'wbirdGeoPenguin' uses
 * sea.emperorGeometric, so look up the last argument before changing a shape. 'wbirdMallard' and
 * 'wbirdBabyPenguin' are each used a second time as a source, and the badge passes its own scale
 * of 0.7.
 */
export const shapes = section(
  design(
    'wbirdMallard',
    'Mallard swimming',
    'mallard, duck, drake, swimming, pond, water bird',
    swimmers.mallard,
  ),
  design(
    'wbirdGooseFlying',
    'Canada goose in flight',
    'canada goose, goose, flying, migration, water bird',
    waders.gooseFlying,
  ),
  design(
    'wbirdHeron',
    'Heron fishing',
    'heron, grey heron, wading bird, fishing, pond, water bird',
    waders.heron,
  ),
  design('wbirdPuffinFish', 'Puffin with fish', 'puffin, sand eels, fish, seabird, coast', sea.puffin),
  design(
    'wbirdGullPost',
    'Gull on a post',
    'gull, seagull, herring gull, post, harbour, seaside',
    sea.gullOnPost,
  ),
  design(
    'wbirdPelicanFlying',
    'Pelican in flight',
    'pelican, flying, pouch, seabird, coast',
    sea.pelicanFlying,
  ),
  design(
    'wbirdCormorant',
    'Cormorant drying its wings',
    'cormorant, shag, drying wings, seabird, rock',
    sea.cormorant,
  ),
  design(
    'wbirdEmperorPenguin',
    'Emperor penguin and chick',
    'emperor penguin, penguin, chick, parent, antarctic',
    sea.emperorAndChick,
  ),
  design(
    'wbirdKingfisherDiving',
    'Kingfisher diving',
    'kingfisher, diving, fishing, river, water bird',
    sea.kingfisherDiving,
  ),
  design('wbirdAlbatross', 'Albatross gliding', 'albatross, gliding, seabird, ocean, wings', sea.albatross),
  design(
    'wbirdSwanWingsRaised',
    'Swan with wings raised',
    'swan, mute swan, wings raised, display, lake',
    swimmers.swanWingsRaised,
  ),
  design(
    'wbirdEgret',
    'Egret in breeding plumes',
    'egret, great egret, plumes, wading bird, marsh',
    waders.egret,
  ),
  design(
    'wbirdStorkFlying',
    'Stork in flight',
    'stork, white stork, flying, migration, wings',
    waders.storkFlying,
  ),
  design('wbirdAvocet', 'Avocet', 'avocet, wader, upturned bill, shore bird, coast', waders.avocet),
  design(
    'wbirdSandpiper',
    'Sandpiper running',
    'sandpiper, wader, running, shore bird, beach',
    waders.sandpiper,
  ),
  design('wbirdDuckFlying', 'Duck in flight', 'duck, mallard, flying, wings, water bird', waders.duckFlying),
  design('wbirdLoon', 'Loon swimming', 'loon, diver, swimming, lake, water bird', swimmers.loon),
  design(
    'wbirdBabyPenguin',
    'Baby penguin',
    'baby penguin, penguin chick, cute, penguin, antarctic',
    sea.babyPenguin,
  ),
  design('wbirdCygnet', 'Cygnet', 'cygnet, baby swan, cute, swan, swimming', swimmers.cygnet),
  design('wbirdCutePuffin', 'Cute puffin', 'puffin, cute, seabird, baby bird, coast', sea.cutePuffin),
  design(
    'wbirdGeoHeron',
    'Heron (geometric)',
    'heron, wading bird, geometric, low poly, logo',
    waders.heronGeometric,
  ),
  design(
    'wbirdGeoSwan',
    'Swan (geometric)',
    'swan, wings raised, geometric, low poly, logo',
    swimmers.swanGeometric,
  ),
  design(
    'wbirdGeoPenguin',
    'Emperor penguin (geometric)',
    'emperor penguin, penguin, geometric, low poly, logo',
    sea.emperorGeometric,
  ),
  lineArt('wbirdMallardLine', 'Mallard (line art)', 'wbirdMallard'),
  badge('wbirdBabyPenguinBadge', 'Baby penguin badge', 'wbirdBabyPenguin', { scale: 0.7 }),
)
