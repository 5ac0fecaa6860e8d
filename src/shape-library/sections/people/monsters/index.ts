/*
 * Gathers monsters, robots and spooky heads from two modules into the one section that is loaded
 * for them. Each design pairs an id and a label with a drawing function that is passed on
 * uncalled. The two modules are imported as namespaces, so the list can mix their drawings freely
 * in its own order.
 */
import { design, section } from '../../../drawing'
import * as friendly from './friendly'
import * as spooky from './spooky'

/**
 * The id needn't match the function's name: eyeballWings draws flyingEyeball, and dragonSilhouette
 * draws dragonStanding. Renaming a function therefore doesn't call for a new id.
 */
export const shapes = section(
  design('blobMonster', 'Blob Monster (one eye)', friendly.blobMonster),
  design('cyclops', 'Cyclops', friendly.cyclops),
  design('threeEyeMonster', 'Monster (three eyes)', friendly.threeEyeMonster),
  design('hornedMonster', 'Monster (horned)', friendly.hornedMonster),
  design('furryMonster', 'Monster (furry)', friendly.furryMonster),
  design('alienHead', 'Alien Head', friendly.alienHead),
  design('alienStanding', 'Alien (standing)', friendly.alienStanding),
  design('robotHead', 'Robot Head', friendly.robotHead),
  design('robotBody', 'Robot', friendly.robotBody),
  design('frankenstein', 'Frankenstein Head', spooky.frankenstein),
  design('bat', 'Bat', spooky.bat),
  design('skull', 'Skull', spooky.skull),
  design('skullCrossbones', 'Skull & Crossbones', spooky.skullCrossbones),
  design('pumpkinFace', "Jack-o'-Lantern", spooky.pumpkinFace),
  design('witchHat', 'Witch Hat', spooky.witchHat),
  design('tentacleMonster', 'Monster (tentacled)', friendly.tentacleMonster),
  design('nessie', 'Sea Monster (Nessie)', spooky.nessie),
  design('dragonHead', 'Dragon Head', spooky.dragonHead),
  design('dragonSilhouette', 'Dragon (standing)', spooky.dragonStanding),
  design('devilHead', 'Devil Head', spooky.devilHead),
  design('mummyHead', 'Mummy Head', spooky.mummyHead),
  design('werewolfHead', 'Werewolf Head', spooky.werewolfHead),
  design('eyeballWings', 'Flying Eyeball', friendly.flyingEyeball),
  design('slimeDrip', 'Slime Splat', friendly.slimeDrip),
)
