/*
 * Gathers the woodland drawings into the one section that this module exports. The drawing
 * functions come from the four neighbouring modules and are passed on uncalled, each tied to an
 * id, a title and a string of related words. The last entry differs: it brings no drawing function
 * and names the id of another design instead. The parent `index.ts` loads this module through a
 * dynamic import and hands on the whole module, so the export's name is part of what its callers
 * receive.
 */
import { design, lineArt, section } from '../../../drawing'
import { oysterLog, smallCluster, snailOnMushroom } from './colonies'
import { acornAndCup, fernClump, mossyStone, spruceCone, woodlandStrip } from './floor'
import { bramble, elderberries, rowan, woodAnemone } from './hedgerow'
import {
  chanterelles,
  flyAgaric,
  flyAgaricPair,
  lowPolyAgaric,
  morel,
  parasol,
  porcini,
  puffballs,
  shaggyInkCap,
} from './toadstools'

/**
 * The ids share the prefix `msh` and are all different; keep both when adding an entry. `lineArt`
 * refers to the porcini by the string 'mshPorcini', so renaming that id means changing it in two
 * places. The entries are separate arguments here, not an array as in the garden's `VEG`. A new
 * drawing needs its function exported from a neighbouring module, imported above and listed here.
 */
export const shapes = section(
  design(
    'mshFlyAgaric',
    'Fly agaric',
    'fly agaric, toadstool, amanita, red mushroom, woodland, fairy',
    flyAgaric,
  ),
  design(
    'mshFlyAgaricPair',
    'Fly agaric pair',
    'fly agaric, toadstools, pair, amanita, woodland, fairy',
    flyAgaricPair,
  ),
  design('mshParasol', 'Parasol mushroom', 'parasol mushroom, mushroom, fungus, woodland, meadow', parasol),
  design('mshChanterelle', 'Chanterelles', 'chanterelle, girolle, mushroom, fungus, forage', chanterelles),
  design('mshMorel', 'Morel', 'morel, mushroom, fungus, honeycomb, forage, spring', morel),
  design('mshPorcini', 'Porcini (cep)', 'porcini, cep, bolete, penny bun, mushroom, forage', porcini),
  design(
    'mshShaggyInkCap',
    'Shaggy ink cap',
    'shaggy ink cap, lawyers wig, mushroom, fungus, woodland',
    shaggyInkCap,
  ),
  design('mshPuffball', 'Puffballs', 'puffball, mushroom, fungus, spores, woodland', puffballs),
  design(
    'mshOysterLog',
    'Oyster mushrooms on a log',
    'oyster mushrooms, log, shelf fungus, mushroom, woodland',
    oysterLog,
  ),
  design(
    'mshCluster',
    'Cluster of small mushrooms',
    'mushroom cluster, honey fungus, small mushrooms, fungus, woodland',
    smallCluster,
  ),
  design(
    'mshSnail',
    'Mushroom with a snail',
    'snail, mushroom, garden snail, woodland, cute',
    snailOnMushroom,
  ),
  design(
    'mshBramble',
    'Bramble with blackberries',
    'bramble, blackberry, blackberries, berries, hedgerow, forage',
    bramble,
  ),
  design(
    'mshRowan',
    'Rowan sprig with berries',
    'rowan, mountain ash, berries, sprig, autumn, woodland',
    rowan,
  ),
  design('mshElderberries', 'Elderberries', 'elderberries, elder, berries, hedgerow, forage', elderberries),
  design(
    'mshWoodAnemone',
    'Wood anemone',
    'wood anemone, windflower, spring flower, woodland, wildflower',
    woodAnemone,
  ),
  design('mshFernClump', 'Clump of ferns', 'ferns, fern clump, bracken, woodland, forest floor', fernClump),
  design('mshMossStone', 'Moss on a stone', 'moss, stone, rock, woodland, forest floor', mossyStone),
  design(
    'mshSpruceCone',
    'Spruce cone on its twig',
    'spruce cone, cone, conifer, spruce, woodland',
    spruceCone,
  ),
  design(
    'mshAcornCup',
    'Acorn and its cup (close-up)',
    'acorn, acorn cup, oak, nut, autumn, woodland',
    acornAndCup,
  ),
  design(
    'mshWoodlandStrip',
    'Woodland floor strip',
    'woodland floor, toadstools, ferns, border, forest',
    woodlandStrip,
  ),
  design(
    'mshGeoFlyAgaric',
    'Fly agaric (geometric)',
    'fly agaric, toadstool, faceted, geometric, low poly',
    lowPolyAgaric,
  ),
  lineArt('mshPorciniLine', 'Porcini (line art)', 'mshPorcini'),
)
