// Objects and lettering carried to another place.
import type { Point } from '../../geometry/point'
import { pointsTransformed, pointTransformed, type Transform, transformMove } from '../../geometry/transform'
import { UNITS_PER_MM } from '../../geometry/units'
import type { Shape } from '../shape'
import type { TextObject } from '../text-object'

/** The object with everything that lies on the canvas transformed: outline, holes, direction lines, guides, thread ends. */
export function shapeTransformed(shape: Shape, transform: Transform): Shape {
  const { holes, angleGuides, directionLines, uncutThread } = shape
  return {
    ...shape,
    points: pointsTransformed(shape.points, transform),
    ...(holes && { holes: holes.map((hole) => pointsTransformed(hole, transform)) }),
    ...(angleGuides && { angleGuides: angleGuides.map((guide) => pointsTransformed(guide, transform)) }),
    ...(directionLines && {
      directionLines: directionLines.map(({ a, b }) => ({
        a: pointTransformed(a, transform),
        b: pointTransformed(b, transform),
      })),
    }),
    ...(uncutThread && {
      uncutThread: {
        ...(uncutThread.from && { from: pointTransformed(uncutThread.from, transform) }),
        ...(uncutThread.to && { to: pointTransformed(uncutThread.to, transform) }),
      },
    }),
  }
}

export const shapeMoved = (shape: Shape, dx: number, dy: number): Shape =>
  shapeTransformed(shape, transformMove(dx, dy))

/** The word's record moved by document units; its arc and its line are kept in millimetres. */
export function textMoved(text: TextObject, dx: number, dy: number): TextObject {
  const { position, arc, path } = text
  const dxMm = dx / UNITS_PER_MM
  const dyMm = dy / UNITS_PER_MM
  return {
    ...text,
    position: { x: position.x + dx, y: position.y + dy },
    ...(arc && { arc: { ...arc, centerX: arc.centerX + dxMm, centerY: arc.centerY + dyMm } }),
    ...(path && {
      path: { ...path, points: path.points.map(({ x, y }: Point) => ({ x: x + dxMm, y: y + dyMm })) },
    }),
  }
}
