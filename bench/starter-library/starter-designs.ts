// The designs that come with the application: what a newcomer sews on the first evening.
import { defaultAppliqueAttributes } from '../../src/shared/document/settings/applique-attributes'
import { StarterSheet } from './starter-sheet'

const RED = '#c8243c'
const ROSE = '#e58aa0'
const BLUSH = '#f3c3cc'
const GOLD = '#eab13a'
const ORANGE = '#e07b28'
const WHITE = '#ffffff'
const LEAF = '#5b8c4a'
const PINE = '#2f5f41'
const SKY = '#7db4dc'
const NAVY = '#1f3a68'
const BROWN = '#7a4a2b'
const CHARCOAL = '#33363b'

/** Of the wreath with a bow; the inner leaves would leave no room for a name. */
const VINE_AND_OUTER_LEAVES = [3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14]

/** For what is narrow. */
const SATIN = { sewType: 'satin', density: 3 } as const

const square = (name: string, notes: string) => new StarterSheet(name, 100, 100, notes)
const tall = (name: string, notes: string) => new StarterSheet(name, 130, 180, notes)

/** Each becomes a file of its name. */
export const STARTERS: Readonly<Record<string, () => StarterSheet | Promise<StarterSheet>>> = {
  'Small Heart': () =>
    square(
      'Small Heart',
      'A first design: one colour and a few minutes. Sew it on firm cotton with a sheet of tear-away stabilizer under it.',
    ).shape('heart', [50, 50], 32, [RED], { borderMm: 2 }),

  Daisy: () =>
    square('Daisy', 'For a pocket or a tote bag. Change a colour by the spool beside its object.').shape(
      'sprDaisy',
      [50, 50],
      78,
      [GOLD, WHITE, LEAF],
    ),

  'Floral Wreath with Name': async () => {
    const sheet = tall(
      'Floral Wreath',
      'Double-click the name to type your own. For a cushion or a nursery wall; use a cut-away stabilizer.',
    ).shape('xmasWreathBow', [65, 90], 112, [LEAF], { parts: VINE_AND_OUTER_LEAVES })
    const flowers = [
      [44, 124, 22, BLUSH],
      [86, 124, 22, BLUSH],
      [65, 128, 27, ROSE],
      [31, 67, 19, ROSE],
      [99, 67, 19, ROSE],
    ] as const
    for (const colour of [BLUSH, ROSE])
      for (const [x, y, size] of flowers.filter((flower) => flower[3] === colour))
        sheet.shape('sprFlowerBadge', [x, y], size / 0.47, [colour], { parts: [2] })
    for (const [x, y, size] of flowers) sheet.shape('circle', [x, y], size * 0.28, [GOLD], { sew: SATIN })
    return sheet.word('Emma', [65, 88], 23, NAVY)
  },

  'Appliqué Patch': async () =>
    square(
      'Appliqué Patch',
      'Cut the fabric along the dashed line. When the machine stops after the first outline, lay it there and sew on.',
    )
      .shape('circle', [50, 50], 84, [NAVY], {
        applique: {
          ...defaultAppliqueAttributes(),
          coverWidthMm: 3.5,
          fabricColor: '#cfe3ef',
        },
      })
      .shape('sailboat', [50, 41], 38, [WHITE, RED, NAVY])
      .word('AHOY', [50, 73], 13, NAVY, { face: 'QDL-Block#Bold' }),

  'Towel Monogram': () =>
    tall(
      'Towel Monogram',
      'Lay a water-soluble film over the towel, so that the letter stays on top of its loops.',
    ).monogram({ templateId: 'laurel', initials: 'A', size: '5x7' }, [65, 90]),

  'Monogram in a Ring': () =>
    square(
      'Monogram in a Ring',
      'Open the monogram again to change its letter, its frame or its colours.',
    ).monogram({ templateId: 'doubleRing', initials: 'M', size: 'custom', widthMm: 70 }, [50, 50]),

  'Puff Cap Logo': () =>
    new StarterSheet(
      'Puff Cap Logo',
      130,
      60,
      'The machine stops before the letters: lay 3 mm foam over the cap, sew, and tear the rest away.',
    ).word('ACE', [65, 30], 42, NAVY, { face: 'QDL-Sport#Heavy', puff: true }),

  Anchor: () =>
    square('Anchor', 'For a shirt pocket or a canvas bag. It sews in one colour.').shape(
      'anchor',
      [50, 50],
      43,
      [NAVY],
      { sew: SATIN },
    ),

  Cupcake: () =>
    square('Cupcake', 'For an apron or a tea towel.').shape('childCupcake', [50, 50], 74, [
      ...[BROWN, BLUSH, ROSE, BLUSH, RED],
    ]),

  'Little Dinosaur': () =>
    square('Little Dinosaur', 'For a child’s shirt. Use a soft cut-away stabilizer on jersey.').shape(
      'childDinosaur',
      [50, 50],
      76,
      [LEAF, ORANGE],
    ),

  Rainbow: () =>
    square('Rainbow', 'For a bib or a school bag.').shape('childRainbow', [50, 50], 82, [
      ...[RED, GOLD, LEAF, SKY, SKY],
    ]),

  Snowflake: () =>
    square('Snowflake', 'Several in a row make a border for a table runner.')
      .shape('snowflake', [50, 50], 50, [SKY], { sew: SATIN, parts: [0, 1, 2, 3, 4, 5, 6, 7, 8] })
      .shape('snowflake', [50, 50], 50, [SKY], { parts: [9] }),

  'Christmas Wreath': () =>
    square('Christmas Wreath', 'For napkins, stockings and gift bags.').shape('xmasWreathBow', [50, 50], 86, [
      ...[RED, RED, RED, BROWN, PINE],
    ]),

  Pumpkin: () =>
    square('Pumpkin', 'For a bag that is filled on Halloween.').shape('pumpkinFace', [50, 50], 78, [
      PINE,
      ORANGE,
    ]),

  'Moon and Star with Name': async () =>
    tall('Moon and Star', 'For a blanket. Double-click the name to type your own.')
      .shape('moonStar', [65, 74], 80, [GOLD, SKY])
      .word('Leo', [65, 142], 32, NAVY),

  'Paw Heart with Name': async () =>
    square('Paw Heart', 'For a dog’s bandana. Double-click the name to type your own.')
      .shape('trackPawHeart', [50, 38], 62, [CHARCOAL])
      .word('Buddy', [50, 84], 17, RED),
}
