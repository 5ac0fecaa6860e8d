// A dozen designs as a professional would digitize them. The design checks have nothing to say about any of them.
import { defaultAppliqueAttributes } from '../../src/shared/document/settings/applique-attributes'
import type { BorderSewAttributes } from '../../src/shared/document/settings/border-attributes'
import { defaultPuffAttributes } from '../../src/shared/document/settings/puff-attributes'
import { DEFAULT_BORDER } from '../../src/shared/sewing/borders'
import { box, oval, type Place, Sheet, star } from './drawing'

const NAVY = '#1d2b53'
const RED = '#c83349'
const GOLD = '#f2b632'
const GREEN = '#3f7a35'
const LEAF = '#5d9c48'
const WHITE = '#f7f5ee'
const SKY = '#6fa8dc'
const BROWN = '#6b4a2f'
const BLACK = '#222222'

const satin = { sewType: 'satin', density: 3, underSewPattern: 'center' } as const
const border = (widthMm: number): BorderSewAttributes => ({ ...DEFAULT_BORDER, widthMm })
const BORDER_ONLY = { sewType: 'notSewn' } as const

/** A club badge: a filled disc with a satin edge, a star and a word. */
export const badge = () =>
  new Sheet()
    .area(NAVY, oval([50, 50], 40), { borderAttributes: border(3) })
    .area(GOLD, star([50, 38], 5, 17, 8))
    .word(WHITE, 'RIVER', [50, 72], 9)

export const name = () => new Sheet(130, 180).word(RED, 'Charlotte', [65, 90], 18)

export const flower = () => {
  const sheet = new Sheet().column(
    GREEN,
    [
      [50, 55],
      [49, 65],
      [50, 75],
      [53, 90],
    ],
    2,
  )
  sheet.area(LEAF, oval([60, 78], 9, 4, -35)).area(LEAF, oval([42, 80], 9, 4, 40))
  for (let petal = 0; petal < 6; petal++) {
    const angle = (petal * Math.PI) / 3
    const middle: Place = [50 + 15 * Math.cos(angle), 38 + 15 * Math.sin(angle)]
    sheet.area(RED, oval(middle, 11, 6, petal * 60))
  }
  return sheet.area(GOLD, oval([50, 38], 7))
}

/** A mountain over a small line of text, for the left chest. */
export const logo = () =>
  new Sheet()
    .area(SKY, [
      [25, 52],
      [45, 25],
      [54, 37],
      [60, 30],
      [77, 52],
    ])
    .area(WHITE, [
      [38, 34.5],
      [45, 25],
      [52, 34.5],
      [47, 33],
      [44, 37],
      [41, 33],
    ])
    .word(NAVY, 'ALPINE SUPPLY CO', [50, 62], 5)

/** A large letter on a mesh that flattens the loops of a towel. */
export const towel = () =>
  new Sheet(130, 180)
    .area(WHITE, oval([65, 85], 45), { knockdown: true, sew: { density: 1, underSew: false } })
    .area(GOLD, oval([65, 85], 40), { sew: BORDER_ONLY, borderAttributes: border(3.5) })
    .word(GOLD, 'M', [65, 102], 36)

export const applique = () =>
  new Sheet()
    .area(
      RED,
      Array.from({ length: 60 }, (_, i): Place => {
        const angle = (i * Math.PI) / 30
        const height = 13 * Math.cos(angle) - 5 * Math.cos(2 * angle) - 2 * Math.cos(3 * angle)
        return [50 + 35 * Math.sin(angle) ** 3, 48 - 2.2 * (height - Math.cos(4 * angle))]
      }),
      { appliqueAttributes: { ...defaultAppliqueAttributes(), coverWidthMm: 3.5 } },
    )
    .word(WHITE, 'Mum', [50, 50], 12)

/** Raised letters for a cap: the flat line sews first, then the foam is laid. */
export const cap = () =>
  new Sheet(130, 60)
    .line(RED, [
      [25, 50],
      [105, 50],
    ])
    .column(
      NAVY,
      [
        [35, 42],
        [35, 15],
      ],
      5,
      { puffAttributes: defaultPuffAttributes() },
    )
    .column(
      NAVY,
      [
        [50, 42],
        [62, 15],
      ],
      5,
      { puffAttributes: defaultPuffAttributes() },
    )
    .column(
      NAVY,
      [
        [80, 42],
        [80, 15],
      ],
      5,
      { puffAttributes: defaultPuffAttributes() },
    )

