// A letter's outline in the operators of a page.
import type { Path } from 'fontkit/core'
import { pointsBox } from '../../../src/shared/geometry/box'
import { quadraticAsCubic } from '../../../src/shared/geometry/cubic-curve'
import type { Point } from '../../../src/shared/geometry/point'
import type { OwnLetter } from '../../../src/shared/pdf/own-letters'

export type PathCommand = Pick<Path['commands'][number], 'command' | 'args'>

const OPERATORS = { moveTo: 'm', lineTo: 'l', quadraticCurveTo: 'c', bezierCurveTo: 'c', closePath: 'h' }

/** `scale` makes thousandths of the type's size of the lengths. */
export function drawnLetter(
  sign: string,
  width: number,
  commands: readonly PathCommand[],
  scale: number,
): OwnLetter {
  const scaled = (length: number) => Math.round(length * scale)
  const all: Point[] = []
  let pen = { x: 0, y: 0 }
  const outline = commands.map(({ command, args }) => {
    const points = Array.from({ length: args.length / 2 }, (_, i) => ({ x: args[2 * i], y: args[2 * i + 1] }))
    const curve = command === 'quadraticCurveTo' && quadraticAsCubic(pen, points[0], points[1])
    const drawn = curve ? [curve.control1, curve.control2, curve.end] : points
    pen = points.at(-1) ?? pen
    all.push(...drawn)
    return [...drawn.flatMap(({ x, y }) => [scaled(x), scaled(y)]), OPERATORS[command]].join(' ')
  })
  const { minX, minY, maxX, maxY } = pointsBox(all) ?? { minX: 0, minY: 0, maxX: 0, maxY: 0 }
  const box = [minX, minY, maxX, maxY].map(scaled)
  return { sign, width: scaled(width), drawing: `${box.join(' ')} d1 ${outline.join(' ')} f` }
}
