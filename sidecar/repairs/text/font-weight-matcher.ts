import { columnRails } from '../../../src/shared/document/satin-column'
import type { Shape } from '../../../src/shared/document/shape'
import { lineAngleDifference, vectorAngle } from '../../../src/shared/geometry/angle'
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { vectorBetween } from '../../../src/shared/geometry/vector'
import { median } from '../../../src/shared/median'
import type { ChangeOf } from '../../../src/shared/repairs/change'
import { letteringSets } from '../../../src/shared/repairs/lettering-sets'
import { isLiveLetter } from '../../../src/shared/repairs/shape-measures'
import { MIN_SATIN_WIDTH_MM } from '../../../src/shared/sewing/sewing-widths'
import type { Repair } from '../repair'
import { applied, leftNote, refused, say, told } from '../say'
import { strokeStations } from '../stroke'

/** Strokes that differ less look even. */
const UNEVEN = 0.08
/** A font has its reasons for smaller differences, be it the arm of an r or the foot of a 2. */
const UNEVEN_FONT = 0.35
/** Where more of the strokes that run one way are uneven, the face is drawn so. */
const MOST_UNEVEN = 0.25
/** Fewer strokes don't tell the weight of a word. */
const FEWEST = 3

interface Stroke {
  readonly shape: Shape
  readonly widthMm: number
  /** In most faces bars are thinner than stems: only strokes that run the same way are compared. */
  readonly way: 'stem' | 'bar' | 'slant'
}

/** Single strokes of a word that are too thin or too thick get the weight of the others. */
export const fontWeightMatcher: Repair = ({ targets }) => {
  const sets = [...letteringSets(targets).values()]
  if (!sets.length) return refused(say('selectLettering'))
  const words = sets.map((shapes) => shapes.flatMap(strokeOfLetter)).filter(({ length }) => length > 1)
  if (!words.length) {
    const isOutlined = targets.every(({ type }) => type !== 'satinColumn')
    return refused(say(isOutlined ? 'filledOutlineLetters' : 'selectTwoLetterColumns'))
  }
  const alike = words.flatMap((strokes) =>
    (['stem', 'bar', 'slant'] as const)
      .map((way) => strokes.filter((stroke) => stroke.way === way))
      .filter(({ length }) => length >= Math.min(FEWEST, strokes.length)),
  )
  const found = { contrast: false, floor: 0 }
  let [was, now, weight] = [0, 0, 0]
  const changes = alike.flatMap((strokes): ChangeOf<'rails'>[] => {
    const middle = median(strokes.map(({ widthMm }) => widthMm))
    const to = Math.max(MIN_SATIN_WIDTH_MM, middle)
    const off = ({ widthMm }: Stroke) => Math.abs(widthMm - to) / to
    const uneven = strokes.filter(
      (stroke) => off(stroke) > (isLiveLetter(stroke.shape) ? UNEVEN_FONT : UNEVEN),
    )
    if (!uneven.length) return []
    if (middle < MIN_SATIN_WIDTH_MM) {
      found.floor = middle
      return []
    }
    if (uneven.length > Math.max(1, MOST_UNEVEN * strokes.length)) {
      found.contrast = true
      return []
    }
    was = Math.max(was, ...uneven.map(off))
    now = Math.max(now, ...strokes.filter((stroke) => !uneven.includes(stroke)).map(off), 0)
    weight = to
    return uneven.map(({ shape, widthMm }) => weighted(shape, to / widthMm))
  })
  if (!changes.length) {
    if (found.contrast) return refused(say('faceContrast'))
    if (found.floor) {
      return refused(say('strokesAtFloor', { mm: told(found.floor), floor: told(MIN_SATIN_WIDTH_MM) }))
    }
    return refused(say('strokesAlreadyEven', { pct: UNEVEN * 100 }))
  }
  const pct = (share: number) => Math.round(share * 100)
  return applied(
    changes,
    say('matchedStrokes', { count: changes.length, mm: told(weight), was: pct(was), now: pct(now) }),
    leftNote(targets.filter(({ type }) => type !== 'satinColumn').length),
  )
}

const [BAR_DEG, STEM_DEG] = [25, 65]

/** How wide a stroke is for most of its length. Without rails that pair there is no telling. */
function strokeOfLetter(shape: Shape): Stroke[] {
  const rails = shape.type === 'satinColumn' && !shape.manualStitches ? columnRails(shape) : null
  if (!rails || rails.railA.length !== rails.railB.length) return []
  const pairs = strokeStations(rails.railA, rails.railB)
  const widthMm = median(pairs.map(([a, b]) => pointDistance(a, b))) / UNITS_PER_MM
  const [from, to] = [pairs[0], pairs[pairs.length - 1]].map(([a, b]) => pointMiddle(a, b))
  const lean = lineAngleDifference(vectorAngle(vectorBetween(from, to)), 0)
  return [{ shape, widthMm, way: lean < BAR_DEG ? 'bar' : lean > STEM_DEG ? 'stem' : 'slant' }]
}

function weighted(shape: Shape, factor: number): ChangeOf<'rails'> {
  const { railA, railB } = columnRails(shape)!
  const scaled = (from: readonly Point[], to: readonly Point[]) =>
    from.map((point, i) => pointBetween(to[i], point, (1 + factor) / 2))
  return { kind: 'rails', shapeId: shape.id, railA: scaled(railA, railB), railB: scaled(railB, railA) }
}