/** A number for the back of a shirt: fills with a satin edge. */
export const jersey = () =>
  new Sheet(200, 200)
    .area(
      RED,
      [
        [30, 30],
        [85, 30],
        [85, 50],
        [60, 150],
        [38, 150],
        [62, 50],
        [30, 50],
      ],
      { borderAttributes: border(4) },
    )
    .area(RED, [...box([110, 30], 22, 120)], { borderAttributes: border(4) })

/** Redwork: a bird in running and bean stitches. */
export const redwork = () => {
  const bean = { sewType: 'triple', density: 0.4 } as const
  return new Sheet()
    .line(RED, [...oval([50, 50], 25, 16), [75, 50]], { sew: bean, curved: true })
    .line(RED, [...oval([72, 36], 8), [80, 36]], { sew: bean, curved: true })
    .line(
      RED,
      [
        [80, 35],
        [87, 37],
        [80, 39],
      ],
      { sew: bean },
    )
    .line(RED, oval([45, 50], 14, 8, 10, 20, 200), { curved: true })
    .line(RED, [
      [48, 66],
      [48, 76],
      [44, 79],
      [48, 76],
      [53, 79],
    ])
}

/** A block of a quilt: open patterns, each in its own corner. */
export const quilt = () =>
  new Sheet(130, 130)
    .area(SKY, box([15, 15], 48, 48), { sew: { sewType: 'stippling', density: 4.5, underSew: false } })
    .area(GREEN, box([67, 15], 48, 48), { sew: { sewType: 'crossStitch', density: 4.5, underSew: false } })
    .area(RED, box([15, 67], 48, 48), { sew: { sewType: 'netFill', density: 4.5, underSew: false } })
    .area(GOLD, box([67, 67], 48, 48), { sew: { sewType: 'honeycomb', density: 4.5, underSew: false } })

/** A landscape of fills that lie on one another, as it was painted. */
export const landscape = () =>
  new Sheet(180, 130)
    .area(SKY, box([20, 15], 140, 60))
    .area(GOLD, oval([130, 35], 12))
    .area(GREEN, [
      [20, 70],
      [60, 50],
      [100, 68],
      [160, 55],
      [160, 115],
      [20, 115],
    ])
    .area(BROWN, box([70, 75], 30, 25))
    .area(RED, [
      [65, 76],
      [85, 58],
      [105, 76],
    ])
    .area(WHITE, box([81, 86], 8, 14), { sew: satin })

/** A dog's face with small parts in satin. */
export const dog = () =>
  new Sheet()
    .area(BROWN, oval([50, 50], 30, 28))
    .area(BLACK, oval([24, 45], 8, 18, 15))
    .area(BLACK, oval([76, 45], 8, 18, -15))
    .area(WHITE, oval([50, 62], 14, 11))
    .area(BLACK, oval([50, 56], 5, 3.5), { sew: satin })
    .area(BLACK, oval([39, 44], 3), { sew: satin })
    .area(BLACK, oval([61, 44], 3), { sew: satin })
    .column(BLACK, oval([50, 62], 6, 5, 0, 20, 160), 1.4)

/** A present, whose bow is drawn in one go like an 8. */
export const present = () =>
  new Sheet()
    .area(RED, box([25, 45], 50, 40))
    .area(GOLD, box([46, 45], 8, 40), { sew: satin })
    .area(GOLD, [
      [30, 30],
      [70, 44],
      [70, 30],
      [30, 44],
    ])

/** A ribbon with letters cut out, which show the cloth. */
export const ribbon = () =>
  new Sheet().area(RED, box([10, 40], 80, 14), {
    holes: Array.from({ length: 13 }, (_, letter) => box([13 + letter * 5.8, 42], 3, 10)),
  })

/** A row of bars from a machine file, where the thread was cut after each. */
export const imported = () => {
  const sheet = new Sheet()
  for (let bar = 0; bar < 6; bar++) {
    const zigzag = Array.from({ length: 60 }, (_, i): Place => [12 + bar * 14 + (i % 2) * 6, 40 + i * 0.2])
    sheet.line(RED, zigzag, { manualStitches: true, stitchLeadKind: 'trim' })
  }
  return sheet
}
