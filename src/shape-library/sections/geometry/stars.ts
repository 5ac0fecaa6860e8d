import { design, k, section, shape, solo, spot, squircle, star, stroke, taper } from '../../drawing'

/** Its first tip points up; the others go down as far as they happen to. */
const tips = (count: number, inner: number) => () => star(count, 1, inner)

const sparkle = () => squircle(0.78, 64).curved()

/** Its tips and the places between them are round. */
const puffyStar = () =>
  k`${[0, 1, 2, 3, 4].flatMap((i) =>
    k`48 -9, 52 0, 48 9`.nodes
      .map(({ x, y: off }) => spot(x, 72 * i - 90 + off))
      .concat(spot(30, 72 * i - 54)),
  )}`

const shootingStar = () => [
  star(5, 30, 13.5).at(30, -16, 14),
  [k`-6 -14, -56 8`, k`-2 4, -46 25`, k`10 16, -22 33`].map((way) => stroke(taper(8, 3.4), way)),
]

export const shapes = section(
  solo('star3', '3-Point Star', tips(3, 0.3)),
  solo('star4', '4-Point Star', tips(4, 0.38)),
  solo('star', '5-Point Star', tips(5, 0.45)),
  solo('star6', '6-Point Star', tips(6, 0.55)),
  solo('star7', '7-Point Star', tips(7, 0.55)),
  solo('star8', '8-Point Star', tips(8, 0.6)),
  solo('star10', '10-Point Star', tips(10, 0.68)),
  solo('star12', '12-Point Star', tips(12, 0.72)),
  solo('burst', 'Burst / Seal', tips(12, 0.8)),
  solo('burst16', '16-Ray Burst', tips(16, 0.78)),
  solo('burst24', '24-Ray Burst', tips(24, 0.84)),
  solo('sparkle', 'Sparkle', sparkle),
  design('puffyStar', 'Puffy Star', puffyStar),
  shape('sparkleDuo', 'Sparkle Pair', () => [
    sparkle().at(-0.3, 0.25, 0, 0.68),
    sparkle().at(0.62, -0.55, 0, 0.32),
  ]),
  design('shootingStar', 'Shooting Star', shootingStar),
)
