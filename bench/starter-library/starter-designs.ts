// The designs that come with the application: what a newcomer sews on the first evening. All fit a hoop of 100 × 100 mm.
import { defaultAppliqueAttributes } from '../../src/shared/document/settings/applique-attributes'
import { COMMERCIAL_DENSITY } from '../../src/shared/document/settings/densities'
import { THREAD_CHARTS } from '../../src/shared/threads/charts'
import { rgbToHex } from '../../src/shared/threads/colour'
import { arc, band, bar, barb, curve, leaf, type Place, petal, placeRound } from './motifs'
import { StarterSheet } from './starter-sheet'

/** A colour by the name of its thread. */
function thread(name: string): string {
  const entry = THREAD_CHARTS.quendleUniversal.entries.find((entry) => entry.name === name)
  if (!entry) throw new Error(`The chart has no ${name}`)
  return rgbToHex(entry)
}

const WHITE = thread('White')
const RED = thread('Crimson')
const ROSE = thread('Carnation')
const BLUSH = thread('Baby Pink')
const GOLD = thread('Marigold')
const SUN = thread('Maize Yellow')
const ORANGE = thread('Burnt Orange')
const LEAF = thread('Garden Green')
const SAGE = thread('Ivy')
const PINE = thread('Holly')
const SKY = thread('Summer Sky')
const NAVY = thread('Classic Navy')
const MINT = thread('Sea Glass')
const CHARCOAL = thread('Charcoal')

const MIDDLE: Place = [50, 50]
const SATIN = { sewType: 'satin', density: COMMERCIAL_DENSITY.SATIN } as const

const square = (name: string, notes: string) => new StarterSheet(name, 100, 100, notes)

/** Directions that share a circle evenly. */
const turns = (count: number, first = 0) => Array.from({ length: count }, (_, i) => first + (360 * i) / count)

/** So many waves of a height, from a place to the right. */
const wave = ([x, y]: Place, length: number, height: number, count: number): Place[] =>
  Array.from({ length: 12 * count + 1 }, (_, i) => [
    x + (length * i) / 12 / count,
    y + height * Math.sin((2 * Math.PI * i) / 12),
  ])

/** Winds down the shank of the anchor. */
const rope = [
  ...curve([55, 20], [74, 34], [50, 44]),
  ...curve([50, 44], [28, 53], [50, 62]).slice(1),
  ...curve([50, 62], [66, 68], [60, 76]).slice(1),
]

/** Five petals round a middle. */
function blossom(sheet: StarterSheet, at: Place, size: number, colour: string): StarterSheet {
  for (const towards of turns(5))
    sheet.satin(
      ['Petal', colour],
      petal({ at: placeRound(at, size * 0.07, towards), length: size * 0.43, width: size * 0.36, towards }),
    )
  return sheet.shape('circle', at, size * 0.26, [['Centre', GOLD]], { sew: SATIN })
}

interface Wreath {
  radius: number
  /** How many a whole ring would have. */
  leaves: number
  length: number
  colours: readonly [outer: string, inner: string]
  /** Where it begins and ends, in degrees from twelve o'clock. */
  from: number
  to: number
}

/** Leaves that lean out of the ring and into it by turns, and the vine that they grow on. */
function wreath(sheet: StarterSheet, { radius, leaves, length, colours, from, to }: Wreath) {
  const step = 360 / leaves
  for (let i = 0; from + i * step <= to; i++) {
    const degrees = from + i * step
    const [colour, lean, bow] = i % 2 ? [colours[1], 130, -0.08] : [colours[0], 50, 0.08]
    const at = placeRound(MIDDLE, radius, degrees)
    sheet.satin(['Leaf', colour], leaf({ at, length, width: 0.42 * length, towards: degrees + lean, bow }))
  }
  sheet.satin(['Vine', colours[1]], arc(MIDDLE, radius, 1.5, from, to))
}

