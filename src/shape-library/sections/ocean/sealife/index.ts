/*
 * Gathers the sea animals into one section that ties each drawing function to an id, a title and
 * search words. The functions are handed over without being called, so design decides when a shape
 * is drawn; they take no arguments and give either one Piece or a list. Line art and badges name
 * no function: they point to another entry by its id and derive their picture from it. The modules
 * are imported as namespaces, which keeps short names such as little and pair clear at the place
 * of use.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as cephalopods from './cephalopods'
import * as crustaceans from './crustaceans'
import * as eels from './eels'
import * as jellies from './jellyfish'
import * as rays from './rays'
import * as reef from './reef'
import * as seahorses from './seahorses'
import * as swimmers from './swimmers'
import * as turtles from './turtles'

/**
 * Ids must stay unique, and the third argument of lineArt and badge has to match the id of a
 * design, not its function's name: marCuteSeahorseLine refers to marCuteSeahorse, which
 * seahorses.little draws. These references are plain strings, so renaming an id means changing
 * them by hand as well. In this list every source stands above the entries derived from it. Most
 * badges set a scale of 0.66, while the dolphin's asks for cutOut instead; two name a frame,
 * hexagon or shield, and the others leave it to the default.
 */
export const shapes = section(
  design('whale', 'Whale', 'whale, ocean, sea, humpback, marine', swimmers.whale),
  design('whaleTail', 'Whale Tail', 'whale tail, whale, flukes, ocean, sea', swimmers.whaleTail),
  design('dolphin', 'Dolphin', 'dolphin, leaping, ocean, sea, marine', swimmers.dolphin),
  design('shark', 'Shark', 'shark, great white, ocean, sea, predator', swimmers.shark),
  design('sharkFin', 'Shark Fin', 'shark fin, shark, dorsal fin, waves, ocean', swimmers.sharkFin),
  design('tropicalFish', 'Tropical Fish', 'tropical fish, fish, reef, aquarium, sea', swimmers.tropicalFish),
  design('pufferfish', 'Pufferfish', 'pufferfish, blowfish, fish, spiny, sea', swimmers.pufferfish),
  design('seahorse', 'Seahorse', 'seahorse, sea horse, ocean, sea, marine', seahorses.seahorse),
  design('starfish', 'Starfish', 'starfish, sea star, beach, ocean, sea', reef.starfish),
  design('scallopShell', 'Scallop Shell', 'scallop, shell, seashell, beach, sea', reef.scallopShell),
  design('conch', 'Conch Shell', 'conch, shell, seashell, beach, sea', reef.conch),
  design('stingray', 'Stingray', 'stingray, ray, ocean, sea, marine', rays.stingray),
  design('octopus', 'Octopus', 'octopus, tentacles, ocean, sea, marine', cephalopods.octopus),
  design('squid', 'Squid', 'squid, calamari, tentacles, ocean, sea', cephalopods.squid),
  design('jellyfish', 'Jellyfish', 'jellyfish, jelly, tentacles, ocean, sea', jellies.jellyfish),
  design('crab', 'Crab', 'crab, claws, beach, ocean, sea', crustaceans.crab),
  design('seaTurtle', 'Sea Turtle', 'sea turtle, turtle, swimming, ocean, sea', turtles.seaTurtle),
  design('swordfish', 'Swordfish', 'swordfish, billfish, fish, ocean, sea', swimmers.swordfish),
  design('lobster', 'Lobster', 'lobster, claws, seafood, ocean, sea', crustaceans.lobster),
  design('shrimp', 'Shrimp', 'shrimp, prawn, seafood, ocean, sea', crustaceans.shrimp),
  design('eel', 'Eel', 'eel, swimming, ocean, sea, marine', eels.eel),
  design('coral', 'Coral', 'coral, reef, branching coral, ocean, sea', reef.coral),
  design('seaweed', 'Seaweed', 'seaweed, kelp, sea plant, ocean, sea', reef.seaweed),
  design('marMantaRay', 'Manta ray', 'manta ray, manta, ray, ocean, sea', rays.manta),
  design(
    'marHorseshoeCrab',
    'Horseshoe crab',
    'horseshoe crab, crab, beach, prehistoric, sea',
    crustaceans.horseshoeCrab,
  ),
  design('marNudibranch', 'Nudibranch (sea slug)', 'nudibranch, sea slug, reef, ocean, sea', reef.nudibranch),
  design('marMoonJelly', 'Moon jelly', 'moon jelly, jellyfish, jelly, ocean, sea', jellies.moonJelly),
  design('marBabyOctopus', 'Baby octopus', 'baby octopus, octopus, cute, kids, sea', cephalopods.babyOctopus),
  design('marLittleCrab', 'Little crab', 'little crab, crab, cute, kids, beach', crustaceans.littleCrab),
  design(
    'marBabySeaTurtle',
    'Baby sea turtle',
    'baby sea turtle, sea turtle, turtle, cute, kids',
    turtles.babyTurtle,
  ),
  design('marCuteJellyfish', 'Happy jellyfish', 'jellyfish, cute, happy, kids, sea', jellies.happyJellyfish),
  design(
    'marCuteSeahorse',
    'Little seahorse',
    'seahorse, cute, little seahorse, kids, sea',
    seahorses.little,
  ),
  design(
    'marFiddlerCrab',
    'Fiddler crab',
    'fiddler crab, crab, big claw, beach, sea',
    crustaceans.fiddlerCrab,
  ),
  design(
    'marManOWar',
    "Portuguese man o' war",
    'man o war, portuguese man o war, jellyfish, tentacles, sea',
    jellies.manOWar,
  ),
  design(
    'marSeahorseHolding',
    'Seahorse holding on',
    'seahorse, sea grass, holding, ocean, sea',
    seahorses.holdingOn,
  ),
  design(
    'marSeaTurtleSwim',
    'Sea turtle swimming',
    'sea turtle, turtle, swimming, ocean, sea',
    turtles.swimmingTurtle,
  ),
  design('marMorayEel', 'Moray eel', 'moray eel, eel, reef, ocean, sea', eels.moray),
  design(
    'marOctopusSwimming',
    'Octopus swimming',
    'octopus, swimming, tentacles, ocean, sea',
    cephalopods.swimmingOctopus,
  ),
  design('marSeaUrchin', 'Sea urchin', 'sea urchin, urchin, spiny, reef, sea', reef.urchin),
  design('marAnemone', 'Sea anemone', 'sea anemone, anemone, reef, ocean, sea', reef.anemone),
  design(
    'marSeahorsePair',
    'Seahorse pair',
    'seahorse pair, seahorses, love, couple, ocean, sea',
    seahorses.pair,
  ),
  design('marGardenEels', 'Garden eels', 'garden eels, eel, sand, reef, sea', eels.gardenEels),
  design('marCuttlefish', 'Cuttlefish', 'cuttlefish, cephalopod, ocean, sea, marine', cephalopods.cuttlefish),
  design('marEagleRay', 'Spotted eagle ray', 'eagle ray, spotted eagle ray, ray, ocean, sea', rays.eagleRay),
  design(
    'marHatchling',
    'Turtle hatchling heading to sea',
    'turtle hatchling, baby turtle, sea turtle, beach, sea',
    turtles.hatchling,
  ),
  lineArt('marWhaleLine', 'Whale (line art)', 'whale'),
  lineArt('marBabyOctopusLine', 'Baby octopus (line art)', 'marBabyOctopus'),
  lineArt('marCuteJellyfishLine', 'Happy jellyfish (line art)', 'marCuteJellyfish'),
  lineArt('marCuteSeahorseLine', 'Little seahorse (line art)', 'marCuteSeahorse'),
  badge('marDolphinBadge', 'Dolphin badge', 'dolphin', { cutOut: true }),
  badge('marSeaTurtleBadge', 'Sea turtle badge', 'seaTurtle', { scale: 0.66 }),
  badge('marOctopusBadge', 'Octopus badge', 'octopus', { scale: 0.66 }),
  badge('marSharkHex', 'Shark hexagon badge', 'shark', { frame: 'hexagon', scale: 0.66 }),
  badge('marCrabBadge', 'Little crab badge', 'marLittleCrab', { scale: 0.66 }),
  badge('marSeahorseShield', 'Seahorse shield', 'seahorse', { frame: 'shield', scale: 0.66 }),
)
