// Where a word stands after its letters were turned or mirrored, so that it is built anew in the same place.
import type { CommandPayload } from '../document/commands'
import { normalDeg } from '../document/settings/angles'
import type { TextObject } from '../document/text-object'
import type { Point } from '../geometry/point'
import { pointTransformed, type Transform, transformRotation, transformScale } from '../geometry/transform'
import { UNITS_PER_MM } from '../geometry/units'
import { textCurve } from './text-curve'
import type { PlanPoint } from './text-plan'

export type TextPlacement = CommandPayload<'SetTextPlacement'>

/** `pivot`: the point about which the straight block turns, in millimetres from its position; null where it has none. */
export const rotatedPlacement = (
  word: TextObject,
  pivot: PlanPoint | null,
  about: Point,
  degrees: number,
): TextPlacement =>
  placementMoved(word, pivot, transformRotation(degrees, about), (angle) => angle + degrees, {
    rotateDeg: normalDeg((word.rotateDeg ?? 0) + degrees),
    mirrored: word.mirrored ?? false,
  })

/** "horizontal" mirrors left for right, "vertical" top for bottom. */
export function flippedPlacement(
  word: TextObject,
  pivot: PlanPoint | null,
  about: Point,
  axis: 'horizontal' | 'vertical',
): TextPlacement {
  const [mirror, turn] =
    axis === 'horizontal'
      ? [transformScale(-1, 1, about), (angle: number) => -angle]
      : [transformScale(1, -1, about), (angle: number) => 180 - angle]
  return placementMoved(word, pivot, mirror, turn, {
    rotateDeg: normalDeg(turn(word.rotateDeg ?? 0)),
    mirrored: !word.mirrored,
  })
}

/** An arc and a line go along even while vertical lettering makes no use of them. */
function placementMoved(
  word: TextObject,
  pivot: PlanPoint | null,
  move: Transform,
  turn: (angle: number) => number,
  turned: Pick<TextPlacement, 'rotateDeg' | 'mirrored'>,
): TextPlacement {
  const { id, position, arc, path } = word
  const millimetresMoved = ({ x, y }: Point): Point => {
    const moved = pointTransformed({ x: x * UNITS_PER_MM, y: y * UNITS_PER_MM }, move)
    return { x: moved.x / UNITS_PER_MM, y: moved.y / UNITS_PER_MM }
  }
  const centre = arc && millimetresMoved({ x: arc.centerX, y: arc.centerY })
  return {
    id,
    ...turned,
    position: anchorMoved(position, isOnCurve(word) ? null : pivot, move),
    ...(arc && {
      arc: {
        ...arc,
        centerX: centre!.x,
        centerY: centre!.y,
        startDeg: normalDeg(turn(arc.startDeg)),
        endDeg: normalDeg(turn(arc.endDeg)),
      },
    }),
    ...(path && { path: { ...path, points: path.points.map(millimetresMoved) } }),
  }
}

/** The block turns about its own pivot when it is built: it is the pivot that goes where the letters went. */
function anchorMoved(position: Point, pivot: PlanPoint | null, move: Transform): Point {
  const [dx, dy] = (pivot ?? [0, 0]).map((mm) => mm * UNITS_PER_MM)
  const moved = pointTransformed({ x: position.x + dx, y: position.y + dy }, move)
  return { x: moved.x - dx, y: moved.y - dy }
}

export function isOnCurve(word: Pick<TextObject, 'direction' | 'arc' | 'path'>): boolean {
  const { arc, path } = textCurve(word)
  return Boolean(arc || path)
}
