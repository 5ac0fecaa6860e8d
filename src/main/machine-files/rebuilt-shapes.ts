// Objects that the engine found in a machine file, as the command takes them that adds them to a design.
import { nameText } from '../../shared/document/names'
import type { Point } from '../../shared/geometry/point'
import type { RebuiltObject } from '../../shared/machine-files/read-file'

export const rebuiltShapes = (
  objects: readonly RebuiltObject[],
  id: string,
  placed: (point: Point) => Point,
) =>
  objects.map((object, i) => ({
    id: `${id}-${i}`,
    name: nameText('rebuilt', {
      kind: nameText(object.sewKind),
      number: i + 1,
      confidence: nameText(object.confidence),
    }),
    color: object.color,
    closed: true,
    ...(object.halt && { halt: object.halt }),
    points: object.points.map(placed),
    ...(object.holes?.length && { holes: object.holes.map((hole) => hole.map(placed)) }),
    ...(object.railSplit && { railSplit: object.railSplit, railsPaired: true as const }),
    ...outlineOf(object),
    ...sewingOf(object),
  }))

function outlineOf({ kind, fitted, cornerNodes = [], holeCornerNodes = [] }: RebuiltObject) {
  if (kind === 'satinColumn') return { type: 'satinColumn' } as const
  if (kind === 'line') return { type: 'runningPattern' } as const
  if (!fitted) return { type: 'straightBlock' } as const
  return {
    type: 'curvedBlock' as const,
    cornersExplicit: true as const,
    cornerNodes: [...cornerNodes],
    holeCornerNodes: holeCornerNodes.map((corners) => [...corners]),
  }
}

const SEW_TYPES = { satinColumn: 'satin', line: 'running', region: 'fill' } as const

function sewingOf({ kind, density, angleDeg = 0, widthMm }: RebuiltObject) {
  const isLine = kind === 'line'
  const degrees = ((Math.round(angleDeg) % 180) + 180) % 180
  return {
    sewAttributes: {
      sewType: widthMm ? 'steil' : SEW_TYPES[kind],
      ...(widthMm && { widthMm }),
      density,
      direction: kind === 'region' ? degrees : null,
      pullCompensation: isLine ? 0 : 0.2,
      underSew: !isLine,
      underSewPattern: 'edges',
    },
  } as const
}
