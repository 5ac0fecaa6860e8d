// The initials as satin lettering: each is a word of its own, so that it can be edited like any other.
import { nameText as partName } from '../../shared/document/names'
import { type Box, boxCentre, boxHeight, boxUnion } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { vectorSum } from '../../shared/geometry/vector'
import { letterBox } from '../../shared/monogram/frames/letter-box'
import { type LaidOut, type MonogramBuilder, type MonogramPart, NOTHING } from './builder'
import { composedLetters } from './composed-letters'
import {
  betweenLetters,
  composedBuilt,
  diamondWidth,
  fittedLetters,
  hasDiamond,
  measuredInitials,
} from './fitted-letters'
import type { MonogramFrame } from './frame'
import { laurelRoomMm } from './laurel'
import { inkBox, sizeScaled, wordCentredOn } from './word'

/** Letters move up and down inside a frame by at most this share of its height. */
const SLIDE = 0.12
/** A laurel leaves so much of its room to the letter. */
const ROOM_IN_LAUREL = 0.78

export async function satinLetters(builder: MonogramBuilder, frame: MonogramFrame | null): Promise<LaidOut> {
  const { letters, colors } = builder.monogram
  const initials = await measuredInitials(builder)
  if (!initials.length) return NOTHING

  const sizes = initials.map(({ size, rel }) => sizeScaled(size, rel))
  const unit = composedLetters(letters.layout, sizes, betweenLetters(letters, sizes))
  const target = targetOf(builder, frame, unit.w / unit.h)
  const built = await fittedLetters(builder, initials, target.h / unit.h, target.h)
  if (!built.length) return NOTHING

  const { centres } = composedBuilt(builder, built)
  const placed = built.map(({ word }, i) => wordCentredOn(word, vectorSum(target.centre, centres[i])))
  const boxes = placed.map(inkBox)
  const box = boxUnion(boxes)!
  const sewingOrder = [...placed.keys()].sort((a, b) => built[a].order - built[b].order)
  return {
    parts: hasDiamond(builder, placed) ? [diamondBetween(boxes, box, colors.ornament)] : [],
    words: sewingOrder.map((i) => placed[i]),
    box,
  }
}

/** How high the letters should be, and where their middle should lie. */
function targetOf(
  { monogram: { letters, ornaments, box } }: MonogramBuilder,
  frame: MonogramFrame | null,
  aspect: number,
): { h: number; centre: Point } {
  const { scale } = letters
  if (frame) {
    return letterBox({
      outline: { ...frame.outline, ring: frame.fitRing },
      aspect,
      margin: frame.marginMm,
      slide: SLIDE * frame.h,
      highest: scale * frame.h,
    })
  }
  const centre = { x: 0, y: 0 }
  if (!ornaments.includes('laurel')) {
    return { h: Math.min(box.h * scale, (box.w * scale) / aspect), centre }
  }
  const highest = scale * Math.min(box.w, box.h) * ROOM_IN_LAUREL
  const diagonal = highest * Math.hypot(1, aspect)
  return { h: highest * Math.min(1, laurelRoomMm(box) / diagonal), centre }
}

function diamondBetween([left, right]: readonly Box[], group: Box, color: string): MonogramPart {
  const middle = { x: (left.maxX + right.minX) / 2, y: boxCentre(group).y }
  const w = diamondWidth(boxHeight(group))
  const h = Math.max(3.5, 0.2 * boxHeight(group))
  return {
    ring: [
      { x: middle.x, y: middle.y - h / 2 },
      { x: middle.x + w / 2, y: middle.y },
      { x: middle.x, y: middle.y + h / 2 },
      { x: middle.x - w / 2, y: middle.y },
    ],
    color,
    kind: 'diamond',
    name: partName('monogramDiamond'),
  }
}
