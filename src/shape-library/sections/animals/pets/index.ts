/*
 * Gathers the drawings of the neighbouring pet modules into one exported section, the list through
 * which they are offered as shapes. Each entry ties an id, a label for people and a
 * comma-separated string of search words to a drawing function from one of the imported
 * namespaces. The function itself is handed over, not its result, so an entry must name a function
 * that needs no arguments. Some of these functions give a single piece and others an array of
 * pieces, and both kinds stand side by side here. No entry depends on another, and a drawing joins
 * this section only by being listed.
 */
import { design, section } from '../../../drawing'
import * as birds from './birds'
import * as friends from './cats-and-dogs'
import * as fish from './fish'
import * as geometric from './geometric'
import * as rabbits from './rabbits'
import * as reptiles from './reptiles'
import * as rodents from './rodents'
import * as hunters from './small-hunters'
import * as things from './things'

/**
 * The id need not resemble the function's name: dogSitting draws friends.pawGiven and kennel draws
 * things.barrelKennel, so renaming a function leaves its id alone as long as the reference
 * follows. Ids have to stay distinct, which the prefixes help with: rabbit is the curved
 * rabbits.sitting, while petGeoRabbit is geometric.rabbit, and the entries from the geometric
 * module all begin with petGeo. Labels use brackets to tell such variants apart. A search term may
 * hold spaces, as in guinea pig, so the comma is what separates terms.
 */
