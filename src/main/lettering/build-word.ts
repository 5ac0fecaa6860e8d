// Builds a lettering: its record, and the letters that sew it.
import type { GeneratedTextShape } from '../../shared/document/commands/lettering-payloads'
import { textMoved } from '../../shared/document/edits/moved'
import { isBelowMinStitchableHeight, type TextObject } from '../../shared/document/text-object'
import { type Box, boxCentre, pointsBox } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { type Vector, vectorBetween } from '../../shared/geometry/vector'
import { textCurve } from '../../shared/lettering/text-curve'
import type { PlanPoint } from '../../shared/lettering/text-plan'
import type { TextSettings } from '../../shared/lettering/text-request'
import { compute } from '../compute'
import { fontName } from '../fonts/link-font'
import { failure, planLines, type TextFailure } from './plan-lines'

export interface BuiltWord {
  ok: true
  word: TextObject
  shapes: GeneratedTextShape[]
  /** For each line, the places on its baseline before each character and after the last. */
  carets: Point[][]
  /** The point about which straight lettering turns, in millimetres from its position. */
  pivot?: PlanPoint
  arcOverrunDeg?: number
  pathOverrunMm?: number
  /** Satin letters are too low to be sewn cleanly. */
  belowMinHeight: boolean
}

/** `centre` is where the middle of the letters should be; lettering on an arc or a line stays where that is. */
export async function buildWord(
  id: string,
  wanted: TextSettings,
  centre?: Point,
): Promise<BuiltWord | TextFailure> {
  const planned = await planLines(wanted)
  if (!planned.ok) return planned
  const { settings, plans, missingChars } = planned
  const { shapes: letters, touches = [], ...layout } = await compute('textLayout', settings, plans)
  if (letters.length === 0) {
    const chars = missingChars.join(' ')
    return missingChars.length > 0
      ? {
          ...failure('charactersMissing', { font: fontName(settings), chars, count: missingChars.length }),
          missingChars,
        }
      : failure('nothingToSew')
  }
  const lockOnStitch = plans.some((plan) => plan.lockOnStitch)
  const built: BuiltWord = {
    ...layout,
    ok: true,
    word: {
      ...settings,
      id,
      widthPct: settings.widthPct === 100 ? undefined : settings.widthPct,
      wordSpacingMm: settings.wordSpacingMm || undefined,
      mirrored: settings.mirrored || undefined,
      missingChars: missingChars.length > 0 ? missingChars : undefined,
      envelopeTouches: touches.length > 0 ? touches : undefined,
    },
    shapes: letters.map((letter, i) => ({
      ...letter,
      id: `${id}-g${i}`,
      color: settings.color,
      ...(lockOnStitch && { lockOnStitch }),
    })),
    belowMinHeight:
      isBelowMinStitchableHeight(settings.heightMm) && !letters.some(({ needlePoints }) => needlePoints),
  }
  const { arc, path } = textCurve(settings)
  return centre && !arc && !path ? wordCentred(built, centre) : built
}

export const lettersBox = (shapes: readonly { readonly points: readonly Point[] }[]): Box | null =>
  pointsBox(shapes.flatMap(({ points }) => points))

export function wordMoved(built: BuiltWord, { x: dx, y: dy }: Vector): BuiltWord {
  const moved = (points: readonly Point[]) => points.map(({ x, y }) => ({ x: x + dx, y: y + dy }))
  return {
    ...built,
    word: textMoved(built.word, dx, dy),
    shapes: built.shapes.map((shape) => ({
      ...shape,
      points: moved(shape.points),
      ...(shape.holes && { holes: shape.holes.map(moved) }),
    })),
  }
}

function wordCentred(built: BuiltWord, middle: Point): BuiltWord {
  const box = lettersBox(built.shapes)
  return box ? wordMoved(built, vectorBetween(boxCentre(box), middle)) : built
}
