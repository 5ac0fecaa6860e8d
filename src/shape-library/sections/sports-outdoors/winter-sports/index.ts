/*
 * Gathers the winter sports drawings into one section for the shape library. Each design gives an
 * id, a title, search words and the function that draws it, passed without being called. The line
 * art and badges at the end take their picture from a design by its id. Drawings from the
 * geometric module carry Geo in their ids and show some subjects a second time, such as the
 * curling stone.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as geometric from './geometric'
import * as ice from './ice'
import * as people from './people'
import * as skates from './skates'
import * as skiing from './skiing'

/**
 * Ids share the wsp prefix, and a second drawing of a subject needs an id of its own:
 * wspCurlingStone and wspGeoCurlingStone are separate designs, and wspCurlingStoneLine is derived
 * from the first. The link is a string, so a renamed design has to be renamed in the entries that
 * name it as well. Options are set per entry where a drawing calls for them: the slalom gate's
 * line art asks for a wall of 0.1, the figure skate's badge for a shield frame at scale 0.6.
 */
export const shapes = section(
  design(
    'wspSkiBoot',
    'Ski boot in its binding',
    'ski boot, binding, skiing, alpine, winter sports',
    skiing.skiBoot,
  ),
  design(
    'wspSnowboard',
    'Snowboard with its bindings',
    'snowboard, bindings, snowboarding, board, winter sports',
    skiing.snowboard,
  ),
  design(
    'wspFigureSkate',
    'Figure skate with its toe pick',
    'figure skate, ice skate, toe pick, figure skating, winter sports',
    skates.figureSkate,
  ),
  design(
    'wspSpeedSkate',
    'Long-track speed skate',
    'speed skate, long track, speed skating, ice skate, winter sports',
    skates.speedSkate,
  ),
  design(
    'wspBobsleigh',
    'Four-man bobsleigh',
    'bobsleigh, bobsled, bob, sliding, winter sports',
    ice.bobsleigh,
  ),
  design(
    'wspHockeyPlayer',
    'Ice hockey player with the puck',
    'ice hockey, hockey player, puck, skating, winter sports',
    people.hockeyPlayer,
  ),
  design(
    'wspSkier',
    'Skier in a downhill tuck',
    'skier, downhill, tuck, skiing, winter sports',
    people.skier,
  ),
  design(
    'wspSnowboarder',
    'Snowboarder grabbing the board',
    'snowboarder, grab, jump, snowboarding, winter sports',
    people.snowboarder,
  ),
  design(
    'wspHockeySkate',
    'Ice hockey skate',
    'hockey skate, ice skate, ice hockey, blade, winter sports',
    skates.hockeySkate,
  ),
  design(
    'wspCurlingStone',
    'Curling stone',
    'curling stone, curling, rock, granite, winter sports',
    ice.curlingStone,
  ),
  design(
    'wspCurlingBrushes',
    'Crossed curling brushes',
    'curling brush, curling broom, sweeping, curling, winter sports',
    ice.curlingBrushes,
  ),
  design(
    'wspSkiLift',
    'Chairlift chair on its cable',
    'chairlift, ski lift, ski resort, cable, winter sports',
    skiing.chairlift,
  ),
  design(
    'wspSlalomGate',
    'Giant slalom gate',
    'slalom, gate, ski racing, giant slalom, winter sports',
    skiing.slalomGate,
  ),
  design('wspIceAxe', 'Ice axe', 'ice axe, mountaineering, climbing, alpine, winter sports', skiing.iceAxe),
  design(
    'wspSkiHelmet',
    'Ski helmet with goggles',
    'ski helmet, goggles, skiing, snowboarding, winter sports',
    skiing.skiHelmet,
  ),
  design(
    'wspGeoCrossedSkis',
    'Crossed skis (geometric)',
    'skis, crossed skis, skiing, geometric, winter sports',
    geometric.crossedSkis,
  ),
  design(
    'wspGeoCurlingStone',
    'Curling stone (geometric)',
    'curling stone, curling, geometric, logo, winter sports',
    geometric.facetedStone,
  ),
  design(
    'wspGeoIceSkate',
    'Ice skate (geometric)',
    'ice skate, skating, geometric, logo, winter sports',
    geometric.facetedSkate,
  ),
  lineArt('wspCurlingStoneLine', 'Curling stone (line art)', 'wspCurlingStone'),
  lineArt('wspSlalomGateLine', 'Giant slalom gate (line art)', 'wspSlalomGate', { wall: 0.1 }),
  badge('wspFigureSkateShield', 'Figure skate shield badge', 'wspFigureSkate', {
    frame: 'shield',
    scale: 0.6,
  }),
  badge('wspHockeySkateBadge', 'Ice hockey skate badge', 'wspHockeySkate', { scale: 0.64 }),
)
