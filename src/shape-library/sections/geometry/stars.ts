import { k, rosette, section, shape, solo, squircle, star } from '../../drawing'

/** Its first tip points up; the others go down as far as they happen to. */
const tips = (count: number, inner: number) => () => star(count, 1, inner)

const sparkle = () => squircle(0.78, 64).curved()

const streak = (left: number, right: number, y: number) =>
  k`${left} ${y + 0.02}, ${right} ${y - 0.07}, ${right + 0.03} ${y + 0.07}, ${left + 0.04} ${y + 0.1}`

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
  shape('puffyStar', 'Puffy Star', () => rosette(5, 0.55, 0.45).curved()),
  shape('sparkleDuo', 'Sparkle Pair', () => [
    sparkle().at(-0.3, 0.25, 0, 0.68),
    sparkle().at(0.62, -0.55, 0, 0.32),
  ]),
  shape('shootingStar', 'Shooting Star', { wide: true }, () => [
    star(5, 0.5, 0.225).at(0.5, 0),
    streak(-1, 0.05, -0.3),
    streak(-0.95, 0.05, 0.1),
    streak(-0.75, 0.05, 0.45),
  ]),
)