/** Each becomes a file of its name. */
export const STARTERS: Readonly<Record<string, () => StarterSheet | Promise<StarterSheet>>> = {
  'Small Heart': () =>
    square(
      'Small Heart',
      'A first design: one colour and a few minutes. Sew it on firm cotton with a sheet of tear-away stabilizer under it.',
    ).shape('valHeartFull', MIDDLE, 40, [['Heart', RED]], { borderMm: 2 }),

  Daisy: () => {
    const sheet = square(
      'Daisy',
      'For a pocket or a tote bag. Click the spool beside an object to change its colour.',
    )
    const head: Place = [50, 35]
    sheet.satin(['Stem', LEAF], band(curve([50, 40], [54, 66], [47, 94]), 2.6))
    sheet.satin(['Leaf', LEAF], leaf({ at: [51, 72], length: 25, width: 7, towards: 58, bow: 0.12 }))
    sheet.satin(['Leaf', LEAF], leaf({ at: [49, 83], length: 23, width: 7, towards: -58, bow: -0.12 }))
    for (const towards of turns(14))
      sheet.satin(
        ['Petal', WHITE],
        petal({ at: placeRound(head, 6, towards), length: 23, width: 7.4, towards }),
      )
    return sheet.shape('circle', head, 17, [['Centre', GOLD]], { borderMm: 1.6 })
  },

  'Floral Wreath': async () => {
    const sheet = square(
      'Floral Wreath',
      'Double-click the name to type your own: it stays in the middle. For a cushion or a nursery wall; use a cut-away stabilizer.',
    )
    const blossoms = [
      [180, 24, ROSE],
      [149, 18, BLUSH],
      [211, 18, BLUSH],
      [318, 18, BLUSH],
      [346, 15, ROSE],
    ] as const
    wreath(sheet, { radius: 37, leaves: 26, length: 12.5, colours: [LEAF, SAGE], from: -8, to: 142 })
    wreath(sheet, { radius: 37, leaves: 26, length: 12.5, colours: [LEAF, SAGE], from: 218, to: 312 })
    for (const [degrees, size, colour] of blossoms)
      blossom(sheet, placeRound(MIDDLE, 37, degrees), size, colour)
    // Names of nine letters keep clear of the leaves.
    return sheet.word('Emma', [50, 49], 14, NAVY)
  },

  'Appliqué Patch': async () =>
    square(
      'Appliqué Patch',
      'Cut the fabric along the dashed line. When the machine stops after the first outline, lay the fabric there and carry on sewing.',
    )
      .shape('circle', MIDDLE, 88, [['Patch', NAVY]], {
        applique: { ...defaultAppliqueAttributes(), coverWidthMm: 3.5, fabricColor: '#cfe3ef' },
      })
      .shape('sailboat', [50, 37], 40, [
        ['Sail', WHITE],
        ['Sail', RED],
        ['Hull', NAVY],
      ])
      .satin(['Wave', SKY], band(wave([27, 61], 46, 1.3, 4), 2.2))
      .word('AHOY', [50, 75], 12.5, NAVY, { face: 'QDL-Block#Bold' }),

  'Towel Monogram': () =>
    square(
      'Towel Monogram',
      'Lay a water-soluble film over the towel, so that the letter stays on top of its loops.',
    ).monogram({ templateId: 'laurel', initials: 'A', size: '4x4' }, MIDDLE),

  'Monogram in a Ring': () =>
    square(
      'Monogram in a Ring',
      'Open the monogram again to change its letter, its frame or its colours.',
    ).monogram({ templateId: 'doubleRing', initials: 'M', size: 'custom', widthMm: 80 }, MIDDLE),

  'Puff Cap Logo': async () => {
    const sheet = square(
      'Puff Cap Logo',
      'The star and the stripes are sewn flat. Then the machine stops: lay 3 mm foam over the cap, sew the letters, and tear the rest away.',
    )
    for (const [at, towards] of [
      [[42, 74], -90],
      [[58, 74], 90],
    ] as const)
      sheet.satin(['Stripe', RED], bar({ at, length: 36, width: 3, towards }))
    sheet.shape('star', [50, 74], 11, [['Star', RED]], { sew: SATIN })
    return sheet.word('ACE', [50, 45], 38, NAVY, { face: 'QDL-Sport#Heavy', puff: true })
  },

  Anchor: () => {
    const sheet = square('Anchor', 'For a shirt pocket or a canvas bag.')
    sheet.satin(['Arms', NAVY], arc([50, 47], 35, 5, 112, 248))
    for (const side of [-1, 1]) {
      const at = placeRound([50, 47], 35, 180 + side * 65)
      sheet.satin(['Fluke', NAVY], barb({ at, length: 15, width: 11, towards: -side * 18 }))
    }
    sheet.satin(['Shank', NAVY], bar({ at: [50, 22], length: 62, width: 5, towards: 180 }))
    sheet.satin(['Stock', NAVY], bar({ at: [32, 31], length: 36, width: 4.4, towards: 90 }))
    sheet.shape('circle', [50, 16], 12, [['Ring', NAVY]], { borderMm: 3, sew: { sewType: 'notSewn' } })
    return sheet.satin(['Rope', RED], band(rope, 2.8))
  },

  Cupcake: () =>
    square('Cupcake', 'For an apron or a tea towel.').shape('valCupcake', MIDDLE, 80, [
      ['Heart', RED],
      ['Icing', ROSE],
      ['Case', MINT],
    ]),

  'Little Dinosaur': () =>
    square('Little Dinosaur', 'For a child’s shirt. Use a soft cut-away stabilizer on jersey.')
      .shape('childDinosaur', MIDDLE, 84, [
        ['Dinosaur', LEAF],
        ['Spike', ORANGE],
      ])
      .shape('circle', [78.4, 19.6], 5.4, [['Eye', CHARCOAL]], { sew: SATIN }),

  Rainbow: () => {
    const sheet = square('Rainbow', 'For a bib or a school bag.')
    for (const [i, colour] of [RED, ORANGE, SUN, LEAF, SKY].entries())
      sheet.satin(['Arc', colour], arc([50, 65], 41 - i * 5.6, 5.8, -90, 90))
    for (const x of [21, 79]) sheet.shape('cloud', [x, 65], 34, [['Cloud', thread('Frost Blue')]])
    return sheet
  },

  Snowflake: () => {
    const sheet = square('Snowflake', 'Several in a row make a border for a table runner.')
    for (const towards of turns(6)) {
      for (const [from, length] of [
        [15, 10],
        [26, 13],
      ])
        for (const side of [-1, 1])
          sheet.satin(
            ['Branch', SKY],
            bar({ at: placeRound(MIDDLE, from, towards), length, width: 2.2, towards: towards + side * 55 }),
            { hangs: true },
          )
      sheet.satin(['Arm', SKY], bar({ at: placeRound(MIDDLE, 3, towards), length: 34, width: 2.8, towards }))
      sheet.satin(['Tip', SKY], leaf({ at: placeRound(MIDDLE, 35, towards), length: 8, width: 4.6, towards }))
    }
    return sheet.shape('circle', MIDDLE, 7.6, [['Centre', SKY]], { sew: SATIN })
  },

  'Christmas Wreath': () => {
    const sheet = square('Christmas Wreath', 'For napkins, stockings and gift bags.')
    const berries = [-114, -69, -24, 21, 66, 111]
    // The vine leaves out the berries, where the thread would lie too thick.
    for (const [i, from] of [-142, ...berries].entries())
      wreath(sheet, {
        radius: 33,
        leaves: 32,
        length: 14,
        colours: [PINE, LEAF],
        from: from + 5,
        to: (berries[i] ?? 144) - 7,
      })
    for (const degrees of berries)
      for (const [radius, turn] of [
        [32, -4.6],
        [32, 4.6],
        [36.3, 0],
      ])
        sheet.shape('circle', placeRound(MIDDLE, radius, degrees + turn), 4.7, [['Berry', RED]], {
          sew: SATIN,
        })
    return sheet.shape('xmasWreathBow', [50, 50], 88, [
      ['Loop', RED],
      ['Loop', RED],
      ['Knot', thread('Carmine')],
      null,
    ])
  },

  Pumpkin: () =>
    square('Pumpkin', 'For a trick-or-treat bag.')
      .shape('circle', [50, 59], 54, [['Light', SUN]])
      .shape('hwPumpkin', MIDDLE, 84, [
        ['Pumpkin', ORANGE],
        ['Stem', PINE],
      ]),

  'Moon and Star': async () =>
    square('Moon and Star', 'For a blanket. Double-click the name to type your own.')
      .shape('babyMoonSoft', [47, 36], 62, [['Moon', SUN], null])
      .shape('star', [60, 33], 17, [['Star', SKY]])
      .shape('star', [76, 20], 10, [['Star', SKY]], { sew: SATIN })
      .word('Leo', [50, 83], 21, NAVY),

  'Paw Heart': async () =>
    square('Paw Heart', 'For a dog’s bandana. Double-click the name to type your own.')
      .shape('trackHeartPadPaw', [50, 38], 60, [
        ['Heart', RED],
        ['Toe', CHARCOAL],
      ])
      .word('Buddy', [50, 84], 17, CHARCOAL),
}