export const shapes = section(
  design('catHead', 'Cat head', 'cat, head, kitty, portrait, pet', friends.headOfCat),
  design('catSitting', 'Cat (sitting)', 'cat, sitting, kitty, tail, pet', friends.catSitting),
  design('dogHead', 'Happy dog head', 'dog, head, happy, mongrel, pet', friends.happyDog),
  design('dogSitting', 'Dog giving a paw', 'dog, sitting, paw, shake, pet', friends.pawGiven),
  design('dogStanding', 'Dog trotting', 'dog, walking, trotting, mongrel, pet', friends.trotting),
  design('puppy', 'Puppy', 'puppy, dog, cute, young, pet', friends.puppy),
  design('rabbitHead', 'Rabbit head', 'rabbit, bunny, head, ears, pet', rabbits.headOfRabbit),
  design('rabbit', 'Rabbit (sitting)', 'rabbit, bunny, sitting, easter, pet', rabbits.sitting),
  design('hamster', 'Hamster', 'hamster, rodent, small pet, cute, pet', rodents.hamster),
  design('mouse', 'Mouse', 'mouse, mice, rodent, small pet, pet', rodents.mouse),
  design('guineaPig', 'Guinea pig', 'guinea pig, cavy, rodent, small pet, pet', rodents.guineaPig),
  design('goldfish', 'Goldfish', 'goldfish, fish, comet, aquarium, pet', fish.goldfish),
  design('fishBowl', 'Fish bowl', 'fish bowl, goldfish, fish, aquarium, pet', fish.fishBowl),
  design('budgie', 'Budgie (perched)', 'budgie, budgerigar, parakeet, bird, pet', birds.budgie),
  design('petTurtle', 'Turtle', 'turtle, terrapin, tortoise, shell, pet', reptiles.turtle),
  design('lizard', 'Gecko', 'gecko, lizard, reptile, pet', reptiles.gecko),
  design('snakeCoiled', 'Snake (coiled)', 'snake, corn snake, coiled, reptile, pet', reptiles.snake),
  design('frog', 'Tree frog', 'frog, tree frog, amphibian, pet', reptiles.treeFrog),
  design('hedgehog', 'Hedgehog', 'hedgehog, spiny, prickly, pet', hunters.hedgehog),
  design('ferret', 'Ferret', 'ferret, small pet, pet', hunters.ferret),
  design('kennel', 'Kennel (barrel roof)', 'kennel, dog house, pet house, dog, pet', things.barrelKennel),
  design('petBowl', 'Double pet bowl', 'pet bowl, food bowl, water bowl, feeding, pet', things.doubleBowl),
  design(
    'fishSkeleton',
    'Fish skeleton',
    'fish skeleton, fish bone, cat treat, bones, fish',
    fish.fishSkeleton,
  ),
  design('birdCage', 'Bird cage', 'bird cage, birdcage, budgie, bird, pet', birds.cage),
  design('petLopRabbit', 'Lop-eared rabbit', 'lop rabbit, lop eared, rabbit, bunny, pet', rabbits.lop),
  design('petRabbitHopping', 'Rabbit hopping', 'rabbit, hopping, jumping, bunny, pet', rabbits.hopping),
  design(
    'petRabbitSittingUp',
    'Rabbit sitting up',
    'rabbit, sitting up, alert, bunny, pet',
    rabbits.sittingUp,
  ),
  design('petBunnyCute', 'Cute bunny', 'bunny, rabbit, cute, baby, easter', rabbits.cuteBunny),
  design(
    'petHamsterCheeks',
    'Hamster with a seed',
    'hamster, cute, seed, cheeks, pet',
    rodents.hamsterWithSeed,
  ),
  design(
    'petHamsterWheel',
    'Hamster in its wheel',
    'hamster, hamster wheel, exercise, small pet, pet',
    rodents.hamsterInWheel,
  ),
  design(
    'petGuineaPigLongHair',
    'Long-haired guinea pig',
    'guinea pig, long haired, silkie, cavy, pet',
    rodents.guineaPigLongHair,
  ),
  design('petChinchilla', 'Chinchilla', 'chinchilla, rodent, small pet, pet', rodents.chinchilla),
  design('petGerbil', 'Gerbil', 'gerbil, rodent, small pet, pet', rodents.gerbil),
  design('petFancyRat', 'Fancy rat', 'rat, fancy rat, rodent, small pet, pet', rodents.rat),
  design('petBudgieFlying', 'Budgie flying', 'budgie, flying, parakeet, bird, pet', birds.budgieFlying),
  design('petCockatiel', 'Cockatiel', 'cockatiel, crest, parrot, bird, pet', birds.cockatiel),
  design(
    'petFantailGoldfish',
    'Fantail goldfish',
    'fantail, goldfish, fancy goldfish, fish, aquarium',
    fish.fantail,
  ),
  design('petBettaFish', 'Betta fish', 'betta, siamese fighting fish, fish, aquarium, pet', fish.betta),
  design('petTortoise', 'Tortoise', 'tortoise, turtle, shell, reptile, pet', reptiles.tortoise),
  design(
    'petBeardedDragon',
    'Bearded dragon',
    'bearded dragon, lizard, reptile, pet',
    reptiles.beardedDragon,
  ),
  design('petAxolotl', 'Axolotl', 'axolotl, salamander, amphibian, cute, pet', reptiles.axolotl),
  design('petHermitCrab', 'Hermit crab', 'hermit crab, crab, shell, pet', reptiles.hermitCrab),
  design(
    'petGuineaPigCute',
    'Guinea pig with a strawberry',
    'guinea pig, strawberry, cute, cavy, pet',
    rodents.guineaPigWithStrawberry,
  ),
  design('petPuppyBasket', 'Puppy in a basket', 'puppy, basket, cute, dog, pet', things.puppyInBasket),
  design('petBed', 'Pet bed', 'pet bed, dog bed, cat bed, cushion, pet', things.petBed),
  design('petCollarLeash', 'Collar and leash', 'leash, lead, collar, walk, dog', things.collarAndLeash),
  design(
    'petGroomingBrush',
    'Grooming brush',
    'grooming brush, pet brush, slicker brush, grooming, pet',
    things.groomingBrush,
  ),
  design('petNameTag', 'Heart name tag', 'name tag, pet tag, id tag, heart, pet', things.nameTag),
  design('petGeoRabbit', 'Rabbit (geometric)', 'rabbit, bunny, geometric, low poly, logo', geometric.rabbit),
  design(
    'petGeoHutch',
    'Rabbit hutch (geometric)',
    'hutch, rabbit hutch, geometric, cage, pet',
    geometric.hutch,
  ),
  design(
    'petGeoCarrier',
    'Pet carrier (geometric)',
    'pet carrier, transport box, geometric, travel, pet',
    geometric.carrier,
  ),
  design('petGeoTank', 'Fish tank (geometric)', 'fish tank, aquarium, geometric, fish, pet', geometric.tank),
  design(
    'petGeoBottle',
    'Drinking bottle (geometric)',
    'drinking bottle, water bottle, geometric, hamster, pet',
    geometric.bottle,
  ),
)
